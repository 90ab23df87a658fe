"""Italy: the pigeon that rides pizza, the salamander in the oven, and the pot that eats bread."""
from moments import *
from italy import logs

# ---------------------------------------------------------------------------------------------------- in the window
FEATHER = tones("#93A3C9", "#6F7FAB", "#C6D0E8", "#4E5C88")
PX, PY = 152, 690                                                    # where the pigeon's feet stand

def bracket():
    """A lantern's arm in the wall outside."""
    iron = tones("#5E5068", "#463A50", "#9183A0", "#33293C")
    a = line([(60, PY + 6), (236, PY + 6.1)], iron.base, 11) + line([(84, PY + 54), (112, PY + 34), (150, PY + 8)], iron.base, 8) + line([(236, PY + 6), (248, PY - 4), (240, PY - 14), (230, PY - 8)], iron.base, 7)
    return a + line([(70, PY + 3), (226, PY + 3.1)], iron.light, 3, .7)

def lantern():
    x, y = 214, PY + 12
    a = line([(x, y), (x, y + 12)], "#463A50", 5) + fill(oval(x, y + 44, 36), GLOW, .8)
    a += prop([(x - 17, y + 24, 3), (x + 17, y + 24, 3), (x + 12, y + 62, 3), (x - 12, y + 62, 3)], tones("#FFE08A", "#F6B64A", "#FFFFFF", "#463A50"), light=(-5, -4), width=5)
    return a + fill(poly([(x - 23, y + 26), (x - 9, y + 10), (x + 9, y + 10), (x + 23, y + 26)], 5), "#5E5068") + fill(box(x - 14, y + 60, 28, 8, 4, 0), "#5E5068")

def pigeon_tail():
    q = around(PX, PY)
    return prop(q((-34, -46, 4), (-108, -30, 8), (-112, -8, 8), (-34, -14, 4)), tones(FEATHER.shade, "#55638F", FEATHER.light, FEATHER.dark), line(q((-60, -30), (-104, -20)), FEATHER.dark, 4), light=(-2, -8))

def pigeon_body():
    q = around(PX, PY)
    legs = line(q((-8, -12), (-8, 0), (6, 2)), "#DD6A50", 7) + line(q((14, -12), (14, 0), (28, 2)), "#DD6A50", 7)
    return legs + prop(q((-58, -40), (-44, -74), (-6, -92), (32, -84), (52, -54), (42, -22), (8, -6), (-34, -12)), FEATHER, fill(oval(PX + 40, PY - 40, 26, 34), "#B9A2D2", .7), light=(-8, -9))

def pigeon_wing():
    q = around(PX, PY)
    return prop(q((14, -70, 8), (-24, -78), (-62, -58), (-84, -26, 5), (-40, -20), (2, -32)), tones("#B7C3DF", "#93A3C9", "#E4EAF6", FEATHER.dark), line(q((-62, -50), (-40, -26)), FEATHER.dark, 7), line(q((-38, -62), (-18, -34)), FEATHER.dark, 7), light=(-5, -8))

def pigeon_open():
    """A wing that is stretched."""
    q = around(PX, PY)
    return prop(q((14, -56, 8), (6, -96), (-30, -134), (-66, -152, 4), (-62, -128), (-84, -126, 4), (-72, -104), (-92, -96, 4), (-66, -72), (-20, -44)), tones("#B7C3DF", "#93A3C9", "#E4EAF6", FEATHER.dark), line(q((-50, -124), (-8, -74)), FEATHER.dark, 6), line(q((-66, -98), (-20, -62)), FEATHER.dark, 6), light=(-5, -8))

def pigeon_head():
    q = around(PX, PY)
    beak = prop(q((72, -128, 3), (102, -116, 4), (74, -106, 3)), tones("#F6C45E", "#DE9838", "#FFE7A8", "#A5642A"), light=(-2, -5), width=4)
    skull = prop(q((2, -68), (10, -112), (26, -142), (56, -148), (80, -126), (78, -100), (60, -78), (52, -52), (26, -44)), FEATHER, fill(q((-4, -84), (30, -76), (70, -84), (70, -40), (0, -40)), "#6FB9A2"), brush(q((4, -78), (32, -70), (62, -80)), "#A88BCB", 13, both=True), light=(-8, -7))
    return beak + skull + fill(oval(PX + 74, PY - 128, 8, 6), "#FFFFFF")

def pigeon_eye(kind):
    x, y = PX + 52, PY - 122
    if kind == "shut": return line([(x - 10, y), (x, y + 5), (x + 10, y)], FEATHER.dark, 6)
    if kind == "wide": return fill(oval(x, y, 15), "#FFF3DC") + fill(oval(x + 2, y + 2, 7, 8), "#3B1A12") + fill(oval(x, y - 2, 2.5), "#FFFFFF")
    return fill(oval(x, y, 13), "#F79A3C") + eye(x, y, 8, 9)

