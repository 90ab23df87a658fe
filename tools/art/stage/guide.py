"""How the mini chef guides through the first session: he hops in, points with a glove on a stick, chops, and hops out.

`mini_chef.py` writes these clips with his others. He holds his left hand behind his back when he comes and when he goes:
what he will need is in it. The game puts him where the finger touches, so the pokes end at the same point each time.
"""
BEHIND = dict(arm=-62, hand=-78)                                     # the left hand with whatever it holds
TAB = dict(arm=18, hand=0, out=-30, back=-78, head=-3, z=-1)                        # out: how far the stick is pushed through the fist when it touches
SIDE = dict(arm=94, hand=46, out=0, back=-66, head=6, z=0)
FAR = 1240                                                           # below the screen, or beside it

LADDERS = 4                                                          # pieces of the ladder, down to the floor of the highest window

hold = lambda value: [[0, value]]
def hidden(until=None):
    """The slots of the left arm, behind the body (until then)."""
    return {part: {"z": [[0, -2], *([[until, 0]] if until else [])]} for part in ("arm-l", "hand-l")}

def on_ladder(clip, x=None):
    """He stands on a ladder, which comes and goes with him."""
    clip["keys"].pop("shadow", None)
    clip["keys"].update({part: {"picture": hold(part[:6])} for part in ("ladder", *(f"ladder-{k}" for k in range(1, LADDERS)))}, plank={"picture": hold("plank")}, shadow={"sx": hold(0)})
    if x: clip["keys"]["ladder"]["x"] = x
    return clip

def both(keys, more):
    """Adds the rows of one part to those it has."""
    for part, rows in more.items(): keys.setdefault(part, {}).update(rows)
    return keys

def buns(*rows):
    """The buns swing against each other."""
    return {side: {"late": .08, "turn": [[t, v * d, *ease] for t, v, *ease in rows]} for side, d in (("bun-l", 1), ("bun-r", -1))}

# ---------------------------------------------------------------------------------------------------- from below
def hop_in():
    """Shoots up from below, hangs in the air for a moment, lands softly, and waves."""
    end = .94
    keys = {
        "shadow": {"sx": [[0, 0], [.4, 0], [.6, 1.1, "in"], [.76, 1]]},
        "all": {"y": [[0, FAR], [.4, -84, "out"], [.6, 0, "in"]], "stretch": [[0, 1], [.16, 1.13], [.4, 1], [.56, 1.07], [.66, .8, "out"], [.78, 1.06], [.88, 1]], "turn": [[0, -7], [.4, 5], [.6, 0]]},
        "leg-l": {"turn": [[0, 0], [.3, 24], [.46, 14], [.6, 0]]}, "leg-r": {"turn": [[0, 0], [.3, -24], [.46, -14], [.6, 0]]},
        "body": {"turn": [[0, 0], [.6, 0], [.72, 3], [end, 0]]},
        "head": {"late": .05, "turn": [[0, 8], [.4, -6], [.64, 4], [.78, -4], [end - .05, -2]], "y": [[0, 0], [.4, -12, "out"], [.64, 16, "in"], [.76, -4], [.86, 0]]},
        "hat": {"late": .06, "y": [[0, 14], [.26, 6], [.48, -52, "out"], [.66, 10, "in"], [.76, 0]], "turn": [[0, 0], [.48, 9], [.68, -4], [.8, 0]]},
        "puff": {"late": .1, "stretch": [[0, .84], [.3, .92], [.44, 1.14], [.62, .8, "in"], [.74, 1.06], [end - .1, 1]], "lean": [[0, -8], [.4, 7], [.66, -6], [end - .1, 0]]},
        "arm-l": {"turn": hold(BEHIND["arm"])}, "hand-l": {"turn": hold(BEHIND["hand"])}, "tool": {"picture": hold("none")},
        "arm-r": {"turn": [[0, 30], [.24, 20], [.46, -104, "out"], [.64, -84, "in"], [.74, -98], [.84, -84], [end, -70]]},
        "hand-r": {"turn": [[0, 0], [.4, 22], [.64, -18], [.76, 24], [.86, -12], [end, 0]]},
        "tash": {"y": [[0, 0], [.3, 0], [.48, -20, "out"], [.66, 4, "in"], [.74, 0]]},
        "eyes": {"picture": [[0, "eyes"], [.58, "eyes.shut"], [.7, "eyes.glad"], [.92, "eyes"]]}, "mouth": {"picture": [[0, "mouth.oh"], [.58, "mouth.smile"], [.68, "mouth.laugh"], [.92, "mouth"]]}}
    return {"time": end, "keys": both({**keys, **buns((0, -22), (.4, 24, "out"), (.64, -24, "in"), (.76, 10), (end - .09, 0))}, hidden())}

