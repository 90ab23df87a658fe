"""Decorations of the restaurant in China: outside the window, on its frame, on the walls and under the ceiling."""
import random
from decor import *
from china import CX as WX, CY as WY, MOON

JADE_, LACQ, INDIGO = tones("#4BAA85", "#2F8468", "#9ADCC0", "#1F5E4A"), tones("#C8383A", "#9C2530", "#F07A6C", "#6E1622"), tones("#4E7FB5", "#345E90", "#9CC2E6", "#23446C")
PORC, CANE, DARKWOOD = tones("#FAFAF2", "#D2DAE2", "#FFFFFF", "#7E9AB4"), tones("#EDBE77", "#CF9450", "#FFE3AE", "#A06530"), tones("#7A4038", "#582C2A", "#A86A5C", "#3A1A1A")
PAPERY, TANGERINE, GILT = tones("#FFF3DA", "#E6CFA2", "#FFFFFF", "#B08A52"), tones("#F58A3C", "#D2601F", "#FFC28C", "#963E12"), tones("#F3B73E", "#D08A24", "#FFE28C", "#94601A")

# ---------------------------------------------------------------------------------------------------- outside the round window
def sky(colours): return rect(50, 520, 430, 430, colours)
def blush(x, y, s, c="#FFFFFF"): return fill([(x - 54 * s, y + 10 * s), (x - 30 * s, y - 12 * s), (x, y - 18 * s), (x + 30 * s, y - 8 * s), (x + 56 * s, y + 10 * s), (x, y + 16 * s)], c)

def hong_kong():
    random.seed(6)
    a = sky("#3A2A6A>#E0708E") + fill("50,800 140,720 220,690 320,726 470,676! L470,860! L50,860!", "#4A3A78")
    towers = [(66, 690, 40), (110, 640, 36), (150, 700, 44), (198, 610, 34), (236, 670, 46), (286, 630, 38), (328, 690, 40), (372, 640, 44), (420, 700, 40)]
    for x, y, w in towers:
        a += rect(x, y, w, 840 - y, "#2A2258") + [i for r in range(int((830 - y) / 15)) for k in range(int(w / 12)) if random.random() < .7 for i in rect(x + 4 + k * 12, y + 7 + r * 15, 6, 8, random.choice(("#FFD76A", "#FF9CC4", "#7CE0E8", "#FFF0B0")))]
    a += line("215,610 L215,576 / 305,630 L305,604", "#2A2258", 5) + rect(50, 838, 430, 120, "#4A3A86") + [i for x, y, w in towers for k in range(3) for i in line([(x + 4 + k * 4, 850 + k * 26), (x + w - 6, 850 + k * 26)], ("#FFD76A", "#FF9CC4", "#7CE0E8")[k], 5, .55)]
    sail = lambda p, d: fill(p, "#D9402F") + [i for y in d for i in line(y, "#8E2420", 4)]
    return a + fill("160,890! 196,906 320,906 368,884! 350,934!8 190,934!8", "#5A2E3A") + line("220,900 L220,760 / 300,900 L300,786", "#5A2E3A", 7) + sail([(226, 768, 3), (282, 786, 3), (288, 884, 3), (226, 890, 3)], ([(226, 808), (284, 816)], [(226, 848), (286, 850)])) + sail([(306, 794, 3), (344, 808, 3), (350, 878, 3), (306, 884, 3)], ([(306, 824), (346, 830)], [(306, 856), (348, 856)])) + sail([(212, 786, 3), (176, 806, 3), (180, 882, 3), (212, 888, 3)], ([(212, 830), (178, 838)],))

def long_wall():
    hill = lambda y, a_, c: fill([(40, y + a_[0])] + [(40 + 62 * (k + 1), y + v) for k, v in enumerate(a_[1:])] + [(500, 960, 0), (40, 960, 0)], c)
    a = sky("#8ACCE4>#FCEBC4") + hill(680, (30, 0, -34, -10, 20, -20, -50, -20), "#B4D4B0") + hill(750, (20, -30, -50, -10, 30, 0, -36, -10), "#8FBE86")
    ridge = [(40, 800), (110, 762), (176, 786), (240, 742), (306, 776), (372, 724), (440, 740), (500, 700)]
    a += hill(800, (24, -14, 8, -30, 2, -44, -30, -60), "#6EA668") + line(ridge, "#C9A678", 27) + line([(x, y - 8) for x, y in ridge], "#E3C89C", 11) + \
        [i for (x0, y0), (x1, y1) in zip(ridge, ridge[1:]) for t in (.12, .37, .62, .87) for i in rect(x0 + (x1 - x0) * t - 5, y0 + (y1 - y0) * t * t * (3 - 2 * t) - 23, 10, 13, "#C9A678")]
    tower = lambda x, y: rect(x - 21, y - 44, 42, 52, "#D9B98A") + rect(x + 8, y - 44, 13, 52, "#B08E60") + [i for k in range(4) for i in rect(x - 23 + k * 12, y - 54, 8, 12, "#D9B98A")] + fill([(x - 7, y + 8, 0), (x - 7, y - 14), (x, y - 22), (x + 7, y - 14), (x + 7, y + 8, 0)], "#6E4A3A")
    return a + tower(110, 762) + tower(240, 742) + tower(372, 724) + hill(870, (0, -20, 6, -14, 12, -8, 10, -16), "#4E8A54") + blush(160, 630, .8) + blush(360, 600, .9)

