/*
 * Offers a menu cell whose button opens a question, and on acceptance resets the decorations and
 * shows the restaurant. The cell only opens the popup; the popup's view model does the work
 * through the decoration manager. Each Build method makes the layout and hands its buttons to the
 * view that listens to them.
 */
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Collection.Decorations;

/// <summary>Takes the restaurant back to its first day, after a question.</summary>
public sealed class BackToStartingDecorCell : SectionElementView
{
    private ResetDecorsPopupViewModel popup = null!;
    private ReactiveButtonView resetButton = null!;

    public static Template Cell { get; } = new("BackToStartingDecorCell", Build);

    public void ConstructWithInjection(ResetDecorsPopupViewModel popup) => this.popup = popup;

    public override void SetViewModel(SectionElementViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        // The subscription lives as long as the dispose bag, so taps stop reaching the popup once
        // that is cleared.
        resetButton.Tap.Subscribe(_ => popup.OpenPopup()).AddToDisposeBag(disposeBag);
    }

    private static SceneObject Build()
    {
        // Made before the layout, because the out argument below writes the button straight into
        // its field. Attach then joins the two.
        var cell = new BackToStartingDecorCell();
        var made = MenuCell(
                Row(
                        Picture("UI/Icons/home").Sized(104, 104),
                        OneLine(out _, Theme.Heading with { Size = 54 }, ScriptLocalization.DECORATIONS_CELL_TITLE.BACK_TO_STARTING_DECOR), Gap(),
                        Button(out cell.resetButton, Look.Danger, ScriptLocalization.POPUP_RESET_DECORS.ACCEPT).Named("RestoreLookButton").Sized(300, 112))
                    .Spaced(Theme.Gap).Filling(44, 0, 36, 8))
            .High(176);
        made.Attach(cell);
        return made;
    }
}

public sealed class ResetDecorsPopupViewModel(IDecorationManager decorationManager, RestaurantViewPopupViewModel restaurantView, IAudioManager audioManager)
    : TwoOptionsPopupViewModel(audioManager)
{
    protected override void OnAccept()
    {
        base.OnAccept();
        // Reset first, so the restaurant is brought into view after the decorations were told to
        // go back.
        decorationManager.ResetDecors();
        restaurantView.ShowRestaurantView(0);
    }
}

public sealed class ResetDecorsPopupView : TwoOptionsPopupView<ResetDecorsPopupViewModel>
{
    /// <summary>
    /// The out variables catch the buttons while the layout is built, and the lambda at the end
    /// passes them to the view.
    /// </summary>
    public static SceneObject Build() => Popup(
            Ribbon(ScriptLocalization.POPUP_RESET_DECORS.TITLE),
            Scene("first_day"),
            Label(ScriptLocalization.POPUP_RESET_DECORS.DESCRIPTION, Theme.Story),
            Buttons(
                Button(out var decline, Look.Quiet, ScriptLocalization.POPUP_RESET_DECORS.DECLINE),
                Button(out var accept, Look.Danger, ScriptLocalization.POPUP_RESET_DECORS.ACCEPT)))
        .With<ResetDecorsPopupView>(view => (view.DeclineButton, view.AcceptButton) = (decline, accept));
}
