/*
 * Decides when the popup for missing stars applies and what accepting does. A failed transaction
 * is matched by DoesWorkForTransaction, the view reads CanGetStars to offer the accept button, and
 * OnAccept clears the screen before focusing the store.
 */
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Economy.Popups;

/// <summary>Tells that stars are missing and leads to the star store.</summary>
public sealed class NotEnoughStarsPopupViewModel : TwoOptionsPopupViewModel, ITransactionPopup
{
    private const int Store = (int)FocusableMenuSection.Store;
    private readonly IGuiController guiController;
    private readonly IPopupsManager popupsManager;
    private readonly FocusingCenter focusingCenter;

    public NotEnoughStarsPopupViewModel(
        IGuiController guiController, IPopupsManager popupsManager, FocusingCenter focusingCenter, IAudioManager audioManager)
        : base(audioManager)
    {
        this.guiController = guiController;
        this.popupsManager = popupsManager;
        this.focusingCenter = focusingCenter;
    }

    /// <summary>Whether there is a store to which accepting can lead.</summary>
    public bool CanGetStars => focusingCenter.Knows(FocusableElementType.Section, FocusableMenuSection.Store, Store);

    /// <summary>
    /// A lack of coins gives false here and is matched by YouNeedCoinsPopupViewModel; a lack of
    /// stars outside the menu gives false too.
    /// </summary>
    public bool DoesWorkForTransaction(ITransactionState state, TransactionSource source, Currency currency) =>
        state is TransactionToFailState { FailReason: TransactionFailReason.NotEnoughResource }
        && source == TransactionSource.Menu && currency == Currency.stars;

    protected override void OnAccept()
    {
        if (guiController.CustomizationCanvasViewModel is { IsActive: true } customization)
            customization.HideAndRestore();
        // Focusing is handed over as the callback of the closing, so that the menu is not focused
        // before the popups are dealt with.
        popupsManager.CloseAllActivePopups(() =>
            focusingCenter.FocusMenuItem(FocusableElementType.Section, FocusableMenuSection.Store, Store));
    }
}
