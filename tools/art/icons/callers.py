"""Snapshots of the people who call: eight for each country, each with what they live by. A face's middle is 0,0."""
from kit import *

PALE, FAIR, TAN, BROWN, DARK = tones("#FFD9B8", "#F2B48C"), tones("#FBC796", "#E59B68"), tones("#E9A96F", "#C98048"), tones("#B87848", "#925632"), tones("#8A5638", "#683C28")
BLACK, GREY, WHITE, RUST, BLOND, CHESTNUT = tones("#4A3A4C", "#33263A"), tones("#B9B0BE", "#918699"), tones("#F6F1F4", "#D6CBD8"), tones("#D2693A", "#A8462A"), tones("#F3C766", "#D79A3A"), tones("#7D4A33", "#5A3024")
NAVY, TEAL, CREAM, STRAW = tones("#44618F", "#2F4670"), tones("#4FB3A2", "#328577"), tones("#FFF3D6", "#E8CB9C"), tones("#F4CF7A", "#D9A347")

# ---------------------------------------------------------------------------------------------------- hair behind and on the head
def behind(style, hair):
    if style == "long": return part("-54,-20 -46,-50 0,-62 46,-50 54,-20 62,44!14 0,56 -62,44!14", hair, light=(-6, -5), width=7)
    if style == "bun": return part(oval(0, -64, 23, 20), hair, light=(-4, -4), width=7)
    if style == "buns": return sum((part(oval(s * 42, -48, 18), hair, light=(-3, -4), width=7) for s in (-1, 1)), [])
    if style == "curls": return part(poly(ring(0, -14, 70, 11, 56), 13), hair, light=(-6, -7), width=7)
    if style == "tails": return sum((part([(s * 44, -8), (s * 70, 6), (s * 66, 50, 6), (s * 52, 44)], hair, light=(-3, -3), width=7) + fill(oval(s * 50, 2, 8), PINK.base) for s in (-1, 1)), [])
    return []

def above(style, hair):
    if style in ("bald", "none"): return []
    if style == "sides": return sum((part([(s * 50, -18), (s * 58, -2), (s * 55, 16), (s * 44, 12), (s * 45, -8)], hair, light=(-2, -3), width=6) for s in (-1, 1)), [])
    if style == "quiff": return part("-50,-8 -54,-36 -30,-62 14,-70 46,-58 52,-30 50,-8 38,-30 6,-34 -26,-26 -40,-26", hair, shine("-24,-50 0,-57", 5, .4, dot=False), light=(-4, -6), width=7)
    return part("-50,0 -54,-30 -32,-56 0,-61 32,-56 54,-30 50,0 40,-22 12,-32 -10,-40 -30,-22", hair, shine("-30,-40 -12,-51", 5, .4, dot=False), light=(-4, -6), width=7)

# ---------------------------------------------------------------------------------------------------- on the head
def brim(tone, band, crown=34): return part(oval(0, -32, 82, 19), tone, light=(-4, -5), width=7) + part([(-44, -34, 4), (-38, -34 - crown, 18), (38, -34 - crown, 18), (44, -34, 4), (0, -26)], tone, fill([(-50, -48, 0), (50, -48, 0), (50, -32), (0, -24), (-50, -32)], band), light=(-6, -5), width=7)
def peaked(tone, badge=GOLD): return part("-54,-34 -62,-62 -30,-82 30,-82 62,-62 54,-34 0,-42", tone, light=(-6, -6), width=7) + part("-52,-36!6 0,-46 52,-36!6 46,-22 0,-30 -46,-22", tones(tone.dark), light=None, width=6) + part(oval(0, -60, 10), badge, light=None, width=5)
def kerchief(tone): return part("-54,-6!6 -56,-40 -26,-64 26,-64 56,-40 54,-6!6 34,-32 0,-38 -34,-32", tone, sum((fill(oval(x, y, 4.5), "#FFFFFF", .85) for x, y in ((-36, -36), (-12, -50), (14, -48), (38, -36))), []), light=(-5, -6), width=7)
def beret(tone): return part("-54,-30 -64,-52 -20,-76 44,-70 62,-46 48,-28 0,-38", tone, shine("-36,-56 -12,-64", 5, .45, dot=False), light=(-5, -6), width=7) + line("2,-74 6,-84", INK, 8)
def cone(tone): return part("0,-92!10 88,-24!8 0,-14 -88,-24!8", tone, line("-8,-76 -50,-28 / 4,-76 8,-24 / 14,-72 58,-30", tone.shade, 4), light=(-8, -5), width=7)
def knitted(tone): return part("-52,-28! -48,-62 0,-80 48,-62 52,-28!", tone, light=(-6, -6), width=7) + part(box(-56, -42, 112, 22, 10, 1), tones(tone.light, tone.base), line("-36,-38 -36,-26 / -12,-38 -12,-26 / 12,-38 12,-26 / 36,-38 36,-26", tone.shade, 4), light=None, width=6)
def veil(): return fill("-62,-28 62,-28 56,60 -56,60", "#FFFFFF", .2) + line("-62,-28 -56,60 / 62,-28 56,60 / -32,-20 -30,58 / 32,-20 30,58 / -58,12 58,12 / -58,38 56,38", "#FFFFFF", 2.5, .6)

