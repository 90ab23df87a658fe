"""Draws the restaurant in the USA: python3 tools/art/stage/usa.py"""
from scene import *
from food import put_slices

BUN = tones("#F2A649", "#D07A2E", "#FFD08A", "#A8581E")
DESK = tones("#FBEBD0", "#EBCFA6", "#FFFFFF", "#D6B184")
TUBES = ("#FF6FA5", "#35C6D9", "#FFD04A")                             # neon

random.seed(5)
GRAIN = [fill(oval(random.randint(40, 1240), random.randint(1374, 1478), random.choice((5, 7)), 3.5), random.choice(("#E9B9A6", "#BFD9CC", "#DDBF94"))) for _ in range(70)]
GRAIN += [flat([(470, 1350), (560, 1350), (480, 1500), (380, 1500)], "#FFFFFF", .5), flat([(580, 1350), (600, 1350), (526, 1500), (502, 1500)], "#FFFFFF", .5)]

# ---------------------------------------------------------------------------------------------------- outside
PANE, FRAME = box(70, 476, 384, 500, 34), box(30, 436, 464, 580, 54)

def desert():
    a = rect(60, 798, 410, 102, "#7C82B8>#F3A98C") + rect(60, 460, 410, 341, "#2A4579>#7C82B8")
    a += sum((fill(oval(x, y, r), "#FFF3CF") for x, y, r in ((110, 640, 4), (240, 600, 5), (300, 690, 4), (420, 690, 4), (130, 740, 4), (330, 620, 3))), [])
    a += fill(oval(372, 640, 34), "#FFE9B0") + fill(oval(362, 632, 7), "#F3CF8C") + fill(oval(382, 654, 5), "#F3CF8C")
    a += fill("60,860! 90,800!8 160,792!8 186,850 230,862 L470,862! L470,990! L60,990!", "#8C6C9E") + fill("280,880! 306,782!8 330,770 396,774!8 420,880! L470,900! L470,990! L250,990!", "#B8635C")
    a += fill("306,782!8 330,770 396,774!8 402,800 350,806 302,800", "#D9816A") + fill("60,880 200,862 340,872 470,866! L470,990! L60,990!", "#D98A62")
    return a + flat([(252, 866), (262, 866), (360, 990), (200, 990)], "#5B5F86") + flat([(256, 876), (258, 876), (264, 905), (256, 905)], "#FFD36B") + flat([(258, 920), (266, 920), (284, 985), (264, 985)], "#FFD36B")

def cactus():
    return line("96,968 L96,886 / 96,930 L74,930! L74,904 / 96,916 L118,916! L118,890", "#4E8A6A", 17) + line("92,966 L92,888", "#7DB38A", 4)

def blind():
    a = []
    for i in range(8):
        x, c = 62 + i * 50, ("#E0413A", "#FFF6E3")[i % 2]
        a += fill(f"{x},470! {x + 50},470! L{x + 50},560! {x + 25},588 {x},560!", c) + fill(f"{x},556! L{x + 50},556! {x + 25},588", "#7A2440", .16)
    return a + rect(62, 470, 400, 22, INK, .16)

# ---------------------------------------------------------------------------------------------------- the room
def room():
    a = fill(poly([(LEFT, 376), (RIGHT, 376), (RIGHT, 1100), (LEFT, 1100)], 0) + shape(PANE), "#C9ECE1>#A4DCCA")
    boards = sum((line([(x, 380), (x + .1, 1078)], "#8CCBB8", 4, .5) + line([(x + 5, 380), (x + 5.1, 1078)], "#FFFFFF", 3, .35) for x in range(60 - 116 * 3, RIGHT, 116)), [])
    a += inside(poly([(LEFT, 376), (RIGHT, 376), (RIGHT, 1100), (LEFT, 1100)], 0) + shape(PANE), boards + across(372, 30, "#2E4A7D", .12) + fill(box(42, 452, 470, 590, 60), INK, .10))
    a += rect(LEFT, TOP, RIGHT - LEFT, 562, "#F6D9AE>#E9BC86")                              # ceiling of pressed panels
    for i in range(-9, 10): a += line([(640 + i * 150, 310), (640 + i * 340, TOP)], "#D39F69", 5, .8) + line([(646 + i * 150, 310), (646 + i * 340, TOP)], "#FFE9C6", 4, .6)
    for y in (-130, -10, 96, 214): a += line([(LEFT, y), (RIGHT, y + .1)], "#D39F69", 5, .8) + line([(LEFT, y + 6), (RIGHT, y + 6.1)], "#FFE9C6", 4, .6)
    a += rect(LEFT, 300, RIGHT - LEFT, 76, "#EDF3F7>#A9BBCB") + across(322, 30, "#E0413A") + across(322, 8, "#FF8A78") + across(300, 5, "#FFFFFF") + across(371, 5, "#8CA1B3")
    a += across(1100, 530, "#FBF0DE")                                                       # lower wall: tiles
    for r, y in enumerate(range(1130, 1620, 66)):
        a += line([(LEFT, y), (RIGHT, y + .1)], "#E9D2B6", 4)
        for x in range(-270 + 70 * (r % 2), RIGHT, 140): a += line([(x, y), (x + .1, y + 66)], "#E9D2B6", 4)
    a += across(1076, 54, "#E0413A") + across(1076, 10, "#CFDBE4") + across(1120, 10, "#CFDBE4") + across(1130, 10, INK, .1)
    return a + frame() + across(1600, 30, "#B8483F") + across(1600, 6, "#F08A78") + ground()

