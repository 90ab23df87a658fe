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

def under_table():
    """What a table without a front shows: its shadow on the floor, and the crate that makes the chef tall enough."""
    crate = prop(box(424, 1620, 432, 82, 8), OAK, line("430,1662 850,1662", OAK.dark, 6), fill(oval(560, 1642, 6) + oval(720, 1642, 6) + oval(560, 1682, 6) + oval(720, 1682, 6), OAK.dark), light=(-6, -4), width=7)
    return fill(poly([(130, 1644), (1150, 1644), (1216, 1768), (64, 1768)], 24), INK, .16) + fill(oval(646, 1700, 240, 15), INK, .2) + crate + prop(box(404, 1602, 472, 26, 8), OAK, light=(-4, -6), width=7)

def mirrored(art, x): return art + move(art, flip=True, about=f"{x},0")

CEILING, BORDER = 374, 598                                            # what hangs from the one ends above the other; on the right wall all begins below it

def fitted(art, placement):
    """Smaller, where a decoration of the ceiling and one of the wall would hide each other, and whole on a narrow screen."""
    if placement in ("City", "Table"): return art
    x0, y0, x1, y1 = bounds(art)
    scale, y = {"WallCenter": ((BORDER - 4 - CEILING) / (y1 - CEILING), CEILING), "WallRight": ((y1 - BORDER) / (y1 - y0), y1)}.get(placement, (1, 0))
    if scale < 1:
        art = move(art, scale=scale, about=f"{(x0 + x1) / 2},{y}")
        x0, _, x1, _ = bounds(art)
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
