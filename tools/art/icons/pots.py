"""The game with the three pots: curtain, stove, pots, lids, steam, and the stove of the chosen pot. Canvas 1280 x 2272.

Each country has its small tiles and its towel (the stove) and its big tiles (the chosen pot); all the rest is shared.
"""
from kit import *

W, H = 1280, 2272
VELVET = tones("#C9364B", "#9A2340", "#EE6C76", "#701833")
COPPER = tones("#E0925F", "#BE6A3E", "#F9C8A0", "#8E4628")
IRON = tones("#56506B", "#3B3650", "#8A84A3", "#2A263B")
STOVE = tones("#F7E3BE", "#E2BE88", "#FFF6E3", "#B98A52")

# ---------------------------------------------------------------------------------------------------- the curtain
def velvet(w, h, folds, flip=False):
    """One half of the curtain, w wide and h high, its open edge at the right; gold braid along the hem."""
    step = w / folds
    hem = [(w - step * k, h - (26 if k % 2 else 0)) for k in range(folds + 1)]
    outline = [(0, -20, 0), (w, -20, 0), (w + 8, h * .35), (w - 6, h * .7), (w, h, 10), *hem[1:-1], (0, h, 0)]
    a = []
    for k in range(folds):
        x = step * k
        a += fill([(x + step * .56, -30, 0), (x + step, -30, 0), (x + step * 1.02, h * .5), (x + step, h + 40, 0), (x + step * .5, h + 40, 0), (x + step * .62, h * .5)], VELVET.shade, .85)
        a += fill([(x + step * .8, -30, 0), (x + step, -30, 0), (x + step * 1.02, h * .5), (x + step, h + 40, 0), (x + step * .78, h + 40, 0), (x + step * .86, h * .5)], VELVET.dark, .55)
        a += brush([(x + step * .26, -20), (x + step * .22, h * .4), (x + step * .28, h * .9)], VELVET.light, step * .13, both=True, alpha=.55)
    braid = [(x, y - 62) for x, y in hem[::-1]]
    a += line(braid, GOLD.shade, 40) + line(braid, GOLD.base, 28) + line(braid, GOLD.light, 6)
    for k in range(folds * 4):                                       # fringe
        x = step / 4 * (k + .5)
        a += line([(x, h - 48 - 13 * abs(math.cos(math.pi * x / step / 2))), (x, h - 6)], GOLD.shade, 7)
    art = part(outline, VELVET, a, light=None, width=10)
    return move(art, flip=True, about=f"{w / 2},0") if flip else art

def pelmet(y=250, drop=120, n=5):
    """Hangs over the stage from edge to edge, in scallops with tassels."""
    step = W / n
    edge = []
    for k in range(n): edge += [(W - step * k, y, 0), (W - step * (k + .25), y + drop * .72), (W - step * (k + .5), y + drop), (W - step * (k + .75), y + drop * .72)]
    outline = [(-20, -20, 0), (W + 20, -20, 0), (W + 20, y, 0), *edge, (0, y, 0), (-20, y, 0)]
    a = []
    for k in range(n):
        x, m = step * k, step * (k + .5)
        a += sum((brush([(m + d * step * .42, -10), (m + d * step * .36, y * .6), (m + d * step * .2, y + drop * (.86 - abs(d) * .4))], VELVET.shade, 34, both=True) for d in (-.9, -.45, 0.05, .5, .95)), [])
        a += brush([(x + step * .22, 20), (x + step * .24, y * .6), (x + step * .34, y + drop * .5)], VELVET.light, 16, both=True, alpha=.5)
        rim = [(x, y - 8), (x + step * .25, y + drop * .72 - 15), (m, y + drop - 15), (x + step * .75, y + drop * .72 - 15), (x + step, y - 8)]
        a += line(rim, GOLD.shade, 30) + line(rim, GOLD.base, 18)
    art = fill(move(shape(outline), 0, 22), "#3A0F1E", .26) + part(outline, VELVET, a, light=None, width=10)
    for k in range(1, n): art += tassel(step * k, y - 14)
    return art

