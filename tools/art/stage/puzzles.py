"""Draws the pictures that are won piece by piece, cuts them up, and builds their frame: python3 tools/art/stage/puzzles.py [NAME]

Each picture is 1248 x 1556 units; assets/Cof/Puzzles gets its 45 pieces NAME_ROW_COLUMN, and Prizes/NAME for a view.
"""
import importlib, json, random, sys, tempfile
from pathlib import Path
HERE = Path(__file__).resolve().parent
sys.path[:0] = [str(HERE.parent / "icons"), str(HERE.parent / "pets"), str(HERE)]
from kit import *
from scene import fade, flat, inside, prop
from goods import puffy
import figure, pet
from animate import drawn

PW, PH, COLUMNS, ROWS, KNOB = 1248, 1556, 5, 9, 48
SNOW = tones("#FFFFFF", "#DCE8F6", "#FFFFFF", "#9DB4D4")
FOLIAGE = tones("#6DB350", "#458A3C", "#B4DC7C", "#2F6A30")

# ---------------------------------------------------------------------------------------------------- what several pictures need
def sky(colours, y=0, h=PH): return rect(0, y, PW, h, colours)
def glowing(x, y, r, colour="#FFF6D0"): return fill(oval(x, y, r * 1.9), colour, .25) + fill(oval(x, y, r * 1.45), colour, .35) + fill(oval(x, y, r), colour)
def curls(x, y, s, tone=SNOW, flip=False):
    """A cloud with two curls, hardly outlined."""
    q = lambda *p: [(x + a * s * (-1 if flip else 1), y + b * s, *r) for a, b, *r in p]
    return prop(q((-150, 30, 20), (-140, -14), (-92, -28), (-70, -66), (-14, -78), (34, -48), (70, -54), (104, -22), (150, -8), (158, 30, 20)), tone, line(q((-100, 6), (-64, -18), (-42, 6), (-64, 14)), tone.shade, 9) + line(q((6, -2), (34, -26), (60, -2), (36, 10)), tone.shade, 9), light=(-7, -8), width=7)
def ripples(colour, *places, width=9, alpha=.7): return sum((line([(x, y), (x + w, y + .1)], colour, width, alpha) for x, y, w in places), [])
def stars(n, seed, low=600, colour="#FFFFFF"):
    r = random.Random(seed)
    return sum((sparkle(r.randrange(40, PW - 40), r.randrange(30, low), r.choice((12, 16, 26)), colour, r.choice((.6, .9))) for _ in range(n)), [])
