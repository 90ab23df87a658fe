using System.Numerics;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui;

namespace Sizzlecrest.Idle.Restaurant;

/// <summary>A country's restaurant: its scenery, which moves by itself, and the chef behind the table.</summary>
public sealed class RestaurantScene : Component
{
    private readonly Dictionary<string, Vector2> places = [];
    private readonly Dictionary<string, List<SceneObject>> slots = [];

    public Country Country { get; private init; }

    /// <summary>The chef's object, with his figure and its animator.</summary>
    public SceneObject Chef { get; private set; } = null!;

    /// <summary>The drawing order of slices: behind them are the knife and the food, before them the chef's hands.</summary>
    public int SlicesOrder { get; private set; }

    /// <summary>A named point of the scene, such as "TableEdge", in world units.</summary>
    public Vector2 Place(string name) => places[name];

    /// <summary>The pieces that the first decoration of a slot brings along. Those of "Platter" are the dish that stands where platters are served.</summary>
    public IReadOnlyList<SceneObject> PiecesOf(string slot) => slots.GetValueOrDefault(slot) ?? [];

    public static SceneObject Build(Stage stage, Country country)
    {
        var folder = $"Restaurants/{country.Folder()}/";
        var (text, layout) = stage.Assets.Read(folder + "layout", static text => (text, RestaurantLayout.Read(text)));
        var root = new SceneObject("Restaurant") { Layer = WorldLayers.Restaurant };
        var scene = new RestaurantScene { Country = country };
        root.Attach(scene);
        foreach (var (name, place) in layout.Places)
            scene.places[name] = new(place[0], place[1]);
        foreach (var piece in layout.Pictures)
            scene.Place(MakePiece(piece, stage.Assets.Picture(folder + (piece.Picture ?? piece.Name))), piece.Slot);
        foreach (var moment in RestaurantMoment.Of(stage, country))
            scene.Place(moment.Make(), moment.Slot);
        scene.SlicesOrder = layout.Chef.Order[1] + 1;
        scene.Chef = MakeChef(layout.Chef, country, root);
        root.Add<ObjectFigure>().Use(text);
        root.Add<Animator>();
        return root;
    }

    private void Place(SceneObject made, string? slot)
    {
        made.SetParent(Owner);
        if (slot is null)
            return;
        if (!slots.TryGetValue(slot, out var pieces))
            slots[slot] = pieces = [];
        pieces.Add(made);
    }

    private static SceneObject MakePiece(RestaurantLayout.Piece piece, Picture picture)
    {
        var pivot = piece.Pivot is [var x, var y] ? new Vector2(x, picture.Size.Y - y) / picture.Size : new(.5f);
        var made = new SceneObject(piece.Name)
        {
            LocalPosition = new Vector2(piece.X, piece.Y) + (pivot - new Vector2(.5f)) * picture.Size * PictureDrawing.WorldScale,
            Order = piece.Order,
        };
        made.Add<PictureDrawing>(drawing => (drawing.Picture, drawing.Pivot) = (picture, pivot));
        return made;
    }

    private static SceneObject MakeChef(RestaurantLayout.ChefPlace place, Country country, SceneObject root)
    {
        // The table fits between the chef and his knife, slices between knife and hands.
        var knife = new SceneObject("Knife") { Order = place.Order[1] };
        var hands = new SceneObject("Hands") { Order = place.Order[2] };
        var chef = new SceneObject("Chef", knife, hands) { LocalPosition = new(place.X, place.Y), Order = place.Order[0] };
        chef.SetParent(root);
        var figure = chef.Add<RigDrawing>().Use("Rigs/Chef/chef");
        figure.Wear(country.Folder());
        chef.Add<Animator>();
        knife.Attach(new RigFront { Heights = (1, 2), Figure = figure });
        hands.Attach(new RigFront { Heights = (2, float.MaxValue), Figure = figure });
        return chef;
    }
}
