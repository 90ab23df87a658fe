"""The pictures of the kitchen-ups, 200 x 200."""
from kit import *
sys.path.append(str(Path(__file__).resolve().parent.parent / "stage"))
import blender
from goods import TOMATO, bow
from popups import DAY_SKY, H, NIGHT_SKY, W, WARM_SKY, night_stars, scene
from rewards import knife, roach
from symbols import clock, moon, shop

GLASS = tones("#DDF4F8", "#ABDDE8", "#FFFFFF", "#72B4C4")
SILVER = tones("#DCE6F1", "#B3C3D8", "#FFFFFF", "#8CA1BC")
HORN = tones("#D9984F", "#B06F33", "#F3C588", "#8A5228")
CARROT = tones("#FF9A3C", "#E06A22", "#FFC98A", "#C4561C")

def paycheck():
    """Two cheques, and what they are worth."""
    def cheque(tone):
        print_ = line("30,34 84,34 / 30,54 66,54", tone.shade, 8) + hat_mark(122, 46, 44, tone.shade)
        return part(box(6, 8, 156, 92, 12), tone, print_, line("30,78 48,70 62,82 80,72 98,80", INK, 5), light=(-7, -8))
    back = move(cheque(tones("#A9E3B4", "#74BE88")), 22, 6, turn=9)
    front = move(cheque(tones("#D6F5C8", "#A2D992")), 0, 54, turn=-7)
    return back + front + coin(150, 152, 36) + coin(106, 166, 28, mark=False)

def stars():
    return star(128, 74, 66, tones("#FFA9C9", "#EE6E9F"), turn=14, plain=True) + star(82, 116, 82, turn=-8)

def constant_investment():
    """A shop under a bell jar: no dust, no bailiff."""
    bell = "28,168! L28,92 40,38 100,12 160,38 172,92 L172,168!"
    sky = fill(bell, "#6A55B5") + at(moon("#FFE58A"), 134, 56, 30) + fill(oval(58, 60, 4), "#FFFFFF") + fill(oval(84, 38, 3), "#FFFFFF")
    inside = sky + at(shop(100, 60, .62, awning=VIOLET), 100, 118, 112)
    glass = [Ink(shape(bell), inside=inside)] + line(bell, INK, 9) + brush("46,124 46,82 62,50", "#FFFFFF", 11, both=True, alpha=.75)
    return part(oval(100, 10, 13), GOLD, light=(-3, -3), width=8) + glass + part(box(8, 158, 184, 34, 14), WOOD, shine("28,172 76,171", 7, .5, dot=False), light=(-3, -8))

def coffee():
    """The cup of the coffee break, with a coin for a biscuit."""
    steam = [i for x, s in ((72, .8), (108, 1)) for i in brush([(x, 48), (x - 11 * s, 32), (x + 9 * s, 16), (x - 2, -8)], "#FFFFFF", 15 * s, both=True)]
    ground = [i for x, s in ((72, .8), (108, 1)) for i in brush([(x, 50), (x - 11 * s, 32), (x + 9 * s, 16), (x - 2, -12)], "#D9A06A", 25 * s, both=True)]
    saucer = part(oval(92, 172, 92, 19), PAPER, line(oval(92, 168, 70, 10), RED, 5), light=(-4, -6))
    ear = line("150,84 184,82 178,122 138,134", INK, 32) + line("150,84 184,82 178,122 138,134", RED.base, 14)
    cup = part("18,66! 162,66! 156,116 130,158!12 90,165 50,158!12 24,116", RED, hat_mark(88, 116, 56, "#FFF6E3", RED.shade), shine("38,92 43,116", 9, .5), light=(-13, -8))
    rim = part(oval(90, 66, 73, 20), PAPER, light=None) + part(oval(90, 68, 58, 12), CHOCOLATE, fill(oval(80, 73, 42, 6), "#B87E5C"), light=None, width=0)
    return ground + steam + saucer + ear + cup + rim + coin(160, 160, 32, 8)

def blender_of(level): return blender.juice(0) + blender.lid(level) + blender.base(level)

def power_blender():
    """It runs, and everybody hears it."""
    jar = move(blender.juice(1) + move(blender.lid("power"), 4, -10, turn=7) + blender.base("power"), turn=5)
    noise = [i for p in ("-112,-226 -90,-206", "-124,-176 -98,-172", "-112,-124 -88,-134", "120,-206 100,-192", "126,-152 102,-154") for c, w in ((INK, 24), ("#FFE58A", 11)) for i in line(p, c, w)]
    return noise + jar

def vip_breakfast():
    """Breakfast under a lid with a bow."""
    tray = part("6,152!10 100,146 194,152!10 170,178 100,188 30,178", SILVER, line("26,162 62,170 100,171", "#FFFFFF", 6), light=(-5, -8))
    knob = part(oval(100, 26, 17, 14), GOLD, light=(-4, -5), width=8)
    dome = part("22,150!8 24,96 46,56 80,40 100,38 120,40 154,56 176,96 178,150!8 100,158", SILVER, brush("152,76 164,100 164,134", "#93A8C4", 12),
                fill("44,122 46,98 66,74 74,80 60,98 56,114", "#FFFFFF", .95), light=(-14, -5))
    sash = fill("88,34! 112,34! 118,156! 82,156!", RED) + line("88,40 82,154 / 112,40 118,154", INK, 7)
    return knob + dome + tray + [Ink(shape("22,150!8 24,96 46,56 80,40 100,38 120,40 154,56 176,96 178,150!8 100,158"), inside=sash)] + bow(100, 54, 1.15)

