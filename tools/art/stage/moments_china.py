"""China: the cloud that isn't one, what swims in the wok, and who lives in the steamer."""
from moments import *
from china import BAMBOO, DOUGH, bao, wok

# ---------------------------------------------------------------------------------------------------- in the window
HX, HY = 198, 668                                                    # the middle of the cloud's head
MIST, JADEY = tones("#FFF1E2", "#F3C9B8", "#FFFFFF", "#D88F86"), tones("#8ED8B8", "#55AE93", "#D2F4E2", "#2F7A6C")

def swirl(x, y, r, colour=MIST.dark, width=5, turn=0):
    """The curl that clouds have in old pictures."""
    return line(move(shape([(x + r, y + r * .1), (x + r * .2, y - r * .82), (x - r * .78, y - r * .05), (x - r * .1, y + r * .62), (x + r * .45, y + r * .08), (x, y - r * .22)], False), turn=turn, about=f"{x},{y}"), colour, width)

def vapour(outline, *curls):
    """A part of the cloud: without a line, so that all parts are one."""
    return part(outline, MIST, *curls, light=(-3, -11), width=0)

def cloud_head():
    q = around(HX, HY)
    return vapour(q((-78, 34, 14), (-70, 2), (-48, -6), (-34, -40), (8, -50), (42, -24), (66, 0), (64, 36, 10)), swirl(HX + 2, HY - 6, 27))

def dragon_head():
    """The same cloud with a face: a muzzle to the left, antlers, a mane of curls."""
    q = around(HX, HY)
    def horn(x, s):
        way = f"{HX + x},{HY - 34} {HX + x + 8 * s},{HY - 62} {HX + x + 30 * s},{HY - 84} / {HX + x + 7 * s},{HY - 60} {HX + x - 8},{HY - 80}"
        return line(way, "#A8642A", 15) + line(way, "#FFD36B", 7)
    mane = sum((prop(oval(HX + x, HY + y, r), MIST, swirl(HX + x, HY + y, r * .5, width=4), light=(-4, -5), width=4) for x, y, r in ((30, -38, 20), (56, -18, 23), (62, 14, 22), (42, 38, 20), (10, 48, 15))), [])
    face = prop(q((-82, 14), (-80, -6), (-56, -14), (-40, -38), (-6, -50), (32, -36), (46, -2), (34, 30), (-2, 44), (-48, 40), (-76, 32)), JADEY, fill(q((-92, 22), (-50, 20), (-10, 28), (20, 54), (-92, 54)), "#FFF1E2"), light=(-8, -9), width=5)
    return horn(14, .9) + mane + horn(-10, .8) + face + fill(oval(HX - 68, HY + 1, 5, 4), JADEY.dark) + fill(oval(HX + 14, HY + 10, 12, 8), "#F58BA0", .8)

def mouth(kind):
    if kind == "yawn": return prop([(HX - 80, HY + 20), (HX - 46, HY + 14), (HX - 14, HY + 24), (HX - 22, HY + 50), (HX - 52, HY + 60), (HX - 76, HY + 46)], tones("#8E2A3E"), fill(oval(HX - 46, HY + 52, 24, 12), "#F58BA0"), light=None, width=5)
    return line([(HX - 78, HY + 20), (HX - 46, HY + 16), (HX - 12, HY + 26), (HX - 2, HY + 18)], JADEY.dark, 5)

def dragon_eye(kind):
    x, y = HX - 16, HY - 16
    if kind == "shut": return line([(x - 12, y - 1), (x, y + 7), (x + 12, y - 1)], JADEY.dark, 6)
    return fill(oval(x, y, 14, 15), "#FFFFFF") + line(oval(x, y, 14, 15), JADEY.dark, 4) + fill(oval(x - 3, y + 1, 7, 9), "#3B1A12") + fill(oval(x - 5, y - 3, 3), "#FFFFFF")

def peeping_eye(kind):
    """In the curl of what is still a cloud."""
    x, y = HX + 2, HY - 6
    lid = prop(oval(x, y, 21, 20), MIST, light=None, width=4)
    if kind == "half": return lid + line([(x - 13, y), (x, y + 8), (x + 13, y)], MIST.dark, 5)
    return lid + fill(oval(x, y + 1, 15, 15), "#FFFFFF") + fill(oval(x, y + 2, 8, 10), "#3B1A12") + fill(oval(x - 3, y - 2, 3), "#FFFFFF")