def terraces():
    def duck(x, y, s, c="#FFFFFF"):
        return fill(oval(x, y, 13 * s, 8 * s), c) + flat([(x - 18 * s, y - 9 * s), (x - 6 * s, y - 5 * s), (x - 8 * s, y + 3 * s)], c) + fill(oval(x + 11 * s, y - 10 * s, 6.5 * s), c) + flat([(x + 16 * s, y - 12 * s), (x + 25 * s, y - 8 * s), (x + 16 * s, y - 6 * s)], "#F59A3C") + fill(oval(x + 12.5 * s, y - 11 * s, 1.4 * s), INK)
    a = sky("#F7B48A>#FFF0C8") + fill(oval(330, 606, 36), "#FFFBE6")
    a += fill([(40, 730), (110, 668), (180, 706), (258, 640), (340, 700), (420, 664), (500, 716), (500, 960, 0), (40, 960, 0)], "#C8A2BE") + fill([(40, 736), (150, 704), (270, 724), (390, 700), (500, 726), (500, 960, 0), (40, 960, 0)], "#A8BC84")
    a += rect(356, 682, 46, 34, "#A8683C") + flat([(344, 688), (362, 660), (396, 660), (414, 688)], "#7A4630") + rect(372, 694, 14, 22, "#5C3424")
    for k in range(5):
        y, s = 722 + k * 34 + k * k * 4, .62 + k * .16
        edge = [(40, y + 12), (130, y - 6 + 8 * math.sin(k)), (230, y + 10), (330, y - 4 + 9 * math.cos(k)), (490, y + 10)]
        a += fill(edge + [(490, 960, 0), (40, 960, 0)], ("#A4DCE4", "#84C8DA")[k % 2]) + line(edge, "#4E8A4A", 15 + k * 2) + line([(x, y_ - 3) for x, y_ in edge], "#86BE62", 7 + k)
        x = 120 + (k * 131) % 210
        a += [i for t in range(9) if abs(74 + t * 48 - x) > 40 for i in line([(74 + t * 48, y + 32 + 3 * k), (70 + t * 48, y + 22 + 2 * k)], "#5E9A54", 4)]
        a += duck(x, y + 27 + 4 * k, s) + [i for d in range(1, 4) for i in duck(x - 8 * s - d * 21 * s, y + 30 + 4 * k, s * .55, "#FFD54A")]
    return a

def bamboo_rain():
    a = sky("#8CC2B4>#D2EAD2")
    stalk = lambda x, w, c, d: rect(x, 510, w, 450, c) + rect(x + w * .66, 510, w * .34, 450, d, .6) + [i for y in range(540, 960, 76) for i in rect(x - 2, y + x % 30, w + 4, 7, d)]
    a += stalk(76, 17, "#8CC08A", "#6CA470") + stalk(180, 15, "#8CC08A", "#6CA470") + stalk(330, 17, "#8CC08A", "#6CA470") + stalk(120, 27, "#5EA864", "#3E8248") + stalk(252, 25, "#5EA864", "#3E8248") + stalk(392, 29, "#5EA864", "#3E8248")
    a += [i for x, y, t in ((150, 620, -20), (270, 580, 200), (404, 640, 190), (110, 720, 205), (290, 700, -15)) for d in (-18, 8, 32) for i in move(fill([(x, y, 1), (x + 36, y - 9), (x + 74, y, 1), (x + 36, y + 9)], "#3E8A4E"), turn=t + d, about=f"{x},{y}")]
    panda = fill([(170, 926, 0), (166, 858), (200, 824), (254, 824), (288, 858), (284, 926, 0)], "#FFFFFF") + fill([(166, 926, 0), (160, 870), (190, 850), (206, 880), (196, 926, 0)], "#3A3340") + fill([(258, 926, 0), (248, 880), (264, 850), (294, 870), (288, 926, 0)], "#3A3340")
    panda += fill(oval(192, 768, 16), "#3A3340") + fill(oval(262, 768, 16), "#3A3340") + fill(oval(227, 800, 50, 43), "#FFFFFF") + fill(oval(206, 798, 12, 15, 24), "#3A3340") + fill(oval(248, 798, 12, 15, -24), "#3A3340") + fill(oval(208, 797, 4), "#FFFFFF") + fill(oval(246, 797, 4), "#FFFFFF") + fill(oval(227, 815, 7, 5), "#3A3340") + line([(218, 826), (227, 830), (236, 826)], "#3A3340", 4)
    rain = [i for k in range(30) for i in line([(60 + (k * 67) % 410, 540 + (k * 131) % 390), (50 + (k * 67) % 410, 566 + (k * 131) % 390)], "#FFFFFF", 4, .75)]
    return a + rain + panda + line([(290, 880), (300, 790), (280, 740)], "#3E8248", 8) + fill([(128, 742, 3), (170, 706), (244, 692), (316, 712), (344, 752, 3), (280, 744), (200, 746)], "#3E8A4E") + line([(136, 742), (220, 716), (336, 750)], "#2C6A3A", 5)

