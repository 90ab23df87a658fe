/*
 * Holds the choice a player has once a pot is open: accept the modifier, or double or skip it for
 * an advert, stars or the kitchen ninja. Show publishes a round, Choose starts one of the ways,
 * and payments answer later through OnPaymentEnd; each way that succeeds ends in FinishChoice,
 * which tells ChoiceFinishedStream. The field round says whether a game is open and isPaying
 * whether an answer is awaited, while SkipDoublePurchased is kept on the round itself and so
 * outlives both.
 */
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Economy.Adverts;
using Sizzlecrest.Economy.Deals;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Idle.Investments;

namespace Sizzlecrest.Events.Whatscooking.Screens;

/// <summary>
/// One member serves doubling and skipping alike; the sign of the modifier decides which of them it
/// is.
/// </summary>
public enum WhatsCookingChoice
{
    /// <summary>Takes it as it is.</summary>
    Accept = 0,

    /// <summary>Doubles a reward or skips a penalty for an advert.</summary>
    Free = 1,

    /// <summary>The same for stars.</summary>
    Stars = 2,

    /// <summary>The same at any time, for whoever owns the kitchen ninja.</summary>
    KitchenNinja = 3,
}

/// <summary>What was in the pot, and what the player does with it. Each game is settled once, however late a payment arrives.</summary>
public sealed class WhatsCookingBonusViewModel : IDisposable
{
    private readonly Subject<WhatsCookingRound?> roundSubject = new();
    private readonly Subject<Unit> choiceFinishedSubject = new();
    private readonly DisposeBag disposeBag = new();
    private readonly IWhatsCookingStoryMapper storyMapper;
    private readonly ITransactionHandler transactionHandler;
    private readonly IInvestmentsManager investmentsManager;
    private readonly KitchenNinja kitchenNinja;
    private readonly BuyKitchenNinjaPopupViewModel kitchenNinjaPopup;
    private readonly DoubledRewardPopupViewModel doubledRewardPopup;
    private readonly VideoRewardSkipPopupViewModel videoRewardSkipPopup;
    private readonly AdUnavailablePopupViewModel adUnavailablePopup;
    private readonly double bonusMultiplier;
    private WhatsCookingRound? round;
    private bool isPaying;

    public WhatsCookingBonusViewModel(
        WhatsCookingData whatsCookingData,
        IWhatsCookingStoryMapper storyMapper,
        ITransactionHandler transactionHandler,
        IInvestmentsManager investmentsManager,
        KitchenNinja kitchenNinja,
        BuyKitchenNinjaPopupViewModel kitchenNinjaPopup,
        DoubledRewardPopupViewModel doubledRewardPopup,
        VideoRewardSkipPopupViewModel videoRewardSkipPopup,
        AdUnavailablePopupViewModel adUnavailablePopup)
    {
        this.storyMapper = storyMapper;
        this.transactionHandler = transactionHandler;
        this.investmentsManager = investmentsManager;
        this.kitchenNinja = kitchenNinja;
        this.kitchenNinjaPopup = kitchenNinjaPopup;
        this.doubledRewardPopup = doubledRewardPopup;
        this.videoRewardSkipPopup = videoRewardSkipPopup;
        this.adUnavailablePopup = adUnavailablePopup;
        bonusMultiplier = whatsCookingData.bonusMultiplier;
        // By the Id given here OnPaymentEnd tells stars from an advert.
        PriceForSkip = new("SkipOrDouble", Currency.stars, whatsCookingData.doubleSkipCostInStars);
        transactionHandler.ResolvedTransactionsStream.Subscribe(OnPaymentEnd).AddToDisposeBag(disposeBag);
    }

    public InGamePrice PriceForSkip { get; }

    public string Story { get; private set; } = "";

