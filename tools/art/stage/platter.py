"""Draws what a waiter brings: an arm, a plate, a lid, and the banner that counts the stars found under it: python3 tools/art/stage/platter.py"""
import sys
from figure import *
from scene import ROOT
sys.path.insert(0, str(ROOT / "tools/art/icons"))
from kit import put, sparkle, upper_rim

COAT = tones("#5B4A86", "#3F3064", "#8E7BC0", "#2C2049")
SILVER = tones("#DCE6F1", "#B3C3D8", "#FFFFFF", "#8CA1BC")
FLOOR = 206                                                          # from the plate on the tray down to the plate on the floor

def plate():
    rim = "-172,-10!12 0,-20 172,-10!12 144,16 72,26 0,28 -72,26 -144,16"
    return part(rim, tones("#E6EEF6", "#C2CFDF", "#FFFFFF", "#8CA1BC"), line("-150,4 -68,14 0,16", "#FFFFFF", 6), light=(-6, -10))

def lid(tilted=False):
    """Closed it stands on its rim; tilted one sees into it."""
    knob = part(oval(0, -188, 15, 20), STEEL, light=None) + part(oval(0, -208, 27, 20), GOLD, shine("-14,-210 -10,-217 -2,-220", 6, .9, dot=False), light=(-5, -7))
    dome = "-130,-16!8 -128,-90 -96,-144 -48,-170 0,-178 48,-170 96,-144 128,-90 130,-16!8 0,-4"
    window = fill("-92,-62 -88,-96 -62,-128 -50,-122 -72,-92 -76,-60", "#FFFFFF", .95) + fill(oval(-82, -38, 9, 8), "#FFFFFF", .95)
    mirrored = brush("92,-116 110,-78 110,-22", "#93A8C4", 17) + fill("-140,-36! 0,-22 140,-36! L140,10! L-140,10!", SILVER.shade) + brush("-8,-50 40,-56 86,-70", "#FFFFFF", 9, both=True, alpha=.55)
    inside = part(oval(0, -12, 127, 21), tones("#7E93B4", "#5F7495", "#9DB0CC"), fill(oval(10, -3, 100, 11), "#A9BAD4"), light=None) + line("-104,-2 -56,6 0,9 56,6 104,-2", "#FFFFFF", 5, .75) if tilted else []
    return knob + part(dome, SILVER, mirrored, window, light=(-20, -6)) + inside

def arm(startled=False):
    """The waiter's arm, up to his glove; he stands behind the edge of the screen."""
    sleeve = part("-900,96! -470,86 -300,74 -196,58!14 -184,150!14 -300,176 -470,196 -900,206!", COAT, brush("-300,96 -250,112 -226,132", COAT.shade, 10), brush("-356,92 -330,120 -320,160", COAT.shade, 9),
                  shine("-430,108 -350,100", 9, .35, dot=False), light=(-8, -14))
    buttons = sum((part(oval(x, y, 9), GOLD, light=(-2, -3), width=6) for x, y in ((-232, 146), (-262, 152))), [])
    cuff = part("-206,46!10 -160,40!10 -148,146!10 -196,160!10", CLOTH, light=(-8, -10))
    if startled:                                                     # the tray is gone: fingers spread, palm up
        fingers = sum((part(tube(way, r, r * .92), CLOTH, light=(-5, -5)) for way, r in (("-92,60 -112,18 -110,-26", 18), ("-62,48 -66,-2 -52,-48", 19), ("-30,52 -14,8 14,-30", 19), ("-8,72 30,44 62,18", 18))), [])
        hand = part("-166,62! -130,44 -90,30 -46,28 -8,44 12,72 2,104 -40,128 -104,138 -160,132!", CLOTH, brush("-60,102 -38,92 -24,74", CLOTH.dark, 7), brush("-116,112 -96,108 -84,98", CLOTH.dark, 6), light=(-8, -10),
                    edge="-110,36 -130,44 -166,62 / -160,132 -104,138 -40,128 2,104 12,76")
        return sleeve + buttons + fingers + hand + cuff
    palm = part("-164,54! -120,30 -40,26 60,24 112,22 128,38 108,54 60,62 20,92 -40,116 -110,130 -158,128!", CLOTH, brush("100,40 70,46 46,58", CLOTH.dark, 7), brush("30,70 2,74 -16,84", CLOTH.dark, 7),
                brush("-140,112 -110,104 -92,92", CLOTH.dark, 6), light=(-8, -12))
    return sleeve + buttons + palm + cuff

