"""Decorations of the restaurant in China: its tables, and what stands and lies on the floor."""
from decor import *
from china import stock
from decor_china import CANE, DARKWOOD, GILT, INDIGO, JADE_, LACQ, PAPERY, PORC, TANGERINE

OPEN = fill(box(376, 1574, 528, 168, 20), INK, .6) + fill(poly([(376, 1574), (904, 1574), (904, 1606), (376, 1606)], 14), INK, .35)

# ---------------------------------------------------------------------------------------------------- tables
def lacquer():
    def crane(x, y, s, f=1):
        q = lambda *p: [(x + a * s * f, y + b * s, *r) for a, b, *r in p]
        return fill(q((-60, 4, 2), (-14, -20), (20, -14), (44, -44), (52, -40, 2), (34, 2), (0, 14)), GILT) + fill(q((-10, -14), (10, -66, 2), (44, -78, 2), (30, -30), (12, -8)), GILT.light) + line(q((-50, 8), (-84, 24)), GILT.base, 5 * s) + fill(oval(x + 48 * s * f, y - 44 * s, 6 * s), "#FFF3DA")
    top = [crane(210, 1440, .8), crane(1050, 1436, .8, -1), gleam("80,1420 130,1386 260,1378", 13, .5), flat([(520, 1350), (600, 1350), (530, 1500), (430, 1500)], "#FFFFFF", .22)]
    front = [crane(222, 1676, 1), crane(1058, 1676, 1, -1), *[line([(110 + k * 90, 1742), (130 + k * 90, 1732), (150 + k * 90, 1742)], GILT.base, 5) for k in range(12)]]
    return table(LACQ, LACQ, LACQ, grain=top, edge=[line([(40, 1508), (1240, 1508)], GILT.base, 7)], front=[*front, OPEN, stock(whole=True)])

def turning():
    bowls = lambda x, y, c, f: stands([(x - 40, y, 4), (x + 40, y, 4), (x + 26, y + 27, 8), (x - 26, y + 27, 8)], c, light=(-4, -4), width=7) + stands(oval(x, y, 40, 11), f, light=None, width=6)
    disc = prop(oval(640, 1434, 590, 58), tones("#A8604A", "#82443A", "#D08C74", "#582C28"), line(oval(640, 1432, 540, 49), GILT.base, 6), gleam([(150, 1430), (220, 1404), (330, 1392)], 10, .4), light=(-4, -8), width=7)
    return table(DARKWOOD, DARKWOOD, DARKWOOD, grain=[disc], edge=[line([(40, 1512), (1240, 1512)], GILT.base, 5)], front=[*[i for x in (222, 1058) for i in (line(oval(x, 1660, 70, 60), GILT.base, 7), fill(oval(x, 1660, 40, 34), DARKWOOD.light))], OPEN, stock(whole=True)]) + bowls(330, 1386, PORC, LEAFY) + bowls(1000, 1384, INDIGO, TANGERINE)

def bamboo_table():
    pole = lambda x0, y0, x1, y1, w: line([(x0, y0), (x1, y1)], CANE.dark, w) + line([(x0, y0), (x1, y1)], CANE.base, w - 11) + [i for t in (.25, .5, .75) for i in fill(oval(x0 + (x1 - x0) * t, y0 + (y1 - y0) * t, w * .5 if abs(x1 - x0) < 40 else 4, 4 if abs(x1 - x0) < 40 else w * .5), CANE.dark)]
    legs = pole(140, 1550, 140, 1764, 38) + pole(1140, 1550, 1140, 1780, 38) + pole(390, 1550, 390, 1764, 32) + pole(890, 1550, 890, 1764, 32) + pole(140, 1690, 1140, 1690, 27)
    leaves = [i for x, y, t in ((1166, 1640, -24), (1166, 1664, 16), (1120, 1602, 200), (1164, 1592, -48)) for i in move(fill([(x, y, 1), (x + 30, y - 11), (x + 64, y, 1), (x + 30, y + 10)], LEAFY), turn=t, about=f"{x},{y}")]
    slats = [line([(40, y), (1240, y)], CANE.shade, 6) for y in range(1376, 1486, 17)] + [line([(x - (640 - x) * .03, 1362), (x, 1490)], CANE.dark, 5, .5) for x in range(140, 1240, 200)]
    return under_table() + legs + leaves + part(poly([(18, 1470), (1264, 1470), (1264, 1540), (18, 1540)], 30), CANE, *[line([(x, 1476), (x, 1540)], CANE.dark, 6) for x in range(120, 1260, 128)], gleam("50,1494 400,1490", 8, .5), light=(-4, -12)) + part("62,1362!24 640,1358 1220,1362!24 1264,1486!16 640,1496 16,1486!16", CANE, *slats, light=None)

def river_boat():
    wood = tones("#A8704A", "#7E4F32", "#D49C72", "#54331E")
    blocks = [i for x in (330, 950) for i in prop([(x - 80, 1766, 6), (x - 54, 1660, 6), (x + 54, 1660, 6), (x + 80, 1766, 6)], OAK, brush([(x - 50, 1710), (x, 1702), (x + 48, 1712)], OAK.dark, 7), light=(-7, -4), width=7)]
    hull = part([(10, 1486, 5), (1270, 1486, 5), (1244, 1590), (1130, 1690, 20), (150, 1690, 20), (36, 1590)], wood, *[line([(20 + k * 18, 1536 + k * 50), (640, 1546 + k * 50), (1260 - k * 18, 1536 + k * 50)], wood.dark, 7) for k in range(3)], [i for x in range(120, 1200, 90) for i in fill(oval(x, 1514, 6), wood.dark)], light=(-10, -12))
    eye_ = fill(oval(120, 1560, 36, 24), "#FFFDF5") + fill(oval(112, 1560, 15), INK)
    oar = line([(560, 1726), (1180, 1610)], OAK.dark, 21) + line([(560, 1726), (1180, 1610)], OAK.base, 11) + prop([(470, 1722, 10), (580, 1700, 6), (592, 1738, 6), (482, 1766, 10)], OAK, light=(-4, -5), width=7)
    deck = [line([(x + (640 - x) * .06, 1360), (x, 1492)], wood.dark, 6) for x in range(90, 1240, 96)]
    return fill(box(70, 1690, 1140, 76, 6, 0), INK, .25) + blocks + hull + eye_ + oar + part("62,1362!24 640,1358 1220,1362!24 1264,1486!16 640,1496 16,1486!16", wood, *deck, line([(30, 1484), (640, 1491), (1250, 1484)], wood.light, 8, .8), light=None)