def tassel(x, y, s=1):
    q = lambda *p: [(x + a * s, y + b * s, *r) for a, b, *r in p]
    strands = part(q((-15, 34), (15, 34), (25, 104, 8), (0, 112), (-25, 104, 8)), GOLD, line(q((-8, 46), (-11, 98)), GOLD.shade, 5) + line(q((7, 46), (9, 98)), GOLD.shade, 5), light=(-5, 0), width=8)
    return strands + part(oval(x, y + 22 * s, 21 * s, 20 * s), GOLD, light=(-4, -5), width=8)

def drape(flip=False):
    """What is left of the curtain beside the stage, tied back."""
    outline = "-40,140! 196,140! 176,420 124,700 74,880 60,960 92,1090 140,1280 150,1460!10 60,1484 -40,1470!"
    folds = sum((brush(p, c, w, alpha=a) for p, c, w, a in (("150,150 140,430 96,700 54,900", VELVET.shade, 46, 1), ("90,150 84,430 60,700 30,900", VELVET.shade, 40, 1), ("30,150 30,430 20,700 4,900", VELVET.shade, 36, 1),
                 ("118,160 110,400 78,660", VELVET.light, 18, .55), ("62,160 58,400 42,660", VELVET.light, 15, .5), ("64,990 84,1160 114,1470", VELVET.shade, 30, 1), ("30,990 40,1180 56,1480", VELVET.shade, 28, 1), ("10,990 12,1180 8,1480", VELVET.shade, 22, 1))), [])
    hem = line("-40,1424 60,1436 150,1414", GOLD.shade, 40) + line("-40,1424 60,1436 150,1414", GOLD.base, 26)
    art = part(outline, VELVET, folds, hem, light=None, width=10)
    art += part("-40,900! 40,908 88,930!14 84,976!14 30,990 -40,984!", GOLD, line("-40,944 30,950 80,954", GOLD.shade, 6), light=(-4, -10)) + tassel(66, 966, 1.15)
    return move(art, flip=True, about=f"{W / 2},0") if flip else art

def lamps(w, h):
    """Around the sign; neighbours are lit in turns."""
    upper, lower = ([(t * (w / 2 - 64), s * (h / 2 - 24) + s * 11 * (1 - t * t)) for t in (-1 + 2 * k / 10 for k in range(11))] for s in (-1, 1))
    right, left = ([(s * (w / 2 - 24), y * h * .17) for y in (-1, 1)] for s in (1, -1))
    return upper + right + lower[::-1] + left[::-1]

def shining(every, w=860, h=230):
    """The light of every second lamp, on a ground as large as the sign's."""
    ground = fill(box(-w / 2, -h / 2, w, h, 70, 12), "#FFFFFF", 0)
    return ground + sum((fill(oval(x, y, 30), "#FFF3B0", .45) + fill(oval(x, y, 19), "#FFFFFF", .85) for x, y in lamps(w, h)[every::2]), [])

def sign(w=860, h=230, rope=190):
    """The board with the game's name (the letters are the game's); lamps run around it. 0,0 is its middle."""
    ropes = sum((line([(x, -h / 2 - rope), (x, -h / 2 + 20)], INK, 25) + line([(x, -h / 2 - rope), (x, -h / 2 + 20)], GOLD.base, 10) for x in (-w * .34, w * .34)), [])
    rim = box(-w / 2, -h / 2, w, h, 70, 12)
    board = part(rim, GOLD, part(box(-w / 2 + 46, -h / 2 + 46, w - 92, h - 92, 40, 9), tones("#8E2440", "#701833"), light=(8, 9), width=8), light=(-8, -12))
    bulbs = sum((fill(oval(x, y, 17), "#FFFFFF", .4) + part(oval(x, y, 12), tones("#FFF9DC", "#FFE08A"), light=(-2, -3), width=5, line=GOLD.dark) for x, y in lamps(w, h)), [])
    return ropes + board + bulbs

