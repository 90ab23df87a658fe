"""Draws what the prizes of the cookie theatre are written on, and where they end: python3 tools/art/stage/receipts.py

Receipts, the bin and its guest, fireworks; all in canvas units, in assets/Cof/Receipts.
"""
import itertools, sys
from pathlib import Path
sys.path.insert(0, str(Path(__file__).resolve().parent.parent / "icons"))
from kit import *
from scene import rect
import rewards

SLIP, PRINT, RULE = tones("#FFFDF6", "#EADCCB", "#FFFFFF", "#C9AE92"), "#8A5A3C", "#E3CDB4"
TIN = tones("#8FC2C0", "#5F9698", "#CDEBE6", "#3A6A70")

# ---------------------------------------------------------------------------------------------------- receipts
def paper(w, h, teeth=30, bites=()):
    """A long slip, torn at both ends; bites: where somebody has eaten, (side, height, size) with side 1 for the right edge."""
    n = round(w / teeth)
    up = [(i * w / n, 16 if i % 2 else 0, 0) for i in range(n + 1)]
    down = [(w - i * w / n, h - (16 if i % 2 else 0), 0) for i in range(n + 1)]
    def eaten(side, edge):
        marks = []
        for _, y, s in sorted((b for b in bites if b[0] == side), key=lambda b: b[1] * side):
            marks += [(edge - side * a * s, y + b * s * side, *r) for a, b, *r in ((0, -1, 0), (.62, -.66), (.5, -.04, 0), (.7, .46), (0, 1, 0))]
        return marks
    dots = [Dot(complex(a, b), *([r[0]] if r else [None]), bool(k)) for k, group in ((1, up), (0, eaten(1, w)), (1, down), (0, eaten(-1, 0))) for a, b, *r in group]
    fixed = [d._replace(straight=True) if d.corner is not None and not dots[i - 1].straight and dots[i - 1].corner is not None and abs(d.z - dots[i - 1].z) > 60 else d for i, d in enumerate(dots)]
    return fill(move(shape(fixed), 10, 13), INK, .2) + part(fixed, SLIP, light=(-9, -8))

def barcode(x, y, h):
    """Nobody has ever scanned it."""
    widths = (1, 2, 3, 2, 4, 2, 3, 3, 2, 4, 3, 2, 2, 4, 3, 2, 3, 4, 2, 3, 2, 4, 3, 2, 2, 3, 4, 2, 3, 3, 2, 2)
    return sum((rect(x + at_ * 9, y, w, h, PRINT) for at_, w in zip(itertools.accumulate(widths), (9, 9, 18, 9, 27, 9, 18, 9) * 4)), [])

def small(): return paper(1152, 620, 36) + line([(804, 44), (804.1, 380)], RULE, 5)
def big(): return paper(1064, 1580, 38, ((1, 430, 84), (-1, 1010, 92), (1, 1220, 60))) + line("112,222 952,222", RULE, 6) + barcode(154, 1340, 130)
def lost(): return paper(1000, 900, 38, ((1, 300, 76), (-1, 640, 60)))

def slot(s=236):
    """An empty place on a receipt."""
    return fill(box(0, 0, s, s, 40, 0), "#F3E2CB") + fill(box(6, 10, s - 6, s - 10, 36, 0), "#FAF0E0")

def piece(s=1.5, width=9):
    """A piece of a puzzle: the badge of such prizes."""
    q = lambda *p: [(a * s, b * s, *r) for a, b, *r in p]
    return part(q((-34, -26, 5), (-12, -26, 3), (-14, -44), (0, -54), (14, -44), (12, -26, 3), (34, -26, 5), (34, -6, 3), (52, -8), (62, 6), (52, 20), (34, 18, 3), (34, 40, 5), (-34, 40, 5), (-34, 18, 3), (-18, 18), (-10, 6), (-18, -6), (-34, -6, 3)), VIOLET, light=(-5 * s, -6 * s), width=width)

