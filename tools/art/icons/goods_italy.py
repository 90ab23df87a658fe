"""The investments of Italy."""
from goods import *

def espresso_machine():
    steel = tones("#D3DEE8", "#9FB2C6", "#FFFFFF", "#6F859D")
    cups = [i for x in (74, 116) for i in part([(x - 17, 26, 3), (x + 17, 26, 3), (x + 12, 50, 6), (x - 12, 50, 6)], PAPER,
            rect(x - 20, 33, 40, 6, "#F0583F"), light=(-4, 0))]
    lever = part(tube("150,88 166,84 174,56 176,34", 7), steel, light=(-3, -2)) + part(oval(176, 26, 15), WOOD,
            shine("170,22 173,19", 5, .5, dot=False), light=(-4, -5))
    back = part(box(50, 96, 100, 72, 6, 0), tones("#A3283A", "#7D1B32", "#D4606A", "#5C1228"), light=(-10, 0))
    rail = part(box(42, 44, 116, 22, 8), steel, light=(-3, -6))
    body = part(box(26, 58, 148, 58, 17), DINER, rect(20, 99, 170, 30, steel.base), rect(20, 99, 170, 5, "#FFFFFF", .8),
            shine("44,72 62,70", 7, .6), light=(-6, -8))
    dial = fill(oval(104, 80, 16), steel.dark) + fill(oval(104, 80, 12.5), "#FFFFFF") + line("104,81 110,74", RED,
            4) + fill(oval(60, 85, 5), GOLD) + fill(oval(76, 85, 5), "#FFFFFF")
    group = part(box(82, 114, 40, 14, 4, 0), steel, light=(-3, -4)) + part(tube("86,124 62,128 40,132", 6, 8), WOOD, light=(-2, -4))
    cup = part("84,140!3 122,140!3 115,164!7 91,164!7", PAPER, rect(80, 146, 50, 6, "#F0583F"), light=(-4, 0))
    base = part(box(20, 164, 160, 34, 15), DINER, shine("40,181 70,182", 7, .5), light=(-5, -8)) + part(box(42, 154, 116, 18, 7),
            steel, line("58,162 56,166 / 76,162 74,166 / 94,162 92,166 / 112,162 110,166 / 130,162 128,166", steel.dark, 4),
            light=(-2, -5))
    return figure(cups + lever + back + rail + body + group + base + cup, inner=4.5) + dial

def herb_gardening():
    lilac = [i for x, y in ((150, 26), (172, 58)) for i in part(puffy(x, y, 21, 21, 9, .8),
            tones("#8F6BE0", "#6344B4", "#C9B0FA", "#47308A"), line(ring(x, y, 9, 5) + [(x, y - 9)], "#C9B0FA", 4), light=(-4, -5))]
    stems = part(tube("118,110 138,70 148,40", 4), LEAF, light=None) + part(tube("122,112 152,86 168,66", 4), LEAF, light=None)
    twigs = sprig(70, 112, 82, -122, ROSEMARY, 4, 6, .38) + sprig(62, 116, 66, -164, ROSEMARY, 3, 6, .42)
    crown = []
    for turn, size in ((-166, 56), (-14, 58), (-140, 70), (-42, 70), (-112, 78), (-66, 78), (-90, 82)): crown += leaf(98, 120, size,
            turn, BASIL, 7, shaded=turn == -90)
    crown += leaf(98, 128, 46, -155, BASIL, 7) + leaf(98, 128, 46, -25, BASIL, 7)
    spade = move(part(box(164, 92, 17, 44, 8), RED, light=(-3, -5)) + part(box(168, 132, 9, 16, 2, 0), STEEL, light=None)
            + part("156,146!6 190,146!6 188,170 173,194!4 158,170", STEEL, light=(-6, -6)), turn=9)
    pot = terracotta(98, 134, 92, 60)
    return figure(stems + lilac + twigs + crown + spade + pot,
            inner=4.5) + fill(sum((oval(68 + 15 * k, 168, 3.6) for k in range(5)), []), "#FFE3C4")

def chicken_ecofarm():
    comb = part("52,30 50,10 66,8 72,18!2 80,2 94,10 94,22!2 108,16 112,32 96,46 64,46", RED, light=(-4, -5))
    tail = part("132,92 144,50 170,30!8 172,52!2 192,58!8 186,76!2 194,96!8 164,120",
            tones("#F2A34C", "#CF7028", "#FFD394", "#9C4A1C"), light=(-6, -6))
    body = part("78,26 108,40 114,74 134,94 168,92 178,118 158,156 104,170 54,158 34,124 42,84 46,46", tones("#FFF8EA", "#EFCFA4", "#FFFFFF", "#C79A66"),
                brush("58,134 66,142 76,134", "#EFCFA4", 6, both=True), light=(-13, -11))
    wing = part("98,104 132,100 162,110!6 154,124!3 160,134!6 144,138!3 140,150!6 106,144 92,124",
            tones("#FBE3BD", "#E3B27A", "#FFF6E3", "#B98248"), light=(-6, -7), width=8)
    face = eye(76, 58, 8.5, 12) + part("46,62!2 56,54 66,62 64,74 50,76 34,70!4", GOLD_BUTTON,
            line("40,70 62,68", GOLD_BUTTON.dark, 4), light=(-3, -5), width=8) + part("56,80 66,76 68,92 60,102 52,92", RED,
            light=(-3, -4), width=7)
    sprout = leaf(40, 72, 34, 150, LEAF, 7) + leaf(40, 72, 30, 208, LEAF, 7)
    nest = part("14,148!8 60,158 104,160 150,156 190,146!8 180,180 150,198!12 104,201 56,198!12 24,180", STRAW,
            line("34,166 60,182 / 60,168 84,188 / 108,170 96,194 / 140,168 120,190 / 168,164 146,190", STRAW.dark, 5),
            light=(-8, -9))
    egg = part(oval(140, 154, 19, 23, 12), CREAMY, shine("132,146 136,140", 5, .8, dot=False), light=(-5, -6), width=8)
    return comb + tail + body + wing + sprout + face + egg + nest

