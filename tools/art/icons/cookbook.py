"""The twenty recipes of the cookbook, drawn like the dishes that guests order."""
import dishes
from dishes import *

TOAST, JAM = tones("#E9B266", "#C98840", "#FFD99A", "#96602A"), tones("#D9476A", "#A92C4E", "#FF8FA8", "#7A1E38")
DOUGH_ = tones("#FFF0D0", "#E6C595", "#FFFFFF", "#B98E55")

def bruschetta():
    def slice_(x, y, turn):
        a = part([(-58, 12), (-40, -26), (0, -38), (42, -28), (60, 8), (44, 32), (0, 40), (-44, 34)], TOAST, fill(oval(0, -2, 44, 25), "#FFE9BC"), light=(-5, -8))
        bits = [i for k, (px, py) in enumerate(((-28, -12), (-4, -20), (20, -12), (-16, 4), (10, 4), (32, 2))) for i in part(box(px - 11, py - 9, 22, 18, 6), RED, fill(box(px - 6, py - 5, 8, 6, 2, 0), "#FFB3A0"), light=None, width=5)]
        return move(a + bits + leaf(4, -12, 34, -30, BASIL, 6), x, y, turn=turn)
    return plate() + slice_(52, -30, 12) + slice_(-56, -22, -14) + slice_(4, 12, 3)

def panna_cotta():
    body = part("-58,-74!22 58,-74!22 84,26!14 40,40 -40,40 -84,26!14", DOUGH_, shine("-46,-44 -54,-8", 10, .9), light=(-10, -6))
    sauce = part("-66,-66 -40,-92 0,-98 42,-92 68,-64 62,-30 46,-16 38,-44 14,-46 8,-6 -10,6 -20,-12 -24,-44 -50,-40 -58,-18 -72,-34", JAM, shine("-44,-72 -20,-82", 8, .7), light=(-5, -6), width=8)
    berries = [i for x, y in ((-92, 30), (94, 24), (66, 42)) for i in ball(x, y, 18, JAM)]
    return plate() + body + sauce + berries + herb(4, -96, .8)

def tortellini():
    def fold(x, y, t): return move(part("-26,8 -18,-14 0,-22 20,-14 28,8 14,18 0,8 -14,18", PASTA, brush([(-12, -4), (0, 2), (14, -4)], PASTA.dark, 5), light=(-4, -5), width=6), x, y, turn=t)
    return bowl(tones("#4FA9E0", "#2F7DBB", "#A9DAF8", "#205C90"), tones("#F6D27A", "#E0AC4A", "#FFEDB8", "#B07F2A"), fold(-56, -16, -12) + fold(4, -28, 8) + fold(60, -14, 14) + fold(-22, 4, 4) + fold(34, 4, -8), band="#FFFFFF") + herb(-4, -44, .8) + steam(-60, 62)

def lemon_gelato():
    yellow = tones("#FFE066", "#F0B72E", "#FFF5B8", "#BF8418")
    scoops = part(oval(-34, -58, 46, 44), yellow, shine("-62,-72 -50,-88", 9, .8), light=(-8, -8)) + part(oval(38, -54, 46, 44), DOUGH_, shine("14,-70 24,-84", 9, .8), light=(-8, -8)) + part(oval(2, -96, 44, 42), yellow, shine("-22,-110 -10,-124", 9, .8), light=(-8, -8))
    glass = part("-92,-40!8 92,-40!8 74,16 30,44!6 -30,44!6 -74,16", tones("#BFE9F5", "#8BC8DC", "#F2FCFF", "#4F93AC"), shine("-70,-18 -60,8", 9, .8), light=(-8, -8))
    lemon = part(oval(84, -92, 30), yellow, fill(oval(84, -92, 21), "#FFF7C8"), line("84,-112 84,-72 / 66,-102 102,-82 / 66,-82 102,-102", yellow.shade, 4), light=None, width=8)
    return scoops + lemon + glass + part(box(-13, 40, 26, 34, 4, 0), tones("#BFE9F5", "#8BC8DC"), light=None, width=8) + part(box(-62, 68, 124, 20, 10), tones("#BFE9F5", "#8BC8DC", "#F2FCFF"), light=(-2, -5), width=8)

