using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Effects;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Effects;

namespace Sizzlecrest.Economy.Effects;

/// <summary>What flies through the restaurant.</summary>
public static class EffectTemplates
{
    private const string Coin = "Restaurants/chop_coin";
    private const string Star = "UI/Icons/star";
    private static readonly Color LossColor = Color.Parse("#FF8266");
    private static readonly Color StarsColor = Color.Parse("#FF8CC3");
    private static readonly TextStyle ValueStyle = Theme.Prize with { Size = 64, Outline = .14f };

    /// <summary>A coin or star for a pool.</summary>
    public static SceneObject FlyingCoin()
    {
        var text = Text("Value", ValueStyle, Align.Left);
        text.LocalPosition = new(26, -2);
        text.Order = 1;
        var coin = new SceneObject("FlyingCoin", text) { Layer = WorldLayers.Effects };
        coin.Add<PictureDrawing>();
        coin.Add<OnSplineMovement>();
        coin.Add<Collectable>(collectable => collectable.ValueLabel = text.Add<FadingLabel>());
        return coin;
    }

    /// <summary>The effects of the main scene: four ways in which rewards and losses are shown.</summary>
    public static SceneObject RewardEffects()
    {
        var made = new SceneObject("RewardEffects") { Layer = WorldLayers.Effects };
        var coins = AddFlying(made, "Coins", 30).Add<CoinSpray>(spray => spray.CoinSprite = Stage.Current.Assets.Picture(Coin));
        made.Add<EffectsManager>(effects => effects.Coins = coins);
        AddBurst<BoilingCoinsBurstEffect>(made, coins);
        AddBurst<AddCoinsBurstEffect>(made, coins);
        var stars = AddFlying(made, "StarsBurst", 5);
        stars.Add<StarsBurstEffect>(effect => (effect.ValueLabel, effect.StarSprite) = (AddAmount(stars, StarsColor), Stage.Current.Assets.Picture(Star)));

        var rain = new SceneObject("Rain");
        var drops = rain.Attach(new Particles { Burst = 24, Look = CoinRain() });
        var lost = new SceneObject("CoinsLost", rain);
        lost.Add<CoinsLostEffect>(effect => (effect.ValueLabel, effect.LostCoinsParticleEffect) = (AddAmount(lost, LossColor), drops));
        lost.SetParent(made);
        return made;
    }

    private static void AddBurst<T>(SceneObject parent, CoinSpray coins) where T : CoinsBurstEffect, new()
    {
        var burst = new SceneObject(typeof(T).Name);
        burst.Add<T>(effect => (effect.ValueLabel, effect.Coins) = (AddAmount(burst, Theme.Gold), coins));
        burst.SetParent(parent);
    }

    private static SceneObject AddFlying(SceneObject parent, string name, int count)
    {
        var made = new SceneObject(name);
        made.Add<ObjectPooler>(pool => pool.AddToPool(new Template(name, FlyingCoin), count));
        made.SetParent(parent);
        return made;
    }

    private static FloatingAmount AddAmount(SceneObject parent, Color color)
    {
        var text = Text("Amount", Theme.Prize with { Color = color }, Align.Centre).Hidden();
        text.Layer = WorldLayers.Notices;
        text.Order = 10;
        text.Add<FadingLabel>();
        text.SetParent(parent);
        return text.Add<FloatingAmount>();
    }

    private static SceneObject Text(string name, TextStyle style, System.Numerics.Vector2 alignment)
    {
        var text = new SceneObject(name) { LocalScale = new(PictureDrawing.WorldScale) };
        text.Add<Label>(label => (label.Style, label.Wraps, label.Alignment) = (style, false, alignment));
        return text;
    }

    private static ParticleLook CoinRain() => new()
    {
        Pictures = [Stage.Current.Assets.Picture(Coin)],
        Area = new(160, 30),
        Speed = (80, 420),
        Direction = (50, 130),
        Gravity = new(0, -1300),
        Spin = (-260, 260),
        LifeTime = (1, 1.6f),
    };
}
