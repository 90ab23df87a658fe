"""Draws the blender that replaces the chef's knife, and the cloud in which it appears: python3 tools/art/stage/blender.py"""
import sys
from figure import *
from moves import shake
from scene import ROOT
sys.path.insert(0, str(ROOT / "tools/art/icons"))
from kit import hat_mark

JUICE = tones("#FF7FA8", "#E34C86", "#FFC2DA", "#C93A72")
LEVELS = {"level-1": MINT, "level-2": VIOLET, "level-3": tones("#F0583F", "#B93224", "#FF9C88"), "level-4": tones("#4F9BE8", "#2F6CC0", "#A9D2FF"), "power": GOLD}
FINE = ("level-3", "level-4")
JAR = "-62,-212! L62,-212! L46,-66! L-46,-66!"

def base(level):
    """Every level has more to turn and to press than the last; the best wears gold."""
    colour = LEVELS[level]
    a = part("-70,-10!16 -54,-74!14 54,-74!14 70,-10!16 0,0", colour, shine("-50,-26 -43,-54", 9, dot=False), *([line("-80,-13 0,-5 80,-13", GOLD.base, 13)] if level in FINE else []), light=(-10, -9))
    if level == "power":
        return a + part([(-8 + 4, -58, 2), (18, -58, 2), (6, -40, 2), (20, -40, 2), (-8, -10, 2), (0, -32, 2), (-12, -32, 2)], tones("#FF6FA5", "#E13B7E"), light=(-3, -3), width=7)
    buttons = fill(oval(-35, -36, 7) + oval(39, -36, 7), "#FFFFFF", .9) if level != "level-1" else []
    if level == "level-4":
        return a + buttons + part(oval(2, -40, 22), GOLD, hat_mark(2, -39, 27, "#FFFFFF"), light=None, width=8)
    return a + buttons + part(oval(2, -36, 19), GOLD, line("2,-36 10,-46", INK, 6), light=(-3, -4), width=8)

def lid(level):
    colour = LEVELS[level]
    a = part(box(-26, -256, 52, 32, 11), GOLD if level in FINE else colour, light=(-5, -6)) + part(box(-76, -238, 152, 34, 13), colour, shine("-58,-224 -20,-226", 7, dot=False), light=(-6, -10))
    return a + (line("-40,-221 -24,-221 / 24,-221 40,-221", "#FFFFFF", 8) if level == "power" else [])

def knives(is_running):
    """What does the work, at the bottom of the jar."""
    if is_running: return fill(oval(0, -82, 34, 9), "#FFFFFF", .55) + line("-30,-84 -8,-90 / 10,-76 30,-80", "#FFFFFF", 5, .8)
    blade = fill("-4,-78! -14,-92 -34,-98! -26,-82 -8,-72!", "#F4F8FC") + line("-6,-80 -32,-96", "#A9BBD0", 3)
    return move(blade + move(blade, flip=True, about="0,0") + fill(box(-6, -88, 12, 30, 4), "#C3D0DF"), 0, -7)

def juice(n):
    """The three waves that take turns while it blends; the first is the calm one."""
    top = ("L-80,-160! -40,-156 0,-162 40,-156 80,-160!", "L-80,-188! -44,-172 -6,-136 36,-150 80,-168!", "L-80,-160! -36,-150 0,-140 40,-178 80,-186!")[n]
    a = fill(f"80,-40! L-80,-40! {top}", JUICE) + fill("22,-230! L90,-230! L90,-40! L14,-40!", JUICE.shade, .55)
    a += sum((fill(oval(x, y, r), JUICE.light, .75) for x, y, r in (((-26, -120, 8), (6, -96, 6)), ((-28, -150, 9), (-4, -112, 7), (-30, -88, 6), (20, -130, 6)), ((-20, -124, 7), (-34, -104, 9), (8, -146, 8), (0, -84, 6)))[n]), [])
    return inside_jar(a + knives(n > 0))

def inside_jar(art): return [Ink(shape(JAR), inside=fill(JAR, "#E9F5FB") + art + shine("-44,-196 -36,-112", 10, .75, dot=False))] + line(shape(JAR), INK, 9)