def ice_city():
    random.seed(9)
    a = sky("#1E2A66>#6A5AB0") + [i for _ in range(26) for i in fill(oval(random.randint(70, 450), random.randint(540, 720), random.choice((2.5, 4))), "#FFFFFF")]
    def hall(x, y, w, h, c, d):
        b = rect(x, y, w, h, c, .9) + rect(x + w * .7, y, w * .3, h, d, .8) + fill([(x - 18, y + 6, 3), (x + 12, y - 10), (x + w * .5, y - 42), (x + w - 12, y - 10), (x + w + 18, y + 6, 3)], "#E9F8FF") + fill([(x - 10, y + 4, 3), (x + w * .5, y - 24), (x + w + 10, y + 4, 3)], c, .8)
        return b + [i for k in range(int(w / 26)) for i in fill(box(x + 9 + k * 26, y + 17, 13, h * .4, 5), "#FFFFFF", .8)]
    a += hall(206, 690, 112, 60, "#FF9CD0", "#C95EA4") + hall(184, 760, 156, 90, "#8CD8FF", "#4E9CD8") + hall(82, 780, 84, 74, "#FFB0DC", "#C95EA4") + hall(358, 770, 88, 84, "#A8B4FF", "#6A74D8") + rect(250, 600, 24, 60, "#8CD8FF", .9) + fill([(238, 604, 2), (262, 560, 2), (286, 604, 2)], "#E9F8FF")
    bridge = fill([(60, 906, 0), (130, 872), (262, 854), (394, 872), (470, 906, 0), (470, 926, 0), (394, 896), (262, 882), (130, 896), (60, 926, 0)], "#D8F4FF") + [i for x in (120, 190, 262, 334, 404) for i in rect(x - 4, 832 + abs(x - 262) * .09, 8, 40, "#9CDCF8")]
    return a + rect(50, 850, 430, 110, "#C9DCF8") + rect(50, 900, 430, 60, "#7C9CE0") + bridge + [i for x, y in ((150, 940), (300, 930), (360, 944)) for i in line([(x, y), (x + 50, y)], "#FFFFFF", 5, .7)]

def dunes():
    a = sky("#6EC2E8>#FFEFC0") + fill(oval(150, 610, 36), "#FFFBE0") + fill("50,760 160,710 260,760 370,700 480,740! L480,960! L50,960!", "#F5CF7E") + fill("160,710 200,740 190,800 240,840 300,800 260,760", "#E0A84E") + fill("50,850 180,800 320,852 480,790! L480,960! L50,960!", "#F0BC5A") + fill("320,852 360,836 380,880 470,900! L480,790! 400,812", "#D99A3C", .7)
    def camel(x, y, s):
        c, d = "#B9773C", "#8E5424"
        b = fill([(x - 44 * s, y - 56 * s), (x - 30 * s, y - 84 * s), (x - 14 * s, y - 62 * s), (x + 2 * s, y - 88 * s), (x + 20 * s, y - 60 * s), (x + 30 * s, y - 44 * s), (x + 14 * s, y - 32 * s), (x - 36 * s, y - 34 * s)], c) + [i for dx in (-34, -24, 8, 18) for i in rect(x + dx * s, y - 38 * s, 6 * s, 38 * s, d if dx in (-24, 18) else c)]
        neck = line([(x + 24 * s, y - 50 * s), (x + 44 * s, y - 50 * s), (x + 48 * s, y - 84 * s)], c, 11 * s) + fill(oval(x + 57 * s, y - 88 * s, 14 * s, 8 * s), c)
        return b + neck + fill([(x - 22 * s, y - 60 * s, 3), (x + 8 * s, y - 60 * s, 3), (x + 12 * s, y - 34 * s, 5), (x - 26 * s, y - 34 * s, 5)], "#D9402F") + rect(x - 22 * s, y - 50 * s, 32 * s, 5 * s, "#FFD76A")
    return a + camel(404, 800, .62) + camel(318, 844, .82) + camel(224, 842, .84) + camel(130, 850, .88) + camel(420, 734, .26)

VIEW = {"HONG_KONG": hong_kong, "LONG_WALL": long_wall, "TERRACES": terraces, "BAMBOO": bamboo_rain, "ICE_CITY": ice_city, "DUNES": dunes}
VIEW = {name: (lambda art=art: inside(oval(WX, WY, MOON), art())) for name, art in VIEW.items()}

# ---------------------------------------------------------------------------------------------------- under the ceiling, around 883,400
def cord(x, y0, y1): return line([(x, y0), (x, y1)], "#8E3A34", 5)

