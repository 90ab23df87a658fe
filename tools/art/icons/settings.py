"""The switches of the settings: a plug that is in its socket, or isn't. And the signs of the settings' tabs."""
from interface import *

TIN = tones("#E4D9C8", "#B9A78F", "#FFF9EC")

def socket(x, y, is_on):
    lamp = GREEN if is_on else tones("#E8643F", "#BE3C2C")
    face = [fill(oval(x + 30, y - 24, 9), INK), fill(oval(x + 30, y + 22, 9), INK)]
    art = part(box(x, y - 56, 92, 112, 26), TIN, *face, light=(-6, -8), width=8)
    return art + part(oval(x + 66, y, 11), lamp, light=None, width=5) + fill(oval(x + 63, y - 4, 3.6), "#FFFFFF", .8)

def plug(x, y, turn, tone):
    """Its prongs point to the right; x and y are where they begin."""
    prongs = part(box(x - 8, y - 31, 40, 14, 6), TIN, light=None, width=6) + part(box(x - 8, y + 15, 40, 14, 6), TIN, light=None, width=6)
    body = part(f"{x},{y - 46}!14 {x},{y + 46}!14 {x - 56},{y + 38}!26 {x - 82},{y}!10 {x - 56},{y - 38}!26", tone, light=(-4, -10), width=8)
    rib = line(f"{x - 22},{y - 26} L{x - 22},{y + 26}", tone.shade, 6)
    return move(prongs + body + rib + shine(f"{x - 50},{y - 22} {x - 34},{y - 27}", 7), turn=turn, about=f"{x},{y}")

def wire(points, tone):
    return line(points, INK, 24) + line(points, tone.base, 11) + move(line(points, tone.light, 3, .8), -1, -3)

def between(out, inside, share):
    """Points on their way from one wire to the other."""
    ends = [[tuple(map(float, point.split(","))) for point in wire.split()] for wire in (out, inside)]
    return " ".join(f"{x + (to_x - x) * share:.0f},{y + (to_y - y) * share:.0f}" for (x, y), (to_x, to_y) in zip(*ends))

def switches():
    """Their wire comes out of whatever stands to the left. Between out and in there are steps: drawn back, halfway, and almost there."""
    out, inside = "24,72 90,74 170,112 250,118 330,113 405,106 470,94", "24,72 90,72 190,104 300,88 400,50 500,62 572,66"
    on = wire(inside, GREEN) + plug(652, 68, 0, GREEN) + socket(654, 68, True)
    put("UI/Settings/plug_on", on + line("618,6 625,17 / 640,1 L640,12 / 662,5 656,15", GOLD.base, 7), 760, 140, fitted=False)
    for name, share in {"plug_off": 0, "plug_back": -.2, "plug_halfway": .4, "plug_near": .8}.items():
        off = plug(554 + 98 * share, 80 - 12 * share, 12 - 12 * share, GREY)
        put(f"UI/Settings/{name}", wire(between(out, inside, share), GREY) + socket(654, 68, False) + off, 760, 140, fitted=False)

def tabs():
    """What stands on the tabs beside the gear."""
    bars = [part(box(x, y, 30, 84 - y, 8), tone, light=(-5, -4), width=8) for x, y, tone in ((8, 46, BLUE), (35, 26, GOLD), (62, 8, GREEN))]
    put("UI/Settings/statistics", sum(bars, []), 100, 92)
    heart = part("50,30 72,10 94,34 74,66 50,86!8 26,66 6,34 28,10", RED, shine("22,32 26,24 34,22", 8), width=8)
    put("UI/Settings/credits", heart, 100, 92)

def draw():
    switches(); tabs()

if __name__ == "__main__": draw()
