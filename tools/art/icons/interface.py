"""Panels, buttons, rows, bars and badges: assets/UI."""
from kit import *

def under(outline, drop, alpha=.18):
    return fill(move(shape(outline), 0, drop), INK, alpha)

# ---------------------------------------------------------------------------------------------------- buttons
LOOKS = {"green": GREEN, "pink": PINK_BUTTON, "gold": GOLD_BUTTON, "red": RED, "purple": VIOLET, "blue": BLUE,
         "cream": tones("#FFF0CF", "#DFB173", "#FFFFFF")}
W, H, LIP = 240, 136, 14                                                                  # 130 of the button, 6 of its shadow

def button(name, outline, h, tone, sign=lambda x, y: [], gleam=None, slice=None):
    """A button and its pushed twin, which is 12 units lower: the face sinks into the lip and stays where the feet are."""
    def draw(path, lip, tone, bright, drop):
        x0, y0, x1, y1 = bounds(path)
        face = fill(move(path, 0, -lip), mix(tone.base, tone.shade, .5)) + fill(move(path, 0, -lip - 4), tone.base)
        face += upper_rim(path, 9, "#FFFFFF", .4) if bright else upper_rim(path, 9, tone.shade, .8)
        face += sign((x0 + x1) / 2, (y0 + y1 - lip) / 2)
        if bright: face += shine(gleam or [(x0 + 26, y0 + 28), (x0 + 36, y0 + 24), (x0 + 48, y0 + 22)], 8, .65, dot=not gleam)
        return under(path, drop) + part(path, tones(tone.shade), face, light=None, width=8)
    path = shape(outline(h))
    wide = round(bounds(path)[2] + 4)
    pressed = tone._replace(base=mix(tone.base, tone.shade, .22))
    put(f"UI/Buttons/{name}", draw(path, LIP, tone, True, 6), wide, h, slice, fitted=False)
    put(f"UI/Buttons/{name}_pushed", draw(shape(outline(h - 12)), 3, pressed, False, 4), wide, h - 12,
        slice and (slice[0], slice[1], slice[2], slice[3] - 8), fitted=False)

def flat_button():
    """What can't be used lies flat and pale beside the others, so that nobody needs colours to tell."""
    for name, h, low, face in (("grey", H, 66, "#E2D5C2"), ("grey_pushed", H - 12, 58, "#D5C6B0")):
        put(f"UI/Buttons/{name}", part(frame(W, h, 42, 2.5, 8, 6), tones(face), light=None, width=8, line="#8F7962"), W, h, (80, 50, 62, low), fitted=False)

def cross(x, y, r, width, colour, edge, edge_width=9):
    sign = [(x - r, y - r), (x + r, y + r)], [(x + r, y - r), (x - r, y + r)]
    return [i for c, w in ((edge, width + 2 * edge_width), (colour, width)) for p in sign for i in line(p, c, w)]

def plus(x, y, r, width, colour, edge, edge_width=9):
    sign = [(x - r, y), (x + r, y)], [(x, y - r), (x, y + r)]
    return [i for c, w in ((edge, width + 2 * edge_width), (colour, width)) for p in sign for i in line(p, c, w)]

def gear(x, y, r, tone, hole, width=0):
    teeth = []
    for i in range(8):
        for turn, k in ((-.235, .76), (-.15, 1), (.15, 1), (.235, .76)):
            a = math.pi / 4 * i + turn
            teeth.append((x + r * k * math.cos(a), y + r * k * math.sin(a)))
    return part(poly(teeth, r * .09), tone, fill(oval(x, y, r * .33), hole), light=None if not width else (-4, -6), width=width)

def plane(x, y, tone):
    """Seen from above, on its way to the upper right."""
    body = "0,-40 9,-28 10,-10! 40,10!5 40,20!5 10,11! 7,26! 18,35!4 18,41!4 0,37 -18,41!4 -18,35!4 -7,26! -10,11! -40,20!5 -40,10!5 -10,-10! -9,-28"
    path = move(shape(body), turn=42, about="0,0")
    return move(line(path, tone.shade, 13) + fill(path, "#FFFFFF"), x, y)

