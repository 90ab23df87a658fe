"""Decorations of the restaurant in Italy: on the wall, the windowsill and the ceiling."""
from decor import *
from food import tomato

# ---------------------------------------------------------------------------------------------------- right wall, about 1066,726
X, Y = 1066, 726

def hen_clock():
    hen = tones("#FFF3DC", "#E2C49A", "#FFFFFF", "#B8935F")
    basket = prop([(X - 74, Y + 92, 8), (X + 74, Y + 92, 8), (X + 54, Y + 150, 18), (X - 54, Y + 150, 18)], OAK, *[line([(X - 70 + k, Y + 112 + d), (X + 70 - k, Y + 112 + d)], OAK.dark, 5) for k, d in ((0, 0), (8, 20))], width=6)
    eggs = [i for dx, c in ((-44, CREAM), (-14, tones("#F2C9A0", "#D9A272")), (18, CREAM), (46, tones("#F2C9A0", "#D9A272"))) for i in prop(oval(X + dx, Y + 88, 19, 24), c, light=(-4, -5), width=5)]
    bird = prop([(X - 60, Y - 70), (X - 86, Y - 108), (X - 76, Y - 146, 6), (X - 44, Y - 122), (X, Y - 128), (X + 32, Y - 150), (X + 36, Y - 184), (X + 62, Y - 192), (X + 78, Y - 168), (X + 70, Y - 120), (X + 50, Y - 70)], hen, brush([(X - 34, Y - 96), (X - 4, Y - 84), (X + 24, Y - 100)], hen.dark, 8, both=True), light=(-8, -9), width=6)
    head = prop([(X + 36, Y - 184), (X + 40, Y - 212, 3), (X + 54, Y - 196), (X + 66, Y - 214, 3), (X + 72, Y - 184)], RED, light=None, width=5) + fill(poly([(X + 76, Y - 172), (X + 98, Y - 162), (X + 76, Y - 154)], 3), "#F29A2E") + fill(oval(X + 60, Y - 172, 5), INK) + fill(oval(X + 74, Y - 144, 8, 11), RED)
    face = prop(oval(X, Y, 98), RED, light=(-8, -9), width=7) + prop(oval(X, Y, 76), CREAM, *[line([(X + 62 * math.cos(t), Y + 62 * math.sin(t)), (X + 68 * math.cos(t), Y + 68 * math.sin(t))], INK, 7) for t in [k * math.pi / 6 for k in range(12)]], light=(-5, -6), width=5)
    return fill(oval(X + 14, Y + 14, 104), "#8A5030", .15) + bird + head + eggs + basket + face + line([(X, Y - 44), (X, Y, 0), (X + 34, Y + 18)], INK, 9) + fill(oval(X, Y, 10), RED)

def fish():
    board = fill(box(X - 138, Y - 78, 286, 190, 40), "#8A5030", .16) + prop([(X - 150, Y - 66, 30), (X, Y - 92), (X + 150, Y - 66, 30), (X + 138, Y + 76, 34), (X, Y + 104), (X - 138, Y + 76, 34)], OAK, *[brush([(X - 120, Y + d), (X, Y + d - 8), (X + 110, Y + d + 4)], OAK.shade, 9, both=True) for d in (-40, 44)], light=(-9, -9), width=7)
    pale = fill([(X - 116, Y), (X - 60, Y - 44), (X + 20, Y - 46), (X + 76, Y - 12), (X + 118, Y - 44, 5), (X + 104, Y + 4), (X + 120, Y + 44, 5), (X + 74, Y + 18), (X + 10, Y + 42), (X - 66, Y + 36)], "#EFCB9C") + line([(X - 88, Y - 8), (X - 84, Y - 8)], OAK.shade, 9)
    return board + pale + prop(oval(X - 50, Y - 6, 8), IRON, light=None, width=4) + prop(oval(X + 54, Y + 2, 8), IRON, light=None, width=4) + prop(box(X - 44, Y + 64, 88, 26, 7), BRASS, line([(X - 26, Y + 77), (X + 26, Y + 77)], BRASS.dark, 5), light=(-2, -4))

