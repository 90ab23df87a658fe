"""The dishes of the special orders, 300 x 264 each; 0,0 is the middle of the plate's food."""
from goods import *

PORCELAIN = tones("#F7FBFD", "#CFDCEA", "#FFFFFF", "#8FA6C2")
ORANGE = tones("#FF9F38", "#E26F24", "#FFD294", "#AE4C1A")
BASIL = tones("#62B24A", "#3C8639", "#A8E07E", "#256A33")
CHINAWARE = tones("#F4F8FB", "#CBD7E6", "#FFFFFF", "#8CA1BC")
CHEESY = tones("#FFD45A", "#F0A735", "#FFEFA8", "#C97A1E")
CREAM = tones("#FFF4D6", "#F2D5A0", "#FFFFFF", "#D0A468")
MEAT = tones("#A9593A", "#7C3A2A", "#D98D63", "#5C281F")
PASTA = tones("#FBD583", "#E5A548", "#FFF0C6", "#BB782C")
SAUCE = tones("#EE5B3E", "#C63A2E", "#FF9E80", "#8E2725")
BREAD = tones("#F2AE54", "#D07F36", "#FFDA98", "#A2561F")
COCOA = tones("#8A5138", "#64331F", "#B87E5C", "#4A2316")
ONION = tones("#8FCB55", "#5C9C36", "#CBEE92", "#3D7625")

def plate(y=44, tone=CHINAWARE, stripe="#B9CADD"):
    return fill(oval(8, y + 26, 150, 44), INK, .18) + part(oval(0, y, 148, 62), tone, line(oval(0, y - 2, 128, 48), stripe, 5), light=(-6, -9))

def bowl(tone, soup, *inside, band=None):
    """Seen a little from above; what lies inside is cut off at the edge of the soup."""
    body = part("-138,-16! -122,52 -70,104!16 70,104!16 122,52 138,-16!", tone, line("-132,30 -60,56 0,62 60,56 132,30", band, 12) if band else [], shine("-112,26 -92,62", 10, .6), light=(-13, -9))
    return fill(oval(8, 104, 120, 26), INK, .18) + body + part(oval(0, -18, 140, 50), tone, light=(-4, -6)) + part(oval(0, -14, 119, 37), soup, *inside, light=(0, 8), width=7)

def steam(*xs, y=-74):
    return sum((brush([(x, y), (x - 13, y - 20), (x + 8, y - 40), (x - 5, y - 62)], "#FFFFFF", 14, both=True, alpha=.9) for x in xs), [])

def dots(places, tone, r=9, squash=.75, width=5):
    return sum((part(oval(x, y, r, r * squash), tone, light=(-2, -3), width=width) for x, y in places), [])

def flecks(places, colour, w=9, h=4):
    return sum((fill(oval(x, y, w, h, t), colour) for x, y, t in places), [])

def rings(places, tone=ONION, r=9):
    """Spring onion, cut small."""
    return sum((line(oval(x, y, r, r * .7), tone.dark, 8) + line(oval(x, y, r, r * .7), tone.light, 4) for x, y in places), [])

def herb(x, y, s=1, tone=BASIL): return leaf(x, y, 48 * s, -24, tone, 7) + leaf(x + 2, y + 2, 44 * s, 158, tone, 7)

def noodles(tone, n=6, w=112, h=74, y=8):
    """A nest, wound up with a fork."""
    heap = part([(-w, y + 22), (-w * .86, y - h * .3), (-w * .4, y - h * .86), (0, y - h), (w * .4, y - h * .86), (w * .86, y - h * .3), (w, y + 22), (w * .5, y + 42), (0, y + 48), (-w * .5, y + 42)], tone,
        *[line([(-w + 12 + 7 * k, y + 26 - 15 * k), (-w * .3, y + 34 - 17 * k), (w * .35, y + 30 - 17 * k), (w - 12 - 7 * k, y + 14 - 15 * k)], tone.dark if k % 2 else tone.shade, 5) for k in range(n)], light=(-9, -12))
    return heap + line([(-w * .9, y + 26), (-w * 1.06, y + 40), (-w * .8, y + 48)], INK, 18) + line([(-w * .9, y + 26), (-w * 1.06, y + 40), (-w * .8, y + 48)], tone.base, 8)

def sticks(x=70, y=-92, turn=-32):
    """Chopsticks, laid across."""
    return sum((move(part(tube([(x - 95, y + d), (x + 95, y + d)], 7, 4), RED, line([(x - 70, y + d), (x - 52, y + d)], GOLD.base, 6), light=(-1, -3), width=7), turn=turn + d / 6, about=f"{x},{y}") for d in (-9, 11)), [])

