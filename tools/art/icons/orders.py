"""The special order: its ticket, the sticker of a new dish, and what flies off with each chop."""
from kit import *
from popups import pile

BASIL = tones("#62B24A", "#3C8639", "#A8E07E", "#256A33")

def ticket(w=380, h=560):
    """An order slip, torn off at its lower edge; the dish stands at 190,208, its name at 190,388, the bar at 190,466."""
    teeth, n = [], 9
    for k in range(n): teeth += [(w - w / n * k, h - 6, 3), (w - w / n * (k + .5), h - 30, 3)]
    outline = poly([(0, 34, 20), (w, 34, 20), *teeth, (0, h - 6, 3)], 4)
    paper = tones("#FFF9EA", "#F3DDB6", "#FFFFFF", "#D9B27E")
    rules = line(f"40,{h - 196} {w - 40},{h - 196} / 40,{h - 138} {w - 40},{h - 138}", "#F0D3A6", 4)
    plate = fill(oval(w / 2, 208, 152, 140), "#FBE3B8") + line(oval(w / 2, 208, 138, 127), "#F3CE93", 5)
    stain = line([(w - 62, h - 82), (w - 88, h - 50), (w - 52, h - 26), (w - 16, h - 46), (w - 22, h - 80)], "#E9C592", 6, .6)
    return fill(move(shape(outline), 8, 14), INK, .2) + part(outline, paper, plate, stain, light=(-9, -12), width=9)

def clip():
    """Holds the slip; 0,0 is the middle of the paper's upper edge."""
    ring_ = line(oval(0, -34, 26, 22), INK, 23) + line(oval(0, -34, 26, 22), STEEL.base, 9)
    return ring_ + part("-64,-14!10 64,-14!10 76,34!10 -76,34!10", RED, shine("-48,0 -16,-2", 7, .55, dot=False), light=(-4, -9))

def sticker(tone=PINK, r=84):
    """Under the word NEW."""
    return part(ring(0, 0, r, 16, r * .86), tone, line(oval(0, 0, r * .7), "#FFFFFF", 5, .75), light=(-7, -8))

def crumb(tone):
    """Flies off the bar with a chop."""
    return part(poly(ring(0, 0, 20, 4, start=12), 3), tone, light=(-3, -4), width=7)

def tip(w=980, h=528):
    """Behind the dish that is served: sunbeams and the coins of a happy guest."""
    rays = sum((fill(poly([(w / 2, 300), (w / 2 + 900 * math.cos(t), 300 + 900 * math.sin(t)), (w / 2 + 900 * math.cos(t + .2), 300 + 900 * math.sin(t + .2))], 0), "#FFFFFF", .22) for t in (math.pi / 7 * k for k in range(14))), [])
    coins = pile(122, 516, 4, 58) + pile(248, 522, 2, 52) + pile(858, 516, 3, 58) + pile(738, 522, 1, 50)
    stars = sum((sparkle(x, y, r) for x, y, r in ((144, 116, 36), (818, 160, 30), (772, 64, 20))), [])
    return part(box(5, 5, w - 10, h - 10, 54, 3), "#FFB84D", rect(0, 0, w, h, "#FFB84D>#FFE29A"), rays, coins, stars, light=None, width=10)

def draw():
    for name, what in {"ticket": ticket(), "clip": clip(), "sticker": sticker(GOLD, 79), "crumb-tomato": crumb(RED), "crumb-basil": crumb(BASIL), "crumb-cheese": crumb(GOLD)}.items(): put("Order/" + name, what, 0)
    put("Popups/special_order", tip(), 980, 528)

if __name__ == "__main__": draw()
