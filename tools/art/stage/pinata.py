"""Draws the piñata of a purchase, cut for swinging and for bursting, and all that flies when it is hit: python3 tools/art/stage/pinata.py

Its skins are what the hits leave behind: "torn-1" to "torn-4" are worn one after the other, "hatless" when the hat is gone, and
"burst" shows it as the pieces that fall apart.
"""
import sys
from pathlib import Path
sys.path.insert(0, str(Path(__file__).resolve().parent.parent / "icons"))
from kit import *
from rewards import hat
from figure import Figure

PAPERS = [PINK, GOLD, BLUE, tones("#FFFDF4", "#E9D3E0"), VIOLET, GREEN]
CARD, REED = tones("#E8BE85", "#C68F55"), tones("#E2AC62", "#B67A38")
HOLE, VEIL = "#5E2C20", "#7A2440"
PICTURES = "Popups/PiniataPopup/"

def fringe(x, y, w, h, size=46, first=0, cut=26):
    """Rows of cut crêpe paper, the lowest first, each over the next."""
    rows, a = math.ceil(h / size), []
    for r in reversed(range(rows)):
        top, tone, slits = y + r * size, PAPERS[(r + first) % len(PAPERS)], max(2, round(w / cut))
        step = w / slits
        low = [(x + w - step * k, top + size + 12 if k % 2 else top + size - 6) for k in range(slits + 1)]
        strip = poly([(x, top - 14), (x + w, top - 14), *low], 5)
        a += fill(move(strip, 3, 9), VEIL, .22) + fill(strip, tone.base)
        a += line(" / ".join(f"{x + step * k:.0f},{top + size * .42:.0f} {x + step * k:.0f},{top + size - 2:.0f}" for k in range(1, slits)), tone.shade, 4, .8)
    return a

# ---------------------------------------------------------------------------------------------------- the burro; 0,0 is the middle of its body
def leg(x, y, first, dark=False):
    """A stub of a leg; it has no line where it grows out of the body."""
    outline = [(x - 46, y, 0), (x + 46, y, 0), (x + 42, y + 90), (x + 48, y + 164, 16), (x - 48, y + 164, 16), (x - 42, y + 90)]
    sides = [(x + 45, y + 34), (x + 42, y + 90), (x + 48, y + 164, 16), (x - 48, y + 164, 16), (x - 42, y + 90), (x - 45, y + 34)]
    hoof = rect(x - 70, y + 134, 140, 50, "#8A5138")
    shade = rect(x - 90, y - 20, 180, 220, VEIL, .3) if dark else fill([(x + 22, y, 0), (x + 60, y, 0), (x + 66, y + 180, 0), (x + 26, y + 180, 0), (x + 18, y + 90)], VEIL, .17)
    return part(outline, PINK, fringe(x - 60, y - 10, 120, 150, 40, first, cut=22), hoof, shade, light=None, edge=outline if dark else sides)

def tail():
    return line("-206,-40 -266,-30 -290,24", INK, 29) + line("-206,-40 -266,-30 -290,24", GOLD.base, 12) + \
        part("-306,14! -268,22! -262,90 -286,120!6 -300,100 -318,112!6 -326,80", PINK, brush("-288,34 -292,70 -290,100", PINK.shade, 10), light=(-5, -4))

def ear(far):
    if far: return part("236,-320! 246,-430 280,-476!12 304,-460 306,-410 290,-310!", GOLD, fill("254,-326 264,-420 284,-446 290,-400 278,-318", PINK.base), light=(-8, -5))
    return part("176,-310! 132,-420 146,-470 176,-478!12 212,-430 226,-320!", GOLD, fill("188,-322 160,-410 170,-446 196,-410 210,-330", PINK.base), light=(-8, -5))

BODY = "-214,-60 -130,-118 30,-126 160,-104 222,-36 218,60 150,122 0,136 -140,124 -216,58"
def barrel(): return part(BODY, PINK, fringe(-240, -136, 480, 290, 48), veil=.17, lit=move(shape(BODY), -24, -20), light=None)