PUFFS = ((262, 656, 44, 36), (308, 650, 36, 30), (346, 664, 28, 23))
def puffy(n, green):
    x, y, w, h = PUFFS[n]
    q = around(x, y)
    if not green: return vapour(q((-w, 702 - y, 10), (-w * 1.02, 0), (-w * .4, -h), (w * .45, -h * .9), (w * 1.05, 0), (w * 1.3, 702 - y, 10)), swirl(x + 2, y - h * .1, h * .52))
    belly = fill(q((-w * 1.2, h * .3), (0, h * .5), (w * 1.2, h * .3), (w * 1.2, h * 1.4), (-w * 1.2, h * 1.4)), "#FFF1E2")
    scales = sum((line(q((d - 8, -h * .3), (d, -h * .08), (d + 8, -h * .3)), JADEY.dark, 4, .7) for d in (-w * .4, w * .25)), [])
    crest = sum((prop(q((d - 11, -h * .84, 2), (d + 6, -h * 1.5, 4), (d + 13, -h * .78, 2)), tones("#FFD36B", "#F29E1F", "#FFF0B8", "#A8642A"), light=None, width=4) for d in (-w * .3, w * .35)), [])
    return crest + prop(q((-w, h * .5), (-w * .9, -h * .35), (-w * .3, -h), (w * .45, -h * .88), (w, -h * .1), (w * .8, h * .7), (0, h), (-w * .6, h * .95)), JADEY, belly, scales, light=(-6, -8), width=5)

def tail(green):
    q = around(366, 676)
    if green: return prop(q((-12, 4), (-2, -16), (14, -34), (22, -62, 4), (30, -38), (48, -44, 4), (38, -16), (52, -4, 4), (22, 10), (2, 18)), tones("#FFD36B", "#F29E1F", "#FFF0B8", "#A8642A"), light=(-4, -4), width=5)
    return vapour(q((-30, 26, 8), (-16, -2), (14, 4), (52, 24, 3)))

def whisker(*way):
    way = [(HX + x, HY + y) for x, y in way]
    return line(way, "#A8642A", 9) + line(way, "#FFD36B", 4)

def spark(): return fill(poly(ring(HX - 110, HY + 34, 20, 5, 9), 3), "#FFC93C") + fill(poly(ring(HX - 110, HY + 34, 10, 5, 5), 2), "#FFF6D8")

