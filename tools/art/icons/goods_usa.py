"""The investments of the USA."""
from goods import *

PINK_SUGAR = tones("#FFA3CB", "#EF6BA4", "#FFD9EA", "#C24480")
BLUE_SUGAR = tones("#9BDDF0", "#62B6DA", "#DDF6FF", "#3F86AE")
BUN = tones("#F2A649", "#D07A2E", "#FFD08A", "#A8581E")
LETTUCE = tones("#93D14F", "#5FA034", "#CDF08E", "#3F7A22")
CHEESE = tones("#FFCF3F", "#F0A22A", "#FFEB9A", "#C97A16")
COLA = tones("#7A3B2B", "#542420", "#B5735A", "#38151A")
BERRY = tones("#5470D0", "#3A4CA0", "#A3B6F5", "#283575")

def awning(x, y, w, h, n, tone=RED, width=9):
    """A striped awning with a scalloped hem; x, y is the middle of its top edge."""
    k, top = w / 2, w * .38
    step = w / n
    hem = []
    for i in range(n): hem += [(x + k - step * (i + .5), y + h + 7), (x + k - step * (i + 1), y + h - 7, 0)]
    stripes = [fill(poly([(x - top + 2 * top / n * i, y - 9), (x - top + 2 * top / n * (i + 1), y - 9),
            (x - k + step * (i + 1), y + h - 8), (x - k + step * (i + 1), y + h + 16), (x - k + step * i, y + h + 16),
            (x - k + step * i, y + h - 8)], 0), tone if i % 2 == 0 else "#FFFFFF") for i in range(n)]
    return part([(x - top, y, 9), (x + top, y, 9), (x + k, y + h - 7, 0)] + hem, CLOTH, *stripes, veil=.16,
            lit=poly([(x - w, y - 20), (x + k - 12, y - 20), (x + k - 12, y + h - 6), (x - w, y + h - 6)], 0), width=width)

def popcorn_machine():
    corn = tones("#FFF0BE", "#F2C85E", "#FFFFFF", "#D9A23A")
    heap = part("30,164! 30,118 44,106 62,110 76,98 96,104 116,96 134,106 154,102 170,116 172,164!", corn,
            *[line(f"{x},{y} {x + 9},{y - 8} {x + 18},{y}", corn.shade, 5) for x,
            y in ((42, 130), (70, 122), (100, 128), (134, 124), (56, 148), (88, 146), (120, 148), (150, 142))], light=None, width=0)
    kettle = part("74,66! 128,66! 124,88 102,96 78,88", STEEL, light=(-4, -5), width=7)
    flying = [i for x, y in ((52, 92), (148, 88)) for i in part(puffy(x, y, 13, 12, 5, .72), corn, light=(-3, -3), width=0)
            + line(puffy(x, y, 13, 12, 5, .72) + puffy(x, y, 13, 12, 5, .72)[:1], corn.dark, 4)]
    cabin = part(box(26, 56, 148, 112, 6, 0), tones("#A3383E", "#7D2635"), fill(box(40, 50, 120, 130, 4, 0), "#8E2F3A"), kettle,
            heap, flying, light=None)
    base = part(box(16, 156, 168, 40, 11), DINER, shine("34,172 70,172", 7, .5), fill(poly(ring(100, 177, 14, 5, 7), 2), GOLD),
            light=(-5, -9))
    return cabin + part(oval(100, 12, 11), GOLD, light=(-3, -3), width=8) + awning(100, 20, 188, 56, 7, DINER) + base

def cotton_candy_stand():
    def floss(x, y, s, tone, turn):
        cone = part([(x - 17 * s, y + 44 * s, 0), (x + 17 * s, y + 44 * s, 0), (x + 5 * s, y + 118 * s, 4),
                (x - 5 * s, y + 118 * s, 4)], PAPER, line([(x - 18 * s, y + 74 * s), (x + 18 * s, y + 62 * s)], RED, 7)
                + line([(x - 14 * s, y + 98 * s), (x + 14 * s, y + 88 * s)], RED, 7), light=(-4, 0), width=8)
        swirl = brush([(x - 36 * s, y + 6 * s), (x - 4 * s, y + 18 * s), (x + 36 * s, y - 2 * s)], tone.shade, 8,
                both=True) + brush([(x - 24 * s, y - 24 * s), (x + 4 * s, y - 14 * s), (x + 30 * s, y - 30 * s)], tone.shade, 8,
                both=True)
        cloud = part(puffy(x, y, 60 * s, 58 * s, 9, .88, 12), tone, swirl,
                shine([(x - 44 * s, y - 8 * s), (x - 34 * s, y - 30 * s)], 9, .75), light=(-11 * s, -11 * s))
        return move(cone + cloud, turn=turn, about=f"{x},{y + 110 * s}")
    stall = part(box(14, 150, 172, 46, 12), MINT, line("54,150 54,200 / 100,150 100,200 / 146,150 146,200", MINT.shade, 5),
            light=(-5, -8)) + part(box(8, 138, 184, 22, 9), PAPER, light=(-3, -7))
    return floss(142, 66, .76, BLUE_SUGAR, 9) + floss(68, 62, .94, PINK_SUGAR, -5) + stall

def taco(x, y, s=1, turn=0):
    q = lambda *points: [(x + a * s, y + b * s, *r) for a, b, *r in points]
    back = part(q((-66, 34, 6), (-60, -12), (-20, -48), (30, -46), (64, -10), (72, 30, 6)), CHEESE, light=None)
    green = part(q((-58, 6), (-50, -22), (-34, -26), (-26, -42), (-6, -40), (8, -54), (26, -42), (44, -40), (50, -22), (66, -10),
            (62, 14), (0, 24)), LETTUCE, light=(-3, -4), width=8)
    bits = [i for a, b in ((-30, -18), (4, -30), (38, -18)) for i in part(oval(x + a * s, y + b * s, 11 * s), TOMATO,
            light=(-2, -3), width=7)]
    front = part(q((-72, 38, 8), (-62, 0), (-28, -26), (10, -28), (48, -6), (62, 38, 8), (0, 44)),
            tones("#FBC14B", "#E3902B", "#FFE7A0", "#B96C18"), *[fill(oval(x + a * s, y + b * s, 4 * s), "#D98426") for a,
            b in ((-34, 12), (-8, 24), (14, -2), (36, 20), (-2, -8))], shine(q((-54, 14), (-42, -4)), 7, .7, dot=False),
            light=(-8, -8))
    return move(back + green + bits + front, turn=turn)