def hop_out():
    """Ducks, and is gone."""
    end = .58
    keys = {
        "shadow": {"sx": [[0, 1], [.14, 1.1], [.3, 0, "in"]]},
        "all": {"y": [[0, 0], [.14, 0], [.24, -46, "out"], [end, FAR, "in"]], "stretch": [[0, 1], [.12, .8, "out"], [.24, 1.1], [end, 1.03]], "turn": [[0, 0], [.14, 3], [end, -6]]},
        "head": {"turn": [[0, 0], [.14, 6], [.3, -4]], "y": [[0, 0], [.14, 14], [.26, -6]]},
        "hat": {"late": .04, "y": [[0, 0], [.2, 4], [end - .05, -64, "in"]], "turn": [[0, 0], [.2, 0], [end - .05, -9]]},
        "puff": {"late": .04, "stretch": [[0, 1], [.12, .86], [.28, 1.1], [end - .05, 1.04]]},
        "arm-l": {"turn": [[0, -20], [.12, BEHIND["arm"]]]}, "hand-l": {"turn": hold(BEHIND["hand"])}, "tool": {"picture": hold("none"), "y": hold(-190)},
        "arm-r": {"turn": [[0, -20], [.14, 6], [.3, -120, "out"], [end, -130]]}, "hand-r": {"turn": [[0, 0], [.24, -14], [end, 12]]},
        "leg-l": {"turn": [[0, 0], [.16, 0], [.3, 18]]}, "leg-r": {"turn": [[0, 0], [.16, 0], [.3, -18]]},
        "eyes": {"picture": hold("eyes.shut")}, "mouth": {"picture": hold("mouth.smile")}}
    return {"time": end, "keys": both({**keys, **buns((0, 0), (.12, -14), (.3, 20, "out"), (end - .09, 34))}, hidden())}

def draw_stick():
    """Behind his back there's a glove on a stick. It is longer than he thought."""
    end, pull = .74, .2
    keys = {
        "all": {"stretch": [[0, 1], [.16, .93], [.32, 1.05, "out"], [.5, .985], [.64, 1]]},
        "body": {"turn": [[0, 0], [.18, 7], [.36, -9, "out"], [.54, -3], [end, -4]]},
        "head": {"late": .05, "turn": [[0, -2], [.16, 7], [.34, -8, "out"], [.54, -1], [end - .05, -3]]},
        "puff": {"late": .1, "lean": [[0, 0], [.16, -6], [.34, 9], [.5, -5], [end - .1, 0]]},
        "arm-l": {"turn": [[0, BEHIND["arm"]], [.16, BEHIND["arm"] - 10], [.45, TAB["arm"] + 16, "out"], [.6, TAB["arm"] - 4], [end, TAB["arm"]]]},
        "hand-l": {"turn": [[0, BEHIND["hand"]], [.16, BEHIND["hand"]], [.44, 16, "out"], [.58, -5], [end, TAB["hand"]]]},
        "tool": {"picture": [[0, "none"], [pull, "tool.point"]], "y": [[0, -190], [pull, -190], [.45, TAB["out"] + 20], [.62, TAB["out"] + TAB["back"] - 12], [end, TAB["out"] + TAB["back"]]], "z": hold(-1)},
        "arm-r": {"turn": [[0, -70], [.18, -16], [.4, -62, "out"], [.6, -30], [end, -34]]}, "hand-r": {"turn": [[0, 0], [.2, -14], [.42, 18], [end, 0]]},
        "eyes": {"picture": [[0, "eyes"], [.14, "eyes.shut"], [.28, "eyes.left"]]}, "mouth": {"picture": [[0, "mouth"], [.14, "mouth.smile"], [.3, "mouth.laugh"]]}}
    return {"time": end, "keys": both({**keys, **buns((0, 0), (.16, 12), (.36, -18, "out"), (.54, 8), (end - .09, 0))}, hidden(pull))}

