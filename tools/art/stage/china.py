"""Draws the restaurant in China: python3 tools/art/stage/china.py"""
from scene import *
from food import put_slices

JACKET = tones("#D33F35", "#A92735", "#F2897A", "#8C1F2C")
TEAL = tones("#3FA37C", "#2A7F66", "#8FD3B4", "#1F6653")
DOUGH = tones("#FFF3DA", "#F2D2A4", "#FFFFFF", "#D9A468")
BAMBOO = tones("#EDBE77", "#CF9450", "#FFE3AE", "#A96B34")
DESK = tones("#F0BE80", "#D99A5C", "#FFDBA8", "#C07F45")
ROSE = tones("#A8503F", "#8A3B36", "#D08A74", "#6E2B2C")
PORCELAIN, BLUE_GLAZE = tones("#F4F3EA", "#D6DCE0", "#FFFFFF", "#7E9AB4"), "#4E7FB5"

GRAIN = [brush(p, "#D99A5C", 8, both=True) for p in ("60,1440 140,1436 230,1442", "380,1376 470,1372 560,1377", "900,1382 960,1377 1020,1382", "890,1452 930,1448 980,1452", "330,1468 360,1464 396,1468")]
GRAIN += [fill(poly([(50, 1350), (1230, 1350), (1232, 1372), (46, 1372)], 0), INK, .10)]

# ---------------------------------------------------------------------------------------------------- outside
CX, CY, MOON = 262, 730, 196

def river():
    a = rect(50, 520, 420, 420, "#F0806A>#FFDDA0") + fill(oval(300, 720, 62), "#FFF0C2", .5) + fill(oval(300, 720, 46), "#FFF3CF")
    hill = lambda x, w, h, c, y=850: fill([(x - w, y, 0), (x - w * .78, y - h * .45), (x - w * .42, y - h * .92), (x, y - h), (x + w * .46, y - h * .86), (x + w * .74, y - h * .4), (x + w, y, 0)], c)
    a += hill(120, 60, 190, "#EFA08A") + hill(200, 50, 120, "#EFA08A") + hill(372, 66, 200, "#E08A82") + hill(436, 56, 130, "#D0787C") + hill(84, 62, 110, "#D0787C") + hill(160, 44, 62, "#C06A78")
    a += rect(40, 846, 440, 100, "#F7B184") + fill(oval(300, 862, 60, 7), "#FFF0C2", .8) + fill(oval(290, 884, 40, 6), "#FFF0C2", .7) + fill(oval(300, 904, 26, 5), "#FFF0C2", .6)
    a += fill("330,852! L332,800! L420,800! L422,852!", "#7A3F50") + fill(box(346, 812, 20, 26, 5), "#FFD877") + fill(box(384, 812, 20, 26, 5), "#FFD877")
    return a + fill("308,806!4 340,788 376,756!4 412,788 446,806!4 410,804 340,804", "#5B3350") + rect(320, 848, 140, 14, "#5B3350")

def boat():
    return fill("140,880! 176,892 206,892 244,878! 228,904!8 158,904!8", "#6B3A4A") + fill("168,890! 172,868 192,860 212,868 216,890!", "#9C5560") + fill(oval(232, 868, 7, 8), "#FFE08A")

def branch():
    a = line("60,600 130,610 190,580 232,590", "#6B3A4A", 9) + line("130,610 150,640 176,646", "#6B3A4A", 6)
    for x, y in ((128, 596), (176, 574), (226, 584), (176, 650), (146, 634), (92, 612)):
        a += sum((fill(oval(px, py, 9), "#FFD3D8") for px, py in ring(x, y, 9, 5)), []) + fill(oval(x, y, 4), "#E8637A")
    return a

def petal(x, y): return fill([(x - 9, y, 3), (x, y - 6), (x + 9, y, 3), (x, y + 6)], "#FFC3CC")

