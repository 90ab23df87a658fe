"""Draws the restaurant in Italy: python3 tools/art/stage/italy.py"""
from scene import *
from food import put_slices, tomato

STONE = tones("#F3CB95", "#E8B67C", "#FFE7BE", "#D39A62")
PLASTER = tones("#FCDFB2", "#F0C48C", "#FFF3D6", "#D39A62")
BRICK = tones("#E2794A", "#C9603A", "#F3A070", "#B04E30")
COPPER = tones("#E0925F", "#C4713F", "#F6BE94", "#9C4F2E")
IRON = tones("#8C9BB4", "#6B7C9A", "#B9C6DA", "#4D5D7E")
DESK = tones("#E9B274", "#D99A58", "#FBD9A4", "#C68548")
POT = tones("#DD6B40", "#BC5432", "#F6A47C", "#A2432C")
BAT = tones("#D38A48", "#B66E34", "#EDB579", "#8F4F26")

# ---------------------------------------------------------------------------------------------------- outside
OPENING = "74,990! L74,590! 96,530 150,494 260,480 370,494 424,530 446,590! L446,990!"

def landscape():
    a = rect(60, 700, 400, 200, "#DDF1E4") + rect(60, 466, 400, 300, "#62BCE2>#DDF1E4")
    a += fill("50,790 130,760 230,742 330,756 470,790! L470,1000! L50,1000!", "#A5D0C4") + fill("50,830 120,812 220,800 300,812 470,778! L470,1000! L50,1000!", "#88BFA2")
    a += fill("50,912! 150,872 270,862 380,878 470,868! L470,1010! L50,1010!", "#AACB6B") + fill("240,1000! 300,930 380,900 470,884! L470,1010! L240,1010!", "#8FB556")
    def house(x, y, w, h, roof=28, windows=()):
        b = rect(x, y, w, h, "#F7DCAE") + rect(x + w * .62, y, w * .38, h, "#E5BC87")
        b += fill([(x - 7, y + 3, 3), (x + 12, y - roof, 4), (x + w - 12, y - roof, 4), (x + w + 7, y + 3, 3)], "#D9673E")
        b += fill([(x + w * .56, y - roof, 4), (x + w - 12, y - roof, 4), (x + w + 7, y + 3, 3), (x + w * .66, y + 3, 0)], "#B9502F")
        return b + sum((fill(box(x + dx, y + dy, 9, 19, 4), "#7A4630") for dx, dy in windows), [])
    a += house(262, 730, 42, 80, 18, ((9, 12), (23, 12))) + house(206, 782, 58, 50, 26, ((12, 14), (26, 14))) + house(300, 782, 62, 50, 26, ((10, 14),))
    a += house(164, 812, 50, 42, 22, ((10, 12),)) + house(230, 818, 62, 44, 26, ((14, 12), (30, 12))) + house(306, 830, 54, 42, 22, ((12, 12),))
    for x, y, h, w in ((96, 960, 176, 23), (136, 966, 120, 18), (150, 876, 96, 13), (376, 886, 100, 14), (398, 900, 82, 11)):
        a += rect(x - 3, y - 6, 7, 16, "#7A4A30") + fill([(x, y - h, 3), (x + w, y - h * .36), (x + w * .5, y), (x - w * .5, y), (x - w, y - h * .36)], "#5E9A54")
        a += fill([(x, y - h, 3), (x + w, y - h * .36), (x + w * .5, y), (x, y), (x + w * .4, y - h * .4)], "#46804C")
    return a

def cloud(x, y, s=1):
    return fill([(x - 48 * s, y + 14 * s, 8), (x - 46 * s, y - 4 * s), (x - 24 * s, y - 10 * s), (x - 4 * s, y - 26 * s), (x + 20 * s, y - 12 * s), (x + 44 * s, y - 8 * s), (x + 50 * s, y + 14 * s, 8)], "#FFFFFF", .92)

def blossom(x, y, r, colour, heart="#FFC93C"):
    return sum((fill(oval(px, py, r * .58), colour) for px, py in ring(x, y, r * .62, 5)), []) + fill(oval(x, y, r * .34), heart)

def flowerbox():
    a = []
    for x, t in ((84, -20), (126, 8), (170, -14), (216, 10), (268, -8), (316, 14), (372, -10), (420, 12)):
        leaf = fill([(x, 954), (x - 15, 924), (x, 888, 3), (x + 15, 924)], "#7FB24E" if t > 0 else "#5F9A48")
        a += move(leaf, turn=t)
    for x, y, c in ((100, 916, "#F0583F"), (150, 930, "#F58BB0"), (198, 912, "#F0583F"), (250, 928, "#F58BB0"), (300, 914, "#F0583F"), (350, 928, "#F58BB0"), (398, 914, "#F0583F")):
        a += blossom(x, y, 20 if c == "#F0583F" else 17, c)
    a += prop("66,944!6 260,950 460,944!6 446,1004!12 260,1012 84,1004!12", POT, line("70,968 260,974 456,968", "#B5512F", 5), shine("86,956 150,957 210,956", 6, .45, dot=False), light=(-5, -14), width=5)
    return a

