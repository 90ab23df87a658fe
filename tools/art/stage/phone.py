"""Draws the telephone of each country on its folding arm, who connects the calls, and who makes them: python3 tools/art/stage/phone.py"""
from figure import *
from scene import ROOT, rect
sys.path.insert(0, str(ROOT / "tools/art/icons"))
from kit import CHOCOLATE, put
import callers

def receiver(tone, w=250, glint=True):
    """Lies across 0,0; its cups look down."""
    k = w / 250
    q = [(x * k, y * k, *r) for x, y, *r in ((-124, -8), (-112, -38), (-70, -52), (0, -58), (70, -52), (112, -38), (124, -8), (122, 26, 12), (66, 26, 12), (58, -4), (0, -12), (-58, -4), (-66, 26, 12), (-122, 26, 12))]
    rims = [fill(box(s * 94 * k - 32 * k, 8 * k, 64 * k, 12 * k, 4, 0), tone.shade) for s in (-1, 1)]
    return part(q, tone, *rims, shine([(-96 * k, -22 * k), (-70 * k, -36 * k), (-34 * k, -42 * k)], 10, .6) if glint else [], light=(-8, -11))

# ---------------------------------------------------------------------------------------------------- three telephones, standing on 0,0
def italy():
    red = RED
    feet = part(box(-100, -20, 44, 24, 8), tones("#7A4A3A"), light=None) + part(box(56, -20, 44, 24, 8), tones("#7A4A3A"), light=None)
    forks = part(box(-66, -186, 30, 52, 9), GOLD, light=(-4, 0), width=8) + part(box(36, -186, 30, 52, 9), GOLD, light=(-4, 0), width=8)
    body = part("-72,-148!20 0,-152 72,-148!20 92,-96 122,-40 126,-10!16 0,-4 -126,-10!16 -122,-40 -92,-96", red, shine("-82,-70 -98,-42", 10, .55), light=(-13, -10))
    holes = sum((fill(oval(x, y, 8.5), red.dark) for x, y in ring(0, -72, 34, 9, start=-60)), [])
    dial = part(oval(0, -72, 52), PAPER, holes, light=(-5, -6)) + part(oval(0, -72, 17), GOLD, light=(-3, -4), width=6)
    return feet + forks + body + dial

def usa():
    """From the diner's wall: chrome, buttons and a slot for coins."""
    case = part(box(-104, -262, 208, 254, 46, 4), CHROME, line(box(-88, -246, 176, 222, 34, 3), CHROME.shade, 6), light=(-11, -10))
    face = part(box(-78, -236, 156, 202, 28, 2), MINT, light=(-6, -7), width=7)
    stripe = fill(box(-76, -222, 152, 30, 4, 0), DINER.base) + fill(box(-76, -210, 152, 6, 2, 0), "#FFFFFF")
    keys = sum((part(box(-56 + 40 * i, -176 + 40 * k, 30, 28, 8, 0), PAPER if (i, k) != (1, 2) else RED, light=(-2, -5), width=6) for i in range(3) for k in range(3)), [])
    slot = part(box(-24, -224, 48, 30, 10, 0), STEEL, line("-10,-209 10,-209", INK, 7), light=None, width=6)
    return case + face + stripe + slot + keys

def usa_cord(): return line("-128,-30 -146,4 -112,16 -126,32 -92,30 -96,10 -74,-12", INK, 21) + line("-128,-30 -146,4 -112,16 -126,32 -92,30 -96,10 -74,-12", DINER.base, 8)

def usa_receiver():
    """Hangs at the side of the case."""
    return move(receiver(DINER, 236), -134, -140, turn=-90, about="0,0")

