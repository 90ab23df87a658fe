"""Writes a figure whose parts can be dyed: animation.md's format, with up to two slots for one part.

What the player may colour is drawn in its first colours and written in two pictures: NAME, whose colours are divided by the
base colour, so that the slot's `colour` brings them back or turns them into any other; and NAME-line, with the outline, the
highlights and all that keeps its colour. Other pictures for a slot are called NAME.VARIANT (and NAME-line.VARIANT).
"""
import json, sys
from pathlib import Path
sys.path.insert(0, str(Path(__file__).resolve().parent.parent))
from draw import *
from draw import _dots
from animate import compact

def divide(colour, base):
    """The colour that, multiplied with base, gives colour."""
    if not colour: return colour
    share = [min(1, int(colour[i:i + 2], 16) / max(1, int(base[i:i + 2], 16))) for i in (1, 3, 5)]
    return "#" + "".join("%02X" % round(255 * v) for v in share)

def dyed(art, colour):
    """The dyed pieces of a drawing in a colour."""
    times = lambda c: c and "#" + "".join("%02X" % round(int(c[i:i + 2], 16) * int(colour[i:i + 2], 16) / 255) for i in (1, 3, 5))
    return [i._replace(fill=times(i.fill), line=times(i.line), inside=i.inside and dyed(i.inside, colour)) for i in art]

def split(art, base, fixed=()):
    """The dyed and the undyed pieces of a drawing."""
    under, over = [], []
    for i in art:
        if i.inside is not None:
            dyed, kept = split(i.inside, base, fixed)
            if dyed: under.append(i._replace(inside=dyed))
            if kept: over.append(i._replace(inside=kept))
        elif i.line == INK or "#FFFFFF" in (i.fill, i.line) and i.alpha < 1 or i.fill in fixed or i.line in fixed: over.append(i)
        else: under.append(i._replace(fill=divide(i.fill, base), line=divide(i.line, base)))
    return under, over

class Figure:
    def __init__(self, file, ground):
        self.file, self.places, self.parts = Path(file), {None: _dots(ground)[0].z}, {}
        self.bones, self.slots, self.pictures, self.skins, self.items = [], [], {"none": None}, {}, {}
        self.art = {}                                                # each part as it was drawn: what it dyes, and what stays
        self.file.parent.mkdir(parents=True, exist_ok=True)
        for old in self.file.parent.glob("*.svg"): old.unlink()

    def bone(self, name, at, on=None, **setup):
        """A bone at a point of the canvas, all parts hanging as they are drawn; turn and the like bend it afterwards."""
        z, short = _dots(at)[0].z, lambda v: int(v) if round(v, 1) == int(v) else round(v, 1)
        self.places[name] = z
        z -= self.places[on]
        self.bones.append({"name": name, **({"on": on} if on else {}), "x": short(z.real), "y": short(z.imag), **setup})

    def picture(self, name, art, joint):
        left, top, *_ = save(self.file.parent / f"{name}.svg", art)
        z = _dots(joint)[0].z - complex(left, top)
        self.pictures[name] = [round(z.real, 1), round(z.imag, 1)]

    def slot(self, name, bone, art, dye=None, joint=None, part=None, fixed=(), **setup):
        """A slot with its first picture; part: whose look it belongs to."""
        if art is None:                                              # empty at first, ready for a dyed part
            names = [name, f"{name}-line"]
            self.pictures.update(dict.fromkeys(names))
        else: names = self.variant(name, art, dye, joint or self.at(bone), fixed)
        self.slots += [{"name": n, "bone": bone, "picture": n, **setup, **({"colour": dye} if dye and n == name else {})} for n in names]
        if part: self.parts.setdefault(part, []).extend(names)

    def at(self, bone): return "%.1f,%.1f" % (self.places[bone].real, self.places[bone].imag)

    def variant(self, name, art, dye=None, joint=None, fixed=()):
        """Writes another picture for a slot; returns the slots it fills."""
        slot, _, kind = name.partition(".")
        if not joint: joint = self.at(next(s["bone"] for s in self.slots if s["name"] == slot))
        self.art[name] = dyed, kept = split(art, dye, fixed) if dye else (art, [])
        if dyed: self.picture(name, dyed, joint)
        if kept: self.picture(f"{slot}-line" + f".{kind}" * bool(kind), kept, joint)
        return [slot] + [f"{slot}-line"] * bool(kept)

    def item(self, name, *layers, empty=()):
        """A skin that exchanges parts of the look: (slot, drawing, dye, colours that stay...) or (slot, None, dye), which only dyes."""
        swaps, colours = {n: "none" for slot in empty for n in (slot, f"{slot}-line") if n in self.pictures}, {}
        for slot, art, dye, *fixed in layers:
            slot, _, kind = slot.partition(".")
            if dye: colours[slot] = dye
            if art is None: continue
            filled = self.variant(f"{slot}.{name}{kind and '-' + kind}", art, dye, fixed=fixed)
            for n in (slot, f"{slot}-line"):
                first = f"{n}.{kind}" if kind else n
                if first in self.pictures: swaps[first] = f"{n}.{name}{kind and '-' + kind}" if n in filled else "none"
        self.skins[name], self.items[name] = swaps, colours

    def write(self, clips, **more):
        data = {"bones": self.bones, "slots": self.slots, "pictures": self.pictures, "skins": self.skins, **more, "clips": clips}
        self.file.write_text(compact(data) + "\n")