# ---------------------------------------------------------------------------------------------------- the room
def ceiling():
    a = rect(LEFT, TOP, RIGHT - LEFT, 600, "#D9A06A>#CE925A")
    for i, c in ((-5, .5), (-3, .7), (0, .6), (2, .5), (4, .7), (-8, .6), (7, .5)):      # some planks are lighter
        a += flat([(640 + i * 150, 312), (640 + i * 150 + 150, 312), (640 + (i + 1) * 330, TOP), (640 + i * 330, TOP)], "#E2AC78", c * .7)
    for i in range(-9, 10):
        a += line([(640 + i * 150, 312), (640 + i * 330, TOP)], "#B87A48", 5, .75) + line([(647 + i * 150, 312), (648 + i * 330, TOP)], "#EFC08E", 3, .6)
    a += across(302, 84, "#B9774A>#9A5934") + across(302, 10, "#D99C66") + across(374, 12, "#7E4526")
    for x, y in ((-120, 334), (40, 352), (250, 330), (560, 350), (800, 332), (1010, 354), (1190, 330), (1390, 348)):
        a += brush([(x, y), (x + 60, y - 4), (x + 130, y + 2)], "#8A4D2C", 9, both=True, alpha=.8)
    return a

def wall():
    hole = shape(OPENING)
    sheet = poly([(LEFT, 380), (RIGHT, 380), (RIGHT, 1100), (LEFT, 1100)], 0)
    a = fill(sheet + hole, "#F7D6A4>#FBDDAE")
    a += inside(sheet + hole, fill(oval(760, 640, 560, 420), HALO, .9) + across(384, 22, "#8A5030", .17))
    bricks = ((14, 430, 52), (-40, 460, 70), (40, 460, 48), (1186, 872, 54), (1248, 872, 60), (1216, 902, 54), (1280, 902, 60), (1340, 520, 60), (1372, 550, 56), (-150, 820, 58), (-180, 850, 58), (-112, 850, 54), (470, 1020, 0))
    for x, y, w in bricks:
        if w: a += fill(box(x, y, w, 25, 8), "#EDBB85") + fill(box(x + 2, y + 1, w - 8, 17, 6), "#F3C696")
    return a

def window():
    """The stone arch around the opening, with its sill."""
    rim = "30,992! L30,600! 52,510 118,456 260,438 402,456 468,510 490,600! L490,992!"
    ring_of_stone = shape(rim) + shape(OPENING)
    a = fill(move(shape(rim), 10, 12), "#8A5030", .12)
    a = inside(shape(rim) + shape(OPENING), a) if False else []
    joints = "30,690 74,690 / 30,800 74,800 / 30,906 74,906 / 30,590 76,596 / 52,512 96,530 / 104,462 128,504 / 186,444 196,488 / 260,438 260,480 / 334,444 324,488 / 416,462 392,504 / 468,512 424,530 / 446,596 490,590 / 446,690 490,690 / 446,800 490,800 / 446,906 490,906"
    a += inside(ring_of_stone, rect(20, 430, 480, 580, STONE.base) + fill(move(shape(rim), -7, -6) + shape(rim), STONE.light, 0) + line(joints, STONE.dark, 5, .75) + line(rim, STONE.light, 12))
    a += line("77,990 L77,592! 100,533 152,497 260,483 368,497 420,533 443,592! L443,990", "#B5713F", 7)
    return a

def sill():
    a = fill(box(34, 1026, 470, 22, 10), "#8A5030", .14)
    return a + prop(box(16, 984, 488, 40, 14), PLASTER, light=(-3, -10), width=5)

