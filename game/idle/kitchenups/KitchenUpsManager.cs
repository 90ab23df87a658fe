/*
 * Keeps the kitchen-ups of the current country, carries their state to and from the save records,
 * and activates them when their price is paid. The two Load methods must run before Initialize,
 * which reads their records while it builds the list, resumes what was owned or running, and then
 * listens for purchases. Most questions go through Find to the live object and fall back on the
 * loaded record when the rules don't have that kitchen-up. Saving works the same way, so such
 * progress is written back unchanged.
 */
using Sizzlecrest.Economy.Deals;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Purchases;
using Sizzlecrest.Economy.Transactions;

namespace Sizzlecrest.Idle.Kitchenups;

/// <summary>The upgrades of the kitchen, as the current country sells them.</summary>
public interface IKitchenUpsManager : IStarsDoubler
{
    /// <summary>In the order of the menu.</summary>
    IReadOnlyList<KitchenUp> KitchenUps { get; }

    Blender Blender { get; }

    /// <summary>The blender for sale; null when there is none.</summary>
    LevelableBlender? LevelableBlender { get; }

    /// <summary>No more levels to buy.</summary>
    bool BlenderMaxed { get; }

    bool DoublePaycheckPurchased { get; }

    bool ConstantInvestmentPurchased { get; }

    /// <summary>True once it is bought.</summary>
    IObservable<bool> ConstantInvestmentActivationStream { get; }
}