def tacos_truck():
    truck = part("12,84!12 142,84!8 172,92 188,122 194,168!10 12,170!10", tones("#F5A13C", "#D4702A", "#FFD398", "#9C4A1C"),
            rect(0, 146, 200, 10, "#FFF6E3"), shine("24,100 25,120", 8, .5, dot=False), light=(-8, -8))
    screen = part("142,102!6 164,104 176,130!6 142,130!6", tones("#8FD9EC", "#5DB6D2"), line("150,122 162,108", "#FFFFFF", 5, .8),
            light=None, width=7)
    hatch = part(box(32, 102, 88, 36, 5, 0), tones("#6B3A2C", "#4B2417"), light=None, width=7) + awning(76, 88, 108, 24, 5, GREEN,
            8) + part(box(26, 132, 100, 13, 5), PAPER, light=(-2, -5), width=7)
    lamp = part(oval(184, 146, 8), GOLD, light=None, width=6)
    tyres = [i for x in (54, 150) for i in part(oval(x, 174, 23), tones("#5C6486", "#3F4666"), light=(-4, -4))
            + fill(oval(x, 174, 9), "#E6EEF4")]
    return taco(84, 48, .92, -6) + truck + screen + hatch + lamp + tyres

def bean_greenhouse():
    pane = tones("#CDF1EC", "#9FDAD4", "#FFFFFF", "#5FA8A2")
    inside = sprig(52, 186, 70, -96, BASIL, 3, 6, .5) + sprig(146, 186, 70, -84, BASIL, 3, 6, .5)
    house = part(poly("20,88 100,32 180,88 180,190 20,190", 6), pane, inside, line("100,60 100,190", "#FFFFFF", 8)
            + line("14,112 186,112", "#FFFFFF", 8), shine("34,128 34,152", 8, .8, dot=False), light=(-8, 0))
    roof = line("10,94 L100,32! L190,94", INK, 27) + line("10,94 L100,32! L190,94", "#FFFFFF", 10)
    stem = part(tube("100,74 96,50 106,28 100,10", 6), BASIL, light=None, width=8)
    pod = lambda x, y, t: move(part(tube([(x - 30, y), (x, y + 8), (x + 30, y)], 12), LETTUCE,
            *[fill(oval(x + d, y + 7 - abs(d) * .2, 6.5), LETTUCE.light) for d in (-19, 0, 19)], light=(-3, -4), width=8), turn=t)
    return house + roof + stem + pod(66, 48, 112) + pod(136, 48, 68) + leaf(104, 30, 56, -14, BASIL, 8) + leaf(98, 24, 54, -162,
            BASIL, 8) + part(box(6, 180, 188, 20, 8), SOIL, light=(-3, -6))

def solar_food_cart():
    panel = part("36,16!6 192,16!6 174,66!6 18,66!6", NIGHT, line("88,10 72,72 / 140,10 124,72 / 20,42 190,42", "#8FB0E0", 5),
            fill("60,10! 82,10! 62,72! 40,72!", "#FFFFFF", .25), light=None)
    poles = part(box(36, 60, 11, 64, 3, 0), STEEL, light=None, width=7) + part(box(150, 60, 11, 64, 3, 0), STEEL, light=None,
            width=7)
    body = part("20,112!6 178,112!6 168,168!12 30,168!12", tones("#FFD04D", "#EE9F2C", "#FFEDA6", "#B96F18"),
            shine("36,128 38,146", 8, .7, dot=False), light=(-8, -8))
    ray = sum((line([(100 + 20 * math.cos(t), 144 + 20 * math.sin(t)), (100 + 23 * math.cos(t), 144 + 23 * math.sin(t))], "#E8622A",
            6) for t in (math.pi / 4 * k for k in range(8))), [])
    badge = fill(oval(100, 144, 12), "#E8622A") + ray
    top = part(box(10, 104, 178, 18, 8), PAPER, light=(-3, -6))
    food = part("64,108! 60,88 72,78 92,80 98,92 96,108!", RED, light=(-4, -4),
            width=8) + part("106,108! 110,84 126,76 142,86 142,108!", LETTUCE, light=(-4, -4), width=8)
    tyre = wheel(66, 174, 23, DINER) + part(tube("140,166 140,190", 6), STEEL, light=None, width=8)
    grip = line("176,126 196,118", INK, 20) + line("176,126 196,118", WOOD.base, 5)
    return grip + poles + food + body + badge + top + tyre + panel