def tiles():
    a = across(1100, 512, "#C9E8E0")
    cells = [(x, y, r) for r, y in enumerate(range(1110, 1600, 94)) for x in range(LEFT - 8, RIGHT, 94)]
    for x, y, r in cells:
        if ((x - LEFT) // 94 + r) % 2: a += fill(box(x + 3, y + 3, 88, 88, 8, 0), "#A0D3CD")
    for x, y, r in cells:
        if not ((x - LEFT) // 94 + r) % 2:
            cx, cy = x + 47, y + 47
            a += fill(box(x + 3, y + 3, 88, 88, 8, 0), "#B5DFD7")
            a += fill([(cx, cy - 4, 0), (cx - 12, cy - 22), (cx, cy - 38), (cx + 12, cy - 22)], "#F7F8E6") + fill([(cx, cy + 4, 0), (cx - 12, cy + 22), (cx, cy + 38), (cx + 12, cy + 22)], "#F7F8E6")
            a += fill([(cx - 4, cy, 0), (cx - 22, cy - 12), (cx - 38, cy), (cx - 22, cy + 12)], "#F7F8E6") + fill([(cx + 4, cy, 0), (cx + 22, cy - 12), (cx + 38, cy), (cx + 22, cy + 12)], "#F7F8E6")
            a += fill(oval(cx, cy, 9), "#F5B95C")
        else: a += line([(x + 14, y + 34, 0), (x + 14, y + 14, 6), (x + 34, y + 14, 0)], "#DDF2EC", 5, .8)
    a += across(1084, 24, "#DF925C>#C9784A") + across(1084, 6, "#F3B682") + across(1108, 14, "#1F5D5A", .14)
    return a + across(1604, 30, "#DF925C>#C06F44") + across(1604, 6, "#F3B682")

def ground():
    a = across(1632, BOTTOM - 1632, "#C8653D>#EC9A68")
    at = lambda i, k: 640 + i * 200 * k
    random.seed(3)
    for j, (y0, y1, k0, k1) in enumerate(floor_rows(1634)):
        for i in range(-9, 9):
            o = i + .5 * (j % 2)
            if random.random() < .3 and at(o, k0) < RIGHT and at(o + 1, k1) > LEFT: a += flat([(at(o, k0), y0), (at(o + 1, k0), y0), (at(o + 1, k1), y1), (at(o, k1), y1)], "#F0A476", .42)
        for i in range(-9, 10):
            o = i + .5 * (j % 2)
            if LEFT - 60 < at(o, k0) < RIGHT + 60: a += line([(at(o, k0), y0), (at(o, k1), y1)], "#B4532F", 5, .7)
        a += line([(LEFT, y0), (RIGHT, y0 + .1)], "#B4532F", 5, .7)
    return a + across(1634, 34, DIM, .3) + fill(oval(640, 1772, 668, 38), INK, .2)

def hearth():
    """The wall oven: plaster, a ring of bricks, the dark inside."""
    a = fill("886,1606! 886,1110 910,1000 980,930 1080,904 1180,930 1256,1000 1282,1110 1282,1606!", "#8A5030", .14)
    a += prop("874,1606! 874,1106 898,996 968,928 1072,902 1176,928 1246,996 1270,1106 1270,1606!", PLASTER, light=(-9, -7), width=5)
    a += fill("914,1420! 914,1130 934,1030 990,964 1072,942 1154,964 1210,1030 1230,1130 1230,1420!", BRICK.dark)
    wedge = lambda t0, t1, r0, r1: [(1072 + math.cos(t) * r * .98, 1118 - math.sin(t) * r * 1.1, 7) for t, r in ((t0, r0), (t1, r0), (t1, r1), (t0, r1))]
    for i in range(11):
        t = math.pi * (i + .06) / 11
        a += fill(wedge(t, t + math.pi * .88 / 11, 112, 157), ("#E2794A", "#EB8C5B", "#DA6E42")[i % 3])
    for i, y in enumerate(range(1124, 1410, 52)):
        a += fill(box(917, y, 46, 46, 8, 0), ("#EB8C5B", "#E2794A", "#F09A68")[i % 3]) + fill(box(1182, y, 46, 46, 8, 0), ("#DA6E42", "#EB8C5B", "#E2794A")[i % 3])
    hollow = "966,1420! 966,1130 980,1064 1016,1014 1072,996 1128,1014 1164,1064 1178,1130 1178,1420!"
    a += inside(hollow, rect(950, 980, 240, 440, "#5A2613>#B5532A") + fill(oval(1072, 1290, 190, 210), FIRE, .95) + fill(move(shape(hollow), -14, -10) + shape(hollow), "#3A160C", .0))
    a += line("968,1400 L968,1130! 982,1065 1017,1016 1072,998 1127,1016 1162,1065 1176,1130! L1176,1400", "#7A301A", 6)
    return a

def logs():
    log = tones("#9C5A30", "#7A4124", "#C98247", "#5F2F20")
    a = move(prop(box(990, 1276, 150, 30, 14), log, light=(-3, -9), width=4) + fill(oval(1132, 1291, 10, 13), "#D9A468"), turn=11)
    return a + move(prop(box(1010, 1272, 160, 30, 14), log, light=(-3, -9), width=4) + fill(oval(1018, 1287, 10, 13), "#D9A468"), turn=-9)

# ---------------------------------------------------------------------------------------------------- what hangs
def hook(x): return line([(x - 2, 396), (x + 8, 402), (x + 6, 414), (x - 6, 418), (x - 4, 430)], "#7E5E5A", 6)

def garlic(x):
    a = line([(x, 426), (x + 1, 470)], "#CDB06E", 9)
    bulb = lambda px, py, t: move(prop([(px, py - 28, 4), (px + 9, py - 14), (px + 25, py + 6), (px + 14, py + 24), (px, py + 27), (px - 14, py + 24), (px - 25, py + 6), (px - 9, py - 14)], tones("#FFF8EA", "#EBD5CC", "#FFFFFF", "#C2A294"),
                                       line([(px - 2, py - 16), (px - 10, py + 4), (px - 7, py + 22)], "#DDC3BA", 4) + line([(px + 3, py - 16), (px + 9, py + 4), (px + 7, py + 22)], "#DDC3BA", 4), light=(-4, -4), width=4), turn=t)
    return a + sum((bulb(x + dx, dy, t) for dx, dy, t in ((-17, 470, 18), (20, 478, -16), (-18, 508, 16), (20, 514, -16), (0, 542, 0))), [])

def pan(x, r, colour, handle=52):
    y = 424 + handle + r
    a = prop(poly([(x - 10, 426), (x + 10, 426), (x + 14, y - r + 12), (x - 14, y - r + 12)], 7), tones("#7A5048", "#5C3836", "#A8786C", "#4A2A28"), fill(oval(x, 440, 4), "#F7D5A2"), light=(-4, 0), width=4)
    a += prop(oval(x, y, r), colour, light=(-5, -6), width=5) + fill(oval(x + 2, y + 2, r * .76), colour.shade) + fill(oval(x, y, r * .72), colour.base)
    return a + shine([(x - r * .5, y + r * .08), (x - r * .42, y - r * .3), (x - r * .08, y - r * .5)], 7, .5, dot=False)

def ladle(x):
    return prop(box(x - 6, 426, 12, 104, 6, 0), IRON, fill(box(x - 4, 428, 4, 100, 2, 0), "#FFFFFF", .5), light=None, width=4) + \
        prop([(x - 33, 524, 5), (x + 33, 524, 5), (x + 24, 556), (x, 570), (x - 24, 556)], tones("#C3D6E4", "#9DB5CC", "#FFFFFF", "#6B86A6"), shine([(x - 22, 536), (x - 16, 550)], 5, .7, dot=False), light=(-7, -5), width=5)

def whisk(x):
    a = sum((line([(x, 500), (x - w, 552), (x - w * .5, 590), (x, 595), (x + w * .5, 590), (x + w, 552), (x, 500)], "#8FA3C2", 5) for w in (30, 17, 5)), [])
    return a + prop(box(x - 7, 426, 14, 80, 7, 0), tones("#B5713F", "#925530", "#D99C66", "#7A4226"), light=(-3, 0), width=4)

def chillies(x):
    a = line([(x - 1, 428), (x, 462)], "#CDB06E", 6)
    for dx, dy, t in ((-18, 458, 24), (16, 460, -28), (-30, 496, 26), (20, 496, -34), (-10, 528, 8), (18, 530, -10)):
        pod = prop([(x - 10, 462, 6), (x + 10, 462, 6), (x + 11, 496), (x - 14, 534, 3), (x - 8, 500)], RED, shine([(x - 2, 474), (x - 1, 492)], 4, .6, dot=False), light=(-3, -2), width=4)
        pod += fill(oval(x, 462, 10, 7), "#7BA044")
        a += move(pod, dx, dy - 462, turn=t, about=f"{x},462")
    return a

def rail():
    a = line("510,410 1256,410.1", "#8A5030", 9, .16) + line("508,403 1256,403.1", "#6E4A4A", 10) + line("512,401 1250,401.1", "#9A7470", 3)
    return a + sum((fill(box(x - 7, 372, 14, 38, 3, 0), "#6E4A4A") for x in (525, 883, 1240)), [])

# ---------------------------------------------------------------------------------------------------- shelf
def jar(x, w, h, colour, lid, food):
    y = 793 - h
    glass = tones("#E9F4EE", "#CBE2DC", "#FFFFFF", "#86B0A8")
    a = prop([(x, y + 8, 12), (x + w, y + 8, 12), (x + w, 793, 12), (x, 793, 12)], glass, food, shine([(x + 13, y + 34), (x + 13, y + h * .62)], 7, .75, dot=False), light=None, width=5)
    return a + prop(box(x + 3, y - 16, w - 6, 26, 8, 0), lid, light=(-2, -8), width=4)

def shelf():
    a = fill(box(876, 822, 390, 28, 8), "#8A5030", .13)
    for x in (908, 1199): a += prop(box(x, 818, 22, 44, 9), tones("#B9713F"), light=(-5, -3), width=5)
    a += prop(box(867, 793, 395, 30, 12), tones("#CF8A50", "#B06C3C", "#EDB579", "#7E4226"), light=(-2, -9), width=5)
    pasta = rect(880, 706, 80, 90, "#F3C667") + sum((line([(889 + 8 * i, 700 + (i * 5) % 9), (889.1 + 8 * i, 793)], "#D99A3A", 3) for i in range(9)), [])
    beads = lambda x, w, top, r, c, d: rect(x, top + r, w, 90, d) + sum((fill(oval(x + r + (i * 1.75 * r) + (j % 2) * r * .8 - 4, 784 - j * r * 1.6, r), mix(c, d, (i * 3 + j * 2) % 4 / 4)) for j in range(int((793 - top) / r / 1.6)) for i in range(int(w / r / 1.7) + 1)), [])
    a += jar(882, 70, 122, None, TERRACOTTA, pasta) + jar(965, 75, 92, None, OLIVE, beads(965, 75, 718, 12, "#A8C25C", "#84A03E")) + jar(1053, 76, 112, None, AMBER, beads(1053, 76, 712, 14, "#F9765E", "#E0523F"))
    for t, c in ((-44, "#5F9A48"), (44, "#5F9A48"), (-20, "#7FB24E"), (22, "#7FB24E"), (0, "#8FC25C")):
        a += move(fill("1196,752 1180,722 1196,688!3 1212,722", c), turn=t, about="1196,752")
    return a + prop("1166,748!5 1226,748!5 1218,793!8 1174,793!8", POT, light=(-6, -3), width=5) + prop(box(1157, 732, 78, 20, 7), POT, light=(-3, -6), width=5)

# ---------------------------------------------------------------------------------------------------- the counter
def stock(whole=False):
    """The pot, the basket and one of the loaves belong to a moment, which a decorated table doesn't have."""
    a = sum((prop(box(424 - i % 2 * 3, 1712 - i * 15, 112, 15, 7), ("#FFF3E0", "#BFDBD8")[i % 2], light=None, width=4) for i in range(5)), [])
    if whole:
        pot = tones("#E0604A", "#BE4238", "#F58A70", "#8A2A2C")
        a += line("552,1660 570,1660 / 704,1660 722,1660", "#7E2A2E", 12) + prop("566,1632! 706,1632! 700,1718!14 636,1726 572,1718!14", pot, shine("586,1652 587,1690", 8, .45, dot=False), light=(-9, -4), width=5)
        a += prop(box(556, 1620, 160, 18, 8), pot, light=(-2, -6), width=4) + fill(box(618, 1600, 38, 20, 9), "#5A2A22")
    for x, t in ((758, -10), *[(796, 0)] * whole, (834, 9)):
        loaf = prop(box(x - 15, 1594, 30, 110, 15), tones("#E8AC62", "#CC8840", "#FFDA9C", "#A0622C"), sum((line([(x - 9, y + 6), (x + 9, y)], "#FFE3AE", 6) for y in (1614, 1636, 1658)), []), light=(-5, 0), width=4)
        a += move(loaf, turn=t)
    if whole: a += prop("738,1664!5 860,1664!5 850,1726!8 748,1726!8", tones("#CC9450", "#AD7438", "#EDBE77", "#84522A"), line("740,1684 858,1684 / 744,1704 854,1704", "#A06C34", 5), light=(-6, -3), width=4)
    return a

GRAIN = [brush(p, DESK.shade, 8, both=True) for p in ("60,1442 130,1437 220,1444", "300,1384 390,1378 480,1386", "892,1384 950,1380 1010,1386", "880,1462 930,1456 980,1464", "330,1468 360,1464 396,1469")]
GRAIN += [line("70,1400 640,1394 1210,1400", DESK.shade, 4, .55), line("46,1450 640,1444 1236,1450", DESK.shade, 4, .55)]
EDGE = [brush(p, BAT.dark, 9, both=True, alpha=.7) for p in ("70,1512 150,1506 230,1514", "420,1524 560,1516 720,1522", "850,1518 900,1514 960,1520", "280,1498 330,1495 380,1499")]

def counter():
    a = table(DESK, BAT, tones("#C67C43"), grain=GRAIN, edge=EDGE, front=[doors(tones("#8DB063", "#70944C", "#B9D48F", "#5C7F3E"), "#7A4224", stock())])
    return a + sum((part(oval(x, 1651, 14), GOLD, shine([(x - 5, 1647), (x - 1, 1643)], 4, .8, dot=False), light=(-3, -4), width=6) for x in (326, 954)), [])

# ---------------------------------------------------------------------------------------------------- on the counter
def chopping_board():
    a = fill(oval(660, 1478, 244, 16), INK, .2)
    a += part("424,1386!26 640,1380 846,1384!26 870,1462!14 862,1484!12 640,1488 420,1486!12 410,1462!14", tones("#C98A4C", "#A8683A"), light=None)
    a += part("424,1386!26 640,1380 846,1384!26 870,1462!16 640,1468 412,1462!16", tones("#F0C284", "#DDA263", "#FFE3B4", "#C88A4C"),
              brush("560,1452 600,1446 650,1454", "#DDA263", 8, both=True), brush("770,1418 800,1413 836,1420", "#DDA263", 8, both=True), brush("760,1450 800,1444 846,1452", "#DDA263", 7, both=True), light=None)
    return a + line("440,1398 520,1394 640,1393", "#FFE3B4", 7, .9)

def spaghetti(x, y):
    """A dish that is ready, with one noodle on the run."""
    pasta = tones("#FFD77A", "#EDAA45", "#FFF0B8", "#C67F2C")
    a = fill(oval(x + 14, y + 20, 168, 17), INK, .2) + part([(x - 168, y - 16, 10), (x, y - 30), (x + 168, y - 16, 10), (x + 128, y + 16), (x + 60, y + 28), (x - 60, y + 28), (x - 128, y + 16)], tones("#FFF8EA", "#E8D0D4", "#FFFFFF", "#C7A6B4"),
             line([(x - 150, y + 4), (x - 70, y + 17), (x, y + 20), (x + 70, y + 17), (x + 150, y + 4)], "#4FA9BE", 8), light=(-8, -9))
    loose = [(x + 70, y - 40), (x + 118, y - 26), (x + 142, y + 4), (x + 132, y + 30), (x + 148, y + 46)]
    a += line(loose, INK, 24) + line(loose, pasta.base, 9)
    q = lambda *p: [(x + u, y + v) for u, v in p]
    strands = [q((-150, -34), (-96, -22), (-40, -30), (-8, -60)), q((-130, -66), (-86, -42), (-30, -52), (6, -92)), q((-64, 0), (-10, -16), (34, -44), (50, -90)), q((-14, 4), (44, -12), (84, -44), (92, -90)),
               q((44, 6), (96, -16), (140, -58)), q((-112, -96), (-70, -66), (-20, -84)), q((-120, -6), (-70, -4), (-30, -20))]
    a += part(q((-136, -16), (-128, -54), (-78, -96), (0, -116), (78, -96), (128, -54), (136, -16), (104, 0), (70, -4), (36, 6), (0, 0), (-40, 6), (-80, -2), (-110, 0)), pasta,
              *[line(s, pasta.dark, 5) for s in strands], *[line(move(shape(s, False), 3, 11), pasta.light, 5) for s in strands[:5]], light=(-14, -8))
    a += part([(x - 74, y - 84), (x - 50, y - 122), (x, y - 136), (x + 54, y - 120), (x + 76, y - 82), (x + 58, y - 58), (x + 40, y - 74), (x + 18, y - 46), (x - 6, y - 70), (x - 34, y - 48), (x - 52, y - 70)], RED,
              shine([(x - 50, y - 92), (x - 36, y - 112), (x - 16, y - 120)], 8, .6, dot=False), light=(-8, -9), width=8)
    leaf = lambda t: move(part([(x, y - 122, 0), (x + 18, y - 142), (x + 46, y - 142), (x + 64, y - 124, 2), (x + 42, y - 108), (x + 16, y - 108)], tones("#7FB24E", "#5B8E3A"), brush([(x + 6, y - 122), (x + 30, y - 124), (x + 54, y - 124)], "#4C7A30", 5), light=(-3, -5), width=7), turn=t, about=f"{x},{y - 122}")
    return a + leaf(-156) + leaf(-38)

def bottle():
    a = fill(oval(1000, 1424, 60, 12), INK, .2) + part("976,1230! 1008,1230! 1008,1276 1026,1306 1034,1344 1034,1416!14 992,1424 950,1416!14 950,1344 958,1306 976,1276", tones("#A3B743", "#7E9632", "#DDE58A", "#5C7026"),
                  shine("968,1330 964,1350 964,1390", 9, .55), light=(-9, -4))
    a += part("950,1346! L1034,1346! L1034,1388! L950,1388!", PAPER, fill("978,1372 986,1356 1010,1358 1006,1372 990,1378", "#6FA63E"), light=None, width=7)
    return a + part(box(973, 1206, 38, 30, 9), tones("#B5804E", "#925C34"), light=(-6, -6), width=8)

def cloth():
    top, drop = poly([(1010, 1412), (1206, 1412), (1242, 1482), (974, 1482)], 4), "972,1482! L1242,1482! L1230,1590!10 1200,1602 1170,1590 1136,1602 1100,1590 1064,1602 1030,1590 992,1598!10"
    hang = sum((rect(974 + 54 * i + 14, 1480, 27, 130, "#F0705F", .62) for i in range(5)), []) + sum((rect(960, y, 300, 27, "#F0705F", .62) for y in (1500, 1554)), [])
    hang += sum((brush([(x, 1486), (x - 6, 1540), (x - 4, 1596)], "#A8283A", 15, alpha=.22) for x in (1060, 1116, 1180, 1222)), [])
    flatly = sum((flat([(1010 + 39 * i + 10, 1410), (1010 + 39 * i + 29, 1410), (974 + 54 * i + 41, 1484), (974 + 54 * i + 14, 1484)], "#F0705F", .62) for i in range(5)), []) + rect(960, 1436, 300, 24, "#F0705F", .62)
    a = fill(move(shape(drop), 12, 10), INK, .2)
    return a + part(drop, tones("#FFF6E9"), hang, light=None, width=8) + part(top, tones("#FFF6E9"), flatly, fill(oval(1112, 1462, 112, 18), "#7A2440", .2), light=None, width=8)

def bowl():
    a = tomato(1040, 1362, 36, 8) + tomato(1190, 1362, 34, 8) + tomato(1114, 1348, 58, 8)
    return a + part("994,1376!8 1112,1386 1232,1376!8 1222,1418 1176,1456!16 1112,1462 1050,1456!16 1004,1418", tones("#FFF8EA", "#E8D0D4", "#FFFFFF", "#C7A6B4"),
                    line("990,1404 1112,1416 1240,1404", "#4FA9BE", 12), shine("1016,1420 1030,1436", 7, .9, dot=False), light=(-13, -7))

# ---------------------------------------------------------------------------------------------------- the rug
def rug(x=800, y=1935, rx=346, ry=82):
    a = fill(oval(x + 8, y + 18, rx + 26, ry + 12), INK, .18)
    a += sum((line([(px, py), (x + (px - x) * 1.052, y + (py - y) * 1.13 + 3)], "#FFF0D0", 11) for px, py in ((x + rx * math.cos(t), y + ry * math.sin(t)) for t in (2 * math.pi * i / 58 for i in range(58)))), [])
    a += fill(oval(x, y + 7, rx, ry), "#A8402E")
    for k, c in ((1, "#DF5D3E"), (.9, "#FFF0D0"), (.79, "#93B463"), (.7, "#FFF0D0"), (.59, "#DF5D3E"), (.49, "#EE7F55")): a += fill(oval(x, y, rx * k, ry * k), c)
    for i in range(30):
        t = 2 * math.pi * (i + .5) / 30
        px, py = x + rx * .845 * math.cos(t), y + ry * .845 * math.sin(t)
        a += flat([(px - 8, py), (px, py - 4), (px + 8, py), (px, py + 4)], "#EBA046")
    return a

# ---------------------------------------------------------------------------------------------------- beside the view
def plates():
    """For wide windows: painted plates on the wall."""
    a = []
    for x, y, r, c in ((-108, 560, 62, "#4FA9BE"), (-136, 712, 48, "#8DB063"), (-62, 700, 40, "#DF5D3E")):
        a += fill(oval(x + 6, y + 9, r), "#8A5030", .16) + prop(oval(x, y, r), tones("#FFF6E3", "#EBD0B0", "#FFFFFF", "#C9A078"), light=(-5, -6)) + line(oval(x, y, r * .74), c, r * .13)
        a += sum((fill(oval(px, py, r * .13), c) for px, py in ring(x, y, r * .3, 5)), []) + fill(oval(x, y, r * .13), "#FFC93C")
    return a

def olive_tree(x=1400, y=1700):
    a = shadow(x + 8, y + 2, 84, 14) + line([(x, y - 90), (x - 8, y - 190), (x + 4, y - 280)], "#8A5A3C", 15)
    for dx, dy, r, c in ((-54, -300, 58, "#7F9A4C"), (52, -310, 60, "#7F9A4C"), (0, -370, 66, "#8DA85A"), (-2, -290, 56, "#9AB568")): a += fill(oval(x + dx, y + dy, r, r * .92), c)
    a += sum((fill(oval(x + dx, y + dy, 8, 10, 20), "#5C4A6E") for dx, dy in ((-70, -290), (-20, -350), (34, -300), (66, -330), (10, -400), (-36, -260))), [])
    return a + prop(poly([(x - 62, y - 96), (x + 62, y - 96), (x + 48, y), (x - 48, y)], 10), POT, light=(-10, -4)) + prop(box(x - 72, y - 118, 144, 34, 10), POT, light=(-4, -9))

def barrel(x=-116, y=1706):
    """The house wine, and a flask of it."""
    oak, straw = tones("#B87443", "#935530", "#DDA06A", "#6E3C24"), tones("#E9BE73", "#C9944A", "#FFE3AE", "#9A6A30")
    staves = sum((line([(x + d, y - 196), (x + d * 1.22, y - 100), (x + d, y)], oak.dark, 4, .7) for d in (-44, -15, 15, 44)), [])
    hoops = sum((line([(x - 96, y - h), (x, y - h + 7), (x + 96, y - h)], "#7E8CA6", 13) for h in (166, 36)), [])
    a = shadow(x + 8, y + 2, 104, 15) + prop([(x - 70, y - 196, 8), (x + 70, y - 196, 8), (x + 90, y - 100), (x + 70, y, 12), (x, y + 6), (x - 70, y, 12), (x - 90, y - 100)], oak, staves, hoops, light=(-12, 0))
    a += prop(oval(x, y - 196, 70, 13), tones("#D39A62", "#B87443"), light=None, width=4)
    x, y = x - 12, y - 192
    a += fill(oval(x + 8, y, 44, 8), INK, .2) + prop([(x - 11, y - 148, 4), (x + 11, y - 148, 4), (x + 12, y - 100), (x + 38, y - 56), (x + 30, y - 10), (x - 30, y - 10), (x - 38, y - 56), (x - 12, y - 100)], tones("#7E9A42", "#5F7A30", "#C4D88A", "#4A6224"), shine([(x - 4, y - 136), (x - 4, y - 108)], 5, .6, dot=False), light=(-6, -3), width=4)
    a += prop([(x - 38, y - 58, 4), (x + 38, y - 58, 4), (x + 36, y - 18), (x + 24, y, 8), (x - 24, y, 8), (x - 36, y - 18)], straw, *[line([(x - 44, y - k), (x, y - k + 5), (x + 44, y - k)], straw.dark, 4) for k in (44, 28, 12)], light=(-7, -3), width=4)
    return a + prop(box(x - 9, y - 166, 18, 22, 5), oak, light=None, width=4)

# ---------------------------------------------------------------------------------------------------- all together
def main():
    s = Scene("Italy")
    s.put("landscape", inside(OPENING, landscape()), 0, slot="City")
    s.put("cloud-1", cloud(380, 700, 1.15), 1, dict(time=46, keys={"x": [[0, 140], [46, -400, "line"]]}))
    s.put("cloud-2", cloud(110, 590, .9), 1, dict(time=60, late=20, keys={"x": [[0, 400], [60, -130, "line"]]}))
    s.put("room", ceiling() + wall() + window() + sill() + tiles() + ground() + hearth(), 2, whole=True)
    s.put("flowers", flowerbox(), 4, slot="WallLeft")
    s.put("firelight", fill(oval(1072, 1240, 150, 150), FIRE, .7), 5, glow(.55, .9))
    s.put("flame-1", flame(1024, 1274, 32, 96, "#F57A2E") + flame(1026, 1274, 17, 56, "#FFB638"), 7, licks(.9, (1024, 1274)))
    s.put("flame-2", flame(1120, 1274, 34, 104, "#F57A2E") + flame(1118, 1274, 18, 60, "#FFB638"), 7, licks(1.1, (1120, 1274), late=.4))
    s.put("flame-3", flame(1072, 1276, 42, 148, "#FB9430") + flame(1072, 1276, 27, 96, "#FFC240") + flame(1072, 1276, 14, 50, "#FFE58A"), 8, licks(1.3, (1072, 1276), late=.2))
    for i, (x, t) in enumerate(((1048, 2.3), (1094, 3.1))): s.put(f"spark-{i + 1}", fill(oval(x, 1160, 4), "#FFD36B"), 9, rises(t, 130, i * 1.2, 14))
    s.put("plates", plates(), 4), s.put("olive-tree", olive_tree(), 10), s.put("barrel", barrel(), 10)
    s.put("shelf", shelf(), 10, slot="WallRight")
    s.put("rail", rail(), 11, slot="WallCenter")
    hung = [("garlic", 568, garlic(568), 2.2), ("pan-small", 664, pan(664, 44, IRON, 26), 2), ("ladle", 764, ladle(764), 3), ("pan", 860, pan(860, 55, COPPER, 40), 1.6), ("whisk", 968, whisk(968), 2.6), ("pan-big", 1074, pan(1074, 65, COPPER, 34), 1.3), ("chillies", 1204, chillies(1204), 2.4)]
    for i, (name, x, art, degrees) in enumerate(hung): s.put(name, art + hook(x), 12, sway(degrees, 3.2 + i * .37 % 1.1, (x + 3, 401), i * .45), slot="WallCenter")
    s.put("sunlight", flat([(90, 1024), (450, 1024), (820, 1640), (330, 1640)], SUN, .34), 3, glow(.6, 9))
    s.put("table", counter(), 110, slot="Table")
    s.put("bottle", bottle(), 120)
    s.put("cloth", cloth(), 121)
    s.put("bowl", bowl(), 122)
    for i, x in enumerate((150, 204, 258)): s.put(f"steam-{i + 1}", steam(x + 46, 1310, .95, .8, 1), 119, rises(3.6, 90, i * 1.2, 10), slot="Platter")
    s.put("spaghetti", spaghetti(208, 1432), 123, slot="Platter")
    s.put("board", chopping_board(), 130)
    s.put("rug", middle(rug()), 140, slot="FloorCenter")
    put_slices(s, "Italy")
    s.write(**PLACES)

if __name__ == "__main__": main()
