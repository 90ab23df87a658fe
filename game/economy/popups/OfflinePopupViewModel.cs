using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Localization;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Economy.Popups;

/// <summary>Tells that there is no connection: after a purchase, or for a feature that wants to try again.</summary>
public sealed class OfflinePopupViewModel : InfoPopupViewModel, ITransactionPopup
{
    private readonly TransactionPopupClosing closing;

    public OfflinePopupViewModel(IAudioManager audioManager)
        : base(audioManager) => closing = new(this);

    public string Title => ScriptLocalization.POPUP_TITLE.OFFLINE;

    public string Description => ScriptLocalization.POPUP_DESCRIPTION.OFFLINE;

    public string ButtonText { get; private set; } = "";

    public bool DoesWorkForTransaction(ITransactionState state, TransactionSource source, Currency currency) =>
        state is TransactionFailedState { FailReason: TransactionFailReason.NoInternetConnection } && currency == Currency.real;

    public void OpenTransactionPopup(ITransactionState state, ITransactionItemData itemData, Action onPopupClose)
    {
        if (!DoesWorkForTransaction(state, itemData.TransactionSource, itemData.Price.Currency))
            throw TransactionPopupClosing.WrongPopup(state, itemData);
        OpenPopup(ScriptLocalization.GENERAL.OKAY, onPopupClose);
    }

    /// <param name="buttonText">Shown in capital letters.</param>
    /// <param name="onPopupClose">Runs once, when the player closes the popup.</param>
    public void OpenPopup(string buttonText, Action? onPopupClose)
    {
        ButtonText = buttonText.ToUpperInvariant();
        closing.Open(onPopupClose);
    }

    public void HideTransactionPopup(Action onPopupClose) => closing.Hide(onPopupClose);

    public override void HidePopup()
    {
        base.HidePopup();
        closing.Run();
    }
}
