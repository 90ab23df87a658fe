"""The pictures of the popups: a little scene in a rounded frame, with the thing it is about in front."""
from kit import *
from rewards import SACK, hat, knife
from symbols import chop, crescent, tomato_slice

W, H = 520, 280
NIGHT_SKY, DUSK_SKY, DAY_SKY = "#5E43A8>#9B7BE0", "#7A4FA8>#F29A8C", "#57C3D6>#BDEBE6"
WARM_SKY, ROSE_SKY, DEEP_SKY = "#FFB84D>#FFE29A", "#E86A9A>#FFC2DA", "#2E4A7D>#6E7FC2"

HILLS = "-20,216 120,200 260,196 400,200 540,216"

def scene(sky, ground, *things, front=(), horizon=HILLS):
    """A stage of 520 x 250; what is in front may stand out of it below."""
    inside = fill(box(0, 6, W, 240, 40), sky)
    for k in range(14):
        a = math.pi * 2 / 14 * k + .1
        inside += fill(poly([(260, 190), (260 + 420 * math.cos(a), 190 + 420 * math.sin(a)),
                (260 + 420 * math.cos(a + .2), 190 + 420 * math.sin(a + .2))], 0), "#FFFFFF", .09)
    inside += sum(things, []) + fill(horizon + " L540,280! L-20,280!", ground)
    return part(box(7, 10, W - 14, 232, 44), sky[:7], inside, light=None, line=deeper(sky[:7]), width=7) + sum(front, [])

def house(x, ground, w, h, tone, sign=False):
    """A shop in the night: one colour, lit windows."""
    y, dark = ground - h, tone.shade
    a = fill(poly([(x, y), (x + w, y), (x + w, ground + 20), (x, ground + 20)], 5), tone)
    if sign: a += fill(box(x - 5, y - 4, w + 10, 18, 7), dark) + fill(box(x + w * .25, y - 22, w * .5, 20, 7),
            dark) + fill(box(x + w * .35, y - 17, w * .3, 9, 4), "#FFE58A")
    else: a += fill(poly([(x - 8, y + 8), (x + w / 2, y - 26), (x + w + 8, y + 8)], 6), dark) + fill(oval(x + w / 2, y - 7, 6),
            "#FFE58A")
    n, step = 5, w * .84 / 5
    for k in range(n): a += fill(box(x + w * .08 + step * k, y + 34, step, 20, 5, 0), ("#FFFFFF", dark)[k % 2], .7)
    return a + fill(box(x + w * .14, y + 62, w * .36, h - 84, 4, 0), "#FFE58A") + fill(box(x + w * .62, y + 62, w * .24, h - 42, 4, 0), dark) + \
        line([(x + w * .32, y + 62), (x + w * .32, y + h - 24)], tone.base, 3)

def night_stars(*places):
    return [i for x, y, r in places for i in fill(poly(ring(x, y, r, 5, r * .5, -80), 1), "#FFE9B8")]

def pile(x, y, n, r=34):
    """Coins lying on each other; x, y is the middle of the lowest edge."""
    a = []
    for k in range(n):
        top = y - 15 * k - 24
        a += part(box(x - r + (3 if k % 2 else -2), top, 2 * r, 22, 10, 0), GOLD,
                line([(x - r + 14, top + 13), (x + r * .2, top + 14)], GOLD.shade, 4), light=(-4, -6), width=7)
    return a + part(oval(x + (3 if n % 2 == 0 else -2), y - 15 * n - 10, r, 13), GOLD, fill(oval(x, y - 15 * n - 10, r * .6, 7),
            GOLD.light), light=(-3, -4), width=7)