# ---------------------------------------------------------------------------------------------------- the room
def room():
    sheet = poly([(LEFT, 376), (RIGHT, 376), (RIGHT, 1100), (LEFT, 1100)], 0) + oval(CX, CY, MOON)
    a = fill(sheet, "#FFEBC8>#FBCF9F") + inside(sheet, across(372, 30, "#7A3A20", .13) + fill(oval(CX + 12, CY + 16, 240), INK, .10))
    a += rect(LEFT, TOP, RIGHT - LEFT, 562, "#B5654A>#93483C")                              # rafters
    for i in range(-7, 8):
        b, t = 640 + i * 190, 640 + i * 440
        a += flat([(b - 26, 310), (b + 26, 310), (t + 58, TOP), (t - 58, TOP)], "#9A4C3E") + line([(b - 26, 310), (t - 58, TOP)], "#CB8060", 5, .8)
    a += rect(LEFT, 296, RIGHT - LEFT, 80, "#D5453A>#B5322F") + across(296, 8, "#F3B73E") + across(366, 10, "#F3B73E") + across(304, 7, "#F08A72", .8)
    for x in range(-128, RIGHT, 256):
        a += line([(x - 70, 338), (x - 40, 338.1)], "#F3B73E", 5, .8) + line([(x + 40, 338), (x + 70, 338.1)], "#F3B73E", 5, .8) + fill(oval(x, 338, 13), "#F3B73E", .9) + fill(oval(x, 338, 6), "#C8322B")
    scales = across(1100, 530, "#9AD0B6")                                                   # lower wall: jade scales
    for r in range(9, -1, -1):
        for i in range(-3, 14): scales += [Ink(oval(i * 116 + 58 * (r % 2) + 58, 1110 + r * 56, 58, 58), ("#9AD0B6", "#8CC6AB")[(i * 2 + r) % 3 == 0], "#78B799", 4)]
    a += inside(poly([(LEFT, 1100), (RIGHT, 1100), (RIGHT, 1630), (LEFT, 1630)], 0), scales)
    a += across(1066, 50, "#C05A45") + across(1066, 9, "#E58B68") + across(1116, 12, INK, .12)
    return a + frame() + across(1600, 30, "#A8503F") + across(1600, 6, "#D08A74") + ground()

def frame():
    rim = oval(CX, CY, 236) + oval(CX, CY, MOON)
    a = inside(rim, fill(oval(CX, CY, 240), JACKET) + fill(oval(CX, CY, 240) + oval(CX - 9, CY - 9, 236), JACKET.shade))
    return a + line(oval(CX, CY, 236), JACKET.dark, 5) + line(oval(CX, CY, 218), "#F3B73E", 6) + line(oval(CX, CY, MOON), "#8C1F2C", 6) + ledge()

def ledge():
    """Across the foot of the round window, for what stands in it: its top is at 938."""
    a = flat([(78, 960), (446, 960), (420, 984), (104, 984)], INK, .13)
    a += [i for x, t in ((122, 1), (402, -1)) for i in prop([(x - 22 * t, 958, 0), (x + 20 * t, 958, 0), (x + 16 * t, 974), (x, 982), (x - 4 * t, 998, 5), (x - 18 * t, 990)], JACKET, light=None)]
    a += prop([(84, 916, 5), (440, 916, 5), (456, 944, 3), (68, 944, 3)], tones("#E88A5E", "#C9663F", "#F6B48C", "#8C1F2C"), light=None)
    return a + prop(box(60, 938, 404, 27, 9), JACKET, line([(78, 952), (262, 953), (446, 952)], "#F3B73E", 6), light=(-3, -7))

def ground():
    vy, a = 900, across(1628, BOTTOM - 1628, "#D48F5E>#EDB37E")
    at = lambda i, y: (640 + i * 190 * (y - vy) / (H - vy), y)
    ends = lambda i: sorted(1660 + ((i * 5 + j * 7) % 14) * 62 for j in range(2))
    for i in range(-11, 12):                                                                # planks, some of them lighter
        cuts = [1628, *ends(i), BOTTOM]
        for k in range(3):
            if (i * 3 + k * 5) % 7 < 2: a += flat([at(i, cuts[k]), at(i + 1, cuts[k]), at(i + 1, cuts[k + 1]), at(i, cuts[k + 1])], "#F3C08C", .5)
    for i in range(-11, 12):
        a += line([at(i, 1628), at(i, BOTTOM)], "#BC7547", 5, .8)
        for y in ends(i): a += line([at(i, y), (at(i + 1, y)[0], y + .1)], "#BC7547", 5, .8)
    return a + across(1628, 34, DIM, .28) + fill(oval(640, 1772, 668, 38), INK, .2)

