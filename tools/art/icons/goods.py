"""Things that several investments share: fruit, leaves, glasses, crates. All in units of a picture of 200 x 200."""
from kit import *

STRAW = tones("#EBC068", "#C98F3C", "#F9E09C", "#9C6A28")
CLAY = tones("#E27C4B", "#C0532F", "#F7AE84", "#94392A")
GLASS = tones("#DDF4F8", "#ABDDE8", "#FFFFFF", "#72B4C4")
SOIL = tones("#96603C", "#6F4028", "#BC8A62", "#512C1C")
GRAPE = tones("#8A5BC7", "#5F3A9B", "#C3A0EE", "#43276F")
BASIL = tones("#5DB84A", "#37893A", "#A8E07E", "#256A33")
ROSEMARY = tones("#4FA58C", "#2F7A6B", "#9AD9C2", "#1F574F")
MILK = tones("#FFFDF8", "#E3DCEB", "#FFFFFF", "#B7AAC6")
DOUGH = tones("#FBE3B5", "#E6B87A", "#FFF6DE", "#BE8848")
TOMATO = tones("#F2503C", "#BE3032", "#FF9A84", "#8E2028")

def puffy(x, y, rx, ry, n, depth=.82, start=0, notch=0):
    """An outline of n soft bumps, for wool, clouds, treetops and cabbage."""
    points = []
    for i in range(n):
        a, b = (math.radians(start + 360 * (i + d) / n) for d in (0, .5))
        points += [(x + rx * depth * math.cos(a), y + ry * depth * math.sin(a), notch),
                (x + rx * math.cos(b), y + ry * math.sin(b))]
    return points

def tomato(x, y, r, turn=0, width=9):
    cap = [(x + (r * .66 if k % 2 == 0 else r * .25) * math.cos(t), y - r * .5 + (r * .42 if k % 2 == 0 else r * .17) * math.sin(t))
            for k, t in ((k, math.pi / 5 * k + .3) for k in range(10))]
    body = part([(x, y - r * .82), (x + r * .62, y - r * .86), (x + r, y - r * .1), (x + r * .66, y + r * .7), (x, y + r * .86), (x - r * .66, y + r * .7), (x - r, y - r * .1), (x - r * .62, y - r * .86)],
                TOMATO, shine([(x - r * .66, y + r * .04), (x - r * .6, y - r * .28)], r * .17, .6), light=(-r * .17, -r * .15), width=width)
    return move(body + part(poly(cap, 1), LEAF, light=None, line=LEAF.dark, width=max(3, width * .5)), turn=turn, about=f"{x},{y}")

def sprig(x, y, length, turn, tone=ROSEMARY, pairs=5, width=6, size=.34):
    """A twig with narrow leaves, growing from x, y; turn -90 is upwards."""
    art = part(tube([(x, y), (x + length * .9, y)], 4, 3), tone, light=None, width=width)
    for k in range(pairs):
        at_x = x + length * (.2 + .7 * k / pairs)
        for side in (1, -1): art += leaf(at_x, y, length * size, side * 48, tone, width, vein=False, shaded=False)
    return move(art + leaf(x + length * .8, y, length * size, 0, tone, width, vein=False, shaded=False), turn=turn,
            about=f"{x},{y}")

def terracotta(x, y, w, h, tone=CLAY, width=9):
    """A flower pot; x, y is the middle of its rim."""
    k = w / 2
    pot_ = part([(x - k * .86, y, 0), (x + k * .86, y, 0), (x + k * .62, y + h, 9), (x - k * .62, y + h, 9)], tone, light=(-8, -3),
            width=width)
    return pot_ + part(box(x - k, y - 12, w, 28, 9), tone, shine([(x - k + 14, y), (x - k + 36, y - 1)], 6, .55, dot=False),
            light=(-3, -8), width=width)

def wheel(x, y, r, tone=WOOD, spokes=6, width=8):
    art = part(oval(x, y, r), tone, fill(oval(x, y, r * .66), "#FFF1D4"), light=None, width=width) + line(oval(x, y, r * .64), INK,
            width * .6)
    art += sum((line([(x + r * .2 * math.cos(t), y + r * .2 * math.sin(t)), (x + r * .66 * math.cos(t), y + r * .66 * math.sin(t))],
            INK, width * .7) for t in (2 * math.pi * k / spokes for k in range(spokes))), [])
    return art + part(oval(x, y, r * .2), GOLD, light=None, width=width * .7)

def crate(x, y, w, h, tone=WOOD, slats=2, width=9):
    """A wooden box seen from the front; x, y is its upper left corner."""
    step = h / slats
    art = sum((part(box(x, y + step * k, w, step + 2, 6, 1), tone,
            brush([(x + 22, y + step * (k + .55)), (x + w * .45, y + step * (k + .5)), (x + w * .7, y + step * (k + .58))],
            tone.shade, 4, both=True), light=(-3, -6), width=width) for k in range(slats)), [])
    for side in (x + 3, x + w - 21): art += part(box(side, y - 3, 18, h + 8, 5, 0), tone,
            fill(oval(side + 9, y + step * .5, 3), tone.dark), fill(oval(side + 9, y + h - step * .5, 3), tone.dark),
            light=(-3, -4), width=width * .8)
    return art

def bottle(x, y, w, h, tone, *inside, cork=WOOD, neck=.3, width=9):
    """A tall bottle; x, y is the middle of its top."""
    k, n = w / 2, w * neck / 2 * 1.25
    body = [(x - n, y + 8, 4), (x + n, y + 8, 4), (x + n, y + h * .24), (x + k, y + h * .44), (x + k, y + h * .7),
            (x + k * .94, y + h, 12), (x, y + h + 2), (x - k * .94, y + h, 12), (x - k, y + h * .7), (x - k, y + h * .44),
            (x - n, y + h * .24)]
    return part(box(x - n * .8, y - 10, n * 1.6, 26, 5, 0), cork, light=(-3, -4), width=width * .9) + \
        part(body, tone, *inside, shine([(x - k + 15, y + h * .5), (x - k + 14, y + h * .66)], 8, .6), light=(-9, -4), width=width) + \
        part(box(x - n - 4, y + 10, n * 2 + 8, 16, 6, 0), tone, light=(-3, -5), width=width * .9)

def grapes(x, y, r, tone=GRAPE, width=8):
    """A bunch that hangs from x, y; r is the radius of a berry."""
    art = []
    for row, n in ((4, 1), (3, 2), (2, 3), (1, 4), (0, 3)):
        for k in range(n):
            cx, cy = x + (k - (n - 1) / 2) * r * 1.62, y + r * (1 + row * 1.36)
            art += ball(cx, cy, r, tone, width)
    return art

def bow(x, y, s=1, tone=RED, tails=True):
    """A ribbon's bow with its knot at x, y."""
    q = lambda *points: [(x + a * s, y + b * s, *r) for a, b, *r in points]
    ends = part(q((-4, 4), (-22, 36, 3), (-10, 34), (-4, 44, 3), (8, 8)), tone, light=(-3, -4),
            width=8) + part(q((4, 4), (26, 32, 3), (14, 33), (12, 43, 3), (-4, 10)), tone, light=(-3, -4), width=8) if tails else []
    loops = part(q((0, -4), (-22, -18), (-40, -14), (-40, 10), (-22, 14), (0, 6)), tone, light=(-3, -4),
            width=8) + part(q((0, -4), (22, -18), (40, -14), (40, 10), (22, 14), (0, 6)), tone, light=(-3, -4), width=8)
    return ends + loops + part(oval(x, y, 11 * s, 12 * s), tone, light=(-2, -3), width=8)
