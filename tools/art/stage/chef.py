"""The chef himself: his body, his first clothes and his bones. looks.py adds all that he can wear, and writes him."""
from figure import *
from scene import ROOT
from food import FOODS

APRON = tones("#8FAA45", "#6C8836", "#B5CC74", "#5C7A2C")
KERCHIEF = tones("#EE4F3A", "#C3342F", "#FF8A78", "#93231F")
WHITE = tones("#FFFDF5", "#DFD0DC", "#FFFFFF", "#C9B4C6")
BROW = tones("#5E4356", "#442C43")
LIGHT = dict(alpha=.33)                                              # a highlight on hair of any colour

# ---------------------------------------------------------------------------------------------------- head
PUFF = "158,268! 112,234 94,174 112,124 160,104 198,111! 220,72 286,46 342,65! 396,46 444,62 470,100! 504,128 510,172 492,216 458,246! 456,280! 300,290 160,284!"
BAND = "152,240!9 208,248 302,247 390,236 458,222!11 456,304!13 380,326 264,333 170,328!14"
HEAD = "139,372 152,328 198,296 310,268 420,282 474,318 494,366 500,428 482,510 435,560 322,580 210,562 157,510 140,440"
TASH = ("318,480! 272,454 226,476 206,462 214,444!6 198,418 168,426 158,460 174,504 222,534 274,527 318,501! "
        "362,525 414,530 462,498 476,454 464,416 434,408 420,436!6 430,458 410,470 364,450")

def hat():
    puff = part(PUFF, WHITE, brush("200,108 222,146 178,194", WHITE.shade, 26), brush("346,62 374,112 320,172", WHITE.shade, 32),
                brush("230,252 216,212 221,168", WHITE.shade, 15), brush("306,250 302,206 311,162", WHITE.shade, 14), brush("388,240 396,214 414,180", WHITE.shade, 15),
                shine("124,192 122,156 156,132", 12, .9, dot=False), light=(-12, -7))
    band = part(BAND, WHITE, line("150,286 264,291 360,284 470,262", "#EE4F3A", 13), line("150,293 264,298 360,291 470,269", "#C3342F", 3), light=(-10, -8))
    return puff, band

def head():
    return part(HEAD, SKIN, fill("130,280! L510,270! 500,338! 330,362 140,366!", SKIN.shade), fill(oval(192, 466, 36, 26), "#FF8A70", .5),
                fill(oval(440, 458, 36, 26), "#FF8A70", .5), light=(-13, -12))

def ears():
    a = part("150,378! 128,380 108,404 108,440 124,464 150,470!", SKIN, fill(oval(138, 424, 16, 24), SKIN.shade), edge="146,380 128,382 108,406 108,440 124,463 144,470", light=None)
    return a + part("486,362! 508,364 526,392 524,428 508,450 490,452!", SKIN, fill(oval(500, 408, 16, 24), SKIN.shade), edge="488,362 508,366 526,392 524,428 508,449 494,452", light=None)

def side_hair():
    a = part("186,316! 150,318 126,342 117,384!4 143,380! 148,416 168,440!3 172,394 186,346", HAIR, brush("164,330 146,350 142,372", "#FFFFFF", 12, both=True, **LIGHT), light=(-8, -4))
    return a + part("436,310! 470,302 496,324 509,362!4 484,360! 484,392 468,422!3 454,380 438,340", HAIR, brush("460,316 476,334 482,352", "#FFFFFF", 12, both=True, **LIGHT), light=(-8, -4))

def crown():
    """What shows when no hat is worn."""
    return part("186,300 190,270 226,250 306,240 390,240 428,262 432,296 390,308 306,316 220,314", HAIR, brush("196,276 250,258 320,252", "#FFFFFF", 16, both=True, **LIGHT), light=(-10, -8))

def bean(x, y):
    return fill(oval(x, y, 19.5, 28, -5), "#381509") + fill(oval(x - 8, y - 11, 8.5, 10, -8), "#FFFFFF") + fill(oval(x + 8, y + 11, 4, 4.5), "#FFFFFF", .6)

