using Sizzlecrest.Core.Application;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Account.Settings;

/// <summary>Asks once before all of a country is gone.</summary>
public sealed class ResetCountryPopupViewModel(
    IAudioManager audioManager, IProgressReset progressReset, IInvestmentsDataSource investments, IPopupsManager popupsManager) : TwoOptionsPopupViewModel(audioManager)
{
    /// <summary>What will be gone.</summary>
    public string Description => investments.ConstantOfflineInvestmentsPurchased
        ? ScriptLocalization.POPUP_SETTINGS.RESET_COUNTRY_INFO_LASTING
        : ScriptLocalization.POPUP_SETTINGS.RESET_COUNTRY_INFO;

    protected override void OnAccept()
    {
        base.OnAccept();
        progressReset.ResetProgress();
        // The empty restaurant is the answer.
        popupsManager.CloseAllActivePopups(null);
    }
}

public sealed class ResetCountryPopupView : TwoOptionsPopupView<ResetCountryPopupViewModel>
{
    private Label description = null!;

    public static SceneObject Build() => Popup(
            Ribbon(ScriptLocalization.POPUP_SETTINGS.RESET_COUNTRY_TITLE),
            Scene("start_over"),
            Label(out var description, Theme.Story),
            Buttons(
                Button(out var decline, Look.Quiet, ScriptLocalization.POPUP_SETTINGS.RESET_COUNTRY_DECLINE),
                Button(out var accept, Look.Danger, ScriptLocalization.POPUP_SETTINGS.RESET_COUNTRY_ACCEPT)))
        .With<ResetCountryPopupView>(view => (view.DeclineButton, view.AcceptButton, view.description) = (decline, accept, description));

    protected override void ShowContents() => description.Text = ViewModel.Description;
}