# ---------------------------------------------------------------------------------------------------- the walls
def tile(country, x, y, s, odd):
    """One tile; s is its size without the joint."""
    m = lambda a, b: (x + a * s, y + b * s)
    cx, cy = m(.5, .5)
    if country == "Italy":
        if odd: return fill(box(x, y, s, s, s * .09, 0), "#F3DDB0") + line([m(.14, .36), m(.14, .14), m(.36, .14)], "#FFF3D6", s * .05, .9)
        petal = sum((move(fill([(cx, cy - s * .06, 0), (cx + s * .1, cy - s * .22), (cx, cy - s * .38, 1), (cx - s * .1, cy - s * .22)], "#8DA24A" if t % 180 else "#D9673E"), turn=t, about=f"{cx},{cy}") for t in (0, 90, 180, 270)), [])
        dots = sum((fill(oval(*m(a, b), s * .05), "#E9B45C") for a in (.17, .83) for b in (.17, .83)), [])
        return fill(box(x, y, s, s, s * .09, 0), "#FFF1D2") + petal + fill(oval(cx, cy, s * .075), "#E9B45C") + dots
    if country == "USA":
        if odd: return fill(box(x, y, s, s, s * .07, 0), "#8ED8C4") + line([m(.14, .36), m(.14, .14), m(.36, .14)], "#C9F2E6", s * .05, .9)
        return fill(box(x, y, s, s, s * .07, 0), "#F4FBF7") + fill(poly(ring(cx, cy, s * .2, 5, s * .1, -86), s * .02), "#E0413A" if (int(x / s) + int(y / s)) % 4 else "#2E4A7D", .85)
    if odd: return fill(box(x, y, s, s, s * .08, 0), "#A5D6BC") + line([m(.14, .36), m(.14, .14), m(.36, .14)], "#CDEBDA", s * .05, .8)
    knot = line(poly([m(.2, .2), m(.8, .2), m(.8, .8), m(.2, .8)], s * .05), "#E9BE72", s * .045) + sum((fill(oval(cx + a * s * .12, cy + b * s * .12, s * .1), "#E27E6C") for a, b in ((1, 0), (-1, 0), (0, 1), (0, -1))), [])
    return fill(box(x, y, s, s, s * .08, 0), "#FBE9C4") + knot + fill(oval(cx, cy, s * .06), "#E9BE72")

def tiles(country, size):
    """Two rows of tiles, W wide: the game lays them below each other. The small ones are 116 units large, the big ones 290."""
    joint = {"Italy": "#DDBB83", "USA": "#6FBBA8", "China": "#84BDA2"}[country]
    a = rect(0, 0, W, 2 * size, joint)
    for r in range(2):
        for c in range(math.ceil(W / size)): a += tile(country, c * size + size * .025, r * size + size * .025, size * .95, (r + c) % 2)
    return a

# ---------------------------------------------------------------------------------------------------- the stove
def towel(country):
    """Hangs on the oven's rail; 0,0 is the middle of its upper edge."""
    c = {"Italy": (PAPER, "#5F9A48", "#E0483A"), "USA": (tones("#FFFFFF", "#DCE6F2"), "#2E4A7D", "#E0413A"), "China": (tones("#D8433A", "#AB2C30"), "#F3B73E", "#F3B73E")}[country]
    stripes = [line([(-120, y), (0, y + 8), (120, y)], colour, 16) for y, colour in ((212, c[1]), (246, c[2]))]
    emblem = {"Italy": hat_mark(0, 116, 92, "#E0483A"), "USA": fill(poly(ring(0, 112, 52, 5, 26, -84), 5), "#E0413A"),
              "China": line(oval(0, 112, 44), "#F3B73E", 10) + fill(box(-16, 96, 32, 32, 4, 0), "#F3B73E")}[country]
    fringe = line(" / ".join(f"{x},292 {x + 2},314" for x in range(-96, 100, 24)), c[0].dark, 7)
    return fringe + part("-104,-6!14 104,-6!14 110,140 106,292!8 0,300 -108,290!8 -100,140", c[0], *stripes, emblem, brush("70,20 78,150 72,286", c[0].shade, 18), brush("-60,20 -70,140 -62,200", c[0].shade, 13), light=(-9, -8))

