"""Microwave, pots, piniata and fortune cookies."""
import random
from toolkit.effect import GLASS, SOFT, WOOD, noise, play, scatter, tone
from .kitchen import lid

# The microwave's reel shows its pictures .01, .02, .03 … seconds apart; the last one stands when the bell rings.
REEL = [.005 * k * (k + 1) for k in range(22)]


def crunch(seed, size=1.):
    """A biscuit gives way: a few hard grains close together."""
    dice = random.Random(seed)
    return sum((noise(.01 + .008 * size * dice.random(), 900 / size, 4500 / size ** .5, seed=seed + i).at(at).db(-3 * i * dice.random())
                for i, at in enumerate((.009 * size, .021 * size, .038 * size))), noise(.014, 1100 / size, 5500 / size ** .5, seed=seed + 9))


def legs(seconds, seed):
    """Six small feet on a plate."""
    return scatter(lambda i: tone(1900 + 260 * (i % 3), .014, body=WOOD, attack=.0005) + noise(.004, 2500, 6000, seed=i).db(-6),
                   round(seconds * 42), seconds, seed, lowest=-8)


def sweets(count, seconds, seed):
    dice = random.Random(seed)
    return scatter(lambda i: tone(dice.choice((587, 784, 880, 1047, 1175)) * dice.uniform(.98, 1.02), .07, body=WOOD, attack=.0006), count, seconds, seed)


EFFECTS = {
    "SFXMedium/microwave": (lambda:
        ((tone(120, 2.35, body=((1, .5, 1), (2, 1, 1), (3, .5, 1), (4, .5, 1), (6, .2, 1)), attack=.05, hold=2.28)
          + noise(2.35, 300, 1500, attack=.08, hold=2.28).db(-4)).pulse(3, .25).db(-6)
         + tone(260, .07, body=WOOD).db(-5)                                                                     # the door
         + sum((tone("D5", .04, body=WOOD, attack=.0006).at(at).db(-9 + i * .3) for i, at in enumerate(REEL[5:])), tone(90, .01).db(-40))
         + (tone("G6", .9, body=GLASS, attack=.0008) + tone("G5", .9, body=SOFT, attack=.001).db(-3)).at(REEL[-1] + .01)).hall(.12), -16),

    "SFXMedium/wc_open_pot": (lambda:                                       # the lid jumps off, steam follows
        (tone("G4", .08, to="D5", slide=.04, body=SOFT, attack=.001) + lid(784, .45) + noise(.012, 900, 5000).db(-6)
         + noise(.5, 900, 3000, to=(1800, 5000), attack=.05).at(.03).db(-5) + play(12, "D5 G5", .35, gap=.08).at(.08).db(-8)).hall(.13), -16),

    "SFXMedium/wc_reveal": (lambda:                                         # three lids, one after the other; heard over "paid with stars"
        (sum((lid(pitch, .3).at(at) + noise(.2, 1500, 4500, attack=.03, seed=i).at(at).db(-12)
              for i, (pitch, at) in enumerate(((587, .1), (784, .22)))), lid(392, .3) + noise(.2, 1500, 4500, attack=.03, seed=7).db(-12))
         + play(12, "G4 D5 G5", .4, gap=.11).at(.01).db(-3)).hall(.14), -18),

    "SFXSmall/pinata_hit": (lambda:                                         # a stick on paper and glue, sweets rattle inside
        (tone(185, .11, to=115, body=SOFT).db(-5) + tone(392, .07, to=294, body=WOOD).db(-4) + noise(.045, 400, 2200)
         + noise(.012, 900, 4500, seed=2).db(-4) + sweets(9, .16, 3).at(.035).db(-7)).hall(.08, .25), -17),

    "SFXMedium/pinata_purchase": (lambda:                                   # it bursts, everything falls out
        (tone(185, .2, to=90, body=SOFT) + noise(.09, 400, 3000) + crunch(3, 1.6).at(.02).db(-2) + noise(.35, 900, 3500, attack=.02, seed=8).at(.03).db(-13)
         + sweets(46, .95, 5).at(.1).db(-6) + play(12, "G4 C5 D5 G5", .5, gap=.08).at(.2).db(-1)
         + play(56, "C5+G5", .5).at(.52).db(-7) + play(9, "D6 G6", .7, gap=.08).band(300, 6000).at(.52).db(-6)).hall(.17, .6), -14),

    "SFXSmall/cockroach": (lambda:                                          # it is not amused
        (noise(.012, 900, 4000).db(-3) + tone(900, .07, to=1500, slide=.05, body=SOFT, attack=.004).at(.012)
         + tone(1350, .09, to=760, body=SOFT, attack=.004).at(.085).db(-2) + legs(.16, 4).at(.12).db(-9)).band(200, 6000).hall(.06, .25), -18),

    "SFXSmall/cookie_tap": (lambda: (crunch(11, .8) + tone(520, .05, body=WOOD, attack=.0008).db(-6) + play(12, "D5", .08).db(-12)).hall(.06, .2), -18),

    "SFXSmall/cookie_open": (lambda:                                        # it breaks in two, crumbs fall, paper slips out
        (tone(330, .05, to=220, body=WOOD).db(-4) + crunch(21, 1.2) + crunch(25, .9).at(.07).db(-2) + scatter(lambda i: noise(.008, 1500, 5500, seed=i), 18, .22, 6).at(.1).db(-8)
         + noise(.16, 1800, 4200, to=(2500, 5500), attack=.05, seed=9).at(.16).db(-11)
         + play(8, "D6 G6", .4, gap=.08).at(.17).db(-14)).hall(.1, .35), -17),

    "SFXSmall/cookie_roach": (lambda:                                       # legs, and the tune falls
        (crunch(31, 1).db(-2) + legs(.42, 9).at(.06).db(-5) + play(45, "G4 D4 G3", .35, gap=.14).at(.1)
         + play(70, "G3 D3 G2", .2, gap=.14).at(.1).db(-6)).hall(.1, .35), -16),

    "SFXSmall/cookies_hand_in": (lambda:                                    # a tray slides in, the cookies settle on it
        (tone(330, .05, body=WOOD).db(-9) + noise(.26, 500, 1500, to=(800, 2400), attack=.08).db(-9)
         + sum(((tone(pitch, .07, body=WOOD) + noise(.012, 900, 3500, seed=i).db(-3)).at(at).db(-2 * (i % 2))
                for i, (pitch, at) in enumerate(((392, .17), (440, .235), (587, .285), (523, .35), (587, .395)))), tone(190, .09, to=130, body=WOOD).at(.12))
         + play(12, "D5 G5", .25, gap=.09).at(.33).db(-10)).hall(.09, .3), -17),
}