def eyes():
    yield "eyes", bean(247, 409) + bean(383, 401)
    yield "eyes.shut", line("224,410 248,421 270,407 / 360,402 384,412 406,399", "#381509", 9)
    yield "eyes.glad", line("222,420 246,392 272,416 / 358,412 382,384 408,408", "#381509", 10)
    lid = lambda x, y: [Ink(shape(box(x - 30, y - 4, 60, 50, 0, 0)), inside=bean(x, y))] + line([(x - 22, y - 1), (x, y - 5), (x + 22, y - 3)], "#381509", 9)
    yield "eyes.tired", lid(247, 409) + lid(383, 401)

def brows():
    return part("200,384 210,362 240,349 268,357 275,369 263,377 238,374 212,390", BROW, light=(-3, -5), width=7) + part("352,358 360,343 388,335 416,348 427,366 416,376 392,363 364,368", BROW, light=(-3, -5), width=7)

def mouths():
    red, tongue = tones("#8A2A26"), "#F5837A"
    yield "mouth", part("266,500!14 324,505 382,496!14 372,544 327,569 282,550", red, fill(oval(326, 566, 32, 18), tongue), light=None, width=8)
    yield "mouth.smile", line("288,536 324,549 358,533", "#4B2417", 8)
    yield "mouth.laugh", part("252,498!14 324,503 396,493!14 388,556 327,592 266,562", red, fill(oval(326, 586, 40, 26), tongue), light=None, width=8)
    yield "mouth.flat", line("298,543 324,539 350,541", "#4B2417", 8)
    yield "mouth.yawn", part("298,520 350,518 356,560 326,584 294,562", red, fill(oval(326, 580, 24, 14), tongue), light=None, width=8)

def nose(): return part(oval(318, 447, 45, 38, -3), tones("#FFB584", "#E9875E", "#FFE3C6", "#C4683F"), shine("293,449 295,433 314,424", 10, .75, dot=False), light=(-7, -7))
def moustache(): return part(TASH, HAIR, brush("196,488 238,500 286,472", "#FFFFFF", 14, both=True, **LIGHT), brush("442,482 402,498 350,472", "#FFFFFF", 14, both=True, **LIGHT), light=(-6, -10))

# ---------------------------------------------------------------------------------------------------- body
COAT = "196,566 318,548 436,562 484,620 496,720 506,860!10 L126,860!10 136,720 148,620"
def coat(): return part(COAT, WHITE, light=(-10, -4))

def apron():
    a = fill("222,556! 246,556! 246,650! 222,650!", APRON) + fill("394,556! 420,556! 420,650! 394,650!", APRON)
    a += part("218,634! 322,644 432,634! 442,690 476,728 520,748! L520,870! L110,870! L110,748! 176,726 210,690", APRON, line("230,660 322,670 424,660", APRON.light, 6), light=None, width=0)
    a = [Ink(shape(COAT), inside=a)]
    a += [Ink(shape(box(90, 690, 460, 160, 0, 0)), inside=line(COAT, INK, 9))]
    return a + line("246,560 246,636 / 394,560 394,636 / 222,560 222,636 / 420,560 420,636 / 224,636 322,645 426,636", APRON.shade, 5) + \
        part(oval(237, 649, 10.5), GOLD, light=None, width=5, line="#C9821B") + part(oval(413, 649, 10.5), GOLD, light=None, width=5, line="#C9821B")