def china():
    """A candlestick in lacquer and gold."""
    foot = part("-104,-8!12 -96,-34 -52,-52 0,-56 52,-52 96,-34 104,-8!12 0,0", LACQUER, line("-84,-24 0,-14 84,-24", AMBER.base, 8), light=(-10, -9))
    stem = part("-22,-50! -16,-110 -22,-170! 22,-170! 16,-110 22,-50!", LACQUER, light=(-7, 0)) + part(oval(0, -108, 30, 18), AMBER, light=(-4, -5), width=8)
    bell = part(oval(2, -206, 62, 52), JADE, light=(-8, -9)) + part(oval(-4, -206, 41, 35), AMBER, light=(-4, -4), width=8)
    holes = sum((fill(oval(-4 + x, -206 + y, 5), INK) for x, y in ((0, 0), (-15, 0), (15, 0), (-8, -13), (8, -13), (-8, 13), (8, 13))), [])
    return foot + stem + bell + holes

def china_fork(): return line("16,-140 66,-146 92,-162", INK, 25) + line("16,-140 66,-146 92,-162", AMBER.base, 10)

def china_receiver():
    return part("70,-226!12 134,-222!12 122,-176 114,-132!8 88,-134!8 82,-178", LACQUER, line("82,-196 124,-194", AMBER.base, 8), light=(-6, -4))

def china_tassel():
    a = line("102,-130 104,-108", INK, 16) + part(oval(104, -100, 13), AMBER, light=(-2, -3), width=7)
    return a + part("94,-90! 114,-90! 120,-44 106,-38 90,-44", RED, line("100,-80 98,-52 / 108,-80 110,-52", RED.shade, 5), light=(-3, 0), width=7)

