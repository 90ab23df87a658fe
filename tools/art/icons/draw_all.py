"""Draws every interface picture and icon again:  python3 tools/art/icons/draw_all.py"""
import kit                                                       # first: it keeps Python from leaving folders of its own behind
import account, china, countries, dishes, interface, italy, kitchenups, logo, microwave, orders, popups, rewards, starstore, symbols, usa

for script in (interface, symbols, rewards, kitchenups, popups, account, starstore, countries, logo, italy, usa, china, dishes, orders, microwave): script.draw()