def head(glad=False):
    neck = "92,-60! 112,-170 150,-282 214,-344 286,-344 330,-300 398,-270 446,-224 444,-170 392,-136 312,-144 262,-108 226,-26! 190,20 130,0"
    muzzle = fill("352,-320! 372,-270 366,-190 330,-120! L480,-110! L480,-320!", PAPER.base) + fill(oval(416, -222, 9, 12, 20), "#B0705A")
    mouth = part("366,-184 396,-176 430,-192 420,-158 390,-150 370,-162", "#A33A3A", fill(oval(398, -150, 20, 12), "#FF8A7A"), light=None, width=7) if glad else line("372,-168 400,-158 432,-176", INK, 8)
    sight = line("286,-244 300,-270 322,-272 338,-248", INK, 11) if glad else []
    return part(neck, GOLD, fringe(70, -368, 330, 400, 46.4, 1, cut=24), muzzle, mouth, fill(oval(336, -196, 24, 15), "#FF6A5A", .45), veil=.17,
                lit="50,-420 480,-420 480,-230 420,-160 300,-170 240,-110 220,40 60,40", light=None,
                edge=None if glad else "100,-84 112,-170 150,-282 214,-344 286,-344 330,-300 398,-270 446,-224 444,-170 392,-136 312,-144 262,-108 226,-38") + sight

def eyes(): return fill(oval(312, -254, 25, 30), "#FFFFFF") + eye(316, -250, 17, 23) + line("282,-298 310,-308 336,-294", INK, 9)
def eyes_shut(): return line("290,-262 304,-250 318,-250 334,-264", INK, 11) + line("284,-290 310,-294 336,-284", INK, 9)
def eyes_wide(): return fill(oval(312, -256, 31, 37), "#FFFFFF") + eye(318, -252, 13, 17) + line("278,-310 308,-324 338,-308", INK, 9)

def mane():
    return part("206,-352!6 172,-330!4 168,-292!6 136,-272!4 140,-232!6 112,-204!4 120,-162!6 96,-132!4 108,-96!6 84,-72!4 116,-58! 140,-170 176,-276 226,-338!", VIOLET, light=(-4, -4))

# ---------------------------------------------------------------------------------------------------- what hits do to it
def tear(x, y, r, turn, inside, flap):
    """A hole with its edge of cardboard, something sweet in the dark, and a strip of paper that hangs from it."""
    hole = [(px * (1.25 if k % 2 else 1), py, 2) for k, (px, py) in enumerate(ring(0, 0, r, 6, r * .62, turn))]
    place = lambda art, size=1: move(art, x, y, scale=size)
    strip = part([(-r * .5, r * .3, 3), (r * .16, r * .42, 3), (r * .1, r * 1.1), (r * .3, r * 1.62, 4), (-r * .2, r * 1.5, 4), (-r * .4, r * .9)], flap, light=(-5, -3), width=6)
    return place(part(poly(hole, 3), HOLE, inside, line(shape(poly(hole, 3)), CARD.base, 22), light=None, width=7) + strip)

def tears():
    return [tear(-148, -34, 48, 10, sweet(-2, 4, GREEN, .5), BLUE), tear(46, 52, 48, 40, sweet(4, 0, PINK, .55), GOLD),
            tear(50, -66, 42, 70, sweet(0, 4, BLUE, .5), PINK), crack()]

def crack():
    way = [(-52, -122, 2), (-14, -84, 2), (-36, -44, 2), (10, -8, 2), (-22, 40, 2), (14, 74, 2), (-16, 134, 2), (-52, 132, 2), (-40, 78, 2), (-74, 36, 2), (-40, -4, 2), (-84, -46, 2), (-52, -82, 2), (-78, -116, 2)]
    return part(poly(way, 2), HOLE, line([(-120, 20), (40, -30)], REED.base, 16), sweet(-34, 56, GOLD, .6), sweet(-50, -40, VIOLET, .55), line(shape(poly(way, 2)), CARD.base, 18), light=None, width=7)

def shard(outline, torn, first=0):
    """A piece of the body: crêpe paper on cardboard, which shows where it is torn."""
    return part(outline, PINK, fringe(-240, -136, 480, 290, 48, first), line(torn, CARD.base, 34), line(torn, CARD.shade, 8), light=None)

def shards():
    return [shard("-214,-60 -130,-118 -30,-124! L-56,-76! L-16,-48! L-66,-12! L-112,-34! L-160,10! L-214,-8!", "-30,-124! L-56,-76! L-16,-48! L-66,-12! L-112,-34! L-160,10! L-214,-8!"),
            shard("-30,-124! 30,-126 160,-104 222,-36! L176,-22! L140,-52! L92,-10! L40,-44! L-16,-48! L-56,-76!", "222,-36! L176,-22! L140,-52! L92,-10! L40,-44! L-16,-48! L-56,-76! L-30,-124!"),
            shard("-214,-8! L-160,10! L-112,-34! L-66,-12! L-30,44! L-70,84! L-40,132! -140,124 -216,58", "-214,-8! L-160,10! L-112,-34! L-66,-12! L-30,44! L-70,84! L-40,132!"),
            shard("-66,-12! L-16,-48! L40,-44! L92,-10! L74,48! L110,84! L70,130! 0,136 -40,132! L-70,84! L-30,44!", "-66,-12! L-16,-48! L40,-44! L92,-10! L74,48! L110,84! L70,130! / -40,132! L-70,84! L-30,44! L-66,-12!"),
            part("92,-10! L140,-52! L176,-22! L222,-36! 218,60 150,122 70,130! L110,84! L74,48!", CARD, line("110,20 196,4 / 116,52 204,40 / 128,86 186,78", CARD.shade, 6), light=(-8, -8))]

