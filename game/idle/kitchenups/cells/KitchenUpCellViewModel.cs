using System.Reactive.Disposables;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Sections;

namespace Sizzlecrest.Idle.Kitchenups.Cells;

public enum KitchenUpState
{
    PurchasableWithRealCurrency = 0,
    PurchasableWithStars = 1,

    /// <summary>Owned, or still running.</summary>
    Purchased = 2,
}

/// <summary>The card that sells a kitchen-up.</summary>
public class KitchenUpCellViewModel : SectionElementViewModel
{
    private readonly TimeFormatter timeFormatter = new();
    private readonly Subject<Currency> purchaseSubject = new();
    private readonly SerialDisposable purchaseSubscription = new();
    private readonly KitchenUp model;
    private readonly ITransactionHandler transactionHandler;
    private readonly IBank bank;

    public KitchenUpCellViewModel(
        KitchenUp model,
        int elementId,
        FocusingCenter focusingCenter,
        ITransactionHandler transactionHandler,
        IBank bank,
        IAudioManager audioManager,
        string purchaseSound = PurchaseSounds.Stars)
        : base(elementId, focusingCenter, audioManager)
    {
        this.model = model;
        this.transactionHandler = transactionHandler;
        this.bank = bank;
        RegisterAsFocusable(FocusableMenuSection.KitchenUps, (int)model.KitchenUpType);
        purchaseSubscription.AddToDisposeBag(disposeBag);
        new OnActionSfxCreator(audioManager, purchaseSound).SetActivationStream(purchaseSubject.Select(_ => Unit.Default)).AddToDisposeBag(disposeBag);
    }

    public string Name => model.Name;

    public string Description => model.Description;

    public Picture? Icon => model.IconSprite();

    public KitchenUpState CurrentState => (model.IsForSale, model.Price.Currency) switch
    {
        (false, _) => KitchenUpState.Purchased,
        (true, Currency.stars) => KitchenUpState.PurchasableWithStars,
        _ => KitchenUpState.PurchasableWithRealCurrency,
    };

    /// <summary>Something that the card says has changed. Starts at once.</summary>
    public IObservable<Unit> ChangeStream => model.ChangeStream.StartWith(Unit.Default);

    /// <summary>Whether it is of use, and the purse has what it costs; starts at once, then changes only.</summary>
    public IObservable<bool> CanPurchaseStream => bank.StarsAmountStream.Select(_ => Unit.Default).Merge(ChangeStream)
        .Select(_ => model.IsOfUse && (model.Price is not InGamePrice price || bank.CanSpendStars(price))).DistinctUntilChanged();

    /// <summary>The seconds that a running one has left, and their share of all.</summary>
    public IObservable<(string Text, float Share)> TimeLeftStream => model.ModifierProgressLeftChangeStream
        .Where(_ => CurrentState == KitchenUpState.Purchased && model.Duration > 0)
        .Select(seconds => (int)seconds).DistinctUntilChanged()
        .Select(seconds => (timeFormatter.FormatWithColon(seconds), seconds / model.Duration));

    /// <summary>What was paid with, after each purchase from this card.</summary>
    public IObservable<Currency> PurchaseStream => purchaseSubject.AsObservable();

    /// <summary>What was bought comes to an end.</summary>
    public bool RunsOut => model is VipBreakfast or { BehaviourType: KitchenUpBehaviourType.Periodical };

    /// <summary>Stands in the place of the price.</summary>
    public string PurchasedText => model switch
    {
        VipBreakfast breakfast => ScriptLocalization.GENERAL.LEFT_2.Replace("#1", $"{breakfast.RemainingCloches}"),
        LevelableBlender => ScriptLocalization.GENERAL.MAX,
        { BehaviourType: KitchenUpBehaviourType.Periodical } => timeFormatter.FormatWithColon(model.TimeLeft),
        _ => ScriptLocalization.GENERAL.OWNED,
    };

    /// <summary>How much of it is left; all of what is owned.</summary>
    public float PurchasedShare => model switch
    {
        VipBreakfast breakfast => breakfast.RemainingCloches / (float)breakfast.Value,
        { BehaviourType: KitchenUpBehaviourType.Periodical } => model.TimeLeft / model.Duration,
        _ => 1,
    };

    /// <summary>Hands over the price as text, at once or when the shop has answered.</summary>
    public void GetCost(Action<string> callback)
    {
        var asked = model.Price;
        asked.GetDescription(text =>
        {
            // The shop may answer late, when the next level is for sale.
            if (model.Price == asked)
                callback(text);
        });
    }

    public void TryToActivateKitchenUp()
    {
        if (!model.IsForSale || !model.IsOfUse)
            return;
        var price = model.Price;
        purchaseSubscription.Disposable = TransactionOutputListener.TransactionSucceed(transactionHandler, price.Id).Take(1)
            .Subscribe(_ => purchaseSubject.OnNext(price.Currency));
        transactionHandler.MakeTransaction(new TransactionItemData(price, model.Name, model.IconPath, TransactionSource.Menu));
    }
}