def truffle_tagliatelle():
    black = tones("#5B4436", "#3D2B22", "#8C6F5C", "#271A14")
    shavings = [i for x, y, t in ((-38, -52, -20), (16, -66, 12), (56, -38, 30), (-4, -28, 0)) for i in part(oval(x, y, 24, 15, t), black, line([(x - 12, y), (x + 10, y - 3)], black.light, 4), light=None, width=6)]
    return plate() + noodles(PASTA) + shavings + herb(66, -8, .7) + steam(-80)

def popcorn():
    tub = part("-78,-36! 78,-36! 58,84!12 -58,84!12", CLOTH, *[fill(poly([(x, -44), (x + 26, -44), (x * .74 + 20, 96), (x * .74, 96)], 0), RED) for x in (-64, -13, 38)], light=(-8, -2))
    corn = [i for x, y in ((-62, -48), (-20, -58), (26, -56), (64, -46), (-42, -80), (4, -92), (46, -82), (-14, -116), (30, -112)) for i in part(puffy(x, y, 26, 23, 5), tones("#FFD27A", "#E9A044", "#FFEDBE", "#B5701F"), fill(oval(x + 5, y + 5, 8, 6), "#B5701F", .7), light=(-4, -5), width=7)]
    return corn + tub

def tacos():
    def taco(x, y, t):
        filling = [i for px, c in ((-44, LEAF), (-18, RED), (10, BASIL), (38, ORANGE)) for i in part(oval(px, -50 - (px + 44) * (38 - px) / 120, 22, 19), c, light=(-3, -4), width=6)]
        return move(filling + part("-78,24!8 -70,-24 -36,-48 6,-52 48,-44 74,-14 78,24!8", tones("#F5C65B", "#DB9430", "#FFE69E", "#A8681C"), [i for px, py in ((-40, -10), (0, -24), (34, -2), (-10, 6)) for i in fill(oval(px, py, 7, 5), "#DB9430")], light=(-9, -9)), x, y, turn=t)
    return plate() + taco(34, -40, 8) + taco(-30, 2, -6)

def brownies():
    def cube(x, y): return part([(x - 50, y - 18, 4), (x + 40, y - 18, 4), (x + 40, y + 34, 8), (x - 50, y + 34, 8)], COCOA, light=(-6, -5)) + part([(x - 50, y - 18, 4), (x - 28, y - 44, 4), (x + 62, y - 44, 4), (x + 40, y - 18, 4)], tones(COCOA.light, COCOA.base, "#D9A685", COCOA.dark), light=None, width=8) + fill(oval(x - 14, y + 6, 9, 6), "#F0C98C") + fill(oval(x + 16, y + 14, 8, 6), "#F0C98C")
    return plate() + cube(-46, 0) + cube(54, 6) + cube(2, -48) + fill(oval(18, -94, 8), "#FFFFFF")

def ribs():
    bones = [i for k in range(4) for i in part(box(-96 + 46 * k, -100 + 5 * k, 22, 60, 11), CREAM, light=(-3, -4), width=8)]
    rack = part("-114,-56!16 -40,-66 40,-58 106,-42!16 114,20!18 40,34 -40,30 -112,16!18", tones("#B5482E", "#862F20", "#E58460", "#5C1F16"), [i for k in range(4) for i in brush([(-82 + 46 * k, -46 + 4 * k), (-78 + 46 * k, -14), (-82 + 46 * k, 14)], "#5C1F16", 9)], shine("-98,-34 -70,-42", 9, .6), light=(-8, -9))
    return plate() + bones + rack + steam(-70, 30)

def donuts():
    def ring_(x, y, icing): return part(oval(x, y, 58, 46), TOAST, light=(-6, -8)) + part(oval(x - 1, y - 7, 51, 36), icing, [i for a, b, c in ((-28, -8, BLUE), (-6, -24, GOLD), (24, -14, GREEN), (30, 8, PAPER), (-22, 14, PAPER)) for i in line([(x + a - 4, y + b), (x + a + 5, y + b - 3)], c.base, 7)], light=None, width=7) + part(oval(x, y - 4, 17, 12), TOAST.shade and tones("#C98840", "#96602A"), light=None, width=7)
    return plate() + ring_(-56, -8, PINK) + ring_(58, -4, COCOA) + ring_(2, -58, tones("#FFFDF5", "#E6D6C2"))