def chess():
    wood = tones("#D9A05C", "#B97C3C", "#F5CB94", "#84521E")
    x0, x1, X0, X1 = 420, 900, 380, 930
    grid = [line([(x0 + (x1 - x0) * k / 8, 1374), (X0 + (X1 - X0) * k / 8, 1482)], DARKWOOD.dark, 4) for k in range(9)] + [line([(x0 - (x0 - X0) * (k / 5) ** 1.1, 1374 + 108 * (k / 5) ** 1.1), (x1 + (X1 - x1) * (k / 5) ** 1.1, 1374 + 108 * (k / 5) ** 1.1)], DARKWOOD.dark, 4) for k in range(6)]
    piece = lambda x, y, c, s: stands(oval(x, y + 6, 27, 11), c, light=None, width=6) + stands(oval(x, y, 27, 11), PAPERY, fill(oval(x, y, 17, 6), c), light=None, width=6) if s else stands([(x - 24, y - 12, 3), (x + 24, y - 12, 3), (x + 15, y + 8, 5), (x - 15, y + 8, 5)], c, light=(-3, -3), width=6)
    men = piece(250, 1404, LACQ, 1) + piece(180, 1450, JADE_, 1) + piece(1010, 1400, LACQ, 1) + piece(1090, 1452, INDIGO, 0) + piece(300, 1460, PORC, 0)
    return table(wood, wood, DARKWOOD, grain=[fill(poly([(x0, 1374), (x1, 1374), (X1, 1482), (X0, 1482)], 3), PAPERY), *grid], edge=[line([(40, 1514), (1240, 1514)], wood.dark, 6)], front=[*[i for x in (222, 1058) for i in (line(box(x - 80, 1600, 160, 120, 10), GILT.base, 6), fill(oval(x, 1660, 27), LACQ))], OPEN, stock(whole=True)]) + men

def porcelain():
    fish = lambda x, y, s, f=1: fill([(x - 44 * s * f, y), (x - 14 * s * f, y - 19 * s), (x + 22 * s * f, y - 9 * s), (x + 52 * s * f, y - 21 * s, 3), (x + 46 * s * f, y + 17 * s, 3), (x + 22 * s * f, y + 8 * s), (x - 14 * s * f, y + 19 * s)], INDIGO) + fill(oval(x - 27 * s * f, y - 4 * s, 4 * s), "#FFFFFF")
    seams = [line(p, GILT.base, 7) for p in ("60,1420 210,1440 300,1396 430,1490", "300,1396 360,1362", "820,1360 900,1424 1060,1404 1180,1490", "900,1424 860,1492")]
    cracks = [line(p, GILT.base, 7) for p in ("76,1620 170,1650 230,1590 300,1560", "230,1590 280,1700 360,1766", "920,1570 1000,1640 1110,1610 1204,1680", "1000,1640 980,1766")]
    return table(PORC, PORC, PORC, grain=[fish(190, 1404, .9), fish(1080, 1450, .9, -1), fish(620, 1430, 1), *seams], edge=[[i for k in range(40) for i in line([(36 + k * 31, 1520), (46 + k * 31, 1502), (56 + k * 31, 1520)], INDIGO.base, 5)]], front=[fish(210, 1690, 1.3), fish(1060, 1700, 1.3, -1), *cracks, fill(box(376, 1574, 528, 168, 20), INDIGO.dark), stock(whole=True)])

TABLES = {"LACQUER": lacquer, "TURNING": turning, "BAMBOO_TABLE": bamboo_table, "RIVER_BOAT": river_boat, "CHESS": chess, "PORCELAIN": porcelain}

# ---------------------------------------------------------------------------------------------------- flat before the table, around 800,1938
CX, CY = 800, 1938
def dragon_rug():
    way = [(CX - 150, CY + 6), (CX - 40, CY - 40), (CX + 130, CY - 20), (CX + 160, CY + 34), (CX - 20, CY + 60), (CX - 230, CY + 34), (CX - 250, CY - 34), (CX - 60, CY - 78), (CX + 230, CY - 62), (CX + 350, CY - 110), (CX + 420, CY - 170)]
    spikes = [i for (x, y), (u, v) in zip(way, way[1:]) for t in (.2, .5, .8) for i in fill(poly([(x + (u - x) * t - 11, y + (v - y) * t - 15), (x + (u - x) * t, y + (v - y) * t - 30), (x + (u - x) * t + 11, y + (v - y) * t - 15)], 2), GILT)]
    head = stands([(CX - 196, CY + 4), (CX - 170, CY - 26), (CX - 118, CY - 24), (CX - 100, CY + 8), (CX - 132, CY + 32), (CX - 178, CY + 30)], JADE_, fill(oval(CX - 150, CY - 4, 12, 9), "#FFFFFF") + fill(oval(CX - 153, CY - 3, 6, 5), INK), fill(oval(CX - 184, CY + 8, 4), INK), light=(-4, -4), width=7)
    return fill(oval(CX + 9, CY + 13, 370, 106), INK, .2) + stands(oval(CX, CY, 366, 102), LACQ, line(oval(CX, CY, 338, 90), GILT.base, 9), light=(-4, -11)) + spikes + line(way, INK, 34) + line(way, JADE_.base, 19) + line(way, JADE_.light, 5) + head + line(f"{CX - 150},{CY - 26} L{CX - 160},{CY - 52} / {CX - 128},{CY - 26} L{CX - 120},{CY - 52}", GILT.base, 9)

