"""The investments of China."""
from goods import *

BAMBOO = tones("#E9BE72", "#C28D43", "#FBE2AE", "#95672A")
BERRY = tones("#F2453A", "#BA2A35", "#FF9D88", "#8A1A2A")
ORANGE = tones("#FF9F38", "#E26F24", "#FFD294", "#AE4C1A")
PORCELAIN = tones("#FFFFFF", "#DCE2F0", "#FFFFFF", "#A9B6D2")
TEA = tones("#7DBB58", "#4F8E40", "#BDE392", "#33682C")

def steam(x, y, s=1):
    """A wisp that rises from x, y."""
    return part([(x, y), (x - 10 * s, y - 20 * s), (x + 6 * s, y - 38 * s), (x, y - 56 * s, 2), (x + 20 * s, y - 34 * s),
            (x + 7 * s, y - 16 * s), (x + 15 * s, y)], CLOTH, light=None, width=7)

def street_food_bikes():
    tyres = [i for x in (44, 154) for i in line(oval(x, 156, 34), INK, 17) + line(oval(x, 156, 34), "#8A95B8", 5)
            + line([(x - 26, 156), (x + 26, 156)], INK, 4) + line([(x, 130), (x, 182)], INK, 4)
            + part(oval(x, 156, 8), GOLD, light=None, width=6)]
    frame_ = [i for c, w in ((INK, 20), (LACQUER, 8)) for i in line("154,156 L138,92 / 44,156 L92,150! L142,108 / 92,150 L78,96", c,
            w)]
    saddle = part("54,92 64,82 94,84 100,92 90,100 62,100", WOOD, light=(-2, -4), width=8)
    bars = line("138,94 134,74 116,70", INK, 18) + line("138,94 134,74 116,70", STEEL.base, 6)
    basket = part("128,92! L198,92! L190,134!8 L136,134!8", BAMBOO,
            line("146,92 148,134 / 164,92 164,134 / 182,92 180,134 / 130,112 196,112", BAMBOO.dark, 4), light=(-5, -5), width=8)
    buns = [i for x, r in ((146, 15), (180, 15), (163, 17)) for i in part(oval(x, 84, r, r * .9), PORCELAIN, light=(-3, -4),
            width=8)]
    pole = part(tube("84,92 92,24", 4), WOOD, light=None, width=8)
    shade = part("20,50!4 40,20 92,2 146,20 168,50!4 142,44 118,52 94,44 70,52 46,44", LACQUER,
            fill("92,0! 70,26 68,60! L118,60! 116,26", "#FFD45C"), light=(-8, -7))
    return pole + shade + tyres + frame_ + saddle + bars + buns + basket

def homemade_sesame_paste():
    paste = tones("#D9A566", "#B07A40", "#F6D7A6", "#855527")
    bowl = part("10,104! 190,104! 178,152 142,184!9 58,184!9 22,152", tones("#4E7FB8", "#345C92", "#A3C8EE", "#234374"),
            line("26,150 44,142 62,156 80,146 100,158 120,146 138,156 156,142 174,150", "#FFFFFF", 6), light=(-13, -9))
    top = part(oval(100, 102, 93, 31), PORCELAIN, light=None) + part(oval(100, 104, 76, 22), paste,
            line("52,102 78,116 122,114 138,102 112,94 88,100 104,106", paste.light, 6), light=None, width=0)
    ribbon_ = part("122,44! 140,52! 120,76 112,104 100,108 98,98 108,72", paste, light=(-3, 0), width=7)
    spoon = move(part(tube("148,36 196,-20", 7), WOOD, light=(-3, -2)) + part(oval(132, 46, 27, 20, -30), WOOD,
            fill(oval(131, 43, 17, 11, -30), paste.shade), light=(-4, -5)), 0, 6)
    seeds = [i for x, y, t in ((22, 46, 24), (54, 22, -30), (66, 60, 60))
            for i in move(part([(x - 17, y, 2), (x, y - 12), (x + 14, y), (x, y + 12)], CREAMY, light=(-2, -3), width=7), turn=t)]
    foot = part(box(66, 178, 68, 18, 6), tones("#4E7FB8", "#345C92"), light=(-3, -4))
    return foot + bowl + top + ribbon_ + spoon + seeds

def star_anise(x, y, r, width=7):
    brown = tones("#B0623A", "#83402A", "#E0A078", "#5C2A1E")
    arms = []
    for px, py in ring(x, y, r, 8):
        a = math.atan2(py - y, px - x)
        arms += part([(x, y), ((x + px) / 2 - r * .2 * math.sin(a), (y + py) / 2 + r * .2 * math.cos(a)), (px, py, 1),
                ((x + px) / 2 + r * .2 * math.sin(a), (y + py) / 2 - r * .2 * math.cos(a))], brown, light=None, width=width)
    seeds = [oval(x + (px - x) * .6, y + (py - y) * .6, r * .1) for px, py in ring(x, y, r, 8)]
    return figure(arms, width, 3.5) + fill(sum(seeds, []), CRUST.light) + fill(oval(x, y, r * .16), brown.dark)