# ---------------------------------------------------------------------------------------------------- Italy
def margherita():
    """One slice is on its way."""
    crust, sauce, cheese = tones("#F2B45E", "#D3843A", "#FFDD9A", "#A85A26"), tones("#EE5B3E", "#CB3C2E", "#FF9E80"), tones("#FFF4D6", "#F5D79C", "#FFFFFF", "#D9A860")
    plate = fill(oval(8, 70, 150, 44), INK, .18) + part(oval(0, 44, 148, 62), tones("#F4F8FB", "#CBD7E6", "#FFFFFF", "#8CA1BC"), line(oval(0, 42, 128, 48), "#B9CADD", 5), light=(-6, -9))
    blobs = sum((fill(oval(x, y, rx, ry, t), cheese.shade) + fill(oval(x - 2, y - 3, rx - 4, ry - 3, t), cheese.base) for x, y, rx, ry, t in ((-64, -28, 26, 17, -10), (-6, -50, 24, 14, 8), (56, -30, 25, 16, 12), (-34, 18, 27, 17, 6), (72, 16, 20, 14, -18), (8, -8, 20, 13, 0))), [])
    body = part(oval(0, 6, 130, 84), crust, fill(oval(-2, 0, 108, 66), sauce.shade) + fill(oval(-2, 3, 106, 63), sauce.base), blobs, *[fill(oval(x, y, 8, 5, t), crust.dark, .45) for x, y, t in ((-112, 28, 60), (-70, 70, 20), (20, 82, -4), (96, 52, -40), (112, -18, 70), (-96, -40, -50))],
                shine("-108,-16 -92,-46 -66,-62", 8, .6, dot=False), light=(-8, -14))
    leaves = leaf(-26, -22, 50, -22, BASIL, 7) + leaf(-24, -20, 46, 158, BASIL, 7) + leaf(40, 22, 42, 20, BASIL, 7)
    strings = line("66,40 98,54 / 88,26 118,38 / 44,50 74,66", cheese.base, 7)
    piece = part("64,12! 164,50!16 150,86 122,106!16", crust, fill("60,10! 148,46! 134,74 112,92!", sauce.base), fill(oval(112, 52, 17, 12, 30), cheese.base), fill(oval(94, 36, 9, 7), cheese.base), light=(-5, -8))
    return plate + body + strings + leaves + move(piece, 8, 6)

def minestrone():
    bits = fill(box(-74, -26, 28, 18, 5, 0), ORANGE.base) + fill(box(28, -4, 26, 17, 5, 0), ORANGE.base) + fill(box(-18, -38, 24, 15, 5, 0), ORANGE.light)
    beans = dots(((-42, 2), (62, -28), (6, -6), (-92, -10)), CREAM, 13, .66) + dots(((34, -30), (-10, 10), (88, -8)), GREEN, 9, 1)
    return bowl(tones("#E8583F", "#BE3A2E", "#FF9C80", "#8A2726"), tones("#F08A3C", "#D5652C", "#FFC077", "#A8471F"), bits, beans, band="#FFE3B0") + herb(8, -34, .9) + steam(-52, 54)

def lasagne():
    def layer(y, tone, bow): return part([(-118, y, 10), (-50, y - 6), (30, y + 2), (116, y - 8, 10), (120, y + 20, 10), (60, y + 20 + bow), (0, y + 18), (-60, y + 24 + bow), (-118, y + 18, 10)], tone, light=(-4, -7), width=7)
    top = part("-112,-34!12 -70,-84!10 122,-84!10 118,-34!12 60,-18 20,-30 -24,-12 -66,-26", CHEESY, *[fill(oval(x, y, 15, 8, t), BREAD.shade, .7) for x, y, t in ((-40, -58, 10), (30, -66, -14), (80, -48, 8), (-6, -38, 0))], shine("-72,-66 -40,-72", 8, .6), light=(-7, -9))
    return plate() + layer(36, PASTA, 4) + layer(20, SAUCE, 8) + layer(2, PASTA, 2) + layer(-16, SAUCE, 8) + layer(-34, CREAM, 0) + top + herb(22, -74) + steam(-84, y=-96)

def risotto():
    saffron = tones("#FFC83E", "#EE9A27", "#FFEA96", "#C27318")
    heap = part("-116,26 -92,-18 -44,-50 10,-58 64,-44 102,-10 118,26 60,52 0,58 -60,52", saffron, flecks([(x, y, x * 3 + y) for x, y in ((-80, 14), (-58, -14), (-30, 20), (-20, -30), (8, -6), (30, 26), (34, -34), (60, -8), (84, 18), (-50, 36), (6, 42), (62, 36), (-2, -44))], saffron.light, 10, 5), flecks([(x, y, y * 5) for x, y in ((-66, 2), (-6, 14), (44, 8), (-34, -8), (72, -22))], saffron.dark, 7, 3.5), light=(-9, -11))
    cap = part("-34,-46 -22,-78 16,-88 48,-70 52,-44!8 12,-38", tones("#B97F56", "#8F5A3C", "#E2B48C"), shine("-14,-64 4,-74", 7, .6), light=(-6, -7), width=8) + part(box(-2, -48, 24, 34, 8), CREAM, light=(-3, 0), width=8)
    return plate() + heap + cap + herb(-54, -30, .8) + steam(82)