def plates():
    def plate(x, y, r, tone, cracked=False):
        comb = fill([(x - r * .06, y - r * .42), (x + r * .02, y - r * .62, 2), (x + r * .12, y - r * .46), (x + r * .24, y - r * .6, 2), (x + r * .26, y - r * .34)], "#E4533A")
        rooster = fill([(x - r * .5, y - r * .3, 3), (x - r * .3, y - r * .02), (x, y - r * .12), (x + r * .06, y - r * .4), (x + r * .26, y - r * .36), (x + r * .3, y - r * .06), (x + r * .2, y + r * .28), (x - r * .16, y + r * .34), (x - r * .42, y + r * .12)], tone.dark) + comb + line([(x - r * .02, y + r * .3), (x - r * .02, y + r * .5)], "#F29A2E", 5) + line([(x + r * .12, y + r * .28), (x + r * .12, y + r * .5)], "#F29A2E", 5)
        mends = line([(x - r * .9, y - r * .3), (x - r * .2, y - r * .1), (x + r * .1, y + r * .9)], "#A98B6C", 4) + line([(x - r * .2, y - r * .1), (x + r * .3, y - r * .95)], "#A98B6C", 4) + line([(x, y + r * .4), (x + r * .92, y + r * .3)], "#A98B6C", 4) if cracked else []
        return fill(oval(x + 8, y + 9, r), "#8A5030", .16) + prop(oval(x, y, r), CREAM, line(oval(x, y, r * .78), tone.base, r * .13), rooster, mends, light=(-5, -6), width=5)
    return plate(X - 74, Y - 88, 58, COBALT) + plate(X + 66, Y - 104, 54, LEAFY) + plate(X - 2, Y + 4, 66, CLAY) + plate(X + 104, Y + 44, 50, COBALT) + plate(X - 86, Y + 96, 52, WINE, True)

def bicycle():
    frame, tyre = tones("#7CC4E8", "#4C98C2", "#C2E8FA", "#2F6E94"), tones("#5A4458", "#3F2E42", "#8E7690", "#2C1E30")
    wheel = lambda x: line(oval(x, Y + 44, 72), tyre.dark, 14) + line(oval(x, Y + 44, 72), tyre.base, 8) + [i for t in range(0, 180, 30) for i in line([(x - 66 * math.cos(math.radians(t)), Y + 44 - 66 * math.sin(math.radians(t))), (x + 66 * math.cos(math.radians(t)), Y + 44 + 66 * math.sin(math.radians(t)))], "#B9A9B0", 2.5)] + fill(oval(x, Y + 44, 9), IRON.dark)
    pipes = f"{X - 92},{Y + 44} L{X - 44},{Y - 40}! L{X + 60},{Y - 44}! L{X + 4},{Y + 48}! L{X - 92},{Y + 44} / {X + 4},{Y + 48} L{X - 44},{Y - 40} / {X + 52},{Y - 70} L{X + 94},{Y + 44}"
    bar = f"{X + 36},{Y - 74} {X + 66},{Y - 82} {X + 84},{Y - 60} {X + 66},{Y - 46}"
    hooks = [i for x in (X - 44, X + 58) for i in prop(box(x - 9, Y - 74, 18, 40, 8), OAK, light=None, width=5)]
    loaf = move(prop(box(X - 44, Y - 22, 74, 26, 13), BREADY, *[brush([(X - 30 + k * 18, Y - 18), (X - 24 + k * 18, Y - 4)], BREADY.dark, 5) for k in range(3)], light=(-3, -5)), turn=-58)
    return wheel(X - 92) + wheel(X + 94) + line(pipes, frame.dark, 19) + line(pipes, frame.base, 11) + hooks + line(bar, frame.dark, 15) + line(bar, OAK.base, 8) + prop([(X - 76, Y - 62, 8), (X - 20, Y - 66, 8), (X - 28, Y - 48, 6), (X - 68, Y - 46, 6)], OAK, light=(-3, -4)) + loaf + prop(oval(X + 4, Y + 48, 17), BRASS, light=None, width=5)

