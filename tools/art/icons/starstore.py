"""Packs of stars, and the sheet of the pretend shop, which must look like none of the game's."""
from kit import *

TIN, CLAY = tones("#B9CCD8", "#8AA3B4", "#E6F1F6", "#5F7889"), tones("#E8793F", "#BE4F2C", "#FFB07E", "#8E3420")
SKY, WOOD = tones("#57C3D6", "#2F93A9", "#B5ECF3", "#1F6F82"), tones("#C98A4E", "#9A6234", "#EDBC86", "#6E4222")

def heap(*places):
    """Stars from back to front."""
    return [i for x, y, r, turn in places for i in star(x, y, r, turn=turn, width=8)]

def pinch():
    """Three stars, as many as fit between two fingers."""
    return heap((72, 84, 46, -14), (156, 76, 52, 12), (112, 146, 60, -4))

def spoon():
    handle = limb("150,150 212,206", 13, 15, WOOD, width=8)[0]
    bowl = part(oval(104, 122, 84, 44, 14), WOOD, fill(oval(104, 114, 64, 28, 14), WOOD.shade), light=(-8, -8), width=9)
    return handle + bowl + heap((66, 92, 40, -18), (146, 106, 38, 16), (106, 76, 46, 4))

def cup():
    ear = line("166,120 204,118 206,166 160,172", INK, 34) + line("166,120 204,118 206,166 160,172", SKY.base, 16)
    body = part("44,100! 176,100! 168,178 146,206 74,206 52,178", SKY, fill(box(44, 134, 134, 20, 4, 0), "#FFFFFF", .6), shine("66,116 72,172", 10, .6), light=(-12, -8))
    return ear + heap((72, 84, 42, -16), (150, 82, 44, 14), (110, 58, 48, 2)) + body + heap((110, 98, 36, -6))

def bowl():
    body = part("14,112! 210,112! 198,164 158,204 66,204 26,164", CLAY, line("34,146 76,162 112,146 148,162 190,146", "#FFE2B8", 9), shine("40,128 52,160", 10, .55), light=(-14, -9))
    return heap((54, 94, 42, -20), (172, 92, 42, 18), (86, 56, 44, -8), (144, 58, 44, 12), (114, 90, 48, 2)) + body

def pot():
    ears = [i for x in (16, 208) for i in part(oval(x, 132, 20, 15), TIN, light=(-4, -4))]
    body = part("28,98! 196,98! 192,190 172,208 52,208 32,190", TIN, line("36,176 188,176", TIN.shade, 6), shine("52,120 54,164", 12, .8), light=(-14, -8))
    rim = part(box(20, 88, 184, 26, 12), TIN, light=(-8, -5))
    return ears + heap((56, 72, 44, -20), (170, 72, 44, 18), (90, 36, 44, -10), (142, 38, 44, 12), (114, 70, 50, 2)) + body + rim

def pantry():
    """A cupboard that no longer closes."""
    frame_ = part(box(34, 10, 156, 204, 16), WOOD, fill(box(50, 26, 124, 172, 8), WOOD.dark), light=(-8, -7))
    shelves = [i for y in (84, 144) for i in fill(box(50, y, 124, 12, 2, 0), WOOD.light)]
    leaf_ = lambda side: part(poly([(x, y) for x, y in ((112 - 78 * side, 14), (112 - 112 * side, 32), (112 - 112 * side, 196), (112 - 78 * side, 212))], 7), WOOD,
            fill(oval(112 - 103 * side, 118, 6), GOLD.base), light=(-4, -5), width=8)
    doors = leaf_(1) + leaf_(-1)
    rows = heap((78, 62, 28, -10), (112, 56, 30, 6), (148, 62, 28, 14), (78, 122, 28, 10), (112, 116, 30, -8), (148, 122, 28, 4))
    return frame_ + shelves + rows + doors + heap((68, 182, 38, -16), (156, 182, 38, 14), (112, 178, 46, 2))

def sheet(name, w, h, r, colour, slice):
    put("UI/Shop/" + name, fill(box(0, 0, w, h, r, 0), colour), w, h, (slice,) * 4, fitted=False)

def draw():
    for number, pack in enumerate((pinch, spoon, cup, bowl, pot, pantry), 1):
        art, store = pack(), f"Menu/Upgrades/Store/Icons/%s/stars_pack_{number}"
        put(store % "Regular", art, 224)
        wedge = lambda k: [(160, 160)] + [(160 + 112 * math.cos(a), 160 + 112 * math.sin(a)) for a in (k * math.pi / 6 - .13, k * math.pi / 6 + .13)]
        rays = fill(sum((poly(wedge(k), 2) for k in range(12)), []), "#FFD66B")
        put(store % "WithGlow", fill(oval(160, 160, 112), "#FFEBB0") + rays + fill(oval(160, 160, 62), "#FFF7DF") + at(art, 160, 158, 252)
            + sparkle(48, 66, 24) + sparkle(280, 84, 18) + sparkle(264, 262, 22), 320, fitted=False)
    sheet("sheet", 160, 160, 44, "#FFFFFF", 52); sheet("button", 100, 100, 26, "#2563C9", 32); sheet("button_quiet", 100, 100, 26, "#E8ECF2", 32)

if __name__ == "__main__": draw()