def kite():
    way = [(560, 560), (640, 470), (740, 500), (800, 590), (890, 600), (940, 500), (1020, 440), (1120, 470), (1180, 440)]
    a = cord(640, 376, 470) + cord(890, 376, 590) + cord(1120, 376, 450)
    dots = [(x + (x2 - x) * t, y + (y2 - y) * t) for (x, y), (x2, y2) in zip(way, way[1:]) for t in (0, .33, .66)]
    for k, (x, y) in enumerate(dots): a += prop(oval(x, y, 31 + k * .5), (LACQ, GILT)[k % 2], line(oval(x, y, 17), (GILT, LACQ)[k % 2].base, 6), light=(-3, -4), width=5)
    tail = [i for d in (-30, 0, 30) for i in move(prop([(560, 566, 3), (520, 590), (476, 580, 2), (512, 560)], GILT, light=None, width=4), turn=d, about="560,566")]
    x, y = 1204, 436
    horns = line(f"{x - 6},{y - 40} L{x - 22},{y - 92}! L{x - 2},{y - 104} / {x + 30},{y - 38} L{x + 44},{y - 88}! L{x + 66},{y - 90}", GILT.dark, 15) + line(f"{x - 6},{y - 40} L{x - 22},{y - 92}! L{x - 2},{y - 104} / {x + 30},{y - 38} L{x + 44},{y - 88}! L{x + 66},{y - 90}", GILT.base, 7)
    mane = [i for t in range(100, 270, 28) for i in move(prop([(x - 10, y - 12, 3), (x + 8, y - 60), (x + 2, y - 82, 2), (x - 16, y - 54)], JADE_, light=None, width=4), turn=-t + 100, about=f"{x},{y}")]
    head = prop([(x - 44, y - 22), (x - 10, y - 50), (x + 36, y - 44), (x + 62, y - 14), (x + 96, y - 8), (x + 98, y + 20), (x + 56, y + 26), (x + 10, y + 40), (x - 36, y + 26)], LACQ, fill(oval(x + 16, y - 18, 15), "#FFFFFF") + fill(oval(x + 20, y - 16, 7), INK), fill(oval(x + 84, y, 4), INK), line([(x + 96, y + 14), (x + 50, y + 12), (x + 30, y + 22)], LACQ.dark, 6), light=(-6, -7), width=6)
    return a + tail + mane + horns + head + line([(x + 92, y + 6), (x + 116, y + 24), (x + 108, y + 50)], GILT.base, 5)

def umbrellas():
    art = []
    for k, (x, y, r, c) in enumerate(((560, 470, 78, LACQ), (680, 540, 66, JADE_), (786, 460, 74, GILT), (896, 550, 72, INDIGO), (1006, 466, 76, TANGERINE), (1116, 540, 68, JADE_), (1216, 464, 70, LACQ))):
        ribs = [i for t in range(0, 360, 30) for i in line([(x, y), (x + r * math.cos(math.radians(t)), y + r * .42 * math.sin(math.radians(t)))], c.dark, 3.5)]
        art += cord(x, 376, y - 8) + prop(poly([(x + r * math.cos(math.radians(t)), y + r * .42 * math.sin(math.radians(t))) for t in range(0, 360, 30)], 5), c, ribs, line(oval(x, y, r * .55, r * .23), c.light, 5), [i for t in (40, 130, 220, 310) for i in fill(oval(x + r * .74 * math.cos(math.radians(t)), y + r * .31 * math.sin(math.radians(t)), 7, 4), "#FFF3DA")], light=None) + line([(x, y), (x, y + 66)], CANE.dark, 8) + line([(x, y), (x, y + 66)], CANE.base, 4) + fill(oval(x, y, 7, 5), CANE.dark)
    return art

def birdcage():
    x, y = 884, 600
    bars = [i for k in range(-4, 5) for i in line([(x + k * 9, y - 142), (x + k * 24, y - 92), (x + k * 27, y + 40)], CANE.dark, 6) + line([(x + k * 9, y - 142), (x + k * 24, y - 92), (x + k * 27, y + 40)], CANE.base, 3)]
    bun = prop([(x - 52, y + 10), (x - 44, y - 30), (x, y - 52), (x + 44, y - 30), (x + 52, y + 10), (x, y + 18)], PAPERY, brush([(x, y - 46), (x - 8, y - 30), (x - 26, y - 22)], PAPERY.dark, 6), brush([(x, y - 46), (x + 10, y - 30), (x + 26, y - 24)], PAPERY.dark, 6), light=(-7, -7)) + fill(oval(x - 14, y - 8, 5, 6), INK) + fill(oval(x + 14, y - 8, 5, 6), INK) + line([(x - 6, y + 2), (x, y + 5), (x + 6, y + 2)], INK, 4)
    return cord(x, 376, y - 178) + prop(oval(x, y - 164, 15), GILT, light=(-2, -3)) + fill([(x - 110, y + 40), (x - 96, y - 92), (x, y - 146), (x + 96, y - 92), (x + 110, y + 40)], "#FFF3DA", .25) + line([(x - 84, y + 14), (x + 84, y + 14)], DARKWOOD.base, 9) + bun + bars + prop(box(x - 122, y + 36, 244, 34, 9), LACQ, [i for k in range(7) for i in fill(oval(x - 96 + k * 32, y + 53, 6), GILT)], light=(-4, -7)) + prop(oval(x, y - 148, 44, 12), LACQ, light=None)

def chimes():
    a = cord(884, 376, 410) + line("884,404 L690,452 / 884,404 L1078,452", "#8E3A34", 5)
    for k in range(12):
        t = 2 * math.pi * k / 12 + .2
        x, y = 884 + 196 * math.cos(t), 456 + 24 * math.sin(t)
        long = 50 + (k * 37) % 70
        spoon = prop(box(x - 6, y + long, 12, 46, 5), PORC, light=None, width=4) + prop([(x - 20, y + long + 42, 8), (x + 20, y + long + 42, 8), (x + 16, y + long + 82), (x, y + long + 90), (x - 16, y + long + 82)], PORC, fill(oval(x, y + long + 64, 7), INDIGO), light=(-3, -4), width=4)
        a += line([(x, y), (x, y + long)], "#B08A52", 3.5) + spoon
    return a + line(oval(884, 456, 200, 26), CANE.dark, 17) + line(oval(884, 456, 200, 26), CANE.base, 9)

