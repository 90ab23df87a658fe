"""How the chef moves. Four layers play at once and share no bone, so that each may start and stop as it likes:

    body   ChoppingBodyBlendTree, BlendingBodyBlendTree     body, head, hat, puff, scarf
    arm    ChoppingArmBlendTree, BlendingArmBlendTree       jolt, arms, hands, tool (once, under a second, then still)
    mouth  MouthSmile, MouthIdle                            eyes, brows, mouth, tash
    food   Whole, Cut, Fresh                                food and its shadow; the hand that lets a fresh one pass

Each tree blends a calm and a busy clip by "TapSpeed"; "Cut" goes from a thick food to a thin one by "FoodCut". A fifth layer moves the whole figure: while it plays "Cheer" the
others are not seen.
"""
def shake(size, time, step=.05):
    """A quick even trembling."""
    n = round(time / step)
    return [[round(i * step, 3), (0, size, 0, -size)[i % 4], "line"] for i in range(n)] + [[time, 0, "line"]]

# ---------------------------------------------------------------------------------------------------- the body
CALM = {"time": 2.4, "loop": True, "keys": {
    "body": {"stretch": [[0, 1], [1.2, 1.018], [2.4, 1]]},
    "head": {"late": .12, "turn": [[0, -1], [1.2, 1.4], [2.4, -1]], "y": [[0, 0], [1.2, -3], [2.4, 0]]},
    "puff": {"late": .3, "lean": [[0, 1.5], [1.2, -1.5], [2.4, 1.5]], "stretch": [[0, 1], [1.2, 1.015], [2.4, 1]]},
    "scarf": {"late": .2, "y": [[0, 0], [1.2, -2], [2.4, 0]]}}}
BUSY = {"time": .5, "loop": True, "keys": {
    "body": {"stretch": [[0, .985], [.25, 1.005], [.5, .985]], "turn": [[0, 1.5], [.5, 1.5]]},
    "head": {"late": .04, "turn": [[0, 3.5], [.25, -.5], [.5, 3.5]], "y": [[0, 7], [.25, -1], [.5, 7]]},
    "puff": {"late": .1, "lean": [[0, -5], [.25, 4], [.5, -5]], "stretch": [[0, .96], [.25, 1.05], [.5, .96]]},
    "scarf": {"late": .08, "y": [[0, 2], [.25, -3], [.5, 2]]}}}
HUM = {"time": 1.6, "loop": True, "keys": {
    "body": {"stretch": [[0, 1], [.8, 1.015], [1.6, 1]], "turn": [[0, -1], [.8, 1], [1.6, -1]]},
    "head": {"late": .1, "turn": [[0, -2.5], [.8, 2.5], [1.6, -2.5]]},
    "puff": {"late": .25, "lean": [[0, 3], [.8, -3], [1.6, 3]]}}}
BUZZ = {"time": .4, "loop": True, "keys": {
    "body": {"stretch": [[0, .985], [.2, 1], [.4, .985]], "x": shake(1.5, .4)},
    "head": {"turn": [[0, 1], [.2, 3], [.4, 1]], "y": shake(2.5, .4), "x": shake(1.5, .4)},
    "puff": {"lean": shake(2.5, .4, .1), "stretch": [[0, .98], [.2, 1.03], [.4, .98]]},
    "scarf": {"y": shake(1.5, .4)}}}

# ---------------------------------------------------------------------------------------------------- the arms
# The knife waits above the food, so that it falls at the very moment of the tap. "chop" is when it hits.
CHOP_SLOW = {"time": .4, "events": [[.06, "chop"]], "keys": {
    "upper-l": {"turn": [[0, -4], [.06, -9, "in"], [.12, -9], [.24, -13, "out"], [.4, -4]]},
    "fore-l": {"turn": [[0, -15], [.06, 52, "in"], [.12, 49], [.24, -36, "out"], [.4, -15]]},
    "hand-l": {"turn": [[0, 13], [.06, -37, "in"], [.12, -35], [.24, 37, "out"], [.4, 13]]},
    "upper-r": {"turn": [[0, 0], [.08, 2], [.22, 0]]},
    "hand-r": {"turn": [[0, 0], [.09, -5], [.22, 1], [.3, 0]]},
    "jolt": {"stretch": [[0, 1], [.05, 1.006], [.09, .98], [.2, 1.006], [.36, 1]]}}}