def jambalaya_pot():
    iron = tones("#5D6488", "#41476A", "#9AA3C8", "#2C3050")
    rice = part("18,92 30,66 62,56 100,52 140,56 170,66 182,92 150,112 50,112", tones("#FFB95A", "#E88A32", "#FFE0A8", "#B8601E"),
            *[fill(oval(x, y, 5, 3, t), "#FFF3D0") for x, y, t in ((48, 78, 20), (70, 66, -30), (116, 62, 10), (150, 76, 40),
            (88, 80, 60), (126, 84, -20))], light=(-5, -6), width=8)
    shrimp = lambda x, y, t: move(part(tube([(x - 24, y + 12), (x - 12, y - 12), (x + 14, y - 12), (x + 24, y + 8)], 13, 6),
            tones("#FF8F6B", "#E2593F", "#FFD0B4", "#A83428"), line([(x - 10, y - 24), (x - 6, y - 4)], "#C9432F", 4)
            + line([(x + 10, y - 24), (x + 8, y - 4)], "#C9432F", 4), light=(-3, -5), width=8), turn=t)
    sausage = [i for x, y in ((108, 68), (134, 78))
            for i in part(oval(x, y, 18, 14, -10), tones("#C84A3C", "#98302F", "#EE8A78", "#6E1F26"),
            fill(oval(x, y, 12, 9, -10), "#E8705C"), fill(oval(x - 4, y - 2, 2.5), "#FFD9C4"),
            fill(oval(x + 5, y + 2, 2.5), "#FFD9C4"), light=None, width=7)]
    spoon = move(part(tube("150,70 162,8", 8, 9), WOOD, light=(-3, 0)), turn=6)
    body = part("14,96! 186,96! 190,132 168,172 132,188 68,188 32,172 10,132", iron, shine("32,120 38,146", 10, .4),
            light=(-14, -10))
    feet = [i for x in (48, 140) for i in part(box(x, 174, 20, 24, 7), iron, light=(-4, 0))]
    rim = part(box(4, 86, 192, 24, 11), iron, shine("24,97 62,96", 6, .4, dot=False), light=(-3, -7))
    pepper = part("92,50 90,36 104,32 112,42 108,54", GREEN, light=(-3, -3), width=7)
    return feet + spoon + rice + sausage + shrimp(58, 66, -12) + pepper + body + rim

def brownie_bakery():
    cake, ice = tones("#9A5A38", "#703B28", "#C98E66", "#4E261B"), tones("#6B3826", "#4A2219", "#A8714F", "#321511")
    def piece(x, y, w, turn=0, bite=False):
        front = part([(x, y + 24, 5), (x + w, y + 24, 5), (x + w - 2, y + 58, 8), (x + 2, y + 58, 8)], cake,
                *[fill(oval(x + w * k, y + 42 + d, 4, 3), ice.base) for k, d in ((.2, 4), (.46, -2), (.7, 6), (.86, -3))],
                light=(-6, -5))
        drip = [(x + 14, y, 8), (x + w - 14, y, 8), (x + w + 3, y + 26, 6), (x + w * .86, y + 38), (x + w * .74, y + 28),
                (x + w * .6, y + 44), (x + w * .46, y + 29), (x + w * .28, y + 36), (x + w * .14, y + 30), (x - 3, y + 26, 6)]
        return move(front + part(drip, ice, shine([(x + 22, y + 13), (x + 46, y + 12)], 7, .5), light=(-4, -6)), turn=turn)
    nut = part("104,18 128,20 130,36 118,56 106,64 92,54 82,36 84,22", RED, *[fill(oval(x, y, 2.4, 3.6), "#FFE08A") for x,
            y in ((94, 34), (108, 30), (120, 36), (102, 46), (114, 48))], light=(-5, -5), width=8)
    nut += part(poly(ring(106, 18, 21, 5, 8), 2), LEAF, light=None, line=LEAF.dark, width=4)
    dish = part(oval(100, 184, 94, 16), PAPER, light=(-4, -6))
    return dish + piece(10, 122, 88, -2) + piece(102, 122, 88, 2) + piece(48, 66, 100, -4) + move(nut, -8, 14) + [i for x,
            y in ((66, 88), (136, 82)) for i in fill(oval(x, y, 4, 3, 20), "#FF8FB8")]

def wild_rice_farms():
    reed = tones("#9CC24E", "#6C9434", "#D2E890", "#496C22")
    def stalk(x, y, h, turn):
        a = part(tube([(x, y), (x + 2, y - h)], 4), reed, light=None, width=7)
        for k in range(4):
            for side in (-1, 1): a += part([(x + 2, y - h + 4 + 15 * k, 1), (x + 2 + side * 13, y - h - 4 + 15 * k),
                    (x + 2 + side * 11, y - h - 20 + 15 * k, 2), (x + 2, y - h - 10 + 15 * k)],
                    tones("#8A5A66" if side < 0 else "#774A57", "#643C4C", "#C09AA4", "#40222F"), light=None, width=6)
        return move(a, turn=turn, about=f"{x},{y}")
    stalks = stalk(46, 130, 84, -15) + stalk(76, 128, 104, -4) + stalk(112, 128, 100, 6) + stalk(142, 130, 80, 17)
    blade = part("20,128! 26,84 10,56!3 46,86 50,128!", reed, light=(-3, -3),
            width=8) + part("150,128! 160,86 188,62!3 178,96 172,128!", reed, light=(-3, -3), width=8)
    heap = part("54,128! 66,106 92,98 122,102 144,128!", tones("#8A5A66", "#643C4C", "#C09AA4", "#40222F"),
            *[fill(oval(x, y, 7, 2.6, t), "#C99AA0") for x, y, t in ((80, 114, 30), (100, 108, -20), (118, 116, 40), (96, 122, 0))],
            light=(-4, -5), width=8)
    canoe = part("4,92!8 26,118 60,128 140,128 174,118 196,92!8 190,136 160,164 40,164 10,136", RED,
            line("18,124 60,142 140,142 182,124", "#FFE3C4", 6), shine("34,140 48,152", 8, .4, dot=False), light=(-8, -9))
    water = part("2,166!7 30,156 58,166 88,157 116,166 146,157 172,166 198,158!7 192,186 150,198 50,198 8,186", BLUE,
            line("44,182 64,176 84,182 / 116,186 136,180 154,186", BLUE.light, 6), light=(-5, -7))
    return figure(blade + stalks, 8, 4) + heap + canoe + water