# ---------------------------------------------------------------------------------------------------- lanterns, shelf, stove
def lantern(x, y, s=1):
    a = line([(x, 376), (x + .1, y - 60 * s)], "#8A3B36", 6) + line([(x, y + 66 * s), (x + .1, y + 108 * s)], "#F3B73E", 6) + prop([(x - 8 * s, y + 90 * s, 4), (x + 8 * s, y + 90 * s, 4), (x + 13 * s, y + 134 * s, 3), (x - 13 * s, y + 134 * s, 3)], AMBER, width=4, light=None)
    a += prop(oval(x, y, 84 * s, 64 * s), tones("#E4493A", "#C0302F", "#FF9A82", "#96222B"), fill(oval(x, y + 6, 44 * s, 54 * s), "#FF8A4C", .75), fill(oval(x, y + 8, 18 * s, 50 * s), "#FFC765", .8),
              line([(x - 36 * s, y - 66 * s), (x - 50 * s, y), (x - 36 * s, y + 66 * s)], "#B32C2E", 4, .7), line([(x + 36 * s, y - 66 * s), (x + 50 * s, y), (x + 36 * s, y + 66 * s)], "#B32C2E", 4, .7),
              shine([(x - 64 * s, y - 8 * s), (x - 56 * s, y - 28 * s)], 7 * s, .6, dot=False), light=(-8, -6))
    return a + prop(box(x - 38 * s, y - 72 * s, 76 * s, 18 * s, 7), AMBER, width=4, light=None) + prop(box(x - 38 * s, y + 56 * s, 76 * s, 18 * s, 7), AMBER, width=4, light=None)

def shelf():
    a = fill(box(876, 818, 386, 30, 8), INK, .10) + prop(box(908, 814, 20, 44, 8), ROSE, light=None) + prop(box(1202, 814, 20, 44, 8), ROSE, light=None) + prop(box(868, 792, 394, 30, 12), ROSE, light=(-2, -9))
    a += prop("924,790!8 896,750 900,706 924,690! 960,690! 984,706 988,750 960,790!8", PORCELAIN, fill("890,770! 942,782 994,770! L994,800! L890,800!", BLUE_GLAZE, .85), sum((fill(oval(px, py, 8), BLUE_GLAZE) for px, py in ring(942, 738, 14, 5)), []), fill(oval(942, 738, 5), "#FFFFFF"), shine("910,718 906,738", 6, .9, dot=False), light=(-7, -5))
    a += prop("920,692!6 926,672 942,664 958,672 964,692!6", PORCELAIN, light=None) + prop(oval(942, 660, 7), PORCELAIN, width=4, light=None)
    a += line("1044,742 1016,736 1012,766 1042,778", TEAL.dark, 9) + prop("1100,766! 1126,752 1134,726!4 1146,732!4 1138,766 1104,786!", TEAL, light=None)
    a += prop("1040,772 1040,738 1074,720 1108,738 1110,772 1090,790!6 1058,790!6", TEAL, shine("1052,744 1050,762", 6, .6, dot=False), light=(-6, -5)) + prop(box(1056, 716, 38, 12, 6), TEAL, width=4, light=None) + prop(oval(1075, 710, 8), AMBER, width=4, light=None)
    for x, y in ((1184, 684), (1200, 662), (1214, 694)): a += line([(x, 760), (x + .1, y)], "#5FA85A", 11) + line([(x - 4, 722), (x + 4, 722.1)], "#3F7F45", 4) + fill([(x, y + 8), (x + 16, y - 16), (x + 36, y - 20), (x + 22, y + 2)], "#7CC468") + fill([(x, y + 8), (x - 12, y - 14), (x - 30, y - 16), (x - 20, y + 2)], "#5FA85A")
    return a + prop("1166,748!6 1234,748!6 1224,790!8 1176,790!8", PORCELAIN, line("1160,768 1240,768", BLUE_GLAZE, 7), light=(-6, -4))