def thumb():
    """Lies over the rim of the tray."""
    return part("-150,62! -152,26 -132,-2 -110,-10 -96,4 -108,24 -104,52!", CLOTH, light=(-6, -6), edge="-150,62 -152,26 -132,-2 -110,-10 -96,4 -108,24 -104,52")

def dust(side):
    """Flour that the fall whirls up."""
    def puff(x, y, r):
        return fill(oval(x, y, r), "#FFF3DE") + fill(oval(x - r * .8, y + r * .25, r * .62), "#FFF3DE") + fill(oval(x + r * .8, y + r * .3, r * .58), "#FFF3DE") + fill(oval(x + r * .1, y + r * .42, r * .95, r * .5), "#FFF3DE")
    return sum((puff(x * side, y, r) for x, y, r in ((204, 4, 27), (256, -20, 17), (284, -50, 10))), [])

def arcs(side):
    """Beside the lid while something moves under it."""
    return sum((line([(x * side, y) for x, y in p], "#FFFFFF", 8, .95) for p in (((162, -124), (178, -88), (178, -50)), ((190, -108), (200, -80), (199, -58)))), [])

def shimmer():
    """What shines out from under the lid doesn't tell yet what it is."""
    core = fill(oval(0, -26, 132, 62), "#FFE58A", .4) + fill(oval(0, -24, 108, 48), "#FFF3C4", .6) + fill(oval(0, -22, 82, 34), "#FFFFFF", .75) + fill(oval(0, -20, 54, 20), "#FFFFFF")
    return core + sparkle(-74, -92, 24) + sparkle(52, -122, 30) + sparkle(-8, -112, 15) + sparkle(118, -80, 16) + sparkle(-124, -60, 14)

def banner(w=740, h=128):
    tail = lambda s: part([(s * (w / 2 - 70), -h / 2 + 22, 4), (s * (w / 2 + 62), -h / 2 + 22, 6), (s * (w / 2 + 26), 12, 4), (s * (w / 2 + 62), h / 2 + 24, 6), (s * (w / 2 - 70), h / 2 + 24, 4)], tones("#B92D68", "#8C1F50"), light=None)
    face = box(-w / 2, -h / 2, w, h, 34, 3)
    return tail(-1) + tail(1) + part(face, PINK_BUTTON, upper_rim(face, 10, "#FFFFFF", .4), light=(0, -9), width=9)

# ---------------------------------------------------------------------------------------------------- how it moves
def grow(*keys): return {"sx": list(keys), "sy": list(keys)}

def tremble(size):
    """A lid that is held resists, more and more."""
    return [[0, 0]] + [[round(.05 * k, 2), round(size * (.35 + .65 * k / 20) * (1 if k % 2 else -1), 1), "line"] for k in range(1, 20)] + [[1, 0]]