def chefcola_company():
    label = part(box(20, 96, 84, 48, 6, 0), RED, hat_mark(62, 120, 42, "#FFFFFF", RED.shade), light=(-5, 0), width=7)
    flask = bottle(62, 24, 78, 174, COLA, label, cork=RED, neck=.36)
    glass = part("112,88! 192,88! 180,190!9 124,190!9", GLASS, rect(100, 108, 100, 100, COLA.base), fill("176,108! L200,108! L200,200! L120,200! 130,186 166,176", COLA.shade), *[fill(oval(x, y, 4), COLA.light) for x, y in ((138, 160), (154, 172), (146, 140), (164, 150))],
                 part(move(box(126, 100, 24, 24, 5, 0), turn=14), GLASS, light=(-3, -3), width=5, line=GLASS.dark), part(move(box(154, 104, 22, 22, 5, 0), turn=-12), GLASS, light=(-3, -3), width=5, line=GLASS.dark), shine("125,130 130,160", 8, .5, dot=False), light=None)
    straw = part("144,96! 156,30!4 184,20!4 187,31!4 167,40! 157,96!", PAPER, line("150,74 162,80 / 154,52 166,58 / 166,28 172,38",
            RED, 6), light=None, width=8)
    return flask + straw + glass

def bbq_sauce_manufacture():
    sauce = tones("#B8402C", "#852524", "#EE8A6C", "#5C151C")
    flame = fill("92,150 80,134 84,118 92,108!2 98,118 106,110!2 114,130 106,150",
            "#FF9A3C") + fill("94,150 90,138 98,124!2 104,138 102,150", "#FFE58A")
    body = part("62,62! 122,62! 142,92 146,128 140,190!14 92,198 44,190!14 38,128 42,92", sauce,
            part(box(36, 100, 112, 62, 8, 0), PAPER, flame, light=(-5, -5), width=7), shine("54,84 58,78", 9, .5, dot=False),
            light=(-12, -6))
    cap = part("60,64! 66,40 82,28 88,4!5 98,4!5 104,28 120,40 126,64!", tones("#FFC93C", "#E2891B"),
            light=(-5, -5)) + part(box(54, 54, 78, 18, 7), tones("#FFC93C", "#E2891B"), light=(-3, -6))
    rib = part("118,142 136,122 164,114 186,126 194,152 184,178 156,192 130,186 114,168",
            tones("#A8502E", "#7A3222", "#E09468", "#521D17"), brush("130,150 146,134 166,130", sauce.light, 8, both=True)
            + brush("134,170 152,154 174,150", sauce.light, 8, both=True), light=(-8, -8))
    bone = part("168,122! 176,98 168,88 176,76 188,80 196,78 204,90 194,100 186,130!", PAPER, light=(-3, -4), width=8)
    return body + cap + bone + rib

def sunflower_garden():
    petals = []
    for r, turn in ((70, 0), (66, 15)):
        for k in range(12):
            a = math.radians(30 * k + turn)
            x, y = 100 + 30 * math.cos(a), 74 + 30 * math.sin(a)
            petals += move(part([(x, y - 8), (x + r * .36, y - 12), (x + r * .62, y, 2), (x + r * .36, y + 12), (x, y + 8)], GOLD
                    if turn else tones("#F2A328", None, None, "#C9741A"), light=None, width=7), turn=30 * k + turn,
                    about=f"{x},{y}")
    seeds = fill(sum((oval(x, y, 3.4) for n, r in ((5, 9), (10, 20)) for x, y in ring(100, 74, r, n)), []), CHOCOLATE.light)
    heart = part(oval(100, 74, 33), CHOCOLATE, seeds, light=(-6, -6))
    stem = part(tube("100,110 96,150 100,172", 7), LEAF, light=None) + leaf(100, 164, 62, -164, LEAF, 9) + leaf(102, 158, 64, -18,
            LEAF, 9)
    fence = [i for x in (10, 42, 136, 168) for i in part([(x, 160, 3), (x + 11, 148, 3), (x + 22, 160, 3), (x + 22, 196, 4),
            (x, 196, 4)], PAPER, light=(-4, -2), width=8)]
    rail = part(box(4, 172, 192, 12, 4), PAPER, light=(-2, -4), width=8)
    bee = part(oval(166, 26, 9, 12, 24), STEEL, light=None, width=5) + part(oval(174, 40, 17, 12, 10), GOLD,
            line("170,28 168,52 / 180,30 178,52", INK, 5), light=(-3, -4), width=6)
    return stem + rail + fence + figure(petals, 8, 4) + heart + bee

def cattle_farm():
    brown, nose = tones("#B06A42", "#84472F", "#DDA47C", "#5C2C20"), tones("#FFC0AE", "#EE9488", "#FFE6DC", "#B8605C")
    horns = part("52,44! 26,38 14,14!4 44,20 72,32!", CREAMY, light=(-3, -4)) + part("148,44! 174,38 186,14!4 156,20 128,32!",
            CREAMY, light=(-3, -4))
    ears = part("50,58 20,50 4,66!6 22,86 52,80", brown, fill("46,64 26,60 18,68 28,78 48,74", nose.base),
            light=None) + part("150,58 180,50 196,66!6 178,86 148,80", brown, fill("154,64 174,60 182,68 172,78 152,74", nose.base),
            light=None)
    head = part("100,24 140,34 156,66 150,112 140,150 100,166 60,150 50,112 44,66 60,34", MILK,
            fill("100,20! 150,20 166,70 150,118 124,110 110,78 100,50", brown.base), light=(-10, -9))
    muzzle = part("100,112 142,116 156,142 140,168 100,176 60,168 44,142 58,116", nose, fill(oval(76, 138, 7, 9), nose.dark)
            + fill(oval(124, 138, 7, 9), nose.dark), shine("60,134 64,126", 7, .7, dot=False), light=(-8, -8))
    daisy = sum((part(oval(x, y, 9), CLOTH, light=None, width=6) for x, y in ring(158, 158, 13, 5)),
            []) + fill(sum((oval(x, y, 8) for x, y in ring(158, 158, 12, 5)), []), "#FFFFFF") + part(oval(158, 158, 7), GOLD,
            light=None, width=0)
    stalk_ = line("112,160 134,164 152,160", INK, 14) + line("112,160 134,164 152,160", LEAF.base, 6)
    bell = part(oval(100, 214, 9), GOLD_BUTTON, light=None, width=8) + part("86,170! 114,170! 122,194 132,210!6 68,210!6 78,194",
            GOLD, shine("86,188 82,200", 6, .7, dot=False), light=(-5, -4), width=8)
    tuft = part("78,30 88,10!3 98,20 110,8!3 118,28 124,48 100,58 80,48", brown, light=(-4, -5), width=8)
    return bell + horns + ears + head + eye(74, 84, 10, 14) + eye(126, 84, 10, 14) + tuft + muzzle + stalk_ + daisy

