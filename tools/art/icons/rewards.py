"""Pictures inside texts, rewards and penalties, and the section icons of the menus."""
from kit import *
from symbols import arrow_up, chop, film, lock, moon, shop, sun, tomato_slice, trophy

NINJA = tones("#5B4A86", "#3F3064", "#8E7BC0", "#2C2049")
DOUGH = tones("#D9A45A", "#B97B3C", "#F3CB8C", "#8F5A2A")
SACK = tones("#E3A85C", "#C07F3E", "#F5CC8E", "#96602C")

# ---------------------------------------------------------------------------------------------------- things, about 200 units large
def hat():
    """The chef's hat, 180 x 180."""
    folds = brush("66,112 60,92 64,72", CLOTH.dark, 8) + brush("118,112 124,92 118,74", CLOTH.dark, 8)
    crown = "40,112 8,84 20,44 54,38!2 90,6 128,38!2 160,46 172,86 140,112 136,140 90,146 44,140"
    a = part(crown, CLOTH, folds, light=(-12, -9))
    band = part("40,112!8 90,119 140,112!8 136,160!12 90,168 44,160!12", CLOTH, line("50,142 90,148 130,142", RED, 9),
            light=(-9, -8))
    return a + band

def knife():
    """Blade up, lying from the lower left to the upper right."""
    blade = part("60,-22!6 180,-22 222,-10 232,2!4 180,24 60,26!4", STEEL, line("72,14 180,12 216,4", "#FFFFFF", 6, .9),
            light=(-3, -10))
    ring_ = part(box(44, -29, 24, 60, 7, 0), GOLD, light=(-4, -6), width=8)
    grip = part("50,-20!6 6,-22 -26,-14 -30,8 -16,24 10,22 50,22!6", RED, *[fill(oval(x, 1, 5), "#FFD9C8") for x in (-8, 14, 34)],
            shine("-14,-8 4,-12", 6, .5, dot=False), light=(-4, -9))
    return move(grip + blade + ring_, turn=-48)

def mitt(tone=BLUE):
    dots = [fill(oval(x, y, 8), tone.light) for x, y in ((62, 48), (98, 34), (52, 90), (92, 78), (128, 62), (78, 122), (120, 108),
            (154, 92))]
    hand = "38,150! 22,104 26,48 66,10 112,24 126,72 134,86!4 158,58 184,76 172,112 142,140 136,154!"
    return part(hand, tone, *dots, shine("40,74 44,54 54,38", 9, .6, dot=False), veil=0, light=(-12, -8)) + \
        part("24,146!10 84,150 144,148!10 148,190!10 84,194 26,190!10", PAPER, line("40,170 84,173 132,170", RED, 8),
                light=(-8, -8))

def cookbook(tone=GREEN):
    back = part(box(14, 128, 150, 62, 15), tone, light=(-3, -7))
    pages = part(box(30, 140, 132, 32, 7), PAPER, line("44,158 152,157", PAPER.dark, 4), light=None, width=8)
    mark = part("112,150! 132,150! L133,204!3 L122,194!2 L111,204!3", RED, light=(-4, 0), width=7)
    cover = part(box(14, 6, 150, 148, 17), tone, line("40,0 41,160", tone.shade, 7), hat_mark(102, 80, 84, "#FFF6E3", tone.shade),
            shine("27,30 26,64", 7, .5, dot=False), light=(-9, -9))
    return move(back + pages + mark + cover, turn=-8)

def pot(tone=RED):
    """A pot in which coins boil, 190 wide."""
    heap = sum((coin(x, y, 25, 8, mark=False) for x, y in ((62, 66), (130, 66), (96, 52), (44, 88), (150, 88), (96, 86))), [])
    ears = part(box(0, 108, 190, 28, 10), tones("#8A5A3C"), light=(-2, -7), width=9)
    bowl = part("22,104! 168,104! 162,150 134,186!12 95,190 56,186!12 28,150", tone,
            shine("44,126 50,150 60,162", 9, .5, dot=False), light=(-13, -9))
    rim = part(box(12, 88, 166, 27, 12), tone, shine("30,101 76,101", 6, .5, dot=False), light=(-3, -7))
    return heap + ears + bowl + rim

