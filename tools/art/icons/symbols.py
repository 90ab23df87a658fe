"""The signs of the interface: tabs, money, day and night, sound; assets/UI/Icons and the film badge of the buttons."""
from kit import *

PAN = tones("#6E7FA3", "#4E5A80", "#A9B8D6", "#39425F")

def arrow_up(x, y, s, tone=GREEN, width=9):
    """A fat arrow; its middle is x, y and its height 2 s."""
    points = [(x, y - s, 7), (x + s * .95, y, 7), (x + s * .46, y + s * .06, 3), (x + s * .46, y + s, 7),
              (x - s * .46, y + s, 7), (x - s * .46, y + s * .06, 3), (x - s * .95, y, 7)]
    gleam = shine([(x - s * .42, y - s * .26), (x - s * .08, y - s * .6)], s * .15, .65, dot=False)
    return part(poly(points, 6), tone, gleam, light=(-s * .12, -s * .1), width=width)

def shop(x, y, s=1, front=PAPER, awning=RED):
    """A little shop under a striped awning; x, y is the middle of its top edge, 200 s wide."""
    q = lambda *points: [(x + a * s, y + b * s, *(r * s for r in rest)) for a, b, *rest in points]
    wall = part(q((-80, 50, 4), (80, 50, 4), (80, 162, 12), (-80, 162, 12)), front, light=(-8 * s, -8 * s), width=9)
    door = part(q((-54, 84, 12), (-6, 84, 12), (-6, 162, 3), (-54, 162, 3)), WOOD, fill(oval(x - 16 * s, y + 126 * s, 5 * s), GOLD),
            light=(-5 * s, -5 * s), width=7)
    pane = part(q((14, 88, 10), (66, 88, 10), (66, 130, 10), (14, 130, 10)), tones("#8FD9EC", "#5DB6D2"),
            line(q((30, 122), (50, 98)), "#FFFFFF", 7 * s, .8), light=None, width=7)
    edge = [(-76, 0, 12), (76, 0, 12), (100, 66, 2)]
    for k in range(5): edge += [(80 - 40 * k, 88), (60 - 40 * k, 68, 0)] if k < 4 else [(-80, 88), (-100, 66, 2)]
    stripes = []
    for k in range(5):
        a, b, c, d = -76 + 30.4 * k, -45.6 + 30.4 * k, -60 + 40 * k, -100 + 40 * k
        stripes.append(fill(poly(q((a, -8), (b, -8), (c, 66), (c, 100), (d, 100), (d, 66)), 0), awning.base
                if k % 2 == 0 else "#FFFFFF"))
    roof = part(q(*edge), CLOTH, *stripes, veil=.16, lit=q((-96, -30), (96, -30), (96, 62), (-96, 62)), width=9)
    return wall + door + pane + roof

def trophy():
    ears = line("46,44 20,40 22,74 52,84", INK, 26) + line("46,44 20,40 22,74 52,84", GOLD.shade, 9)
    ears += line("114,44 140,40 138,74 108,84", INK, 26) + line("114,44 140,40 138,74 108,84", GOLD.shade, 9)
    stem = part(box(68, 96, 24, 30, 3, 0), GOLD, light=(-4, 0), width=8)
    cup = part("36,24!8 80,28 124,24!8 120,70 98,100 80,106 62,100 40,70", GOLD, fill(poly(ring(82, 62, 19, 5, 9.5), 3, 2), "#FFF1B0"),
               shine("51,42 54,62 60,76", 8, .75, dot=False), light=(-10, -8))
    return ears + stem + cup + part(box(44, 120, 72, 27, 8), WOOD, light=(-3, -7)) 

def plant():
    a = leaf(80, 92, 62, -158, LEAF, 8) + leaf(80, 92, 62, -22, LEAF, 8)
    a += move(part("80,100! 56,64 62,30 80,8!3 98,30 104,64", tones("#7CC455", "#4F9A3D", "#B9E58C", "#2F7433"),
            brush("80,94 80,60 80,34", "#3E8438", 7), light=(-6, -4), width=8), turn=2)
    pot = part("48,106! 112,106! 104,148!10 56,148!10", tones("#F08A50", "#CF5F35", "#FFB98A", "#A8452A"), light=(-8, -3))
    return a + pot + part(box(38, 84, 84, 26, 9), tones("#F49B66", "#D96C3F", "#FFC9A0", "#A8452A"),
            shine("50,95 72,94", 6, .6, dot=False), light=(-3, -7))