def cheeseburger_franchise():
    bottom = part("18,158! 182,158! 178,182 156,194!10 44,194!10 22,182", BUN, light=(-8, -8))
    patty = part(box(12, 132, 176, 34, 16), tones("#8A4A2E", "#66301F", "#B4714C", "#4F2418"),
            *[fill(oval(x, y, 5, 3), "#B4714C") for x, y in ((44, 146), (74, 152), (150, 146))], light=(-4, -8))
    cheese = part("10,122! 190,122! 180,136 156,140 140,164!4 120,142 84,140 66,152 48,138 22,138", CHEESE, light=(-4, -5), width=8)
    red = part(box(20, 104, 160, 22, 10), TOMATO, light=(-3, -6), width=8)
    green = part("4,104 14,88 186,88 196,104 182,118 166,108 148,120 130,109 110,120 92,109 72,120 54,108 34,119 18,116", LETTUCE,
            light=(-3, -5), width=8)
    top = part("12,92!10 18,56 52,26 100,18 148,26 182,56 188,92!10 100,96", BUN, *[fill(oval(x, y, 7, 4.4, t), "#FFF1CF") for x, y,
            t in ((66, 46, -20), (98, 34, 10), (134, 44, 30), (84, 62, 10), (118, 60, -10), (152, 66, 30))],
            shine("34,66 42,52", 10, .6), light=(-13, -10))
    flag_ = part(tube("102,30 102,-12", 3), WOOD, light=None, width=7) + part(poly("104,-18 146,-4 104,10", 3), RED, light=(-3, -3),
            width=8)
    return bottom + patty + cheese + red + green + flag_ + top

def old_missionary_vineyard():
    green = tones("#B9D65A", "#86A53A", "#E4F3A4", "#5E7A26")
    barrel = part("30,56!8 82,50 134,56!8 150,92 150,138 134,176!8 82,182 30,176!8 14,138 14,92", WOOD,
            line("54,50 48,116 54,184 / 82,50 82,184 / 110,50 116,116 110,184", WOOD.shade, 5), light=(-13, -6))
    hoops = [part(tube(p, 7), STEEL, light=(-2, -4), width=8) for p in ("24,78 82,85 140,78", "24,154 82,161 140,154")]
    tap = part(box(72, 112, 20, 16, 4, 0), GOLD, light=None, width=7) + part(tube("82,126 82,138", 6), GOLD, light=None, width=7)
    lid = part(oval(82, 54, 54, 16), tones("#E0A066", "#B97440", "#F8D0A0", "#8A4C26"), light=(-3, -4))
    bunch = figure(grapes(150, 88, 14.5, green, 7), 8, 4)
    top = part(tube("150,96 148,78 158,66", 5), WOOD, light=None, width=7) + leaf(150, 92, 50, -160, BASIL, 8) + leaf(154, 90, 44,
            -14, BASIL, 8)
    return barrel + hoops[0] + hoops[1] + lid + tap + bunch + top

def cannabis_farm():
    """Hemp: rope, cloth and seeds."""
    cord, linen = tones("#E5C07A", "#BC8F48", "#F9E3B4", "#8C6328"), tones("#B9C98A", "#8CA05C", "#E2ECC0", "#62763A")
    sack_ = part("24,84! 96,84! 112,120 118,168 104,190!12 18,190!12 4,168 10,120",
            tones("#E9D3A8", "#C8A66E", "#FFF1D2", "#957242"), leaf(60, 166, 44, -90, LEAF, 7),
            brush("36,92 24,114 22,132", "#C8A66E", 7), light=(-11, -8))
    seeds = part("14,88 22,62 44,54 62,46 82,54 100,64 106,88 60,98", tones("#A98A66", "#7E6246", "#D8C0A0", "#573F2A"),
            *[fill(oval(x, y, 6, 4.5, t), "#DCC6A4") for x, y, t in ((38, 70, 20), (60, 60, -20), (80, 70, 30), (54, 78, 0),
            (70, 82, 40))], light=(-4, -5), width=8)
    rim = part(box(8, 80, 104, 20, 9), tones("#E9D3A8", "#C8A66E", "#FFF1D2", "#957242"), light=(-3, -6))
    roll = part("114,62!6 182,28!6 196,56!8 130,92!8", linen, line("128,72 186,42", linen.shade, 5),
            light=(-3, -6)) + part(oval(122, 77, 15, 17, -26), linen, line("124,68 114,76 122,86 130,78 123,76", linen.dark, 4.5),
            light=None, width=8)
    coil = part(oval(150, 178, 46, 18), cord, light=(-3, -5))
    turns = [i for y in (162, 146, 130) for i in part(oval(150, y, 43, 17), cord,
            *[line([(150 + d, y + 18), (150 + d + 10, y - 2)], cord.dark, 4) for d in (-40, -24, -8, 8, 24)], light=None, width=8)]
    hole = part(oval(150, 126, 23, 7), tones("#8C6328"), light=None, width=7)
    tail = line("178,178 192,190 184,202", INK, 16) + line("178,178 192,190 184,202", cord.base, 6)
    return roll + seeds + sack_ + rim + tail + coil + turns + hole

