"""More hats of the collection, on the same spot as those of hats.py."""
from chef import *
from hats import FELT, PLUM, STRAW, blossom, leaf, star_at

RUST, SKYBLUE, LIME = tones("#E9503C", "#B93230", "#FF9A80", "#8C2226"), tones("#5FB6E8", "#3A86C0", "#B4E0FA", "#2A6496"), tones("#8CC152", "#5F9438", "#C3E58F", "#44702A")
IRON, BRASS = tones("#B9C4D4", "#8593AA", "#EFF4FA", "#5D6A82"), tones("#F0B83E", "#C98522", "#FFE08C", "#94601A")
DARK, ICE = tones("#4A4458", "#322D40", "#7C748F", "#221E2D"), tones("#7FE0E4", "#46B5C6", "#D6FAFA", "#2C8696")
gloss = lambda points, width=14, alpha=.45: brush(points, "#FFFFFF", width, both=True, alpha=alpha)
RIM = "136,286!20 230,298 320,296 410,284 488,258!20 498,306!18 410,332 320,344 228,346 140,336!18"

def headwrap():
    spots = [i for x, y in ((188, 236), (250, 208), (320, 196), (390, 208), (446, 240), (214, 286), (286, 262), (358, 260), (424, 284), (474, 286), (160, 300)) for i in fill(oval(x, y, 14), CLOTH)]
    knot = part("268,206! 214,150 226,112 270,120 312,176!", RUST, brush("300,184 262,150 248,130", RUST.dark, 8), light=(-6, -7)) + part("324,178! 366,112 414,104 424,142 372,204!", RUST, brush("338,184 376,142 398,128", RUST.dark, 8), light=(-6, -7))
    dome = part("142,346!8 136,288 164,232 226,196 316,184 404,194 466,230 496,284 496,322!8 430,320 330,326 232,336", RUST, spots, brush("470,300 400,270 340,214", RUST.dark, 9), brush("172,320 226,280 300,214", RUST.dark, 9), light=(-11, -12))
    return None, knot + dome + part(oval(318, 192, 34, 28), RUST, gloss("300,184 312,174 326,174", 8), light=(-5, -6))

def panama():
    pale = tones("#FFF1D2", "#E3C595", "#FFFFFF", "#B88F58")
    crown = part("180,322! 178,232 206,170 258,146 312,166 372,142 430,168 452,232 452,300! 320,336", pale, brush("312,166 308,200 316,236", pale.dark, 11), fill("170,272! 310,288 460,250! L464,306! 320,342 174,326!", DARK), line("176,276 312,290 456,254", DARK.light, 4), gloss("208,214 224,188 250,172", 16, .8), light=(-12, -8))
    return None, crown + part("84,318 130,288! 220,312 330,316 424,300 486,262! 548,262 560,290 504,330 412,350 320,358 204,354 110,342", pale, line("112,328 220,344 330,346 430,330 530,288", pale.dark, 5), light=(-4, -9))

def rasta():
    bag = part("140,314! 108,236 122,160 188,112 286,96 386,112 464,160 506,226 496,294! 320,320", LIME, fill("90,226 300,186 530,200! L530,262! 320,250 100,290!", BRASS), fill("100,284 320,246 530,254! L530,340! 100,350!", RUST), brush("212,128 190,200 200,290", DARK, 6, alpha=.35), brush("330,108 336,190 326,290", DARK, 6, alpha=.35), brush("430,148 446,210 430,284", DARK, 6, alpha=.35), gloss("140,200 160,160 204,136", 16), light=(-11, -12))
    ribs = [i for k in range(9) for i in line([(170 + k * 38, 286 - k * 3.6), (172 + k * 38, 334 - k * 3.8)], LIME.dark, 6)]
    return None, bag + part(RIM, LIME, ribs, light=(-6, -9))

