"""Draws what is seen between two countries: the plane with its pilot, the sky and what floats in it: python3 tools/art/stage/plane.py"""
import sys
from figure import *
from scene import ROOT, rect
sys.path.insert(0, str(ROOT / "tools/art/icons"))
from kit import hat_mark, put
from popups import H, NIGHT_SKY, W, night_stars, scene
from rewards import hamster, hat

HULL = tones("#FFF6E3", "#EBCBA8", "#FFFFFF", "#C7966A")
AIR = tones("#FFFFFF", "#CFE6F7", "#FFFFFF", "#9CC7E6")
LEATHER = tones("#B9713F", "#94532E", "#DDA068", "#6E3B22")
GLASS = tones("#9FE0F0", "#5FB6D2")

# ---------------------------------------------------------------------------------------------------- the sky
CLOUDS = [
    ("-250,70!30 -262,10 -200,-34 -150,-30 -110,-96 -20,-128 66,-104 104,-56 160,-70 220,-40 268,10 256,70!30 0,82", "-96,-20 -66,-50 -20,-44 / 60,10 96,-16 140,0"),
    ("-190,56!26 -206,6 -150,-34 -96,-28 -40,-84 40,-80 82,-30 150,-36 204,8 190,56!26 0,64", "-60,-10 -30,-36 14,-24"),
    ("-320,80!34 -344,16 -270,-30 -204,-22 -170,-74 -90,-88 -40,-60 10,-118 110,-122 170,-66 240,-64 320,-20 350,30 322,80!34 0,94", "-150,10 -110,-20 -60,-8 / 60,-40 100,-64 150,-40")]

def cloud(path, curls):
    """Scenery: no outline, two tones and a few soft curls."""
    return part(shape(path), AIR, line(curls, AIR.shade, 11, .8), lit=move(shape(path), -10, -24), light=None, width=0)

def sun(): return fill(oval(0, 0, 210), "#FFF3C4", .35) + fill(oval(0, 0, 150), "#FFF3C4", .5) + fill(oval(0, 0, 102), "#FFE58A") + fill(oval(-8, -8, 92), "#FFF1B0")

def balloon():
    """Somebody travels more slowly: a balloon sewn from a chef's hat."""
    soft, red = tones("#FFFDF7", "#DCE6F2", "#FFFFFF", "#8FA9C8"), tones("#F47B66", "#D25645", "#FFB3A3", "#8FA9C8")
    thin = dict(line="#7F9CC0", width=5)
    ropes = line("-44,66 -22,150 / 44,66 22,150 / 0,70 0,150", "#7F9CC0", 4)
    crown = part("-52,36 -100,-2 -88,-62 -48,-76!2 0,-116 48,-76!2 88,-62 100,-2 52,36 46,66 0,72 -46,66", soft, brush("-24,26 -32,-6 -28,-32", soft.shade, 9) + brush("26,26 34,-8 30,-32", soft.shade, 9), light=(-10, -8), **thin)
    band = part("-54,34!8 0,42 54,34!8 48,70!10 0,78 -48,70!10", red, light=(-6, -6), **thin)
    return ropes + crown + band + part(box(-28, 146, 56, 42, 10), tones("#D9A066", "#B97B45"), line("-26,160 26,160 / -26,174 26,174", "#B97B45", 4), light=(-4, -5), **thin)

def scenery():
    folder = ROOT / "assets/Travel"
    folder.mkdir(exist_ok=True)
    # The colour below reaches over the edges: at some sizes the night would shine through a seam.
    sky = rect(-20, -20, 1320, 2312, "#C4ECF2") + rect(-20, 0, 1320, 1454, "#3FA4E3>#C4ECF2") + rect(-20, 1453, 1320, 819, "#C4ECF2>#FFE9C4")
    save(folder / "sky.svg", sky, 1280, 2272, False)
    save(folder / "sun.svg", sun()), save(folder / "balloon.svg", balloon())
    for i, (path, curls) in enumerate(CLOUDS): save(folder / f"cloud_{i + 1}.svg", cloud(path, curls))

