"""Decorations of the restaurant in Italy: what stands and lies on the floor."""
from decor import *
from italy import rug

# ---------------------------------------------------------------------------------------------------- left, on 196,2010; up to 420 wide
L, LY = 196, 2010

def flour_sacks():
    cloth = tones("#F3E2C2", "#D8BD90", "#FFFFFF", "#A88A58")
    def sack(x, y, s): return stands([(x - 74 * s, y, 20), (x - 88 * s, y - 70 * s), (x - 62 * s, y - 150 * s), (x - 30 * s, y - 172 * s), (x - 38 * s, y - 200 * s, 6), (x, y - 190 * s), (x + 40 * s, y - 204 * s, 6), (x + 30 * s, y - 172 * s), (x + 66 * s, y - 148 * s), (x + 88 * s, y - 66 * s), (x + 74 * s, y, 20)], cloth,
                                     fill(shape(wheat(x, y - 76 * s, s)), "#C99A52"), brush([(x + 50 * s, y - 130 * s), (x + 66 * s, y - 80 * s), (x + 58 * s, y - 24 * s)], cloth.shade, 13 * s), light=(-12, -9)) + line([(x - 34 * s, y - 174 * s), (x, y - 166 * s), (x + 34 * s, y - 174 * s)], RED.base, 11 * s)
    def wheat(x, y, s): return sum((oval(x + dx * s, y + dy * s, 7 * s, 13 * s, t) for dx, dy, t in ((0, -34, 0), (-13, -20, 35), (13, -20, -35), (-13, 2, 35), (13, 2, -35))), [])
    prints = sum((fill(oval(x, y, 13, 6) + oval(x - 12, y - 9, 4, 3) + oval(x - 3, y - 12, 4, 3) + oval(x + 7, y - 11, 4, 3), "#FFFFFF", .95) for x, y in ((70, 2040), (130, 2056), (206, 2048), (280, 2062), (350, 2044), (398, 2060))), [])
    tail = line([(L + 10, LY - 190), (L + 4, LY - 250), (L + 34, LY - 276)], INK, 34) + line([(L + 10, LY - 190), (L + 4, LY - 250), (L + 34, LY - 276)], "#F3A04E", 18)
    return shadow(L, LY + 4, 214, 18) + tail + sack(L, LY - 30, 1) + sack(L - 106, LY, .9) + sack(L + 112, LY + 2, .88) + prints

def olive_press():
    screw = stands(box(L - 17, LY - 400, 34, 190, 8), OAK, *[line([(L - 22, LY - 390 + k * 22), (L + 22, LY - 400 + k * 22)], OAK.dark, 7) for k in range(9)], light=(-5, 0))
    bar = stands(box(L - 120, LY - 372, 240, 30, 13), OAK, gleam([(L - 100, LY - 360), (L - 40, LY - 362)], 7), light=(-4, -7))
    frame = stands(poly([(L - 118, LY - 300), (L - 88, LY - 300), (L - 88, LY - 90), (L - 118, LY - 90)], 6), OAK, light=(-5, 0)) + stands(poly([(L + 88, LY - 300), (L + 118, LY - 300), (L + 118, LY - 90), (L + 88, LY - 90)], 6), OAK, light=(-5, 0)) + stands(box(L - 132, LY - 322, 264, 38, 10), OAK, light=(-5, -8))
    mats = [i for k in range(4) for i in stands(box(L - 66, LY - 128 - k * 24, 132, 28, 13), (LEAFY, tones("#9BB04A", "#748A34", "#CBDB86", "#54661F"))[k % 2], light=(-5, -6), width=7)]
    plate = stands(box(L - 76, LY - 232, 152, 26, 8), IRON, light=(-4, -6))
    trough = stands([(L - 160, LY - 96, 12), (L + 160, LY - 96, 12), (L + 142, LY, 20), (L - 142, LY, 20)], STONEY, [i for x, y in ((L - 96, LY - 52), (L + 24, LY - 34), (L + 86, LY - 64)) for i in brush([(x, y), (x + 26, y - 5)], STONEY.dark, 8)], light=(-12, -10))
    spout = stands([(L + 150, LY - 74, 5), (L + 196, LY - 66, 5), (L + 196, LY - 48, 5), (L + 150, LY - 48, 5)], IRON, light=(-3, -4)) + stands([(L + 190, LY - 40, 2), (L + 202, LY - 18), (L + 190, LY - 6), (L + 178, LY - 18)], tones("#A8C83A", "#7D9C26", "#DDF08A", "#5B741A"), light=None, width=6)
    return shadow(L, LY + 2, 190, 16) + screw + frame + bar + mats + plate + trough + spout

