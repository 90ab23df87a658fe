"""The medals of achievements: a round picture for each, and the bottle caps in which they and the investments' pictures stand."""
import interface, microwave
from rewards import *
from goods import tomato
from won import paw

SKY = tones("#8FD3EE", "#5FB0D6", "#C9EEFB")
LIME = tones("#B7DE7C", "#8CBF52", "#DDF3B4")
PEACH = tones("#FFC48C", "#F09A5B", "#FFE3C4")
LILAC = tones("#C8B4EE", "#9F86D2", "#E6DBFA")
ROSE = tones("#F9A3A0", "#E0726F", "#FFD2D0")
BUTTER = tones("#FFE08A", "#F0BB4E", "#FFF3C6")
COOKIE = tones("#F2BC6B", "#D48F43", "#FFDFA4", "#A8642A")

def medal(art, tone, tag="", size=116, x=80, y=78):
    """A picture on a round ground; the tag says how many."""
    disc = part(oval(80, 80, 76), tone, line(oval(80, 80, 64), "#FFFFFF", 4, .5), light=(-7, -8), width=8)
    return disc + at(art, x, y - (9 if tag else 0), size - (14 if tag else 0)) + (label(tag) if tag else [])

def label(text):
    """Digits on a slip of paper across the lower edge."""
    path = letters(text, 0, 0, 25)
    x0, y0, x1, y1 = bounds(path)
    h = min(25, 25 * 108 / (x1 - x0), 25 * 27 / (y1 - y0))
    path = letters(text, 0, 0, h)
    x0, _, x1, _ = bounds(path)
    w = max(46, x1 - x0 + 34)
    return part(box(80 - w / 2, 111, w, 43, 14, 1), PAPER, light=(-3, -4), width=7) + line(at(path, 80, 132), INK, max(5, h * .25))

def amount(coins):
    """As the text beside the medal names it, if it's round; otherwise as many digits as can be read."""
    if coins < 1e8: return f"{coins:.0f}"
    mantissa, power = f"{coins:.9e}".split("e")
    digits, power = mantissa.replace(".", "")[:5].rstrip("0"), int(power)
    return f"{10 ** (power % 3)} {UNITS[power - power % 3]}" if digits == "1" else digits + "…"

UNITS = {21: "Sx", 24: "Sp"}

# ---------------------------------------------------------------------------------------------------- things that no other picture has
def cookie(r=70):
    """A fortune cookie with its slip."""
    slip = move(part(box(96, 78, 76, 26, 4), PAPER, line("112,91 156,91", RED, 5), light=None, width=7), turn=16)
    left = "14,90 30,42 84,22 132,46 146,96!6 112,118 84,86!4 58,124 24,118"
    return slip + part(left, COOKIE, brush("86,26 78,56 84,86", COOKIE.shade, 9), shine("40,58 56,42", 8), light=(-9, -9))

def staged(art):
    """Between the curtains of the theatre."""
    side = part("0,10!10 74,6! 66,60 24,104 30,168!8 -6,166!8", RED, *[brush(p, RED.dark, 9, both=True) for p in ("22,20 24,74 4,122", "48,16 44,62 18,98")], light=(-6, -4), width=8)
    return side + move(side, flip=True, about="85,0") + part(box(-10, -8, 190, 30, 12), GOLD, light=(-4, -7), width=8) + at(art, 90, 112, 142)

def cloche():
    steel = tones("#E3ECF4", "#B3C3D6", "#FFFFFF", "#7F92AA")
    dish = part(box(2, 112, 176, 22, 11), steel, light=(-3, -6))
    dome = part("18,112! 24,66 60,30 90,25 120,30 156,66 162,112!", steel, shine("40,84 50,62 66,48", 10), light=(-12, -9))
    return dish + dome + part(oval(90, 18, 14), GOLD, light=(-3, -3), width=8)

def clover():
    leafy = [i for turn in (0, 90, 180, 270) for i in move(part("80,76!3 52,62 42,36 60,20 80,34!4 100,20 118,36 108,62", LEAF,
            brush("80,70 80,44", LEAF.light, 6), light=(-5, -5), width=8), turn=turn + 45, about="80,80")]
    return line("84,86 98,124 118,146", INK, 19) + line("84,86 98,124 118,146", LEAF.base, 8) + leafy

