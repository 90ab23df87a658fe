/*
 * Builds the chopping part of a restaurant in code: AddChef creates the touch areas, pools,
 * spawners, food, blender and income coins, and hands back the Chef component, which it adds last.
 * Coins and slices start from one shared object, Chops, which the blender's controller gets too.
 * The food, the slice spawner and DressedChef sit together on the chef's figure because they look
 * each other up there at run time, so moving one to another object breaks the rest.
 */
using System.Numerics;
using Sizzlecrest.Economy.Effects;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Effects;
using Sizzlecrest.Engine.Input;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Idle.Restaurant;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Input;

namespace Sizzlecrest.Idle.Chopping;

/// <summary>Gives a restaurant what its chef needs: an ear for taps, coins and slices.</summary>
public static class ChoppingTemplates
{
    private const string CoinPicture = "Restaurants/chop_coin";
    private const float BlenderHeight = 120;
    private static readonly Vector2 BlenderPlace = new(0, 0);

    /// <summary>Adds the chef to a restaurant that still sleeps.</summary>
    public static Chef AddChef(RestaurantScene restaurant)
    {
        var assets = Stage.Current.Assets;
        // ChoppedFood.Serve appends the same four names (slice, slice-standing, slice-lying and
        // spray) to another path when the food changes, so a name changed here must change there
        // too.
        var folder = $"Restaurants/{restaurant.Country.Folder()}/";
        var slice = assets.Picture(folder + "slice");
        var chops = new SceneObject("Chops") { LocalPosition = restaurant.Place("Chops") };
        chops.SetParent(restaurant.Owner);
        var touched = new SceneObject("SceneTapDetector") { Tag = Chef.RestaurantTag, Order = -1 };
        touched.Add<BoxCollider>(box => box.Size = new(4000));
        AddDetectors(touched);
        touched.SetParent(restaurant.Owner);

        var figure = restaurant.Chef;
        figure.Add<BoxCollider>(box => (box.Size, box.Centre) = (new(230, 330), new(0, 165)));
        AddDetectors(figure);
        // The order of the pools counts: VegetableSliceSpawner draws from pool 1 by default, the
        // second one added here. When it gets no slice from there, it logs an error and throws
        // none.
        figure.Add<ObjectPooler>(pool =>
        {
            pool.AddToPool(new Template("ChopCoin", EffectTemplates.FlyingCoin), 10);
            // This picture is only the first: the spawner puts its current SlicePicture on a slice
            // before each flight, so a change of food needs no new pool.
            pool.AddToPool(new Template("Slice", () => MakeSlice(slice)), 10);
        });
        figure.Add<ChopCoinsSpawner>(spawner => (spawner.SpawnPositionObject, spawner.CoinSprite) = (chops, assets.Picture(CoinPicture)));
        figure.Add<VegetableSliceSpawner>(spawner => (spawner.SpawnPositionObject, spawner.SlicePicture) = (chops, slice));
        figure.Add<ChoppingStatsProcessor>();
        figure.Add<DressedChef>();
        AddFood(restaurant, folder);
        AddBlender(restaurant, chops);
        // So far to the left that an order in front of the window hides the whole amount.
        AddIncomeCoins(restaurant.Owner, restaurant.Place("City") - new Vector2(54, 0), assets.Picture(CoinPicture));
        return figure.Add<Chef>();
    }

    private static void AddFood(RestaurantScene restaurant, string folder)
    {
        var assets = Stage.Current.Assets;
        // ChoppedFood moves the board's pose after a hit, so a restaurant without a board fails
        // here, while it is being built, and not at the first chop.
        var board = restaurant.Owner.Child("board") ?? throw new InvalidOperationException("The restaurant has no chopping board.");
        var spray = new SceneObject("Spray") { LocalPosition = new(0, 62) };
        var slices = new SceneObject("Slices", spray) { LocalPosition = restaurant.Place("Vegetable"), Order = restaurant.SlicesOrder };
        slices.SetParent(restaurant.Owner);
        // On its first enable ChoppedFood requires an Animator on this same figure and listens
        // there for "chop", so the figure must have one before it wakes.
        restaurant.Chef.Attach(new ChoppedFood
        {
            Board = board,
            Slices = slices.Attach(new BoardSlices { StandingPicture = assets.Picture(folder + "slice-standing"), LyingPicture = assets.Picture(folder + "slice-lying") }),
            Spray = spray.Attach(new Particles { Look = SprayLook(assets.Picture(folder + "spray")) }),
        });
    }

    /// <summary>The blender stands where the food lies otherwise.</summary>
    private static void AddBlender(RestaurantScene restaurant, SceneObject chops)
    {
        var foot = restaurant.Place("Vegetable") + BlenderPlace;
        var blender = MakeFigure("Blender", "Rigs/Blender/blender", restaurant.SlicesOrder);
        var cloud = MakeFigure("BlenderCloud", "Rigs/Cloud/cloud", restaurant.SlicesOrder + 2);
        // With the food's place at (10, 20) and no offset, the foot stands there and the blending
        // point lies at (10, 140).
        restaurant.Chef.Attach(new BlenderController { Blender = blender, Cloud = cloud, ChoppingPoint = chops, BlendingPointAnchor = foot + new Vector2(0, BlenderHeight) });

        Animator MakeFigure(string name, string rig, int order)
        {
            var made = new SceneObject(name) { LocalPosition = foot, Order = order };
            made.Add<RigDrawing>().Use(rig);
            made.SetParent(restaurant.Owner);
            return made.Add<Animator>();
        }
    }

    /// <summary>
    /// Drops live long enough to be seen turning: even one thrown straight up at 330 is stopped by
    /// the gravity of 1100 after .3 seconds, about 50 units up, and .3 is the shortest life.
    /// </summary>
    private static ParticleLook SprayLook(Picture drop) => new()
    {
        Pictures = [drop],
        Area = new(50, 6),
        Speed = (150, 330),
        Direction = (30, 150),
        Gravity = new(0, -1100),
        Spin = (-300, 300),
        Scale = (.35f, .75f),
        LifeTime = (.3f, .5f),
        EndScale = .5f,
    };

    private static void AddIncomeCoins(SceneObject parent, Vector2 place, Picture sprite)
    {
        var income = new SceneObject("IncomeCoins") { LocalPosition = place };
        income.Add<ObjectPooler>(pool => pool.AddToPool(new Template("IncomeCoin", EffectTemplates.FlyingCoin), 2));
        income.Add<InvestmentsIncomeCoinSpawner>(spawner => spawner.CoinSprite = sprite);
        income.SetParent(parent);
    }

    private static void AddDetectors(SceneObject touched)
    {
        touched.Add<TapDetector>();
        touched.Add<TapHoldDetector>();
    }

    /// <summary>
    /// VegetableSlice.Fly requires the movement and the drawing on its own object, so a slice can't
    /// do without either.
    /// </summary>
    private static SceneObject MakeSlice(Picture picture)
    {
        var slice = new SceneObject("Slice") { Layer = WorldLayers.Effects, Order = -1 };
        slice.Add<Trail>(trail => (trail.Width, trail.LifeTime, trail.Alpha) = (36, .32f, .6f));
        slice.Add<PictureDrawing>(drawing => drawing.Picture = picture);
        slice.Add<OnSplineMovement>();
        slice.Add<VegetableSlice>();
        return slice;
    }
}
