"""The dressing room in pieces, so that it fits any screen, and the signs of what can be changed there."""
from wardrobe import *

FOLDER = "Customization/"
LAMP = lambda x, y: fill(oval(x, y, 46), "#FFF3C4", .4) + part(oval(x, y, 21), tones("#FFFBE0", "#FFDF80"), light=(-3, -4), width=5, line="#B4661A")

def wall(w=2240, h=1180):
    """Striped paper with a small pattern, down to the skirting."""
    a = rect(0, 0, w, h, "#8FD3CB>#5FB3B4") + [i for x in range(0, w, 160) for i in rect(x, 0, 80, h, "#FFFFFF", .12)]
    tiles = [shape([(80 + k * 160, 90 + j * 170, 2), (94 + k * 160, 110 + j * 170), (80 + k * 160, 130 + j * 170, 2), (66 + k * 160, 110 + j * 170)]) for k in range(w // 160) for j in range(h // 170 + 1)]
    return a + fill(sum(tiles, []), "#FFF6E3", .35) + rect(0, h - 14, w, 16, "#2B7C88")

def boards(w=2240, h=420):
    """The floor, whose planks run towards the middle of the wall."""
    a = rect(0, 0, w, h, "#E5A86C>#C98247") + rect(0, 0, w, 12, "#F6CB98")
    a += [i for k in range(-9, 10) for i in line([(w / 2 + k * 130, 10), (w / 2 + k * 230, h)], "#A86838", 5, .6)]
    return a + [i for y in (60, 140, 240, 350) for i in line([(0, y), (w, y + .1)], "#A86838", 5, .4)]

def mirror():
    """An arch of gold with lamps all around."""
    a = fill(shape("312,1200! 312,674 342,484 442,364 652,310 862,364 962,484 992,674 992,1200!"), "#1F5F6C", .25)
    a += part("300,1200! 300,660 330,470 430,350 640,296 850,350 950,470 980,660 980,1200!", GOLD,
              fill(shape("340,1200! 340,664 368,494 454,386 640,338 826,386 912,494 940,664 940,1200!"), "#E8FAF6>#BDE6E4"), light=(-9, -10), line="#B4661A", width=7)
    a += fill(poly("420,1180 600,360 690,350 500,1180", 0), "#FFFFFF", .35) + fill(poly("720,1180 850,440 880,470 780,1180", 0), "#FFFFFF", .28)
    for t in range(13):
        u = math.pi * (1 - t / 12)
        a += LAMP(640 + 340 * math.cos(u), 690 - 374 * math.sin(u))
    return a + [i for y in (800, 910, 1020) for x in (300, 980) for i in LAMP(x, y)]

def curtain():
    """The left one; its upper and left edges are out of sight."""
    folds = [i for x in (40, 104, 160) for i in brush([(x, 60), (x + 8, 420), (x - 22, 820), (x - 30, 1180)], CURTAIN.dark, 24, both=True, alpha=.75)]
    folds += [i for x in (16, 78, 136) for i in brush([(x, 70), (x + 6, 400), (x - 14, 760)], CURTAIN.light, 15, both=True, alpha=.6)]
    a = part("-40,-30! 250,-30! 226,220 170,520 150,760!20 190,1000 214,1236!16 150,1250 100,1236 40,1252 -40,1240!", CURTAIN, folds, light=(-12, 0), width=8)
    a += part("-40,738! 60,768 160,742!10 170,782!10 60,816 -40,790!", GOLD, line("-30,776 60,804 160,774", GOLD.shade, 6), light=(-3, -8), width=8)
    a += part("104,790! 128,790! 144,886!6 118,894 90,886!6", GOLD, line("106,830 104,884 / 120,830 120,888 / 132,830 134,884", GOLD.dark, 5), light=(-4, -2), width=8)
    return a + part(oval(116, 792, 22), GOLD, light=(-3, -4), width=8)

def pelmet():
    """A row of scallops along the upper edge."""
    cream = tones("#FFF6E3", "#F0CFA0")
    return [i for k in range(8) for i in part([(k * 170 - 40, -40, 0), (k * 170 + 130, -40, 0), (k * 170 + 130, 116, 0), (k * 170 + 45, 196), (k * 170 - 40, 116, 0)],
                                              CURTAIN if k % 2 else cream, light=(-8, -8), width=8)]

def rail():
    """The wooden bar that the items turn on."""
    return part([(-60, 0, 0), (300, 46), (640, 60), (980, 46), (1340, 0, 0), (1340, 40, 0), (980, 88), (640, 102), (300, 88), (-60, 40, 0)], WOOD,
                line("-40,14 300,60 640,74 980,60 1320,14", WOOD.light, 6), light=(0, -10), width=8)

def halo(r):
    """A golden rim: what lies in it is chosen."""
    return line(oval(0, 0, r), INK, 22) + line(oval(0, 0, r), GOLD.base, 10)

def swatch(r=50):
    """Takes any colour: its shade is a grey that darkens, and its light lies over it."""
    put(FOLDER + "swatch", part(oval(r, r, r - 6), tones("#FFFFFF", "#D9D2D6", "#FFFFFF", "#A89CA2"), light=(-r * .14, -r * .16), width=0), 2 * r, fitted=False)
    put(FOLDER + "swatch_rim", line(oval(r, r, r - 5), INK, 8) + shine([(r * .38, r * .94), (r * .5, r * .58), (r * .84, r * .36)], 8, .7, dot=False), 2 * r, fitted=False)

def sparkling(r=34):
    return fill([(r, 0, 2), (r * 1.2, r * .8, 4), (2 * r, r, 2), (r * 1.2, r * 1.2, 4), (r, 2 * r, 2), (r * .8, r * 1.2, 4), (0, r, 2), (r * .8, r * .8, 4)], "#FFFFFF")

def photo_frame():
    """Lies on the photo of the chef and hides its edges."""
    return (line(box(-108, -108, 216, 216, 10, 1), INK, 14) + line(box(-101, -101, 202, 202, 4, 1), "#FFFFFF", 16) + line(box(-93, -93, 186, 186, 4, 1), "#C9A98E", 4)
            + move(fill(box(-36, -126, 72, 28, 3, 0), "#FFE58A", .92), turn=-4))

def draw():
    put(FOLDER + "wall", wall(), 2240, 1180, fitted=False)
    put(FOLDER + "floor", boards(), 2240, 420, fitted=False)
    put(FOLDER + "mirror", mirror(), 0)
    put(FOLDER + "curtain", curtain(), 260, 1260, fitted=False)
    put(FOLDER + "pelmet", pelmet(), 1280, 204, fitted=False)
    put(FOLDER + "stand", cake_stand(), 0)
    put(FOLDER + "rail", move(rail(), 0, 6), 1280, 116, fitted=False)
    put(FOLDER + "chosen_item", halo(118), 0)
    put(FOLDER + "chosen_color", fill(oval(0, 0, 66), INK) + fill(oval(0, 0, 59), GOLD.base) + fill(oval(0, 0, 52), "#FFFFFF"), 0)
    put(FOLDER + "pin", part(poly("0,0 56,0 28,36", 8), GOLD, light=(-2, -4), width=8), 0)
    put(FOLDER + "sparkle", sparkling(), 68, fitted=False)
    put(FOLDER + "photo_frame", move(photo_frame(), 120, 130), 240, 260, fitted=False)
    swatch()
    for name, art in {"hair": comb(), "skin": palette(), "cloth": jacket(), "glasses": spectacles(), "facial_hair": moustache_sign(), "earrings": earring(),
                      "dice": dice(), "pencil": pencil(), "woman": head(True), "man": head(False)}.items():
        put(f"{FOLDER}sign_{name}", art, 0)

if __name__ == "__main__": draw()
