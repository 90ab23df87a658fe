"""Samples: playing the sound font, filtering, reverb, loudness, and files. A sound is an array of (left, right)."""
import functools, math, struct, subprocess, tempfile
from pathlib import Path
import numpy as np

FONT, RATE = "/usr/share/sounds/sf2/FluidR3_GM.sf2", 44100

# ---------------------------------------------------------------------------------------------------- the sound font
def perform(program, notes, drums=False, pan=0):
    """Play (start, length, pitch, velocity), in seconds, on one instrument; returns samples without reverb."""
    channel, (bank, number), events = 9 if drums else 0, divmod(program, 1000), []
    breath = not drums and number in (*range(16, 24), *range(40, 45), *range(48, 80))
    for start, length, pitch, velocity in notes:
        events += [(start, 1, 0x90, pitch, velocity), (start + length, 0, 0x80, pitch, 0)]
        if breath:                                                          # a long note swells and sinks, a short one does not
            swell = ((0, 98), (.25, 106), (.5, 112), (.75, 106), (.95, 98)) if length > .5 else ((0, 104),)
            events += [(start + length * x, 2, 0xB0, 11, level) for x, level in swell]
    end = max(events)[0] + 3
    events = [(0, 0, 0xB0, 0, bank), (0, 0, 0xC0, number), (0, 0, 0xB0, 10, round(64 + 63 * pan)), *sorted(events), (end, 0, 0xB0, 11, 100)]
    track, before = b"", 0
    for at, _, kind, *values in events:
        ticks = round(at * 2000)                                            # a tick is half a millisecond
        wait, before = ticks - before, ticks
        track += bytes(0x80 | wait >> s & 127 for s in (21, 14, 7)) + bytes((wait & 127, kind | channel, *values))
    track += b"\0\xff\x2f\0"
    with tempfile.TemporaryDirectory() as folder:
        song, out = Path(folder, "song.mid"), Path(folder, "out.raw")
        song.write_bytes(struct.pack(">4sIHHH4sI", b"MThd", 6, 0, 1, 1000, b"MTrk", len(track)) + track)
        subprocess.run(["fluidsynth", "-niq", f"-r{RATE}", "-R0", "-C0", "-g1", "-Traw", "-Ofloat", "-osynth.dynamic-sample-loading=1",
                        "-F", out, FONT, song], check=True, capture_output=True)
        return np.fromfile(out, "<f4").reshape(-1, 2).astype(float)

def evened(program, pitches):
    """What to multiply the velocity of each pitch by: the sound font has neighbours that differ by up to 7 dB."""
    data = perform(program, [(2 * i, .6, pitch, 80) for i, pitch in enumerate(pitches)])
    loud = np.array([measure(data[2 * i * RATE:round((2 * i + .6) * RATE)])[1] for i in range(len(pitches))])
    return dict(zip(pitches, 10 ** ((np.median(loud) - loud).clip(-6, 6) / 40)))

# ---------------------------------------------------------------------------------------------------- samples
def roomy(size):
    """A length from there on that transforms fast."""
    return min(m << max(0, math.ceil(math.log2(size / m))) for m in (1, 3, 5))

def filtered(data, low, high):
    """Keep what lies between two frequencies (12 dB an octave)."""
    size = roomy(len(data) + 64)
    f = np.fft.rfftfreq(size, 1 / RATE)[:, None] * 1j
    a, b = f / low, f / high
    shape = a * a / (1 + 1.414 * a + a * a) / (1 + 1.414 * b + b * b)
    return np.fft.irfft(np.fft.rfft(data, size, axis=0) * shape, size, axis=0)[:len(data)]

def fold(data, size):
    """Lay whatever rings on after the end over the beginning."""
    return np.pad(data, ((0, -len(data) % size), (0, 0))).reshape(-1, size, 2).sum(0)

@functools.cache
def walls(seconds):
    """The answer of a small tiled room to a clap: high tones die sooner."""
    dice, t = np.random.default_rng(3), np.arange(round(seconds * 1.2 * RATE))[:, None] / RATE
    tail = sum(filtered(dice.standard_normal((len(t), 2)), *band) * 10 ** (-3 * t / (seconds * life))
               for band, life in (((250, 900), 1), ((900, 3500), .8), ((3500, 7000), .45))) * np.minimum(1, t / .008)
    return np.concatenate([np.zeros((round(.012 * RATE), 2)), tail / np.sqrt((tail ** 2).sum(0))])

