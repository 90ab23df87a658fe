/*
 * Opens a popup when a new income boost either lengthens the running one or has to wait for it.
 * The view model turns both events into one flag, waits until no other popup is in the way and
 * opens; the view then chooses its text by that flag.
 */
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Idle.Investments;

/// <summary>Tells what becomes of a new income boost while another one runs.</summary>
public sealed class ExtendedInvestmentIncomeBonusPopupViewModel : InfoPopupViewModel
{
    /// <summary>
    /// An extension becomes false, a waiting boost true. Switch keeps only the latest event: if a
    /// second boost comes while the first still waits for a free screen, only the second opens the
    /// popup.
    /// </summary>
    public ExtendedInvestmentIncomeBonusPopupViewModel(IModifiersManager modifiersManager, Occupancy restaurant, IAudioManager audioManager)
        : base(audioManager) => modifiersManager.InvestmentsIncomeBonusModifierTimeLeftExtendedSubject.Select(_ => false)
            .Merge(modifiersManager.IncomeBoostWaitStream.Select(_ => true))
            // Whatever has brought the boost closes first.
            .Select(waits => restaurant.WhenFree(Occupant.Popup).Select(_ => waits))
            .Switch()
            .Subscribe(OpenPopup)
            .AddToDisposeBag(disposeBag);

    /// <summary>The new boost is smaller, and comes afterwards.</summary>
    public bool Waits { get; private set; }

    public void OpenPopup(bool waits)
    {
        // Stored before opening, because ShowContents reads it to choose the text.
        Waits = waits;
        OpenPopup();
    }
}

public sealed class ExtendedInvestmentIncomeBonusPopupView : InfoPopupView<ExtendedInvestmentIncomeBonusPopupViewModel>
{
    private Label description = null!;

    public static SceneObject Build() => Popup(
            Ribbon(ScriptLocalization.POPUP_EXTENDED_INCOME.TITLE),
            Scene("extended_income"),
            Label(out var description, Theme.Story),
            Buttons(Button(out var confirm, Look.Buy, ScriptLocalization.GENERAL.YAY)))
        .With<ExtendedInvestmentIncomeBonusPopupView>(view => (view.ConfirmButton, view.description) = (confirm, description));

    protected override void ShowContents() =>
        description.Text = ViewModel.Waits ? ScriptLocalization.POPUP_EXTENDED_INCOME.WAITS : ScriptLocalization.POPUP_EXTENDED_INCOME.DESCRIPTION;
}
