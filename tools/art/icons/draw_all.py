"""Draws every interface picture and icon again:  python3 tools/art/icons/draw_all.py"""
import importlib
from pathlib import Path

for script in sorted(Path(__file__).resolve().parent.glob("*.py")):
    if script.stem not in ("kit", "draw_all"): importlib.import_module(script.stem).draw()