def ground():
    a = across(1628, BOTTOM - 1628, "#F3DFC3>#FBEBD2")
    for j, (y0, y1, k0, k1) in enumerate(floor_rows()):
        for i in range(-8, 8):
            if (i + j) % 2 and 640 + i * 250 * k0 < RIGHT and 640 + (i + 1) * 250 * k0 > LEFT: a += flat([(640 + i * 250 * k0, y0), (640 + (i + 1) * 250 * k0, y0), (640 + (i + 1) * 250 * k1, y1), (640 + i * 250 * k1, y1)], "#A6B8CF")
    return a + across(1628, 34, DIM, .22) + fill(oval(640, 1772, 668, 38), INK, .2)

def frame():
    hole = shape(FRAME) + shape(PANE)
    a = inside(hole, fill(FRAME, CHROME) + fill(shape(FRAME) + move(shape(FRAME), -8, -8), CHROME.shade)) + line(FRAME, CHROME.dark, 5) + line(PANE, "#8CA1B3", 6)
    return a + prop(box(18, 990, 488, 40, 16), DINER, shine("40,1002 200,1000", 7, .5, dot=False), light=(-4, -10))

# ---------------------------------------------------------------------------------------------------- lamps, neon, shelf, jukebox
def lamp(x, y, s=1):
    a = line([(x, 376), (x + .1, y)], "#5C6E86", 6) + fill(oval(x, y + 72 * s, 30 * s, 22 * s), "#FFF0B0")
    return a + prop([(x - 18 * s, y - 8, 6), (x + 18 * s, y - 8, 6), (x + 24 * s, y + 16 * s), (x + 80 * s, y + 70 * s, 10), (x, y + 78 * s), (x - 80 * s, y + 70 * s, 10), (x - 24 * s, y + 16 * s)], DINER, shine([(x - 52 * s, y + 52 * s), (x - 34 * s, y + 32 * s)], 8, .6, dot=False), light=(-10, -6))

def light(x, y, s=1): return flat([(x - 60 * s, y + 70 * s), (x + 60 * s, y + 70 * s), (x + 230 * s, y + 560), (x - 230 * s, y + 560)], BEAM, .6)

def sign(x, y):
    """The neon's board, with the tubes unlit."""
    a = line(f"{x - 70},376 L{x - 70},{y - 70} / {x + 70},376 L{x + 70},{y - 70}", "#5C6E86", 5)
    return a + prop(box(x - 118, y - 78, 236, 156, 34), tones("#35507F", "#27406B", "#8FB0E0", "#1E3358"), light=(-6, -7))

def burger_line(x, y):
    bun = [(x - 62, y - 8, 8), (x - 56, y - 42), (x, y - 58), (x + 56, y - 42), (x + 62, y - 8, 8)]
    lettuce = [(x - 70 + 17.5 * i, y + (6, 18)[i % 2]) for i in range(9)]
    base = [(x - 60, y + 32, 0), (x + 60, y + 32, 6), (x + 52, y + 54, 12), (x - 52, y + 54, 12), (x - 60, y + 32, 6)]
    return (bun, True), (lettuce, False), (base, False)