def ice_cart():
    white = tones("#FFFDF5", "#DCD6E2", "#FFFFFF", "#A9A0B8")
    awning = [i for k in range(6) for i in stands([(L - 168 + k * 56, LY - 392, 3), (L - 112 + k * 56, LY - 392, 3), (L - 106 + k * 58 - 6, LY - 318, 14), (L - 172 + k * 58, LY - 318, 14)], (ROSY, white)[k % 2], light=None, width=7)]
    poles = line(f"{L - 132},{LY - 330} L{L - 132},{LY - 180} / {L + 132},{LY - 330} L{L + 132},{LY - 180}", INK, 20) + line(f"{L - 132},{LY - 330} L{L - 132},{LY - 180} / {L + 132},{LY - 330} L{L + 132},{LY - 180}", BRASS.base, 7)
    body = stands(box(L - 160, LY - 190, 320, 134, 22), white, rect(L - 160, LY - 100, 320, 16, MINT.base), *[i for dx, c in ((-92, ROSY), (0, MINT), (92, LEMONY)) for i in (fill(oval(L + dx, LY - 138, 18), c), fill([(L + dx - 14, LY - 132, 3), (L + dx + 14, LY - 132, 3), (L + dx, LY - 104, 3)], BREADY))], light=(-11, -9))
    lids = [i for dx, c in ((-98, ROSY), (0, MINT), (98, LEMONY)) for i in stands([(L + dx - 40, LY - 188, 5), (L + dx - 30, LY - 216), (L + dx, LY - 226), (L + dx + 30, LY - 216), (L + dx + 40, LY - 188, 5)], c, gleam([(L + dx - 22, LY - 200), (L + dx - 12, LY - 212)], 6), light=(-4, -5), width=7) + stands(oval(L + dx, LY - 230, 9), BRASS, light=None, width=6)]
    wheel = lambda x: stands(oval(x, LY - 44, 46), RED, light=(-5, -6)) + stands(oval(x, LY - 44, 30), white, *[line([(x - 28 * math.cos(t), LY - 44 - 28 * math.sin(t)), (x + 28 * math.cos(t), LY - 44 + 28 * math.sin(t))], RED.base, 6) for t in (0, math.pi / 3, 2 * math.pi / 3)], light=None, width=6) + stands(oval(x, LY - 44, 8), BRASS, light=None, width=5)
    bell = stands([(L + 172, LY - 226, 3), (L + 182, LY - 262), (L + 200, LY - 270), (L + 218, LY - 262), (L + 228, LY - 226, 3)], BRASS, light=(-4, -4), width=7) + line([(L + 160, LY - 176), (L + 200, LY - 210), (L + 200, LY - 226)], INK, 11)
    return shadow(L, LY + 4, 196, 16) + poles + body + lids + awning + wheel(L - 92) + wheel(L + 92) + bell

