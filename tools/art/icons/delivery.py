"""What a delivery after a restoration shows: the street, the truck and its wheels, a cloud from the exhaust."""
from rewards import *
from wardrobe import street, truck, wheel

def draw():
    put("Delivery/street", street(), 1280, 1240, fitted=False)
    put("Delivery/truck", truck(), 0)
    put("Delivery/wheel", wheel(), 0)
    put("Delivery/icon", truck() + move(wheel(), -330, -92) + move(wheel(), 330, -92), 0)
    cloud = [(-.5, .1, .55), (.1, -.3, .62), (.6, .1, .5), (.05, .3, .6)]
    put("Delivery/smoke", [Ink(oval(x * 60 + 4, y * 60 + 7, r * 60), "#CDBBD3") for x, y, r in cloud] + [Ink(oval(x * 60, y * 60, r * 60), "#FFFFFF") for x, y, r in cloud], 0)

if __name__ == "__main__": draw()