def breadsticks_manufacture():
    sticks = []
    for x, top, lean, bitten in ((74, 34, -13, 0), (124, 22, 12, 0), (84, 8, -6, 0), (116, 40, 6, 1), (100, 16, 0, 0)):
        stick = part([(x - 12, 114, 0), (x - 13, 90), (x - 12, top + 6, 9 if not bitten else 2), *([(x - 5, top + 14, 2), (x + 3, top + 4, 2)] if bitten else [(x, top)]), (x + 12, top + 6, 9 if not bitten else 2), (x + 13, 90), (x + 12, 114, 0)], CRUST,
                     *[fill(oval(x + dx, top + dy, 2.6, 4, 30), "#FFF3D0") for dx, dy in ((-4, 28), (5, 42), (-3, 60), (4, 76))], light=(-6, -2), width=8)
        sticks += move(stick, turn=lean, about=f"100,190")
    cup = part("42,104!7 158,104!7 144,196!12 100,199 56,196!12", PAPER,
            *[fill(poly([(52 + 25 * k, 90), (65 + 25 * k, 90), (68 + 19 * k, 210), (58 + 19 * k, 210)], 0), RED) for k in range(5)],
            veil=.15, lit=poly("20,80 146,80 132,190 20,190", 6))
    return sticks + cup + part(box(34, 94, 132, 23, 10), RED, shine("48,104 72,103", 6, .6, dot=False), light=(-3, -7))

def tomato_fields():
    stake = part(tube("106,178 102,16", 6), WOOD, light=(-3, 0), width=8)
    vine = leaf(104, 70, 62, -150, LEAF, 8) + leaf(104, 58, 66, -28, LEAF, 8) + leaf(100, 36, 44, -118, LEAF, 8) + leaf(104, 36, 42,
            -52, LEAF, 8) + leaf(104, 132, 56, -172, LEAF, 8) + leaf(106, 128, 60, -6, LEAF, 8)
    fruit = tomato(60, 112, 37, -8) + tomato(144, 110, 39, 8) + tomato(100, 84, 27, 3)
    soil = part("6,190!10 24,166 62,160 100,166 140,158 178,166 194,190!10 100,198", SOIL,
            line("44,180 64,178 / 96,184 114,183 / 142,176 160,178", SOIL.light, 5), light=(-6, -8))
    return stake + vine + fruit + soil

def dessert_production():
    dish = part(oval(100, 164, 94, 29), PAPER, line(oval(100, 161, 84, 22), BLUE, 5), light=(-5, -8))
    sauce = fill("26,158 60,146 140,146 172,156 176,166 140,176 100,178 60,174", "#D0385A")
    cream = part("52,60! 148,60! 160,120 164,156!14 100,168 36,156!14 40,120", CREAMY, shine("58,102 54,128", 9, .9),
            light=(-13, -7))
    berry = tones("#E8476B", "#B72850", "#FF9DB4", "#8A1A3E")
    syrup = part("46,62 68,44 132,44 154,62 154,86 146,100!9 136,88 128,80 120,92 118,114 106,118 100,102 94,84 84,84 78,98 66,102 60,86 50,84",
            berry, shine("62,66 74,58", 7, .7), light=(-5, -8), width=8)
    raspberry = part(puffy(104, 32, 26, 24, 8, .86), berry, *[line(oval(x, y, 6.5), berry.dark, 3.5) for x,
            y in ((94, 26), (110, 24), (102, 38), (116, 38), (88, 40))], light=(-5, -6), width=8)
    return dish + sauce + cream + syrup + leaf(84, 36, 38, -160, LEAF, 7) + leaf(120, 26, 32, -24, LEAF, 7) + raspberry

def herd_of_sheep():
    def sheep(x, y, wool, face, s=1, blink=False):
        legs = [i for dx in (-30, -8, 18, 38) for i in part(box(x + dx * s, y + 30 * s, 15 * s, 44 * s, 5, 0), face, light=(-3, 0),
                width=8)]
        coat = part(puffy(x + 6 * s, y, 66 * s, 50 * s, 11, .84, 8), wool,
                line([(x + 22 * s, y - 12 * s), (x + 32 * s, y - 4 * s), (x + 42 * s, y - 12 * s)], wool.dark, 5)
                + line([(x + 20 * s, y + 18 * s), (x + 30 * s, y + 26 * s), (x + 40 * s, y + 18 * s)], wool.dark, 5),
                light=(-11, -11))
        ears = part([(x - 62 * s, y - 18 * s), (x - 90 * s, y - 22 * s, 7), (x - 84 * s, y - 4 * s), (x - 62 * s, y - 2 * s)], face,
                light=None, width=8) + part([(x - 22 * s, y - 20 * s), (x + 6 * s, y - 26 * s, 7), (x + 2 * s, y - 8 * s),
                (x - 20 * s, y - 4 * s)], face, light=None, width=8)
        head = part([(x - 42 * s, y - 40 * s), (x - 18 * s, y - 26 * s), (x - 16 * s, y + 4 * s), (x - 28 * s, y + 30 * s),
                (x - 42 * s, y + 34 * s), (x - 56 * s, y + 30 * s), (x - 68 * s, y + 4 * s), (x - 66 * s, y - 26 * s)], face,
                light=(-5, -6), width=8)
        eyes = line([(x - 62 * s, y), (x - 56 * s, y + 5 * s), (x - 50 * s, y)], INK, 5) + line([(x - 34 * s, y), (x - 28 * s, y + 5 * s), (x - 22 * s, y)], INK, 5) if blink else \
            [i for dx in (-55, -28) for i in fill(oval(x + dx * s, y, 8 * s, 9.5 * s), "#FFFFFF")
                    + fill(oval(x + (dx + 1) * s, y + 2 * s, 4.5 * s, 6 * s), INK)]
        tuft = part(puffy(x - 42 * s, y - 40 * s, 27 * s, 17 * s, 7, .8), wool, light=(-4, -5), width=8)
        return legs + coat + ears + head + eyes + line([(x - 48 * s, y + 20 * s), (x - 42 * s, y + 23 * s),
                (x - 36 * s, y + 20 * s)], mix(face.dark, "#000000", .1), 5) + tuft
    back = sheep(146, 52, tones("#7B6488", "#573F68", "#AE98BC", "#3B2850"), tones("#FFD9B8", "#EFAE88"), .8)
    return back + sheep(92, 124, MILK, tones("#7C5A68", "#5B3E50", "#A98896", "#38222F"), 1)