def big_sack():
    """The night's takings, with the restaurant's patch on it."""
    heap = [i for x, y, r in ((-58, -126, 26), (58, -126, 26), (-30, -136, 28), (34, -138, 28), (0, -150, 32))
            for i in coin(x, y, r, 7)]
    body = part("-54,-92 54,-92 90,-48 116,10 114,62 88,86 0,92 -88,86 -114,62 -116,10 -90,-48", SACK, brush("-46,-84 -66,-54 -74,-26", SACK.shade, 10) + brush("-20,-86 -30,-62 -32,-44", SACK.shade, 8),
                brush("48,-84 66,-56 72,-30", SACK.shade, 10), shine("-84,0 -92,34", 11, .45), light=(-16, -11), width=9)
    neck = part(box(-72, -120, 144, 40, 18), SACK, line("-44,-110 -42,-92 / -14,-108 -13,-90 / 16,-108 16,-90 / 44,-110 42,-92",
            SACK.dark, 5), light=(-6, -11), width=9)
    patch = part(box(-39, -30, 78, 76, 16), RED, line(box(-30, -21, 60, 58, 10), "#FFC9B8", 4),
            hat_mark(0, 8, 52, "#FFFFFF", RED.shade), light=(-4, -5), width=6, line=RED.dark)
    return heap + body + neck + patch

def welcome():
    blue, far = tones("#8B6BD6", "#6A4BB8"), tones("#7D5CCB", "#5F42AC")
    town = house(16, 216, 74, 118, far) + house(98, 218, 58, 84, blue, True) + house(360, 218, 70, 96, blue) + house(432, 218, 72,
            126, far, True)
    sky = night_stars((96, 50, 10), (36, 76, 7), (148, 84, 6), (362, 46, 7), (484, 52, 8),
            (372, 98, 6)) + fill(crescent(424, 62, 32, 15, -12, 28), "#FFE58A")
    sack = move(big_sack(), 260, 182, scale=.94, about="0,0", lines=1)
    front = sack + pile(156, 272, 3) + pile(372, 272, 2) + at(coin(34, 34, 34, 8), 332, 234) + sparkle(290, 48, 22) + sparkle(148,
            196, 16) + sparkle(352, 212, 13)
    return scene(NIGHT_SKY, "#6347AE", town, sky, front=[front])

def purse():
    leather = tones("#E0624E", "#B03A3C", "#F7A08C", "#862A34")
    back = part("-96,-30 -70,-74 0,-90 70,-74 96,-30 0,0", leather, light=None) + part(oval(0, -36, 88, 33), PLUM,
            fill(oval(0, -20, 80, 30), PLUM.shade), light=None, width=0)
    rim = line("-96,-34 -66,-66 0,-78 66,-66 96,-34", INK, 26) + line("-96,-34 -66,-66 0,-78 66,-66 96,-34", GOLD.base, 10)
    front = part("-98,-34! -60,-10 0,-2 60,-10 98,-34! 118,26 96,76 0,92 -96,76 -118,26", leather,
            brush("-70,-8 -82,20 -80,44", leather.shade, 9), brush("72,-8 84,20 82,44", leather.shade, 9),
            shine("-92,16 -96,40", 10, .5), light=(-14, -10))
    lips = line("-98,-34 -60,-8 0,0 60,-8 98,-34", INK, 26) + line("-98,-34 -60,-8 0,0 60,-8 98,-34", GOLD.base, 10)
    patch = move(part(box(8, 24, 46, 42, 8), tones("#F3B73E"), line("18,34 18,56 / 30,34 30,56 / 42,34 42,56", "#C98420", 4),
            light=None, width=6), turn=-8)
    return back + rim + front + lips + part(oval(0, -84, 15), GOLD, light=(-3, -4), width=8) + part(oval(0, 8, 16), GOLD,
            light=(-3, -4), width=8) + patch

def moth(x, y):
    """All that lives in an empty purse."""
    wing = tones("#F5E3C8", "#D9BC98", "#FFFFFF", "#A98560")
    a = part([(x, y), (x - 16, y - 34), (x - 40, y - 32), (x - 40, y - 6)], wing, fill(oval(x - 26, y - 20, 7), wing.dark),
            light=(-3, -4), width=7)
    a += part([(x, y), (x + 16, y - 34), (x + 40, y - 30), (x + 38, y - 4)], wing, fill(oval(x + 26, y - 18, 7), wing.dark),
            light=(-3, -4), width=7)
    a += line([(x - 3, y - 20), (x - 9, y - 32)], INK, 5) + line([(x + 3, y - 20), (x + 9, y - 32)], INK, 5)
    return a + part(oval(x, y - 4, 9, 18), tones("#B88A5E"), light=(-2, -3), width=7)