def spaghetti_map():
    paper = tones("#F7E3B4", "#E2C386", "#FFF6DA", "#B08C50")
    sea, land = rect(X - 116, Y - 100, 236, 200, "#8CCBD8"), fill([(X - 60, Y - 92), (X + 30, Y - 82), (X + 40, Y - 40), (X + 10, Y - 14), (X + 46, Y + 24), (X + 92, Y + 50), (X + 84, Y + 78), (X + 52, Y + 84, 3), (X + 22, Y + 50), (X - 18, Y + 8), (X - 46, Y - 30), (X - 84, Y - 52)], "#A9CF7A")
    roads = [i for p in ([(X - 60, Y - 70), (X - 10, Y - 50), (X - 16, Y - 14), (X + 30, Y + 30), (X + 66, Y + 64)], [(X + 16, Y - 70), (X - 14, Y - 40), (X - 50, Y - 50)], [(X - 4, Y - 10), (X + 12, Y + 6), (X + 40, Y + 50)]) for i in line(p, "#D9962E", 12) + line(p, "#FFDF8A", 7)]
    return fill(box(X - 130, Y - 112, 280, 244, 14), "#8A5030", .16) + prop(box(X - 140, Y - 126, 280, 248, 12), OAK, light=(-8, -9), width=7) + prop(box(X - 114, Y - 100, 228, 196, 5), paper, [Ink(shape(box(X - 98, Y - 86, 196, 168, 4)), inside=sea + land + roads)], light=None) + prop(oval(X + 2, Y - 8, 19, 17), tones("#A9593A", "#7C3A2A", "#D98D63", "#5C281F"), light=(-4, -4)) + line([(X + 2, Y - 24), (X + 2, Y - 56)], INK, 5) + fill(poly([(X + 2, Y - 58), (X + 30, Y - 50), (X + 2, Y - 40)], 2), RED)

# ---------------------------------------------------------------------------------------------------- windowsill: stands on 986, from 80 to 440
def tin(x, w, h, tone=STONEY, word=True):
    y = 986
    return prop([(x - w, y - h, 5), (x + w, y - h, 5), (x + w - 3, y, 8), (x - w + 3, y, 8)], tone, *([fill(box(x - w, y - h * .78, 2 * w, h * .56, 0, 0), "#E9533C")] if word else []), light=(-8, -3), width=6) + prop(oval(x, y - h, w + 2, 9), tone, light=None)

def flower():
    x = 260
    petals = sum((prop(oval(px, py, 27, 27), LEMONY, light=(-4, -5)) for px, py in ring(x + 6, 770, 42, 6)), [])
    stem = line([(x, 890), (x + 10, 840), (x + 6, 790)], LEAFY.dark, 16) + line([(x, 890), (x + 10, 840), (x + 6, 790)], LEAFY.base, 8)
    leaf = prop([(x + 6, 862, 0), (x + 30, 826), (x + 78, 816, 3), (x + 62, 856), (x + 30, 872)], LEAFY, brush([(x + 14, 860), (x + 44, 838), (x + 66, 824)], LEAFY.dark, 5), light=(-4, -6))
    return stem + leaf + tin(x, 52, 106) + tomato(x, 934, 21, 5) + petals + prop(oval(x + 6, 770, 26), OAK, light=(-4, -5))

def herb_pots():
    art = []
    for k, (x, c) in enumerate(((104, LEAFY), (180, tones("#93C65E", "#6FA246", "#C8E89A", "#4C7A2E")), (256, tones("#7FA98C", "#5A8468", "#B4D4BE", "#3F6350")), (332, LEAFY), (410, tones("#4FD46A", "#2AA84A", "#C4FFD0", "#1C7A36")))):
        art += sum((prop([(x, 912, 0), (x + dx - 12, 912 - h * .5), (x + dx, 912 - h, 3), (x + dx + 12, 912 - h * .5)], c, light=(-3, -4)) for dx, h in ((-28, 62), (26, 66), (-10, 84), (12, 80))), [])
        art += line([(x + 18, 916), (x + 22, 866)], "#C9A06A", 6) + prop(box(x + 6, 840, 34, 30, 5), CREAM, line([(x + 14, 855), (x + 32, 855)], c.dark, 4), light=None, width=4)
        art += prop([(x - 32, 920, 5), (x + 32, 920, 5), (x + 23, 986, 8), (x - 23, 986, 8)], CLAY, light=(-6, -3)) + prop(box(x - 36, 908, 72, 20, 7), CLAY, light=(-3, -5))
        if k == 4: art += gleam([(x - 18, 868), (x - 10, 850)], 7, .9) + fill(poly(ring(x + 24, 826, 14, 4, 3.5), 1), "#FFFFFF")
    return art

