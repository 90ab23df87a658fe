"""Decorations of the restaurant in the USA: outside the window, on the sill, on the walls and under the ceiling."""
import random
from decor import *
from usa import PANE

WHITE_, DUSK, CHROMY = tones("#FFFDF5", "#DCD6E2", "#FFFFFF", "#A9A0B8"), tones("#3B4A7C", "#2A3560", "#7C8ABE", "#1D2546"), tones("#D5DEE8", "#9FB0C4", "#FFFFFF", "#6E8098")
PINKY, AQUA, ORANGEY = tones("#FF8FB4", "#E0628E", "#FFC9DA", "#A83E66"), tones("#58C9CE", "#359FA8", "#B4ECEC", "#226E78"), tones("#F59A3C", "#D4701F", "#FFCF8E", "#9C4F14")

# ---------------------------------------------------------------------------------------------------- outside the window: 60 to 470, 466 to 990
def sky(colours): return rect(56, 460, 420, 540, colours)
def stars(n, y=620): return [i for _ in range(n) for i in fill(oval(random.randint(70, 450), random.randint(480, y), random.choice((2.5, 3.5))), "#FFF3CF")]

def new_york():
    random.seed(2)
    a = sky("#26305E>#7A5C9E") + stars(22)
    a += [i for x, y, w in ((60, 720, 70), (150, 690, 56), (230, 740, 60), (310, 676, 64), (390, 730, 80)) for i in rect(x, y, w, 290, "#4A4684")]
    for x, y, w, c in ((50, 790, 84, "#2C2B5C"), (140, 740, 74, "#34336A"), (220, 810, 90, "#2A2956"), (316, 760, 72, "#34336A"), (392, 830, 84, "#2C2B5C")):
        a += rect(x, y, w, 260, c)
        a += [i for r in range(5) for k in range(int(w // 22)) if random.random() < .66 for i in fill(box(x + 9 + k * 22, y + 16 + r * 34, 11, 18, 2), random.choice(("#FFD76A", "#FFE9A0", "#F5B44A")))]
    a += rect(174, 650, 8, 92, "#34336A") + rect(170, 706, 16, 40, "#34336A")
    for x, y in ((246, 810), (412, 830)): a += line([(x, y), (x + 4, y - 30)], "#1D1C40", 5) + line([(x + 36, y), (x + 32, y - 30)], "#1D1C40", 5) + rect(x + 1, y - 66, 34, 40, "#5C4A5E") + flat([(x - 3, y - 64), (x + 18, y - 86), (x + 39, y - 64)], "#443648")
    cook = fill(box(238, 880, 56, 62, 4), "#FFE9A0") + fill([(252, 942, 0), (252, 918), (266, 908), (280, 918), (280, 942, 0)], "#4B2417") + fill(oval(266, 902, 10), "#4B2417") + fill([(256, 894), (254, 880), (266, 874), (278, 880), (276, 894)], "#FFFDF5")
    return a + cook

def bridge():
    red = "#D9502F"
    a = sky("#F2B48A>#FBE6D0") + fill(oval(360, 620, 40), "#FFF6E0")
    for x in (150, 366): a += rect(x - 14, 560, 10, 300, red) + rect(x + 14, 560, 10, 300, red) + [i for y in (572, 628, 690, 756) for i in rect(x - 14, y, 38, 11, red)] + rect(x + 20, 560, 4, 300, "#A8381F")
    a += line([(40, 600), (155, 566), (258, 742), (371, 566), (490, 620)], red, 9) + [i for x in range(176, 352, 22) for i in line([(x, 566 + 176 * (1 - ((x - 263) / 108) ** 2)), (x, 790)], red, 3)] + rect(50, 786, 430, 18, red) + rect(50, 800, 430, 6, "#A8381F")
    for y, c, k in ((800, "#FFFFFF", 0), (850, "#F7E9DE", 40), (905, "#FFFFFF", 16)): a += fill([(40, y + 40)] + [(40 + j * 56 + k, y + (18 if j % 2 else -12)) for j in range(9)] + [(500, y + 60), (500, 1010, 0), (40, 1010, 0)], c)
    return a + fill("240,548!1 264,524 290,540!1 316,524 340,548!1 314,534 290,554!1 266,534", "#5C4A5E")

def neon_city():
    random.seed(3)
    a = sky("#1F1C4A>#5B2E78") + stars(16, 560) + fill("50,880 200,862 340,874 470,858! L470,1010! L50,1010!", "#C98A62") + flat([(230, 880), (270, 880), (420, 1010), (120, 1010)], "#3A3560") + flat([(248, 896), (252, 896), (268, 1000), (244, 1000)], "#FFD76A")
    def glow(p, c, w=9): return line(p, c, w + 12, .25) + line(p, c, w) + line(p, "#FFFFFF", 2.6, .8)
    def post(x, y): return rect(x - 4, y, 8, 900 - y, "#2A2556")
    boot = shape("92,640! 130,640! 132,706 168,718 172,744! 92,744!")
    shrimp = shape([(244, 668), (282, 640), (318, 664), (312, 704), (274, 712), (264, 690)], False)
    return a + post(130, 740) + post(280, 712) + post(394, 700) + fill(box(76, 620, 114, 142, 12), "#17153A") + glow(boot, "#FF8A3C") + fill(box(224, 612, 112, 122, 12), "#17153A") + glow(shrimp, "#FF6FA5") + glow("236,668 226,652 / 318,704 330,718", "#FF6FA5", 6) + \
        fill(box(350, 566, 104, 136, 12), "#17153A") + glow(poly(ring(402, 630, 42, 5, 19), 3), "#FFD04A") + [i for x, y, w, c in ((78, 800, 62, "#35C6D9"), (180, 786, 52, "#FFD04A"), (320, 792, 60, "#7CF0A0"), (400, 806, 52, "#FF6FA5")) for i in fill(box(x, y, w, 54, 7), "#17153A") + glow([(x + 10, y + 18), (x + w - 10, y + 18)], c, 6) + glow([(x + 10, y + 36), (x + w * .6, y + 36)], c, 6)]

def corn_fields():
    a = sky("#6FBCE6>#F4F0D0") + fill([(110, 560), (140, 532), (186, 540), (214, 566), (160, 576)], "#FFFFFF") + fill([(300, 620), (338, 596), (384, 606), (410, 628), (350, 636)], "#FFFFFF") + rect(50, 760, 430, 250, "#F5C64E")
    a += [i for k in range(-9, 10) for i in flat([(264 + k * 16, 762), (270 + k * 16, 762), (270 + k * 82, 1010), (240 + k * 82, 1010)], "#E0A22E", .8)] + fill("50,768 160,758 300,764 470,756! L470,774! L50,774!", "#8CB85A")
    barn = rect(320, 700, 96, 78, "#D9442F") + flat([(308, 706), (326, 668), (368, 642), (410, 668), (428, 706)], "#8E3A34") + rect(350, 728, 36, 50, "#FFF6E3") + line("350,728 L386,778 / 386,728 L350,778", "#D9442F", 5) + rect(434, 690, 26, 88, "#C9D3DE") + fill([(434, 692, 0), (447, 672), (460, 692, 0)], "#9FB0C4")
    return a + barn + flat([(140, 770), (152, 770), (190, 1010), (90, 1010)], "#B9A58A") + fill(box(139, 792, 16, 9, 3), "#3B7CC4") + fill(oval(143, 802, 2.4), INK) + fill(oval(152, 802, 2.4), INK)

def pier():
    a = sky("#5B4A8E>#FFB27A") + fill(oval(130, 800, 54), "#FFE9B8") + rect(50, 800, 430, 110, "#6A5A98>#C97A8E") + fill("50,900 200,890 340,904 470,892! L470,1010! L50,1010!", "#F3CB92")
    cx, cy, r = 320, 690, 108
    a += line(oval(cx, cy, r), "#3A2E5E", 9) + line(oval(cx, cy, r * .82), "#3A2E5E", 4) + [i for t in range(0, 360, 45) for i in line([(cx, cy), (cx + r * math.cos(math.radians(t)), cy + r * math.sin(math.radians(t)))], "#3A2E5E", 4)] + line(f"{cx},{cy} L{cx - 54},812 / {cx},{cy} L{cx + 54},812", "#3A2E5E", 9)
    for k, t in enumerate(range(0, 360, 45)):
        x, y = cx + r * math.cos(math.radians(t)), cy + r * math.sin(math.radians(t))
        a += fill(oval(x, y + 12, 27), GLOW, .9) + fill(box(x - 13, y, 26, 21, 7), ("#E9533C", "#58C9CE", "#FFD04A", "#FF8FB4")[k % 4]) + fill(oval(x, y + 8, 5), "#FFF6D8")
    return a + rect(190, 806, 290, 14, "#6E4A58") + [i for x in range(204, 480, 44) for i in rect(x, 818, 10, 76, "#5A3C4C")] + rect(206, 770, 44, 38, "#E9533C") + flat([(200, 772), (228, 748), (256, 772)], "#FFF6E3") + [i for x, y, w in ((80, 846, 60), (100, 866, 70), (90, 884, 40)) for i in line([(x, y), (x + w, y)], "#FFE9B8", 5, .8)]

def rocket():
    a = sky("#6EC2E4>#FCE9C4") + fill([(180, 800), (140, 770), (170, 730), (230, 750), (290, 720), (350, 752), (380, 790), (330, 806)], "#FFFFFF") + rect(50, 800, 430, 90, "#4FB4C4>#3A96A8") + fill("50,880 180,866 330,884 470,870! L470,1010! L50,1010!", "#9CC46A")
    hull = shape([(258, 508, 3), (288, 556), (302, 640), (298, 730), (286, 798, 0), (230, 798, 0), (218, 730), (214, 640), (228, 556)])
    pot = line("298,640 340,650 340,716 298,728", "#E9533C", 11) + flat([(222, 700), (176, 660), (170, 634), (186, 628), (198, 650), (222, 664)], "#E4E6EE") + flat([(220, 716), (184, 804), (230, 796)], "#E9533C") + flat([(296, 716), (332, 804), (286, 796)], "#C23A2A")
    body = pot + [Ink(hull, "#FFFDF5"), Ink(hull, inside=rect(274, 500, 40, 310, "#D3D8E6") + rect(200, 500, 120, 62, "#E9533C") + rect(200, 744, 120, 16, "#E9533C"))] + fill(oval(256, 616, 21), "#3B7CC4") + fill(oval(256, 616, 14), "#9CD8F0") + fill(oval(256, 682, 13), "#3B7CC4") + fill(oval(256, 682, 8), "#9CD8F0")
    puff = [i for x, y, r in ((196, 806, 27), (228, 820, 30), (266, 824, 32), (304, 818, 28), (334, 804, 24), (160, 606, 15), (142, 580, 20), (116, 548, 26)) for i in fill(oval(x, y, r, r * .8), "#FFFFFF")]
    def palm(x, y, s, t):
        crown = [i for a_, l in ((-160, 74), (-125, 66), (-70, 62), (-35, 72), (-5, 78), (-185, 74)) for i in brush([(x + t, y - 150 * s), (x + t + l * .5 * s * math.cos(math.radians(a_)), y - 150 * s + l * .5 * s * math.sin(math.radians(a_)) - 8 * s), (x + t + l * s * math.cos(math.radians(a_)), y - 150 * s + l * s * math.sin(math.radians(a_)) + 24 * s)], "#3E8A54", 19 * s)]
        return line([(x, y), (x + t * .4, y - 80 * s), (x + t, y - 150 * s)], "#8E623E", 13 * s) + crown
    return a + rect(334, 590, 10, 210, "#8C7AA4") + [i for y in range(610, 800, 34) for i in rect(300, y, 40, 5, "#8C7AA4")] + body + puff + palm(110, 930, 1.05, 20) + palm(408, 950, 1.1, -18) + palm(150, 960, .7, -10)

VIEW = {"NEW_YORK": new_york, "BRIDGE": bridge, "NEON": neon_city, "CORN_FIELDS": corn_fields, "PIER": pier, "ROCKET": rocket}
VIEW = {name: (lambda art=art: inside(PANE, art())) for name, art in VIEW.items()}

# ---------------------------------------------------------------------------------------------------- under the ceiling, around 883,400
def train():
    track = [i for x in range(506, 1280, 34) for i in prop(box(x, 528, 12, 22, 3), OAK, light=None, width=4)] + prop(box(496, 520, 790, 11, 4, 0), CHROMY, light=None, width=4) + [i for x in (530, 884, 1240) for i in hung(x, 372, 528, 5, "#8CA1B3")]
    wheel = lambda x, r=17: prop(oval(x, 520 - r, r), DUSK, fill(oval(x, 520 - r, r * .4), "#F3B73E"), light=(-2, -3), width=5)
    engine = prop(box(1094, 446, 130, 52, 18), RED, gleam("1112,462 1150,460", 7), light=(-5, -7)) + prop(box(1074, 404, 62, 96, 9), RED, prop(box(1088, 420, 34, 32, 6), tones("#FFE9A0"), light=None, width=4), light=(-5, -6)) + prop(box(1066, 394, 78, 15, 7), DUSK, light=None) + prop([(1176, 448, 3), (1170, 406, 6), (1208, 406, 6), (1202, 448, 3)], DUSK, light=None) + prop([(1222, 498, 3), (1252, 514, 4), (1220, 514, 3)], BRASS, light=None)
    smoke = [i for x, y, r in ((1180, 392, 14), (1156, 376, 18), (1122, 366, 14)) for i in fill(oval(x, y, r), "#FFFFFF", .9)]
    wagon = lambda x, c: prop([(x - 62, 448, 5), (x + 62, 448, 5), (x + 54, 500, 7), (x - 54, 500, 7)], c, light=(-5, -5)) + line([(x + 62, 494), (x + 84, 494)], DUSK.dark, 7)
    coal = [i for dx in (-34, -8, 20, 40) for i in prop(oval(994 + dx, 444, 17, 15), (CREAM, LEMONY)[dx % 4 == 0], light=(-2, -3), width=4)]
    mustard = prop(box(690, 384, 58, 86, 12), LEMONY, prop(box(694, 412, 50, 32, 3), CREAM, line("704,428 734,428", RED.base, 6), light=None, width=3), light=(-5, -5)) + prop(box(696, 368, 46, 21, 5), RED, light=None)
    return track + smoke + engine + coal + wagon(994, AQUA) + wagon(856, ORANGEY) + [i for dx in (-36, 0, 36) for i in prop(box(856 + dx - 15, 420, 30, 36, 5), BREADY, light=(-3, -3), width=4)] + mustard + wagon(718, PINKY) + sum((wheel(x) for x in (684, 752, 822, 890, 960, 1028)), []) + wheel(1110, 20) + wheel(1170, 20) + wheel(1212, 14)

def neon_shake():
    def tube(p, c, w=10): return line(p, c, w + 16, .22) + line(p, c, w) + line(p, "#FFFFFF", 3, .85)
    glass = "820,452! L836,606! 884,616 932,606! L948,452!"
    a = hung(800, 372, 410, 5, "#8CA1B3") + hung(968, 372, 410, 5, "#8CA1B3") + prop(box(748, 404, 272, 268, 40), DUSK, light=(-7, -8), width=7)
    a += fill("832,510! 884,522 938,510! L930,602! 884,612 838,602!", "#FF6FA5", .6) + tube(glass, "#58E0E8") + tube("836,622! 932,622! / 884,622 L884,640 / 846,644 922,644", "#58E0E8", 8) + tube("806,452 832,428 856,436 884,410 912,434 940,428 964,452", "#FF9CC4") + tube("906,420 L930,380! L958,374", "#FFD04A", 8) + tube(oval(884, 398, 11), "#FF5A4A", 7)
    return a

def pennants():
    rope = [(480, 398), (680, 450), (884, 464), (1090, 450), (1300, 396)]
    a = line(rope, "#C9A06A", 7) + [i for x, y in (rope[0], rope[-1]) for i in prop(oval(x, y, 11), CHROMY, light=None, width=5)]
    def flag(x, y, c, art): return prop([(x - 56, y, 3), (x + 56, y, 3), (x, y + 150, 5)], c, flat([(x - 60, y), (x + 60, y), (x + 60, y + 17), (x - 60, y + 17)], CREAM.base), light=(-6, -3), width=6) + art(x, y + 62)
    carrot = lambda x, y: prop([(x - 15, y - 17), (x + 15, y - 17), (x + 3, y + 32, 2), (x - 3, y + 32, 2)], ORANGEY, light=None, width=4) + line([(x - 8, y - 20), (x - 12, y - 34)], LEAFY.base, 6) + line([(x + 6, y - 20), (x + 10, y - 34)], LEAFY.base, 6)
    ladle = lambda x, y: line([(x + 14, y - 32), (x - 2, y + 12)], "#FFFDF5", 8) + fill([(x - 24, y + 8, 2), (x + 16, y + 8, 2), (x + 6, y + 30), (x - 14, y + 30)], "#FFFDF5")
    snail = lambda x, y: fill([(x - 30, y + 18, 3), (x - 10, y + 4), (x + 20, y + 6), (x + 28, y - 12), (x + 34, y + 16), (x + 18, y + 22)], "#FFFDF5") + prop(oval(x - 2, y - 2, 19), LEMONY, line([(x - 2, y - 2), (x + 6, y - 6), (x + 4, y + 6), (x - 10, y + 4), (x - 8, y - 12)], LEMONY.dark, 4), light=None, width=4) + line([(x - 46, y - 4), (x - 30, y - 4)], "#FFFDF5", 5) + line([(x - 48, y + 10), (x - 38, y + 10)], "#FFFDF5", 5)
    return a + flag(562, 418, COBALT, carrot) + flag(706, 452, RED, snail) + flag(852, 462, AQUA, ladle) + flag(1000, 460, ORANGEY, snail) + flag(1146, 438, COBALT, ladle)

def surfboard():
    board = [(520, 520, 4), (640, 462), (884, 446), (1110, 460), (1262, 512, 8), (1250, 540), (1110, 578)]
    bite = [(1010, 592, 4), (1000, 570), (976, 574, 3), (962, 552), (934, 562, 3), (914, 550), (896, 574, 3), (874, 574), (866, 598, 4)]
    return line("650,372 L650,470 / 1120,372 L1120,466", "#E6D2A8", 11) + prop([*board, *bite, (640, 580)], LEMONY, brush([(560, 520), (884, 506), (1230, 524)], RED.base, 21, both=True), gleam("610,488 740,472 860,468", 9), light=(-6, -10), width=7) + line("650,466 L650,576 / 1120,462 L1120,576", "#E6D2A8", 11)

def fan():
    dark = tones("#8A5A3C", "#643E28", "#B98460", "#442818")
    blade = lambda p: prop(p, dark, light=(-4, -6), width=6)
    a = prop(box(870, 372, 28, 92, 6), BRASS, light=(-4, 0)) + prop([(852, 372, 4), (916, 372, 4), (904, 392, 6), (864, 392, 6)], BRASS, light=None)
    a += blade([(884, 470, 4), (1060, 440), (1230, 430, 20), (1248, 464, 20), (1070, 478), (884, 492, 4)]) + blade([(884, 470, 4), (700, 440), (534, 434, 20), (520, 468, 20), (704, 480), (884, 492, 4)])
    a += blade([(870, 486, 4), (790, 520), (690, 560, 16), (740, 586, 16), (850, 540), (900, 496, 4)]) + blade([(898, 486, 4), (990, 520), (1090, 556, 16), (1046, 584, 16), (930, 540), (872, 496, 4)])
    cake = prop(oval(1140, 438, 58, 17), BREADY, light=(-3, -5), width=5) + fill([(1100, 432), (1140, 424), (1180, 434), (1176, 466, 4), (1162, 440), (1130, 442), (1122, 460, 4), (1112, 438)], "#A9592E") + prop(box(1126, 414, 28, 17, 4), LEMONY, light=None, width=4)
    return a + cake + prop(oval(884, 482, 48, 34), BRASS, light=(-5, -6), width=6) + fill(oval(884, 530, 66, 54), GLOW, .9) + prop(oval(884, 520, 32, 26), tones("#FFF6D8", "#FFE08A", "#FFFFFF", "#C9962E"), light=(-3, -4))

def donut_lamp():
    a = line("884,372 L884,420 / 884,420 L760,492 / 884,420 L1008,492", CHROMY.dark, 7) + fill(oval(884, 560, 260, 150), GLOW, .7)
    icing = shape(curly(884, 534, 176, 66, 9)) + shape(oval(884, 532, 62, 21))
    return a + prop(shape(oval(884, 548, 184, 80)) + shape(oval(884, 540, 58, 22)), BREADY, light=(-6, -10), width=7) + prop(icing, PINKY, gleam("748,512 782,494 820,486", 10), light=(-4, -7), width=5) + [i for x, y, t, c in ((772, 548, 20, AQUA), (806, 578, -30, LEMONY), (860, 592, 12, CREAM), (930, 586, -20, AQUA), (976, 560, 40, LEMONY), (1014, 530, -10, CREAM), (960, 496, 20, AQUA), (900, 490, -24, LEMONY)) for i in move(line([(x - 8, y), (x + 8, y)], c.base, 8), turn=t)] + fill(oval(884, 540, 46, 15), "#FFF6D8")

def curly(x, y, rx, ry, n): return [(x + (rx - (9 if k % 2 else 0)) * math.cos(math.pi * k / n), y + (ry - (8 if k % 2 else 0)) * math.sin(math.pi * k / n)) for k in range(2 * n)]

# ---------------------------------------------------------------------------------------------------- on the sill, which is at 996
S = 996
def cactus():
    green = tones("#5E9E6A", "#3F7A50", "#A2D0A0", "#2A5A3A")
    pad = lambda p: prop(p, green, light=(-8, -8), width=6)
    arms = line("262,860 L168,860! L168,800", green.dark, 52) + line("262,860 L168,860! L168,800", green.base, 40) + line("262,836 L356,836! L356,772", green.dark, 52) + line("262,836 L356,836! L356,772", green.base, 40)
    body = pad([(214, 920, 6), (206, 820), (220, 740), (262, 712), (304, 740), (318, 820), (310, 920, 6)])
    spikes = [i for x, y in ((236, 760), (288, 780), (250, 820), (290, 850), (234, 880), (168, 830), (356, 800)) for i in line([(x - 5, y - 5), (x, y)], "#FFFDF5", 5) + line([(x + 6, y - 5), (x, y)], "#FFFDF5", 5)]
    hat = prop([(214, 730, 4), (262, 630, 5), (310, 730, 4)], RED, *[line([(200, y), (330, y - 20)], LEMONY.base, 9) for y in (712, 680)], light=(-5, -3)) + prop(oval(262, 628, 13), LEMONY, light=None)
    face = fill(oval(246, 800, 6, 8), INK) + fill(oval(282, 800, 6, 8), INK) + line("252,820 264,828 276,820", INK, 5)
    return arms + body + spikes + face + hat + prop([(196, 908, 6), (328, 908, 6), (310, S, 10), (214, S, 10)], RED, light=(-8, -4), width=6) + prop(box(186, 892, 152, 27, 9), RED, light=(-4, -6), width=6)

def nodders():
    art = []
    for k, (x, t) in enumerate(((120, -9), (214, 5), (308, -5), (402, 10))):
        spring = line([(x - 14 * (-1) ** j, 956 - j * 9) for j in range(7)], CHROMY.dark, 6)
        top = sum((prop([(x, 842, 0), (x + d - 9, 812), (x + d * 1.6, 778, 3), (x + d + 9, 812)], LEAFY, light=None, width=4) for d in (-15, 0, 15)), [])
        head = top + prop([(x - 32, 850, 14), (x + 32, 850, 14), (x + 24, 890), (x + 6, 928, 4), (x - 6, 928, 4), (x - 24, 890)], ORANGEY, line([(x - 28, 874), (x - 14, 876)], ORANGEY.dark, 4), line([(x + 10, 902), (x + 22, 900)], ORANGEY.dark, 4), light=(-6, -5)) + fill(oval(x - 10, 870, 5, 6), INK) + fill(oval(x + 12, 870, 5, 6), INK) + (line([(x - 8, 886), (x + 1, 893), (x + 10, 886)], INK, 4) if k != 2 else fill(oval(x + 1, 890, 6, 7), INK))
        art += spring + move(head, turn=t, about=f"{x},940") + prop([(x - 30, S, 6), (x - 22, 960, 6), (x + 22, 960, 6), (x + 30, S, 6)], COBALT, light=(-4, -4))
    return art

def curtains():
    """Tied back, so that the city stays in sight."""
    checks = [i for y in range(496, 960, 52) for i in rect(40, y, 450, 22, RED.base, .55)] + [i for x in range(46, 480, 46) for i in rect(x, 470, 20, 500, RED.base, .5)]
    def half(x, s):
        q = lambda *p: [(x + s * a, b, *r) for a, b, *r in p]
        edge = q((0, 486, 3), (128, 486, 3), (116, 590), (66, 690), (42, 742), (56, 800), (88, 958, 8), (-6, 958, 8), (2, 740))
        folds = [brush(q((d, 500), (d * .82, 620), (22 + d * .08, 730)), "#8E3A34", 8, both=True, alpha=.25) for d in (40, 84)] + [brush(q((d, 950), (d * .8, 850), (24, 760)), "#8E3A34", 8, alpha=.25) for d in (24, 58)]
        return prop(edge, CREAM, checks, *folds, light=None, width=6) + prop(q((-4, 734, 5), (50, 724, 5), (52, 750, 5), (-4, 764, 5)), COBALT, light=None)
    xs = [66 + 392 * k / 7 for k in range(8)]
    hem = [(66, 482, 2), (458, 482, 2)] + [p for k in range(7, 0, -1) for p in ((xs[k], 540, 3), ((xs[k] + xs[k - 1]) / 2, 562))] + [(66, 540, 3)]
    valance = prop(hem, CREAM, checks, [i for x in xs[1:-1] for i in brush([(x, 492), (x, 540)], "#8E3A34", 8, both=True, alpha=.25)], light=None, width=6)
    return half(66, 1) + half(458, -1) + valance + prop(box(48, 470, 428, 21, 10), OAK, light=(-2, -5)) + prop(oval(46, 480, 17), BRASS, light=(-3, -4)) + prop(oval(478, 480, 17), BRASS, light=(-3, -4))

def goldfish():
    water = tones("#A8E0EE", "#74BFD6", "#E9FAFD", "#3F8CA6")
    bowl = [(180, 800, 6), (344, 800, 6), (392, 860), (392, 930), (336, S, 14), (188, S, 14), (132, 930), (132, 860)]
    diner = rect(206, 912, 94, 56, "#E9533C") + rect(206, 912, 94, 10, "#FFFDF5") + rect(216, 930, 22, 20, "#FFE9A0") + rect(246, 930, 22, 20, "#FFE9A0") + rect(276, 930, 16, 38, "#5B3A34") + fill(box(222, 890, 62, 20, 6), "#3B4A7C")
    fish = prop([(306, 880), (330, 856), (362, 862), (376, 884), (360, 906), (328, 908)], ORANGEY, fill(oval(360, 878, 4.5), INK), light=(-4, -4)) + prop([(310, 882, 2), (284, 862, 5), (286, 902, 5)], ORANGEY, light=None)
    return prop(bowl, water, fill("120,960 260,948 400,960! L400,1010! L120,1010!", "#F3CB92"), diner, fish, [i for x, y, r in ((370, 846, 6), (362, 826, 4)) for i in line(oval(x, y, r), "#FFFFFF", 3)], light=None, width=7) + gleam("154,884 160,858 182,834", 12, .85) + prop(oval(262, 802, 86, 13), tones("#D8F4FA", "#A8E0EE"), light=None)

def postcards():
    rack = line("262,640 L262,970", CHROMY.dark, 15) + line("262,640 L262,970", CHROMY.base, 7) + prop(oval(262, 632, 17), RED, light=(-3, -4)) + prop([(196, S, 8), (214, 966, 10), (310, 966, 10), (328, S, 8)], CHROMY, light=(-4, -5))
    def card(x, y, c, t):
        a = prop(box(x - 50, y - 34, 100, 68, 5), CREAM, rect(x - 42, y - 26, 84, 32, c) + rect(x - 24, y - 8, 48, 26, "#E9533C") + rect(x - 24, y - 8, 48, 6, "#FFFDF5") + rect(x - 16, y + 3, 10, 9, "#FFE9A0") + rect(x, y + 3, 10, 9, "#FFE9A0") + rect(x - 42, y + 18, 84, 8, "#8CB85A"), light=None)
        return move(a, turn=t)
    rows = [(y, k) for k, y in enumerate((706, 796, 886))]
    return rack + sum((card(196, y, ("#6FBCE6", "#F59A3C", "#3B4A7C")[k], -5) + card(332, y - 8, ("#FF8FB4", "#6FBCE6", "#F59A3C")[k], 4) + line([(140, y + 36), (384, y + 28)], CHROMY.dark, 7) for y, k in rows), [])

def telescope():
    legs = line(f"250,840 L180,{S} / 262,840 L264,{S} / 274,840 L344,{S}", OAK.dark, 20) + line(f"250,840 L180,{S} / 262,840 L264,{S} / 274,840 L344,{S}", OAK.base, 10)
    tube = prop(box(150, 776, 120, 52, 9), BRASS, gleam("166,792 240,790", 8), light=(-4, -8), width=6) + prop(box(262, 766, 130, 72, 9), BRASS, gleam("280,784 360,782", 9), light=(-4, -9), width=6) + prop(box(384, 756, 30, 92, 9), OAK, light=(-3, -6), width=6) + prop(box(120, 786, 36, 32, 7), OAK, light=(-3, -4), width=6)
    return legs + prop([(236, 828, 4), (290, 828, 4), (280, 862, 6), (246, 862, 6)], IRON, light=(-3, -3)) + move(tube, turn=4)

# ---------------------------------------------------------------------------------------------------- right wall, about 1066,726
X, Y = 1066, 726
def employee():
    art = []
    for r in range(3):
        for c in range(4):
            x, y = X - 132 + c * 88, Y - 120 + r * 96
            toaster = prop(box(x - 22, y - 10, 44, 32, 10), CHROMY, light=(-4, -4), width=4) + fill(oval(x - 8, y + 4, 2.5, 3.5), INK) + fill(oval(x + 7, y + 4, 2.5, 3.5), INK) + line([(x - 5, y + 13), (x, y + 15), (x + 5, y + 13)], INK, 3) + rect(x - 13, y - 13, 26, 6, "#D9944A")
            art += fill(box(x - 30, y - 32, 76, 82, 6), "#2E4A7D", .13) + prop(box(x - 36, y - 40, 72, 80, 6), (BRASS, OAK, RED, COBALT)[(r + c) % 4], prop(box(x - 27, y - 30, 54, 60, 3), tones(("#CDEBF2", "#FFE9C0", "#F6D2DC")[(r * 2 + c) % 3]), light=None, width=3), light=(-3, -4)) + toaster
    return art

def moose():
    wool = tones("#A8704A", "#7E4F32", "#D09C74", "#573420")
    knit = [i for y in range(Y - 60, Y + 130, 22) for x in range(X - 60, X + 70, 24) for i in line([(x, y), (x + 8, y + 9), (x + 16, y)], wool.shade, 4)]
    horn = lambda s: prop([(X + s * 34, Y - 70, 6), (X + s * 70, Y - 84), (X + s * 92, Y - 150, 14), (X + s * 112, Y - 110), (X + s * 136, Y - 150, 14), (X + s * 148, Y - 96), (X + s * 160, Y - 100, 12), (X + s * 146, Y - 50), (X + s * 90, Y - 40), (X + s * 40, Y - 44, 6)], CREAM, [i for k in range(5) for i in line([(X + s * (60 + k * 18), Y - 56 - k * 5), (X + s * (66 + k * 18), Y - 64 - k * 5)], CREAM.dark, 4)], light=(-5, -6), width=6)
    needles = line([(X + 96, Y - 70), (X + 156, Y - 186)], CHROMY.dark, 9) + line([(X + 134, Y - 64), (X + 100, Y - 192)], CHROMY.dark, 9) + prop(oval(X + 157, Y - 190, 11), RED, light=None) + prop(oval(X + 99, Y - 196, 11), RED, light=None)
    head = prop([(X - 44, Y - 90), (X + 44, Y - 90), (X + 60, Y - 30), (X + 56, Y + 40), (X + 78, Y + 96), (X + 40, Y + 142), (X - 40, Y + 142), (X - 78, Y + 96), (X - 56, Y + 40), (X - 60, Y - 30)], wool, knit, light=(-10, -9), width=7)
    eyes = [i for dx in (-28, 28) for i in prop(oval(X + dx, Y - 30, 15), DUSK, fill(oval(X + dx - 4, Y - 33, 2.5) + oval(X + dx + 5, Y - 28, 2.5), "#FFFDF5"), light=None, width=4)]
    plaque = prop([(X - 100, Y - 60, 20), (X, Y - 100), (X + 100, Y - 60, 20), (X + 84, Y + 110), (X, Y + 172, 10), (X - 84, Y + 110)], OAK, light=(-8, -9), width=7)
    return plaque + needles + horn(-1) + horn(1) + head + eyes + fill(oval(X - 30, Y + 98, 10, 13), wool.dark) + fill(oval(X + 30, Y + 98, 10, 13), wool.dark)

def guitar():
    burst = tones("#F0A23A", "#C96A24", "#FFD98A", "#8A3E16")
    body = prop([(X - 14, Y + 10), (X + 56, Y + 6), (X + 70, Y + 54), (X + 66, Y + 80), (X + 96, Y + 120), (X + 62, Y + 176), (X - 10, Y + 188), (X - 84, Y + 168), (X - 108, Y + 116), (X - 74, Y + 76), (X - 76, Y + 40)], burst, fill(oval(X - 4, Y + 104, 56, 44), "#FFCB5E", .8), light=(-10, -9), width=7)
    neck = prop(box(X - 13, Y - 176, 26, 270, 5), OAK, [i for k in range(8) for i in line([(X - 13, Y - 136 + k * 24), (X + 13, Y - 136 + k * 24)], CREAM.base, 4)], light=(-4, 0), width=6) + prop([(X - 22, Y - 176, 5), (X - 26, Y - 232, 8), (X + 26, Y - 232, 8), (X + 22, Y - 176, 5)], OAK, light=(-5, -5), width=6) + [i for s in (-1, 1) for k in range(3) for i in fill(oval(X + s * 32, Y - 222 + k * 20, 7, 5), CHROMY.dark)]
    strings = line(f"{X - 6},{Y - 176} L{X - 6},{Y + 150} / {X + 1},{Y - 176} L{X + 1},{Y + 150} / {X + 8},{Y - 176} L{X + 8},{Y + 150}", "#FFFDF5", 2.5)
    fork = line([(X + 40, Y + 150), (X + 56, Y + 96)], CHROMY.dark, 12) + line([(X + 40, Y + 150), (X + 56, Y + 96)], CHROMY.base, 6) + [i for d in (-8, 0, 8) for i in line([(X + 57 + d, Y + 92 + d * .3), (X + 64 + d, Y + 68 + d * .3)], CHROMY.dark, 5)]
    return move(fill(oval(X + 8, Y + 120, 100, 80), "#2E4A7D", .12) + body + prop(oval(X, Y + 92, 28), DUSK, light=None) + neck + prop(box(X - 30, Y + 144, 60, 14, 4), OAK, light=None) + strings + fork, turn=16, about=f"{X},{Y}")

def ketchup():
    art = []
    for r in range(3):
        y = Y - 40 + r * 92
        for c in range(7):
            x = X - 132 + c * 44
            art += prop([(x - 17, y - 70, 7), (x + 17, y - 70, 7), (x + 17, y - 26), (x + 8, y - 16, 3), (x - 8, y - 16, 3), (x - 17, y - 26)], RED, prop(box(x - 16, y - 60, 32, 24, 2), CREAM, light=None, width=3), light=(-4, -4), width=4) + prop(box(x - 10, y - 17, 20, 16, 4), CREAM, light=None, width=4)
        art += fill(box(X - 156, y + 12, 330, 12, 4), "#2E4A7D", .13) + prop(box(X - 164, y, 328, 17, 7), CHROMY, light=(-2, -5))
    return art

def foam_hand():
    foam = tones("#E9483A", "#BE2F2C", "#FF8F7C", "#841F22")
    hand = prop([(X - 60, Y + 156, 12), (X - 74, Y + 70), (X - 108, Y + 36), (X - 112, Y - 4, 16), (X - 74, Y - 2), (X - 54, Y + 4, 4), (X - 52, Y - 80), (X - 50, Y - 164), (X - 20, Y - 196), (X + 10, Y - 164), (X + 10, Y - 80), (X + 12, Y - 16, 4), (X + 42, Y - 34), (X + 66, Y - 16), (X + 94, Y - 10), (X + 104, Y + 26), (X + 96, Y + 100), (X + 72, Y + 156, 12)], foam, brush([(X + 12, Y - 8), (X + 14, Y + 20), (X + 8, Y + 44)], foam.dark, 8), brush([(X + 46, Y - 16), (X + 46, Y + 16), (X + 40, Y + 40)], foam.dark, 8), brush([(X + 76, Y - 4), (X + 74, Y + 24), (X + 66, Y + 46)], foam.dark, 8), light=(-11, -9), width=7)
    return move(fill(oval(X + 10, Y + 60, 100, 110), "#2E4A7D", .1) + hand + line(letters("NO 1", X - 44, Y + 78, 44), "#FFFDF5", 12), turn=7, about=f"{X},{Y}")

def fork_clock():
    dishes = [i for k in range(12) for i in prop(oval(X + 92 * math.sin(k * math.pi / 6), Y - 92 * math.cos(k * math.pi / 6), 16), (BREADY, PINKY, LEAFY, ORANGEY, LEMONY, RED)[k % 6], fill(oval(X + 92 * math.sin(k * math.pi / 6), Y - 92 * math.cos(k * math.pi / 6), 7), CREAM.base), light=(-2, -3), width=4)]
    fork = prop(box(X - 7, Y - 20, 14, 70, 6), CHROMY, light=None) + prop([(X - 17, Y - 66, 3), (X + 17, Y - 66, 3), (X + 14, Y - 34), (X + 5, Y - 16), (X - 5, Y - 16), (X - 14, Y - 34)], CHROMY, light=(-3, -3)) + [i for d in (-13, 0, 13) for i in prop(box(X + d - 3.5, Y - 92, 7, 34, 3), CHROMY, light=None, width=4)]
    return fill(oval(X + 12, Y + 14, 140), "#2E4A7D", .13) + prop(oval(X, Y, 140), CHROMY, light=(-9, -10), width=7) + prop(oval(X, Y, 116), tones("#FFFDF5", "#D8EAF0"), light=(-6, -7)) + dishes + move(fork, turn=48, about=f"{X},{Y}") + prop(oval(X, Y, 12), RED, light=None)

WALL = {"TRAIN": train, "NEON_SHAKE": neon_shake, "PENNANTS": pennants, "SURFBOARD": surfboard, "FAN": fan, "DONUT_LAMP": donut_lamp,
        "CACTUS": cactus, "NODDERS": nodders, "CURTAINS": curtains, "GOLDFISH": goldfish, "POSTCARDS": postcards, "TELESCOPE": telescope,
        "EMPLOYEE": employee, "MOOSE": moose, "GUITAR": guitar, "KETCHUP": ketchup, "FOAM_HAND": foam_hand, "CLOCK": fork_clock}