def empty_purse():
    trail = [i for x, y in ((360, 108), (370, 98)) for i in fill(oval(x, y, 4), "#FFFFFF", .9)]
    button = part(oval(124, 246, 17), MINT, fill(sum((oval(x, y, 3) for x in (119, 129) for y in (241, 251)), []), INK),
            light=(-3, -3), width=7)
    return scene(DAY_SKY, "#4FA9A6", front=[shadow(260, 262, 130, 13) + move(purse(), 260, 172) + trail + moth(386, 78) + button])

def lonely_star():
    gaps = []
    for x, y, r in ((92, 96, 38), (438, 92, 38), (366, 52, 26), (166, 50, 26)):
        points = poly(ring(x, y, r, 5, r * .6, -94), r * .25)
        gaps += [Ink([Run([_part], False) for run in points for _part in run.curves[::2]], None, "#FFFFFF", 5, .75)]
    body = star(260, 150, 100, turn=-3, plain=True)
    face = eye(232, 148, 11, 16) + eye(290, 146, 11, 16) + line("246,186 261,177 277,185", INK,
            8) + line("214,124 236,118 / 308,122 286,116", INK, 7)
    face += fill(oval(218, 172, 12, 8), "#E13B7E", .45) + fill(oval(304, 170, 12, 8), "#E13B7E", .45)
    tear = part("318,176 328,196 318,206 308,196", tones("#9FE4F5", "#5FBBDA"), light=(-3, -3), width=0)
    return scene(NIGHT_SKY, "#6347AE", gaps, front=[shadow(260, 226, 92, 9) + body + face + tear])

def twin_stars():
    """Two stars where there was one, under the lid of a serving platter."""
    silver = tones("#DCE6F1", "#B3C3D8", "#FFFFFF", "#8CA1BC")
    dome = "130,226! 134,150 166,92 214,60 260,52 306,60 354,92 386,150 390,226! 260,236"
    lid = move(part("-4,-24 -4,-46 20,-62 44,-46 44,-24", GOLD, light=(-4, -5), width=8), 240, 66) + \
        part(dome, silver, brush("346,112 366,156 368,204", "#93A8C4", 18), fill("164,168 170,130 192,102 206,106 188,136 184,170", "#FFFFFF", .9), light=(-18, -7))
    plate = part("86,222!12 260,210 434,222!12 404,250 330,260 260,262 190,260 116,250", silver, line("110,238 190,246 260,248", "#FFFFFF", 6), light=(-6, -9))
    def twin(x, y, r, turn, wink):
        look = (line([(x - 34, y - 2), (x - 24, y - 10), (x - 12, y - 3)], INK, 8) if wink else eye(x - 22, y - 2, 9, 13)) + eye(x + 20, y - 4, 9, 13)
        return star(x, y, r, turn=turn, plain=True) + look + line([(x - 11, y + 20), (x + 1, y + 28), (x + 13, y + 19)], INK, 7) + fill(oval(x - 33, y + 16, 9, 6), "#E13B7E", .45) + fill(oval(x + 33, y + 13, 9, 6), "#E13B7E", .45)
    return scene(NIGHT_SKY, "#6347AE", night_stars((70, 70, 10), (452, 96, 12), (410, 46, 7)), front=[shadow(260, 258, 176, 11) + move(lid, 50, 4, turn=15, scale=.8) + plate
                + twin(186, 158, 78, -9, False) + twin(318, 162, 78, 8, True) + sparkle(252, 66, 17) + sparkle(84, 140, 13)])

def moonlit_kitchen():
    """Pans against a window by night; somebody stands in front."""
    moon = fill(oval(306, 84, 62), "#FFFFFF", .1) + fill(oval(306, 84, 36), "#FFE9B8")
    rail = line("30,44 L490,44", "#2C2049", 8)
    pans = sum((line([(x, 50), (x, 98)], "#2C2049", 11) + fill(oval(x, 98 + r, r), "#2C2049") + fill(oval(x, 98 + r, r * .78), "#55429A") + fill(oval(x - r * .12, 98 + r * .88, r * .62), "#6A55B4") for x, r in ((66, 34), (146, 26), (378, 26), (456, 36))), [])
    return scene("#3F3064>#7A5FC4", "#4B3A86", moon, rail, pans, front=[shadow(260, 244, 110, 11)])

