"""Draws the guide's white glove, which shows what a finger has to do: python3 tools/art/stage/guide_hand.py

Its fingertip lies on the figure's ground point. "3xTap" taps three times; "animation" wipes upwards over each of the three pots.
"""
from figure import *
from mini_chef import glove
from scene import ROOT

POTS = 408                                                           # from one pot to the next
TAPS = (.26, .62, .98)

def ripple():
    ring_ = lambda x, y, width, alpha: line(oval(0, 0, x, y), "#FFFFFF", width, alpha)
    return fill(oval(0, 0, 118, 98), "#FFE9A8", .2) + ring_(118, 98, 9, .95) + ring_(84, 69, 5, .6)

def streak():
    """What is left in the air behind a quick finger."""
    return fill("0,-6 30,20 24,150 6,290! -6,290! -24,150 -30,20", "#FFFFFF", .3) + fill("0,2 15,20 12,120 2,230! -2,230! -12,120 -15,20", "#FFFFFF", .6)

def build():
    f = Figure(ROOT / "assets/Rigs/GuideHand/guide-hand.json", ground="0,0")
    for name in ("ripple-a", "ripple-b", "streak", "hand"): f.bone(name, "0,0")
    for name in ("ripple-a", "ripple-b"): f.slot(name, name, ripple(), alpha=0)
    f.slot("streak", "streak", streak(), alpha=0)
    f.slot("glove", "hand", move(glove(), 24, 232, scale=1.06, turn=-27, about="-24,-232"))
    return f

def tap():
    """Three taps, each with its ripple, and a breath."""
    end, away = 1.95, (42, 52)
    row = lambda far, near: [[0, far], *[k for t in TAPS for k in ([round(t - .13, 2), far], [t, near], [round(t + .07, 2), near], [round(t + .2, 2), far, "out"])], [end, far]]
    keys = {"hand": {"x": row(away[0], 0), "y": row(away[1], 0), "turn": row(7, -3), "stretch": [[0, 1], *[k for t in TAPS for k in ([round(t - .02, 2), 1.05], [round(t + .05, 2), .9, "out"], [round(t + .18, 2), 1])], [1.5, 1.02], [end, 1]]}}
    for name, taps in (("ripple-a", TAPS[::2]), ("ripple-b", TAPS[1:2])):
        size = [k for t in taps for k in ([t, .2], [round(t + .5, 2), 1.2, "out"], [round(t + .51, 2), .2])]
        keys[name] = {"sx": size, "sy": size, "alpha": [[0, 0], *[k for t in taps for k in ([round(t - .01, 2), 0], [t, 1, "line"], [round(t + .18, 2), .9], [round(t + .5, 2), 0])]]}
    return {"time": end, "loop": True, "keys": keys}

def swipe():
    """Up from the first pot, up from the second, up from the third: any of them."""
    each, high = 1.125, 300
    keys = {"hand": {"x": [], "y": [], "turn": [], "stretch": []}, "glove": {"alpha": []}, "streak": {"x": [], "y": [], "sy": [], "alpha": []}}
    for pot in range(3):
        at, x = lambda t: round(pot * each + t, 2), (pot - 1) * POTS
        keys["hand"]["x"] += [[at(0), x], [at(each - .02), x]]
        keys["hand"]["y"] += [[at(0), 40], [at(.26), 60], [at(.58), -high, "smooth"], [at(.8), -high + 16], [at(each - .02), -high + 30]]
        keys["hand"]["turn"] += [[at(0), 6], [at(.26), 9], [at(.58), -9, "out"], [at(.8), 0], [at(each - .02), 2]]
        keys["hand"]["stretch"] += [[at(0), 1.1], [at(.2), .92, "out"], [at(.38), 1.12], [at(.62), .97], [at(.74), 1]]
        keys["glove"]["alpha"] += [[at(0), 0], [at(.14), 1], [at(.78), 1], [at(each - .04), 0]]
        keys["streak"]["x"] += [[at(0), x], [at(each - .02), x]]
        keys["streak"]["y"] += [[at(0), 40], [at(.26), 60], [at(.58), -high, "smooth"], [at(each - .02), -high]]
        keys["streak"]["sy"] += [[at(.26), .05], [at(.5), 1.1], [at(.88), .1]]
        keys["streak"]["alpha"] += [[at(.26), 0], [at(.36), 1], [at(.58), 1], [at(.88), 0]]
    for part in keys.values():
        for rows in part.values(): rows.append([3 * each, rows[0][1]])
    return {"time": 3 * each, "loop": True, "keys": keys}

if __name__ == "__main__": build().write({"3xTap": tap(), "animation": swipe()})
