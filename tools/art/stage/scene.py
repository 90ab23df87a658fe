"""What the restaurants of all countries share: scenery tools, the counter, and the writer of pictures and layout.json.

A scene is drawn whole on one canvas (1280 x 2272 units, y downwards, with spare room on all sides for other windows) and
put down picture by picture. layout.json then tells the game where each picture stands:

    pictures    in drawing order; x, y is the picture's centre in world units (2 canvas units each), the origin in the
                middle of the view, y upwards. order: below 100 behind the chef; 101 to 199 on the table, between his slots
                with z 0 and those with z 1; 201 the slices before his knife; above 202 in front of everything. pivot: the point of the picture, in canvas
                units from its top left corner, about which it turns and grows (its middle if none is given).
                slot: the decoration slot whose first decoration it belongs to, or "Platter" for the dish that makes way for what is served.
    clips       loops as in a figure's file, but by world units, each moving the picture of its name, and `layers` that play them all at once.
    chef        where his ground point stands, and the orders of his three goes: his body, food and knife, his hands.
    places      points of the scene that the game uses, in world units.
"""
import itertools, json, random, re, sys
from pathlib import Path
sys.path.insert(0, str(Path(__file__).resolve().parent.parent))
from draw import *
from animate import compact

ROOT = Path(__file__).resolve().parents[3]
W, H = 1280, 2272
LEFT, TOP, RIGHT, BOTTOM = -230, -250, 1510, 2522                    # how far the scenery reaches

# ---------------------------------------------------------------------------------------------------- fills that fade
# A flat fill in one of these marker colours becomes the gradient of its name when the file is written.
FADES = {
    "#FEF3C5": ("linearGradient", 'x2="0" y2="1"', [("#FFF3C4", 1), ("#FFF3C4", 0)]),               # BEAM: light that falls
    "#FEE7A1": ("radialGradient", "", [("#FFDF80", 1), ("#FFE7A0", 0)]),                            # GLOW: around a lamp
    "#FE9A41": ("radialGradient", "", [("#FF9A3C", 1), ("#FF9A3C", 0)]),                            # FIRE: around flames
    "#FEF1D1": ("radialGradient", "", [("#FFF1D0", 1), ("#FFF1D0", 0)]),                            # HALO: a bright wall
    "#4B2418": ("linearGradient", 'x2="0" y2="1"', [("#4B2417", 1), ("#4B2417", 0)]),               # DIM: shade from above
    "#FEFEFF": ("linearGradient", 'x2="1" y2=".6"', [("#FFFFFF", 1), ("#FFFFFF", 0)]),              # SUN: light from a window
}
BEAM, GLOW, FIRE, HALO, DIM, SUN = FADES

def fade(file):
    """Puts the gradients in place of their marker colours."""
    text, defs = file.read_text(), ""
    for colour, (kind, look, stops) in FADES.items():
        if f'fill="{colour}"' not in text: continue
        text = text.replace(f'fill="{colour}"', f'fill="url(#{kind[0]}{colour[1:]})"')
        steps = "".join(f'<stop offset="{i}" stop-color="{c}"' + f' stop-opacity="{a}"' * (a < 1) + "/>" for i, (c, a) in enumerate(stops))
        defs += f'<{kind} id="{kind[0]}{colour[1:]}" {look}>{steps}</{kind}>'
    if defs: file.write_text(text.replace('stroke-linejoin="round">', f'stroke-linejoin="round"><defs>{defs}</defs>', 1))

# ---------------------------------------------------------------------------------------------------- scenery
def flat(points, colour, alpha=1): return fill(poly(points, 0), colour, alpha)
def rect(x, y, w, h, colour, alpha=1): return flat([(x, y), (x + w, y), (x + w, y + h), (x, y + h)], colour, alpha)
def across(y, h, colour, alpha=1): return rect(LEFT, y, RIGHT - LEFT, h, colour, alpha)
def prop(outline, colour, *details, width=5, light=(-6, -7), **more):
    """Scenery: thin tonal line."""
    return part(outline, colour, *details, line=tones(colour).dark, width=width, light=light, **more)