# ---------------------------------------------------------------------------------------------------- on the face
def moustache(hair): return part("0,17 16,14 34,26 38,17 33,36 12,33 0,27 -12,33 -33,36 -38,17 -34,26 -16,14", hair, light=(-2, -3), width=5)
def beard(hair): return part("-50,0 -40,18 -18,20 0,16 18,20 40,18 50,0 50,34 28,60 0,66 -28,60 -50,34", hair, fill(oval(0, 31, 12, 6), "#8E3B3B"), light=(-4, -5), width=6)
def glasses(tone=INK): return sum((fill(oval(s * 20, 0, 16), "#FFFFFF", .35) + line(oval(s * 20, 0, 16), tone, 5) for s in (-1, 1)), []) + line("-5,-2 5,-2", tone, 5)

def face(skin, kind, old=False):
    head = part("-51,-8 -42,-44 0,-60 42,-44 51,-8 48,26 26,50 0,55 -26,50 -48,26", skin, sum((fill(oval(s * 33, 17, 11, 7), "#F2705A", .35) for s in (-1, 1)), []), light=(-5, -6), width=7)
    ears = sum((part(oval(s * 51, 4, 10, 12), skin, light=(-2, -3), width=6) for s in (-1, 1)), [])
    eyes = {"open": sum((fill(oval(s * 20, 0, 6.5, 8.5), "#33191A") + fill(oval(s * 20 - 2, -3.5, 2.6), "#FFFFFF") for s in (-1, 1)), []),
            "glad": line("-28,2 -20,-6 -12,2 / 12,2 20,-6 28,2", "#33191A", 5.5), "tired": sum((fill(oval(s * 20, 3, 6.5, 5), "#33191A") + line([(s * 20 - 10, -3), (s * 20 + 10, -3)], skin.dark, 5) for s in (-1, 1)), [])}[kind]
    mouth = part("-15,27!4 0,30 15,27!4 10,41 0,44 -10,41", tones("#A23B42"), light=None, width=5) if kind == "glad" else line("-12,31 0,36 12,31", INK, 5)
    return ears + head + eyes + (line("-34,12 -28,15 / 34,12 28,15", skin.dark, 3.5) if old else []) + mouth

def nose(skin): return part(oval(0, 12, 10, 8.5), tones(skin.shade), shine("-4,9 0,8", 3.5, .6, dot=False), light=None, width=5)

def brows(tone): return line("-29,-15 -20,-19 -11,-16 / 11,-16 20,-19 29,-15", tone.shade, 6)

