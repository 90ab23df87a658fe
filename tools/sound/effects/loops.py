"""Beds of sound that go round without a seam."""
import random
from toolkit.effect import drone, noise, scatter, tone


PROPELLER = ((1, .4, 1), (2, 1, 1), (3, .8, 1), (4, .5, 1), (5, .3, 1), (6, .2, 1), (8, .1, 1))      # small speakers play little below 150 Hz

BLADES = ((1, .5, 1), (2, 1, 1), (3, .7, 1), (4, .5, 1), (6, .3, 1), (9, .12, 1))


def bubble(i):
    """A bubble rises and bursts: a short tone that climbs. Big ones are low and loud."""
    dice = random.Random(i)
    pitch = 260 * 2 ** dice.uniform(0, 1.8)
    return tone(pitch, 16 / pitch + .01, to=pitch * dice.uniform(1.3, 1.9), attack=.003).db(-6 * (pitch > 500))


EFFECTS = {
    "SFXMedium/wc_boiling_water": (lambda:
        (scatter(bubble, 260, 7.9, 2, lowest=-16) + noise(8, 250, 1400, hold=8).db(-17) + noise(8, 1800, 4500, hold=8, seed=2).db(-25)).loop(.4), -23),

    "SFXMedium/plane_ambient": (lambda:                                     # two propellers that drift against each other, and the wind
        drone(98, 8, PROPELLER, beat=19.6, depth=.35) + drone(99, 8, PROPELLER, beat=19.8, depth=.35).db(-2)
        + noise(8.5, 200, 1100, hold=8.5).loop(.5).db(-6) + noise(8.5, 1200, 3200, hold=8.5, seed=3).loop(.5).db(-17), -24),

    "SFXMedium/blender_run": (lambda:                                       # two notes that drift against each other, and what is in the jar
        drone(147, 4, BLADES, beat=24, depth=.35) + drone(148.5, 4, BLADES).db(-5)
        + noise(4.5, 900, 3200, hold=4.5).loop(.5).db(-7), -23),
}