def moon_rug():
    pale = tones("#FFF3C4", "#F0D98E", "#FFFFFF", "#B99A4A")
    rabbit = fill([(CX - 50, CY + 34), (CX - 64, CY + 2), (CX - 24, CY - 20), (CX + 30, CY - 16), (CX + 60, CY + 14), (CX + 50, CY + 36)], "#E3C878") + fill(oval(CX - 70, CY - 14, 27, 20), "#E3C878") + fill([(CX - 78, CY - 28, 0), (CX - 104, CY - 60), (CX - 84, CY - 64), (CX - 62, CY - 30, 0)], "#E3C878") + fill([(CX - 60, CY - 30, 0), (CX - 62, CY - 66), (CX - 42, CY - 62), (CX - 48, CY - 22, 0)], "#E3C878") + fill(oval(CX + 64, CY + 16, 13, 9), "#FFFFFF") + fill(oval(CX - 82, CY - 16, 4, 4), "#8A6A2A")
    burn = fill([(CX + 250, CY - 80, 0), (CX + 262, CY - 40), (CX + 300, CY - 20), (CX + 322, CY + 10), (CX + 390, CY + 10, 0), (CX + 390, CY - 90, 0)], "#B9824A") + fill([(CX + 288, CY - 72, 0), (CX + 300, CY - 46), (CX + 334, CY - 26), (CX + 390, CY - 22, 0), (CX + 390, CY - 90, 0)], "#5C3A24")
    return fill(oval(CX + 9, CY + 13, 370, 104), INK, .2) + stands(oval(CX, CY, 366, 100), pale, [i for x, y, rx in ((-200, 20, 50), (180, 40, 40), (-130, -56, 30), (90, -62, 36)) for i in fill(oval(CX + x, CY + y, rx, rx * .34), pale.shade, .7)], rabbit, burn, light=(-5, -11))

def stones():
    art = []
    for x, y, w, h in ((-330, 50, 92, 34), (-180, -22, 84, 28), (-10, 36, 96, 34), (156, -30, 84, 27), (320, 30, 94, 33)):
        art += fill(oval(CX + x + 7, CY + y + 11, w, h), INK, .2) + stands([(CX + x - w, CY + y + 4), (CX + x - w * .6, CY + y - h * .8), (CX + x + w * .1, CY + y - h), (CX + x + w * .8, CY + y - h * .6), (CX + x + w, CY + y + 6), (CX + x + w * .5, CY + y + h * .9), (CX + x - w * .4, CY + y + h)], STONEY, fill([(CX + x - w * .9, CY + y - h * .1), (CX + x - w * .5, CY + y - h * .8), (CX + x + w * .1, CY + y - h), (CX + x, CY + y - h * .5), (CX + x - w * .4, CY + y - h * .1)], LEAFY), brush([(CX + x + w * .1, CY + y + h * .3), (CX + x + w * .4, CY + y + h * .1), (CX + x + w * .6, CY + y + h * .3)], STONEY.dark, 6), light=(-4, -9))
    return art

def lion():
    shoes = [i for x, t in ((-230, -8), (-170, 6), (190, -6), (252, 8)) for i in move(stands([(CX + x - 26, CY + 76, 6), (CX + x - 22, CY + 54), (CX + x + 12, CY + 56), (CX + x + 32, CY + 78, 7)], INDIGO, line([(CX + x - 22, CY + 72), (CX + x + 28, CY + 74)], "#FFFFFF", 5), light=(-3, -3), width=7), turn=t)]
    cloth = stands([(CX - 300, CY + 60, 10), (CX - 290, CY - 20), (CX - 160, CY - 62), (CX + 20, CY - 76), (CX + 200, CY - 60), (CX + 310, CY - 14), (CX + 330, CY + 58, 10)], LACQ, [i for k in range(16) for i in fill(oval(CX - 260 + k * 37, CY - 24 + (k % 2) * 34, 13, 9), GILT)], light=(-7, -10))
    fringe = [i for k in range(32) for i in line([(CX - 296 + k * 20, CY + 52), (CX - 300 + k * 20, CY + 76)], (PAPERY, GILT)[k % 2].base, 13)]
    x, y = CX - 250, CY - 20
    head = stands([(x - 96, y + 56), (x - 104, y - 20), (x - 60, y - 76), (x + 20, y - 84), (x + 80, y - 40), (x + 88, y + 40), (x + 40, y + 74), (x - 50, y + 78)], GILT, light=(-8, -9)) + line(f"{x - 66},{y - 6} L{x - 30},{y - 2} / {x + 14},{y - 6} L{x + 50},{y - 10}", INK, 9) + [i for dx in (-50, 32) for i in stands(oval(x + dx, y - 34, 25, 11), PAPERY, light=None, width=6)] + stands(oval(x - 10, y + 16, 21, 14), LACQ, light=(-3, -3), width=7) + stands([(x - 66, y + 36, 8), (x + 50, y + 32, 8), (x + 38, y + 64, 10), (x - 54, y + 68, 10)], LACQ, line([(x - 48, y + 50), (x + 34, y + 47)], "#FFFFFF", 8), light=None, width=7) + stands(oval(x - 10, y - 74, 22), LACQ, light=(-3, -4), width=7)
    return fill(oval(CX, CY + 74, 350, 28), INK, .2) + shoes + fringe + cloth + head + stands([(CX + 300, CY - 10, 4), (CX + 370, CY - 54), (CX + 400, CY - 30), (CX + 380, CY + 10), (CX + 326, CY + 24, 4)], PAPERY, light=(-4, -5))