def teapot():
    china = tones("#FFFDF5", "#D9D2E2", "#FFFFFF", "#A79DB8")
    handle = line("470,276 536,270 552,206 500,176 452,196", INK, 34) + line("470,276 536,270 552,206 500,176 452,196", china.base, 16)
    spout = part("176,286! 120,280 96,230 78,196!8 104,178!8 128,204 152,222 190,226!", china, light=(-6, -8))
    pot = part("148,334!10 142,260 176,200 248,170 328,164 404,174 460,208 486,266 484,306!10 320,342", china, blossom(316, 258, 44, "#FF8FB4"), leaf(232, 266, 30, 170, LIME), leaf(392, 250, 30, 0, LIME), line("160,314 320,326 478,294", SKYBLUE.base, 10), gloss("174,246 198,214 232,196", 14, .95), light=(-12, -10))
    return None, handle + spout + pot + part("238,178!12 320,152 402,172!12 396,192 320,188 244,196", china, light=(-3, -5), width=8) + part(oval(320, 142, 22, 20), SKYBLUE, light=(-4, -5), width=8)

def fez():
    cord = line("318,134 404,128 462,176 470,236", INK, 15) + line("318,134 404,128 462,176 470,236", BRASS.base, 7)
    fringe = part("454,230!6 486,228!6 498,300!4 470,310 446,300!4", BRASS, line("462,246 460,296 / 478,244 480,298", BRASS.dark, 5), light=(-4, -3), width=8)
    body = part("176,330!10 210,148!14 318,134 414,146!14 456,306!10 320,344", RUST, gloss("214,300 232,220 248,172", 16), brush("420,298 406,220 396,168", RUST.dark, 12), light=(-13, -4))
    return None, body + part(oval(314, 146, 102, 17), tones(RUST.light, RUST.base, RUST.light, RUST.dark), light=None, width=8) + cord + fringe

def turban():
    silk = tones("#F7A93B", "#D97E22", "#FFD68A", "#A65A18")
    folds = [i for p in ("150,308 240,228 420,178", "146,336 270,262 476,214", "212,340 340,286 492,258", "190,216 300,250 478,300", "240,180 360,222 490,270") for i in brush(p, silk.dark, 11, both=True)]
    dome = part("142,344!10 116,288 136,220 196,170 290,140 382,150 460,190 508,250 502,316!10 410,332 320,344 230,350", silk, folds, gloss("154,246 192,200 246,176", 18), light=(-12, -13))
    plume = part("318,170! 292,110 314,62 352,40 366,70 350,120 342,172!", CLOTH, brush("330,164 326,110 346,66", CLOTH.dark, 7), light=(-5, -5), width=8)
    return None, plume + dome + part(oval(330, 204, 34, 38), BRASS, light=(-3, -4)) + part(oval(330, 204, 19, 22), RUST, gloss("322,196 326,190 334,190", 6, .8), light=(-3, -4), width=6)

def pith():
    sand = tones("#EBD3A0", "#C9A566", "#FFF0CC", "#94733C")
    dome = part("168,316! 168,236 206,172 270,140 340,136 408,154 452,202 470,290! 320,332", sand, brush("316,140 300,220 306,312", sand.dark, 7), brush("332,138 392,200 416,300", sand.dark, 7), fill("158,276! 310,292 474,252! L478,306! 320,342 160,328!", WOOD), gloss("196,236 214,196 248,172", 16, .6), light=(-12, -10))
    return None, dome + part(oval(320, 136, 22, 13), sand, light=None, width=8) + part("96,336 140,296! 230,312 330,314 424,298 490,262! 536,276 550,314 500,336 420,350 320,358 200,360 118,354", sand, line("124,340 226,348 330,346 430,332 524,306", sand.dark, 5), light=(-5, -10))

def cat():
    fur = tones("#4B4358", "#332D40", "#837A96", "#221D2E")
    tail = line("478,270 540,262 566,316 548,372 560,410", INK, 46) + line("478,270 540,262 566,316 548,372 560,410", fur.base, 28)
    body = part("138,318 128,258 170,204 250,178 350,174 440,198 494,246 500,296 470,326 380,322 300,334 200,348", fur, brush("420,214 452,248 458,292", fur.dark, 12), gloss("260,196 320,186 380,192", 14, .3), light=(-12, -12))
    ears = part("156,250! 142,174!9 202,204!", fur, fill("164,232! 158,194! 190,212!", PINK), light=(-4, -5)) + part("244,204! 300,166!9 306,232!", fur, fill("262,212! 292,186! 294,224!", PINK), light=(-4, -5))
    face = part("228,196 290,214 312,262 292,304 226,318 162,304 138,262 164,214", fur, fill(oval(226, 284, 34, 22), fur.light, .5), light=(-9, -9))
    look = line("172,256 186,266 202,256 / 248,256 264,266 278,254", "#FFE08C", 8) + fill("216,274! 236,274! 226,284!", PINK) + line("212,292 226,288 240,292", INK, 5) + line("150,276 112,270 / 152,290 116,296 / 300,274 338,266 / 300,288 336,292", INK, 5)
    return None, tail + body + ears + face + look + part("150,312 186,300 214,324 190,350 154,346", fur, light=(-4, -6)) + part("330,306 370,296 398,318 376,344 338,340", fur, light=(-4, -6))