DX, DY = 300, 636                                                    # the top of the dough's flight
def disc(rim, *top):
    """Thin, round, and a little floppy."""
    q = around(DX, DY)
    return prop(q((-96, 4), (-70, -18), (-16, -29), (46, -27), (90, -8), (94, 10), (58, 25), (0, 27), (-44, 22), (-80, 20)), rim, *top, light=(-2, -8))

def dough():
    t = tones("#FFEFCB", "#EDC88F", "#FFFFFF", "#C08E52")
    return disc(t, fill(oval(DX + 2, DY - 3, 72, 18, 1), "#FFF9E8"), line([(DX - 60, DY + 4), (DX - 10, DY + 12), (DX + 50, DY + 9)], t.shade, 4, .8), fill(oval(DX - 26, DY - 9, 12, 4), t.shade, .5), fill(oval(DX + 30, DY - 6, 9, 3), t.shade, .5))

def pizza():
    top = fill(oval(DX + 2, DY - 3, 76, 18, 1), "#E4523C") + sum((fill(oval(DX + x, DY + y, r, r * .42), "#FFF6E3") for x, y, r in ((-44, -5, 15), (-4, 4, 18), (42, -4, 15), (10, -13, 10))), [])
    return disc(tones("#F0B25C", "#D08A3A", "#FFDFA0", "#8E5426"), top, sum((fill(oval(DX + x, DY + y, 10, 5, turn), "#5F9A48") for x, y, turn in ((-24, -11, -20), (22, 5, 15), (62, 1, -10))), []))

def slice_of_pizza():
    q, t = around(PX + 104, PY - 112), tones("#F6C45E", "#E09A3C", "#FFE7A8", "#9A5A26")
    return prop(q((-8, 0, 4), (40, -22, 6), (48, 18, 6)), tones("#E4523C", "#C03A30", "#FF9A82", "#8E2A26"), fill(oval(PX + 134, PY - 112, 8, 7), "#FFF6E3"), light=None, width=4) + line(q((41, -22), (50, 18)), t.base, 12) + line(q((39, -18), (47, 12)), t.light, 4)