def jar():
    clay = tones("#D9855A", "#B5623E", "#F3B48E", "#84412A")
    stand = line(f"{L - 92},{LY} L{L - 58},{LY - 126} / {L + 92},{LY} L{L + 58},{LY - 126} / {L - 84},{LY - 120} L{L + 84},{LY - 112}", INK, 22) + line(f"{L - 92},{LY} L{L - 58},{LY - 126} / {L + 92},{LY} L{L + 58},{LY - 126} / {L - 84},{LY - 120} L{L + 84},{LY - 112}", IRON.base, 9)
    ears = line([(L - 26, LY - 388), (L - 96, LY - 376), (L - 74, LY - 286)], INK, 30) + line([(L - 26, LY - 388), (L - 96, LY - 376), (L - 74, LY - 286)], clay.base, 13) + line([(L + 26, LY - 388), (L + 96, LY - 376), (L + 74, LY - 286)], INK, 30) + line([(L + 26, LY - 388), (L + 96, LY - 376), (L + 74, LY - 286)], clay.shade, 13)
    body = stands([(L - 40, LY - 420, 6), (L + 40, LY - 420, 6), (L + 30, LY - 376), (L + 34, LY - 330), (L + 100, LY - 270), (L + 106, LY - 200), (L + 56, LY - 90), (L, LY - 24, 10), (L - 56, LY - 90), (L - 106, LY - 200), (L - 100, LY - 270), (L - 34, LY - 330), (L - 30, LY - 376)], clay,
                  line([(L - 110, LY - 236), (L, LY - 222), (L + 110, LY - 236)], clay.dark, 9), [i for k in range(7) for i in line([(L - 90 + k * 30, LY - 206), (L - 76 + k * 30, LY - 188)], clay.dark, 7)], gleam([(L - 76, LY - 262), (L - 82, LY - 214)], 12, .5), light=(-13, -9))
    shell = lambda x, y, c: stands([(x - 20, y + 8, 3), (x - 22, y - 8), (x, y - 20), (x + 22, y - 8), (x + 20, y + 8, 3), (x, y + 14)], c, *[line([(x, y + 10), (x + d, y - 16)], c.dark, 3) for d in (-14, 0, 14)], light=None, width=6)
    return shadow(L, LY + 2, 122, 13) + move(ears + body, turn=7, about=f"{L},{LY - 60}") + stand + shell(L - 56, LY - 150, CREAM) + shell(L + 40, LY - 300, ROSY) + shell(L + 112, LY - 6, CREAM)

def umbrella_stand():
    loaves = [i for dx, t, h in ((-44, -9, 330), (-10, -2, 372), (30, 6, 346), (58, 14, 300)) for i in move(stands(box(L + dx - 20, LY - h, 40, 260, 20), BREADY, *[brush([(L + dx - 12, LY - h + 40 + k * 42), (L + dx + 14, LY - h + 24 + k * 42)], BREADY.dark, 8) for k in range(4)], light=(-6, -5)), turn=t, about=f"{L + dx},{LY - 60}")]
    brolly = move(stands([(L - 78, LY - 300, 4), (L - 58, LY - 300, 4), (L - 44, LY - 120, 4), (L - 94, LY - 120, 4)], COBALT, light=(-5, 0)) + line([(L - 68, LY - 300), (L - 68, LY - 356), (L - 92, LY - 372), (L - 110, LY - 350)], INK, 22) + line([(L - 68, LY - 300), (L - 68, LY - 356), (L - 92, LY - 372), (L - 110, LY - 350)], OAK.base, 9), turn=-14, about=f"{L - 68},{LY - 100}")
    pot = stands([(L - 84, LY - 176, 6), (L + 84, LY - 176, 6), (L + 72, LY, 16), (L - 72, LY, 16)], BRASS, line([(L - 78, LY - 138), (L, LY - 130), (L + 78, LY - 138)], BRASS.dark, 7), line([(L - 70, LY - 36), (L, LY - 28), (L + 70, LY - 36)], BRASS.dark, 7), gleam([(L - 56, LY - 112), (L - 52, LY - 64)], 12), light=(-12, -5))
    return shadow(L, LY + 2, 104, 13) + brolly + loaves + pot + stands(box(L - 92, LY - 194, 184, 30, 13), BRASS, light=(-3, -7))

# ---------------------------------------------------------------------------------------------------- right, on 1150,1990; up to 280 wide
R, RY = 1150, 1990

