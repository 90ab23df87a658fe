"""Everything the chef can wear, item by item: python3 tools/art/stage/looks.py writes the chef with all of it.

Beside chef.json stands parts.json: `slots` names the slots of each part of the look, the hindmost first; `items` gives for
each exchangeable item, which is a skin of its name in chef.json, the colours of the slots that it dyes; `dyed` are the slots
that take the chosen swatch, `swatches` the colours by number, `offers` the numbers that a part can have.

An item is a skin of chef.json. It fills the slots of its part of the look, and one item serves all layers of that part
(hair: top, middle, sides and bottom). What a slot shows in its base colour takes the swatch that the player picks.
hair-top is what a hat hides: every hat empties it, so it may be as high as it likes. The hairline below it belongs to
hair-sides, which ends under the band of a hat.
"""
import math
import moves, poses, sleep
from blades import KNIVES
from catalogue import catalogue
from chef import *
from draw import _dots
from gloves import gloves
from hats import COLLECTION, hats, star_at
from headgear import HEADGEAR
from vegetables import VEGETABLES

COLLECTION.update(HEADGEAR)

NIGHTBLUE, BLOND = tones("#4569AA", "#2E4A7D", "#8FB0E0", "#223A68"), tones("#F7C95C", "#DB9A3C", "#FFE9A8", "#B5742A")
gloss = lambda points, width=14: brush(points, "#FFFFFF", width, both=True, alpha=.33)

def curls(points, out=.32, closed=True):
    """An outline of round curls from point to point."""
    z, dots = [d.z for d in _dots(points)], []
    if sum((a.conjugate() * b).imag for a, b in zip(z, z[1:] + z[:1])) < 0: out = -out    # always outwards
    for a, b in zip(z, z[1:] + z[:1] if closed else z[1:]):
        mid = (a + b) / 2 + (b - a) * -1j * out
        dots += [Dot(a, 3), Dot(a + (mid - a) * .62 + (b - a) * -1j * out * .3), Dot(mid), Dot(b + (mid - b) * .62 + (b - a) * -1j * out * .3)]
    return shape(dots if closed else dots + [Dot(z[-1], 0)], closed)