def osso_buco():
    sauce = part("-122,36 -80,0 0,-6 86,4 124,34 70,66 -10,72 -84,62", SAUCE, light=(-6, -7), width=8)
    steak = part("-98,6 -90,-42 -40,-66 30,-66 84,-44 96,4 66,38 0,48 -66,38", MEAT, *[brush(p, MEAT.dark, 8, both=True) for p in ("-74,-14 -50,-34 -24,-46", "40,-50 66,-32 76,-6", "-58,24 -20,34 20,34")], light=(-11, -12))
    bone = part(oval(4, -14, 40, 31), CREAM, fill(oval(4, -12, 23, 17), tones("#F2A58C").base) + fill(oval(0, -15, 14, 9), "#FFD3C0"), light=(-5, -5), width=8)
    greens = flecks(((-58, -4, 20), (58, -10, -30), (-20, 30, 0), (44, 24, 40), (-44, -44, 10)), BASIL.base, 9, 5)
    return plate() + sauce + steak + bone + greens + steam(-70, 74)

def tiramisu():
    cream = tones("#FFF1D2", "#EFCF98", "#FFFFFF", "#C99A5C")
    front = part("-112,-20! 104,-20! 98,54!10 -106,54!10", cream, fill("-120,-4! 120,-4! 120,14! -120,14!", COCOA.light) + fill("-120,30! 120,30! 120,46! -120,46!", COCOA.light), light=(-8, -6))
    top = part("-112,-18! -64,-66! 132,-66! 104,-18!", COCOA, flecks([(x, y, x) for x, y in ((-60, -40), (-20, -54), (30, -36), (70, -52), (4, -28), (-78, -26), (100, -58))], COCOA.light, 10, 4), light=(-5, -6))
    side = part("104,-18! 132,-66! 126,4!8 98,54!8", cream, fill("90,-2! 140,-46! 140,-30! 90,16!", COCOA.light), light=None)
    beans = part(oval(-16, -78, 20, 13, 24), COCOA, line("-28,-82 -16,-77 -6,-72", COCOA.dark, 4), light=(-3, -3), width=7) + part(oval(20, -74, 20, 13, -28), COCOA, line("8,-70 20,-74 32,-80", COCOA.dark, 4), light=(-3, -3), width=7)
    return plate() + side + front + top + beans + leaf(34, -80, 44, -32, BASIL, 7)

def cacio_e_pepe():
    pepper = flecks([(x, y, x * 7) for x, y in ((-60, -4), (-24, -36), (10, -14), (42, -40), (70, 2), (-10, 24), (-40, 18), (32, 16))], "#4A3428", 5, 4)
    snow = sum((fill(box(x, y, 24, 7, 3, 0), "#FFFFFF") for x, y in ((-34, -58), (-8, -70), (10, -54), (-18, -46))), [])
    wedge = part("70,-32!6 138,-58!6 142,-20!6 84,6!6", CHEESY, fill(oval(112, -30, 7, 6), CHEESY.shade), light=(-5, -5), width=8)
    return plate() + noodles(PASTA) + pepper + snow + wedge + steam(-76)

def truffle_ravioli():
    def one(x, y, t, s=1):
        edge = poly([(x + 52 * s * math.cos(a) * (1.02 if k % 2 else .9) * (1 + .22 * abs(math.sin(2 * a))), y + 42 * s * math.sin(a) * (1.02 if k % 2 else .9) * (1 + .22 * abs(math.sin(2 * a)))) for k in range(32) for a in [math.pi * k / 16]], 3)
        return move(part(edge, PASTA, line(oval(x, y, 31 * s, 24 * s), PASTA.shade, 6) + fill(oval(x - 5 * s, y - 6 * s, 18 * s, 10 * s), PASTA.light), light=(-5, -7), width=8), turn=t, about=f"{x},{y}")
    slice_ = lambda x, y, t: part(oval(x, y, 26, 17, t), tones("#7A5546", "#573830", "#A98270"), line([(x - 12, y - 4), (x, y + 2), (x + 12, y - 4)], "#C9A892", 4), light=(-3, -4), width=7)
    return plate() + one(-72, 26, -12) + one(74, 26, 14) + one(0, 46, 4) + one(-36, -24, 10) + one(42, -26, -8) + slice_(-20, -52, 14) + slice_(22, -58, -20) + slice_(4, -34, 4) + herb(60, -60, .7) + steam(-84)

def gnocchi():
    potato = tones("#FFE09A", "#E9B25A", "#FFF4CF", "#BD7E32")
    def one(x, y, t): return move(part(oval(x, y, 34, 24), potato, *[line([(x + d - 4, y - 18), (x + d + 3, y), (x + d - 4, y + 18)], potato.shade, 5) for d in (-15, 0, 15)], light=(-5, -7), width=8), turn=t, about=f"{x},{y}")
    sauce = part("-124,34 -84,2 0,-6 88,4 124,32 70,64 0,70 -76,62", SAUCE, light=(-5, -7), width=8)
    return plate() + sauce + one(-78, 18, -20) + one(80, 20, 18) + one(-28, 34, 12) + one(32, 36, -14) + one(-52, -16, 24) + one(52, -16, -22) + one(0, 0, 4) + one(-18, -44, -14) + one(28, -46, 16) + herb(6, -62) + steam(-84, 92)