def pizza_dough_factory():
    board = part(oval(98, 126, 94, 66), WOOD, line(oval(98, 122, 80, 53), WOOD.shade, 5), light=(-6, -10))
    dough = part("98,66 148,72 170,104 158,146 112,164 60,160 28,132 32,92 62,70", DOUGH, line("50,124 56,138 70,146", DOUGH.shade,
            6) + fill(oval(128, 128, 6, 4), DOUGH.shade) + fill(oval(108, 140, 8, 5), DOUGH.shade)
            + fill(oval(140, 110, 5, 4), DOUGH.shade), light=(-8, -10))
    pin = part(tube("6,60 36,60", 9), RED, light=(-2, -4)) + part(tube("156,60 190,60", 9), RED,
            light=(-2, -4)) + part(box(30, 36, 132, 47, 14), tones("#E9B273", "#C07F45", "#FCD9A6", "#96582C"),
            brush("52,66 90,69 138,64", "#C07F45", 5, both=True), shine("50,50 82,48", 8, .6), light=(-3, -11))
    flour = fill(oval(44, 156, 9, 6), "#FFFFFF") + fill(oval(170, 148, 7, 5), "#FFFFFF") + fill(oval(60, 170, 6, 4), "#FFFFFF")
    return board + dough + flour + move(pin, 2, 8, turn=-24)

def vineyard_in_val_dorcia():
    green = tones("#9CC655", "#6F9D3C", "#CBE58A", "#4F7A2C")
    tree = lambda x, y, h: part([(x, y - h, 3), (x + h * .17, y - h * .45), (x + h * .14, y - 4), (x, y + 2), (x - h * .14, y - 4),
            (x - h * .17, y - h * .45)], tones("#3F8F5B", "#286B47", "#7CC08C", "#1B4F35"), light=(-5, -3), width=8)
    villa = part("60,84! 60,56! 92,56! 92,84!", PAPER, fill(box(72, 66, 10, 14, 3, 0), SOFT), light=(-6, 0),
            width=8) + part(poly("50,60 76,36 102,60", 4), CLAY, light=(-4, -4), width=8)
    hill = part("6,190!14 8,128 44,88 92,74 144,88 188,130 194,190!14 100,196", green,
            *[line(f"{x0},206 {x1},{y1} {x2},{y2}", green.shade, 8) for x0, x1, y1, x2,
            y2 in ((20, 36, 140, 62, 88), (58, 66, 140, 82, 84), (150, 140, 140, 118, 84), (196, 178, 140, 148, 92))],
            light=(-9, -10))
    bunch = grapes(108, 88, 17, GRAPE, 7)
    top = part(tube("108,100 106,84 114,74", 5), WOOD, light=None, width=7) + leaf(110, 96, 52, -164, BASIL, 8) + leaf(112, 94, 46,
            -12, BASIL, 8)
    return tree(34, 108, 84) + tree(128, 88, 78) + villa + hill + figure(bunch, 8, 4) + top

def wheat_farms():
    def ear(x, y, turn, length=64):
        stalk = part(tube([(x, y), (x, y - 86)], 4), STRAW, light=None, width=7)
        grains = []
        for k in range(4):
            gy = y - 78 - k * 17
            for side in (-1, 1): grains += part([(x + side * 2, gy, 1), (x + side * 17, gy - 10), (x + side * 13, gy - 27, 2),
                    (x + side * 2, gy - 18)], GOLD if side < 0 else GOLD_BUTTON._replace(base="#F8B833"), light=None, width=7)
        grains += part([(x, y - 142), (x + 9, y - 156), (x, y - 176, 2), (x - 9, y - 156)], GOLD, light=(-2, -3), width=7)
        return move(stalk + grains, turn=turn, about=f"100,186")
    heads = ear(100, 176, -31) + ear(100, 176, 31) + ear(100, 180, -11) + ear(100, 180, 12)
    sheaf = part("74,110! 126,110! 112,146 128,192!6 100,197 72,192!6 88,146", STRAW,
            line("92,112 98,146 88,196 / 110,112 102,146 112,196", STRAW.dark, 5), light=(-6, -3))
    bow = part("106,146 128,124 150,128!9 146,152 124,158", RED, light=(-4, -5),
            width=8) + part("94,146 72,126 50,132!9 56,154 78,158", RED, light=(-4, -5), width=8) + part(box(84, 134, 32, 26, 9),
            RED, light=(-4, -5), width=8)
    return figure(heads, 8, 4.5) + sheaf + bow

