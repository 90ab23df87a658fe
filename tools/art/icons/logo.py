"""The game's name, the pan under it, and what the loading screen shows behind them; assets/UI/Logo."""
from kit import *

IRON = tones("#5D6B8C", "#414C6B", "#98A8C8", "#2F3650")
EGG = tones("#FFFDF6", "#EADDE2", "#FFFFFF", "#CDB4C6")
STROKE = 39                                                          # how fat the letters are
FACE, GLOW = "#FFF7DE", "#FFE7A1"                                    # markers: the letters and the light become fades in the file
FADES = {FACE: '<linearGradient id="hot" x2="0" y2="1"><stop offset=".35" stop-color="#FFFDF2"/><stop offset="1" stop-color="#FFD25E"/></linearGradient>',
         GLOW: '<radialGradient id="glow"><stop stop-color="#FFF0B4"/><stop offset=".4" stop-color="#FFDF8A" stop-opacity=".75"/><stop offset="1" stop-color="#FFC45C" stop-opacity="0"/></radialGradient>'}

# Strokes of the letters, the base line at 0; then the width, and the gleam.
LETTERS = {
    "S": ("86,-144 62,-171 26,-170 2,-142 12,-108 46,-90 82,-70 88,-34 62,-2 24,0 -4,-26", 86, "8,-142 17,-160 34,-169"),
    "i": ("0,-104 L2,0", 2, "-6,-98 -5,-76"),
    "z": ("2,-104! L66,-104!6 L0,0!6 L70,0!", 70, "6,-110 34,-110"),
    "l": ("2,-176 L0,0", 2, "-4,-170 -5,-130"),
    "e": ("6,-52 L80,-54!7 74,-84 42,-106 8,-88 -4,-52 8,-14 44,2 78,-16", 80, "4,-78 16,-98 36,-108"),
    "c": ("74,-86 44,-106 10,-88 -2,-52 10,-14 44,2 76,-18", 76, "4,-78 16,-98 36,-108"),
    "r": ("0,-104 L0,0 / 0,-60 16,-92 48,-103", 48, "-6,-98 -6,-74"),
    "s": ("64,-90 38,-106 10,-96 6,-72 34,-56 62,-42 62,-14 34,2 0,-12", 62, "6,-92 18,-105 34,-109"),
    "t": ("18,-150 L18,-26 32,0 54,-4 / -10,-104 L52,-104", 50, "12,-144 12,-122"),
}

def word(text, width, bend=2300):
    """What puts each letter in its place on an arch, and the scale that makes the word so wide."""
    gap = STROKE + 20
    whole, x, puts = sum(LETTERS[letter][1] + gap for letter in text) - gap + STROKE, STROKE / 2, []
    scale = width / whole
    for k, letter in enumerate(text):
        w = LETTERS[letter][1]
        t = ((x + w / 2) * scale - width / 2) / bend
        place = (width / 2 + bend * math.sin(t), bend * (1 - math.cos(t)) + (4, -4)[k % 2])
        turn = math.degrees(t) + (-1.2, 1.2)[k % 2]
        puts.append(lambda path, w=w, place=place, turn=turn: move(move(path, -w / 2, 0), *place, turn=turn, scale=scale, about="0,0"))
        x += w + gap
    return puts, scale

def letters(width=1130, text="Sizzlecrest"):
    """White hot at the top, golden below, on a red rim with a thick edge; the dot of the i burns."""
    puts, scale = word(text, width)
    strokes = [put(shape(LETTERS[letter][0], False)) for put, letter in zip(puts, text)]
    tongue = lambda *points: puts[text.index("i")](shape([(4 + a, b - 152, *r) for a, b, *r in points]))
    dot, core = tongue((8, -52, 3), (24, -22), (32, 0), (20, 24), (0, 30), (-22, 22), (-30, 0), (-18, -20)), tongue((4, -14, 2), (14, 6), (8, 20), (0, 23), (-12, 18), (-13, 6))
    runs, w = sum(strokes, []), STROKE * scale
    def rim(more, dy, colour): return [Ink(move(runs, 0, dy), None, colour, w + more), Ink(move(dot, 0, dy), colour), Ink(move(dot, 0, dy), None, colour, more)]
    through = [put(shape([(LETTERS[letter][1] / 2, -50), (LETTERS[letter][1] / 2 + .1, -50)], False))[0].curves[0][0] for put, letter in zip(puts, text)]
    a = line([(z.real, z.imag) for z in through], INK, 60) + rim(50, 16, INK) + rim(50, 0, INK) + rim(28, 14, "#8E2430") + rim(28, 0, "#DE4A34") + [Ink(move(runs, 0, 4), None, "#A82C30", w + 2)]
    a += [Ink(stroke, None, FACE, w) for stroke in strokes] + fill(dot, "#FFA02E") + fill(core, "#FFE9A0")
    return a + sum((line(put(shape(LETTERS[letter][2], False)), "#FFFFFF", 8) for put, letter in zip(puts, text)), [])