def stove():
    a = fill(poly([(992, 1110), (RIGHT, 1110), (RIGHT, 1640), (992, 1640)], 0), INK, .10)
    bricks = sum((fill(box(978 + i * 88 + 44 * (r % 2), 1134 + r * 48, 76, 36, 8), "#E39C74", .8) for r in range(10) for i in range(7)), [])
    a += prop(poly([(1008, 1100), (RIGHT + 20, 1100), (RIGHT + 20, 1640), (1008, 1640)], 14), tones("#D98A62", "#B96A4C", "#F3B48C", "#9C5238"), bricks, light=(-2, -8))
    a += prop("1036,1420! 1036,1230 1080,1164 1140,1148 1200,1164 1244,1230 1244,1420!", tones("#6E2B2C"), fill(oval(1140, 1330, 130, 150), "#A63A2A"), light=None, width=9)
    return inside(poly([(984, 1068), (RIGHT, 1068), (RIGHT, 1646), (984, 1646)], 0), a + prop(box(992, 1076, RIGHT - 970, 34, 12), ROSE, light=(-2, -10)))

def wok():
    a = line("1206,1010 1232,950 1246,916", "#B98A5C", 14)
    a += prop("1020,1014!8 1268,1014!8 1246,1056 1196,1082!8 1092,1082!8 1042,1056", tones("#6C7890", "#4E5872", "#A9B5C9", "#39405A"), shine("1044,1030 1056,1048", 7, .5, dot=False), light=(-8, -8))
    return a + prop(oval(1144, 1014, 126, 17), tones("#8A97AE", "#6C7890", "#FFFFFF", "#39405A"), fill(oval(1144, 1018, 110, 12), "#F3C27A"), light=None)

# ---------------------------------------------------------------------------------------------------- the counter
def stock(whole=False):
    """Bowls and flour. The steamer beside them is a moment of its own, which a decorated table doesn't have."""
    a = []
    if whole:
        a += fill(box(410, 1640, 126, 40, 8), "#3B1A12") + fill(oval(474, 1680, 50, 38), DOUGH)
        for x in (456, 492): a += fill(oval(x, 1659, 7, 9), "#3B1A12") + fill(oval(x - 2, 1655, 3), "#FFFFFF")
        a += prop("404,1730!6 406,1672!6 540,1672!6 542,1730!6", BAMBOO, line("400,1704 546,1704", BAMBOO.dark, 5), light=(-8, 0), width=4) + prop(box(404, 1670, 138, 14, 6), BAMBOO, light=None, width=4)
        a += move(prop("400,1648!6 420,1630 474,1620 528,1630 548,1648!6", BAMBOO, light=(-3, -5), width=4) + prop(oval(474, 1617, 12, 8), BAMBOO, light=None, width=4), 0, -6, turn=-7)
    a += prop("600,1730!14 592,1680 606,1640 616,1624!6 690,1624!6 700,1640 714,1680 706,1730!14", tones("#EBD9BA", "#CDB48E"), line("612,1646 694,1646", "#A8503F", 5), line("653,1712 653,1676 / 653,1690 640,1680 / 653,1690 666,1680 / 653,1704 640,1694 / 653,1704 666,1694", "#C98A3E", 5), light=(-8, -3), width=4)
    for i in range(4): a += prop([(764, 1712 - i * 20, 4), (872, 1712 - i * 20, 4), (850, 1732 - i * 20, 6), (786, 1732 - i * 20, 6)], ("#E6EAEA", "#8FB7D8")[i % 2], light=None, width=4)
    return a

def counter():
    a = table(DESK, tones("#D08A50"), ROSE, grain=GRAIN, front=[doors("#4BAA85", "#5A2428", stock())])
    for x in (226, 1056): a += part(oval(x, 1659, 36), AMBER, line(oval(x, 1659, 22), AMBER.dark, 5), shine([(x - 22, 1654), (x - 16, 1642)], 6, .7, dot=False), light=(-4, -5), width=7) + part(box(x - 8, 1656, 16, 34, 8), AMBER, light=None, width=6)
    return a

def bao(x, y, s=1):
    q = lambda *p: [(x + a * s, y + b * s, *r) for a, b, *r in p]
    return part(q((-56, 14), (-46, -26), (-14, -46), (0, -58, 6), (14, -46), (46, -26), (56, 14), (30, 34), (-30, 34)), DOUGH,
                brush(q((0, -48), (-22, -30), (-28, -6)), DOUGH.dark, 7), brush(q((0, -48), (2, -26), (0, -8)), DOUGH.dark, 7), brush(q((0, -48), (24, -30), (30, -8)), DOUGH.dark, 7), light=(-8, -9), width=8)

