"""What the player can choose for the chef: the game's list of it, and a picture of each item. looks.py calls it.

An item is a skin of the figure and serves all layers of its part of the look. Each of its colour packs has a colour for every
slot that can be dyed, in the order of `slots` in parts.json.
"""
from chef import HEAD
from figure import *
from scene import ROOT

# The colour ring: every swatch, and which of them the items of a part offer. Saved looks hold the names.
SWATCHES = {"12": "#604459", "13": "#8A4F36", "14": "#F08A3E", "15": "#F7C95C", "16": "#CBD3E0", "17": "#B5382E", "18": "#FF8FB4", "19": "#3FB7B4",     # hair
            "20": "#FFDCC0", "10": "#FFCB9A", "21": "#EDB27C", "22": "#D0905E", "23": "#A9683F", "24": "#885540",                                        # skin
            "8": "#FFFDF5", "1": "#E9503C", "2": "#F59A3C", "3": "#FFCF4D", "4": "#8FAA45", "5": "#46B3A2", "7": "#4569AA", "9": "#9B7BE0", "11": "#FF85AE",    # cloth
            "6": "#FFC93C"}                                                                                                                              # gold
HAIRS, CLOTHS = ["12", "13", "14", "15", "16", "17", "18", "19"], ["8", "1", "2", "3", "4", "5", "7", "9", "11", "12"]
AS_IT_IS = "0"                                                       # the only colours of what nobody chooses

# Part of the look: its layers, the colours that it offers, and its items in the order of the ring.
PARTS = {
    "Hair": (["HairTop", "HairMiddle", "HairSides", "HairBottom"], HAIRS, ["hair_male_3", "hair_male_1", "hair_male_2", "hair_male_4", "hair_male_5", "hair_male_6", "hair_female_3", "hair_female_1", "hair_female_2", "hair_female_4", "hair_female_5", "hair_female_6", "hair_female_7"]),
    "Skin": (["SkinBody", "SkinFace", "SkinArmLeft", "SkinArmRight", "SkinForearmLeft", "SkinForearmRight", "Mouth"], ["20", "10", "21", "22", "23", "24"], ["skin_male_1", "skin_female_1"]),
    "Cloth": (["ClothBody", "ClothSleeveLeft", "ClothSleeveRight"], CLOTHS, ["cloth_male_8", "cloth_female_20", "cloth_unisex_1", "cloth_unisex_2", "cloth_unisex_3", "cloth_unisex_4", "cloth_unisex_5", "cloth_unisex_6"]),
    "Hat": (["Hat"], CLOTHS, ["hat_unisex_1", "hat_unisex_2", "hat_unisex_3", "hat_unisex_4", "hat_unisex_5", "hat_unisex_6", "hat_none"]),
    "Glasses": (["Glasses"], ["6", "1", "7", "5", "11", "12"], ["glasses_none", "glasses_unisex_1", "glasses_unisex_2", "glasses_unisex_3", "glasses_unisex_4", "glasses_unisex_5"]),
    "FacialHair": (["Moustache", "Beard"], HAIRS, ["facial_hair_male_4", "facial_hair_male_1", "facial_hair_male_2", "facial_hair_male_3", "facial_hair_male_5", "facial_hair_none"]),
    "Earrings": (["Earrings"], ["6", "16", "1", "5", "9", "11"], ["earrings_female_8", "earrings_female_1", "earrings_female_2", "earrings_female_3", "earrings_female_4", "earrings_none"]),
}
UNCHOSEN = {"Eyes": ["eyes_male_1", "eyes_female_1"], "Legs": ["legs_male_1", "legs_female_1"], "BodyShadow": ["body_shadow_female_1"]}

# Other colours than usual for what stands out from the chosen one.
BESIDE = {("cloth_male_8", "apron", "4"): "#FFF0D0", ("cloth_male_8", "scarf", "1"): "#FFCF4D", ("cloth_female_20", "apron", "8"): "#4569AA"}

# A new chef wears the first colour of each part, and this skin. What is chosen keeps the colour of what was worn.
NEW_SKIN = "10"