# ---------------------------------------------------------------------------------------------------- hair
def hairs(f):
    h, dye = HAIR, HAIR.base
    # a man's first hair: combed over from a parting
    top = part("146,344!8 134,290 160,232 226,198 300,186 392,182 468,212 502,276 500,342!8 484,318 456,296 400,300 330,310 262,304 214,292! 190,306 166,326", h,
               brush("218,292 236,262 292,238", h.dark, 10), brush("262,300 320,276 400,266", h.dark, 9), brush("352,304 420,286 470,262", h.dark, 9), gloss("176,250 236,214 330,202"), gloss("352,206 410,204 452,222", 10), light=(-10, -12))
    f.item("hair_male_3", ("hair-top", top, dye), ("hair-sides", None, dye))

    # a tall quiff over short sides
    short = part("190,322! 152,322 134,350 126,402!5 150,398! 154,428!4 172,404 182,356", h, gloss("148,340 140,360 138,380", 9), light=(-8, -4)) + \
        part("438,312! 470,308 494,326 506,384!5 488,378! 482,410!4 468,386 452,346", h, gloss("464,322 480,338 486,356", 9), light=(-8, -4))
    quiff = part("150,346!8 142,296 166,254 150,226 178,178 250,150 300,98 392,72 474,96 508,150 492,206!14 470,176 440,178 462,212 490,262 500,340!8 478,304 430,286 360,298 280,312 210,306 178,320", h,
                 brush("196,300 206,232 300,172", h.dark, 12), brush("262,306 290,226 400,150", h.dark, 13), brush("352,294 396,244 432,190", h.dark, 11), gloss("196,196 262,166 318,112", 18), gloss("352,96 400,88 440,98", 11), light=(-12, -12))
    f.item("hair_male_1", ("hair-top", quiff, dye), ("hair-sides", short, dye))

    # a mop of curls
    mop = part(curls("150,340 118,292 130,232 186,186 250,150 332,138 412,150 474,190 512,246 516,304 494,346 446,322 396,336 346,318 292,336 240,322 194,340"), h,
               brush("196,250 222,226 256,236 250,262", h.dark, 10), brush("300,220 330,196 366,206 360,232", h.dark, 10), brush("408,250 434,230 462,244 452,270", h.dark, 10), gloss("158,236 186,208 214,196", 12), gloss("256,176 290,164 318,164", 12), light=(-10, -11))
    sides = part(curls("168,322 124,346 106,396 128,440 160,424 170,380"), h, gloss("132,360 126,380 130,396", 9), light=(-8, -6)) + part(curls("462,306 474,370 486,412 514,424 530,380 506,330"), h, light=(-8, -6))
    f.item("hair_male_2", ("hair-top", mop, dye), ("hair-sides", sides, dye))

    # swept back into a knot
    knot = part(oval(356, 142, 62, 54, -8), h, brush("322,164 350,116 398,122", h.dark, 10), brush("340,184 384,172 404,140", h.dark, 8), gloss("314,130 328,108 352,100", 11), light=(-8, -9))
    back = part("148,350!8 138,300 162,238 232,194 330,176 426,192 484,238 504,300 498,346!8 480,316 440,292 372,282 300,284 230,296 180,318", h,
                brush("186,312 226,240 318,188", h.dark, 10), brush("268,286 300,232 340,190", h.dark, 9), brush("372,280 382,232 364,190", h.dark, 9), brush("444,290 440,240 392,196", h.dark, 9), gloss("176,262 206,226 250,204"), light=(-10, -12))
    f.item("hair_male_4", ("hair-top", knot + back + part("322,190!6 352,178 392,188!6 390,206!6 354,198 324,208!6", KERCHIEF, light=(-2, -5), width=7), dye, KERCHIEF.base, KERCHIEF.shade), ("hair-sides", short, dye))

    # a flat top
    flat = part("148,348!8 140,280 142,206!26 160,158 236,146 322,134 404,138 474,142!26 498,190 506,268 500,344!8 482,314 440,298 368,300 290,306 220,308 180,320", h,
                brush("196,300 192,240 206,190", h.dark, 10), brush("268,296 264,240 274,182", h.dark, 9), brush("348,290 350,232 344,178", h.dark, 9), brush("430,286 440,228 428,178", h.dark, 10), gloss("166,230 168,190 196,172", 16), gloss("262,158 320,150 366,152", 12), light=(-12, -11))
    f.item("hair_male_5", ("hair-top", flat, dye), ("hair-sides", None, dye))

    # long, and parted in the middle
    mane = part("160,262! 122,330 102,420 108,496 92,560!10 146,596 220,584 320,600 424,586 500,590 552,550!10 534,486 542,416 520,326 478,262!", h, brush("124,400 112,480 124,560", h.dark, 9, both=True), brush("522,390 532,470 516,550", h.dark, 9, both=True), light=(-12, -8))
    locks = part("206,318! 156,322 122,372 110,440 120,500 104,556!6 146,548 166,510 160,458 170,404 190,356", h, brush("184,334 146,392 136,520", h.dark, 9), gloss("134,376 122,420 124,452", 11), light=(-9, -5)) + \
        part("434,306! 486,312 520,362 532,428 520,488 538,542!6 496,536 474,500 480,448 468,394 450,346", h, brush("458,324 494,382 504,508", h.dark, 9), gloss("494,344 514,390 518,424", 11), light=(-9, -5))
    middle = part("136,398!8 118,316 146,236 222,190 318,176 426,190 494,236 518,312 504,388!8 494,346 450,320 388,304 320,250! 256,306 196,328 160,352", h, brush("314,244 250,238 178,310", h.dark, 11), brush("326,244 400,240 468,300", h.dark, 11), gloss("158,276 196,226 262,202", 16), gloss("390,202 432,214 464,240", 11), light=(-11, -12))
    f.item("hair_male_6", ("hair-bottom", mane, dye), ("hair-sides", locks, dye), ("hair-top", middle, dye))

    # ------------------------------------------------------------------------------------------------ women
    # the first one, with what shows without a hat: a parting and a ribbon
    g = GINGER
    dome = part("138,372!8 124,300 150,232 222,190 320,178 422,188 488,232 512,304 500,380!8 484,336 440,318 384,304 322,286! 262,304 204,320 160,340", g,
                brush("316,282 250,262 186,300", g.dark, 10), brush("328,282 396,262 460,300", g.dark, 10), gloss("160,270 196,226 262,202", 16), gloss("392,204 430,214 458,236", 10), light=(-10, -12))
    band = part("150,262!8 214,206 318,190 424,204 494,258!8 500,292!6 430,240 320,226 214,242 142,296!6", NIGHTBLUE, light=(-3, -8), width=8)
    tie = part("404,196! 372,150 392,132 424,158 430,190! 458,146 486,152 484,184 444,212!", NIGHTBLUE, brush("412,196 396,170 392,152", NIGHTBLUE.dark, 6), brush("440,202 460,178 470,168", NIGHTBLUE.dark, 6), light=(-5, -6), width=8) + part(oval(426, 200, 17, 15), NIGHTBLUE, light=(-3, -4), width=7)
    f.skins["hair_female_3"].update({n: f"{n}.hair_female_3" for n in ("hair-top", "hair-top-line")})
    f.variant("hair-top.hair_female_3", dome + band + tie, g.base, fixed=(*NIGHTBLUE,))
    f.items["hair_female_3"]["hair-top"] = g.base

    # a bob with a straight fringe
    back = part("160,262! 116,330 96,430 92,520 104,592!14 200,604 320,606 440,604 540,588!14 552,510 544,420 520,330 478,262!", h, brush("120,420 112,500 122,580", h.dark, 9, both=True), brush("526,420 534,500 524,572", h.dark, 9, both=True), light=(-12, -8))
    cheeks = part("196,316! 150,318 112,372 96,452 92,540 106,588!12 150,592 176,568!10 168,520 172,450 184,392 206,340", h, brush("176,336 146,420 138,560", h.dark, 10), gloss("132,372 114,432 110,492", 13), light=(-12, -6)) + \
        part("430,306! 486,310 526,366 544,444 550,530 534,580!12 494,584 470,560!10 480,512 478,440 464,380 440,332", h, brush("462,326 494,410 504,552", h.dark, 10), gloss("488,344 512,396 520,440", 11), light=(-12, -6))
    fringe = part("128,400!6 118,318 146,236 220,192 320,178 424,190 494,236 520,316 510,390!6 496,352 470,350!4 440,354 400,346! 362,352 322,346! 280,356 240,352! 206,360 172,362!4 142,368", h,
                  brush("240,350 232,300 256,258", h.dark, 9), brush("322,344 320,292 330,250", h.dark, 9), brush("400,344 404,296 392,256", h.dark, 9), gloss("156,288 186,232 262,204", 18), gloss("384,204 436,216 470,246", 12), light=(-11, -12))
    f.item("hair_female_1", ("hair-bottom", back, dye), ("hair-sides", cheeks, dye), ("hair-top", fringe, dye))

    # a cloud of curls
    cloud = part(curls("160,300 92,312 48,370 40,440 72,508 122,546 180,552 226,520 410,514 462,546 516,540 566,500 592,432 580,360 536,308 470,300 430,420 200,420", .3), h, brush("84,400 70,440 90,470", h.dark, 10), brush("112,480 130,508 160,512", h.dark, 9), brush("548,400 560,440 540,470", h.dark, 10), gloss("70,370 96,340 124,334", 13), light=(-12, -10))
    crown = part(curls("128,346 74,300 80,228 128,166 196,118 276,92 360,92 440,114 508,160 554,224 560,296 512,344 458,314 408,330 360,308 310,322 262,312 212,334 168,320", .26), h,
                 brush("150,236 176,208 210,216 206,246", h.dark, 11), brush("268,176 300,150 336,162 328,192", h.dark, 11), brush("402,196 432,176 464,192 452,222", h.dark, 11), brush("318,262 344,244 372,256 362,280", h.dark, 10), gloss("110,224 140,184 178,158", 16), gloss("228,126 268,114 306,114", 14), light=(-12, -12))
    temples = part(curls("176,318 138,332 122,372 138,408 160,388 172,350", .3), h, light=(-7, -5), width=8) + part(curls("456,306 470,350 484,388 508,400 520,364 500,322", .3), h, light=(-7, -5), width=8)
    f.item("hair_female_2", ("hair-middle", cloud, dye), ("hair-sides", temples, dye), ("hair-top", crown, dye))

    # pinned up, with two loose strands
    bun = part(oval(330, 122, 92, 78, -6), h, brush("262,152 300,76 392,92", h.dark, 12), brush("282,182 360,180 404,128", h.dark, 11), brush("312,150 332,118 366,124", h.dark, 9), gloss("258,112 280,76 322,60", 15), light=(-10, -11))
    swept = part("140,392!8 122,318 146,240 222,196 326,180 428,194 496,242 516,316 504,384!8 488,336 446,296 372,270! 300,286 220,304 168,344", h, brush("188,326 232,252 312,198", h.dark, 11), brush("262,290 300,240 336,200", h.dark, 10), brush("400,276 400,236 368,198", h.dark, 10), brush("468,306 460,250 408,204", h.dark, 10), gloss("162,272 198,226 256,202", 16), light=(-11, -12))
    clip = part("256,190!6 330,172 410,188!6 414,212!6 332,194 254,214!6", JADE, light=(-2, -5), width=7)
    strands = part("206,318! 156,322 124,366 116,430 126,492 108,540!5 156,520 172,462 168,404 184,360", h, brush("184,332 152,384 146,470", h.dark, 8), gloss("138,368 130,410 134,446", 10), light=(-8, -5)) + \
        part("434,308! 488,314 516,358 524,420 514,480 532,528!5 486,510 468,452 472,396 456,350", h, brush("460,324 488,380 492,460", h.dark, 8), light=(-8, -5))
    f.item("hair_female_4", ("hair-sides", strands, dye), ("hair-top", bun + swept + clip, dye, *JADE))

    # two plaits over the shoulders
    b, plaits = BLOND, []
    for x, lean in ((118, -1), (516, 1)):
        at = lambda a, y: (x + a + lean * (y - 490) * .13, y)
        edge = [at(-26, 470), at(-43, 512), at(-30, 545) + (3,), at(-42, 580), at(-28, 612) + (3,), at(-38, 646), at(-24, 676) + (3,), at(-16, 700), at(16, 700), at(24, 676) + (3,), at(38, 646), at(28, 612) + (3,), at(42, 580), at(30, 545) + (3,), at(43, 512), at(26, 470)]
        folds = [i for k, y in enumerate((500, 534, 568, 602, 636)) for i in brush([at((-40, 40)[k % 2], y - 6), at((-8, 8)[k % 2], y + 12), at((16, -16)[k % 2], y + 38)], b.dark, 11, both=True)]
        tuft = part([at(-15, 700), at(15, 700), at(32, 752) + (4,), at(8, 742), at(-4, 764) + (4,), at(-12, 742), at(-30, 750) + (4,)], b, light=(-6, -4), width=8)
        plaits += tuft + part(edge, b, folds, light=(-10, -6)) + part(box(at(0, 700)[0] - 24, 688, 48, 24, 10), RED, light=(-3, -5), width=7)
    front = part("200,316! 150,318 118,372 108,440 122,506!10 154,500 164,440 176,388 204,346", b, brush("180,336 150,400 140,490", b.dark, 10), gloss("138,366 124,412 124,448", 12), light=(-11, -6)) + \
        part("430,306! 488,312 518,364 526,432 512,496!10 480,488 472,430 460,376 436,334", b, brush("460,326 486,390 494,480", b.dark, 10), gloss("486,344 504,384 508,420", 10), light=(-11, -6))
    parted = part("134,386!8 118,312 146,236 222,192 318,178 424,190 490,234 516,308 504,380!8 484,336 442,312 384,296 318,262! 262,296 206,318 166,344", b, brush("312,258 244,262 176,312", b.dark, 11), brush("326,258 402,262 468,306", b.dark, 11), brush("306,240 246,228 190,258", b.dark, 8), gloss("158,268 198,224 262,202", 16), gloss("388,204 430,214 462,240", 11), light=(-11, -12))
    f.item("hair_female_5", ("hair-middle", plaits, b.base, *RED), ("hair-sides", front, b.base), ("hair-top", parted, b.base))

    # short, and swept to the side
    wisps = part("204,316! 154,320 126,362 118,412 134,458!5 156,436 168,396 190,350", h, gloss("138,366 132,398", 9), light=(-7, -5)) + part("436,306! 484,310 512,350 520,400 506,446!5 484,424 472,384 452,340", h, gloss("488,340 504,372", 9), light=(-7, -5))
    swept = part("132,404!8 116,318 142,234 220,188 320,174 430,190 498,240 520,314 506,388!8 492,346 466,312 432,288! 396,326 318,352 232,360 176,372", h, brush("430,284 340,300 226,332", h.dark, 12), brush("424,262 330,252 196,298", h.dark, 11), brush("408,232 320,214 216,238", h.dark, 9), gloss("146,300 172,240 230,208", 16), gloss("398,204 446,222 478,254", 11), light=(-11, -12))
    f.item("hair_female_6", ("hair-sides", wisps, dye), ("hair-top", swept, dye))

    # a tail high up
    tail = part("420,170! 470,108 548,116 594,180 606,270 590,352 606,430!8 556,410 528,348 534,276 512,220 470,206", h, brush("452,168 520,170 556,250 560,380", h.dark, 12), brush("474,140 556,170 582,260", h.dark, 9), gloss("488,136 530,136 560,160", 12), light=(-10, -9))
    drawn = part("138,390!8 122,316 146,238 222,192 322,178 426,190 494,238 514,312 502,382!8 484,330 442,298 372,282 300,286 220,304 170,340", h, brush("186,322 240,256 376,208", h.dark, 11), brush("272,286 320,240 400,208", h.dark, 10), brush("366,278 396,248 420,216", h.dark, 9), brush("460,300 464,260 444,222", h.dark, 9), gloss("158,276 194,228 258,202", 16), light=(-11, -12))
    hoop = part(oval(434, 186, 36, 28, 36), PINK, light=(-4, -5), width=8)
    f.item("hair_female_7", ("hair-sides", wisps, dye), ("hair-top", tail + drawn + hoop, dye, *PINK))