def unplugged():
    wall = part(box(336, 70, 116, 126, 30), PAPER, light=(-8, -9))
    socket = part(oval(394, 133, 41), tones("#F0D6B0", "#D5B080"), light=(4, 5), width=7) + fill(oval(380, 124, 6, 9),
            INK) + fill(oval(408, 124, 6, 9), INK) + line("382,152 394,145 406,152", INK, 6)
    path = "-20,236 60,244 104,204 84,160 120,132 160,134"
    cable = line(path, INK, 25) + line(path, "#5C6E93", 10)
    pins = line("232,118 262,118 / 232,150 262,150", INK, 23) + line("232,118 261,118 / 232,150 261,150", STEEL.base, 8)
    plug = part("158,112!8 188,96!10 236,94!10 236,174!10 188,172!10 158,156!8", RED, line("196,112 196,156", RED.shade, 7),
            shine("180,114 180,128", 7, .55, dot=False), light=(-6, -9))
    spark = [i for p in ("286,100 302,78", "292,134 314,134", "286,166 302,188") for i in line(p, "#FFFFFF", 9)]
    return scene(DEEP_SKY, "#2C3F73", front=[[Ink(shape(box(9, 14, W - 18, 224, 40)), inside=cable)] + pins + plug + wall + socket
            + spark])

def lucky_knife():
    """Each slice is about to bring more coins."""
    board = part("96,214!18 424,214!18 452,250!14 448,268!10 72,268!10 68,250!14", WOOD, line("112,232 408,232", WOOD.shade, 6), light=(-4, -11))
    slices = sum((tomato_slice(x, y, 44, 9) for x, y in ((330, 184), (276, 192))), [])
    hopping = at(coin(30, 30, 30, 8), 398, 112, turn=14) + at(coin(25, 25, 25, 8), 106, 150, turn=-16) + at(coin(22, 22, 22, 7, mark=False), 374, 58) + at(coin(20, 20, 20, 7, mark=False), 146, 84)
    return scene(WARM_SKY, "#EFA046", front=[shadow(260, 268, 190, 9) + board + slices + at(chop(), 230, 128, 224, lines=1.1) + hopping + sparkle(430, 172, 15) + sparkle(82, 100, 13)])

def empty_reel():
    holes = [oval(x, y, 23) for x, y in ring(260, 132, 55, 5)]
    face = fill(sum(holes, []), "#4A5C94") + sum((line(h, STEEL.shade, 6) for h in holes), []) + part(oval(260, 132, 15), GOLD,
            light=(-3, -3), width=6)
    reel = part(oval(260, 132, 100), STEEL, line(oval(260, 132, 88), STEEL.shade, 5), face,
            shine("186,108 196,82 214,64", 10, .9, dot=False), light=(-10, -10))
    thread = line("390,8 390,96", "#FFFFFF", 3.5, .8)
    legs = line("376,106 364,98 360,108 / 376,114 362,114 358,126 / 404,106 416,98 420,108 / 404,114 418,114 422,126", INK, 5)
    spider = legs + part(oval(390, 112, 17), PLUM, light=(-3, -4), width=7) + fill(oval(384, 109, 5.5),
            "#FFFFFF") + fill(oval(397, 109, 5.5), "#FFFFFF") + fill(oval(385, 111, 2.6), INK) + fill(oval(396, 111, 2.6), INK)
    stand = part(poly("226,210 294,210 314,252 206,252", 9), NIGHT, light=(-5, -6))
    return scene(DEEP_SKY, "#2C3F73", thread, front=[stand + reel + spider])

def moon_in_bed():
    """The moon sleeps as well, about 200 x 230."""
    body = part(crescent(252, 130, 100, 46, -26, 76), tones("#FFDE7A", "#F2AE46", "#FFF1B8", "#C9802A"),
            shine("176,104 172,134 180,164", 10, .6), light=(-9, -9))
    face = line("196,152 206,160 217,155", INK, 8) + fill(oval(204, 178, 13, 9), "#FF8A5C", .5) + line("230,186 238,190 246,186",
            INK, 7)
    cap = part("186,64! 206,34 250,14 308,22 344,62 352,96 330,74 296,62 262,66 236,58!", BLUE,
            *[fill(oval(x, y, 8), BLUE.light) for x, y in ((232, 38), (272, 34), (312, 50))], light=(-6, -7))
    brim = move(part(box(176, 52, 84, 28, 13), PAPER, light=(-4, -7), width=8), turn=-16) + part(oval(350, 108, 17), PAPER,
            light=(-4, -4), width=8)
    return body + face + cap + brim

