"""The gloves: mitts over the chef's hands, each with the mark of its card; and the cards themselves.

A mitt is drawn for every hand that the figure has, as it is posed there. A mark is drawn about 0,0 in a room of 100 x 100,
its top up, and lies on the back of the hand; what is poured over a mitt runs down from its upper edge. Cards have the same marks.
A mark is one thing, some 75 wide, with a line of its own: in a narrow window that leaves 24 pixels for it.
"""
from chef import *

CANVAS = {"l": (172, 820), "r": (468, 824)}                          # where the bones of the hands are

class Mitt(NamedTuple):
    """One hand: its outline, its inner line, where its mark lies, and which way is down."""
    outline: str
    crease: str
    at: tuple                                                        # the mark: x, y, scale, turn
    pour: tuple                                                      # the upper edge: x, y, width, turn
    gleam: str
    joint: tuple

FIST = Mitt("132,690 184,673 246,673 279,692 272,716 253,723! 252,750 236,774 206,778 172,776 132,768", "254,723 247,723 239,721", (209, 730, .79, -3), (212, 692, 104, -2), "226,682 246,683 260,690", (150, 730))
HOLD = Mitt("510,738! 474,728 428,749 406,781 413,803 432,809! 419,830 425,855 454,865 484,845 510,806!", "432,809 436,805 440,803", (455, 780, .71, -8), (452, 752, 100, -20), "424,764 440,750 458,741", (512, 772))
OPEN = Mitt("-42,20 -48,-30 -46,-84 -24,-114 6,-119 36,-108 48,-78 48,-48!4 64,-68 86,-62 88,-38 70,-10 44,20", "48,-48 45,-36 38,-28", (1, -72, .82, 4), (2, -98, 104, 0), "-37,-74 -34,-90 -24,-102", (0, 0))

def flipped(m, x=320):
    """The mitt of the other side, light and mark as they are."""
    turn = lambda text: text and " ".join(re.sub(r"^(-?[\d.]+)", lambda k: "%g" % (2 * x - float(k[0])), p) for p in text.split())
    (a, b, s, t), (c, d, w, u) = m.at, m.pour
    return Mitt(turn(m.outline), turn(m.crease), (2 * x - a, b, s, -t), (2 * x - c, d, w, -u), m.gleam, (2 * x - m.joint[0], m.joint[1]))

GRIP = flipped(HOLD)._replace(gleam="182,741 200,750 216,764")
OPEN_L = flipped(OPEN, 0)._replace(gleam="-37,-74 -34,-90 -24,-102")

# A lobster has no mitts: two jaws with a gap between them.
JAWS = {FIST: FIST._replace(outline="132,690 180,671 236,664 280,673 300,706!3 274,703 249,721!3 262,738 288,741!3 274,768 240,779 206,781 172,777 132,768", crease="", at=(204, 724, .8, 0)),
        HOLD: HOLD._replace(outline="510,738! 474,727 424,742 392,794!3 420,796 442,810!3 424,828 410,866!3 454,869 484,846 510,806!", crease="", at=(462, 788, .8, 0)),
        OPEN: OPEN._replace(outline="-42,20 -50,-28 -52,-78 -34,-114 2,-131 42,-126!3 26,-102 26,-78 38,-50!4 52,-72 76,-98!3 92,-68 84,-30 66,-4 44,20", crease="", at=(-8, -68, .84, 0))}
JAWS |= {GRIP: flipped(JAWS[HOLD])._replace(gleam=GRIP.gleam), OPEN_L: flipped(JAWS[OPEN], 0)._replace(gleam=OPEN_L.gleam)}

# ---------------------------------------------------------------------------------------------------- the marks
dot = lambda x, y, r, colour, ry=None, turn=0: fill(oval(x, y, r, ry or r, turn), colour)

def cubes(t):
    """Lumps of sugar, and what fell off."""
    a = [i for x, y, s, turn in ((-20, -14, 31, -14), (22, 14, 29, 16)) for i in
         move(part(box(x - s / 2, y - s / 2, s, s, 6, 0), "#FFFFFF", fill(box(x - s / 2, y + s * .16, s, s * .4, 0, 0), "#E3E6F6"), light=None, width=5, line=t.dark), turn=turn)]
    return a + [i for x, y in ((26, -28), (-26, 26), (2, -40), (48, -8), (-48, 6)) for i in dot(x, y, 6, "#FFFFFF")]

def rosette(t):
    """Whipped cream from above."""
    petals = [oval(x, y, 15) for x, y in ring(0, 0, 27.4, 9, start=20)]
    return [Ink(sum(petals, []), None, t.dark, 9)] + [Ink(p, "#FFFFFF") for p in petals] + dot(0, 0, 28, "#FFFFFF") + line("2,2 -8,-4 2,-14 17,-4 10,16 -12,17 -24,-2 -12,-23 12,-26", t.base, 7)