# ---------------------------------------------------------------------------------------------------- beards
def beards(f):
    h, dye, hole = HAIR, HAIR.base, "254,500!10 322,494 392,490!10 396,540 326,582 260,548"
    f.item("facial_hair_male_4", ("moustache", None, dye))
    full = part(shape("142,416!4 136,486 148,552 188,600 248,622 322,634 390,620 448,594 490,540 502,480 498,404!4 482,440 466,470 430,470 396,456 320,468 244,462 206,478 176,474 158,450") + shape(hole), h,
                brush("176,510 190,556 226,592", h.dark, 11), brush("246,584 272,606 306,620", h.dark, 10), brush("474,490 460,546 424,584", h.dark, 11), brush("396,578 376,600 344,618", h.dark, 10), gloss("156,490 164,536 186,570", 13), light=(-9, -11))
    bushy = part("318,474! 286,456 244,462 212,486 198,520!8 240,524 284,520 320,500! 356,514 402,514 444,504!8 426,472 392,450 350,452", h, brush("300,476 260,484 226,508", h.dark, 8), brush("338,472 380,474 414,494", h.dark, 8), gloss("236,478 262,468 286,470", 9), light=(-6, -8))
    f.item("facial_hair_male_1", ("beard", full, dye), ("moustache", bushy, dye))

    goat = part("284,566!6 326,574 366,562!6 372,594 352,618 326,630!7 302,620 280,596", h, brush("312,584 314,604 324,620", h.dark, 8), gloss("290,588 296,602 304,612", 7), light=(-8, -7))
    thin = part("318,486! 290,474 250,486 214,484 188,454 178,432!4 172,470 196,504 248,512 292,504 320,494! 348,500 392,504 442,490 462,452 454,418!4 446,444 424,470 388,474 346,468", h, gloss("204,488 240,498 276,490", 7), light=(-4, -7), width=8)
    f.item("facial_hair_male_2", ("beard", goat, dye), ("moustache", thin, dye))

    walrus = part("318,470! 276,448 222,458 180,502 160,566 172,604!7 214,590 240,560 268,540 318,528! 366,536 396,552 424,578 466,590!7 476,548 454,486 412,448 358,446", h,
                  brush("296,472 234,496 194,570", h.dark, 11), brush("302,498 262,514 224,560", h.dark, 9), brush("342,470 404,488 444,560", h.dark, 11), brush("338,496 376,508 414,548", h.dark, 9), gloss("188,520 212,482 250,466", 13), light=(-8, -11))
    f.item("facial_hair_male_3", ("moustache", walrus, dye), empty=("beard",))

    chops = part("150,404!4 142,470 156,536 196,578!6 226,560 214,520 186,490 170,440", h, brush("162,440 174,500 200,548", h.dark, 10), gloss("156,460 164,506", 10), light=(-7, -6)) + \
        part("490,394!4 500,460 488,526 450,572!6 418,554 430,512 456,480 472,430", h, brush("480,430 468,490 444,540", h.dark, 10), light=(-7, -6))
    short = part("318,484! 290,466 252,470 224,494 216,512!6 258,520 292,512 320,500! 350,510 384,514 426,502!6 416,484 388,464 348,464", h, gloss("244,488 268,478", 8), light=(-5, -7), width=8)
    f.item("facial_hair_male_5", ("beard", chops, dye), ("moustache", short, dye))