NAP_W, NAP_H, NAP_COUNTER = 980, 700, 150
def nap_kitchen():
    """The kitchen at night, behind the chef, who sleeps between this and the counter."""
    wall, dark, lit = "#6A4FB3>#A184DE", "#523A92", "#8B6FD0"
    tiles = sum((line([(x, 430), (x, 640)], dark, 4, .35) for x in range(60, 980, 90)), []) + line("0,430 980,430 / 0,500 980,500 / 0,570 980,570", dark, 4, .35)
    view = fill(oval(214, 210, 138), "#2F2A66>#5A4BA8") + night_stars((120, 170, 9), (290, 130, 8), (306, 236, 7), (150, 262, 6)) + move(moon_in_bed(), -46, 84, scale=.72, lines=.85)
    frame_ = line(oval(214, 210, 138), dark, 34) + line(oval(214, 210, 138), lit, 20)
    rail = line("640,72 940,72", dark, 12) + sum((line([(x, 72), (x, y)], dark, 9) + fill(oval(x, y + r - 4, r), dark) for x, y, r in ((690, 140, 38), (786, 118, 30), (884, 146, 44))), [])
    shelf = fill(box(700, 356, 230, 18, 8), dark) + fill(box(724, 284, 50, 72, 10), dark) + fill(box(790, 304, 44, 52, 10), dark) + fill(box(850, 276, 56, 80, 10), dark)
    return part(box(7, 7, NAP_W - 14, NAP_H - 40, 64), "#6A4FB3", fill(box(0, 0, NAP_W, NAP_H, 0, 0), wall), tiles, view, frame_, rail, shelf, light=None, line="#3D2A75", width=9)

def nap_counter():
    """Its upper edge is what his elbows rest on; a candle and a cup keep him company."""
    top, front_ = tones("#B9713F", "#8E5230", "#DDA068", "#6E3B22"), tones("#8A5138", "#6A3A28", "#B0704C", "#4E2A1C")
    y = 7
    body = part(box(7, y + 30, NAP_W - 14, NAP_COUNTER - y - 38, 50), front_, line(f"250,{y + 66} 250,{NAP_COUNTER} / 490,{y + 66} 490,{NAP_COUNTER} / 730,{y + 66} 730,{NAP_COUNTER}", front_.dark, 6, .6), light=(-8, -8))
    plank = part(box(5, y, NAP_W - 10, 62, 22), top, line(f"60,{y + 24} 210,{y + 22} / 380,{y + 34} 560,{y + 32} / 720,{y + 22} 900,{y + 26}", top.shade, 6), light=(-6, -10))
    return body + plank

def nap_candle():
    glow = fill(oval(70, 60, 58), "#FFE58A", .22) + fill(oval(70, 60, 40), "#FFE58A", .3)
    flame = part("70,22 86,52 84,74 70,82 56,74 54,52", HOT, fill("70,46 78,62 70,76 62,62", "#FFF1B8"), light=None, width=7)
    stick = part(box(48, 92, 44, 74, 12), CREAMY, brush("58,96 60,118 58,132", CREAMY.shade, 9), light=(-5, -6))
    dish = part(oval(70, 170, 62, 17), GOLD, light=(-4, -5)) + part(box(116, 156, 30, 22, 10), GOLD, light=None, width=7)
    return glow + dish + stick + line("70,94 70,80", INK, 6) + flame

