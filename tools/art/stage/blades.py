"""The knives of the collection, and what else one can chop with.

Each lies in the hand like the chef's own: the handle from 150,724 to 242,724, the edge below, its tip towards 460,746.
"""
from chef import *
from hats import star_at

GREYISH, BRASS = tones("#DCE6F2", "#A9BBD2", "#FFFFFF", "#7C90AC"), tones("#F5BE45", "#CF8A26", "#FFE292", "#96611A")
OAK, BLACK = tones("#C98850", "#9E6235", "#EDB985", "#6E4122"), tones("#4C4658", "#332E3F", "#7D7690", "#221E2C")
BLUE_, LEAFY, LILA = tones("#4FA9E0", "#2F7DBB", "#A9DAF8", "#205C90"), tones("#7CBF4D", "#539236", "#B7E38A", "#3B6D28"), tones("#9B7BE0", "#7154B8", "#CDB9F8", "#4F3890")
glint = lambda points, width=11: brush(points, "#FFFFFF", width, both=True)

def grip(tone=RED, rivets=True, end=None):
    """What the hand holds; end: a knob behind it."""
    a = part(oval(148, 724, 19), end, light=(-3, -4), width=8) if end else []
    return a + part(box(150, 706, 96, 36, 16), tone, [i for x in (176, 200, 224) for i in fill(oval(x, 725, 4.5), tone.light)] if rivets else [], light=(-4, -8))

def steel(outline, *more, tone=GREYISH, edge=None):
    """A blade with its bright edge."""
    return part(outline, tone, *([fill(edge, "#FBFDFF")] if edge else []), *more, light=(-3, -10))

def guard(tone=BRASS, high=84, x=238): return part(box(x - 11, 728 - high / 2, 24, high, 11), tone, light=(-3, -5), width=8)

def utility(): return grip(BLUE_) + steel("240,702!8 330,704 410,716 452,738!5 400,758 320,762 240,758!8", glint("270,716 330,718 390,726"), edge="236,744! 330,748 450,736! L450,780! L236,780!")
def peeling(): return grip(LEAFY) + steel("240,706!8 300,706 346,722 372,752!5 320,748 280,758 240,752!8", glint("262,716 296,716 326,726", 9), edge="236,742! 290,746 370,744! L370,780! L236,780!")

def tomato():
    teeth = [(240 + 17 * k, 764 if k % 2 else 754, 2) for k in range(11)]
    return grip(RED) + steel([(240, 702, 8), (330, 702), (400, 712), (438, 736, 6), (420, 754, 4)] + teeth[::-1], glint("268,718 330,718 384,726")) + part(oval(196, 724, 9), LEAFY, light=None, width=5)

def bread():
    teeth = [(240 + 15 * k, 770 if k % 2 else 758, 3) for k in range(16)]
    return grip(OAK) + steel([(240, 700, 8), (440, 702, 20), (474, 726, 16), (468, 758, 6)] + teeth[::-1], glint("270,718 360,716 440,720"))

def decorating():
    waves = [(240 + 22 * k, 768 if k % 2 else 744) for k in range(9)]
    return grip(PINK) + steel([(240, 700, 8), (400, 700, 12), (424, 748, 8)] + waves[::-1], glint("268,716 330,714 386,716"))

def filleting(): return grip(tones("#46B3A2", "#2F8A86", "#9FE0D2", "#226A6C")) + steel("240,710!6 330,724 410,724 486,694!4 430,752 340,766 240,750!6", glint("270,726 340,738 420,730", 8))

def fork():
    prongs = steel("262,716!8 330,716 340,700!6 470,690!6 478,700!6 372,716!8 372,734!8 478,744!6 470,756!6 340,752!6 330,738 262,738!8", glint("290,722 330,722", 6))
    return grip(OAK) + guard(x=250, high=50) + prongs