def bakers_shop():
    basket = part("16,118!6 184,118!6 170,188!14 100,194 30,188!14", WOOD, line("24,140 100,146 176,140 / 28,164 100,170 172,164",
            WOOD.dark, 5), line("52,120 58,190 / 84,122 86,192 / 116,122 114,192 / 148,120 142,190", WOOD.dark, 5), light=(-9, -7))
    rim = part(box(8, 106, 184, 24, 11), WOOD, shine("28,117 58,116", 6, .5, dot=False), light=(-3, -8))
    baguette = move(part(tube("66,134 58,66 56,20", 19), CRUST, brush("50,44 62,38 72,28", CRUST.light, 9, both=True)
            + brush("50,70 62,64 74,54", CRUST.light, 9, both=True) + brush("52,96 64,90 76,80", CRUST.light, 9, both=True),
            light=(-7, -4)), turn=-6)
    loaf = part("86,130 78,92 100,58 136,50 168,66 182,100 176,130", tones("#D98E4A", "#B0632E", "#F7C88C", "#7F411E"),
            line("108,74 122,100 / 134,62 148,92 / 156,72 168,96", "#FFE3B0", 8), shine("92,98 98,82", 8, .6, dot=False),
            light=(-11, -8))
    stick = part(tube("100,110 104,50 112,16", 14), tones("#E9A857", "#C4752F", "#FFD79C", "#8F4F1F"),
            brush("98,44 108,38 118,30", "#FFE3B0", 7, both=True), light=(-5, -3))
    cloth = part("112,112! 166,112! 158,152!3 148,142!2 138,156!3 128,144!2 118,152!3", CLOTH, rect(100, 124, 80, 7, "#F0583F"),
            light=(-4, -3), width=7)
    return baguette + stick + loaf + basket + rim + cloth

def candy_store():
    balls = []
    for k, (x, y) in enumerate(((48, 170), (80, 174), (112, 174), (146, 170), (62, 146), (96, 148), (130, 146), (156, 142),
            (44, 136), (78, 122), (112, 122), (146, 116), (58, 108))):
        tone = (RED, GOLD, BLUE, PINK, GREEN, VIOLET)[k * 5 % 6]
        balls += part(oval(x, y, 17), tone, fill(oval(x - 5, y - 6, 5, 4), "#FFFFFF", .8), light=(-4, -4),
                width=0) + line(oval(x, y, 17), tone.dark, 4)
    glass = part("36,70! 164,70! 182,112 176,168 152,194!10 100,198 48,194!10 24,168 18,112", GLASS, balls,
            shine("34,106 32,132", 9, .9), light=None)
    spiral = [(132 + (33 - 2.3 * k) * math.cos(k * 1.2), 34 + (33 - 2.3 * k) * math.sin(k * 1.2)) for k in range(12)]
    pop = part(tube("126,76 130,40", 5), PAPER, light=None, width=8) + part(oval(132, 36, 34), PINK, line(spiral, "#FFFFFF", 7),
            light=(-6, -6))
    lid = part(box(26, 58, 148, 28, 11), VIOLET, shine("42,70 74,69", 7, .6, dot=False), light=(-3, -8))
    return move(pop, -8, 0, turn=8) + glass + lid + part(oval(62, 50, 15, 13), VIOLET, light=(-3, -4))

def tortellini_factory():
    pasta = tones("#FBD17E", "#E39C42", "#FFEFC2", "#B8722A")
    def one(x, y, s, turn):
        q = lambda *points: [(x + a * s, y + b * s, *r) for a, b, *r in points]
        collar = part(q((-72, 6), (-66, -34), (-30, -58), (2, -82, 10), (32, -58), (66, -34), (72, 6), (0, 30)), pasta,
                brush(q((-40, -6), (-22, -34), (-2, -62)), pasta.dark, 7, both=True) + brush(q((38, -6), (26, -30), (8, -54)),
                pasta.dark, 6, both=True), light=(-10 * s, -10 * s))
        hole = part(oval(x, y + 4 * s, 46 * s, 20 * s), tones("#8FB04E", "#5F8534"),
                *[fill(oval(x + a * s, y + b * s, 6 * s, 4 * s), "#D5E58E") for a, b in ((-24, 2), (4, -6), (26, 4))],
                light=(0, 9 * s), width=8)
        left = part(tube(q((-62, 0), (-48, 34), (14, 48)), 25 * s, 17 * s), pasta, shine(q((-64, 4), (-56, 24)), 8 * s, .75,
                dot=False), light=(-6 * s, -9 * s))
        right = part(tube(q((62, 0), (48, 36), (-10, 52)), 25 * s, 15 * s), pasta, light=(-6 * s, -9 * s))
        return move(collar + hole + left + right, turn=turn)
    dish = part(oval(100, 164, 95, 33), PAPER, line(oval(100, 159, 78, 22), GREEN, 6), light=(-6, -9))
    sage = leaf(158, 62, 42, -30, BASIL, 8) + leaf(158, 66, 40, 20, BASIL, 8)
    return dish + one(44, 134, .5, -10) + one(158, 134, .5, 10) + sage + one(100, 100, 1, -4)

