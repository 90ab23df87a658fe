"""Cookies of Fortune: a curious little waltz, as from a clockwork that knows more than it tells. D minor, and F major when it hopes."""
from toolkit.score import Part, Score


def score():
    tune = Score(
        bpm=150, beats=3,
        celesta=Part(8, low="C5", high="C6", pan=-.1, room=.4, top=7000),
        ocarina=Part(79, -1, low="A4", high="C6", pan=.2, late=-.01, room=.4, top=5000),
        clarinet=Part(71, -2, low="E4", high="G5", pan=.15, late=-.015, top=3000),
        second=Part(71, -6, low="E4", high="G5", pan=.15, late=-.015, top=2500),
        marimba=Part(12, -1, low="A3", high="F5", pan=-.25, room=.25, top=6000),
        harp=Part(46, -8, low="D3", high="A4", pan=.3, voices=4, room=.35, top=6000),
        pizzicato=Part(45, -8, low="F3", high="E4", pan=-.35, late=-.04, top=5000),
        bass=Part(32, -5, low="G1", high="C3", room=.1, top=3500),
        clock=Part(0, -17, drum=76, pan=.35, room=.35, top=5000),
        maracas=Part(0, -19, drum=70, pan=-.2, top=6500, late=-.012))

    waltz = dict(pizzicato=". x' x'?", bass="1 - - | 1 - 5", clock="x? . . | . . x?")
    mystery = "Dm | Dm7/C | Bm7b5 | Bbmaj7 | Gm7 | Dm/F | Em7b5 | A7"
    answer = "Dm | Dm7/C | Bm7b5 | Bbmaj7 | Gm7 | A7 | Dm | Dm"
    first = """A5 - F5 D5 E5 F5 | A5 - - - . . | B5 - A5 F5 E5 D5 | F5 - - - . .
             | Bb5 - G5 D5 F5 G5 | A5 - - F5 - - | G5 - E5 D5 - E5 | C#5 - - - . ."""
    second = """A5 - F5 D5 E5 F5 | A5 - - - D5 F5 | B5 - A5 F5 E5 D5 | F5 - - - D5 F5
              | Bb5 - A5 G5 - D5 | E5 - G5 - C#5 E5 | D5 - - - - - | . . . . . ."""

    tune.add("Dm | Gm6 | Dm | A7", **waltz | dict(bass="1 - - | 1 - - | 1 - - | 1 - 5"), loud=8, marimba="D4' . A4' . F4 - | D4' . . . . . | F4' . D5' . A4 - | E4' . . . . .")
    tune.add(mystery, **waltz, celesta=first)
    tune.add(answer, **waltz, celesta=second, harp=". | . | . | . | . | . | p i m a m i | p - - - - -")
    tune.add("F | C/E | Dm7 | Am/C | Bbmaj7 | F/A | Gm7 | C7 | F | C/E | Dm7 | Dm7/C | Bbmaj7 | Bbm6 | F/C | A7", loud=-3,
             ocarina="""A5 - - | G5 - C5 | F5 - - | E5 - A4 | D5 - F5 | C5 - F5 | Bb5 - A5 | G5 - -
                      | A5 - C6 | G5 - C5 | F5 - A5 | D5 - F5 | D5 F5 A5 | G5 - F5 | A5 F5 C5 | E5 - C#5""",
             harp="p i m a m i", bass="1 - -", maracas="x? . x? . x? .")
    tune.add(mystery, **waltz, maracas="x? . x? . x? .",
             marimba="""A4' . F4' D4' E4' F4' | A4 - - . . . | B4' . A4' F4' E4' D4' | F4 - - . . .
                      | Bb4' . G4' D4' F4' G4' | A4 - - F4 - . | G4' . E4' D4' . E4' | C#4 - - . . .""",
             celesta=". | . . F5? - D5? - | . | . . D5? - F5? - | . | . . D5? - F5? - | . | . . E5? - G5? -")
    tune.add(answer, **waltz,
             celesta="""A5 - F5 A5 D5 F5 | A5 - - - F5 A5 | B5 - A5 B5 F5 A5 | F5 - - - D5 F5
                       | Bb5 - A5 G5 - D5 | E5 - G5 - C#5 E5 | D5 - - - - - | . . . . . .""",
             second="""F5 - D5 A4 A4 D5 | F5 - - - A4 D5 | F5 - F5 D5 A4 A4 | D5 - - - A4 D5
                       | G5 - D5 D5 - Bb4 | C#5 - E5 C#5 - A4 | A4 - - - - - | . . . . . .""")
    tune.add("Gm7 | C7 | Fmaj7 | Bbmaj7 | Em7b5 | A7 | Dm | D7 | Gm7 | C7 | Fmaj7 | Bbmaj7 | Em7b5 | A7 | Dm | A7", loud=-3,
             clarinet="""D5 - - | E5 - C5 | C5 - - | A4 - - | Bb4 - D5 | C#5 - E5 | F5 - - | F#5 - -
                       | G5 - - | E5 - C5 | A4 - C5 | D5 - F5 | E5 - D5 | A4 - C#5 | D5 - - | . . .""",
             harp="p i m a m i", bass="1 - -", pizzicato=". . x'?")
    tune.add("Dm | Gm6 | Dm | A7 | Dm | Gm6 | Em7b5 | A7 | Bb6 | F/A | Gm7 | Dm/F | Em7b5 | A7 | Dm | A7", loud=3,
             pizzicato="x' . x'?", clock="x? . x? . x? .", bass="1 - - | . . 3 | " * 6 + "1 - - | . . 1 | " * 2,
             harp=""". . . . . . | . . a m i p | . . . . . . | . . a m i p | . . . . . . | . . a m i p | . | . . a m i p
                   | p i m a m i | p i m a m i | p i m a m i | p i m a m i | p i m a m i | p - - - - - | . | .""",
             marimba="""D4' . A4' . F4 - | D4' . . . . . | F4' . D5' . A4 - | E4' . . . . . | D4' . A4' . F4 - | D4' . Bb4' . G4 - | E4' . . . . . | .
                      | D5 - - - Bb4 - | C5 - - - A4 - | Bb4 - - - G4 - | A4 - - - F4 - | G4 - - - E4 - | C#4 - - - - - | D4 - - - - - | .""")
    return tune
