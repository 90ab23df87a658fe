"""Missions and achievements: the golden capsule, the popups' scenes, medals, and the pan on which an achievement is served."""
from kit import *
sys.path.insert(1, str(Path(__file__).resolve().parent.parent / "stage"))
from food import slice_of_tomato, tomato
from symbols import chop

def golden_capsule(w=756, h=194):
    """The capsule of a finished mission; 28 units around it shine."""
    x, y = 28, 26
    glow = fill(box(x - 26, y - 22, w - 4, 182, 90), GOLD, .22) + fill(box(x - 13, y - 9, w - 30, 156, 78), GOLD, .45)
    gleam = fill(poly([(430, -10), (500, -10), (440, 190), (370, 190)], 0), "#FFFFFF", .3) + fill(poly([(520, -10), (544, -10), (484, 190), (460, 190)], 0), "#FFFFFF", .3)
    return glow + fill(box(x + 4, y + 10, w - 64, 126, 62, 1), INK, .18) + part(box(x + 4, y + 4, w - 64, 124, 61, 1), GOLD, gleam, light=(-4, -9), width=8)

def stage(sky, w=980, h=400):
    """Rays in a frame, for whatever a mission is about."""
    rays = sum((fill(poly([(w / 2, 250), (w / 2 + 900 * math.cos(t), 250 + 900 * math.sin(t)), (w / 2 + 900 * math.cos(t + .26), 250 + 900 * math.sin(t + .26))], 0), "#FFFFFF", .28)
                for t in (math.pi / 6 * k for k in range(12))), [])
    return part(box(5, 5, w - 10, h - 10, 44, 3), sky[:7], rect(0, 0, w, h, sky), rays, light=None, width=9)

def coins(*places):
    return sum((move(coin(0, 0, r, 8), x, y, turn=turn) for x, y, r, turn in places), [])

def chopping():
    """A board with work on it."""
    board = fill(oval(316, 306, 318, 26), INK, .18) + part("44,196!22 590,196!22 628,276!20 624,300!14 12,300!14 8,276!20", WOOD, line("60,220 566,220 / 52,248 380,248", WOOD.shade, 7), light=(-4, -14), width=9)
    slices = slice_of_tomato(86, 232, 58, 36, 4) + slice_of_tomato(146, 240, 58, 36, -3) + slice_of_tomato(210, 236, 58, 38)
    return board + slices + tomato(420, 152, 108) + at(chop(), 172, 92, 186, turn=-8)

def cloche():
    dome = part("20,126!6 26,76 60,38 100,28 140,38 174,76 180,126!6", STEEL, shine("46,100 54,72 78,54", 10, .8), light=(-10, -8))
    return part(oval(100, 20, 15), GOLD, light=(-4, -4), width=8) + dome + part(box(4, 120, 192, 28, 13), STEEL, light=(-3, -8))

def paint():
    """A bucket and a brush: a restaurant begins anew."""
    wand = move(part(box(-9, -84, 18, 96, 8, 0), WOOD, light=(-4, 0), width=8) + part(box(-26, 6, 52, 26, 6, 0), STEEL, light=(-4, -6), width=8)
                + part("-26,30!4 26,30!4 30,74!8 14,66 0,80!6 -14,68 -30,74!8", RED, light=(-6, -4), width=8), 136, 66, turn=28)
    handle = line("28,86 40,34 98,34 112,86", INK, 19) + line("28,86 40,34 98,34 112,86", STEEL.base, 7)
    bucket = part("16,84!6 124,84!6 112,170!12 28,170!12", BLUE, fill("12,80 128,80 124,112 104,106 96,128 78,108 62,112 52,140 38,110 16,112", RED), light=(-8, -6))
    return wand + handle + bucket

def medal(tone):
    """Behind the picture of an achievement."""
    teeth = [(*p, 8) for p in ring(0, 0, 104, 16, 92)]
    face = "#EFE6D8" if tone is LOCKED else "#FFF6E3"
    return fill(move(shape(poly(teeth, 8)), 0, 10), INK, .18) + part(poly(teeth, 8), tone, light=(-6, -8), width=8) \
        + part(oval(0, 0, 74), tones(face), line(oval(0, 0, 66), tone.light, 5), light=None, width=6, line=tone.dark)