def finger():
    """A fist whose forefinger taps."""
    fist = part("26,20!22 104,14!22 134,36 136,74 118,92 62,96 44,108 40,150 26,162 12,150 10,92 8,48", SKIN,
                brush("66,58 66,76 62,90", SKIN.shade, 7) + brush("92,56 93,74 90,90", SKIN.shade, 7) + brush("116,58 116,72 112,86", SKIN.shade, 7)
                + brush("44,64 43,88 44,104", SKIN.shade, 7) + fill(oval(26, 150, 8, 6), "#FFE9DA"), light=(-9, -7))
    return fist + part(box(24, -12, 94, 34, 9), CLOTH, line("36,6 106,4", RED, 7), light=(-4, -5)) + line("0,176 -14,190 / 26,182 26,200 / 52,174 66,188", "#FFFFFF", 9)

def dozing_tomato():
    return tomato(80, 84, 66) + line("46,86 56,94 66,86 / 92,86 102,94 112,86", INK, 7) + line("72,108 80,113 88,108", INK, 6)

def puzzle(art):
    piece = "L20,40!8 L64,40!5 57,20 82,6 107,20 100,40!5 L146,40!8 L146,85!5 166,78 180,103 166,128 146,121!5 L146,166!8 L20,166!8"
    return part(piece, SKY, light=(-9, -9)) + at(art, 82, 104, 88)

def house():
    wall = part("24,70! 136,70! 136,150!6 24,150!6", PAPER, light=(-7, -6))
    door = part(box(64, 100, 34, 50, 8), WOOD, light=(-4, -3), width=7)
    return wall + door + part("6,78!6 80,12!8 154,78!6", RED, light=(-4, -10))

def camera():
    body = part(box(4, 40, 172, 112, 24), NIGHT, shine("24,66 24,88", 8, .5), light=(-8, -9))
    top = part("58,42! 68,18!8 112,18!8 122,42!", NIGHT, light=(-5, -4))
    lens = part(oval(90, 98, 40), PAPER, light=(-6, -6), width=8) + part(oval(90, 98, 24), SKY, fill(oval(82, 89, 7), "#FFFFFF"), light=(-5, -5), width=7)
    return top + body + lens + fill(oval(148, 64, 9), GOLD)

def hanger(tone=BLUE):
    hook = line("90,48 90,34 106,24 98,8 82,12", INK, 15) + line("90,48 90,34 106,24 98,8 82,12", GOLD.base, 6)
    shirt = part("60,46!4 90,62 120,46!4 168,76 152,108!8 132,98! 132,164!8 48,164!8 48,98! 28,108!8 12,76", tone,
            line("90,66 90,160", tone.shade, 6), *[fill(oval(102, y, 5), PAPER) for y in (86, 112, 138)], light=(-9, -8))
    return hook + shirt

def laurel():
    twig = sum((leaf(26 + 10 * abs(k - 2.5), 140 - 25 * k, 40, -150 + 20 * k, LEAF, 6, vein=False) for k in range(6)), [])
    return twig + move(twig, 108, 0, flip=True) + at(trophy(), 90, 74, 92)

def couch():
    """With a potato on it."""
    spud = tones("#E9B873", "#C98E48", "#FFDDA6")
    back = part(box(14, 50, 172, 92, 30), VIOLET, light=(-9, -9))
    potato = part("70,112 66,62 92,34 124,42 136,76 128,114", spud, *[fill(oval(x, y, 4), spud.shade) for x, y in ((84, 92), (118, 58), (108, 100))], light=(-8, -7), width=8)
    face = line("80,72 90,76 / 106,72 116,76", INK, 7) + line("92,90 100,93 108,90", INK, 6)
    seat = part(box(24, 106, 152, 46, 16), VIOLET, shine("44,120 84,120", 7, .5, dot=False), light=(-6, -7))
    arms = part(box(0, 84, 38, 72, 17), VIOLET, light=(-5, -7)) + part(box(162, 84, 38, 72, 17), VIOLET, light=(-5, -7))
    return back + potato + face + seat + arms

def roller():
    """Fresh paint for a restored restaurant."""
    wet = part("18,66! 154,66! 154,104 140,124 126,104 104,108 92,138 78,108 48,104 34,120 18,100", GREEN, light=(-5, -4), width=8)
    grip = line("160,38 182,38 182,84 96,96 96,122", INK, 20) + line("160,38 182,38 182,84 96,96 96,122", STEEL.base, 8)
    return wet + grip + part(box(8, 14, 156, 58, 18), GREEN, shine("28,32 84,31", 9, .6), light=(-5, -12)) + part(box(82, 118, 30, 62, 12), RED, light=(-4, -5), width=8)

def notes():
    """A list with everything ticked off."""
    ticks = sum((line(f"34,{y} 44,{y + 10}! 62,{y - 10}", GREEN.shade, 10) + line(f"76,{y} 118,{y}", SOFT, 8) for y in (62, 98, 134)), [])
    return move(part(box(10, 16, 132, 154, 14), PAPER, ticks, light=(-7, -7)) + part(box(48, 2, 56, 32, 10), GOLD, light=(-4, -5), width=8), turn=-5)