def canned_soups_company():
    lid = part(oval(138, 32, 46, 30, -24), STEEL, line(oval(138, 32, 33, 20, -24), STEEL.shade, 5), light=(-4, -5))
    can = part("26,62! L154,62! L154,180!8 90,199 26,180!8 L26,62!", STEEL, light=(-10, -6))
    label = part("26,84! 90,102 154,84! L154,162! 90,180 26,162! L26,84!", DINER, fill("20,118! 90,134 160,118! L160,190! L20,190!",
            "#FFF6E3"), fill("130,80! L160,70! L160,190! L130,190!", "#7A2440", .14), light=None, width=8)
    soup = part(oval(90, 62, 64, 21), STEEL, fill(oval(90, 65, 53, 14), "#F2703C"), *[fill(oval(x, y, 7, 3.6), "#FFC25A") for x,
            y in ((70, 64), (96, 70), (114, 62))], light=None)
    steam = [i for x, h in ((54, 40), (84, 48)) for i in part([(x, h), (x - 9, h - 18), (x + 5, h - 34), (x, h - 50, 2),
            (x + 17, h - 30), (x + 5, h - 14), (x + 12, h)], CLOTH, light=None, width=7)]
    spoon = move(part(oval(168, 108, 19, 25), STEEL, light=(-4, -5), width=8) + part(tube("168,132 168,190", 6), STEEL, light=None,
            width=8), turn=14)
    return lid + steam + can + label + tomato(90, 128, 26, 0, 7) + soup + spoon

def california_roll_inc():
    def roll(x, y, s):
        ring_ = part(oval(x, y, 54 * s, 50 * s), CLOTH, fill(sum((oval(a, b, 4.6 * s) for a, b in ring(x, y, 45 * s, 16)), []),
                "#FF8A3C"), light=None)
        core = part(oval(x, y, 35 * s, 32 * s), tones("#3F6650", "#2B4A3B"), fill(oval(x, y, 29 * s, 26 * s), "#FFFFFF"),
                fill([(x - 22 * s, y - 4 * s), (x - 8 * s, y - 22 * s), (x, y - 4 * s), (x - 6 * s, y + 12 * s)], "#A9D65C"),
                fill([(x + 2 * s, y - 18 * s), (x + 22 * s, y - 6 * s), (x + 8 * s, y + 4 * s)], "#FF7A66"),
                fill([(x - 6 * s, y + 20 * s), (x + 4 * s, y + 4 * s), (x + 20 * s, y + 10 * s), (x + 10 * s, y + 22 * s)],
                "#FFE08A"), light=None, width=6, line="#2B4A3B")
        return ring_ + core
    side = lambda x, y, s, h: part([(x - 54 * s, y, 0), (x + 54 * s, y, 0), (x + 54 * s, y + h), (x, y + h + 46 * s),
            (x - 54 * s, y + h)], tones("#FFF6EC", "#E6CFD4"),
            fill(sum((oval(x + a * s, y + h + b, 4.6 * s) for a, b in ((-42, 4), (-26, 22), (-4, 30), (18, 27), (38, 12),
            (-36, -14), (46, -8), (6, 42))), []), "#FF8A3C"), light=(-9, -4))
    tray = part("2,168!8 198,168!8 186,190!7 14,190!7", WOOD, light=(-3, -7)) + part(box(30, 186, 20, 13, 4, 0), WOOD, light=None,
            width=8) + part(box(150, 186, 20, 13, 4, 0), WOOD, light=None, width=8)
    sticks = move(part(box(12, 20, 186, 12, 5, 0), DINER, light=(-2, -4), width=8),
            turn=-20) + move(part(box(16, 38, 186, 12, 5, 0), DINER, light=(-2, -4), width=8), turn=-13)
    green = part("164,170 158,150 172,138 188,146 194,170", LETTUCE, light=(-4, -4), width=8)
    return sticks + tray + side(132, 116, .8, 20) + roll(132, 112, .8) + side(62, 108, 1, 26) + roll(62, 104, 1) + green

def hot_dog_kingdom():
    from popups import crown
    link = tones("#D8553C", "#A8342F", "#FF9A80", "#741F26")
    back = part("8,124! 14,92 50,80 100,77 150,80 186,92 192,124! L178,150! L22,150!", BUN, light=None)
    sausage = part(tube("14,112 60,102 140,102 186,112", 26), link, light=(-6, -9)) + shine("34,96 62,88", 8, .5)
    zigzag = "28,108 46,94 62,112 80,92 98,112 116,92 134,112 152,94 172,108"
    front = part("6,128!14 60,138 140,138 194,128!14 188,164 164,184!14 36,184!14 12,164", BUN, shine("28,154 42,166", 9, .6),
            light=(-10, -9))
    mustard = line(zigzag, INK, 18) + line(zigzag, GOLD, 9)
    face = eye(76, 158, 7, 10) + eye(124, 158, 7, 10) + line("92,164 100,170 108,164", INK, 6)
    return back + sausage + mustard + front + face + move(crown(100, 52, 96), turn=-5)