public sealed class KitchenUpsManager(KitchenUpsBuilder builder, ITransactionHandler transactionHandler, IInAppPurchaser inAppPurchaser)
    : IKitchenUpsManager, IPermanentGoods
{
    /// <summary>
    /// Replays the last build, so whoever subscribes after Initialize still gets the activation
    /// streams.
    /// </summary>
    private readonly ReplaySubject<Unit> builtSubject = new(1);
    private KitchenUpsSharedSaveLoadDataV1 shared = new(0, 0, 0, false, false);
    private KitchenUpsCountrySaveLoadDataV1 country = new(false, false);

    public IReadOnlyList<KitchenUp> KitchenUps { get; private set; } = [];

    /// <summary>
    /// One object for as long as the manager lives. LevelableBlender and PowerBlender both set
    /// their rates on it.
    /// </summary>
    public Blender Blender { get; } = new();

    public LevelableBlender? LevelableBlender => Find<LevelableBlender>();

    /// <summary>
    /// True also when there is no blender at all, since null doesn't match the pattern either.
    /// </summary>
    public bool BlenderMaxed => LevelableBlender is not { Purchased: false };

    /// <summary>
    /// A factor of 1 changes nothing when the rules have no DoubleStar.
    /// </summary>
    public double DoubleStarMultiplier => Find<DoubleStar>()?.ValueWithBonus ?? 1;

    // What the rules have left out for a while still belongs to the player.
    public bool DoubleStarPurchased => Find<DoubleStar>()?.Purchased ?? shared.DoubleStarPurchased;

    public IObservable<bool> DoubleStarActivationStream => ActivationOf<DoubleStar>();

    public bool DoublePaycheckPurchased => Find<DoublePaycheck>()?.Purchased ?? country.DoublePaycheckPurchased;

    public bool ConstantInvestmentPurchased => Find<ConstantInvestment>()?.Purchased ?? country.ConstantInvestmentPurchased;

    public IObservable<bool> ConstantInvestmentActivationStream => ActivationOf<ConstantInvestment>();

    /// <summary>
    /// Null, as when there is no saved progress, keeps the record that is already there.
    /// </summary>
    public void LoadSharedKitchenUpsData(KitchenUpsSharedSaveLoadDataV1? data) => shared = data ?? shared;

    public void LoadCountryKitchenUpsData(KitchenUpsCountrySaveLoadDataV1? data) => country = data ?? country;

    /// <summary>
    /// Before Initialize the list is empty, so this gives back the loaded values.
    /// </summary>
    public KitchenUpsSharedSaveLoadDataV1 SaveSharedKitchenUps() => new(
        Find<PowerBlender>()?.TimeLeft ?? shared.PowerBlenderRemainingTime,
        Find<VipBreakfast>()?.RemainingCloches ?? shared.VipBreakfastRemainingCloches,
        LevelableBlender?.NextBlenderLevel ?? shared.NextBlenderLevel,
        LevelableBlender?.IsActive ?? shared.BlenderActive,
        DoubleStarPurchased);

    public KitchenUpsCountrySaveLoadDataV1 SaveCountryKitchenUps() => new(DoublePaycheckPurchased, ConstantInvestmentPurchased);

    public void Initialize()
    {
        KitchenUps = builder.Build(Blender, shared.NextBlenderLevel);
        // Comes before Resume, so that those who asked early are subscribed to the new kitchen-ups
        // when Resume activates them.
        builtSubject.OnNext(Unit.Default);
        Resume();
        foreach (var kitchenUp in KitchenUps)
        {
            // Other kitchen-ups have one price for good and may be paid for repeatedly. The
            // blender's price changes with its level, so each level is listened to by itself.
            if (kitchenUp is LevelableBlender blender)
                SellLevels(blender);
            else
                Sell(kitchenUp.Price).Subscribe(_ => kitchenUp.ActivateKitchenUp());
        }
    }

    /// <summary>
    /// The blender's own Price is that of the level on offer, so its bought levels are searched
    /// instead: with NextBlenderLevel 2 these are the levels at 0 and 1. Take copes with a number
    /// above the count.
    /// </summary>
    public bool Owns(string productId) => KitchenUps.Any(kitchenUp => kitchenUp is LevelableBlender blender
        ? blender.Levels.Take(blender.NextBlenderLevel).Any(level => level.Price.Id == productId)
        : kitchenUp.Purchased && kitchenUp.Price.Id == productId);

    private void Resume()
    {
        if (shared.DoubleStarPurchased)
            Find<DoubleStar>()?.ActivateKitchenUp();
        if (country.DoublePaycheckPurchased)
            Find<DoublePaycheck>()?.ActivateKitchenUp();
        if (country.ConstantInvestmentPurchased)
            Find<ConstantInvestment>()?.ActivateKitchenUp();
        // Only switches it on. The bought levels came in through the constructor, and
        // ActivateKitchenUp would add another.
        if (shared.BlenderActive)
            LevelableBlender?.Switch(true);
        // Run takes the seconds that were left, where ActivateKitchenUp would start the full
        // duration again.
        if (shared.PowerBlenderRemainingTime > 0)
            Find<PowerBlender>()?.Run(shared.PowerBlenderRemainingTime);
        if (shared.VipBreakfastRemainingCloches > 0)
            Find<VipBreakfast>()?.Serve(shared.VipBreakfastRemainingCloches);
    }

    /// <summary>A store may deliver a level twice, also after the game was started anew.</summary>
    private void SellLevels(LevelableBlender blender)
    {
        for (var level = 0; level < blender.Levels.Count; level++)
        {
            // Bought levels pass through Sell too, so that their products are registered, but
            // nothing subscribes to their purchases.
            var purchases = Sell(blender.Levels[level].Price);
            // Take(1) lets each level count once. With one of three levels bought, those at 1 and
            // 2 are listened to, and a second delivery of either adds nothing.
            if (level >= blender.NextBlenderLevel)
                purchases.Take(1).Subscribe(_ => blender.ActivateKitchenUp());
        }
    }

    /// <summary>Emits for each purchase that was paid.</summary>
    private IObservable<ITransactionOutput> Sell(BasePrice price)
    {
        // Only in-app prices have a product that the purchaser must know.
        if (price is InAppPrice { Product: var product })
            inAppPurchaser.RegisterProduct(product.Id, product.ProductType);
        return TransactionOutputListener.TransactionSucceed(transactionHandler, price.Id);
    }

    private T? Find<T>() where T : KitchenUp => KitchenUps.OfType<T>().FirstOrDefault();

    // Others may ask before the progress is there.
    private IObservable<bool> ActivationOf<T>() where T : KitchenUp =>
        builtSubject.SelectMany(_ => Find<T>()?.ModifierActiveStream ?? Observable.Empty<bool>());
}