def cannoli():
    shell = tones("#E9A14C", "#C26F2E", "#FFD08C", "#8F4A1E")
    def one(x, y, t, nuts):
        body = part(tube([(x - 62, y), (x + 62, y)], 30), shell, *[fill(oval(x + d, y + e, 5, 4), shell.dark, .6) for d, e in ((-40, -8), (-14, 10), (12, -12), (36, 8))], brush([(x - 40, y + 24), (x, y + 6), (x + 44, y - 22)], shell.dark, 9, both=True), light=(-7, -11))
        ends = sum((part(puffy(x + s * 76, y, 24, 27, 6, .8), CREAM, light=(-4, -6), width=8) + dots([(x + s * 78 + a, y + b) for a, b in ((-8, -9), (8, 2), (-5, 12))], nuts, 6, 1, 4) for s in (-1, 1)), [])
        return move(body + ends, turn=t, about=f"{x},{y}")
    snow = flecks([(x, y, 0) for x, y in ((-40, -30), (-10, -40), (24, -36), (50, -46), (4, -22))], "#FFFFFF", 6, 4)
    return plate() + one(-14, 40, 6, GREEN) + one(6, -20, -12, COCOA) + snow + ball(102, 52, 17, RED, 7) + line("104,36 110,14 124,8", INK, 7)

# ---------------------------------------------------------------------------------------------------- USA
def hot_dog():
    link = tones("#DE6244", "#B23E33", "#FF9F82", "#7C2622")
    back = part("-130,16 -118,-24 -60,-44 0,-48 60,-44 118,-24 130,16!", BREAD, light=None)
    sausage = part(tube("-128,-8 -60,-22 60,-22 128,-8", 27), link, shine("-100,-24 -70,-32", 8, .6), light=(-6, -9))
    mustard = "-104,-12 -84,-34 -62,-12 -40,-36 -18,-14 6,-36 28,-14 50,-36 72,-14 94,-32 108,-14"
    front = part("-136,4!12 -60,18 60,18 136,4!12 126,34 92,50!12 -92,50!12 -126,34", BREAD, shine("-110,24 -92,34", 9, .6), light=(-11, -9))
    return plate() + back + sausage + line(mustard, INK, 20) + line(mustard, GOLD.base, 10) + front + steam(-50, 46, y=-66)

def pancakes():
    cake = tones("#F5BE68", "#D98C3C", "#FFE2A4", "#AB6024")
    stack = sum((part(box(-104 + d, y, 208, 34, 17), cake, fill(box(-110 + d, y - 4, 230, 15, 7, 0), BREAD.shade, .8), light=(-6, -7), width=8) for y, d in ((38, 0), (12, -5), (-14, 6), (-40, -2))), [])
    top = part(oval(-2, -42, 104, 30), tones("#E39A48", "#C27432", "#FFCE88"), light=(-6, -7), width=8)
    syrup = part("-70,-50 -20,-64 50,-58 84,-40 78,-14 66,6 56,-12 40,-24 28,2 16,26 4,2 -8,-22 -40,-20 -52,-2 -62,-22", tones("#A8501F", "#7E3618", "#E08A45"), shine("-48,-44 -20,-52", 7, .7), light=(-4, -6), width=7)
    butter = move(part(box(-26, -84, 52, 30, 7), CHEESY, light=(-5, -7), width=8), turn=-8)
    return plate(56) + stack + top + syrup + butter + ball(88, 44, 14, BLUE, 7) + ball(112, 50, 13, BLUE, 7) + ball(-110, 52, 15, RED, 7)

def mac_and_cheese():
    def elbow(x, y, t): return move(line([(x - 16, y + 10), (x - 8, y - 8), (x + 10, y - 9), (x + 17, y + 8)], INK, 23) + line([(x - 16, y + 10), (x - 8, y - 8), (x + 10, y - 9), (x + 17, y + 8)], CHEESY.base, 12) + line([(x - 10, y - 4), (x + 4, y - 10)], CHEESY.light, 4), turn=t, about=f"{x},{y}")
    heap = part("-112,-12 -90,-52 -40,-74 20,-78 78,-58 112,-12 60,16 -60,16", tones("#F5A92E", "#D77F1E", "#FFD068"), light=(-6, -8), width=8)
    bits = [elbow(x, y, t) for x, y, t in ((-76, -24, 20), (-34, -10, -30), (12, -8, 160), (58, -14, 10), (84, -30, 70), (-52, -50, 150), (-10, -40, 0), (34, -44, -24), (10, -70, 190), (62, -52, 120), (-30, -68, 30))]
    return bowl(tones("#4FA8C4", "#2F7F9E", "#9ADBEA", "#205E7A"), CHEESY, band="#FFFFFF") + heap + sum(bits, []) + steam(-82, 92, y=-80)

def cheeseburger():
    import goods_usa
    return plate(76) + move(goods_usa.cheeseburger_franchise(), -100, -112, lines=1)