def fisher_boats():
    sea = part("4,158!8 34,146 66,158 100,148 134,158 166,146 196,158!8 190,184 160,196 100,200 40,196 10,184", BLUE,
            line("40,178 62,170 84,178 / 116,182 138,174 160,182", BLUE.light, 7), light=(-6, -8))
    hull = part("10,108!6 60,120 120,120 190,98!6 174,152 150,178 50,178 28,154", tones("#3F7FC0", "#2B5A96", "#8FC0EC", "#1E4272"),
            fill("0,104! 60,118 120,118 200,92! L200,112! 120,137 60,137 0,124!", "#FFFFFF")
            + shine("40,150 46,160", 8, .4, dot=False), light=(-8, -8))
    cabin = part("58,118! 60,64!8 114,60!8 118,118!", PAPER, light=(-8, -3)) + part(box(70, 76, 32, 24, 7),
            tones("#8FD9EC", "#5DB6D2"), line("78,95 92,80", "#FFFFFF", 5, .8), light=None, width=7) + part(box(50, 48, 74, 20, 8),
            RED, light=(-3, -6))
    mast = part(tube("86,50 86,6", 4), WOOD, light=None, width=8) + part("90,4! 126,16!4 90,30!", GOLD, light=(-3, -4), width=8)
    orange = tones("#F59A4C", "#D46A2A", "#FFCB94", "#9C4318")
    catch = small_fish(158, 88, 66, -106) + small_fish(140, 86, 74, -72, orange)
    return mast + catch + cabin + hull + sea

def small_fish(x, y, length, turn=0, tone=None, width=8):
    """A fish that looks to the right before it is turned; x, y is its middle."""
    tone, l = tone or tones("#A9C6DC", "#7596B4", "#FFFFFF", "#4F7090"), length / 2
    tail = part([(x - l * .5, y), (x - l * 1.1, y - l * .5, 4), (x - l * .9, y), (x - l * 1.1, y + l * .5, 4)], tone, light=None,
            width=width)
    body = part([(x + l, y), (x + l * .4, y - l * .42), (x - l * .3, y - l * .36), (x - l * .72, y), (x - l * .3, y + l * .36),
            (x + l * .4, y + l * .42)], tone, line([(x + l * .28, y - l * .3), (x + l * .18, y), (x + l * .28, y + l * .3)],
            tone.dark, 4), light=(-3, -5), width=width)
    return move(tail + body + fill(oval(x + l * .6, y - l * .1, l * .12), INK), turn=turn, about=f"{x},{y}")

def prawn_farming():
    pink = tones("#FF8F6B", "#E2593F", "#FFD0B4", "#A83428")
    feelers = line("132,42 158,12 190,18 / 138,50 172,34 194,52", INK, 7)
    fan = part("58,150 20,150 6,172!6 22,182 18,198!6 42,194 66,176", pink, brush("58,162 38,164 22,170", pink.dark, 5)
            + brush("60,168 44,178 32,188", pink.dark, 5), light=(-4, -6))
    legs = line("108,104 86,106 80,114 / 106,122 82,126 76,136 / 94,142 74,144 66,152", INK, 8)
    body = "150,40!12 172,66 178,104 160,150 116,180 62,182!10 54,156!8 88,146 108,122 110,92 92,88 78,70 88,44 116,32"
    rings_ = line("176,92 148,96 116,96 / 172,124 146,114 112,116 / 148,160 130,134 102,132 / 112,184 108,162 88,144", pink.dark, 6)
    a = part(body, pink, rings_, shine("136,44 154,56 162,72", 9, .65, dot=False), light=(-13, -10))
    horn = part("86,58 68,42 58,24!4 84,28 116,36", pink, light=(-3, -5), width=8)
    return feelers + fan + legs + horn + a + eye(102, 62, 10, 13) + line("94,82 104,84 110,78", INK, 5)

def parmesan_factory():
    rind, paste = tones("#EFAE48", "#CC7A28", "#FFDB94", "#95541A"), tones("#FFE9A6", "#F2C766", "#FFF8DC", "#CF9A3C")
    drum = part("8,86 50,54 104,46 160,56 192,86!3 L192,142!10 160,172 100,184 40,172 8,142!10", rind,
            *[fill(poly([(x, 124 + abs(x - 96) * -.1), (x + 9, 124 + abs(x - 96) * -.1), (x + 9, 140 + abs(x - 96) * -.1),
            (x, 140 + abs(x - 96) * -.1)], 2), rind.dark) for x in (28, 52, 76)], shine("24,112 25,136", 8, .5, dot=False),
            light=(-10, -8))
    top = part(oval(100, 86, 92, 39), paste, line(oval(100, 84, 78, 29), paste.dark, 4, .6), light=(-3, -5))
    gap = part("100,84! 192,90! L192,143! 136,179! L136,122!4", tones("#F7D27A", "#E5B052", "#FFF0BC", "#C48A35"),
            fill("100,84! L190,90! L190,150! 140,118!", "#FFE9A6"), fill(oval(152, 126, 6), paste.dark)
            + fill(oval(170, 116, 4.5), paste.dark) + fill(oval(148, 150, 5), paste.dark), light=None)
    wedge = move(part("116,30! 184,8!6 L192,44!6 126,72!6", paste, fill("116,30! L184,8! L186,18! 118,42!", "#FFF4CC")
            + fill(oval(146, 46, 6), paste.dark) + fill(oval(168, 32, 4.5), paste.dark), light=(-4, -6)), turn=4)
    return drum + top + gap + wedge