def window(x, y, w, h, lit="#6E4A58", shutters=None): return fill(box(x, y, w, h, 8, 0), lit) + (rect(x - w * .42, y, w * .36, h, shutters) + rect(x + w * 1.06, y, w * .36, h, shutters) if shutters else [])
def house(x, y, w, h, wall, roof="#C9603F", seed=1, width=8):
    """Stands on y; its roof has a row of tiles."""
    r, tone, top = random.Random(seed), tones(wall), tones(roof)
    cols, rows, a = max(1, int(w // 74)), max(1, int((h - 50) // 92)), []
    for i in range(cols):
        for k in range(rows):
            if r.random() < .86: a += window(x + w * (i + .5) / cols - 15, y - h + 44 + k * 90, 30, 46, r.choice(("#6E4A58", "#6E4A58", "#FFE08A")), r.choice(("#5E9A6A", "#4E7FB5", None)))
    front = prop([(x, y, 0), (x, y - h, 0), (x + w, y - h, 0), (x + w, y, 0)], tone, a, light=(-10, 0), width=width)
    eaves = [(x - 14, y - h + 14, 6), (x + 12, y - h - 40, 6), (x + w - 12, y - h - 40, 6), (x + w + 14, y - h + 14, 6)]
    return front + prop(eaves, top, *[line([(x + 18 + t * 30, y - h - 30), (x + 12 + t * 31, y - h + 8)], top.shade, 7) for t in range(int(w // 31))], light=(-3, -8), width=width)

# ---------------------------------------------------------------------------------------------------- views
def hill_town():
    """One road in nine bends, and a meatball that has met all of them."""
    a = sky("#74C4E6>#FFF0C4", 0, 1200) + glowing(980, 250, 96) + curls(250, 210, 1.1) + curls(820, 420, .72, flip=True)
    a += fill("-20,860 200,760 460,800 760,720 1000,790 1270,740 L1270,1200! L-20,1200!", "#A9C79A") + fill("-20,960 240,880 560,930 900,860 1270,930 L1270,1600! L-20,1600!", "#8FB874") + fill("-20,1210 200,1150 520,1200 900,1130 1270,1200 L1270,1600! L-20,1600!", "#7DAA62")
    for x, y in ((60, 1270), (1180, 1240), (1210, 1330), (30, 1360)): a += line([(x - 60, y + 8), (x, y), (x + 60, y + 9)], "#5F9150", 9) + sum((prop(puffy(x + d, y - 14, 21, 18, 6, .88), FOLIAGE, light=(-4, -4), width=5) for d in (-46, 0, 46)), [])
    a += prop("110,1600! 190,1180 300,960 420,820 640,740 850,830 980,980 1090,1200 1170,1600!", tones("#E3BE74", "#C99A4E", "#F6DC9C", "#A6743A"), light=(-22, -16), width=8)
    road = [(300, 1590), (900, 1480), (1010, 1420), (860, 1372), (420, 1330), (320, 1276), (440, 1230), (800, 1200), (900, 1156), (800, 1118), (500, 1092), (430, 1050), (520, 1016), (640, 1000)]
    a += line(road, "#B98A4A", 62) + line(road, "#FFF0C8", 48)
    walls, r = ("#F6CF8E", "#F2B87A", "#FBE0B0", "#EFA98A", "#F9D9A0"), random.Random(5)
    a += prop([(596, 560, 0), (596, 268, 0), (690, 268, 0), (690, 560, 0)], tones("#F6CF8E"), fill(box(620, 306, 46, 76, 23), "#7A4630") + prop([(628, 366), (632, 334), (643, 326), (654, 334), (658, 366)], GOLD, light=None), light=(-12, 0), width=8)
    a += prop([(580, 280, 6), (643, 176, 5), (706, 280, 6)], tones("#C9603F"), light=(-6, -6), width=8) + line("643,176 643,136 / 628,150 658,150", "#8E4A2A", 8)
    for row, (y, left, right) in enumerate(((640, 470, 830), (760, 390, 890), (880, 320, 950), (1000, 280, 1010))):
        x = left
        while x < right - 60:
            w = r.choice((96, 118, 140))
            a += house(x, y + r.randrange(-10, 14), min(w, right - x), r.choice((150, 178, 204)), r.choice(walls), r.choice(("#C9603F", "#B8523A", "#DB7A4C")), r.randrange(99), 7)
            x += w - 4
    a += line("330,846 400,868 470,840", "#FFFDF2", 5) + sum((prop([(x, y, 2), (x + 30, y, 2), (x + 27, y + 40, 3), (x + 3, y + 40, 3)], tones(c), light=None, width=5) for x, y, c in ((346, 854, "#F0705A"), (386, 862, "#FFFFFF"), (426, 852, "#7FC0E0"))), [])
    cypress = lambda x, y, h: prop([(x, y - h, 5), (x + h * .12, y - h * .5), (x + h * .1, y - 16), (x, y), (x - h * .1, y - 16), (x - h * .12, y - h * .5)], tones("#4E8A4A", "#336A3C", "#86BC62", "#24502E"), brush([(x + 4, y - h * .8), (x + h * .04, y - h * .4), (x, y - 30)], "#336A3C", 12), light=(-9, -4), width=8)
    a += rect(1092, 1384, 20, 60, "#7A4A30") + cypress(1102, 1400, 480)
    for x, y, s in ((96, 1420, 1), (190, 1500, 1.2), (60, 1530, 1.3), (1010, 1540, 1.2), (1170, 1510, 1.3)): a += prop(puffy(x, y, 70 * s, 52 * s, 8, .86), FOLIAGE, light=(-12, -12), width=8)
    ball = tones("#A65A34", "#7A3C22", "#D08A5C", "#542414")
    a += fill(oval(470, 1392, 66, 12), INK, .2) + part(puffy(460, 1342, 54, 52, 9, .92), ball, fill("420,1306 470,1292 506,1320 492,1344!8 476,1330 458,1352!8 440,1332 420,1340", RED), leaf(458, 1300, 46, -40), light=(-9, -9), width=11)
    return a + line("560,1300 610,1290 / 572,1340 630,1338 / 556,1380 600,1388", "#FFFFFF", 9, .8)

def boat(x, y, s, hue, sail=False):
    t = tones(hue)
    a = ripples("#FFFFFF", (x - 100 * s, y + 42 * s, 200 * s), (x - 60 * s, y + 62 * s, 130 * s), alpha=.5)
    if sail: a += line([(x, y), (x, y - 230 * s)], "#7A4A30", 11 * s) + prop([(x + 10 * s, y - 220 * s, 4), (x + 108 * s, y - 30 * s, 8), (x + 10 * s, y - 30 * s, 4)], SNOW, light=(-6, -6), width=7)
    return a + part([(x - 118 * s, y - 26 * s, 8), (x, y - 8 * s), (x + 118 * s, y - 26 * s, 8), (x + 82 * s, y + 38 * s, 20), (x - 82 * s, y + 38 * s, 20)], t, line([(x - 112 * s, y - 4 * s), (x, y + 14 * s), (x + 112 * s, y - 4 * s)], "#FFFDF5", 10 * s), light=(-6, -12), width=10)

def harbor():
    """Everybody finds the way home by colour."""
    hues = ("#E9785A", "#F7C95C", "#6FC0A4", "#F59BB6", "#86AEE8", "#F3A04E")
    a = sky("#69C0E8>#FDF0CE", 0, 900) + glowing(220, 190, 84) + curls(760, 200, 1.05) + curls(1090, 370, .6, flip=True)
    a += fill("-20,560 200,420 480,360 820,420 1080,380 1270,470 L1270,970! L-20,970!", "#9CC48A") + fill("-20,640 300,520 700,560 1270,540 L1270,970! L-20,970!", "#7FB074")
    for k, c in enumerate(hues):
        w = 198
        a += house(34 + k * w, 960, w, (520, 600, 470, 560, 630, 500)[k], c, ("#B4573C", "#C9693F")[k % 2], 20 + k)
        door = tones(("#4E7FB5", "#8E3A4A", "#B4573C", "#3F8A6A", "#7A4A9A", "#3F7A8A")[k])
        a += prop([(34 + k * w + 68, 960, 0), (34 + k * w + 68, 892, 26), (34 + k * w + 99, 862), (34 + k * w + 130, 892, 26), (34 + k * w + 130, 960, 0)], door, fill(oval(34 + k * w + 116, 914, 5), GOLD), light=None, width=7)
    for k, c in ((1, "#F0705A"), (4, "#4E9A6A")): a += prop([(34 + k * 198 + 22, 836, 4), (34 + k * 198 + 176, 836, 4), (34 + k * 198 + 194, 884, 8), (34 + k * 198 + 4, 884, 8)], tones("#FFFDF5"), *[rect(34 + k * 198 + 26 + t * 48, 820, 24, 80, c) for t in range(4)], light=None, width=7)
    a += prop([(-20, 956, 0), (1270, 956, 0), (1270, 1010, 0), (-20, 1010, 0)], tones("#E3CDB0", "#C4A684", "#F8E9D2", "#9A7A58"), *[line([(x, 962), (x + 4, 1006)], "#C4A684", 7) for x in range(60, 1250, 130)], light=(0, -9), width=8)
    a += rect(-20, 1010, 1300, 560, "#3FA6C4>#2B6E98")
    for k, c in enumerate(hues): a += sum((fill(oval(132 + k * 198 + (r % 2) * 14, 1046 + r * 30, 84 - r * 13, 9), c, .5) for r in range(4)), [])
    a += ripples("#CFF0F6", (40, 1180, 90), (420, 1200, 120), (1020, 1170, 130), (230, 1310, 110), (700, 1330, 90), (90, 1450, 140), (980, 1470, 150), (560, 1500, 110))
    for k, (x, y, s) in enumerate(((150, 1150, .76), (366, 1262, .9), (590, 1148, .76), (820, 1268, .92), (1040, 1150, .78), (640, 1440, 1.3))): a += boat(x, y, s, hues[k], sail=k in (1, 5))
    gull = lambda x, y, s: line([(x - 60 * s, y - 22 * s), (x - 30 * s, y - 36 * s), (x, y), (x + 30 * s, y - 36 * s), (x + 60 * s, y - 22 * s)], "#FFFFFF", 13 * s)
    a += gull(470, 290, 1) + gull(590, 350, .7) + gull(960, 250, .8)
    cat = tones("#F3A04E", "#D47A2E", "#FFCB8A", "#9A521C")                              # waits for the fishermen
    a += part([(956, 1002, 20), (950, 940), (976, 906), (1010, 918), (1024, 1002, 20)], cat, light=(-5, -6), width=9) + part("940,884 946,842!4 968,858 992,858 1014,842!4 1020,884 1004,912 956,912", cat, fill(oval(966, 884, 6, 8) + oval(996, 884, 6, 8), INK), line("974,896 981,901 988,896", INK, 5), light=(-4, -5), width=9)
    return a + line("1020,990 1056,986 1062,946 1044,930", INK, 27) + line("1020,990 1056,986 1062,946 1044,930", cat.base, 12)

def pier():
    """Each cabin has a lamp of its own."""
    a = sky("#4A3A86>#FF9E7A", 0, 1000) + stars(26, 8, 520, "#FFE9B8") + glowing(1010, 880, 120, "#FFD98A")
    a += curls(210, 300, .8, tones("#B884B8", "#8E62A4", "#E0B4CC", "#6E4A8E")) + curls(1060, 520, .9, tones("#D88A9E", "#B4688E", "#F4BBB4", "#8E4A7E"), True)
    a += rect(-20, 980, 1300, 400, "#5A5AA8>#3A4E8E") + sum((fill(oval(1010, 1004 + r * 34, 130 - r * 16, 10), "#FFC98A", .7) for r in range(6)), [])
    x, y, r = 520, 560, 370
    metal = tones("#F6F0FA", "#C4B4DC", "#FFFFFF", "#6E5A96")
    for d in (-1, 1): a += line([(x, y), (x + d * 210, 1030)], INK, 40) + line([(x, y), (x + d * 210, 1030)], metal.base, 22)
    for k in range(12):
        t = math.tau / 12 * k
        a += line([(x, y), (x + r * math.cos(t), y + r * math.sin(t))], metal.shade, 9)
    a += Ink(oval(x, y, r), None, INK, 34), Ink(oval(x, y, r), None, "#F0705A", 18), Ink(oval(x, y, r * .62), None, metal.shade, 11)
    for k in range(24): a += fill(oval(x + r * math.cos(math.tau / 24 * k), y + r * math.sin(math.tau / 24 * k), 10), "#FFF3B0")
    a += part(oval(x, y, 56), GOLD, star(x, y, 34, width=7), light=(-7, -8), width=11)
    for k in range(12):
        t = math.tau / 12 * (k + .5)
        cx, cy, hue = x + r * math.cos(t), y + r * math.sin(t), tones(("#F0705A", "#FFC93C", "#5FC0A4", "#F59BB6", "#6FA8E8", "#B48AE0")[k % 6])
        a += fill(oval(cx, cy + 44, 74), "#FFE58A", .3) + part([(cx - 44, cy + 26, 6), (cx + 44, cy + 26, 6), (cx + 34, cy + 78, 18), (cx - 34, cy + 78, 18)], hue, light=(-6, -6), width=9)
        a += fill(box(cx - 30, cy + 8, 60, 22, 2), "#FFF3B0") + part([(cx - 50, cy + 12, 6), (cx, cy - 22), (cx + 50, cy + 12, 6)], hue, light=(-4, -5), width=9)
    wood = tones("#C98850", "#9A5E36", "#EDB985", "#6E3E24")
    for px in range(60, 1000, 150): a += prop([(px, 1060, 0), (px + 34, 1060, 0), (px + 34, 1330, 0), (px, 1330, 0)], wood, light=(-9, 0), width=8) + fill(oval(px + 17, 1330, 42, 9), "#A9B4E4", .8)
    for px in range(60, 860, 150): a += line([(px + 30, 1100), (px + 154, 1250)], wood.dark, 13)
    a += part([(-20, 1020, 0), (1000, 1020, 8), (1000, 1078, 8), (-20, 1078, 0)], wood, *[line([(k, 1026), (k + 4, 1074)], wood.shade, 7) for k in range(40, 1000, 84)], light=(0, -10), width=10)
    stall = tones("#FFF3DC", "#E6CDA6")
    a += part([(760, 1022, 0), (760, 850, 4), (960, 850, 4), (960, 1022, 0)], stall, fill(box(784, 896, 152, 70, 8), "#FFE08A"), light=(-9, 0), width=10)
    a += part([(736, 872, 8), (764, 800, 8), (956, 800, 8), (984, 872, 8)], tones("#FFFDF5"), *[flat([(764 + k * 55, 790), (792 + k * 55, 790), (790 + k * 60, 880), (757 + k * 60, 880)], "#F0705A") for k in range(4)], light=None, width=10)
    dog = part(tube("800,776 860,764 920,776", 24), tones("#F6C06A", "#D08F3C"), light=(-4, -7), width=9) + part(tube("790,758 860,744 930,758", 15), tones("#D0523A", "#A33528"), line("800,754 822,742 842,756 862,740 884,754 904,742 920,754", "#FFD54A", 8), light=(-3, -4), width=9)
    a += dog
    a += fill("-20,1400 260,1342 620,1380 960,1330 1270,1370 L1270,1600! L-20,1600!", "#F8D9A0") + line("-20,1400 260,1342 620,1380 960,1330 1270,1370", "#FFFFFF", 22, .85)
    a += ripples("#A9B4E4", (1040, 1100, 120), (1100, 1190, 100), (1020, 1270, 140), (80, 1290, 60))
    shade, hues = [], ("#F0705A", "#FFFDF5")
    for k in range(6): shade += fill([(1010, 1290, 0), (860 + k * 50, 1442 - abs(k - 3) * 3, 0), (910 + k * 50, 1442 - abs(k - 2) * 3, 0)], hues[k % 2])
    a += line("1010,1300 1030,1540", INK, 25) + line("1010,1300 1030,1540", wood.light, 9) + part("1010,1276 1120,1330 1166,1440!8 1110,1424 1060,1442 1010,1426 960,1442 910,1424 854,1440!8 900,1330", tones("#FFFDF5"), shade, light=None, width=11)
    return a + part("180,1452!10 560,1440!10 600,1510!10 150,1524!10", tones("#6FA8E8"), *[line([(150 + k * 84, 1530), (196 + k * 82, 1440)], "#FFFDF5", 20) for k in range(1, 6)], light=None, width=10) + part(oval(330, 1462, 50, 44), tones("#F0705A"), line("292,1440 330,1480 374,1450", "#FFFDF5", 13), light=(-8, -8), width=10)

def palm(x, y, h, lean, s=1):
    bark, green = tones("#B9824E", "#8E5A34", "#E0AE78", "#643A20"), tones("#58AE5A", "#35803F", "#9ADC78", "#235E32")
    way = [(x, y), (x + lean * .3, y - h * .5), (x + lean, y - h)]
    a = part(tube(way, 34 * s, 21 * s), bark, *[line([(x + lean * t * t - 34 * s, y - h * t), (x + lean * t * t, y - h * t + 14), (x + lean * t * t + 34 * s, y - h * t)], bark.shade, 8) for t in (.12, .26, .4, .54, .68, .82)], light=(-9, 0), width=10)
    for t in (200, 236, 168, 304, 340, 12, 270): a += leaf(x + lean, y - h, 250 * s, t, green, 10)
    return a + sum((part(oval(x + lean + d * s, y - h + 18 * s, 24 * s), tones("#8E5A34"), light=(-4, -4), width=8) for d in (-22, 24)), [])

def rocket():
    """It boils, therefore it flies."""
    a = sky("#4FB4E4>#FFE3B0", 0, 1150) + glowing(200, 240, 90) + curls(1040, 210, .95) + curls(150, 560, .7, flip=True)
    steam_ = lambda x, y, s: prop(puffy(x, y, 130 * s, 100 * s, 9, .86), SNOW, light=(-16, -16), width=7)
    a += fill("-20,1010 240,960 620,1000 980,950 1270,1000 L1270,1200! L-20,1200!", "#6DB37A")
    red, white = tones("#F0523E", "#C2342F", "#FF9A82", "#8E1F26"), tones("#FFFFFF", "#D6E0EC", "#FFFFFF", "#8AA0BC")
    tower = tones("#E8734A", "#B94E30", "#FFA682", "#7E2F1E")
    for x in (900, 1010): a += line([(x, 1090), (x, 420)], INK, 31) + line([(x, 1090), (x, 420)], tower.base, 13)
    for k in range(6): a += line([(900, 1060 - k * 110), (1010, 950 - k * 110)], tower.dark, 10) + line([(890, 950 - k * 110), (1020, 950 - k * 110)], tower.shade, 14)
    a += part(box(740, 440, 290, 30, 8), tower, light=(0, -6), width=9)
    for d in (-1, 1): a += part([(600 + d * 100, 780, 10), (600 + d * 240, 930), (600 + d * 240, 1060, 16), (600 + d * 100, 1000, 8)], red, light=(-9, -9), width=11)
    a += part([(520, 1030, 8), (680, 1030, 8), (706, 1082, 10), (494, 1082, 10)], tones("#7C8AA3"), light=(-6, -6), width=10)
    a += line("764,590 860,610 872,760 766,800", INK, 61) + line("764,590 860,610 872,760 766,800", red.base, 39)           # a handle
    a += part("440,640 372,600 330,520!8 270,548!8 310,660 420,760", white, light=(-9, -9), width=12)                            # and a spout
    a += part("600,170 700,290 758,480 768,760 716,1030!26 484,1030!26 432,760 442,480 500,290", white, flat([(420, 850), (780, 850), (780, 906), (420, 906)], red.base), brush("706,340 742,520 736,800", white.shade, 26, both=True), light=(-26, -10), width=13)
    a += part("600,158 676,246 716,334!6 600,360 484,334!6 524,246", red, shine("560,260 584,226", 14, .7, dot=False), light=(-14, -12), width=13) + part(oval(600, 160, 30), GOLD, light=(-6, -6), width=10)
    a += part(oval(600, 520, 92), GOLD, fill(oval(600, 520, 66), "#6FC4E8") + shine("560,510 580,476", 15, .8), light=(-9, -9), width=12) + part(oval(600, 720, 54), GOLD, fill(oval(600, 720, 34), "#6FC4E8"), light=(-7, -7), width=11)
    a += steam_(262, 470, .62) + steam_(190, 380, .8) + steam_(96, 260, 1.02)
    for x, y, s in ((360, 1070, 1.15), (850, 1080, 1.2), (600, 1110, 1.2), (190, 1110, 1), (1050, 1120, 1.1)): a += steam_(x, y, s)
    a += rect(-20, 1160, 1300, 420, "#56C8C4>#2C8CA4") + line([(-20, 1162), (1270, 1162)], "#F8E3B0", 26) + ripples("#D2F6F0", (120, 1240, 130), (700, 1226, 160), (980, 1330, 120), (300, 1390, 110), (560, 1490, 150), (60, 1480, 90))
    a += fill("480,1190 720,1190 690,1300 660,1390 540,1390 506,1300", "#FFFFFF", .35)
    a += palm(70, 1250, 330, 60, .84) + palm(1196, 1250, 540, -50, .9)
    gator = tones("#6DB350", "#3F8A3C", "#B0E07C", "#276430")
    a += part("520,1410 560,1352 620,1330!10 650,1352 700,1330!10 740,1356 820,1382 940,1386 986,1362 1030,1372 1050,1412 1000,1442 700,1452 560,1450", gator, line("740,1412 1030,1416", gator.dark, 10), sum((fill([(x, 1414, 0), (x + 11, 1434, 2), (x + 22, 1414, 0)], "#FFFFFF") for x in range(770, 1000, 44)), []), light=(-8, -12), width=11)
    a += fill(box(592, 1346, 76, 40, 16), INK) + fill(box(678, 1346, 76, 40, 16), INK) + line("580,1352 770,1352", INK, 12) + shine("606,1366 622,1356", 7, .8, dot=False) + shine("692,1366 708,1356", 7, .8, dot=False)
    return a + ripples("#D2F6F0", (470, 1458, 620), (560, 1480, 400), alpha=.9)

def duck(x, y, s, big=True, flip=False):
    tone, m = (tones("#FFFFFF", "#D6E0EC", "#FFFFFF", "#7A6A5C") if big else tones("#FFD957", "#F0AC30", "#FFF2A6", "#8A5A1E")), (-1 if flip else 1)
    q = lambda *p: [(x + a * s * m, y + b * s, *r) for a, b, *r in p]
    a = part(q((30, -54), (50, -62, 4), (50, -46, 4)), tones("#F3913A", "#D0691E"), light=None, width=7)
    a += part(q((-62, -26, 6), (-30, -20), (4, -28), (2, -58), (20, -74), (38, -58), (34, -34), (40, -12), (18, 6), (-30, 6), (-54, -6)), tone, brush(q((-36, -8), (-12, -2), (10, -12)), tone.shade, 7), light=(-5, -6), width=8)
    return a + fill(oval(x + 24 * s * m, y - 58 * s, 4.5 * s), INK) + ripples("#FFFFFF", (x - 64 * s, y + 13 * s, 120 * s), width=7, alpha=.8)

def terraces():
    """A family of ducks on each step, and nobody may push."""
    a = sky("#FFB98A>#FFF2CE", 0, 700) + glowing(880, 300, 116, "#FFF6D0") + curls(300, 230, .95, tones("#FFE9DC", "#F6C4AE", "#FFFFFF", "#D69A86")) + curls(1080, 420, .6, tones("#FFE9DC", "#F6C4AE", "#FFFFFF", "#D69A86"), True)
    for pts, c in (("-20,620 140,430 270,520 420,360 600,560 760,470 960,600 1270,500 L1270,800! L-20,800!", "#B9A6CC"), ("-20,700 200,580 400,640 640,560 900,660 1100,590 1270,650 L1270,900! L-20,900!", "#8FA6B8")): a += fill(pts, c)
    a += house(830, 690, 140, 104, "#E9C08A", "#A8683C", 3)
    green, water = tones("#7FBE52", "#4F9440", "#C4E880", "#356E34"), ("#BFE4F0", "#FFD9C0", "#A8D8EC", "#FFE6C8", "#9CD0E6", "#C4E6F0", "#FFDCC4")
    steps = ((640, 700, 0), (738, 500, 1), (842, 760, 0), (958, 420, 1), (1088, 800, 0), (1236, 480, 1), (1400, 720, 0))
    for k, (y, peak, side) in enumerate(steps):
        rim = [(-40, y + 60 + 26 * side), (peak * .5, y + 18), (peak, y), (peak + (1290 - peak) * .5, y + 24), (1290, y + 70 - 26 * side)]
        down = lambda d: [(x, yy + d, *[0] * (x in (-40, 1290))) for x, yy in rim]
        a += part([*[(x, yy - 15) for x, yy in rim], (1290, 1620, 0), (-40, 1620, 0)], green, *[brush([(x, y + 110 + (x % 70)), (x + 10, y + 140 + (x % 70))], green.shade, 15, both=True) for x in range(30, 1250, 96)], light=(0, -12), width=9)
        a += fill([*down(14), *down(70 + k * 6)[::-1]], water[k]) + line([(x, yy + 14) for x, yy in rim], "#FFFFFF", 7, .7) + line([(x, yy + 70 + k * 6) for x, yy in rim], green.dark, 7, .5)
        for x in range(60 + k * 31, 1230, 170): a += line(f"{x},{y + 62 + k * 4} {x - 12},{y + 30} / {x},{y + 62 + k * 4} {x + 2},{y + 20} / {x},{y + 62 + k * 4} {x + 15},{y + 32}", green.shade, 7)
    for x, y, s, n, flip in ((420, 712, .62, 2, False), (690, 806, .72, 3, True), (300, 922, .8, 3, False), (840, 1034, .9, 4, True), (380, 1170, 1.06, 4, False), (860, 1322, 1.2, 3, True), (360, 1484, 1.4, 4, False)):
        a += duck(x, y, s * 1.12, flip=flip)
        for i in range(n): a += duck(x + (1 if flip else -1) * (104 + i * 74) * s, y + 5 * s, s * .62, False, flip)
    return a

def ice(points, hue="#BFE8FA", *more, glow="#FF9AD0"):
    t = tones(hue, mix(hue, "#5A78D8", .32), "#FFFFFF", "#5A74C4")
    return part(points, t, *more, light=(-14, -10), line=t.dark, width=9)

def ice_city():
    """Everything is ice, even the soup of the day."""
    a = sky("#1E1F5E>#6A4AA8", 0, 1100) + stars(34, 3, 700)
    for pts, c in (("-20,300 220,180 480,300 760,160 1000,280 1270,140 L1270,330 1000,440 760,330 480,470 220,350 -20,470", "#5FE0C0"), ("-20,470 260,380 520,500 820,380 1270,470 L1270,600 820,520 520,640 260,520 -20,600", "#B47AF0")): a += fill(pts, c, .34)
    a += fill("-20,980 200,860 420,940 700,840 1000,940 1270,860 L1270,1200! L-20,1200!", "#4E4A9A")
    lit = lambda x, y, w, h, c="#FFC0E4": fill([(x - w / 2, y, 0), (x - w / 2, y - h * .6), (x, y - h), (x + w / 2, y - h * .6), (x + w / 2, y, 0)], c) + fill(oval(x, y - h * .4, w * .9, h * .7), c, .3)
    def tower(x, y, w, h, hue, tip, c):
        b = ice([(x - w / 2, y, 0), (x - w / 2, y - h, 4), (x + w / 2, y - h, 4), (x + w / 2, y, 0)], hue, *[line([(x - w / 2, y - k), (x + w / 2, y - k)], "#FFFFFF", 5, .6) for k in range(70, int(h), 74)], *[lit(x, y - 40 - k * 148, w * .34, 84, c) for k in range(int(h // 160))])
        return b + ice([(x - w * .66, y - h + 12, 6), (x - w * .2, y - h - tip * .4), (x, y - h - tip, 4), (x + w * .2, y - h - tip * .4), (x + w * .66, y - h + 12, 6)], hue, shine([(x - w * .3, y - h - 10), (x - w * .1, y - h - tip * .4)], 9, .8, dot=False))
    pink, blue, lilac = "#FFC4E6", "#A8E4FF", "#CDBEFF"
    a += tower(170, 1060, 130, 340, lilac, 130, "#8FF0FF") + tower(1080, 1060, 140, 400, pink, 150, "#FFE9A0") + tower(330, 1070, 150, 520, blue, 180, "#FFB0DC") + tower(920, 1070, 150, 560, lilac, 190, "#8FF0FF")
    a += ice([(410, 1080, 0), (410, 640, 4), (850, 640, 4), (850, 1080, 0)], pink, lit(630, 1080, 170, 300, "#FFE9A0"), lit(480, 880, 64, 130, "#FF9AD0"), lit(780, 880, 64, 130, "#FF9AD0"), *[line([(410, y), (850, y)], "#FFFFFF", 6, .6) for y in (730, 910)])
    for k, (w, y) in enumerate(((290, 650), (210, 520), (130, 400))):
        if k: a += ice([(630 - w * .72, y + 120, 0), (630 - w * .72, y, 0), (630 + w * .72, y, 0), (630 + w * .72, y + 120, 0)], (blue, pink)[k % 2], *[lit(630 + d * w * .4, y + 108, 44, 76, "#FFE9A0") for d in (-1, 0, 1)])
        a += ice([(630 - w, y - 30, 8), (630 - w * .7, y - 26), (630 - w * .4, y - 96), (630 + w * .4, y - 96), (630 + w * .7, y - 26), (630 + w, y - 30, 8), (630 + w * .84, y + 26, 10), (630 - w * .84, y + 26, 10)], (blue, lilac, blue)[k], shine([(630 - w * .5, y - 40), (630 - w * .34, y - 78)], 13, .8))
    a += star(630, 272, 46, GOLD, width=10)
    a += fill("-20,1090 300,1050 640,1076 1000,1046 1270,1086 L1270,1600! L-20,1600!", "#E4EEFF") + fill("-20,1240 360,1180 760,1230 1270,1170 L1270,1600! L-20,1600!", "#FFFFFF")
    a += fill([(-20, 1330), (300, 1290), (700, 1330), (1270, 1280), (1270, 1430), (800, 1470), (400, 1440), (-20, 1480)], "#8FD0F4") + ripples("#FFFFFF", (90, 1380, 130), (880, 1370, 160), (1060, 1410, 90), (250, 1420, 80))
    bridge = "380,1420!8 420,1290 620,1216 820,1290 860,1420!8 780,1420!8 740,1344 620,1300 500,1344 460,1420!8"
    a += ice(shape(bridge), blue, *[line([(x, 1200), (x + (x - 620) * .2, 1440)], "#FFFFFF", 6, .6) for x in range(430, 830, 48)])
    for x, y in ((430, 1260), (620, 1190), (810, 1260)): a += glowing(x, y, 24, "#FFD0EC") + ice(oval(x, y, 24), pink)
    body, carrot = tones("#FFFFFF", "#D2DEF2", "#FFFFFF", "#6E84AC"), tones("#F3913A", "#D0691E")
    a += part(oval(1020, 1450, 112, 100), body, light=(-14, -14), width=12) + part(oval(1020, 1310, 78, 72), body, fill(oval(996, 1296, 9, 11) + oval(1042, 1296, 9, 11), INK), line("992,1338 1020,1350 1046,1336", INK, 8), light=(-10, -10), width=12)
    a += part(poly([(1016, 1304), (1104, 1326), (1016, 1334)], 7, 3, 7), carrot, light=None, width=9) + part("950,1252!8 1090,1252!8 1070,1200 1020,1180 970,1200", tones("#E0483A"), line("956,1236 1086,1236", "#FFFDF5", 9), light=(-5, -6), width=11)
    return a + fill(oval(1020, 1430, 9) + oval(1020, 1470, 9), INK) + line("1118,1420 1190,1350 / 1168,1372 1196,1384", "#7A4A30", 13) + line("922,1430 850,1390", "#7A4A30", 13)

# ---------------------------------------------------------------------------------------------------- pets
def portrait(script, name, scale, x, y, pose=None, **said):
    """A pet in one of its poses, its feet at x, y."""
    art, room = {}, Path(tempfile.mkdtemp())
    def keep(file, ink, *_):
        if Path(file).parent.name == name: art[Path(file).stem] = ink        # not of what it leaves behind, such as a hologram
        return *bounds(ink)[:2], 0, 0
    pet.ROOT, writer, figure.save = room, figure.save, keep
    importlib.import_module(script).build()
    figure.save = writer
    rig = json.loads((room / f"assets/Rigs/{name}/{name.lower()}.json").read_text())
    still = json.loads((room / f"assets/Rigs/{name}/poses.json").read_text())[pose] if pose else {}
    told = {(part_, what): v for part_, row in {**still, **said}.items() for what, v in row.items()}
    a = []
    for picture, (p, q, r, s, e, f), alpha, _ in drawn(rig, told):
        left, top = bounds(art[picture])[:2]
        put_ = lambda z: complex(x, y) + scale * complex(p * (z.real - left) + r * (z.imag - top) + e, q * (z.real - left) + s * (z.imag - top) + f)
        runs = lambda path: [Run([tuple(map(put_, c)) for c in run.curves], run.closed) for run in path]
        inks = lambda ink: [i._replace(path=runs(i.path), width=i.width * (scale if i.line != INK else scale * .56), alpha=i.alpha * alpha, inside=i.inside and inks(i.inside)) for i in ink]
        a += inks(art[picture])
    return a

def fruit_dragon():
    """In the orchard that it guards from itself."""
    a = sky("#FF9E6E>#FFE9A8", 0, 1100) + glowing(900, 330, 190, "#FFF3C0") + curls(230, 220, 1.1, tones("#FFF3E0", "#FFD0A0", "#FFFFFF", "#D98A5A")) + curls(1080, 620, .8, tones("#FFF3E0", "#FFD0A0", "#FFFFFF", "#D98A5A"), True)
    for x, w, h, c in ((200, 260, 560, "#C66A8E"), (1020, 300, 480, "#B95A86"), (620, 240, 360, "#D9829A")): a += prop([(x - w, 1130, 0), (x - w * .62, 1130 - h * .5), (x - w * .3, 1130 - h * .95), (x + w * .1, 1130 - h), (x + w * .5, 1130 - h * .7), (x + w, 1130, 0)], tones(c), light=(-22, -8), width=8)
    a += fill("-20,1110 300,1040 700,1090 1270,1030 L1270,1600! L-20,1600!", "#8CC256") + fill("-20,1300 400,1240 900,1290 1270,1230 L1270,1600! L-20,1600!", "#6FA944")
    for x, y, s in ((130, 1120, 1), (1130, 1110, 1.05)):
        a += line([(x, y + 60), (x, y - 190 * s)], "#4F7A3A", 46) + sum((line([(x, y - 170 * s), (x + d * s, y - 250 * s), (x + d * 1.7 * s, y - 120 * s)], "#4F8A3A", 27) for d in (-70, -34, 34, 70)), [])
        for d, h in ((-118, -90), (-56, -70), (62, -84), (120, -100)):
            a += part(oval(x + d * s, y + h * s, 34, 42), PINK, *[brush([(x + d * s + k, y + h * s + 30), (x + d * s + k * 1.6, y + h * s - 6)], "#9BD25A", 11) for k in (-18, 0, 18)], light=(-6, -7), width=9)
    a += portrait("dragon", "FruitDragon", 4.9, 570, 1500, "treasure", all={"y": -14, "turn": 2}, eyes={"picture": "eyes"})
    return a + sum((part(oval(x, y, 42, 20), GOLD, line(oval(x, y - 2, 24, 10), GOLD.shade, 6), light=(-4, -5), width=9) for x, y in ((180, 1480), (250, 1510), (150, 1520), (1010, 1500), (1090, 1476), (1100, 1520))), [])

def unicorn():
    """Where ice cream grows."""
    a = sky("#8FD6F2>#FFE0EE", 0, 1200) + stars(16, 12, 500)
    for k, c in enumerate(("#F0705A", "#FFB24A", "#FFE066", "#7FD08A", "#6FB8F0", "#B48AE8")): a.append(Ink(oval(624, 1120, 640 - k * 44), None, c, 46))
    for x, w, h, c, s in ((190, 230, 560, "#FFC4DC", "#FFFFFF"), (1060, 250, 640, "#C4EBD0", "#FFF3C0"), (640, 190, 330, "#FFE3B0", "#F6B0C8")):
        t = tones(c)
        a += prop([(x - w, 1180, 0), (x - w * .7, 1180 - h * .5), (x - w * .3, 1180 - h * .92), (x, 1180 - h), (x + w * .36, 1180 - h * .9), (x + w * .7, 1180 - h * .5), (x + w, 1180, 0)], t, fill([(x - w, 1180 - h - 40, 0), (x + w, 1180 - h - 40, 0), (x + w, 1180 - h * .62), (x + w * .4, 1180 - h * .56), (x + w * .2, 1180 - h * .7), (x - w * .1, 1180 - h * .52), (x - w * .36, 1180 - h * .68), (x - w, 1180 - h * .6)], s),
                  *[line([(x + dx * w, 1180 - h * dy), (x + dx * w + 22, 1180 - h * dy - 15)], hue, 13) for dx, dy, hue in ((-.5, .3, "#F0705A"), (-.1, .22, "#6FB8F0"), (.3, .36, "#FFC93C"), (.5, .16, "#B48AE8"), (-.3, .1, "#7FD08A"), (.06, .42, "#F0705A"))], light=(-24, -8), width=8)
    a += fill("-20,1170 300,1110 700,1160 1270,1100 L1270,1600! L-20,1600!", "#FFD0E2") + fill("-20,1340 400,1280 900,1330 1270,1270 L1270,1600! L-20,1600!", "#FFE9F2")
    r = random.Random(4)
    for _ in range(34):
        x, y = r.randrange(30, 1220), r.randrange(1210, 1540)
        a += line([(x, y), (x + r.randrange(-20, 22), y + r.choice((-15, 15)))], r.choice(("#F0705A", "#FFC93C", "#6FB8F0", "#B48AE8", "#7FD08A")), 13)
    cone = lambda x, y, s, c: part([(x - 50 * s, y - 90 * s, 8), (x + 50 * s, y - 90 * s, 8), (x, y + 20 * s, 6)], tones("#E9A95C", "#C98238", "#FFD69A", "#8E5420"), *[line([(x - 60 * s + k * 32 * s, y - 100 * s), (x - 10 * s + k * 32 * s, y + 20 * s)], "#C98238", 6) for k in range(4)], light=(-6, -4), width=10) + part(puffy(x, y - 116 * s, 62 * s, 54 * s, 8, .9), tones(c), shine([(x - 34 * s, y - 124 * s), (x - 16 * s, y - 146 * s)], 10, .8), light=(-9, -9), width=10)
    a += cone(110, 1330, 1.15, "#FF9AC0") + cone(1150, 1320, 1.25, "#8FE0C0")
    return a + fill(oval(610, 1500, 330, 34), "#D96A9A", .25) + portrait("unicorn", "Unicorn", 4.9, 600, 1506)

def gastromech():
    """Delivers to every planet with a door."""
    a = sky("#1C1B52>#5A3A9A", 0, PH) + stars(46, 9, 1100, "#FFF3C0") + fill(oval(300, 900, 520, 300), "#8A4AB8", .22) + fill(oval(980, 380, 420, 260), "#3F7AC8", .22)
    dough, glaze = tones("#E9B06A", "#C98238", "#FFDCA4", "#8A5424"), tones("#FF8FBE", "#DC5F96", "#FFD0E4", "#9A3468")
    a += part(oval(950, 320, 210, 196), dough, part(puffy(950, 306, 182, 164, 11, .94), glaze, *[line([(x, y), (x + dx, y + 18)], c, 15) for x, y, dx, c in ((830, 250, 14, "#FFE066"), (900, 190, -14, "#6FE0E0"), (1000, 200, 16, "#FFFFFF"), (1070, 270, -10, "#FFE066"), (1080, 360, 14, "#6FE0E0"), (1010, 420, -16, "#FFFFFF"), (880, 410, 12, "#FFE066"), (820, 340, -12, "#FFFFFF"))], light=(-16, -16), width=8), light=(-18, -18), width=12)
    a += part(oval(950, 306, 66, 58), tones("#4A3488"), light=None, width=11)
    a += part(oval(220, 250, 108), tones("#F7C34A", "#E0922E", "#FFEFA4", "#A05A1C"), fill(oval(186, 220, 24) + oval(254, 280, 32) + oval(196, 312, 15), "#E0922E"), light=(-14, -14), width=11) + line([(60, 306), (140, 330), (300, 250), (384, 190)], INK, 33) + line([(60, 306), (140, 330), (300, 250), (384, 190)], "#FFF3DC", 16)
    a += fill("-20,1250 300,1150 640,1120 980,1150 1270,1240 L1270,1600! L-20,1600!", "#F6D98A") + line("-20,1250 300,1150 640,1120 980,1150 1270,1240", "#FFF3C4", 20)
    for x, y, w in ((150, 1330, 80), (1040, 1300, 96), (930, 1470, 70), (300, 1490, 100)): a += fill(oval(x, y, w, w * .36), "#D9AE58") + fill(oval(x + 6, y + 8, w * .84, w * .26), "#C4963F")
    sign = tones("#E0483A", "#AE2F2E", "#FF9A82", "#7A1C22")
    a += line("1100,1300 1100,960", INK, 33) + line("1100,1300 1100,960", "#C4B4DC", 15) + part("1000,820!14 1200,820!14 1200,960!14 1000,960!14", sign, line(box(1020, 838, 160, 104, 12), "#FFE9A0", 7), hat_mark(1100, 892, 84, "#FFFDF5"), light=(-8, -9), width=11)
    return a + fill(oval(600, 1500, 300, 30), "#8A5A2A", .4) + portrait("gastromech", "Gastromech", 4.7, 590, 1506)

PETS = dict(fruit_dragon=fruit_dragon, unicorn=unicorn, gastromech=gastromech)
VIEWS = dict(hill_town=hill_town, harbor=harbor, pier=pier, rocket=rocket, terraces=terraces, ice_city=ice_city)

# ---------------------------------------------------------------------------------------------------- cutting
# Pieces are 288 wide and 216 or 215 high and overlap by a knob, so the last column and row have the larger bodies.
LINES_X, LINES_Y = (0, 240, 480, 720, 960, PW), (0, 168, 335, 503, 670, 838, 1005, 1173, 1340, PH)
def jigsaw():
    """The outline of each piece, row by row; all knobs look to the right or down."""
    def edge(a, b, s):
        """From a to b, with a knob that sticks out to the left of the way (s: 1) or to its right (-1)."""
        if not s: return [(a.real, a.imag, 0)]
        u, m = (b - a) / abs(b - a), (a + b) / 2
        knob = [(-26, 0, 3), (-20, 13), (-33, 29), (0, KNOB - 2), (33, 29), (20, 13), (26, 0, 3)]
        spots = [(m + u * x - 1j * u * y * s, r) for x, y, *r in knob]
        return [(a.real, a.imag, 0)] + [(z.real, z.imag, *r) for z, r in spots]
    pieces = []
    for r in range(ROWS):
        for c in range(COLUMNS):
            (l, t), (rt, b) = (LINES_X[c], LINES_Y[r]), (LINES_X[c + 1], LINES_Y[r + 1])
            p = [complex(l, t), complex(rt, t), complex(rt, b), complex(l, b)]
            pieces.append(shape(edge(p[0], p[1], -(r > 0)) + edge(p[1], p[2], int(c < COLUMNS - 1)) + edge(p[2], p[3], int(r < ROWS - 1)) + edge(p[3], p[0], -(c > 0))))
    return pieces

def near(art, x0, y0, x1, y1):
    """What of a drawing lies in a box."""
    def hit(i):
        a, b, c, d = bounds([i])
        return a < x1 and b < y1 and c > x0 and d > y0
    return [i._replace(inside=i.inside and near(i.inside, x0, y0, x1, y1)) for i in art if hit(i)]

def cut(art, name):
    """Writes the 45 pieces of a picture."""
    for n, outline in enumerate(jigsaw()):
        r, c = divmod(n, COLUMNS)
        x, y, w, h = LINES_X[c], LINES_Y[r], 288, 216 - r % 2
        save(FOLDER / f"{name}_{r}_{c}.svg", move([Ink(outline, inside=near(art, x, y, x + w, y + h))], -x, -y), w, h, fitted=False)

def medal(art):
    """The icon of a view: its middle, in a golden ring."""
    disc = oval(100, 100, 92)
    small_ = move(art, scale=.2, about="0,0")
    return [Ink(disc, inside=move(small_, 100 - PW * .1, 84 - PH * .1))] + [Ink(oval(100, 100, 90), None, INK, 19), Ink(oval(100, 100, 90), None, GOLD.base, 8)]

# ---------------------------------------------------------------------------------------------------- around the pieces
def edges():
    """The rim of a won piece, the seam of a missing one and a shape for shadows and veils, for each of the nine shapes there are; 8 units wider on each side."""
    shapes = jigsaw()
    for r, row in enumerate((0, 1, ROWS - 1)):
        for c, column in enumerate((0, 1, COLUMNS - 1)):
            outline = move(shapes[row * COLUMNS + column], 8 - LINES_X[column], 8 - LINES_Y[row])
            yield f"rim_{r}_{c}", [Ink(outline, None, "#FFFDF2", 9), Ink(outline, None, "#6B3A28", 4)]
            yield f"seam_{r}_{c}", [Ink(outline, None, "#B59672", 5)]
            yield f"shade_{r}_{c}", [Ink(outline, "#FFFFFF")]

def pavilion(w=1024, h=1276):
    """The frame of a puzzle: pillars, and a roof with swung eaves. The picture's upper left corner is 0,0."""
    from theatre import LACQUER_TRAY, POST, TILE
    a = fill(box(-62, -20, w + 124, h + 96, 20), INK, .25)
    a += part(poly([(-30, -30), (w + 30, -30), (w + 30, h + 30), (-30, h + 30)], 8), LACQUER_TRAY, light=None)
    for x in (-66, w + 2):
        a += part(poly([(x, -60), (x + 64, -60), (x + 64, h + 20), (x, h + 20)], 4), POST, line([(x + 17, 0), (x + 17, h)], POST.light, 7, .7), light=(-14, 0))
        for y in (h * .2, h * .75): a += part(box(x - 7, y, 78, 36, 9), GOLD, light=(-4, -5), width=7)
    a += part(box(-92, h + 10, w + 184, 66, 18), LACQUER_TRAY, line([(-60, h + 34), (w + 60, h + 34.1)], GOLD.base, 7), light=(-5, -9))
    m, t = w / 2, -40
    a += part([(-96, t, 0), (w + 96, t, 0), (w + 60, t + 44, 8), (-60, t + 44, 8)], LACQUER_TRAY, *[fill(oval(k * w / 8, t + 24, 9), GOLD.base) for k in range(9)], light=None)
    ridge = [(-122, t - 60, 7), (-50, t - 62), (60, t - 150), (110, t - 200, 10), (w - 110, t - 200, 10), (w - 60, t - 150), (w + 50, t - 62), (w + 122, t - 60, 7), (w + 100, t + 14, 12), (m, t + 24), (-100, t + 14, 12)]
    row = lambda k, d, colour, width: line([(m + (k - 7.5) * w * .056 + d, t - 210), (m + (k - 7.5) * w * .078 + d * 1.3, t - 110), (m + (k - 7.5) * w * .088 + d * 1.45, t + 30)], colour, width)
    a += part(ridge, TILE, [i for k in range(16) for i in row(k, 0, TILE.shade, 8) + row(k, 13, TILE.light, 6)], light=(-8, -14))
    a += part(box(84, t - 232, w - 168, 48, 20), POST, shine([(120, t - 214), (240, t - 216)], 8, .5), light=(-4, -8))
    for x in (84, w - 84): a += part([(x - 34, t - 186, 8), (x - 40, t - 232), (x - 14, t - 262, 6), (x + 10, t - 236), (x + 30, t - 186, 8)], POST, light=(-4, -5))
    return a

FOLDER = ASSETS / "Cof/Puzzles"
def draw(*names):
    (FOLDER / "Prizes").mkdir(parents=True, exist_ok=True)
    with contextlib.redirect_stdout(io.StringIO()):
        for name, picture in {**PETS, **VIEWS}.items():
            if names and name not in names: continue
            art = picture()
            cut(art, name)
            if name in VIEWS: save(FOLDER / f"Prizes/{name}.svg", medal(art), 200, 200, fitted=False)
        if not names:
            for name, art in edges(): save(FOLDER / f"{name}.svg", art, 304, 232, fitted=False)
            print_ = save(FOLDER / "pavilion.svg", pavilion())
    if not names: print("pavilion:", print_)

if __name__ == "__main__": draw(*sys.argv[1:])