def cushions():
    def pad(x, y, c): return fill(oval(CX + x + 6, CY + y + 12, 92, 28), INK, .2) + stands([(CX + x - 92, CY + y - 14, 10), (CX + x, CY + y - 28), (CX + x + 92, CY + y - 14, 10), (CX + x + 86, CY + y + 14, 10), (CX + x, CY + y + 28), (CX + x - 86, CY + y + 14, 10)], c, line(oval(CX + x, CY + y - 4, 34, 10), GILT.base, 6), gleam([(CX + x - 66, CY + y - 6), (CX + x - 34, CY + y - 13)], 8, .5), light=(-4, -8)) + fill(oval(CX + x, CY + y - 4, 7, 4), GILT)
    tray = fill(oval(CX, CY + 20, 150, 30), INK, .2) + stands(poly([(CX - 130, CY - 26), (CX + 130, CY - 26), (CX + 150, CY + 20), (CX - 150, CY + 20)], 8), DARKWOOD, light=None) + stands(poly([(CX - 150, CY + 20), (CX + 150, CY + 20), (CX + 146, CY + 38), (CX - 146, CY + 38)], 5), DARKWOOD, light=None, width=7)
    pot = line([(CX + 30, CY - 30), (CX + 66, CY - 34), (CX + 58, CY - 4), (CX + 34, CY - 2)], INK, 13) + stands([(CX - 40, CY - 10, 1), (CX - 66, CY - 42, 3), (CX - 56, CY - 46, 3), (CX - 28, CY - 24)], INDIGO, light=None, width=6) + stands([(CX - 38, CY - 6), (CX - 28, CY - 42), (CX + 26, CY - 42), (CX + 40, CY - 6), (CX + 24, CY + 8, 4), (CX - 24, CY + 8, 4)], INDIGO, gleam([(CX - 24, CY - 12), (CX - 18, CY - 28)], 6), light=(-5, -5), width=7) + stands(oval(CX, CY - 45, 19, 7), INDIGO, light=None, width=6)
    cup = lambda x, y: stands([(CX + x - 15, CY + y - 11, 2), (CX + x + 15, CY + y - 11, 2), (CX + x + 9, CY + y + 6, 3), (CX + x - 9, CY + y + 6, 3)], PORC, light=None, width=6)
    return pad(-160, -60, LACQ) + pad(170, -62, JADE_) + tray + pot + cup(-90, -2) + cup(96, -4) + cup(76, 16) + pad(-270, 36, GILT) + pad(280, 34, INDIGO)

def bamboo_mat():
    mat = poly([(CX - 250, CY + 84), (CX - 210, CY - 76), (CX + 300, CY - 76), (CX + 356, CY + 84)], 6)
    slats = [i for k in range(26) for i in line([(CX - 240 + k * 23, CY + 84), (CX - 204 + k * 20, CY - 76)], CANE.shade, 5)] + [i for y in (-40, 0, 46) for i in line([(CX - 260, CY + y), (CX + 360, CY + y)], LACQ.base, 6)]
    slipper = stands([(CX - 350, CY + 20, 8), (CX - 346, CY - 14), (CX - 300, CY - 22), (CX - 240, CY - 6), (CX - 240, CY + 26, 8)], INDIGO, line([(CX - 346, CY + 14), (CX - 244, CY + 20)], "#FFFFFF", 6), light=(-4, -5), width=7)
    roll = stands([(CX - 286, CY + 90, 16), (CX - 246, CY - 78, 14), (CX - 190, CY - 78, 14), (CX - 220, CY + 90, 16)], CANE, [i for k in range(9) for i in line([(CX - 284 + k * 4.4, CY + 78 - k * 19), (CX - 214 + k * 3, CY + 78 - k * 19)], CANE.dark, 4, .5)], light=(-7, -3)) + stands(oval(CX - 253, CY + 86, 34, 17), CANE, line(oval(CX - 253, CY + 86, 17, 8), CANE.dark, 5), light=None, width=7)
    return fill(move(shape(mat), 8, 12), INK, .18) + stands(mat, CANE, slats, light=None) + slipper + roll

# ---------------------------------------------------------------------------------------------------- left, on 196,2010
L, LY = 196, 2010
def stone_lion():
    g = tones("#C9C6CE", "#9E9AAA", "#ECEAF0", "#6E6A7C")
    base = stands(box(L - 118, LY - 66, 236, 64, 9), g, line([(L - 92, LY - 34), (L + 92, LY - 34)], g.dark, 8), light=(-9, -8))
    body = stands([(L - 92, LY - 66, 5), (L - 104, LY - 150), (L - 70, LY - 232), (L + 70, LY - 232), (L + 104, LY - 150), (L + 92, LY - 66, 5)], g, light=(-12, -9)) + [i for x in (-54, 54) for i in stands([(L + x - 27, LY - 66, 8), (L + x - 24, LY - 170), (L + x + 24, LY - 170), (L + x + 27, LY - 66, 8)], g, light=(-6, 0), width=7) + stands(oval(L + x, LY - 72, 36, 20), g, light=(-4, -5), width=7)]
    curls_ = [i for k, (x, y) in enumerate(ring(L, LY - 296, 96, 13)) for i in stands(oval(x, y, 29), g, line([(x - 8, y + 4), (x + 4, y + 6), (x + 6, y - 6), (x - 6, y - 8)], g.dark, 5), light=(-4, -5), width=7)]
    face = stands([(L, LY - 380), (L + 66, LY - 356), (L + 80, LY - 292), (L + 48, LY - 226), (L, LY - 214), (L - 48, LY - 226), (L - 80, LY - 292), (L - 66, LY - 356)], g, light=(-9, -9)) + [i for x in (-31, 31) for i in fill(oval(L + x, LY - 312, 13, 15), "#FFFFFF") + fill(oval(L + x + 2, LY - 310, 6, 8), INK)] + stands(oval(L, LY - 280, 23, 15), g, light=(-3, -3), width=7) + stands([(L - 46, LY - 258, 6), (L + 46, LY - 258, 6), (L + 32, LY - 230, 8), (L - 32, LY - 230, 8)], LACQ, line([(L - 34, LY - 247), (L + 34, LY - 247)], "#FFFFFF", 9), light=None, width=7)
    apron = stands([(L - 48, LY - 196, 5), (L + 48, LY - 196, 5), (L + 62, LY - 96, 14), (L - 62, LY - 96, 14)], JADE_, prop(box(L - 25, LY - 146, 50, 34, 6), JADE_, light=None, width=5), light=(-5, -5), width=7)
    return shadow(L, LY + 2, 130, 14) + curls_ + body + apron + face + base