def kiss(t):
    """A meringue with its tip."""
    a = part("4,-44!3 12,-24 30,-6 26,8 40,22 30,38 0,42 -32,38 -40,22 -26,8 -28,-6 -10,-20", "#FFFFFF", light=None, width=5, line=t.dark)
    return a + line("-22,2 0,9 24,-1 / -32,24 0,31 32,22", t.shade, 6)

def cherry(t):
    """Cream with a cherry on it."""
    a = part("-44,22 -34,6 -22,4 -18,-10 0,-16 20,-10 24,4 36,8 44,24 34,40 0,44 -34,40", "#FFFFFF", line("-26,16 0,22 28,14", t.base, 6), light=None, width=5, line=t.dark)
    return a + line("2,-30 8,-46 22,-52", t.dark, 6) + part(oval(0, -20, 17), RED, dot(-6, -26, 4.5, "#FFFFFF"), light=(-3, -4), width=5, line="#8C2226")

def spots(t):
    """Of a shell."""
    return [i for x, y, r in ((-26, -12, 10), (4, 6, 7.5), (-20, 26, 8), (22, 34, 10), (-48, 12, 6), (0, -36, 7), (-4, 50, 7), (36, 8, 5)) for i in dot(x, y, r, t.light, r * .84, x)]

def sprig(t):
    pale = tones("#E6F9B8", "#C4E684", "#FFFFFF", "#4B8A2C")
    one = lambda l, turn: move(part([(0, 0, 0), (l * .3, -l * .27), (l * .7, -l * .25), (l, 0, 3), (l * .68, l * .26), (l * .3, l * .26)], pale, line([(l * .12, 0), (l * .74, 0)], pale.dark, 5), light=None, width=5, line=pale.dark), turn=turn, about="0,0")
    return move(one(68, -128) + one(76, -42), -6, 32)

def slice_(t):
    """Half an orange would do, a whole one is better."""
    parts = [i for k in range(6) for i in move(fill(poly([(0, -6), (-13, -27), (0, -31), (13, -27)], 4), t.base), turn=60 * k, about="0,0")]
    return part(oval(0, 0, 42), "#FFF4D8", light=None, width=7, line=t.dark) + parts

def pearls(t):
    """Sugar on jelly."""
    return [i for x, y, r in ((-30, -22, 8), (2, -30, 6.5), (32, -14, 8), (-8, 2, 8.5), (-38, 14, 6), (24, 20, 7), (-16, 34, 7.5), (48, 6, 5), (8, 46, 6), (-50, -8, 5)) for i in dot(x, y, r, "#FFFFFF", r * .82, x)]

def apple(t):
    """What shines brightest."""
    a = part("0,-18 14,-28 34,-22 42,2 32,30 12,42 0,37 -12,42 -32,30 -42,2 -34,-22 -14,-28", tones("#FFF3B0", "#FFD65A"), dot(-20, -4, 6, "#FFFFFF", 11, 16), light=(-6, -6), width=7, line=t.dark)
    return a + line("0,-18 -3,-32 -10,-42", t.dark, 8) + part([(0, -30, 2), (12, -48), (36, -48, 3), (26, -30)], LEAFY, light=None, width=5, line="#2F6B24")

LEAFY = tones("#6CC644", "#3F9A2B")

def pour(w, t, *seeds):
    """What runs down from an edge, w wide about 0,0."""
    s = w / 120
    drops = [(-150, -90, 0), (150, -90, 0), (150, -2, 0), (66, 10), (50, 30), (40, 31), (30, 12), (20, 10), (10, 22), (8, 48), (-3, 58), (-14, 48), (-15, 20), (-25, 10), (-34, 14), (-39, 30), (-49, 32), (-58, 12), (-150, 0, 0)]
    a = part([(x * s, y * s, *r) for x, y, *r in drops], t, light=None, width=5, line=t.dark)
    a += [i for x, y, turn in seeds for i in dot(x * s, y * s, 4.6, "#FFF0CE", 7.5, turn)]
    return a + line([(-8 * s, 26 * s), (-7 * s, 42 * s)], t.light, 6 * s) + line([(-46 * s, 14 * s), (-46 * s, 20 * s)], t.light, 5 * s)

HONEY, SYRUP, SAUCE = tones("#E58A1F", "#BF6414", "#FFC46B", "#9A4C10"), tones("#6B3FB5", "#4E2B8C", "#B795F2", "#3D1F73"), tones("#2E2638", "#1F1828", "#8B7FA3", "#17111F")

SESAME = (-44, -8, 30), (-22, -4, -50), (4, 2, 10), (28, -6, 60), (49, 4, -20), (-4, -18, 70)

class Look(NamedTuple):
    """What a glove is made of, and the mark on it or what is poured over it."""
    cloth: Tones
    mark: object = None
    poured: Tones = None
    seeds: tuple = ()
    claws: bool = False