def sack():
    """A sack full of coins, 190 wide and 200 high."""
    heap = sum((coin(a, b, 25, 8, mark=False) for a, b in ((66, 30), (126, 30), (96, 20))), [])
    body = part("64,74!8 128,74!8 158,108 184,158 176,190 150,198 96,201 42,198 16,190 8,158 34,108", SACK,
                brush("66,84 52,104 48,126", SACK.shade, 8) + brush("124,84 140,104 144,126", SACK.shade, 8), shine("32,130 24,152", 9, .5), light=(-14, -10))
    neck = part("50,36!8 66,42 80,36 96,43 112,36 126,42 142,36!8 134,60 128,74 64,74 58,60", SACK, light=(-8, -6))
    rope = part(box(56, 66, 80, 17, 8), RED, light=(-2, -5), width=8)
    return heap + neck + body + rope + coin(96, 140, 32, 8)

def ninja():
    """The Kitchen Ninja: masked, hatted, in a hurry."""
    ties = part("140,118 176,96 196,104!6 174,124 198,136!6 172,146 142,134", RED, light=(-4, -5), width=8)
    head = part(oval(90, 128, 74, 66), NINJA, light=(-10, -9))
    look = eye(68, 130, 10, 13) + eye(114, 130, 10, 13) + line("44,108 80,118 / 138,108 102,118", INK, 11)
    slit = part("30,110!16 90,104 152,110!16 150,148!18 90,154 32,148!18", SKIN, look, light=(-4, -6), width=8)
    band = part("20,104!6 90,92 160,104!6 158,84!6 90,74 22,84!6", RED, light=(-3, -6), width=8)
    return ties + head + slit + band + at(hat(), 89, 34, 136, turn=-4, lines=1)

def roach():
    """The uninvited guest."""
    brown = tones("#A65A32", "#7C3B22", "#D68C5C", "#5C2818")
    feelers = line("80,48 66,18 36,12 20,26 / 112,48 128,16 158,12 174,28", INK, 8)
    legs = line("52,104 24,96 12,108 / 50,132 20,134 10,152 / 56,160 32,176 32,194 / 142,104 170,96 182,108 / 144,132 174,134 184,152 / 138,160 162,176 162,194",
            INK, 9)
    body = part("97,74 136,92 148,130 132,172 97,196 62,172 46,130 58,92", brown, brush("97,92 98,140 97,188", brown.dark, 7),
            brush("66,104 60,132 68,160", brown.light, 8, both=True), light=(-12, -8))
    collar = part("97,62 132,72 140,94 97,104 54,94 62,72", tones("#C4743F", "#9A4E2B", "#E8A673", "#6E321C"), light=(-6, -7))
    head = part(oval(97, 56, 36, 29), brown, light=(-7, -6))
    eyes = part(oval(82, 48, 15, 17), CLOTH, fill(oval(86, 51, 6, 7), "#3B1A12"), light=None, width=6) + part(oval(113, 48, 15, 17),
            CLOTH, fill(oval(110, 51, 6, 7), "#3B1A12"), light=None, width=6)
    return feelers + legs + body + collar + head + eyes + line("90,74 98,78 106,73", INK, 5)

def hamster():
    fur = tones("#F7B04E", "#DB7F2E", "#FFD590", "#B8611F")
    ears = [i for x in (38, 146) for i in part(oval(x, 40, 27), fur, fill(oval(x, 44, 14), "#F79A8E"), light=(-4, -5))]
    face = "92,20 142,32 162,76 184,118 158,160 92,174 26,160 0,118 22,76 42,32"
    white = fill("92,96 126,84 150,104 190,120 160,180 92,184 24,180 -6,120 34,104 58,84", "#FFF6E3") + brush("92,14 92,40 92,66",
            fur.shade, 20)
    cheeks = fill(oval(32, 128, 17, 12), "#FF8A6A", .5) + fill(oval(152, 128, 17, 12), "#FF8A6A", .5)
    a = ears + part(face, fur, white, cheeks, veil=.13, lit=oval(84, 90, 88, 74))
    a += eye(56, 102, 11, 15) + eye(128, 102, 11, 15)
    return a + fill("82,118 92,115 102,118 92,128", "#D9475C") + line("92,128 92,138", INK, 6) + fill(box(85, 142, 15, 15, 4, 0),
            INK) + fill(box(88, 142, 9, 12, 2, 0), "#FFFFFF") + line("72,134 80,144 92,138 104,144 112,134", INK, 6)

