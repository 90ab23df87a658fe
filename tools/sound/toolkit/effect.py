"""Effects: layers of tones, noise and instruments, added with +. Every layer dies away within its length."""
import functools, math
import numpy as np
from .samples import RATE, encode, filtered, levelled, perform, reverb
from .score import key

# What a tone is made of: partials as (pitch ratio, loudness, share of the length it lasts).
SINE = ((1, 1, 1),)
SOFT = ((1, 1, 1), (2, .3, .7), (3, .12, .5), (4, .05, .4))                  # round, like a flute
HOLLOW = ((1, 1, 1), (3, .28, .7), (5, .1, .5), (7, .04, .4))                # like a clarinet or an old toy
WOOD = ((1, 1, 1), (2.57, .5, .55), (4.95, .25, .3), (7.9, .12, .2))         # a struck board
GLASS = ((1, 1, 1), (2.32, .4, .6), (4.25, .25, .4), (6.63, .1, .3))         # a touched glass
COIN = ((1, 1, 1), (1.503, .55, .8), (2.27, .5, .6), (2.94, .3, .5), (3.83, .2, .35))    # a small metal disc

class Sound:
    def __init__(self, data): self.data = data
    def __add__(self, other):
        size = max(len(self.data), len(other.data))
        return Sound(sum(np.pad(one.data, ((0, size - len(one.data)), (0, 0))) for one in (self, other)))
    def db(self, gain): return Sound(self.data * 10 ** (gain / 20))
    def at(self, seconds): return Sound(np.concatenate([np.zeros((round(seconds * RATE), 2)), self.data]))
    def band(self, low, high): return Sound(filtered(self.data, low, high))
    def hall(self, share, seconds=.5):
        """Add reverb: .1 is a kitchen, .3 a festive hall."""
        return self + Sound(share * reverb(self.data, seconds))
    def speed(self, factor):
        """Faster and higher, or slower and lower: the cheapest variant of a sound."""
        x = np.arange(0, len(self.data) - 1, factor)
        return Sound(np.stack([np.interp(x, np.arange(len(self.data)), side) for side in self.data.T], 1))
    def pulse(self, rate, depth=.5, to=None):
        """Swell and sink `rate` times a second, as motors do; with `to` the rate changes on the way."""
        t = np.arange(len(self.data)) / RATE
        turns = np.cumsum(np.linspace(rate, to or rate, len(t))) / RATE
        return Sound(self.data * (1 - depth * (.5 + .5 * np.cos(2 * np.pi * turns)))[:, None])
    def loop(self, fade=.3):
        """Blend the end into the beginning: for sizzling, boiling, rain."""
        n = round(fade * RATE)
        x = np.linspace(0, math.pi / 2, n)[:, None]
        return Sound(np.concatenate([self.data[:n] * np.sin(x) + self.data[-n:] * np.cos(x), self.data[n:-n]]))

def envelope(t, attack, seconds, hold=0):
    return np.minimum(1, t / attack) * 10 ** (-3 * np.maximum(0, t - hold) / max(.001, seconds - hold))

def tone(pitch, seconds, to=None, slide=None, body=SINE, attack=.002, hold=0):
    """A tone (a note or a frequency) that dies away within its length; with `to` it slides there, in `slide` seconds."""
    t = np.arange(round(seconds * RATE)) / RATE
    first, last = (440 * 2 ** ((key(p) - 69) / 12) if isinstance(p, str) else p for p in (pitch, to or pitch))
    f = first * (last / first) ** np.minimum(1, t / (slide or seconds))
    turns = 2 * np.pi * np.cumsum(f) / RATE
    data = sum(level * np.sin(ratio * turns) * envelope(t, attack, seconds * life, hold * life)
               for ratio, level, life in body if ratio * f.max() < 16000)
    return Sound(np.stack([data, data], 1) / np.abs(data).max())

def drone(pitch, seconds, body=SOFT, beat=0, depth=.3):
    """A tone without beginning or end, for loops: every partial and the beat fit the length a whole number of times."""
    t, fit = np.arange(round(seconds * RATE)) / RATE, lambda f: round(f * seconds) / seconds
    data = sum(level * np.sin(2 * np.pi * fit(pitch * ratio) * t + 7 * ratio) for ratio, level, _ in body)
    data = data * (1 - depth * (.5 + .5 * np.cos(2 * np.pi * fit(beat) * t)))
    return Sound(np.stack([data, data], 1) / np.abs(data).max())

def scatter(make, count, seconds, seed=1, lowest=-14):
    """`count` small sounds at random moments and levels: crumbs, sweets, bubbles. `make` gets a number for each."""
    dice = np.random.default_rng(seed)
    moments, levels = dice.uniform(0, seconds, count), dice.uniform(lowest, 0, count)
    return sum((make(i).at(at).db(level) for i, (at, level) in enumerate(zip(moments, levels))), Sound(np.zeros((1, 2))))

def noise(seconds, low, high, to=None, attack=.001, hold=0, seed=1):
    """Noise between two frequencies; with `to`, a second pair, the band moves there. Another seed is another stroke."""
    size, hop = round(seconds * RATE), 128
    white = np.random.default_rng(seed).standard_normal((size + 4 * hop, 2)) * .5
    white[:, 1] = (white[:, 0] + white[:, 1]) * .7                          # the sides are alike, so it stays in place
    data, hann = np.zeros((size + 8 * hop, 2)), np.hanning(4 * hop + 1)[:-1, None] / 2
    for start in range(0, size, hop):
        band = [a * (b / a) ** (start / size) for a, b in zip((low, high), to or (low, high))]
        data[start:start + 4 * hop] += filtered(white[start:start + 4 * hop], *band) * hann
    data = data[2 * hop:2 * hop + size] * envelope(np.arange(size) / RATE, attack, seconds, hold)[:, None]
    return Sound(data / np.abs(data).max())

@functools.cache
def play(program, notes, seconds=.5, gap=.08, velocity=100, drums=False):
    """Notes of the sound font: "G5 C6" one after the other, "G5+C6" together; drum keys are numbers: "76"."""
    played = [(.01 + i * gap, seconds, int(n) if drums else key(n), velocity)
              for i, group in enumerate(notes.split()) for n in group.split("+")]
    data = perform(program, played, drums)
    level = np.abs(data).max(1)
    data = data[max(0, np.flatnonzero(level > .02 * level.max())[0] - 20):round((played[-1][0] + seconds) * RATE)]
    data[:20] *= np.linspace(0, 1, 20)[:, None]
    half = round(seconds / 2 * RATE)                                        # bells and harps ring on for seconds: damp them
    data[-half:] *= np.cos(np.linspace(0, math.pi / 2, half))[:, None] ** 2
    return Sound(data / np.abs(data).max())

def save(path, sound, loudness=-16, loop=False, quality=4):
    """Write an effect in mono; its loudest tenth of a second gets the loudness. A loop begins where it crosses zero, not with a click."""
    data = np.repeat(sound.data.mean(1, keepdims=True), 2, 1)
    if loop:
        data = np.roll(data, -np.argmin(np.abs(data[:RATE // 10, 0])), 0)
    else:
        data = filtered(data, 40, 14000)
        data = data[:np.flatnonzero(np.abs(data[:, 0]) > .002 * np.abs(data).max())[-1] + 1]
        data[-400:] *= np.linspace(1, 0, len(data[-400:]))[:, None]
    encode(path, levelled(data, loudness, .1), quality, channels=1)