GLOVES = {
    "WHITE_SUGAR": Look(tones("#CCD3F0", "#A6AED9", "#EEF1FF", "#6F78AE"), cubes), "YELLOW_HONEY": Look(tones("#FFD84F", "#F4B32E", "#FFF0A8", "#B97414"), None, HONEY),
    "PINK_CREAM": Look(tones("#FF8DB8", "#E65F95", "#FFD0E1", "#B83C70"), rosette), "MINT_MERINGUE": Look(tones("#8FDDBB", "#5FBE9A", "#D3F6E6", "#2F8A6B"), kiss),
    "TURQUOISE_CREME_DE_LA_CREME": Look(tones("#33BCC6", "#1F93A4", "#A6EAEE", "#14687A"), cherry), "BLUE_LOBSTER": Look(tones("#3F74CC", "#2B54A4", "#A9C9F8", "#1D3A7A"), spots, claws=True),
    "GREEN_SMOOTHIE": Look(tones("#74BF45", "#4F9A30", "#C4EE98", "#35711F"), sprig), "ORANGE_JUICE": Look(tones("#FF9230", "#E26A1C", "#FFCB8F", "#B04A10"), slice_),
    "RED_JELLY": Look(tones("#EE4A3C", "#C22E34", "#FF9E90", "#8C1F2A"), pearls), "VIOLET_SYRUP": Look(tones("#B79BF2", "#8E6CD8", "#E2D5FF", "#5B3CA6"), None, SYRUP),
    "BLACK_SAUCE": Look(tones("#7F7494", "#5F5575", "#B9AFCB", "#3B3250"), None, SAUCE, SESAME), "GOLDEN_APPLE": Look(tones("#F2A81D", "#C97A12", "#FFE07A", "#8A4D0C"), apple)}

def mitt(look, m):
    """A hand in a glove."""
    if look.claws: m = JAWS[m]
    t, (x, y, s, turn), (px, py, w, lean) = look.cloth, m.at, m.pour
    inside = move(look.mark(t), x, y, turn=turn, scale=s, about="0,0") if look.mark else move(pour(w, look.poured, *look.seeds), px, py, turn=lean, about="0,0")
    return part(m.outline, t, inside, light=(-5, -9)) + (line(m.crease, INK, 8) if m.crease else []) + shine(m.gleam, 8, .75, dot=False)

# ---------------------------------------------------------------------------------------------------- cards and hands
CARD = "38,150! 22,104 26,48 66,10 112,24 126,72 134,86!4 158,58 184,76 172,112 142,140 136,154!"
CARD_JAWS = "38,150! 22,104 24,52 56,14 118,4!4 102,36 110,70 128,96!4 142,66 170,40!4 190,76 174,116 142,142 136,154!"

def card(name):
    """A glove that nobody wears yet, as its card shows it."""
    look = GLOVES[name]
    t = look.cloth
    inside = move(look.mark(t), 80, 86, turn=6, scale=.96, about="0,0") if look.mark else move(pour(112, look.poured, *look.seeds), 78, 52, turn=3, about="0,0")
    hem = part("24,146!10 84,150 144,148!10 148,190!10 84,194 26,190!10", PAPER, line("40,170 84,173 132,170", look.poured or t, 9), light=(-8, -8))
    return part(CARD_JAWS if look.claws else CARD, t, inside, light=(-12, -8)) + shine("37,70 41,50 52,34", 9, .75, dot=False) + hem

def hem(look, x, y):
    """Where a mitt ends; sleeves hide it."""
    return part([(x - 45, y - 18, 11), (x, y - 13), (x + 45, y - 18, 11), (x + 43, y + 20, 11), (x, y + 24), (x - 43, y + 20, 11)], PAPER, line([(x - 50, y + 2), (x, y + 7), (x + 50, y + 2)], look.poured or look.cloth, 10), light=(-5, -6))

def gloves(f):
    """Adds them to the figure: a skin for each, with a picture for each hand and one of the hem."""
    for name, look in GLOVES.items():
        layers = []
        for slot, m in (("hand-l", FIST), ("hand-l.grip", GRIP), ("hand-l.open", OPEN_L), ("hand-r", HOLD), ("hand-r.open", OPEN)):
            side, art = slot[5], mitt(look, m)
            if m.joint == (0, 0): art = move(art, turn=134 if side == "l" else -134, about="0,0")
            layers.append((slot, move(art, CANVAS[side][0] - m.joint[0], CANVAS[side][1] - m.joint[1]), None))
        f.item(name, *layers, ("glove-l", hem(look, *CANVAS["l"]), None))
        f.skins[name].update({"glove-r": f"glove-l.{name}"})         # both alike
        f.items[name] = {"hand-l": "#FFFFFF", "hand-r": "#FFFFFF"}  # their own colours