def clam_chowder():
    loaf = tones("#E8A04E", "#C0702E", "#FFD393", "#8C4A1E")
    clams = sum((part([(x - 19, y + 10, 6), (x - 16, y - 10), (x, y - 18), (x + 16, y - 10), (x + 19, y + 10, 6)], tones("#D9C7B4", "#B39A85", "#FFFFFF"), *[line([(x, y + 10), (x + d, y - 12)], "#A58A76", 3) for d in (-9, 0, 9)], light=(-3, -4), width=6) for x, y in ((-58, -20), (50, -12))), [])
    cubes = sum((fill(box(x, y, 17, 13, 4, 0), c) for x, y, c in ((-22, -34, "#FFE08A"), (14, -2, "#FFE08A"), (-8, -12, ORANGE.base), (78, -28, ORANGE.base), (-92, -12, "#FFE08A"))), [])
    return bowl(loaf, CREAM, cubes, flecks(((-34, 4, 10), (30, -32, 40), (0, -28, 0), (66, 4, -20)), BASIL.base, 7, 4), clams) + fill(box(-96, 34, 26, 9, 4, 0), loaf.dark, .5) + fill(box(42, 62, 30, 9, 4, 0), loaf.dark, .5) + steam(-50, 10, 70)

def gumbo():
    broth = tones("#B5562B", "#8A3A22", "#E08B52", "#5E2618")
    rice = part("-40,-20 -28,-50 6,-60 38,-46 46,-18 4,-6", CREAM, flecks(((-16, -34, 30), (6, -48, 0), (22, -30, 60), (0, -22, 10), (-22, -20, 80)), CREAM.shade, 8, 4), light=(-5, -7), width=8)
    def prawn(x, y, f): return move(part("-30,8 -22,-18 4,-26 26,-12 28,10 14,16!6 12,0 0,-8 -10,2 -12,18!6", tones("#FF9A6C", "#E5683F", "#FFD0B0"), line("-8,-20 -4,-8 / 10,-20 6,-6", "#E5683F", 4), light=(-4, -5), width=7), x, y, flip=f)
    sausage = dots(((-78, -2), (74, -30)), SAUCE, 20, .72, 7) + dots(((-78, -3), (74, -31)), tones("#FF9E80"), 7, .7, 3)
    return bowl(tones("#5E8F4A", "#3F6E38", "#A5CF80", "#2B5029"), broth, sausage, rings(((-30, 6), (40, 8), (-96, -20)), GREEN)) + rice + prawn(-62, -36, False) + prawn(76, -4, True) + steam(24, -20, y=-82)

def brisket():
    board = part(box(-142, 24, 284, 54, 22), WOOD, line("-110,42 -20,46 100,40 / -80,60 60,62", WOOD.shade, 5), light=(-6, -8))
    def cut(x, t): return move(part([(x - 26, -58, 12), (x + 22, -62, 12), (x + 30, 34, 12), (x - 30, 36, 12)], tones("#C47458", "#99503E", "#EDA888"), fill([(x - 40, -70), (x + 40, -74), (x + 34, -48), (x - 34, -44)], COCOA.dark), fill([(x - 30, 20), (x + 36, 18), (x + 36, 40), (x - 36, 40)], CREAM.base), brush([(x - 14, -30), (x - 6, -8), (x - 12, 14)], "#F2B9A0", 6, both=True), brush([(x + 8, -34), (x + 13, -10), (x + 7, 8)], "#F2B9A0", 6, both=True), light=(-5, -4), width=8), turn=t, about=f"{x},30")
    joint = part("30,38!12 34,-40 66,-66 108,-58 132,-20 128,38!12", COCOA, flecks(((70, -40, 10), (100, -30, 40), (60, -4, 0), (110, 4, -20)), COCOA.light, 9, 4), shine("56,-44 76,-54", 8, .5), light=(-8, -9))
    pickles = sum((part(oval(x, y, 21, 14), ONION, line(oval(x, y, 11, 7), ONION.light, 4), light=(-3, -4), width=7) for x, y in ((-114, 44), (-92, 58))), [])
    return fill(oval(6, 84, 146, 20), INK, .18) + board + joint + cut(16, 8) + cut(-26, -2) + cut(-68, -12) + pickles + steam(-40, 60, y=-72)

def thanksgiving_turkey():
    roast = tones("#D9813A", "#AE5526", "#FFB870", "#7E3619")
    body = part("-104,38 -112,-10 -80,-58 -20,-78 48,-70 96,-34 106,12 84,48 0,60", roast, shine("-80,-26 -56,-52 -26,-62", 12, .6), light=(-13, -13))
    def leg(s): return part([(s * 34, 44), (s * 40, 4), (s * 78, -18), (s * 112, -2), (s * 112, 28), (s * 82, 48)], roast, light=(-8, -9)) + part([(s * 104, 2), (s * 130, -26, 8), (s * 140, -20), (s * 146, -8, 8), (s * 118, 18)], CREAM, light=(-3, -4), width=8)
    greens = sum((leaf(x, y, 46, t, BASIL, 7) for x, y, t in ((-126, 56, -10), (-90, 64, 10), (76, 64, -6), (110, 56, -24))), [])
    return plate(50, GOLD, GOLD.light) + greens + body + leg(-1) + leg(1) + sum((ball(x, y, 12, RED, 7) for x, y in ((-58, 66), (-34, 72), (40, 70))), []) + steam(-30, 36, y=-86)