def dragon():
    f = Moment("China", "Cloud", (HX, HY), 1, [40, 90], {"peep": 8, "dragon": 1})
    f.bone("all", f"{HX + 60},{HY}"), f.bone("tail", "362,680", "all")
    for i in (2, 1, 0): f.bone(f"puff-{i + 1}", "%s,%s" % PUFFS[i][:2], "all")
    f.bone("head", f"{HX + 20},{HY + 20}", "all"), f.bone("whisker-1", f"{HX - 74},{HY + 8}", "head"), f.bone("whisker-2", f"{HX - 74},{HY + 8}", "head")
    for i in range(3): f.bone(f"spark-{i + 1}", f"{HX - 110},{HY + 34}", "all")
    f.slot("tail", "tail", tail(False)), f.variant("tail.dragon", tail(True))
    for i in (2, 1, 0): f.slot(f"puff-{i + 1}", f"puff-{i + 1}", puffy(i, False)), f.variant(f"puff-{i + 1}.dragon", puffy(i, True))
    f.slot("whisker-1", "whisker-1", whisker((-72, 0), (-96, -16), (-98, -44), (-80, -62)), alpha=0)
    f.slot("head", "head", cloud_head()), f.variant("head.dragon", dragon_head())
    f.slot("peep", "head", peeping_eye(""), alpha=0), f.variant("peep.half", peeping_eye("half"))
    f.slot("mouth", "head", mouth(""), alpha=0), f.variant("mouth.yawn", mouth("yawn"))
    f.slot("eye", "head", dragon_eye(""), alpha=0), f.variant("eye.shut", dragon_eye("shut"))
    f.slot("whisker-2", "whisker-2", whisker((-70, 12), (-96, 22), (-98, 48), (-78, 66), (-62, 60)), alpha=0)
    for i in range(3): f.slot(f"spark-{i + 1}", f"spark-{i + 1}", spark(), alpha=0)

    body = ("head", "puff-1", "puff-2", "puff-3", "tail")
    breath = lambda end, n, size: {name: {"late": round(i * .35, 2), "y": [[0, 0]] + [[round(end * k / n / 2, 3), size * (k % 2)] for k in range(1, 2 * n)] + [[end, 0]], "stretch": [[0, 1]] + [[round(end * k / n / 2, 3), 1 + .025 * (k % 2)] for k in range(1, 2 * n)] + [[end, 1]]} for i, name in enumerate(body)}
    resting = idle(6, {**breath(6, 2, -5), "all": {"x": [[0, 0], [3, 9], [6, 0]]}})
    peep = once(4.6, {"peep": {"alpha": seen((.4, 4)), "picture": [[0, "peep.half"], [.7, "peep"], [2, "peep.half"], [2.12, "peep"], [3.5, "peep.half"]]},
        "head": {"turn": [[0, 0], [.7, 0], [.95, -9, "out"], [2, -9], [2.2, 8, "out"], [3.3, 8], [3.6, 0]], "stretch": [[0, 1], [.4, .96], [.75, 1.05, "out"], [1, 1], [3.5, 1], [3.7, .96], [4, 1]]},
        "puff-1": {"late": .1, "stretch": [[0, 1], [.4, .96], [.8, 1.03], [1.1, 1]]}, "tail": {"turn": [[0, 0], [1, 0], [1.15, 14, "out"], [1.35, -8], [1.55, 5], [1.75, 0]]}})
    # It shakes the mist off, yawns, swims a round, sneezes stars, and is a cloud again.
    on, off, end = .9, 8.4, 9.4
    pop = lambda d=0: [[0, 1], [on - .3 + d, 1], [on - .04 + d, .8], [on + .14 + d, 1.18, "out"], [on + .32 + d, .95], [on + .5 + d, 1], [off - .3 + d, 1], [off - .04 + d, .8], [off + .14 + d, 1.12, "out"], [off + .32 + d, .97], [off + .5 + d, 1]]
    wave = [[0, 0], [2.9, 0], [3.3, -18], [3.8, 16], [4.3, -18], [4.8, 16], [5.3, -10], [5.7, 0]]
    keys = {name: {"picture": [[0, name], [round(on + i * .08, 2), f"{name}.dragon"], [round(off + i * .08, 2), name]], "stretch": pop(i * .08), "y": [[round(t + i * .13 * (0 < v or v < 0 or t > 3), 3), v] if t > 2.9 else [t, v] for t, v in wave]} for i, name in enumerate(body)}
    shown = {"alpha": seen((round(on - .02, 2), round(off - .02, 2)))}
    keys["head"].update(turn=[[0, 0], [1.6, 0], [2, 12], [2.6, 14], [2.9, 0], [3.4, -10], [3.9, 8], [4.4, -10], [4.9, 8], [5.5, 0], [6, 16], [6.4, 17], [6.65, -12, "out"], [6.95, -4], [7.3, 0]])
    keys["tail"].update(turn=[[0, 0], [1, 0], [1.3, -14], [1.6, 12], [2, -8], [2.9, 0], [3.4, 20], [3.9, -20], [4.4, 20], [4.9, -20], [5.5, 0], [6.62, 0], [6.75, 30, "out"], [7, -10], [7.3, 0]])
    keys |= {"eye": {**shown, "picture": [[0, "eye"], [1.7, "eye.shut"], [2.8, "eye"], [4, "eye.shut"], [4.12, "eye"], [5.9, "eye.shut"], [6.9, "eye"], [7.8, "eye.shut"]]}, "mouth": {**shown, "picture": [[0, "mouth"], [1.75, "mouth.yawn"], [2.65, "mouth"], [6.3, "mouth.yawn"], [6.75, "mouth"]]},
             "whisker-1": {**shown, "turn": [[0, 0], [1.4, 10], [2.2, -14], [3, 8], [3.8, -12], [4.6, 10], [5.6, -6], [6.62, 30, "out"], [7, -8], [7.5, 0]]}, "whisker-2": {**shown, "late": .08, "turn": [[0, 0], [1.4, -10], [2.2, 14], [3, -8], [3.8, 12], [4.6, -10], [5.6, 6], [6.62, -26, "out"], [7, 8], [7.5, 0]]},
             "all": {"x": [[0, 0], [2.9, 0], [3.8, 22], [4.8, -4], [5.7, 10], [6.5, 16], [6.65, 26, "out"], [7.2, 6], [8.2, 0]], "y": [[0, 0], [1.2, 8], [2.9, 8], [3.8, -10], [4.8, 10], [5.7, 0], [8.2, 0]], "turn": [[0, 0], [2.9, 0], [3.5, 6], [4.4, -6], [5.4, 0]]}}
    for i, (x, y) in enumerate(((-34, 30), (-14, 74), (-52, -18))):
        t = 6.62 + i * .04
        keys[f"spark-{i + 1}"] = {"alpha": [[0, 0], [t, 0], [t + .04, 1], [t + .7, 1], [t + 1.1, 0]], "x": [[0, 30], [t, 30], [t + .5, x, "out"], [t + 1.1, x - 6]], "y": [[0, 0], [t, 0], [t + .5, y, "out"], [t + 1.1, y + 40, "in"]], "turn": [[0, 0], [t, 0], [t + 1.1, 160]], "sx": [[0, .3], [t, .3], [t + .3, 1.1, "out"]], "sy": [[0, .3], [t, .3], [t + .3, 1.1, "out"]]}
    f.write({"idle": resting, "peep": peep, "dragon": once(end, keys)})