# ---------------------------------------------------------------------------------------------------- pointing
def poke(at, lean, free):
    """Draws the finger back and pokes twice. Free: how the other arm hangs."""
    end, rest, touch, head = 1.04, at["out"] + at["back"], at["out"], at["head"]
    return {"time": end, "events": [[.3, "touch"], [.56, "touch"]], "keys": {
        "all": {"stretch": [[0, 1], [.18, .95], [.3, 1.03, "out"], [.44, .985], [.56, 1.02, "out"], [.76, 1]]},
        "body": {"turn": [[0, lean], [.18, lean + 4], [.3, lean, "out"], [.44, lean + 2], [.56, lean, "out"], [end, lean]]},
        "head": {"late": .04, "turn": [[0, head], [.18, head + 7], [.32, head - 3, "out"], [.46, head + 2], [.58, head - 3, "out"], [.8, head], [end - .04, head]]},
        "puff": {"late": .08, "lean": [[0, 0], [.18, -5], [.34, 6], [.46, -3], [.6, 5], [.78, -2], [end - .08, 0]]},
        "arm-l": {"turn": hold(at["arm"])}, "hand-l": {"turn": hold(at["hand"])},
        "tool": {"picture": hold(at["stick"]), "z": hold(at["z"]), "y": [[0, rest], [.18, rest - 40], [.3, touch, "out"], [.44, rest + 8], [.56, touch, "out"], [.62, touch], [.84, rest], [end, rest]]},
        "arm-r": {"turn": [[0, free], [.18, free + 16], [.32, free - 20, "out"], [.46, free - 4], [.58, free - 18, "out"], [.84, free], [end, free]]},
        "hand-r": {"turn": [[0, 0], [.2, -12], [.36, 14], [.48, -6], [.62, 12], [end, 0]]},
        "eyes": {"picture": hold("eyes.left")}, "mouth": {"picture": [[0, "mouth.smile"], [.26, "mouth"], [.9, "mouth.smile"]]}, **buns((0, 0), (.18, 8), (.32, -12, "out"), (.46, 6), (.58, -10, "out"), (.76, 4), (end - .09, 0))}}

def wait(at, lean, free):
    """Keeps the finger where it belongs, looks at us, and back: well?"""
    end, rest, head = 1.5, at["out"] + at["back"], at["head"]
    return {"time": end, "keys": {
        "all": {"stretch": [[0, 1], [.75, 1.016], [end, 1]]}, "body": {"turn": [[0, lean], [.75, lean + 1], [end, lean]]},
        "head": {"turn": [[0, head], [.26, head], [.46, head + 7], [1.02, head + 6], [1.24, head - 1], [end, head]]},
        "puff": {"late": .1, "lean": [[0, 0], [.3, 0], [.5, -4], [.74, 2], [1.2, 3], [end - .1, 0]]},
        "arm-l": {"turn": hold(at["arm"])}, "hand-l": {"turn": hold(at["hand"])},
        "tool": {"picture": hold(at["stick"]), "z": hold(at["z"]), "y": [[0, rest], [.38, rest + 16], [.75, rest], [1.12, rest + 16], [end, rest]]},
        "arm-r": {"turn": [[0, free], [.4, free], [.62, free - 16], [1, free - 12], [end, free]]}, "hand-r": {"turn": [[0, 0], [.5, 0], [.66, 20], [1.04, 14], [end, 0]]},
        "eyes": {"picture": [[0, "eyes.left"], [.3, "eyes.shut"], [.42, "eyes"], [.84, "eyes.shut"], [.94, "eyes"], [1.08, "eyes.shut"], [1.2, "eyes.left"]]},
        "mouth": {"picture": hold("mouth.smile")}, **buns((0, 0), (.5, -5), (.8, 3), (end - .09, 0))}}