def spice_powder_jars():
    def pot_(x, y, w, h, tone, lid=BAMBOO):
        powder = fill([(x - w, y + h * .42, 0), (x - w * .2, y + h * .34), (x + w, y + h * .44, 0), (x + w, y + h + 9, 0),
                (x - w, y + h + 9, 0)], tone.base) + fill([(x + w * .24, y + h * .38, 0), (x + w, y + h * .4, 0),
                (x + w, y + h + 9, 0), (x - w * .2, y + h + 9, 0), (x + w * .2, y + h * .8)], tone.shade)
        return part(box(x - w / 2, y + 16, w, h - 16, 13), GLASS, powder,
                part(box(x - w * .26, y + h * .56, w * .52, h * .26, 5, 0), PAPER, light=None, width=5, line=tone.dark),
                light=None) + part(box(x - w * .42, y, w * .84, 24, 8), lid, light=(-3, -6))
    saffron, green, red = tones("#F5A82E", "#CF7620"), tones("#9CB04E", "#6E8232"), tones("#D0503A", "#98302E")
    back = pot_(68, 12, 54, 84, green) + pot_(134, 12, 54, 84, tones("#8A5A44", "#643A2E"))
    shelf_ = part(box(4, 186, 192, 14, 6), WOOD, light=(-2, -6))
    return back + shelf_ + pot_(38, 94, 60, 96, saffron) + pot_(102, 94, 60, 96, red) + pot_(162, 110, 54, 80,
            tones("#E8C26A", "#BE8E3C")) + star_anise(166, 102, 30)

def fish_sauce_manufacture():
    from goods_italy import small_fish
    amber = tones("#C9702E", "#984621", "#F5B274", "#6B2C17")
    label = part(box(36, 92, 128, 62, 10), PAPER, small_fish(100, 122, 84, -8, tones("#5AA6BE", "#35788F", "#BDE6F0", "#235868"),
            7), light=(-5, -5), width=7)
    flask = part("76,26! 124,26! 126,48 158,82 166,112 164,180!14 100,196 36,180!14 34,112 42,82 74,48", amber, label,
            shine("56,82 66,70", 8, .6, dot=False), light=(-13, -6))
    cap = part(box(66, 4, 68, 32, 9), LACQUER, shine("80,16 96,15", 6, .5, dot=False), light=(-4, -7))
    dip = part("126,156! L196,156! 188,186!8 160,196 134,186!8", JADE, light=(-6, -4)) + part(oval(161, 156, 36, 11), PORCELAIN,
            fill(oval(161, 158, 26, 6), amber.base), light=None)
    return flask + cap + dip

def steamer(x, y, w, h=40, width=9):
    """One tray of a bamboo steamer; x, y is the middle of its upper edge."""
    k = w / 2
    return part([(x - k, y, 3), (x, y + 9), (x + k, y, 3), (x + k, y + h, 9), (x, y + h + 10), (x - k, y + h, 9)], BAMBOO, line([(x - k, y + h * .62), (x, y + h * .62 + 10), (x + k, y + h * .62)], BAMBOO.dark, 5),
                *[line([(x + k * d, y + h * .66), (x + k * d, y + h + 12)], BAMBOO.dark, 4) for d in (-.7, -.35, 0, .35, .7)], shine([(x - k + 16, y + 15), (x - k + 42, y + 19)], 6, .6, dot=False), light=(-8, -5), width=width)

def mantou_stalls():
    bun = lambda x, y, r: part([(x - r, y + r * .6, 6), (x - r * .9, y - r * .2), (x, y - r * .86), (x + r * .9, y - r * .2),
            (x + r, y + r * .6, 6)], PORCELAIN, brush([(x + 2, y - r * .8), (x - 2, y - r * .4), (x + 3, y - r * .1)],
            PORCELAIN.dark, 5), light=(-6, -6))
    tray = part(oval(100, 106, 92, 26), BAMBOO, fill(oval(100, 108, 78, 18), BAMBOO.shade), light=None)
    return steam(46, 62, .9) + steam(92, 56, 1) + steam(138, 62, .9) + tray + bun(60, 88, 33) + bun(142, 88, 33) + bun(101, 94,
            37) + steamer(100, 152, 186, 32) + steamer(100, 110, 186, 34)

def kiwi_ice_creams():
    green = tones("#A5D653", "#74A838", "#DDF4A0", "#4E7C22")
    def lolly(x, y, s, turn, bite=False):
        stick = part(box(x - 10 * s, y + 70 * s, 20 * s, 54 * s, 8 * s), BAMBOO, light=(-3, 0))
        seeds = [i for a, b in ring(x, y - 4 * s, 23 * s, 10)
                for i in fill(oval(a, b, 3 * s, 4.6 * s, math.degrees(math.atan2(b - y + 4 * s, a - x)) + 90), "#4B3A20")]
        core = fill(oval(x, y - 4 * s, 36 * s, 38 * s), "#C3E86E") + seeds + fill(oval(x, y - 4 * s, 13 * s, 16 * s), "#FBFBD4")
        top = [(x + 44 * s, y - 34 * s), (x + 22 * s, y - 72 * s), (x - 18 * s, y - 74 * s),
                (x - 44 * s, y - 40 * s)] if not bite else [(x + 46 * s, y - 20 * s, 2), (x + 30 * s, y - 26 * s),
                (x + 26 * s, y - 46 * s, 2), (x + 8 * s, y - 50 * s), (x + 4 * s, y - 72 * s, 2), (x - 28 * s, y - 70 * s),
                (x - 46 * s, y - 36 * s)]
        body = part([(x + 46 * s, y + 76 * s, 14 * s), *top, (x - 46 * s, y + 76 * s, 14 * s)], green, core,
                shine([(x - 32 * s, y + 56 * s), (x - 33 * s, y + 34 * s)], 8, .6), light=(-11 * s, -10 * s))
        return move(stick + body, turn=turn)
    return lolly(134, 94, .82, 14) + lolly(72, 88, 1, -10, True)