def pigeon():
    f = Moment("Italy", "Pigeon", (PX, PY), 1, [40, 90], {"toss": 8, "ride": 1})
    f.bone("arm", f"68,{PY + 6}"), f.bone("lantern", f"214,{PY + 8}", "arm"), f.bone("dough", f"{DX},{DY}")
    f.bone("bird", f"{PX},{PY}"), f.bone("tail", f"{PX - 36},{PY - 34}", "bird"), f.bone("far", f"{PX + 24},{PY - 66}", "bird"), f.bone("head", f"{PX + 30},{PY - 62}", "bird"), f.bone("wing", f"{PX + 8},{PY - 62}", "bird")
    f.bone("flour", f"{DX},890"), f.slot("flour", "flour", puff(44, DX, 890), alpha=0)
    f.slot("dough", "dough", dough(), alpha=0), f.variant("dough.pizza", pizza())
    f.slot("lantern", "lantern", lantern()), f.slot("arm", "arm", bracket())
    f.slot("far", "far", move(pigeon_open(), 16, 0, turn=14, about=f"{PX + 8},{PY - 56}"), alpha=0)
    f.slot("tail", "tail", pigeon_tail()), f.slot("body", "bird", pigeon_body())
    f.slot("slice", "head", slice_of_pizza(), alpha=0)
    f.slot("head", "head", pigeon_head()), f.slot("eye", "head", pigeon_eye("")), f.variant("eye.shut", pigeon_eye("shut")), f.variant("eye.wide", pigeon_eye("wide"))
    f.slot("wing", "wing", pigeon_wing()), f.variant("wing.open", pigeon_open())

    swing = lambda end: {"lantern": {"turn": [[0, -4], [end / 4, 4], [end / 2, -4], [end * .75, 4], [end, -4]]}}
    resting = idle(4.8, {**swing(4.8), "bird": {"stretch": [[0, 1], [1.2, 1.03], [2.4, 1], [3.6, 1.03], [4.8, 1]]},
        "head": {"turn": [[0, 0], [.9, 0], [1.02, -14, "out"], [1.9, -14], [2.02, 6, "out"], [2.9, 6], [3, 0, "out"], [4.8, 0]], "x": [[0, 0], [3.3, 0], [3.38, 6, "out"], [3.5, 0], [3.7, 0], [3.78, 6, "out"], [3.9, 0], [4.8, 0]]},
        "tail": {"late": .1, "turn": [[0, 0], [2, 0], [2.12, -7], [2.24, 3], [2.36, 0], [4.8, 0]]}, "eye": {"picture": blinks("eye", .96, 1.97, 4.2)}})

    low, up = 470, lambda t0, t1, t2, top=0: [[t0, 470], [t1, top, "out"], [t2, 470, "in"]]
    wobble = lambda t0, t1, n=6, size=11: [[t0, -size]] + [[round(t0 + (t1 - t0) * i / n, 3), size * (-1, 1)[i % 2]] for i in range(1, n + 1)]
    toss = once(4.2, {**swing(4.2), "dough": {"y": [[0, low]] + up(.35, 1.1, 1.9) + up(2.1, 2.75, 3.5, 40)[0:], "turn": wobble(.35, 3.5, 14), "sy": [[.35, .7], [1.1, 1.25], [1.9, .7], [2.75, 1.25], [3.5, .7]], "alpha": seen((.35, 1.9), (2.1, 3.5))},
        "head": {"turn": [[0, 0], [.3, 0], [.5, 24], [1.1, -26, "out"], [1.35, -26], [1.9, 26, "in"], [2.2, 26], [2.75, -22, "out"], [3, -22], [3.5, 24, "in"], [3.75, 24], [3.95, 0]], "late": .04},
        "bird": {"stretch": [[0, 1], [.5, .96], [1.1, 1.06], [1.9, .96], [2.75, 1.06], [3.5, .96], [3.9, 1]]}, "tail": {"turn": [[0, 0], [.5, -8], [1.1, 8], [1.9, -8], [2.75, 8], [3.5, -8], [3.9, 0]], "late": .1},
        "eye": {"picture": [[0, "eye"], [.4, "eye.wide"], [3.6, "eye.shut"], [3.74, "eye"]]}})

    # It hops on at the top, comes back on the finished pizza, and takes its share.
    hop, on = 1.12, DY - 14 - PY                                         # from its perch to the top of the dough
    ride = once(8.4, {**swing(8.4),
        "dough": {"alpha": seen((.35, 2.3), (3.3, 5.5)), "picture": [[0, "dough"], [2.8, "dough.pizza"]],
                  "y": [[0, low], [.35, low], [1.05, 20, "out"], [1.42, 36], [1.54, 76, "out"], [2.25, low + 60, "in"], [3.3, low + 60], [4.2, 50, "out"], [4.5, 56], [4.62, 40, "out"], [5.45, low, "in"]],
                  "turn": wobble(.35, 1.3, 4) + [[1.5, 5], [2.3, -8], [3.3, -12], [3.7, 9], [4.2, -4], [4.5, 0], [5.4, 24]], "sy": [[0, .8], [1.05, 1.2], [1.5, .95], [4.2, 1.05]]},
        "bird": {"x": [[0, 0], [hop, 0], [1.45, 136, "line"], [4.45, 136], [4.8, 0, "line"]],
                 "y": [[0, 0], [.95, 0], [hop, 6], [1.28, -42, "out"], [1.45, on + 42, "in"], [1.54, on + 76, "out"], [2.25, on + low + 60, "in"], [3.3, on + low + 60], [4.2, on + 50, "out"], [4.45, on + 55], [4.62, -44, "out"], [4.8, 0, "in"]],
                 "turn": [[0, 0], [.9, 0], [1.2, -10], [1.45, 4], [2.2, 12], [3.3, -12], [3.7, 12], [4.2, -4], [4.6, 8], [4.85, 0]],
                 "stretch": [[0, 1], [.9, .9], [1.1, .86], [1.25, 1.1, "out"], [1.46, .84, "in"], [1.7, 1], [4.3, 1], [4.45, .88], [4.6, 1.08, "out"], [4.82, .84, "in"], [5, 1.06], [5.15, 1], [6.5, 1], [6.75, 1.14, "out"], [6.95, .9], [7.15, 1.04], [7.35, 1]]},
        "wing": {"picture": [[0, "wing"], [1.14, "wing.open"], [5, "wing"]], "turn": [[0, 0], [1.14, 0], [1.28, 26], [1.42, -10], [1.56, 20], [1.9, 12], [3.3, 0], [3.6, 26], [3.9, 4], [4.2, 22], [4.46, 0], [4.6, 28], [4.76, -6], [4.99, 14], [5, 0, "hold"]]},
        "far": {"alpha": seen((1.14, 4.98)), "turn": [[1.14, 0], [1.28, 26], [1.42, -10], [1.56, 16], [3.3, 0], [3.6, 20], [3.9, 0], [4.2, 16], [4.46, 0], [4.6, 26], [4.76, -6], [5, 14]]},
        "flour": {"alpha": [[0, 0], [2.4, 0], [2.5, 1], [2.9, .9], [3.5, 0]], "y": [[0, 60], [2.4, 60], [2.8, -50, "out"], [3.5, -110]], "sx": [[0, .4], [2.4, .4], [2.8, 1.5, "out"], [3.5, 2]], "sy": [[0, .4], [2.4, .4], [2.8, 1.5, "out"], [3.5, 2]]},
        "head": {"late": .04, "turn": [[0, 0], [.3, 0], [.5, 24], [1.05, -8, "out"], [1.4, 0], [2.2, -16], [3.4, 10], [4.2, -6], [4.8, 8], [5, 0], [5.7, 0], [5.9, 10], [6.1, -52, "out"], [6.6, -52], [6.8, 6], [7.1, 0]]},
        "slice": {"alpha": seen((3.2, 6.3)), "picture": [[0, "slice"]]},
        "eye": {"picture": [[0, "eye"], [.4, "eye.wide"], [1.5, "eye.shut"], [1.7, "eye.wide"], [3.2, "eye.shut"], [4.4, "eye"], [6.05, "eye.shut"], [7.3, "eye"]]},
        "tail": {"late": .1, "turn": [[0, 0], [.9, 10], [1.2, -20], [1.5, 12], [2.2, 0], [4.5, -14], [4.8, 14], [5.1, 0], [6.7, 0], [6.9, -10], [7.1, 6], [7.3, 0]]},
        "arm": {"turn": [[0, 0], [hop, 0], [1.2, -2.4, "out"], [1.4, 1.6], [1.6, -1], [1.8, 0], [4.8, 0], [4.88, 3.4, "out"], [5.05, -1.8], [5.25, .8], [5.45, 0]]}})
    f.write({"idle": resting, "toss": toss, "ride": ride})

