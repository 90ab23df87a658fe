"""The frame around a picture of the restaurant that goes to friends: its own shop window, seen from the street."""
from kit import *
from goods_italy import herb_gardening
from goods_usa import awning
from logo import egg, letters, logo_part, pan

W, H = 800, 1250
HOLE = (74, 124, 652, 1000)                                          # what is seen through it; the game puts the photo there
SILL = tones("#B9703F", "#8F4C2A", "#DFA06A", "#6E361E")

def bricks():
    """The wall around the window, in one tone."""
    art = rect(0, 0, W, H, "#9BD8CE>#7CC4BC")
    for row in range(17):
        for column in range(6):
            x, y = column * 160 - 80 * (row % 2) - 10, row * 76 + 6
            art += fill(box(x, y, 146, 62, 14), "#FFFFFF", .2 if (column * 2 + row) % 5 else .34)
    return art

def through(art, x, y, w, h):
    """The drawing with a hole in it."""
    outer = poly([(-9, -9), (W + 9, -9), (W + 9, H + 9), (-9, H + 9)], 0)
    return [Ink(outer + box(x, y, w, h, 22, 0), inside=art)]

def casing():
    """Wood around the glass, with the grain along each side."""
    x, y, w, h = HOLE
    grain = [brush(points, WOOD.shade, 7, both=True) for points in (
        "46,300 50,460 45,600", "60,640 56,800 60,980", "752,240 748,420 753,560", "740,620 745,760 740,860", "756,880 751,980 755,1090")]
    wood = part(box(28, 60, W - 56, 1100, 40), WOOD, *grain, light=(-9, -10))
    glow = line(f"{x - 15},{y + 40} L{x - 15},{y + h - 60}", WOOD.light, 7) + line(f"{x + w + 14},{y + 40} L{x + w + 14},{y + h - 60}", WOOD.light, 7)
    return wood + glow

def draw():
    x, y, w, h = HOLE
    art = through(bricks() + fill(move(box(28, 60, W - 56, 1100, 40), 10, 14), INK, .18) + casing(), x + 6, y + 6, w - 12, h - 12)
    art += line(box(x + 6, y + 6, w - 12, h - 12, 22, 0), INK, 9)
    art += fill(box(22, 1150, W - 44, 40, 16), INK, .18) + part(box(10, 1104, W - 20, 64, 20), SILL, line("40,1124 L400,1122", SILL.light, 6), light=(-6, -12))
    art += at(herb_gardening(), 92, 1030, 166) + at(pan() + egg(), 712, 1046, 164, lines=.4)
    art += at(letters(), 400, 1168, 500)
    art += rect(28, 100, W - 56, 52, INK, .16) + awning(W / 2, -16, W + 20, 140, 11)
    logo_part("UI/photo_frame", art, W, H, fitted=False)

if __name__ == "__main__": draw()
