"""How the chef sleeps behind the counter, one hand under his cheek: "asleep" without end, "stiffy" when the hand slips, "wake-up" with a start."""
from moves import raised, shake

# Whatever the counter hides.
NOTHING = {slot: {"picture": [[0, "none"]]} for slot in ("knife", "food", "food-rest", "food-shadow", "shadow", "legs")}
PALM = {"hand-r": "hand-r.open", "hand-r-line": "hand-r-line.open"}
LEANS = {"upper-l": 4, "fore-l": 14, "hand-l": -10, "upper-r": 10, "fore-r": 82, "hand-r": 40}
HEAD = {"turn": 15, "x": 16, "y": 46}

def still(keys, **more):
    """The sleeping pose, with some keys of its own."""
    made = {**NOTHING, **{bone: {"turn": [[0, turn]]} for bone, turn in LEANS.items()}, "head": {what: [[0, value]] for what, value in HEAD.items()}}
    for slot, picture in PALM.items(): made.setdefault(slot, {})["picture"] = [[0, picture]]
    for part, rows in keys.items(): made[part] = {**made.get(part, {}), **rows}
    return {"keys": made, **more}

def sway(base, size, time=3.2, turn=1.4): return [[0, base], [turn, base + size], [time, base]]

CLIPS = {
    "asleep": still({
        "body": {"stretch": sway(1, .03)},
        "head": {"late": .1, "turn": sway(15, -2.5), "y": sway(46, -9)},
        "hat": {"late": .2, "turn": sway(4, -2)}, "puff": {"late": .35, "lean": sway(-4, 7), "stretch": sway(.97, .04)},
        "fore-r": {"late": .1, "turn": sway(82, 2)}, "scarf": {"late": .15, "y": sway(4, -4)},
        "eyes": {"picture": [[0, "eyes.shut"]], "y": [[0, 5]]}, "brows": {"y": sway(9, -5)},
        "mouth": {"picture": [[0, "mouth.flat"], [1.5, "mouth.yawn"], [2.7, "mouth.flat"]], "stretch": [[0, 1], [1.5, .5], [1.9, .62], [2.69, .45], [2.71, 1], [3.2, 1]]},
        "tash": {"y": [[0, 4], [1.4, 1], [1.55, -5, "out"], [2.6, -3], [3.2, 4]],
                 "turn": [[0, 0], [1.5, 0], *[[round(1.6 + i * .1, 2), (2.2, -2.2)[i % 2]] for i in range(10)], [2.75, 0], [3.2, 0]]}},
        time=3.2, loop=True),

    # The cheek slides off the hand; he looks, sees nobody, and is asleep again.
    "stiffy": still({
        "head": {"turn": [[0, 15], [.5, 24, "in"], [.62, 24], [.76, -5, "out"], [.9, -2], [1.75, -2], [2.5, 16], [2.8, 15]], "x": [[0, 16], [.5, 40, "in"], [.62, 40], [.76, 0, "out"], [1.75, 0], [2.5, 16]],
                 "y": [[0, 46], [.5, 78, "in"], [.62, 78], [.76, -14, "out"], [.92, 0], [1.75, 4], [2.5, 50], [2.8, 46]]},
        "body": {"stretch": [[0, 1], [.55, .97], [.74, 1.05, "out"], [.95, 1], [1.75, 1], [2.5, .99], [2.8, 1]]},
        "hat": {"turn": [[0, 4], [.6, 6], [2.5, 3], [2.8, 4]], "y": [[0, 0], [.7, 0], [.84, -26, "out"], [.98, 0, "in"], [2.8, 0]]},
        "puff": {"stretch": [[0, .97], [.74, .97], [.84, 1.1, "out"], [1, .93], [1.14, 1.03], [1.3, 1], [2.8, .97]], "lean": [[0, -4], [.6, -9], [.84, 6], [1.05, -3], [1.3, 0], [2.8, -4]]},
        "upper-r": {"turn": [[0, 10], [.5, 13], [.76, 5], [1.75, 5], [2.5, 10]]}, "fore-r": {"turn": [[0, 82], [.5, 73, "in"], [.62, 73], [.8, 56, "out"], [1.75, 58], [2.4, 82]]},
        "eyes": {"picture": [[0, "eyes.shut"], [.7, "eyes"], [1.56, "eyes.tired"], [1.95, "eyes.shut"]], "x": [[0, 0], [.95, 0], [1.02, -7], [1.25, -7], [1.33, 7], [1.56, 7], [1.8, 0]], "y": [[0, 5], [.7, 0], [1.9, 5]]},
        "brows": {"y": [[0, 9], [.66, 9], [.76, -16, "over"], [1.5, -14], [2.2, 9]]},
        "mouth": {"picture": [[0, "mouth.flat"]]}, "tash": {"y": [[0, 4], [.76, -6, "out"], [1, 0], [2.5, 4]]}},
        time=2.8),

    # The whole chef leaves the ground; his hat comes back a little later than he does.
    "wake-up": still({
        "jolt": {"y": [[0, 0], [.1, 8], [.27, -64, "out"], [.44, 0, "in"], [1.5, 0]], "stretch": [[0, 1], [.1, .95], [.24, 1.06, "out"], [.42, 1.02], [.5, .92], [.64, 1.03], [.8, 1], [1.5, 1]]},
        "head": {"turn": [[0, 15], [.1, 17], [.24, -7, "out"], [.5, -3], [.9, 2], [1.5, 0]], "x": [[0, 16], [.24, 0, "out"]], "y": [[0, 46], [.1, 54], [.24, -16, "out"], [.5, 8], [.7, 0]]},
        "hat": {"turn": [[0, 4], [.14, 4], [.36, -16, "out"], [.6, 7, "in"], [.75, -3], [.9, 0]], "y": [[0, 0], [.14, 0], [.4, -150, "out"], [.64, 6, "in"], [.74, -10, "out"], [.84, 0, "in"]]},
        "puff": {"stretch": [[0, .97], [.14, .9], [.36, 1.1, "out"], [.62, 1.06], [.69, .86], [.84, 1.07], [1, .98], [1.15, 1]], "lean": [[0, -4], [.4, 8], [.7, -7], [.9, 4], [1.1, 0]]},
        "upper-l": {"turn": [[0, 4], [.1, -4], [.28, 82, "out"], [.5, 76], [.6, 82], [.72, 78], [1.05, -3], [1.2, 0]]}, "fore-l": {"turn": [[0, 14], [.3, 190, "out"], [.44, 204], [.56, 190], [.7, 200], [1.08, 8], [1.2, 0]]},
        **raised(.16, .95),
        "hand-l": {"turn": [[0, -10], [.28, -38, "out"], [.42, -58], [.56, -32], [.7, -46], [1.05, 0]], "picture": [[0, "hand-l"], [.16, "hand-l.open"], [.98, "hand-l"]]},
        "hand-l-line": {"picture": [[0, "hand-l-line"], [.16, "hand-l-line.open"], [.98, "hand-l-line"]]},
        "upper-r": {"turn": [[0, 10], [.28, -82, "out"], [.5, -76], [.6, -82], [.72, -78], [1.05, 3], [1.2, 0]]}, "fore-r": {"turn": [[0, 82], [.1, 82], [.3, -156, "out"], [.44, -170], [.56, -156], [.7, -166], [1.08, -8], [1.2, 0]]},
        "hand-r": {"turn": [[0, 40], [.28, 22, "out"], [.42, 42], [.56, 15], [.7, 32], [1.05, 0]], "picture": [[0, "hand-r.open"], [.98, "hand-r"]]},
        "hand-r-line": {"picture": [[0, "hand-r-line.open"], [.98, "hand-r-line"]]},
        "eyes": {"picture": [[0, "eyes.shut"], [.13, "eyes"], [.9, "eyes.shut"], [1, "eyes.glad"]], "x": [[0, 0], [.5, 0], [.56, -6], [.66, -6], [.72, 6], [.86, 6], [.92, 0]], "sy": [[0, 1], [.13, 1], [.2, 1.22, "out"], [.8, 1.15], [.95, 1]], "sx": [[0, 1], [.13, 1], [.2, 1.12, "out"], [.8, 1.08], [.95, 1]]},
        "brows": {"y": [[0, 9], [.1, 9], [.24, -26, "over"], [.85, -22], [1, -4]]},
        "mouth": {"picture": [[0, "mouth.flat"], [.13, "mouth.yawn"], [.92, "mouth.laugh"]], "stretch": [[0, 1], [.13, .8], [.24, 1.05, "out"], [.9, 1], [.93, 1]]},
        "tash": {"y": [[0, 4], [.24, -9, "out"], [.9, -6], [1, -3]], "turn": [*shake(2.4, .9, .06)]}},
        time=1.5)}