def carps():
    art = []
    for x, y, s in ((560, 480, .9), (714, 560, .8), (870, 470, 1), (1030, 560, .85), (1180, 476, .95)):
        q = lambda *p: [(x + a * s, y + b * s, *r) for a, b, *r in p]
        tail = prop(q((60, -6, 3), (112, -50, 8), (100, 0, 4), (114, 46, 8), (60, 14, 3)), GILT, light=None)
        scales = [i for r in range(3) for c in range(3) for i in line(q((-6 + c * 24, -30 + r * 22), (8 + c * 24, -20 + r * 22), (-4 + c * 24, -10 + r * 22)), TANGERINE.dark, 4)]
        art += cord(x, 376, y - 50 * s) + fill(oval(x, y, 130 * s, 90 * s), GLOW, .7) + tail + prop(q((-82, 4), (-58, -42), (0, -54), (54, -30), (76, 4), (50, 38), (-4, 54), (-60, 42)), TANGERINE, fill(oval(x - 6 * s, y + 8 * s, 42 * s, 30 * s), "#FFD98A", .65), scales, light=(-6, -7), width=5) + fill(oval(x - 52 * s, y - 10 * s, 11 * s), "#FFFFFF") + fill(oval(x - 55 * s, y - 10 * s, 5 * s), INK) + line(q((-82, 10), (-72, 14)), TANGERINE.dark, 5) + prop(q((-10, 44, 3), (18, 40, 3), (14, 72, 6)), GILT, light=None, width=4)
    return art

def banner():
    cloth = prop([(520, 420, 4), (1250, 420, 4), (1246, 600, 4), (1200, 580), (1100, 600), (1000, 582), (884, 604), (770, 582), (670, 600), (570, 580), (524, 600, 4)], LACQ, *[brush([(x, 430), (x + 8, 510), (x - 6, 590)], LACQ.shade, 13, both=True) for x in (600, 1160)], line([(536, 438), (1234, 438)], GILT.base, 6), light=(-5, -5), width=6)
    # 汤, soup: three drops, a stroke with three folds and a hook, two that fall to the left.
    ink, at = "#FFF3DA", lambda *points: [(828 + x * 1.28, 445 + y * 1.28, *r) for x, y, *r in points]
    drops = brush(at((26, 24), (16, 16), (8, 4)), ink, 19) + brush(at((18, 52), (10, 45), (0, 36)), ink, 19) + brush(at((4, 94), (16, 80), (28, 58)), ink, 20)
    folds = line(at((42, 12, 1), (74, 8, 2), (45, 41, 2), (91, 36, 2), (85, 76), (77, 92, 2), (67, 84, 1)), ink, 12)
    sign = drops + folds + brush(at((63, 42), (52, 62), (35, 75)), ink, 15) + brush(at((77, 42), (64, 74), (40, 96)), ink, 15)
    return prop(box(496, 404, 776, 21, 10), DARKWOOD, light=(-2, -6)) + cloth + sign + [i for x in (500, 1268) for i in prop(oval(x, 414, 17), GILT, light=(-3, -3)) + cord(x, 376, 400)] + [i for x in (540, 1230) for i in line([(x, 600), (x, 650)], GILT.dark, 13) + line([(x, 600), (x, 648)], GILT.base, 7)]

# ---------------------------------------------------------------------------------------------------- on the frame of the round window, which carries at 938
S = 938
def bonsai():
    pot = prop([(166, 890, 7), (360, 890, 7), (340, S, 12), (186, S, 12)], INDIGO, line([(178, 904), (348, 904)], INDIGO.light, 5), light=(-7, -6), width=6)
    trunk = line([(270, 892), (246, 850), (286, 816), (262, 776), (232, 760)], DARKWOOD.dark, 26) + line([(270, 892), (246, 850), (286, 816), (262, 776), (232, 760)], DARKWOOD.light, 14)
    pad = lambda x, y, w: prop([(x - w, y + 9), (x - w * .6, y - 15), (x, y - 26), (x + w * .6, y - 15), (x + w, y + 9), (x, y + 17)], LEAFY, brush([(x - w * .5, y - 4), (x, y - 11), (x + w * .3, y - 8)], LEAFY.light, 9, both=True), light=(-5, -6), width=5)
    ladder = line("330,890 L300,790 / 350,884 L320,786", CANE.dark, 7) + [i for k in range(5) for i in line([(326 - k * 6, 872 - k * 19), (346 - k * 6, 866 - k * 19)], CANE.dark, 5)]
    return trunk + pad(196, 760, 60) + pad(300, 800, 54) + pad(254, 722, 66) + ladder + fill(oval(262, 890, 84, 8), "#8E5A3C") + pot

