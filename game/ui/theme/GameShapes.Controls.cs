using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Ui;

public static partial class GameShapes
{
    /// <summary>A progress bar in green, blue, gold or violet, a small one not in violet. What is filled ends straight, so that a little looks like little.</summary>
    public static SceneObject ProgressBar(out Slider slider, string colour = "green", bool isSmall = false)
    {
        var (size, edge) = isSmall ? ("progress_small", 7f) : ("progress", 8f);
        var made = Picture($"UI/{size}_back").Named("ProgressBar").With(out slider);
        var bar = Picture(out var fill, $"UI/{size}_{colour}").Named("Bar").Filling(edge, edge, edge, edge);
        (fill.Fill, fill.FillAmount) = (ImageFill.FromLeft, 0);
        slider.Changed += value => fill.FillAmount = value;
        if (!isSmall)
        {
            var gloss = Picture("UI/progress_gloss").At(Align.UpperLeft, 22, -11).Hidden();
            bar.Holding(gloss);
            slider.Changed += value => gloss.SetActive(fill.Rect.Width * value > 2 * fill.Rect.Height);
        }
        return made.Holding(bar);
    }

    /// <summary>A bar that fills up towards a price or a level, and turns gold when it is there.</summary>
    public static SceneObject LoadingBar<TView>(out TView view, string colour = "blue") where TView : CellLoadingElementView, new()
    {
        var made = ProgressBar(out var slider, colour);
        var fill = made.Child("Bar")!.Require<Image>();
        return made.With<TView>(view => (view.Slider, view.FillImage, view.LoadingFill, view.FullFill) =
            (slider, fill, fill.Picture, Stage.Current.Assets.Picture("UI/progress_gold"))).With(out view);
    }

    /// <summary>A switch. Who taps it presses the button; the look follows <see cref="ToggleSwitch.SetOn"/>.</summary>
    public static SceneObject Toggle(out ReactiveButtonView button, out ToggleSwitch toggle)
    {
        var knob = Picture("UI/toggle_knob").At(Align.Left, 0, -2);
        var on = Picture(out var onLook, "UI/toggle_on").Filling();
        return Picture("UI/toggle_off").Named("Toggle").Holding(on, knob)
            .With<UIButton>().With<ButtonSoundsPlayer>().With(out button)
            .With<ToggleSwitch>(toggle => (toggle.Knob, toggle.OnLook) = (knob.Require<UiRect>(), onLook)).With(out toggle);
    }

    /// <summary>A line that the player writes in.</summary>
    public static SceneObject Field(out TextField field, string hint) =>
        Shapes.Field(out field, "UI/text_field", Theme.Body with { Color = Theme.Ink }, hint, Theme.Body with { Color = Theme.PaleInk }, 40);
}