def reed(x0, y0, x1, y1):
    """A stick of the frame, with the knots of its string."""
    knots = [(x0 + (x1 - x0) * t, y0 + (y1 - y0) * t) for t in (.2, .78)]
    return line([(x0, y0), (x1, y1)], INK, 30) + line([(x0, y0), (x1, y1)], REED.base, 13) + sum((fill(oval(x, y, 12), "#FFF6E3") + line(oval(x, y, 12), INK, 5) for x, y in knots), [])

# ---------------------------------------------------------------------------------------------------- what flies
def sweet(x, y, tone, size=1):
    ears = [part(poly([(k * 56, -24), (k * 22, -7), (k * 22, 7), (k * 56, 24)], 5), tone, light=None, width=7) for k in (-1, 1)]
    return move(ears[0] + ears[1] + part(oval(0, 0, 31, 26), tone, line([(-8, -32), (2, 0), (-6, 32)], "#FFFFFF", 8, .85), light=(-4, -5), width=8), x, y, scale=size)

def scrap(tone): return part(poly([(-27, -14), (25, -18), (28, 12), (-23, 17)], 5), tone, light=(-3, -5), width=7)

def streamer(tone):
    way = [(-62, 12), (-36, -16), (-8, 12), (20, -16), (48, 12), (66, -4)]
    return line(way, INK, 23) + line(way, tone.base, 10)

def dust():
    """A puff without a line; it fades by itself."""
    return sum((fill(oval(x, y, r), "#FFF1D8") for x, y, r in ((0, 0, 60), (-46, 18, 44), (46, 14, 46), (-20, -36, 42), (30, -34, 38))), [])

def burst():
    a = part(poly(ring(0, 0, 150, 9, 78, -80), 5), PAPER, fill(poly(ring(0, 0, 104, 9, 54, -80), 4), GOLD.base), light=None, width=9)
    return a + fill(poly(ring(0, 0, 50, 9, 26, -80), 2), "#FFFFFF")

def stick():
    """What hits it: a broomstick in ribbons, its tip at the right."""
    wood = part(box(-640, -24, 640, 48, 22, 1), REED, *[fill([(x, -40, 0), (x + 34, -40, 0), (x + 4, 40, 0), (x - 30, 40, 0)], t.base) for x, t in zip(range(-560, 0, 74), [PINK, BLUE, GOLD, VIOLET] * 2)], veil=.2, lit=box(-660, -40, 680, 52, 22, 0), light=None)
    bow = sum((part(poly([(-66, -14), (-40, -22), (-22 + dx, 66), (-46 + dx, 58), (-62 + dx, 72)], 4), t, light=(-4, -3), width=7) for dx, t in ((-26, BLUE), (4, PINK))), [])
    return bow + wood

def strap():
    """What stays on the rope: the knot with a rag of paper."""
    return part("-74,-8!4 74,-12!4 92,26!3 58,20!3 46,54!3 14,26!3 -14,62!3 -34,28!3 -70,44!3 -62,18!3 -94,20!3", PINK, line("-94,34 -20,30 40,34 96,30", CARD.base, 15), light=None) + part(box(-42, -34, 84, 44, 16), RED, light=(-3, -8))

def rope(w=46, h=64):
    twists = "".join(f'<path d="M10 {y + 20}L{w - 10} {y}" stroke="#B97F35" stroke-width="7"/>' for y in range(-20, h + 20, 32))
    raw(PICTURES + "rope", w, h, f'<path d="M0 0H{w}V{h}H0z" fill="{INK}"/><path d="M10 0H{w - 10}V{h}H10z" fill="#E9B565"/>{twists}<path d="M10 0V{h}M{w - 10} 0V{h}" stroke="{INK}" stroke-width="5"/>')

