using System.Collections;
using System.Numerics;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Audio;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Input;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Restaurant;

namespace Sizzlecrest.Desktop;

/// <summary>The restaurant without its rules: a tap makes the chef chop, and a coin flies up.</summary>
internal sealed class FirstScene : Component
{
    private RestaurantScene restaurant = null!;
    private Voice chop = null!;
    private Voice music = null!;

    public static void Open(Stage stage)
    {
        WorldLayers.SetUp(stage.Screen);
        var root = RestaurantScene.Build(stage, Country.italy);
        var camera = new SceneObject("MainCamera") { Tag = Camera.MainTag };
        camera.Add<Camera>();
        stage.Scenes.Lasting.Add(camera);
        root.Add<FirstScene>(scene =>
        {
            scene.restaurant = root.Require<RestaurantScene>();
            scene.chop = root.Add<Voice>(voice => voice.Clip = stage.Assets.Sound("Audio/SFXSmall/chop1"));
            scene.music = root.Add<Voice>(voice => (voice.Clip, voice.Loops) = (stage.Assets.Sound("Audio/Music/theme_italy"), true));
        });
        stage.Scenes.Lasting.Add(root);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Stage.Fingers.Pressed += Chop;
    }

    protected override void OnStart() => music.Play();

    protected override void OnDisable()
    {
        Stage.Fingers.Pressed -= Chop;
        base.OnDisable();
    }

    private void Chop(Finger finger)
    {
        chop.Play();
        restaurant.Chef.Require<Animator>().Play("ChoppingArmBlendTree", 1);
        StartRoutine(FlyCoin());
    }

    private IEnumerator FlyCoin()
    {
        var coin = new SceneObject("Coin") { Layer = WorldLayers.Effects };
        coin.Add<PictureDrawing>(drawing => drawing.Picture = Stage.Assets.Picture("Restaurants/chop_coin"));
        coin.SetParent(Owner);
        var start = restaurant.Place("Chops");
        var side = Stage.Random.NextSingle() * 2 - 1;
        var top = start + new Vector2(side * 90, 190);
        var end = new Vector2(-276, 522);
        for (var share = 0f; share < 1; share += Stage.Time.Delta / .9f)
        {
            var eased = share * share * (3 - 2 * share);
            coin.LocalPosition = Vector2.Lerp(Vector2.Lerp(start, top, eased), Vector2.Lerp(top, end, eased), eased);
            coin.LocalTurn = side * 40 * (1 - eased);
            coin.LocalScale = new(Math.Min(1, .4f + share * 5));
            yield return null;
        }
        coin.LocalPosition = end;
        for (var share = 0f; share < 1; share += Stage.Time.Delta / .2f)
        {
            coin.LocalScale = new(1 + .25f * MathF.Sin(share * MathF.PI), 1 - .2f * MathF.Sin(share * MathF.PI));
            coin.Require<PictureDrawing>().Alpha = 1 - share * share;
            yield return null;
        }
        coin.Destroy();
    }
}