READY = {"time": .02, "keys": {bone: {"turn": [[0, CHOP_SLOW["keys"][bone]["turn"][0][1]]]} for bone in ("upper-l", "fore-l", "hand-l")}}
CHOP_FAST = {"time": .22, "events": [[.033, "chop"]], "keys": {
    "upper-l": {"turn": [[0, -4], [.033, -8, "in"], [.05, -8], [.12, -4, "out"], [.22, -4]]},
    "fore-l": {"turn": [[0, -15], [.033, 46, "in"], [.05, 44], [.12, -15, "out"], [.22, -15]]},
    "hand-l": {"turn": [[0, 13], [.033, -32, "in"], [.05, -30], [.12, 13, "out"], [.22, 13]]},
    "upper-r": {"turn": [[0, 0], [.045, 2], [.12, 0]]},
    "hand-r": {"turn": [[0, 0], [.05, -4], [.12, 0]]},
    "jolt": {"stretch": [[0, 1], [.05, .982], [.11, 1.004], [.2, 1]]}}}

# ---------------------------------------------------------------------------------------------------- the food
def cut(x, y, size):
    """The knife has just hit; behind the slice that is next, the rest of the food shows by x, y."""
    return {"time": .36, "keys": {
        "food": {"stretch": [[0, .85], [.03, .83], [.11, 1.08, "out"], [.19, .965], [.27, 1.015], [.36, 1]], "turn": [[0, -2], [.05, -3], [.13, 2.5], [.22, -1], [.32, 0]], "picture": [[0, "food.cut"]]},
        "food-rest": {"x": [[0, x]], "y": [[0, y]], "stretch": [[0, 1]], "sx": [[0, size]], "sy": [[0, size]], "picture": [[0, "food"]]},
        "food-shadow": {"sx": [[0, 1.12], [.11, .95, "out"], [.24, 1]]}}}

# It comes from under the sleeve, bumps against the board, hops once and is caught.
FRESH = {"time": .5, "keys": {
    "food": {"x": [[0, 190], [.24, -9, "line"], [.36, 0]], "y": [[0, 0], [.06, -16, "out"], [.14, 0, "in"], [.2, -9, "out"], [.27, 0, "in"]],
             "stretch": [[0, .6], [.07, 1.05], [.13, 1.05], [.16, .88], [.21, 1.05], [.28, .9], [.36, 1.04], [.43, .99], [.5, 1]]},
    "food-turn": {"turn": [[0, 250], [.25, -14, "line"], [.36, 5], [.46, 0]]},
    "food-shadow": {"x": [[0, 190], [.24, -9, "line"], [.36, 0]], "sx": [[0, .5], [.08, .9], [.3, 1.06], [.4, 1]]},
    "upper-r": {"turn": [[0, 0], [.08, -16, "out"], [.2, -16], [.31, 3, "in"], [.42, 0]]},
    "hand-r": {"turn": [[0, 0], [.1, 14, "out"], [.2, 14], [.32, -8, "in"], [.42, 0]]}}}

# ---------------------------------------------------------------------------------------------------- the blender
def blending(time, size):
    """Both hands hold the blender; it rattles."""
    holds = {"upper-l": -33, "fore-l": 55, "hand-l": -13, "upper-r": 0, "fore-r": 0, "hand-r": 0}
    keys = {bone: {"turn": [[t, v + turn, *e] for t, v, *e in shake(size * (.5 if "upper" in bone else 1), time)]} for bone, turn in holds.items()}
    keys["hand-l"]["picture"] = [[0, "hand-l.grip"]]
    keys["hand-l-line"] = {"picture": [[0, "hand-l-line.grip"]]}
    keys["knife"] = {"picture": [[0, "none"]]}
    for slot in ("food", "food-rest", "food-shadow"): keys[slot] = {"alpha": [[0, 0]]}
    keys["jolt"] = {"x": shake(size, time)}
    return {"time": time, "events": [[0, "blend"]], "keys": keys}

