using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Economy.Popups;

/// <summary>Tells that an advert could not be shown. The feature that offered it says what the button reads.</summary>
public sealed class AdUnavailablePopupViewModel(IAudioManager audioManager) : InfoPopupViewModel(audioManager)
{
    private string text = "";

    public string GetButtonText() => text;

    public void SetButtonText(string text) => this.text = text;

    public void SetButtonTextToCoinsCollected(double coins) =>
        SetButtonText($"{ScriptLocalization.GENERAL.COLLECT} {InlineIcons.Coin}{new PriceFormatter().FormatBankStatement(coins)}");

    public void SetButtonTextToBack() => SetButtonText(ScriptLocalization.GENERAL.BACK);

    public void SetButtonTextToOK() => SetButtonText(ScriptLocalization.GENERAL.OK);
}