def cricket():
    x = 262
    bars = [i for k in range(-4, 5) for i in line([(x + k * 20, 800), (x + k * 20, 926)], CANE.dark, 7) + line([(x + k * 20, 800), (x + k * 20, 926)], CANE.base, 3.5) if k not in (2, 3)]
    door = prop(poly([(x + 74, 810), (x + 140, 790), (x + 140, 902), (x + 74, 918)], 4), CANE, light=None, width=5) + [i for k in range(3) for i in line([(x + 90 + k * 17, 812 - k * 5), (x + 90 + k * 17, 908 - k * 4)], CANE.dark, 5)]
    green = tones("#8CC152", "#5F9438", "#C3E58F", "#44702A")
    bug = line(f"{x + 20},900 L{x + 44},860! L{x + 62},912 / {x - 14},900 L{x - 30},914 / {x + 2},902 L{x - 8},916", green.dark, 8) + prop([(x - 34, 882), (x, 862), (x + 40, 876), (x + 56, 892), (x + 10, 908), (x - 24, 904)], green, light=(-4, -5)) + prop(oval(x - 42, 872, 25, 22), green, fill(oval(x - 50, 868, 6, 7), INK), line([(x - 60, 880), (x - 52, 884)], INK, 4), light=(-4, -4)) + line([(x - 46, 852), (x - 60, 826), (x - 84, 820)], green.dark, 5) + fill(poly([(x - 38, 896), (x - 20, 888), (x - 20, 908)], 2) + poly([(x - 2, 896), (x - 20, 888), (x - 20, 908)], 2), LACQ.base)
    return prop([(x - 96, 804, 4), (x - 60, 760), (x + 60, 760), (x + 96, 804, 4)], CANE, light=(-4, -5)) + line(oval(x, 744, 17), CANE.dark, 7) + bug + bars + door + prop(box(x - 100, 922, 200, 17, 7), CANE, light=(-2, -4)) + prop(box(x - 98, 798, 196, 13, 5), CANE, light=None)

def waving_cat():
    x, gold = 250, GILT
    paw = line([(x + 62, 870), (x + 104, 830), (x + 100, 772)], gold.dark, 44) + line([(x + 62, 870), (x + 104, 830), (x + 100, 772)], gold.base, 32) + fill(oval(x + 100, 770, 9, 10), "#F79A8E")
    body = prop([(x - 84, S, 10), (x - 92, 880), (x - 60, 826), (x + 60, 826), (x + 92, 880), (x + 84, S, 10)], gold, fill(oval(x, 900, 44, 40), gold.light), light=(-10, -8), width=6)
    head = prop([(x - 78, 800), (x - 82, 716, 8), (x - 44, 734), (x + 44, 734), (x + 82, 716, 8), (x + 78, 800), (x + 46, 840), (x - 46, 840)], gold, fill(poly([(x - 70, 736), (x - 50, 744), (x - 66, 760)], 3), LACQ), fill(poly([(x + 70, 736), (x + 50, 744), (x + 66, 760)], 3), LACQ), light=(-9, -8), width=6)
    face = line([(x - 46, 786), (x - 32, 776), (x - 18, 786)], INK, 7) + line([(x + 18, 786), (x + 32, 776), (x + 46, 786)], INK, 7) + fill(oval(x, 800, 8, 6), LACQ) + line([(x - 16, 810), (x - 8, 817), (x, 810), (x + 8, 817), (x + 16, 810)], INK, 5) + line(f"{x - 50},800 L{x - 84},794 / {x - 50},810 L{x - 82},814 / {x + 50},800 L{x + 84},794 / {x + 50},810 L{x + 82},814", INK, 4)
    return paw + body + head + face + line([(x - 52, 846), (x, 858), (x + 52, 846)], LACQ.base, 13) + prop(oval(x, 864, 13), gold, light=None, width=5) + prop(oval(x - 6, 904, 27, 33), gold, line([(x - 6, 888), (x - 6, 920)], gold.dark, 6), light=(-3, -4), width=5)

def jars():
    def jar(x, w, h, crooked=0):
        fish = fill([(x - 17, S - h * .42), (x - 2, S - h * .52), (x + 13, S - h * .42), (x + 26, S - h * .5, 2), (x + 24, S - h * .32, 2), (x + 13, S - h * .38), (x - 2, S - h * .3)], INDIGO)
        lid = prop([(x - w * .5, S - h, 4), (x - w * .38, S - h - 20), (x + w * .38, S - h - 20), (x + w * .5, S - h, 4)], PORC, light=(-3, -4), width=5) + prop(oval(x, S - h - 26, 10), INDIGO, light=None, width=4)
        return prop([(x - w * .44, S - h, 5), (x + w * .44, S - h, 5), (x + w * .7, S - h * .62), (x + w * .5, S, 8), (x - w * .5, S, 8), (x - w * .7, S - h * .62)], PORC, fish, line([(x - w * .6, S - h * .82), (x, S - h * .78), (x + w * .6, S - h * .82)], INDIGO.base, 5), gleam([(x - w * .5, S - h * .62), (x - w * .42, S - h * .76)], 7, .9), light=(-6, -6), width=5) + move(lid, 5 if crooked else 0, turn=crooked)
    return jar(180, 60, 118) + jar(348, 58, 104, 15) + jar(264, 66, 144)

def teapots():
    clay = tones("#C97C4E", "#A45832", "#F3B684", "#6E3218")
    def pot(x, r):
        return line([(x + r * .7, S - r * 1.2), (x + r * 1.5, S - r * 1.1), (x + r * 1.3, S - r * .5), (x + r * .8, S - r * .4)], clay.dark, max(5, r * .3)) + prop([(x - r * .8, S - r * .5, 1), (x - r * 1.5, S - r * 1.3, 2), (x - r * 1.28, S - r * 1.38, 2), (x - r * .6, S - r * 1)], clay, light=None, width=4) + prop([(x - r, S - r * .7), (x - r * .7, S - r * 1.4), (x + r * .7, S - r * 1.4), (x + r, S - r * .7), (x + r * .6, S, 4), (x - r * .6, S, 4)], clay, gleam([(x - r * .62, S - r * .66), (x - r * .6, S - r * .92), (x - r * .4, S - r * 1.14)], max(4, r * .17), .75), light=(-r * .14, -r * .12), width=5) + prop(oval(x, S - r * 1.46, r * .5, r * .16), clay, light=None, width=4) + fill(oval(x, S - r * 1.7, r * .14), clay.dark)
    return pot(160, 58) + pot(264, 38) + pot(332, 26) + pot(380, 17) + pot(414, 11)