def garden():
    rose = tones("#F9A3C0", "#DC6F98", "#FFD3E2", "#AE4A72")
    crown = part("200,318! 198,236 236,186 316,172 396,184 432,230 436,300! 320,332", rose, fill("190,270! 310,286 444,252! L446,306! 320,340 192,324!", CLOTH), gloss("222,236 244,208 280,196", 14, .6), light=(-11, -9))
    brim = part("40,330 84,270 150,280! 230,312 330,318 424,300 478,262! 552,210 604,232 596,292 520,336 420,354 320,362 190,364 78,356", rose, brush("70,330 190,350 330,348", rose.dark, 8, both=True), light=(-5, -11))
    return None, crown + brim + leaf(440, 266, 34, -30, LIME) + leaf(356, 300, 34, 170, LIME) + blossom(402, 278, 54, "#FFFDF5") + blossom(336, 292, 32, "#FFC93C", RUST)

def diamond():
    facets = fill("150,330! 196,236! 244,330!", ICE.shade) + fill("196,236! 254,160! 322,240! 244,330!", ICE.light) + fill("322,240! 390,156! 448,226! 410,316!", ICE.shade, .8) + fill("254,160! 390,156! 322,240!", "#FFFFFF", .75) + fill("244,330! 322,240! 410,316! 320,342!", ICE.base) + fill("448,226! 492,300! 410,316!", ICE.light)
    edges = line("150,330 L196,236! L254,160 / 196,236 L244,330! L322,240! L410,316! L448,226 / 254,160 L322,240! L390,156 / 196,236 L322,240! L448,226", ICE.dark, 5)
    return None, part("144,338!6 142,280!6 190,206!6 252,154!6 392,150!6 456,200!6 494,262!6 492,306!6 320,346!6", ICE, facets, edges, light=None) + fill(poly([(208, 176), (214, 196), (234, 202), (214, 208), (208, 228), (202, 208), (182, 202), (202, 196)], 0), "#FFFFFF")

def mountain():
    shell = part("142,334!10 142,252 180,184 250,146 336,140 414,158 468,206 494,272 492,306!10 410,326 320,340", tones("#F59A3C", "#D4701F", "#FFCF8E", "#9C4F14"), [i for x in (228, 316, 404) for i in line([(x, 170), (x + (x - 316) * .12, 236)], "#9C4F14", 15)], gloss("170,262 188,214 222,184", 15), light=(-12, -11))
    lamp = part(box(270, 254, 104, 66, 20), DARK, light=(-4, -6), width=8) + part(oval(322, 286, 25), tones("#FFF3A8", "#F5CF55", "#FFFFFF"), gloss("310,280 316,272 326,272", 6, .9), light=(-3, -4), width=7)
    return None, shell + line("146,296 270,306 / 374,300 490,276", DARK.base, 17) + lamp

def helmet(tone, band, mouth):
    """A helmet that has a face of its own above the visor."""
    dome = part("136,340!10 132,248 172,176 248,134 334,128 420,146 478,196 508,266 506,312!10 410,336 320,350", tone, gloss("164,252 188,196 236,162", 17, .7), light=(-13, -12))
    visor = part("164,262!24 240,244 330,240 412,236 478,222!24 486,276!22 410,300 322,310 234,314 170,312!22", band, gloss("190,276 220,266 250,264", 9, .7), light=(-5, -7), width=8)
    return dome + visor + line(mouth, CLOTH.base, 11) + part("316,132! 300,96 318,70 340,72 350,100 340,130!", band, light=(-4, -5), width=8)

def cheerful(): return None, helmet(tones("#FFFDF5", "#D3D7E6", "#FFFFFF", "#9CA5BF"), SKYBLUE, "262,272 274,262 286,272 / 376,264 388,254 400,264 / 306,284 330,296 354,280")
def gloomy(): return None, helmet(DARK, RUST, "258,262 288,272 / 374,264 402,250 / 306,292 330,280 354,288")