def steamer(x, y):
    a = shadow(x + 6, y + 48, 172, 20) + part(oval(x, y - 66, 156, 42), BAMBOO, fill(oval(x, y - 60, 134, 34), "#A96B34"), light=None)
    a += bao(x - 2, y - 108, .98) + bao(x - 74, y - 80, 1) + bao(x + 74, y - 80, 1)
    return a + part([(x - 156, y - 66, 6), (x - 96, y - 36), (x, y - 25), (x + 96, y - 36), (x + 156, y - 66, 6), (x + 154, y + 30, 14), (x, y + 56), (x - 154, y + 30, 14)], BAMBOO,
              sum((line([(x + d, y - 60), (x + d, y + 60)], BAMBOO.dark, 4, .55) for d in (-112, -58, 0, 58, 112)), []),
              line([(x - 160, y - 48), (x - 96, y - 18), (x, y - 7), (x + 96, y - 18), (x + 160, y - 48)], BAMBOO.light, 14), line([(x - 160, y - 36), (x - 96, y - 6), (x, y + 5), (x + 96, y - 6), (x + 160, y - 36)], BAMBOO.dark, 6), light=(-12, -2))

def noodles(x, y):
    a = shadow(x, y + 72, 110, 14) + part(tube([(x + 20, y - 20), (x + 118, y - 176)], 8, 6), ROSE, light=None, width=7) + part(tube([(x + 50, y - 20), (x + 146, y - 158)], 8, 6), ROSE, light=None, width=7)
    a += part(oval(x, y - 30, 138, 34), tones("#F3C27A", "#DB9446"), light=(-2, -6))
    a += sum((line([(x - 104 + 8 * k, y - 26 + 3 * k), (x - 60, y - 52 + 7 * k), (x + 6, y - 40 + 5 * k), (x + 50, y - 24)], c, w) for k in range(4) for c, w in ((DOUGH.dark, 13), (DOUGH.base, 9))), [])
    a += part([(x + 20, y - 28), (x + 22, y - 66), (x + 48, y - 86), (x + 76, y - 66), (x + 76, y - 30)], CLOTH, fill(oval(x + 50, y - 48, 16, 18), "#FFB52E"), light=(-5, -5), width=8)
    for d, t in ((-84, -16), (-44, 10)):
        leaf = part([(x + d - 16, y - 20), (x + d - 34, y - 70), (x + d - 14, y - 102), (x + d + 16, y - 102), (x + d + 34, y - 68), (x + d + 16, y - 20)], tones("#4FA648", "#34803A", "#B7EE8F", "#23602C"), brush([(x + d, y - 14), (x + d, y - 50), (x + d + 1, y - 90)], "#E9F5D2", 24), light=(-6, -6), width=8)
        a += move(leaf, turn=t)
    return a + part([(x - 142, y - 34, 8), (x - 70, y - 8), (x, y - 2), (x + 70, y - 8), (x + 142, y - 34, 8), (x + 112, y + 38), (x + 58, y + 70, 10), (x, y + 74), (x - 58, y + 70, 10), (x - 112, y + 38)], tones("#F7F4EC", "#D3DCE6", "#FFFFFF", "#7E9AB4"),
              line([(x - 150, y - 8), (x - 70, y + 18), (x, y + 24), (x + 70, y + 18), (x + 150, y - 8)], BLUE_GLAZE, 10), sum((line(oval(x + d, y + 46 - abs(d) / 12, 9), BLUE_GLAZE, 5) for d in (-60, -20, 20, 60)), []), shine([(x - 122, y - 4), (x - 112, y + 22)], 8, .9, dot=False), light=(-12, -8))

def chopping_board():
    """A round slice of a trunk."""
    a = fill(oval(652, 1476, 246, 18), INK, .2) + part("412,1424!10 424,1462 520,1484 640,1489 760,1484 856,1462 868,1424!10 640,1440", tones("#9C5A3A", "#7E4430"), light=None)
    return a + part(oval(640, 1426, 230, 46), tones("#E8B87C", "#D39A5C", "#FFE3B4", "#B97C46"), line(oval(634, 1424, 176, 33), "#D39A5C", 4), line(oval(630, 1422, 112, 20), "#D39A5C", 4), light=None) + line("460,1404 540,1392 640,1389", "#FFE3B4", 7, .9)

