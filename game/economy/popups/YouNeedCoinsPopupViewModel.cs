using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Economy.Popups;

/// <summary>Tells how many coins are missing and leads to the kitchen-up that brings some.</summary>
public sealed class YouNeedCoinsPopupViewModel : TwoOptionsPopupViewModel, ITransactionPopup
{
    private const int CoffeeBoostCell = 6;
    private readonly IPopupsManager popupsManager;
    private readonly FocusingCenter focusingCenter;
    private readonly IBank bank;

    public YouNeedCoinsPopupViewModel(IPopupsManager popupsManager, FocusingCenter focusingCenter, IBank bank, IAudioManager audioManager)
        : base(audioManager)
    {
        this.popupsManager = popupsManager;
        this.focusingCenter = focusingCenter;
        this.bank = bank;
    }

    public double CoinsNeeded { get; private set; }

    public string Title => new PriceFormatter().FormatWhole(CoinsNeeded) is var missing && missing == "1"
        ? ScriptLocalization.POPUP_TITLE.YOU_NEED_A_COIN
        : ScriptLocalization.POPUP_TITLE.YOU_NEED_COINS.Replace("#1", missing);

    /// <summary>Whether there is a kitchen-up to which accepting can lead.</summary>
    public bool CanGetCoins => focusingCenter.Knows(FocusableElementType.Cell, FocusableMenuSection.KitchenUps, CoffeeBoostCell);

    public bool DoesWorkForTransaction(ITransactionState state, TransactionSource source, Currency currency) =>
        state is TransactionToFailState { FailReason: TransactionFailReason.NotEnoughResource }
        && source == TransactionSource.Menu && currency == Currency.coins;

    public void PrepareFor(ITransactionItemData itemData) => CoinsNeeded = ((InGamePrice)itemData.Price).Amount - bank.Coins;

    protected override void OnAccept() => popupsManager.CloseAllActivePopups(() =>
        focusingCenter.FocusMenuItem(FocusableElementType.Cell, FocusableMenuSection.KitchenUps, CoffeeBoostCell));
}
