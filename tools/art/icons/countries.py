"""The pins of the three countries: their flags, and a building of each that somebody might eat; assets/Countries."""
from kit import *

TORCH = tones("#8FD3BE", "#5FAF9F", "#CDF0E3", "#3E8578")
BAMBOO = tones("#F0C987", "#D69C53", "#FFE7B8", "#A66B34")

def pin(r, rim, *inside, width=9, band=.13, glint=True):
    """A round enamel pin: a metal rim, its picture, and the glint of the enamel over both."""
    inner = oval(r, r, r * (1 - band) - width / 2)
    art = part(oval(r, r, r - width / 2), rim, light=(-r * .07, -r * .09), width=width)
    art += part(inner, "#FFFFFF", *inside, light=None, line=tones(rim).dark, width=width * .6)
    gleam = [(r * .3, r * .78), (r * .42, r * .52), (r * .64, r * .36)]
    return art + (shine(gleam, r * .075, .7, dot=False) if glint else [])

def gathers(r):
    """The crescent of shade inside a pin."""
    return fill(oval(r, r, r * .9) + move(oval(r, r, r * .9), -r * .1, -r * .12), INK, .13)

def star_of(x, y, r, colour, turn=-90): return fill(poly(ring(x, y, r, 5, r * .42, turn), r * .08), colour)

# ---------------------------------------------------------------------------------------------------- flags
def italy():
    a = pin(100, GOLD, rect(0, 0, 70, 200, "#4FA24A"), rect(70, 0, 60, 200, "#FFFBF0"), rect(130, 0, 70, 200, "#E0483A"), gathers(100))
    leaves = leaf(150, 166, 50, -62, LEAF, 7) + leaf(148, 168, 54, -4, tones("#7CC455", "#4F9A3D", "#B9E58C", "#2F7433"), 7)
    return a + leaves                                                # a sprig of basil

def usa():
    stripes = sum((rect(0, 12 + 50 * k, 200, 25, "#E0483A") for k in range(4)), [])
    field = rect(0, 0, 114, 112, "#35568F") + sum((star_of(x, y, 11, "#FFFFFF") for x, y in ((91, 42), (64, 54), (91, 68), (46, 78), (72, 90), (98, 94))), [])
    teeth = [(100 + r * math.cos(t), 100 + r * math.sin(t)) for k in range(40) for t in (math.pi * k / 20,) for r in ((97, 89)[k % 2],)]
    cap = part(teeth, tones("#DCE6EE", "#A9BBCB"), light=(-5, -7))   # the cap of a bottle
    face = part(oval(100, 100, 76), "#FFFFFF", stripes, field, move(gathers(84), 16, 16), light=None, line=CHROME.dark, width=5)
    return cap + face

def china():
    stars = star_of(72, 84, 29, "#FFD34D") + sum((star_of(x, y, 11, "#FFD34D", t) for x, y, t in ((116, 48, -70), (136, 72, -90), (134, 102, -80), (112, 124, -100))), [])
    petals = sum((part(oval(x, y, 15), tones("#FFB3C8", "#F083A4", "#FFE1EA", "#C9547C"), light=(-3, -4), width=7) for x, y in ring(158, 156, 17, 5, start=-80)), [])
    blossom = figure(petals, 7, 4) + fill(oval(158, 156, 8), GOLD)
    return pin(100, JADE, rect(0, 0, 200, 200, "#DB3A30"), stars, gathers(100)) + blossom

# ---------------------------------------------------------------------------------------------------- buildings
def tower():
    """It leans, and is built of rigatoni."""
    pasta = tones("#FFD98A", "#F0AE52", "#FFF0C4", "#C47C30")
    a = part(box(104, 292, 152, 20, 9), PAPER, light=(-3, -5), width=7)
    for k in range(4):
        y, w = 296 - 52 * k, 62 - 3 * k
        seams = [line([(180 + i * w * .43, y - 44), (180 + i * w * .43, y)], pasta.dark, 5) for i in (-1.5, -.5, .5, 1.5)]
        holes = [line([(180 + i * w * .43, y - 34), (180 + i * w * .43, y - 6)], pasta.shade, 6) for i in range(-2, 3)]
        a += part(box(180 - w * 1.07, y - 46, w * 2.14, 50, 5, 0), pasta, *holes, *seams, light=None, width=6)
        a += part(box(180 - w - 8, y - 56, 2 * w + 16, 17, 8), PAPER, light=(-2, -4), width=7)
    a += part("144,84! 216,84! 212,52!6 148,52!6", pasta, line("164,58 165,80 / 180,58 180,80 / 196,58 195,80", pasta.dark, 5), light=(-5, 0), width=7)
    a += part("138,54 146,34 180,22 214,34 222,54 180,60", RED, fill(oval(166, 42, 8, 5), "#FFFFFF", .8), light=(-5, -6), width=7)    # a tomato for a roof
    return fill(oval(196, 316, 96, 13), INK, .2) + move(figure(a + leaf(180, 26, 30, -32, LEAF, 6), 8, 4), 4, 10, turn=7, about="180,300")

