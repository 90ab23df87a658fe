using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Economy.Popups;

/// <summary>Tells that stars are missing and leads to the star store.</summary>
public sealed class NotEnoughStarsPopupViewModel : TwoOptionsPopupViewModel, ITransactionPopup
{
    private const int Store = (int)FocusableMenuSection.Store;
    private readonly TransactionPopupClosing closing;
    private readonly IGuiController guiController;
    private readonly IPopupsManager popupsManager;
    private readonly FocusingCenter focusingCenter;

    public NotEnoughStarsPopupViewModel(
        IGuiController guiController, IPopupsManager popupsManager, FocusingCenter focusingCenter, IAudioManager audioManager)
        : base(audioManager)
    {
        closing = new(this);
        this.guiController = guiController;
        this.popupsManager = popupsManager;
        this.focusingCenter = focusingCenter;
    }

    /// <summary>Whether there is a store to which accepting can lead.</summary>
    public bool CanGetStars => focusingCenter.Knows(FocusableElementType.Section, FocusableMenuSection.Store, Store);

    public bool DoesWorkForTransaction(ITransactionState state, TransactionSource source, Currency currency) =>
        state is TransactionToFailState { FailReason: TransactionFailReason.NotEnoughResource }
        && source == TransactionSource.Menu && currency == Currency.stars;

    public void OpenTransactionPopup(ITransactionState state, ITransactionItemData itemData, Action onPopupClose)
    {
        if (!DoesWorkForTransaction(state, itemData.TransactionSource, itemData.Price.Currency))
            throw TransactionPopupClosing.WrongPopup(state, itemData);
        closing.Open(onPopupClose);
    }

    public void HideTransactionPopup(Action onPopupClose) => closing.Hide(onPopupClose);

    public override void HidePopup()
    {
        base.HidePopup();
        closing.Run();
    }

    protected override void OnAccept()
    {
        if (guiController.CustomizationCanvasViewModel is { IsActive: true } customization)
            customization.HideAndRestore();
        popupsManager.CloseAllActivePopups(() =>
            focusingCenter.FocusMenuItem(FocusableElementType.Section, FocusableMenuSection.Store, Store));
    }
}