# ---------------------------------------------------------------------------------------------------- what they live by, about 60 wide
w = dict(width=6)
def wheel(): return line(oval(0, 0, 26), INK, 17) + line(oval(0, 0, 26), CHOCOLATE.base, 7) + line("-22,0 22,0 / 0,0 0,22", INK, 9) + part(oval(0, 0, 9), STEEL, light=None, **w)
def fish(): return part("-30,-2 -10,-18 14,-12 22,-2 38,-18!4 34,0 38,18!4 20,4 10,14 -12,16", HOT, light=(-3, -4), **w) + fill(oval(-15, -4, 4), INK)
def bee(): return sum((part(oval(x, -18, 12, 15, t), tones("#E9F6FB"), light=None, width=5) for x, t in ((-4, -20), (14, 20))), []) + part(oval(2, 4, 28, 19), GOLD, line("-6,-16 -8,24 / 10,-16 10,24", INK, 9), light=(-3, -4), **w) + fill(oval(-17, 1, 4), INK)
def umbrella(): return line("0,-4 0,30 10,34 14,26", INK, 8) + part("-38,0!3 -28,-28 0,-38 28,-28 38,0!3 25,-6 13,1 0,-6 -13,1 -25,-6", PINK, line("0,-36 -13,0 / 0,-36 13,0", PINK.shade, 4), light=(-4, -5), **w)
THINGS = {
    "tomato": lambda: part(oval(0, 4, 29, 26), RED, shine("-15,-4 -8,-11", 5), light=(-5, -6), **w) + part("0,-20 10,-30!2 12,-18 24,-14!2 8,-10 0,-4!2 -8,-10 -24,-14!2 -12,-18 -10,-30!2", LEAF, light=None, width=5),
    "anchor": lambda: line("0,-18 0,28 / -14,-8 14,-8 / -26,8 -18,24 0,30 18,24 26,8", INK, 19) + line("0,-18 0,28 / -14,-8 14,-8 / -26,8 -18,24 0,30 18,24 26,8", STEEL.base, 7) + line(oval(0, -25, 7), INK, 12) + line(oval(0, -25, 7), STEEL.base, 4),
    "clock": lambda: sum((part(oval(s * 18, -25, 11), GOLD, light=None, **w) for s in (-1, 1)), []) + part(oval(0, 2, 29), RED, light=(-4, -5), **w) + fill(oval(0, 2, 19), "#FFFDF4") + line("0,-10! 0,3! 9,7!", INK, 5),
    "brush": lambda: move(part(box(-7, -2, 14, 42, 6, 1), WOOD, light=None, **w) + part(box(-14, -14, 28, 16, 3, 0), STEEL, light=None, **w) + part("-14,-14! -13,-32 2,-42!3 13,-30 14,-14!", BLUE, light=(-3, -3), **w), turn=28),
    "bee": bee, "wheel": wheel,
    "cheese": lambda: part("-34,6!3 22,-24!4 34,2!3 34,24!4 -34,26!4", GOLD, line("-32,8 34,2", GOLD.shade, 5), fill(oval(-10, 17, 6), GOLD.shade), fill(oval(16, 14, 8), GOLD.shade), light=(-3, -4), **w),
    "fork": lambda: line("-12,-32 -12,-8 0,2 12,-8 12,-32 / 0,2 0,32", INK, 17) + line("-12,-32 -12,-8 0,2 12,-8 12,-32 / 0,2 0,32", STEEL.base, 7),
    "boat": lambda: part(box(2, -30, 16, 26, 3, 0), RED, light=None, **w) + part(box(-18, -14, 32, 18, 4, 0), PAPER, light=None, **w) + part("-38,2!3 38,-2!3 26,26!8 -26,26!8", BLUE, line("-34,9 34,7", "#FFFFFF", 4), light=(-4, -5), **w),
    "pie": lambda: part("-36,4!4 36,4!4 24,26!6 -24,26!6", STEEL, light=(-3, -4), **w) + part("-36,6 -28,-12 0,-20 28,-12 36,6 0,12", CRUST, line("-16,-10 -10,0 / 0,-14 0,-2 / 16,-10 10,0", CRUST.dark, 5), light=(-3, -4), **w),
    "pole": lambda: part(box(-13, -26, 26, 54, 6, 0), tones("#FFFFFF", "#DDE3EE"), line("-18,-8 18,-24 / -18,12 18,-4 / -18,32 18,16", RED.base, 8), light=None, **w) + sum((part(box(-17, y, 34, 13, 6, 0), GOLD, light=None, **w) for y in (-36, 24)), []),
    "quilt": lambda: part(box(-28, -28, 56, 56, 6, 1), PINK, rect(-28, -28, 28, 28, BLUE.base), rect(0, 0, 28, 28, GOLD.base), line("0,-26 0,26 / -26,0 26,0", "#FFFFFF", 4), light=None, **w),
    "torch": lambda: fill("-8,-12! 8,-12! 30,-48! -30,-48!", "#FFF1B0", .8) + part(box(-8, -4, 16, 38, 6, 0), NAVY, light=None, **w) + part("-14,-16!3 14,-16!3 9,0! -9,0!", STEEL, light=None, **w),
    "ball": lambda: part(oval(0, 0, 29), VIOLET, fill(oval(0, 0, 17), "#FFFFFF"), light=(-4, -5), **w) + line("-6,-5! 1,-10! 1,10!", INK, 6),
    "mill": lambda: line("0,0 0,36", INK, 11) + sum((part(move(shape("0,-3 10,-14 6,-36!3 -4,-34!3"), turn=t, about="0,0"), PAPER, light=None, **w) for t in (0, 120, 240)), []) + part(oval(0, 0, 6), GOLD, light=None, width=5),
    "robot": lambda: line("0,-34 0,-22", INK, 6) + fill(oval(0, -35, 5), RED.base) + part(box(-23, -24, 46, 34, 9, 1), TEAL, light=(-3, -4), **w) + sum((fill(oval(s * 10, -8, 6), "#FFFFFF") + fill(oval(s * 10, -8, 3), INK) for s in (-1, 1)), []) + part(box(-17, 12, 34, 22, 6, 1), STEEL, light=(-3, -3), **w),
    "kite": lambda: line("2,30 14,38 4,46", INK, 5) + part("0,-40!3 28,-6!3 0,32!3 -28,-6!3", RED, fill("0,-40 28,-6 0,-6", GOLD.base), fill("0,32 -28,-6 0,-6", GOLD.base), light=None, **w),
    "tea": lambda: line(oval(28, -2, 9), INK, 13) + line(oval(28, -2, 9), TEAL.base, 4) + part("-28,-16!3 28,-16!3 18,24!8 -18,24!8", TEAL, light=(-4, -5), **w) + brush("-8,-24 -14,-34 -4,-44", "#FFFFFF", 8, both=True) + brush("9,-24 3,-34 13,-44", "#FFFFFF", 8, both=True),
    "boot": lambda: part("-18,-32!4 10,-32!4 10,0 32,8 34,26!4 -18,26!4", CHOCOLATE, line("0,-18 10,-18 / 0,-6 10,-6", GOLD.base, 4), light=(-4, -4), **w) + line("-18,27 34,27", INK, 8),
    "lantern": lambda: line("0,-36 0,38", INK, 7) + part(oval(0, 0, 30, 24), RED, line("-12,-24 -16,0 -12,24 / 12,-24 16,0 12,24", GOLD.base, 4), light=(-4, -5), **w) + sum((part(box(-12, y, 24, 9, 3, 0), GOLD, light=None, width=5) for y in (-29, 20)), []),
    "fish": fish,
    "noodles": lambda: part("-30,-4!3 30,-4!3 18,26!8 -18,26!8", BLUE, light=(-4, -5), **w) + part(oval(0, -6, 30, 11), CREAMY, line("-18,-6 -6,-12 6,-2 18,-8", CREAMY.dark, 4), light=None, **w) + line("0,-10 24,-40 / 10,-8 34,-34", INK, 8) + line("0,-10 24,-40 / 10,-8 34,-34", RED.base, 3),
    "umbrella": umbrella,
    "panda": lambda: sum((part(oval(s * 21, -20, 11), BLACK, light=None, width=5) for s in (-1, 1)), []) + part(oval(0, 2, 31, 27), tones("#FFFFFF", "#DDD6E2"), sum((fill(oval(s * 12, 0, 9, 11, 24 * s), BLACK.base) + fill(oval(s * 11, -1, 3), "#FFFFFF") for s in (-1, 1)), []), fill(oval(0, 11, 5, 4), INK), light=(-4, -4), **w)}

