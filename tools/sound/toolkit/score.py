"""Scores: music written as text, rendered to a loop without a seam. How to write one: ../README.md"""
import itertools, math, random, re
from concurrent.futures import ThreadPoolExecutor
from typing import NamedTuple
import numpy as np
from .samples import RATE, encode, evened, filtered, fold, levelled, measure, perform, reverb

LEAD_IN = .05                                   # a loop starts this long before its first beat, so its seam lies in a tail

# ---------------------------------------------------------------------------------------------------- pitches and chords
CHORDS = {"": "0 4 7", "m": "0 3 7", "6": "0 4 7 9", "m6": "0 3 7 9", "7": "0 4 7 10", "maj7": "0 4 7 11", "m7": "0 3 7 10",
          "dim7": "0 3 6 9", "m7b5": "0 3 6 10", "aug": "0 4 8", "sus2": "0 2 7", "sus4": "0 5 7", "7sus4": "0 5 7 10",
          "add9": "0 4 7 2", "m9": "0 3 7 10 2", "maj9": "0 4 7 11 2", "9": "0 4 7 10 2", "69": "0 4 7 9 2", "5": "0 7"}
NAMES = "C C# D Eb E F F# G Ab A Bb B".split()

def key(name):
    """The number of a note: C4 is 60."""
    note = re.fullmatch(r"([A-G])([#b]*)(-?\d)", name)
    if not note:
        raise ValueError(f"not a note: {name}")
    letter, sign, octave = note.groups()
    return "C D EF G A B".index(letter) + sign.count("#") - sign.count("b") + 12 * int(octave) + 12

def chord(name):
    """The pitch classes of a chord from its root up, and that of its bass."""
    root, kind, bass = re.fullmatch(r"([A-G][#b]?)([^/]*)/?(.*)", name).groups()
    tones = [(key(root + "0") + int(step)) % 12 for step in CHORDS[kind].split()]
    return tones, key(bass + "0") % 12 if bass else tones[0]

class Part(NamedTuple):
    program: int                                # General MIDI, counted from 0 (8021: number 21 of bank 8); or the drum kit
    level: float = 0                            # loudness against the first part, in dB
    pan: float = 0                              # -1 left, 1 right
    room: float = .25                           # share sent to the reverb
    low: str = "C3"                             # the range: chords are laid inside it, written notes are checked against it
    high: str = "C6"
    voices: int = 3                             # of a chord
    strum: float = .012                         # seconds from one voice of a chord to the next
    late: float = 0                             # seconds behind the beat; down to -.04 for instruments that speak slowly
    top: int = 9000                             # softens what lies above, in Hz
    drum: int = 0                               # a percussion key (General MIDI 35 to 81) instead of pitches

def voicing(tones, part, last):
    """The chord inside the part's range, each voice moving as little as possible."""
    low, high = key(part.low), key(part.high)
    def cost(voices):
        gaps = [b - a for a, b in zip(voices, voices[1:])]
        held = {p % 12 for p in voices}
        missing = sum(weight for tone, weight in zip(tones, (4, 9, 2, 8, 3)) if tone not in held)
        moves = sum(abs(a - b) for a, b in zip(voices, last or voices))
        hard = 5 * (1 in gaps) + 3 * sum(g > 8 for g in gaps) + 4 * (sum(p % 12 == tones[1] for p in voices) > 1)     # a doubled third
        return moves + missing + hard + abs(sum(voices) / len(voices) - (low + high) / 2)
    return min(itertools.combinations([p for p in range(low, high + 1) if p % 12 in tones], part.voices), key=cost)

# ---------------------------------------------------------------------------------------------------- scores
def steps(text, beats, bars):
    """The steps of a line as [start, length, what], in beats."""
    lines, out = text.strip().strip("|").split("|"), []
    if bars % len(lines):
        raise ValueError(f"{len(lines)} bars do not fill {bars}: {text.strip()[:60]}")
    def place(items, start, length):
        span = length / len(items)
        for i, item in enumerate(items):
            if item[0] == "[":
                place(item[1:-1].split(), start + i * span, span)
            elif item == "-" and out:
                out[-1][1] += span
            else:
                out.append([start + i * span, span, item])
    for bar in range(bars):
        place(re.findall(r"\[.*?\]|\S+", lines[bar % len(lines)]), bar * beats, beats)
    return [step for step in out if step[2] != "."]

