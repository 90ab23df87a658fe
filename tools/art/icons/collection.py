"""What the chef can earn and wear, as the collection shows it: hats, knives, gloves."""
import sys
from rewards import *

sys.path.insert(0, str(Path(__file__).resolve().parent.parent / "stage"))
from blades import KNIVES
from gloves import GLOVES, card
from hats import COLLECTION
from headgear import HEADGEAR

FOLDER = "Menu/Upgrades/CKG/"
CARD = 372, 216                                                  # the room on a card of the collection
LEAF_GREEN = tones("#5DC244", "#3F9A2B", "#A8E884", "#2F7D21")

def draw():
    put("UI/card_paper", fill(box(0, 0, 320, 200, 38), "#FFFFFF"), 320, 200, (50, 50, 50, 50), fitted=False)
    put("UI/badge_worn", part(oval(0, 0, 44), LEAF_GREEN, line("-20,2 -6,17! 21,-14", "#2F7D21", 21), line("-20,0 -6,15! 21,-16", "#FFFFFF", 13), light=(-4, -6), width=9), 0)
    put("UI/chevron", line("10,10 32,36! 10,62", "#5FB3C4", 14), 42, 72, fitted=False)
    file = lambda folder, name: f"{FOLDER}{folder}/{name.lower()}"
    for name, art in {**COLLECTION, **HEADGEAR}.items():
        top, below = art()
        put(file("Hats", name), move((top or []) + below, turn=3), *CARD)
    for name, art in KNIVES.items(): put(file("Knives", name), move(art(), turn=-38), *CARD)
    for name in GLOVES: put(file("Gloves", name), card(name), *CARD)

if __name__ == "__main__": draw()
