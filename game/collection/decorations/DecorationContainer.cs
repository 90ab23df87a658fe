/*
 * Draws in the restaurant what the decoration slots hold. AddTo makes one scene object with a
 * container for each placement; injection then ties the container to its slot, whose changes all
 * arrive in OnChange. That builds the new object, keeps it in shown, and either swaps it in at
 * once or starts a routine that animates the change and destroys the old object. The pieces of the
 * first day are switched on or off as part of the same change. Vegetables get no object here: the
 * chef's chopped food takes their pictures.
 */
using System.Collections;
using System.Numerics;
using System.Text.Json;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Restaurant;
using Sizzlecrest.Ui;

namespace Sizzlecrest.Collection.Decorations;

/// <summary>Shows in one place of the restaurant what its <see cref="DecorationSlot"/> holds.</summary>
public sealed class DecorationContainer : SubscribingComponent
{
    private const float SecondsToGo = .14f;
    private const float SecondsToCome = .36f;
    private const float SecondsToFade = .5f;

    /// <summary>
    /// The newest object, set before its routine plays. A routine keeps its own before and after,
    /// and compares with this to see whether it has been overtaken.
    /// </summary>
    private SceneObject? shown;
    private DecorationSlot slot = null!;
    private IResourcesLoader resourcesLoader = null!;

    public required RestaurantScene Restaurant { get; init; }

    public required DecorationPlacement Placement { get; init; }

    /// <summary>The whole picture changes: the old one stays until the new one covers it.</summary>
    private bool Fades => Placement is DecorationPlacement.City or DecorationPlacement.Table;

    /// <summary>In front of what the room itself has there.</summary>
    private int Order => Placement switch
    {
        DecorationPlacement.City => 0,
        DecorationPlacement.WallLeft => 4,
        DecorationPlacement.WallRight => 10,
        DecorationPlacement.WallCenter => 12,
        DecorationPlacement.Table => 111,
        DecorationPlacement.FloorCenter => 140,
        _ => 210,
    };

    /// <summary>Adds the containers of all places to a restaurant.</summary>
    public static void AddTo(RestaurantScene restaurant)
    {
        foreach (var placement in Enum.GetValues<DecorationPlacement>())
        {
            var made = new SceneObject($"{placement}Decoration");
            // Only the pet's object gets a position of its own; the other decorations take theirs
            // from PlaceOf when they are made.
            if (placement == DecorationPlacement.Pet)
                (made.LocalPosition, made.Layer) = (restaurant.Place("Pet"), WorldLayers.Pets);
            made.Attach(new DecorationContainer { Restaurant = restaurant, Placement = placement });
            made.SetParent(restaurant.Owner);
        }
    }

    public void ConstructWithInjection(DecorationManager decorationManager, IResourcesLoader resourcesLoader)
    {
        this.resourcesLoader = resourcesLoader;
        slot = decorationManager.Slots[(int)Placement];
        // The slot emits during Subscribe, so OnChange already runs here. The loader and the slot
        // must be set before this line.
        slot.ChangeStream.Subscribe(OnChange).AddToDisposeBag(disposeBag);
    }

    private void OnChange(bool isSeen)
    {
        if (Placement == DecorationPlacement.Vegetable)
        {
            Serve();
            return;
        }
        var before = shown;
        if (Placement == DecorationPlacement.Pet)
        {
            // A pet is moved into place before the swap, because scaling its holder shrinks it
            // towards the holder's origin.
            if (before is not null)
                StandAtPet(before);
            shown = slot.Current is { } pet ? MakePet(pet) : null;
        }
        else
            shown = slot.Current is { } decoration ? Make(decoration) : null;
        if (isSeen)
        {
            StartRoutine(Fades ? Fade(before, shown) : Change(before, shown));
            return;
        }
        before?.Destroy();
        ShowFirstPieces();
    }

    /// <summary>
    /// The food gets the start of a picture path and a name in capitals. Without a vegetable it
    /// gets the country's folder and no name.
    /// </summary>
    private void Serve()
    {
        var food = Restaurant.Chef.Require<ChoppedFood>();
        if (slot.Current is { } vegetable)
            food.Serve(vegetable.PicturePath + "-", Assets.NameOf(vegetable.PicturePath).ToUpperInvariant());
        else
            food.Serve($"Restaurants/{Restaurant.Country.Folder()}/", null);
    }

    /// <summary>What the restaurant had there on the first day.</summary>
    private void ShowFirstPieces()
    {
        // They show only while the slot has no decoration and is visible. A hidden slot shows
        // neither them nor a decoration.
        foreach (var piece in Restaurant.PiecesOf(Placement.ToString()))
            piece.SetActive(slot is { Current: null, IsVisible: true });
    }