def bread():
    """Rises in the oven, whatever the player decides."""
    a = line([(160, 2076), (1120, 2076)], "#3A1A16", 9)
    for k, x in enumerate(range(262, 1100, 126)):
        a += fill([(x - 56, 2074, 12), (x - 54, 2026), (x, 1996 - 6 * (k % 2)), (x + 54, 2026), (x + 56, 2074, 12)], "#B65A2C") + fill([(x - 50, 2062, 10), (x - 48, 2022), (x - 6, 1998 - 6 * (k % 2)), (x + 40, 2022), (x + 42, 2062, 10)], "#E8954A")
        a += line([(x - 26, 2022), (x - 14, 2034)], "#FFD08A", 7) + line([(x + 2, 2014), (x + 14, 2026)], "#FFD08A", 7)
    return a

def stove():
    """From y 1440 down to the lower edge: plates, front, oven door with its rail at y 1800."""
    a = rect(-10, 1690, W + 20, 720, "#EFD2A0>#DFB375")
    door = part(box(80, 1762, 1120, 700, 46, 3), STOVE, light=(-8, -12))
    glass = part(box(170, 1890, 940, 540, 40, 3), IRON, rect(170, 1890, 940, 540, "#5E2B25>#B0522C"), fill(oval(640, 2290, 460, 190), "#FF9A3C", .7), fill(oval(640, 2320, 330, 150), "#FFD36B", .7),
                 bread(), fill(poly([(250, 2320), (470, 1880), (560, 1880), (340, 2320)], 0), "#FFFFFF", .1), light=None)
    rail = sum((part(box(x, 1792, 38, 44, 12), STEEL, light=(-4, -4), width=8) for x in (140, 1102)), []) + part(box(120, 1800, 1040, 30, 15, 1), STEEL, shine("150,1811 420,1811", 6, .9, dot=False), light=(-3, -8), width=8)
    front = part(poly([(-20, 1604), (1300, 1604), (1300, 1752), (-20, 1752)], 6), STOVE, rect(-20, 1604, 1320, 22, STOVE.shade, .7), light=None)
    knobs = []
    for x, t in ((214, 30), (356, -24), (640, 10), (924, -36), (1066, 22)):
        knobs += fill(oval(x + 5, 1688, 46), STOVE.shade) + part(oval(x, 1680, 41), RED if x != 640 else GOLD, light=(-6, -7)) + move(part(box(x - 9, 1644, 18, 48, 8, 0), PAPER, light=None, width=7), turn=t, about=f"{x},1680")
    top = part(poly([(60, 1446), (1220, 1446), (1310, 1612), (-30, 1612)], 14), IRON, line([(70, 1460), (1210, 1460)], IRON.light, 6, .6), light=(-4, -10))
    grates = sum((fill(oval(x, 1530, 176, 44), IRON.dark) + line(oval(x, 1528, 160, 36), IRON.light, 7, .7) + line([(x - 150, 1528), (x + 150, 1528)], IRON.light, 7, .5) for x in (232, 640, 1048)), [])
    return a + door + glass + rail + front + knobs + top + grates

def flames(x=0, y=0, w=250):
    """A ring of blue and gold tongues under a pot."""
    a = []
    for k in range(7):
        u, tall = -w / 2 + w / 6 * k, (50, 62, 54, 66, 54, 62, 50)[k]
        tongue = lambda hh, ww, c: fill([(x + u, y - hh, 3), (x + u + ww, y - hh * .4), (x + u + ww * .7, y), (x + u - ww * .7, y), (x + u - ww, y - hh * .4)], c)
        a += tongue(tall, 24, "#3FA8E0") + tongue(tall * .74, 16, "#8FE0F2") + tongue(tall * .44, 9, "#FFFFFF")
    return a

# ---------------------------------------------------------------------------------------------------- the pots; 0,0 is the middle of the bottom
def ear(x, y, tone, s):
    return line([(x, y), (x + 44 * s, y - 6), (x + 46 * s, y + 34), (x, y + 34)], INK, 41) + line([(x, y), (x + 44 * s, y - 6), (x + 46 * s, y + 34), (x, y + 34)], tone.base, 22) + line([(x, y - 4), (x + 40 * s, y - 10)], tone.light, 6, .8)

