"""What the hand touches: buttons, cells, popups, and the things one puts up in the restaurant."""
from toolkit.effect import SOFT, WOOD, noise, play, tone

# D and G lie in the keys of all themes and rub least against their chords: what is heard often uses only these.
EFFECTS = {
    "SFXSmall/button_click": (lambda:
        tone("D5", .07, body=WOOD, attack=.0008) + tone("G5", .07, body=WOOD, attack=.0006).at(.012).db(-2)
        + play(12, "D5", .12).db(-12) + noise(.007, 1500, 5000).db(-5), -18),

    "SFXSmall/menu_cell_tap": (lambda:                                      # a button's smaller sister: a knuckle on a board
        tone("G4", .06, body=WOOD, attack=.0008) + tone("D5", .05, body=WOOD, attack=.0006).at(.01).db(-3)
        + play(12, "G4", .1).db(-12) + noise(.006, 1200, 4500, seed=3).db(-5), -19),

    "SFXSmall/popup_open": (lambda:
        (noise(.17, 300, 900, to=(900, 3200), attack=.06).db(-7) + tone("D4", .15, to="G4", slide=.12, body=SOFT, attack=.008).db(-6)
         + play(12, "G4 D5", .22, gap=.065).at(.05)).hall(.1), -17),

    "SFXSmall/popup_close": (lambda:
        (noise(.14, 900, 3000, to=(300, 900), attack=.03).db(-8) + tone("G4", .13, to="D4", slide=.11, body=SOFT, attack=.006).db(-6)
         + play(12, "D5 G4", .16, gap=.055).at(.015).db(-2)).hall(.07), -18),

    "SFXMedium/decoration_change": (lambda:                                 # swept away, set down, admired
        (noise(.16, 500, 1500, to=(1200, 3500), attack=.05).db(-8) + tone(170, .1, to=120, body=WOOD).at(.13)
         + noise(.012, 900, 4000, seed=5).at(.13).db(-6) + play(12, "G4 D5", .3, gap=.09).at(.15).db(-4)
         + play(8, "D6 G6", .45, gap=.09).at(.24).db(-6)).hall(.14), -17),
}
