using System.Collections;
using System.Numerics;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Composition;

/// <summary>What the player sees first: the game's name, and a pan in which money is made.</summary>
public sealed class LoadingScreen : Component
{
    /// <summary>Over the main scene, which comes up behind it.</summary>
    private const int Order = 500;
    private const float OpeningSeconds = .5f;

    private const float HemHeight = 291;
    private const float HemOverlap = 8;
    private const string Pictures = "UI/Logo/";

    /// <summary>The egg is tossed towards the player, turns once and lands; the name feels it.</summary>
    private const string Clips = """
        {
          "clips": { "fry": { "time": 2.8, "loop": true, "keys": {
            "Pan": { "turn": [[0, 0], [0.35, -3], [0.55, 4, "out"], [0.8, 0], [1.15, 0], [1.22, 1.5], [1.45, 0]], "y": [[0.2, 0], [0.4, 12], [0.55, -16, "out"], [0.8, 0], [1.15, 0], [1.22, 9], [1.5, 0]] },
            "Shadow": { "alpha": [[0.5, 0.5], [0.85, 0.25], [1.15, 0.5]] },
            "Egg": {
              "sx": [[0.2, 1], [0.42, 0.95], [0.5, 1], [0.85, 1.26, "out"], [1.15, 1, "in"], [1.23, 1.08], [1.4, 0.97], [1.55, 1]],
              "sy": [[0.2, 1], [0.42, 0.95], [0.5, 1], [0.85, 1.26, "out"], [1.15, 1, "in"], [1.23, 0.92], [1.4, 1.03], [1.55, 1]],
              "y": [[0.5, 0], [0.85, -80, "out"], [1.15, 0, "in"]], "turn": [[0.5, 0], [1.15, 360, "line"], [2.8, 360]] },
            "Name": { "y": [[1.15, 0], [1.24, 12], [1.42, -5], [1.6, 0]] },
            "Steam": { "y": [[0, 60], [2.8, -110, "line"]], "alpha": [[0, 0], [0.8, 0.8], [1.6, 0.8], [2.8, 0]] },
            "Steam2": { "y": [[0, 60], [2.8, -110, "line"]], "alpha": [[0, 0], [0.8, 0.8], [1.6, 0.8], [2.8, 0]], "late": 0.9 },
            "Steam3": { "y": [[0, 60], [2.8, -110, "line"]], "alpha": [[0, 0], [0.8, 0.8], [1.6, 0.8], [2.8, 0]], "late": 1.9 } } } },
          "layers": [{ "start": "fry", "states": { "fry": {} } }]
        }
        """;

    private UiRect rays = null!;
    private UiRect hem = null!;

    public static SceneObject Build()
    {
        var screen = Box(
                // Higher than any screen; its lower edge is seen when the shutter goes up.
                Picture(Pictures + "backdrop").Holding(Picture(Pictures + "awning").At(Align.Bottom, 0, HemOverlap - HemHeight).As(out var hem)).At(Align.Centre),
                Picture("UI/rays").Tinted(Color.White.WithAlpha(.4f)).Sized(1700, 1700).At(Align.Centre, 0, 140).As(out var rays),
                Picture(Pictures + "awning").At(Align.Top),
                Box(
                        Picture(Pictures + "steam").Named("Steam").At(Align.Centre, -190, 560),
                        Picture(Pictures + "steam").Named("Steam2").At(Align.Centre, -20, 620),
                        Picture(Pictures + "steam").Named("Steam3").At(Align.Centre, 140, 570),
                        Picture(Pictures + "pan").Named("Pan").At(Align.Centre, 126, 210),
                        Picture(Pictures + "egg").Named("Shadow").Tinted(Color.Parse("#2F3650")).At(Align.Centre, 10, 146),
                        Picture(Pictures + "egg").Named("Egg").At(Align.Centre, 0, 160),
                        Picture(Pictures + "letters").Named("Name").At(Align.Centre, 0, -270))
                    .Named("Logo").Filling().With<ObjectFigure>(figure => figure.Use(Clips)).With<Animator>(),
                ProgressBar(out var slider, "UI/progress_back", "UI/progress_gold", inset: 8).Sized(820, 84).At(Align.Bottom, 0, 260)
                    .Holding(Label(out var percentage, Theme.Number with { Size = 46 }, "0%").At(Align.Centre)))
            .Named("LoadingScreen").With<Canvas>().With<UiGroup>().With<TouchArea>()
            .With<LoadingScreen>(made => (made.rays, made.hem) = (rays.Require<UiRect>(), hem.Require<UiRect>()))
            .With<SceneLoadingIndicator>(indicator => (indicator.LoadingProgressSlider, indicator.LoadingProgressLabel) = (slider, percentage));
        screen.Order = Order;
        return screen;
    }

    /// <summary>Pulls the screen up like a shop's shutter, and ends when nothing of it is left.</summary>
    public IEnumerator OpenUp()
    {
        var way = (Owner.Require<UiRect>().WorldCorners.UpperRight.Y - hem.WorldCorners.LowerLeft.Y) / Canvas.Scale;
        for (var passed = 0f; passed < OpeningSeconds; passed += Stage.Time.UnscaledDelta)
        {
            Owner.Pose = Matrix3x2.CreateTranslation(0, way * Ease.In.At(passed / OpeningSeconds));
            yield return null;
        }
        Owner.Pose = Matrix3x2.CreateTranslation(0, way);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        rays.Owner.LocalTurn += 12 * Stage.Time.UnscaledDelta;
    }
}
