"""What lies on the boards and flies off them."""
from scene import *

def slice_of_tomato(x, y, rx, ry, turn=0, width=8):
    a = part(oval(x, y, rx, ry, turn), RED, light=None, width=width) + fill(oval(x, y, rx * .82, ry * .82, turn), "#FF9E86")
    for i in range(4):
        t = math.radians(45 + 90 * i)
        dx, dy = math.cos(t), math.sin(t)
        at = lambda u, v, *c: (x + (dx * u - dy * v) * rx, y + (dy * u + dx * v) * ry, *c)
        cell = [at(.15, 0, rx * .07), at(.5, .36, rx * .13), at(.76, 0), at(.5, -.36, rx * .13)]
        cell = move(shape(cell), turn=turn, about=f"{x:.1f},{y:.1f}")
        a += fill(cell, "#E8452F")
        for u, v in ((.46, .1), (.52, -.13)):
            a += move(fill(oval(x + (dx * u - dy * v) * rx, y + (dy * u + dx * v) * ry, max(2, rx * .055), max(1.8, ry * .04), 45 + 90 * i), "#FFDF8A"), turn=turn, about=f"{x:.1f},{y:.1f}")
    return a

def tomato(x, y, r, width=9):
    a = part([(x + dx * r, y + dy * r) for dx, dy in ((.02, -.8), (.36, -.86), (.8, -.6), (1, -.04), (.84, .52), (.44, .82), (0, .88), (-.44, .82), (-.84, .52), (-1, -.04), (-.8, -.6), (-.34, -.86))], RED,
             shine([(x - r * .7, y + r * .1), (x - r * .7, y - r * .2), (x - r * .5, y - r * .5)], r * .15, .6, dot=False), light=(-r * .16, -r * .15), width=width)
    star = ring(x + r * .06, y - r * .34, r * .42, 5, r * .2, start=-84)
    return a + part([(*p, (3, 2)[i % 2]) for i, p in enumerate(star)], tones("#8DB63F", "#5F8F2E"), light=(-3, -4), width=max(5, width - 2))

ONION = tones("#B8528C", "#8E3577", "#E9A3C8", "#6E2660")
LOTUS = tones("#F3D3A4", "#DDAE78", "#FFF0D2", "#B07E4E")

def onion(x, y, r):
    q = lambda *p: [(x + a * r, y + b * r, *c) for a, b, *c in p]
    dry = tones("#E8C98C", "#CFA461")
    neck = part(q((-.24, -.7, 0), (-.12, -1.0), (-.06, -1.36, 5), (.2, -1.3, 5), (.16, -1.0), (.28, -.7, 0)), dry, line(q((.02, -1.14), (.04, -.86)), dry.dark, 5), light=(-3, 0), width=8)
    a = neck + part(q((.02, -.88), (.46, -.8), (.88, -.42), (1, .06), (.84, .54), (.44, .82), (0, .88), (-.44, .82), (-.84, .54), (-1, .06), (-.88, -.42), (-.46, -.8)), ONION,
              brush(q((.08, -.9), (.56, -.3), (.6, .2), (.38, .74)), ONION.light, 7, alpha=.6), brush(q((-.02, -.9), (-.06, 0), (-.02, .8)), ONION.light, 7, alpha=.6), brush(q((-.1, -.9), (-.58, -.2), (-.58, .3), (-.38, .72)), ONION.light, 7, alpha=.6),
              shine(q((-.78, .02), (-.74, -.26), (-.56, -.48)), r * .13, .7, dot=False), light=(-r * .15, -r * .14))
    return a

def slice_of_onion(x, y, rx, ry, turn=0, width=8):
    a = part(oval(x, y, rx, ry, turn), ONION, light=None, width=width) + fill(oval(x, y, rx * .84, ry * .84, turn), "#FBF0F6")
    return a + sum((line(oval(x, y, rx * k, ry * k, turn), "#D98FBE", max(3, rx * .09)) for k in (.58, .3)), [])