def pig_head(x, y, s=1):
    pink = tones("#FFA9BC", "#EE7696", "#FFD9E2", "#B8456A")
    q = lambda *points: [(x + a * s, y + b * s, *r) for a, b, *r in points]
    ears = part(q((-60, -34), (-78, -84, 10), (-44, -82), (-20, -56)), pink, fill(q((-56, -42), (-66, -72), (-42, -68), (-30, -54)),
            pink.shade), light=None) + part(q((60, -34), (84, -74, 10), (48, -84), (20, -56)), pink,
            fill(q((56, -42), (70, -66), (46, -70), (30, -54)), pink.shade), light=None)
    head = part(oval(x, y, 80 * s, 67 * s), pink, shine(q((-62, -18), (-50, -36), (-38, -44)), 9 * s, .6),
            fill(oval(x - 56 * s, y + 20 * s, 13 * s, 9 * s), "#FF7A90", .55), fill(oval(x + 56 * s, y + 20 * s, 13 * s, 9 * s),
            "#FF7A90", .55), light=(-12 * s, -11 * s))
    snout = part(oval(x, y + 14 * s, 34 * s, 25 * s), tones("#FF8DA6", "#E5607F", "#FFC2D0", "#A83A5C"),
            fill(oval(x - 12 * s, y + 14 * s, 6 * s, 9 * s), "#8E2A4C") + fill(oval(x + 12 * s, y + 14 * s, 6 * s, 9 * s),
            "#8E2A4C"), light=(-5, -6), width=8)
    return ears + head + eye(x - 40 * s, y - 14 * s, 9 * s, 13 * s) + eye(x + 40 * s, y - 14 * s, 9 * s,
            13 * s) + snout + line(q((-13, 48), (0, 53), (13, 48)), INK, 6)

def pink_pig_farm():
    trough = part("10,150!8 190,150!8 172,194!12 100,198 28,194!12", WOOD, brush("40,176 90,180 150,174", WOOD.dark, 6, both=True),
            light=(-6, -8))
    food = part("24,156! 34,136 58,142 78,132 104,142 128,132 150,142 170,136 178,156! L176,172! L26,172! L24,156!",
            tones("#F3B73E", "#D4862A", "#FFDE8F", "#9C5A18"), light=(-3, -5), width=8)
    apple = part("146,148 134,130 146,116 158,120 172,116 182,132 170,150", RED, light=(-4, -4), width=8) + line("158,118 162,108",
            INK, 6)
    return pig_head(98, 86, .98) + food + apple + trough

def prosciutto_manufacture():
    meat, fat = tones("#E8607A", "#BE3A5E", "#FFA9B6", "#8E2448"), tones("#FFE6DC", "#F3BFB0", "#FFFFFF", "#CF8F82")
    rope = line("150,58 172,74 178,92", INK, 14) + line("150,58 172,74 178,92", STRAW.base, 5)
    rope += move(part(box(164, 90, 32, 42, 7), PAPER, line("174,106 187,105 / 174,117 184,116", RED, 5), light=(-3, -5), width=8),
            turn=-8)
    bone = part("136,58! 144,30 136,16 146,4 160,8 168,16 182,16 188,30 176,40 162,62!", PAPER, light=(-5, -5))
    ham = part("134,38!14 164,54!14 162,90 150,136 110,176 60,186 20,164 10,124 34,88 84,68",
            tones("#C9743E", "#99482A", "#EBA66E", "#6B2E1C"), shine("96,76 116,64", 9, .5), light=(-9, -12))
    cut_ = part(oval(66, 132, 50, 44, -38), fat, fill(oval(66, 132, 38, 33, -38), meat),
            fill(oval(72, 138, 36, 30, -38), meat.shade), fill(oval(62, 128, 34, 29, -38), meat),
            line("40,120 58,112 80,116", fat.base, 5) + line("46,146 68,138 88,142", fat.base, 5),
            part(oval(70, 128, 10), PAPER, light=None, line=fat.dark, width=4), light=None)
    slice_ = part("112,168 130,150 160,152 186,164 192,182 166,194 130,196 110,186", fat,
            fill("122,172 136,160 160,161 180,170 180,180 160,186 134,187", meat), line("132,172 152,170 172,176", fat.base, 5),
            light=None, width=8)
    return bone + ham + rope + cut_ + slice_

def ice_cream_parlor():
    cone = part("50,104! 150,104! 110,194!9 92,194!9", CRUST,
            line("60,120 114,190 / 82,104 128,156 / 112,104 140,130 / 140,120 86,190 / 118,104 72,156 / 88,104 60,130", CRUST.dark,
            4.5), light=(-7, -3))
    def scoop(x, y, r, tone, *more): return part([(x, y - r), (x + r * .86, y - r * .5), (x + r, y + r * .3),
            (x + r * .84, y + r * .74), (x + r * .45, y + r * .62), (x + r * .1, y + r * .86), (x - r * .3, y + r * .64),
            (x - r * .7, y + r * .82), (x - r, y + r * .36), (x - r * .86, y - r * .5)], tone, *more,
            shine([(x - r * .6, y - r * .04), (x - r * .42, y - r * .44)], 8, .75), light=(-9, -9))
    green = tones("#BDE08A", "#8BBB55", "#E6F7C4", "#5F8C33")
    chips = [fill(oval(x, y, 4, 3, 20), CHOCOLATE.shade) for x, y in ((120, 66), (146, 84), (132, 96), (154, 66))]
    wafer = move(part(box(128, 2, 22, 58, 6, 0), CRUST, line("136,8 136,56 / 144,8 144,56", CRUST.dark, 4), light=(-3, -4),
            width=8), turn=20)
    cherry = part(oval(92, 16, 14), RED, shine("86,13 89,10", 5, .7, dot=False), light=(-3, -4), width=8) + line("94,4 104,-10",
            INK, 6)
    return cone + wafer + scoop(66, 82, 41, PINK) + scoop(136, 82, 41, green, *chips) + scoop(98, 52, 40, CREAMY) + cherry

