using System.Collections;
using System.Numerics;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Ui;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Core.Startup;

/// <summary>What the player sees first: the kitchen before opening time, where something waits under a cloche that opens slowly.</summary>
public sealed class LoadingScreen : Component
{
    /// <summary>Over the main scene, which comes up behind it.</summary>
    private const int Order = 500;
    private const string Kitchen = "Restaurants/Italy/";
    private const float ClocheSize = 2.1f;

    /// <summary>The height of the table's top, from the middle of the screen.</summary>
    private const float TableTop = -296;
    private const float FadeSeconds = .35f;

    private UiRect rays = null!;

    public static SceneObject Build()
    {
        var lid = Kitchenware("cloche-lid", 0, TableTop + 150, ClocheSize).Require<UiRect>();
        var closed = lid.AnchoredPosition;
        var screen = Box(
                Kitchenware("landscape", -380, 401),
                Kitchenware("room"),
                Kitchenware("flowers", -377, 185),
                Kitchenware("logs", 440, -154),
                Kitchenware("table", 1, -427),
                Picture("UI/glow").Tinted(Color.White.WithAlpha(.9f)).Sized(1500, 1500).At(Align.Centre, 0, TableTop + 190),
                Picture("UI/rays").Tinted(Color.White.WithAlpha(.55f)).Sized(1500, 1500).At(Align.Centre, 0, TableTop + 190).As(out var rays),
                Kitchenware("cloche-plate", 0, TableTop, ClocheSize),
                lid.Owner,
                Label("Sizzlecrest", Theme.Title with { Size = 210 }).At(Align.Centre, 0, 700),
                ProgressBar(out var slider, "UI/progress_back", "UI/progress_gold", inset: 8).Sized(820, 84).At(Align.Bottom, 0, 330)
                    .Holding(Label(out var percentage, Theme.Number with { Size = 46 }, "0%").At(Align.Centre)))
            .Named("LoadingScreen").With<Canvas>().With<UiGroup>().With<TouchArea>()
            .With<LoadingScreen>(made => made.rays = rays.Require<UiRect>())
            .With<SceneLoadingIndicator>(indicator => (indicator.LoadingProgressSlider, indicator.LoadingProgressLabel) = (slider, percentage));
        slider.Changed += progress => lid.AnchoredPosition = closed + new Vector2(0, 260 * progress);
        screen.Order = Order;
        return screen;
    }

    /// <summary>Lets the screen fade, and ends when nothing is left of it.</summary>
    public IEnumerator FadeAway()
    {
        var group = Owner.Require<UiGroup>();
        for (var left = FadeSeconds; left > 0; left -= Stage.Time.UnscaledDelta)
        {
            group.Alpha = left / FadeSeconds;
            yield return null;
        }
        group.Alpha = 0;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        rays.Owner.LocalTurn += 12 * Stage.Time.UnscaledDelta;
    }

    private static SceneObject Kitchenware(string name, float x = 0, float y = 0, float scale = 1)
    {
        var made = Picture(Kitchen + name);
        var size = made.Require<UiRect>().Size * scale;
        return made.Sized(size.X, size.Y).At(Align.Centre, x, y);
    }
}
