using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Ui;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Core.Startup;

/// <summary>What the player sees first.</summary>
internal static class LoadingScreen
{
    /// <summary>Over the main scene, which comes up behind it.</summary>
    private const int Order = 500;

    [Gallery("Screens/Loading")]
    public static SceneObject Build()
    {
        var screen = Box(
                Box().Named("Background").With<Image>(image => image.Color = Color.Parse("#F8DDAE")).With<TouchArea>().Filling(),
                ProgressBar(out var slider, "UI/progress_back", "UI/progress_gold", inset: 8).Sized(760, 68).At(Align.Bottom, 0, 300),
                Label(out var percentage, Theme.Number, "0%").At(Align.Bottom, 0, 380))
            .Named("LoadingScreen").With<Canvas>()
            .With<SceneLoadingIndicator>(indicator => (indicator.LoadingProgressSlider, indicator.LoadingProgressLabel) = (slider, percentage));
        screen.Order = Order;
        return screen;
    }
}
