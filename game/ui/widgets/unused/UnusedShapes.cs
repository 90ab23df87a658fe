using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Ui.Widgets.Unused;

/// <summary>The words for them, beside those of <see cref="GameShapes"/>.</summary>
public static class UnusedShapes
{
    /// <summary>A button that offers something for an advert, when its animator is told so.</summary>
    public static SceneObject VideoButton(out ReactiveButtonView button, out VideoButtonAnimator animator, Look look, string text = "")
    {
        var label = ButtonText(out var words, look, text).Filling(30, 0, 30, 6);
        var tape = Picture(out var image, "UI/Buttons/video_tape").Sized(98, 83).At(Align.Left, 24, 3);
        var assets = Stage.Current.Assets;
        animator = new()
        {
            TextLabel = words,
            VideoTapeImage = image,
            TextOffsetWithTape = 138,
            VideoTapeSprites = [assets.Picture("UI/Buttons/video_tape"), assets.Picture("UI/Buttons/video_tape_pushed")],
        };
        return Pressable(out button, look.Picture(), Box(label, tape), animator).Sized(Theme.ButtonWidth, Theme.ButtonHeight);
    }

    /// <summary>The count, following a view-model, with a golden look when there can't be more. Its rules count in larger units than a cell's.</summary>
    public static SceneObject CountIndicator(out CountIndicatorView indicator, float scale = .62f)
    {
        var made = Picture(out var image, "UI/badge_count").Named("CountIndicator")
            .Holding(Label(out var count, Theme.Number with { Color = Theme.SoftInk }).Free());
        count.Wraps = false;
        made.LocalScale = new(scale);
        image.BorderScale = .75f / scale;
        return made.With<CountIndicatorView>(view =>
        {
            (view.CountText, view.CountRootObject, view.IndicatorImage) = (count, made.Require<UiRect>(), image);
            (view.CountIndicatorGraphic, view.MaxedIndicatorGraphic) = (image.Picture, Stage.Current.Assets.Picture("UI/badge_max"));
        }).With(out indicator);
    }

    /// <summary>A title between two ornaments, which reach from its ends to the edges of what it lies in.</summary>
    public static SceneObject CellTitle(out CellLabel title, string text = "")
    {
        var (left, right) = (Picture("UI/title_left").At(Align.Left), Picture("UI/title_right").At(Align.Right));
        var label = OneLine(out var words, Theme.Heading, text).At(Align.Centre);
        return Box(left, label, right).Named("CellTitle").High(80)
            .With<CellLabel>(made => made.TextLabel = words).With(out title)
            .With<CellBorderController>(border => (border.LeftDynamicBorder, border.RightDynamicBorder, border.TextLabel, border.CellLabel) =
                (left.Require<UiRect>(), right.Require<UiRect>(), words, words.Owner.Parent!.Require<CellLabel>()));
    }
}
