"""Decorations of the restaurant in Italy: its tables, and what lies outside the window."""
import random
from decor import *
from decor_italy import lagoon, majolica_table
from italy import OPENING, stock

HOLE = fill(box(376, 1574, 528, 168, 20), INK, .55) + fill(poly([(376, 1574), (904, 1574), (904, 1606), (376, 1606)], 14), INK, .35)

# ---------------------------------------------------------------------------------------------------- tables
def marble():
    m = tones("#F8F4F0", "#DCD3DA", "#FFFFFF", "#B0A2B2")
    veins = [brush(p, m.shade, 9, both=True) for p in ("90,1450 190,1420 260,1440 360,1396", "880,1474 960,1430 1040,1442 1130,1396", "300,1380 370,1394 430,1380", "520,1478 600,1462 660,1470")] + [fill(oval(640, 1430, 190, 30), m.shade, .5)]
    legs = [i for x in (130, 1150) for i in prop([(x - 34, 1560, 4), (x + 34, 1560, 4), (x + 22, 1600), (x + 40, 1640), (x + 18, 1690), (x + 30, 1750), (x + 36, 1768, 6), (x - 36, 1768, 6), (x - 30, 1750), (x - 18, 1690), (x - 40, 1640), (x - 22, 1600)], OAK, gleam([(x - 20, 1624), (x - 18, 1650)], 8), light=(-8, 0), width=7)]
    return table(m, m, OAK, grain=veins, edge=[line([(40, 1520), (1240, 1520)], m.shade, 6)], front=[fill(box(190, 1572, 900, 190, 16), INK, .5), stock(whole=True), legs])

def barrels():
    plank = [brush([(60, y), (500, y - 8), (1210, y + 4)], OAK.shade, 10, both=True) for y in (1396, 1432, 1466)] + [fill(oval(x, y, 20, 8), OAK.dark, .5) for x, y in ((260, 1414), (980, 1446))]
    def barrel(x): return prop([(x - 130, 1550, 10), (x + 130, 1550, 10), (x + 164, 1650), (x + 134, 1766, 10), (x - 134, 1766, 10), (x - 164, 1650)], OAK, *[line([(x + d, 1550), (x + d * 1.24, 1650), (x + d, 1766)], OAK.dark, 6) for d in (-88, -44, 0, 44, 88)], line([(x - 152, 1594), (x, 1604), (x + 152, 1594)], IRON.base, 19), line([(x - 152, 1718), (x, 1728), (x + 152, 1718)], IRON.base, 19), light=(-12, -4), width=7)
    tap = prop(box(1018, 1646, 52, 22, 8), BRASS, light=None) + prop(box(1034, 1622, 20, 30, 6), BRASS, light=None) + prop([(1024, 1664, 2), (1046, 1664, 2), (1042, 1694, 4), (1028, 1694, 4)], BRASS, light=None) + fill([(1035, 1700, 2), (1043, 1716), (1035, 1724), (1027, 1716)], WINE)
    return under_table() + barrel(250) + barrel(1030) + tap + part(poly([(18, 1470), (1264, 1470), (1264, 1546), (18, 1546)], 12), OAK, line([(30, 1516), (1250, 1512)], OAK.dark, 6), light=(-4, -12)) + part("62,1362!12 640,1358 1220,1362!12 1264,1486!10 640,1496 16,1486!10", OAK, *plank, line([(30, 1484), (640, 1491), (1250, 1484)], OAK.light, 8, .8), light=None)

def barn_door():
    green = tones("#7FA98C", "#5A8468", "#B4D4BE", "#3F6350")
    boards = [line([(62 + k * 165 - 20, 1494), (80 + k * 162, 1360)], green.dark, 7) for k in range(1, 7)] + [fill(oval(x, y, 46, 9, -6), OAK.light, .6) for x, y in ((180, 1440), (520, 1404), (830, 1462), (1080, 1398))]
    iron = [i for y in (1384, 1462) for i in prop([(40, y, 6), (330, y - 4), (356, y + 4, 8), (330, y + 14), (36, y + 20, 6)], IRON, *[fill(oval(x, y + 8, 6), IRON.dark) for x in (90, 180, 270)], light=None, width=6)]
    lock = prop(box(1080, 1406, 74, 54, 8), IRON, fill(oval(1118, 1426, 9) + shape(poly([(1112, 1428), (1124, 1428), (1128, 1450), (1108, 1450)], 2)), INK), light=(-3, -4), width=6) + line([(1010, 1418), (990, 1440), (1014, 1458)], IRON.dark, 17) + line([(1010, 1418), (990, 1440), (1014, 1458)], IRON.base, 8)
    trestle = lambda x: line(f"{x - 90},1766 L{x - 30},1550 / {x + 90},1766 L{x + 30},1550 / {x - 66},1680 L{x + 66},1680", OAK.dark, 32) + line(f"{x - 90},1766 L{x - 30},1550 / {x + 90},1766 L{x + 30},1550 / {x - 66},1680 L{x + 66},1680", OAK.base, 20)
    return under_table() + trestle(250) + trestle(1030) + part(poly([(18, 1470), (1264, 1470), (1264, 1540), (18, 1540)], 10), green, light=(-4, -12)) + part("62,1362!8 640,1358 1220,1362!8 1264,1486!8 640,1496 16,1486!8", green, *boards, light=None) + iron + lock