# ---------------------------------------------------------------------------------------------------- in the wok
WX, WY = 1144, 1016                                                  # the middle of the soup
KOI, SOUP = tones("#FFF6EA", "#F3CFC0", "#FFFFFF", "#C8705A"), "#F3C27A"
EMBER = tones("#F47A3C", "#D4532E", "#FFB07A", "#A03A24")

def before_soup():
    """The wok's own front, which hides what swims."""
    near = shape([(WX - 112, WY + 2, 0), (WX - 74, WY + 12), (WX, WY + 15), (WX + 74, WY + 12), (WX + 112, WY + 2, 0), (WX + 150, WY - 2, 0), (WX + 150, WY + 80, 0), (WX - 150, WY + 80, 0), (WX - 150, WY - 2, 0)])
    return inside(near, wok()[1:])

def fin(): return prop([(WX - 20, WY + 6, 3), (WX - 8, WY - 18), (WX + 14, WY - 30, 5), (WX + 10, WY - 8), (WX + 20, WY + 6, 3)], EMBER, line([(WX + 2, WY - 18), (WX - 4, WY + 2)], EMBER.dark, 4), light=(-4, -3), width=4)

def ripple(): return line(oval(WX, WY + 6, 32, 5), "#FFF0CC", 4, .9)

def fish_tail():
    return prop([(WX - 46, WY - 6, 6), (WX - 74, WY - 30), (WX - 98, WY - 32, 6), (WX - 84, WY), (WX - 96, WY + 28, 6), (WX - 72, WY + 22), (WX - 46, WY + 6, 6)], EMBER, line([(WX - 56, WY - 4), (WX - 86, WY - 20)], EMBER.dark, 4), line([(WX - 56, WY + 4), (WX - 84, WY + 16)], EMBER.dark, 4), light=(-3, -5), width=4)

def fish():
    q = around(WX, WY)
    top = prop(q((-22, -26), (-10, -50), (18, -48, 6), (26, -24)), EMBER, light=(-3, -4), width=4)
    body = prop(q((-56, 0), (-28, -28), (18, -33), (52, -16), (64, 4), (50, 22), (14, 32), (-28, 26)), KOI, fill(oval(WX + 6, WY - 24, 24, 18), EMBER), fill(oval(WX - 32, WY + 2, 16, 22), EMBER), fill(oval(WX + 50, WY - 12, 12, 12), EMBER),
                *[line([(WX + d - 5, WY - 3), (WX + d, WY + 5), (WX + d - 5, WY + 13)], KOI.dark, 3, .6) for d in (-8, 6, 20)], light=(-6, -8), width=4)
    return top + body + prop(q((4, 14), (-4, 36), (-20, 46, 5), (-18, 20)), EMBER, light=(-3, -3), width=4) + eye(WX + 38, WY - 3, 7, 9) + fill(oval(WX + 36, WY + 13, 8, 5), "#F58BA0", .8) + line([(WX + 60, WY + 10), (WX + 52, WY + 13)], KOI.dark, 5)

