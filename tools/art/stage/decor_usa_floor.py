"""Decorations of the restaurant in the USA: its tables, and what stands and lies on the floor."""
import random
from decor import *
from decor_usa import AQUA, CHROMY, DUSK, ORANGEY, PINKY, WHITE_
from usa import stock

OPEN = fill(box(376, 1574, 528, 168, 20), INK, .6) + fill(poly([(376, 1574), (904, 1574), (904, 1606), (376, 1606)], 14), INK, .35)

# ---------------------------------------------------------------------------------------------------- tables
def chrome():
    ribs = [i for k in range(46) for i in rect(76 + k * 25, 1552, 11, 216, CHROMY.shade, .8) + rect(90 + k * 25, 1552, 5, 216, "#FFFFFF", .8)]
    mirror = [flat([(300, 1350), (460, 1350), (360, 1500), (180, 1500)], "#FFFFFF", .6), flat([(500, 1350), (540, 1350), (440, 1500), (390, 1500)], "#FFFFFF", .5), fill(oval(900, 1440, 160, 26), "#F3A9A0", .4), fill(oval(1120, 1410, 70, 20), "#F7D07A", .4)]
    return table(CHROMY, RED, CHROMY, grain=mirror, edge=[rect(0, 1498, 1280, 9, "#FFFFFF", .9), rect(0, 1518, 1280, 7, "#FFFFFF", .9)], front=[ribs, fill(box(376, 1574, 528, 168, 20), "#8796A8"), OPEN, stock(whole=True)])

def pickup():
    body = tones("#D9442F", "#A93024", "#FF8F78", "#731C18")
    grill = [i for k in range(9) for i in prop(box(470, 1582 + k * 17, 340, 10, 5), CHROMY, light=None, width=4)]
    lamps = [i for x in (250, 1030) for i in fill(oval(x, 1656, 130, 100), GLOW, .9) + prop(oval(x, 1656, 66), CHROMY, light=(-5, -6), width=7) + prop(oval(x, 1656, 48), tones("#FFF6D0", "#FFE08A", "#FFFFFF", "#C9962E"), gleam([(x - 24, 1650), (x - 12, 1628)], 10, .9), light=(-4, -5))]
    bumper = prop(box(60, 1742, 1160, 36, 17), CHROMY, gleam("90,1756 360,1754", 8), light=(-4, -7), width=7)
    plate = prop(box(560, 1736, 160, 46, 7), WHITE_, line(letters("PIE 4U", 584, 1748, 22), "#3B4A7C", 6), light=None)
    hood = [brush([(300, 1480), (340, 1420), (420, 1366)], body.dark, 8), brush([(980, 1480), (940, 1420), (860, 1366)], body.dark, 8), gleam("80,1420 120,1388 210,1380", 13, .6)]
    return table(body, body, body, grain=hood, edge=[line([(40, 1516), (1240, 1516)], body.dark, 6)], front=[fill(box(440, 1564, 400, 178, 20), DUSK.dark), grill, lamps]) + bumper + plate

def picnic_table():
    boards = [line([(40, y), (1240, y - 2)], OAK.dark, 7) for y in (1392, 1424, 1456)]
    heart = lambda x, y, s: shape([(x, y + 22 * s, 2), (x - 26 * s, y - 2 * s), (x - 22 * s, y - 18 * s), (x - 8 * s, y - 18 * s), (x, y - 8 * s, 2), (x + 8 * s, y - 18 * s), (x + 22 * s, y - 18 * s), (x + 26 * s, y - 2 * s)])
    carved = [line(heart(230, 1430, 2.2), OAK.dark, 8), line(letters("BOB", 198, 1404, 17) + letters("PIE", 204, 1430, 17), OAK.dark, 6), line(heart(930, 1410, .9), OAK.dark, 6), line(heart(1080, 1450, .8), OAK.dark, 6), line(letters("AL", 986, 1438, 18), OAK.dark, 5)]
    legs = "240,1766 L470,1550 / 470,1766 L240,1550 / 810,1766 L1040,1550 / 1040,1766 L810,1550"
    return under_table() + line("170,1690 L1110,1690", OAK.dark, 36) + line("170,1690 L1110,1690", OAK.base, 24) + line(legs, OAK.dark, 46) + line(legs, OAK.base, 33) + part(poly([(18, 1470), (1264, 1470), (1264, 1540), (18, 1540)], 8), OAK, line([(430, 1470), (430, 1540)], OAK.dark, 7), line([(850, 1470), (850, 1540)], OAK.dark, 7), light=(-4, -12)) + part("62,1362!8 640,1358 1220,1362!8 1264,1486!8 640,1496 16,1486!8", OAK, *boards, *carved, light=None)

