"""Tells by how much feet slide while they stand, and how deep they sink into the floor: python3 tools/art/pets/feet.py LowFatBootedCat [CLIP…]"""
import json, sys
from pet import ROOT
from animate import Pictures, drawn, pose

SOLES = "foot", "boot", "hoof", "shoe", "paw", "leg", "shin"                   # the first kind that the figure has

def main(name, *wanted):
    folder = ROOT / "assets/Rigs" / name
    figure = json.loads((folder / f"{name.lower()}.json").read_text())
    pictures = Pictures(folder, figure)
    kind = next(kind for kind in SOLES if any(p.startswith(kind) for p in figure["pictures"]))
    def soles(clip, share):
        """{foot: (middle of its lower edge, lowest corner, slope)}"""
        corners = pictures.corners(drawn(figure, pose(figure, clip, min(1, share))))
        low = {p: sorted(four, key=lambda spot: -spot[1]) for p, four in corners.items() if p.startswith(kind) and not p.endswith("-rim")}
        return {p: ((a[0] + b[0]) / 2, a[1], a[1] - b[1]) for p, (a, b, *_) in low.items()}
    floor = {p: y for p, (_, y, _) in soles(next(iter(figure["clips"])), 0).items()}
    stands = lambda p, foot: foot[1] > floor[p] - 3 and foot[2] < 6
    for clip, said in figure["clips"].items():
        if wanted and clip not in wanted or "blend" in said: continue
        frames, slid, deep = round(said["time"] * 60), dict.fromkeys(floor, 0), 0
        for i in range(frames):
            a, b = soles(clip, i / frames), soles(clip, (i + 1) / frames)
            for p in floor.keys() & a.keys() & b.keys():
                deep = max(deep, b[p][1] - floor[p])
                if stands(p, a[p]) and stands(p, b[p]): slid[p] += abs(b[p][0] - a[p][0] + said.get("pace", 0) / 60)
        print(f"{clip:24}{'  '.join(f'{p} slides {way:.0f}' for p, way in sorted(slid.items()))}  sinks {deep:.0f}")

if __name__ == "__main__": main(*sys.argv[1:])