def standing():
    """The fish upright, like a seal: it looks at its nose."""
    q, arms = around(WX, WY), []
    for s in (-1, 1):
        rays = [line(q((s * 38, 2), (s * x, y)), EMBER.dark, 4) for x, y in ((62, -8), (66, 4), (60, 15))]
        arms += prop(q((s * 30, -8), (s * 52, -20), (s * 76, -16, 5), (s * 72, 2), (s * 74, 20, 5), (s * 50, 18), (s * 32, 10)), EMBER, *rays, light=(-3, -4), width=4)
    scales = sum((line(q((x - 7, y), (x, y + 6), (x + 7, y)), KOI.dark, 3, .55) for x, y in ((-14, 22), (0, 22), (14, 22), (-7, 34), (7, 34), (21, 34), (-21, 34))), [])
    body = prop(q((-46, 62, 8), (-46, 4), (-38, -38), (-16, -58), (16, -58), (38, -38), (46, 4), (46, 62, 8)), KOI, fill(q((2, -70), (60, -70), (60, -12), (34, -8), (18, -34), (4, -48)), EMBER), fill(oval(WX - 42, WY + 36, 22, 20), EMBER), scales, light=(-7, -6), width=4)
    face = sum((fill(oval(WX + s * 23, WY - 22, 12, 13), "#FFFFFF") + line(oval(WX + s * 23, WY - 22, 12, 13), KOI.dark, 3) + fill(oval(WX + s * 20, WY - 26, 7, 8), "#3B1A12") + fill(oval(WX + s * 20 - 2, WY - 29, 2.6), "#FFFFFF") + fill(oval(WX + s * 33, WY - 3, 8, 5), "#F58BA0", .9) for s in (-1, 1)), [])
    beard = sum((line(q((s * 10, 6), (s * 20, 12), (s * 30, 8)), EMBER.dark, 4) for s in (-1, 1)), [])
    return arms + body + face + beard + prop(oval(WX, WY + 1, 12, 9), tones("#FFB07A", "#F47A3C", "#FFD9BC", "#A03A24"), fill(oval(WX, WY + 1, 5, 3.5), "#7A2436"), light=None, width=4)

def drop(r): return fill([(WX, WY - r * 1.5, 1), (WX + r * .8, WY), (WX, WY + r), (WX - r * .8, WY)], "#F7CE8C") + fill(oval(WX - r * .25, WY, r * .25, r * .35), "#FFFFFF")

def dumpling():
    return [i._replace(line=DOUGH.dark, width=4) if i.line == INK else i for i in bao(WX, WY, .62)]

