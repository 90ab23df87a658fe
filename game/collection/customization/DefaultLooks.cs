/*
 * Builds the two starting looks, one male and one female, once when the class is first used, as
 * maps from layer to item and colours. One helper fills both: items whose ids follow the gender's
 * name are put together there, and what differs comes in as arguments. Layers that neither look
 * names, such as Knife and Glove, have no entry, and Gender.Unisex has no look, so a reader has to
 * allow for missing keys.
 */
using static Sizzlecrest.Collection.Customization.CustomizablePart;

namespace Sizzlecrest.Collection.Customization;

/// <summary>How a new chef looks.</summary>
public static class DefaultLooks
{
    public static readonly IReadOnlyDictionary<Gender, IReadOnlyDictionary<CustomizablePart, CustomizableElementSaveLoadData>>
        ByGender = new Dictionary<Gender, IReadOnlyDictionary<CustomizablePart, CustomizableElementSaveLoadData>>
        {
            [Gender.Male] = Look("male", cloth: "cloth_male_8", facialHair: ("facial_hair_male_4", "12"), earrings: ("earrings_none", "0")),
            [Gender.Female] = Look(
                "female", cloth: "cloth_female_20", facialHair: ("facial_hair_none", "0"), earrings: ("earrings_female_8", "6"),
                (BodyShadow, "body_shadow_female_1", "0")),
        };

    private static Dictionary<CustomizablePart, CustomizableElementSaveLoadData> Look(
        string gender,
        string cloth,
        (string Id, string Colors) facialHair,
        (string Id, string Colors) earrings,
        params (CustomizablePart Part, string Id, string Colors)[] others)
    {
        var hair = ($"hair_{gender}_3", "12");
        var skin = ($"skin_{gender}_1", "10");
        var look = new Dictionary<CustomizablePart, CustomizableElementSaveLoadData>();
        Wear(hair, HairTop, HairMiddle, HairSides, HairBottom);
        Wear(skin, SkinFace, Mouth);
        Wear(facialHair, Beard, Moustache);
        Wear(skin, SkinBody);
        Wear((cloth, "8"), ClothBody, ClothSleeveLeft, ClothSleeveRight);
        Wear(skin, SkinArmLeft, SkinArmRight, SkinForearmLeft, SkinForearmRight);
        Wear(("glasses_none", "0"), Glasses);
        Wear(earrings, Earrings);
        Wear(("hat_unisex_1", "8"), Hat);
        Wear(($"eyes_{gender}_1", "0"), Eyes);
        Wear(($"legs_{gender}_1", "0"), Legs);
        foreach (var (part, id, colors) in others)
            Wear((id, colors), part);
        return look;

        // Gives one item to several layers. Add throws on a layer that is already dressed, so a
        // part in others must not repeat one from the lines above.
        void Wear((string Id, string Colors) item, params ReadOnlySpan<CustomizablePart> parts)
        {
            foreach (var part in parts)
                look.Add(part, new CustomizableElementSaveLoadData(item.Id, item.Colors));
        }
    }
}
