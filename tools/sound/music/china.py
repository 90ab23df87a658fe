"""China: a city of today, with a tune of five notes over open chords. G major. Form: A A' B A'', a dance for the koto, rest."""
from toolkit.score import Part, Score


def score():
    tune = Score(
        bpm=100, swing=.52,
        flute=Part(73, low="A4", high="C6", pan=-.15, late=-.03, room=.35, top=6000),
        pan=Part(75, -1, low="G4", high="B5", pan=.2, late=-.035, room=.4, top=5000),
        second=Part(75, -7, low="G4", high="B5", pan=.25, late=-.035, room=.4, top=4500),
        koto=Part(107, -5, low="E3", high="D5", pan=.3, room=.3, top=7000),
        solo=Part(107, -1, low="D4", high="D5", pan=.15, room=.3, top=7000),
        bells=Part(15, -2, low="D4", high="D5", pan=-.2, room=.4, top=5500),
        dulcimer=Part(15, -9, low="D4", high="D5", pan=-.4, room=.3, top=5500),
        keys=Part(4, -9, low="D3", high="B4", pan=-.1, voices=4, strum=.006, top=4500),
        pizzicato=Part(45, -8, low="G3", high="B4", pan=.4, late=-.04, top=5000),
        bass=Part(32, -5, low="G1", high="G3", room=.08, top=3500),
        block=Part(0, -17, drum=77, pan=.3, top=5000, room=.35),
        brush=Part(40, -14, drum=38, pan=-.1, top=7000),
        maracas=Part(0, -18, drum=70, pan=-.35, top=6500, late=-.012))

    groove = dict(keys="x - - - - . x? -", bass="1 - - 1 - - 5 - | 1 - - 5 - - - ~", brush=". . x . . . x . | " * 7 + ". . x . . x? x x?",
                  maracas="x? x? x x? x? x? x x?", block=". . . x? . . . . | . . . x? . x? . .")
    picks = "p . i . m . i . | p . m . i . m ."

    tune.add("Gadd9 | Em7 | Cadd9 | Dsus4 D | Bm7 | Em7 | Am7 | D7sus4", **groove, koto=picks,
             flute="""G5 - A5 B5 - A5 G5 E5 | D5 - - - - . . . | E5 - G5 A5 - G5 E5 D5 | A4 - - - - . D5 E5
                    | [A5 B5] - A5 - . D5 E5 G5 | B5 - - A5 G5 - E5 - | G5 - E5 - D5 E5 G5 - | A5 - - - - - . .""")
    tune.add("Gadd9 | Em7 | Cadd9 | Dsus4 D | Bm7 | Em7 | Am7 D7sus4 | Gadd9", **groove, koto=picks,
             flute="""G5 - A5 B5 - [A5 B5] G5 E5 | D5 - - - - . . . | E5 - G5 A5 - [G5 A5] E5 D5 | A4 - - - - . D5 E5
                    | [A5 B5] - A5 - . D5 E5 G5 | B5 - - D5 E5 - G5 - | A5 - G5 E5 D5 - A4 - | B4 - D5 - G5 - - .""",
             dulcimer=". | . . . . G4 B4 D5 - | . | . . . . . A4 D5 . | . | . | . | . . . . . . D5? B4?")
    tune.add("Cadd9 | Bm7 | Am7 | G | Fadd9 | Em7 | Am7 | D7sus4", loud=-3,
             pan="""E5 - - - - - D5 E5 | D5 - - - B4 - - - | G5 - - - - - E5 G5 | D5 - - - . D5 E5 G5
                  | A5 - - - - - G5 A5 | B5 - - G5 - - E5 - | G5 - - - E5 - D5 E5 | A5 - - - - - . .""",
             koto="p i m i p i m i", keys="x - - -", bass="1 - - - - - 5 - | 1 - - - - - - ~", pizzicato=". x? . x?",
             maracas="x? . x? . x? . x? .")
    tune.add("Gadd9 | Em7 | Cadd9 | Dsus4 D | Bm7 | Em7 | Am7 D7sus4 | Gadd9", **groove, koto=picks,
             flute="""G5 - A5 B5 - A5 G5 E5 | D5 - - - - . . . | E5 - G5 A5 - G5 E5 D5 | A4 - - - - . D5 E5
                    | [A5 B5] - A5 - . D5 E5 G5 | B5 - - A5 G5 - E5 - | A5 - G5 E5 D5 - A4 - | B4 - D5 - G5 - - .""",
             second="""D5 - D5 G5 - D5 B4 G4 | B4 - - - . G4 A4 B4 | G4 - C5? E5 - - - - | D5 - - - - . A4 A4
                  | D5 - D5 - . B4 B4 D5 | G5 - - D5 B4 - G4 - | E5 - C5? A4 A4 - D5 - | D5 - B4 - B4 - - .""")
    tune.add("Em7 | Gadd9 | Am7 | Cadd9 | Em7 | Bm7 | Cadd9 | D7sus4", **groove, loud=2,
             solo="""E4' G4' A4 B4 . B4' D5 B4 | A4' B4' G4 - . . D4 E4 | G4' A4' C5 A4 . A4' G4 E4 | D4' E4' G4 - . . . .
                   | E4' G4' A4 B4 . B4' D5 B4 | D5' B4' A4 - . . B4 A4 | G4' E4' G4 A4 . G4' E4 D4 | A4 - G4 - A4 - D5 -""",
             pizzicato="x'? . . x'? . . x' .",
             flute=". | . . . . B4? D5? G5? - | . | . . . . C5? E5? G5? - | . | . . . . D5? F#5? A5? - | . | .")
    tune.add("Cadd9 | Gadd9/B | Am7 | Em7 | Cadd9 | Bm7 | Am7 | D7sus4", loud=-2,
             bells=""". . D5 - - - B4 - | . . A4 - - - G4 - | . . C5 - - - A4 - | . . B4 - G4 - - -
                       | . . D5 - - - G4 - | . . A4 - D5 - - - | . . C5 - - - A4 - | G4 - - - A4 - - -""",
             koto="p i m i p i m i", keys="x - - - - . x? -", bass="1 - - - - - 5 - | 1 - - - - - 5 ~",
             maracas="x? . x . x? . x .", brush=". . x? .")
    return tune