def chili():
    pot_ = tones("#58504E", "#3E3737", "#8E8583", "#2A2525")
    ears = part(box(-156, -12, 40, 28, 12), pot_, light=(-3, -5)) + part(box(116, -12, 40, 28, 12), pot_, light=(-3, -5))
    beans = dots(((-76, -20), (-40, 4), (-8, -32), (46, 6), (84, -16), (20, 12), (-96, -4)), tones("#A5362E", "#7A2424", "#E57A66"), 14, .66, 5)
    top = part("-34,-20 -20,-42 14,-46 40,-28 30,-12 0,-6", CREAM, light=(-4, -6), width=8) + rings(((-6, -32), (18, -28)))
    pepper = part("52,-26 72,-50 104,-58 128,-50!4 104,-36 76,-18", RED, shine("72,-40 92,-48", 5, .7, dot=False), light=(-4, -5), width=8) + line("54,-26 42,-36 40,-48", INK, 16) + line("54,-26 42,-36 40,-48", GREEN.base, 7)
    return ears + bowl(pot_, tones("#C4492C", "#963024", "#EE8258"), beans) + top + pepper + steam(-62, 10, y=-70)

def banana_split():
    fruit = tones("#FFE169", "#F0B532", "#FFF5B5", "#C5861E")
    banana = part("-146,-6 -128,-20 -60,4 0,10 60,4 128,-20 146,-6!8 110,40 50,58 -50,58 -110,40", fruit, line("-124,8 -50,32 50,32 124,8", fruit.shade, 6), light=(-8, -10))
    def scoop(x, y, tone): return part(puffy(x, y, 44, 42, 7, .9), tone, shine([(x - 26, y - 12), (x - 14, y - 26)], 9, .7), light=(-8, -10))
    cream = part(puffy(0, -74, 27, 20, 6, .8), PAPER, light=(-4, -5), width=8)
    glass = part("-128,40! -100,84 -50,98!12 50,98!12 100,84 128,40! 60,58 -60,58", tones("#D8F0F5", "#A5D3E0", "#FFFFFF", "#6FA9BC"), shine("-92,64 -66,78", 9, .9), light=(-8, -7))
    drip = part("-38,-60 0,-70 38,-60 42,-38 28,-22 18,-40 4,-18 -10,-38 -26,-24 -40,-40", COCOA, shine("-22,-54 -6,-60", 6, .6, dot=False), light=(-4, -5), width=7)
    return fill(oval(6, 96, 90, 18), INK, .18) + scoop(-62, -14, PINK) + scoop(62, -14, tones("#B5713F", "#8C4F2B", "#E0A673")) + scoop(0, -28, CREAM) + drip + cream + banana + glass + ball(0, -98, 15, RED, 7) + line("2,-112 10,-128 22,-132", INK, 7)

# ---------------------------------------------------------------------------------------------------- China
def spring_rolls():
    import goods_china
    return move(goods_china.spring_rolls_factory(), -100, -88, lines=1)

def wonton_soup():
    dough = tones("#FFEFC8", "#EBC98C", "#FFFFFF", "#BC9050")
    def one(x, y, t): return move(part([(x - 44, y + 8), (x - 24, y - 14), (x - 12, y - 32, 8), (x + 2, y - 18), (x + 18, y - 34, 8), (x + 26, y - 12), (x + 44, y + 10), (x + 20, y + 24), (x - 20, y + 24)], dough, brush([(x - 10, y - 24), (x - 4, y - 6), (x - 14, y + 8)], dough.dark, 5) + brush([(x + 14, y - 24), (x + 8, y - 6), (x + 18, y + 6)], dough.dark, 5), fill(oval(x, y + 10, 18, 9), "#F5B59A", .7), light=(-6, -7), width=8), turn=t, about=f"{x},{y}")
    return bowl(PORCELAIN, tones("#F6C868", "#DFA03F", "#FFE9AE"), band=BLUE.base) + one(-58, -22, -8) + one(54, -22, 10) + one(0, -4, 2) + rings(((-20, -42), (26, -36), (92, 0), (-92, 2))) + leaf(14, -44, 54, -30, ONION, 7) + steam(-70, 88, y=-66)

def fried_rice():
    heap = part("-108,-14 -88,-52 -40,-80 14,-86 70,-64 106,-14 54,14 -54,14", tones("#F9D88C", "#E1A94C", "#FFF1C4"), flecks([(x, y, x * 3 + y * 5) for x, y in ((-76, -22), (-54, -48), (-34, -18), (-16, -60), (2, -32), (22, -72), (26, -8), (46, -44), (70, -22), (-6, -4), (-60, -4), (60, 0))], "#FFFFFF", 10, 5), light=(-8, -10))
    peas = dots(((-46, -34), (10, -50), (52, -26), (-14, -20), (34, -2), (-72, -10)), GREEN, 9, 1)
    bits = sum((move(part(box(x, y, 19, 15, 4), c, light=(-2, -3), width=6), turn=t) for x, y, c, t in ((-34, -64, ORANGE, 20), (26, -34, ORANGE, -14), (-62, -28, PINK, 8), (66, -14, PINK, 30), (-6, -78, CHEESY, -10))), [])
    return bowl(tones("#D8453C", "#AB2F31", "#FF8F7E", "#7C2025"), CHEESY, band=GOLD.base) + sticks(64, -74, -36) + heap + peas + bits + rings(((4, -66), (-24, -44), (40, -60)), r=7) + steam(-90, y=-76)