def inside(outline, art): return [Ink(shape(outline), inside=art)]

def steam(x, y, s=1, alpha=.6, n=3):
    """Rising wisps whose foot is at x, y."""
    return [i for dx, dy, k in ((-46, 10, .8), (0, 0, 1), (48, 14, .75))[:n] for i in
            brush([(x + dx * s, y + dy * s), (x + (dx - 16 * k) * s, y + (dy - 40 * k) * s), (x + (dx + 14 * k) * s, y + (dy - 86 * k) * s),
                   (x + (dx - 4) * s, y + (dy - 130 * k) * s)], "#FFFFFF", 20 * s, both=True, alpha=alpha)]

def flame(x, y, w, h, colour):
    """A tongue of fire standing on x, y."""
    return fill([(x, y - h, 0), (x + w * .3, y - h * .62), (x + w * .95, y - h * .3), (x + w * .62, y), (x - w * .62, y), (x - w, y - h * .28), (x - w * .35, y - h * .55)], colour)

def table(top, slab, base, grain=(), front=(), edge=()):
    """The counter all countries share: its place never changes."""
    art = part(poly([(70, 1520), (1210, 1520), (1204, 1768), (78, 1768)], 14), base, *front, light=None)
    art += fill(poly([(78, 1548), (1204, 1548), (1204, 1566), (78, 1566)], 0), INK, .28)
    art += part(poly([(18, 1470), (1264, 1470), (1264, 1546), (18, 1546)], 18), slab, *edge, light=(-4, -12))
    return art + part("62,1362!24 640,1358 1220,1362!24 1264,1486!16 640,1496 16,1486!16", top, *grain,
                      line([(30, 1484), (640, 1491), (1250, 1484)], tones(top).light, 8, .8), light=None)

def doors(panel, hole, *things):
    """Two doors and the open shelf in the counter."""
    p, a = tones(panel), []
    for x in (106, 936):
        a += fill(box(x - 8, 1574, 256, 172, 20), INK, .22)
        a += prop(box(x, 1580, 240, 158, 16), p, line(box(x + 26, 1604, 188, 110, 12), p.shade, 6), shine([(x + 16, 1650), (x + 15, 1602), (x + 60, 1594)], 7, .5, dot=False), width=6)
    a += fill(box(376, 1574, 528, 168, 20), hole) + fill(poly([(376, 1574), (904, 1574), (904, 1606), (376, 1606)], 14), INK, .35)
    return a + sum(things, [])

def floor_rows(first=1628, vanish=900):
    """The rows of a floor in perspective: (y of the far edge, y of the near edge, size at each)."""
    ys = [first] + [y for y in (vanish + (H - vanish) / (1 + j * .15) for j in range(6, -4, -1)) if y > first + 4]
    ys = [y for y in ys if y < BOTTOM - 40] + [BOTTOM]
    return [(a, b, (a - vanish) / (H - vanish), (b - vanish) / (H - vanish)) for a, b in zip(ys, ys[1:])]

def middle(art):
    """What lies or stands in the middle of the floor, between what decorates its left and its right side."""
    (left, right), (x0, _, x1, y1) = (404, 1030), bounds(art)
    return move(art, (left + right - x0 - x1) / 2, scale=min(1, (right - left) / (x1 - x0)), about=f"{(x0 + x1) / 2},{y1}", lines=.9)

# ---------------------------------------------------------------------------------------------------- motion
def sway(degrees, time, pivot, late=0):
    """Hangs from pivot and swings."""
    return dict(time=time, late=late, pivot=pivot, keys={"turn": [[0, -degrees], [time / 2, degrees], [time, -degrees]]})

def glow(least, time, late=0):
    """Grows paler and brighter."""
    return dict(time=time, late=late, keys={"alpha": [[0, 1], [time / 2, least], [time, 1]]})