def wok_koi():
    f = Moment("China", "Wok", (WX, 1080), 9, [45, 110], {"leap": 3, "juggle": 1})
    f.bone("wok", f"{WX},1080")
    f.bone("fin", f"{WX},{WY + 6}", "wok"), f.bone("fish", f"{WX},{WY}", "wok"), f.bone("tail", f"{WX - 46},{WY}", "fish"), f.bone("bun", f"{WX},{WY}", "wok")
    for i in range(5): f.bone(f"drop-{i + 1}", f"{WX},{WY}", "wok")
    f.slot("wok", "wok", wok()), f.slot("ripple", "fin", ripple()), f.slot("fin", "fin", fin())
    for i, r in enumerate((12, 9, 11, 8, 10)): f.slot(f"drop-{i + 1}", f"drop-{i + 1}", drop(r), alpha=0)
    f.slot("tail", "tail", fish_tail(), alpha=0), f.slot("fish", "fish", fish(), alpha=0), f.variant("fish.up", standing(), joint=f"{WX},{WY}"), f.slot("bun", "bun", dumpling(), alpha=0)
    f.slot("front", "wok", before_soup())

    rocks = lambda end: {"wok": {"turn": [[0, -.7]] + [[round(end * k / 8, 3), .7 * (-1) ** (k + 1)] for k in range(1, 8)] + [[end, -.7]]}}
    # A fin goes round in the soup.
    resting = idle(4.4, {**rocks(4.4), "fin": {"x": [[0, -74], [2.2, 74], [4.4, -74]], "y": [[0, 0], [1.1, 5], [2.2, 0], [3.3, -6], [4.4, 0]], "sx": [[0, .25], [.4, 1], [1.8, 1], [2.2, .25], [2.6, -.8], [4, -.8], [4.4, .25]], "sy": [[0, .9], [1.1, 1], [2.2, .9], [3.3, .75], [4.4, .9]]}})
    dive = lambda a, b, end: {"fin": {"x": [[0, -74], [a, -30], [b, -30], [end, -74]], "y": [[0, 0], [a - .2, 3], [a, 52, "in"], [b, 52], [b + .3, 0, "out"], [end, 0]], "sx": [[0, .25], [.2, 1], [end - .3, 1], [end, .25]]}, "ripple": {"alpha": [[0, 1], [a - .1, 1], [a, 0], [b, 0], [b + .3, 1]]}}
    def splash(t, x, k=1):
        return {f"drop-{i + 1}": ([[0, 0], [t, 0], [t + .03, 1], [t + .42, 1], [t + .5, 0]], [[0, x], [t, x], [t + .5, x + dx * k, "line"]], [[0, 0], [t, 0], [t + .24, -dy * k, "out"], [t + .5, 10, "in"]]) for i, (dx, dy) in enumerate(((-54, 46), (-26, 76), (4, 58), (30, 82), (58, 50)))}
    def drops(*splashes):
        """Several splashes one after the other, each from where the last one ended."""
        keys = {}
        for name in splashes[0]:
            rows = [s[name] for s in splashes]
            alpha, x, y = ([list(k) for k in rows[0][j]] for j in range(3))
            for a, b, c in rows[1:]:
                alpha += [list(k) for k in a[1:]]; x += [[b[1][0] - .01, x[-1][1]]] + [[*b[1]]] + [list(b[2])]; y += [list(k) for k in c[1:]]
            keys[name] = {"alpha": alpha, "x": x, "y": y}
        return keys
    leap = once(3.6, {**rocks(3.6), **dive(.6, 2.5, 3.6), **drops(splash(1, -50), splash(1.92, 56)),
        "fish": {"alpha": seen((1, 1.98)), "x": [[0, -56], [1, -56], [2, 58, "line"]], "y": [[0, -6], [1, -6], [1.46, -104, "out"], [1.54, -104], [1.98, -6, "in"]], "turn": [[0, -76], [1, -76], [1.25, -52], [1.5, 0, "line"], [1.75, 52, "line"], [1.98, 78]],
                 "sx": [[0, .3], [1, .3], [1.08, 1], [1.9, 1], [1.98, .3]], "stretch": [[0, 1], [1.1, .94], [1.5, 1.04], [1.9, .94]]},
        "tail": {"alpha": seen((1, 1.9)), "turn": [[0, 0], [1, 16], [1.15, -18], [1.3, 18], [1.45, -16], [1.6, 14], [1.75, -14], [1.95, 10]], "sx": [[0, 1], [1.1, .8], [1.25, 1.05], [1.4, .8], [1.55, 1.05], [1.7, .85], [1.9, 1]]}})
    # It stands up in the soup with a dumpling on its nose, throws it, and swallows.
    up, above = -12, -86                                               # the fish, and the bun on its head
    sways = [[round(1.9 + .3 * i, 2), v] for i, v in enumerate((6, -7, 7, -6, 4))]
    juggle = once(6.4, {**rocks(6.4), **dive(.6, 5.4, 6.4), **drops(splash(1, 0, .8), splash(4.92, 0, .9)),
        "fish": {"picture": [[0, "fish.up"]], "alpha": seen((1, 5)), "y": [[0, 4], [1, 4], [1.35, up - 12, "out"], [1.55, up + 3], [1.7, up], [3.4, up], [3.55, up + 8], [3.7, up - 10, "out"], [3.9, up], [4.7, up], [4.78, up - 8], [5, 4, "in"]],
                 "sy": [[0, .1], [1, .1], [1.3, 1.08, "out"], [1.5, .96], [1.7, 1], [3.4, 1], [3.55, .92], [3.7, 1.08], [3.9, 1], [4.22, 1.04], [4.34, .86, "in"], [4.55, 1.06], [4.7, 1], [5, .1, "in"]], "sx": [[0, 1], [4.22, 1], [4.34, 1.14], [4.55, .97], [4.7, 1]], "turn": [[0, 0], [1.6, 0]] + sways + [[3.4, 0]]},
        "tail": {"alpha": [[0, 0]]},
        "bun": {"alpha": seen((1, 4.28)), "y": [[0, -20], [1, -20], [1.35, above - 22, "out"], [1.55, above + 3], [1.7, above], [3.4, above], [3.55, above + 10], [3.92, -146, "out"], [4.28, up - 40, "in"]], "x": [[0, 0], [1.6, 0]] + [[t, round(v * 1.3, 1)] for t, v in sways] + [[3.4, 0]], "turn": [[0, 0], [1.6, 0]] + [[t, v * 2] for t, v in sways] + [[3.4, 0], [3.55, 0], [4.28, 358, "line"]], "sx": [[0, .8], [4.1, .8], [4.28, .45]], "sy": [[0, .8], [4.1, .8], [4.28, .45]]}})
    f.write({"idle": resting, "leap": leap, "juggle": juggle})