# ---------------------------------------------------------------------------------------------------- glasses, earrings
def rims(f):
    """Frames are rings, so that their colour can change between two dark edges."""
    a, b = (246, 408), (386, 400)
    def pair(outer, inner, tone, bridge, alpha=.13, arms=True):
        art = []
        for x, y in (a, b): art += [Ink(inner(x, y), "#FFFFFF", alpha=alpha)] + line([(x - 31, y - 8), (x - 24, y - 24), (x - 10, y - 32)], "#FFFFFF", 7, .8)
        if arms: art += part("196,396! 160,384 140,388!3 140,400!3 162,398 198,412!", tone, light=None, width=6) + part("436,388! 476,374 496,376!3 497,388!3 476,388 438,402!", tone, light=None, width=6)
        art += part(bridge, tone, light=None, width=6)
        return art + sum((part(outer(x, y) + inner(x, y), tone, light=(-2, -4), width=6) for x, y in (a, b)), [])
    f.item("glasses_unisex_1", ("glasses", pair(lambda x, y: oval(x, y, 61, 60), lambda x, y: oval(x, y, 46, 45), GOLD, "300,396!2 316,386 334,394!2 332,408!2 316,400 302,410!2"), GOLD.base))
    square = lambda k: lambda x, y: shape([(x - 62 + k, y - 44 + k, 16), (x, y - 50 + k), (x + 62 - k, y - 48 + k, 16), (x + 58 - k, y + 20), (x + 34 - k * .4, y + 46 - k, 20), (x - 34 + k * .4, y + 48 - k, 20), (x - 58 + k, y + 20)])
    f.item("glasses_unisex_2", ("glasses", pair(square(0), square(17), RED, "298,384!2 316,376 336,382!2 334,400!2 316,394 300,402!2"), RED.base))
    heart = lambda k: lambda x, y: move(shape("0,-26! 18,-52 52,-54 66,-24 52,16 0,58!8 -52,16 -66,-24 -52,-54 -18,-52"), x, y - 2, scale=1 - k, about="0,0", turn=-3)
    shades = []
    for x, y in (a, b):
        shades += part(heart(0)(x, y), PINK, fill(heart(.24)(x, y), "#5B2A5E"), light=(-3, -5), width=7) + line([(x - 36, y - 8), (x - 30, y - 26), (x - 16, y - 33)], "#FFFFFF", 9, .75)
    f.item("glasses_unisex_3", ("glasses", part("180,380! 150,374 138,380!3 140,392!3 156,390 184,398!", PINK, light=None, width=6) + part("444,370! 480,362 498,368!3 498,380!3 480,376 446,388!", PINK, light=None, width=6) +
                                part("294,388!2 316,376 340,382!2 338,400!2 316,394 298,406!2", PINK, light=None, width=6) + shades, PINK.base, "#5B2A5E"))
    wing = lambda k: lambda x, y: move(shape("-58,-26!10 -20,-40 30,-44 74,-64!12 66,-14 44,30 0,44 -40,28"), x, y, scale=1 - k, about="0,0", flip=x < 320)
    f.item("glasses_unisex_4", ("glasses", pair(wing(0), wing(.27), PINK, "300,398!2 316,388 334,394!2 332,410!2 316,402 302,412!2"), PINK.base))
    lens = fill(oval(*b, 48), "#FFFFFF", .16) + line([(b[0] - 30, b[1] - 8), (b[0] - 22, b[1] - 26), (b[0] - 8, b[1] - 34)], "#FFFFFF", 8, .8)
    chain = line("438,420 470,470 474,540 440,600", INK, 13) + line("438,420 470,470 474,540 440,600", GOLD.base, 5)
    f.item("glasses_unisex_5", ("glasses", lens + chain + part(oval(*b, 63) + oval(*b, 47), GOLD, light=(-3, -5), width=7), GOLD.base))
    f.item("glasses_none", empty=("glasses",)), f.item("earrings_none", empty=("earrings",))
    hoop = lambda x, y: part(oval(x, y, 27, 30) + oval(x, y, 14, 17), GOLD, light=(-2, -4), width=6)
    f.item("earrings_female_1", ("earrings", hoop(118, 492) + hoop(516, 480), GOLD.base))
    drop = lambda x, y: part(oval(x, y - 22, 9), GOLD, light=None, width=6) + part([(x, y - 14, 2), (x + 17, y + 16), (x, y + 34), (x - 17, y + 16)], RED, shine([(x - 6, y + 18), (x - 5, y + 6)], 6, .8, dot=False), light=(-4, -4), width=7)
    f.item("earrings_female_2", ("earrings", drop(118, 490) + drop(516, 478), RED.base, *GOLD))

    f.item("earrings_female_3", ("earrings", star_at(118, 486, 27, GOLD, 7) + star_at(516, 474, 27, GOLD, 7), GOLD.base))
    cherries = lambda x, y: line([(x, y - 24), (x - 12, y + 8)], INK, 12) + line([(x, y - 24), (x + 14, y + 12)], INK, 12) + line([(x, y - 24), (x - 12, y + 8)], GREEN.base, 5) + line([(x, y - 24), (x + 14, y + 12)], GREEN.base, 5) + \
        sum((part(oval(x + a, y + c, 15), RED, shine([(x + a - 6, y + c - 1), (x + a - 2, y + c - 7)], 4, .8, dot=False), light=(-3, -4), width=6) for a, c in ((15, 20), (-13, 14))), [])
    f.item("earrings_female_4", ("earrings", cherries(118, 494) + cherries(516, 482), RED.base, GREEN.base))