def dan_dan_noodles():
    mince = sum((part(puffy(x, y, 15, 11, 5, .8), MEAT, light=(-3, -4), width=6) for x, y in ((-30, -52), (-4, -62), (24, -54), (-14, -42), (10, -42))), [])
    nuts = dots(((-48, -34), (46, -38), (36, -22), (-34, -22)), BREAD, 9, .7)
    oil = tones("#E8562F", "#BE3823", "#FF9A62")
    return bowl(tones("#3F8F84", "#2A6A66", "#8ACBBE", "#1D4E4C"), oil, band="#FFE3B0") + sticks(70, -84, -34) + noodles(PASTA, 4, 96, 52, -24) + mince + nuts + leaf(40, -56, 46, -40, ONION, 7) + leaf(38, -52, 44, 4, ONION, 7) + steam(-78, y=-74)

def mapo_tofu():
    tofu = tones("#FFF8E4", "#EBD4AE", "#FFFFFF", "#C2A074")
    def cube(x, y, t): return move(part(poly([(x - 24, y - 10), (x, y - 22), (x + 24, y - 10), (x + 24, y + 12), (x, y + 24), (x - 24, y + 12)], 5), tofu, fill(poly([(x, y + 2), (x + 26, y - 10), (x + 26, y + 14), (x, y + 26)], 0), tofu.shade), light=None, width=7), turn=t, about=f"{x},{y}")
    sauce = tones("#E04A2B", "#B03022", "#FF8E60")
    pork = sum((part(puffy(x, y, 11, 8, 5, .8), MEAT, light=(-2, -3), width=5) for x, y in ((-28, -6), (30, -2), (-66, 8), (70, 6), (4, -46), (-40, -40))), [])
    return bowl(PORCELAIN, sauce, band=RED.base) + sum((cube(*c) for c in ((-70, -22, 8), (66, -26, -10), (-26, -34, -6), (24, -38, 12), (0, -4, 4), (-48, 2, 14), (48, 2, -12))), []) + pork + rings(((-8, -24), (44, -20), (-50, -24), (14, 10)), r=8) + steam(-40, 40, y=-74)

def sweet_sour_pork():
    glaze = tones("#F2762E", "#C94E22", "#FFB56C", "#8F321A")
    def bite(x, y, s=1): return part(puffy(x, y, 34 * s, 27 * s, 6, .85), glaze, shine([(x - 18 * s, y - 8 * s), (x - 8 * s, y - 16 * s)], 8, .75), light=(-6, -8), width=8)
    def pepper(x, y, t, tone): return move(part([(x - 24, y - 10, 8), (x, y - 18), (x + 24, y - 10, 8), (x + 18, y + 14, 8), (x - 18, y + 14, 8)], tone, shine([(x - 12, y - 6), (x + 4, y - 9)], 5, .7, dot=False), light=(-4, -5), width=7), turn=t, about=f"{x},{y}")
    pine = lambda x, y, t: move(part([(x - 26, y + 14, 6), (x, y - 22, 6), (x + 26, y + 14, 6)], CHEESY, line([(x - 8, y + 10), (x, y - 8), (x + 8, y + 10)], CHEESY.shade, 4), light=(-4, -5), width=7), turn=t, about=f"{x},{y}")
    return plate() + bite(-76, 22) + bite(72, 24) + pepper(-24, 42, 10, GREEN) + pine(34, 46, 12) + bite(0, 14, 1.1) + pepper(-54, -14, -20, RED) + bite(46, -18) + pine(-96, -4, -16) + bite(-14, -38) + pepper(88, -10, 24, GREEN) + pepper(26, -52, -8, RED) + flecks([(x, y, x) for x, y in ((-30, -46), (4, -30), (52, -26), (10, 6), (-70, 14), (76, 16))], "#FFF6DC", 5, 3) + steam(-64, y=-70)

def hot_pot():
    metal = tones("#D9A441", "#A97325", "#FFE08C", "#7A4E18")
    red, white = tones("#DE4A2C", "#AE3022", "#FF9468"), tones("#FBEBC6", "#E2C48A", "#FFFFFF")
    half = [fill("0,-60! 130,-60! 130,40! 0,40! 26,8 -22,-30", white), line("0,-54 -20,-34 0,-14 20,6 0,26", INK, 16), line("0,-54 -20,-34 0,-14 20,6 0,26", metal.base, 8)]
    things = dots(((-70, -24), (-50, 2)), GOLD, 14, .8, 6) + rings(((-86, 0), (-40, -30)), r=8) + sum((part(puffy(x, y, 17, 12, 5, .8), PINK, light=(-3, -4), width=6) for x, y in ((62, -28), (84, -8))), []) + leaf(36, 2, 40, -14, ONION, 6)
    stand = part("-70,98!8 -56,66 56,66 70,98!8", COCOA, light=(-5, -5)) + part("-16,98 -24,78 0,58 24,78 16,98", ORANGE, fill("-7,98 -10,84 0,74 10,84 7,98", GOLD.light), light=None, width=7)
    ears = sum((line([(s * 132, -20), (s * 158, -26), (s * 156, 6), (s * 130, 8)], INK, 21) + line([(s * 132, -20), (s * 158, -26), (s * 156, 6), (s * 130, 8)], metal.base, 9) for s in (-1, 1)), [])
    body = part("-138,-16! -128,36 -90,68!16 90,68!16 128,36 138,-16!", metal, shine("-112,18 -96,40", 10, .8), light=(-12, -8))
    return fill(oval(6, 100, 100, 20), INK, .18) + stand + ears + body + part(oval(0, -18, 140, 48), metal, light=(-4, -6)) + part(oval(0, -14, 121, 36), red, *half, things, light=None, width=7) + steam(-70, 0, 66)

