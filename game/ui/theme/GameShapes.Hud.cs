using Sizzlecrest.Ui.Menu.Hud;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Ui;

public static partial class GameShapes
{
    /// <summary>A part of the bar at the top of the screen that says what it is when it is tapped.</summary>
    public static SceneObject Explained(this SceneObject shape, string term) => shape.With<HUDInfo>(info => info.InfoTag = term);

    /// <summary>What runs for a while: a clock, which <paramref name="time"/> fills, and a picture of what it is.</summary>
    public static SceneObject TimedCapsule(out Image time, out Image icon, string picture, bool isGood = true)
    {
        var hand = Picture("UI/clock_hand").At(Align.Centre);
        hand.Require<UiRect>().Pivot = new(.5f, 10 / 48f);
        var clock = Picture("UI/clock_back").Holding(Picture(out var fill, "UI/clock_fill").At(Align.Centre), hand);
        fill.Fill = ImageFill.Clockwise;
        clock.Add<ClockHand>(made => (made.Hand, made.Time) = (hand, fill));
        time = fill;
        return Box(Picture(isGood ? "UI/modifier_capsule" : "UI/modifier_capsule_bad").Filling(40), clock.At(Align.Left, -4, 0),
            Picture(out icon, picture).Sized(116, 116).At(Align.Right, -14, 6)).Named("TimedCapsule").Sized(230, 122);
    }

    /// <summary>A bar at the top of the screen with a large sign at its left end.</summary>
    public static SceneObject Capsule(string sign, params ReadOnlySpan<SceneObject> content) =>
        Row(content).Named("Capsule").On("UI/hud_capsule").Padded(new(90, 0, 20, 6)).Spaced(Theme.Gap).High(124)
            .Holding(Picture(sign).Sized(136, 136).At(Align.Left, -52, 2));
}