def radio():
    body = prop([(108, 986, 16), (108, 850, 44), (412, 850, 44), (412, 986, 16)], OAK, *[brush([(130, y), (260, y - 6), (396, y)], OAK.shade, 8, both=True) for y in (866, 974)], light=(-10, -9), width=7)
    cloth = prop(box(130, 872, 150, 92, 18), tones("#F0D9A8", "#D6B478", "#FFF2D2", "#A07C44"), *[line([(142 + k * 16, 880), (142 + k * 16, 956)], "#D6B478", 4) for k in range(9)], light=None)
    dial = prop(box(298, 874, 96, 40, 10), LEMONY, line([(308, 894), (384, 894)], LEMONY.dark, 4), line([(342, 880), (342, 908)], RED.base, 5), light=None)
    cork = tones("#E3B981", "#C6945A", "#F8DDB4", "#94683A")
    return line([(376, 850), (420, 756)], "#9AA7BC", 7) + body + cloth + dial + prop(oval(324, 942, 18), BRASS, light=(-4, -4)) + prop(oval(372, 942, 18), cork, *[fill(oval(x, y, 2.5), cork.dark) for x, y in ((366, 938), (376, 946), (372, 934))], light=(-4, -4))

def scales():
    pan = lambda x: line([(x - 54, 910), (x, 832), (x + 54, 910)], BRASS.dark, 4) + prop([(x - 62, 908, 5), (x + 62, 908, 5), (x + 36, 934), (x - 36, 934)], BRASS, gleam([(x - 44, 915), (x - 30, 924)], 6), light=(-5, -4))
    lemon = prop([(120, 908, 0), (128, 876), (160, 862), (192, 876), (200, 908, 0)], LEMONY, light=(-5, -6)) + prop(oval(160, 906, 40, 9), tones("#FFF6C8"), light=None, width=4)
    coins = [i for k in range(4) for i in prop(box(334 + (k % 2) * 4, 892 - k * 13, 54, 15, 7), GOLD, light=(-2, -3), width=4)]
    post = prop([(252, 826, 6), (268, 826, 6), (272, 960, 4), (248, 960, 4)], BRASS, light=(-4, 0)) + prop([(196, 986, 8), (212, 958, 10), (308, 958, 10), (324, 986, 8)], OAK, light=(-5, -6)) + prop(oval(260, 818, 16), BRASS, light=(-3, -4))
    beam = prop([(152, 832, 5), (260, 820), (368, 832, 5), (368, 842, 5), (260, 838), (152, 842, 5)], BRASS, light=None)
    return post + beam + lemon + coins + pan(160) + pan(362)

def rope_basket():
    note = move(prop(box(214, 820, 46, 58, 4), CREAM, line("224,836 250,836 / 224,850 244,850", "#B8935F", 4), light=None), turn=-10)
    loaf = move(prop(box(264, 792, 40, 116, 20), BREADY, *[brush([(270, 814 + k * 26), (296, 806 + k * 26)], BREADY.dark, 6) for k in range(4)], light=(-6, -6)), turn=14)
    weave = [i for y in (912, 936, 960) for i in line([(152, y), (260, y + 5), (368, y)], OAK.dark, 5)] + [i for x in range(170, 368, 28) for i in line([(x, 894), (x + (260 - x) * .12, 984)], OAK.dark, 4)]
    body = prop([(146, 892, 8), (374, 892, 8), (348, 986, 22), (172, 986, 22)], OAK, weave, light=(-9, -7), width=6)
    handle = line([(164, 892), (186, 772), (260, 734), (334, 772), (356, 892)], OAK.dark, 18) + line([(164, 892), (186, 772), (260, 734), (334, 772), (356, 892)], OAK.light, 9)
    return line([(260, 480), (260, 736)], "#C9A06A", 9) + prop(oval(260, 520, 30), IRON, fill(oval(260, 520, 9), IRON.dark), light=(-5, -5)) + note + loaf + handle + body