# ---------------------------------------------------------------------------------------------------- the figure
def build():
    f = Figure(ASSETS / "Rigs/Pinata/pinata.json", ground="0,0")
    f.bone("all", "0,0")
    for name, place, on in (("tail", "-206,-40", "all"), ("leg-1", "-70,80", "all"), ("leg-2", "170,74", "all"), ("leg-3", "-140,92", "all"), ("leg-4", "96,96", "all"),
                            ("head", "160,-50", "all"), ("ear-1", "201,-330", "head"), ("ear-2", "264,-326", "head"), ("hat", "222,-346", "head")): f.bone(name, place, on)

    def later(name, bone, skin, art):
        """A part that only a skin shows."""
        f.pictures[name] = None
        f.slots.append({"name": name, "bone": bone, "picture": name})
        f.picture(f"{name}.{skin}", art, f.at(bone))
        f.skins.setdefault(skin, {})[name] = f"{name}.{skin}"

    f.slot("tail", "tail", tail())
    f.slot("leg-1", "leg-1", leg(-70, 66, 3, True)), f.slot("leg-2", "leg-2", leg(170, 60, 4, True))
    for n, ends in enumerate(((-150, -60, 150, 30), (-120, 70, 170, -50), (-20, -100, 30, 110)), 1): later(f"reed-{n}", "all", "burst", reed(*ends))
    f.slot("barrel", "all", barrel())
    for n, art in enumerate(tears(), 1): later(f"tear-{n}", "all", f"torn-{n}", art)
    for n, art in enumerate(shards(), 1): later(f"shard-{n}", "all", "burst", art)
    f.slot("leg-3", "leg-3", leg(-140, 78, 1)), f.slot("leg-4", "leg-4", leg(96, 82, 5))
    f.slot("ear-1", "ear-1", ear(False)), f.slot("ear-2", "ear-2", ear(True))
    f.slot("head", "head", head()), f.variant("head.glad", head(True))
    f.slot("mane", "head", mane())
    f.slot("eyes", "head", eyes()), f.variant("eyes.shut", eyes_shut()), f.variant("eyes.wide", eyes_wide())
    f.slot("hat", "hat", move(hat(), 176, -470, scale=.82, turn=13, about="90,90"))
    f.skins["hatless"] = {"hat": "none"}
    f.skins["burst"] |= {"barrel": "none", "head": "head.glad", **{e: "none" for e in ("eyes", "eyes.shut", "eyes.wide")}, **{f"tear-{n}.torn-{n}": "none" for n in range(1, 5)}}

    def blinks(*times, first=([0, "eyes"],)):
        return {"picture": [*first, *[key for t in times for key in ([t, "eyes.shut"], [round(t + .13, 2), "eyes"])]]}
    f.write({
        "idle_01": {"time": 20, "keys": {"eyes": blinks(1.6, 4.1, 4.4, 8.2, 11, 14.6, 14.9, 18),
            "ear-1": {"turn": [[2.6, 0], [2.72, -14], [2.84, 5], [2.96, 0], [9, 0], [9.12, -14], [9.24, 5], [9.36, 0]]}, "ear-2": {"turn": [[6.2, 0], [6.3, 12], [6.42, 0], [13, 0], [13.1, 12], [13.22, 0]]}}},
        "tap": {"time": 12, "keys": {
            "all": {"sx": [[0, .9], [.09, 1.05, "out"], [.2, .985], [.32, 1]], "sy": [[0, 1.07], [.09, .96, "out"], [.2, 1.01], [.32, 1]]},
            "eyes": blinks(2.4, 5.2, 5.5, 9, first=([0, "eyes.shut"], [.2, "eyes.wide"], [.75, "eyes"]))}},
        "destroi": {"time": .7, "events": [[.1, "burst"]], "keys": {
            "all": {"sx": [[0, .86], [.05, .94], [.1, 1.16]], "sy": [[0, .9], [.05, .96], [.1, 1.14]]}, "eyes": {"picture": [[0, "eyes.wide"]]}}}})

def draw():
    for n, tone in enumerate(PAPERS, 1): put(f"{PICTURES}paper_{n}", scrap(tone), 0)
    for n, tone in enumerate((PINK, GOLD, BLUE, VIOLET, GREEN), 1): put(f"{PICTURES}sweet_{n}", sweet(0, 0, tone), 0), put(f"{PICTURES}streamer_{n}", streamer(tone), 0)
    for name, art in {"dust": dust(), "burst": burst(), "stick": stick(), "strap": strap()}.items(): put(PICTURES + name, art, 0)
    rope()
    build()

if __name__ == "__main__": draw()
