"""Draws what now and then happens in the background: python3 tools/art/stage/moments.py [COUNTRY…]

Nobody announces these small scenes, and nobody can tap on them. Each figure is drawn where it stands in its restaurant. It idles,
looks like a part of the scenery, and once in a while does something else. assets/Restaurants/COUNTRY/moments.json tells the game:

    figure      its path in assets          x, y     its ground point in world units, as in layout.json
    order       as in layout.json           slot     the decoration slot with whose first pieces it comes and goes; none: it stays
    wait        seconds from the end of one moment to the next, the least and the most
    chances     the weight of each clip but "idle", in the figure's own order

An event of a clip is heard: "lid" is assets/Audio/SFXSmall/lid, a quiet one, since nobody has touched anything.
"""
import importlib, sys
from figure import Figure
from scene import *
from animate import value

ROWS = {}

class Moment(Figure):
    """A figure of the scenery; at: its ground point on the scene's canvas."""
    def __init__(self, country, name, at, order, wait, chances, slot=None):
        super().__init__(ROOT / f"assets/Rigs/Moments/{country}/{name}/{name.lower()}.json", ground="%s,%s" % at)
        x, y = world(*at)
        self.row = {"figure": f"Rigs/Moments/{country}/{name}/{name.lower()}", "x": x, "y": y, "order": order, **({"slot": slot} if slot else {}),
                    "wait": wait, "chances": chances}
        ROWS.setdefault(country, []).append(self.row)

    def picture(self, name, art, joint):
        super().picture(name, art, joint)
        fade(self.file.parent / f"{name}.svg")

    def write(self, clips):
        assert list(clips) == ["idle", *self.row["chances"]], "the weights stand in the order of the clips"
        super().write(clips)

def around(x, y, s=1):
    """Points given from a middle: q((dx, dy), (dx, dy, corner))."""
    return lambda *points: [(x + a * s, y + b * s, *r) for a, b, *r in points]

def puff(r, x, y):
    """A small cloud of steam or flour."""
    return sum((fill(oval(x + a * r, y + b * r, c * r), "#FFFFFF") for a, b, c in ((-.7, .1, .52), (-.2, -.3, .62), (.45, -.2, .58), (.8, .2, .42), (.1, .3, .6))), [])

# ---------------------------------------------------------------------------------------------------- movement
def idle(time, keys): return {"time": time, "loop": True, "keys": keys}
def once(time, keys, *events): return {"time": time, **({"events": [list(e) for e in events]} if events else {}), "keys": keys}

def seen(*spans, end=None):
    """The alpha of something that is there only from each start to its end."""
    keys = [[0, 0]]
    for a, b in spans: keys += [[a, 0], [round(a + .02, 3), 1, "line"], [b, 1], [round(b + .02, 3), 0, "line"]]
    return keys if keys[1][0] else keys[1:]

def blinks(eyes, *times, long=.12):
    """Lids shut now and then."""
    return [[0, eyes]] + [key for t in times for key in ([t, f"{eyes}.shut"], [round(t + long, 2), eyes])]

def draw(countries):
    for country in countries:
        module = importlib.import_module(f"moments_{country.lower()}")
        for build in module.MOMENTS: build()
        (ROOT / f"assets/Restaurants/{country}/moments.json").write_text(compact(ROWS[country]) + "\n")

if __name__ == "__main__":
    import moments                                                   # the countries' scripts write into the rows of this one
    moments.draw(sys.argv[1:] or ("Italy", "USA", "China"))
