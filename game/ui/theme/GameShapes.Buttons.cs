using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Ui;

/// <summary>
/// The game's own words for templates, beside those of <see cref="Shapes"/>: import both with <c>using static</c>, and a
/// popup or a cell reads like its picture.
/// </summary>
public static partial class GameShapes
{
    private const string CloseSign = "close";

    /// <summary>A button that says something, in capitals; <c>&lt;sprite name=coin&gt;</c> puts a picture between the words.</summary>
    public static SceneObject Button(out ReactiveButtonView button, Look look, string text) => Button(out button, out _, look, text);

    /// <inheritdoc cref="Button(out ReactiveButtonView, Look, string)"/>
    public static SceneObject Button(out ReactiveButtonView button, out Label label, Look look, string text = "") =>
        Button<ReactiveButtonView>(out button, out label, look, text);

    /// <summary>The same for a button with a view of its own.</summary>
    public static SceneObject Button<TView>(out TView button, out Label label, Look look, string text = "") where TView : ReactiveButtonView, new() =>
        Button(out button, look, ButtonText(out label, look, text));

    /// <summary>A button with anything on it.</summary>
    public static SceneObject Button<TView>(out TView button, Look look, params ReadOnlySpan<SceneObject> content) where TView : ReactiveButtonView, new() =>
        Pressable(out button, look.Picture(), Row(content).Spaced(Theme.Gap).Padded(new(18, 8, 18, 14))).Sized(Theme.ButtonWidth, Theme.ButtonHeight);

    /// <summary>Letters for a button of this look; they become smaller when there is no room.</summary>
    public static SceneObject ButtonText(out Label label, Look look, string text = "") =>
        OneLine(out label, look.Letters(), InCapitals(text));

    /// <summary>A button with a sign instead of words: "close", "plus", "gear" or another picture in "UI/Buttons".</summary>
    public static SceneObject SignButton(out ReactiveButtonView button, string sign)
    {
        var size = Stage.Current.Assets.Picture($"UI/Buttons/{sign}").Size;
        return Pressable(out button, $"UI/Buttons/{sign}", Box()).Sized(size.X, size.Y).Named(sign);
    }

    /// <summary>Closes what it lies on, from its upper right corner.</summary>
    public static SceneObject CloseButton(out ReactiveButtonView button) => SignButton(out button, CloseSign).At(Align.UpperRight, 12, 24).AsWayOut();

    /// <summary>Escape presses this button, too. Close buttons, the only button of a message and a question's decline have it by themselves.</summary>
    public static SceneObject AsWayOut(this SceneObject button) => button.With<Button>(way => way.IsWayOut = true);

    /// <summary>Hangs a video tape onto a button's corner: it always costs an advert.</summary>
    public static SceneObject Taped(this SceneObject button, float width = 88)
    {
        button.Child("Face")!.Holding(Picture("UI/Buttons/video_tape").Sized(width, width * .84f).At(Align.UpperRight, width * .2f, width * .3f));
        return button;
    }

    /// <summary>Tags stay as they are: they name pictures.</summary>
    private static string InCapitals(string text)
    {
        var isTag = false;
        return string.Concat(text.Select(letter => (isTag = letter == '<' || (isTag && letter != '>')) ? letter : char.ToUpperInvariant(letter)));
    }

    /// <summary>A surface that sinks when it is pressed, with its contents.</summary>
    internal static SceneObject Pressable<TView>(out TView view, string picture, SceneObject content, ButtonAnimator? animator = null)
        where TView : ReactiveButtonView, new()
    {
        // The face is a child of its own, so that layouts hold the button still while the face sinks.
        var face = Picture(out var image, picture).Named("Face").Holding(content.Named("Content").Filling()).Filling();
        face.Require<UiRect>().Pivot = Align.Bottom;
        var made = Box(face).Named("Button").With<UIButton>(button => button.Image = image).With<ButtonSoundsPlayer>();
        made.Attach(animator ?? new()).ButtonContentContainer = content.Require<UiRect>();
        return made.With(out view);
    }
}