def slice_and_dice():
    """A knife in a hurry, and what is left of the carrot."""
    def disc(x, y, r, turn):
        return move(part(oval(x, y, r, r * .8), CARROT, fill(oval(x, y, r * .5, r * .38), CARROT.light), line(oval(x, y, r * .5, r * .38), CARROT.shade, 4), light=(-4, -5), width=8), turn=turn, about=f"{x},{y}")
    wind = line("6,44 40,30 / 2,78 30,66 / 10,112 32,102", INK, 21) + line("6,44 40,30 / 2,78 30,66 / 10,112 32,102", "#FFFFFF", 9)
    dice = sum((move(part(box(x - 15, y - 15, 30, 30, 6), TOMATO, light=(-4, -5), width=8), turn=t, about=f"{x},{y}") for x, y, t in ((150, 128, 20), (176, 166, -12))), [])
    return wind + at(knife(), 100, 78, 168, turn=8, lines=1) + disc(50, 160, 29, -14) + disc(104, 172, 25, 8) + dice

def horn_of_plenty():
    """A horn that pours coins."""
    tail = "92,44 60,22 26,26 10,52 18,78 34,72!6 36,56 52,50 70,70 82,112 92,158!8 180,92!8 146,62"
    rings = brush("52,26 46,38 50,52", HORN.dark, 7) + brush("88,42 72,56 70,74", HORN.dark, 8) + brush("124,52 94,74 82,112", HORN.dark, 8)
    horn = part(tail, HORN, rings, shine("32,36 46,32", 8, .6, dot=False), light=(-8, -12))
    mouth = move(part(oval(138, 126, 62, 27), tones("#F3C588", "#D9984F"), fill(oval(138, 126, 47, 16), "#7A4522"), light=(-4, -5)), turn=-37, about="138,126")
    heap = sum((coin(x, y, r, 8, mark=r > 26) for x, y, r in ((128, 118, 22), (158, 100, 22), (172, 128, 24), (132, 150, 24), (160, 158, 30), (104, 176, 20))), [])
    return horn + mouth + heap

def counter():
    """The stage of the blender's popup: the figure stands at its left, the switch hangs above the socket."""
    joints = [[(-10, y), (530, y)] for y in range(-6, 200, 52)] + [[(x + 52 * (y // 52 % 2), y - 2), (x + 52 * (y // 52 % 2), y + 42)] for y in range(0, 200, 52) for x in range(-52, 520, 104)]
    tiles = [i for joint in joints for i in line(joint, "#FFFFFF", 4, .35)] + fill(box(-20, 200, 560, 16, 0), "#F8D49B")
    socket = part(box(404, 150, 72, 62, 18), PAPER, fill(oval(428, 181, 5, 8), INK) + fill(oval(452, 181, 5, 8), INK), light=(-5, -6), width=8)
    return scene(DAY_SKY, "#D99A5B", tiles, front=[socket], horizon="-20,214! L540,214!")

def wire(is_on):
    """The blender's cable, plugged in or not."""
    way = "176,224 230,236 290,206 344,226 396,216 440,200" if is_on else "176,224 230,236 280,210 326,230"
    cable = line(way, INK, 19) + line(way, (GREEN if is_on else STEEL).base, 8)
    plug = part(box(414, 160, 52, 44, 12), GREEN, shine("426,174 426,190", 6, .6, dot=False), light=(-4, -6), width=8) if is_on else \
        move(line("372,220 392,220 / 372,238 392,238", INK, 15) + line("372,220 390,220 / 372,238 390,238", STEEL.base, 5) + part(box(324, 206, 48, 46, 12), GREY, light=(-4, -6), width=8), turn=6, about="340,230")
    spark = [i for p in ("394,148 382,134", "486,148 498,134", "440,138 440,122") for i in line(p, "#FFFFFF", 8)] if is_on else []
    return cable + plug + spark

def kept_levels(): return scene(NIGHT_SKY, "#6347AE", night_stars((80, 70, 12), (140, 130, 8), (452, 120, 10), (402, 40, 7), (60, 160, 7)), front=[shadow(262, 256, 120, 11) + at(constant_investment(), 260, 140, 236, lines=1)])

def longer_income():
    """Two clocks, and a horn that doesn't care what they say."""
    clocks = at(clock(60), 96, 150, 116, turn=-8) + at(clock(60), 424, 130, 132, turn=7)
    return scene(WARM_SKY, "#EFA046", front=[shadow(270, 256, 130, 11) + clocks + at(horn_of_plenty(), 258, 146, 222, lines=1) + sparkle(170, 52, 18) + sparkle(352, 44, 22)])

def testing(art): return at(art, 92, 92, 184) + at(roach(), 146, 142, 104, turn=24, lines=1)

def draw():
    K = "Menu/Upgrades/KitchenUps/"
    icons = {"paycheck": paycheck(), "stars": stars(), "constant_investment": constant_investment(), "coffee_boost": coffee(), "power_blender": power_blender(),
             "vip_breakfast": vip_breakfast(), "slice_and_dice": slice_and_dice(), "horn_of_plenty": horn_of_plenty(), "blender_locked": locked(blender_of("level-1")),
             "debug_stars": testing(star(90, 90, 90)), "debug_coins": testing(coin(90, 90, 90))}
    for level in range(1, 5): icons[f"blender{level}"] = blender_of(f"level-{level}")
    for name, art in icons.items(): put(K + name, art, 200)
    for name, art in (("blender", counter()), ("constant_investment", kept_levels()), ("extended_income", longer_income()), ("blender_wire_off", wire(False)), ("blender_wire_on", wire(True))): put("Popups/" + name, art, W, H, fitted=False)

if __name__ == "__main__": draw()