def paid_chop():
    """Each chop brings more coins: not to be mistaken for faster ones."""
    return at(chop(), 66, 66, 132) + coin(124, 110, 38, 8)

def question(x, y, h, tone, width=17, rim=SOFT):
    k = h / 100
    path = [[(x - 24 * k, y - 24 * k), (x - 16 * k, y - 46 * k), (x + 6 * k, y - 50 * k), (x + 25 * k, y - 28 * k),
            (x + 4 * k, y - 2 * k), (x, y + 16 * k)], [(x, y + 44 * k), (x + .2, y + 44 * k)]]
    return [i for c, w in ((rim, width * 2), (tone, width)) for p in path for i in line(p, c, w)]

def plate(art, tone=BLUE, size=132):
    """An icon on a round plate of 180."""
    disc = part(oval(90, 90, 85), tone, line(oval(90, 90, 72), "#FFFFFF", 5, .55), light=(-9, -9))
    return disc + at(art, 92, 90, size)

def crossed(art, size=132):
    """A penalty: the thing on a red plate, with a way down."""
    return plate(art, tones("#F58A76", "#D9503F"), size) + at(arrow_up(40, 40, 36, RED), 146, 146, 62, turn=180)

def small(name, art): put("TextSprites/" + name, art, 64)

def draw():
    lean = lambda art, size: at(art, 32, 32, size)
    day = part(oval(32, 32, 27), BLUE, sun("#FFFFFF", 32, 32, 29), light=(-3, -4), width=5)
    night = part(oval(32, 32, 27), VIOLET, moon("#FFFFFF", 32, 32, 29), light=(-3, -4), width=5)
    small("coin", coin(32, 32, 32, 5)); small("star", star(32, 32, 34, width=5))
    small("OnPink/star", star(32, 32, 34, tones("#FFE6F0", "#F5BDD3", "#FFFFFF", "#D98AAA"), width=5))
    small("cut_value", lean(chop(), 64))
    small("kitchen_ninja", lean(ninja(), 64))
    small("online_investments_income", at(day, 27, 27, 52) + coin(48, 48, 16, 4, mark=False))
    small("offline_investments_income", at(night, 27, 27, 52) + coin(48, 48, 16, 4, mark=False))
    small("boiling_coins", lean(pot(), 64))
    small("online_arrow_up", arrow_up(32, 32, 29, BLUE, 5)); small("offline_arrow_up", arrow_up(32, 32, 29, VIOLET, 5))

    M = "ModifiersIcons/"
    income = shop(100, 12, .9) + arrow_up(168, 118, 38, GREEN, 8)
    put(M + "icon_investment_income", plate(income, BLUE, 124), 180); put(M + "icon_investment_income2", income, 180)
    put(M + "icon_boiling_coins", plate(pot(), tones("#8FD9EC", "#5DB6D2"), 122), 180); put(M + "icon_boiling_coins2", pot(), 180)
    put(M + "icon_star", plate(star(90, 90, 66), VIOLET, 112), 180)
    put(M + "icon_chop_speed", plate(paid_chop(), HOT, 130), 180)
    put(M + "offline_investment_bag", sack(), 180)
    put(M + "icon_lose_investment_income", crossed(shop(100, 12, .9), 112), 180)
    put(M + "icon_lose_coins", crossed(coin(60, 60, 60), 96), 180)

    put("Cof/cof_roach", roach(), 200)
    put("Popups/KitchenNinjaPopup/icon_buykitchenninja", ninja(), 240)
    U = "Menu/Upgrades/CKG/"
    for name, art in (("cap", hat()), ("knife", knife()), ("glove", mitt()), ("pet", hamster()), ("cookbook", cookbook())):
        put(f"{U}menu_upgrades_helpers_icon_{name}", art, 160)
    put(U + "Pets/hamster", hamster(), 160)
    put(U + "Cookbook/menu_cookbook_popup_icon_locked", locked(cookbook()) + at(lock(), 150, 150, 92), 200)

if __name__ == "__main__": draw()