# ---------------------------------------------------------------------------------------------------- from the ceiling, around 883,400
def ham(x, y, s=1):
    meat = tones("#C96A4E", "#A44A38", "#EFA084", "#742F26")
    leg = prop([(x - 10, y + 20, 8), (x + 12, y + 20, 8), (x + 26, y + 70), (x + 52, y + 120), (x + 44, y + 190), (x, y + 214), (x - 46, y + 192), (x - 56, y + 126), (x - 26, y + 70)], meat, brush([(x - 30, y + 110), (x - 36, y + 150), (x - 18, y + 188)], CREAM.base, 18, both=True), gleam([(x - 34, y + 122), (x - 36, y + 146)], 8, .4), light=(-9, -8), width=6)
    tag = prop([(x + 34, y + 66, 4), (x + 66, y + 60, 4), (x + 72, y + 96, 4), (x + 38, y + 102, 4)], CREAM, line([(x + 46, y + 80), (x + 62, y + 77)], "#B8935F", 4), light=None, width=4)
    return line([(x + 1, y - 24), (x + 1, y + 22)], "#8A6A4A", 7) + leg + prop([(x - 26, y + 44, 4), (x, y + 34), (x + 28, y + 44, 4), (x + 26, y + 60, 4), (x, y + 52), (x - 24, y + 60, 4)], RED, light=None) + tag

def pole(x0=506, x1=1258, tone=None):
    tone = tone or OAK
    return prop(box(x0, 392, x1 - x0, 18, 9, 0), tone, light=None) + sum((prop(box(x - 9, 368, 18, 44, 6, 0), IRON, light=None, width=4) for x in (x0 + 34, x1 - 34)), [])
def hams(): return line([(520, 424), (1240, 424)], "#8A5030", 12, .14) + pole() + sum((move(ham(x, 424), scale=.8, about=f"{x},402") for x in (580, 885, 1200)), [])

def garlic_lamp():
    bulb = tones("#FFF6E6", "#E4D0C4", "#FFFFFF", "#B898A0")
    lit = tones("#FFF0A0", "#FFD24A", "#FFFFFF", "#D99A2A")
    def braid(x, n, on):
        a = line([(x, 430), (x, 430 + n * 46)], "#C9B07A", 12)
        for k in range(n):
            bx, by = x + (16 if k % 2 else -16), 462 + k * 42
            tone = lit if k == on else bulb
            if k == on: a += fill(oval(bx, by, 74, 70), GLOW, .8)
            a += prop([(bx, by - 36, 4), (bx + 10, by - 18), (bx + 30, by + 2), (bx + 20, by + 26), (bx, by + 30), (bx - 20, by + 26), (bx - 30, by + 2), (bx - 10, by - 18)], tone, brush([(bx, by - 20), (bx + 6, by + 4), (bx, by + 26)], tone.shade, 5), light=(-5, -5))
        return a
    ring_ = line(oval(884, 424, 330, 30), IRON.dark, 19) + line(oval(884, 424, 330, 30), IRON.base, 9)
    chains = line("884,280 L884,330! L600,412 / 884,330 L1168,412 / 884,330 L884,400", IRON.dark, 7)
    return chains + ring_ + sum((braid(x, n, on) for x, n, on in ((574, 3, 1), (698, 4, 3), (822, 3, 0), (946, 4, 2), (1070, 3, 2), (1194, 3, 1))), [])

def spoons():
    art = line([(520, 424), (1240, 424)], "#8A5030", 12, .14) + pole()
    for k in range(7):
        x, long = 560 + k * 104, 26 + k * 16
        r = 9 + k * 3.6
        art += hung(x, 402, 426, 5) + prop(poly([(x - 3 - k * .7, 420), (x + 3 + k * .7, 420), (x + 4 + k, 424 + long), (x - 4 - k, 424 + long)], 3), OAK, light=None) + prop(oval(x, 420 + long + r * .9, r, r * 1.35), OAK, fill(oval(x, 422 + long + r * .9, r * .6, r * .85), OAK.shade), light=(-3, -4))
    return art

