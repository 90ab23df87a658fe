"""Italy: a small café band that knows the songs of the sixties. F major. Form: A A' B A'', clarinet and flute in turn, rest."""
from toolkit.score import Part, Score


def score():
    tune = Score(
        bpm=116, swing=.53,
        clarinet=Part(71, low="E4", high="A5", pan=-.15, late=-.015, top=3500),
        second=Part(71, -6, low="E4", high="G5", pan=-.25, late=-.015, top=2500),
        flute=Part(73, 0, low="A4", high="C6", pan=.2, late=-.03, room=.35),
        vibes=Part(11, -3, low="F3", high="F5", pan=.35, room=.4),
        guitar=Part(24, -7, low="D3", high="G4", pan=-.35, voices=4, top=7000),
        accordion=Part(8021, -9, low="F3", high="A4", pan=.3, top=4500, strum=0, late=-.04),
        bass=Part(32, -6, low="G1", high="G3", room=.08, top=4000),
        maracas=Part(0, -17, drum=70, pan=.4, top=6500, late=-.012),
        brush=Part(40, -13, drum=38, pan=-.1, top=8000))

    strum, step, turn = ". . x - . x? x' .", "1 - - . 5 - - .", "1 - - . 1 - - ~"
    walk = "1 - - . 5 - 3 ~"
    groove = dict(guitar=strum, maracas="x? x? x x? x? x? x x?", brush=". x? . x?",
                  bass=f"{step} | {step} | {step} | {walk} | {step} | {turn} | {turn} | {turn}")

    tune.add("F6 | F#dim7 | Gm7 | C7 | Am7 | Bbmaj7 Bbm6 | F/C D7 | Gm7 C7", **groove,
             clarinet="""E5 - D5' C5' . A4' C5 - | A4 - - - . A4' C5 Eb5 | F5 - E5' D5' . Bb4' D5 - | Bb4 - - - . C5' D5 E5
                       | G5 - E5' D5' . C5' E5 - | F5 - D5 - Db5 - - - | C5 - D5 C5 - A4 F#4 A4 | Bb4 - A4 G4 - . C5 D5""")
    tune.add("F6 | F#dim7 | Gm7 | C7 | Am7 | Bbmaj7 Bbm6 | F/C C7 | F6", **groove,
             clarinet="""E5 - D5' C5' . A4' C5 D5 | C5 - A4 - . A4' C5 Eb5 | F5 - E5' D5' . Bb4' D5 F5 | [E5 F5] E5 - - . C5' D5 E5
                       | G5 - E5' D5' . C5' E5 - | F5 - D5 F5 - Db5 F5 - | C5 - D5 C5 - Bb4 G4 Bb4 | A4 - - F4 - - . .""",
             vibes=""". . . . . . . . | . . C5? Eb5? - - . . | . . . . . . . . | . . G4? Bb4? - - . .
                       | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . C5? - D5? - F5? -""")
    tune.add("Dm7 | A7/C# | F/C | G7/B | Bbmaj7 | F/A | Gm7 | C7sus4 C7", loud=-6,
             flute="""F5 - - - - - E5 D5 | E5 - - - . A4 C#5 E5 | F5 - - - - - G5 A5 | G5 - - F5 - - D5 -
                       | A5 - - - - - G5 F5 | G5 - F5 - - - C5 - | D5 - - F5 - - E5 D5 | F5 - - - E5 - C5 D5""",
             second="""A4 - - - - - - - | A4 - - - G4 - - - | A4 - - - - - - - | G4 - - - B4 - - -
                       | D5 - - - - - - - | C5 - - - A4 - - - | Bb4 - - - - - - - | Bb4 - - - - - - -""",
             guitar="p i m a m i m a", bass="1 - - - - - 5 - | 1 - - - - - - -", maracas="x? x? x x?", accordion="x - - -")
    tune.add("F6 | F#dim7 | Gm7 | C7 | Am7 | Bbmaj7 Bbm6 | F/C C7 | F6", **groove,
             flute="""E5 - D5' C5' . A4' C5 - | A4 - - - . A4 C5 Eb5 | F5 - E5' D5' . Bb4' D5 - | Bb4 - - - . C5 D5 E5
                       | G5 - E5' D5' . C5' E5 - | F5 - D5 - Db5 - - F5 | C5 - D5 F5 E5 - G5 E5 | F5 - - - . . . .""",
             second="""C5 - A4' A4' . F4' A4 - | F#4 - - - . F#4 A4 C5 | D5 - C5' Bb4' . G4' Bb4 - | G4 - - - . A4 Bb4 C5
                       | E5 - C5' Bb4' . A4' C5 - | D5 - A4 - Bb4 - - Db5 | A4 - F4 A4 Bb4 - C5 Bb4 | A4 - - - . . . .""")
    tune.add("Gm7 | C7 | Am7 | D7 | Gm7 | Bbm6 | F/C | C7", loud=-8, guitar=strum, maracas="x? x? x x? x? x? x x?", brush=". x? . x?",
             clarinet=""". D5' D5' F5 - D5 Bb4 - | G4 - - - . . . . | . C5' C5' E5 - C5 A4 - | F#4 - - - . . . .
                       | . Bb4' D5' F5 - - D5 - | Db5 - - - Bb4 - - - | C5 - - - A4 - . . | Bb4 - - - - - . .""",
             flute=""". . . . . . . . | . G5' G5' Bb5 - G5 E5 - | C5 - - - . . . . | . F#5' F#5' A5 - F#5 D5 -
                    | Bb4 - - - . . . . | F5 - - - - - G5 F5 | A5 - - F5 - - C5 D5 | E5 - - - - - . .""",
             bass=f"{step} | {step} | {step} | {walk} | {step} | {step} | {step} | {turn}")
    tune.add("Bbmaj7 | Am7 | Gm7 C7 | F6 | Bbmaj7 | Bbm6 | F/C | C7", loud=9,
             vibes="""F4 . A4 . D5 - - - | E5 - - - C5 - - - | D5 - - Bb4 E5 - - - | C5 - - - - - . .
                       | F4 . A4 . D5 - - - | Db5 - - - Bb4 - - - | . C5 - - A4 - - - | Bb4 - - - . . . .""",
             clarinet=". | . | . | . | . | . | . | . . . . . . C5 D5",
             guitar="p i m a m i m a", bass="1 - - - 5 - - -|1 - - - 5 - - -|1 - - - 1 - - -|1 - - - 5 - - -", maracas="x? x? x? x?")
    return tune