def rickshaw():
    wheel = stands(oval(L + 50, LY - 72, 74), DARKWOOD, light=(-5, -6)) + fill(oval(L + 50, LY - 72, 56), "#F0D9B4") + [i for t in range(0, 180, 30) for i in line([(L + 50 - 58 * math.cos(math.radians(t)), LY - 72 - 58 * math.sin(math.radians(t))), (L + 50 + 58 * math.cos(math.radians(t)), LY - 72 + 58 * math.sin(math.radians(t)))], INK, 7)] + stands(oval(L + 50, LY - 72, 14), GILT, light=None, width=7)
    shafts = line([(L + 20, LY - 130), (L - 110, LY - 96), (L - 190, LY - 40)], INK, 22) + line([(L + 20, LY - 130), (L - 110, LY - 96), (L - 190, LY - 40)], CANE.base, 9)
    seat = stands([(L - 76, LY - 232, 8), (L - 60, LY - 128, 10), (L + 140, LY - 128, 10), (L + 166, LY - 246, 10), (L + 130, LY - 252, 8), (L + 112, LY - 186), (L - 30, LY - 186), (L - 40, LY - 232, 8)], LACQ, light=(-6, -7))
    green = tones("#A8D07A", "#7CAA52", "#DDF2BC", "#4E7A34")
    cabbage = stands([(L - 36, LY - 200), (L - 60, LY - 270), (L - 20, LY - 336), (L + 44, LY - 350), (L + 110, LY - 330), (L + 136, LY - 264), (L + 112, LY - 196), (L + 38, LY - 182)], green, brush([(L + 40, LY - 190), (L + 44, LY - 260), (L + 36, LY - 334)], "#F4FBE4", 11), brush([(L + 38, LY - 210), (L - 4, LY - 250), (L - 34, LY - 290)], "#F4FBE4", 9), brush([(L + 42, LY - 220), (L + 84, LY - 256), (L + 110, LY - 296)], "#F4FBE4", 9), light=(-10, -10)) + stands([(L - 36, LY - 200, 3), (L - 72, LY - 240), (L - 76, LY - 300, 8), (L - 34, LY - 262), (L - 8, LY - 206, 3)], green, light=(-4, -5), width=7)
    pole = line([(L + 130, LY - 200), (L + 96, LY - 470)], INK, 19) + line([(L + 130, LY - 200), (L + 96, LY - 470)], CANE.base, 8)
    top = stands([(L - 86, LY - 402, 5), (L - 10, LY - 476), (L + 94, LY - 500), (L + 190, LY - 462), (L + 238, LY - 380, 5), (L + 184, LY - 396), (L + 132, LY - 390), (L + 78, LY - 408), (L + 20, LY - 396), (L - 34, LY - 410)], GILT, *[line([(L + 94, LY - 498), (L + x, LY - 400)], GILT.dark, 6) for x in (-30, 22, 80, 134, 186)], light=(-6, -9))
    return shadow(L, LY + 2, 186, 14) + shafts + pole + cabbage + seat + wheel + top

def vase():
    fish = lambda x, y, f: fill([(x - 42 * f, y), (x - 10 * f, y - 20), (x + 24 * f, y - 8), (x + 52 * f, y - 22, 3), (x + 46 * f, y + 18, 3), (x + 22 * f, y + 8), (x - 10 * f, y + 20)], INDIGO) + fill(oval(x - 24 * f, y - 4, 4), "#FFFFFF")
    waves = lambda y, w: [i for k in range(-4, 5) for i in line([(L + k * w / 4 - 12, y), (L + k * w / 4, y - 13), (L + k * w / 4 + 12, y)], INDIGO.base, 6)]
    body = stands([(L - 54, LY - 520, 7), (L + 54, LY - 520, 7), (L + 36, LY - 470), (L + 42, LY - 410), (L + 108, LY - 330), (L + 112, LY - 240), (L + 66, LY - 90), (L + 70, LY - 30, 8), (L - 70, LY - 30, 8), (L - 66, LY - 90), (L - 112, LY - 240), (L - 108, LY - 330), (L - 42, LY - 410), (L - 36, LY - 470)], PORC, waves(LY - 380, 90), fish(L - 20, LY - 300, 1), fish(L + 26, LY - 214, -1), waves(LY - 110, 90), line([(L - 50, LY - 450), (L, LY - 444), (L + 50, LY - 450)], INDIGO.base, 8), line([(L - 80, LY - 62), (L, LY - 54), (L + 80, LY - 62)], INDIGO.base, 9), gleam([(L - 84, LY - 262), (L - 82, LY - 322), (L - 62, LY - 356)], 12, .9), light=(-12, -7))
    step = stands(poly([(L + 40, LY - 56), (L + 166, LY - 56), (L + 182, LY - 10), (L + 24, LY - 10)], 7), DARKWOOD, light=None) + stands(box(L + 24, LY - 14, 158, 26, 6), DARKWOOD, light=(-3, -4), width=7)
    return shadow(L, LY + 2, 110, 14) + body + stands(box(L - 80, LY - 34, 160, 34, 9), DARKWOOD, light=(-4, -7)) + step

def drum():
    stand_ = f"{L - 128},{LY} L{L + 80},{LY - 170} / {L + 128},{LY} L{L - 80},{LY - 170}"
    shell = stands([(L - 118, LY - 330, 8), (L + 118, LY - 330, 8), (L + 146, LY - 240), (L + 118, LY - 144, 8), (L - 118, LY - 144, 8), (L - 146, LY - 240)], LACQ, [i for k in range(9) for i in fill(oval(L - 108 + k * 27, LY - 162, 7), GILT) + fill(oval(L - 108 + k * 27, LY - 304, 7), GILT)], fill(oval(L, LY - 232, 34), GILT), line(oval(L, LY - 232, 18), LACQ.base, 7), gleam([(L - 116, LY - 220), (L - 108, LY - 272)], 12, .5), light=(-12, -9))
    skin = stands(oval(L, LY - 332, 122, 30), PAPERY, light=(-4, -6))
    bowl = stands([(L - 44, LY - 372, 4), (L + 44, LY - 372, 4), (L + 28, LY - 332, 9), (L - 28, LY - 332, 9)], INDIGO, light=(-5, -5), width=7) + [i for x, y in ((-24, -380), (0, -386), (24, -380), (-10, -376), (12, -374)) for i in stands(oval(L + x, LY + y, 12), LEAFY, light=(-2, -3), width=5)] + [i for x, y in ((70, -330), (88, -338), (-72, -326)) for i in stands(oval(L + x, LY + y, 9), LEAFY, light=None, width=5)]
    sticks = line(f"{L + 204},{LY - 6} L{L + 166},{LY - 186}", INK, 21) + line(f"{L + 204},{LY - 6} L{L + 166},{LY - 186}", CANE.base, 9) + stands(oval(L + 164, LY - 194, 20), LACQ, light=(-3, -4), width=7)
    return shadow(L, LY + 2, 150, 14) + line(stand_, INK, 32) + line(stand_, DARKWOOD.light, 16) + shell + skin + bowl + sticks

