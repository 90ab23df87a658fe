"""China: a city of today that remembers its songs. G major, later D: one of the five notes is exchanged, as old tunes do it.
Every phrase begins on the note that the last one ended on. Form: four bars to come in, A A', B in D, A'' as a duet, two zithers talk, rest."""
from toolkit.score import Part, Score


def score():
    tune = Score(
        bpm=100, swing=.52,
        flute=Part(73, low="A4", high="C6", pan=-.15, late=-.03, room=.35, top=6000),
        pan=Part(75, -1, low="A4", high="B5", pan=.2, late=-.035, room=.4, top=5000),
        second=Part(75, -7, low="G4", high="G5", pan=.25, late=-.035, room=.4, top=4500),
        zither=Part(107, -1, low="D4", high="D5", pan=.25, room=.3, top=7000),
        hammers=Part(15, -1, low="D4", high="D5", pan=-.25, room=.35, top=6000),
        replies=Part(15, -9, low="D4", high="D5", pan=-.4, room=.35, top=5500),
        koto=Part(107, -7, low="E3", high="B4", pan=.35, room=.3, top=6500),
        keys=Part(4, -9, low="D3", high="B4", pan=-.1, voices=4, strum=.006, top=4500),
        bass=Part(32, -5, low="G1", high="C3", room=.08, top=3500),
        block=Part(0, -18, drum=77, pan=.3, top=5000, room=.35),
        brush=Part(40, -14, drum=38, pan=-.1, top=7000),
        maracas=Part(0, -19, drum=70, pan=-.35, top=6500, late=-.012))

    pulse = "1 - - 1 - - 5 - | 1 - - 5 - - ~ - | "
    street = dict(keys="x - - - . x? - -", bass=f"{pulse * 3} 1 - - 5 1 - - 5 | 1 - - 5 - - ~ -", brush=". . x . . . x .",
                  maracas="x? x? x x? x? x? x x?", block=". . . x? . . . . | . . . x? . x? . .")
    picks = "m . p . i . p . | i . m . p . m ."
    song = "Gadd9 | Em7 | Cadd9 | Gadd9/B | Em7 | Cadd9 | Am7 D7sus4 | "

    tune.add("Gadd9 | Em7 | Cadd9 | D7sus4", loud=16, keys="x - - - . x? - -", bass="1 - - - - - 5 -", koto=picks, block=street["block"],
             replies="D5 - B4 - G4 - - - | . | D5 - B4 - G4 - - - | A4 - - - - - . .")
    tune.add(song + "D7sus4", **street, koto=picks,
             flute="""D5 - E5 G5 - E5 D5 - | B4 - D5 E5 D5 - - - | D5 - G5 A5 - G5 E5 - | G5 - E5 D5 B4 - - -
                    | B4 - D5 - G5 - A5 - | B5 - - A5 G5 - A5 - | A5 - G5 E5 D5 - E5 - | A5 - - - - - . .""")
    tune.add(song + "Gadd9", **street, koto=picks,
             flute="""D5 - E5 G5 - [G5 E5] D5 - | B4 - D5 E5 D5 - - . | D5 - G5 A5 - [A5 G5] E5 - | G5 - E5 D5 B4 - - .
                    | B4 - D5 - G5 - A5 - | B5 - - A5 G5 - A5 B5 | A5 - G5 E5 D5 - E5 - | G5 - - - - - . .""",
             replies=". | . . . . . B4' D5' B4 | . | . . . . . G4' A4' B4 | . | . | . | . . D5 B4 G4 - D4 -")

    tune.add("Dadd9 | Bm7 | A7sus4 | F#m7 | Bm7 | D/F# | Em7 | D7sus4", loud=-1, keys="x - - -", bass="1 - - - - - 5 - | 1 - - - 3 - - - | " * 2 + "1 - - - - - 5 - | 1 - - - 5 - - - | " * 2,
             koto="p i m i p i m i", maracas="x? . x? . x? . x? .",
             pan="""F#5 - - E5 D5 - - - | B4 - - D5 F#5 - - - | A5 - - F#5 E5 - - - | E5 - F#5 A5 F#5 - - -
                  | B5 - - A5 F#5 - - - | A5 - - F#5 D5 - - - | E5 - - G5 B5 - A5 - | A5 - - - - - . .""")
    tune.add(song + "Gadd9", **street | dict(koto="p . . i . . m ."), loud=-2,
             flute="""D5 - E5 G5 - E5 D5 - | B4 - D5 E5 D5 - - - | D5 - G5 A5 - G5 E5 - | G5 - E5 D5 B4 - - -
                    | B4 - D5 - G5 - A5 - | B5 - - A5 G5 - A5 B5 | A5 - G5 E5 D5 - E5 - | G5 - - - - - . .""",
             second="""B4 - B4 D5 - B4 B4 - | G4 - B4 B4 B4 - - - | G4 - E5 E5 - E5 C5 - | D5 - B4 B4 G4 - - -
                     | G4 - B4 - D5 - E5 - | G5 - - E5 E5 - E5 G5 | E5 - C5 C5 A4 - A4 - | D5 - - - - - . .""")

    # One asks, the other answers; then both have something to say about it.
    talk = dict(keys="x - - - . x? - -", bass=f"{pulse * 2} 1 - - 1 - - 3 - | 1 - - 5 - - ~ - | {pulse}", brush=". . x? . . . x? .", block=". . . x? . x? . .")
    tune.add("Em7 | Gadd9 | Am7 | Cadd9 | Em7 | Gadd9/B | Am7 | D7sus4", **talk, loud=1,
             zither="""E4' G4' A4' B4' D5 - B4 - | . | A4' B4' A4' G4' E4 - G4 - | . | E4' G4' A4' B4' D5 - B4 - | . | C5' B4' A4' G4' A4 - - - | .""",
             hammers=""". | D5' B4' A4' B4' G4 - - - | . | A4' G4' E4' G4' D4 - - - | . | B4' A4' G4' A4' B4 - - - | . | D4' E4' G4' A4' D5 - - -""")
    tune.add("Em7 | Gadd9 | Am7 | Cadd9 | Em7 | Bm7 | Cadd9 | D7sus4", **talk, maracas="x? x? x x? x? x? x x?", loud=-6,
             zither="""E4' G4' A4' B4' D5 - B4 - | . . . . B4' A4' E4 - | A4' B4' A4' G4' E4 - G4 - | . . . . G4' D4' E4 -
                     | E4' G4' A4' B4' D5 - B4 - | . . . . A4' B4' D5 - | C5' . A4' . G4 - E4 - | D4 - - - - - . .""",
             flute="""B5 - - - - - G5 - | A5 - - - G5 - - - | E5 - - - - - A5 - | G5 - - - E5 - - -
                    | B5 - - - - - G5 - | A5 - - - F#5 - - - | G5 - - E5 G5 - A5 - | A5 - - - - - . .""")
    tune.add("Cadd9 | Gadd9/B | Am7 | Em7 | Cadd9 | Bm7 | Am7 | D7sus4", loud=6, koto="p i m i p i m i", keys="x - - -", bass="1 - - - - - 5 - | 1 - - - - - 5 - | 1 - - - - - - - | 1 - - - - - 5 -",
             hammers=""". . D5 - - - B4 - | . . A4 - - - G4 - | . . C5 - - - A4 - | . . B4 - G4 - - -
                       | . . D5 - - - G4 - | . . A4 - D5 - - - | . . C5 - - - A4 - | A4 - - - - - . .""")
    return tune