def statue():
    m = tones("#F6F1EC", "#D2C8D2", "#FFFFFF", "#A596A8")
    base = stands(box(R - 78, RY - 70, 156, 70, 8), STONEY, line([(R - 50, RY - 36), (R + 50, RY - 36)], STONEY.dark, 8), light=(-9, -8)) + stands(box(R - 92, RY - 92, 184, 30, 8), STONEY, light=(-4, -7))
    body = stands([(R - 60, RY - 92, 5), (R - 72, RY - 170), (R - 58, RY - 232), (R, RY - 248), (R + 58, RY - 232), (R + 72, RY - 170), (R + 60, RY - 92, 5)], m, brush([(R - 20, RY - 220), (R - 30, RY - 160), (R - 26, RY - 100)], m.shade, 11), brush([(R + 22, RY - 216), (R + 30, RY - 160), (R + 24, RY - 100)], m.shade, 11), light=(-11, -9))
    arm = stands([(R + 40, RY - 226, 0), (R + 84, RY - 216), (R + 102, RY - 258), (R + 122, RY - 250), (R + 116, RY - 190), (R + 70, RY - 166, 0)], m, light=(-6, -6)) + line([(R + 112, RY - 236), (R + 118, RY - 348)], INK, 21) + line([(R + 112, RY - 236), (R + 118, RY - 348)], m.base, 9) + stands([(R + 94, RY - 366, 3), (R + 146, RY - 370, 3), (R + 138, RY - 332), (R + 104, RY - 330)], m, light=(-4, -5), width=7)
    head = stands([(R, RY - 342), (R + 46, RY - 330), (R + 52, RY - 284), (R + 34, RY - 242), (R, RY - 232), (R - 34, RY - 242), (R - 52, RY - 284), (R - 46, RY - 330)], m, line([(R - 28, RY - 290), (R - 14, RY - 290)], m.dark, 6) + line([(R + 14, RY - 290), (R + 28, RY - 290)], m.dark, 6), fill(oval(R, RY - 274, 11, 9), m.dark, .6), brush([(R - 2, RY - 258), (R - 22, RY - 254), (R - 36, RY - 264)], m.dark, 9) + brush([(R + 2, RY - 258), (R + 22, RY - 254), (R + 36, RY - 264)], m.dark, 9), light=(-8, -7))
    hat = stands([(R - 44, RY - 328, 4), (R - 68, RY - 372), (R - 44, RY - 408), (R - 12, RY - 402), (R + 20, RY - 424), (R + 58, RY - 402), (R + 62, RY - 366), (R + 44, RY - 328, 4)], m, brush([(R - 14, RY - 390), (R - 10, RY - 360), (R - 16, RY - 336)], m.shade, 9), light=(-8, -8))
    return shadow(R, RY + 2, 112, 13) + body + arm + head + hat + base

def accordion():
    chair = stands(box(R - 82, RY - 300, 16, 300, 6), OAK, light=(-3, 0)) + stands(box(R + 66, RY - 300, 16, 300, 6), OAK, light=(-3, 0)) + [i for y in (RY - 286, RY - 240) for i in stands(box(R - 76, y, 152, 20, 8), OAK, light=(-3, -5), width=7)]
    seat = stands([(R - 102, RY - 156, 10), (R + 102, RY - 156, 10), (R + 110, RY - 124, 10), (R - 110, RY - 124, 10)], tones("#F0CE7A", "#D4A548", "#FFEBB4", "#9C7428"), *[line([(R - 96 + k * 28, RY - 154), (R - 100 + k * 29, RY - 126)], "#B98A38", 5) for k in range(8)], light=(-3, -6))
    legs = stands(box(R - 104, RY - 126, 18, 126, 5), OAK, light=(-3, 0)) + stands(box(R + 86, RY - 126, 18, 126, 5), OAK, light=(-3, 0)) + line(f"{R - 90},{RY - 56} L{R + 90},{RY - 56}", INK, 19) + line(f"{R - 90},{RY - 56} L{R + 90},{RY - 56}", OAK.base, 7)
    box_ = lambda x, t: move(stands(box(x - 26, RY - 262, 52, 112, 12), RED, [i for k in range(4) for i in fill(oval(x + 4, RY - 242 + k * 24, 6), CREAM)], light=(-6, -7)), turn=t, about=f"{x},{RY - 150}")
    folds = [i for k in range(7) for i in stands(poly([(R - 52 + k * 15, RY - 250 + abs(k - 3) * 5), (R - 38 + k * 15, RY - 242 + abs(k - 3) * 5), (R - 40 + k * 15, RY - 156), (R - 54 + k * 15, RY - 160)], 2), (CREAM, RED)[k % 2], light=None, width=5)]
    return shadow(R, RY + 2, 124, 13) + chair + seat + folds + box_(R - 62, -8) + box_(R + 62, 9) + legs