def gamepad():
    body = "46,26 80,30 114,26 138,44 152,92 140,124 122,118 104,94 80,90 56,94 38,118 20,124 8,92 22,44"
    a = part(body, BLUE, shine("24,66 32,46 44,38", 8, .55, dot=False), light=(-8, -9))
    a += [i for c, w in ((INK, 25), ("#FFFFFF", 11)) for p in ("38,62 62,62", "50,50 50,74") for i in line(p, c, w)]
    return a + part(oval(122, 54, 10), RED, light=(-2, -3), width=6) + part(oval(104, 72, 10), GOLD, light=(-2, -3), width=6)

def upgrades():
    a = arrow_up(76, 46, 40, GREEN, 9)
    a += line("122,92 150,78", INK, 29) + line("124,91 150,78", WOOD.base, 12)
    pan = part("12,82!8 76,85 140,82!8 134,110 114,132!12 76,135 38,132!12 18,110", PAN, shine("30,100 38,114", 8, .5, dot=False),
            light=(-8, -8))
    return a + pan

# ---------------------------------------------------------------------------------------------------- small signs
def lock():
    """The padlock, 150 wide and 190 high, leaning."""
    bow = line("27,100 L27,60 75,10 123,60 L123,100", INK, 38) + line("27,100 L27,60 75,10 123,60 L123,100", STEEL.base, 20)
    bow += line("33,100 L33,61 75,17 117,61 L117,100", STEEL.shade, 6, .9)
    body = part(box(5, 82, 140, 112, 22), GOLD, fill("75,110! 92,128 82,144! L88,168!4 L62,168!4 L68,144! 58,128 75,110!", INK),
            shine("26,112 25,126", 10, .75), light=(-12, -12))
    return move(bow + body, turn=-5)

def sun(tone="#FFFFFF", x=40, y=40, r=40):
    rays = [line([(x + r * .56 * math.cos(t), y + r * .56 * math.sin(t)), (x + r * .7 * math.cos(t), y + r * .7 * math.sin(t))],
            tone, r * .17) for t in (math.pi / 4 * k for k in range(8))]
    return fill(oval(x, y, r * .38), tone) + sum(rays, [])

def crescent(x, y, r, dx, dy, q):
    """What a disc of radius q, moved by dx, dy, leaves of a disc of radius r."""
    d, away = math.hypot(dx, dy), math.atan2(dy, dx)
    a, b = math.acos((d * d + r * r - q * q) / (2 * d * r)), math.acos((d * d + q * q - r * r) / (2 * d * q))
    outer = [(x + r * math.cos(away + t), y + r * math.sin(away + t)) for t in (a + (2 * math.pi - 2 * a) * k / 8
            for k in range(9))]
    inner = [(x + dx + q * math.cos(away + t), y + dy + q * math.sin(away + t))
            for t in (math.pi + b - 2 * b * k / 6 for k in range(1, 6))]
    return [(*outer[0], 0)] + outer[1:-1] + [(*outer[-1], 0)] + inner

def moon(tone="#FFFFFF", x=40, y=40, r=40):
    return fill(crescent(x - r * .04, y + r * .02, r * .68, r * .3, -r * .2, r * .54), tone)

def clock(r=60):
    hands = line([(r, r * .45), (r, r, 0), (r * 1.38, r * 1.16)], INK, r * .13)
    ticks = [line([(r + r * .68 * math.cos(t), r + r * .68 * math.sin(t)), (r + r * .7 * math.cos(t), r + r * .7 * math.sin(t))],
            SOFT, r * .1) for t in (0, math.pi / 2, math.pi, -math.pi / 2)]
    return part(oval(r, r, r - 5), PAPER, line(oval(r, r, r * .86), GOLD, r * .14), *ticks, hands, light=None, width=9)

def film(tone=NIGHT, window=("#8FE3F2", "#4FB9D4")):
    """A piece of film with a play sign: whoever taps this watches an advert."""
    holes = [box(x, y, 10, 10, 3, 0) for y in (13, 67) for x in (14, 32, 50, 68, 86)]
    a = fill(sum(holes, []), "#FFFFFF") + part(box(22, 31, 66, 28, 6, 0), tones(*window), light=(-3, -4), width=0)
    a += line("48,36! L66,45! L48,54! L48,36", INK, 7) + fill(poly("48,36 66,45 48,54", 2), "#FFFFFF")
    return part(box(5, 5, 100, 80, 14, 1.5), tone, a, light=(-5, -6), width=8)

def note():
    beam = poly("37,26 102,12 102,32 37,46", 2)
    a = part(oval(28, 92, 21, 16, -14), VIOLET, light=(-4, -5), width=8) + part(oval(84, 80, 21, 16, -14), VIOLET, light=(-4, -5),
            width=8)
    ground = [Ink(beam, None, INK, 16)] + line("42,88 L42,34 / 98,76 L98,24", INK, 25)
    return ground + a + line("42,88 L42,34 / 98,76 L98,24", VIOLET.base, 9) + fill(beam,
            VIOLET.base) + fill("37,38! L102,24! L102,32! L37,46!", VIOLET.shade)