# ---------------------------------------------------------------------------------------------------- under the table
BX, BY = 474, 1730

def lodger():
    q = around(BX, BY)
    folds = [brush(q((0, -108), (dx, -92), (dx * 1.35, -76)), DOUGH.dark, 6) for dx in (-20, 0, 20)]
    return prop(q((-52, -34, 6), (-58, -58), (-38, -86), (-12, -101), (0, -110, 5), (12, -101), (38, -86), (58, -58), (52, -34, 6)), DOUGH, *folds, light=(-6, -8), width=4)

def lodger_face(kind):
    y = BY - 60
    cheeks = fill(oval(BX - 34, y + 10, 9, 6), "#F7A08E", .9) + fill(oval(BX + 34, y + 10, 9, 6), "#F7A08E", .9)
    if kind == "shut": return cheeks + sum((line([(x - 9, y - 1), (x, y + 5), (x + 9, y - 1)], "#3B1A12", 5) for x in (BX - 18, BX + 18)), []) + line([(BX - 6, y + 10), (BX, y + 14), (BX + 6, y + 10)], "#8E4A34", 4)
    a = cheeks + eye(BX - 18, y, 8, 10) + eye(BX + 18, y, 8, 10)
    return a + (fill(oval(BX, y + 14, 6, 7), "#8E3A34") if kind == "oh" else line([(BX - 6, y + 10), (BX, y + 14), (BX + 6, y + 10)], "#8E4A34", 4))

def lid():
    return prop([(BX - 74, BY - 72, 6), (BX - 54, BY - 90), (BX, BY - 99), (BX + 54, BY - 90), (BX + 74, BY - 72, 6)], BAMBOO, line([(BX - 60, BY - 80), (BX, BY - 88), (BX + 60, BY - 80)], BAMBOO.dark, 4, .6), light=(-3, -6), width=4) + prop(oval(BX, BY - 101, 12, 8), BAMBOO, light=None, width=4)

def basket():
    return prop([(BX - 70, BY, 6), (BX - 67, BY - 40, 4), (BX + 67, BY - 40, 4), (BX + 70, BY, 6)], BAMBOO, line([(BX - 74, BY - 16), (BX + 74, BY - 16)], BAMBOO.dark, 5), light=(-8, 0), width=4) + prop(box(BX - 71, BY - 45, 142, 14, 6), BAMBOO, light=None, width=4)

def powder_puff():
    x, y = BX + 58, BY - 40
    a = line([(x, y + 6), (x - 2, y - 14)], DOUGH.dark, 17) + line([(x, y + 6), (x - 2, y - 14)], DOUGH.base, 9)
    return a + prop(oval(x - 2, y - 24, 17, 14), tones("#F59BB6", "#DC6F92", "#FFD0DE", "#AE4A6C"), light=(-4, -4), width=4)