def rug(x=800, y=1935, rx=350, ry=86):
    a = fill(oval(x + 6, y + 16, rx + 10, ry + 6), INK, .18) + fill(oval(x, y + 7, rx, ry), TEAL.shade)
    for k, c in ((1, "#3FA37C"), (.95, "#F3B73E"), (.9, "#3FA37C"), (.7, "#FFF0CF"), (.66, "#C8322B"), (.42, "#E4604E"), (.38, "#C8322B")): a += fill(oval(x, y, rx * k, ry * k), c)
    return a + sum((fill(oval(x + px * 281, y + py * 69, 9, 5), "#FFE3A0") for px, py in ring(0, 0, 1, 26)), [])

# ---------------------------------------------------------------------------------------------------- beside the view
def scroll(x=-112, y=470):
    """For wide windows: a painted scroll on the wall, a vase on the stove."""
    a = line([(x - 50, y + 4), (x, y - 44), (x + 50, y + 4)], "#8A3B36", 4) + fill(box(x - 62, y + 12, 140, 440, 4), INK, .12)
    a += rect(x - 70, y, 140, 440, "#D9A468") + rect(x - 56, y + 40, 112, 356, "#FFF6E3")
    a += line([(x - 20, y + 380), (x - 12, y + 250), (x - 18, y + 120)], "#5A8A6A", 11) + line([(x + 18, y + 384), (x + 14, y + 270), (x + 24, y + 190)], "#8DB89A", 8) + line([(x - 24, y + 300), (x - 4, y + 300.1)], "#FFF6E3", 4) + line([(x - 22, y + 210), (x - 6, y + 210.1)], "#FFF6E3", 4)
    for dx, dy, t in ((-16, 130, -40), (-16, 150, 40), (-14, 230, 50), (24, 200, 30), (22, 220, -50)): a += move(fill([(x + dx, y + dy, 0), (x + dx - 8, y + dy - 24), (x + dx, y + dy - 50, 0), (x + dx + 8, y + dy - 24)], "#4E7A5C"), turn=t, about=f"{x + dx},{y + dy}")
    a += fill(oval(x + 26, y + 84, 17), "#D8473A")
    return a + prop(box(x - 82, y - 12, 164, 20, 9), ROSE, light=(-2, -6)) + prop(box(x - 82, y + 432, 164, 20, 9), ROSE, light=(-2, -6))

def vase(x=1392, y=1078):
    a = sum((line([(x, y - 180), (x + dx * .5, y - 250), (x + dx, y - 310 - abs(dx) % 17)], "#6B3A4A", 6) for dx in (-46, 6, 52)), [])
    for px, py in ((x - 46, y - 322), (x - 26, y - 268), (x + 6, y - 318), (x + 52, y - 318), (x + 30, y - 266), (x - 8, y - 286)): a += sum((fill(oval(a1, b1, 10), "#FFC3CC") for a1, b1 in ring(px, py, 10, 5)), []) + fill(oval(px, py, 5), "#E8637A")
    q = [(x - 30, y - 196, 6), (x + 30, y - 196, 6), (x + 24, y - 160), (x + 62, y - 100), (x + 50, y - 34), (x + 34, y, 8), (x - 34, y, 8), (x - 50, y - 34), (x - 62, y - 100), (x - 24, y - 160)]
    return a + prop(q, PORCELAIN, line([(x - 70, y - 34), (x, y - 28), (x + 70, y - 34)], BLUE_GLAZE, 9), sum((fill(oval(px, py, 11), BLUE_GLAZE) for px, py in ring(x, y - 94, 20, 5)), []), light=(-8, -6))