# ---------------------------------------------------------------------------------------------------- clothes
def arm(x, y, side, tone, upper=(), fore=(), cuff=None, short=False):
    """A sleeve as the chef's own, with a pattern; short: it ends above the elbow."""
    e, w, q = y + UPPER, y + UPPER + FORE, lambda *p: [(x + side * a, b, *r) for a, b, *r in p]
    if short:
        cut = q((-8, y - 54), (20, y - 50), (46, y - 26), (58, y + 24), (62, y + 84, 8), (0, y + 100), (-46, y + 84, 8), (-38, y + 40), (-26, y + 6), (-22, y - 30))
        return part(cut, tone, *upper, line(q((66, y + 74), (0, y + 88), (-50, y + 72)), tone.dark, 5), light=(-7, -4), edge=shape(q((-26, y + 6), (-38, y + 40), (-46, y + 84, 8), (0, y + 100), (62, y + 84, 8), (58, y + 24), (46, y - 26), (20, y - 50), (-8, y - 54)), False)), None, None
    outer = q((-8, y - 54), (20, y - 50), (46, y - 26), (55, y + 24), (56, y + 82), (R, e), (36, e + 36), (0, e + R), (-36, e + 36), (-R, e))
    dim = [brush(q((50, y + 16), (48, y + 90), (40, e + 16), (8, e + 50)), tone.shade, 22, both=True)] if side > 0 else []
    top = part(outer + q((-38, y + 70), (-26, y + 12), (-22, y - 30)), tone, *upper, *dim, edge=shape(outer + q((-40, y + 66)), False), light=None) + brush(q((-41, y + 70), (-35, y + 44), (-23, y + 8)), INK, 9)
    r = R - 4.5
    low = part(q((-r, e), (-r * .71, e - r * .71), (0, e - r), (r * .71, e - r * .71), (r, e), (r - 1, w - 4, 0), (1 - r, w - 4, 0)), tone, *fore, brush(q((r - 4, e - 12), (r - 5, e + 30), (r - 3, w)), tone.shade, 16, both=True), edge=shape(q((R, e), (R - 1, w)), False), light=None)
    end = part(f"{x - 50},{w - 24}!13 {x},{w - 18} {x + 50},{w - 24}!13 {x + 47},{w + 24}!14 {x},{w + 29} {x - 47},{w + 24}!14", cuff or tone, light=(-8, -5) if side < 0 else (-5, -6))
    return top, low, end