def mosaic():
    blue = tones("#2F5C94", "#22456F", "#6E9CD0", "#183252")
    random.seed(4)
    stone = lambda x, y: fill(poly([(x, y), (x + 30, y + 1), (x + 29, y + 19), (x + 1, y + 18)], 3), random.choice((blue.base, blue.shade, blue.light, "#3F72AC")), .9)
    stones = [i for r in range(5) for c in range(33) for i in stone(44 + c * 36.6 + r % 2 * 14, 1374 + r * 24)]
    pink, arms = tones("#F08A6A", "#C9603F", "#FFC2A4", "#8E3C24"), []
    for d, s in ((-1, 1), (1, 1)):
        for k in range(4):
            p = [(640 + d * 40, 1430), (640 + d * (130 + k * 44), 1392 + k * 26), (640 + d * (240 + k * 56), 1406 + k * 20), (640 + d * (300 + k * 50), 1382 + k * 30)]
            arms += line(p, pink.dark, 24) + line(p, pink.base, 16) + [i for t in range(1, 4) for i in fill(oval(p[t][0], p[t][1] + 2, 5, 3), pink.light)]
    head = prop([(560, 1446), (576, 1392), (640, 1368), (704, 1392), (720, 1446), (640, 1474)], pink, fill(oval(612, 1424, 13, 11), "#FFFFFF") + fill(oval(615, 1426, 6, 6), INK) + fill(oval(668, 1424, 13, 11), "#FFFFFF") + fill(oval(665, 1426, 6, 6), INK), line([(626, 1448), (640, 1454), (654, 1448)], pink.dark, 5), light=(-6, -6), width=6)
    front = [i for r in range(3) for c in range(14) for i in fill(box(96 + c * 79, 1584 + r * 58, 68, 48, 7, 0), (blue.light, "#3F72AC", blue.shade)[(r + c) % 3])]
    return table(blue, blue, blue, grain=[stones, arms, head], edge=[[i for k in range(44) for i in fill(box(30 + k * 28, 1486, 21, 44, 4, 0), (LEMONY.base, blue.light, CREAM.base)[k % 3])]], front=[front, fill(box(376, 1574, 528, 168, 20), blue.shade), HOLE, stock(whole=True)])

def lace():
    c = tones("#FFFDF7", "#E4D9E0", "#FFFFFF", "#B9A8B8")
    holes = [i for k in range(22) for i in (fill(oval(58 + k * 56, 1700, 13, 15), "#C98850", .55), fill(oval(86 + k * 56, 1666, 7, 7), "#C98850", .45))]
    hem = [(20, 1480, 10)] + [(1260, 1480, 10)] + [(1250 - k * 28, 1752 if k % 2 else 1726) for k in range(45)]
    leaves = [i for k in range(18) for i in prop([(90 + k * 64, 1562 + 26 * math.sin(k * .7), 2), (114 + k * 64, 1546 + 26 * math.sin(k * .7)), (142 + k * 64, 1560 + 26 * math.sin(k * .7 + .5), 2), (116 + k * 64, 1576 + 26 * math.sin(k * .7))], LEAFY, light=None, width=4)]
    berries = [i for k in range(0, 18, 3) for i in fill(oval(150 + k * 64, 1574 + 26 * math.sin(k * .7), 9), RED)]
    folds = [brush([(x, 1500), (x + 14, 1600), (x - 6, 1716)], c.shade, 17, both=True) for x in (190, 420, 680, 900, 1110)]
    toast = [fill([(0, 1634), (60, 1616), (112, 1650), (126, 1700), (176, 1738), (160, 1790), (0, 1790)], "#D9A066", .8), fill([(0, 1672), (50, 1660), (84, 1694), (96, 1738), (130, 1770), (110, 1790), (0, 1790)], "#8A5630", .85)]
    legs = [i for x in (120, 1130) for i in prop(box(x, 1700, 46, 68, 6), OAK, light=(-5, 0))]
    return legs + part(hem, c, *folds, *holes, *toast, light=None, width=7, line=c.dark) + leaves + berries + part("62,1362!24 640,1358 1220,1362!24 1264,1486!16 640,1496 16,1486!16", c, line([(60, 1470), (640, 1478), (1220, 1470)], c.shade, 7), light=None, width=7, line=c.dark)