def nibbled():
    stems = []
    for x, h in ((-56, 330), (-26, 344), (6, 332), (38, 340), (66, 330)):
        stems += stands(poly([(L + x - 12, LY - 130), (L + x - 11, LY - h + 6), (L + x - 3, LY - h - 6), (L + x + 4, LY - h + 8), (L + x + 12, LY - h), (L + x + 12, LY - 130)], 2), LEAFY, *[line([(L + x - 14, y), (L + x + 14, y)], LEAFY.dark, 7) for y in range(LY - 290, LY - 130, 52)], light=(-5, 0), width=7)
    leaves = [i for x, y, t in ((-70, -230, 200), (-40, -270, 190), (76, -260, -16), (60, -210, 14), (-66, -180, 168)) for i in move(stands([(L + x, LY + y, 2), (L + x + 34, LY + y - 15), (L + x + 74, LY + y, 2), (L + x + 34, LY + y + 13)], LEAFY, light=(-3, -4), width=7), turn=t, about=f"{L + x},{LY + y}")]
    bits = [i for x, y, t in ((130, 0, 20), (158, 10, -30), (-140, 4, 10)) for i in move(fill([(L + x - 22, LY + y, 1), (L + x, LY + y - 8), (L + x + 22, LY + y, 1), (L + x, LY + y + 8)], LEAFY.dark), turn=t)]
    return shadow(L, LY + 2, 120, 14) + leaves + stems + stands([(L - 104, LY - 134, 8), (L + 104, LY - 134, 8), (L + 84, LY, 16), (L - 84, LY, 16)], JADE_, line([(L - 96, LY - 100), (L, LY - 92), (L + 96, LY - 100)], JADE_.dark, 7), gleam([(L - 72, LY - 76), (L - 66, LY - 40)], 11), light=(-12, -7)) + stands(box(L - 116, LY - 156, 232, 30, 10), JADE_, light=(-4, -7)) + bits

def sedan():
    poles_ = line(f"{L - 216},{LY - 150} L{L + 216},{LY - 150}", INK, 26) + line(f"{L - 216},{LY - 150} L{L + 216},{LY - 150}", CANE.base, 12)
    roof = stands([(L - 150, LY - 396, 7), (L - 90, LY - 430), (L, LY - 492, 8), (L + 90, LY - 430), (L + 150, LY - 396, 7), (L + 120, LY - 372), (L - 120, LY - 372)], GILT, light=(-8, -8)) + stands(oval(L, LY - 494, 17), LACQ, light=(-3, -3), width=7)
    inside_ = fill(box(L - 106, LY - 380, 212, 300, 5), LACQ.dark)
    steam_ = [i for x in (-22, 18) for i in brush([(L + x, LY - 300), (L + x - 13, LY - 326), (L + x + 9, LY - 350), (L + x - 4, LY - 368)], "#FFFFFF", 14, both=True, alpha=.9)]
    tureen = line(f"{L - 60},{LY - 214} L{L - 82},{LY - 206} / {L + 60},{LY - 214} L{L + 82},{LY - 206}", INK, 15) + stands([(L - 66, LY - 236, 6), (L + 66, LY - 236, 6), (L + 44, LY - 172, 12), (L - 44, LY - 172, 12)], PORC, line([(L - 56, LY - 212), (L, LY - 206), (L + 56, LY - 212)], INDIGO.base, 7), light=(-7, -5), width=7) + stands([(L - 70, LY - 234, 5), (L - 50, LY - 268), (L, LY - 280), (L + 50, LY - 268), (L + 70, LY - 234, 5)], PORC, light=(-5, -6), width=7) + stands(oval(L, LY - 286, 12), INDIGO, light=None, width=6)
    seat = stands(box(L - 104, LY - 174, 208, 40, 8), GILT, light=(-4, -7))
    curtain = lambda s: stands([(L + s * 112, LY - 378, 4), (L + s * 30, LY - 378, 4), (L + s * 54, LY - 280), (L + s * 92, LY - 230), (L + s * 84, LY - 140, 6), (L + s * 112, LY - 140, 4)], LACQ, brush([(L + s * 70, LY - 370), (L + s * 82, LY - 290), (L + s * 102, LY - 236)], LACQ.dark, 9), light=None) + fill(oval(L + s * 96, LY - 232, 12, 7), GILT)
    frame = stands(box(L - 124, LY - 386, 22, 380, 5), LACQ, light=(-4, 0)) + stands(box(L + 102, LY - 386, 22, 380, 5), LACQ, light=(-4, 0)) + stands(box(L - 124, LY - 130, 248, 106, 8), LACQ, line(box(L - 96, LY - 108, 192, 60, 8), GILT.base, 7), light=(-8, -8))
    return shadow(L, LY + 2, 150, 14) + inside_ + steam_ + seat + tureen + curtain(-1) + curtain(1) + poles_ + frame + roof