def bowling():
    lane = tones("#F0C078", "#D99A4E", "#FFE3B0", "#A66E2E")
    lines_ = [line([(40, y), (1240, y)], lane.shade, 5) for y in (1386, 1406, 1426, 1446, 1466)] + [flat([(x, 1426), (x + 60, 1410), (x + 60, 1442)], "#8A4A2E") for x in (300, 380, 460)] + [fill(oval(x, y, 7, 5), "#8A4A2E") for x in (580, 600) for y in (1400, 1426, 1452)]
    pin = lambda x, c: stands([(x - 13, 1310), (x, 1296), (x + 13, 1310), (x + 10, 1340), (x + 24, 1392), (x + 16, 1430, 5), (x - 16, 1430, 5), (x - 24, 1392), (x - 10, 1340)], WHITE_, line([(x - 16, 1336), (x + 16, 1336)], c, 7), light=(-5, -5))
    balls = [i for x, c in ((170, COBALT), (266, ORANGEY), (1010, PINKY), (1106, AQUA)) for i in prop(oval(x, 1682, 44), c, *[fill(oval(x + a, 1672 + b, 5), c.dark) for a, b in ((-10, -4), (4, -8), (0, 8))], gleam([(x - 28, 1676), (x - 20, 1656)], 8, .6), light=(-7, -8), width=6)]
    return table(lane, RED, DUSK, grain=lines_, edge=[rect(0, 1500, 1280, 10, CREAM.base)], front=[fill(box(100, 1590, 236, 146, 16), INK, .45), fill(box(942, 1590, 236, 146, 16), INK, .45), balls, OPEN, stock(whole=True)]) + pin(980, "#D9442F") + pin(1040, "#3B4A7C")

def log():
    wood, bark = tones("#F0CE98", "#D9A866", "#FFEBC8", "#A67438"), tones("#8A5A3C", "#643E28", "#B98460", "#442818")
    rings_ = [line(oval(640, 1424, rx, ry), wood.dark, 5, .7) for rx, ry in ((540, 52), (430, 42), (320, 31), (210, 21), (100, 10))] + [line(oval(x, y, 34, 11), "#B9763A", 6, .7) for x, y in ((240, 1404), (300, 1460), (960, 1394), (1080, 1446), (860, 1464))]
    rough = [brush([(x, 1560 + (x * 7) % 40), (x + 34, 1640), (x + 10, 1740)], bark.dark, 12, both=True) for x in range(100, 1200, 62)] + [fill(oval(x, y, 26, 17), wood.base) + line(oval(x, y, 14, 8), wood.dark, 4) for x, y in ((250, 1650), (1060, 1690))]
    moss = [fill(oval(x, y, rx, 13), LEAFY.base) for x, y, rx in ((130, 1566, 50), (1140, 1572, 60), (700, 1760, 70))]
    return part([(70, 1520, 20), (1210, 1520, 20), (1226, 1640), (1190, 1766, 30), (90, 1766, 30), (54, 1640)], bark, *rough, *moss, light=(-12, -10)) + part(poly([(18, 1470), (1264, 1470), (1250, 1548), (32, 1548)], 24), bark, [i for x in range(60, 1240, 70) for i in line([(x, 1500), (x + 26, 1520)], bark.dark, 7)], light=(-4, -10)) + part("62,1362!24 640,1358 1220,1362!24 1264,1486!16 640,1496 16,1486!16", wood, *rings_, light=None)

def jukebox():
    tubes = [i for k, c in enumerate(("#FF6FA5", "#FFD04A", "#58E0E8", "#7CF0A0")) for s in (-1, 1) for i in line([(640 + s * (570 - k * 30), 1760), (640 + s * (570 - k * 30), 1584 + k * 12)], c, 24, .35) + line([(640 + s * (570 - k * 30), 1760), (640 + s * (570 - k * 30), 1584 + k * 12)], c, 14) + line([(640 + s * (570 - k * 30), 1756), (640 + s * (570 - k * 30), 1590 + k * 12)], "#FFFFFF", 4, .8)]
    keys = [i for r in range(2) for k in range(13) for i in prop(box(262 + k * 59, 1590 + r * 60, 46, 44, 8), CREAM, line(letters("ABCDEFGHIJKLM"[k], 276 + k * 59, 1603 + r * 60, 16), INK, 5) if not r else line(letters(str(k % 10), 278 + k * 59, 1603 + r * 60, 16), RED.base, 5), light=(-3, -5), width=5)]
    return table(WINE, CHROMY, tones("#5C2A4E", "#3F1A36", "#8E5A80", "#2A0F24"), grain=[flat([(470, 1350), (560, 1350), (480, 1500), (380, 1500)], "#FFFFFF", .3)], edge=[[i for k in range(32) for i in fill(oval(44 + k * 39, 1510, 9), ("#FFE9A0", "#FF9CC4")[k % 2])]], front=[tubes, keys, prop(box(300, 1716, 680, 34, 9), DUSK, line([(330, 1733), (950, 1733)], "#58E0E8", 6), light=None)])

TABLES = {"CHROME": chrome, "PICKUP": pickup, "PICNIC_TABLE": picnic_table, "BOWLING": bowling, "LOG": log, "JUKEBOX": jukebox}

# ---------------------------------------------------------------------------------------------------- flat before the table, around 800,1938
CX, CY = 800, 1938
def egg_rug():
    white = [(CX - 360, CY + 10), (CX - 290, CY - 62), (CX - 180, CY - 58), (CX - 90, CY - 92), (CX + 40, CY - 76), (CX + 150, CY - 96), (CX + 290, CY - 66), (CX + 372, CY + 2), (CX + 300, CY + 58), (CX + 190, CY + 62), (CX + 80, CY + 96), (CX - 70, CY + 72), (CX - 200, CY + 92), (CX - 320, CY + 60)]
    return fill(move(shape(white), 9, 13), INK, .18) + stands(white, WHITE_, light=(-6, -13)) + stands([(CX - 130, CY + 8), (CX - 100, CY - 40), (CX + 20, CY - 58), (CX + 140, CY - 38), (CX + 168, CY + 6), (CX + 120, CY + 40), (CX + 10, CY + 50), (CX - 100, CY + 38)], tones("#FFC531", "#EE9A1C", "#FFE88A", "#B96F10"), gleam([(CX - 84, CY - 12), (CX - 50, CY - 30), (CX + 6, CY - 38)], 13, .8), light=(-7, -10))