def licks(time, pivot, high=.14, lean=5, late=0):
    """A flame: grows, ducks and leans about its foot."""
    return dict(time=time, late=late, pivot=pivot, keys={
        "stretch": [[0, 1], [time * .18, 1 + high], [time * .36, 1 - high * .5], [time * .6, 1 + high * .6], [time * .8, 1 - high * .7], [time, 1]],
        "lean": [[0, -lean], [time * .3, lean], [time * .55, -lean * .4], [time * .75, lean * .8], [time, -lean]]})

def rises(time, high, late=0, drift=8, alpha=1):
    """Steam and sparks: go up and fade, again and again."""
    return dict(time=time, late=late, keys={
        "y": [[0, high * .35], [time, -high * .65, "line"]], "x": [[0, 0], [time * .5, drift], [time, 0]],
        "alpha": [[0, 0], [time * .3, alpha], [time * .55, alpha], [time, 0]]})

# ---------------------------------------------------------------------------------------------------- the scene
# Where things happen, the same in every country (canvas units). The names of slots are those of the decorations.
PLACES = dict(TableEdge=(1264, 1486), Chops=(690, 1330), Platter=(208, 1440), City=(260, 740), WallLeft=(260, 950), WallCenter=(883, 400), WallRight=(1064, 793),
              Table=(640, 1490), FloorLeft=(190, 1950), FloorCenter=(717, 1945), FloorRight=(1190, 1860), Pet=(800, 1962), Vegetable=(679, 1448))

def world(x, y):
    """Canvas units to world units."""
    short = lambda v: int(v) if v == int(v) else v
    return [short(round((x - W / 2) / 2, 2)), short(round((H / 2 - y) / 2, 2))]

class Scene:
    """Collects the pictures of one restaurant."""
    def __init__(self, country):
        self.folder, self.rows, self.clips = ROOT / "assets/Restaurants" / country, [], {}
        self.folder.mkdir(parents=True, exist_ok=True)
        for old in self.folder.glob("*.svg"): old.unlink()

    def piece(self, name, art):
        """A picture that the game places itself."""
        save(self.folder / f"{name}.svg", art)

    def put(self, name, art, order, motion=None, whole=False, slot=None):
        """Writes one picture and notes its place; whole: it covers all the scenery's room; slot: what it decorates."""
        file = self.folder / f"{name}.svg"
        if whole:
            w, h = RIGHT - LEFT, BOTTOM - TOP
            save(file, move(art, -LEFT, -TOP), w, h, fitted=False)
            x, y = LEFT, TOP
        else: x, y, w, h = save(file, art)
        fade(file)
        self.note(name, x, y, w, h, order, motion, slot)

    def note(self, name, x, y, w, h, order, motion, slot):
        cx, cy = world(x + w / 2, y + h / 2)
        row = {"name": name, "x": cx, "y": cy, "order": order, **({"slot": slot} if slot else {})}
        if motion:
            if "pivot" in motion: row["pivot"] = [round(motion["pivot"][0] - x, 1), round(motion["pivot"][1] - y, 1)]
            end = round(motion["time"], 2)
            unit = lambda what: .5 if what in "xy" else 1            # drawn in canvas units, moved in world units
            keys = {what: [[min(end, round(key[0], 3)), round(key[1] * unit(what), 3), *key[2:]] for key in keys] for what, keys in motion["keys"].items()}
            if motion.get("late"): keys = {"late": round(motion["late"], 2), **keys}
            self.clips[name] = {"time": round(motion["time"], 2), "loop": True, "keys": {name: keys}}
        self.rows.append(row)

    def write(self, **places):
        self.rows.sort(key=lambda row: row["order"])
        x, y = world(625, 1350)
        layout = {"chef": {"x": x, "y": y, "order": [100, 200, 202]}, "places": {name: world(*at) for name, at in places.items()},
                  "pictures": self.rows, "layers": [{"start": name, "states": {name: {}}} for name in self.clips], "clips": self.clips}
        (self.folder / "layout.json").write_text(compact(layout) + "\n")
