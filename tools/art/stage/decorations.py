"""Draws every decoration: python3 tools/art/stage/decorations.py

The scripts called decor_… draw those of a country, each where it stands in its restaurant. Scenery has thin tonal lines; what
stands on the floor, nearer than the chef, has the chocolate one. What lies on the
board is part of the chef; here are its icon and what leaves the knife.
"""
import decor, decor_china, decor_china_floor, decor_italy, decor_italy_floor, decor_italy_view, decor_italy_wall, decor_usa, decor_usa_floor
from scene import *
from vegetables import VEGETABLES

COUNTRIES = {
    "Italy": {**decor_italy_view.VIEW, **decor_italy_view.TABLES, **decor_italy_wall.WALL, **decor_italy_floor.FLOOR, "BORROWED_CAT": decor_italy.sleeping_cat,
              "PASTA_CURTAIN": decor_italy.drying_pasta, "FOUNDER": decor_italy.portrait, "PIZZA_RUG": decor_italy.pizza_rug, "SCOOTER": decor_italy.scooter,
              "LEMON_TREE": decor_italy.lemon_tree},
    "USA": {**decor_usa.VIEW, **decor_usa.WALL, **decor_usa_floor.TABLES, **decor_usa_floor.FLOOR},
    "China": {**decor_china.VIEW, **decor_china.WALL, **decor_china_floor.TABLES, **decor_china_floor.FLOOR}}

def placements(country):
    """Where the game puts each."""
    rows = (line.split(";") for line in (ROOT / "assets/DataFiles" / country / "decorations.txt").read_text().splitlines() if ";" in line)
    return {row[-1].split("/")[-1].upper(): row[2] for row in rows}

def food(country):
    for name, (whole, standing, lying, spray) in VEGETABLES[country].items():
        yield name, whole(0, 0, 84)
        yield from ((f"{name}-slice", lying(0, 0, 47, 47)), (f"{name}-slice-standing", standing(0, 0)), (f"{name}-slice-lying", lying(0, 0, 50, 28)), (f"{name}-spray", spray()))

# Where the most telling strip of a city begins: its card in the menu shows that.
STRIPS = {"ROME": 772, "CANALS": 824, "HILL_TOWN": 622, "VOLCANO": 562, "HARBOR": 652, "PASTURE": 800, "NEW_YORK": 778, "BRIDGE": 652, "NEON": 584, "CORN_FIELDS": 650,
          "PIER": 662, "ROCKET": 618, "HONG_KONG": 752, "LONG_WALL": 656, "TERRACES": 660, "BAMBOO": 690, "ICE_CITY": 676, "DUNES": 700}

def cards(decorations, at):
    """A strip of each city, as wide as its card."""
    (w, h), left, right = (514, 214), 68, 456
    scale = w / (right - left)
    for name in (name for name in decorations if at[name] == "City"):
        top = STRIPS[name]
        seen = [i for i in decorations[name]()[0].inside for x0, y0, x1, y1 in [bounds([i])] if x0 < right and x1 > left and y0 < top + h / scale and y1 > top]
        paper = shape(box(0, 0, w, h, 30, 0))
        yield f"{name}-card", [Ink(paper, inside=move(seen, -left * scale, -top * scale, scale=scale, about="0,0") + line(paper, "#FFFDF5", 16))]

if __name__ == "__main__":
    for country, decorations in COUNTRIES.items():
        at = placements(country)
        decor.write(country, {name: decor.fitted(draw(), at[name]) for name, draw in decorations.items()} | dict(food(country)) | dict(cards(decorations, at)))