def pot_left():
    tone = RED
    a = ear(-150, -170, tone, -1) + ear(150, -170, tone, 1)
    body = "-160,-226! 160,-226! 158,-110 140,-34 112,-4!16 0,6 -112,-4!16 -140,-34 -158,-110"
    a += part(body, tone, hat_mark(0, -104, 104, "#FFF6E3", tone.shade), shine("-128,-176 -126,-120 -112,-70", 14, .5), light=(-20, -10))
    return a + part(box(-172, -244, 344, 40, 18, 2), tone, shine("-146,-230 -70,-232", 8, .6, dot=False), light=(-3, -11))

def pot_middle():
    tone = BLUE
    a = ear(-136, -236, tone, -1) + ear(136, -236, tone, 1)
    body = "-144,-296! 144,-296! 144,-40 132,-6!20 0,6 -132,-6!20 -144,-40"
    band = rect(-170, -128, 340, 34, "#FFF6E3") + sum((fill(oval(x, -111, 9), tone.base) for x in range(-150, 160, 38)), [])
    a += part(body, tone, band, shine("-114,-250 -116,-200 -114,-160", 14, .55), light=(-20, -10), veil=.2, lit=move(shape(body), -20, -10))
    return a + part(box(-156, -314, 312, 40, 18, 2), tone, shine("-130,-300 -60,-302", 8, .6, dot=False), light=(-3, -11))

def pot_right():
    tone = GOLD_BUTTON
    a = ear(-158, -160, COPPER, -1) + ear(158, -160, COPPER, 1)
    body = "-148,-230! 148,-230! 178,-150 172,-66 124,-6!18 0,6 -124,-6!18 -172,-66 -178,-150"
    studs = sum((fill(oval(x, y, 8), tone.shade) for x, y in ((-100, -196), (-50, -190), (0, -188), (50, -190), (100, -196))), [])
    a += part(body, tone, studs, star(0, -98, 60, PINK, 8), shine("-146,-150 -150,-110 -138,-70", 14, .6), light=(-20, -10))
    return a + part(box(-160, -248, 320, 38, 18, 2), COPPER, shine("-134,-234 -62,-236", 8, .6, dot=False), light=(-3, -11))

POTS = [(pot_left, RED, 344, -236), (pot_middle, BLUE, 312, -306), (pot_right, COPPER, 320, -240)]   # drawing, colour, width of the rim, y of the rim

def lid(i):
    """0,0 is the middle of its lower edge."""
    _, tone, w, _ = POTS[i]
    h = w / 2
    dome = [(-h, -10, 10), (-h * .9, -46), (-h * .5, -80), (0, -90), (h * .5, -80), (h * .9, -46), (h, -10, 10), (0, 4)]
    a = part(box(-14, -108, 28, 34, 5, 0), STEEL, light=None, width=8) + part(dome, tone, shine([(-h * .74, -38), (-h * .5, -62), (-h * .2, -72)], 12, .6), light=(-10, -11))
    return a + part(oval(0, -116, 34, 26), GOLD if i != 2 else PINK, shine("-16,-120 -6,-129", 7, .8, dot=False), light=(-5, -6))

def broth(i):
    """Inside an open pot, just behind its rim."""
    _, tone, w, y = POTS[i]
    return part(oval(0, y - 4, w / 2 - 4, 56), tones(tone.shade), fill(oval(0, y + 8, w / 2 - 20, 46), "#F2B544") + fill(oval(0, y + 12, w / 2 - 26, 42), "#FFE08A"), sum((fill(oval(x, y + dy, r, r * .6), "#FFF6D0") + line(oval(x, y + dy, r, r * .6), "#F2B544", 4) for x, dy, r in ((-86, -10, 17), (-34, -20, 13), (8, -12, 21), (62, -18, 14), (100, -6, 12))), []), light=None)