def kerchief():
    """Its parts share two pictures, so no line may run on under a part that lies over it."""
    a = part("306,612 276,650 269,672!8 290,674 342,626!", KERCHIEF, edge="304,616 276,650 269,672!8 290,674 338,630", light=(-6, -6))
    a += part("342,624! 376,662 402,668!8 404,650 378,612", KERCHIEF, edge="346,628 376,662 402,668!8 404,650 382,618", light=(-8, -6))
    a += part("212,556!12 262,576 322,582 384,576 438,552!12 438,594!18 386,616 324,624 262,616 216,600!16", KERCHIEF, brush("296,612 268,600 242,604", KERCHIEF.shade, 9), brush("358,610 384,598 410,598", KERCHIEF.shade, 9), light=(-6, -11),
              edge="300,621 262,616 216,600!16 212,556!12 262,576 306,581 / 354,580 384,576 438,552!12 438,594!18 386,616 358,621")
    return a + part(oval(330, 604, 32, 27, 4), KERCHIEF, shine("313,604 316,594 332,590", 8, dot=False), light=(-7, -7))

# ---------------------------------------------------------------------------------------------------- arms
# Drawn hanging straight down from the shoulder; the bones bend them. The elbow is a ball in both pieces, so that it stays
# whole in every pose; the forearm has a line at its outer side only, since the inner one is a fold that moves.
R, UPPER, FORE = 51, 138, 60
def sleeve(x, y, side):
    """side: -1 for the arm whose outer side is the left one."""
    e, w, q = y + UPPER, y + UPPER + FORE, lambda *p: [(x + side * a, b, *r) for a, b, *r in p]
    outer = q((-8, y - 54), (20, y - 50), (46, y - 26), (55, y + 24), (56, y + 82), (R, e), (36, e + 36), (0, e + R), (-36, e + 36), (-R, e))
    dim = [brush(q((50, y + 16), (48, y + 90), (40, e + 16), (8, e + 50)), WHITE.shade, 22, both=True)] if side > 0 else []
    upper = part(outer + q((-38, y + 70), (-26, y + 12), (-22, y - 30)), WHITE, *dim, edge=shape(outer + q((-40, y + 66)), False), light=None)
    upper += brush(q((-41, y + 70), (-35, y + 44), (-23, y + 8)), INK, 9)                   # the fold ends softly
    r = R - 4.5
    fore = part(q((-r, e), (-r * .71, e - r * .71), (0, e - r), (r * .71, e - r * .71), (r, e), (r - 1, w - 4, 0), (1 - r, w - 4, 0)), WHITE, brush(q((r - 4, e - 12), (r - 5, e + 30), (r - 3, w)), WHITE.shade, 16, both=True),
                brush(q((r, w - 20), (14, w - 38), (2, w - 34)), WHITE.shade, 10), edge=shape(q((R, e), (R - 1, w)), False), light=None)
    cuff = part(f"{x - 50},{w - 24}!13 {x},{w - 18} {x + 50},{w - 24}!13 {x + 47},{w + 24}!14 {x},{w + 29} {x - 47},{w + 24}!14", WHITE, line(f"{x - 60},{w + 11} {x},{w + 16} {x + 60},{w + 11}", "#EE4F3A", 9), light=(-8, -5) if side < 0 else (-5, -6))
    return upper, fore, cuff

def raised(fore, x, y, side):
    """The forearm of a raised hand bends the other way: its line is on what was the inner side."""
    e, w = y + UPPER, y + UPPER + FORE
    return fore[:-1] + line([(x - side * R, e), (x - side * (R - 1), w)], INK, 9)

def bare(x, y, side):
    """The arm under the sleeve."""
    e = y + UPPER
    return limb(f"{x + side * 14},{y}! {x + side * 8},{e - 6}! {x},{e + 8}!", 27, 32, SKIN)