COW = "#6B5166"

def dairy_cooperative():
    churn = part("54,52! 108,52! 112,70 138,98 140,180!12 82,190 22,180!12 24,98 50,70", STEEL,
            fill("92,66 116,74 122,96 102,104 86,92", COW) + fill("10,112 44,116 58,140 40,160 10,158", COW)
            + fill("84,128 108,120 118,138 100,152", COW), veil=.14, lit=poly("0,40 112,40 126,100 126,178 0,190", 9))
    ears = line("26,96 4,104 6,132 24,138", INK, 22) + line("26,96 4,104 6,132 24,138", STEEL.dark, 6)
    lid = part(box(42, 34, 78, 24, 9), STEEL, light=(-3, -7)) + part(box(66, 18, 30, 20, 8), STEEL, light=(-3, -5))
    glass = part("128,118! 184,118! 178,190!9 134,190!9", GLASS, rect(120, 134, 80, 70, "#FFFFFF"),
            fill("160,134! L190,134! L190,200! L130,200! 130,186 164,176", MILK.shade), light=None)
    cheese = part("6,194 10,170 30,160 52,168 60,194!8", MILK, light=(-5, -6)) + part("44,198 50,174 72,166 94,176 98,196!8", MILK,
            light=(-6, -6)) + leaf(38, 164, 34, -24, BASIL, 7)
    return ears + churn + lid + glass + cheese

def pasta_production():
    noodle, sauce = tones("#FBD060", "#E3982F", "#FFEFB0", "#C98126"), tones("#E8492F", "#B92A2A", "#FF9478", "#861C22")
    fork = part(box(93, -34, 14, 60, 7, 0), STEEL, light=(-4, 0), width=8) + \
        part("93,8!3 107,8!3 122,24 122,72! 78,72! 78,24", STEEL, line("93,38 93,76 / 107,38 107,76", INK, 6), light=(-4, -4),
                width=8)
    heap = part("12,126! 10,98 30,72 62,56 100,50 140,56 172,72 190,98 188,126!", noodle,
            line("24,122 36,94 66,88 88,106 90,124 / 46,122 58,108 74,108 / 112,124 118,102 146,90 170,106 176,122 / 134,122 140,110 156,108 / 40,82 70,68 98,74",
            noodle.dark, 5), light=(-8, -8))
    curl = part("66,54 78,46 100,50 122,46 134,54 130,68 100,74 70,68", noodle, line("76,58 100,62 124,58", noodle.dark, 5),
            light=(-3, -4), width=8)
    top = part("84,86 92,76 116,72 142,80 156,92 152,108!6 142,104 132,114!6 118,104 104,112!6 92,102", sauce, light=(-5, -6),
            width=8)
    ball = lambda x, y, r: part(oval(x, y, r), CHOCOLATE, shine([(x - r * .5, y - r * .1), (x - r * .3, y - r * .45)], 5, .5,
            dot=False), light=(-5, -5), width=8)
    bowl = part("10,130! 190,130! 178,166 146,190!10 100,195 54,190!10 22,166", BLUE, rect(0, 144, 200, 8, "#FFFFFF"),
            shine("36,164 50,178", 9, .5, dot=False), light=(-13, -9))
    return move(fork, 12, 0, turn=12) + heap + move(curl, 4, 2, turn=8) + top + ball(122, 82, 17) + leaf(132, 70, 34, -26, BASIL,
            7) + bowl + part(box(2, 118, 196, 21, 9), BLUE, light=(-3, -6))

def olive_farm():
    green, bark = tones("#A3B35C", "#74863F", "#D2DE94", "#4F602A"), tones("#AE7C55", "#82563A", "#D6AA84", "#5A3826")
    ground = part(oval(92, 184, 86, 15), tones("#9CC655", "#6F9D3C"), light=(-4, -6))
    trunk = part("74,108! 92,126 112,124 134,104! L146,114! 126,140 126,164 142,186!6 104,182 66,188!6 86,162 84,142 62,118!", bark,
            brush("100,134 96,158 88,180", bark.dark, 7) + brush("116,134 114,156 120,176", bark.dark, 6), light=(-8, -3))
    crown = part(puffy(100, 68, 92, 64, 13, .86, 4), green, light=(-13, -12), lit=oval(88, 58, 82, 52))
    leaves = [i for x, y, t in ((40, 44, -40), (74, 26, 20), (116, 24, -30), (152, 44, 30), (164, 78, -30), (134, 98, 20),
            (86, 100, -24), (46, 92, 24), (24, 70, -60), (102, 58, 12)) for i in fill(oval(x, y, 13, 5, t), green.light)]
    olives = [i for x, y in ((60, 62), (90, 76), (106, 80), (128, 54), (150, 66), (74, 44), (122, 84), (40, 76))
            for i in part(oval(x, y, 10, 12.5, 8), tones("#6A4A7C", "#452C57", "#A68CBA", "#2E1B3D"),
            fill(oval(x - 3, y - 4, 2.6, 3.4), "#FFFFFF", .8), light=(-2, -3), width=5)]
    basket = part("140,160! 192,160! 184,192!8 148,192!8", STRAW, line("142,174 190,174", STRAW.dark, 5), light=(-4, -4),
            width=8) + part(oval(166, 158, 27, 10), tones("#6A4A7C", "#452C57"),
            *[fill(oval(x, 156, 5, 4), "#A68CBA") for x in (152, 166, 180)], light=None, width=8)
    return ground + figure(trunk + crown, inner=4.5) + leaves + olives + basket