# ---------------------------------------------------------------------------------------------------- in the oven
SKIN_OF_NIGHT, SPOT = tones("#5A4560", "#3F2E48", "#917A9A", "#2C1E33"), "#FFC93C"
SX, SY = 1112, 1284

def salamander_tail():
    way = [(1166, 1292), (1150, 1244), (1166, 1204), (1150, 1170), (1160, 1150)]
    spots = sum((fill(oval(x, y, r, r * .8), SPOT) for x, y, r in ((1152, 1250, 7), (1163, 1212, 6), (1154, 1176, 4.5))), [])
    return prop(tube(way, 15, 4), SKIN_OF_NIGHT, spots, light=(-4, -2), width=4)

def salamander():
    """From the chin to what the log hides."""
    q = around(SX, SY)
    belly = fill(oval(SX - 2, SY + 20, 34, 66), "#E98A4E")
    spots = sum((fill(oval(SX + a, SY + b, r, r * .85), SPOT) for a, b, r in ((-46, -22, 9), (44, -36, 10), (52, 8, 8), (-48, 16, 8))), [])
    return prop(q((-34, -70), (34, -70), (58, -30), (64, 40), (40, 92, 12), (-40, 92, 12), (-64, 40), (-58, -30)), SKIN_OF_NIGHT, belly, spots, light=(-8, -5))

def salamander_head():
    q = around(SX, SY - 84)
    spots = fill(oval(SX - 48, SY - 112, 9, 7), SPOT) + fill(oval(SX + 44, SY - 116, 10, 8), SPOT)
    a = prop(q((-72, 4), (-60, -32), (-26, -48), (26, -48), (60, -32), (72, 4), (46, 34), (0, 42), (-46, 34)), SKIN_OF_NIGHT, fill(oval(SX, SY - 50, 62, 22), "#E98A4E"), spots, light=(-7, -7))
    return a + fill(oval(SX - 46, SY - 70, 11, 7), "#FF7A5C", .85) + fill(oval(SX + 46, SY - 70, 11, 7), "#FF7A5C", .85) + fill(oval(SX - 7, SY - 78, 3), SKIN_OF_NIGHT.dark) + fill(oval(SX + 7, SY - 78, 3), SKIN_OF_NIGHT.dark)

def salamander_eyes(kind):
    y = SY - 92
    if kind == "shut": return sum((line([(x - 11, y - 2), (x, y + 5), (x + 11, y - 2)], "#FFE9C4", 6) for x in (SX - 30, SX + 30)), [])
    return sum((fill(oval(x, y, 13, 14), "#FFF3DC") + fill(oval(x + 2, y + 1, 7, 9), "#2C1E33") + fill(oval(x, y - 3, 3), "#FFFFFF") for x in (SX - 30, SX + 30)), [])