# ---------------------------------------------------------------------------------------------------- outside the window: 60 to 460, 466 to 1000
def sky(colours): return rect(60, 466, 400, 540, colours)

def rome():
    dome = lambda x, y, r, c, d: fill([(x - r, y, 0), (x - r, y - r * .5), (x - r * .6, y - r * 1.15), (x, y - r * 1.4), (x + r * .6, y - r * 1.15), (x + r, y - r * .5), (x + r, y, 0)], c) + fill([(x + r * .1, y - r * 1.38, 0), (x + r * .6, y - r * 1.15), (x + r, y - r * .5), (x + r, y, 0), (x + r * .3, y, 0)], d) + rect(x - r * .16, y - r * 1.72, r * .32, r * .36, c) + fill(oval(x, y - r * 1.78, r * .12), "#FFE9A0")
    a = sky("#F59A6E>#FFE9B8") + fill(oval(130, 650, 46), "#FFF6D8")
    a += fill("50,800 120,776 220,790 320,770 470,796! L470,1010! L50,1010!", "#D99A86") + rect(186, 742, 130, 60, "#E5B49A") + dome(250, 746, 52, "#E9C2A8", "#D0A08C") + dome(388, 790, 34, "#E9C2A8", "#D0A08C")
    pine = lambda x, y, s: line([(x, y), (x + 3 * s, y - 76 * s)], "#7A4A3A", 9 * s) + fill([(x - 62 * s, y - 78 * s, 8), (x - 30 * s, y - 112 * s), (x + 24 * s, y - 116 * s), (x + 66 * s, y - 82 * s, 8), (x, y - 66 * s)], "#4E7A52") + fill([(x - 50 * s, y - 84 * s), (x - 24 * s, y - 106 * s), (x + 16 * s, y - 108 * s), (x, y - 92 * s)], "#6E9A62")
    a += pine(110, 850, 1) + pine(430, 850, .8)
    def roof(x, y, w, h, c): return rect(x, y, w, h, c) + flat([(x - 8, y + 6), (x + 12, y - 24), (x + w - 12, y - 24), (x + w + 8, y + 6)], "#C9603F") + [i for k in range(int(w // 24)) for i in line([(x + 16 + k * 24, y - 22), (x + 10 + k * 24, y + 4)], "#A8482F", 4)] + [i for k in range(int(w // 44)) for i in fill(box(x + 14 + k * 44, y + 20, 18, 28, 4), "#FFE9A0" if k % 2 else "#7A4630")]
    a += roof(60, 868, 130, 150, "#F0B98A") + roof(300, 858, 170, 160, "#E9A476") + roof(176, 902, 140, 110, "#F7CFA0")
    a += rect(196, 836, 18, 46, "#A8482F") + rect(322, 800, 18, 40, "#A8482F") + line([(206, 844), (270, 862), (330, 812)], "#FFF6E3", 3) + sum((rect(x, y, 15, 22, c) for x, y, c in ((228, 852, "#FFFFFF"), (250, 858, "#E9533C"), (274, 858, "#FFFFFF"), (296, 842, "#8CCBD8"))), [])
    arch = fill([(356, 960, 0), (356, 906, 0), (402, 884), (448, 900, 0), (470, 960, 0), (470, 1010, 0), (356, 1010, 0)], "#D9C2A8") + fill([(380, 1010, 0), (380, 950), (412, 924), (444, 950), (444, 1010, 0)], "#8E5A4A")
    return a + arch + fill([(392, 886, 2), (388, 864, 2), (398, 870), (408, 862, 2), (412, 880), (440, 872), (446, 890, 3)], "#4A3440") + line([(440, 882), (462, 870), (458, 850)], "#4A3440", 6)

def hill_town():
    a = sky("#7CC4E0>#F4EBC8") + fill("50,810 180,782 320,800 470,770! L470,1010! L50,1010!", "#B9CB8E")
    a += fill("90,1010! 130,880 190,800 260,752 330,790 400,880 440,1010!", "#D9B26A")
    road = [(430, 1000), (300, 984), (170, 970), (146, 948), (196, 930), (300, 918), (346, 900), (312, 882), (236, 870), (206, 854), (240, 840), (280, 830), (266, 812)]
    a += line(road, "#FFF0C8", 13)
    random.seed(11)
    for r, (y, x0, n) in enumerate(((794, 196, 4), (760, 206, 4), (726, 218, 3), (692, 232, 2))):
        for k in range(n):
            x, w, h = x0 + k * 36 + random.randint(-3, 3), 38, 50 + random.randint(-6, 10)
            a += rect(x, y - h + 40, w, h, ("#F3CB85", "#E9B56C", "#FBDDA4")[(r + k) % 3]) + rect(x + w * .68, y - h + 40, w * .32, h, "#B97F42", .3) + flat([(x - 4, y - h + 43), (x + 8, y - h + 26), (x + w - 8, y - h + 26), (x + w + 4, y - h + 43)], "#C9683E") + fill(box(x + 9, y - h + 54, 9, 14, 3), "#7A4630")
    a += rect(248, 604, 26, 90, "#F3CB85") + rect(266, 604, 8, 90, "#B97F42", .35) + flat([(242, 606), (261, 574), (280, 606)], "#C9683E") + fill(box(256, 622, 10, 18, 5), "#7A4630")
    return a + rect(405, 930, 8, 20, "#7A4A30") + fill([(409, 790, 3), (430, 880), (420, 940), (398, 940), (388, 880)], "#4E7F46") + fill([(409, 790, 3), (430, 880), (420, 940), (410, 940), (416, 880)], "#3C6638")

def volcano():
    a = sky("#5FAEDC>#E4F2EC") + fill("84,800! 150,720 206,640 236,606 262,614 290,602 318,640 380,724 450,800!", "#6E5E86") + fill("262,614! 290,602 318,640 380,724 450,800! L300,800! 296,700", "#54466C") + fill("206,640! 236,606 262,614 290,602 318,640 296,656 276,640 256,660 236,640 222,654", "#8C7AA4")
    a += fill([(196, 590), (214, 562), (250, 556), (282, 540), (318, 560), (344, 582), (330, 604), (270, 612), (214, 608)], "#FFFFFF") + fill([(322, 582), (352, 590), (366, 612), (356, 620), (336, 604)], "#FFFFFF") + line([(266, 548), (280, 516), (262, 494), (284, 470)], "#FFFFFF", 11, .85)
    a += rect(60, 796, 400, 214, "#3FA6C4>#2B7FA6") + sum((line([(x, y), (x + w, y)], "#BFE9F2", 5, .7) for x, y, w in ((96, 830, 60), (230, 846, 80), (360, 826, 70), (130, 886, 90), (300, 906, 110), (90, 950, 70), (250, 968, 80))), [])
    sail = lambda x, y, s, c: fill([(x - 3 * s, y - 8 * s, 0), (x - 3 * s, y - 96 * s, 2), (x - 50 * s, y - 12 * s, 2)], "#FFFDF5") + fill([(x + 5 * s, y - 12 * s, 0), (x + 5 * s, y - 88 * s, 2), (x + 42 * s, y - 16 * s, 2)], c) + fill([(x - 56 * s, y - 4 * s, 3), (x + 50 * s, y - 4 * s, 3), (x + 34 * s, y + 18 * s), (x - 40 * s, y + 18 * s)], "#8E4A2E")
    a += sail(156, 900, .9, "#E9533C") + sail(370, 870, .6, "#FFD54A")
    return a + fill("50,1010! 70,960 130,950 170,976 210,1010!", "#7FA85A") + sum((fill(oval(x, y, 12), "#FFB638") for x, y in ((90, 968), (122, 962), (148, 980))), [])

def harbor():
    a = sky("#7CCBE8>#FDF0CE") + fill("50,760 140,700 260,680 380,704 470,760! L470,900! L50,900!", "#9CC48A")
    hues = ("#E9785A", "#F7C95C", "#7CC4A8", "#F59BB6", "#8FB4E8", "#F3A04E")
    for k, c in enumerate(hues):
        x, y = 62 + k * 66, 690 + (k % 3) * 16 - (k % 2) * 10
        a += rect(x, y, 66, 200, c) + rect(x + 50, y, 16, 200, "#7A2440", .12) + flat([(x - 2, y + 3), (x + 10, y - 20), (x + 56, y - 20), (x + 68, y + 3)], "#B4573C")
        a += [i for r in range(3) for d in (12, 36) for i in fill(box(x + d, y + 20 + r * 46, 14, 25, 4), "#6E4A58") + rect(x + d - 5, y + 20 + r * 46, 5, 25, "#5E9A54")]
    a += rect(60, 880, 400, 16, "#D9C2A8") + rect(60, 896, 400, 120, "#3F9AB4>#2B6E90")
    for k, c in enumerate(hues):
        x, y = 92 + k * 66, 936 + (k % 2) * 30
        a += fill([(x - 28, y, 3), (x, y + 5), (x + 28, y, 3), (x + 18, y + 17), (x - 18, y + 17)], c) + line([(x - 26, y + 2), (x, y + 7), (x + 26, y + 2)], "#FFFDF5", 4) + line([(x - 22, y + 28), (x + 22, y + 28)], c, 5, .6)
    return a

def pasture():
    snow = lambda x, y: fill(poly([(x - 26, y + 48), (x, y), (x + 26, y + 48), (x + 13, y + 40), (x, y + 60), (x - 13, y + 40)], 4), "#FFFFFF")
    a = sky("#6EBCE4>#E4F4F4") + fill(poly([(40, 800), (100, 664), (160, 556), (222, 668), (256, 706), (290, 652), (350, 534), (414, 650), (490, 800)], 5), "#9FB4D0")
    a += fill(poly([(350, 534), (414, 650), (490, 800), (366, 800), (376, 690), (352, 620)], 4), "#7C94B6", .6) + snow(160, 556) + snow(350, 534)
    a += fill("50,800 160,764 290,782 470,750! L470,1010! L50,1010!", "#93C65E") + fill("50,880 200,846 330,872 470,846! L470,1010! L50,1010!", "#7FB24E")
    a += rect(318, 744, 96, 54, "#A8683C") + flat([(304, 750), (330, 706), (404, 706), (430, 750)], "#7A4630") + rect(352, 762, 22, 36, "#5C3424") + fill(box(384, 762, 18, 18, 3), "#FFE9A0")
    def cow(x, y, s):
        b = fill([(x - 50 * s, y - 46 * s, 10 * s), (x + 40 * s, y - 48 * s, 10 * s), (x + 44 * s, y - 10 * s), (x + 36 * s, y, 2), (x + 24 * s, y, 2), (x + 20 * s, y - 14 * s), (x - 28 * s, y - 14 * s), (x - 32 * s, y, 2), (x - 44 * s, y, 2)], "#FFF8EA") + fill(oval(x - 14 * s, y - 32 * s, 17 * s, 11 * s), "#8E5A3C") + fill(oval(x + 24 * s, y - 36 * s, 11 * s, 8 * s), "#8E5A3C")
        head = fill(box(x - 84 * s, y - 72 * s, 44 * s, 38 * s, 13 * s), "#FFF8EA") + fill(box(x - 88 * s, y - 52 * s, 34 * s, 20 * s, 9 * s), "#F5B4A8") + fill(oval(x - 58 * s, y - 60 * s, 4 * s), INK) + line([(x - 74 * s, y - 74 * s), (x - 78 * s, y - 86 * s)], "#E9C27A", 6 * s) + line([(x - 48 * s, y - 74 * s), (x - 44 * s, y - 86 * s)], "#E9C27A", 6 * s)
        return b + head + prop([(x - 64 * s, y - 36 * s, 5 * s), (x - 36 * s, y - 36 * s, 5 * s), (x - 28 * s, y - 2 * s, 4 * s), (x - 72 * s, y - 2 * s, 4 * s)], BRASS, light=None, width=4 * s)
    a += cow(180, 880, .8) + cow(400, 916, .9) + cow(214, 976, 1.15)
    return a + sum((fill(oval(x, y, 6), c) for x, y, c in ((90, 920, "#FFFFFF"), (110, 960, "#FFD54A"), (310, 950, "#F59BB6"), (334, 980, "#FFFFFF"), (440, 966, "#FFD54A"), (84, 986, "#F59BB6"))), [])

VIEW = {"ROME": rome, "CANALS": lagoon, "HILL_TOWN": hill_town, "VOLCANO": volcano, "HARBOR": harbor, "PASTURE": pasture}
VIEW = {name: (lambda art=art: inside(OPENING, art())) for name, art in VIEW.items()}
TABLES = {"LEMON_TILES": majolica_table, "MARBLE": marble, "BARRELS": barrels, "BARN_DOOR": barn_door, "MOSAIC": mosaic, "LACE": lace}