def hourglass():
    glass = tones("#D9F3F7", "#A6D8E3", "#FFFFFF", "#6FB0C2")
    bulb = "184,54! 336,54! 330,98 276,146!9 330,194 336,236! 184,236! 190,194 244,146!9 190,98"
    upper = fill(poly("180,88 340,88 272,150 248,150", 2), GOLD.base) + line("186,88 334,88", GOLD.light, 7)
    lower = fill(poly("176,240 216,204 260,188 304,204 344,240", 12), GOLD.base)
    body = part(bulb, glass, upper, lower, line("260,142 260,190", GOLD.base, 8), shine("206,106 222,124", 9, .9, dot=False)
            + shine("208,186 202,204", 9, .9, dot=False), light=None)
    caps = part(box(164, 30, 192, 34, 14), WOOD, shine("184,43 224,42", 6, .5, dot=False), light=(-3, -9)) + part(box(164, 226, 192,
            34, 14), WOOD, light=(-3, -9))
    return shadow(260, 262, 120, 11) + body + caps + at(coin(30, 30, 30, 7), 222, 200, turn=-12) + at(coin(30, 30, 30, 7), 296, 204,
            turn=12) + at(coin(22, 22, 22, 7, mark=False), 260, 172)

def delivery():
    """Purchase in progress: coins run through the glass, and a parcel waits."""
    parcel = part(box(384, 186, 92, 72, 10), tones("#DDA467", "#B97A43", "#F3CB98", "#8F5A2E"), rect(420, 180, 20, 90, "#F0583F"),
            light=(-5, -8)) + line("430,182 406,162 412,182 430,182 454,160 450,182 430,182", INK, 19) + line("430,182 406,162 412,182 430,182 454,160 450,182 430,182", RED, 7)
    return scene(ROSE_SKY, "#C24E82", front=[hourglass() + parcel])

def returned_parcel():
    """Purchase failed: the parcel has come back, and takes it personally."""
    card = tones("#DDA467", "#B97A43", "#F3CB98", "#8F5A2E")
    bow = "260,84 216,56 190,74 214,96 260,84 300,104 330,96 318,72 260,84"
    body = part("166,98!9 352,92!9 358,238!12 162,242!12", card, rect(244, 80, 34, 50, RED), shine("184,120 184,160", 9, .5),
            light=(-12, -11))
    lid = part("152,86!9 366,78!9 368,118!9 154,124!9", card, rect(244, 70, 34, 60, RED), light=(-4, -9))
    face = eye(222, 166, 11, 16) + eye(300, 164, 11, 16) + line("246,206 261,197 278,204", INK, 8) + line("204,142 226,136 / 316,138 296,132", INK, 7)
    plaster = move(part(box(298, 206, 64, 26, 12), PAPER, fill(box(320, 206, 20, 26, 2, 0), "#F5D19B"), light=(-3, -4), width=7), turn=-24)
    return scene(ROSE_SKY, "#C24E82", front=[shadow(262, 250, 128, 12) + body + lid + line(bow, INK, 25) + line(bow, RED.base, 9) + face + plaster])

def torn_cookbook():
    """What was written down can't be read, or nothing more can be written. The book wears its hat all the same."""
    rip = [(290, 62), (326, 74), (314, 112), (352, 120)]
    back = part(box(152, 176, 224, 78, 16), GREEN, light=(-3, -7))
    pages = part(poly([(164, 60, 5), (300, 36, 2), *[(x + 17, y - 9, 3) for x, y in rip], (368, 150, 3), (368, 238, 7), (164, 238, 7)], 3), PAPER, line("176,229 372,229", PAPER.dark, 4), light=None, width=8)
    face = eye(228, 152, 11, 16) + eye(300, 152, 11, 16) + line("250,190 264,182 279,189", INK, 8) + line("208,131 229,124 / 320,131 300,124", INK, 7)
    cover = part(poly([(152, 28, 16), (302, 28, 3), *rip, (346, 152, 3), (376, 160, 3), (376, 218, 16), (152, 218, 16)], 3), GREEN, line("178,8 178,230", GREEN.shade, 7),
                 hat_mark(236, 80, 74, "#FFF6E3", GREEN.shade), face, shine("165,50 165,84", 7, .5, dot=False), light=(-9, -9))
    leaf_ = part(poly([(-2, 6, 3), (-14, 38), (22, 50), (10, 88), (48, 96), (44, 116, 3), (60, 116), (60, 6)], 3), PAPER, light=None, width=8)
    corner = leaf_ + part(poly([(14, 0, 3), (2, 34), (38, 46), (26, 84), (64, 92), (60, 118), (84, 124, 3), (84, 0, 16)], 3), GREEN, shine("68,18 69,34", 7, .5, dot=False), light=(-7, -7))
    scrap = lambda x, y, turn: move(part(poly([(-26, -16), (4, -23), (28, -14), (21, 4), (26, 19), (-4, 14), (-24, 21), (-19, 2)], 3), PAPER, line("-12,-5 13,-8 / -10,7 9,5", "#D9A86C", 5),
                                         light=(-3, -4), width=7), x, y, turn=turn, about="0,0")
    return scene(DEEP_SKY, "#2C3F73", front=[shadow(262, 264, 132, 11) + move(back + pages + cover, turn=-5, about="260,250") + move(corner, 384, 32, turn=20, about="0,0") + scrap(92, 112, -20) + scrap(440, 216, 16)])