# ---------------------------------------------------------------------------------------------------- right, on 1150,1990
R, RY = 1150, 1990
def kumquat():
    crown = [(R + dx, RY + dy) for dx, dy in ((-100, -222), (-130, -290), (-104, -352), (-60, -384), (-14, -424), (40, -418), (84, -376), (124, -330), (128, -262), (90, -214), (20, -200), (-40, -206))]
    fruits = [i for x, y in ((-76, -270), (-24, -360), (40, -340), (-40, -300), (16, -270), (76, -290), (-8, -232), (60, -238), (-70, -334), (6, -392)) for i in stands(oval(R + x, RY + y, 17), TANGERINE, fill(oval(R + x - 6, RY + y - 6, 4.5), "#FFFFFF", .8), light=(-3, -4), width=6)]
    env = [i for x, y, t in ((-104, -240, -6), (104, -252, 8), (34, -196, 3)) for i in line([(R + x, RY + y - 36), (R + x, RY + y - 6)], GILT.base, 5) + move(stands(box(R + x - 19, RY + y - 6, 38, 54, 4), LACQ, fill(oval(R + x, RY + y + 20, 9), GILT), light=(-3, -4), width=6), turn=t)]
    return shadow(R, RY + 2, 112, 13) + line([(R, RY - 120), (R - 4, RY - 230)], INK, 29) + line([(R, RY - 120), (R - 4, RY - 230)], DARKWOOD.light, 13) + stands(crown, LEAFY, *[brush([(R + x, RY + y), (R + x + 20, RY + y - 12), (R + x + 42, RY + y - 8)], LEAFY.light, 12, both=True) for x, y in ((-96, -310), (-30, -396), (46, -372), (-60, -240), (70, -320))], light=(-11, -12)) + fruits + env + stands([(R - 78, RY - 124, 7), (R + 78, RY - 124, 7), (R + 58, RY, 14), (R - 58, RY, 14)], LACQ, line(letters("8", R - 12, RY - 84, 44), GILT.base, 11), light=(-11, -6)) + stands(box(R - 88, RY - 144, 176, 30, 10), LACQ, light=(-4, -7))

def screen():
    art = shadow(R, RY + 2, 168, 13) + stands([(R + 106, RY - 4, 6), (R + 112, RY - 26), (R + 140, RY - 24), (R + 162, RY - 4, 7)], INDIGO, light=(-3, -3), width=7)
    for k in range(4):
        x, d = R - 150 + k * 72, (0, 22)[k % 2]
        panel = poly([(x, RY - 380 + d), (x + 72, RY - 402 + 22 * (k % 2) + (22 - d)), (x + 72, RY - 22 + (22 - d)), (x, RY - 22 + d)], 4)
        crane = lambda px, py, s: fill([(px - 19 * s, py), (px, py - 11 * s), (px + 15 * s, py - 4 * s), (px + 3 * s, py + 11 * s)], "#FFFFFF") + line([(px - 12 * s, py - 4 * s), (px - 17 * s, py - 25 * s), (px - 7 * s, py - 36 * s)], "#FFFFFF", 5 * s) + fill(oval(px - 6 * s, py - 38 * s, 4 * s), LACQ) + line([(px, py + 9 * s), (px + 1 * s, py + 30 * s)], INK, 3) + fill(oval(px + 15 * s, py, 7 * s, 5 * s), INK)
        art += stands(panel, GILT, crane(x + 36, RY - 120 + d, 1), *([crane(x + 36, RY - 280 + d, .9)] if k % 2 else [fill([(x - 4, RY - 240), (x + 30, RY - 256), (x + 80, RY - 244), (x + 40, RY - 228)], GILT.light)]), light=(-5, -7))
    return art

def clay_guard():
    c = tones("#C98E68", "#A36A4A", "#EBBD9C", "#6E4430")
    legs = [i for x in (-38, 38) for i in stands(box(R + x - 25, RY - 124, 50, 112, 9), c, light=(-5, 0)) + stands(box(R + x - 34, RY - 28, 68, 30, 9), c, light=(-4, -5))]
    robe = stands([(R - 76, RY - 300, 12), (R + 76, RY - 300, 12), (R + 96, RY - 108, 10), (R - 96, RY - 108, 10)], c, *[i for y in range(RY - 276, RY - 170, 30) for i in [line([(R - 84, y), (R, y + 8), (R + 84, y)], c.dark, 6)]], *[line([(R + x, RY - 290), (R + x * 1.1, RY - 168)], c.dark, 5) for x in (-46, -15, 15, 46)], light=(-11, -8))
    belt = stands(box(R - 90, RY - 176, 180, 25, 8), c, light=(-3, -6), width=7)
    arm = stands([(R + 62, RY - 292, 8), (R + 106, RY - 268), (R + 120, RY - 206), (R + 92, RY - 190), (R + 74, RY - 230, 4)], c, light=(-5, -6)) + line([(R + 112, RY - 8), (R + 112, RY - 400)], INK, 23) + line([(R + 112, RY - 8), (R + 112, RY - 400)], OAK.base, 10) + stands([(R + 78, RY - 428, 4), (R + 148, RY - 432, 4), (R + 138, RY - 388), (R + 90, RY - 384)], CHROME, light=(-4, -5), width=7) + stands(oval(R + 108, RY - 214, 25), c, light=(-4, -5), width=7)
    head = stands([(R, RY - 402), (R + 48, RY - 386), (R + 50, RY - 330), (R + 26, RY - 292), (R - 26, RY - 292), (R - 50, RY - 330), (R - 48, RY - 386)], c, light=(-8, -8)) + line([(R - 32, RY - 350), (R - 14, RY - 346)], INK, 7) + line([(R + 14, RY - 346), (R + 32, RY - 350)], INK, 7) + line([(R - 26, RY - 316), (R, RY - 324), (R + 26, RY - 316)], c.dark, 10) + stands(oval(R + 12, RY - 418, 25, 23), c, light=(-4, -5), width=7) + line([(R - 48, RY - 384), (R, RY - 392), (R + 48, RY - 384)], c.dark, 9)
    return shadow(R, RY + 2, 112, 13) + legs + robe + belt + head + arm