def heap(tone=None):
    return coin(44, 96, 40, 9, mark=False) + coin(116, 96, 40, 9, mark=False) + coin(80, 62, 46, 9)

def panda():
    ears = sum((part(oval(x, 34, 24), INKY, light=None, width=8) for x in (32, 138)), [])
    face = part("85,18 144,42 162,96 132,142 85,152 38,142 8,96 26,42", CLOTH, fill(oval(52, 88, 21, 26, 24), INKY), fill(oval(118, 88, 21, 26, -24), INKY), light=(-9, -9))
    look = eye(56, 88, 9, 11) + eye(114, 88, 9, 11)
    return ears + face + look + fill(oval(85, 112, 11, 8), INK) + line("74,126 85,131 96,126", INK, 6)

INKY = tones("#4A3B45", "#332730", "#75636F")

# ---------------------------------------------------------------------------------------------------- the medals
def several(art, n):
    return {1: art, 2: at(art, 60, 70, 118, turn=-14) + at(art, 110, 84, 118, turn=10),
            3: at(art, 44, 96, 96, turn=-18) + at(art, 126, 96, 96, turn=18) + at(art, 85, 66, 104)}[n]

def general():
    fall = at(shop(100, 0, .9), 82, 70, 130) + at(arrow_up(40, 40, 36, RED), 140, 130, 66, turn=180)
    offline = at(shop(100, 0, .9), 80, 84, 136) + at(part(oval(40, 40, 40), VIOLET, moon(), light=(-4, -4), width=8), 146, 30, 62)
    M, A = "menu_achievements_icon_", "achievements_icon_general_"
    return {
        M + "travels": medal(interface.plane(80, 80, RED), SKY, size=124),
        M + "ChoppingTaps": medal(chop(), LIME),
        M + "FingerHero": medal(finger(), PEACH, size=124),
        M + "InnerSilence": medal(dozing_tomato(), LILAC),
        M + "Milliontoonechance": medal(clover(), BUTTER),
        M + "Clochesopened": medal(cloche(), ROSE, size=124),
        M + "lose1investments": medal(fall, LILAC, "1"), M + "lose10investments": medal(fall, LILAC, "10"), M + "lose50investments": medal(fall, LILAC, "50"),
        M + "FifthElement": medal(at(chop(), 60, 60, 110) + coin(110, 116, 34), LIME, amount(5555555555)),
        M + "SevenHeavens": medal(at(chop(), 60, 60, 110) + coin(110, 116, 34), SKY, amount(7.777777e16)),
        M + "NineDragons": medal(at(chop(), 60, 60, 110) + coin(110, 116, 34), ROSE, amount(1e24)),
        M + "DearMe": medal(offline, SKY),
        M + "50ShadesOfChef": medal(several(hat(), 3), LILAC, "50"),
        M + "KnifeBeginner": medal(several(knife(), 1), PEACH), M + "SteelSalute": medal(knife() + move(knife(), flip=True), PEACH),
        M + "Sharpened": medal(knife() + move(knife(), flip=True) + at(star(40, 40, 40, GOLD), 70, -70, 74), BUTTER),
        M + "TheHatter": medal(hat(), SKY), M + "HatManiac": medal(several(hat(), 2), SKY), M + "ForEveryHeadaHat": medal(several(hat(), 3), BUTTER),
        M + "RevolutionGlove": medal(mitt(), ROSE), M + "PutOnYourGloves": medal(several(mitt(RED), 2), LIME),
        M + "ItFitsWell": medal(several(mitt(GREEN), 3), BUTTER),
        A + "own_1_pets": medal(hamster(), LIME), A + "own_4_pets": medal(hamster(), SKY, "4"), A + "own_7_pets": medal(hamster(), LILAC, "7"),
        A + "own_11_pets": medal(hamster(), BUTTER, "11"),
        A + "reach_99_menu_at_cookies_of_fortune": medal(cookie(), BUTTER, "99"),
        A + "play_x_cookie_of_fortune": medal(staged(cookie()), LILAC, size=108),
        A + "unlock_pet_from_cookies_of_fortune": medal(puzzle(paw()), PEACH, size=104),
        A + "unlock_city_from_cookies_of_fortune": medal(puzzle(house()), LIME, size=104),
        A + "kill_cockroach": medal(at(roach(), 80, 80, 128, turn=180), ROSE),
        A + "change_clothes": medal(hanger(), LILAC),
        A + "share_a_picture_of_your_restaurant": medal(camera(), SKY),
        M + "Ave Caesar": medal(laurel(), ROSE, size=128),
    }