def suit(f, name, coat, tone, upper=lambda x, y, s: (), fore=lambda x, y, s: (), cuff=None, short=False, apron=None, scarf=None, fixed=()):
    """All layers of one set of clothes; tone: what takes the chosen colour."""
    layers = [("coat", coat, tone.base, *fixed)]
    for s, x, y, side in (("l", 172, 622, -1), ("r", 468, 626, 1)):
        top, low, end = arm(x, y, side, tone, upper(x, y, side), fore(x, y, side), cuff, short)
        layers.append((f"sleeve-{s}", top, tone.base, INK, *fixed))
        if low:
            layers += [(f"fore-{s}", low, tone.base, *fixed), (f"cuff-{s}", end, None if cuff else tone.base, *fixed)]
            lines = split(raised(low, x, y, side), tone.base, fixed)[1]
            if len(lines) > 1: layers.append((f"fore-{s}-line.raised", lines, None))    # a plain sleeve has the chef's own
    empty = [n for s in "lr" for n in ((f"fore-{s}", f"fore-{s}-line.raised", f"cuff-{s}") if short else ())]
    for slot, art in (("apron", apron), ("scarf", scarf)):
        if art: layers.append((slot, *art))
        else: empty.append(slot)
    f.item(name, *layers, empty=tuple(empty))
    if cuff: f.items[name].update({"cuff-l": "#FFFFFF", "cuff-r": "#FFFFFF"})