def salamander_mouth(kind):
    y = SY - 60
    if kind == "ah": return fill(oval(SX, y + 4, 11, 10), "#7A2436") + fill(oval(SX, y + 9, 7, 4), "#F58BA0")
    return line([(SX - 22, y - 2), (SX, y + 7), (SX + 22, y - 2)], SKIN_OF_NIGHT.dark, 5)

def towel():
    """Wound twice around, one end left over."""
    q, t = around(SX, SY - 118), tones("#FFF8EA", "#E6CDBE", "#FFFFFF", "#B98F84")
    end = prop(q((44, -22), (80, -8), (92, 28, 5), (66, 36, 5), (48, 8)), t, line(q((70, 20), (90, 12)), "#6FB9A2", 7), light=(-5, -4), width=4)
    low = prop(q((-62, 6), (-66, -14), (-20, -30), (30, -32), (66, -14), (62, 8), (20, -2), (-20, -2)), t, brush(q((-50, -8), (0, -18), (54, -10)), t.shade, 7, both=True), light=(-6, -7), width=4)
    high = prop(q((-54, -14), (-52, -42), (-18, -62), (26, -60), (54, -38), (56, -12), (10, -22)), t, brush(q((-40, -18), (-16, -44), (28, -56)), t.shade, 9, both=True), brush(q((-8, -22), (16, -38), (46, -40)), t.shade, 8, both=True), light=(-7, -7), width=4)
    return end + high + low

def paw(side):
    x = SX + side * 50
    return prop([(x - 16, SY - 8), (x - 12, SY - 24), (x, SY - 29), (x + 12, SY - 24), (x + 16, SY - 8), (x + 8, SY + 4), (x, SY + 1), (x - 8, SY + 4)], SKIN_OF_NIGHT, fill(oval(x - 2, SY - 16, 5, 4), SPOT), light=(-4, -4), width=4)

def scoop():
    """A ladle in a paw."""
    x, y = SX - 64, SY - 96
    copper = tones("#E0925F", "#C4713F", "#F6BE94", "#8A4526")
    a = line([(x + 14, y + 66), (x - 4, y - 2)], copper.dark, 11) + line([(x + 14, y + 66), (x - 4, y - 2)], copper.base, 5)
    a += prop([(x - 28, y - 14, 4), (x + 12, y - 18, 4), (x + 6, y + 8), (x - 10, y + 12), (x - 24, y + 6)], copper, light=(-5, -4), width=4)
    return a + prop(oval(x + 14, y + 62, 15, 14), SKIN_OF_NIGHT, light=(-4, -4), width=4)