def home_plate():
    plate = poly([(CX - 90, CY - 34), (CX + 90, CY - 34), (CX + 108, CY + 14), (CX, CY + 56), (CX - 108, CY + 14)], 7)
    chalk = line([(CX - 360, CY + 64), (CX - 330, CY - 62, 0), (CX - 150, CY - 62, 0), (CX - 150, CY + 64, 0), (CX - 360, CY + 64)], "#FFFFFF", 13, .9) + line([(CX + 150, CY + 64), (CX + 150, CY - 62, 0), (CX + 330, CY - 62, 0), (CX + 360, CY + 64, 0), (CX + 150, CY + 64)], "#FFFFFF", 13, .9)
    skid = [i for d in (-9, 6, 20) for i in brush([(CX + 420, CY - 40 + d), (CX + 250, CY - 10 + d), (CX + 70, CY + 12 + d)], "#B9824E", 17, alpha=.75)]
    return chalk + skid + fill(move(shape(plate), 7, 9), INK, .2) + stands(plate, WHITE_, light=(-4, -8))

def footprint():
    mat = poly([(CX - 330, CY + 84), (CX - 270, CY - 76), (CX + 270, CY - 76), (CX + 330, CY + 84)], 13)
    hair = [i for k in range(34) for i in line([(CX - 316 + k * 19.2, CY + 78), (CX - 320 + k * 19.4, CY + 94)], OAK.dark, 5)]
    mud = tones("#6E4A34", "#523424", "#8E6A50", "#3A2418")
    toes = [i for x, y, rx, ry in ((-74, -36, 36, 24), (2, -50, 38, 24), (80, -38, 36, 24)) for i in fill(oval(CX + x, CY + y, rx, ry), mud)] + [i for x, y in ((-96, -62), (4, -78), (104, -64)) for i in fill(oval(CX + x, CY + y, 9, 6), mud)]
    return fill(move(shape(mat), 9, 12), INK, .18) + hair + stands(mat, OAK, line(poly([(CX - 300, CY + 70), (CX - 248, CY - 62), (CX + 248, CY - 62), (CX + 300, CY + 70)], 9), OAK.light, 7), light=None) + fill([(CX - 110, CY + 10), (CX - 60, CY - 18), (CX + 60, CY - 18), (CX + 112, CY + 10), (CX + 80, CY + 56), (CX, CY + 68), (CX - 80, CY + 56)], mud) + toes + [i for x, y, r in ((-190, 40, 9), (-160, 20, 6), (170, 44, 8), (196, 14, 6)) for i in fill(oval(CX + x, CY + y, r * 1.4, r * .8), mud)]

def crop_circle():
    wheat = tones("#F3CF6A", "#D9A93A", "#FFEBAE", "#A67C1E")
    art = fill(oval(CX + 9, CY + 13, 370, 104), INK, .2) + stands(oval(CX, CY, 366, 100), wheat, [i for k in range(34) for i in line([(CX - 340 + k * 21, CY - 90), (CX - 350 + k * 21.6, CY + 90)], wheat.shade, 5, .5)], light=(-5, -10))
    art += [i for x, y, r in ((0, 0, 130), (0, 0, 74), (-220, 8, 58), (220, 8, 58), (-296, 10, 20), (296, 10, 20)) for i in line(oval(CX + x, CY + y, r, r * .28), wheat.dark, 13, .85)] + line(f"{CX - 162},{CY + 7} L{CX - 130},{CY + 3} / {CX + 130},{CY + 3} L{CX + 162},{CY + 7}", wheat.dark, 13, .85)
    cow = stands([(CX - 26, CY - 20, 8), (CX + 22, CY - 22, 8), (CX + 24, CY + 6), (CX + 16, CY + 12, 2), (CX - 20, CY + 12, 2), (CX - 28, CY + 2)], WHITE_, fill(oval(CX - 4, CY - 10, 9, 7), INK), light=None, width=5) + stands(oval(CX + 30, CY - 22, 12, 10), WHITE_, fill(oval(CX + 34, CY - 19, 6, 5), "#F5A3A0"), light=None, width=5)
    return art + cow

def highway():
    grey = tones("#7C8094", "#5C6076", "#A9ADC0", "#41445A")
    road = [(CX - 400, CY + 70, 10), (CX - 380, CY - 20, 10), (CX - 100, CY - 34), (CX + 60, CY - 60), (CX + 130, CY - 92, 10), (CX + 330, CY - 92, 10), (CX + 290, CY - 20), (CX + 130, CY + 50), (CX - 90, CY + 80)]
    return fill(move(shape(road), 9, 12), INK, .18) + stands(road, grey, [i for a, b in (((-380, 26), (-310, 26)), ((-270, 26), (-200, 25)), ((-160, 24), (-90, 21)), ((-50, 16), (20, 4)), ((56, -4), (112, -24)), ((140, -36), (184, -62)), ((200, -72), (222, -92))) for i in line([(CX + a[0], CY + a[1]), (CX + b[0], CY + b[1])], "#FFD36B", 10)], light=(-4, -9)) + stands(box(CX - 250, CY - 14, 62, 26, 9), RED, fill(box(CX - 236, CY - 9, 14, 13, 3), "#BFE9F2"), light=(-2, -4), width=6)