def starfruit(x, y, r, width=8, turn=-90):
    yellow = tones("#FFE04F", "#F2AE2C", "#FFF6B4", "#C98419")
    points = poly(ring(x, y, r, 5, r * .52, turn), r * .16, r * .12)
    return part(points, yellow, *[fill(oval(x + (a - x) * .42, y + (b - y) * .42, r * .06, r * .12,
            math.degrees(math.atan2(b - y, a - x)) + 90), yellow.dark) for a, b in ring(x, y, r, 5, None, turn)],
            light=(-r * .1, -r * .12), width=width)

def starfruit_smoothies():
    drink = tones("#FFD84A", "#F5A52B", "#FFF0A0", "#C97F18")
    straw = part("112,62! 128,4!4 L160,-8!4 L164,4!4 L142,14! 128,62!", LACQUER, light=None, width=8)
    glass = part("42,58! 158,58! 142,186!12 100,192 58,186!12", GLASS, fill("20,82! 70,78 130,86 180,80! L180,210! L20,210!", drink), fill("136,104! L180,102! L180,210! L50,210! 62,184 116,180 132,150", drink.shade), fill("20,82! 70,78 130,86 180,80! L180,96! 130,102 70,94 20,98!", "#FFF6C4"),
                 shine("62,112 68,146", 9, .8), light=None)
    rim = part(oval(100, 58, 58, 12), GLASS, fill(oval(100, 61, 46, 7), "#FFF6C4"), light=None, width=8)
    return straw + glass + rim + starfruit(50, 50, 46, 9, -100) + starfruit(152, 160, 42, 9, -80)

def rice_paddies():
    water, bank = tones("#8EDBE4", "#59B4C8", "#E0FAFA", "#3A8FA4"), tones("#9CC655", "#6E9C38", "#D2EC92", "#4B7526")
    def terrace(x, y, w, h):
        k = w / 2
        edge = part([(x - k, y), (x - k * .5, y - h * .42), (x + k * .4, y - h * .46), (x + k, y), (x + k * .98, y + 26, 8),
                (x + k * .3, y + h * .4 + 30), (x - k * .4, y + h * .42 + 28), (x - k * .98, y + 24, 8)], bank, light=(-7, -6))
        pool = part([(x - k * .9, y + 2), (x - k * .4, y - h * .32), (x + k * .36, y - h * .34), (x + k * .88, y + 2),
                (x + k * .3, y + h * .36), (x - k * .4, y + h * .38)], water, line([(x - k * .5, y + 4), (x - k * .2, y + 8)],
                "#FFFFFF", 5, .8), light=None, width=5, line=bank.dark)
        return edge + pool
    def shoot(x, y, s=1):
        return [i for c, w in ((INK, 14), (LETTUCE_, 6)) for i in line([(x, y), (x - 3 * s, y - 12 * s), (x - 13 * s, y - 22 * s)],
                c, w) + line([(x, y), (x, y - 28 * s)], c, w) + line([(x, y), (x + 3 * s, y - 12 * s), (x + 13 * s, y - 22 * s)], c,
                w)]
    hat_ = part("152,2!3 196,50!8 186,62 152,66 118,62 108,50!8", BAMBOO, line("152,8 152,64 / 152,8 130,62 / 152,8 174,62",
            BAMBOO.dark, 4) + line("124,40 152,46 180,40", BAMBOO.dark, 4), light=(-7, -6))
    stick = part(tube("152,62 152,104", 5), WOOD, light=None, width=8)
    return terrace(104, 72, 130, 60) + stick + hat_ + shoot(70, 70) + shoot(108, 78) + terrace(100, 112, 166, 62) + shoot(48,
            112) + shoot(86, 122) + shoot(128, 116) + terrace(100, 152, 194, 60) + shoot(38, 154) + shoot(76, 164) + shoot(118,
            162) + shoot(158, 152)
LETTUCE_ = "#8FD14F"

def green_tea_plantation():
    basket = part("26,112! L174,112! 164,186!14 100,194 36,186!14", BAMBOO, line("30,134 100,142 170,134 / 34,160 100,168 166,160",
            BAMBOO.dark, 5) + line("58,112 64,194 / 86,112 88,194 / 114,112 112,194 / 142,112 136,194", BAMBOO.dark, 5),
            light=(-10, -8))
    heap = []
    for x, y, l, t in ((44, 112, 52, -130), (156, 112, 52, -50), (66, 108, 54, -150), (134, 108, 54, -30), (74, 112, 52, -100),
            (126, 112, 52, -80)): heap += leaf(x, y, l, t, TEA, 7)
    sprout = part(tube("100,112 100,74", 5), TEA, light=None, width=8) + leaf(100, 82, 74, -152, TEA, 9) + leaf(100, 82, 74, -28,
            TEA, 9) + part("100,78! 84,50 90,24 104,2!2 114,28 114,54", tones("#B5E07A", "#7DB34C", "#E4F8BC", "#4E8430"),
            brush("100,72 101,44 103,20", "#5D9A3A", 6), light=(-5, -5))
    rim = part(box(14, 102, 172, 22, 10), BAMBOO, line("40,106 46,120 / 66,106 72,120 / 92,106 98,120 / 118,106 124,120 / 144,106 150,120",
            BAMBOO.dark, 4), light=(-3, -6))
    return figure(heap, 8, 4) + sprout + basket + rim

