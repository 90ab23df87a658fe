"""The account: a restaurant that is safe on its cloud."""
from kit import *
from popups import DAY_SKY, H, W, scene

WOOL = tones("#FFFFFF", "#CFE6F2", "#FFFFFF", "#8FB6CC")

def cloud(x, y, scale=1):
    puffs = "34,150!24 14,112 46,84 76,88 98,58 146,52 182,66 200,92 244,82 286,108 272,150!24"
    art = part(puffs, WOOL, line("92,108 104,96 120,96 / 200,116 212,106 226,108", WOOL.shade, 8), light=(-8, -13))
    return move(art, x - 152, y - 92, scale=scale)

def restaurant():
    """Small, with an awning and a door that is always open."""
    walls = part("34,66!6 166,66!6 164,170!6 36,170!6", CREAMY, light=(-6, -8))
    door = part(box(112, 98, 36, 62, 8), RED, fill(oval(138, 132, 4), GOLD.light), light=None, width=6)
    window = part(box(50, 98, 46, 36, 8), tones("#8FDCEB", "#57B6CC"), line("73,100 73,132", PAPER.base, 6), light=None, width=6)
    roof = part("26,30!8 174,30!8 190,76!10 10,76!10", RED, light=None)
    stripes = sum((fill(f"{x},34! {x + 22},34! {x2 + 25},74! {x2},74!", PAPER.base) for x, x2 in ((48, 38), (92, 88), (136, 138))), [])
    sign = part(box(70, 0, 60, 34, 12), GOLD, light=(-4, -5), width=7) + hat_mark(100, 17, 20, GOLD.dark)
    return walls + window + door + roof + stripes + sign

def account():
    """The restaurant stands on a cloud and hangs on a good long wire."""
    path = "-20,214 40,226 92,190 138,214 168,204 180,186"
    cable = line(path, INK, 22) + line(path, GREEN.base, 9)
    plug = move(part(box(-30, -22, 60, 44, 13), GREEN, shine("-16,-8 -16,6", 6, .6, dot=False), light=(-4, -7), width=8), 196, 176, turn=-24)
    home = at(restaurant(), 266, 86, 152, lines=1)
    spark = [i for p in ("356,44 370,28", "376,74 396,68", "168,44 154,28", "148,74 128,68") for i in line(p, "#FFFFFF", 9)]
    small = fill("58,82!8 62,66 76,64 86,50 104,52 110,66 126,70 126,82!8", "#FFFFFF", .7) + fill("404,130!8 408,116 422,114 432,102 448,104 454,116 468,120 468,130!8", "#FFFFFF", .7)
    return scene(DAY_SKY, "#4FA9A6", small, front=[home + cloud(266, 200, .98) + [Ink(shape(box(9, 14, W - 18, 224, 40)), inside=cable)] + plug + spark])

def draw():
    put("UI/Settings/account", at(restaurant(), 100, 72, 130) + cloud(100, 144, .66), 200)
    put("Popups/account", account(), W, H, fitted=False)

if __name__ == "__main__": draw()