# ---------------------------------------------------------------------------------------------------- who calls, 980 x 500
def scales(tone, w, h):
    """Waves of the sea, as on old robes; the switchboard hides the last rows."""
    a, r = [], 70
    for row, y in enumerate(range(0, h - 80, r // 2)):
        for x in range((row % 2) * r, w + r, 2 * r):
            a += [Ink(oval(x, y, r - 4), tone.base, tone.light, 7)] + line(oval(x, y, r * .56), tone.light, 6) + fill(oval(x, y, r * .22), tone.light)
    return a

def pattern(country, w=980, h=500):
    if country == "Italy":                                           # a checked table cloth
        c = tones("#9DBB63", "#83A24A", "#DDE6A6")
        a = rect(0, 0, w, h, c.light)
        a += sum((rect(x, 0, 50, h, c.base, .55) for x in range(-10, w, 100)), []) + sum((rect(0, y, w, 50, c.base, .55) for y in range(0, h, 100)), [])
        return a
    if country == "USA":                                             # sunbeams over the diner
        a = rect(0, 0, w, h, "#3E66A3")
        for k in range(18):
            t = math.pi * (k / 9) + .05
            a += fill(poly([(w / 2, h * .8), (w / 2 + 900 * math.cos(t), h * .8 + 900 * math.sin(t)), (w / 2 + 900 * math.cos(t + .175), h * .8 + 900 * math.sin(t + .175))], 0), "#5A86C4")
        return a + sum((fill(poly(ring(x, y, r, 5, r * .5, -84), 2), "#FFFFFF", .9) for x, y, r in ((90, 96, 30), (196, 54, 16), (858, 70, 24), (760, 128, 15), (62, 246, 16), (914, 232, 20))), [])
    return rect(0, 0, w, h, "#4FB394") + scales(tones("#4FB394", "#3A9378", "#8AD3B9"), w, h)

def muzzle(country, opened=0):
    """Nose and mouth, shut or saying something."""
    nose = part(oval(0, 20, 16, 11), tones("#6B3A40"), shine([(-5, 16), (0, 15)], 4, .7, dot=False), light=None, width=5)
    lips = line([(-22, 44), (-11, 51), (0, 40), (11, 51), (22, 44)], INK, 6)
    teeth = fill(box(-10, 60, 20, 20, 5, 0), INK) + fill(box(-6, 60, 12, 15, 3, 0), "#FFFFFF")
    if not opened: return nose + lips + (teeth if country == "Italy" else [])
    mouth = part([(-20, 46, 9), (0, 41, 9), (20, 46, 9), (11, 50 + 24 * opened), (-11, 50 + 24 * opened)], tones("#8E2F3C"), fill(oval(0, 54 + 24 * opened, 15, 11), "#FF8A8A"), light=None, width=6)
    return nose + mouth + (fill(box(-7, 46, 14, 11, 3, 0), "#FFFFFF") if country == "Italy" else [])

def looks(x, y, apart=58):
    """Eyes that listen."""
    a = []
    for s in (-1, 1):
        a += fill(oval(x + apart * s, y, 18, 23), "#3B1A12") + fill(oval(x + apart * s - 6, y - 9, 7.5, 8.5), "#FFFFFF") + fill(oval(x + apart * s + 6, y + 11, 3.5), "#FFFFFF", .6)
    return a

def shut(y=2, apart=58, glad=False):
    """Eyes in the middle of a wink, or laughing."""
    end, middle = (8, -13) if glad else (0, 9)
    return sum((line([(s * apart - 19, y + end), (s * apart, y + middle), (s * apart + 19, y + end)], "#3B1A12", 9) for s in (-1, 1)), [])

def operator(country):
    """Head and paws of whoever connects the call; the head's middle is 0,0."""
    if country == "Italy":                                           # the hamster, who also does the books
        fur, pale, paw = tones("#F7B04E", "#DB7F2E", "#FFD590", "#B8611F"), "#FFF6E3", tones("#F7B04E", "#DB7F2E")
        ears = sum((part(oval(s * 112, -98, 42), fur, fill(oval(s * 112, -96, 23), "#F79A8E"), light=(-5, -6)) for s in (-1, 1)), [])
        head = "0,-122 76,-108 122,-62 136,0 152,54 118,100 0,116 -118,100 -152,54 -136,0 -122,-62 -76,-108"
        face = fill("0,-16 42,-42 88,-22 164,40 130,130 0,140 -130,130 -164,40 -88,-22 -42,-42", pale) + brush("0,-124 0,-84 0,-44", fur.shade, 30) + brush("-44,-116 -36,-92 -30,-72", fur.shade, 16) + brush("44,-116 36,-92 30,-72", fur.shade, 16)
    elif country == "USA":                                           # the raccoon
        fur, pale, paw = tones("#A79BB0", "#86748F", "#D5CBDD", "#6B5674"), "#FFF6EC", tones("#705468", "#563C52")
        ears = sum((part([(s * 66, -76), (s * 84, -128), (s * 114, -134, 16), (s * 132, -96), (s * 122, -36)], tones("#705468", "#563C52"), fill([(s * 88, -76), (s * 99, -106), (s * 112, -104), (s * 114, -60)], fur.light), light=(-5, -5)) for s in (-1, 1)), [])
        head = [(0, -118), (74, -106), (124, -64), (136, -10), (160, 30, 9), (126, 36), (130, 62, 9), (70, 80), (0, 86), (-70, 80), (-130, 62, 9), (-126, 36), (-160, 30, 9), (-136, -10), (-124, -64), (-74, -106)]
        face = fill([(-150, 20), (-104, -52), (-40, -54), (0, -26), (40, -54), (104, -52), (150, 20), (100, 42), (40, 22), (0, 22), (-40, 22), (-100, 42)], pale)
        face += sum((fill(oval(s * 68, -2, 56, 33, 24 * s), "#5D4459") for s in (-1, 1)), []) + brush("0,-118 0,-70 0,-28", "#5D4459", 26, both=True) + fill(oval(0, 36, 50, 38), pale)
    else:                                                            # the red panda
        fur, pale, paw = tones("#D9693A", "#B04A2F", "#F5A877", "#8A3623"), "#FFF3E2", tones("#7A3A30", "#5C2822")
        ears = sum((part([(s * 66, -76), (s * 84, -128), (s * 114, -134, 16), (s * 132, -96), (s * 122, -36)], tones("#FFF3E2", "#E8CDB4"), fill([(s * 88, -76), (s * 99, -106), (s * 112, -104), (s * 114, -60)], fur.shade), light=(-5, -5)) for s in (-1, 1)), [])
        head = [(0, -118), (74, -106), (124, -64), (136, -10), (160, 30, 9), (126, 36), (130, 62, 9), (70, 80), (0, 86), (-70, 80), (-130, 62, 9), (-126, 36), (-160, 30, 9), (-136, -10), (-124, -64), (-74, -106)]
        face = sum((fill(oval(s * 112, 30, 50, 36, -24 * s), pale) + fill(oval(s * 62, -62, 26, 16, 16 * s), pale) + brush([(s * 66, -4), (s * 80, 26), (s * 78, 62)], "#A8432A", 34) for s in (-1, 1)), []) + fill(oval(0, 36, 50, 38), pale)
    cheeks = sum((fill(oval(s * 104, 38, 21, 13), "#FF8A6A", .5) for s in (-1, 1)), [])
    band = "-146,6 -140,-70 -92,-124 0,-146 92,-124 140,-70 146,6"       # behind the ears, so that they stay free
    a = line(band, INK, 33) + line(band, STEEL.base, 16) + line("-60,-139 0,-149 40,-146", "#FFFFFF", 5, .9) + ears
    a += part(head, fur, face, cheeks, shine("-104,-54 -88,-76 -70,-88", 8, .55, dot=False), veil=.16, lit=oval(-12, -30, 152, 116))
    tone = {"Italy": RED, "USA": DINER, "China": LACQUER}[country]
    a += part(box(-172, -30, 44, 76, 20), tone, shine("-156,-12 -157,8", 7, .6, dot=False), light=(-5, -6)) + part(box(128, -30, 44, 76, 20), tone, light=(-5, -6))
    boom = "-148,40 -140,84 -96,98 -58,84"
    a += line(boom, INK, 21) + line(boom, STEEL.base, 7) + part(oval(-52, 80, 19, 15, -20), tones("#5C4A55"), light=(-3, -4), width=8)
    return a, paw

def exchange(country, w=980):
    """The switchboard in front: lamps, sockets and two cords that are just being changed."""
    wood = {"Italy": tones("#B9713F", "#94532E", "#DDA068", "#6E3B22"), "USA": tones("#D8473D", "#AE2F31", "#F58A7C", "#7F1F26"), "China": tones("#9C3A32", "#77262A", "#C96A58", "#571A20")}[country]
    a = part(poly([(60, 362), (w - 60, 362), (w + 90, 600), (-90, 600)], 22), wood, fill(poly([(84, 378), (w - 84, 378), (w - 74, 396), (74, 396)], 4), wood.light, .6), light=None)
    for k in range(11):
        x = 128 + 72.4 * k
        a += part(oval(x, 424, 15), GOLD if k in (2, 7) else tones("#FFE9C4", "#E3B87C") if k % 3 else RED, light=(-3, -4), width=7)
        a += fill(oval(x, 464, 11), wood.dark) + line(oval(x, 464, 13), wood.light, 4)
    return a

def drink(country):
    """Nobody connects calls on an empty stomach; stands on 0,0."""
    if country == "Italy":
        a = line("44,-66 82,-70 76,-30 34,-26", INK, 27) + line("44,-66 82,-70 76,-30 34,-26", PAPER.base, 11)
        a += part(oval(0, -4, 78, 15), PAPER, light=(-3, -5), width=8) + part("-56,-86! 56,-86! 44,-30 20,-8!8 -20,-8!8 -44,-30", PAPER, line("-48,-62 0,-56 48,-62", RED, 8), light=(-8, -5), width=8)
        a += part(oval(0, -86, 56, 14), CHOCOLATE, light=None, width=8)
        return a + brush("-12,-108 -26,-132 -4,-156 -16,-186", "#FFFFFF", 15, both=True, alpha=.85) + brush("20,-108 8,-130 28,-150 18,-174", "#FFFFFF", 13, both=True, alpha=.85)
    if country == "USA":
        ring_ = part(oval(0, -48, 74, 52), tones("#E7A858", "#C47F38"), light=(-8, -8)) + part("-66,-58 -50,-88 0,-98 50,-88 66,-58 52,-34 30,-42 8,-24 -18,-38 -40,-26", PINK, light=(-6, -7), width=7)
        ring_ += part(oval(0, -62, 20, 13), tones("#C47F38"), light=None, width=7)
        return ring_ + sum((line([(x, y), (x + dx, y + dy)], c, 7) for x, y, dx, dy, c in ((-46, -64, 8, -6, "#FFFFFF"), (-30, -82, 9, 3, GOLD.base), (2, -88, 8, -2, "#FFFFFF"), (34, -80, 7, 6, BLUE.base), (44, -60, -3, 9, "#FFFFFF"), (-26, -50, 8, 5, BLUE.base), (26, -46, 9, -3, GOLD.base))), [])
    a = part("-62,-84! 62,-84! 56,-38 26,-6!8 -26,-6!8 -56,-38", tones("#F4FBFA", "#CFE3E6", "#FFFFFF", "#8DB3BC"), line("-52,-58 -30,-50 -10,-60 12,-50 34,-60 52,-54", "#3B78B8", 7), light=(-8, -5), width=8)
    return a + part(oval(0, -84, 62, 15), tones("#B9CF5A", "#93AC3A"), light=None, width=8) + brush("-14,-106 -28,-130 -6,-154 -18,-184", "#FFFFFF", 15, both=True, alpha=.85) + brush("20,-106 8,-128 28,-148 18,-172", "#FFFFFF", 13, both=True, alpha=.85)

FRAME = box(8, 8, 964, 484, 54, 3)

def torso(paw): return part("340,420! 352,350 410,300 490,284 570,300 628,350 640,420! 640,470! 340,470!", paw, light=(-10, -8))

def hand(x, s, paw): return part(oval(x, 342, 42, 34, 12 * s), paw, line([(x - 14 * s, 332), (x - 18 * s, 346)], paw.shade, 6) + line([(x + 4 * s, 330), (x + 2 * s, 348)], paw.shade, 6), light=(-5, -7))

def desk(country):
    """The switchboard with its cords and what lies on it, cut off where the frame begins."""
    cords = "330,470 318,372 366,322 / 650,470 668,392 622,336"
    a = exchange(country) + line(cords, INK, 25) + line("330,470 318,372 366,322", GOLD.base, 10) + line("650,470 668,392 622,336", BLUE.base, 10)
    a += sum((part(box(x - 11, 440, 22, 34, 7, 0), STEEL, light=(-3, 0), width=7) for x in (330, 650)), [])
    pad = part(poly("772,300 868,290 884,388 784,396", 8), PAPER, line("792,322 852,316 / 796,342 856,336 / 800,362 836,358", "#C99A6A", 5), light=(-5, -6), width=8) + line("846,396 898,338", INK, 20) + line("846,396 898,338", GOLD.base, 7)
    return [Ink(FRAME, inside=a + move(drink(country), 178, 392) + pad)] + line(FRAME, INK, 10)

def ground(country):
    """The pattern in its frame."""
    return part(FRAME, "#FFFFFF", pattern(country), light=None, width=10)

def badge(tone):
    """A sticker with a wavy edge, for the word about the advert."""
    edge = ring(0, 0, 112, 16, 100)
    return part(edge, tone, line(oval(0, 0, 84), "#FFFFFF", 6, .8), light=(-9, -10))

# ---------------------------------------------------------------------------------------------------- how they move
CELLS, STEP, HIGH = 5, 77.5, 84                                      # of the folding arm
BAR = math.hypot(STEP, HIGH)
ARM_X, ARM_Y = -20 - CELLS * STEP, 34
REST = math.degrees(math.acos(STEP / BAR))
BARS = [(f"{name}-{k + 1}", k, way) for name, way in (("back", -1), ("bar", 1)) for k in range(CELLS)]

def bar(tone, front=True):
    """One bar of the arm, lying; the front ones carry the rivets."""
    a = part(tube([(-BAR / 2, 0), (BAR / 2, 0)], 14), tone if front else tones(tone.shade, tone.dark), light=(0, -7), width=8)
    return a + (sum((part(oval(x, 0, 10), GOLD, light=(-2, -3), width=7) for x in (-BAR / 2, 0, BAR / 2)), []) if front else [])

def folded(*times):
    """Keys that fold and unfold the arm; times: (second, share of its length)."""
    keys = {"stand": {"x": []}, **{name: {"x": [], "turn": []} for name, *_ in BARS}}
    for t, share in times:
        step = min(STEP * share, BAR * .985)
        keys["stand"]["x"].append([t, round(CELLS * (step - STEP), 1), "line"])
        for name, k, way in BARS:
            keys[name]["x"].append([t, round((k + .5) * (step - STEP), 1), "line"])
            keys[name]["turn"].append([t, round(way * (math.degrees(math.acos(step / BAR)) - REST), 1), "line"])
    return keys

HIT, RINGS, ROUND = .047, ((0, .52), (.86, 1.38)), 2.9               # as the bell sounds

def rattle(size, settle=0, side=1):
    """To and fro with every stroke of the bell, and a last swing after each ring."""
    keys = [[0, 0]]
    for start, end in RINGS:
        if start: keys.append([start, 0])
        keys += [[round(start + HIT * (i + .6), 3), side * size * (1 if i % 2 else -1), "line"] for i in range(int((end - start) / HIT))]
        keys += [[round(end + .1, 3), side * settle, "out"], [round(end + .22, 3), round(-side * settle * .4, 2)], [round(end + .32, 3), 0]]
    return keys + [[ROUND, 0]]

def leap(high, rest=0):
    """Up with the first stroke, dancing there, and down with a bump after the last."""
    between, keys = lambda share: round(rest + (high - rest) * share, 3), [[0, rest]]
    for start, end in RINGS:
        if start: keys.append([start, rest])
        keys += [[round(start + .07, 3), high, "out"], [round(start + .2, 3), between(.7)], [round(start + .34, 3), high], [round(end - .03, 3), between(.85)]]
        keys += [[round(end + .06, 3), rest, "in"], [round(end + .13, 3), between(.2), "out"], [round(end + .2, 3), rest, "in"]]
    return keys + [[ROUND, rest]]

def waves(first):
    """Lines that run outwards while it rings."""
    alpha, size = [[0, 0]], [[0, .9]]
    for start, _ in RINGS:
        for k in range(2):
            t = start + first + k * .26
            alpha += [[round(t + d, 3), v, "line"] for d, v in ((.001, 0), (.03, 1), (.12, 1), (.19, 0))]
            size += [[round(t + d, 3), v, "out"] for d, v in ((.001, .9), (.19, 1.12), (.259, .9))]
    return alpha + [[ROUND, 0]], size + [[ROUND, .9]]

def arcs(left, right, k):
    """One pair of the lines beside a ringing bell."""
    a = [[(s * (w + 34 * k), -58 - 20 * k), (s * (w + 14 + 40 * k), -26), (s * (w + 34 * k), 6 + 20 * k)] for s, w in ((-1, left), (1, right))]
    return sum((line(p, INK, 21) for p in a), []) + sum((line(p, "#FFFFFF", 9) for p in a), [])

def telephone(country):
    body, tone, left, right = {"Italy": (italy, GOLD, 156, 156), "USA": (usa, CHROME, 206, 132), "China": (china, LACQUER, 118, 164)}[country]
    f = Figure(ROOT / f"assets/Rigs/Phone/{country}/phone.json", ground="-34,0" if country == "USA" else "0,0")
    f.bone("arm", f"{ARM_X},{ARM_Y}")
    for name, k, way in BARS: f.bone(name, f"{ARM_X + STEP * (k + .5)},{ARM_Y}", "arm", turn=round(way * REST, 2))
    f.bone("stand", "0,0", "arm"), f.bone("body", "0,-10", "stand")
    f.picture("back", bar(tone, False), "0,0"), f.picture("bar", bar(tone), "0,0")
    f.slots += [{"name": name, "bone": name, "picture": name.split("-")[0]} for name, *_ in BARS]
    left_end = -188 if country == "USA" else -132                       # also below a receiver that hangs at the side
    f.slot("shelf", "stand", part(box(left_end, -12, 132 - left_end, 30, 14), tone, shine([(left_end + 24, -2), (left_end + 72, -3)], 6, .6, dot=False), light=(-3, -9)))
    if country == "USA": f.slot("cord", "body", usa_cord())
    f.slot("body", "body", body())
    if country == "Italy":
        f.bone("receiver", "0,-186", "body"), f.slot("receiver", "receiver", move(receiver(RED), 0, -196))
        dance = {"receiver": {"turn": rattle(10, 5), "y": leap(-34)}}
    elif country == "USA":
        f.bone("receiver", "-134,-226", "body"), f.slot("receiver", "receiver", usa_receiver())
        dance = {"receiver": {"turn": rattle(9, 12), "x": leap(-12), "y": leap(-16)}}
    else:
        f.slot("fork", "body", china_fork())
        f.bone("receiver", "104,-160", "body"), f.bone("tassel", "103,-134", "receiver")
        f.slot("tassel", "tassel", china_tassel()), f.slot("receiver", "receiver", china_receiver())
        dance = {"receiver": {"turn": rattle(12, 8), "y": leap(-20)}, "tassel": {"turn": rattle(20, 26, -1), "late": .05}}
    for k, name in enumerate(("near", "far")):
        f.bone(name, "0,-222", "stand"), f.slot(name, name, move(arcs(left, right, k), 0, -196), alpha=0)
    (near, grows), (far, spreads) = waves(0), waves(.06)
    f.write({
        "still": {"time": 1, "loop": True, "keys": {}},
        "ring": {"time": ROUND, "loop": True, "keys": {
            "arm": {"turn": rattle(.35, -.5)}, "body": {"turn": rattle(3.4, 2, -1), "y": leap(-11), "stretch": leap(1.04, 1)}, **dance,
            "near": {"alpha": near, "sx": grows, "sy": grows}, "far": {"alpha": far, "sx": spreads, "sy": spreads}}},
        "unfold": {"time": .42, "keys": folded((0, .3), (.05, .42), (.1, .62), (.15, .86), (.2, 1.06), (.24, 1.1), (.28, 1.06), (.33, .97), (.38, .985), (.42, 1))},
        "fold": {"time": .2, "keys": folded((0, 1), (.05, 1.05), (.1, .9), (.15, .6), (.2, .3))}},
        layers=[{"start": "Reached", "states": {"Reached": {"clip": "still"}, "Unfold": {"clip": "unfold", "then": "Reached"}, "Fold": {"clip": "fold"}}},
                {"start": "Still", "states": {"Still": {"clip": "still"}, "Ring": {"clip": "ring"}}}])

def says(start, words):
    """The mouth runs on."""
    return [[round(start + .11 * i, 2), ("mouth.says", "mouth.open", "mouth", "mouth.says", "mouth")[(i * 3 + i // 4) % 5]] for i in range(words)] + [[round(start + .11 * words, 2), "mouth"]]

def connection(country):
    """The operator at work: tells what the caller says and listens; or says thanks."""
    head, paw = operator(country)
    f = Figure(ROOT / f"assets/Rigs/Operator/{country}/operator.json", ground="490,250")
    f.bone("torso", "490,430"), f.bone("head", "490,296", "torso"), f.bone("desk", "490,424"), f.bone("left", "368,360"), f.bone("right", "618,360")
    there = lambda art: move(art, 490, 198)
    f.slot("torso", "torso", torso(paw)), f.slot("head", "head", there(head))
    f.slot("eyes", "head", there(looks(0, -4))), f.variant("eyes.shut", there(shut())), f.variant("eyes.glad", there(shut(glad=True)))
    f.slot("mouth", "head", there(muzzle(country))), f.variant("mouth.says", there(muzzle(country, .5))), f.variant("mouth.open", there(muzzle(country, 1)))
    f.slot("desk", "desk", desk(country))
    lit = lambda k: fill(oval(128 + 72.4 * k, 424, 27), "#FFE58A", .45) + fill(oval(126 + 72.4 * k, 421, 9), "#FFFFFF", .9)
    f.slot("lit-1", "desk", lit(2), alpha=0), f.slot("lit-2", "desk", lit(7), alpha=0)
    f.slot("left", "left", hand(368, 1, paw)), f.slot("right", "right", hand(618, -1, paw))
    blinks = [[0, "eyes"]] + [key for t in (.9, 2.3, 3.6, 4.3) for key in ([t, "eyes.shut"], [round(t + .12, 2), "eyes"])]
    flash = lambda on: {"alpha": [[t, on if i // 2 % 2 == 0 else 1 - on] for i, t in enumerate((0, .3, .35, .6, .65, .9, .95, 1.2, 1.25, 2.4))]}
    f.write({
        "call": {"time": 4.8, "loop": True, "keys": {
            "torso": {"stretch": [[0, 1], [.6, 1.02], [1.2, 1], [1.8, 1.02], [2.4, 1], [3.6, 1.015], [4.8, 1]]},
            "head": {"turn": [[0, 0], [.3, -4], [.75, 3], [1.2, -3], [1.6, 4], [2.1, 0], [2.7, 7], [4.1, 7], [4.5, 0], [4.8, 0]], "y": [[0, 0], [.2, -5, "out"], [.4, 0], [1, -4], [1.4, 0], [2.7, 4], [4.2, 4], [4.6, 0]]},
            "eyes": {"picture": blinks}, "mouth": {"picture": [[0, "mouth"]] + says(.15, 9) + says(1.35, 6)},
            "left": {"y": [[0, 0], [2.8, 0], [2.95, -12, "out"], [3.1, 0, "in"], [3.25, -10, "out"], [3.4, 0, "in"]]},
            "right": {"turn": [[0, 0], [.3, -8], [.7, 4], [1.1, -6], [1.6, 0]], "y": [[0, 0], [.3, -9], [.7, 0], [1.1, -7], [1.6, 0]]},
            "lit-1": {"alpha": [[0, 1], [.5, 1], [.55, 0], [1.1, 0], [1.15, 1], [2.4, 1], [2.45, 0], [4.75, 0], [4.8, 1]]}, "lit-2": {"alpha": [[0, 0], [.8, 0], [.85, 1], [1.9, 1], [1.95, 0], [3, 0], [3.05, 1], [4.75, 1], [4.8, 0]]}}},
        "thanks": {"time": 2.4, "loop": True, "keys": {
            "torso": {"stretch": [[0, 1], [.14, .96], [.34, 1.05, "out"], [.56, .985], [.76, 1.02], [1, 1], [1.7, 1.02], [2.4, 1]]},
            "head": {"turn": [[0, 0], [.2, -6], [.5, 6], [.8, -5], [1.1, 4], [1.5, 0]], "y": [[0, 0], [.14, 8], [.34, -16, "out"], [.56, 4, "in"], [.72, -5, "out"], [.9, 0]]},
            "eyes": {"picture": [[0, "eyes.glad"], [1.5, "eyes"], [2.05, "eyes.shut"], [2.17, "eyes"], [2.34, "eyes.glad"]]},
            "mouth": {"picture": [[0, "mouth.open"], [1.4, "mouth"], [2.34, "mouth.open"]]},
            "left": {"y": [[0, 0], [.14, 4], [.34, -30, "out"], [.5, 0, "in"], [.66, -16, "out"], [.8, 0, "in"]]},
            "right": {"y": [[0, 0], [.16, 4], [.38, -30, "out"], [.54, 0, "in"], [.7, -16, "out"], [.84, 0, "in"]]},
            "lit-1": flash(1), "lit-2": flash(0)}}})

def card(ground, edge):
    """Lies under the reward."""
    return part(box(3, 3, 134, 134, 44, 2), ground, light=None, line=edge, width=5)

def draw():
    callers.draw()
    for country, tone, paper, edge in (("Italy", RED, "#E7EFC4", "#A9BC66"), ("USA", PINK, "#D3ECF1", "#8CCBD8"), ("China", LACQUER, "#FBE0B4", "#E3B35E")):
        telephone(country), connection(country)
        put(f"Phone/{country}/pattern", ground(country), 980, 500, fitted=False)
        put(f"Phone/{country}/badge", badge(tone), 232)
        put(f"Phone/{country}/reward", card(paper, edge), 140, slice=(54, 54, 54, 54), fitted=False)

if __name__ == "__main__": draw()