CLIPS = {
    "Enter": {"time": .75, "keys": {
        "tray": {"x": [[0, -700], [.42, 22, "out"], [.58, -7], [.75, 0]]},
        "dish": {"turn": [[0, -9], [.3, -7], [.46, 6], [.6, -2.5], [.75, 0]]},
        "lid": {"turn": [[0, -4], [.36, -4], [.52, 5], [.64, -2], [.75, 0]], "y": [[.4, 0], [.5, -12, "out"], [.6, 0, "in"]]},
        "shadow": {"x": [[0, -700], [.42, 22, "out"], [.58, -7], [.75, 0]], "alpha": [[0, .45]], **grow([0, .85])}}},
    "Wait": {"time": 2.6, "loop": True, "keys": {
        "tray": {"y": [[0, 0], [.65, -7], [1.95, 6], [2.6, 0]]},
        "lid": {"y": [[0, 0], [1.2, 0], [1.29, -26, "out"], [1.39, 0, "in"], [1.47, -16, "out"], [1.56, 0, "in"], [2.6, 0]],
                "turn": [[0, 0], [1.2, 0], [1.29, 8, "out"], [1.39, 0, "in"], [1.47, -6, "out"], [1.56, 0, "in"], [1.62, 1.5], [1.7, 0], [2.6, 0]]},
        "shadow": {"alpha": [[0, .45]], **grow([0, .85])}}},
    "PlatterFallDown": {"time": 1, "keys": {
        "dish": {"y": [[0, 0], [.06, 20, "out"], [.16, -46, "out"], [.42, FLOOR, "in"], [.52, FLOOR - 34, "out"], [.62, FLOOR, "in"], [.67, FLOOR - 9, "out"], [.72, FLOOR, "in"]],
                 "turn": [[0, 0], [.16, -8], [.34, 7], [.42, 2], [.52, -5], [.62, 0], [.67, 2], [.72, 0]],
                 "stretch": [[0, 1], [.05, .88, "out"], [.16, 1.06], [.4, 1.06], [.48, .82], [.56, 1.05], [.62, 1], [.65, .92, "out"], [.74, 1.01], [.8, 1]]},
        "lid": {"y": [[0, 0], [.42, 0], [.56, -58, "out"], [.69, 0, "in"], [.76, -14, "out"], [.83, 0, "in"]],
                "turn": [[0, 0], [.42, 0], [.56, 11, "out"], [.69, 3, "in"], [.76, -5, "out"], [.83, 0, "in"], [.88, 1.6], [.94, 0]]},
        "waiter": {"x": [[0, 0], [.06, 0], [.24, -150, "out"], [.56, -160], [.98, -760, "in"]], "y": [[0, 0], [.06, 24, "out"], [.24, -176, "out"], [.34, -160], [.56, -164], [.98, -90, "in"]],
                   "turn": [[0, 0], [.06, 4, "out"], [.24, -16, "out"], [.32, -8], [.4, -12], [.56, -10]]},
        "arm": {"picture": [[0, "arm"], [.08, "arm.startled"]]}, "thumb": {"alpha": [[0, 1], [.07, 1], [.08, 0]]},
        "shadow": {"alpha": [[0, .45], [.42, 1, "in"]], **grow([0, .85], [.16, .7], [.42, 1.04, "in"], [.52, .95], [.62, 1])},
        "dust-left": {"alpha": [[0, 0], [.41, 0], [.42, 1], [.62, .9], [.95, 0]], "x": [[.41, 90], [.66, -14, "out"], [.95, -34]], "y": [[.42, 6], [.95, -30]], **grow([.41, .5], [.62, 1.1, "out"], [.95, .8])},
        "dust-right": {"alpha": [[0, 0], [.41, 0], [.42, 1], [.62, .9], [.95, 0]], "x": [[.41, -90], [.66, 14, "out"], [.95, 34]], "y": [[.42, 6], [.95, -30]], **grow([.41, .5], [.62, 1.1, "out"], [.95, .8])}}},
    "Hide": {"time": .55, "keys": {
        "tray": {"x": [[0, 0], [.14, 24], [.55, -760, "in"]]}, "dish": {"turn": [[0, 0], [.14, -3], [.3, 8], [.55, 8]]},
        "shadow": {"x": [[0, 0], [.14, 24], [.55, -760, "in"]], "alpha": [[0, .45]], **grow([0, .85])}}},
    "Closed": {"time": 1, "keys": {}},
    "Shake": {"time": 1.5, "loop": True, "keys": {
        "lid": {"turn": [[0, 0], [.06, 7, "out"], [.13, -7], [.2, 6], [.27, -5], [.34, 3], [.42, 0], [1.5, 0]], "y": [[0, 0], [.07, -14, "out"], [.13, 0, "in"], [.2, -11, "out"], [.27, 0, "in"], [.34, -5, "out"], [.4, 0, "in"], [1.5, 0]]},
        "arcs-left": {"alpha": [[0, 0], [.02, 0], [.05, 1], [.36, 1], [.46, 0], [1.5, 0]], "x": [[0, 16], [.12, 0, "out"], [.46, -8], [1.5, 16]]},
        "arcs-right": {"alpha": [[0, 0], [.02, 0], [.05, 1], [.36, 1], [.46, 0], [1.5, 0]], "x": [[0, -16], [.12, 0, "out"], [.46, 8], [1.5, -16]]}}},
    "LidOpen": {"time": 1, "keys": {
        "grip": {"x": tremble(5), "turn": tremble(1.1)},
        "lid": {"picture": [[0, "lid"], [.06, "lid.tilted"]], "turn": [[0, 0], [.28, 12], [1, 15]], "x": [[0, 0], [.28, 20], [1, 53]], "y": [[0, 0], [.28, -25, "line"], [1, -155]]},
        "shimmer": {"alpha": [[0, 0], [.1, .5], [.4, 1]], "sx": [[0, .7], [.5, 1]], "sy": [[0, .2], [.3, .5], [1, 1]]}}},
    "ThrowAway": {"time": 1, "keys": {
        "lid": {"x": [[0, 53], [.7, 400, "line"], [.94, 470, "line"], [1, 476]], "y": [[0, -155], [.28, -360, "out"], [.7, 36, "in"], [.82, -34, "out"], [.92, 36, "in"]],
                "picture": [[0, "lid.tilted"], [.92, "lid"]], "turn": [[0, 15], [.7, 372, "line"], [.82, 350], [.92, 362], [1, 360]], "alpha": [[0, 1], [.84, 1], [1, 0]]},
        "plate": {"alpha": [[0, 1], [.8, 1], [1, 0]]}, "shadow": {"alpha": [[0, 1], [.8, 1], [1, 0]]},
        "dish": {"stretch": [[0, 1], [.07, .86, "out"], [.18, 1.05], [.3, 1]]},
        "shimmer": {"alpha": [[0, 1], [.3, 1], [.6, 0]], **grow([0, 1], [.1, 1.35, "out"], [.6, .5])}}},
}