def country(tone, names, sums):
    """What every country asks for, in its own colour."""
    raised = at(hat(), 72, 84, 128) + at(arrow_up(40, 40, 36, GREEN), 138, 58, 76)
    night = at(shop(100, 0, .9), 80, 84, 130) + at(part(oval(40, 40, 40), VIOLET, moon(), light=(-4, -4), width=8), 146, 30, 62)
    shops = at(shop(100, 0, .9, awning=BLUE), 52, 70, 92) + at(shop(100, 0, .9, awning=GREEN), 122, 70, 92) + at(shop(100, 0, .9), 87, 96, 106)
    # The tags of rows with several levels are left out: the medal stays while its target grows.
    arts = [medal(raised, tone), medal(night, tone, "5"), medal(shops, tone), *[medal(heap(), tone, amount(coins)) for coins in sums],
            medal(roller(), tone), medal(notes(), tone), medal(house(), tone, "0"), medal(finger(), tone, "75"), medal(couch(), tone, size=124)]
    return dict(zip(names, arts, strict=True))

def draw():
    root = "Menu/Achievements/Icons/"
    for name, art in {"locked": locked(lock()), "secret": question(50, 50, 100, VIOLET)}.items():
        put(root + "menu_achievements_icon_" + name, art, 120, 140)
    write = lambda folder, medals: [put(f"{root}{folder}/{name}", art, 160, fitted=False) for name, art in medals.items()]
    write("General", general())
    M, A = "menu_achievements_icon_", "achievements_icon_china_"
    italy = ["Cheferylvl", "AllInvestments-toOfflineLevel5", "3ofEverynvestment", "753Coins", "AleaIactaEst", "7777777", "PerfectionofInfinity", "Youcancount",
             "314", "goldenratio", "SpaghettiWestern", "reinvest", "100MissionsCompletedinItaly", "OpenRestaurantinRomeWithNoInvestments",
             "UpgradeCheferytolevel75withLessthan100ChoppingTaps", "ReachCheferylevel75WhileNeverLeavingYourStarterRestaurant"]
    write("Italy/Other", country(LIME, [M + n for n in italy], [753, 490110, 7777777, 88888888, 12345678910, 3.14159265e19, 1.12358132e23, 1e24]) |
          {M + "CookiesOfFortuneItaly": medal(cookie(), LIME, size=124), M + "beep": medal(microwave.oven(True), LIME, size=124)})
    usa = ["chefery_lev_y", "all_Investments_to_offline_level_5", "y_of_every_investment", "1492_coins", "12000_coins", "1775419_coins", "17870917_coins",
           "1195249054_coins", "555555555_coins", "99887766554_coins", "911911_coins", "reach_1001_coins", "restore_y_time", "x_missions_completed_in_usa",
           "open_restaurant_in_ny_with_no_investments", "upgrade_chefery_to_level_75_with_less",
           "reach_chefery_level_75_while_never_leaving_your_starter"]
    write("Usa/Other", country(SKY, [M + n for n in usa], [1492, 12000, 1775419, 17870917, 1195249054, 5.55555555e14, 9.98877665e19, 9.11911911e20, 1.001001e21]) |
          {M + "CookiesOfFortuneUSA": medal(cookie(), SKY, size=124),
           M + "lose_3333S_coins_in_usa": medal(heap() + at(arrow_up(40, 40, 36, RED), 140, 40, 66, turn=180), SKY, amount(3.333e21))})
    china = ["chefery_lev", "all_Investments_to_offline", "x_of_every_investment", "1314_coins", "22222_coins", "666666_coins", "5211314_coins", "88888888_coins",
             "555555555555555_coins", "8x8_coins", "8989898989_coins", "689268_coins", "9999999_coins", "restore_x_times", "x_missions_completed_in_china",
             "open_restaurant_in_hong_kong_with_no_investments", "reach_chefery_level_75"]
    sums = [1314, 22222, 666666, 5211314, 88888888, 5.55555555e14, 8.88888888e18, 8.98989898e19, 2.68926892e21, 1e22]
    medals = country(ROSE, [A + n for n in china[:-1]] + ["less", "couch"], sums)
    medals[A + china[-1]] = medals.pop("couch"); medals.pop("less")
    write("China/Other", medals | {M + "CookiesOfFortuneChina": medal(cookie(), ROSE, size=124), A + "open_boiling_pots": medal(pot(), ROSE),
                                   A + "unlock_chinese_restoration_pet": medal(panda(), ROSE)})

if __name__ == "__main__": draw()