def torch():
    """The torch is a cone."""
    a = part("128,360! 134,262 160,214! 214,214! 226,262 236,360!", TORCH, brush("150,350 156,286 172,240", TORCH.dark, 9), brush("206,352 204,300 198,256", TORCH.dark, 8), light=(-12, -2))
    a += part("156,134! 210,134! 186,226!4 178,226!4", tones("#F0B45C", "#D4843A", "#FFDD9A", "#A85A26"), line("160,150 196,190 / 176,138 202,166 / 204,150 172,190 / 188,138 166,162", "#B96A2C", 4), light=(-5, 0), width=8)
    a += part(box(134, 120, 96, 24, 11), GOLD, light=(-3, -6), width=8)
    swirl = part("136,120 132,96 154,84 150,62 172,50 178,20!4 204,44 204,62 220,78 214,92 230,104 226,120 182,126", tones("#FFB35C", "#F2803A", "#FFE09A", "#D05A24"),
                 brush("146,104 184,110 218,96", "#E06A2C", 8, both=True), brush("160,74 186,80 208,68", "#E06A2C", 7, both=True), shine("160,94 166,72", 7, .7, dot=False), light=(-9, -7))
    fist = part("142,204 148,184 166,176 196,176 216,186 222,206 214,230 186,238 156,232", TORCH, line("144,198 176,196 / 146,216 178,215", TORCH.dark, 6), light=(-8, -8), width=8)
    thumb = part(tube("212,218 204,198 186,188", 12), TORCH, light=(-3, -4), width=7)
    return a + swirl + fist + thumb + part(box(132, 228, 98, 24, 10), tones("#B5E6D6", "#7CC4B0"), light=(-3, -7), width=8)

def pagoda():
    """Three steamers under three roofs, with a bun on top."""
    a = part(box(92, 304, 176, 30, 8), tones("#C9B6A6", "#A08C86"), light=(-4, -6), width=8)
    for k in range(3):
        y, w = 306 - 74 * k, 74 - 14 * k
        slats = sum((line([(180 + dx * w, y - 34), (180 + dx * w, y - 2)], BAMBOO.dark, 4) for dx in (-.6, -.2, .2, .6)), [])
        a += part(box(180 - w, y - 40, 2 * w, 42, 8), BAMBOO, slats, line([(180 - w, y - 8), (180 + w, y - 8)], BAMBOO.dark, 5), light=(-8, 0), width=8)
        r = w + 34
        roof = [(180 - r, y - 50, 4), (180 - w * .98, y - 48), (180 - w * .52, y - 74, 6), (180 + w * .52, y - 74, 6), (180 + w * .98, y - 48), (180 + r, y - 50, 4), (180 + r - 12, y - 30, 8), (180, y - 34), (180 - r + 12, y - 30, 8)]
        a += part(roof, LACQUER, line([(180 - r + 14, y - 37), (180, y - 42), (180 + r - 14, y - 37)], AMBER.base, 6), light=(-5, -8), width=8)
    y = 306 - 148 - 72
    bun = part([(180 - 34, y), (180 - 30, y - 24), (180 - 8, y - 42), (180, y - 50, 4), (180 + 8, y - 42), (180 + 30, y - 24), (180 + 34, y), (180, y + 6)], PAPER,
               brush([(180, y - 44), (172, y - 28), (160, y - 20)], PAPER.dark, 6), brush([(180, y - 44), (188, y - 28), (200, y - 20)], PAPER.dark, 6), light=(-7, -6), width=8)
    return figure(a + bun, 8, 4)

def symbol(building, sky, far, ground, *more):
    """A pin with a landscape; the building stands in it and looks out at the top."""
    scene = rect(0, 0, 360, 360, sky) + fill("0,230! 60,196 130,214 210,190 290,212 L360,190! L360,360! L0,360!", far)
    scene += fill("0,296! 90,272 200,280 290,270 L360,286! L360,360! L0,360!", ground)
    back = move(pin(180, GOLD, scene, *more, gathers(180), width=10, band=.09), 0, 11, scale=338 / 360, about="180,180", lines=1)
    window = shape("26,0! L334,0! L334,191! 322,248 289,300 238,334 180,345 122,334 71,300 38,248 26,191! L26,0!")
    return back + [Ink(window, inside=building)]

def draw():
    C = "Countries/"
    for name, art in (("italy", italy()), ("usa", usa()), ("china", china())): put(f"{C}flag_{name}", art, 200)
    cloud = lambda x, y, s=1: fill(box(x, y, 92 * s, 24 * s, 12 * s), "#FFFFFF") + fill(oval(x + 40 * s, y + 4 * s, 24 * s, 20 * s), "#FFFFFF")
    put(C + "symbol_italy", symbol(tower(), "#8FD3E8>#DDF3F0", "#9CC7A0", "#8DA24A", cloud(46, 128), cloud(250, 92, .8)), 360, fitted=False)
    put(C + "symbol_usa", symbol(torch(), "#2E4A7D>#F3A98C", "#7A5E94", "#D98A62", *[star_of(x, y, 8, "#FFF3CF") for x, y in ((70, 130), (104, 78), (270, 70), (300, 132), (262, 176), (84, 190))]), 360, fitted=False)
    put(C + "symbol_china", symbol(pagoda(), "#F7A072>#FFE0A8", "#D98A86", "#3FA37C", fill(oval(270, 116, 40), "#FFF1C4")), 360, fitted=False)

if __name__ == "__main__": draw()