# ---------------------------------------------------------------------------------------------------- from the side
def side_in():
    """Slides in on both heels, brakes, and the stick swings up after him."""
    end = .86
    return {"time": end, "keys": {
        "all": {"x": [[0, FAR], [.36, -46, "out"], [.54, 8], [.66, 0]], "y": [[0, 0], [.08, -70, "out"], [.22, 0, "in"]], "stretch": [[0, 1.04], [.22, .9], [.38, 1.05], [.52, .97], [.68, 1]], "turn": [[0, -16], [.2, -10], [.38, 9, "out"], [.56, -3], [.7, 0]]},
        "leg-l": {"turn": [[0, 16], [.24, 30], [.42, 16], [.56, 0]]}, "leg-r": {"turn": [[0, 4], [.24, 18], [.42, 8], [.56, 0]]},
        "body": {"turn": [[0, 0], [.36, 4], [.6, -3], [end, -2]]},
        "head": {"late": .05, "turn": [[0, 12], [.2, 8], [.4, -9, "out"], [.58, 11], [end - .05, SIDE["head"]]]},
        "hat": {"late": .05, "turn": [[0, 8], [.24, 6], [.42, -11, "out"], [.6, 3], [.72, 0]], "x": [[0, 10], [.26, 10], [.44, -18, "out"], [.6, 0]]},
        "puff": {"late": .1, "lean": [[0, 14], [.26, 12], [.42, -14, "out"], [.58, 7], [end - .1, 0]]},
        "arm-l": {"turn": [[0, 60], [.26, 54], [.5, SIDE["arm"] + 12, "out"], [.66, SIDE["arm"] - 5], [end, SIDE["arm"]]]},
        "hand-l": {"turn": [[0, 10], [.26, 0], [.54, SIDE["hand"] + 12, "out"], [.7, SIDE["hand"] - 5], [end, SIDE["hand"]]]},
        "tool": {"picture": hold("tool.reach"), "z": [[0, -1], [.44, 0]], "y": [[0, -290], [.3, -290], [.56, SIDE["out"] - 10, "out"], [.72, SIDE["out"] + SIDE["back"] - 12], [end, SIDE["out"] + SIDE["back"]]]},
        "arm-r": {"turn": [[0, -60], [.24, -96], [.42, -20, "out"], [.6, -44], [end, -30]]}, "hand-r": {"turn": [[0, 20], [.3, -20], [.5, 14], [end, 0]]},
        "eyes": {"picture": [[0, "eyes.left"], [.3, "eyes.shut"], [.44, "eyes.left"]]}, "mouth": {"picture": [[0, "mouth.oh"], [.36, "mouth.laugh"], [.76, "mouth.smile"]]}, **buns((0, -16), (.26, -10), (.42, 20, "out"), (.58, -8), (end - .09, 0))}}

