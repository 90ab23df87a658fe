"""What lies on the boards and flies off them."""
from scene import *

def slice_of_tomato(x, y, rx, ry, turn=0, width=8):
    a = part(oval(x, y, rx, ry, turn), RED, light=None, width=width) + fill(oval(x, y, rx * .82, ry * .82, turn), "#FF9E86")
    for i in range(4):
        t = math.radians(45 + 90 * i)
        dx, dy = math.cos(t), math.sin(t)
        cell = [(x + dx * rx * .16, y + dy * ry * .16), (x + (dx * .62 - dy * .27) * rx, y + (dy * .62 + dx * .27) * ry), (x + dx * .74 * rx, y + dy * .74 * ry), (x + (dx * .62 + dy * .27) * rx, y + (dy * .62 - dx * .27) * ry)]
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