# What a picture shows of the chef, besides the item: a face without a look of its own. Nothing at all to wear makes it smile.
PLAIN = tones("#F3DDBF")
FACE = {"ears": part(oval(122, 424, 26, 42), PLAIN, light=None) + part(oval(512, 410, 26, 42), PLAIN, light=None),
        "face": part(HEAD, PLAIN, *[fill(oval(x, y, 36, 26), "#FF8A70", .3) for x, y in ((192, 466), (440, 458))], light=(-13, -12))}
SMILE = fill(oval(247, 409, 17, 24, -5), INK) + fill(oval(383, 401, 17, 24, -5), INK) + line("288,500 324,513 358,497", INK, 10)
SHOWN = {"Hair": [*FACE], "Skin": ["ears", "face", "nose", "mouth", "eyes"], "Cloth": [], "Hat": [*FACE], "Glasses": [*FACE], "FacialHair": [*FACE, "nose"], "Earrings": []}

def genders(item): return next((g for g in ("female", "male") if f"_{g}_" in item), "unisex")

def colours(f, item, layer, swatch):
    """A colour for each slot of the layer that can be dyed."""
    pick = lambda slot: SWATCHES[swatch] if slot in f.dyed[item] else BESIDE.get((item, slot, swatch), f.items[item][slot])
    return [pick(slot) for slot in f.parts[layer] if slot in f.items[item]]

def row(f, part, layer, item, swatches):
    packs = [{"id": s, "hexColors": colours(f, item, layer, s) if s in SWATCHES else []} for s in swatches]
    return {"id": item, "prefabPath": f"Rigs/Chef/{item}", "customizablePreviewPart": part, "colorPacks": packs}

def catalogue(f):
    """Writes the list and the pictures."""
    packs, pictures = ({g: {} for g in ("male", "female", "unisex")} for _ in range(2))
    for part, (layers, swatches, items) in PARTS.items():
        for item in items:
            gender, offered = genders(item), [*swatches, *[AS_IT_IS] * item.endswith("_none")]
            for layer in layers: packs[gender].setdefault(layer, []).append(row(f, part, layer, item, offered))
            pictures[gender].setdefault(part, []).append({"id": item, "spritePath": f"UI/Customization/{item}"})
            save(ROOT / f"assets/UI/Customization/{item}.svg", picture(f, part, item), 220, 220)
    for layer, items in UNCHOSEN.items():
        for item in items: packs[genders(item)].setdefault(layer, []).append(row(f, "Undefined", layer, item, [AS_IT_IS]))
    data = {f"{g}CustomizationPackData": rows for g, rows in packs.items()}
    data["previewPackData"] = {"paletteColorsData": [{"id": s, "sortIndex": n, "colorHex": c} for n, (s, c) in enumerate(SWATCHES.items())],
                               **{f"{g}TypeImagesPreviewData": rows for g, rows in pictures.items()}}
    (ROOT / "assets/DataFiles/Shared/customization.json").write_text(compact(data) + "\n")

def picture(f, part, item):
    """The item on a plain face, as a new chef wears it."""
    worn = NEW_SKIN if part == "Skin" else PARTS[part][1][0]
    own = {s for layer in PARTS[part][0] if part != "Skin" for s in f.parts[layer]}
    nothing, art, chosen = item.endswith("_none"), [], {}
    for layer in PARTS[part][0]:
        chosen.update(zip([s for s in f.parts[layer] if s in f.items[item]], colours(f, item, layer, worn)))
    for slot in f.slots:
        name = slot["name"]
        if name in FACE and part != "Skin" and (nothing or name in SHOWN[part]): art += FACE[name]
        elif name in own or name in SHOWN[part]:
            under, over = f.art.get(f.skins[item].get(name, name)) or ([], [])
            colour = chosen.get(name) or f.items[item].get(name) or slot.get("colour")
            art += (dyed(under, colour) if colour else under) + over
    if nothing: return art + SMILE
    return [move([i], -330 if bounds([i])[0] > 320 else 0)[0] for i in art] if part == "Earrings" else art    # side by side