def crossed(art, x, y):
    """Switched off: the sign with the speaker's red cross at its lower right, on a rim that keeps them apart."""
    arms = f"{x - 15},{y - 15} {x + 15},{y + 15} / {x + 15},{y - 15} {x - 15},{y + 15}"
    return art + line(arms, PAPER.base, 28) + line(arms, RED.shade, 13)

def speaker(waves=True):
    a = part("8,42!7 L30,42! L62,14!8 L62,106!8 L30,78! L8,78!7", BLUE, shine("20,52 34,51", 6, .6, dot=False), light=(-5, -7),
            width=9)
    arcs = "80,42 88,60 80,78 / 98,26 112,60 98,94"
    return a + (line(arcs, INK, 11) if waves else line("84,46 112,74 / 112,46 84,74", RED.shade, 12))

def bell():
    a = part(oval(60, 108, 15, 12), GOLD_BUTTON, light=(-3, -4), width=8) + line("60,16 60,12", INK, 20)
    dome = "60,16 86,28 95,58 98,80 110,96!9 60,101 10,96!9 22,80 25,58 34,28"
    return a + part(dome, GOLD, brush("20,88 60,92 100,88", GOLD.dark, 6, both=True), shine("40,44 37,62", 8, .75), light=(-10, -7))

def chop():
    """The knife above a slice of tomato, as on the mission strip."""
    a = tomato_slice(62, 96, 36)
    blade = part("0,0! 92,-6!4 96,20!4 60,26 24,18", STEEL, light=(-2, -6), width=8)
    grip = part(box(92, -8, 46, 25, 9, 1), tones("#C97746", "#9C4F2D"), light=(-2, -5), width=8)
    return a + move(blade + grip, 0, 62, turn=-40)

def tomato_slice(x, y, r, width=8):
    seeds = []
    for k in range(4):
        t = math.pi / 2 * k + .4
        cx, cy = x + r * .45 * math.cos(t), y + r * .45 * math.sin(t)
        seeds += fill(oval(cx, cy, r * .27, r * .2, math.degrees(t) + 90), "#F0473A")
        seeds += fill(oval(cx - r * .07, cy, r * .05, r * .07), "#FFE9A8") + fill(oval(cx + r * .08, cy + r * .03, r * .05,
                r * .07), "#FFE9A8")
    return part(oval(x, y, r), tones("#FF9A84", "#F27763"), line(oval(x, y, r - width * .7), "#E8412F", r * .16), seeds, light=None,
            width=width)

def draw():
    I = "UI/Icons/"
    for name, art in {"tab_upgrades": upgrades(), "tab_achievements": trophy(), "tab_decorations": plant(),
            "tab_games": gamepad()}.items():
        put(I + name, art, 160, 150)
    put(I + "tab_investments", shop(100, 10, .75) + coin(166, 128, 26, 8, mark=False), 170, 150)
    put(I + "coin", coin(70, 70, 70), 140)
    put(I + "star", star(70, 70, 74), 140)
    put(I + "lock", lock(), 120, 140)
    for name, tone, art in (("sun", BLUE, sun()), ("moon", VIOLET, moon() + fill(poly(ring(56, 26, 8, 5, 4), 1.5), "#FFFFFF"))):
        put(I + name, part(oval(40, 40, 40), tone, art, light=(-4, -4), width=0), 80, fitted=False)
    put(I + "music", note(), 110, 110)
    put(I + "sound", speaker(), 120, 110)
    put(I + "sound_off", speaker(False), 120, 110)
    put(I + "bell", bell(), 110, 120)
    put(I + "music_off", crossed(note(), 92, 90), 110, 110)
    put(I + "bell_off", crossed(bell(), 92, 96), 110, 120)
    put(I + "chop", chop(), 130, 130)
    import interface
    put(I + "gear", interface.gear(50, 50, 50, tones(SOFT), PAPER.base), 100)
    put(I + "check", line("20,52 42,74! 82,28", GREEN.shade, 38) + line("20,52 42,74! 82,28", "#FFFFFF", 19), 100, 90)
    tape = move(film(), turn=7)
    put("UI/Buttons/video_tape", tape, 116, 98)
    put("UI/Buttons/video_tape_pushed", move(film(tones("#27406B", "#1E3358")), turn=7), 116, 98)

if __name__ == "__main__": draw()