def cinnamon_trees():
    bark = tones("#C4703C", "#964A2A", "#EBAA7A", "#6B3020")
    def stick(x, y, length, turn):
        a = part([(x, y - 15, 3), (x + length, y - 15, 3), (x + length, y + 15, 3), (x, y + 15, 3)], bark,
                brush([(x + 22, y + 3), (x + length * .5, y + 5), (x + length - 20, y + 2)], bark.dark, 5, both=True),
                shine([(x + 24, y - 7), (x + 44, y - 7)], 5, .5, dot=False), light=(-2, -7))
        roll_ = part(oval(x, y, 14, 19), tones(bark.light),
                line([(x - 1, y + 10), (x - 6, y), (x, y - 9), (x + 6, y - 1), (x, y + 3)], bark.dark, 4.5), light=None, width=8)
        return move(a + roll_, turn=turn)
    bundle = stick(22, 76, 156, -26) + stick(28, 132, 156, -14) + stick(18, 104, 160, -20)
    tie = part(poly("84,62 112,50 134,138 106,148", 6), LACQUER, shine("98,70 104,94", 6, .4, dot=False),
            light=(-6, -4)) + move(bow(108, 100, .86, LACQUER, False), turn=-16)
    return leaf(138, 50, 60, -62, LEAF, 9) + leaf(142, 58, 56, -18, LEAF, 9) + bundle + tie + star_anise(154, 156, 36, 8)

def puerh_tea_balls():
    tea, paper = tones("#8A5638", "#623723", "#C08E68", "#432318"), tones("#FFF6E3", "#EBC893", "#FFFFFF", "#C4935A")
    ball = part(oval(82, 82, 58, 55), tea, *[brush([(x, y), (x + 10, y - 6), (x + 22, y - 2)], tea.light, 5, both=True) for x,
            y in ((44, 66), (72, 50), (92, 72), (56, 92), (104, 94), (78, 108))], light=(-11, -10))
    wrap = part("18,84!3 36,100!2 52,92!2 70,106!2 90,96!2 110,106!2 128,94!2 148,82!3 140,126 112,148 82,154 50,148 24,124", paper,
            part(oval(84, 130, 18), LACQUER, light=None, width=0), fill([(74, 138, 0), (76, 124), (94, 121, 0), (91, 135)],
            "#FFE9C4"), brush("30,104 36,122 50,136", paper.shade, 7), light=(-9, -9))
    little = part(oval(160, 58, 30, 29), paper, light=(-6, -6)) + part("146,34 150,14!5 160,24!2 172,12!5 174,34 160,40", paper,
            light=(-3, -4), width=8) + part(box(144, 30, 32, 11, 5), LACQUER, light=None, width=7)
    cup = part("106,136! 192,136! 184,172 164,190!8 134,190!8 114,172", JADE, shine("124,154 130,168", 7, .5, dot=False),
            light=(-8, -6)) + part(oval(149, 136, 44, 13), PORCELAIN, fill(oval(149, 138, 33, 7), "#C4622E"), light=None)
    return little + ball + wrap + cup

def baijiu_distribution():
    def flask(x, y, s, turn=0):
        q = lambda *points: [(x + a * s, y + b * s, *r) for a, b, *r in points]
        mark = part(poly(q((0, 46), (24, 72), (0, 98), (-24, 72)), 3), LACQUER, fill(oval(x, y + 72 * s, 9 * s), GOLD)
                + fill(oval(x, y + 72 * s, 4 * s), LACQUER), light=None, width=6)
        body = part(q((-14, 8, 0), (14, 8, 0), (16, 26), (42, 52), (44, 130, 9), (-44, 130, 9), (-42, 52), (-16, 26)), PORCELAIN,
                light=(-9, -5)) + mark
        cloth = part(q((-18, -12, 7), (0, -17), (18, -12, 7), (24, 16, 3), (10, 11), (0, 18), (-10, 11), (-24, 16, 3)), LACQUER,
                light=(-4, -4)) + part(box(x - 20 * s, y - 2 * s, 40 * s, 9 * s, 4), GOLD, light=None, width=6)
        return move(body + cloth, turn=turn)
    return flask(54, 24, .94, -6) + flask(146, 24, .94, 6) + flask(100, 22, 1.02) + crate(8, 126, 184,
            64) + fill(poly("90,148 110,148 110,140 126,158 110,176 110,168 90,168", 2), WOOD.dark)