def buttons():
    for name, tone in LOOKS.items():
        button(name, lambda h: frame(W, h, 42, 2.5, 8, 6), H, tone, slice=(80, 50, 62, 66))
    flat_button()
    disc = lambda h: oval(58, 4 + (h - 14) / 2, 54, (h - 14) / 2)
    button("close", disc, 124, RED, lambda x, y: cross(x, y + 1, 16, 13, "#FFFFFF", RED.shade, 7), gleam="18,44 23,33 32,24")
    button("plus", lambda h: frame(126, h, 33, 2, 8, 6), 134, GREEN, lambda x, y: plus(x, y + 1, 22, 17, "#FFFFFF", GREEN.shade, 8),
            gleam="20,38 23,27 33,21")
    button("plane", disc, 124, BLUE, lambda x, y: plane(x, y + 2, BLUE), gleam="18,44 23,33 32,24")
    button("gear", disc, 124, PAPER, lambda x, y: gear(x, y + 1, 35, tones(SOFT), PAPER.base), gleam="18,44 23,33 32,24")
    button("back", disc, 124, PAPER, lambda x, y: line([(x + 11, y - 25), (x - 15, y + 1, 0), (x + 11, y + 27)], SOFT, 18), gleam="18,44 23,33 32,24")

# ---------------------------------------------------------------------------------------------------- panels
def panel(name, w, h, colours, paper=lambda path: [], slice=90):
    """Cream paper with a white inner rim and a flat shadow."""
    path = frame(w, h, 56, 4, 10, 12)
    inner = box(21, 21, w - 42, h - 54, 44, bow=4)
    art = fill(box(9, 40, w - 18, h - 44, 58), INK, .18)
    art += fill(path, "#FFFFFF") + fill(move(inner, 0, 4), mix(colours[-7:], "#D98A3C", .22)) + fill(inner, colours) + paper(inner)
    art += [Ink(path, None, INK, 10)]                            # all parts lie within each other: no clip, which is slow on so large a picture
    put(name, art, w, h, (slice, slice, slice, slice), fitted=False)

def checks(inner):
    """Table-cloth checks, so pale that text lies on them quietly."""
    x0, y0, x1, y1 = bounds(inner)
    size = 56
    across = [poly([(x, y0), (x + 28, y0), (x + 28, y1), (x, y1)], 0) for x in range(48, int(x1), size)]
    down = [poly([(x0, y), (x1, y), (x1, y + 28), (x0, y + 28)], 0) for y in range(48, int(y1), size)]
    return [Ink(inner, inside=fill(sum(across, []), "#FFC985", .15) + fill(sum(down, []), "#FFC985", .15))]

