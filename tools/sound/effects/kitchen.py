"""The kitchen and its door: chops, platters, the telephone, the delivery truck."""
import random
from toolkit.effect import GLASS, HOLLOW, SOFT, WOOD, noise, play, tone

METAL = ((1, .7, 1), (1.47, .45, .8), (2.09, .7, .75), (2.56, .5, .6), (3.37, .4, .5), (4.3, .25, .4), (5.6, .15, .3))


def chop(seed, pitch, delay, crisp=1.):
    """The vegetable gives way in two cracks, then the blade meets the board."""
    crunch = noise(.014, 1500 * crisp, 6000 * crisp, seed=seed) + noise(.018, 900 * crisp, 4000 * crisp, seed=seed + 50).at(delay * .55).db(-3)
    board = (tone(294 * pitch, .09, body=WOOD, attack=.0006) + tone(150 * pitch, .07, to=105 * pitch).db(-5)
             + noise(.01, 2500, 8000, seed=seed + 9).db(-6) + play(0, "76", .08, drums=True).speed(.75 * pitch).db(-7))
    return (crunch.db(-5) + board.at(delay)).hall(.07, .22)


def lid(pitch, seconds):
    """A silver cloche or a pot lid that is touched. Two almost equal notes make it shiver."""
    return (tone(pitch, seconds, body=METAL, attack=.0008) + tone(pitch * 1.008, seconds * .8, body=METAL, attack=.0008).db(-5)
            + noise(.008, 1500, 6000, seed=round(pitch)).db(-10))


def bell(hits, seed):
    """A hammer runs to and fro between two small bells."""
    dice, ring = random.Random(seed), tone("G5", .01)
    for i in range(hits):
        pitch, last = ("G5", "D6")[i % 2], i >= hits - 2
        strike = tone(pitch, .5 if last else .16, body=GLASS, attack=.0006) + noise(.004, 2000, 5000, seed=i).db(-13)
        ring += strike.at(i * .047 + dice.uniform(0, .004)).db(dice.uniform(-2, 0))
    return ring


def engine(seconds, first, last):
    """A small van puts along; the strokes of its motor come `first` to `last` seconds apart."""
    at, i, sound = 0, 0, tone(90, .01)
    while at < seconds:
        stroke = tone(240, .07, to=130, body=SOFT).db(-3) + noise(.03, 300, 1800, seed=i).db(-3)
        sound += stroke.at(at).db(-2 * (i % 2) - 9 * (1 - at / seconds))                    # it comes nearer
        at, i = at + first + (last - first) * at / seconds, i + 1
    return sound


def horn(seconds):
    return tone("G4", seconds, body=HOLLOW, attack=.006, hold=seconds * .75) + tone("D5", seconds, body=HOLLOW, attack=.006, hold=seconds * .75)


EFFECTS = {
    # The boards ring on C, D and E, which all three restaurants' keys have.
    "SFXSmall/chop1": (lambda: chop(1, 1, .018), -19),
    "SFXSmall/chop2": (lambda: chop(2, 1.12, .024, .7), -20.5),
    "SFXSmall/chop3": (lambda: chop(3, .89, .012, 1.35), -19.5),
    "SFXSmall/chop4": (lambda: chop(4, 1, .028, .5), -21),
    "SFXSmall/chop5": (lambda: chop(5, .89, .022, .75), -19.5),
    "SFXSmall/chop6": (lambda: chop(6, 1.12, .01, 1.6), -20.5),

    "SFXMedium/platter_down": (lambda:                                      # tapped, falls, and lands after .24 s
        (lid(1175, .12).db(-10) + noise(.24, 1500, 3500, to=(400, 1200), attack=.06, hold=.2).db(-11)
         + (lid(587, .5) + tone(160, .14, to=105, body=WOOD).db(1) + noise(.015, 800, 5000).db(-5)).at(.24)
         + sum((lid(600 + 9 * i, .14).at(at).db(-7 - 3 * i) for i, at in enumerate((.37, .465, .535, .585))), tone(587, .01).db(-40))
         ).band(80, 7000).hall(.1, .35), -16),

    "SFXMedium/platter_Open": (lambda:                                      # the lid rings as it leaves the plate, steam rises
        (lid(784, .6).db(-3) + tone("G5", .5, to="D6", slide=.35, body=SOFT, attack=.03).db(-9)
         + noise(.75, 900, 2500, to=(2200, 5500), attack=.2).db(-7) + play(46, "D5 G5 D6", .6, gap=.085).at(.08).db(-7)).hall(.15), -17),

    "SFXSmall/lid": (lambda:                                                # somewhere behind, a pot that nobody has touched
        (lid(880, .16) + noise(.01, 900, 4000).db(-5) + lid(932, .1).at(.085).db(-7)).band(200, 5000).hall(.16, .35), -30),

    "SFXMedium/phone_ring": (lambda: (bell(11, 1) + bell(11, 2).at(.86)).band(300, 6000).hall(.1, .4), -17),

    "SFXMedium/truck": (lambda:                                             # drives for one second, stops with a sigh, honks twice
        (engine(1.02, .042, .085) + noise(.3, 1800, 4500, to=(900, 2500), attack=.02).at(1.0).db(-14)
         + horn(.1).at(1.16).db(-13) + horn(.2).at(1.3).db(-13)).band(70, 5500).hall(.1, .35), -17),
}