def whole():
    """The plane with all that belongs to it, for pictures."""
    return fin() + move(pan() + lid() + move(pin(), turn=-5) + case(), -104, -122) + hull() + move(scarf() + pilot() + move(hat(), -90, -190, scale=.78, turn=-9, about="90,90"), 150, -190) + \
        front() + wheel() + wing() + move(blades() + hub(), 408, 14)

def repairs():
    """Not quite ready: the wing, the wheel and the propeller still lie about."""
    plaster = lambda x, y, turn: move(part(box(-36, -13, 72, 26, 12), tones("#F6C79B", "#DDA273", "#FFE2C4"), fill(oval(-5, 0, 3) + oval(5, 0, 3), "#B97B4C"), light=(-3, -4), width=7), x, y, turn=turn)
    nose = part(oval(404, 14, 26, 30), STEEL, fill(oval(408, 14, 9), INK), light=(-5, -6))
    stump = part(oval(64, 56, 62, 17, -5), tones("#8A5A3C", "#6E4329"), light=None, width=8)
    return fin() + hull() + move(pilot() + move(hat(), -90, -190, scale=.78, turn=-9, about="90,90"), 150, -190) + front() + nose + stump + plaster(-262, 34, 28) + plaster(-262, 34, -52) + plaster(262, -22, 14)

def hangar():
    """Where it stands at night: a wall of boards with tools, and one lamp that is on."""
    dark, pale = "#4A3390", "#7C5FC9"
    boards = sum((line([(x, -10), (x, 230)], dark, 4, .45) for x in range(40, 520, 62)), [])
    window = fill(box(28, 56, 84, 76, 12), dark) + fill(box(36, 64, 68, 60, 7), "#2E2468") + night_stars((53, 84, 6), (88, 78, 5), (84, 108, 4)) + line("70,64 70,124", dark, 6)
    spanner = line("0,-22 0,26", pale, 10) + line("-11,-38 -9,-24 0,-19 9,-24 11,-38", pale, 9)
    tools = line("396,52 492,52", dark, 8) + move(spanner, 414, 94) + move(spanner, 444, 88, turn=180) + line("474,56 474,84", pale, 8) + fill(box(462, 82, 24, 42, 8), pale)
    light = fill("168,46! 226,46! 400,230! 30,230!", "#FFF0A8", .2) + fill("176,46! 218,46! 330,230! 90,230!", "#FFF0A8", .18)
    return boards + window + tools + light

def lamp(): return line("197,12 197,26", INK, 8) + part("168,48!5 178,28!8 216,28!8 226,48!5", GOLD, light=(-4, -4), width=7)

def workshop():
    """What the plane stands on, and what is still to be put on."""
    crate = lambda x, y: part(box(x, y, 70, 40, 6), WOOD, line([(x + 8, y + 20), (x + 62, y + 20)], WOOD.shade, 5), light=(-4, -5), width=7)
    wing_ = move(move(wing(), scale=.34, about="0,0", lines=.62), 450, 178, turn=38)
    spoons = move(move(blades() + part(oval(0, 0, 30), GOLD, light=(-4, -6)), scale=.32, about="0,0", lines=.62), 62, 226, turn=84)
    tyre = move(part(oval(0, 0, 35), tones("#5C4A55", "#43343F"), light=None) + part(oval(0, 0, 14), GOLD, light=None, width=7), scale=.6, about="0,0", lines=.7)
    box_ = part(box(126, 212, 56, 34, 6), RED, line("130,224 178,224", RED.shade, 4), light=(-4, -4), width=7)
    handle = line("140,212 142,201 166,201 168,212", INK, 15) + line("140,212 142,201 166,201 168,212", STEEL.base, 5)
    return shadow(262, 238, 190, 12) + crate(186, 196) + crate(290, 196), wing_ + spoons + handle + box_ + move(tyre, 392, 232)

