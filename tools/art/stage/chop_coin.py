"""Draws the coin that flies off the board: python3 tools/art/stage/chop_coin.py"""
from food import coin
from scene import ROOT, save

if __name__ == "__main__":
    save(ROOT / "assets/Restaurants/chop_coin.svg", coin())