def tea_stove():
    b = tones("#B98A4A", "#8E642E", "#E3BE84", "#5E3F18")
    legs = [i for x, t in ((-76, -8), (0, 0), (76, 8)) for i in move(stands([(R + x - 15, RY - 130, 5), (R + x + 15, RY - 130, 5), (R + x + 20, RY - 20), (R + x + 25, RY, 6), (R + x - 25, RY, 6), (R + x - 20, RY - 20)], b, light=(-4, 0)), turn=t, about=f"{R + x},{RY}")]
    embers = stands(oval(R, RY - 30, 66, 17), tones("#5C4650"), light=None) + [i for x, y in ((-36, -36), (-10, -42), (16, -38), (38, -34), (0, -28)) for i in fill(oval(R + x, RY + y, 15, 9), "#FF7A3C") + fill(oval(R + x, RY + y, 7, 4), "#FFE08A")]
    kettle = stands([(R - 92, RY - 156, 3), (R - 142, RY - 238, 5), (R - 122, RY - 250, 5), (R - 70, RY - 210)], b, light=(-3, -4)) + stands([(R - 110, RY - 178), (R - 88, RY - 256), (R, RY - 282), (R + 88, RY - 256), (R + 110, RY - 178), (R + 70, RY - 110), (R - 70, RY - 110)], b, line([(R - 104, RY - 206), (R, RY - 192), (R + 104, RY - 206)], b.dark, 8), [i for k in range(6) for i in fill(oval(R - 80 + k * 32, RY - 172, 7), b.light)], gleam([(R - 80, RY - 214), (R - 62, RY - 244), (R - 34, RY - 258)], 12, .7), light=(-12, -11)) + stands([(R - 50, RY - 272, 5), (R - 36, RY - 296), (R + 36, RY - 296), (R + 50, RY - 272, 5)], b, light=(-4, -5)) + stands(oval(R, RY - 306, 15), GILT, light=None, width=7)
    loop = line([(R - 76, RY - 262), (R - 62, RY - 366), (R, RY - 392), (R + 62, RY - 366), (R + 76, RY - 262)], INK, 27) + line([(R - 76, RY - 262), (R - 62, RY - 366), (R, RY - 392), (R + 62, RY - 366), (R + 76, RY - 262)], b.base, 12)
    return shadow(R, RY + 2, 118, 13) + legs + embers + loop + kettle + steam(R - 142, RY - 264, .6, .9, 2)

def crane():
    b = tones("#5FA08C", "#3F7A6A", "#A8D8C8", "#265246")
    leg = line(f"{R},{RY - 20} L{R + 4},{RY - 190} / {R + 30},{RY - 200} L{R + 60},{RY - 130}! L{R + 16},{RY - 112}", INK, 21) + line(f"{R},{RY - 20} L{R + 4},{RY - 190} / {R + 30},{RY - 200} L{R + 60},{RY - 130}! L{R + 16},{RY - 112}", b.base, 9)
    body = stands([(R - 70, RY - 232), (R - 30, RY - 286), (R + 40, RY - 280), (R + 128, RY - 210, 5), (R + 70, RY - 186), (R - 20, RY - 180)], b, brush([(R - 20, RY - 240), (R + 30, RY - 232), (R + 86, RY - 208)], b.dark, 8), brush([(R - 16, RY - 216), (R + 24, RY - 206), (R + 60, RY - 196)], b.dark, 7), light=(-9, -9))
    neck = line([(R - 44, RY - 240), (R - 82, RY - 300), (R - 52, RY - 350), (R - 56, RY - 396)], INK, 39) + line([(R - 44, RY - 240), (R - 82, RY - 300), (R - 52, RY - 350), (R - 56, RY - 396)], b.base, 22)
    head = stands([(R - 76, RY - 408, 3), (R - 136, RY - 392, 3), (R - 76, RY - 388, 3)], GILT, light=None, width=7) + stands(oval(R - 56, RY - 402, 29, 25), b, fill(oval(R - 64, RY - 404, 5.5), INK), light=(-4, -5))
    bowl = stands([(R - 106, RY - 458, 4), (R - 2, RY - 462, 4), (R - 24, RY - 426, 9), (R - 82, RY - 424, 9)], PORC, line([(R - 96, RY - 444), (R - 14, RY - 447)], INDIGO.base, 7), light=(-5, -5), width=7) + stands(oval(R - 54, RY - 462, 50, 12), TANGERINE, light=None, width=6)
    return shadow(R, RY + 2, 84, 12) + leg + neck + body + head + bowl + stands([(R - 66, RY, 9), (R - 40, RY - 30, 9), (R + 46, RY - 30, 9), (R + 72, RY, 9)], STONEY, light=(-6, -6))

def rice_cooker():
    body = stands([(R - 116, RY - 300, 10), (R + 116, RY - 300, 10), (R + 106, RY - 8, 34), (R - 106, RY - 8, 34)], PORC, fill(box(R - 64, RY - 196, 128, 88, 14), LACQ), fill(oval(R - 34, RY - 152, 12), "#FFE08A") + fill(oval(R - 34, RY - 152, 22), "#FFE08A", .3), line(letters("40", R - 4, RY - 172, 38), "#FFFFFF", 10), gleam([(R - 92, RY - 220), (R - 88, RY - 100)], 13, .9), light=(-12, -6))
    lid = stands([(R - 122, RY - 296, 9), (R - 104, RY - 372), (R, RY - 400), (R + 104, RY - 372), (R + 122, RY - 296, 9)], PORC, light=(-11, -10)) + stands(box(R - 126, RY - 314, 252, 27, 10), LACQ, light=(-3, -6), width=7) + stands(box(R - 34, RY - 424, 68, 30, 11), LACQ, light=(-3, -5), width=7)
    ladder = f"{R + 70},{RY + 6} L{R + 96},{RY - 330} / {R + 124},{RY + 6} L{R + 142},{RY - 330}"
    rungs = "/ ".join(f"{R + 74 + k * 4},{RY - 30 - k * 52} L{R + 126 + k * 3},{RY - 30 - k * 52}" for k in range(6))
    return shadow(R, RY + 2, 136, 14) + [i for x in (-30, 6) for i in brush([(R + x, RY - 430), (R + x - 14, RY - 462), (R + x + 9, RY - 490)], "#FFFFFF", 17, both=True, alpha=.9)] + body + lid + line(ladder, INK, 20) + line(rungs, INK, 18) + line(rungs, CANE.base, 7) + line(ladder, CANE.base, 9)

FLOOR = {"DRAGON_RUG": dragon_rug, "MOON_RUG": moon_rug, "STONES": stones, "LION": lion, "CUSHIONS": cushions, "BAMBOO_MAT": bamboo_mat,
         "STONE_LION": stone_lion, "RICKSHAW": rickshaw, "VASE": vase, "DRUM": drum, "NIBBLED_BAMBOO": nibbled, "SEDAN_CHAIR": sedan,
         "KUMQUAT_TREE": kumquat, "SCREEN": screen, "CLAY_GUARD": clay_guard, "TEA_STOVE": tea_stove, "CRANE": crane, "RICE_COOKER": rice_cooker}
