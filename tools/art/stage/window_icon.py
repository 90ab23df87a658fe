"""Draws the sign of the program, for its window and the system: python3 tools/art/stage/window_icon.py"""
from chef import *

def sign(tile=tones("#FFB83D", "#EE7F2E", "#FFE08A")):
    """The chef looks out of a warm tile; his hat is too high for it."""
    frame = box(40, 120, 548, 520, 120, 4)
    rays = sum((fill([(314, 400, 0), (314 + 700 * math.cos(t), 400 + 700 * math.sin(t), 0), (314 + 700 * math.cos(t + .2), 400 + 700 * math.sin(t + .2), 0)], "#FFE08A", .55) for t in (math.pi * k / 8 for k in range(16))), [])
    back = part(frame, tile, rays, light=(-16, -20), width=26)
    puff, band = hat()
    mouth = dict(mouths())["mouth"]
    bust = part("60,690! 80,610 200,556 320,548 440,552 560,606 580,690!", WHITE, light=(-10, -6), width=9) + kerchief()
    face = ears() + head() + dict(eyes())["eyes"] + mouth + side_hair() + brows() + moustache() + nose() + puff + band
    face = move(face, 0, 10, scale=1.1, about="316,560")
    window = shape("53,-80! L575,-80! L575,540! 566,600 520,637! L108,637! 62,600 53,540! L53,-80!")
    bold = lambda art: [i._replace(width=i.width * 1.5) if i.line == INK else i for i in art]
    return back + [Ink(window, inside=bold(bust + face))]

def small_sign():
    """The same on a grid of 16 x 16: a title bar or a list of files has no pixels for more."""
    def block(x, y, w, h, colour, r=0):
        x0, y0, x1, y1 = (16 * n for n in (x, y, x + w, y + h))
        return fill([(x0, y0, 16 * r), (x1, y0, 16 * r), (x1, y1, 16 * r), (x0, y1, 16 * r)], colour)
    tile = block(1, 4, 14, 12, INK, 2.5) + block(2, 5, 12, 10, "#FFB83D", 1.5)
    puff = block(2, 1, 12, 4, INK, 1.5) + block(5, 0, 6, 3, INK, 1) + block(3, 4, 10, 3, INK)
    puff += block(3, 2, 10, 2, WHITE, .5) + block(6, 1, 4, 2, WHITE) + block(4, 4, 8, 1, WHITE) + block(4, 5, 8, 1, KERCHIEF)
    face = block(3, 6, 10, 8, INK, 1) + block(4, 6, 8, 8, "#FFC08A")
    eyes = block(5, 7, 1, 2, INK) + block(10, 7, 1, 2, INK)
    moustache = block(3, 9, 2, 2, BROW) + block(11, 9, 2, 2, BROW) + block(4, 10, 8, 2, BROW) + block(7, 8, 2, 2, "#F08A5C", .5) + block(7, 11, 2, 2, KERCHIEF)
    coat = block(3, 14, 10, 1, WHITE) + block(7, 14, 2, 1, KERCHIEF)
    return tile + puff + face + eyes + moustache + coat

if __name__ == "__main__":
    save(ROOT / "assets/UI/window_icon_small.svg", small_sign(), 256, 256, fitted=False)
    art = sign()
    x0, y0, x1, y1 = bounds(art)
    size = max(x1 - x0, y1 - y0)                                     # its lines shrink with it, so it isn't fitted
    art = move(art, (size - x0 - x1) / 2, (size - y0 - y1) / 2)
    save(ROOT / "assets/UI/window_icon.svg", move(art, scale=256 / size, about="0,0"), 256, 256, fitted=False)