def pan(x=0, y=0, r=360):
    """Seen from above, its handle to the upper right."""
    a = part(tube([(x + r * .6, y - r * .48), (x + r * 1.0, y - r * .8)], 34, 27), IRON, light=(-5, -8), width=14)
    a += part(tube([(x + r * .98, y - r * .785), (x + r * 1.28, y - r * 1.02), (x + r * 1.56, y - r * 1.25)], 36, 42), RED, shine([(x + r * 1.02, y - r * .87), (x + r * 1.28, y - r * 1.08)], 11, .6, dot=False), light=(-8, -12), width=14)
    a += fill(oval(x + r * 1.54, y - r * 1.235, 12), INK)
    a += part(oval(x, y, r), IRON, light=(-r * .05, -r * .06), width=14)
    a += fill(oval(x + 4, y + 6, r * .86), IRON.dark) + fill(oval(x, y, r * .83), tones("#4A5574"))
    a += line([(x - r * .87, y - r * .2), (x - r * .66, y - r * .6), (x - r * .26, y - r * .86)], "#FFFFFF", 13, .55)
    return a

def egg(x=0, y=0, r=236):
    """Its yolk is money."""
    q = lambda *p: [(x + a * r, y + b * r) for a, b in p]
    white = q((-.1, -1), (.42, -.84), (.8, -.9), (1.04, -.5), (.88, -.06), (1.06, .4), (.72, .86), (.24, .8), (-.24, 1.02), (-.74, .78), (-.8, .34), (-1.1, -.04), (-.9, -.56), (-.5, -.66))
    a = part(white, EGG, line(q((.6, .62), (.76, .4), (.7, .14)), "#FFFFFF", 12, .9), light=(-14, -18), width=12)
    return a + coin(x, y - 6, r * .62, 12)

def bubbles(x, y, r):
    """Hot fat around the egg."""
    return sum((line(oval(x + dx * r, y + dy * r, k), "#C9D6F0", 5, .7) for dx, dy, k in ((-.7, .26, 12), (-.6, .44, 7), (-.42, -.6, 8), (.74, .16, 9), (.66, .34, 13), (.74, -.04, 6))), [])

def wisp(h=260, w=34):
    return brush([(30, h), (6, h * .68), (44, h * .34), (16, 0)], "#FFFFFF", w, both=True)

# ---------------------------------------------------------------------------------------------------- behind it
def awning(w=1300, h=150, n=10):
    """The shop's awning, as seen from under it."""
    each, a = w / n, []
    for k in range(n):
        x, tone = k * each, (tones("#E8503C"), tones("#FFF6E3", "#F0CFA0"))[k % 2]
        a += fill([(x, -60, 0), (x + each, -60, 0), (x + each, h, 0), (x + each * .5, h + 52), (x, h, 0)], tone) + fill([(x, h - 26, 0), (x + each, h - 26, 0), (x + each, h, 0), (x + each * .5, h + 52), (x, h, 0)], tone.shade)
    hem = [Run([c for k in range(n) for c in shape([(k * each, h, 0), ((k + .5) * each, h + 52), ((k + 1) * each, h, 0)], False)[0].curves], False)]
    return [Ink(move(hem, 0, 18), None, INK, 22, .16)] + a + line(hem, INK, 10)

def backdrop(w=1280, h=2800):
    """Warm, with everything that a kitchen needs in one tone on it."""
    a = rect(0, 0, w, h, "#FFB350>#EC6A3C")
    things = [
        shape(HAT), move(shape(poly(ring(50, 50, 48, 5, 27), 9)), turn=8), shape("50,6 78,40 88,70 72,98 50,104 28,98 12,70 22,40"),                                       # hat, star, egg
        shape("4,24!10 50,12 96,24!10 58,104!8 42,104!8"), shape("50,2 68,18 64,42 55,54! 58,108!6 42,108!6 45,54! 36,42 32,18"), shape("8,46! 92,46! 88,74 70,94!8 30,94!8 12,74")]    # slice, spoon, bowl
    for row in range(15):
        for column in range(6):
            x, y = 10 + column * 232 + 116 * (row % 2) - 60, 30 + row * 190
            thing = things[(column * 2 + row * 3) % len(things)]
            a += fill(move(thing, x, y), "#FFF1C4", .13)
    return a + fill(oval(w / 2, h / 2 - 140, 860), GLOW)

def logo_part(name, art, w=None, h=None, fitted=True):
    """Writes a picture, at its own size unless told otherwise, with its fades."""
    x0, y0, x1, y1 = bounds(art)
    if w: put(name, art, w, h, fitted=fitted)
    else: put(name, move(art, -x0, -y0), math.ceil(x1 - x0), math.ceil(y1 - y0), fitted=False)
    file = ASSETS / (name + ".svg")
    text = file.read_text()
    for marker, fade in FADES.items():
        if marker not in text: continue
        text = text.replace(f'"{marker}"', f'"url(#{re.search("id=.(.+?).[ >]", fade)[1]})"').replace('stroke-linejoin="round">', 'stroke-linejoin="round">' + fade, 1)
    file.write_text(text)

def draw():
    L = "UI/Logo/"
    for name, art in (("letters", letters()), ("pan", pan() + bubbles(0, 0, 360)), ("egg", egg()), ("steam", wisp()), ("awning", awning())): logo_part(L + name, art)
    logo_part(L + "backdrop", backdrop(), 1280, 2800, fitted=False)

if __name__ == "__main__": draw()