def build():
    f = Figure(ROOT / "assets/Rigs/Blender/blender.json", ground="0,0")
    f.bone("all", "0,0"), f.bone("jar", "0,-70", "all"), f.bone("lid", "0,-212", "jar")
    f.slot("shadow", "all", shadow(10, -4, 92, 15))
    f.slot("jar", "jar", juice(0)), f.variant("jar.left", juice(1)), f.variant("jar.right", juice(2))
    f.slot("lid", "lid", lid("level-1")), f.slot("base", "all", base("level-1"))
    f.skins["level-1"] = {}
    for name in list(LEVELS)[1:]:
        f.variant(f"lid.{name}", lid(name)), f.variant(f"base.{name}", base(name))
        f.skins[name] = {"lid": f"lid.{name}", "base": f"base.{name}"}
    f.write({
        "repose": {"time": 3, "loop": True, "keys": {"jar": {"stretch": [[0, 1], [1.5, 1.008], [3, 1]]}}},
        "tapped": {"time": .35, "keys": {
            "all": {"turn": [[0, 0], [.05, 3], [.12, -2.4], [.2, 1.2], [.35, 0]], "stretch": [[0, 1], [.07, .97], [.18, 1.02], [.35, 1]]},
            "jar": {"picture": [[0, "jar.left"], [.12, "jar.right"], [.24, "jar"]]},
            "lid": {"y": [[0, 0], [.12, -14, "out"], [.24, 0, "in"]], "turn": [[0, 0], [.12, 5], [.24, 0]]}}},
        "blend": {"time": .4, "loop": True, "keys": {
            "all": {"turn": shake(1.6, .4), "stretch": [[0, 1], [.1, 1.015], [.2, .99], [.3, 1.015], [.4, 1]]},
            "jar": {"turn": shake(.8, .4), "picture": [[0, "jar.left"], [.1, "jar.right"], [.2, "jar.left"], [.3, "jar.right"], [.399, "jar.left"]]},
            "lid": {"y": [[0, 0], [.05, -7, "out"], [.1, 0, "in"], [.2, 0], [.26, -9, "out"], [.33, 0, "in"], [.4, 0]], "turn": [[0, 0], [.05, 3], [.1, 0], [.2, 0], [.26, -4], [.33, 0], [.4, 0]]}}}},
        layers=[{"start": "repose", "states": {"repose": {}, "blend": {}, "tapped": {"then": "repose"}}}])
    cloud()

PUFFS = ((-50, -60, 72), (54, -56, 74), (-64, -140, 66), (66, -146, 68), (-36, -226, 64), (40, -220, 66), (0, -138, 92), (0, -30, 64))
def cloud():
    f = Figure(ROOT / "assets/Rigs/Cloud/cloud.json", ground="0,0")
    white = tones("#FFFDF7", "#E4D6E4", "#FFFFFF", "#CDB8CC")
    shows, hides = {}, {}
    for i, (x, y, r) in enumerate(PUFFS):
        name, late = f"puff-{i + 1}", .035 * ((i * 3) % 8)
        f.bone(name, f"{x},{y}")
        f.slot(name, name, part(oval(x, y, r), white, line=white.dark, width=6, light=(-r * .14, -r * .16)))
        grow = lambda keys: {"sx": keys, "sy": keys}
        shows[name] = {**grow([[0, .02], [late + .01, .02], [late + .22, 1.12, "out"], [.5, 1]]), "turn": [[0, -30], [late + .22, 0]]}
        hides[name] = {**grow([[0, 1], [.1, 1.08], [.2 + late, .8], [.5, .05, "in"]]), "x": [[0, 0], [.5, x * .9, "out"]], "y": [[0, 0], [.5, -40 - i * 6, "out"]], "alpha": [[0, 1], [.3, 1], [.5, 0, "line"]]}
    hidden = {name: {"alpha": [[0, 0]]} for name in shows}
    f.write({"hidden": {"time": 1, "keys": hidden}, "show": {"time": .5, "keys": shows}, "hide": {"time": .5, "keys": hides}},
            layers=[{"start": "hidden", "states": {"hidden": {}, "show": {}, "hide": {"then": "hidden"}}}])

if __name__ == "__main__": build()