def pool():
    rim = lambda ry0, c: stands(shape(oval(CX, CY, 330, 98)) + shape(oval(CX, CY - 12, 250, 58)), c, light=(-5, -10))
    stripes = [i for k in range(14) for i in fill(poly([(CX + 240 * math.cos(math.pi * 2 * k / 14), CY - 12 + 54 * math.sin(math.pi * 2 * k / 14)), (CX + 240 * math.cos(math.pi * 2 * (k + .5) / 14), CY - 12 + 54 * math.sin(math.pi * 2 * (k + .5) / 14)), (CX + 344 * math.cos(math.pi * 2 * (k + .5) / 14), CY + 106 * math.sin(math.pi * 2 * (k + .5) / 14)), (CX + 344 * math.cos(math.pi * 2 * k / 14), CY + 106 * math.sin(math.pi * 2 * k / 14))], 0), RED)]
    water = tones("#7CD4EC", "#4FB0D0", "#D2F4FC", "#2E86A6")
    body = shape(oval(CX, CY, 330, 98)) + shape(oval(CX, CY - 12, 250, 58))
    duck = stands([(CX - 60, CY - 6), (CX - 40, CY - 34), (CX + 10, CY - 34), (CX + 66, CY - 48, 6), (CX + 60, CY - 2), (CX + 10, CY + 20), (CX - 40, CY + 14)], LEMONY, brush([(CX - 6, CY - 14), (CX + 20, CY - 4), (CX + 44, CY - 22)], LEMONY.dark, 6, both=True), light=(-6, -6), width=7) + stands(oval(CX - 30, CY - 64, 35, 33), LEMONY, fill(oval(CX - 40, CY - 70, 5, 6), INK), light=(-5, -6), width=7) + stands([(CX - 66, CY - 64, 3), (CX - 92, CY - 58), (CX - 66, CY - 48, 3)], ORANGEY, light=None, width=6)
    hat = stands([(CX - 50, CY - 92, 3), (CX - 64, CY - 120), (CX - 44, CY - 138), (CX - 26, CY - 134), (CX - 6, CY - 142), (CX + 8, CY - 122), (CX - 4, CY - 92, 3)], WHITE_, light=(-4, -4), width=7)
    return fill(oval(CX + 9, CY + 16, 334, 98), INK, .2) + fill(oval(CX, CY - 10, 262, 64), water) + [i for x, y, w in ((-160, -24, 50), (90, 12, 60), (-100, 20, 40), (150, -26, 34)) for i in line([(CX + x, CY + y), (CX + x + w, CY + y)], "#FFFFFF", 6, .8)] + duck + hat + stands(body, WHITE_, stripes, light=None)

# ---------------------------------------------------------------------------------------------------- left, on 196,2010
L, LY = 196, 2010
def syrup_pump():
    body = stands(box(L - 78, LY - 300, 156, 286, 18), RED, prop(box(L - 54, LY - 196, 108, 60, 8), CREAM, line(letters("SYRUP", L - 40, LY - 176, 20), INK, 6), light=None), light=(-11, -8))
    glass = stands(box(L - 52, LY - 416, 104, 122, 12), tones("#D8F0F4", "#A8D4DE", "#FFFFFF", "#5C9CAE"), fill(box(L - 52, LY - 380, 104, 90, 0, 0), "#C97A2A"), fill(box(L - 52, LY - 380, 104, 13, 0, 0), "#F0B45A"), gleam([(L - 34, LY - 400), (L - 34, LY - 330)], 10, .8), light=None)
    top = stands(box(L - 66, LY - 438, 132, 30, 10), RED, light=(-4, -7)) + stands(oval(L, LY - 466, 34), WHITE_, line(oval(L, LY - 466, 19), RED.base, 7), light=(-5, -6))
    hose = line([(L + 78, LY - 230), (L + 140, LY - 180), (L + 132, LY - 70), (L + 100, LY - 90), (L + 108, LY - 250)], INK, 23) + line([(L + 78, LY - 230), (L + 140, LY - 180), (L + 132, LY - 70), (L + 100, LY - 90), (L + 108, LY - 250)], DUSK.base, 10)
    nozzle = stands([(L + 84, LY - 290, 4), (L + 124, LY - 280, 4), (L + 118, LY - 246, 4), (L + 92, LY - 246, 4)], CHROMY, light=(-3, -3), width=7) + fill([(L + 76, LY - 274, 2), (L + 84, LY - 250), (L + 76, LY - 242), (L + 68, LY - 250)], "#C97A2A")
    return shadow(L, LY + 2, 118, 14) + body + glass + top + hose + nozzle + stands(box(L - 98, LY - 26, 196, 28, 9), CHROMY, light=(-4, -6))