def nose_guard():
    cone = part("148,330! 168,240 232,146 312,82!10 402,140 462,220 484,300! 320,338", IRON, line("312,94 318,210 322,330", IRON.dark, 7), gloss("200,260 232,188 276,134", 17, .85), light=(-13, -8))
    studs = [i for x, y in ((178, 318), (236, 326), (406, 314), (460, 300)) for i in part(oval(x, y, 9), BRASS, light=None, width=5)]
    band = part("138,306!10 230,318 320,316 410,304 488,280!10 494,312!10 410,336 320,348 228,350 142,340!10", IRON, light=(-4, -8))
    return None, cone + band + studs + part("298,322!6 346,318!6 342,424!14 324,440 304,426!14", IRON, line("322,340 322,416", IRON.dark, 6), light=(-6, -4))

def sombrero():
    crown = part("196,310! 210,206 256,118 318,84 378,112 420,196 440,286! 320,324", STRAW, fill("190,258! 310,272 446,238! L452,296! 320,334 186,316!", RUST), line("196,264 312,278 442,244 / 192,302 316,318 448,284", CLOTH.base, 6), gloss("236,226 256,164 286,126", 15, .6), light=(-12, -8))
    far = part("40,262 180,238 320,230 460,214 610,190 540,262 420,318 320,334 200,326 100,294", STRAW.shade, light=None)
    tassels = [i for x, y, c in ((66, 352, RUST), (150, 382, LIME), (500, 364, RUST), (582, 320, LIME)) for i in part(oval(x, y, 15, 17), c, light=(-3, -4), width=7)]
    brim = part("-6,296!20 34,238 92,262 160,300! 240,318 330,320 420,304 482,266! 552,214 614,182 640,236!20 596,316 490,360 400,382 310,388 180,384 66,350", STRAW, line("22,292 96,336 200,364 312,370 420,362 532,326 616,246", RUST.base, 10), light=(-5, -12))
    return None, far + crown + brim + tassels

def iron_pot():
    grip = line("118,262 70,256 58,296 116,304 / 508,242 558,224 578,262 514,282", INK, 30) + line("118,262 70,256 58,296 116,304 / 508,242 558,224 578,262 514,282", DARK.base, 13)
    pot = part("126,338!12 132,220!20 174,168!24 320,150 452,160!24 496,204!20 506,302!12 410,330 320,342 220,348", IRON, gloss("160,300 162,224 188,194", 17, .85), [i for x, y in ((380, 210), (420, 270), (250, 280)) for i in brush([(x, y), (x + 24, y - 10)], IRON.dark, 7)], light=(-13, -9))
    return None, grip + pot + part("110,318!10 220,332 320,330 412,316 514,286!10 520,314!10 412,344 320,358 220,362 114,350!10", IRON, light=(-3, -7), width=8)

def crested():
    bristles = [i for k in range(11) for i in line([(190 + k * 26, 116 - 40 * math.sin(math.pi * k / 10)), (206 + k * 22, 176 - 26 * math.sin(math.pi * k / 10))], RUST.dark, 6)]
    brush_ = part("150,214 156,110 214,50 316,26 420,44 486,104 500,200 452,190 400,150 318,136 236,152 190,196", RUST, bristles, gloss("190,110 228,72 278,54", 14), light=(-9, -10))
    dome = part("148,326! 152,234 200,166 318,140 428,162 480,222 488,296! 320,336", BRASS, gloss("180,262 200,210 240,182", 16, .8), light=(-13, -10))
    cheeks = part("142,322!8 176,330!8 182,420!10 158,452!10 138,420", BRASS, light=(-5, -4)) + part("458,308!8 494,294!8 502,400!10 488,436!10 464,410", BRASS, light=(-5, -4))
    return None, brush_ + cheeks + dome + part("134,300!10 230,312 320,310 410,298 492,274!10 498,308!10 410,332 320,344 226,346 138,336!10", BRASS, star_at(318, 328, 17, RUST, 5), light=(-4, -8))