class Score:
    def __init__(self, bpm, beats=4, swing=.5, **parts):
        self.bpm, self.beats, self.swing, self.parts = bpm, beats, swing, parts     # swing: .5 straight, .67 triplets
        self.length, self.sections, self.chords, self.lines = 0, [], [], {name: [] for name in parts}

    def add(self, chords, loud=0, **texts):
        """Append a section; loud raises or lowers it (about 10 is one step of dynamics)."""
        bars = chords.strip().strip("|").count("|") + 1
        self.chords += [(self.length + at, span, chord(name)) for at, span, name in steps(chords, self.beats, bars)]
        for name, text in texts.items():
            self.lines[name] += [(self.length + at, span, what, loud) for at, span, what in steps(text, self.beats, bars)]
        self.sections.append(self.length)
        self.length += bars * self.beats

    def notes(self, name):
        """A part as (start, length, pitch, velocity), in beats."""
        part, hand, last, out = self.parts[name], {}, None, []
        for i, (_, _, (tones, _)) in enumerate(self.chords if not part.drum else []):
            hand[i] = last = voicing(tones, part, last)
        for at, span, what, loud in self.lines[name]:
            what, marks = re.fullmatch(r"(.+?)([!?']*)", what).groups()
            here = max(i for i, (start, _, _) in enumerate(self.chords) if start <= at + 1e-6)
            (tones, bass), (_, goal) = self.chords[here][2], self.chords[(here + 1) % len(self.chords)][2]
            in_bar, low, high = at % self.beats, key(part.low), key(part.high)
            before = out[-1][2] if out else (low + high) / 2
            near = lambda tone: min((p for p in range(low, high + 1) if p % 12 == tone),
                                    key=lambda p: abs(p - before) + abs(p - (low + high) / 2) / 2)
            if part.drum:        pitches = [part.drum]
            elif what == "x":    pitches = hand[here]
            elif what in "pima": pitches = [hand[here]["pima".index(what)]]
            elif what.isdigit(): pitches = [near(bass if what == "1" else tones["1357".index(what)])]
            elif what == "~":
                ways = [near(goal) + move for move in (-1, 1, -2, 2) if near(goal) + move not in (before, low - 1, low - 2)]
                pitches = [min(ways, key=lambda p: (abs(p - before) > 7, p % 12 not in tones))]
            else:                pitches = [key(n) for n in what.split("+")]
            accent = 7 if in_bar < .01 else 3 if abs(in_bar - round(in_bar)) < .01 else -4
            arch = 5 * math.sin(math.pi * (at % (4 * self.beats)) / (4 * self.beats))       # a phrase breathes over four bars
            velocity = 76 + loud + accent + arch + 18 * marks.count("!") - 20 * marks.count("?")
            out += [(at, span * (.6 if "'" in marks else 1), p, velocity + (0 if part.drum else (p - 66) * .2)) for p in pitches]
        return out

    def seconds(self, beat):
        whole, part = divmod(beat, 1)
        part = part * 2 * self.swing if part < .5 else self.swing + (part - .5) * 2 * (1 - self.swing)
        return (whole + part) * 60 / self.bpm

    def stem(self, name):
        """One part alone, played by a hand that is never quite exact, as a loop."""
        part, dice, played, last, voice, slip = self.parts[name], random.Random(name), [], None, 0, 0
        notes = self.notes(name)
        even = {part.drum: 1} if part.drum else evened(part.program, sorted({pitch for _, _, pitch, _ in notes}))
        for at, span, pitch, velocity in notes:
            voice, slip = (voice + 1, slip) if at == last else (0, max(-.012, min(.012, dice.gauss(0, .005))))
            last, start = at, max(0, LEAD_IN + self.seconds(at) + part.late + slip + voice * part.strum)
            stop = LEAD_IN + self.seconds(at + span) + part.late - .025                     # before the same key is struck again
            played.append((start, max(.05, stop - start), pitch, max(1, min(127, round(even[pitch] * velocity + dice.gauss(0, 4))))))
        sound = filtered(perform(part.program, played, part.drum > 0, part.pan), 30, part.top)
        return fold(sound, round(self.seconds(self.length) * RATE))

    def render(self, path, loudness=-20, quality=3):
        """Write the loop. Every part is set to its level by measure, then all share one room."""
        with ThreadPoolExecutor() as pool:
            names = [name for name in self.parts if self.lines[name]]
            stems = dict(zip(names, pool.map(self.stem, names)))
        stems = {name: data * 10 ** ((self.parts[name].level - measure(data)[0]) / 20) for name, data in stems.items()}
        mix = sum(stems.values())
        mix = mix + fold(reverb(sum(data * self.parts[name].room for name, data in stems.items()), 1.1), len(mix))
        gain = loudness - measure(mix)[0]
        encode(path, levelled(mix, loudness), quality)
        cuts = [round(self.seconds(at) * RATE) for at in self.sections[1:]]
        for name, data in (*stems.items(), ("all, in LUFS", mix)):
            levels = [measure(piece)[0] + gain for piece in np.split(data, cuts)]
            print(f"{name:12}", *(f"{level:6.1f}" if level > -45 else "     -" for level in levels))

    def proof(self):
        """Look for faults of harmony and range on every half beat, and print them."""
        called = lambda p: f"{NAMES[p % 12]}{p // 12 - 1}"
        notes = {name: sorted(self.notes(name)) for name, part in self.parts.items() if not part.drum and self.lines[name]}
        beats = [half / 2 for half in range(2 * self.length)]
        held = {name: [[p for start, span, p, _ in line if start <= beat + .01 < start + span] for beat in beats]
                for name, line in notes.items()}
        chords = [next(tones for start, span, (tones, _) in self.chords if start <= beat + .01 < start + span) for beat in range(self.length)]
        faults = []
        for name, line in notes.items():
            low, high = key(self.parts[name].low), key(self.parts[name].high)
            faults += [(at, f"{name} leaves its range with {called(p)}") for at, _, p, _ in line if not low <= p <= high]
            faults += [(at, f"{name} {called(p)} is foreign to the chord and does not move on by step")
                       for (at, _, p, _), (_, _, q, _) in zip(line, line[1:] + line[:1])
                       if at % self.beats in (0, 2) and p % 12 not in chords[int(at)] and abs(p - q) > 2]
        for a, b in itertools.combinations(notes, 2):
            both = list(zip(held[a], held[b]))
            faults += [(beat, f"{a} {called(p)} rubs against {b} {called(q)}")
                       for beat, (ps, qs) in zip(beats, both) for p in ps for q in qs if abs(p - q) in (1, 13)]
            faults += [(beat, f"{a} and {b} run in octaves") for beat, one, two in zip(beats[2::2], both[::2], both[2::2])
                       if {len(x) for x in one + two} == {1} and one[0] != two[0]
                       and one[0][0] - one[1][0] == two[0][0] - two[1][0] and (one[0][0] - one[1][0]) % 12 == 0]
        for tune in [name for name in notes if "second" in notes and self.parts[name].level > -3]:
            faults += [(beat, f"second {called(max(low))} covers {tune} {called(max(high))}")
                       for beat, low, high in zip(beats, held["second"], held[tune]) if low and high and max(low) > max(high)]
        bass, changes = notes.get("bass", []), {start for start, _, _ in self.chords}
        faults += [(at, f"bass strikes {called(p)} twice before a new chord")
                   for (_, _, o, _), (at, _, p, _), (new, _, _, _) in zip(bass, bass[1:], bass[2:]) if o == p and new in changes and at not in changes]
        print(*[f"bar {int(at // self.beats) + 1} beat {at % self.beats + 1:g}: {text}" for at, text in sorted(faults)]
              or ["no faults of harmony"], sep="\n")