LOCKED, REACHED = tones("#D9CBB6", "#B9A78E", "#F3EADB", "#9C8A72"), tones("#FFE08A", "#F2B033", "#FFF6CF", "#C97F1C")
BRONZE = tones("#E9A268", "#C4713F", "#FFD9AC", "#93502A")

def cell(tone, edge, drop, rim=.75, w=400, h=240):
    """A card in the menu that isn't like the others."""
    path = box(5, 5, w - 10, h - 18, 50)
    return fill(move(shape(path), 0, 7), drop) + part(path, tone, line(box(17, 17, w - 34, h - 42, 40), "#FFFFFF", 6, rim), light=None, line=edge, width=7)

def glow(w=440, h=280):
    """Around a card that has something to claim; it stands out by 20."""
    return fill(box(2, 2, w - 4, h - 8, 72), "#FFD65A", .5) + fill(box(11, 11, w - 22, h - 26, 64), "#FFC21F", .95)

def pan():
    """Seen from above, 1180 x 308: the achievement lies at 152, 154, its name stands on the handle from 370 on."""
    iron, inside = tones("#6B7C9A", "#4D5D7E", "#B9C6DA", "#37466A"), tones("#55607E", "#3D4766", "#8C9BB4", "#2B3450")
    grain = [i for y in (120, 190) for i in brush([(420, y), (700, y - 8), (980, y + 4)], WOOD.shade, 9, both=True)]
    a = fill(oval(156, 168, 146), INK, .2) + fill(box(250, 76, 910, 176, 70), INK, .2)
    a += part([(248, 84, 26), (420, 70), (1080, 66, 70), (1158, 100), (1172, 154), (1158, 208), (1080, 240, 70), (420, 236), (248, 222, 26)],
              WOOD, line([(330, 92), (700, 84), (1060, 86)], WOOD.light, 9), grain, light=(-4, -12))
    a += part(oval(1112, 154, 22), tones("#7E4226"), light=None, width=7)
    a += part(poly([(262, 108), (342, 94), (342, 214), (262, 200)], 10), iron, [i for y in (126, 182) for i in fill(oval(308, y, 9), iron.dark)], light=(-4, -8))
    return a + part(oval(152, 154, 144), iron, light=(-9, -10)) + fill(oval(152, 154, 118), inside.base) + fill(oval(156, 158, 108), inside.shade) \
        + shine([(36, 150), (46, 100), (82, 60)], 12, .7)

def draw():
    put("UI/mission_capsule_done", golden_capsule(), 756, 194, (110, 90, 110, 98), fitted=False)
    put("Missions/scene", stage("#9BE0EA>#D9F5EE") + coins((140, 120, 50, 12), (834, 100, 42, -14), (880, 262, 54, 8), (102, 290, 40, -8)), 980, 400, fitted=False)
    put("Missions/scene_done", stage("#FFD76A>#FFF0B8") + sum((sparkle(*at_) for at_ in ((120, 84, 30), (868, 92, 34), (330, 66, 22), (650, 60, 24))), []), 980, 400, fitted=False)
    for name, art in {"chopping": chopping(), "cloche": cloche(), "restore": paint()}.items(): put("Missions/" + name, art, 0)
    for name, tone in {"locked": LOCKED, "reached": REACHED, "bronze": BRONZE, "gold": GOLD}.items(): put("UI/medal_" + name, medal(tone), 0)
    put("UI/cell_gold", cell("#FFEDB2", "#E6A32E", "#D9992F"), 400, 240, (70, 70, 70, 78), fitted=False)
    put("UI/cell_locked", cell("#EAE1D2", "#BDAF9A", "#C9BCA6", .35), 400, 240, (70, 70, 70, 78), fitted=False)
    put("UI/cell_glow", glow(), 440, 280, (90, 90, 90, 98), fitted=False)
    put("UI/achievement_pan", pan(), 1184, 314, fitted=False)

if __name__ == "__main__": draw()
