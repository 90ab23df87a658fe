"""What else can lie on the boards: for each the whole food, a slice that stands, one that lies, and what sprays, as in food.py."""
from decor import *
from food import crumb, drop, lotus, slice_of_lotus

GREEN_, PURPLE, CRISP = tones("#8CC152", "#5F9438", "#C3E58F", "#44702A"), tones("#6E4A8E", "#4B2F68", "#B292D4", "#33204A"), tones("#DDF0B0", "#B4D47E", "#F6FCE0", "#6E9442")
PALE, ROOT, PUMPKIN = tones("#FBF6E8", "#DED2B8", "#FFFFFF", "#A99A78"), tones("#D9905C", "#B56C3C", "#F3BE94", "#7C4420"), tones("#F59A3C", "#D4701F", "#FFCF8E", "#9C4F14")
CORNY, FUCHSIA, TAN = tones("#FFD04A", "#EBA429", "#FFEFA6", "#B3741A"), tones("#F0609E", "#C93C7A", "#FFB0D0", "#8E2452"), tones("#E3BC82", "#C2955A", "#F9E0B8", "#8C6430")

def sized(x, y, r): return lambda *p: [(x + a * r, y + b * r, *c) for a, b, *c in p]
def glint(q, r): return gleam(q((-.72, .06), (-.66, -.26), (-.46, -.5)), r * .13)

def disc(skin, flesh, core=None, seeds=None, holes=6):
    """A round slice: its skin, its flesh, a ring of seeds."""
    def lying(x, y, rx, ry, turn=0, width=8):
        a = part(oval(x, y, rx, ry, turn), skin, light=None, width=width) + fill(oval(x, y, rx * .8, ry * .8, turn), flesh)
        if core: a += fill(oval(x, y, rx * .46, ry * .46, turn), core)
        if seeds: a += sum((fill(oval(x + px * rx, y + py * ry, max(2, rx * .07), max(1.8, ry * .07)), seeds) for px, py in ring(0, 0, .5 if core else .44, holes)), [])
        return a
    return lambda x, y: lying(x, y, 78, 75, 0, 9), lying

def eggplant(x, y, r):
    q = sized(x, y, r)
    body = part(q((-.2, -.66), (.3, -.74), (.78, -.5), (1.02, .02), (.84, .56), (.34, .86), (-.34, .86), (-.88, .56), (-1.02, .06), (-.72, -.42)), PURPLE, fill(poly(q((-.6, .02), (-.34, -.1), (-.34, .24), (-.58, .34)), r * .04), "#FFFFFF", .75), line(q((-.47, -.04), (-.46, .3)), PURPLE.base, r * .05), light=(-r * .15, -r * .15))
    return body + part(q((-.56, -.62, 3), (-.2, -.92), (.06, -.94), (.36, -.86), (.66, -.56, 3), (.34, -.52), (.2, -.3, 3), (.02, -.5), (-.2, -.32, 3), (-.26, -.54)), GREEN_, light=(-4, -4), width=7) + part(q((-.04, -.9, 2), (-.1, -1.24, 5), (.12, -1.26, 5), (.14, -.9, 2)), GREEN_, light=None, width=7)

def artichoke(x, y, r):
    q, c = sized(x, y, r), tones("#8FB46A", "#658C48", "#C9E0A0", "#48682E")
    a = part(q((-.12, .7, 2), (-.14, 1, 5), (.14, 1, 5), (.12, .7, 2)), c, light=None, width=8) + part(q((0, -1.1), (.6, -.8), (.96, -.1), (.8, .52), (.3, .84), (-.3, .84), (-.8, .52), (-.96, -.1), (-.6, -.8)), c, light=(-r * .12, -r * .13))
    for row, (yy, n, w) in enumerate(((-.5, 3, .34), (-.14, 4, .36), (.24, 5, .36), (.56, 4, .36))):
        for k in range(n):
            u = (k - (n - 1) / 2) * .4
            a += part(q((u - w * .62, yy + .26, 0), (u - w * .58, yy - .06), (u, yy - .36, 3), (u + w * .58, yy - .06), (u + w * .62, yy + .26, 0)), c, fill(q((u - w * .3, yy - .14), (u, yy - .36, 3), (u + w * .3, yy - .14), (u, yy - .08)), PURPLE.light), light=(-3, -4), width=6)
    return a

