"""The faces of the pets, cut out of their figures: run tools/art/pets/draw_all.py before."""
from kit import *
sys.path.insert(1, str(Path(__file__).resolve().parent.parent / "pets"))
import json
import animate

FACES = {"chocolate_bunny": "ChocolateBunny", "teacup_pig": "TeacupPig", "fried_chicken": "FriedChicken", "gingerbread_man": "Gingerbread", "low-fat_booted_cat": "LowFatBootedCat",
         "brownie_panda": "BrowniePanda", "pasta_pinocchio": "Puppet", "hot_dog": "HotDog", "nutcracker": "Nutcracker", "fruit_dragon": "FruitDragon", "unicorn": "Unicorn",
         "gastro-mech_droid": "Gastromech"}

def face(name):
    """The head and all that hangs on it, as one picture."""
    folder = ASSETS / "Rigs" / name
    figure = json.loads((folder / f"{name.lower()}.json").read_text())
    above = {bone["name"]: bone.get("on") for bone in figure["bones"]}
    def hangs(bone): return bone == "head" or (above[bone] is not None and hangs(above[bone]))
    figure["slots"] = [slot for slot in figure["slots"] if hangs(slot["bone"])]
    rows = animate.drawn(figure, {})
    figure["pictures"] = {picture: figure["pictures"][picture] for picture, *_ in rows}
    pictures = animate.Pictures(folder, figure)
    dots = [dot for four in pictures.corners(rows).values() for dot in four]
    (x0, x1), (y0, y1) = ((min(v), max(v)) for v in zip(*dots))
    return f'<svg xmlns="http://www.w3.org/2000/svg" width="{2 * (x1 - x0):.0f}" height="{2 * (y1 - y0):.0f}" viewBox="{x0:.1f} {y0:.1f} {x1 - x0:.1f} {y1 - y0:.1f}"><defs>{pictures.defs}</defs>{pictures.draw(rows)}</svg>'

def draw():
    for name, figure in FACES.items(): (ASSETS / f"Menu/Upgrades/CKG/Pets/{name}.svg").write_text(face(figure))

if __name__ == "__main__": draw()
