"""What all decorations share: the tools of a restaurant, and the writer.

A decoration is drawn where it stands in its scene. assets/Decorations/COUNTRY holds its picture, and places.json the middle of
each picture in world units, as layout.json has them. Fitted into a cell, the same picture is the icon.
"""
from scene import *

COPPER, BRASS = tones("#E0925F", "#C4713F", "#F6BE94", "#9C4F2E"), tones("#F3B73E", "#D58A24", "#FFE08A", "#9E5F16")
IRON, OAK = tones("#7C8AA3", "#5B6982", "#AEBBD0", "#414D66"), tones("#C98850", "#A3663A", "#EDB985", "#74462A")
CLAY, CREAM, LEAFY = tones("#DD6B40", "#BC5432", "#F6A47C", "#A2432C"), tones("#FFF3DC", "#E6CDA6", "#FFFFFF", "#BE9B6C"), tones("#6FA63E", "#4C8434", "#A9D26E", "#35662A")
COBALT, MINT, STONEY = tones("#4E7FC0", "#345D9C", "#9CC0EC", "#26477C"), tones("#8ED8C4", "#5FB3A4", "#D2F4EA", "#3E8A7E"), tones("#D8CFC6", "#B5A89E", "#F6F1EC", "#8C7D74")
WINE, LEMONY, ROSY = tones("#8E4A78", "#6A3259", "#BF83AC", "#4E2242"), tones("#FFD54A", "#EFA92E", "#FFF0A8", "#C98220"), tones("#F59BB6", "#DC6F92", "#FFD0DE", "#AE4A6C")
BREADY = tones("#E8AC62", "#CC8840", "#FFDA9C", "#A0622C")

def stands(outline, colour, *details, width=8, light=(-8, -8), **more):
    """What stands on the floor, nearer than the chef: the chocolate line."""
    return part(outline, colour, *details, width=width, light=light, **more)

def gleam(points, width=8, alpha=.6): return shine(points, width, alpha, dot=False)

def hung(x, y0, y1, width=6, colour="#8A5A3C"): return line([(x, y0), (x, y1)], colour, width)

PINE = tones("#E6B879", "#C9914F", "#F8DDAE", "#9C6231")

def under_table():
    """What a table without a front shows: its shadow on the floor, and a crate that once held tomatoes. The chef stands behind it."""
    plank = lambda y, h, bow: prop(box(442, y, 400, h, 7, 1), PINE, brush([(470, y + h * .42), (600, y + h * .36 + bow), (730, y + h * .44)], PINE.shade, 6, both=True), brush([(640, y + h * .72), (740, y + h * .68), (820, y + h * .74)], PINE.shade, 5, both=True), light=(-2, -6), width=6)
    post = lambda x: prop(box(x, 1480, 44, 240, 7, 0), PINE, [i for y in (1570, 1632, 1692) for i in fill(oval(x + 22, y, 5.5), PINE.dark)], light=(-5, -3), width=6)
    stamp = fill(oval(642, 1640, 38, 34), "#D2603C", .85) + fill(poly(ring(642, 1616, 22, 5, 8, -88), 2), PINE.base) + fill(poly(ring(642, 1614, 17, 5, 6, -88), 2), "#6E9A3C")
    crate = fill(box(448, 1480, 388, 232, 4, 0), "#5E3520") + plank(1486, 54, 0) + plank(1548, 48, 3) + plank(1604, 50, -3) + plank(1662, 50, 2) + stamp + post(430) + post(810)
    return fill(poly([(130, 1644), (1150, 1644), (1216, 1768), (64, 1768)], 24), INK, .16) + fill(oval(652, 1716, 250, 20), INK, .28) + crate + fill(box(430, 1500, 424, 66, 0, 0), INK, .2)

def mirrored(art, x): return art + move(art, flip=True, about=f"{x},0")

CEILING, BORDER = 374, 598                                            # what hangs from the one ends above the other; on the right wall all begins below it

def rimmed(art, width=4):
    """A rim of paper, which parts what stands in a window from any city behind it."""
    return [Ink(i.path, i.fill and PAPER.base, PAPER.base, i.width + 2 * width) for i in art if i.alpha > .7] + art

def fitted(art, placement):
    """Smaller, where decorations of neighbouring places would hide each other, and whole on a narrow screen."""
    if placement in ("City", "Table"): return art
    if placement == "FloorCenter": return middle(art)
    x0, y0, x1, y1 = bounds(art)
    scale, y = {"WallCenter": ((BORDER - 4 - CEILING) / (y1 - CEILING), CEILING), "WallRight": ((y1 - BORDER) / (y1 - y0), y1), "FloorRight": (290 / (x1 - x0), y1)}.get(placement, (1, 0))
    if scale < 1:
        art = move(art, scale=scale, about=f"{(x0 + x1) / 2},{y}")
        x0, _, x1, _ = bounds(art)
    if placement == "WallLeft": art = rimmed(art)
    aside = max(0, 8 - x0) + min(0, W - 8 - x1)
    return move(art, aside) if aside else art

def write(country, decorations):
    folder, places = ROOT / "assets/Decorations" / country, {}
    folder.mkdir(parents=True, exist_ok=True)
    for old in folder.glob("*.svg"): old.unlink()
    for name, art in decorations.items():
        file = folder / f"{name.lower()}.svg"
        left, top, width, height = save(file, art)
        fade(file)
        places[name.lower()] = world(left + width / 2, top + height / 2)
    (folder / "places.json").write_text(json.dumps(places, indent=1) + "\n")