def hydrant():
    cap = stands([(L - 62, LY - 212, 6), (L - 46, LY - 266), (L, LY - 288), (L + 46, LY - 266), (L + 62, LY - 212, 6)], RED, gleam([(L - 34, LY - 234), (L - 20, LY - 258)], 9), light=(-8, -8)) + stands(box(L - 13, LY - 312, 26, 34, 6), RED, light=(-3, -3), width=7)
    body = stands(box(L - 54, LY - 206, 108, 186, 10), RED, light=(-10, -4)) + stands(box(L - 74, LY - 222, 148, 28, 9), RED, light=(-4, -6)) + stands(box(L - 78, LY - 30, 156, 32, 9), RED, light=(-4, -6))
    side = stands(box(L - 92, LY - 158, 48, 50, 9), CHROMY, light=(-4, -5)) + stands(box(L + 44, LY - 158, 48, 50, 9), CHROMY, light=(-4, -5)) + stands(oval(L, LY - 126, 31), CHROMY, fill(poly(ring(L, LY - 126, 15, 5, 13), 2), CHROMY.dark), light=(-4, -5))
    menu = line(f"{L + 164},{LY + 10} L{L + 156},{LY - 70}", INK, 15) + stands(poly([(L + 122, LY - 150), (L + 196, LY - 140), (L + 188, LY - 50), (L + 114, LY - 60)], 6), CREAM, line([(L + 134, LY - 128), (L + 182, LY - 121)], RED.base, 6), line([(L + 132, LY - 108), (L + 178, LY - 101)], INK, 4), line([(L + 130, LY - 92), (L + 170, LY - 86)], INK, 4), light=(-3, -4), width=7)
    return shadow(L + 20, LY + 4, 160, 14) + body + side + cap + menu

def parking_meter():
    x = L - 70
    post = stands(box(x - 12, LY - 260, 24, 256, 6), CHROMY, light=(-4, 0)) + stands([(x - 52, LY, 8), (x - 34, LY - 24, 8), (x + 34, LY - 24, 8), (x + 52, LY, 8)], CHROMY, light=(-5, -5))
    head = stands([(x - 56, LY - 252, 12), (x - 60, LY - 360), (x - 40, LY - 410), (x, LY - 424), (x + 40, LY - 410), (x + 60, LY - 360), (x + 56, LY - 252, 12)], CHROMY, prop([(x - 38, LY - 344, 4), (x - 28, LY - 388), (x, LY - 398), (x + 28, LY - 388), (x + 38, LY - 344, 4)], WHITE_, line([(x, LY - 350), (x - 20, LY - 380)], RED.base, 7), light=None), prop(box(x - 26, LY - 320, 52, 30, 6), RED, line([(x, LY - 314), (x, LY - 296)], INK, 6), light=None), light=(-10, -10))
    y = L + 92
    stool = stands(box(y - 11, LY - 190, 22, 186, 5), CHROMY, light=(-4, 0)) + stands([(y - 62, LY, 9), (y - 40, LY - 22, 9), (y + 40, LY - 22, 9), (y + 62, LY, 9)], CHROMY, light=(-5, -5)) + stands(oval(y, LY - 84, 52, 13), CHROMY, light=(-4, -5)) + stands(box(y - 74, LY - 220, 148, 24, 10), CHROMY, light=(-3, -6)) + stands(box(y - 70, LY - 254, 140, 42, 18), RED, gleam([(y - 48, LY - 238), (y - 10, LY - 241)], 8), light=(-6, -9))
    return shadow(L, LY + 4, 176, 14) + post + head + stool

def bear():
    wood = tones("#B9794A", "#8E5632", "#E0A87A", "#5E3620")
    body = stands([(L - 96, LY, 12), (L - 110, LY - 130), (L - 92, LY - 240), (L, LY - 270), (L + 92, LY - 240), (L + 110, LY - 130), (L + 96, LY, 12)], wood, *[brush([(L + x, LY - 210), (L + x * 1.1, LY - 130), (L + x, LY - 40)], wood.dark, 8, both=True) for x in (-64, -22, 24, 66)], light=(-12, -10))
    ears = stands(oval(L - 66, LY - 410, 29), wood, fill(oval(L - 64, LY - 406, 13), wood.dark), light=(-5, -5)) + stands(oval(L + 66, LY - 410, 29), wood, fill(oval(L + 64, LY - 406, 13), wood.dark), light=(-5, -5))
    head = stands([(L, LY - 430), (L + 76, LY - 400), (L + 92, LY - 332), (L + 58, LY - 266), (L, LY - 250), (L - 58, LY - 266), (L - 92, LY - 332), (L - 76, LY - 400)], wood, fill(oval(L, LY - 306, 42, 32), wood.light), light=(-11, -10)) + fill(oval(L, LY - 324, 15, 11), INK) + line([(L - 18, LY - 294), (L, LY - 286), (L + 18, LY - 294)], INK, 6)
    specs = line(oval(L - 36, LY - 356, 25, 21), INK, 8) + line(oval(L + 36, LY - 356, 25, 21), INK, 8) + line([(L - 11, LY - 358), (L + 11, LY - 358)], INK, 7) + fill(oval(L - 36, LY - 354, 6, 7), INK) + fill(oval(L + 36, LY - 354, 6, 7), INK)
    menu = stands(poly([(L - 72, LY - 220), (L + 66, LY - 226), (L + 72, LY - 96), (L - 66, LY - 90)], 7), CREAM, line(letters("MENU", L - 42, LY - 198, 24), RED, 7), *[line([(L - 44, LY - 152 + k * 18), (L + 44, LY - 155 + k * 18)], "#B8935F", 6) for k in range(3)], light=(-4, -5))
    paws = stands(oval(L - 80, LY - 152, 27, 31), wood, light=(-5, -5)) + stands(oval(L + 82, LY - 156, 27, 31), wood, light=(-5, -5))
    return shadow(L, LY + 2, 124, 14) + ears + body + head + specs + menu + paws