def cheese_tower():
    rind = tones("#E9A93E", "#C98426", "#FFD98A", "#935A16")
    def wheel(x, y, w, h, t): return stands(box(x - w / 2, y - h, w, h, 26), t, [i for k in range(6) for i in fill(oval(x - w / 2 + 28 + k * w / 6, y - h * .4, 5), t.dark, .6)], gleam([(x - w / 2 + 18, y - h * .62), (x - w / 2 + 40, y - h * .66)], 9), light=(-10, -12)) + stands(oval(x, y - h + 5, w / 2 - 8, 15), tones(t.light, t.base), light=None, width=7)
    door = stands([(R - 28, RY - 6, 2), (R - 28, RY - 44), (R - 6, RY - 62), (R + 16, RY - 44), (R + 16, RY - 6, 2)], RED, fill(oval(R + 8, RY - 32, 4), GOLD), light=(-3, -4), width=7) + stands(box(R - 38, RY - 4, 64, 14, 5), LEAFY, light=None, width=6)
    return shadow(R, RY + 4, 148, 16) + wheel(R, RY, 270, 92, rind) + wheel(R + 10, RY - 88, 232, 84, tones("#F5C65B", "#DB9A36", "#FFE9A6", "#A46C1C")) + wheel(R - 8, RY - 168, 196, 76, rind) + wheel(R + 4, RY - 240, 152, 66, tones("#D9773E", "#B5562A", "#F3AE80", "#7E381A")) + door

def fountain():
    water = tones("#8FD9EC", "#5DB6D2", "#D8F5FC", "#3A8CA8")
    bowl = stands([(R - 136, RY - 120, 8), (R + 136, RY - 120, 8), (R + 112, RY - 64), (R + 46, RY - 30, 6), (R - 46, RY - 30, 6), (R - 112, RY - 64)], STONEY, light=(-12, -9)) + stands(oval(R, RY - 120, 134, 26), water, line(oval(R - 10, RY - 118, 60, 11), "#FFFFFF", 5, .8), light=(-4, -5))
    foot = stands([(R - 40, RY - 34, 4), (R + 40, RY - 34, 4), (R + 68, RY, 10), (R - 68, RY, 10)], STONEY, light=(-8, -4))
    fish = stands([(R - 26, RY - 126, 4), (R - 46, RY - 186), (R - 30, RY - 244), (R + 4, RY - 276), (R + 24, RY - 262, 4), (R + 30, RY - 214), (R + 26, RY - 126, 4)], STONEY, fill(oval(R - 10, RY - 244, 6), INK), [i for y in (210, 186, 162) for i in line([(R - 28, RY - y), (R - 12, RY - y + 8), (R + 4, RY - y), (R + 20, RY - y + 8)], STONEY.dark, 5)], light=(-8, -8)) + stands([(R + 24, RY - 220, 3), (R + 56, RY - 240, 5), (R + 50, RY - 196, 5), (R + 27, RY - 186, 3)], STONEY, light=(-4, -4), width=7)
    jet = line([(R + 12, RY - 274), (R + 52, RY - 316), (R + 86, RY - 250), (R + 90, RY - 130)], "#FFFFFF", 17, .95) + line([(R + 12, RY - 274), (R + 52, RY - 316), (R + 86, RY - 250), (R + 90, RY - 130)], water.base, 9)
    coins = [i for x, y in ((R - 104, RY + 6), (R - 74, RY + 14), (R + 94, RY + 10)) for i in stands(oval(x, y, 17, 8), GOLD, light=None, width=6)]
    spoon = line([(R + 20, RY + 14), (R + 66, RY + 18)], INK, 15) + line([(R + 20, RY + 14), (R + 66, RY + 18)], CHROME.base, 5) + stands(oval(R + 6, RY + 13, 17, 9), CHROME, light=None, width=6)
    return shadow(R, RY + 2, 140, 14) + foot + fish + bowl + jet + coins + spoon