def napa_cabbage_greenhouse():
    pale, green = tones("#F4FBD8", "#CFE09A", "#FFFFFF", "#9DB866"), tones("#A9D85A", "#76AC3C", "#DDF5A2", "#4F8226")
    back = part("100,8 128,16!3 140,34 162,42!3 166,68 178,90 166,130 140,176 100,194 60,176 34,130 22,90 34,68 38,42!3 60,34 72,16!3",
            green, brush("100,40 100,20 102,10", pale.base, 9) + brush("130,70 136,48 146,40", pale.base, 9)
            + brush("70,70 64,48 54,40", pale.base, 9), light=(-10, -9))
    left = part("92,190!8 46,178 16,134 10,92 22,66!3 34,72 50,62!3 60,80 76,92!3 78,118 88,150", green,
            fill("90,196! 60,176 40,120 36,92 46,92 64,130 84,168", pale.base) + line("50,140 30,118 / 56,112 50,86 / 42,120 24,96",
            pale.base, 5), light=(-8, -9))
    right = part("108,190!8 154,178 184,134 190,92 178,66!3 166,72 150,62!3 140,80 124,92!3 122,118 112,150", green,
            fill("110,196! 140,176 160,120 164,92 154,92 136,130 116,168", pale.base)
            + line("150,140 170,118 / 144,112 150,86 / 158,120 176,96", pale.base, 5), light=(-8, -9))
    middle = part("100,198!10 74,182 66,140 68,104 80,84!3 92,94 104,82!3 116,94 128,90!3 134,110 134,142 126,182", pale,
            line("100,186 100,120 / 100,160 82,130 / 100,160 118,130 / 100,136 88,112 / 100,136 112,112", pale.shade, 6),
            light=(-9, -7))
    return back + left + right + middle

def mooncake_bakery():
    crust, fill_ = tones("#E89A3E", "#BC6626", "#FFD08A", "#8E4518"), tones("#A34E3A", "#76302C")
    scallop = lambda x, y, r, ry: [(a, (b - y) * ry / r + y) for a,
            b in [(x + (r if k % 2 else r * .9) * math.cos(math.pi * k / 12), y
            + (r if k % 2 else r * .9) * math.sin(math.pi * k / 12)) for k in range(24)]]
    side = part([(12, 80), (100, 36), (188, 80), (186, 134, 12), (156, 164), (100, 176), (44, 164), (14, 134, 12)], crust,
            *[line([(x, y), (x, y + 52)], crust.dark, 5) for x, y in ((34, 106), (60, 118), (88, 124), (116, 124), (142, 118),
            (168, 106))], light=(-10, -5))
    top = part(scallop(100, 78, 90, 46), crust, line(oval(100, 77, 68, 32), crust.dark, 5)
            + line("100,52 118,62 134,58 140,74 158,80 136,86 130,100 110,94 100,106 90,94 70,100 64,86 42,80 60,74 66,58 82,62 100,52",
            crust.dark, 5) + part(oval(100, 78, 12, 7), crust, light=None, width=0), shine("38,60 56,50", 8, .7, dot=False),
            light=(-4, -7))
    wedge = part("104,146! 176,112!8 L196,124!8 L196,160!8 132,194!8 L104,180!8", crust,
            light=None) + part("104,146! L176,116! L176,154! L104,184!", fill_, fill(oval(146, 148, 19, 17, -20), "#FFB52E"),
            fill(oval(143, 145, 15, 13, -20), "#FFD15A"), light=None, width=7)
    return side + top + wedge

def rice_paper_factory():
    sheet_ = tones("#FFFDF6", "#E4DDD2", "#FFFFFF", "#BFB3A2")
    rack = part(poly("30,4 170,4 190,164 10,164", 8), BAMBOO, line("12,44 190,44 / 12,84 190,84 / 12,124 190,124", BAMBOO.dark, 5)
            + line("64,0 54,170 / 100,0 100,170 / 136,0 146,170", BAMBOO.dark, 5), light=(-6, -7))
    disc = lambda x, y, r: part(oval(x, y, r, r * .96), sheet_,
            line([(x - r * .5, y + r * .3), (x - r * .1, y + r * .46), (x + r * .3, y + r * .36)], sheet_.shade, 4.5),
            light=(-5, -6), width=8)
    legs = part(tube("38,160 30,194", 6), BAMBOO, light=None, width=8) + part(tube("162,160 170,194", 6), BAMBOO, light=None,
            width=8)
    roll_ = part(tube("56,160 170,152", 25), sheet_, *[line(f"{x - 4},144 {x + 14},142 {x + 20},156 {x + 8},164", "#FF9A84", 10)
            for x in (68, 100, 132)], fill("40,168 70,174 110,170 150,172 190,160! L190,190! L40,190!", "#A9D65C", .8),
            shine("48,150 60,146", 7, .9, dot=False), light=(-5, -9))
    end = part(oval(170, 152, 18, 24), sheet_, fill(oval(170, 152, 11, 16), "#A9D65C"), fill(oval(168, 146, 7), "#FF9A84"),
            fill(oval(172, 159, 5), "#FFD45C"), light=None, width=8)
    return legs + rack + disc(66, 44, 29) + disc(134, 42, 29) + disc(62, 106, 31) + disc(138, 104, 31) + roll_ + end

def fruit(x, y, r, tone=ORANGE, leafy=True, width=8):
    a = part(oval(x, y, r, r * .94), tone, shine([(x - r * .5, y), (x - r * .34, y - r * .4)], max(4, r * .2), .65, dot=False),
            light=(-r * .2, -r * .2), width=width)
    return a + (part(poly(ring(x + r * .1, y - r * .72, r * .3, 5, r * .14), 1), LEAF, light=None, line=LEAF.dark, width=3)
            if leafy else [])