def ink():
    """A letter that hangs over the ledge, and a brush in its stand."""
    sheet = prop([(96, 922, 3), (246, 922, 3), (252, 1000, 3), (92, 1000, 3)], PAPERY, brush([(132, 950), (164, 944), (206, 952)], INK, 12), brush([(170, 934), (168, 962), (142, 988)], INK, 12), brush([(172, 962), (190, 982), (212, 986)], INK, 11), light=None, width=5) + prop(box(84, 992, 176, 17, 8), LACQ, light=(-2, -4), width=5)
    pen = line([(212, 752), (184, 860)], DARKWOOD.dark, 24) + line([(212, 752), (184, 860)], LACQ.base, 13) + prop([(170, 850, 4), (196, 856, 4), (188, 896), (170, 926, 2), (162, 892)], PAPERY, fill([(160, 886, 0), (196, 890, 0), (170, 930, 2)], INK), light=None, width=5)
    dish = lambda x, w, h: prop([(x - w, S - h, 5), (x + w, S - h, 5), (x + w * .66, S, 10), (x - w * .66, S, 10)], PORC, line([(x - w * .8, S - h * .5), (x + w * .8, S - h * .5)], INDIGO.base, 6), light=(-5, -5), width=6) + fill(oval(x, S - h + 1, w * .84, 8), INK)
    return sheet + dish(316, 48, 56) + dish(404, 33, 40) + pen

# ---------------------------------------------------------------------------------------------------- right wall, about 1066,726
X, Y = 1066, 700
def drawers():
    art = fill(box(X - 132, Y - 136, 290, 300, 10), "#7A3A20", .14) + prop(box(X - 146, Y - 150, 292, 300, 10), DARKWOOD, light=(-9, -9), width=7)
    for r in range(5):
        for c in range(6):
            x, y, out = X - 134 + c * 45, Y - 138 + r * 56, (r, c) in ((1, 4), (3, 1), (3, 4))
            art += prop(box(x, y, 40, 48, 4), tones("#A05A48", "#7E4236", "#C98674", "#582C26"), light=(-3, -4), width=4)
            if out: art += fill(box(x, y, 40, 22, 3), "#2E1414") + [i for k, d in enumerate((8, 20, 31)) for i in fill(oval(x + d, y + 9, 7), (LEAFY, TANGERINE, GILT)[k])] + prop(box(x - 4, y + 20, 48, 37, 4), tones("#B56A54", "#8E4C3C", "#DA9880", "#5E302A"), light=(-3, -4), width=4) + line(oval(x + 20, y + 40, 7), GILT.base, 4.5)
            else: art += line(oval(x + 20, y + 27, 7), GILT.base, 4.5)
    return art

def fan():
    pts = [(X + 200 * math.cos(math.radians(t)), Y + 110 + 250 * math.sin(math.radians(t))) for t in range(-168, -11, 12)]
    inner = [(X + 70 * math.cos(math.radians(t)), Y + 110 + 88 * math.sin(math.radians(t))) for t in range(-12, -169, -12)]
    leaf_ = poly(pts + inner, 4)
    scene = fill([(X - 210, Y + 40, 0), (X - 140, Y - 40), (X - 90, Y + 10), (X - 20, Y - 70), (X + 50, Y + 4), (X + 110, Y - 50), (X + 210, Y + 40, 0), (X, Y + 130, 0)], "#7FA8A0") + fill([(X - 200, Y + 50, 0), (X - 60, Y + 4), (X + 60, Y + 16), (X + 210, Y + 40, 0), (X, Y + 140, 0)], "#C9DDD2") + fill(oval(X + 100, Y - 84, 23), "#E9533C") + brush([(X - 160, Y - 10), (X - 60, Y - 20), (X + 30, Y - 8)], "#FFFFFF", 15, both=True, alpha=.85)
    ribs = [i for p, t in zip(pts, range(-168, -11, 12)) for i in line([(X, Y + 116), (X + 70 * math.cos(math.radians(t)), Y + 110 + 88 * math.sin(math.radians(t)))], DARKWOOD.dark, 11)]
    folds = [i for p, t in zip(pts, range(-168, -11, 12)) for i in line([p, (X + 70 * math.cos(math.radians(t)), Y + 110 + 88 * math.sin(math.radians(t)))], PAPERY.dark, 3.5, .6)]
    return ribs + prop(leaf_, PAPERY, scene, folds, light=None, width=7) + prop(oval(X, Y + 118, 17), GILT, light=(-3, -3)) + line([(X, Y + 130), (X - 8, Y + 170), (X + 4, Y + 200)], LACQ.base, 9)

