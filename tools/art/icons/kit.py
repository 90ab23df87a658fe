"""What all icon scripts share: where the files go, nine-part pictures, and the things that appear again and again."""
import contextlib, io, sys
from pathlib import Path

sys.dont_write_bytecode = True
sys.path.insert(0, str(Path(__file__).resolve().parent.parent))
from draw import *

ASSETS = Path(__file__).resolve().parents[3] / "assets"
HOT = tones("#FF9A3C", "#E8622A", "#FFD08A", "#B8431C")
LEAF = tones("#5DB84A", "#37893A", "#A8E07E", "#256A33")
CREAMY = tones("#FFF3D6", "#F0D29C", "#FFFFFF", "#C99A58")
CRUST = tones("#F0B45C", "#D4843A", "#FFDD9A", "#A85A26")
CHOCOLATE = tones("#8A5138", "#64331F", "#B87E5C", "#4A2316")
PLUM = tones("#7A3F6E", "#552A50", "#B27AA6", "#3E1C3B")

def put(name, art, w, h=None, slice=None, fitted=True):
    """Writes assets/NAME.svg; slice = (left, top, right, bottom): what keeps its size when the picture is stretched."""
    file = ASSETS / (name + ".svg")
    file.parent.mkdir(parents=True, exist_ok=True)
    with contextlib.redirect_stdout(io.StringIO()):
        save(file, art, w, h or w, fitted)
    if slice:
        text = file.read_text().replace(" viewBox=", ' data-slice="%g %g %g %g" viewBox=' % slice, 1)
        file.write_text(text)

def raw(name, w, h, markup, is_soft=False):
    """Writes a picture that needs a fade in the round, which the toolkit has not. A soft one is stretched instead of painted larger."""
    file = ASSETS / (name + ".svg")
    file.parent.mkdir(parents=True, exist_ok=True)
    mark = ' data-soft=""' if is_soft else ""
    file.write_text(f'<svg xmlns="http://www.w3.org/2000/svg" width="{w}" height="{h}"{mark} viewBox="0 0 {w} {h}">{markup}</svg>\n')

def at(art, x, y, size=None, turn=0, flip=False, lines=None):
    """A drawing or path moved so that its middle is x, y; size: its new larger side."""
    x0, y0, x1, y1 = bounds(art)
    scale = size / max(x1 - x0, y1 - y0) if size else 1
    return move(art, x - (x0 + x1) / 2, y - (y0 + y1) / 2, turn=turn, scale=scale, flip=flip, lines=lines)

def figure(art, width=8, inner=5):
    """The toolkit's figure with its silhouette in one path: loads in half the time when there are many parts."""
    rim = [Ink(sum((i.path for i in art if i.tone), []), None, INK, 2 * width)] if width else []
    return rim + [i._replace(line=i.tone, width=inner, tone=None) if i.tone else i for i in art]

def ball(x, y, r, tone, width=8, squash=1, glint=True):
    """A small round fruit: its light lies on its shade, which is quicker to draw than a clip."""
    inner = r - width / 2
    art = [Ink(oval(x, y, r, r * squash), tone.shade), Ink(oval(x, y, r, r * squash), None, INK, width, tone=tone.dark)]
    art += fill(oval(x - inner * .1, y - inner * .1, inner * .88, inner * .88 * squash), tone)
    return art[:1] + art[2:] + art[1:2] + (fill(oval(x - inner * .38, y - inner * .4 * squash, inner * .26, inner * .18, -30),
            "#FFFFFF", .8) if glint else [])

def rect(x, y, w, h, colour, alpha=1):
    return fill(poly([(x, y), (x + w, y), (x + w, y + h), (x, y + h)], 0), colour, alpha)

def frame(w, h, r, bow=2.5, width=8, below=0):
    """The outline of a box that fills w x h, with its line and its bowed edges inside and some room below for a shadow."""
    inset = width / 2 + bow
    return box(inset, inset, w - 2 * inset, h - below - 2 * inset, r, bow)

def upper_rim(outline, depth, colour="#FFFFFF", alpha=.45):
    """The light along the upper edge of a form: all of it but the same form moved down."""
    path = shape(outline)
    x0, y0, x1, y1 = bounds(path)
    ground = poly([(x0 - 9, y0 - 9), (x1 + 9, y0 - 9), (x1 + 9, y1), (x0 - 9, y1)], 0)
    return fill(ground + move(path, 0, depth), colour, alpha)

# ---------------------------------------------------------------------------------------------------- money
HAT = "25,60 6,46 20,25 34,29!3 50,9 68,28!3 82,24 94,44 76,60! L77,86!6 L50,88 L24,86!6"

def hat_mark(x, y, size, colour, under=None):
    """The chef's hat in one colour, as it is stamped on coins and books."""
    hat = at(shape(HAT), x, y, size)
    return (fill(move(hat, size * .05, size * .07), under) if under else []) + fill(hat, colour)

def coin(x, y, r, width=9, mark=True):
    ring_width = max(2.5, r * .07)
    face = line(oval(x, y, r * .68), GOLD.shade, ring_width) if mark else []
    if mark: face += hat_mark(x, y, r * .86, "#FFEFA8", "#EFA325")
    face += shine([(x - r * .78, y - r * .12), (x - r * .64, y - r * .5), (x - r * .3, y - r * .75)], max(3, r * .11), .85,
            dot=False)
    return part(oval(x, y, r - width / 2), GOLD, face, light=(-r * .09, -r * .12), width=width)

def star(x, y, r, tone=PINK, width=9, turn=-4, plain=False):
    outline = move(poly(ring(x, y, r - width / 2, 5, r * .58), r * .26, r * .2), turn=turn, about=f"{x},{y}")
    gleam = shine([(x - r * .34, y - r * .3), (x - r * .2, y - r * .42), (x - r * .04, y - r * .52)], r * .15, .65, dot=not plain)
    return part(outline, tone, gleam, light=(-r * .12, -r * .14), width=width)

def sparkle(x, y, r, colour="#FFFFFF", alpha=1):
    """A four-pointed glint with hollow sides."""
    z, tips = complex(x, y), [r * 1j ** k for k in range(4)]
    return fill([Run([(z + a, z + a * .16, z + b * .16, z + b) for a, b in zip(tips, tips[1:] + tips[:1])], True)], colour, alpha)

def leaf(x, y, length, turn=0, tone=LEAF, width=7, vein=True, shaded=True):
    """A leaf that grows from x, y to the right before it is turned."""
    l = length
    outline = [(x, y, 0), (x + l * .3, y - l * .25), (x + l * .7, y - l * .22), (x + l, y, 2), (x + l * .66, y + l * .24),
            (x + l * .3, y + l * .24)]
    rib = brush([(x + l * .05, y), (x + l * .45, y - l * .02), (x + l * .8, y)], tone.dark, max(4, l * .07)) if vein else []
    return move(part(outline, tone, rib, light=(-3, -6), width=width) if shaded else part(outline, tone, light=None, width=width)
            + rib, turn=turn, about=f"{x},{y}")