def fridge():
    body = stands(box(L - 102, LY - 400, 204, 396, 40), MINT, line([(L - 102, LY - 274), (L + 102, LY - 274)], INK, 7), gleam([(L - 78, LY - 348), (L - 64, LY - 370), (L - 34, LY - 378)], 11, .7), light=(-12, -10))
    handles = stands(box(L + 62, LY - 326, 17, 46, 8), CHROMY, light=None, width=6) + stands(box(L + 62, LY - 252, 17, 76, 8), CHROMY, light=None, width=6)
    draw_ = move(prop(box(L - 70, LY - 232, 96, 84, 4), WHITE_, line([(L - 52, LY - 186), (L - 22, LY - 210), (L + 8, LY - 186)], "#D9944A", 8), line([(L - 52, LY - 176), (L + 8, LY - 176)], "#5EA84E", 7), line([(L - 50, LY - 166), (L + 6, LY - 166)], "#8A4A2E", 9), light=None), turn=-6)
    magnets = fill(oval(L - 22, LY - 234, 9), RED) + fill(poly(ring(L - 60, LY - 312, 18, 5, 8), 2), LEMONY) + fill(oval(L - 16, LY - 320, 13), PINKY) + line([(L - 60, LY - 110), (L - 40, LY - 110)], COBALT.base, 13) + fill(oval(L + 10, LY - 100, 11), ORANGEY)
    return shadow(L, LY + 4, 118, 14) + stands(box(L - 84, LY - 14, 30, 18, 4), DUSK, light=None) + stands(box(L + 54, LY - 14, 30, 18, 4), DUSK, light=None) + body + handles + draw_ + magnets

def mailbox():
    post = stands(box(L - 14, LY - 230, 28, 228, 5), OAK, brush([(L + 2, LY - 200), (L - 2, LY - 120), (L + 3, LY - 40)], OAK.dark, 6), light=(-5, 0))
    grass = [i for x, t in ((-52, -18), (-34, -6), (30, 8), (48, 20)) for i in brush([(L + x, LY + 2), (L + x + t * .5, LY - 30), (L + x + t, LY - 54)], LEAFY.base, 15)]
    box_ = stands([(L - 120, LY - 232, 6), (L - 120, LY - 306), (L - 92, LY - 346), (L + 88, LY - 346), (L + 122, LY - 306), (L + 122, LY - 232, 6)], COBALT, gleam([(L - 40, LY - 326), (L + 50, LY - 328)], 10, .6), light=(-8, -10))
    door = stands([(L - 138, LY - 232, 5), (L - 138, LY - 306), (L - 108, LY - 346), (L - 78, LY - 306), (L - 78, LY - 232, 5)], DUSK, light=None)
    snack = stands([(L - 176, LY - 262, 6), (L - 104, LY - 274, 6), (L - 100, LY - 250, 6), (L - 172, LY - 238, 6)], BREADY, light=(-3, -4), width=7) + line([(L - 170, LY - 246), (L - 106, LY - 257)], LEAFY.base, 8) + stands([(L - 172, LY - 244, 6), (L - 100, LY - 256, 6), (L - 100, LY - 238, 6), (L - 168, LY - 226, 6)], BREADY, light=None, width=7)
    flag = line(f"{L + 66},{LY - 270} L{L + 66},{LY - 400}", INK, 15) + fill(oval(L + 66, LY - 270, 13), INK) + stands(box(L + 62, LY - 410, 66, 42, 5), RED, light=(-4, -4), width=7)
    return shadow(L, LY + 4, 100, 12) + grass + post + box_ + flag + door + snack

# ---------------------------------------------------------------------------------------------------- right, on 1150,1990
R, RY = 1150, 1990
def photo_booth():
    frame = stands(box(R - 116, RY - 430, 232, 426, 14), AQUA, light=(-11, -9))
    sign = stands(box(R - 104, RY - 470, 208, 60, 12), WHITE_, line(letters("SMILE", R - 62, RY - 453, 28), RED, 8), light=(-4, -6))
    hole = fill(box(R - 88, RY - 386, 124, 372, 8), DUSK.dark)
    curtain = stands([(R - 92, RY - 390, 4), (R + 40, RY - 390, 4), (R + 40, RY - 120, 6), (R + 6, RY - 110), (R - 26, RY - 122), (R - 58, RY - 110), (R - 92, RY - 120, 6)], RED, *[brush([(R + x, RY - 380), (R + x - 4, RY - 250), (R + x + 2, RY - 130)], RED.dark, 10, both=True) for x in (-64, -28, 10)], light=(-8, 0))
    shoes = [i for x in (-62, -8) for i in stands([(R + x - 26, RY - 18, 6), (R + x - 22, RY - 48), (R + x + 12, RY - 44), (R + x + 26, RY - 18, 6)], WHITE_, light=(-3, -4), width=7)]
    strip = stands(box(R + 54, RY - 350, 44, 150, 5), WHITE_, *[fill(box(R + 60, RY - 342 + k * 36, 32, 28, 3), c) for k, c in enumerate(("#F7C79A", "#BFE7F2", "#FFD0DE", "#FFE9A0"))], light=None, width=6)
    return shadow(R, RY + 2, 132, 14) + frame + hole + shoes + curtain + sign + strip