def washing():
    rope = "470,404 680,432 884,440 1090,430 1300,402"
    art = line(rope, "#C9A06A", 7) + [i for x, y in ((470, 404), (1300, 402)) for i in prop(oval(x, y, 11), IRON, light=None, width=5)]
    def peg(x, y): return prop(box(x - 6, y - 14, 12, 30, 4), OAK, light=None, width=4)
    def apron(x, y): return prop([(x - 40, y, 4), (x + 40, y, 4), (x + 40, y + 50, 8), (x + 66, y + 66, 8), (x + 62, y + 176, 14), (x, y + 182), (x - 62, y + 176, 14), (x - 66, y + 66, 8), (x - 40, y + 50, 8)], CREAM, prop(box(x - 28, y + 96, 56, 40, 8), CREAM, light=None, width=4), brush([(x + 20, y + 20), (x + 30, y + 80), (x + 26, y + 150)], CREAM.shade, 10), light=(-8, -4)) + peg(x - 36, y) + peg(x + 36, y)
    towel = prop([(1010, 438, 3), (1106, 434, 3), (1110, 548, 6), (1012, 552, 6)], CREAM, *[rect(1004, y, 116, 12, RED.base) for y in (462, 486, 520)], light=(-6, -3)) + peg(1020, 438) + peg(1096, 434)
    sock = prop([(1180, 424, 4), (1222, 420, 4), (1224, 500), (1258, 524, 14), (1246, 546, 12), (1196, 536), (1182, 506)], COBALT, *[line([(1170, y), (1270, y - 4)], CREAM.base, 9) for y in (446, 474, 502, 530)], light=(-5, -3)) + peg(1200, 422)
    return art + apron(556, 420) + apron(706, 434) + apron(854, 440) + towel + sock

def cheese_mobile():
    cheese = tones("#FFD45A", "#F0A735", "#FFEFA8", "#C97A1E")
    wedge = lambda x, y, s: prop([(x - 50 * s, y + 20 * s, 4), (x + 30 * s, y - 30 * s, 4), (x + 52 * s, y + 6 * s, 4), (x + 48 * s, y + 34 * s, 4), (x - 46 * s, y + 40 * s, 4)], cheese, *[fill(oval(x + a * s, y + b * s, r * s), cheese.shade) for a, b, r in ((-8, 26, 9), (22, 20, 11), (8, 0, 6))], light=(-5, -6))
    wheel = prop(oval(884, 590, 48), tones("#E9533C", "#BE3A2E", "#FF9A80", "#8A2726"), light=(-6, -7)) + fill([(884, 590, 0), (902, 548), (930, 572)], cheese.base)
    arms = line("884,300 L884,372 / 640,396 760,374 884,372 1010,374 1170,396 / 690,470 760,456 830,470 / 940,462 1000,448 1050,462", OAK.dark, 13) + line("884,300 L884,372 / 640,396 760,374 884,372 1010,374 1170,396 / 690,470 760,456 830,470 / 940,462 1000,448 1050,462", OAK.light, 5)
    threads = [i for x, a, b in ((640, 396, 500), (760, 376, 458), (1170, 396, 504), (1010, 376, 450), (690, 470, 566), (830, 470, 536), (940, 462, 520), (1050, 462, 540), (884, 372, 544)) for i in hung(x, a, b, 4, "#B9A07A")]
    return threads + arms + wedge(640, 514, 1) + wedge(1170, 520, 1) + wedge(690, 588, .9) + wedge(830, 556, .8) + wedge(940, 542, .75) + wedge(1050, 560, .8) + wheel

WALL = {"FLOWER": flower, "HERB_POTS": herb_pots, "RADIO": radio, "SCALES": scales, "BASKET": rope_basket, "HEN_CLOCK": hen_clock, "FISH": fish, "PLATES": plates, "BICYCLE": bicycle, "MAP": spaghetti_map,
        "HAMS": hams, "GARLIC_LAMP": garlic_lamp, "SPOONS": spoons, "WASHING": washing, "CHEESE_MOBILE": cheese_mobile}