def mandarin_tree_garden():
    crown = part(puffy(100, 64, 82, 60, 11, .86, 6), LEAF, light=(-12, -11), lit=oval(90, 55, 74, 50))
    tufts = [i for x, y, t in ((40, 50, -40), (70, 24, 20), (128, 22, -30), (160, 50, 30), (100, 62, 10), (62, 88, 20),
            (138, 92, -20)) for i in fill(oval(x, y, 13, 5, t), LEAF.light, .8)]
    oranges = [i for x, y in ((58, 44), (98, 34), (142, 56), (76, 84), (118, 88), (38, 76)) for i in fruit(x, y, 16, width=7)]
    trunk = part(tube("100,104 98,144", 9), WOOD, light=(-4, 0))
    pot_ = part("48,140! L152,140! 144,188!12 100,194 56,188!12", JADE, line("64,166 76,158 88,168 100,158 112,168 124,158 136,166",
            JADE.light, 5), light=(-10, -6)) + part(box(38, 126, 124, 24, 10), JADE, shine("54,138 80,137", 6, .5, dot=False),
            light=(-3, -7))
    tag = line("152,90 160,110", INK, 12) + line("152,90 160,110", GOLD.base, 4) + part(box(148, 108, 26, 38, 6), LACQUER,
            line("161,118 161,136", GOLD, 5), light=(-3, -4), width=7)
    return trunk + crown + tufts + oranges + pot_ + tag

def kumquat_jam():
    jam = tones("#FF9B34", "#E06A22", "#FFD08E", "#A8481A")
    whole = [i for x, y, t in ((64, 120, 20), (98, 140, -30), (72, 156, 60), (112, 112, 10))
            for i in fill(oval(x, y, 17, 14, t), "#FFC46A") + line(oval(x, y, 17, 14, t), "#E06A22", 4)]
    glass = part("36,66! L136,66! 150,86 160,112 150,176!14 86,190 22,176!14 12,112 22,86", GLASS,
            fill("0,92! 50,86 110,94 180,86! L180,200! L0,200!", jam), whole,
            fill("140,104! L180,102! L180,200! L30,200! 50,178 116,172 140,140", jam.shade, .7), shine("32,104 30,134", 9, .8),
            light=None)
    lid = part(box(26, 42, 120, 32, 11), GOLD, shine("42,56 70,55", 7, .7, dot=False), light=(-4, -8))
    kum = lambda x, y, t: move(part(oval(x, y, 27, 20), ORANGE, shine([(x - 14, y - 2), (x - 6, y - 9)], 6, .7, dot=False),
            light=(-5, -5)) + fill(oval(x + 20, y - 2, 3.5), LEAF.dark), turn=t)
    return glass + lid + leaf(150, 140, 44, -54, LEAF, 8) + kum(166, 150, -20) + kum(148, 180, 12) + leaf(96, 42, 40, -28, LEAF,
            8) + leaf(90, 42, 38, -156, LEAF, 8) + part(oval(94, 38, 13), ORANGE, light=(-3, -3), width=8)

def soybean_farming():
    green, bean = tones("#B5D85C", "#84AE3A", "#E6F5A8", "#5A8026"), tones("#FFE9A8", "#E8BF62", "#FFFFFF", "#B0863A")
    def pod(x, y, l, turn, open_=False):
        up = [(x + l * .2, y - 27), (x + l * .35, y - 23), (x + l * .5, y - 29), (x + l * .65, y - 23), (x + l * .8, y - 25)]
        outline = [(x, y, 3), *up, (x + l * 1.04, y - 6, 2), *[(a, 2 * y - b) for a, b in up[::-1]]]
        seeds = [x + l * d for d in (.22, .5, .78)]
        inside = fill([(x + l * .06, y), (x + l * .5, y - 20), (x + l * .94, y - 2), (x + l * .5, y + 20)],
                green.dark) if open_ else []
        for a in seeds: inside += part(oval(a, y, 17), bean, fill(oval(a - 5, y - 6, 5, 4), "#FFFFFF", .95), light=(-3, -4),
                width=5, line=green.dark) if open_ else brush([(a - 12, y + 8), (a, y + 14), (a + 12, y + 6)], green.shade, 6,
                both=True)
        return move(part(outline, green, inside, [] if open_ else shine([(seeds[0] - 10, y - 4), (seeds[0] - 2, y - 13)], 7, .7,
                dot=False), light=(-7, -8)), turn=turn, about=f"{x},{y}")
    stalk = part(tube("100,64 96,34 104,8", 6), TEA, light=None)
    return stalk + leaf(98, 42, 76, -164, TEA, 9) + leaf(102, 34, 78, -14, TEA, 9) + pod(112, 50, 142, 62) + pod(88, 54, 142, 108,
            True)

def tofu_production():
    dish = part(oval(100, 177, 92, 29), tones("#3FB3C9", "#23839A"), light=(-4, -5)) + part(oval(100, 158, 95, 31), PORCELAIN,
            fill(oval(100, 160, 74, 20), "#8A5030"), light=None)
    left, right = part(poly("36,62 106,90 106,172 40,146", 3), tones("#FFF8EA"),
            light=None), part(poly("106,90 172,58 168,140 106,172", 3), tones("#EFD9C6"), light=None)
    top = part(poly("36,62 100,34 172,58 106,90", 3), PORCELAIN, light=None)
    sauce = part("70,60 84,48 106,44 132,50 146,60 138,72 136,96 126,100 122,80 106,82 98,74 84,72",
            tones("#8A5030", "#633220", "#BC7E58", "#47221A"), light=(-3, -4), width=7)
    rings_ = [i for x, y, t in ((92, 44, -10), (124, 46, 16), (106, 28, 4)) for i in part(oval(x, y, 17, 12, t), LEAF,
            fill(oval(x, y, 9, 5.5, t), "#D8F5A8"), light=(-2, -3), width=7)]
    return dish + left + right + top + sauce + rings_