def popups():
    """The pictures of the three popups."""
    puff = lambda i, x, y, s: move(cloud(*CLOUDS[i]), x, y, scale=s)
    runway = fill("-20,196 120,190 260,188 400,190 540,196 L540,280! L-20,280!", "#8B7A8E") + line("60,222 130,221 / 200,220 270,220 / 340,221 410,222 / 480,223 520,224", "#FFF6E3", 7)
    put("Popups/travel", scene("#3FA4E3>#C4ECF2", "#DDF1F7", puff(0, 90, 92, .3), puff(1, 430, 74, .34), puff(2, 410, 196, .34), puff(0, 100, 210, .4)), W, H)
    put("Popups/travel_locked", scene("#5E43A8>#7D5FCB", "#4B3A86", hangar(), front=(lamp(), workshop()[0], move(move(repairs(), scale=.36, about="0,0", lines=.62), 258, 146), workshop()[1])), W, H)
    put("Popups/travel_unlocked", scene("#3FA4E3>#FFE9C4", "#8FCF6B", puff(0, 100, 70, .3), puff(1, 440, 62, .3), runway, front=(move(move(whole(), scale=.36, turn=-8, about="0,0", lines=.62), 268, 138),)), W, H)

# ---------------------------------------------------------------------------------------------------- the plane
def pilot():
    """The hamster has read a book about it."""
    a, strap = move(hamster(), -92, -110), "-80,-20 0,-34 80,-20"
    a += line(strap, INK, 25) + line(strap, "#8A5138", 11)
    return a + sum((part(oval(38 * s, -24, 31, 29), GLASS, shine([(38 * s - 15, -28), (38 * s - 7, -40)], 7, .9, dot=False), light=(-5, -6), width=9) for s in (-1, 1)), [])

def scarf(): return part("-52,66 -150,40 -226,66 -262,40!10 -256,96 -282,128!8 -210,120 -130,104 -50,112", RED, brush("-70,84 -150,66 -220,84", RED.shade, 10), light=(-5, -9), width=9)

def case():
    body = part(box(-104, -120, 208, 124, 20), LEATHER, rect(-64, -124, 20, 140, "#E9B274"), rect(44, -124, 20, 140, "#E9B274"), shine("-88,-100 -76,-104", 7, .5, dot=False), light=(-8, -9))
    flag = part(box(22, -62, 42, 28, 5, 0), PAPER, rect(0, -46, 14, 40, "#4FA24A"), rect(28, -46, 20, 40, "#E0483A"), light=None, width=5)
    return body + part(oval(-8, -74, 25), GOLD, hat_mark(-8, -74, 28, "#FFFFFF"), light=None, width=5) + move(flag, turn=12)

def pan(): return part(box(-70, -160, 140, 44, 14), STEEL, light=(-5, -8))
def lid(): return part(box(-82, -170, 164, 22, 10), STEEL, light=None)
def pin(): return part(box(-96, -204, 192, 38, 17), WOOD, light=(-3, -9)) + part(box(-130, -197, 38, 24, 11), RED, light=None, width=8) + part(box(92, -197, 38, 24, 11), RED, light=None, width=8)

def blades():
    """Two wooden spoons."""
    spoon = part("-9,-20! 9,-20! 11,-92 26,-126 22,-160 0,-172 -22,-160 -26,-126 -11,-92", WOOD, brush("0,-152 0,-134 0,-116", WOOD.shade, 14, both=True), light=(-4, -4), width=8)
    return spoon + move(spoon, turn=180, about="0,0")
def blur(): return fill(oval(12, 0, 46, 176), "#FFFFFF", .4) + line(oval(12, 0, 46, 176), "#FFFFFF", 5, .7)
def hub(): return part("-24,-34!12 10,-30 36,0 10,30 -24,34!12", GOLD, shine("-6,-16 8,-12", 7, .7, dot=False), light=(-4, -7))

def puff(i):
    """Steam with five or six bulges."""
    r = [(46 - 2 * i) * (1 + .07 * math.cos((5 + i % 2) * t)) for t in (math.pi / 10 * k for k in range(20))]
    return part([(r[k] * math.cos(math.pi / 10 * k), r[k] * .92 * math.sin(math.pi / 10 * k)) for k in range(20)], AIR, light=(-7, -9), width=0)

