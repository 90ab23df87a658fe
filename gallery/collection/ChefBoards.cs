/*
 * Lays out 72 chefs in a grid, each with a random look and, on some boards, random collected
 * things. The marked methods differ in the clip and the kinds of things; Chefs opens one cast for
 * the whole board and has its tailor turn look and things into skins and colours for the rig.
 */
using System.Numerics;
using Sizzlecrest.Collection.Customization;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Progress.Tracking;

namespace Sizzlecrest.Gallery.Collection;

/// <summary>Chefs side by side who look as chance has it: gaps and hair through a hat show here.</summary>
internal static class ChefBoards
{
    private const int Columns = 8;
    private const int Rows = 9;
    private static readonly Vector2 Distance = new(79, 125);

    [Gallery("Collection/Chefs")]
    private static SceneObject Posing() => Chefs("Pose");

    [Gallery("Collection/Chefs", "with their collection")]
    private static SceneObject Collecting() => Chefs("Pose", CkgType.Hat, CkgType.Glove);

    [Gallery("Collection/Chefs", "at work")]
    private static SceneObject Working() => Chefs("idle", CkgType.Hat, CkgType.Glove, CkgType.Knife);

    private static SceneObject Chefs(string clip, params CkgType[] collected)
    {
        var cast = new Cast();
        var tailor = cast.Get<ChefTailor>();
        // Without any kinds given this is empty, and the chefs wear nothing collected.
        var things = cast.Get<ICKGManager>().PopupModels.Where(model => collected.Contains(model.Type)).ToList();
        var board = new SceneObject("Chefs");
        for (var i = 0; i < Columns * Rows; i++)
        {
            var gender = i % 2 == 0 ? Gender.Female : Gender.Male;
            // Runs anew for each chef: a model is left out when the draw is 0, otherwise one of
            // its objects is picked.
            var worn = things.Where(_ => RandomExtension.NextRandom(3) > 0).Select(model => AnyOf([.. model.CkgObjects])).ToList();
            var clothes = tailor.Make(gender, AnyLook(cast, gender), worn);

            var chef = new SceneObject("Chef");
            // The row is a whole number, since -i / Columns drops the fraction: chef 8 is in row
            // -1. Chef 0 lands at (-276.5, 437.5), chef 71 at (276.5, -562.5).
            chef.LocalPosition = (new Vector2(i % Columns, -i / Columns) - new Vector2(Columns - 1, 2 - Rows) / 2) * Distance;
            chef.Add<RigDrawing>(figure =>
            {
                figure.Use("Rigs/Chef/chef").Scale = .13f;
                figure.Wear(clothes.Skins);
                figure.Dye(clothes.Colours);
            });
            chef.Add<RigPlayer>();
            // The clip waits until the chef has started, as the board is still asleep here.
            chef.Then(() => chef.Require<RigPlayer>().Play(clip));
            chef.SetParent(board);
        }
        return board;
    }

    private static IReadOnlyDictionary<CustomizablePart, CustomizableElementSaveLoadData> AnyLook(Cast cast, Gender gender)
    {
        // A manager of its own for each chef, so no look carries over to the next. It gets the
        // default look for the gender before it is initialized and asked for a random one.
        var manager = new CustomizationManager(cast.Get<CustomizationDataSource>());
        manager.LoadCustomizationData(new("", gender, true, new(DefaultLooks.ByGender[gender])));
        manager.Initialize();
        return manager.RandomizeCharacter();
    }

    private static CustomizableCkgObject AnyOf(List<CkgObject> things) => CKGManager.Worn(things.RandomElement());
}