def zucchini(x, y, r):
    q = sized(x, y, r)
    flower = sum((move(part(q((.78, -.3, 2), (1.0, -.52), (1.4, -.56, 3), (1.16, -.24)), PUMPKIN, light=(-3, -3), width=7), turn=t, about=f"{x + .82 * r},{y - .34 * r}") for t in (-50, 36, -6)), [])
    return flower + part(q((-1.02, .44), (-.9, .1), (-.3, -.22), (.5, -.54), (.86, -.46), (.9, -.16), (.4, .3), (-.3, .72), (-.86, .8)), GREEN_, *[brush(q((-.8, .5 + d), (-.1, .12 + d), (.74, -.34 + d)), GREEN_.light, r * .07, both=True) for d in (-.14, .04, .22)], light=(-r * .08, -r * .14)) + part(q((-1.1, .5, 4), (-.86, .4, 3), (-.8, .78, 3), (-1.04, .86, 4)), tones("#A8D07A", "#7CAA52"), light=None, width=7)

def garlic(x, y, r):
    q, c = sized(x, y, r), tones("#FFF8EC", "#E3D0D8", "#FFFFFF", "#B394AC")
    clove = lambda u, v, t: move(part(q((u - .24, v + .2), (u - .1, v - .24), (u + .04, v - .36, 3), (u + .22, v - .1), (u + .24, v + .2), (u, v + .28)), c, light=(-4, -5), width=7), turn=t)
    bulb = part(q((-.1, -.8), (-.1, -1.24, 5), (.12, -1.2, 5), (.14, -.8), (.62, -.46), (.9, .08), (.7, .6), (.24, .82), (-.26, .82), (-.74, .6), (-.92, .08), (-.6, -.46)), c, brush(q((0, -.78), (-.46, -.1), (-.36, .7)), c.dark, r * .06), brush(q((.04, -.78), (.06, 0), (.02, .78)), c.dark, r * .06), brush(q((.08, -.78), (.5, -.1), (.42, .66)), c.dark, r * .06), fill(oval(x + r * .5, y + r * .3, r * .26, r * .34), "#C9A2C4", .35), light=(-r * .13, -r * .12))
    return clove(-.96, .62, -14) + bulb + clove(.98, .6, 16)

def fennel(x, y, r):
    q, c = sized(x, y, r), tones("#F4FAE6", "#CFE0B0", "#FFFFFF", "#8CA866")
    fingers = sum((part(q((u, -.5, 0), (u * 1.5 - .06, -1.02, 4), (u * 1.5 + .14, -1.02, 4), (u + .22, -.46, 0)), CRISP, light=None, width=7) + [i for t in (-.18, 0, .18) for i in brush(q((u * 1.5 + .04, -1.0), (u * 1.7 + t, -1.3)), GREEN_.base, r * .1)] for u in (-.5, -.2, .12, .36)), [])
    return fingers + part(q((-.52, -.62, 4), (0, -.54), (.6, -.6, 4), (.94, .04), (.72, .6), (.24, .84), (-.3, .84), (-.78, .58), (-.94, .02)), c, brush(q((-.4, -.54), (-.56, .1), (-.3, .76)), c.dark, r * .06), brush(q((.02, -.5), (.06, .1), (0, .8)), c.dark, r * .06), brush(q((.44, -.54), (.56, .06), (.34, .72)), c.dark, r * .06), light=(-r * .13, -r * .13))

def pepper(x, y, r):
    q = sized(x, y, r)
    return part(q((0, -.6), (.3, -.78), (.74, -.7), (1, -.2), (.86, .46), (.56, .86), (.22, .74), (0, .88), (-.24, .74), (-.58, .86), (-.88, .44), (-1, -.22), (-.74, -.7), (-.3, -.78)), RED, brush(q((-.16, -.6), (-.3, 0), (-.2, .6)), RED.dark, r * .08), brush(q((.2, -.6), (.34, 0), (.2, .6)), RED.dark, r * .08), glint(q, r), light=(-r * .15, -r * .14)) + part(q((-.26, -.62, 4), (0, -.78), (.3, -.62, 4), (0, -.5)), GREEN_, light=None, width=7) + line(q((0, -.7), (.04, -1.0), (.3, -1.16)), INK, r * .28) + line(q((0, -.7), (.04, -1.0), (.3, -1.16)), GREEN_.base, r * .12)

