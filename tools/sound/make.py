#!/usr/bin/python3
"""Make the game's sounds again: all of them, or those named.

    /usr/bin/python3 tools/sound/make.py [NAME...]          for example: theme_usa chop1 chop2
    /usr/bin/python3 tools/sound/make.py --check [NAME...]  only measure what is there
"""
import sys
from pathlib import Path

sys.dont_write_bytecode = True
from effects import interface, kitchen, loops, minigames, rewards
from music import china, fortune, italy, usa
from toolkit.check import check
from toolkit.effect import save

OUT = Path(__file__).resolve().parents[2] / "assets" / "Audio"
THEMES = {"Music/theme_italy": italy, "Music/theme_usa": usa, "Music/theme_china": china, "Music/theme_cof": fortune}
EFFECTS = interface.EFFECTS | kitchen.EFFECTS | rewards.EFFECTS | minigames.EFFECTS          # path: (sound, loudness)
LOOPS = loops.EFFECTS


def main(words):
    every = {Path(path).name: path for path in (*THEMES, *EFFECTS, *LOOPS)}
    wanted = [word for word in words if word != "--check"] or list(every)
    if unknown := [name for name in wanted if name not in every]:
        sys.exit(f"no such sound: {' '.join(unknown)}\nthere are: {' '.join(every)}")
    for path in [every[name] for name in wanted if "--check" not in words]:
        file = OUT / f"{path}.ogg"
        file.parent.mkdir(parents=True, exist_ok=True)
        if path in THEMES:
            print(f"\n{path}")
            tune = THEMES[path].score()
            tune.proof()
            tune.render(file, quality=1)
        else:
            sound, loudness = (EFFECTS | LOOPS)[path]
            save(file, sound(), loudness, loop=path in LOOPS)
    check([OUT / f"{every[name]}.ogg" for name in wanted], loops={Path(path).name for path in (*THEMES, *LOOPS)})


if __name__ == "__main__":
    main(sys.argv[1:])
