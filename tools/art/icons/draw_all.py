"""Draws every interface picture and icon again:  python3 tools/art/icons/draw_all.py"""
import kit                                                       # first: it keeps Python from leaving folders of its own behind
import importlib
from pathlib import Path

for file in sorted(Path(__file__).parent.glob("*.py")):
    if "\ndef draw():" in file.read_text(): importlib.import_module(file.stem).draw()