def donut_shop():
    dough = part("100,16 156,32 188,80 184,134 146,178 96,188 44,172 14,126 18,72 50,30", BUN, light=(-13, -12))
    icing = part("98,20 150,34 180,74 178,104 166,124 152,116 140,136 126,150 110,142 96,158 80,148 66,156 52,138 36,138 26,116 18,98 24,64 52,34",
            PINK, shine("40,84 48,62 64,46", 11, .6), light=(-11, -10))
    hole = part(oval(100, 92, 27, 25), tones("#FFF1D4", "#D07A2E"), light=(7, 9))
    bits = [i for x, y, t, c in ((70, 56, 30, GOLD), (102, 46, -20, BLUE), (134, 58, 50, CLOTH), (150, 90, -40, GREEN),
            (138, 116, 20, GOLD), (66, 120, 60, BLUE), (52, 98, -10, CLOTH), (92, 132, -30, GREEN), (116, 134, 40, CLOTH))
            for i in line([(x - 5 * math.cos(math.radians(t)), y - 5 * math.sin(math.radians(t))),
            (x + 5 * math.cos(math.radians(t)), y + 5 * math.sin(math.radians(t)))], c, 7)]
    cup = part("128,138! 196,138! 188,196!8 136,196!8", PAPER, rect(120, 158, 90, 20, "#F0583F"),
            light=(-6, -3)) + part(box(122, 124, 80, 20, 8), CHOCOLATE, light=(-3, -6))
    return dough + icing + hole + bits + cup

def corn_farm():
    cob = part("100,6 124,24 134,70 130,130 100,178 70,130 66,70 76,24", GOLD,
            *[line(f"60,{y} 100,{y + 9} 140,{y}", GOLD.shade, 4.5) for y in range(24, 160, 19)],
            line("88,6 84,90 90,180 / 112,6 116,90 110,180", GOLD.shade, 4.5), shine("80,60 80,82", 8, .75), light=(-9, -5))
    husk = part("98,192!8 60,180 34,140 26,92 8,62!3 50,74 78,108 96,150", LEAF, brush("88,182 62,144 44,100", LEAF.dark, 7),
            light=(-6, -8)) + part("102,192!8 140,180 166,140 174,92 192,62!3 150,74 122,108 104,150", LEAF,
            brush("112,182 138,144 156,100", LEAF.dark, 7), light=(-6, -8))
    silk = line("96,10 86,-6 / 102,8 104,-10 / 108,12 122,-2", CRUST.dark, 7)
    front = part("100,196!6 74,172 66,138 78,116!3 100,148 122,116!3 134,138 126,172", LETTUCE,
            brush("100,190 100,170 100,154", LETTUCE.dark, 6), light=(-6, -7))
    return silk + cob + husk + front

def blueberry_jam_factory():
    def berry(x, y, r): return part(oval(x, y, r), BERRY, fill(poly(ring(x + r * .1, y - r * .2, r * .5, 5, r * .24), 1),
            BERRY.dark), fill(oval(x - r * .5, y - r * .1, r * .14, r * .24, 20), "#FFFFFF", .8), light=(-r * .2, -r * .2), width=8)
    cloth = part("38,8!12 134,8!12 L160,58!3 150,68 136,58!1 122,72 107,60!1 86,74 65,60!1 50,72 36,58!1 22,68 12,58!3", RED,
            *[fill(oval(x, y, 5.5), "#FFFFFF") for x, y in ((58, 20), (86, 18), (114, 20), (40, 44), (70, 48), (102, 48),
            (134, 44))], light=(-5, -6))
    glass = part("38,46! 134,46! 160,82 162,166 142,192!12 86,196 30,192!12 10,166 12,82", GLASS,
            fill("0,74! 50,68 110,74 180,66! L180,210! L0,210!", BERRY),
            fill("140,70! L180,60! L180,210! L20,210! 40,184 120,180 142,150", BERRY.shade),
            part(box(42, 96, 88, 64, 12), PAPER, light=(-5, -5), width=7), shine("28,92 26,118", 9, .7), light=None)
    tag = berry(74, 132, 16) + berry(100, 128, 17) + leaf(88, 114, 26, -50, LEAF, 6, False)
    string = part(box(28, 27, 116, 13, 6), GOLD, light=None, width=7)
    return glass + tag + cloth + string + berry(176, 150, 20) + berry(158, 178, 23) + leaf(178, 130, 32, -60, LEAF, 7)

def deep_dish_pizzeria():
    tin = tones("#6F7C9E", "#4D5878", "#B4C0DC", "#343D58")
    pan = part("8,98! 192,98! 178,164 150,184!8 50,184!8 22,164", tin, shine("30,128 38,152", 9, .45), light=(-12, -9))
    crust = part(oval(100, 98, 95, 41), CRUST, light=(-5, -8))
    sauce = part(oval(100, 98, 76, 29), TOMATO, fill("40,94 60,80 92,86 118,76 150,84 164,100 140,112 112,106 92,118 60,112",
            CHEESE.base), light=None, width=6, line=TOMATO.dark)
    bits = [i for x, y in ((66, 96), (112, 92), (136, 102)) for i in part(oval(x, y, 12, 7.5), tones("#C8342F", "#98222A"),
            light=(-2, -2), width=5, line="#7D1A24")] + leaf(84, 108, 22, -20, BASIL, 5, False)
    slice_ = part("60,30! 130,10!6 152,26 156,44! L140,52!", CHEESE, light=None)
    slice_ = part("52,52!5 128,4!8 166,26!8", CHEESE, fill("52,52! L128,4! L142,12! 70,54!", "#FFEB9A"), light=None) + part(oval(112, 28, 11, 7, -20), tones("#C8342F", "#98222A"), light=None, width=5, line="#7D1A24") + \
        part("52,52! 166,26! L168,44!6 62,70!6", CRUST, line("64,60 164,36", TOMATO.base, 6),
                light=(-2, -4)) + part("124,2!7 142,-4 168,8 178,24!7 172,46!6 160,30 142,16", CRUST, light=(-4, -5), width=8)
    strings = part("58,66! 70,82 66,100! L86,100! 84,82 96,58!", CHEESE, light=None,
            width=7) + part("106,54! 114,74 108,98! L130,98! 128,72 142,46!", CHEESE, light=None, width=7)
    return pan + crust + sauce + bits + strings + slice_