    /// <summary>Seconds of income are told in coins as well: they can be less than a star is worth.</summary>
    public string Description => Modifier.ModifierType == ModifierType.BoilingCoins
        ? $"{Modifier.Description}: {InlineButtonRewardDescription.GetInlineTagForModifier(Modifier.ModifierType, Modifier.ValueWithBonus)}"
        : Modifier.Description;

    public bool IsPenalty => Modifier.IsNegative;

    public bool HasKitchenNinja => kitchenNinja.IsPurchased;

    /// <summary>He is delivered while a reward is shown.</summary>
    public IObservable<Unit> KitchenNinjaArrivalStream => kitchenNinja.ArrivalStream.Where(_ => round is not null);

    /// <summary>Nobody pays stars for as many stars, or for fewer.</summary>
    private bool IsWorthStars => Modifier.IsNegative || Modifier.ModifierType != ModifierType.StarsReward || Modifier.Value * (bonusMultiplier - 1) > PriceForSkip.Amount;

    /// <summary>The game whose reward is shown; null when it's out of sight.</summary>
    public IObservable<WhatsCookingRound?> RoundStream => roundSubject.AsObservable();

    public IObservable<Unit> ChoiceFinishedStream => choiceFinishedSubject.AsObservable();

    /// <summary>
    /// Needs a round, so what reads it, such as Description, IsPenalty and IsOffered, works only
    /// between Show and FinishChoice.
    /// </summary>
    private Modifier Modifier => round!.SelectedModifier;

    /// <summary>Twice what nobody earns is nothing.</summary>
    private bool IsWorthAnAdvert => Modifier.ModifierType != ModifierType.InvestmentsIncome || investmentsManager.InvestmentsDataSource.BoughtInvestmentsCount > 0;

    public void Show(WhatsCookingRound shown)
    {
        (round, isPaying) = (shown, false);
        Modifier.Appraise();
        Story = storyMapper.StoryForModifier(Modifier);
        // The view reads Story and Description while this call runs, so both have to belong to the
        // new round by now.
        roundSubject.OnNext(shown);
        // The game was left between the payment and the thanks for it.
        if (shown.SkipDoublePurchased)
            Confirm();
    }

    /// <summary>
    /// Only the stream is told; the field round stays, so a payment under way can still be settled.
    /// </summary>
    public void Hide() => roundSubject.OnNext(null);

    /// <summary>
    /// For a reward of 3 stars, a price of 3 and a multiplier of 2, the gain is 3 * (2 - 1) = 3.
    /// That isn't more than the price, so Stars isn't offered, while Free still is. Accepting and
    /// the ninja don't depend on the modifier.
    /// </summary>
    public bool IsOffered(WhatsCookingChoice choice) => choice switch
    {
        WhatsCookingChoice.Free => IsWorthAnAdvert,
        WhatsCookingChoice.Stars => IsWorthAnAdvert && IsWorthStars,
        _ => true,
    };

    public void Choose(WhatsCookingChoice choice)
    {
        // Drops taps when no game is open, while a payment is awaited, and when the game is paid
        // for but its popup is still open. Without this, one game could be paid for twice.
        if (round is null || isPaying || round.SkipDoublePurchased)
            return;
        switch (choice)
        {
            case WhatsCookingChoice.Free:
                var placement = new Placements.WhatsCooking(Modifier.IsNegative ? Placements.WhatsCooking.Context.Skip : Placements.WhatsCooking.Context.Multiply);
                Pay(new AdPrice(placement.Id, Currency.advertisment, placement), "");
                break;
            case WhatsCookingChoice.Stars:
                Pay(PriceForSkip, PriceForSkip.Id);
                break;
            case WhatsCookingChoice.KitchenNinja:
                CallKitchenNinja();
                break;
            default:
                Report(new WhatsCookingModifierAcceptAnalyticsEvent(Modifier.ModifierType));
                FinishChoice();
                break;
        }
    }

    public void Dispose() => disposeBag.ClearDisposables();

    private static void Report(WhatsCookingChoiceAnalyticsEvent choice) => AnalyticsEventReportingSystem.ReportAnalyticsEvent(choice);