def chair():
    back = stands([(R - 84, RY - 170, 6), (R - 90, RY - 356, 20), (R - 44, RY - 392), (R, RY - 412), (R + 44, RY - 392), (R + 90, RY - 356, 20), (R + 84, RY - 170, 6)], OAK, line([(R - 58, RY - 200), (R - 60, RY - 340), (R, RY - 372), (R + 60, RY - 340), (R + 58, RY - 200)], OAK.dark, 8), *[brush([(R + d, RY - 330), (R + d * 1.3, RY - 280), (R + d, RY - 220)], OAK.shade, 13, both=True) for d in (-26, 0, 26)], light=(-11, -9))
    plaque = stands(box(R - 40, RY - 376, 80, 32, 7), BRASS, line([(R - 24, RY - 360), (R + 24, RY - 360)], BRASS.dark, 6), light=(-2, -5), width=7)
    legs = [i for x in (R - 92, R + 70) for i in stands([(x, RY - 130, 4), (x + 22, RY - 130, 4), (x + 18, RY - 60), (x + 22, RY, 5), (x, RY, 5), (x + 4, RY - 60)], OAK, light=(-3, 0))]
    seat = stands([(R - 106, RY - 180, 14), (R + 106, RY - 180, 14), (R + 114, RY - 128, 14), (R - 114, RY - 128, 14)], WINE, gleam([(R - 84, RY - 160), (R - 40, RY - 164)], 9, .4), light=(-6, -10))
    cord = line([(R - 88, RY - 266), (R - 40, RY - 206), (R + 20, RY - 198), (R + 88, RY - 262)], INK, 24) + line([(R - 88, RY - 266), (R - 40, RY - 206), (R + 20, RY - 198), (R + 88, RY - 262)], RED.base, 11) + stands(oval(R - 88, RY - 268, 13), BRASS, light=None, width=6) + stands(oval(R + 88, RY - 264, 13), BRASS, light=None, width=6)
    return shadow(R, RY + 2, 122, 13) + legs + back + plaque + seat + cord

# ---------------------------------------------------------------------------------------------------- flat before the table, around 800,1938
CX, CY = 800, 1938

def picnic():
    cloth = [(CX - 390, CY + 74, 10), (CX - 300, CY - 82, 10), (CX + 320, CY - 82, 10), (CX + 400, CY + 74, 10)]
    checks = [i for k in range(9) for i in flat([(CX - 376 + k * 88, CY + 82), (CX - 334 + k * 88, CY + 82), (CX - 268 + k * 70, CY - 90), (CX - 302 + k * 70, CY - 90)], "#E9533C", .75)] + [i for y, h in ((-62, 16), (-22, 20), (28, 26)) for i in rect(CX - 420, CY + y, 840, h, "#E9533C", .6)]
    fringe = [i for k in range(27) for i in line([(CX - 386 + k * 30, CY + 72), (CX - 388 + k * 30, CY + 90)], CREAM.dark, 8) + line([(CX - 386 + k * 30, CY + 72), (CX - 388 + k * 30, CY + 88)], CREAM.base, 4)]
    ants = [i for k in range(6) for i in fill(oval(CX - 160 + k * 54, CY + 8 - k * 5, 9, 6) + oval(CX - 146 + k * 54, CY + 7 - k * 5, 6, 5), INK) + line([(CX - 164 + k * 54, CY + 14 - k * 5), (CX - 168 + k * 54, CY + 20 - k * 5)], INK, 3) + line([(CX - 154 + k * 54, CY + 14 - k * 5), (CX - 152 + k * 54, CY + 20 - k * 5)], INK, 3)]
    return fill(move(shape(cloth), 10, 12), INK, .18) + fringe + stands(cloth, CREAM, checks, ants, light=None)