def clothes(f):
    f.item("cloth_male_8", *[(n, None, WHITE.base) for n in ("coat", "sleeve-l", "sleeve-r", "fore-l", "fore-r")], ("apron", None, APRON.base), ("scarf", None, KERCHIEF.base))
    button = lambda x, y, t=GOLD: part(oval(x, y, 11), t, light=None, width=6)

    # the jacket of a great kitchen: two rows of buttons and a stand-up collar
    front = part(COAT, WHITE, fill("330,560! 420,560! 450,700 446,870! 330,870!", WHITE.shade, .55), line("412,566 432,700 430,866", WHITE.dark, 6), *[button(x, y, RED) for y in (668, 738, 808) for x in (286, 398)], light=(-10, -4))
    collar = part("222,548!10 322,576 424,544!10 436,588!10 384,606 330,640!6 274,612 214,598!10", WHITE, line("218,584 272,598 330,626 384,592 438,574", RED, 9), light=(-6, -8)) + line("330,634 328,604", INK, 7)
    suit(f, "cloth_unisex_1", front, WHITE, cuff=RED, scarf=(collar, WHITE.base, *RED), fixed=(*RED,))

    # striped jersey and dungarees
    stripes = lambda ys, x0=90, x1=550: [Ink(shape([(x0, y), ((x0 + x1) / 2, y + 10), (x1, y)], False), None, "#E9503C", 17) for y in ys]
    jersey = part(COAT, PAPER, stripes((600, 650, 700, 750, 800)), light=(-10, -4))
    bib = [Ink(shape(COAT), inside=fill("214,540! 248,540! 252,680! 216,680!", NIGHTBLUE) + fill("392,540! 426,540! 424,680! 388,680!", NIGHTBLUE) +
               part("216,664!10 322,672 428,664!10 434,728 478,752 520,766! L520,880! L110,880! L110,766! 168,750 210,728", NIGHTBLUE, line("232,684 322,692 412,684", NIGHTBLUE.light, 5), line("270,880 270,760!14 374,760!14 374,880", NIGHTBLUE.dark, 6), light=(-8, -6), width=8)),
           Ink(shape(box(90, 700, 460, 176, 0, 0)), inside=line(COAT, INK, 9))] + button(232, 676) + button(410, 676)
    hoops = lambda x, y, s: (stripes((y - 30, y + 16, y + 62, y + 108, y + 154), x - 70, x + 70),)
    suit(f, "cloth_unisex_2", jersey, PAPER, hoops, lambda x, y, s: (stripes((y + 108, y + 154), x - 70, x + 70),), scarf=(part("226,552!10 322,580 420,548!10 424,588!12 322,620 222,590!12", PAPER, line("222,578 322,608 424,574", RED, 7), light=(-6, -8)), PAPER.base, "#E9503C", RED.base),
         apron=(bib, NIGHTBLUE.base, *GOLD), fixed=("#E9503C",))
    for n in ("coat", "sleeve-l", "sleeve-r", "fore-l", "fore-r", "cuff-l", "cuff-r", "scarf"): f.items["cloth_unisex_2"][n] = PAPER.base

    # a holiday shirt with short sleeves
    teal = tones("#46B3A2", "#2F8A86", "#9FE0D2", "#226A6C")
    def blooms(*spots):
        a = []
        for x, y, r, c in spots: a += [Ink(oval(px, py, r * .5), c) for px, py in ring(x, y, r * .6, 5)] + [Ink(oval(x, y, r * .34), "#FFC93C")]
        return a
    leafs = lambda *spots: [i for x, y, t in spots for i in brush([(x, y), (x + 26 * math.cos(t), y + 26 * math.sin(t)), (x + 54 * math.cos(t + .3), y + 54 * math.sin(t + .3))], teal.dark, 18, both=True)]
    shirt = part(COAT, teal, leafs((220, 690, 2), (400, 640, .4), (300, 780, 1), (430, 780, 2.6), (180, 800, 0)), blooms((238, 664, 28, "#FFF6E3"), (404, 690, 30, "#FF9DBB"), (268, 770, 30, "#FF9DBB"), (392, 806, 28, "#FFF6E3"), (176, 740, 24, "#FFF6E3"), (466, 746, 24, "#FFF6E3")), line("322,640 326,866", teal.dark, 6), light=(-10, -4))
    neck = part("262,556! 322,612 384,552! 388,600 324,668! 262,606", CLOTH, brush("262,570 322,626 384,566", CLOTH.shade, 14, both=True), light=None, width=0) + part("214,552!8 268,560 322,650!6 290,668!8 252,632 206,604!10", teal, light=(-5, -7)) + part("436,546!8 380,556 326,650!6 358,666!8 400,624 444,594!10", teal, light=(-5, -7))
    suit(f, "cloth_unisex_3", shirt, teal, lambda x, y, s: (blooms((x - 6, y + 6, 26, "#FFF6E3"), (x + 26, y + 62, 22, "#FF9DBB"), (x - 34, y + 66, 18, "#FFF6E3")),), short=True, scarf=(neck, teal.base, *CLOTH), fixed=("#FFF6E3", "#FF9DBB", "#FFC93C"))

    # silk with knotted loops
    silk = tones("#E9503C", "#B93230", "#FF9A80", "#8C2226")
    loop = lambda y: line([(290, y), (322, y + 3), (356, y)], GOLD.base, 9) + part(oval(324, y + 2, 12), GOLD, light=None, width=6)
    body = part(COAT, silk, [i for x, y in ((214, 700), (430, 706), (250, 800), (400, 806)) for i in line(oval(x, y, 26), silk.shade, 6) + line(oval(x, y, 12), silk.shade, 5)], line("324,630 326,870", silk.dark, 7), loop(672), loop(734), loop(796), light=(-10, -4))
    stand = part("228,548!8 322,578 418,544!8 424,592!12 368,604 328,632!4 322,632!4 280,610 222,598!12", silk, line("226,590 278,600 325,622 370,594 424,582", GOLD, 8), light=(-5, -8)) + part(oval(325, 628, 13), GOLD, light=None, width=6)
    suit(f, "cloth_unisex_4", body, silk, cuff=GOLD, scarf=(stand, silk.base, *GOLD), fixed=(*GOLD,))

    # a hooded sweater with a pocket
    moss = tones("#46B3A2", "#2F8A86", "#9FE0D2", "#226A6C")
    hooded = part(COAT, moss, line("206,724! 238,700 404,700 436,724! 452,812 190,812 206,724", moss.dark, 7), line("196,838 446,838", moss.dark, 6), light=(-10, -4))
    hood = part("182,566!14 206,528 262,548 322,562 384,548 436,518!14 462,556 440,606 384,640 326,654 262,644 206,616", moss, fill("236,552 322,586 408,544 398,590 324,618 250,598", moss.dark), light=(-7, -9)) + \
        line("282,624 278,706", INK, 15) + line("366,622 372,700", INK, 15) + line("282,624 278,706 / 366,622 372,700", CLOTH.base, 7)
    suit(f, "cloth_unisex_5", hooded, moss, scarf=(hood, moss.base, CLOTH.base))

    # knitted by a grandmother, with a heart
    wool = tones("#9B7BE0", "#6B4DB8", "#C9B5F5", "#4E3596")
    zigzag = lambda y, x0=110, x1=530, n=14: line([(x0 + (x1 - x0) * k / n, y + (k % 2) * 18, 0) for k in range(n + 1)], wool.shade, 9)
    heart = lambda size, colour: fill(move(shape("0,-26! 18,-52 52,-54 66,-24 52,16 0,58!8 -52,16 -66,-24 -52,-54 -18,-52"), 322, 738, scale=size, about="0,0"), colour)
    knitted = part(COAT, wool, zigzag(640), zigzag(826), heart(1.02, wool.shade), heart(.82, "#FFF6E3"), light=(-10, -4))
    rolled = part("224,546!16 322,570 418,538!16 428,588!18 324,622 218,596!18", wool, [i for k in range(8) for i in line([(240 + k * 24, 562 + 9 * math.sin(k * .45)), (240 + k * 24, 600 + 9 * math.sin(k * .45))], wool.dark, 5)], light=(-6, -8))
    suit(f, "cloth_unisex_6", knitted, wool, lambda x, y, s: (zigzag(y + 40, x - 80, x + 80, 6),), scarf=(rolled, wool.base), fixed=("#FFF6E3",))