    private void Pay(IPrice price, string itemName)
    {
        // Set before the call, since OnPaymentEnd drops an answer that comes while it is false,
        // even one that arrives during the call.
        isPaying = true;
        transactionHandler.MakeTransaction(new TransactionItemData(price, itemName, "", TransactionSource.Wc));
    }

    private void OnPaymentEnd(ITransactionOutput output)
    {
        var isWithStars = output.TransactionId == PriceForSkip.Id;
        // Lets through only an awaited answer: isPaying must be set, and the transaction must be
        // the one for stars or have an id that begins with whatsCooking, in just that spelling.
        // Choose does nothing in the meantime, so round is still there for the lines below.
        if (!isPaying || !(isWithStars || output.TransactionId.StartsWith("whatsCooking", StringComparison.Ordinal)))
            return;
        isPaying = false;
        var type = Modifier.ModifierType;
        Report((isWithStars, Modifier.IsNegative) switch
        {
            (true, true) => new WhatsCookingPenaltySkippedWithStarsAnalyticsEvent(type),
            (true, false) => new WhatsCookingRewardDoubledWithStarsAnalyticsEvent(type),
            (false, true) => new WhatsCookingPenaltySkippedWithAdAnalyticsEvent(type),
            (false, false) => new WhatsCookingRewardDoubledWithAdAnalyticsEvent(type),
        });
        // Stars leave this as it was; Confirm hands it on to the popup for doubled rewards.
        if (!isWithStars)
            round!.AdvertisementWatched = output.Succeed;
        if (output.Succeed)
        {
            // Marked before the popup opens: if the game is left now, the next Show finds the mark
            // and confirms again.
            round!.SkipDoublePurchased = true;
            Confirm();
            return;
        }
        // Whoever lacks stars has been told so already.
        if (isWithStars)
            return;
        // By now isPaying is false and round still open, so after a failed advert the player can
        // choose again.
        adUnavailablePopup.SetButtonTextToBack();
        adUnavailablePopup.OpenPopup();
    }

    /// <summary>Shows what was paid for. The game goes on when that popup closes.</summary>
    private void Confirm()
    {
        if (Modifier.IsNegative)
        {
            videoRewardSkipPopup.OpenPopup(Modifier.IconSprite(), Modifier.Name, FinishChoice);
            return;
        }
        var doubled = InlineButtonRewardDescription.GetInlineTagForModifier(Modifier.ModifierType, 2 * Modifier.ValueWithBonus);
        doubledRewardPopup.OpenPopup(Modifier.IconSprite(), doubled, round!.AdvertisementWatched, FinishChoice);
    }

    private void CallKitchenNinja()
    {
        if (!kitchenNinja.IsPurchased)
        {
            // Kept for comparison, because the callback can come when round is null or belongs to
            // another game. It then does nothing.
            var offered = round;
            kitchenNinjaPopup.OpenPopup(() =>
            {
                // Whoever refuses him may still buy him much later.
                if (round == offered && !isPaying && !offered!.SkipDoublePurchased)
                    SendKitchenNinja();
            });
            return;
        }
        // Reported first, because SendKitchenNinja clears round and Modifier can't be read after
        // that.
        Report(Modifier.IsNegative
            ? new WhatsCookingPenaltySkippedWithKitchenNinjaAnalyticsEvent(Modifier.ModifierType)
            : new WhatsCookingRewardDoubledWithKitchenNinjaAnalyticsEvent(Modifier.ModifierType));
        SendKitchenNinja();
    }

    private void SendKitchenNinja()
    {
        round!.SkipDoublePurchased = true;
        FinishChoice();
    }

    private void FinishChoice()
    {
        // Cleared before anyone is told, so that a subscriber who calls Show at once doesn't have
        // the new round wiped out.
        round = null;
        choiceFinishedSubject.OnNext(Unit.Default);
    }
}