def side_out():
    """Winds up, and runs off the way he came."""
    end = .52
    return {"time": end, "keys": {
        "all": {"x": [[0, 0], [.16, -52], [end, FAR - 60, "in"]], "y": [[0, 0], [.18, 0], [.3, -44, "out"], [.42, 0, "in"]], "stretch": [[0, 1], [.15, .88], [.28, 1.06], [end, 1.02]], "turn": [[0, 0], [.16, -7], [.34, 15]]},
        "leg-l": {"turn": [[0, 0], [.2, 10], [.32, -34], [.42, 26], [end, -30]]}, "leg-r": {"turn": [[0, 0], [.2, -10], [.32, 30], [.42, -28], [end, 32]]},
        "body": {"turn": hold(-2)}, "head": {"turn": [[0, SIDE["head"]], [.16, 10], [.32, -8]]},
        "hat": {"late": .05, "turn": [[0, 0], [.16, 4], [.34, -14]], "x": [[0, 0], [.2, 0], [.36, -22]]}, "puff": {"late": .06, "lean": [[0, 0], [.16, 5], [.34, -16]]},
        "arm-l": {"turn": [[0, SIDE["arm"]], [.2, 66], [.36, 40]]}, "hand-l": {"turn": [[0, SIDE["hand"]], [.2, 0]]},
        "tool": {"picture": hold("tool.reach"), "z": hold(-1), "y": [[0, SIDE["out"] + SIDE["back"]], [.22, -290]]},
        "arm-r": {"turn": [[0, -30], [.16, 10], [.32, -110, "out"], [end, -90]]}, "hand-r": {"turn": hold(0)},
        "eyes": {"picture": [[0, "eyes.shut"], [.14, "eyes"]]}, "mouth": {"picture": hold("mouth.laugh")}, **buns((0, 0), (.16, 8), (.34, -24))}}

# ---------------------------------------------------------------------------------------------------- standing and chopping
def greet():
    """Stands, breathes, waves once, rocks on his heels, and finds that everything is as it should be."""
    end = 4
    return {"time": end, "keys": {
        "all": {"stretch": [[0, 1], [.8, 1.02], [1.6, 1], [2.4, 1.02], [3.2, 1], [3.6, 1.014], [end, 1]]},
        "body": {"turn": [[0, 0], [.5, 2], [1.4, 2], [1.9, -3], [2.5, 3], [3.1, -2], [end, 0]]},
        "head": {"late": .06, "turn": [[0, -2], [.4, -6], [1.3, -5], [1.9, 4], [2.5, -4], [3.2, 2], [end - .06, -2]]},
        "puff": {"late": .2, "lean": [[0, 0], [.5, 4], [1.3, -2], [1.9, -5], [2.5, 5], [3.1, -3], [end - .2, 0]]},
        "arm-l": {"turn": [[0, 34], [1.4, 36], [2, 42], [2.6, 32], [end, 34]]}, "hand-l": {"turn": [[0, 72], [1.9, 64], [2.5, 76], [end, 72]]},
        "tool": {"picture": hold("tool"), "z": hold(-1)},
        "arm-r": {"turn": [[0, -70], [.22, -98], [1.16, -96], [1.56, -6, "smooth"], [2.4, -12], [3.3, -4], [3.66, -20], [end, -70]]},
        "hand-r": {"turn": [[0, 0], [.26, 22], [.46, -22], [.66, 22], [.86, -20], [1.06, 16], [1.4, 0], [end, 0]]},
        "eyes": {"picture": [[0, "eyes"], [.2, "eyes.glad"], [1.1, "eyes"], [1.8, "eyes.shut"], [1.92, "eyes"], [2.7, "eyes.shut"], [2.8, "eyes"], [2.92, "eyes.shut"], [3.02, "eyes"]]},
        "mouth": {"picture": [[0, "mouth"], [.2, "mouth.laugh"], [1.2, "mouth.smile"], [3.5, "mouth"]]}, **buns((0, 0), (.5, 5), (1.4, -3), (1.9, -6), (2.5, 6), (3.1, -4), (end - .09, 0))}}