def maple_leaf(x, y, s, tone):
    half = [(0, -60, 1), (12, -36, 1), (26, -42, 1), (24, -14, 1), (44, -28, 1), (48, -16, 1), (64, -16, 1), (54, 2, 1),
            (60, 10, 1), (30, 28, 1), (32, 40, 1), (5, 34, 1)]
    outline = [(x + a * s, y + b * s, r) for a, b, r in half] + [(x - a * s, y + b * s, r) for a, b, r in half[:0:-1]]
    return part(poly([o[:2] for o in outline], 2.5), tone, line([(x, y + 34 * s), (x, y - 36 * s)], tone.dark, 4)
            + line([(x - 36 * s, y - 8 * s), (x, y + 20 * s, 0), (x + 36 * s, y - 8 * s)], tone.dark, 4), light=(-5 * s, -6 * s),
            width=8) + line([(x, y + 36 * s), (x + 4 * s, y + 58 * s)], INK, 8)

def maple_syrup_enterprise():
    amber, leafy = tones("#D9822B", "#AE5420", "#F8BE74", "#7A3517"), tones("#F0583F", "#B93224", "#FF9C84", "#8A2220")
    ear = line("126,66 158,62 162,98 140,108", INK, 28) + line("126,66 158,62 162,98 140,108", amber.base, 10)
    jug = part("72,34! 112,34! 116,60 146,92 152,150 136,190!14 92,196 48,190!14 32,150 38,92 68,60", amber,
            shine("52,96 46,122", 10, .6), light=(-13, -8))
    cap = part(box(64, 8, 56, 32, 9), PAPER, light=(-4, -7))
    label = part(oval(92, 136, 43, 41), PAPER, light=(-4, -5), width=8)
    cakes = [i for y in (182, 166) for i in part(box(118, y, 80, 20, 9), CRUST, light=(-3, -6), width=8)]
    pour = part("122,166 128,154 158,150 190,156 196,166 188,174 180,186 172,174 156,172 148,182 138,172", amber,
            shine("138,160 154,158", 5, .7, dot=False), light=None, width=7) + part(move(box(148, 142, 24, 15, 4, 0), turn=-6),
            CHEESE, light=(-2, -4), width=7)
    return ear + jug + cap + label + maple_leaf(92, 138, .52, leafy) + cakes + pour

def salmon_fishery():
    belly, back = tones("#FF9B82", "#E2674F", "#FFD6C6", "#A83E34"), tones("#6E8FB8", "#48678F", "#B7CFEA", "#2F4768")
    fins = part("92,50 84,18!6 124,20 138,44", back, light=(-3, -4)) + part("36,128! 12,104!7 4,132 6,166!7 46,154!", back,
            brush("36,138 22,130 14,120", back.dark, 5) + brush("36,146 22,150 14,156", back.dark, 5), light=(-4, -5))
    body = part("192,48!8 182,80 150,114 104,138 62,150 34,154 24,140 34,112 60,74 98,44 146,28", belly, fill("210,34 150,16 90,26 46,66 10,140 30,146 62,104 106,72 162,56 206,54", back.base), *[fill(oval(x, y, 5.5, 4, -30), back.dark) for x, y in ((72, 82), (94, 62), (118, 50), (54, 106))],
                line("140,38 130,64 142,92", belly.dark, 5), light=(-9, -11))
    fin = part("98,104!3 112,142!7 80,138 74,116!3", back, light=(-3, -4), width=8)
    sea = part("8,172!8 30,158 58,170 88,158 116,170 146,158 172,170 194,160!8 190,186 150,199 50,199 12,188", BLUE,
            line("44,186 64,180 84,186 / 112,188 134,182 154,188", BLUE.light, 6), light=(-5, -7))
    drops = [i for x, y in ((150, 140), (176, 122)) for i in part([(x, y - 15, 1), (x + 10, y + 2), (x, y + 11), (x - 10, y + 2)],
            BLUE, light=None, width=7)]
    return fins + body + eye(160, 52, 9, 11) + line("180,68 168,72", INK, 6) + fin + drops + sea

def big_apple_pie_bakehouse():
    dish = part("12,140! L188,140! 166,186!10 100,193 34,186!10", BLUE, line("26,160 100,168 174,160", "#FFFFFF", 6),
            light=(-11, -8))
    dome = "16,138! 26,100 58,76 100,68 142,76 174,100 184,138!"
    bars = [i for c, w in ((CRUST.dark, 23), (CRUST.base, 14)) for p in ("30,134 76,66", "76,136 116,60", "124,136 150,66",
            "14,96 84,134", "50,74 140,136", "104,62 186,122") for i in line(p, c, w)]
    top = part(dome, tones("#D9772E", "#B4551F"), bars, light=None)
    rim = part("6,134 22,122 40,133 60,124 80,135 100,125 120,135 140,124 160,133 178,122 194,134 188,150 100,158 12,150", CRUST,
            light=(-4, -6))
    apple = part("100,26 122,12 148,24 152,54 134,82 114,88 100,84 86,88 66,82 48,54 52,24 78,12", RED,
            shine("64,48 68,34 76,26", 9, .65), light=(-11, -9))
    return dish + top + rim + apple + part(tube("100,28 102,10 110,-2", 5), WOOD, light=None, width=8) + leaf(106, 12, 44, -14,
            LEAF, 8)

ALL = [popcorn_machine, cotton_candy_stand, tacos_truck, bean_greenhouse, solar_food_cart, jambalaya_pot, brownie_bakery, wild_rice_farms, chefcola_company,
       bbq_sauce_manufacture, sunflower_garden, cattle_farm, cheeseburger_franchise, old_missionary_vineyard, cannabis_farm, canned_soups_company,
       california_roll_inc, hot_dog_kingdom, donut_shop, corn_farm, blueberry_jam_factory, deep_dish_pizzeria, maple_syrup_enterprise, salmon_fishery,
       big_apple_pie_bakehouse]

def draw():
    for icon in ALL: put("Investments/USA/" + icon.__name__, icon(), 200)

if __name__ == "__main__": draw()
