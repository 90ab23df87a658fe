"""Draws what all restaurants share: python3 tools/art/stage/pieces.py"""
from food import coin
from scene import ROOT, save

if __name__ == "__main__":
    save(ROOT / "assets/Restaurants/chop_coin.svg", coin())