def corn(x, y, r):
    q = sized(x, y, r)
    kernels = [fill(oval(x + (-.46 + c * .23) * r, y + (-.84 + k * .22) * r, r * .1, r * .09), CORNY.light) for k in range(8) for c in range(5)]
    cob = part(q((-.52, .6), (-.56, -.3), (-.34, -.94), (0, -1.1), (.34, -.94), (.56, -.3), (.52, .6)), CORNY, *kernels, light=(-r * .1, -r * .08))
    return cob + part(q((-.1, .98, 4), (-.84, .8), (-1, .1), (-.92, -.5, 3), (-.6, 0), (-.2, .4), (.04, .5)), GREEN_, brush(q((-.2, .88), (-.66, .46), (-.82, -.2)), GREEN_.dark, r * .05), light=(-5, -5)) + part(q((.1, .98, 4), (.84, .8), (1, .1), (.9, -.44, 3), (.6, 0), (.2, .4), (-.04, .5)), GREEN_, brush(q((.2, .88), (.66, .46), (.8, -.16)), GREEN_.dark, r * .05), light=(-5, -5))

def pumpkin(x, y, r):
    q = sized(x, y, r)
    return part(q((-.1, -.62, 2), (-.06, -1.04, 6), (.2, -1.08, 6), (.16, -.62, 2)), GREEN_, light=None, width=8) + part(q((0, -.66), (.44, -.76), (.86, -.5), (1.08, .06), (.9, .6), (.46, .86), (0, .8), (-.46, .86), (-.9, .6), (-1.08, .06), (-.86, -.5), (-.44, -.76)), PUMPKIN, *[brush(q((u * .4, -.62), (u, .04), (u * .5, .76)), PUMPKIN.dark, r * .08, both=True) for u in (-.76, -.3, .32, .78)], line(q((-.34, .26), (0, .42), (.36, .26)), PUMPKIN.dark, r * .08), glint(q, r), light=(-r * .15, -r * .14))

def pickle(x, y, r):
    q, c = sized(x, y, r), tones("#7FA33E", "#5A7C28", "#B4D27A", "#3F5A1A")
    return part(q((-1.16, .4), (-1, 0), (-.4, -.3), (.4, -.46), (1, -.4), (1.18, -.06), (.9, .3), (.2, .54), (-.6, .74), (-1.06, .7)), c, *[fill(oval(x + u * r, y + v * r, r * .08, r * .065), c.light) + fill(oval(x + (u + .03) * r, y + (v + .04) * r, r * .05, r * .04), c.dark) for u, v in ((-.8, .3), (-.5, .06), (-.4, .44), (-.1, -.08), (0, .3), (.3, -.18), (.4, .14), (.7, -.2), (.8, .06), (-.72, .54))], light=(-r * .1, -r * .15))

def lettuce(x, y, r):
    q = sized(x, y, r)
    frill = [(x + (1 if k % 2 else .86) * r * math.cos(2 * math.pi * k / 26), y + .06 * r + (.88 if k % 2 else .74) * r * math.sin(2 * math.pi * k / 26)) for k in range(26)]
    return part(frill, CRISP, brush(q((0, .7), (-.04, 0), (.06, -.5)), "#FFFFFF", r * .13), brush(q((0, .4), (-.36, .06), (-.6, -.26)), "#FFFFFF", r * .1), brush(q((0, .3), (.36, 0), (.62, -.22)), "#FFFFFF", r * .1), light=(-r * .14, -r * .14)) + part(q((-.96, .3, 3), (-.7, -.1), (-.3, .06), (-.2, .5), (-.36, .82, 3), (-.8, .7)), CRISP, brush(q((-.4, .72), (-.56, .4), (-.72, .1)), CRISP.dark, r * .05), light=(-4, -5), width=7) + part(q((.96, .26, 3), (.7, -.14), (.3, .06), (.2, .5), (.36, .82, 3), (.8, .66)), CRISP, brush(q((.4, .72), (.56, .36), (.72, .06)), CRISP.dark, r * .05), light=(-4, -5), width=7)

def sweet_potato(x, y, r):
    q = sized(x, y, r)
    return part(q((-1.22, .42, 3), (-.7, -.08), (-.1, -.5), (.54, -.52), (.94, -.3), (1.24, -.44, 3), (1.04, .1), (.5, .58), (-.2, .76), (-.8, .62)), ROOT, *[brush(q((u, v), (u + .16, v + .04)), ROOT.dark, r * .06) for u, v in ((-.6, .3), (-.1, .5), (.3, -.2), (.6, .2))], light=(-r * .12, -r * .14)) + fill(q((-.24, -.28), (.12, -.38), (.2, -.12), (-.14, 0)), "#FFB45E")