def hands():
    """As they are posed: the left one with a finger on the knife, the right one on the food."""
    fist = part("140,694 196,680 248,681 270,697 260,714 244,718! 242,752 227,767 208,761! 194,770 174,759! 158,764 140,756", SKIN, line("244,718 202,715", INK, 8), brush("208,762 207,742 212,728", SKIN.dark, 6), brush("174,760 173,742 176,728", SKIN.dark, 6),
                shine("204,689 226,688 244,692", 8, .7, dot=False), light=(-5, -10))
    hold = part("520,724 470,734 430,760 415,785 422,801 440,806! 430,826 436,846 456,855 482,836 520,822", SKIN, line("440,806 452,796", INK, 7), brush("440,806 456,792 474,788", SKIN.dark, 6), shine("462,752 478,744 496,741", 8, .7, dot=False), light=(-5, -10))
    grip = part(move(shape("520,724 470,734 430,760 415,785 422,801 440,806! 430,826 436,846 456,855 482,836 520,822"), 0, 0, flip=True, about="320,0"), SKIN, line("200,806 188,796", INK, 7), brush("200,806 184,792 166,788", SKIN.dark, 6), shine("146,742 162,744 178,752", 8, .7, dot=False), light=(-5, -10))
    return fist, hold, grip

def palm(left):
    """Open, fingers up, the wrist at 0,0."""
    put = lambda points, closed=True: move(shape(points, closed), about="0,0", flip=not left)
    return part(put("-26,14 -36,-24 -40,-62 -26,-78 -14,-66! -12,-94 6,-98 16,-70! 30,-86 44,-70 36,-36! 56,-44 64,-28 34,2 26,18"), SKIN,
                line(put("-14,-66 -12,-54 / 16,-70 16,-56", False), SKIN.dark, 5), light=(-6, -9))

def knife():
    a = part(box(150, 706, 96, 36, 16), KERCHIEF, light=(-4, -8))
    return a + part("238,690!8 306,692 370,706 420,724 458,746!5 400,772 310,780 238,772!8", STEEL, fill("230,752! 320,758 470,742! L470,800! L230,800!", "#FBFDFF"), line("244,752 330,757 440,746", "#9DB4CE", 4),
                    brush("276,704 340,708 420,738", "#FFFFFF", 12, both=True), light=None)

def legs():
    a = []
    for x in (236, 392):
        a += part(f"{x - 56},850! {x + 56},850! {x + 46},1120!8 {x - 46},1120!8", NIGHT, light=(-10, 0))
        a += part(f"{x - 54},1120!14 {x + 48},1114!14 {x + 62},1160!16 {x - 66},1164!16", tones("#7A4A36"), shine(f"{x - 36},1136 {x - 14},1130", 7, dot=False), light=(-6, -10))
    return a

def shade():
    """His shadow on the wall, whatever he wears."""
    return fill("170,240 300,190 440,200 530,270 556,380 540,480 500,560 420,610 240,600 170,540 150,400", INK)

# ---------------------------------------------------------------------------------------------------- another look
GINGER, SHIRT = tones("#F08A3E", "#CB5A2B", "#FFC586", "#9E3D1F"), tones("#4569AA", "#2E4A7D", "#8FB0E0", "#223A68")