def coin_horse():
    coat = tones("#E9B25E", "#C98A38", "#FFDD9E", "#96601E")
    base = stands(box(R - 104, RY - 74, 208, 72, 14), RED, prop(box(R + 30, RY - 54, 44, 34, 6), CHROMY, line([(R + 52, RY - 48), (R + 52, RY - 28)], INK, 6), light=None), light=(-8, -9)) + stands(box(R - 13, RY - 190, 26, 126, 5), CHROMY, light=(-5, 0))
    legs = [i for a, b in (((-62, -190), (-118, -120)), ((-40, -180), (-70, -104)), ((50, -186), (110, -128)), ((36, -180), (74, -106))) for i in line([(R + a[0], RY + a[1]), (R + b[0], RY + b[1])], INK, 38) + line([(R + a[0], RY + a[1]), (R + b[0], RY + b[1])], coat.base, 21)]
    tail = stands([(R + 78, RY - 236, 4), (R + 126, RY - 250), (R + 134, RY - 200), (R + 112, RY - 160, 5), (R + 100, RY - 206)], CREAM, light=(-4, -5))
    body = stands([(R - 84, RY - 200), (R - 70, RY - 248), (R, RY - 244), (R + 74, RY - 250), (R + 94, RY - 204), (R + 60, RY - 158), (R - 50, RY - 158)], coat, light=(-9, -9))
    head = stands([(R - 62, RY - 220, 0), (R - 92, RY - 300), (R - 84, RY - 366), (R - 66, RY - 400, 4), (R - 54, RY - 368), (R - 20, RY - 340), (R - 22, RY - 290), (R - 14, RY - 226, 0)], coat, light=(-8, -8)) + stands([(R - 76, RY - 350), (R - 122, RY - 326), (R - 142, RY - 292), (R - 118, RY - 274), (R - 70, RY - 296)], coat, fill(oval(R - 126, RY - 294, 4.5), INK), light=(-6, -6)) + fill(oval(R - 78, RY - 334, 6.5, 8), INK)
    mane = stands([(R - 54, RY - 390), (R - 10, RY - 350), (R + 4, RY - 290), (R - 4, RY - 240, 4), (R - 26, RY - 290), (R - 40, RY - 344)], CREAM, light=(-4, -5), width=7)
    saddle = stands([(R - 26, RY - 250, 5), (R - 20, RY - 272, 8), (R + 20, RY - 260), (R + 52, RY - 278, 8), (R + 58, RY - 248, 5), (R + 40, RY - 200), (R - 8, RY - 200)], WINE, gleam([(R + 4, RY - 244), (R + 30, RY - 244)], 13, .5), light=(-5, -6))
    return shadow(R, RY + 2, 120, 13) + tail + legs + base + body + head + mane + saddle

def water_tower():
    legs = f"{R - 96},{RY} L{R - 64},{RY - 220} / {R + 96},{RY} L{R + 64},{RY - 220} / {R - 82},{RY - 90} L{R + 82},{RY - 90} / {R - 88},{RY - 40} L{R + 68},{RY - 186} / {R + 88},{RY - 40} L{R - 68},{RY - 186}"
    tank = stands([(R - 106, RY - 220, 7), (R + 106, RY - 220, 7), (R + 100, RY - 378, 7), (R - 100, RY - 378, 7)], OAK, *[line([(R + x, RY - 380), (R + x * 1.06, RY - 218)], OAK.dark, 6) for x in (-66, -34, 0, 34, 66)], line([(R - 112, RY - 252), (R, RY - 242), (R + 112, RY - 252)], IRON.base, 13), line([(R - 108, RY - 344), (R, RY - 334), (R + 108, RY - 344)], IRON.base, 13), light=(-11, -7))
    straw = line(f"{R + 30},{RY - 420} L{R + 44},{RY - 506}! L{R + 100},{RY - 520}", INK, 28) + line(f"{R + 30},{RY - 420} L{R + 44},{RY - 506}! L{R + 100},{RY - 520}", "#FFFDF5", 14) + [i for t in (.2, .55, .9) for i in line([(R + 26 + 14 * t, RY - 420 - 86 * t), (R + 42 + 14 * t, RY - 414 - 86 * t)], RED.base, 9)]
    roof = stands([(R - 122, RY - 374, 7), (R, RY - 470, 8), (R + 122, RY - 374, 7)], RED, light=(-10, -8))
    return shadow(R, RY + 2, 118, 13) + line(legs, INK, 27) + line(legs, OAK.base, 12) + straw + tank + roof

def barber_chair():
    foot = stands([(R - 84, RY, 10), (R - 58, RY - 28, 10), (R + 58, RY - 28, 10), (R + 84, RY, 10)], CHROMY, light=(-6, -6)) + stands(box(R - 21, RY - 170, 42, 148, 6), CHROMY, *[line([(R - 21, RY - 150 + k * 20), (R + 21, RY - 150 + k * 20)], CHROMY.dark, 5) for k in range(6)], light=(-6, 0))
    bars = f"{R - 42},{RY - 190} L{R - 46},{RY - 84} / {R + 42},{RY - 190} L{R + 46},{RY - 84}"
    rest = line(bars, INK, 20) + line(bars, CHROMY.base, 7) + stands(box(R - 70, RY - 98, 140, 34, 12), CHROMY, line([(R - 44, RY - 80), (R + 44, RY - 80)], CHROMY.dark, 6), light=(-4, -6))
    back = stands([(R - 58, RY - 214, 8), (R - 66, RY - 390, 26), (R, RY - 408), (R + 66, RY - 390, 26), (R + 58, RY - 214, 8)], RED, *[i for y in (352, 300) for x in (-30, 0, 30) for i in (fill(oval(R + x, RY - y, 5), RED.dark),)], gleam([(R - 44, RY - 340), (R - 40, RY - 374)], 10), light=(-10, -10)) + stands(box(R - 38, RY - 446, 76, 44, 18), RED, light=(-5, -7))
    seat = stands(box(R - 86, RY - 222, 172, 54, 22), RED, gleam([(R - 62, RY - 204), (R - 14, RY - 208)], 9), light=(-7, -10))
    arms = stands(box(R - 112, RY - 290, 44, 26, 12), CHROMY, light=(-3, -6)) + stands(box(R + 68, RY - 290, 44, 26, 12), CHROMY, light=(-3, -6)) + line(f"{R - 92},{RY - 266} L{R - 80},{RY - 200} / {R + 92},{RY - 266} L{R + 80},{RY - 200}", INK, 19) + line(f"{R - 92},{RY - 266} L{R - 80},{RY - 200} / {R + 92},{RY - 266} L{R + 80},{RY - 200}", CHROMY.base, 8)
    return shadow(R, RY + 2, 104, 12) + foot + rest + back + arms + seat