# ---------------------------------------------------------------------------------------------------- chefery
def chefery(gold=False):
    """The chef's craft as an emblem: hat and knives on a chopping board."""
    wood = tones("#FFD45C", "#EFA02C", "#FFEFA8", "#C97A1A") if gold else WOOD
    board = part("100,34 168,42!24 184,104 168,172!28 100,184 32,172!28 16,104 32,42!24", wood,
            line("40,64 36,104 42,146 / 160,64 164,104 158,146", wood.shade, 5), light=(-10, -10))
    blade = at(knife(), 100, 140, 172, turn=22, lines=1)
    return board + blade + move(blade, flip=True, about="100,0") + at(hat(), 100, 66, 120, lines=1)

def crown(x, y, w):
    k = w / 100
    q = [(x + a * k, y + b * k, *r) for a, b, *r in ((-50, -26, 5), (-24, -2, 2), (0, -40, 5), (24, -2, 2), (50, -26, 5),
            (42, 30, 8), (0, 35), (-42, 30, 8))]
    return part([Dot(complex(*p[:2]), p[2] if len(p) > 2 else None, len(p) > 2) for p in q], GOLD, line([(x - 34 * k, y + 18 * k), (x, y + 22 * k), (x + 34 * k, y + 18 * k)], GOLD.shade, 6), light=(-5, -7)) + \
        sum((part(oval(x + a * k, y + b * k, 8 * k + 2), PINK, light=None, width=7) for a, b in ((-50, -30), (0, -44), (50, -30))),
                [])

def chefery_max():
    twigs = []
    for side in (-1, 1):
        for k in range(5):
            t = math.radians(78 - 30 * k)
            x, y = 260 + side * 124 * math.cos(t), 148 + 98 * math.sin(t)
            twigs += leaf(x, y, 48, -90 + side * (54 - 22 * k), GREEN, 7, False) if side > 0 else leaf(x, y, 48,
                    -90 - (54 - 22 * k), GREEN, 7, False)
    emblem = at(chefery(True), 260, 172, 186, lines=1)
    return scene(WARM_SKY, "#EFA046", front=[twigs + emblem + crown(260, 52, 84) + sparkle(132, 54, 22) + sparkle(402, 66, 18)
            + sparkle(420, 206, 14)])

def draw():
    # Empty: the game puts something on them.
    put("Popups/stage_night", scene(NIGHT_SKY, "#6347AE", night_stars((70, 60, 9), (150, 96, 6), (372, 92, 6), (448, 54, 9))), W, H, fitted=False)
    put("Popups/stage_day", scene(DAY_SKY, "#8CCB6B"), W, H, fitted=False)
    for name, art in {"welcome_back": welcome(), "empty_purse": empty_purse(), "lonely_star": lonely_star(), "twin_stars": twin_stars(), "moonlit_kitchen": moonlit_kitchen(), "no_connection": unplugged(), "lucky_knife": lucky_knife(),
                      "no_advert": empty_reel(), "purchase_in_progress": delivery(), "purchase_failed": returned_parcel(), "torn_cookbook": torn_cookbook(), "chefery_max": chefery_max()}.items():
        put("Popups/" + name, art, W, H, fitted=False)
    put("Popups/chefery", chefery(), 200)
    put("Popups/nap_kitchen", nap_kitchen(), NAP_W, NAP_H, fitted=False)
    put("Popups/nap_counter", nap_counter(), NAP_W, NAP_COUNTER, fitted=False)
    put("Popups/nap_candle", nap_candle(), 150, 192, fitted=False)

if __name__ == "__main__": draw()