def panels():
    panel("UI/popup_panel", 640, 640, "#FFF8E8>#FFE4B8")
    panel("UI/menu_panel", 1236, 1420, "#FFF1D6>#FFE3BC", checks)
    cream = "#FFFBEF"
    def card(name, w, h, r, face, edge, low=None, width=5, bow=2.5, slice=None):
        path = frame(w, h, r, bow, width, 6 if low else 0)
        art = (fill(move(path, 0, 6), low) if low else []) + part(path, tones(face), light=None, line=edge, width=width)
        s = slice or round(r + 10)
        put("UI/" + name, art, w, h, (s, min(s, h // 2 - 2), s, min(s, h // 2 - 2)), fitted=False)
    card("cell", 1164, 436, 52, cream, "#DDB376", "#EFCB98")
    card("row_online", 480, 126, 44, "#D0EDF2", "#86D3DE", width=4)
    card("row_offline", 480, 126, 44, "#E6DEF7", "#BDA9EA", width=4)
    card("row_stars", 480, 126, 44, "#FFE3EC", "#F7AECB", width=4)
    card("row_locked", 780, 118, 44, "#DCCBB4", "#C3AD90", width=4)
    card("badge_count", 124, 72, 30, "#FBE0B4", "#EBC98F", width=4)
    card("badge_max", 124, 72, 30, GOLD.base, GOLD.shade, width=4)
    card("tag_gold", 160, 88, 38, "#FFD45E", INK, "#B98A5A", width=7)
    card("pill", 160, 80, 36, "#FFE9C4", "#E3B87C", width=4)
    card("inset", 320, 200, 40, "#FBE7C6", "#E9C592", width=4)
    card("text_field", 480, 112, 36, "#FFFFFF", SOFT, width=7)
    card("card_selected", 320, 320, 48, "#FFF3C4", GOLD.shade, "#EFCB98", width=9)

def ribbon(name, tone, w=860):
    """The title's ribbon: ends folded behind it, the middle arched; the middle may stretch by a third."""
    arch, back = 15 * w / 860, tones(mix(tone.base, tone.shade, .85), mix(tone.shade, "#5A1428", .25))
    art, mid, third = [], w / 2, 82 + (w - 164) * .26
    for flip in (False, True):
        turn = lambda what: move(what, flip=flip, about=f"{mid},0") if flip else what
        art += part(turn(shape("8,56!6 L136,40! L136,162!4 L8,176!7 L32,115!6")), back, light=None, width=9)
        art += part(turn(poly("86,143 136,136 136,162", 3)), tones(back.shade), light=None, width=8)
    edge = lambda y: [(third, y + arch * .27), (mid, y), (w - third, y + arch * .27)]
    face = [(82, 5 + arch, 9), *edge(5), (w - 82, 5 + arch, 9), (w - 82, 129 + arch, 9), *edge(129)[::-1], (82, 129 + arch, 9)]
    stitches = []
    for c in shape([(98, 18 + arch), *edge(19), (w - 98, 18 + arch)], False)[0].curves:
        n = max(2, round(abs(c[3] - c[0]) / 17))
        for k in range(n):
            z, end = ((1 - t) ** 3 * c[0] + 3 * t * (1 - t) ** 2 * c[1] + 3 * t * t * (1 - t) * c[2] + t ** 3 * c[3]
                    for t in (k / n, (k + .55) / n))
            stitches.append(Run([(z, z + (end - z) / 3, end - (end - z) / 3, end)], False))
    low = [r for r in move(stitches, 0, 97) if not 190 < r.curves[0][0].real < w - 200]
    art += part(face, tone, fill(move(shape(face), 0, -8), tone.base), upper_rim(face, 10, "#FFFFFF", .32),
                [Ink(stitches + low, None, mix(tone.base, tone.shade, .8), 4)], light=(0, -8), width=9)
    put(name, art, w, 182, (150, 0, 150, 0), fitted=False)

# ---------------------------------------------------------------------------------------------------- top of the screen
def hud():
    bar = lambda w, h, r: under(frame(w, h, r, 1, 8, 6), 6) + part(frame(w, h, r, 1, 8, 6), PAPER, light=(-4, -9), width=8)
    put("UI/hud_capsule", bar(360, 124, 30), 360, 124, (44, 44, 44, 50), fitted=False)
    put("UI/hud_tongue", under(box(5, -30, 262, 99, 30, 1), 5) + part(box(5, -30, 262, 99, 30, 1), tones("#F8D9A4", "#EDC283"), light=(-3, -7), width=8),
        272, 80, (44, 10, 44, 46), fitted=False)
    put("UI/hud_tongue_full", part(box(9, -30, 254, 95, 26, 1), tones("#FFD45E", "#F5B23A"), light=(-3, -7), width=0),
        272, 80, (44, 10, 44, 46), fitted=False)
    put("UI/mission_capsule", bar(700, 138, 61), 700, 138, (74, 60, 74, 70), fitted=False)
    for name, tone in (("blue", BLUE), ("green", GREEN), ("gold", GOLD), ("violet", VIOLET)):
        art = part(oval(68, 68, 63), tone, shine("22,62 30,40 50,25", 10, .6, dot=False), light=(-9, -9), width=9)
        put(f"UI/disc_{name}", art, 136, 136, fitted=False)

def bars():
    for size, h, line_width in (("", 68, 8), ("_small", 44, 7)):
        back = frame(300, h, h / 2 - line_width / 2 - .6, .6, line_width)
        put(f"UI/progress{size}_back", part(back, tones("#E5B87F", "#C98F58"), upper_rim(back, 9, "#B97C46", .75), light=None, width=line_width),
            300, h, (h // 2, h // 2 - 2, h // 2, h // 2 - 2), fitted=False)
        inset = h - 2 * line_width
        for name, tone in (("green", GREEN), ("blue", BLUE), ("gold", GOLD), *([] if size else [("violet", VIOLET)])):
            body = box(0, 0, 240, inset, inset / 2, 0)
            stripes = [fill(poly([(x, inset), (x + inset * .7, 0), (x + inset * .7 + 22, 0), (x + 22, inset)], 0), "#FFFFFF", .18)
                    for x in (40, 84, 150, 194)] if not size and name == "gold" else []
            gloss = rect(inset * .45, inset * .17, 240 - inset * .9, inset * .13, "#FFFFFF", .5) if size else []
            art = part(body, tone, *stripes, gloss, light=(2, -inset * .2), width=0)
            put(f"UI/progress{size}_{name}", art, 240, inset, (inset // 2 + 1, inset // 2 - 1, inset // 2 + 1, inset // 2 - 1),
                    fitted=False)

    put("UI/progress_gloss", line("5,5 L40,5 / 56,5 L57,5", "#FFFFFF", 8, .7), 62, 10, fitted=False)

def toggles():
    track = frame(172, 102, 43, 1, 8, 6)
    on = fill(move(shape(track), 0, -7), GREEN.base) + upper_rim(track, 10, GREEN.shade, .6)
    on += line("24,50 35,61! 56,37", GREEN.shade, 21) + line("24,50 35,61! 56,37", "#FFFFFF", 10)
    put("UI/toggle_on", under(track, 6) + part(track, tones(GREEN.shade), on, light=None, width=8), 172, 102, fitted=False)
    off = fill(move(shape(track), 0, -7), GREY.base) + upper_rim(track, 10, GREY.shade, .7) + line(oval(130, 48, 13), GREY.shade,
            18) + line(oval(130, 48, 13), "#FFFFFF", 8)
    put("UI/toggle_off", under(track, 6) + part(track, tones(GREY.shade), off, light=None, width=8), 172, 102, fitted=False)
    grip = line("36,36 36,62 / 50,36 50,62 / 64,36 64,62", "#E3BC85", 6)
    put("UI/toggle_knob", fill(oval(50, 56, 46), INK, .18) + part(oval(50, 50, 45.5), PAPER, grip, light=(-3, -8), width=8), 100,
            104, fitted=False)

def speech():
    path = frame(480, 246, 56, 4, 9, 8)
    put("UI/bubble", under(path, 8) + part(path, tones("#FFFDF6", "#F6DDB4"), light=(-4, -9), width=9), 480, 246, (90, 90, 90, 100),
            fitted=False)
    tail = "6,0! L94,0! 78,40 24,78!7 30,40"                                              # its open top hides the bubble's line
    art = part(tail, tones("#F6DDB4"), fill("2,-9! L88,-9! 70,34 24,70!7 24,34", "#FFFDF6"), rect(0, -4, 100, 7, "#F6DDB4"),
            light=None, width=0)
    art += line("6,0 30,40 24,78!7 78,40 94,0", INK, 9)
    put("UI/bubble_tail", art, 100, 86, fitted=False)
    art = part("6,64! 50,6!9 94,64!", tones("#FFFDF6"), light=None, width=0) + line("11,53! 50,6!9 89,53", INK, 9)
    put("UI/bubble_arrow", art, 100, 66, fitted=False)

def tabs():
    art = rect(0, 0, 1280, 220, "#FBE3B6>#F0C88F") + rect(0, 0, 1280, 9, INK) + rect(0, 9, 1280, 10, "#FFF8E6")
    put("UI/tab_bar", art, 1280, 220, (40, 30, 40, 40), fitted=False)
    path = box(7, 7, 262, 360, 46, 2)
    face = fill(path, GOLD.base) + fill(box(20, 20, 236, 360, 32, 2), "#FFFFFF") + fill(box(24, 25, 228, 360, 28, 2),
            "#FFFDF4>#FFE9B0")
    put("UI/tab_active", part(path, GOLD, face, light=None, width=9), 276, 300, (70, 70, 70, 20), fitted=False)
    put("UI/tab_separator", line("4,4 L4,124", "#DDAE70", 6) + line("8,5 L8,123", "#FFF1CF", 2.5), 12, 128, (0, 10, 0, 10),
            fitted=False)

def title_ends():
    """A line with a bead at the end that points to the title."""
    for name, bead, flip in (("left", 52, False), ("right", 8, True)):
        ends = "2,10 L44,10" if not flip else "16,10 L58,10"
        art = line(ends, "#E3BC85", 5) + fill(oval(bead, 10, 7), "#E3BC85")
        put(f"UI/title_{name}", art, 60, 20, (6, 0, 40, 0) if not flip else (40, 0, 6, 0), fitted=False)

def badges():
    art = fill(oval(36, 41, 33), INK, .18) + part(oval(36, 36, 32), RED, line(oval(36, 36, 25), "#FFFFFF", 3.5, .9), light=(-4, -5),
            width=8)
    put("UI/badge_notification", art, 72, 76, fitted=False)
    path = frame(230, 122, 36, 2, 8, 6)
    art = under(path, 6) + part(path, tones(BLUE.shade), fill(move(shape(path), 0, -9), BLUE.base), upper_rim(path, 9), light=None,
            width=8)
    put("UI/modifier_capsule", art, 230, 122, (50, 48, 50, 56), fitted=False)
    path = frame(230, 122, 36, 2, 8, 6)
    art = under(path, 6) + part(path, tones(RED.shade), fill(move(shape(path), 0, -9), RED.base), upper_rim(path, 9), light=None,
            width=8)
    put("UI/modifier_capsule_bad", art, 230, 122, (50, 48, 50, 56), fitted=False)
    put("UI/clock_back", part(oval(56, 56, 51), tones("#FBE3BF", "#E9C28E"), light=(-4, -6), width=9), 112, 112, fitted=False)
    put("UI/clock_fill", part(oval(41, 41, 41), GOLD, line(oval(41, 41, 38.5), GOLD.shade, 5),
            shine("15,34 21,21 33,13", 6, .7, dot=False), light=None, width=0), 82, 82, fitted=False)

def plates():
    rims = {"red": "#F5806C", "green": "#9CD67E", "blue": "#6FCBD8", "violet": "#B59BEA", "gold": "#FFCB52", "pink": "#FF94BC",
            "orange": "#F9A35C", "teal": "#72C7A9", "locked": "#D5C5B0"}
    for name, rim in rims.items():
        dull = name == "locked"
        edge, paper = ("#C3AD90", "#EFE6D8") if dull else ("#C7A06A", "#FFF1D4")
        dot = [oval(x, y, 5) for x, y in ring(160, 160, 135, 28)]
        art = fill(oval(160, 172, 154), INK, .13) + fill(oval(160, 160, 160), edge) + fill(oval(160, 160, 156), "#FFFFFF"
                if not dull else "#F5EEE3")
        art += fill(oval(160, 160, 148), rim) + fill(sum(dot, []), "#FFFFFF", .95) + fill(oval(160, 160, 121), "#FFFFFF"
                if not dull else "#F5EEE3")
        art += fill(oval(160, 160, 115), mix(paper, edge, .25)) + fill(oval(161, 163, 113), paper)
        put(f"UI/plate_{name}", art, 320, 328, fitted=False)

def lights():
    put("UI/sparkle", sparkle(40, 40, 40), 80, fitted=False)
    raw("UI/shadow_soft", 200, 60, '<defs><radialGradient id="a"><stop offset=".3" stop-color="#4B2417" stop-opacity=".3"/><stop offset="1" stop-color="#4B2417" stop-opacity="0"/></radialGradient></defs><ellipse cx="100" cy="30" rx="100" ry="30" fill="url(#a)"/>')
    raw("UI/list_fade", 64, 24, '<linearGradient id="a" x2="0" y2="1"><stop stop-color="#FFFFFF"/><stop offset="1" stop-color="#FFFFFF" stop-opacity="0"/></linearGradient><path d="M0 0h64v24h-64z" fill="url(#a)"/>')
    raw("UI/glow", 400, 400, '<defs><radialGradient id="a"><stop stop-color="#FFF6C8"/><stop offset=".35" stop-color="#FFE58A" stop-opacity=".75"/><stop offset="1" stop-color="#FFD45C" stop-opacity="0"/></radialGradient></defs><circle cx="200" cy="200" r="200" fill="url(#a)"/>', is_soft=True)
    put("UI/spotlight", fill(box(2, 2, 196, 196, 56, 1), "#FFF6D6"), 200, 200, (64, 64, 64, 64), fitted=False)
    # Large enough to be stretched over the whole screen.
    rays = ""
    for i in range(12):
        a, spread = math.pi / 6 * i, (.13, .09)[i % 2]
        (x0, y0), (x1, y1) = ((600 + 600 * math.cos(t), 600 + 600 * math.sin(t)) for t in (a - spread, a + spread))
        rays += f"M600 600L{x0:.1f} {y0:.1f}L{x1:.1f} {y1:.1f}z"
    raw("UI/rays", 1200, 1200, f'<defs><radialGradient id="a" gradientUnits="userSpaceOnUse" cx="600" cy="600" r="600"><stop stop-color="#FFFFFF" stop-opacity=".9"/><stop offset=".55" stop-color="#FFF3C0" stop-opacity=".5"/><stop offset="1" stop-color="#FFE99A" stop-opacity="0"/></radialGradient></defs><path d="{rays}" fill="url(#a)"/>', is_soft=True)

def draw():
    buttons(); panels(); hud(); bars(); toggles(); speech(); tabs(); badges(); title_ends(); plates(); lights()
    for name, tone in {"ribbon": tones("#E8643F", "#BE3C2C", "#FF9E78"), "ribbon_green": GREEN, "ribbon_blue": BLUE, "ribbon_violet": VIOLET,
                       "ribbon_gold": GOLD_BUTTON, "ribbon_pink": PINK_BUTTON}.items():
        ribbon("UI/" + name, tone); ribbon("UI/" + name.replace("ribbon", "ribbon_short"), tone, 580)

if __name__ == "__main__": draw()