def chopsticks_export():
    """The world between two chopsticks."""
    def chop_(x0, y0, x1, y1):
        end = (x0 + (x1 - x0) * .3, y0 + (y1 - y0) * .3)
        return part(tube([(x0, y0), (x1, y1)], 10, 5), LACQUER, line([(x0 + (x1 - x0) * .1, y0 + (y1 - y0) * .1), end], GOLD, 5),
                light=(-3, -4))
    land = "#7CC455"
    globe = part(oval(62, 134, 54), tones("#4DB8DC", "#2C86B4", "#C2ECFA", "#1E6088"),
            fill("30,92 58,84 76,100 62,114 66,130 46,140 34,126 14,122", land)
            + fill("84,118 108,112 120,134 104,160 88,150 80,134", land) + fill("44,164 64,158 76,174 60,192 44,182", land),
            shine("24,130 28,112 38,102", 8, .7), light=(-10, -10))
    tag = line("152,64 172,84", INK, 13) + line("152,64 172,84", BAMBOO.base, 5) + move(part(box(156, 84, 42, 48, 8), PAPER,
            hat_mark(177, 108, 27, LACQUER.base), light=(-4, -5), width=8), turn=10)
    return chop_(192, 22, 34, 92) + globe + chop_(196, 52, 84, 186) + tag

def fortune_cookies_manufacture():
    cookie = tones("#FFD68A", "#EBA94E", "#FFF0C8", "#B9742C")
    back = part("104,14 150,22 184,54 196,102 186,144 160,162 132,146 110,106 96,60",
            tones("#F3B75E", "#D98F3C", "#FFDF9E", "#A8662A"), light=(-10, -10))
    slip = move(part(box(20, 136, 46, 62, 5), PAPER, line("31,154 54,153 / 31,168 54,167 / 31,182 46,181", BERRY, 5),
            light=(-3, -4), width=8), turn=18)
    front = part("112,14 146,32 134,58 112,92 104,116!6 84,128 64,156 44,160 20,142 8,112 12,74 34,38 70,16", cookie,
            shine("32,82 46,54 68,38", 11, .65), light=(-11, -10))
    mouth = part("14,128 34,122 58,138 64,156 46,164 22,152", CHOCOLATE, light=None, width=8)
    return back + front + mouth + slip

def spring_rolls_factory():
    gold = tones("#F2AC46", "#C9742A", "#FFDC98", "#94501C")
    def roll(x, y, l, turn):
        body = part(tube([(x - l / 2, y), (x + l / 2, y)], 22), gold,
                brush([(x - l * .3, y - 16), (x - l * .1, y + 4), (x - l * .16, y + 20)], gold.dark, 6),
                brush([(x + l * .16, y - 18), (x + l * .32, y), (x + l * .24, y + 18)], gold.dark, 6),
                shine([(x - l * .44, y - 8), (x - l * .26, y - 10)], 7, .65, dot=False), light=(-4, -9))
        return move(body, turn=turn)
    end = lambda x, y: part(oval(x, y, 21, 22), gold, fill(oval(x, y, 14, 15), "#FFF1CF"), fill(oval(x - 5, y - 4, 5), "#F0703C"),
            fill(oval(x + 5, y - 3, 4.5), "#7CC455"), fill(oval(x, y + 6, 5), "#B5D85C"), light=None, width=8)
    dish = part("4,150! L196,150! 176,184!9 100,192 24,184!9", PORCELAIN, line("26,168 100,176 174,168", BLUE, 6), light=(-7, -7))
    return roll(56, 82, 96, -7) + roll(142, 84, 90, 6) + roll(98, 48, 104, -4) + roll(46, 126, 84, 3) + roll(148, 126, 88,
            -3) + end(98, 126) + leaf(146, 40, 44, -34, LETT, 8) + leaf(144, 44, 40, 6, LETT, 8) + dish
LETT = tones("#93D14F", "#5FA034", "#CDF08E", "#3F7A22")

def goji_berries_plantation():
    twig = part(tube("34,12 70,38 112,46 160,34", 6, 4), WOOD, light=None, width=8)
    def berry(x, y, t=0, r=1):
        stem = line([(x, y - 24 * r), (x, y - 34 * r)], INK, 6)
        return move(stem + part([(x, y - 26 * r), (x + 17 * r, y - 4 * r), (x + 11 * r, y + 18 * r), (x, y + 28 * r, 3),
                (x - 11 * r, y + 18 * r), (x - 17 * r, y - 4 * r)], BERRY, shine([(x - 8 * r, y + 3 * r), (x - 6 * r, y - 9 * r)],
                6, .8, dot=False), light=(-4, -5)), turn=t)
    leaves = leaf(70, 36, 60, -56, TEA, 9) + leaf(116, 44, 60, -66, TEA, 9) + leaf(154, 36, 46, -8, TEA, 9) + leaf(44, 24, 50, 128,
            TEA, 9)
    basket = part("40,142! L164,142! 154,190!12 102,196 50,190!12", BAMBOO, line("44,164 102,171 160,164", BAMBOO.dark, 5)
            + line("70,142 74,196 / 102,142 102,198 / 134,142 130,196", BAMBOO.dark, 5), light=(-8, -6)) + part(box(30, 130, 144,
            20, 9), BAMBOO, light=(-3, -6))
    return leaves + twig + berry(70, 84, 8) + berry(104, 92, -3) + berry(138, 82, -10) + berry(56, 128, 24, .9) + berry(86, 130,
            -20, .9) + berry(122, 130, 14, .9) + berry(150, 128, -22, .9) + basket

