/*
 * Dresses a chef's figure in combinations of the customization data and gathers what is wrong as
 * text, so that one run can list many faults. Wearing builds a look from the defaults, Dress puts
 * it on the shared figure and returns the drawn parts with their positions, and FaultsOf compares
 * these with what the look promises. The constructor has to open the restaurant and load the rig
 * before it can measure the hat, whose height later serves as the limit for hair.
 */
using System.Numerics;
using Sizzlecrest.Collection.Customization;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Progress.Tracking;
using Sizzlecrest.Tests.Support;
using Look = System.Collections.Generic.Dictionary<
    Sizzlecrest.Collection.Customization.CustomizablePart, Sizzlecrest.Collection.Customization.CustomizableElementSaveLoadData>;

namespace Sizzlecrest.Tests.Collection;

/// <summary>What there is to choose, put on the chef's figure.</summary>
public sealed class LooksTests : IDisposable
{
    private readonly TestRestaurant restaurant = new(replace: bind => bind.Instance(CollectionTests.Rules()));
    private readonly RigDrawing figure;
    /// <summary>
    /// Height of the hat in the default female look, used for both genders. It presupposes that
    /// this look draws a part named "hat".
    /// </summary>
    private readonly float band;

    public LooksTests()
    {
        restaurant.Open();
        var chef = new SceneObject("Chef");
        figure = chef.Add<RigDrawing>();
        restaurant.Stage.Scenes.Lasting.Add(chef);
        figure.Use("Rigs/Chef/chef").Scale = 1;
        band = Dress(Gender.Female, Wearing(Gender.Female)).Find(picture => picture.Name == "hat").Top.Y;
    }

    private CustomizationDataSource Data => restaurant.Get<CustomizationDataSource>();

    public void Dispose() => restaurant.Dispose();

    [Theory]
    [InlineData(Gender.Female)]
    [InlineData(Gender.Male)]
    public void Any_two_things_fit_together(Gender gender)
    {
        // GetValues sorts by value, so Skip(1) leaves out the lowest member, which isn't tried as
        // a part here.
        var parts = Enum.GetValues<CustomizablePreviewPart>().Skip(1).ToList();
        var faults = new HashSet<string>();
        // Attached before the first look is put on, so that pictures missed while dressing are
        // counted; the set keeps each path once.
        restaurant.Stage.Assets.Missing += path => faults.Add($"{path} is missing");
        foreach (var one in parts)
        {
            // Takes each pair once: of the parts 1, 2 and 3 it tries 1 with 2, 1 with 3 and 2 with
            // 3.
            foreach (var other in parts.Where(part => part > one))
            {
                foreach (var first in Data.GetAllImagesDataForPart(gender, one))
                {
                    foreach (var second in Data.GetAllImagesDataForPart(gender, other))
                    {
                        var look = Wearing(gender, (one, first.Id), (other, second.Id));
                        faults.UnionWith(FaultsOf(gender, look).Select(fault => $"{first.Id} with {second.Id}: {fault}"));
                    }
                }
            }
        }
        Assert.Empty(faults);
    }

    [Fact]
    public void A_hat_of_the_collection_hides_the_same_hair()
    {
        var hats = restaurant.Get<ICKGManager>().PopupModels.Single(model => model.Type == CkgType.Hat).CkgObjects;
        // Without hats the query below would be empty and prove nothing.
        Assert.NotEmpty(hats);
        // The hat is handed over as a collected object, on a default look in which only the hair
        // differs. The query is lazy: the dressing happens while Assert.Empty enumerates it.
        var faults =
            from hat in hats
            // A wreath lies on the hair.
            where hat.Skin != "FLOWER_CROWN"
            from gender in new[] { Gender.Female, Gender.Male }
            from hair in Data.GetAllImagesDataForPart(gender, CustomizablePreviewPart.Hair)
            where Dress(gender, Wearing(gender, (CustomizablePreviewPart.Hair, hair.Id)), CKGManager.Worn(hat)).Exists(IsHairAboveTheBand)
            select $"{hair.Id} through {hat.Skin}";
        Assert.Empty(faults);
    }

