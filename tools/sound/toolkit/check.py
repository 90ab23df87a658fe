"""Checking: measures of finished files, and pictures of them, to find by eye what the ear would mind."""
import math, re, subprocess, tempfile
from pathlib import Path
import numpy as np
from .samples import RATE, decode, filtered, measure, roomy

def picture(path, data):
    """Above the level over time (a line each 20 dB), below the spectrum from 50 Hz to 20 kHz (lines at 100, 1000, 8000 Hz)."""
    mono, size, width = data.mean(1), 4096 if len(data) > 3 * RATE else 1024, 1000
    padded, starts = np.pad(mono, size), np.linspace(0, len(mono) - 1, width).astype(int)
    spectrum = np.array([np.abs(np.fft.rfft(padded[s + size // 2:s + size * 3 // 2] * np.hanning(size), 8192)) for s in starts]).T
    rows = 50 * 400 ** np.linspace(1, 0, 320)
    level = 20 * np.log10(spectrum[(rows * 8192 / RATE).astype(int)] / spectrum.max() + 1e-6)
    colours = np.array([(12, 10, 40), (90, 30, 120), (220, 70, 90), (255, 180, 80), (255, 255, 230)]).T
    lower = np.stack([np.interp(level, (-80, -60, -40, -20, 0), colour) for colour in colours], 2)
    lower[[np.abs(rows - f).argmin() for f in (100, 1000, 8000)], ::4] = 160
    upper, step = np.full((100, width, 3), 245.), max(1, len(mono) // width)
    for x, s in enumerate(starts):
        height = 100 + 100 / 3 * math.log10(np.abs(mono[s:s + step]).max() + 1e-6)
        upper[round(min(99, 100 - max(0, height))):, x] = (200, 90, 60)
    upper[[33, 66], ::4] = 120
    tick = next(t for t in (.01, .05, .1, .5, 1, 5, 10, 60) if len(mono) / RATE / t <= 20)
    upper[90:, [int(t * RATE / len(mono) * width) for t in np.arange(0, len(mono) / RATE, tick)]] = 0
    subprocess.run(["ffmpeg", "-v", "error", "-y", "-f", "rawvideo", "-pix_fmt", "rgb24", "-s", f"{width}x420", "-i", "-", path],
                   input=np.concatenate([upper, lower]).clip(0, 255).astype(np.uint8).tobytes(), check=True)

def seam(data):
    """How far the joint of a loop stands out from the second around it, in dB: its clicks, and its step in loudness."""
    joined = np.concatenate([data[-RATE // 2:], data[:RATE // 2]])
    def levels(sound, size):
        return 10 * np.log10((sound[:len(sound) // size * size] ** 2).reshape(-1, size * 2).mean(1) + 1e-12)
    sharp, middle = levels(filtered(joined, 3000, 20000), 90), RATE // 180              # frames of 2 ms
    click = sharp[middle - 1:middle + 2].max() - np.delete(sharp, range(middle - 1, middle + 2)).max()
    broad = levels(joined, RATE // 20)                                                  # frames of 50 ms
    steps = np.abs(np.diff(broad))
    return click, steps[9] - np.delete(steps, 9).max()

def check(files, loops=()):
    """Print the measures of each file and its faults; `loops` names the files that are played round and round."""
    folder = Path(tempfile.gettempdir(), "sound-check")
    folder.mkdir(exist_ok=True)
    print(f"{'':19}seconds  kB   LUFS  loudest  true peak  over 8 kHz  starts after  seam (click, step)  faults")
    for file in map(Path, files):
        data, rate, channels = decode(file)
        report = subprocess.run(["ffmpeg", "-i", file, "-af", "ebur128=peak=true:dualmono=true", "-f", "null", "-"],
                                capture_output=True, text=True).stderr
        lufs, peak = (float(re.findall(rf"{word}:\s+(-?[\d.]+|-inf|nan)", report)[-1]) for word in ("I", "Peak"))
        loop, music, level = file.stem in loops, "Music" in file.parts, np.abs(data).max(1) / np.abs(data).max()
        power = (np.abs(np.fft.rfft(data, roomy(len(data)), axis=0)) ** 2).sum(1)
        high = 10 * math.log10(power[round(16000 / RATE * len(power)):].sum() / power.sum() + 1e-12)
        start = np.flatnonzero(level > .05)[0] / RATE * 1000
        click, step = seam(data) if loop else (-math.inf, -math.inf)
        faults = {"wrong format": (rate, channels) != (RATE, 2 if music else 1), "too loud": peak > -1,
                  "click at the start": not loop and level[0] > .1, "click at the end": not loop and level[-1] > .01,
                  "click at the seam": click > 0, "step at the seam": step > 0, "starts late": not loop and start > 5,
                  "harsh": high > (-25 if music else -12)}
        picture(folder / f"{file.stem}.png", data)
        print(f"{file.stem:19}{len(data) / RATE:7.2f} {file.stat().st_size / 1000:4.0f} {lufs if lufs > -70 else math.nan:6.1f}"
              f" {measure(data, .4 if loop else .1)[1]:8.1f} {peak:10.1f} {high:8.1f} dB {start:9.1f} ms  "
              + (f"{click:10.1f} {step:7.1f}  " if loop else " " * 20) + (", ".join(text for text, found in faults.items() if found) or "none"))
    print("pictures:", folder)
