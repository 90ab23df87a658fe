using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Economy.Popups;

/// <summary>What a transaction popup does when it closes: once, and forgotten before it runs, since it may open the popup anew.</summary>
internal sealed class TransactionPopupClosing(BasePopupViewModel popup)
{
    private Action? onPopupClose;

    /// <summary>Opens the popup; the action waits for the player's closing, not for what happens while the view is being made.</summary>
    public void Open(Action? onClose)
    {
        onPopupClose = null;
        popup.OpenPopup();
        if (popup.IsActive)
            onPopupClose = onClose;
        else
            onClose?.Invoke();
    }

    public void Hide(Action onClose)
    {
        onPopupClose = onClose;
        popup.HidePopup();
    }

    public void Run()
    {
        var action = onPopupClose;
        onPopupClose = null;
        action?.Invoke();
    }

    public static ArgumentException WrongPopup(ITransactionState state, ITransactionItemData itemData) =>
        new($"Wrong popup used to handle transaction {itemData.Id} in state {state.GetType().Name}");
}
