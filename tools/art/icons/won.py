"""What waits to be claimed: an open padlock, or the thing itself with a bow. Neither is ever locked."""
from kit import *
from rewards import cookbook, hat, knife, mitt

SPRUNG = tones("#6CC644", "#3F9A2B", "#C9F5A6", "#2B7420")

def open_lock():
    """Its bow has sprung out of the body, which is green now."""
    path = "122,110 L122,54 104,18 70,8 38,24 24,58 L24,66"
    bow = move(line(path, INK, 36) + line(path, STEEL.base, 19) + line("118,100 L118,56 101,24 70,15 43,29", STEEL.shade, 6, .9), turn=10, about="122,110")
    body = part(box(4, 92, 146, 112, 24), SPRUNG, shine("25,114 24,128", 10, .75), light=(-11, -12))
    tick = line("47,148 69,170! 110,124", SPRUNG.dark, 29) + line("47,148 69,170! 110,124", "#FFFFFF", 16)
    sparks = [i for p in ("8,70 -4,50", "-8,84 -29,73", "-12,104 -34,106") for i in line(p, INK, 20) + line(p, "#FFE07A", 9)]
    return sparks + bow + body + tick

def ribbon(x, y, turn=-8):
    """The bow on whatever is new: the sign for "yours, take it"."""
    tail, loop = shape("-4,4! 18,10! 36,46!4 20,42 8,54!4"), shape("0,0! 20,-28 46,-30 54,-8 46,14 20,14!")
    mirrored = lambda outline: move(outline, flip=True, about="0,0")
    a = part(mirrored(tail), PINK, light=(-4, -4), width=8) + part(tail, PINK, light=(-4, -4), width=8)
    a += part(mirrored(loop), PINK, brush("-8,0 -22,-8 -34,-8", PINK.dark, 7), light=(-4, -6), width=8) + part(loop, PINK, brush("8,0 22,-8 34,-8", PINK.dark, 7), light=(-4, -6), width=8)
    return move(a + part(oval(0, 0, 15, 14), PINK, shine("-5,-2 -1,-6", 5, .8, dot=False), light=(-3, -4), width=8), x, y, turn=turn, about="0,0")

def paw():
    """A print of no pet in particular."""
    pad = tones("#F7A04E", "#DB7030", "#FFD09A", "#B8521F")
    toes = sum((part(oval(x, y, 21, 28, t), pad, shine([(x - 8, y - 4), (x - 4, y - 13)], 7, .6, dot=False), light=(-5, -6)) for x, y, t in ((18, 74, -22), (62, 30, -7), (120, 30, 7), (164, 74, 22))), [])
    return toes + part("91,82 122,96 146,130 138,164 114,168 91,160 68,168 44,164 36,130 60,96", pad, shine("58,122 70,106", 9, .6), light=(-9, -9))

def presents():
    """Each thing with its bow, about 180 wide."""
    return {"hat": hat() + ribbon(132, 148), "knife": move(knife(), 20, 150) + ribbon(84, 146, turn=-16), "glove": mitt() + ribbon(146, 158),
            "pet": paw() + ribbon(152, 156), "recipe": cookbook() + ribbon(134, 152)}

def draw():
    root = "Menu/Achievements/Icons/menu_achievements_icon_"
    put(root + "locked_colored", open_lock(), 160)
    for kind, art in presents().items(): put(f"{root}won_{kind}", art, 160)
    put("Menu/Upgrades/CKG/Cookbook/menu_cookbook_popup_icon_won", presents()["recipe"], 200)

if __name__ == "__main__": draw()