def oven():
    f = Moment("Italy", "Salamander", (SX, SY), 9, [45, 110], {"bath": 3, "steam": 1})
    f.bone("tail", "1164,1292"), f.bone("all", f"{SX},{SY + 60}"), f.bone("head", f"{SX},{SY - 54}", "all"), f.bone("towel", f"{SX},{SY - 114}", "head"), f.bone("scoop", f"{SX - 52},{SY - 34}", "all")
    f.bone("logs", "1080,1290"), f.bone("left", f"{SX - 50},{SY}", "all"), f.bone("right", f"{SX + 50},{SY}", "all")
    for i in range(3): f.bone(f"puff-{i + 1}", f"{SX},{SY - 20}")
    f.slot("tail", "tail", salamander_tail()), f.slot("body", "all", salamander(), alpha=0), f.slot("head", "head", salamander_head(), alpha=0)
    f.slot("eyes", "head", salamander_eyes("shut"), alpha=0), f.variant("eyes.open", salamander_eyes("open"))
    f.slot("mouth", "head", salamander_mouth(""), alpha=0), f.variant("mouth.ah", salamander_mouth("ah"))
    f.slot("towel", "towel", towel(), alpha=0), f.slot("scoop", "scoop", scoop(), alpha=0)
    f.slot("logs", "logs", logs())
    for s, name in ((-1, "left"), (1, "right")): f.slot(name, name, paw(s), alpha=0)
    for i, r in enumerate((38, 46, 34)): f.slot(f"puff-{i + 1}", f"puff-{i + 1}", puff(r, SX, SY - 20), alpha=0)

    resting = idle(4.4, {"tail": {"turn": [[0, -5], [1.1, 7], [2.2, -4], [3.1, 8], [3.3, 2], [3.5, 9], [4.4, -5]], "lean": [[0, 4], [1.2, -6], [2.3, 4], [3.4, -6], [4.4, 4]]}})
    whole = ("body", "head", "eyes", "mouth", "towel", "left", "right")
    def bath(end, up, down, extra):
        keys = {"tail": {"y": [[0, 0], [.35, 170, "in"], [end - .4, 170], [end - .1, -8, "out"], [end, 0]], "turn": [[0, -5], [end, -5]], "lean": [[0, 4], [end, 4]]},
                "all": {"y": [[0, 250], [up, 250], [up + .45, -14, "out"], [up + .62, 4], [up + .8, 0], [down, 0], [down + .15, -10], [down + .5, 250, "in"]]}}
        keys.update({name: {"alpha": seen((up, down + .5))} for name in whole})
        for part, rows in extra.items(): keys.setdefault(part, {}).update(rows)
        return keys
    sigh = lambda i, t, x, y: {"alpha": [[0, 0], [t, 0], [t + .12, .9], [t + .6, .7], [t + 1.1, 0]], "x": [[0, 0], [t, x * .4], [t + 1.1, x, "out"]], "y": [[0, 0], [t, y * .3 - 60], [t + 1.1, y - 60, "out"]], "sx": [[0, .3], [t, .3], [t + 1.1, 1.1, "out"]], "sy": [[0, .3], [t, .3], [t + 1.1, 1.1, "out"]]}
    sauna = once(6.6, bath(6.6, .4, 5.3, {
        "head": {"turn": [[0, 0], [1.2, 0], [1.7, -9], [2.6, -9], [3.2, 8], [4.1, 8], [4.6, 0]], "y": [[0, 0], [1.2, 0], [1.5, 5], [2, -4], [2.9, 3], [3.8, -2], [4.6, 0]]},
        "towel": {"late": .1, "turn": [[0, 0], [.9, 7], [1.2, -4], [1.4, 0], [1.8, 4], [3.3, -4], [4.6, 0]]},
        "eyes": {"picture": [[0, "eyes.open"], [1.3, "eyes"], [4.7, "eyes.open"], [5, "eyes"]]}, "mouth": {"picture": [[0, "mouth"], [1.5, "mouth.ah"], [2.3, "mouth"], [3.2, "mouth.ah"], [3.7, "mouth"]]},
        "puff-1": sigh(0, 1.55, -40, -90), "puff-3": sigh(2, 3.25, 46, -96)}))
    # A ladle of water on the embers: too much.
    cloud = lambda x, y, t: {"alpha": [[0, 0], [t, 0], [t + .1, .94], [t + .9, .9], [t + 1.7, 0]], "x": [[0, 0], [t, 0], [t + .5, x, "out"], [t + 1.7, x * 1.3]], "y": [[0, 0], [t, 20], [t + .5, y, "out"], [t + 1.7, y - 70]], "sx": [[0, .3], [t, .3], [t + .4, 1.5, "out"], [t + 1.7, 2]], "sy": [[0, .3], [t, .3], [t + .4, 1.5, "out"], [t + 1.7, 2]]}
    steam = once(6.8, bath(6.8, .4, 5.4, {
        "scoop": {"alpha": seen((.4, 3.2)), "turn": [[0, 0], [1.2, 0], [1.42, -14], [1.8, 98, "out"], [2.4, 98], [2.7, 0]], "y": [[0, 0], [1.2, 0], [1.42, -8], [1.7, 10], [2.4, 10], [2.6, 0]]}, "left": {"alpha": seen((3.2, 5.9))},
        "head": {"turn": [[0, 0], [1.2, 0], [1.5, 7], [2.4, 7], [2.7, 0], [3.6, 0], [3.7, 7], [3.8, -7], [3.9, 6], [4, -5], [4.15, 0]], "y": [[0, 0], [2.1, 0], [2.3, 14], [3.4, 14], [3.6, 0]]},
        "towel": {"turn": [[0, 0], [.9, 7], [1.2, -4], [1.4, 0], [2.2, 0], [2.35, -16, "out"], [3.6, 20], [4.2, 20], [4.6, 0]], "y": [[0, 0], [2.15, 0], [2.3, -30, "out"], [2.5, 0, "in"]]},
        "eyes": {"picture": [[0, "eyes.open"], [2.1, "eyes"], [3.5, "eyes.open"], [4.5, "eyes"]]}, "mouth": {"picture": [[0, "mouth"], [2, "mouth.ah"], [4.3, "mouth"]]},
        "puff-1": cloud(-38, -60, 2.1), "puff-2": cloud(2, -106, 2.14), "puff-3": cloud(36, -56, 2.2)}))
    f.write({"idle": resting, "bath": sauna, "steam": steam})

# ---------------------------------------------------------------------------------------------------- under the table
ENAMEL, OCTO = tones("#E0604A", "#BE4238", "#F58A70", "#8A2A2C"), tones("#B07AC4", "#8A559F", "#DDB4EA", "#5E3474")
CRUST = tones("#E8AC62", "#CC8840", "#FFDA9C", "#A0622C")
KX, KY = 636, 1724