def peking_duck():
    roast = tones("#C9602B", "#963B1F", "#FFA45E", "#642615")
    body = part("-122,22 -120,-20 -76,-56 -10,-64 56,-48 96,-12 104,22 70,48 0,56 -80,50", roast, shine("-96,-14 -70,-36 -38,-46", 12, .7), *[line([(x, -36 + abs(x) * .12), (x + 12, 0), (x + 4, 40)], roast.dark, 5) for x in (-34, 2, 38)], light=(-11, -12))
    wing = part("-72,16 -46,-14 4,-16 34,10!8 -6,32 -50,34", roast, light=(-6, -7), width=8)
    leg = part("52,30 50,-12 80,-36 112,-24 112,8 84,34", roast, light=(-8, -9)) + part("104,-24 126,-54!8 138,-50 146,-38!8 120,-10", CREAM, light=(-3, -4), width=8)
    pancakes_ = sum((part(oval(x, y, 34, 15), CREAM, light=(-3, -4), width=7) for x, y in ((88, 66), (84, 58))), [])
    cucumber = sum((part(oval(x, y, 18, 12), ONION, fill(oval(x, y, 11, 7), ONION.light), light=None, width=7) for x, y in ((-92, 60), (-64, 68), (-34, 72))), [])
    return plate(50, PORCELAIN, RED.base) + body + wing + leg + pancakes_ + cucumber + steam(0, 56, y=-66)

def congee():
    egg = part(oval(-30, -22, 34, 22, -8), tones("#5D4A52", "#3F3139", "#8C7880"), fill(oval(-30, -20, 18, 12), "#3E6B4E"), light=(-4, -5), width=7)
    cruller = lambda x, y, t: move(part(tube([(x - 36, y), (x + 36, y)], 14), BREAD, line([(x - 30, y + 2), (x + 28, y - 2)], BREAD.dark, 5), light=(-3, -5), width=8), turn=t, about=f"{x},{y}")
    spoon = part(tube("58,-22 104,-74 126,-100", 11, 8), PORCELAIN, line("74,-44 102,-78", BLUE.base, 5), light=(-4, -4), width=8)
    return bowl(tones("#6FA7D9", "#4A7DB5", "#B8DAF5", "#345C8C"), CREAM, flecks([(x, y, x) for x, y in ((-80, -6), (20, 8), (60, -34), (84, -4), (-56, -38), (0, -42))], "#FFFFFF", 10, 5), band="#FFFFFF") + spoon + egg + cruller(26, -30, -18) + cruller(40, -10, 8) + rings(((-4, 4), (-60, 4), (8, -46), (80, -12)), r=8) + steam(-66, 0, y=-64)

def egg_tarts():
    crust = tones("#EBA950", "#C67A30", "#FFD798", "#94521E")
    def tart(x, y):
        rim = poly([(x + 60 * math.cos(a) * k, y + 29 * math.sin(a) * k) for i in range(28) for a, k in [(math.pi * i / 14, 1 if i % 2 else .92)]], 4)
        cup = part([(x - 58, y + 2, 0), (x + 58, y + 2, 0), (x + 42, y + 46, 12), (x - 42, y + 46, 12)], crust, *[line([(x + d, y + 16), (x + d * .8, y + 48)], crust.shade, 6) for d in (-36, -18, 0, 18, 36)], light=(-7, -4))
        return cup + part(rim, crust, light=(-3, -4)) + part(oval(x, y - 1, 45, 19), tones("#FFCB3D", "#F2A127", "#FFE888"), fill(oval(x + 12, y + 2, 13, 5), "#C9722A", .7) + shine([(x - 28, y - 4), (x - 12, y - 10)], 6, .9, dot=False), light=(-4, -5), width=7)
    return plate(56, PORCELAIN, BLUE.base) + tart(-2, -34) + tart(-62, 10) + tart(62, 10) + steam(-34, 30, y=-76)

MENU = {
    "Italy": (margherita, minestrone, lasagne, risotto, osso_buco, tiramisu, cacio_e_pepe, truffle_ravioli, gnocchi, cannoli),
    "USA": (hot_dog, pancakes, mac_and_cheese, cheeseburger, clam_chowder, gumbo, brisket, thanksgiving_turkey, chili, banana_split),
    "China": (spring_rolls, wonton_soup, fried_rice, dan_dan_noodles, mapo_tofu, sweet_sour_pork, hot_pot, peking_duck, congee, egg_tarts),
}

def draw():
    for country, dishes in MENU.items():
        for dish in dishes: put(f"SpecialOrders/{country}/{dish.__name__}", dish(), 300, 264)

if __name__ == "__main__": draw()