def woman(f):
    """The first look of a woman, item by item."""
    back = "150,262! 128,330 116,400 122,440 108,476 74,490!10 90,548 160,574 320,580 480,574 550,548 566,490!10 532,474 514,436 524,380 504,310 480,262!"
    f.item("hair_female_3", ("hair-bottom", part(back, GINGER, brush("132,350 150,440 118,530", GINGER.dark, 9, both=True), brush("510,350 494,440 524,530", GINGER.dark, 9, both=True), light=(-12, -8)), GINGER.base),
           ("hair-sides", part("142,446! 154,420 164,376 196,340 262,322 320,296 384,318 452,338 476,380 486,424 496,448! 512,360 504,280 440,250 320,240 200,250 138,280 130,360", GINGER,
                               brush("250,322 200,336 168,392", GINGER.dark, 11), brush("392,322 446,336 478,396", GINGER.dark, 11), brush("146,350 158,320 184,304", "#FFFFFF", 12, both=True, **LIGHT), light=None), GINGER.base), empty=("hair-top",))
    lash = lambda k: line("218,396 202,386 / 216,410 199,404 / 411,390 428,380 / 413,404 430,398" if k else "216,414 201,418 / 414,406 429,410", "#4B2418", 6)
    f.item("eyes_female_1", *[(name, art + lash(name in ("eyes", "eyes.glad")), None) for name, art in eyes()],
           ("brows", line("212,366 236,352 264,358 / 362,354 388,344 412,354", "#8A4A34", 11), None))
    small = part(oval(318, 444, 23, 18, -3), tones("#FFB584", "#E9875E", "#FFE3C6", "#C4683F"), shine("307,442 314,435", 6, .8, dot=False), light=(-4, -4), width=7)
    f.item("skin_female_1", ("nose", small, SKIN.base), *[(name, move(art, 0, -26), None) for name, art in mouths()], ("face", None, SKIN.base))
    f.item("facial_hair_none", empty=("moustache", "beard"))
    collar = part("236,550! 322,576 408,544! 444,586 388,640!8 322,604! 262,642!8 204,590", WHITE, light=(-6, -6), width=8)
    f.item("cloth_female_20", ("scarf", collar, WHITE.base), ("coat", None, SHIRT.base), ("apron", None, PAPER.base), *[(f"{part}-{s}", None, SHIRT.base) for part in ("sleeve", "fore") for s in "lr"])
    f.item("earrings_female_8", ("earrings", part(oval(122, 478, 10, 12), GOLD, light=None, width=6) + part(oval(512, 466, 10, 12), GOLD, light=None, width=6), GOLD.base))