def apron_rug():
    colours, art = (CLAY, CREAM, COBALT, LEAFY, CREAM, WINE, LEMONY, CREAM), fill(oval(CX + 10, CY + 14, 376, 106), INK, .2)
    for k, c in enumerate(colours):
        rx, ry = 370 - k * 44, 102 - k * 12.2
        art += stands(oval(CX, CY, rx, ry), c, light=None, width=8 if k == 0 else 4, line=INK if k == 0 else c.dark)
        n = max(8, int(rx / 11))
        art += [i for j in range(n) for i in brush([(CX + (rx - 8) * math.cos(2 * math.pi * j / n), CY + (ry - 2) * math.sin(2 * math.pi * j / n)), (CX + (rx - 36) * math.cos(2 * math.pi * (j + .6) / n), CY + (ry - 10) * math.sin(2 * math.pi * (j + .6) / n))], c.shade, 6, both=True)]
    pocket = stands([(CX + 150, CY - 26, 4), (CX + 232, CY - 20, 4), (CX + 224, CY + 34, 10), (CX + 146, CY + 28, 10)], CREAM, line([(CX + 156, CY - 14), (CX + 226, CY - 9)], CREAM.dark, 4), light=(-4, -4), width=6)
    return art + line([(CX + 196, CY - 14), (CX + 210, CY - 62)], INK, 14) + line([(CX + 196, CY - 14), (CX + 210, CY - 62)], CHROME.base, 5) + stands(oval(CX + 214, CY - 72, 13, 16), CHROME, light=None, width=6) + pocket

def pond():
    frame = fill(oval(CX + 6, CY + 8, 314, 96), INK, .2) + stands(oval(CX, CY, 310, 92), BRASS, light=(-4, -9))
    water = tones("#3FAE9C", "#2A8A7E", "#9FE3D2", "#1D6158")
    weeds = [i for x, t in ((CX - 200, -1), (CX - 160, 1), (CX + 190, 1)) for i in brush([(x, CY + 60), (x + 14 * t, CY + 20), (x - 4 * t, CY - 24)], water.dark, 15)]
    fish = stands([(CX - 96, CY + 2), (CX - 60, CY - 40), (CX + 20, CY - 48), (CX + 78, CY - 14), (CX + 130, CY - 44, 6), (CX + 124, CY + 40, 6), (CX + 78, CY + 14), (CX + 20, CY + 44), (CX - 60, CY + 36)], tones("#F59A3C", "#D4701F", "#FFCF8E", "#9C4F14"), fill(oval(CX + 6, CY - 18, 34, 18), CREAM), fill(oval(CX - 58, CY - 8, 15, 14), CREAM) + fill(oval(CX - 60, CY - 12, 8, 8), INK), line([(CX - 90, CY + 14), (CX - 76, CY + 18)], INK, 5), light=(-8, -8), width=7)
    glass = fill(poly([(CX - 180, CY - 60), (CX - 120, CY - 72), (CX - 210, CY + 50), (CX - 250, CY + 30)], 8), "#FFFFFF", .25) + fill(poly([(CX - 84, CY - 78), (CX - 60, CY - 80), (CX - 150, CY + 66), (CX - 176, CY + 60)], 8), "#FFFFFF", .22)
    return frame + stands(oval(CX, CY, 278, 76), water, weeds, fish, glass, light=(0, 10), width=7)

