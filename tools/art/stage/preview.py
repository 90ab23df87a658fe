"""Shows a restaurant as the game puts it together: python3 tools/art/stage/preview.py Italy OUT.png [options]

--at SECONDS  a moment of the motions      --moment FIGURE:CLIP  what a figure in the background does (else it idles)
--clip CLIP[:SHARE]  the chef's clip (several: layers)   --skin SKIN   --blend B
--also RIG:CLIP:SHARE:SKIN:X:Y:ORDER   another figure, standing on a point in canvas units
--view 0.5625 width to height of the window      --width PIXELS      --crop X,Y,W,H  canvas units      --no-chef
"""
import argparse, json, re, sys
from pathlib import Path
sys.path.insert(0, str(Path(__file__).resolve().parent.parent))
import animate
from animate import world, pose, drawn
ROOT = Path(__file__).resolve().parents[3]

class Sheet(animate.Pictures):
    """SVG files of several folders, each under its own name."""
    def __init__(self): self.sizes, self.defs, self.colours = {}, "", set()
    def take(self, folder, names, prefix):
        part = animate.Pictures(folder, {"pictures": {n: [0, 0] for n in names}})
        for n in names:
            self.sizes[prefix + n] = part.sizes[n]
        self.defs += re.sub(r'(id="|url\(#|href="#)', lambda m: m[1] + prefix, part.defs)

def moved(row, clip, w, h, seconds):
    """The matrix of a scenery picture and its alpha at a moment."""
    left, top = 640 + row["x"] * 2 - w / 2, 1136 - row["y"] * 2 - h / 2
    px, py = row.get("pivot", (w / 2, h / 2))
    said = pose({"clips": {"it": clip}}, "it", seconds / clip["time"] % 1) if clip else {}
    said = {key: value * 2 if key[1] in "xy" else value for key, value in said.items()}
    a, b, c, d, e, f = world({"bones": [{"name": row["name"], "x": left + px, "y": top + py}]}, said)[row["name"]]
    return (a, b, c, d, e - a * px - c * py, f - b * px - d * py), said.get((row["name"], "alpha"), 1)

def main():
    ask = argparse.ArgumentParser(description=__doc__, formatter_class=argparse.RawDescriptionHelpFormatter)
    ask.add_argument("country"); ask.add_argument("out")
    ask.add_argument("--at", type=float, default=0); ask.add_argument("--clip", action="append", default=[])
    ask.add_argument("--skin", action="append", default=[]); ask.add_argument("--blend", type=float, default=0)
    ask.add_argument("--view", type=float, default=.5625); ask.add_argument("--width", type=int, default=640)
    ask.add_argument("--also", action="append", default=[]); ask.add_argument("--moment", action="append", default=[]); ask.add_argument("--crop"); ask.add_argument("--no-chef", action="store_true")
    o = ask.parse_args()
    folder = ROOT / "assets/Restaurants" / o.country
    layout = json.loads((folder / "layout.json").read_text())
    art, rows = Sheet(), []
    names = sorted({r.get("picture", r["name"]) for r in layout["pictures"]})
    art.take(folder, names, "S-")
    for r in layout["pictures"]:
        name = "S-" + r.get("picture", r["name"])
        place, alpha = moved(r, layout["clips"].get(r["name"]), *art.sizes[name], o.at)
        rows.append((r["order"], name, place, alpha, "#FFFFFF"))
    rig = ROOT / "assets/Rigs/Chef/chef.json"
    if rig.exists() and not o.no_chef:
        figure = json.loads(rig.read_text())
        art.take(rig.parent, [n for n, j in figure["pictures"].items() if j], "C-")
        items = json.loads((rig.parent / "parts.json").read_text())["items"]
        for slot in figure["slots"]: slot.update({"colour": c for name in o.skin for s, c in items.get(name, {}).items() if s == slot["name"]})
        said = {}
        for clip in o.clip or ["idle"]:
            name, _, share = clip.partition(":")
            said.update(pose(figure, name, float(share or 0), o.blend))
        cx, cy = 640 + layout["chef"]["x"] * 2, 1136 - layout["chef"]["y"] * 2
        for z in range(3):
            keep = {**figure, "slots": [s for s in figure["slots"] if said.get((s["name"], "z"), s.get("z", 0)) == z]}
            for picture, (a, b, c, d, e, f), alpha, colour in drawn(keep, said, o.skin):
                rows.append((layout["chef"]["order"][z], "C-" + picture, (a, b, c, d, e + cx, f + cy), alpha, colour))
    others = [text.split(":") for text in o.also]
    for row in json.loads((folder / "moments.json").read_text()):
        path = row["figure"].removeprefix("Rigs/")
        clip = dict(text.split(":") for text in o.moment).get(Path(path).name, "idle")
        time = json.loads((ROOT / f"assets/Rigs/{path}.json").read_text())["clips"][clip]["time"]
        others.append((path, clip, o.at / time % 1, "", 640 + row["x"] * 2, 1136 - row["y"] * 2, row["order"]))
    for n, (path, clip, share, skin, cx, cy, order) in enumerate(others):
        file = ROOT / f"assets/Rigs/{path}.json"
        figure = json.loads(file.read_text())
        art.take(file.parent, [n for n, j in figure["pictures"].items() if j], f"{n}-")
        for picture, (a, b, c, d, e, f), alpha, colour in drawn(figure, pose(figure, clip, float(share)), [skin] if skin else []):
            rows.append((int(order), f"{n}-{picture}", (a, b, c, d, e + float(cx), f + float(cy)), alpha, colour))
    rows.sort(key=lambda r: r[0])
    w = 2272 * o.view
    box = [float(v) for v in o.crop.split(",")] if o.crop else (640 - w / 2, 0, w, 2272)
    animate.render(o.out, o.width, o.width * box[3] / box[2], box, art.draw([r[1:] for r in rows]), art)

if __name__ == "__main__": main()