LAYERS = [
    {"start": "Enter", "states": {"Enter": {"then": "Wait"}, "Wait": {}, "PlatterFallDown": {}, "Hide": {}}, "triggers": {"FallDown": "PlatterFallDown", "Hide": "Hide"}},
    {"start": "Closed", "states": {"Closed": {}, "Shake": {}, "LidOpen": {"speed": "Unposed"}, "ThrowAway": {}}, "switches": {"Shake": ["Shake", "Closed"]}},
]

def build():
    f = Figure(ROOT / "assets/Rigs/Platter/platter.json", ground="0,0")
    f.bone("shadow", f"0,{FLOOR + 18}"), f.bone("dust-left", f"0,{FLOOR}"), f.bone("dust-right", f"0,{FLOOR}"), f.bone("tray", "0,0")
    f.bone("waiter", "0,0", "tray"), f.bone("dish", "0,26", "tray"), f.bone("shimmer", "0,-10", "dish"), f.bone("grip", "0,-90", "dish"), f.bone("lid", "0,-90", "grip")
    f.bone("arcs-left", "0,0", "dish"), f.bone("arcs-right", "0,0", "dish")
    f.slot("shadow", "shadow", fill(oval(0, FLOOR + 18, 190, 21), INK, .22))
    f.slot("arm", "waiter", arm()), f.variant("arm.startled", arm(True))
    f.slot("dust-left", "dust-left", move(dust(-1), 0, FLOOR), alpha=0), f.slot("dust-right", "dust-right", move(dust(1), 0, FLOOR), alpha=0)
    f.slot("plate", "dish", plate()), f.slot("shimmer", "shimmer", shimmer(), alpha=0), f.slot("lid", "lid", lid()), f.variant("lid.tilted", lid(True))
    f.slot("arcs-left", "arcs-left", arcs(-1), alpha=0), f.slot("arcs-right", "arcs-right", arcs(1), alpha=0)
    f.slot("thumb", "waiter", thumb())
    f.write(CLIPS, layers=LAYERS)
    put("UI/stars_banner", banner(), 0)

if __name__ == "__main__": build()
