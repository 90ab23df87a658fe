"""What the chef can earn and wear, as the collection shows it: hats, knives, gloves."""
import sys
from rewards import *

sys.path.insert(0, str(Path(__file__).resolve().parent.parent / "stage"))
from blades import GLOVES, KNIVES
from hats import COLLECTION
from headgear import HEADGEAR

FOLDER = "Menu/Upgrades/CKG/"
def stitched(kind, tone):
    """The motif on the back of the hand, about 80,96."""
    pale = tone.light if kind != "apple" else "#FFFFFF"
    if kind == "sugar": return sum((fill(move(shape(box(x - 8, y - 8, 16, 16, 3, 0)), turn=t), "#FFFFFF" if tone.base != "#FFFDF5" else tone.shade) for x, y, t in ((52, 84, 12), (88, 66, -16), (78, 112, 28), (116, 98, 6), (50, 122, -8), (104, 132, 14))), [])
    if kind == "drip": return fill("10,40! L170,40! L170,78! 148,84 142,112 130,112 126,84 104,80 98,128 82,130 78,84 58,80 52,104 40,104 36,78 10,74!", tone.dark, .75)
    if kind == "swirl": return line("108,96 92,76 66,86 66,116 96,126 122,104 112,66 76,56", "#FFFFFF", 11)
    if kind == "claw": return fill("62,126! 50,92 62,64 92,56! 84,80 104,90 122,70!4 124,104 98,126", pale) + line("66,132 60,146", pale, 10)
    if kind == "leaf": return leaf(52, 118, 74, -40, tones(pale, tone.shade), 5)
    if kind == "slice": return fill(oval(82, 96, 34), "#FFF3D6") + sum((fill(move(poly([(82, 92), (72, 70), (92, 70)], 4), turn=t, about="82,96"), tone.base) for t in range(0, 360, 60)), [])
    return fill("80,70 96,60 116,68 120,94 104,124 82,122 60,124 46,94 50,68 68,60", pale) + line("82,70 84,52", pale, 8)

def glove(name):
    colour, motif = GLOVES[name]
    tone = tones(colour)
    hand = "38,150! 22,104 26,48 66,10 112,24 126,72 134,86!4 158,58 184,76 172,112 142,140 136,154!"
    return part(hand, tone, stitched(motif, tone), shine("40,74 44,54 54,38", 9, .6, dot=False), light=(-12, -8)) + \
        part("24,146!10 84,150 144,148!10 148,190!10 84,194 26,190!10", PAPER, line("40,170 84,173 132,170", tone, 9), light=(-8, -8))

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
    for name in GLOVES: put(file("Gloves", name), glove(name), *CARD)

if __name__ == "__main__": draw()