def ginseng_cultivation():
    root = tones("#F1CF96", "#CE9A58", "#FFEFCC", "#9C6C34")
    legs = part("86,112 78,150 54,174 34,198!3 72,184 94,156 104,132", root, brush("70,170 60,180 50,188", root.dark, 5),
            light=(-6, -5)) + part("104,112 122,142 142,160 170,174!3 158,188 120,174 98,142", root, light=(-5, -6))
    arms = part("74,86 48,96 30,116 6,122!3 16,136 44,130 72,112", root,
            light=(-5, -6)) + part("122,84 150,86 168,70 194,66!3 186,86 160,104 124,108", root, light=(-5, -6))
    body = part("98,46 124,56 132,86 122,122 100,140 78,122 66,88 74,56", root,
            line("70,98 78,101 84,100 / 112,116 120,115 126,111 / 88,126 96,129", root.dark, 4.5),
            fill(oval(82, 92, 8, 5), "#FF8A5C", .6) + fill(oval(118, 92, 8, 5), "#FF8A5C", .6),
            shine("80,70 86,60", 7, .7, dot=False), light=(-9, -9))
    face = line("80,82 86,87 92,82 / 106,82 112,87 118,82", INK, 5) + line("94,97 99,101 104,97", INK, 5)
    top = part(tube("100,50 100,26", 4), TEA, light=None, width=8) + leaf(100, 38, 54, -172, TEA, 8) + leaf(100, 38, 54, -8, TEA,
            8) + leaf(100, 34, 50, -132, TEA, 8) + leaf(100, 34, 50, -48, TEA, 8) + [i for x, y in ((92, 14), (110, 14), (101, 4))
            for i in part(oval(x, y, 9), BERRY, fill(oval(x - 3, y - 3, 2.4), "#FFFFFF", .8), light=None, width=7)]
    return legs + arms + body + face + top

def wolfberries_wine():
    red = tones("#D8433A", "#A02834", "#FF9580", "#721A28")
    gourd = part("84,44! L112,44! 116,58 136,76 138,100 126,116 154,138 158,174 130,196 98,199 66,196 38,174 42,138 70,116 58,100 60,76 80,58",
            tones("#E8A04A", "#BD6C2A", "#FFD696", "#87481A"), shine("58,148 52,170", 10, .65)
            + shine("74,84 72,96", 7, .6, dot=False), light=(-13, -9))
    stopper = part(box(80, 22, 36, 28, 8), WOOD, light=(-4, -5))
    tie = part(tube("66,117 98,124 130,117", 7), red, light=(-2, -4), width=8) + bow(98, 122, .82, red)
    def berry(x, y, t): return move(part([(x, y - 20), (x + 13, y - 2), (x, y + 20, 3), (x - 13, y - 2)], BERRY,
            shine([(x - 5, y + 2), (x - 3, y - 7)], 5, .8, dot=False), light=(-3, -4), width=8), turn=t)
    cup = part("140,156! L196,156! 190,186!8 168,196 146,186!8", PORCELAIN, light=(-6, -4)) + part(oval(168, 156, 29, 9), PORCELAIN,
            fill(oval(168, 157, 20, 5), red.base), light=None, width=8)
    return gourd + stopper + tie + cup + leaf(28, 160, 40, -118, TEA, 8) + berry(20, 176, 14) + berry(44, 180, -16)

ALL = {"street_food_bikes": street_food_bikes, "homemade_sesame_paste": homemade_sesame_paste, "5spice_powder_jars": spice_powder_jars,
       "fish_sauce_manufacture": fish_sauce_manufacture, "mantou_stalls": mantou_stalls, "kiwi_ice_creams": kiwi_ice_creams,
       "starfruit_smoothies": starfruit_smoothies, "rice_paddies": rice_paddies, "green_tea_plantation": green_tea_plantation,
       "cinnamon_trees": cinnamon_trees, "pu-erh_tea_balls": puerh_tea_balls, "baijiu_distribution": baijiu_distribution,
       "napa_cabbage_greenhouse": napa_cabbage_greenhouse, "mooncake_bakery": mooncake_bakery, "rice_paper_factory": rice_paper_factory,
       "mandarin_tree_garden": mandarin_tree_garden, "kumquat_jam": kumquat_jam, "soybean_farming": soybean_farming, "tofu_production": tofu_production,
       "chopsticks_export": chopsticks_export, "fortune_cookies_manufacture": fortune_cookies_manufacture, "spring_rolls_factory": spring_rolls_factory,
       "goji_berries_plantation": goji_berries_plantation, "ginseng_cultivation": ginseng_cultivation, "wolfberries_wine": wolfberries_wine}

def draw():
    for name, icon in ALL.items(): put("Investments/China/" + name, icon(), 200)

if __name__ == "__main__": draw()