# ---------------------------------------------------------------------------------------------------- the face
SMILE = {"time": 4.6, "loop": True, "keys": {
    "eyes": {"picture": [[0, "eyes"], [1.3, "eyes.shut"], [1.42, "eyes"], [3.7, "eyes.shut"], [3.8, "eyes"], [3.95, "eyes.shut"], [4.06, "eyes"]],
             "x": [[0, 0], [2, 0], [2.12, 4], [3.2, 4], [3.32, 0]], "y": [[0, 0], [2, 0], [2.12, 3], [3.2, 3], [3.32, 0]]},
    "brows": {"y": [[0, 0], [2, 0], [2.2, -6, "over"], [3.1, -6], [3.3, 0]]},
    "mouth": {"picture": [[0, "mouth"]], "stretch": [[0, 1], [2.3, 1.03], [4.6, 1]]},
    "tash": {"turn": [[0, 0], [2.4, 0], [2.5, 3], [2.6, -3], [2.7, 3], [2.8, 0]], "y": [[0, 0], [2.3, -2], [4.6, 0]]}}}
BORED = {"time": 7, "loop": True, "keys": {
    "eyes": {"picture": [[0, "eyes.tired"], [1.6, "eyes.shut"], [1.8, "eyes.tired"], [3.9, "eyes.shut"], [5.5, "eyes.tired"]],
             "x": [[0, -4], [2.4, -4], [2.7, 5], [3.7, 5], [4, -4], [7, -4]]},
    "brows": {"y": [[0, 6], [3.8, 6], [4.3, -9], [5.3, -9], [5.7, 6], [7, 6]]},
    "mouth": {"picture": [[0, "mouth.flat"], [4, "mouth.yawn"], [5.35, "mouth.flat"]], "stretch": [[0, 1], [4, .7], [4.5, 1.1], [5.1, 1.06], [5.34, .7], [5.36, 1], [7, 1]]},
    "tash": {"y": [[0, 5], [3.9, 5], [4.5, -7], [5.1, -7], [5.5, 5], [7, 5]], "stretch": [[0, .97], [4, .97], [4.5, 1.04], [5.1, 1.04], [5.5, .97], [7, .97]]}}}

# ---------------------------------------------------------------------------------------------------- whole figure
IDLE = {"time": 4.6, "loop": True, "keys": {
    **SMILE["keys"],
    **{bone: {what: rows if what == "late" else [[round(k[0] * 4.6 / 4.8, 3), *k[1:]] for k in rows + [[k[0] + 2.4, *k[1:]] for k in rows[1:]]] for what, rows in keys.items()} for bone, keys in CALM["keys"].items()}}}

def raised(start, end):
    """The outlines of both forearms while the hands are up."""
    return {line: {"picture": [[0, line], [start, f"{line}.raised"], [end, line]]} for line in ("fore-l-line", "fore-r-line", "forearm-l-line", "forearm-r-line")}