def wisps(x=0, y=0, s=1, alpha=.85):
    return brush([(x - 60 * s, y), (x - 88 * s, y - 60 * s), (x - 46 * s, y - 122 * s), (x - 74 * s, y - 190 * s)], "#FFFFFF", 32 * s, both=True, alpha=alpha) + \
        brush([(x + 4 * s, y - 10 * s), (x - 24 * s, y - 84 * s), (x + 24 * s, y - 158 * s), (x - 4 * s, y - 240 * s)], "#FFFFFF", 38 * s, both=True, alpha=alpha) + \
        brush([(x + 66 * s, y), (x + 42 * s, y - 56 * s), (x + 84 * s, y - 112 * s), (x + 60 * s, y - 170 * s)], "#FFFFFF", 30 * s, both=True, alpha=alpha)

def cloud(w=300, h=270):
    """A puff of steam that tells what is in a pot; 0,0 is the middle of the large one."""
    r = w / 2
    outline = [(r * math.cos(t) * (1 + .055 * math.cos(7 * t)), h / 2 * math.sin(t) * (1 + .055 * math.cos(7 * t))) for t in (2 * math.pi * k / 28 for k in range(28))]
    dots = part(oval(-14, h / 2 + 31, 24, 19), CLOTH, light=(-4, -4), width=8) + part(oval(4, h / 2 + 73, 13, 11), CLOTH, light=None, width=7)
    return dots + part(outline, CLOTH, light=(-10, -12))

def hint():
    """Points up above a pot: swipe the lid away. 0,0 is its foot."""
    arrow = "0,-210!12 104,-104!14 L50,-104!6 L50,0!22 L-50,0!22 L-50,-104!6 L-104,-104!14"
    return part(arrow, GOLD, shine("-70,-120 -30,-160 -8,-180", 12, .7, dot=False), light=(-8, -11))

def puff(r=600):
    """One ball of the steam that hides everything, as large as it becomes; 0,0 is its middle."""
    bumps = [(r * .74 * math.cos(t), r * .74 * math.sin(t), r * (.34 if k % 2 else .27)) for k, t in enumerate(math.pi / 5.5 * k for k in range(11))]
    edge = sum((fill(oval(x + 6, y + 12, q + 7), "#D9C6DE") for x, y, q in bumps), [])
    body = fill(oval(0, 0, r * .82), "#F4EBF4") + sum((fill(oval(x, y, q), "#F4EBF4") for x, y, q in bumps), [])
    light = fill(oval(-r * .05, -r * .06, r * .78), "#FFFFFF") + sum((fill(oval(x - q * .12, y - q * .16, q * .86), "#FFFFFF") for x, y, q in bumps), [])
    return edge + body + light + line([(-r * .3, r * .3), (-r * .02, r * .46), (r * .32, r * .32)], "#E6D6E8", 10)

# ---------------------------------------------------------------------------------------------------- the chosen pot
def hob():
    """One flame of the stove from nearby, down to the lower edge. The pot stands on y 78."""
    plate = part(poly([(-30, 0), (W + 30, 0), (W + 30, 144), (-30, 144)], 6), IRON, light=(-2, -14))
    ring_ = fill(oval(W / 2, 72, 420, 44), IRON.dark) + line(oval(W / 2, 70, 392, 36), IRON.light, 7, .7)
    front = part(poly([(-30, 120), (W + 30, 120), (W + 30, 760), (-30, 760)], 6), STOVE, rect(-30, 120, W + 60, 24, STOVE.shade, .7), light=None)
    return plate + ring_ + front

def draw():
    for name, what in {"curtain": velvet(700, 2290, 5), "pelmet": pelmet(), "drape": drape(), "sign": sign(), "lamps_1": shining(0), "lamps_2": shining(1), "stove": stove(), "hob": hob(),
                       "flames": flames(), "wisps": wisps(), "cloud": cloud(), "hint": hint(), "puff": puff()}.items(): put("Pots/" + name, what, 0)
    for country in ("Italy", "USA", "China"):
        for name, size in (("small", 116), ("big", 290)): put(f"Pots/{country}/{name}_tiles", tiles(country, size), W, 2 * size, fitted=False)
        put(f"Pots/{country}/towel", towel(country), 0)
    for i, name in enumerate(("left", "middle", "right")): put(f"Pots/pot_{name}", POTS[i][0](), 0); put(f"Pots/lid_{name}", lid(i), 0); put(f"Pots/broth_{name}", broth(i), 0)

if __name__ == "__main__": draw()