def salmon(): return grip(tones("#FF9C86", "#E06E5C", "#FFC9BB", "#A84638")) + steel("240,704!8 360,706 460,718 504,742!5 440,754 340,758 240,756!8", glint("270,718 370,718 460,728", 8), edge="236,744! 340,748 500,738! L500,780! L236,780!")
def dimpled(): return grip(BLACK) + steel("240,698!8 450,700!20 478,740!8 452,772 240,772!8", [i for x in range(270, 460, 36) for i in fill(oval(x, 750, 11, 16), GREYISH.shade, .7)], glint("268,716 350,714 430,718"))

def cleaver(): return grip(OAK) + steel("240,676!10 440,668!16 458,690 462,788!8 240,792!12", fill(oval(426, 698, 14), INK), line(oval(426, 698, 14), GREYISH.dark, 4), glint("262,700 320,694 380,692", 13), edge="230,764! 350,768 470,760! L470,810! L230,810!")
def machete(): return grip(LEAFY) + steel("240,704!6 340,690 430,672 494,686!20 494,738 440,776 340,772 240,752!6", glint("270,716 350,704 440,692", 12), edge="236,740! 340,756 440,760 500,730! L500,800! L236,800!")

def sword(tone=GREYISH, long=500, half=26, *more):
    """Straight, with two edges and a groove."""
    return steel([(244, 727 - half, 4), (long - 46, 727 - half + 4, 4), (long, 727, 4), (long - 46, 727 + half - 4, 4), (244, 727 + half, 4)], line([(262, 727), (long - 60, 727)], tone.shade, 8), glint([(270, 712), ((270 + long) / 2, 711), (long - 60, 714)], 8), *more, tone=tone)

def jewelled(): return grip(LILA, False, BRASS) + sword() + guard() + part(oval(240, 728, 13), RED, fill(oval(236, 723, 4), "#FFFFFF"), light=(-2, -3), width=6) + part(oval(147, 724, 9), BLUE_, light=None, width=5)
def scepter():
    rod = part(box(240, 714, 170, 26, 12), BRASS, line("262,727 392,727", BRASS.light, 5), light=(-2, -7))
    return grip(LILA, False, BRASS) + rod + part("404,727 414,690 446,672 482,686 498,727 482,768 446,782 414,764", BRASS, light=(-6, -9)) + part(oval(450, 727, 27), RED, glint("438,718 444,710 454,708", 8), light=(-4, -5), width=7) + part(poly([(494, 716), (528, 706), (520, 727), (528, 748), (494, 738)], 3), BRASS, light=None, width=8)
def durendal(): return grip(BLUE_, False, BRASS) + sword(GREYISH, 506, 30, [i for k, x in enumerate((318, 352, 386)) for i in fill(poly(ring(x, 727, 11, 4, 4), 1), BRASS)]) + guard(BRASS, 104)
def chopper(): return grip(OAK, False, RED) + steel("240,670!8 330,664 448,666!10 456,786!10 340,794 240,790!8", line("300,706 330,706 / 315,694 315,730 / 300,730 332,730", GREYISH.dark, 6), glint("262,690 300,686 340,684", 11), edge="230,766! 350,772 470,764! L470,810! L230,810!")

def skewer():
    rod = line("240,727 512,727", INK, 21) + line("240,727 508,727", GREYISH.base, 9)
    bits = [i for x, t, r in ((292, LEAFY, 27), (344, RED, 30), (398, tones("#F7A93B", "#D97E22", "#FFD68A", "#A65A18"), 28), (450, PINK, 25)) for i in part(oval(x, 727, r * .86, r), t, glint([(x - 10, 718), (x - 4, 710)], 7), light=(-4, -6), width=8)]
    return grip(OAK) + rod + bits