def reverb(data, seconds):
    """Only the reverb of a sound, longer than the sound by its tail."""
    tail, size = walls(seconds), roomy(len(data) + len(walls(seconds)))
    return np.fft.irfft(np.fft.rfft(data, size, axis=0) * np.fft.rfft(tail, size, axis=0), size, axis=0)[:len(data) + len(tail)]

def measure(data, window=.4):
    """Loudness as the ear weighs it: of the whole without its pauses, and of the loudest window."""
    size = roomy(len(data))
    z = np.exp(-2j * np.pi * np.fft.rfftfreq(size, 1 / RATE) / 48000)[:, None]
    weight = (1.53512486 - 2.69169619 * z + 1.19839281 * z * z) / (1 - 1.69065929 * z + .73248077 * z * z) \
        * (1 - 2 * z + z * z) / (1 - 1.99004745 * z + .99007225 * z * z)
    power = (np.fft.irfft(np.fft.rfft(data, size, axis=0) * weight, size, axis=0)[:len(data)] ** 2).sum(1)
    size, total = round(window * RATE), np.concatenate([[0], np.cumsum(power)])
    ends = np.arange(size, len(total), size // 4) if len(total) > size else np.array([len(total) - 1])
    blocks = (total[ends] - total[np.maximum(0, ends - size)]) / size + 1e-12
    loud = blocks[blocks >= min(1e-7, blocks.max())]
    loud = loud[loud > loud.mean() / 10]
    return -.691 + 10 * math.log10(loud.mean()), -.691 + 10 * math.log10(blocks.max())

def limited(data, ceiling, block=64):
    """Turn down the few moments that exceed the ceiling, and ease into and out of them. The ends are joined, as in a loop."""
    size = -(-len(data) // block)
    peaks = np.abs(np.pad(data, ((0, size * block - len(data)), (0, 0)))).reshape(size, -1).max(1)
    gain = np.minimum(1, ceiling / np.maximum(peaks, 1e-9))
    gain = np.min([np.roll(gain, shift) for shift in (-2, -1, 0, 1, 2)], 0)                     # hold it 3 ms around a peak
    gain = sum(np.roll(gain, shift) * share for shift, share in ((-1, .25), (0, .5), (1, .25)))
    return data * np.interp(np.arange(len(data)), (np.arange(size) + .5) * block, gain)[:, None]

def levelled(data, loudness, window=None):
    """Bring a sound to its loudness: as a whole, or its loudest window. Peaks stay so low that music and several effects fit together."""
    for _ in range(3):
        whole, loudest = measure(data, window or .4)
        data = limited(data * 10 ** ((loudness - (loudest if window else whole)) / 20), .4 if window else .48)
    return data

def encode(path, data, quality, channels=2):
    """Write an OGG file; of a mono file only the left side is read."""
    data = data[:, :channels]
    subprocess.run(["ffmpeg", "-v", "error", "-y", "-f", "f32le", "-ar", str(RATE), "-ac", str(channels), "-i", "-", "-c:a", "libvorbis",
                    "-q:a", str(quality), "-fflags", "+bitexact", "-flags:a", "+bitexact", path],
                   input=data.astype("<f4").tobytes(), check=True)

def decode(path):
    """A file's samples, its rate and its number of channels. A mono file sounds alike on both sides."""
    about = subprocess.run(["ffprobe", "-v", "error", "-show_entries", "stream=sample_rate,channels", "-of", "csv=p=0", path],
                           capture_output=True, text=True, check=True).stdout
    rate, channels = map(int, about.strip().split(","))
    raw = subprocess.run(["ffmpeg", "-v", "error", "-i", path, "-f", "f32le", "-"], capture_output=True, check=True).stdout
    data = np.frombuffer(raw, "<f4").reshape(-1, channels).astype(float)
    return np.repeat(data, 2 // channels, 1), rate, channels