def loaf(x=796):
    return prop(box(x - 15, 1594, 30, 110, 15), CRUST, sum((line([(x - 9, y + 6), (x + 9, y)], "#FFE3AE", 6) for y in (1614, 1636, 1658, 1680)), []), light=(-5, 0), width=4)

ARM = (46, 42, 36, 32)                                               # the lengths of its pieces
def arm():
    """An arm in four pieces, upright above the pot's right half."""
    x, ys = KX + 40, [KY - 50]
    for long in ARM: ys.append(ys[-1] - long)
    way = " ".join(f"{x},{y}" + "!" * (0 < i < len(ys) - 1) for i, y in enumerate(ys))
    suckers = fill(sum((oval(x + 6 - i * .5, ys[0] - 10 - i * 16, 4.2 - i * .25) for i in range(9)), []), OCTO.light)
    return [[i._replace(line=OCTO.dark) if i.line == INK else i for i in piece] for piece in limb(way, 17, 6, OCTO, suckers, light=(-5, 0), width=4)]

def pot_eyes(kind):
    y = KY - 64
    if kind == "shut": return sum((line([(x - 8, y), (x, y + 4), (x + 8, y)], "#FFE9C4", 5) for x in (KX - 20, KX + 20)), [])
    return sum((fill(oval(x, y, 13, 14), "#FFF6E3") + fill(oval(x + 1, y + 1, 7, 9), "#3B1A12") + fill(oval(x - 2, y - 3, 3), "#FFFFFF") for x in (KX - 20, KX + 20)), [])

