"""USA: a diner with a good band. C major, swing.
Form: four bars to come in, A A' B A'', a blues for the piano, breaks for the clarinet, eight bars of rest."""
from toolkit.score import Part, Score


def score():
    tune = Score(
        bpm=132, swing=.62,
        sax=Part(66, low="G4", high="G5", pan=-.15, late=-.01, top=3500),
        clarinet=Part(71, -1, low="E4", high="A5", pan=.2, late=-.015, top=3500),
        second=Part(71, -6, low="C4", high="A4", pan=.25, late=-.015, top=3000),
        solo=Part(0, 0, low="G4", high="C6", pan=.15, room=.2, top=6500),
        vibes=Part(11, -1, low="F3", high="F5", pan=.35, room=.4),
        piano=Part(0, -9, low="E3", high="A4", pan=.15, strum=.004, top=5000),
        guitar=Part(26, -8, low="D3", high="G4", pan=-.35, voices=4, top=5500),
        bass=Part(32, -5, low="G1", high="C3", room=.08, top=4000),
        brush=Part(40, -13, drum=38, pan=-.1, top=7000),
        ride=Part(40, -18, drum=51, pan=.25, top=7000))

    walk, both = "1 3 5 ~ | 1 5 3 ~ | ", "1 ~ 1 3 | "                           # two chords in a bar: each gets its root
    beat, fill = ". x . x | ", ". x [x? x?] [x x]"                          # the brushes announce what comes next
    band = dict(guitar="x?' x' x?' x'", brush=beat * 7 + fill, ride="x? . x x? x? . x x?", bass=walk * 3 + both + "1 5 3 ~")
    comp = ". . . x' . . . . | . . . . . . x' ."

    tune.add("C6 | A7 | D9 | G7", **band | dict(brush=beat * 3 + fill, bass="1 - 5 -"), loud=10,
             piano="x' . . x' . . . . | . . . x' . . x' .", vibes=". . . . E4? G4? C5? - | . . . . E4? G4? C#5? - | . . . . F#4? A4? C5? - | B4? - - - . . . .")
    tune.add("C6 | C9 | F6 | F#dim7 | C/G | A7 | D9 | G7", **band | dict(bass=walk * 4), piano=comp,
             sax="""G4' A4' C5 E5 - D5 C5 - | Bb4 - - - - . G4 A4 | A4' C5' D5 F5 - D5 C5 - | Eb5 - - - - . C5 A4
                  | G4' A4' C5 E5 - G5 E5 - | C#5 - - - - E5 G5 - | F#5 - E5' D5' . C5' A4 C5 | B4 - D5 - . . . .""")
    tune.add("C6 | C9 | F6 | F#dim7 | C/G | A7 | D9 G7 | C6", **band, piano=comp,
             sax="""G4' A4' C5 E5 - D5 C5 - | Bb4 - - G4 - . G4 Bb4 | A4' C5' D5 F5 - D5 F5 - | Eb5 - - - . Eb5 C5 A4
                  | G4' A4' C5 E5 - G5 E5 - | C#5 - E5 - A4 - . . | D5 - C5' A4' B4 - D5 - | C5 - - G4 C5' . . .""",
             second=". | . . . . . . E4? E4? | . | . | . | . . . . . . E4? G4? | . | .")
    tune.add("Am7 | Am7/G | F6 | C/E | Dm7 | F#dim7 | G7sus4 | G7", loud=-2,
             clarinet="""E5 - - - - - D5 C5 | E5 - - - . C5 E5 G5 | A5 - - - - - G5 F5 | G5 - - E5 - - C5 -
                       | F5 - - - - - E5 D5 | Eb5 - - - C5 - A4 - | D5 - - - - - C5 D5 | F5 - D5 - B4 - . .""",
             piano="p i m i p i m i", guitar="x - - -", ride="x? . x? . x? . x? x?", brush=". x? . x?",
             bass="1 - - 5 | 1 - - - | 1 - - 5 | 1 - - - | 1 - - 5 | 1 - - - | 1 - 5 - | 1 3 5 ~")
    tune.add("C6 | C9 | F6 | F#dim7 | C/G | A7 | D9 G7 | C6", **band, piano=comp,
             sax="""G4' A4' C5 E5 - D5 C5 - | Bb4 - - - - . G4 A4 | A4' C5' D5 F5 - D5 C5 - | Eb5 - - - - . C5 A4
                  | G4' A4' C5 E5 - G5 E5 - | C#5 - E5 - A4 - . . | D5 - C5' A4' B4 - D5 - | C5 - - G4 C5' . . .""",
             second="""E4' E4' G4 G4 - G4 E4 - | E4 - - - - . E4 E4 | F4' F4' F4 A4 - F4 A4 - | F#4 - - - - . A4 F#4
                       | E4' E4' G4 G4 - G4 G4 - | G4 - G4 - E4 - . . | A4 - - F#4' G4 - F4 - | G4 - - E4 G4' . . .""")
    tune.add("C6 | F9 | C6 | C9 | F9 | F#dim7 | C/G | A7 | Dm7 | G7 | C6 A7 | D9 G7", **band | dict(brush=beat * 11 + fill, bass=walk * 5 + both * 2), piano="x' . . x' . . . . | . . . x' . . x' .",
             solo="""[Eb5 E5] - C5 A4 G4 - . . | [D5 Eb5] - C5 A4 G4 - . . | [Eb5 E5] - C5 E5 G5 - E5 C5 | Bb5 - - G5 - E5 - .
                   | A5 - G5 F5 Eb5 - C5 - | A5 - F#5 Eb5 C5 - A4 - | . C5 E5 A5 - G5 E5 - | G5 - E5 C#5 A4 - . .
                   | . D5 A5 F5 - A5 C6 - | B5 - A5 G5 F5 - D5 - | E5 - C5' . C#5 - E5 - | F#5 - D5 - F5 - D5 B4""",
             second=". | . | . | . | . | . | . | . . . . . . G4? A4? | F4 - - - - - - - | D4 - - - F4 - - - | . | .")
    hit = "x' . . . | " * 6 + "x' . x' . | x' . . ."
    hits = dict(guitar=hit, piano=hit, bass=hit.replace("x", "1"))            # the band strikes once a bar and lets the clarinet talk
    tune.add("C6 | A7 | D9 | G7 | C6 | A7 | D9 G7 | C6", **hits, loud=9, brush="x . . . | " * 6 + ". x . x | . x [x? x?] [x x]", ride="x? . . .",
             clarinet=""". E5' G5' A5' G5 E5 C5 - | . E5' G5' A5' G5 E5 C#5 - | . F#5' A5' F#5' E5 D5 C5 - | B4 - D5 - F5 - . .
                       | . E5' G5' A5' G5 E5 C5 - | . G5' E5' C#5' E5 G5 A5 - | . F#5' E5' C5' B4 D5 F5 - | E5 - C5' . C5' . . .""")
    tune.add("F6 | Em7 | Dm7 G7 | C6 | F6 | F#dim7 | C/G A7 | D9 G7", loud=-3,
             vibes=""". . C5 - A4 - - - | . . B4 - G4 - - - | . . F4 A4 B4 - - - | . . G4 - C5 - - -
                    | . . C5 - D5 - - - | . . C5 - Eb5 - - - | E5 - - - C#5 - - - | C5 - - - B4 - - -""",
             guitar="x?' x' x?' x'", brush=". x? . x?", ride="x? . x x? x? . x x?", piano=". . . x'? . . . .",
             bass="1 - 5 - | 1 - 5 ~ | 1 - 1 - | 1 - 5 ~ | 1 - 5 - | 1 - 5 ~ | 1 ~ 1 ~ | 1 ~ 1 ~")
    return tune