    [Fact]
    public void Everything_to_choose_has_a_picture_and_comes_in_the_colours_of_its_kind()
    {
        var faults = new List<string>();
        foreach (var gender in new[] { Gender.Female, Gender.Male })
        {
            foreach (var part in Enum.GetValues<CustomizablePreviewPart>().Skip(1))
            {
                var images = Data.GetAllImagesDataForPart(gender, part);
                // False for earrings on a man and facial hair on a woman, whose number of pictures
                // isn't checked.
                var isWorn = part != (gender == Gender.Male ? CustomizablePreviewPart.Earrings : CustomizablePreviewPart.FacialHair);
                // Outside 4 to 8 is a fault, so 4 and 8 pass and 3 and 9 don't; skin is exempt.
                if (isWorn && images.Count is < 4 or > 8 && part != CustomizablePreviewPart.Skin)
                    faults.Add($"{images.Count} of {part} for {gender}");
                // The colours of "Default" are the norm for the part. SequenceEqual below holds
                // each picture to the same ids in the same order.
                var offered = Data.GetAvailableColorsDataForItem(gender, part, "Default").ConvertAll(color => color.Id);
                if (offered.Count is < 6 or > 12)
                    faults.Add($"{part} comes in {offered.Count} colours");
                foreach (var image in images)
                {
                    if (!restaurant.Stage.Assets.Has(image.SpritePath, "svg"))
                        faults.Add($"{image.SpritePath} is missing");
                    if (!offered.SequenceEqual(Data.GetAvailableColorsDataForItem(gender, part, image.Id).ConvertAll(color => color.Id)))
                        faults.Add($"{image.Id} has other colours");
                }
            }
            foreach (var (layer, element) in DefaultLooks.ByGender[gender])
            {
                // A missing item gives null and a missing colour pack gives false; comparing with
                // true makes a fault of both.
                if (Data.FindItem(gender, layer, element.ElementId)?.ColorPacks.Exists(pack => pack.Id == element.ColorPackId) != true)
                    faults.Add($"A new chef has no {element.ElementId} in {element.ColorPackId}");
            }
        }
        Assert.Empty(faults);
    }

    private static Look Wearing(Gender gender, params ReadOnlySpan<(CustomizablePreviewPart Part, string Item)> chosen)
    {
        // A copy, so that replacing layers leaves the dictionary of defaults untouched.
        var look = new Look(DefaultLooks.ByGender[gender]);
        foreach (var (part, item) in chosen)
        {
            // One preview part can cover several layers. Each gets the chosen item and keeps its
            // default colour pack, so it must be in the default look already.
            foreach (var layer in CustomizationDataSource.GetCustomizablePartsForCustomizablePreviewPart(part))
                look[layer] = new(item, look[layer].ColorPackId);
        }
        return look;
    }

    /// <summary>
    /// Puts on the skins, then dyes them. Transforming the zero vector leaves only the shift in
    /// Place, which is where the part's origin ends up.
    /// </summary>
    private List<(string Name, Vector2 Top)> Dress(Gender gender, Look look, params CustomizableCkgObject[] collected)
    {
        var clothes = restaurant.Get<ChefTailor>().Make(gender, look, collected);
        figure.Wear(clothes.Skins);
        figure.Dye(clothes.Colours);
        return [.. figure.Parts().Select(part => (part.Name, Vector2.Transform(Vector2.Zero, part.Place)))];
    }

    private IEnumerable<string> FaultsOf(Gender gender, Look look)
    {
        var drawn = Dress(gender, look);
        var skins = restaurant.Get<ChefSkins>();
        foreach (var (layer, element) in look)
        {
            var item = Data.FindItem(gender, layer, element.ElementId)!;
            var dyed = skins.DyedParts(item.Skin, layer).Count();
            // A pack needs one colour for each dyed picture of the item; the first pack with
            // another number is reported.
            if (item.ColorPacks.Find(pack => pack.HexColors.Length != dyed) is { } pack)
                yield return $"{layer} has {dyed} pictures and {pack.HexColors.Length} colours";
        }
        foreach (var part in Enum.GetValues<CustomizablePreviewPart>().Skip(1))
        {
            var layers = CustomizationDataSource.GetCustomizablePartsForCustomizablePreviewPart(part);
            // Only the name up to the first dot counts, so a picture called "hat.front" would
            // stand for the slot "hat".
            var isSeen = layers.SelectMany(skins.PartsOf).Any(slot => drawn.Exists(picture => picture.Name.Split('.')[0] == slot));
            // The two are equal just when something is wrong: seen although the id says "_none",
            // or unseen although it names a thing. The first layer speaks for the whole part.
            if (isSeen == look[layers[0]].ElementId.Contains("_none"))
                yield return $"{part} is {(isSeen ? "seen" : "not seen")}";
        }
        // If no hair is too high, Find returns a tuple with a null name, and the pattern doesn't
        // match.
        if (!look[CustomizablePart.Hat].ElementId.Contains("_none") && drawn.Find(IsHairAboveTheBand) is { Name: { } hair })
            yield return $"{hair} shows through";
    }

    private bool IsHairAboveTheBand((string Name, Vector2 Top) picture) => picture.Name.StartsWith("hair") && picture.Top.Y > band;
}