def dumpling():
    scroll = fill(box(X - 84, Y - 150, 190, 330, 4), "#7A3A20", .13) + prop(box(X - 94, Y - 156, 188, 330, 3), JADE_, light=None, width=5) + prop(box(X - 74, Y - 116, 148, 250, 2), PAPERY, light=None, width=4)
    art = line([(X - 48, Y + 30), (X - 40, Y - 14), (X - 8, Y - 40), (X + 30, Y - 30), (X + 50, Y + 10), (X + 44, Y + 34), (X, Y + 44), (X - 48, Y + 30)], INK, 9) + brush([(X - 30, Y - 18), (X - 12, Y - 4), (X - 8, Y + 20)], INK, 9) + brush([(X - 4, Y - 34), (X + 8, Y - 10), (X + 10, Y + 14)], INK, 9) + brush([(X + 22, Y - 28), (X + 28, Y - 6), (X + 28, Y + 12)], INK, 8) + brush([(X - 50, Y - 74), (X - 30, Y - 84), (X - 40, Y - 60)], INK, 9, alpha=.6) + brush([(X + 6, Y - 84), (X + 20, Y - 66), (X + 8, Y - 56)], INK, 8, alpha=.5)
    rods = [i for y in (Y - 166, Y + 164) for i in prop(box(X - 114, y, 228, 19, 9), DARKWOOD, light=(-2, -5)) + prop(oval(X - 114, y + 9, 12), GILT, light=None) + prop(oval(X + 114, y + 9, 12), GILT, light=None)]
    return line([(X - 60, Y - 166), (X, Y - 214), (X + 60, Y - 166)], "#8E3A34", 6) + scroll + art + fill(box(X + 34, Y + 92, 27, 27, 4), "#D9402F") + line(f"{X + 41},{Y + 100} L{X + 54},{Y + 100} / {X + 47},{Y + 100} L{X + 47},{Y + 112}", "#FFF3DA", 4) + rods

def gong():
    frame = prop(box(X - 148, Y - 150, 296, 32, 12), LACQ, light=(-4, -7), width=6) + prop(box(X - 132, Y - 122, 26, 280, 8), LACQ, light=(-5, 0), width=6) + prop(box(X + 106, Y - 122, 26, 280, 8), LACQ, light=(-5, 0), width=6) + prop(box(X - 148, Y + 140, 296, 26, 10), LACQ, light=(-4, -6), width=6) + [i for x in (X - 148, X + 148) for i in prop(oval(x, Y - 134, 17), GILT, light=(-3, -3))]
    return frame + line(f"{X - 50},{Y - 120} L{X - 42},{Y - 78} / {X + 50},{Y - 120} L{X + 42},{Y - 78}", "#FFF3DA", 7) + line(oval(X, Y + 10, 108), GILT.dark, 5, .35) + prop(oval(X, Y + 10, 98), GILT, line(oval(X, Y + 10, 70), GILT.dark, 6, .7), fill(oval(X, Y + 10, 34), GILT.light), gleam([(X - 74, Y - 8), (X - 58, Y - 44), (X - 30, Y - 64)], 12, .8), light=(-8, -9), width=7)

def water_clock():
    art = prop(box(X + 104, Y - 170, 20, 340, 8), CANE, *[line([(X + 104, y), (X + 124, y)], CANE.dark, 6) for y in (Y - 100, Y - 10, Y + 90)], light=(-4, 0))
    for k, (dy, t) in enumerate(((-122, -9), (-38, 9), (46, -9), (130, 6))):
        x, y = X + 14, Y + dy
        tube = prop(box(x - 100, y - 23, 200, 46, 15), CANE, line([(x - 20, y - 23), (x - 20, y + 23)], CANE.dark, 6), line([(x + 46, y - 23), (x + 46, y + 23)], CANE.dark, 6), gleam([(x - 74, y - 8), (x - 36, y - 10)], 7, .6), light=(-4, -9), width=6) + fill(oval(x - 100, y, 9, 18), "#8CD0E4")
        art += move(tube, turn=t) + prop(oval(X + 114, y + 1.7 * t, 11), DARKWOOD, light=None, width=4)
        if k < 3: art += brush([(x - 106, y + 28 - t), (x - 110, y + 54), (x - 98, y + 74)], "#8CD0E4", 11)
    return art

def woks():
    iron, art = tones("#5C6884", "#434C66", "#94A2BE", "#2C334A"), []
    for x, y, r in ((X - 62, Y - 76, 84), (X + 84, Y - 88, 62), (X + 64, Y + 48, 50), (X - 44, Y + 98, 36), (X + 30, Y + 142, 16)):
        art += fill(oval(x + 8, y + 10, r), "#7A3A20", .13) + prop(box(x - r * .13, y - r * 1.5, r * .26, r * .66, r * .1), OAK, light=None, width=5) + fill(oval(x, y - r * 1.38, r * .05 + 1.5), INK) + prop(oval(x, y, r), iron, fill(oval(x, y + r * .04, r * .78), iron.shade), gleam([(x - r * .5, y - r * .1), (x - r * .36, y - r * .42)], max(3, r * .11), .5), light=(-r * .09, -r * .1), width=6)
    return art

WALL = {"KITE": kite, "UMBRELLAS": umbrellas, "BIRDCAGE": birdcage, "CHIMES": chimes, "CARP": carps, "BANNER": banner,
        "BONSAI": bonsai, "CRICKET": cricket, "WAVING_CAT": waving_cat, "JARS": jars, "TEAPOTS": teapots, "INK": ink,
        "DRAWERS": drawers, "FAN": fan, "DUMPLING": dumpling, "GONG": gong, "WATER_CLOCK": water_clock, "WOKS": woks}
