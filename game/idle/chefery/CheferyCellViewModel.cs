/*
 * Prepares texts, progress and actions for the restaurant's card. Nothing about the level is
 * stored here: the properties ask the managers on each read, and CheferyUpdateStream tells the
 * view when to read again. A tap goes through TryToUpgrade to the transaction handler;
 * CheferyManager hears of the success, raises the level, and its streams lead back here.
 */
using System.Globalization;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Sections;

namespace Sizzlecrest.Idle.Chefery;

/// <summary>The cell in which the player raises the level of the restaurant.</summary>
public sealed class CheferyCellViewModel : SectionElementViewModel
{
    private const string UpgradeSound = "Audio/SFXMedium/chefery_level_up";

    /// <summary>
    /// Starts with a value and repeats the latest one, so whoever subscribes late still gets a
    /// first update.
    /// </summary>
    private readonly BehaviorSubject<Unit> cheferyUpdateSubject = new(Unit.Default);
    private readonly PriceFormatter priceFormatter = new();
    private readonly ICheferyManager cheferyManager;
    private readonly ITransactionHandler transactionHandler;
    private readonly IBank bank;
    private readonly IKitchenUpsManager kitchenUpsManager;

    public CheferyCellViewModel(
        SectionElementViewModel element,
        ICheferyManager cheferyManager,
        ITransactionHandler transactionHandler,
        IMultiplicationManager multiplicationManager,
        IBank bank,
        IKitchenUpsManager kitchenUpsManager)
        : base(element)
    {
        this.kitchenUpsManager = kitchenUpsManager;
        this.cheferyManager = cheferyManager;
        this.transactionHandler = transactionHandler;
        this.bank = bank;
        // A new level, a changed multiplier or a change of the blender can each alter what the
        // card shows. Without a blender an empty stream takes its place. The blender is looked up
        // once, when the cell is made.
        cheferyManager.CheferyLevelChangedStream.Select(_ => Unit.Default)
            .Merge(multiplicationManager.MultiplierUpdateStream.Select(_ => Unit.Default))
            .Merge(kitchenUpsManager.LevelableBlender?.ChangeStream ?? Observable.Empty<Unit>())
            .Subscribe(cheferyUpdateSubject.OnNext).AddToDisposeBag(disposeBag);
        RegisterAsFocusable(FocusableMenuSection.Business, ElementId);
        // Tied to the upgrade and not to the tap, so a purchase that fails stays without these
        // sounds.
        new OnActionMultipleSfxCreator(audioManager, [PurchaseSounds.Coins, UpgradeSound])
            .SetActivationStream(UpgradeStream).AddToDisposeBag(disposeBag);
    }

    /// <summary>Something that the cell shows has changed. Starts at once.</summary>
    public IObservable<Unit> CheferyUpdateStream => cheferyUpdateSubject.AsObservable();

    /// <summary>A level was bought: time to celebrate.</summary>
    public IObservable<Unit> UpgradeStream => cheferyManager.CheferyUpgradeStream;

    /// <summary>How near the next level is, up to 1; never quite empty.</summary>
    public IObservable<float> ProgressStream => bank.CoinsAmountStream.Merge(CheferyUpdateStream.Select(_ => 0d)).Select(_ => Progress);

    public bool IsMaxed => cheferyManager.CheferyLevelMaxed;

    /// <summary>After the last level, the blender is what still makes chops faster.</summary>
    public bool LeadsToBlender => IsMaxed && !kitchenUpsManager.BlenderMaxed;

    public string LevelText => IsMaxed ? ScriptLocalization.GENERAL.MAX : cheferyManager.CheferyLevel.ToString(CultureInfo.CurrentCulture);

    /// <summary>The coins per tap without running boosts.</summary>
    public string EarningsText => $"{InlineIcons.Coin} {PerTap(cheferyManager.CoinsPerTapWithOnlyConstantMultipliers)}";

    /// <summary>
    /// Shows the same price that NextPrice charges, as both read it from the manager.
    /// </summary>
    public string CostText => PurchaseTexts.Cost(InlineIcons.Coin, priceFormatter.FormatPrice(cheferyManager.CheferyUpgradePrice));

    /// <summary>
    /// Gives the whole earnings at the next level, not just what is added.
    /// </summary>
    public string NextLevelText => PurchaseTexts.NextLevel($"{InlineIcons.OnlineArrow} {InlineIcons.Coin}", PerTap(cheferyManager.CoinsPerTapOnNextLevel));

    /// <summary>
    /// With a price of 400, 100 coins give .25 and no coins give .04, the least that is shown.
    /// </summary>
    private float Progress => PurchaseProgress.Towards(NextPrice, bank);

    /// <summary>
    /// Made anew on each read, since the price changes with every level. The id is what
    /// CheferyManager listens for; a purchase under another id would not raise the level.
    /// </summary>
    private InGamePrice NextPrice => new(CheferyManager.UpgradePriceId, Currency.coins, cheferyManager.CheferyUpgradePrice);

    public override void OnCellFocusFromOutside() => AskForFocus();

    /// <summary>
    /// At the last level nothing may be charged, because UpgradeCheferyLevel would return without
    /// giving anything for the coins.
    /// </summary>
    public void TryToUpgrade()
    {
        if (!IsMaxed)
            transactionHandler.MakeTransaction(new TransactionItemData(NextPrice, "", "", TransactionSource.Menu));
    }

    /// <summary>
    /// The section is passed twice: as the place to go to and, as a number, as the item to focus.
    /// </summary>
    public void ShowBlender() =>
        focusingCenter.FocusMenuItem(FocusableElementType.Section, FocusableMenuSection.KitchenUps, (int)FocusableMenuSection.KitchenUps);

    private string PerTap(double coins) => $"{priceFormatter.FormatChefery(coins)} / {ScriptLocalization.GENERAL.TAP.ToLowerInvariant()}";
}