def watermelon(x, y, r):
    q, c = sized(x, y, r), tones("#5E9E4A", "#3F7A34", "#A4D088", "#2A5A24")
    return part(oval(x, y, r * 1.06, r * .86), c, *[line(q((u * .3, -.86), (u + .06, -.4), (u - .04, 0), (u + .05, .4), (u * .3, .86)), c.dark, r * .12) for u in (-.86, -.5, -.12)], light=(-r * .15, -r * .14)) + part(q((.12, -.72, 3), (1.02, -.14), (1.02, .26), (.2, .76, 3)), tones("#F2F9DC"), fill(q((.2, -.56, 2), (.9, -.08), (.9, .2), (.26, .58, 2)), "#F0583F"), [i for u, v in ((.4, -.2), (.44, .2), (.66, 0), (.34, 0), (.64, .2)) for i in fill(oval(x + u * r, y + v * r, r * .04, r * .06), INK)], light=None)

def bok_choy(x, y, r):
    q = sized(x, y, r)
    leaf_ = lambda u, t: move(part(q((u, .1), (u - .4, -.3), (u - .34, -.86), (u, -1.08), (u + .36, -.84), (u + .4, -.3)), GREEN_, brush(q((u, .1), (u, -.4), (u, -.9)), "#FFFFFF", r * .1), light=(-r * .08, -r * .08)), turn=t, about=f"{x},{y + .6 * r}")
    return leaf_(-.1, -34) + leaf_(.1, 34) + leaf_(0, 0) + part(q((-.5, -.14), (-.16, .1), (0, -.2), (.18, .1), (.5, -.14), (.62, .34), (.4, .82), (0, .92), (-.4, .82), (-.62, .34)), PALE, brush(q((-.2, .1), (-.24, .5), (-.1, .84)), PALE.dark, r * .05), brush(q((.22, .1), (.26, .5), (.12, .84)), PALE.dark, r * .05), light=(-r * .1, -r * .1)) + fill(q((.44, -.62, 1), (.52, -.46), (.44, -.38), (.36, -.46)), "#FFFFFF", .95)

def radish(x, y, r):
    q = sized(x, y, r)
    tops = sum((move(part(q((-.9, .06, 0), (-1.1, -.3), (-1.3, -.62, 3), (-.92, -.44), (-.76, 0, 0)), GREEN_, light=(-3, -3), width=7), turn=t, about=f"{x - .86 * r},{y}") for t in (-44, 16, -12)), [])
    return tops + part(q((-.96, .2), (-.9, -.3), (-.4, -.44), (.6, -.36), (1.5, -.1), (1.9, .12, 3), (1.5, .26), (.6, .5), (-.4, .58), (-.84, .5)), PALE, *[brush(q((u, v), (u + .2, v + .02)), PALE.dark, r * .045) for u, v in ((-.5, .3), (.1, -.1), (.5, .24), (1, 0))], light=(-r * .08, -r * .15))

def shoot(x, y, r):
    q, c = sized(x, y, r), tones("#B98A5C", "#8E643C", "#E0BC92", "#5F4020")
    return part(q((.1, -.4, 2), (.5, -.86), (.94, -1.0, 3), (.72, -.56), (.3, -.2, 2)), GREEN_, light=(-4, -4), width=7) + part(q((0, -1.14, 4), (.44, -.5), (.74, .3), (.66, .84, 10), (-.66, .84, 10), (-.74, .3), (-.44, -.5)), c, brush(q((-.1, -.96), (-.44, -.1), (-.3, .8)), c.dark, r * .08), brush(q((.06, -.96), (.42, -.2), (.34, .8)), c.dark, r * .08), fill(q((-.2, .84, 0), (-.24, .3), (0, -.2), (.22, .3), (.18, .84, 0)), "#F0E0A8"), light=(-r * .13, -r * .1))