def feathers():
    art = []
    for k in (0, 6, 1, 5, 2, 4, 3):                                      # the middle one lies in front
        tone = (SKYBLUE, CLOTH, BRASS, CLOTH, BRASS, CLOTH, SKYBLUE)[k]
        plume = part("320,320! 268,230 272,130 320,74 368,130 372,230!", tone, fill("250,60! L390,60! L390,150! 320,126 250,150!", RUST if tone == CLOTH else DARK), line("320,310 320,140", tone.dark, 6), brush("300,210 312,222 318,240", tone.dark, 6), light=(-8, -5), width=8)
        art += move(plume, turn=-57 + k * 19, about="320,350")
    beads = [i for k in range(8) for i in fill(poly([(178 + k * 38, 316 - k * 2.6), (194 + k * 38, 296 - k * 2.8), (210 + k * 38, 314 - k * 3), (194 + k * 38, 332 - k * 3)], 0), (RUST, SKYBLUE)[k % 2])]
    return art, part(RIM, CLOTH, beads, light=(-4, -8))

def crown_of_gold():
    velvet = part("170,300! 160,200 216,150 318,132 414,146 468,192 470,280! 320,320", RUST, brush("318,136 300,210 310,300", RUST.dark, 10), brush("334,136 396,190 410,280", RUST.dark, 9), gloss("190,230 206,190 244,168", 14), light=(-10, -10))
    gems = [i for x, y, t in ((190, 312, SKYBLUE), (256, 320, LIME), (322, 318, RUST), (388, 308, LIME), (450, 292, SKYBLUE)) for i in part(oval(x, y, 15, 13), t, gloss(f"{x - 6},{y - 2} {x},{y - 6}", 4, .9), light=(-2, -3), width=6)]
    spikes = part("140,296! 122,200!8 190,252! 214,156!8 268,238! 318,118!8 370,232! 428,146!8 444,236! 516,172!8 492,270! 410,300 320,312 226,312", BRASS, gloss("150,250 160,272 168,280", 10, .8), light=(-8, -7))
    balls = [i for x, y in ((122, 196), (214, 150), (318, 112), (428, 140), (516, 168)) for i in part(oval(x, y, 16), BRASS, light=(-3, -4), width=7)]
    return None, velvet + spikes + balls + part(RIM, BRASS, light=(-5, -8)) + gems

def bubble():
    """With a snug cap below the glass, since there's no room for hair."""
    snug = part("134,420!12 128,330 154,246 226,198 320,184 420,196 488,240 516,318 508,410!12 476,408 468,350! 430,318 320,306 206,322 172,356! 168,420", CLOTH, brush("322,190 316,236 320,300", CLOTH.dark, 9), line("150,330 206,296 320,280 432,294 494,322", RUST, 11), shine("172,262 204,226 244,210", 12, .9), light=(-11, -11)) + \
        part(oval(140, 424, 26, 34), RUST, light=(-4, -6), width=8) + part(oval(504, 410, 26, 34), RUST, light=(-4, -6), width=8)
    aerial = line("426,182 470,106 478,72", INK, 17) + line("426,182 470,106 478,72", IRON.base, 7) + part(oval(480, 62, 20), RUST, light=(-4, -5), width=8)
    glass = fill(oval(322, 392, 232, 226), "#CFF1FF", .16) + line(oval(322, 392, 232, 226), INK, 21) + line(oval(322, 392, 232, 226), "#E8F0F8", 8) + gloss("132,372 148,290 206,226", 26, .85) + gloss("224,208 240,200 256,194", 22, .85)
    return None, snug + aerial + glass + part("150,560!16 236,592 322,602 410,590 494,556!16 508,596!16 420,634 322,646 224,636 138,602!16", IRON, [i for x, y in ((200, 598), (322, 622), (444, 594)) for i in part(oval(x, y, 11), RUST, light=None, width=5)], light=(-5, -9))

HEADGEAR = {"HEAD_WRAP": headwrap, "PANAMA_HAT": panama, "RASTACAP": rasta, "TEAHAT": teapot, "FEZ_HAT": fez, "TURBAN": turban, "PITH_HELMET": pith, "BLACK_CAT": cat,
            "QUEEN_HAT": garden, "DIAMOND_HELMET": diamond, "MT_HELMET": mountain, "GOOD_GUYS_HELMET": cheerful, "BAD_GUYS_HELMET": gloomy, "NORMAN": nose_guard,
            "SOMBRERO": sombrero, "IRON_HELMET": iron_pot, "IMPERIAL_GALEA": crested, "WARBONNET_HAT": feathers, "IMPERIAL_CROWN": crown_of_gold, "SPACE_HELMET": bubble}