# ---------------------------------------------------------------------------------------------------- bones and slots
def build():
    f = Figure(ROOT / "assets/Rigs/Chef/chef.json", ground="310,800")
    f.bone("jolt", "318,850"), f.bone("body", "318,850", "jolt")
    f.bone("legs", "310,850")
    f.bone("upper-l", "172,622", "body", turn=35), f.bone("fore-l", f"172,{622 + UPPER}", "upper-l", turn=-134), f.bone("hand-l", f"172,{622 + UPPER + FORE}", "fore-l", turn=90), f.bone("tool", f"172,{622 + UPPER + FORE}", "hand-l")
    f.bone("upper-r", "468,626", "body", turn=-37), f.bone("fore-r", f"468,{626 + UPPER}", "upper-r", turn=111), f.bone("hand-r", f"468,{626 + UPPER + FORE}", "fore-r", turn=-74)
    f.bone("head", "322,566", "body"), f.bone("hat", "306,300", "head"), f.bone("puff", "306,250", "hat")
    for name, at in (("eyes", "315,405"), ("brows", "315,362"), ("mouth", "324,504"), ("tash", "318,484"), ("nose", "318,447")): f.bone(name, at, "head")
    f.bone("scarf", "326,590", "body"), f.bone("laid", "230,820")
    f.bone("food-shadow", "364,890"), f.bone("food", "364,898"), f.bone("food-turn", "364,822", "food"), f.bone("food-rest", "364,822", "food")

    upper_l, fore_l, cuff_l = sleeve(172, 622, -1)
    upper_r, fore_r, cuff_r = sleeve(468, 626, 1)
    (skin_ul, skin_fl), (skin_ur, skin_fr) = bare(172, 622, -1), bare(468, 626, 1)
    fist, hold, grip = hands()
    puff, band = hat()
    skin, white, hair = SKIN.base, WHITE.base, HAIR.base

    f.slot("shadow", "body", shade(), part="BodyShadow", alpha=.1)
    f.slot("hair-bottom", "head", None, part="HairBottom")
    f.slot("legs", "legs", legs(), part="Legs")
    f.slot("torso", "body", part("262,540! L380,540! L384,592! L446,616!20 L462,860! L176,860! L190,616!20 L258,592!", SKIN, light=(-10, -4)), skin, part="SkinBody")
    f.slot("coat", "body", coat(), white, part="ClothBody")
    f.slot("apron", "body", apron(), APRON.base, part="ClothBody", fixed=(GOLD.base, "#C9821B"))
    for s, ul, uc in (("r", skin_ur, upper_r), ("l", skin_ul, upper_l)):
        side = "Left" if s == "l" else "Right"
        f.slot(f"arm-{s}", f"upper-{s}", ul, skin, part=f"SkinArm{side}")
        f.slot(f"sleeve-{s}", f"upper-{s}", uc, white, part=f"ClothSleeve{side}", fixed=(INK,))
    f.slot("hair-middle", "head", None, part="HairMiddle")
    f.slot("ears", "head", ears(), skin, part="SkinFace")
    f.slot("face", "head", head(), skin, part="SkinFace")
    for name, art in eyes(): f.slot(name, "eyes", art, part="Eyes") if name == "eyes" else f.variant(name, art, joint=f.at("eyes"))
    for name, art in mouths(): f.slot(name, "mouth", art, part="Mouth") if name == "mouth" else f.variant(name, art, joint=f.at("mouth"))
    f.slot("beard", "head", None, part="Beard")
    f.slot("hair-sides", "head", side_hair(), hair, part="HairSides")
    f.slot("earrings", "head", None, part="Earrings")
    f.slot("brows", "brows", brows(), part="Eyes")
    f.slot("moustache", "tash", moustache(), hair, part="Moustache")
    f.slot("nose", "nose", nose(), skin, part="SkinFace")
    f.slot("glasses", "head", None, part="Glasses")
    f.slot("hair-top", "head", crown(), hair, part="HairTop")
    f.slot("hat-top", "puff", puff, white, part="Hat"), f.slot("hat", "hat", band, white, part="Hat", fixed=("#EE4F3A", "#C3342F"))
    f.slot("scarf", "scarf", kerchief(), KERCHIEF.base, part="ClothBody")

    f.slot("laid", "laid", None, z=1), f.variant("laid.knife", move(knife(), turn=4), joint="200,730")
    # The blade sinks in between the slice that it cuts and the rest of the food.
    f.slot("food-shadow", "food-shadow", shadow(372, 890, 98, 16), z=1)
    f.slot("food-rest", "food-rest", None, z=1)
    f.slot("knife", "tool", knife(), joint="150,730", part="Knife", z=1)
    f.slot("food", "food-turn", FOODS["Italy"][0](364, 822, 86), z=1), f.variant("food.cut", FOODS["Italy"][1](364, 826))
    for country in ("USA", "China"):
        whole, cut, *_ = FOODS[country]
        f.variant(f"food.{country}", whole(364, 822, 84)), f.variant(f"food.cut-{country}", cut(364, 826))
        f.skins[country] = {"food": f"food.{country}", "food.cut": f"food.cut-{country}"}
    f.skins["Italy"] = {}
    for s, bone, fc, cuff, h, joint, at in (("r", skin_fr, fore_r, cuff_r, hold, "512,772", (468, 626, 1)), ("l", skin_fl, fore_l, cuff_l, fist, "150,730", (172, 622, -1))):
        side = "Left" if s == "l" else "Right"
        f.slot(f"hand-{s}", f"hand-{s}", h, skin, joint=joint, part=f"SkinForearm{side}", z=2)
        f.variant(f"hand-{s}.open", move(palm(s == "l"), turn=134 if s == "l" else -134, about="0,0"), skin, "0,0")
        if s == "l": f.variant("hand-l.grip", grip, skin, "128,772")
        f.slot(f"forearm-{s}", f"fore-{s}", bone, skin, part=f"SkinForearm{side}", z=2)
        f.slot(f"glove-{s}", f"fore-{s}", None, part="Glove", z=2)    # its hem, which only short sleeves leave in sight
        f.slot(f"fore-{s}", f"fore-{s}", fc, white, part=f"ClothSleeve{side}", z=2)
        f.variant(f"fore-{s}-line.raised", split(raised(fc, *at), white)[1])
        f.slot(f"cuff-{s}", f"fore-{s}", cuff, white, part=f"ClothSleeve{side}", fixed=("#EE4F3A",), z=2)
    woman(f)
    return f