def sparkling_water():
    green = tones("#6CCB9A", "#3E9C78", "#B5EDD0", "#28705A")
    label = part(box(26, 104, 84, 50, 8), PAPER, fill("68,110 82,130 68,146 54,130", BLUE),
            shine("62,130 64,138", 4, .8, dot=False), light=(-4, -5), width=7)
    flask = bottle(68, 16, 84, 180, green, label, sum((fill(oval(x, y, r), "#FFFFFF", .75) for x, y,
            r in ((60, 84, 5), (78, 70, 6), (64, 56, 4), (50, 172, 6), (84, 178, 5))), []), cork=RED)
    water = tones("#A9E6F2", "#6CC3DA", "#FFFFFF", "#3C93AE")
    bubbles = sum((fill(oval(x, y, r), "#FFFFFF", .9) for x, y, r in ((142, 150, 5), (158, 164, 6), (150, 134, 4), (168, 142, 5),
            (138, 176, 5))), [])
    glass = part("116,92! 192,92! 184,190!9 124,190!9", GLASS, rect(100, 114, 100, 90, water.base),
            fill("174,114! L200,114! L200,200! L120,200! 130,184 168,176", water.shade), bubbles, light=None)
    lemon = part(oval(186, 92, 25), GOLD, fill(oval(186, 92, 18), "#FFF3B0"),
            line("186,74 186,110 / 168,92 204,92 / 173,79 199,105 / 199,79 173,105", GOLD.base, 4), light=None, width=8)
    fizz = [i for x, y, r in ((140, 74, 7), (160, 60, 9), (144, 42, 6)) for i in part(oval(x, y, r), GLASS, light=None,
            line=BLUE.base, width=4.5)]
    return flask + fizz + lemon + glass

def extra_virgin_olive_oil():
    oil = tones("#D9C63A", "#AE9422", "#F5EC94", "#7C6814")
    ear = line("122,72 160,70 158,116 130,126", INK, 30) + line("122,72 160,70 158,116 130,126", GLASS.base, 12)
    jug = part("66,36! 104,36! 108,74 140,112 146,160 126,194!12 86,198 46,194!12 26,160 32,112 62,74", GLASS,
            fill("10,104! 50,98 100,106 160,98! L160,210! L10,210!", oil),
            fill("118,102! L160,100! L160,210! L40,210! 40,190 104,184 124,150", oil.shade), shine("46,114 40,140", 10, .8),
            light=None)
    spout = part("56,38!6 40,20!5 62,14 110,16!6 114,40!6", STEEL, light=(-4, -6), width=8) + part(oval(88, 8, 13), WOOD,
            light=(-3, -4), width=8)
    drop = part("34,36!1 46,58 34,72 22,58", oil, shine("30,57 31,61", 4, .8, dot=False), light=(-3, -3), width=7)
    olive = tones("#8DA24A", "#62762E", "#C9DA8C", "#41511C")
    twig = leaf(128, 166, 56, -38, tones("#8FAE54", "#647F34", "#C9DE94", "#425820"), 8) + leaf(126, 170, 62, 2,
            tones("#8FAE54", "#647F34", "#C9DE94", "#425820"), 8) + part(oval(124, 172, 19, 23, 30), olive,
            shine("116,166 119,160", 6, .7, dot=False), light=(-5, -6), width=8) + part(oval(156, 184, 17, 14, 10), olive,
            fill(oval(168, 186, 5), RED), light=(-4, -5), width=8)
    return ear + jug + spout + drop + twig

def truffle_company():
    black, inside = tones("#6B4A56", "#47303C", "#A08390", "#2E1C26"), tones("#D9AE84", "#B07F58", "#F5D9B8", "#7C5238")
    whole = part(puffy(76, 88, 70, 62, 10, .9, 6), black, *[line([(x - 7, y + 3), (x, y - 5), (x + 8, y + 2)], black.dark, 5) for x,
            y in ((48, 66), (84, 50), (40, 104), (74, 92), (108, 82), (70, 124))], shine("28,78 40,56", 9, .5), light=(-11, -11))
    half = part("96,150 100,112 130,90 168,98 190,128 186,164 154,186 114,180", black, light=None) + part("108,146 112,118 134,102 164,109 180,132 176,156 150,172 120,168", inside,
                line("116,140 132,132 142,114 / 124,160 140,148 160,150 172,134 / 146,130 158,124 164,116 / 144,168 152,158", "#FFF3DE", 5), light=(-4, -5), width=0)
    slice_ = part(oval(44, 170, 37, 22, -8), inside, line("18,172 36,166 50,174 68,164 / 34,182 46,180", "#FFF3DE", 4.5),
            light=(-3, -5), width=8)
    coin_ = at(coin(30, 30, 30, 8), 152, 52)
    return coin_ + whole + half + slice_

ALL = [espresso_machine, herb_gardening, chicken_ecofarm, breadsticks_manufacture, tomato_fields, dessert_production, herd_of_sheep, pizza_dough_factory,
       vineyard_in_val_dorcia, wheat_farms, bakers_shop, candy_store, tortellini_factory, fisher_boats, prawn_farming, parmesan_factory, pink_pig_farm,
       prosciutto_manufacture, ice_cream_parlor, dairy_cooperative, pasta_production, olive_farm, sparkling_water, extra_virgin_olive_oil, truffle_company]

def draw():
    for icon in ALL: put("Investments/Italy/" + icon.__name__, icon(), 200)

if __name__ == "__main__": draw()