CHEER = {"time": 2, "events": [[.34, "cheer"]], "keys": {
    "body": {"stretch": [[0, 1], [.22, .93], [.32, .93], [.46, 1.06, "out"], [.62, 1.02], [.78, .99], [.94, 1.04], [1.1, .99], [1.26, 1.03], [1.4, 1], [1.6, .98], [1.8, 1]]},
    "head": {"turn": [[0, 0], [.22, 4], [.32, 4], [.5, -7], [.8, 6], [1.1, -5], [1.4, 3], [1.7, 0]], "y": [[0, 0], [.26, 8], [.46, -8], [.7, 0]]},
    "puff": {"late": .06, "stretch": [[0, 1], [.24, .93], [.46, 1.1], [.62, .97], [.78, 1.03], [.95, 1]], "lean": [[0, 0], [.32, -3], [.5, 9], [.8, -8], [1.1, 7], [1.4, -5], [1.6, 0]]},
    "scarf": {"late": .05, "y": [[0, 0], [.3, 3], [.46, -6], [.7, 0]]},
    "upper-l": {"turn": [[0, 0], [.22, -8], [.32, -8], [.54, 92], [.72, 74], [.88, 86], [1.04, 74], [1.2, 86], [1.36, 78], [1.46, 82], [1.8, -5], [2, 0]]},
    "fore-l": {"turn": [[0, 0], [.22, 12], [.32, 12], [.6, 186], [.76, 206], [.92, 190], [1.08, 206], [1.24, 190], [1.4, 204], [1.48, 198], [1.84, 8], [2, 0]]},
    **raised(.46, 1.7),
    "hand-l": {"picture": [[0, "hand-l"], [.42, "hand-l.open"], [1.72, "hand-l"]], "turn": [[0, 0], [.38, 0], [.54, -32], [.66, -58], [.82, -28], [.98, -58], [1.14, -28], [1.3, -54], [1.48, -38], [1.8, 0]]},
    "hand-l-line": {"picture": [[0, "hand-l-line"], [.42, "hand-l-line.open"], [1.72, "hand-l-line"]]},
    "upper-r": {"turn": [[0, 0], [.22, 8], [.34, 8], [.56, -92], [.74, -74], [.9, -86], [1.06, -74], [1.22, -86], [1.38, -78], [1.48, -82], [1.82, 5], [2, 0]]},
    "fore-r": {"turn": [[0, 0], [.22, -12], [.34, -12], [.62, -156], [.78, -176], [.94, -160], [1.1, -176], [1.26, -160], [1.42, -174], [1.5, -168], [1.86, -8], [2, 0]]},
    "hand-r": {"picture": [[0, "hand-r"], [.46, "hand-r.open"], [1.7, "hand-r"]], "turn": [[0, 0], [.4, 0], [.56, 16], [.68, 42], [.84, 12], [1, 42], [1.16, 12], [1.32, 38], [1.5, 22], [1.82, 0]]},
    "hand-r-line": {"picture": [[0, "hand-r-line"], [.46, "hand-r-line.open"], [1.7, "hand-r-line"]]},
    "brows": {"y": [[0, 0], [.22, 6], [.32, 6], [.46, -7, "over"], [1.4, -7], [1.6, 0]]},
    "mouth": {"picture": [[0, "mouth"], [.2, "mouth.smile"], [.34, "mouth.laugh"], [1.7, "mouth"]]},
    "tash": {"late": .05, "stretch": [[0, 1], [.3, .94], [.46, 1.08], [.62, 1]], "y": [[0, 0], [.32, 0], [.46, -6], [1.4, -6], [1.6, 0]]},
    "eyes": {"picture": [[0, "eyes"], [.16, "eyes.shut"], [.34, "eyes.glad"], [1.6, "eyes"]]},
    "knife": {"picture": [[0, "knife"], [.32, "none"], [1.88, "knife"]]},
    "laid": {"picture": [[0, "none"], [.32, "laid.knife"], [1.88, "none"]]}}}

CLIPS = {
    "ChoppingBodyBlendTree": {"blend": ["body-calm", "body-busy"]}, "BlendingBodyBlendTree": {"blend": ["body-hum", "body-buzz"]},
    "ChoppingArmBlendTree": {"blend": ["chop-slow", "chop-fast"]}, "BlendingArmBlendTree": {"blend": ["blend-slow", "blend-fast"]},
    "MouthSmile": SMILE, "MouthIdle": BORED,
    "body-calm": CALM, "body-busy": BUSY, "body-hum": HUM, "body-buzz": BUZZ,
    "ready": READY, "chop-slow": CHOP_SLOW, "chop-fast": CHOP_FAST,
    "whole": {"time": 1, "keys": {}}, "cut": {"blend": ["cut-thick", "cut-thin"]}, "cut-thick": cut(5, -20, .97), "cut-thin": cut(1, -5, .93), "fresh": FRESH,
    "blend-slow": blending(.4, 1.2), "blend-fast": blending(.2, 2.2),
    "idle": IDLE, "cheer": CHEER, "nothing": {"time": 1, "loop": True, "keys": {}}}

tree = lambda *names: {name: {"blend": "TapSpeed"} for name in names}
LAYERS = [{"start": "ChoppingBodyBlendTree", "states": tree("ChoppingBodyBlendTree", "BlendingBodyBlendTree")},
          {"start": "Ready", "states": {"Ready": {"clip": "ready"}, **tree("ChoppingArmBlendTree", "BlendingArmBlendTree")}},
          {"start": "MouthSmile", "states": {"MouthSmile": {}, "MouthIdle": {}}},
          {"start": "Whole", "states": {"Whole": {"clip": "whole"}, "Cut": {"clip": "cut", "blend": "FoodCut"}, "Fresh": {"clip": "fresh", "then": "Whole"}}},
          {"start": "Nothing", "states": {"Nothing": {"clip": "nothing"}, "Cheer": {"clip": "cheer", "then": "Nothing"}}}]