def saber(): return grip(BLACK, False, BRASS) + steel("244,706!4 340,700 430,684 500,650!4 478,716 410,752 330,760 244,752!4", glint("270,718 350,712 440,692", 9), edge="240,740! 330,746 410,736 490,690! L500,790! L240,790!") + line("236,690 196,668 158,690 152,712", INK, 20) + line("236,690 196,668 158,690 152,712", BRASS.base, 8) + guard(BRASS, 62)
def ninja(): return grip(BLACK, False) + [i for x in (170, 194, 218) for i in line([(x, 710), (x + 10, 724), (x, 738)], RED.base, 6)] + steel("246,712!3 480,706!2 512,736!3 480,744 246,746!3", glint("270,720 380,717 470,716", 6), tone=tones("#8F9BB5", "#626D88", "#CFD8EA", "#454E66")) + guard(BLACK, 58)

def glowing(tone):
    light = [Ink(box(250, 700, 250, 54, 27, 0), tone.light, alpha=.45), Ink(box(238, 690, 274, 74, 37, 0), tone.light, alpha=.25)]
    return light + part(box(244, 709, 246, 36, 18), tone, fill(box(262, 718, 212, 16, 8, 0), "#FFFFFF", .9), light=None) + part(box(150, 704, 100, 40, 9), GREYISH, [i for x in (172, 188, 204) for i in line([(x, 712), (x, 738)], BLACK.base, 7)], fill(oval(230, 724, 6), RED), light=(-3, -7))

def pumpkin():
    gourd = tones("#F59A3C", "#D4701F", "#FFCF8E", "#9C4F14")
    return grip(LEAFY, True, gourd) + sword(GREYISH, 500, 32) + part("238,676 272,690 282,727 272,766 238,780 206,766 196,727 206,690", gourd, fill(poly("218,712 232,712 225,724", 1), INK) + fill(poly("246,712 260,712 253,724", 1), INK) + line("216,742 228,750 238,742 250,750 262,742", INK, 7), light=(-5, -7), width=8)
def dragon():
    scaly = tones("#46B3A2", "#2F8A86", "#9FE0D2", "#226A6C")
    head = part("246,668!6 214,676 190,700 200,728 196,760 222,782!6 238,760 268,752 290,727 268,704", scaly, fill(oval(240, 716, 7), "#FFE08C") + fill(oval(242, 716, 3), INK), fill(oval(276, 722, 3), INK), light=(-5, -6), width=8)
    return grip(scaly, False, BRASS) + sword(tones("#FFB27A", "#E9743E", "#FFE0C0", "#AE4A20"), 502, 24) + head + line("214,676 200,652 / 222,782 206,800", BRASS.base, 11)
def scone():
    bun = tones("#E8B46A", "#C98A40", "#FFDC9E", "#96602A")
    return grip(BLUE_, False, BRASS) + sword(GREYISH, 440, 26) + guard(BRASS, 92) + part("404,700 430,680 480,678 512,702 510,752 478,778 428,774 404,752", bun, [i for x, y in ((436, 712), (470, 704), (486, 740), (446, 748)) for i in fill(oval(x, y, 6), "#6E3A2C")], glint("426,700 450,692", 9), light=(-6, -9))
def last_slice():
    pie = part("412,674! 516,724!8 412,780!", tones("#FFD27A", "#EBA544", "#FFEDBB", "#B5742A"), [i for x, y in ((436, 710), (462, 728), (434, 752)) for i in fill(oval(x, y, 10), RED)], light=(-4, -4))
    return grip(RED, True) + steel("240,706!8 330,708 420,700!4 420,756!4 330,748 240,746!8", glint("264,718 340,720 400,716", 8)) + pie + part("402,666!8 422,668!8 424,788!8 402,786!8", OAK, light=(-3, -5), width=8)
def melon():
    rind = part("330,676! 500,676!8 492,736 450,776 400,784 356,770 330,736", LEAFY, fill("338,676! L494,676! 484,728 446,764 400,772 360,758 340,728", "#F6FBE4") + fill("346,676! L486,676! 476,722 442,752 400,760 366,746 348,722", "#F0583F"), [i for x, y in ((380, 704), (420, 716), (454, 700), (400, 738)) for i in fill(oval(x, y, 4, 6.5), INK)], light=None)
    return grip(LEAFY) + steel("240,690!6 420,684!6 500,712!4 430,748 240,762!6", glint("264,708 330,704 400,704")) + rind
