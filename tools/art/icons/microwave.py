"""The microwave, 1000 x 560, the pictures of its three spins, and the cards that these lie on."""
from kit import *

ENAMEL = tones("#8ED8C4", "#5FB3A0", "#C9F2E6", "#33806F")
WINDOW = (84, 92, 560, 366)                                          # x, y, w, h of the pane behind which the rewards run

def dish(x, y):
    """What waits inside: a bun on the turntable."""
    a = part(oval(x, y, 190, 26), tones("#BFE3EA", "#86BCCB"), light=(-4, -6), width=7)
    a += part([(x - 96, y - 12, 12), (x + 96, y - 12, 12), (x + 84, y + 8, 10), (x - 84, y + 8, 10)], CREAMY, light=(-4, -6), width=8)
    bun = part([(x - 104, y - 22, 14), (x - 92, y - 74), (x - 40, y - 106), (x, y - 110), (x + 40, y - 106), (x + 92, y - 74), (x + 104, y - 22, 14)], tones("#EDA653", "#C97A33", "#FFD590", "#9C5722"),
               *[fill(oval(x + a_, y + b, 8, 5, t), "#FFF0C8") for a_, b, t in ((-50, -76, -24), (-14, -92, 10), (24, -82, -8), (56, -62, 30), (-24, -60, 0), (14, -56, 16))], shine([(x - 82, y - 54), (x - 66, y - 78), (x - 44, y - 90)], 8, .6, dot=False), light=(-9, -8))
    return a + part([(x - 108, y - 36, 10), (x + 108, y - 36, 10), (x + 106, y - 18), (x + 60, y - 10), (x + 20, y - 20), (x - 26, y - 8), (x - 70, y - 20), (x - 106, y - 14)], LEAF, light=(-3, -4), width=7) + bun

def face(on):
    """The display has moods: it dozes until it is needed."""
    c = "#8FF5B8" if on else "#5FA38C"
    if on: return line("784,138 798,118 812,138 / 870,138 884,118 898,138", c, 9) + fill("822,132! 860,132! 856,148 841,156 826,148", c)
    return line("782,128 798,136 814,128 / 868,128 884,136 900,128", c, 8) + line("832,148 850,148", c, 8) + line("912,104 926,104 912,118 926,118", c, 5)

def oven(on=False):
    """The microwave, dark and quiet or lit and at work. The reel and its numbers are the game's."""
    x, y, w, h = WINDOW
    feet = sum((part(box(a, 506, 92, 46, 14), tones("#6B5348"), light=(-4, -8)) for a in (96, 812)), [])
    body = part(box(6, 14, 988, 512, 70, 5), ENAMEL, fill("6,440! 500,452 994,440! L994,540! L6,540!", ENAMEL.shade, .55), shine("52,150 52,96 78,58 130,48", 13, .65), light=(-14, -14))
    door = part(box(50, 58, 632, 434, 46, 4), tones("#F6FFFB", "#BFE3D8", "#FFFFFF", "#6FAF9F"), light=(-8, -9), width=8)
    if on:
        glow = rect(x, y, w, h, "#FFB52E>#FFE08A") + sum((fill(poly([(x + w / 2, y + h / 2)] + [(x + w / 2 + 420 * math.cos(t), y + h / 2 + 420 * math.sin(t)) for t in (k * math.pi / 6, k * math.pi / 6 + .26)], 0), "#FFFFFF", .28) for k in range(12)), [])
        inside = glow + fill(oval(x + w / 2, y + h / 2, 210, 150), "#FFF6D0", .75)
    else:
        inside = rect(x, y, w, h, "#5B3A3E>#7E5148") + rect(x, y + h - 74, w, 80, "#4A2C33") + dish(x + w / 2, y + h - 70)
        inside += fill(poly([(x + 40, y + h), (x + 190, y), (x + 262, y), (x + 112, y + h)], 0), "#FFFFFF", .1) + fill(poly([(x + 142, y + h), (x + 292, y), (x + 318, y), (x + 168, y + h)], 0), "#FFFFFF", .1)
    pane = part(box(x, y, w, h, 34, 3), "#5B3A3E", inside, light=None, width=9)
    handle = part(box(660, 150, 36, 250, 17, 2), STEEL, light=(-6, -3), width=8)
    display = part(box(738, 84, 206, 92, 22), tones("#2F4A57", "#20343F"), face(on), light=(5, 6), width=8)
    keys = sum((part(box(748 + 66 * i, 366 + 52 * k, 54, 40, 12, 0), (PAPER, GOLD, RED)[i] if k else PAPER, light=(-2, -6), width=7) for i in range(3) for k in range(2)), [])
    marks = fill(sum((oval(x, y, 6) for x, y in ring(841, 268, 82, 9, start=-210)[:8]), []), ENAMEL.dark)
    return feet + body + door + pane + handle + display + keys + marks