def pot():
    f = Moment("Italy", "Pot", (KX, KY), 112, [45, 110], {"peep": 3, "bread": 1}, slot="Table")
    f.bone("pot", f"{KX},{KY}"), f.bone("inside", f"{KX},{KY - 40}", "pot"), f.bone("eyes", f"{KX},{KY - 64}", "inside")
    f.bone("lid", f"{KX - 70},{KY - 66}", "pot"), f.bone("loaf", "796,1704"), f.bone("basket", "800,1726")
    f.slot("back", "pot", fill(oval(KX, KY - 64, 64, 12), "#5A1E26"), alpha=0)
    f.slot("head", "inside", prop([(KX - 46, KY - 22), (KX - 52, KY - 54), (KX - 26, KY - 88), (KX + 26, KY - 88), (KX + 52, KY - 54), (KX + 46, KY - 22)], OCTO, light=(-7, -6), width=4), alpha=0)
    f.slot("eyes", "eyes", pot_eyes(""), alpha=0), f.variant("eyes.shut", pot_eyes("shut"))
    f.slot("loaf", "loaf", loaf())
    before, y, pieces = "pot", KY - 50, arm()
    for i, long in enumerate(ARM):
        f.bone(f"arm-{i + 1}", f"{KX + 40},{y}", before)
        before, y = f"arm-{i + 1}", y - long
    for i in range(4): f.slot(f"arm-{i + 1}", f"arm-{i + 1}", pieces[i], alpha=0)
    f.slot("front", "pot", line("552,1672 570,1672 / 704,1672 722,1672", "#7E2A2E", 12) + prop("566,1656! 636,1662 706,1656! 700,1718!14 636,1726 572,1718!14", ENAMEL, shine("586,1674 587,1698", 8, .45, dot=False), light=(-9, -4), width=5))
    f.slot("lid", "lid", fill(box(618, 1625, 38, 20, 9), "#5A2A22") + prop(box(556, 1642, 160, 19, 8), ENAMEL, light=(-2, -6), width=4))
    f.slot("basket", "basket", prop("738,1664!5 860,1664!5 850,1726!8 748,1726!8", tones("#CC9450", "#AD7438", "#EDBE77", "#84522A"), line("740,1684 858,1684 / 744,1704 854,1704", "#A06C34", 5), light=(-6, -3), width=4))

    resting = idle(5, {"lid": {"turn": [[0, 0], [3.2, 0], [3.28, -2.5, "out"], [3.36, 0, "in"], [3.44, -2, "out"], [3.52, 0, "in"], [3.95, 0], [4.03, -2.5, "out"], [4.11, 0, "in"], [5, 0]]}})
    there = lambda *span: {"alpha": seen(span)}
    peep = once(4, {"back": there(.2, 3.3), "head": there(.2, 3.16), "lid": {"y": [[0, 0], [.2, 0], [.3, 2], [.55, -40, "out"], [.7, -34], [2.9, -34], [3, -38], [3.16, 0, "in"], [3.26, -9, "out"], [3.38, 0, "in"]], "turn": [[0, 0], [.5, -5], [.8, 3], [1.1, 3], [1.4, -4], [2, -4], [2.3, 4], [2.9, 4], [3.16, 0]]},
        "inside": {"y": [[0, 12], [.2, 12], [.55, -24, "out"], [.7, -18], [2.9, -18], [3, -22], [3.16, 12, "in"]]},
        "eyes": {"alpha": seen((.2, 3.16)), "x": [[0, 0], [.9, 0], [1.05, -10, "out"], [1.7, -10], [1.85, 12, "out"], [2.5, 12], [2.62, 0]], "picture": [[0, "eyes.shut"], [.6, "eyes"], [.98, "eyes.shut"], [1.08, "eyes"], [1.76, "eyes.shut"], [1.86, "eyes"], [2.95, "eyes.shut"]]},
        "pot": {"stretch": [[0, 1], [.2, .96], [.5, 1.03], [.7, 1], [3.1, 1], [3.2, .95], [3.4, 1]]}}, (3.14, "lid"))

    # The arm feels its way, takes a loaf, and the pot chews. There is always another loaf.
    bites = (3.3, 3.75, 4.2)
    chew = lambda rest, size: [key for t in bites for key in ([t, rest], [round(t + .12, 2), size, "out"], [round(t + .26, 2), rest, "in"])]
    grow = [[0, .1], [.5, .1], [1, 1, "out"], [1.75, 1], [2, 1.12], [2.3, 1.12], [2.8, .6], [3.15, .1, "in"]]
    bread = once(7, {"back": there(.3, 4.7),
        "lid": {"turn": [[0, 0], [.3, 0], [.5, -19, "out"], [.62, -16], [3.2, -16]] + [[round(t + d, 2), v, e] for t in bites for d, v, e in ((.1, -3, "in"), (.3, -13, "out"))] + [[4.7, 0, "in"], [5.3, 0], [5.38, -16, "out"], [5.54, 0, "in"], [5.62, -4, "out"], [5.7, 0, "in"]]},
        "pot": {"stretch": [[0, 1], [.3, .97], [.5, 1], [3.2, 1]] + [[round(t + d, 2), v] for t in bites for d, v in ((.1, .93), (.3, 1.04))] + [[4.7, 1], [5.2, .95], [5.38, 1.07, "out"], [5.6, .98], [5.8, 1]], "sx": [[0, 1], [4.8, 1], [5.1, 1.04], [5.5, 1]]},
        "arm-1": {"alpha": seen((.5, 2.95)), "sx": grow, "sy": grow, "turn": [[0, 30], [.5, 30], [1, 26, "out"], [1.4, 40], [1.75, 36], [2, 30, "in"], [2.3, 30], [3.1, 30]]},
        "arm-2": {"alpha": seen((.5, 2.95)), "turn": [[0, 20], [.5, 20], [1, 10], [1.4, 28], [1.75, 12], [2, 30, "in"], [3.1, 30]], "late": .03},
        "arm-3": {"alpha": seen((.5, 2.95)), "turn": [[0, 30], [.5, 30], [1, 48], [1.4, 10], [1.75, 30], [2, 45, "in"], [3.1, 45]], "late": .06},
        "arm-4": {"alpha": seen((.5, 2.95)), "turn": [[0, 40], [.5, 40], [1, 66], [1.2, 20], [1.4, 60], [1.75, 0], [2.05, 58, "out"], [3, 58]], "late": .09},
        "loaf": {"x": [[0, 0], [2.3, 0], [2.8, -50], [3.15, -140], [4.6, -140], [4.75, 0, "hold"]], "y": [[0, 0], [2.1, 0], [2.2, 5], [2.4, -14, "out"], [2.8, -16], [3.15, 0, "in"]], "turn": [[0, 0], [1.95, 0], [2.05, 4, "out"], [2.2, 0], [2.6, -14], [3.15, 10], [4.6, 10], [4.75, 0, "hold"]],
                 "sy": [[0, 1], [3.3, 1], [3.42, .74, "in"], [3.75, .74], [3.87, .52, "in"], [4.2, .52], [4.32, .2, "in"], [6, .2], [6.25, 1.1, "out"], [6.4, .95], [6.55, 1]], "alpha": [[0, 1], [4.5, 1], [4.52, 0, "line"], [5.98, 0], [6, 1, "line"]]},
        "basket": {"stretch": [[0, 1], [2.1, 1], [2.25, 1.05], [2.4, 1], [6, 1], [6.08, .95], [6.25, 1.04], [6.4, 1]]}}, (.45, "lid"), (5.36, "lid"))
    f.write({"idle": resting, "peep": peep, "bread": bread})

MOMENTS = (pigeon, oven, pot)