def massive(): return grip(BLUE_, False, BRASS) + steel("246,640!6 470,632!6 560,706!5 480,812!6 246,806!6", line("276,722 480,720", GREYISH.shade, 22), [i for x in (300, 360, 420) for i in part(oval(x, 768, 11), BRASS, light=None, width=5)], glint("276,668 360,662 450,662", 14)) + guard(BLUE_, 190)
def timer():
    clock = part(oval(252, 727, 50), PAPER, [i for t in range(0, 360, 45) for i in line([(252 + 38 * math.cos(math.radians(t)), 727 + 38 * math.sin(math.radians(t))), (252 + 39 * math.cos(math.radians(t)), 727 + 39 * math.sin(math.radians(t)))], INK, 7)], line("252,700 L252,727! L272,738", RED.base, 8), light=(-4, -6))
    return grip(RED, False, BRASS) + steel("290,706!4 400,712 470,727!3 400,744 290,750!4", glint("312,718 370,718 420,722", 7)) + clock
def rapier():
    drops = [i for x, y in ((356, 764), (420, 776), (476, 760)) for i in part(f"{x},{y - 16}!2 {x + 11},{y + 4} {x},{y + 15} {x - 11},{y + 4}", BLUE_, light=None, width=6)]
    bowl = part("226,668 262,690 274,727 262,764 226,786 210,727", BRASS, glint("226,690 244,706", 8), light=(-4, -6))
    return grip(BLUE_, False, BRASS) + part("256,716!3 470,720!3 532,727!2 470,734!3 256,740!3", GREYISH, light=(-2, -5), width=8) + bowl + drops
def icicle():
    ice = tones("#BDEBFA", "#7CC6E4", "#FFFFFF", "#4590B4")
    return grip(BLUE_, False, ice) + part("244,690!4 330,698!3 372,690!3 418,710!3 512,724!2 430,742!3 388,768!3 340,752!3 300,776!3 244,764!4", ice, fill("244,727! 330,720 500,724! 400,736 330,738 244,752!", "#FFFFFF", .7), line("300,700 320,730 / 372,694 386,726", ice.shade, 5), light=(-4, -8)) + guard(ice, 96) + fill(poly(ring(470, 690, 17, 4, 4, 0), 1), "#FFFFFF")

KNIVES = {"CHEFS_KNIFE": knife, "UTILITY_KNIFE": utility, "PEELING_KNIFE": peeling, "TOMATO_KNIFE": tomato, "BREAD_KNIFE": bread, "DECORATING_KNIFE": decorating, "FILLETING_KNIFE": filleting,
          "CARVING_FORK": fork, "SALMON_KNIFE": salmon, "GRANTON_SLICER": dimpled, "CLEAVER": cleaver, "MACHETE": machete, "JEWEL_SWORD": jewelled, "ROYAL_SCEPTER": scepter,
          "DURENDAL": durendal, "CHINESE_CHOPPER": chopper, "TANDOORIL": skewer, "MASTER_SABER": saber, "NINJA_BLADE": ninja, "BLUE_FLASHSWORD": lambda: glowing(BLUE_),
          "GREEN_FLASHSWORD": lambda: glowing(LEAFY), "RED_FLASHSWORD": lambda: glowing(RED), "CREATURE_SLAYER": pumpkin, "DRAGONBORN": dragon, "EXCALIBUR": scone,
          "FINAL_BLADE": last_slice, "MAN_SLAYER": melon, "MASSIVE_EFFECTIVE_SWORD": massive, "TIME_DAGGER": timer, "WATER_DANCE_SWORD": rapier, "WINTER_BLADE": icicle}
