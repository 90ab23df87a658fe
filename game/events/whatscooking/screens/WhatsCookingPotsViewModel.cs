/*
 * Holds the round on the stove and decides which taps count. Show and Hide set the round and
 * publish it; SelectPot and PurchaseRevealBonuses act only while its pot is still to be chosen. A
 * purchase takes two steps: the request goes to the transaction handler, and only the success that
 * comes back marks the round, starts the stars and tells the view.
 */
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Effects;

namespace Sizzlecrest.Events.Whatscooking.Screens;

/// <summary>Three pots, of which one may be opened. For some stars, all show beforehand what they hold.</summary>
public sealed class WhatsCookingPotsViewModel : IDisposable
{
    private readonly Subject<WhatsCookingRound?> roundSubject = new();
    private readonly Subject<int> potSelectedSubject = new();
    private readonly Subject<Unit> revealPurchasedSubject = new();
    private readonly DisposeBag disposeBag = new();
    private readonly ITransactionHandler transactionHandler;
    private readonly ITutorialProgress tutorialProgress;
    private WhatsCookingRound? round;

    public WhatsCookingPotsViewModel(
        WhatsCookingData whatsCookingData, ITransactionHandler transactionHandler, IAudioManager audioManager, ITutorialProgress tutorialProgress)
    {
        (this.transactionHandler, this.tutorialProgress) = (transactionHandler, tutorialProgress);
        RevealPrice = new("PotsReveal", Currency.stars, whatsCookingData.revealCostInStars);
        // Listens by the price's Id, so RevealPrice has to be set first.
        TransactionOutputListener.TransactionSucceed(transactionHandler, RevealPrice.Id).Subscribe(_ => OnRevealBonusesPurchase()).AddToDisposeBag(disposeBag);
        new OnActionMultipleSfxCreator(audioManager, ["Audio/SFXMedium/purchase_stars", "Audio/SFXMedium/wc_reveal"])
            .SetActivationStream(RevealPurchasedStream).AddToDisposeBag(disposeBag);
        new OnActionSfxCreator(audioManager, "Audio/SFXMedium/wc_open_pot")
            .SetActivationStream(PotSelectedStream.Select(_ => Unit.Default)).AddToDisposeBag(disposeBag);
    }

    public InGamePrice RevealPrice { get; }

    /// <summary>Whoever is told how to lift a lid chooses with their nose.</summary>
    public bool IsRevealOffered => tutorialProgress.IsTutorialCompleted;

    public SpriteFountainViewModel StarsFountainViewModel { get; } = new();

    /// <summary>What is on the stove from now on; null when it's out of sight.</summary>
    public IObservable<WhatsCookingRound?> RoundStream => roundSubject.AsObservable();

    public IObservable<int> PotSelectedStream => potSelectedSubject.AsObservable();

    public IObservable<Unit> RevealPurchasedStream => revealPurchasedSubject.AsObservable();

    /// <summary>
    /// False without a round too, which is why code behind this check may use round! without asking
    /// again.
    /// </summary>
    private bool IsChoosing => round is { IsPotSelected: false };

    /// <summary>
    /// The field is set before subscribers hear of it, so one that calls back at once meets the new
    /// round.
    /// </summary>
    public void Show(WhatsCookingRound shown) => roundSubject.OnNext(round = shown);

    public void Hide() => roundSubject.OnNext(round = null);

    public void SelectPot(int potIndex)
    {
        // The first choice stands: after pot 0, a tap on pot 2 neither changes the round nor
        // publishes anything.
        if (!IsChoosing)
            return;
        round!.SelectedPotIndex = potIndex;
        potSelectedSubject.OnNext(potIndex);
    }

    public void PurchaseRevealBonuses()
    {
        if (IsChoosing && !round!.RevealPurchased)
            transactionHandler.MakeTransaction(new TransactionItemData(RevealPrice, "", "", TransactionSource.Wc));
    }

    public void Dispose() => disposeBag.ClearDisposables();

    private void OnRevealBonusesPurchase()
    {
        if (!IsChoosing)
            return;
        // Set before the stream fires, and kept in the round, so that showing the same round again
        // finds it revealed.
        round!.RevealPurchased = true;
        StarsFountainViewModel.Burst();
        revealPurchasedSubject.OnNext(Unit.Default);
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new WhatsCookingPotsRevealAnalyticsEvent());
    }
}
