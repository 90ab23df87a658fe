/*
 * Works out how many coins a failed menu purchase lacks and keeps the popup in step with the
 * wallet. PrepareFor has to store the price before the title is read. While the popup is active,
 * coin changes run CountDown, which opens it again or hides it; accepting closes the popups and
 * focuses the boost cell.
 */
using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Economy.Popups;

/// <summary>Tells how many coins are missing, as long as there are too few, and leads to the kitchen-up that brings some.</summary>
public sealed class YouNeedCoinsPopupViewModel : TwoOptionsPopupViewModel, ITransactionPopup
{
    private const int CoffeeBoostCell = 6;
    private readonly IPopupsManager popupsManager;
    private readonly FocusingCenter focusingCenter;
    private readonly IBank bank;
    private double price;

    public YouNeedCoinsPopupViewModel(IPopupsManager popupsManager, FocusingCenter focusingCenter, IBank bank, IAudioManager audioManager)
        : base(audioManager)
    {
        this.popupsManager = popupsManager;
        this.focusingCenter = focusingCenter;
        this.bank = bank;
        // Switch drops the wallet's stream as soon as the popup closes, so coins that change later
        // can't open it. Skip(1) passes over the first value after each opening.
        PopupActiveStream.Select(isActive => isActive ? bank.CoinsAmountStream.Skip(1) : Observable.Never<double>()).Switch()
            .Subscribe(_ => CountDown()).AddToDisposeBag(disposeBag);
    }

    public double CoinsNeeded => Amounts.Missing(bank.Coins, price);

    /// <summary>
    /// An amount formatted as exactly "1" takes the singular text, which needs no number; "25"
    /// would replace #1 in the plural one.
    /// </summary>
    public string Title => new PriceFormatter().FormatNeeded(CoinsNeeded) is var missing && missing == "1"
        ? ScriptLocalization.POPUP_TITLE.YOU_NEED_A_COIN
        : ScriptLocalization.POPUP_TITLE.YOU_NEED_COINS.Replace("#1", missing);

    /// <summary>Whether there is a kitchen-up to which accepting can lead.</summary>
    public bool CanGetCoins => focusingCenter.Knows(FocusableElementType.Cell, FocusableMenuSection.KitchenUps, CoffeeBoostCell);

    public bool DoesWorkForTransaction(ITransactionState state, TransactionSource source, Currency currency) =>
        state is TransactionToFailState { FailReason: TransactionFailReason.NotEnoughResource }
        && source == TransactionSource.Menu && currency == Currency.coins;

    /// <summary>
    /// PriceData makes an InGamePrice for coins, which fits the currency checked above. Any other
    /// kind of price would throw here.
    /// </summary>
    public void PrepareFor(ITransactionItemData itemData) => price = ((InGamePrice)itemData.Price).Amount;

    protected override void OnAccept() => popupsManager.CloseAllActivePopups(() =>
        focusingCenter.FocusMenuItem(FocusableElementType.Cell, FocusableMenuSection.KitchenUps, CoffeeBoostCell));

    /// <summary>
    /// Opens again while something is still missing, and hides the popup by itself once the coins
    /// cover the price.
    /// </summary>
    private void CountDown()
    {
        if (CoinsNeeded > 0)
            OpenPopup();
        else
            HidePopup();
    }
}