def fin(): return part("-330,-40! -420,-236!26 -322,-256!26 -236,-150 -180,-84!", RED, hat_mark(-318, -168, 74, "#FFF6E3", RED.shade), light=(-10, -9))
def hull():
    belly = fill("-440,-20! -300,26 -100,62 120,70 420,40! L420,240! L-440,240!", RED.base) + line("-430,-34 -300,12 -100,48 120,56 420,26", GOLD.base, 15)
    rivets = fill(sum((oval(x, y, 5) for x, y in ((-250, -72), (-210, -84), (-170, -92), (270, -66), (300, -50), (322, -28))), []), HULL.dark)
    return part("-420,-66 -300,-104 -120,-136 80,-140 270,-116 376,-56 404,14 372,84 250,134 60,152 -130,130 -290,58 -400,-14", HULL, belly, rivets, shine("-210,-96 -110,-114 -30,-118", 13, .9),
                lit="-460,-190 460,-190 420,0 250,106 60,122 -130,100 -290,30 -420,-30", light=None, veil=.17) + fill(oval(148, -126, 108, 30), INK) + fill(oval(148, -122, 96, 22), "#7A4226")
def front():
    pane = part(poly([(232, -112), (238, -214), (268, -216), (312, -104)], 12), tones("#D3F3F7", "#9AD3E2"), line("258,-196 280,-140", "#FFFFFF", 8, .9), light=(-5, -5))
    rim = part("32,-136!10 150,-108 266,-130!10 262,-98!10 150,-78 36,-104!10", LEATHER, light=(-3, -7))
    ports = sum((part(oval(x, y, 29), GLASS, shine([(x - 13, y - 4), (x - 6, y - 14)], 6, .9, dot=False), light=(-5, -6)) for x, y in ((-196, -34), (-112, -22), (-28, -14))), [])
    return pane + rim + ports + part("-428,-46!14 -300,-36!14 -330,20 -420,40!20 -470,30!20", BLUE, light=(-6, -7))
def wheel(): return line("180,130 196,190", INK, 25) + line("180,130 196,190", STEEL.base, 9) + part(oval(198, 204, 35), tones("#5C4A55", "#43343F"), light=None) + part(oval(198, 204, 14), GOLD, light=None, width=7)
def wing(): return part("-30,36!14 170,30!14 130,120 40,250!34 -96,262!34 -80,150", BLUE, line("-50,214 44,206", "#FFFFFF", 13, .9) + line("-58,184 66,176", "#FFFFFF", 7, .9), shine("6,62 70,58", 10, .6), light=(-12, -10))