def steamer():
    f = Moment("China", "Steamer", (BX, BY), 112, [45, 110], {"peep": 3, "powder": 1}, slot="Table")
    f.bone("all", f"{BX},{BY}"), f.bone("bun", f"{BX},{BY - 10}", "all"), f.bone("face", f"{BX},{BY - 54}", "bun"), f.bone("lid", f"{BX},{BY - 74}", "all"), f.bone("puff", f"{BX + 58},{BY - 34}", "bun")
    for i in range(2): f.bone(f"dust-{i + 1}", f"{BX},{BY - 60}", "all")
    f.slot("dark", "all", fill(box(BX - 60, BY - 74, 120, 44, 8), "#3B1A12"))
    f.slot("bun", "bun", lodger()), f.slot("face", "face", lodger_face("")), f.variant("face.shut", lodger_face("shut")), f.variant("face.oh", lodger_face("oh"))
    f.slot("lid", "lid", lid()), f.slot("basket", "all", basket()), f.slot("puff", "puff", powder_puff(), alpha=0)
    for i in range(2): f.slot(f"dust-{i + 1}", f"dust-{i + 1}", puff(20, BX, BY - 60), alpha=0)
    # Two eyes in the dark below the lid.
    low, hat = 26, -36
    resting = idle(5.2, {"bun": {"y": [[0, low]]}, "lid": {"turn": [[0, -4], [2.6, -3], [5.2, -4]], "y": [[0, 2], [2.6, 0], [5.2, 2]]}, "face": {"y": [[0, -low]], "x": [[0, 0], [.8, 0], [.95, -9, "out"], [2.2, -9], [2.35, 9, "out"], [3.6, 9], [3.75, 0], [5.2, 0]], "picture": [[0, "face"], [.84, "face.shut"], [.96, "face"], [2.24, "face.shut"], [2.36, "face"], [4.5, "face.shut"], [4.62, "face"]]}})
    def rises(end, up, down, extra):
        keys = {"bun": {"y": [[0, low], [up, low], [up + .12, low + 5], [up + .38, -24, "out"], [up + .55, -10], [up + .7, -13], [down, -13], [down + .2, low + 4, "in"], [down + .4, low]], "stretch": [[0, 1], [up + .12, .94], [up + .36, 1.05, "out"], [up + .6, .98], [up + .8, 1], [down + .2, .94], [down + .45, 1]]},
                "lid": {"turn": [[0, -4], [up + .1, -4], [up + .4, 7, "out"], [up + .7, -3], [down, -3], [down + .3, -9], [down + .45, 3], [down + .6, -4]], "y": [[0, 2], [up + .1, 4], [up + .38, hat - 6, "out"], [up + .55, hat + 4], [up + .7, hat], [down, hat], [down + .25, 4, "in"], [down + .35, -9, "out"], [down + .48, 4, "in"], [down + .6, 2]]}}
        for part, rows in extra.items(): keys.setdefault(part, {}).update(rows)
        keys["face"]["y"] = [[0, -low], [up, -low], [up + .38, 0, "out"], [down, 0], [down + .2, -low, "in"]]
        return once(end, keys, (round(down + .25, 2), "lid"))
    peep = rises(4.4, .3, 3, {"face": {"x": [[0, 0], [1.1, 0], [1.25, -12, "out"], [1.8, -12], [1.95, 12, "out"], [2.45, 12], [2.57, 0, "out"]], "picture": [[0, "face"], [1.14, "face.shut"], [1.26, "face"], [1.84, "face.shut"], [1.96, "face"], [2.6, "face.oh"], [3.1, "face.shut"], [3.6, "face"]]}})
    dust = lambda t, x: {"alpha": [[0, 0], [t, 0], [t + .06, .95], [t + .4, .8], [t + .8, 0]], "x": [[0, x], [t, x], [t + .8, x * 1.5]], "y": [[0, 0], [t, 0], [t + .8, -26, "out"]], "sx": [[0, .4], [t, .4], [t + .8, 1.4, "out"]], "sy": [[0, .4], [t, .4], [t + .8, 1.4, "out"]]}
    powder = rises(6.2, .3, 4.9, {"puff": {"alpha": seen((.9, 5)), "y": [[0, 30], [.9, 30], [1.3, 0, "out"], [3.9, 0], [4.6, 30]], "x": [[0, 0], [1.4, 0], [1.65, -22, "in"], [1.85, -8], [2.1, -22, "in"], [2.3, -4], [2.7, -92], [2.95, -80], [3.15, -94, "in"], [3.35, -80], [3.9, 0]], "turn": [[0, 0], [1.4, 6], [1.65, -24, "in"], [1.85, 0], [2.1, -24, "in"], [2.3, 0], [2.7, 16], [2.95, -6], [3.15, 16], [3.35, 0], [3.9, 0]]},
        "face": {"turn": [[0, 0], [1.5, 0], [1.65, -4], [2.3, 0], [2.7, 4], [3.4, 0]], "picture": [[0, "face"], [1.5, "face.shut"], [3.6, "face"], [4.1, "face.shut"], [4.22, "face"], [4.5, "face.shut"], [5.4, "face"]]}, "dust-1": dust(1.66, 38), "dust-2": dust(2.72, -38)})
    f.write({"idle": resting, "peep": peep, "powder": powder})

MOMENTS = (dragon, wok_koi, steamer)