def lotus(x, y, r):
    """A root that points at the viewer, its next link behind it."""
    q = lambda *p: [(x + a * r, y + b * r, *c) for a, b, *c in p]
    a = part(q((.1, -.7), (.24, -1.16), (.66, -1.34), (1.06, -1.1), (1.1, -.6), (.7, -.2)), LOTUS, light=(-5, -8))
    a += part(q((.04, -1), (.52, -.94), (.92, -.58), (1.02, -.04), (.84, .52), (.44, .82), (0, .88), (-.44, .82), (-.84, .52), (-.96, .04), (-.84, -.5), (-.42, -.92)), LOTUS, light=(-r * .1, r * .12))
    return a + slice_of_lotus(x - r * .08, y + r * .06, r * .8, r * .76, width=7)

def slice_of_lotus(x, y, rx, ry, turn=0, width=8):
    a = part(oval(x, y, rx, ry, turn), tones("#FFF3DC", "#EBCB9C", "#FFFFFF", "#C9965E"), light=(-rx * .07, -ry * .08), width=width)
    holes = sum((fill(oval(x + px * rx, y + py * ry, rx * .15, ry * .15), "#A8744A") for px, py in ring(0, 0, .6, 7)), []) + fill(oval(x, y, rx * .13, ry * .13), "#A8744A")
    return a + move(holes, turn=turn, about=f"{x:.1f},{y:.1f}")

# What a country's chef cuts: the whole food, a slice that stands, one that lies on the board, what sprays.
FOODS = {
    "Italy": (tomato, lambda x, y: slice_of_tomato(x, y, 80, 76, 14, 9), slice_of_tomato, lambda: drop(RED)),
    "USA": (onion, lambda x, y: slice_of_onion(x, y, 78, 75, 0, 9), slice_of_onion, lambda: drop(tones("#E9A3C8", "#D98FBE", "#FFFFFF"))),
    "China": (lotus, lambda x, y: slice_of_lotus(x, y, 78, 75, 0, 9), slice_of_lotus, lambda: crumb(tones("#FFF3DC", "#EBCB9C", "#FFFFFF")))}

def put_slices(scene, country):
    """The pictures of all that leaves the knife."""
    _, standing, lying, spray = FOODS[country]
    scene.piece("slice", lying(0, 0, 47, 47, 12 if country == "Italy" else 0))
    scene.piece("slice-standing", standing(0, 0))
    scene.piece("slice-lying", lying(0, 0, 50, 28))
    scene.piece("spray", spray())

def drop(colour):
    """What sprays from under the knife."""
    return fill("0,-15!2 11,2 8,13 0,16 -8,13 -11,2", colour.base) + fill(oval(-3, 5, 3, 4.5), colour.light, .9)

def crumb(colour):
    return fill("-9,-5!3 3,-9!3 10,2!3 -2,9!3", colour.base) + fill("-4,-3 3,-5 4,-1 -2,1", colour.light, .9)

def coin(x=0, y=0, r=62):
    """The coin of a chop: a chef's hat in the middle."""
    a = part(oval(x, y, r), GOLD, shine([(x - r * .68, y + r * .1), (x - r * .62, y - r * .3), (x - r * .28, y - r * .62)], r * .13, .9, dot=False), light=(-r * .08, -r * .09), width=9)
    a += line(oval(x, y, r * .7), GOLD.shade, r * .07)
    hat = [(x + a * r, y + b * r, *c) for a, b, *c in ((-.24, .3, 4), (-.26, .02), (-.42, -.1), (-.36, -.32), (-.14, -.32, 0), (.04, -.46), (.2, -.32, 0), (.42, -.28), (.44, -.06), (.27, .04), (.25, .3, 4), (0, .34))]
    return a + fill(move(shape(hat), r * .04, r * .05), GOLD.shade) + fill(hat, "#FFF0B0")