def neon(x, y):
    a = []
    for (points, closed), c in zip(burger_line(x, y), TUBES):
        path = shape(points, closed)
        a += line(path, c, 19, .28) + line(path, c, 9) + line(path, "#FFFFFF", 3, .75)
    return a + line(f"{x - 26},{y - 34} {x - 18},{y - 38} / {x + 14},{y - 40} {x + 22},{y - 36} / {x - 4},{y - 26} {x + 4},{y - 26}", TUBES[2], 6)

def shelf():
    a = fill(box(876, 818, 386, 30, 8), INK, .10) + prop(box(908, 822, 18, 40, 8), CHROME, light=None) + prop(box(1202, 822, 18, 40, 8), CHROME, light=None)
    a += prop(box(868, 792, 394, 30, 12), CHROME, rect(868, 803, 400, 8, "#E0413A"), light=None)
    a += line("984,722 1012,726 1008,770 984,772", "#B7332F", 10) + prop("900,790!10 896,740 912,706!8 968,706!8 984,740 980,790!10", tones("#DDF2F4", "#BFDDE6", "#FFFFFF", "#7FA7B8"), fill("880,742! L1000,742! L1000,800! L880,800!", "#7A4630"), shine("910,736 908,768", 6, .6, dot=False), light=None)
    a += prop(box(904, 688, 72, 22, 8), DINER)
    a += prop("1046,700!6 1106,700!6 1094,760 1084,770! 1100,790!6 1052,790!6 1068,770! 1058,760", tones("#FFD9E2", "#F5AFC3", "#FFFFFF", "#D98099"), shine("1062,714 1066,742", 6, .8, dot=False), light=(-5, -3))
    a += prop("1040,704 1050,676 1076,656 1102,676 1112,704 1076,712", CLOTH) + prop(oval(1078, 650, 13), DINER, width=4, light=(-3, -3))
    sweets = sum((fill(oval(1160 + 20 * (i % 4), 784 - 18 * (i // 4), 11), c) for i, c in enumerate(("#E0413A", "#FFC93C", "#35B6C9", "#FF6FA5", "#FFC93C", "#FF6FA5", "#E0413A", "#6CC644", "#35B6C9", "#E0413A", "#FFC93C"))), [])
    return a + prop(box(1146, 706, 84, 86, 16), tones("#E8F7F4", "#CDE9E4", "#FFFFFF", "#8DBDB4"), sweets, shine("1158,722 1157,748", 6, .9, dot=False), light=None) + prop(box(1142, 688, 92, 24, 9), MINT)

def jukebox():
    a = fill("892,1640! 892,1110 930,960 1070,904 1210,960 1250,1110 1250,1640!", INK, .10) + fill(oval(1080, 1640, 196, 16), INK, .2)
    a += prop("880,1640! 880,1110 918,956 1062,896 1206,956 1244,1110 1244,1640!", tones("#C9584C", "#A63E3C", "#F0A08C", "#8C2F30"), light=(-10, -8))
    a += fill("902,1560! 902,1112 936,974 1062,920 1188,974 1222,1112 1222,1560!", "#E8A34C") + fill("918,1560! 918,1114 950,986 1062,936 1174,986 1206,1114 1206,1560!", "#F5CF8C") + fill("930,1560! 930,1116 960,996 1062,950 1164,996 1194,1116 1194,1560!", "#D9704C")
    a += prop("948,1560! 948,1118 974,1010 1062,970 1150,1010 1176,1118 1176,1560!", tones("#35507F", "#27406B", "#8FB0E0", "#1E3358"), fill(oval(1062, 1120, 90), "#4C6AA0"), light=None)
    a += prop(box(946, 1210, 232, 50, 12), CHROME, light=(-4, -8)) + sum((fill(box(964 + i * 34, 1224, 24, 20, 6), ("#E0413A", "#FFF6E3")[i % 2]) for i in range(6)), [])
    return a + rect(950, 1262, 224, 300, "#C9584C") + sum((line([(966 + i * 32, 1275), (966.1 + i * 32, 1560)], "#CFDBE4", 8) for i in range(7)), [])

def arcs():
    """The jukebox's light, in two colours that take turns."""
    return line("910,1560! 910,1113 943,980 1062,928 1181,980 1214,1113 1214,1560!", "#FFE28A", 13), line("924,1560! 924,1115 955,991 1062,943 1169,991 1200,1115 1200,1560!", "#FFB3CE", 11)

def record():
    x, y = 1062, 1110
    return fill(oval(x, y, 78), "#22355C") + line(oval(x, y, 62), "#4C6AA0", 4) + line(oval(x, y, 46), "#4C6AA0", 4) + flat([(x, y), (x - 40, y - 64), (x - 12, y - 75)], "#FFFFFF", .25) + flat([(x, y), (x + 40, y + 64), (x + 12, y + 75)], "#FFFFFF", .25) + \
        fill(oval(x, y, 28), "#E0413A") + fill(oval(x + 12, y - 10, 5), "#FFF6E3") + fill(oval(x, y, 7), "#FFF6E3")

def note(x, y): return line(f"{x + 9},{y - 2} L{x + 9},{y - 46}! {x + 22},{y - 34} {x + 26},{y - 20}", "#D2483F", 6) + fill(oval(x, y, 12, 9, -20), "#D2483F")

# ---------------------------------------------------------------------------------------------------- the counter
def stock(whole=False):
    """Ketchup and mustard are a moment of their own, which a decorated table doesn't have."""
    a = sum((prop(box(424 - i % 2 * 3, 1712 - i * 16, 116, 16, 8), ("#F4EBDD", "#A9D8CC")[i % 2], light=None, width=4) for i in range(5)), [])
    a += prop("590,1728!6 596,1636 604,1626!4 664,1626!4 672,1636 678,1728!6", tones("#B9C7D4"), fill(box(606, 1640, 12, 76, 6), "#FFFFFF", .6), light=(-8, 0), width=4) + prop(box(598, 1616, 72, 16, 8), "#B9C7D4", light=None, width=4)
    for x, c in ((736, "#D8504A"), (800, "#E9B04A")) if whole else ():
        a += prop([(x - 22, 1728, 6), (x - 24, 1664, 10), (x - 8, 1650), (x - 5, 1626, 4), (x + 5, 1626, 4), (x + 8, 1650), (x + 24, 1664, 10), (x + 22, 1728, 6)], c, fill(box(x - 24, 1680, 48, 26, 0), "#F4EBDD", .8), light=(-6, 0), width=4)
    return a

def counter():
    return table(DESK, CHROME, DINER, grain=GRAIN, front=[doors("#FBEBD0", "#7A2A34", stock())]) + sum((part(oval(x, 1660, 15), CHROME, light=(-3, -4), width=7) for x in (322, 960)), [])

def pancakes(x, y):
    a = shadow(x + 6, y + 16, 178, 20) + part(oval(x, y, 172, 32), CLOTH, line(oval(x, y - 4, 146, 22), MINT, 6), light=(-4, -8))
    for i in range(4):
        w, d = (132, 126, 130, 120)[i], (0, 5, -5, 3)[i]
        a += part(box(x - w + d, y - 48 - 34 * i, 2 * w, 42, 20), tones("#F0B45E", "#D58A3A", "#FFD993", "#A55F26"), line([(x - w, y - 24 - 34 * i), (x + w, y - 24 - 34 * i)], "#FFE0A0", 9), light=None, width=8)
    t = y - 150
    a += part(oval(x + 3, t, 121, 27), tones("#D98A3E", "#B9682C", "#FFD993", "#8F4A1E"), light=(-3, -7), width=8)
    syrup = [(x - 92, t - 4), (x, t - 18), (x + 92, t - 2), (x + 104, t + 26), (x + 96, t + 66), (x + 80, t + 60), (x + 74, t + 24), (x + 30, t + 22), (x + 22, t + 92), (x + 2, t + 92), (x - 6, t + 24), (x - 44, t + 22), (x - 52, t + 54), (x - 70, t + 52), (x - 76, t + 20)]
    a += part(syrup, tones("#A9502A", "#84371F", "#E08A50", "#5F2417"), shine([(x + 6, t + 44), (x + 6, t + 72)], 6, .6, dot=False), light=(-5, -4), width=7)
    return a + part([(x - 40, t - 14, 7), (x - 8, t - 36, 7), (x + 40, t - 24, 7), (x + 36, t - 4, 7), (x + 6, t + 8, 7), (x - 38, t + 4, 7)], GOLD, flat([(x - 40, t - 14), (x - 8, t - 36), (x + 40, t - 24), (x + 6, t - 8)], "#FFF0A8"), light=None, width=8)

def fries():
    a = shadow(1150, 1466, 96, 14)
    for x, y, t in ((1096, 1262, -12), (1124, 1236, -5), (1150, 1256, 2), (1176, 1230, 4), (1204, 1250, 10), (1110, 1286, -6), (1138, 1276, 3), (1166, 1282, -3), (1192, 1282, 8)):
        a += move(part(box(x - 12, y, 24, 130, 5), GOLD, light=(-6, 0), width=7), turn=t)
    stripes = sum((flat([(1088 + i * 26, 1300), (1101 + i * 26, 1300), (1103 + i * 22, 1480), (1092 + i * 22, 1480)], DINER.base) for i in range(7)), [])
    return a + part([(1074, 1336, 8), (1150, 1362), (1230, 1336, 8), (1214, 1460, 12), (1152, 1466), (1090, 1460, 12)], PAPER, stripes, veil=.16, light=(-10, -6))

def shake():
    a = shadow(1004, 1474, 72, 12) + part(tube("1030,1250 1052,1130", 9), DINER, line("1036,1216 1044,1216 / 1042,1184 1050,1184", CLOTH, 7), light=None, width=7)
    a += part("944,1276!6 1060,1276!6 1040,1400 1024,1428! 1046,1462!10 1002,1472 956,1462!10 978,1428! 962,1400", tones("#FFC0D2", "#F591B2", "#FFFFFF", "#D9648C"), shine("964,1300 972,1370", 9, .8), light=(-9, -4))
    a += part("934,1276 940,1242 964,1236 974,1206 1004,1196 1030,1210 1040,1236 1066,1244 1070,1276 1002,1286", CLOTH, brush("964,1240 1000,1252 1034,1238", CLOTH.dark, 8, both=True), light=(-7, -7))
    return a + part(oval(998, 1188, 19), DINER, shine("990,1184 994,1179", 5, .8, dot=False), light=(-4, -4), width=7)

def chopping_board():
    a = fill(oval(660, 1478, 244, 16), INK, .2) + part("424,1386!26 640,1380 846,1384!26 870,1462!14 862,1484!12 640,1488 420,1486!12 410,1462!14", tones("#5FB5A0", "#3F9683"), light=None)
    return a + part("424,1386!26 640,1380 846,1384!26 870,1462!16 640,1468 412,1462!16", tones("#9ADBC8", "#7CC4B0", "#CFF2E6", "#5FB09A"), fill(oval(822, 1406, 14, 6), "#5FB09A"), light=None) + line("440,1398 520,1394 640,1393", "#CFF2E6", 7, .9)

def rug(x=800, y=1935, rx=350, ry=86):
    """An old record."""
    a = fill(oval(x + 6, y + 16, rx + 10, ry + 6), INK, .18) + fill(oval(x, y + 7, rx, ry), "#1E3358")
    for k, c in ((1, "#2E4A7D"), (.93, "#3A5789"), (.9, "#2E4A7D"), (.78, "#3A5789"), (.75, "#2E4A7D"), (.63, "#3A5789"), (.6, "#2E4A7D"), (.44, "#E0413A"), (.38, "#F0705F"), (.35, "#E0413A"), (.07, "#FFF6E3")): a += fill(oval(x, y, rx * k, ry * k), c)
    return a + fill([(x, y, 0), (500, 1894, 0), (478, 1918, 0)], "#FFFFFF", .14) + fill([(x, y, 0), (1122, 1968, 0), (1096, 1982, 0)], "#FFFFFF", .14)

# ---------------------------------------------------------------------------------------------------- beside the view
def clock(x=-110, y=620):
    """For wide windows: a clock on the wall, a stool on the floor."""
    a = fill(oval(x + 8, y + 10, 86), INK, .12) + prop(oval(x, y, 84), DINER, light=(-7, -8)) + fill(oval(x, y, 66), "#FFF6E3")
    a += sum((fill(oval(px, py, 4 + 2 * (i % 3 == 0)), "#2E4A7D") for i, (px, py) in enumerate(ring(x, y, 53, 12))), [])
    return a + line([(x, y), (x - 22, y - 20)], "#2E4A7D", 8) + line([(x, y), (x + 26, y - 34)], "#2E4A7D", 6) + fill(oval(x, y, 7), "#E0413A")

def stool(x=1400, y=1720):
    a = shadow(x, y, 78, 14) + prop(oval(x, y - 8, 62, 13), CHROME, light=(-3, -5)) + prop(box(x - 11, y - 250, 22, 240, 6), CHROME, light=(-6, 0)) + line(oval(x, y - 86, 46, 10), CHROME.dark, 8)
    return a + prop(box(x - 76, y - 284, 152, 30, 12), CHROME, light=(-3, -8)) + prop(box(x - 72, y - 322, 144, 48, 22), DINER, shine([(x - 52, y - 302), (x - 20, y - 306)], 7, .5, dot=False), light=(-6, -10))

def gumballs(x=-112, y=1716):
    """A machine for those who wait."""
    a = shadow(x + 8, y, 84, 14) + prop(oval(x, y - 10, 62, 15), DINER, light=(-3, -5)) + prop(box(x - 13, y - 170, 26, 160, 6), CHROME, light=(-7, 0))
    a += prop([(x - 56, y - 258, 8), (x + 56, y - 258, 8), (x + 70, y - 168, 14), (x - 70, y - 168, 14)], DINER, shine([(x - 46, y - 194), (x - 42, y - 232)], 8, .5, dot=False), light=(-9, -5))
    a += prop(oval(x, y - 216, 17), CHROME, line([(x - 9, y - 216), (x + 9, y - 216.1)], CHROME.dark, 6), light=None, width=4) + fill(box(x - 15, y - 192, 30, 16, 6), "#7A2A34")
    spots = [(x - 54 + 27 * i + 13 * (r % 2), y - 282 - 23 * r) for r in range(5) for i in range(5)]
    balls = sum((fill(oval(px, py, 14.5), ("#E0413A", "#FFC93C", "#35B6C9", "#FF6FA5", "#6CC644", "#FFF6E3")[(i * 5 + i // 5) % 6]) for i, (px, py) in enumerate(spots)), [])
    a += prop(oval(x, y - 336, 86), tones("#E6F6F4", "#BFE2DE", "#FFFFFF", "#7FA9B4"), balls, shine([(x - 58, y - 330), (x - 52, y - 366), (x - 28, y - 390)], 11, .8, dot=False), light=None)
    return a + prop(box(x - 40, y - 434, 80, 24, 10), DINER, light=(-3, -7)) + prop(oval(x, y - 440, 13, 10), DINER, light=None, width=4)

# ---------------------------------------------------------------------------------------------------- all together
def flicker(time, late=0):
    """Neon: mostly on, now and then it stutters."""
    return dict(time=time, late=late, keys={"alpha": [[0, 1], [time * .6, 1], [time * .61, .2, "line"], [time * .63, 1, "line"], [time * .65, .35, "line"], [time * .68, 1, "line"], [time, 1]]})

def main():
    s = Scene("USA")
    s.put("landscape", inside(PANE, desert() + cactus()), 0, slot="City")
    s.put("blind", blind(), 1, slot="WallLeft")
    s.put("room", room(), 2, whole=True)
    s.put("jukebox", jukebox(), 4)
    for i, art in enumerate(arcs()): s.put(f"arc-{i + 1}", art, 5, glow(.15, 1.8, i * .9))
    for i, (x, y, t) in enumerate(((884, 946, 2.9), (1222, 936, 3.7), (906, 930, 4.3))): s.put(f"note-{i + 1}", note(x, y), 7, rises(t, 110, i * 1.3, 16))
    s.put("clock", clock(), 4), s.put("stool", stool(), 10), s.put("gumballs", gumballs(), 10)
    s.put("shelf", shelf(), 10, slot="WallRight")
    s.put("sign", sign(700, 478), 11, slot="WallCenter")
    s.put("neon", neon(700, 482), 12, flicker(5.3), slot="WallCenter")
    s.put("lamp", lamp(1065, 420, .9), 14, sway(1.6, 4.4, (1065, 376)), slot="WallCenter")
    s.put("lamplight", light(1065, 420, .9), 13, sway(1.6, 4.4, (1065, 376)), slot="WallCenter")
    s.put("table", counter(), 110, slot="Table")
    s.put("pancakes", pancakes(218, 1444), 120, slot="Platter")
    s.put("shake", shake(), 121)
    s.put("fries", fries(), 122)
    s.put("board", chopping_board(), 130)
    s.put("rug", middle(rug()), 140, slot="FloorCenter")
    put_slices(s, "USA")
    s.write(**PLACES)

if __name__ == "__main__": main()