def chop():
    """Three cuts, and a coin jumps out of the tomato. It always does."""
    end, cuts = 1.8, (.26, .66, 1.06)
    def beat(rest, up, down, ease="in"):
        """Up before every cut, down with it."""
        return [[0, rest], *[k for t in cuts for k in ([round(t - .1, 2), up, "out"], [t, down, ease], [round(t + .06, 2), down])], [1.4, rest], [end, rest]]
    pop = cuts[-1]
    return {"time": end, "events": [[t, "cut"] for t in cuts], "keys": {
        "all": {"stretch": beat(1, 1.03, .97)}, "body": {"turn": beat(1, -2, 4)},
        "head": {"late": .04, "turn": beat(2, -3, 6)[:-1] + [[end - .04, 2]], "y": beat(0, -6, 8)[:-1] + [[end - .04, 0]]},
        "puff": {"late": .08, "stretch": beat(1, 1.05, .93)[:-1] + [[end - .08, 1]], "lean": beat(0, 4, -4)[:-1] + [[end - .08, 0]]},
        "arm-l": {"turn": beat(-8, 50, -30)}, "hand-l": {"turn": beat(-112, -150, -104)}, "tool": {"picture": hold("tool.knife"), "z": hold(1)},
        "arm-r": {"turn": beat(62, 58, 66)}, "hand-r": {"turn": hold(20), "picture": hold("hand-r")},
        "block": {"picture": hold("block"), "z": hold(.5)}, "tomato": {"picture": [[0, "tomato"], [cuts[0], "tomato.cut"]], "z": hold(.6)},
        "food": {"sx": [[0, .3], [.12, 1.1, "out"], [.2, 1]], "sy": [[0, .1], [.12, 1.16, "out"], [.2, 1]], "stretch": [[0, 1], *[k for t in cuts for k in ([t, 1], [round(t + .04, 2), .74, "out"], [round(t + .16, 2), 1.04], [round(t + .24, 2), 1])]]},
        "coin": {"picture": [[0, "none"], [pop, "coin"]], "z": hold(.55), "alpha": [[0, 1], [pop + .46, 1], [pop + .64, 0]]},
        "money": {"x": [[0, 0], [pop, 0], [pop + .62, 250, "line"]], "y": [[0, 0], [pop, 0], [pop + .34, -280, "out"], [pop + .62, -150, "in"]], "sx": [[0, 1], [pop, 1], [pop + .1, .2], [pop + .2, 1], [pop + .3, .2], [pop + .4, 1]], "stretch": [[0, .6], [pop, .6], [pop + .2, 1]]},
        "eyes": {"picture": [[0, "eyes"], [cuts[0] - .06, "eyes.shut"], [cuts[0] + .1, "eyes"], [pop + .04, "eyes.glad"], [end - .06, "eyes"]]},
        "mouth": {"picture": [[0, "mouth.smile"], [pop + .04, "mouth.laugh"], [end - .1, "mouth.smile"]]}, **buns(*beat(0, 8, -12)[:-1], (end - .09, 0))}}

TAB["stick"], SIDE["stick"] = "tool.point", "tool.reach"
CLIPS = {
    "TUT_point_at_TAB_HOP_IN": hop_in(), "TUT_point_at_TAB_START": draw_stick(), "TUT_point_at_TAB_POKE": poke(TAB, -4, -34), "TUT_point_at_TAB_IDLE": wait(TAB, -4, -34),
    "TUT_point_at_TAB_HOP_OUT": hop_out(),
    "TUT_point_from_side_HOP_IN": on_ladder(side_in(), [[0, FAR], [.36, -46, "out"], [.54, 8], [.66, 0]]), "TUT_point_from_side_POINT": on_ladder(poke(SIDE, -2, -30)),
    "TUT_point_from_side_IDLE": on_ladder(wait(SIDE, -2, -30)), "TUT_point_from_side_HOP_OUT": on_ladder(side_out(), [[0, 0], [.16, -52], [.52, FAR - 60, "in"]]),
    "TUT_normal_IDLE": greet(), "TUT_chop_screen02": chop()}