# ---------------------------------------------------------------------------------------------------- legs
def legs_of(f):
    """Shorter than under the first apron: the whole chef is seen only while he tries things on."""
    def shoe(x, side, tone, strap=None):
        q = lambda *p: [(x + side * a, b, *r) for a, b, *r in p]
        return part(q((-46, 984, 14), (34, 980, 14), (74, 1004), (84, 1036), (70, 1052, 12), (-50, 1052, 14)), tone, line(q((-60, 1040), (90, 1040)), tone.dark, 7), shine(q((20, 1000), (44, 1008)) if side > 0 else q((52, 1012), (30, 1002)), 8, .6, dot=False), light=(-7, -8)) + \
            (part(q((-44, 984, 6), (32, 980, 6), (36, 1000, 6), (-44, 1004, 6)), strap, light=None, width=7) if strap else [])
    leg = lambda x, w, tone, fold=True: part(f"{x - w},840! {x + w},840! {x + w - 5},996!8 {x - w + 5},996!8", tone, *([brush(f"{x + w},900 {x + 14},912 {x - 4},908", tone.dark, 9)] if fold else []), light=(-11, 0))
    brown = tones("#8A4F36", "#6A3529", "#B97E5C", "#512620")
    f.item("legs_male_1", ("legs", shadow(322, 1052, 214, 22) + leg(240, 56, NIGHT) + leg(404, 56, NIGHT) + shoe(240, -1, brown) + shoe(404, 1, brown), None))
    skirt = part("142,836! 500,836! 548,934!14 500,946 452,936 404,948 356,938 308,950 260,938 212,948 164,936 96,940!14", NIGHTBLUE, brush("196,850 186,900 160,940", NIGHTBLUE.dark, 10), brush("290,850 288,900 280,944", NIGHTBLUE.dark, 9), brush("392,850 402,896 424,940", NIGHTBLUE.dark, 9), light=(-10, -10))
    f.item("legs_female_1", ("legs", shadow(322, 1052, 200, 22) + leg(254, 40, CLOTH, False) + leg(390, 40, CLOTH, False) + shoe(254, -1, KERCHIEF) + shoe(390, 1, KERCHIEF) + skirt, None))

# ---------------------------------------------------------------------------------------------------- what he works with
def knives(f):
    """He also lays them down, when he cheers."""
    for name, draw in KNIVES.items():
        if name == "CHEFS_KNIFE": continue
        f.variant(f"knife.{name}", draw(), joint="150,730"), f.variant(f"laid.{name}", move(draw(), turn=4), joint="200,730")
        f.skins[name], f.items[name] = {"knife": f"knife.{name}", "laid.knife": f"laid.{name}"}, {}

def vegetables(f):
    for name, (whole, cut, *_) in ((n, art) for country in VEGETABLES.values() for n, art in country.items()):
        f.variant(f"food.{name}", whole(364, 822, 84)), f.variant(f"food.cut-{name}", cut(364, 826))
        f.skins[name], f.items[name] = {"food": f"food.{name}", "food.cut": f"food.cut-{name}"}, {}

# ---------------------------------------------------------------------------------------------------- skin, eyes, legs, shadow
def bare_arm(x, y, side):
    """An arm that may be seen: built like the sleeves, but slimmer."""
    e, w, r, q = y + UPPER, y + UPPER + FORE, 36, lambda *p: [(x + side * a, b, *c) for a, b, *c in p]
    outer = q((-8, y - 40), (20, y - 40), (34, y + 24), (37, y + 82), (r, e), (25, e + 25), (0, e + r), (-25, e + 25), (-r, e))
    upper = part(outer + q((-30, y + 70), (-16, y + 12)), SKIN, edge=shape(outer + q((-31, y + 66)), False), light=None)
    i = r - 4.5
    fore = part(q((-i, e), (-i * .71, e - i * .71), (0, e - i), (i * .71, e - i * .71), (i, e), (i - 5, w + 14, 0), (5 - i, w + 14, 0)), SKIN, brush(q((i - 3, e - 12), (i - 5, e + 30), (i - 6, w)), SKIN.shade, 11, both=True), edge=shape(q((r, e), (r - 5, w + 12)), False), light=None)
    return upper, fore

def rest(f):
    layers = [(n, None, SKIN.base) for n in f.slots_of("Skin") if "arm-" not in n]
    for s, x, y, side in (("l", 172, 622, -1), ("r", 468, 626, 1)):
        layers += [(f"{n}-{s}", art, SKIN.base) for n, art in zip(("arm", "forearm"), bare_arm(x, y, side))]
        f.variant(f"forearm-{s}-line.raised", [i for k in (-1, 1) for i in line([(x + k * 36, y + UPPER), (x + k * 31, y + UPPER + FORE + 12)], INK, 9)])
    f.item("skin_male_1", *layers)
    for skin in ("arm-l", "arm-r", "forearm-l", "forearm-r"):
        f.skins["skin_female_1"].update({n: v for n, v in f.skins["skin_male_1"].items() if "arm-" in n})
    for s in f.slots_of("Skin"): f.items["skin_female_1"].setdefault(s, SKIN.base)
    f.item("eyes_male_1")
    f.item("body_shadow_female_1")

def add(f):
    f.slots_of = lambda start: [s["name"] for s in f.slots if any(s["name"] in names for p, names in f.parts.items() if p.startswith(start)) and not s["name"].endswith("-line")]
    hairs(f), beards(f), rims(f), clothes(f), legs_of(f), rest(f), knives(f), gloves(f), vegetables(f)
    worn = hats(f)
    for hat in worn:                                                 # a hat hides what stands up; a wreath lies on it
        if hat == "FLOWER_CROWN": continue
        hidden = ("hair-", "earrings") if hat == "SPACE_HELMET" else "hair-top"    # what would stick out of the glass
        f.skins[hat].update({n: "none" for n in f.pictures if n.startswith(hidden)})
    f.dyed = {}                                                      # the slots of each item that take the chosen swatch
    for name, colours in f.items.items():
        base = {"cloth_unisex_2": NIGHTBLUE.base}.get(name) or max([*colours.values()] or [None], key=[*colours.values()].count)
        f.dyed[name] = [] if name in COLLECTION else [s for s, c in colours.items() if c == base != "#FFFFFF"]
    return f

if __name__ == "__main__":
    f = add(build())
    f.write({**moves.CLIPS, **sleep.CLIPS, **poses.CLIPS}, layers=moves.LAYERS)
    (f.file.parent / "parts.json").write_text(compact({"slots": f.parts, "items": f.items}) + "\n")
    catalogue(f)
