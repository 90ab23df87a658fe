"""Italy: a walk through the town after dinner, with a song that sighs. F major, a light two-beat.
Form: two hands begin alone, A A', B in minor, A'' as a duet, a dance for the mandolin, B again, rest."""
from toolkit.score import Part, Score


def score():
    tune = Score(
        bpm=112, swing=.56,
        clarinet=Part(71, low="F4", high="A5", pan=-.15, late=-.015, top=3500),
        second=Part(71, -6, low="C4", high="G5", pan=-.25, late=-.015, top=2500),
        ocarina=Part(79, low="A4", high="C6", pan=.2, late=-.01, room=.35, top=5000),      # an Italian invention
        accordion=Part(8021, -2, low="F4", high="A5", pan=.2, strum=0, late=-.04, top=4000),
        mandolin=Part(16025, -1, low="G4", high="A5", pan=.3, room=.3, top=6000),
        fills=Part(16025, -9, low="D4", high="F5", pan=.35, room=.3, top=5500),
        guitar=Part(24, -7, low="D3", high="G4", pan=-.35, voices=4, top=6500),
        bass=Part(32, -5, low="G1", high="C3", room=.08, top=4000),
        brush=Part(40, -14, drum=38, pan=-.1, top=7000))

    off, roll = ". . x' . . . x' .", "p i m a m i m i"                        # the guitar answers the bass; in the verse it rolls
    two, turn, both = "1 - - . 5 - - .", "1 - - . 5 - ~ -", "1 - - . 1 - - ."
    walk = f"{two} | {two} | {two} | {turn}"
    stroll = dict(guitar=off, bass=f"{walk} | {two} | {two} | {both} | {turn}", brush=". x . x? | . x . x? | . x . x? | . x . [x? x?]")

    tune.add("F6 | Dm7 | Gm7 | C7", **stroll | dict(bass=walk), loud=16,
             fills="C5 . A4 . C5 - . . | A4 . F4 . A4 - . . | Bb4 . D5 . Bb4 - . . | C5 - Bb4 - G4 - . .",
             clarinet=". | . | . | . . . . . . A4 C5")

    # Two notes run up, a long one sighs. Every sigh leans on a note that is not in the chord, and gives way.
    tune.add("F6 | Dm7 | Gm7 | C7 | Bbmaj7 | Bbm6 | F/C D7 | Gm7 C7", **stroll | dict(bass=f"{walk} | {two} | {two} | {both} | {both}"),
             clarinet="""G5 - F5 - - . A4 C5 | E5 - D5 - - . A4 D5 | A5 - G5 - - . Bb4 D5 | F5 - E5 - - . C5 E5
                       | A5 - - F5 D5 - F5 - | G5 - - F5 Db5 - F5 - | F5 - - C5 D5 - F#5 - | G5 - - - E5 . A4 C5""")
    tune.add("F6 | Dm7 | Gm7 | C7 | Bbmaj7 | Bbm6 | F/C C7 | F6", **stroll,
             clarinet="""G5 - F5 - - . A4 C5 | E5 - D5 - - . A4 D5 | A5 - G5 - - . Bb4 D5 | [E5 F5] - E5 - - . C5 E5
                       | A5 - - F5 D5 - F5 A5 | G5 - - F5 Db5 - F5 G5 | F5 - - C5 G5 - E5 - | F5 - - - - . . .""",
             fills=""". . . F4 A4 C5 . . | . . . F4 A4 D5 . . | . . . G4 Bb4 D5 . . | . . . G4 Bb4 C5 . .
                    | . | . | . | . . A4 C5 D5 - C5 -""")

    verse = dict(guitar=roll, bass="1 - - - - - 5 - | 1 - - - - - - - | 1 - - - - - 3 - | 1 - - - - - - -", brush=". . x? .")
    tune.add("Gm | Dm/F | A7/E | Dm | Eb/G | Dm/A | Gm7 | C7", **verse, loud=3,
             accordion="""D5 - - C5 Bb4 - C5 D5 | A4 - - - - - . . | E5 - - D5 C#5 - E5 G5 | F5 - - - - - . .
                        | G5 - - F5 Eb5 - F5 G5 | F5 - - - D5 - - - | Bb4 - D5 - F5 - E5 D5 | E5 - - - - . . .""",
             fills=""". | . . . . F4 A4 D5 - | . | . . . . A4 D5 F5 - | . | . | . | .""", clarinet=". | . | . | . | . | . | . | . . . . . . A4 C5")

    tune.add("F6 | Dm7 | Gm7 | C7 | Bbmaj7 | Bbm6 | F/C C7 | F6", **stroll, loud=-4,
             ocarina="""G5 - F5 - - . A4 C5 | E5 - D5 - - . A4 D5 | A5 - G5 - - . Bb4 D5 | F5 - E5 - - . C5 E5
                       | A5 - - Bb5 A5 - F5 - | G5 - - Bb5 G5 - F5 - | A5 - - F5 G5 - E5 - | F5 - - - - . . .""",
             second="""Bb4 - A4 - - . F4 A4 | G4 - F4 - - . F4 A4 | C5 - Bb4 - - . G4 Bb4 | A4 - G4 - - . E4 G4
                     | D5 - - - D5 - D5 - | Db5 - - - Db5 - Db5 - | C5 - - A4 Bb4 - Bb4 - | A4 - - - - . . .""")

    # The square behind the church: two chords are enough to dance.
    hop = "1 - . . 5 - . . | "
    dance = dict(guitar=". x' . x' . x' . x'", bass=f"1 - . . 3 - . . | {hop} 1 - . . 5 - 3 - | {hop}", brush=". x . x")
    tune.add("F | C7 | C7 | F | F | Gm/Bb | C7 | F", **dance, loud=1,
             mandolin="""A4' C5' F5 - E5' F5' G5 - | E5' D5' C5 - Bb4 - . . | G4' Bb4' E5 - D5' E5' F5 - | D5' C5' A4 - C5 - . .
                       | A4' C5' F5 - E5' F5' A5 - | G5' F5' D5 - Bb4 - D5 - | E5' D5' C5' Bb4' G4 - Bb4 - | A4 - C5' . F5 - . .""")
    tune.add("Dm | A7 | A7 | Dm | Bb | F/A | Gm7 C7 | F6", **dance | dict(bass=f"{dance['bass']} {hop} {hop} 1 - . . 1 - . . | {hop}"), loud=-1,
             clarinet="""F5' . D5' . F5 - E5 D5 | C#5 - E5 - - - . . | G5' . E5' . G5 - F5 E5 | D5 - F5 - - - . .
                       | D5' . F5' . Bb4 - D5 - | C5' . F5' . A4 - C5 - | Bb4 - D5 - E5 - G5 - | F5 - - - - . . .""",
             fills=". | . . . . A4' E5' C#5' . | . | . . . . A4' F5' D5' . | . | . | . | . . . . A4' C5' F5' .")

    tune.add("Gm | Dm/F | A7/E | Dm | Eb/G | Dm/A | Gm7 | C7sus4 C7", **verse, loud=-7,
             ocarina="""D5 - - C5 Bb4 - C5 D5 | A4 - - - - - . . | E5 - - D5 C#5 - E5 G5 | F5 - - - - - . .
                       | G5 - - F5 Eb5 - F5 G5 | A5 - - - F5 - D5 - | F5 - D5 - Bb4 - D5 - | F5 - - - E5 - - .""",
             second="Bb4 - - - G4 - - - | F4 - - - - - . . | G4 - - - - - - - | A4 - - - - - . . | Bb4 - - - G4 - - - | A4 - - - - - - - | D4 - - - - - - - | Bb4 - - - - - - .")
    tune.add("F6 | Dm7 | Bbmaj7 | Bbm6 | F/A | Abdim7 | Gm7 | C7", loud=18, guitar=roll, bass="1 - - - 5 - - -",
             fills="""C5 - - - A4 - - - | . | D5 - - - A4 - - - | Db5 - - - - - . . | C5 - - - A4 - - - | . | D5 - - - Bb4 - - - | C5 - - - - - . .""")
    return tune