# ---------------------------------------------------------------------------------------------------- the bin
def bin_back(): return part(oval(300, 62, 300, 62), tones("#3F2A4E"), fill(oval(300, 86, 270, 48), "#2B1838"), light=None)

def bin_front():
    """Its rim's middle lies 310 from the left."""
    m = 310
    a = []
    for d in (-1, 1):
        handle = [(m + d * 276, 142), (m + d * 342, 146), (m + d * 336, 216), (m + d * 268, 216)]
        a += line(handle, INK, 31) + line(handle, TIN.light, 13)
    a += part([(m - 300, 16, 0), (m - 240, 52), (m, 78), (m + 240, 52), (m + 300, 16, 0), (m + 244, 406, 30), (m, 440), (m - 244, 406, 30)], TIN, *[brush([(m + d, 72), (m + d * .93, 236), (m + d * .86, 406)], TIN.shade, 16, both=True) for d in (-210, -105, 0, 105, 210)],
              shine([(m - 256, 106), (m - 238, 246)], 15, .6), light=(-24, -6))
    a += part([(m - 310, 0, 14), (m - 240, 48), (m, 74), (m + 240, 48), (m + 310, 0, 14), (m + 306, 44, 14), (m + 240, 86), (m, 114), (m - 240, 86), (m - 306, 44, 14)], TIN, light=(-4, -12))
    a += part(oval(m, 252, 92, 88), PAPER, light=(-7, -7), width=8) + hat_mark(m, 250, 100, "#E9C99A")
    return a + line([(m - 54, 308), (m + 54, 196)], INK, 27) + line([(m - 54, 308), (m + 54, 196)], RED, 11)

def lid():
    a = line("-44,-92 -40,-134 40,-134 44,-92", INK, 33) + line("-44,-92 -40,-134 40,-134 44,-92", TIN.light, 14)
    return a + part("-318,-6!14 -220,-70 0,-100 220,-70 318,-6!14 312,36!16 0,60 -312,36!16", TIN, line("-330,4 0,30 330,4", TIN.shade, 8), shine("-220,-34 -120,-62", 12, .6), light=(-8, -14))

def diner():
    """The cockroach has tied a napkin on."""
    napkin = part("60,88!6 97,98 134,88!6 120,116 97,150!8 74,116", PAPER, line("84,92 84,140 / 110,92 110,140 / 60,108 134,108 / 66,124 130,124", "#F0705A", 5), light=(-4, -5), width=8)
    return at(rewards.roach() + napkin, 165, 165, 330, lines=1)

# ---------------------------------------------------------------------------------------------------- fireworks; the game dyes them
def burst(r, n, thick, dots):
    """A ring of sparks that have just flown apart."""
    a = []
    for i in range(n):
        t, k = math.tau / n * i, (1, .8)[i % 2]
        on = lambda d: (math.cos(t) * r * d * k, math.sin(t) * r * d * k + r * .08 * d * d)
        a += brush([on(.97), on(.74), on(.46)], ("#FFFFFF", "#E4E4EC")[i % 2], thick) + (fill(oval(*on(1.13), thick * .42), "#FFFFFF") if dots else sparkle(*on(1.14), thick * 1.3, "#FFFFFF"))
    return a

def draw():
    from theatre import cookie
    pictures = dict(cookie=at(cookie(slip=True), 0, 0, 330, lines=1.2), small=small(), big=big(), lost=lost(), slot=slot(), piece=piece(), bin_back=bin_back(), bin_front=bin_front(), lid=lid(), diner=diner(),
                    burst_drops=burst(210, 24, 26, True), burst_stars=burst(200, 16, 30, False), burst_core=burst(120, 12, 22, True), **{f"scrap_{n + 1}": fill(box(0, 0, 34, 20, 5, 0), tone.base) for n, tone in enumerate((GOLD, PINK, GREEN, BLUE, VIOLET))})
    folder = ASSETS / "Cof/Receipts"
    folder.mkdir(parents=True, exist_ok=True)
    for name, art in pictures.items(): save(folder / f"{name}.svg", art)

if __name__ == "__main__": draw()
