"""Good news: money spent and earned, levels, missions."""
import random
from toolkit.effect import COIN, GLASS, SOFT, WOOD, noise, play, scatter, tone


def coin(pitch, length):
    """A small coin that is touched: metal partials and a grain of noise."""
    return (tone(pitch, length, body=COIN, attack=.0008) + noise(.006, 3000, 8000).db(-14)).band(300, 8000)


def shower(count, seconds, seed):
    """Coins that fall on a plate, one upon the other."""
    dice = random.Random(seed)
    return scatter(lambda i: coin(dice.choice((1175, 1568, 1760, 2093, 2349)) * dice.uniform(.985, 1.015), dice.uniform(.07, .16)),
                   count, seconds, seed)


def motor(seconds):
    """A blender that runs up."""
    return ((tone(130, seconds, to=330, slide=seconds * .8, body=SOFT, attack=.03, hold=seconds * .7)
             + noise(seconds, 500, 1500, to=(1200, 3500), attack=.05, hold=seconds * .7).db(-7)).pulse(24, .45, to=48))


EFFECTS = {
    "SFXSmall/purchase_coins": (lambda:
        (tone(190, .1, to=120, body=WOOD).db(-4)                            # the drawer,
         + coin("D6", .1).at(.035).db(-5) + coin("G5", .1).at(.08).db(-6) + coin("G6", .16).at(.12).db(-5)      # three coins,
         + play(9, "D6+G6", .45).band(300, 6000).at(.17).db(-3) + play(12, "G4+D5", .35).at(.17).db(-3)).hall(.12), -14),       # and a yes

    "SFXMedium/purchase_stars": (lambda:
        (play(46, "C4 G4 D5 G5 A5", .9, gap=.06).db(-2)                     # harp and celesta climb in fifths,
         + play(8, "G5 C6 D6 G6", .9, gap=.06).at(.06).db(-2)
         + play(9, "D6+G6", .9).band(300, 6000).at(.3).db(-7) + play(11, "C5+G5+D5", 1.1).at(.3).db(-5)         # the star lights up
         + noise(.7, 3000, 5000, to=(5000, 9000), attack=.2).at(.2).db(-27)).hall(.25, .8), -14),

    "SFXMedium/chefery_level_up": (lambda:                                  # heard together with "paid with coins": one knock, then
        (tone(310, .09, body=WOOD).db(-4)                                   # a rise above its yes, and the bell of the pass
         + play(12, "C5 D5 G5", .5, gap=.08).at(.25).db(-1) + play(46, "C5 D5 G5", .7, gap=.08).at(.25).db(-3)
         + (tone("G6", .8, body=GLASS, attack=.0008) + tone("D6", .6, body=COIN, attack=.0008).db(-5)).band(300, 6000).at(.49).db(-6)
         + play(11, "C5+G5", .9).at(.49).db(-4)).hall(.2, .6), -15),

    "SFXMedium/blender_upgrade": (lambda:
        (tone(260, .05, body=WOOD, attack=.0006).db(-4) + motor(.62).db(-4) + tone(220, .07, body=WOOD).at(.6).db(-3)
         + play(12, "D5 G5", .4, gap=.09).at(.62) + play(9, "D6 G6", .5, gap=.09).band(300, 6000).at(.62).db(-6)).hall(.13), -14),

    "SFXMedium/mission_completed": (lambda:
        (play(56, "G4 C5 D5", .1, gap=.12).db(-2) + play(56, "G5", .85).at(.36)                                # trumpet tune
         + play(61, "C4+E4 E4+A4 G4+B4", .1, gap=.12).db(-5) + play(61, "C4+G4+C5+E5", .85).at(.36).db(-1)     # brass below
         + play(9, "C6 E6 G6", .8, gap=.07).band(300, 6000).at(.36).db(-9) + play(0, "49", .9, drums=True).at(.36).db(-17)).hall(.2, .8), -14),

    "SFXMedium/platter_coins_small": (lambda:
        (coin("G6", .12).db(-4) + shower(9, .3, 4).db(-3) + play(8, "G5 D6", .45, gap=.07).at(.05).db(-2) + play(12, "G4 D5", .35, gap=.07).at(.05).db(-4)).hall(.12), -15),

    "SFXMedium/platter_coins_big": (lambda:
        (coin("D6", .12).db(-4) + shower(34, .95, 7).db(-2) + play(46, "G4 C5 D5 G5 A5 D6", .7, gap=.075).at(.05).db(-2)
         + play(12, "G4+D5 C5+G5", .5, gap=.3).at(.2).db(-4) + play(9, "D6 G6", .7, gap=.12).band(300, 6000).at(.55).db(-5)
         + play(11, "C5+G5", .9).at(.67).db(-4)).hall(.16, .6), -14),

    "SFXMedium/platter_stars": (lambda:                                     # the short form of "paid with stars", upside down: it arrives
        (play(8, "G6 D6 A5 D6 G6", .6, gap=.07).db(-1) + play(46, "D5 G5", .7, gap=.21).at(.07).db(-3)
         + play(11, "G4+D5", .9).at(.28).db(-5) + noise(.5, 3000, 5000, to=(5000, 9000), attack=.15).at(.1).db(-26)).hall(.25, .7), -14),

    "SFXMedium/restoration": (lambda:                                       # hammer, broom, and the lights go on
        (tone(240, .09, body=WOOD) + tone(240, .09, body=WOOD).at(.14) + noise(.01, 1500, 6000).db(-7) + noise(.01, 1500, 6000, seed=2).at(.14).db(-7)
         + noise(.2, 900, 2600, attack=.07, seed=3).at(.27).db(-10) + noise(.2, 1100, 3200, attack=.07, seed=4).at(.47).db(-10)
         + play(46, "C4 G4 C5 D5 G5 A5 C6 D6 G6", 1.1, gap=.06).at(.42).db(-2)
         + play(61, "C4+G4+C5+E5", 1.2).at(.95).db(-2) + play(56, "G5", 1.1).at(.95).db(-5)
         + play(9, "C6 E6 G6", 1, gap=.08).band(300, 6000).at(.95).db(-8) + play(0, "49", 1, drums=True).at(.95).db(-18)).hall(.22, .9), -14),
}