def hopscotch():
    chalk, art = "#FFFDF5", []
    at = lambda u, v: (CX + (u - 4.2) * (92 - v * 5), CY + 66 - v * 54)
    cells = [(0, .6), (1, .6), (2, 0), (2, 1.2), (3, .6), (4, 0), (4, 1.2), (5, .6), (6, .6)]
    colours = ("#FFB3C4", "#BFE7F2", "#FFE9A0", "#C9EBB0", "#E1CCF6", "#FFD2A8", "#BFE7F2", "#FFB3C4", "#C9EBB0")
    for k, (u, v) in enumerate(cells):
        quad = [at(u, v), at(u + .94, v), at(u + .94, v + 1.12), at(u, v + 1.12)]
        art += fill(poly(quad, 5), colours[k], .55) + line(poly(quad, 5), chalk, 7, .95) + line(letters(str(k + 1), at(u + .34, v + .8)[0], at(u + .34, v + .8)[1], 26), chalk, 6, .95)
    sx, sy = at(7.7, 1.1)
    return art + fill(oval(sx, sy, 46, 26), "#FFE07A", .8) + line(oval(sx, sy, 46, 26), chalk, 7, .95) + [i for t in range(0, 360, 40) for i in line([(sx + 56 * math.cos(math.radians(t)), sy + 33 * math.sin(math.radians(t))), (sx + 74 * math.cos(math.radians(t)), sy + 45 * math.sin(math.radians(t)))], chalk, 7, .95)]

def grape_tub():
    x, grape = CX - 60, tones("#6E4A8E", "#4B2F68", "#B292D4", "#33204A")
    berries = [i for px, py in ((-170, -34), (-120, -48), (-66, -54), (-8, -58), (50, -56), (106, -48), (160, -36), (-146, -12), (-92, -24), (-36, -30), (22, -30), (78, -24), (132, -12), (-100, 6), (-44, 2), (12, 0), (66, 4), (112, 8)) for i in stands(oval(x + px, CY + py, 32, 27), grape, fill(oval(x + px - 9, CY + py - 9, 7, 5), "#FFFFFF", .7), light=(-4, -5), width=6)]
    tub = stands([(x - 226, CY - 26, 8), (x - 190, CY + 84, 20), (x, CY + 98), (x + 190, CY + 84, 20), (x + 226, CY - 26, 8), (x + 120, CY + 10), (x, CY + 18), (x - 120, CY + 10)], OAK, *[line([(x + d, CY), (x + d * .86, CY + 98)], OAK.dark, 6) for d in range(-180, 200, 45)], line([(x - 216, CY + 36), (x, CY + 58), (x + 216, CY + 36)], IRON.base, 15), light=(-8, -8))
    steps = [i for k, (px, py, t) in enumerate(((196, 66, 20), (256, 40, -6), (318, 72, 16), (382, 44, -8))) for i in move(fill(oval(CX + px, CY + py, 24, 10), grape.base, .75) + sum((fill(oval(CX + px + 28, CY + py - 9 + j * 6, 5, 3.5), grape.base, .75) for j in range(4)), []), turn=t)]
    return fill(oval(x + 8, CY + 84, 220, 26), INK, .2) + stands(oval(x, CY - 26, 222, 56), tones(OAK.shade, OAK.dark), light=None) + berries + tub + steps

FLOOR = {"FLOUR_SACKS": flour_sacks, "OLIVE_PRESS": olive_press, "ICE_CART": ice_cart, "JAR": jar, "UMBRELLAS": umbrella_stand,
         "STATUE": statue, "ACCORDION": accordion, "CHEESES": cheese_tower, "FOUNTAIN": fountain, "CHAIR": chair,
         "PICNIC": picnic, "APRON_RUG": apron_rug, "POND": pond, "HOPSCOTCH": hopscotch, "GRAPE_TUB": grape_tub}
