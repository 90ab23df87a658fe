using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Tutorial.Screen;

/// <summary>Lies over buttons that the player must not use yet.</summary>
public sealed class BlockingCovers(ITutorialObjectFinder finder)
{
    private const string CoverName = "BlockingCover";

    public IObservable<Unit> Cover(string rootName, string partName, Look look, string text) => finder.GetReference(rootName, partName).Select(button =>
    {
        if (button.Child(CoverName) is null)
            button.Holding(Make(look, text));
        return Unit.Default;
    });

    /// <summary>Whoever resumes the game gets both at once: the cover comes first, and goes.</summary>
    public IObservable<Unit> Uncover(string rootName, string partName) =>
        finder.GetReference(rootName, partName).SelectMany(_ => finder.GetReference(rootName, partName)).Select(button =>
        {
            button.Child(CoverName)?.Destroy();
            return Unit.Default;
        });

    /// <summary>A button without the colour of its promise. It fills what it covers, and stops every tap.</summary>
    private static SceneObject Make(Look look, string text) =>
        Picture("UI/Buttons/grey").Named(CoverName).With<UIButton>(button => button.IsInteractable = false).Filling().Holding(
            Row(Picture("UI/Icons/lock").Sized(56, 64), OneLine(out _, Theme.Disabled(look.Letters()), text))
                .Spaced(Theme.Gap).Filling(26, 10, 26, 20));
}