def apple_pie():
    lattice = [i for k in range(5) for i in line([(-104 + 46 * k, -46), (-66 + 46 * k, 18)], TOAST.dark, 17) + line([(-104 + 46 * k, -46), (-66 + 46 * k, 18)], TOAST.light, 8)]
    dish = part("-130,4!8 130,4!8 104,62!14 -104,62!14", RED, line("-108,34 108,34", RED.light, 6), light=(-7, -6))
    pie = part(oval(0, -14, 124, 50), TOAST, [Ink(oval(0, -17, 98, 34), inside=fill(oval(0, -17, 98, 34), "#F3A53C") + lattice)], light=(-6, -9))
    return dish + pie + steam(-44, 44)

def sesame_noodles():
    return bowl(tones("#46B3A2", "#2F8A86", "#9FE0D2", "#226A6C"), tones("#C98340", "#A4602A"), noodles(tones("#F0B65A", "#D18E36", "#FFDC9C", "#9C601F"), 5, 92, 52, -16), band="#FFE3B0") + flecks([(x, y, x) for x, y in ((-40, -44), (-8, -58), (28, -50), (54, -30), (-60, -22), (6, -30))], "#FFF6DC", 8, 5) + rings(((-20, -40), (36, -34), (8, -62))) + sticks()

def steamed_buns():
    def bun(x, y): return part([(x - 52, y + 24), (x - 44, y - 18), (x, y - 40), (x + 44, y - 18), (x + 52, y + 24), (x, y + 32)], DOUGH_, brush([(x, y - 34), (x - 10, y - 16), (x - 30, y - 6)], DOUGH_.dark, 6), brush([(x, y - 34), (x + 12, y - 16), (x + 30, y - 8)], DOUGH_.dark, 6), brush([(x, y - 34), (x + 1, y - 14), (x - 2, y - 2)], DOUGH_.dark, 5), light=(-8, -7))
    basket = part("-124,-2!6 124,-2!6 118,66!14 -118,66!14", TOAST, line("-120,20 120,20 / -120,44 120,44", TOAST.dark, 6), light=(-7, -5))
    return bun(-58, -18) + bun(58, -18) + bun(0, -42) + basket + steam(-76, 74, y=-96)

def mooncakes():
    def cake(x, y):
        petals = poly(ring(x, y, 58, 10, 51), 9)
        return part(move(petals, 0, 16), tones(TOAST.shade, TOAST.dark), light=None) + part(petals, TOAST, line(oval(x, y, 34), TOAST.dark, 6), line(oval(x, y, 15), TOAST.dark, 6), [i for t in range(0, 360, 60) for i in line([(x + 19 * math.cos(math.radians(t)), y + 19 * math.sin(math.radians(t))), (x + 31 * math.cos(math.radians(t)), y + 31 * math.sin(math.radians(t)))], TOAST.dark, 6)], light=(-5, -6), width=8)
    return plate() + cake(-58, -6) + cake(60, 0) + cake(2, -58)

def crispy_tofu():
    gold = tones("#F3BE55", "#D68E2C", "#FFE39A", "#A8681C")
    def cube(x, y): return part(box(x - 30, y - 26, 60, 52, 11), gold, [i for a, b in ((-12, -8), (10, 6), (-6, 12)) for i in fill(oval(x + a, y + b, 6, 4), gold.shade)], light=(-6, -7), width=8)
    return plate() + cube(-66, 4) + cube(64, 8) + cube(0, 14) + cube(-34, -40) + cube(36, -36) + rings(((-40, -60), (30, -58), (4, -8), (62, -14))) + brush("-92,20 -30,40 60,36", RED.base, 12, both=True)

RECIPES = {"bruschetta": bruschetta, "panna_cotta": panna_cotta, "pizza_margherita": dishes.margherita, "tortellini_in_broth": tortellini, "parmesan_risotto": dishes.risotto,
           "lemon_gelato": lemon_gelato, "truffle_tagliatelle": truffle_tagliatelle, "caramel_popcorn": popcorn, "street_tacos": tacos, "fudge_brownies": brownies,
           "smoked_ribs": ribs, "double_cheeseburger": dishes.cheeseburger, "glazed_donuts": donuts, "apple_pie": apple_pie, "sesame_noodles": sesame_noodles,
           "steamed_buns": steamed_buns, "fried_rice": dishes.fried_rice, "mooncakes": mooncakes, "crispy_tofu": crispy_tofu, "spring_rolls": dishes.spring_rolls}

def draw():
    for name, art in RECIPES.items(): put("Menu/Upgrades/CKG/Cookbook/Recipes/" + name, art(), 200)

if __name__ == "__main__": draw()