def knob():
    """Turns when a spin starts."""
    return part(oval(0, 0, 62), PAPER, light=(-7, -8)) + part(box(-13, -54, 26, 108, 12, 0), RED, light=(-3, -3), width=8) + fill(oval(0, -36, 5), "#FFFFFF")

def spin_free():
    """What the guests left: a paper box."""
    box_ = part("18,70!6 142,70!6 126,150!10 34,150!10", PAPER, line("80,76 80,146", PAPER.shade, 5), hat_mark(80, 112, 46, RED.base), light=(-8, -8))
    flaps = part("18,70! 42,34!8 80,62! 118,34!8 142,70! 80,84", tones("#FFFBEF", "#EFD6AA"), light=(-4, -6))
    noodles = line("52,52 60,26 78,40 74,54 / 96,54 92,24 112,30 108,50", INK, 22) + line("52,52 60,26 78,40 74,54 / 96,54 92,24 112,30 108,50", GOLD.base, 9)
    return noodles + flaps + box_

def spin_chef():
    """The chef's own casserole."""
    ears = part(box(2, 82, 156, 26, 10), tones("#B33A68", "#8B2850"), light=(-2, -7))
    pot_ = part("20,76! 140,76! 134,130 112,150!10 48,150!10 26,130", PINK, hat_mark(80, 114, 52, "#FFFFFF", PINK.shade), light=(-9, -8))
    lid = part("12,78!8 26,50 58,38 102,38 134,50 148,78!8", PINK, shine("38,58 56,49", 7, .65, dot=False), light=(-5, -8)) + part(oval(80, 28, 15, 13), GOLD, light=(-3, -4), width=8)
    return ears + pot_ + lid

def spin_gilded():
    """Served under gold."""
    base = part("4,132!8 80,126 156,132!8 140,152 80,156 20,152", GOLD, light=(-4, -7))
    dome = part("16,130! 22,84 50,54 80,48 110,54 138,84 144,130! 80,138", GOLD, brush("122,70 134,96 134,122", GOLD.dark, 9), star(80, 98, 30, width=7), shine("34,104 38,82 54,66", 9, .9), light=(-10, -7))
    return base + dome + part(oval(80, 34, 16, 14), PINK, light=(-3, -4), width=8) + sparkle(140, 40, 18) + sparkle(20, 46, 13)

def card(tone, edge, w=352, h=560):
    """Under a spin; stretched."""
    return part(box(5, 5, w - 10, h - 10, 46, 2), tone, fill(oval(w / 2, 232, 122), "#FFFFFF", .6), light=None, line=edge, width=6)

def draw():
    put("Microwave/oven", oven(), 0); put("Microwave/oven_spinning", oven(True), 0); put("Microwave/knob", knob(), 0); put("Microwave/menu", oven() + move(knob(), 841, 268), 0)
    for name, what in {"free": spin_free(), "chef": spin_chef(), "gilded": spin_gilded()}.items(): put("Menu/Upgrades/Microwave/spin_" + name, what, 216)
    for name, colours in {"blue": ("#D0EDF2", "#86D3DE"), "pink": ("#FFDDEA", "#F5A3C4"), "gold": ("#FFEDB5", "#EDBE4F"), "locked": ("#EDE2D0", "#C9B493")}.items(): put("Microwave/card_" + name, card(*colours), 352, 560)

    put("Microwave/table", part(box(5, 5, 190, 190, 46, 2), "#FFFBEF", light=None, line="#DDB376", width=5), 200, 200, (60, 60, 60, 60))
    put("Microwave/stripe", fill(box(2, 2, 96, 96, 30, 0), "#FBE7C6"), 100, 100, (36, 36, 36, 36))

if __name__ == "__main__": draw()
