/*
 * Shows the customization screen in several states. Open makes the cast and the view, and once the
 * box has started it shows the screen and lets the board's own action play on it. View and game
 * have to share one screen blocker.
 */
using Sizzlecrest.Collection.Customization;
using Sizzlecrest.Collection.Customization.Screen;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Gallery.Collection;

/// <summary>The dressing room with somebody in it.</summary>
internal static class CustomizationBoards
{
    /// <summary>
    /// Nothing is played here, so the screen stays as it opens for the first time.
    /// </summary>
    [Gallery("Customization/Screen")]
    private static SceneObject First() => Open(_ => { });

    [Gallery("Customization/Screen", "later")]
    private static SceneObject Later() => Open(screen => screen.ChangePart(CustomizablePreviewPart.Cloth), isFirst: false);

    [Gallery("Customization/Screen", "man")]
    private static SceneObject Man() => Open(screen =>
    {
        screen.ChangeGender(Gender.Male);
        screen.ChangePart(CustomizablePreviewPart.FacialHair);
    });

    [Gallery("Customization/Screen", "glasses")]
    private static SceneObject Glasses() => Open(screen => screen.ChangePart(CustomizablePreviewPart.Glasses));

    [Gallery("Customization/Screen", "surprise")]
    private static SceneObject Surprise() => Open(screen => screen.Randomize());

    private static SceneObject Open(Action<CustomizationCanvasViewModel> play, bool isFirst = true)
    {
        var blocker = ScreenBlocker.Make();
        // Without this binding the game would not know the blocker that is put on the board below.
        var cast = new Cast(bind => bind.Instance<IScreenBlocker>(blocker.Require<ScreenBlocker>()));
        // Has to happen before the screen is shown, so that it no longer opens as the first
        // customization.
        if (!isFirst)
            cast.Get<ICustomizationManager>().SkipCustomizationOnTutorialError();
        var screen = cast.Get<CustomizationCanvasViewModel>();
        return Shapes.Box(CustomizationCanvasView.Build(), blocker).Filling().Then(() =>
        {
            // The actions change parts and gender on the open screen, so showing comes first.
            screen.ShowCustomization();
            play(screen);
        });
    }
}