def pinball():
    legs = f"{R - 94},{RY} L{R - 86},{RY - 130} / {R + 94},{RY} L{R + 86},{RY - 130} / {R - 64},{RY - 30} L{R - 60},{RY - 150} / {R + 64},{RY - 30} L{R + 60},{RY - 150}"
    head = stands(box(R - 96, RY - 470, 192, 170, 12), DUSK, fill(box(R - 80, RY - 454, 160, 138, 8), "#FFD04A"), fill(poly(ring(R, RY - 396, 62, 9, 40), 3), RED), line(letters("TILT", R - 36, RY - 412, 30), "#FFFDF5", 9), [i for k in range(7) for i in fill(oval(R - 72 + k * 24, RY - 332, 6), ("#FFFFFF", "#FF6FA5")[k % 2])], light=(-6, -7))
    play = stands(poly([(R - 88, RY - 300), (R + 88, RY - 300), (R + 114, RY - 160), (R - 114, RY - 160)], 8), AQUA, light=None)
    bumpers = [i for x, y, c in ((-40, -264, RED), (34, -270, LEMONY), (-4, -232, LEAFY)) for i in stands(oval(R + x, RY + y, 22, 16), c, fill(oval(R + x - 6, RY + y - 5, 5, 3), "#FFFFFF"), light=(-3, -3), width=6)] + line(f"{R - 54},{RY - 190} L{R - 14},{RY - 178} / {R + 54},{RY - 190} L{R + 14},{RY - 178}", "#FFFDF5", 13) + fill(oval(R + 70, RY - 206, 9, 8), CHROMY)
    front = stands(poly([(R - 116, RY - 162), (R + 116, RY - 162), (R + 112, RY - 92), (R - 112, RY - 92)], 8), RED, fill([(R - 60, RY - 150, 0), (R - 20, RY - 130), (R - 40, RY - 104, 0), (R - 70, RY - 116)], RED.dark, .7), stands(box(R + 30, RY - 142, 30, 34, 5), CHROMY, light=None, width=5), light=(-6, -8))
    return shadow(R, RY + 2, 124, 13) + line(legs, INK, 22) + line(legs, CHROMY.base, 9) + head + play + bumpers + front

def tires():
    rubber = tones("#5A5464", "#3F3A48", "#8A8498", "#2A2632")
    def tire(x, y, t=rubber): return stands(box(x - 120, y - 78, 240, 80, 36), t, *([] if t is not rubber else [line([(x - 96 + k * 27, y - 56), (x - 84 + k * 27, y - 22)], t.dark, 8) for k in range(8)]), gleam([(x - 92, y - 52), (x - 66, y - 58)], 9, .4), light=(-9, -12))
    top = stands(oval(R + 2, RY - 292, 112, 34), PINKY, light=(-5, -6)) + stands(oval(R + 2, RY - 294, 46, 13), rubber, light=None) + stands([(R - 122, RY - 288, 0), (R - 124, RY - 256), (R - 98, RY - 244), (R - 80, RY - 266), (R - 54, RY - 236), (R - 20, RY - 258), (R + 14, RY - 232), (R + 46, RY - 260), (R + 78, RY - 240), (R + 110, RY - 262), (R + 126, RY - 288, 0)], PINKY, light=None)
    sprinkles = [i for x, y, t, c in ((-70, -300, 20, AQUA), (-30, -314, -30, LEMONY), (40, -316, 12, CREAM), (80, -296, -20, AQUA), (-60, -268, 40, LEMONY), (20, -264, -10, CREAM), (62, -270, 24, LEMONY)) for i in move(line([(R + x - 8, RY + y), (R + x + 8, RY + y)], c.base, 8), turn=t)]
    return shadow(R, RY + 2, 132, 14) + tire(R, RY) + tire(R - 8, RY - 74) + tire(R + 6, RY - 148) + tire(R + 2, RY - 218) + top + sprinkles

FLOOR = {"EGG_RUG": egg_rug, "HOME_PLATE": home_plate, "FOOTPRINT": footprint, "CROP_CIRCLE": crop_circle, "HIGHWAY": highway, "POOL": pool,
         "SYRUP_PUMP": syrup_pump, "HYDRANT": hydrant, "PARKING_METER": parking_meter, "BEAR": bear, "FRIDGE": fridge, "MAILBOX": mailbox,
         "PHOTO_BOOTH": photo_booth, "COIN_HORSE": coin_horse, "WATER_TOWER": water_tower, "BARBER_CHAIR": barber_chair, "PINBALL": pinball, "TIRES": tires}