PUFFS, PUFF_TIME = 6, 1.8
def build():
    f = Figure(ROOT / "assets/Rigs/Plane/plane.json", ground="0,0")
    f.bone("air", "0,0")
    for i in range(PUFFS): f.bone(f"puff-{i + 1}", "-440,6", "air")
    f.bone("plane", "0,0", "air"), f.bone("case", "-104,-122", "plane"), f.bone("lid", "-104,-284", "case")
    f.bone("pilot", "150,-96", "plane"), f.bone("hat", "150,-270", "pilot"), f.bone("scarf", "100,-100", "plane")
    f.bone("spinner", "408,14", "plane"), f.bone("wheel", "180,130", "plane"), f.bone("wing", "60,40", "plane")
    # The engine runs on steam.
    for i in range(PUFFS): f.slot(f"puff-{i + 1}", f"puff-{i + 1}", puff(i), joint="0,0")
    f.slot("fin", "plane", fin())
    f.slot("pan", "case", move(pan(), -104, -122)), f.slot("lid", "lid", move(lid() + move(pin(), turn=-5), -104, -122)), f.slot("case", "case", move(case(), -104, -122))
    f.slot("hull", "plane", hull())
    f.slot("scarf", "scarf", move(scarf(), 150, -190))
    f.slot("pilot", "pilot", move(pilot(), 150, -190)), f.slot("hat", "hat", move(move(hat(), -90, -190, scale=.78, turn=-9, about="90,90"), 150, -190))
    f.slot("front", "plane", front()), f.slot("wheel", "wheel", wheel()), f.slot("wing", "wing", wing())
    f.slot("blur", "spinner", blur(), joint="0,0"), f.slot("blades", "spinner", blades(), joint="0,0"), f.slot("hub", "spinner", hub(), joint="0,0")
    f.bones.append({"name": "blades", "on": "spinner", "x": 0, "y": 0})
    next(s for s in f.slots if s["name"] == "blades")["bone"] = "blades"

    flying = {"blades": {"sy": [[0, 1], [.12, -1], [.24, 1]]}}
    # Unseen, each goes back to the tail.
    gone = 1.2
    puffs = {f"puff-{i + 1}": {"late": round(i * PUFF_TIME / PUFFS, 3), "x": [[0, 40], [gone, -520, [.45, .8]], [PUFF_TIME, 40]], "y": [[0, 0], [gone, y], [PUFF_TIME, 0]],
                               **{side: [[0, .3], [.4, 1], [gone, .35], [PUFF_TIME, .3]] for side in ("sx", "sy")}, "alpha": [[0, 0], [.1, .95], [.8, .9], [gone, 0], [PUFF_TIME, 0]]}
             for i, y in enumerate((-34, 18, -8, 30, -22, 6))}
    things = {
        "case": {"turn": [[0, -1.5], [.45, 1.5], [.9, -1.5]]},
        "lid": {"y": [[0, 0], [.1, -9, "out"], [.2, 0, "in"], [.45, 0], [.53, -6, "out"], [.61, 0, "in"], [.9, 0]], "turn": [[0, 0], [.1, 4], [.2, 0], [.45, 0], [.53, -3], [.61, 0], [.9, 0]]},
        "scarf": {"turn": [[0, -5], [.225, 6], [.45, -5], [.675, 6], [.9, -5]], "sx": [[0, 1], [.225, .93], [.45, 1.03], [.675, .95], [.9, 1]]}}
    hover = {
        "plane": {"y": [[0, -16], [1.2, 16], [2.4, -16]], "turn": [[0, -7], [1.2, -3], [2.4, -7]], "late": .1},
        "pilot": {"late": .25, "y": [[0, -3], [1.2, 5], [2.4, -3]], "turn": [[0, 0], [.5, 0], [.7, -7], [1.5, -7], [1.7, 3], [2.4, 0]]},
        "hat": {"late": .35, "turn": [[0, -2], [.6, 0], [.85, 7], [1.1, -3], [1.6, 0], [1.85, -6], [2.1, 2], [2.4, -2]]},
        "wing": {"late": .2, "turn": [[0, 3], [1.2, -3], [2.4, 3]]}, "wheel": {"late": .3, "turn": [[0, -4], [1.2, 5], [2.4, -4]]}}
    rush = {
        "plane": {"turn": [[0, 4], [.25, 6], [.5, 4]], "y": [[0, 0], [.25, -6], [.5, 0]], "stretch": [[0, .97]]},
        "pilot": {"turn": [[0, -8]]}, "hat": {"late": .05, "turn": [[0, -13], [.25, -9], [.5, -13]]}, "wheel": {"turn": [[0, 14], [.25, 10], [.5, 14]]}}
    loop = lambda time, keys: {"time": time, "loop": True, "keys": keys}
    f.write({"spin": loop(.24, flying), "steam": loop(PUFF_TIME, puffs), "rattle": loop(.9, things), "hover": loop(2.4, hover), "rush": loop(.5, rush)},
            layers=[*({"start": name, "states": {name: {}}} for name in ("spin", "steam", "rattle")),
                    {"start": "rush", "states": {"rush": {}, "hover": {}}, "switches": {"IsFullyVisible": ["hover", "rush"]}}])

if __name__ == "__main__": build(), scenery(), popups()