    private SceneObject Make(DecorationData decoration)
    {
        var picture = Stage.Assets.Picture(decoration.PicturePath);
        // Things stand on the floor, and hang from the rail.
        var pivot = new Vector2(.5f, Placement >= DecorationPlacement.FloorCenter ? 0 : Placement == DecorationPlacement.WallCenter ? 1 : .5f);
        // The file gives the middle of the picture, but the object sits at the pivot. For a floor
        // piece the pivot is (.5, 0), so the object moves down by half the picture's height, and
        // the piece later grows from the floor.
        var made = new SceneObject(decoration.NameTag)
        {
            LocalPosition = PlaceOf(decoration) + (pivot - new Vector2(.5f)) * picture.Size * PictureDrawing.WorldScale,
            Order = Order,
        };
        made.Add<PictureDrawing>(drawing => (drawing.Picture, drawing.Pivot) = (picture, pivot));
        made.SetParent(Owner);
        return made;
    }

    /// <summary>In an object of its own, as pets turn theirs.</summary>
    private SceneObject MakePet(DecorationData pet)
    {
        var made = new SceneObject(pet.NameTag);
        made.SetParent(Owner);
        // If no template loads, the holder stays empty but is still returned.
        resourcesLoader.LoadTemplate(pet.PicturePath)?.Make(made);
        return made;
    }

    /// <summary>It has walked about since it came, and shrinks where it is now.</summary>
    private static void StandAtPet(SceneObject holder)
    {
        foreach (var pet in holder.Children)
        {
            // With the holder at x 0 and the pet at x 3, the holder goes to 3 and the pet to 0, so
            // nothing moves on the screen.
            var way = new Vector2(pet.LocalPosition.X, 0);
            holder.LocalPosition += way;
            pet.LocalPosition -= way;
        }
    }

    /// <summary>The file beside the pictures tells where the middle of each belongs.</summary>
    private static Vector2 PlaceOf(DecorationData decoration)
    {
        var (folder, name) = (Assets.FolderOf(decoration.PicturePath), Assets.NameOf(decoration.PicturePath));
        var places = Stage.Current.Assets.Read(folder + "places", static text => JsonSerializer.Deserialize<Dictionary<string, float[]>>(text)!);
        // The picture's name must be a key in the file, with x and y as its first two numbers; a
        // missing name throws.
        return new(places[name][0], places[name][1]);
    }

    private IEnumerator Change(SceneObject? before, SceneObject? after)
    {
        // Hidden until the old one has gone, so that the two are not seen together.
        after?.SetActive(false);
        for (var elapsed = 0f; before is not null && elapsed < SecondsToGo; elapsed += Stage.Time.Delta)
        {
            before.LocalScale = new(1 - elapsed / SecondsToGo);
            yield return null;
        }
        before?.Destroy();
        ShowFirstPieces();
        // Something newer may have come meanwhile.
        if (after is null || after != shown)
            yield break;
        // When a newer change has overtaken this one, that change has this object as its own
        // before, and destroys it.
        after.SetActive(true);
        for (var elapsed = 0f; elapsed < SecondsToCome; elapsed += Stage.Time.Delta)
        {
            after.LocalScale = Grown(elapsed / SecondsToCome);
            yield return null;
        }
        // The last step of the loop falls short of the full time, so the exact size is set here.
        after.LocalScale = Vector2.One;
    }

    private IEnumerator Fade(SceneObject? before, SceneObject? after)
    {
        // With nothing new to come, the first pieces must already be there while the old picture
        // fades away. Otherwise the old one goes one step back, so that the new one covers it.
        if (after is null)
            ShowFirstPieces();
        else if (before is not null)
            before.Order--;
        var drawing = (after ?? before)?.Require<PictureDrawing>();
        for (var elapsed = 0f; drawing is not null && elapsed < SecondsToFade; elapsed += Stage.Time.Delta)
        {
            var share = elapsed / SecondsToFade;
            // After .125 of the .5 seconds the share is .25: a new picture has alpha .25, one that
            // leaves has .75.
            drawing.Alpha = after is null ? 1 - share : share;
            yield return null;
        }
        drawing?.Alpha = 1;
        before?.Destroy();
        // Under a new picture the first pieces are hidden only now, once it covers them fully.
        ShowFirstPieces();
    }

    /// <summary>Beyond its size and back; it is tall before it is wide.</summary>
    private static Vector2 Grown(float share)
    {
        // At share 0 the width is 0 and the height about .12; at .25 they are about 1.26 and 1.28,
        // beyond full size; at 1 both are within .01 of it.
        return new(1 - Swing(0), 1 - Swing(.5f));

        float Swing(float ahead) => MathF.Exp(-5 * share) * MathF.Cos(share * 11 + ahead);
    }
}