def jars(x=-112, y=1712):
    """Rice wine under red cloth, on the floor."""
    clay = tones("#A9633F", "#84482E", "#D39468", "#5F2F20")
    def jar(x, y, s):
        q = lambda *p: [(x + a * s, y + b * s, *r) for a, b, *r in p]
        a = prop(q((-46, 0, 12), (-78, -58), (-74, -122), (-40, -160, 6), (40, -160, 6), (74, -122), (78, -58), (46, 0, 12)), clay, shine(q((-54, -70), (-52, -104), (-40, -124)), 9 * s, .45, dot=False), light=(-10 * s, -4))
        a += prop(poly(q((-27, -74), (0, -101), (27, -74), (0, -47)), 4), LACQUER, line(oval(x, y - 74 * s, 8 * s), AMBER.base, 5 * s), light=None, width=4)
        a += prop(q((-50, -148, 6), (-44, -176), (0, -196), (44, -176), (50, -148, 6), (34, -138), (18, -150), (0, -138), (-18, -150), (-34, -138)), LACQUER, light=(-5, -6))
        return a + line(q((-42, -166), (0, -160), (42, -166)), AMBER.base, 7 * s)
    return shadow(x + 2, y + 6, 104, 15) + jar(x - 17, y - 14, 1) + jar(x + 48, y + 8, .66)

# ---------------------------------------------------------------------------------------------------- all together
def main():
    s = Scene("China")
    s.put("landscape", inside(oval(CX, CY, MOON + 4), river()), 0, slot="City")
    s.put("boat", boat(), 1, dict(time=30, pivot=(192, 892), keys={"x": [[0, -130], [14, 90, "smooth"], [15, 90], [29, -130], [30, -130]], "turn": [[0, -3], [3, 3], [6, -3], [9, 3], [12, -3], [15, 3], [18, -3], [21, 3], [24, -3], [27, 3], [30, -3]]}), slot="City")
    s.put("branch", branch(), 1, dict(time=6, pivot=(70, 604), keys={"turn": [[0, -1], [3, 1.4], [6, -1]]}), slot="City")
    for i, (x, t) in enumerate(((176, 7), (130, 9.5))): s.put(f"petal-{i + 1}", petal(x, 640), 1, dict(time=t, late=i * 3, keys={"y": [[0, 0], [t, 215, "line"]], "x": [[0, 0], [t * .3, 40], [t * .55, 12], [t, 84]], "turn": [[0, 0], [t * .3, 50], [t * .55, -40], [t, 60]], "alpha": [[0, 0], [t * .08, 1], [t * .9, 1], [t, 0]]}), slot="City")
    s.put("room", room(), 2, whole=True)
    s.put("stove", stove(), 4)
    s.put("firelight", fill(oval(1140, 1310, 118, 118), FIRE, .6), 5, glow(.5, .9))
    for i, (x, y, w, h, a, b) in enumerate(((1092, 1360, 34, 112, 18, 62), (1190, 1360, 34, 118, 18, 64), (1140, 1362, 52, 160, 32, 104))):
        s.put(f"flame-{i + 1}", flame(x, y, w, h, "#F5812E") + flame(x, y, a, b, "#FFC93C"), 6 + i // 2, licks(.9 + .2 * i, (x, y), late=.3 * i))
    for i, x in enumerate((1100, 1150, 1190)): s.put(f"steam-{i + 1}", steam(x, 1000, 1, .85, 1), 9, rises(3.3, 80, i * 1.1, 10))
    s.put("scroll", scroll(), 4), s.put("vase", vase(), 10), s.put("jars", jars(), 10)
    s.put("shelf", shelf(), 10, slot="WallRight")
    for i, (x, y, k) in enumerate(((640, 470, .72), (880, 490, 1), (1110, 466, .85))):
        s.put(f"lantern-glow-{i + 1}", fill(oval(x, y, 190 * k), GLOW, .75), 11, glow(.62, 3.1 + i * .7, i), slot="WallCenter")
        s.put(f"lantern-{i + 1}", lantern(x, y, k), 12, sway(2.4 - i * .3, 3.8 + i * .5, (x, 376), i * .6), slot="WallCenter")
    s.put("table", counter(), 110, slot="Table")
    s.put("steamer", steamer(204, 1412), 120, slot="Platter")
    for i, x in enumerate((140, 204, 262)): s.put(f"steam-{i + 4}", steam(x + 46, 1280, 1.05, .85, 1), 119, rises(3.6, 90, i * 2.4, 10), slot="Platter")
    s.put("noodles", noodles(1096, 1396), 122)
    s.put("steam-7", steam(1120, 1290, .85, .75, 1), 123, rises(3.4, 80, .5, 10))
    s.put("board", chopping_board(), 130)
    s.put("rug", middle(rug()), 140, slot="FloorCenter")
    put_slices(s, "China")
    s.write(**PLACES)

if __name__ == "__main__": main()