def person(skin, hair, style, coat, thing, hat=(), extra=(), eyes="open", old=False):
    """From back to front: hair, coat, head, what is on it, and the thing in front."""
    a = behind(style, hair) + part("-70,104 -64,72 -28,54 0,60 28,54 64,72 70,104", coat, brush("-20,60 0,78 22,60", coat.shade, 8, both=True), light=(-6, -5), width=7)
    a += face(skin, eyes, old) + (above(style, hair) if not hat or style == "sides" else []) + brows(hair if hair is not WHITE else GREY)
    return a + list(extra) + nose(skin) + list(hat) + move(THINGS[thing](), 44, 44, turn=6, about="0,0")

PEOPLE = {
    "Italy": [
        person(TAN, CHESTNUT, "long", GREEN, "tomato", brim(STRAW, RED.base), eyes="glad"),
        person(TAN, GREY, "sides", tones("#FFFFFF", "#C9D8EA"), "anchor", peaked(NAVY), moustache(GREY)),
        person(PALE, WHITE, "bun", VIOLET, "clock", extra=glasses(GOLD.shade), old=True),
        person(FAIR, BLACK, "short", BLUE, "brush", beret(RED), moustache(BLACK), eyes="glad"),
        person(FAIR, RUST, "long", CREAM, "bee", veil() + brim(CREAM, GOLD.base), eyes="glad"),
        person(TAN, BLACK, "sides", NAVY, "wheel", peaked(TEAL), beard(BLACK)),
        person(PALE, BLOND, "tails", PINK, "cheese", kerchief(BLUE)),
        person(PALE, GREY, "sides", CHOCOLATE, "fork", extra=glasses() + moustache(GREY), eyes="tired", old=True)],
    "USA": [
        person(FAIR, WHITE, "sides", NAVY, "boat", knitted(RED), beard(WHITE), eyes="glad"),
        person(DARK, GREY, "curls", GOLD, "pie", extra=glasses(RED.base), eyes="tired"),
        person(FAIR, CHESTNUT, "quiff", tones("#FFFFFF", "#C9D8EA"), "pole", extra=moustache(CHESTNUT)),
        person(BROWN, BLACK, "bun", TEAL, "quilt", eyes="glad"),
        person(DARK, BLACK, "sides", NAVY, "torch", peaked(NAVY), eyes="tired"),
        person(PALE, BLOND, "curls", PINK, "ball", extra=glasses(VIOLET.base), eyes="glad", old=True),
        person(TAN, RUST, "sides", BLUE, "mill", brim(CHOCOLATE, RED.base, 40), beard(RUST)),
        person(FAIR, RUST, "tails", GREEN, "robot", eyes="glad")],
    "China": [
        person(FAIR, GREY, "sides", BLUE, "kite", extra=moustache(GREY), eyes="glad", old=True),
        person(PALE, BLACK, "bun", GREEN, "tea"),
        person(TAN, WHITE, "sides", CHOCOLATE, "boot", extra=beard(WHITE), eyes="glad", old=True),
        person(PALE, BLACK, "buns", RED, "lantern", eyes="glad"),
        person(FAIR, BLACK, "quiff", TEAL, "fish", extra=glasses(), eyes="tired"),
        person(PALE, BLACK, "long", CREAM, "noodles", kerchief(RED)),
        person(TAN, GREY, "long", VIOLET, "umbrella", cone(STRAW), old=True),
        person(FAIR, BLACK, "short", GREEN, "panda", eyes="glad")]}

WALLS = {"Italy": ("#BFE6EE", "#FFE3A6", "#F9C9B0"), "USA": ("#FFE08A", "#BFE8DC", "#F9B9C4"), "China": ("#FFD9A0", "#F6B8A6", "#CDE9C4")}

def snapshot(country, number):
    """A photo with its paper edge and a strip of tape."""
    frame_ = box(-84, -96, 168, 176, 8, 1)
    wall = WALLS[country][number % 3]
    a = part(box(-98, -110, 196, 216, 10, 1), tones("#FFFFFF", "#E9DDD0"), light=(-5, -6), width=8)
    a += [Ink(shape(frame_), inside=rect(-90, -100, 180, 190, wall) + fill(oval(-30, -60, 90, 80), "#FFFFFF", .28) + PEOPLE[country][number])] + line(frame_, "#C9A98E", 4)
    return a + move(fill(box(-34, -122, 68, 26, 3, 0), "#FFE58A", .92), turn=-4)

def draw():
    for country, people in PEOPLE.items():
        for number in range(len(people)): put(f"Phone/{country}/caller-{number + 1}", snapshot(country, number), 210, 240)

if __name__ == "__main__": draw()