def dragon_fruit(x, y, r):
    q = sized(x, y, r)
    flames = sum((move(part(q((.7, -.16, 0), (1.1, -.2), (1.32, -.02, 2), (1.0, .08), (.74, .16, 0)), GREEN_, light=None, width=7), turn=t, about=f"{x},{y}") for t in (0, 36, 76, 122, 160, 200, 240, 284, 322)), [])
    return flames + part(oval(x, y, r * .92, r * .88), FUCHSIA, light=(-r * .12, -r * .12)) + part(oval(x + r * .02, y + r * .03, r * .7, r * .67), tones("#FFFDFA", "#EDE2EA"), [i for u, v in ((-.4, -.2), (-.2, -.42), (.1, -.36), (.36, -.22), (.46, .1), (.24, .3), (-.04, .12), (-.3, .16), (-.14, .44), (.12, .54), (.12, -.08), (-.5, .04)) for i in fill(oval(x + u * r, y + v * r, r * .036), INK)], light=(-4, -5), width=6)

def ginger(x, y, r):
    q = sized(x, y, r)
    return part(q((-1.06, .4), (-1.0, .02), (-.64, -.1), (-.52, -.4), (-.6, -.84), (-.26, -1.0), (0, -.78), (0, -.4), (.24, -.24), (.5, -.5), (.84, -.58), (1.0, -.28), (.84, .02), (.98, .3), (.84, .66), (.4, .7), (.1, .86), (-.3, .76), (-.66, .8)), TAN, *[brush(p, TAN.dark, r * .06, both=True) for p in (q((-.5, -.5), (-.3, -.44), (-.08, -.5)), q((-.56, -.76), (-.32, -.7), (-.06, -.74)), q((.5, -.1), (.62, -.24), (.8, -.26)), q((-.9, .4), (-.7, .3), (-.6, .1)), q((.2, .6), (.5, .5), (.8, .56)))], light=(-r * .12, -r * .13))

VEGETABLES = {
    "Italy": {"EGGPLANT": (eggplant, *disc(PURPLE, "#F6F0D4", seeds="#C9B27A"), lambda: drop(tones("#EFE6C0", "#FFFFFF"))), "ARTICHOKE": (artichoke, *disc(tones("#8FB46A"), "#E6F0C0", "#B9D08A"), lambda: crumb(GREEN_)),
              "ZUCCHINI": (zucchini, *disc(GREEN_, "#F2F8D8", seeds="#C9D89A"), lambda: drop(CRISP)), "GARLIC": (garlic, *disc(tones("#E9D8E0", "#C9AEC0"), "#FFFDF6", "#F0E6D8"), lambda: crumb(PALE)),
              "FENNEL": (fennel, *disc(CRISP, "#FBFEF0", "#DDEFC0"), lambda: crumb(CRISP)), "PEPPER": (pepper, *disc(RED, "#FFB49A", "#F7F0D0", "#E9C25A"), lambda: drop(RED))},
    "USA": {"CORN": (corn, *disc(CORNY, "#FFF3C0", "#F0D28A", "#EBA429", 9), lambda: crumb(CORNY)), "PUMPKIN": (pumpkin, *disc(PUMPKIN, "#FFC878", "#F7A94A", "#FFF3D0", 7), lambda: crumb(PUMPKIN)),
            "PICKLE": (pickle, *disc(tones("#7FA33E"), "#D4E69A", seeds="#F2F8D0", holes=7), lambda: drop(tones("#B4D27A", "#FFFFFF"))), "LETTUCE": (lettuce, *disc(CRISP, "#FBFEF0", "#DDEFC0"), lambda: crumb(CRISP)),
            "SWEET_POTATO": (sweet_potato, *disc(ROOT, "#FFB45E", "#FFC67E"), lambda: crumb(PUMPKIN)), "WATERMELON": (watermelon, *disc(tones("#5E9E4A"), "#F0583F", "#F57A62", INK, 7), lambda: drop(RED))},
    "China": {"BOK_CHOY": (bok_choy, *disc(GREEN_, "#F4FBE4", "#DDEFC0"), lambda: drop(CRISP)), "LOTUS_ROOT": (lotus, lambda x, y: slice_of_lotus(x, y, 78, 75, 0, 9), slice_of_lotus, lambda: crumb(PALE)),
              "RADISH": (radish, *disc(PALE, "#FFFFFF", "#F2ECE0"), lambda: drop(tones("#E3F0F4", "#FFFFFF"))), "BAMBOO_SHOOT": (shoot, *disc(tones("#B98A5C"), "#F7EDC4", "#EBD99A"), lambda: crumb(TAN)),
              "DRAGON_FRUIT": (dragon_fruit, *disc(FUCHSIA, "#FFFDFA", None, INK, 8), lambda: drop(FUCHSIA)), "GINGER": (ginger, *disc(TAN, "#FFE9A8", "#FBD98A"), lambda: crumb(CORNY))}}
