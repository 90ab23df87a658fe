using Sizzlecrest.Collection.Customization;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Idle.Investments;

namespace Sizzlecrest.Composition;

/// <summary>What the player would miss most after a crash: a line for each kind of purchase, claim and level.</summary>
public sealed class ImportantProgress(
    ITransactionHandler transactionHandler,
    IModifiersManager modifiersManager,
    CoffeeTimePopupViewModel boostsOfChops,
    ICKGManager ckgManager,
    ICustomizationScreen customizationScreen,
    ITutorialProgress tutorialProgress,
    OfflineInvestmentCollectPopupViewModel offlineIncome)
{
    /// <summary>Emits whenever some of it has happened.</summary>
    public IObservable<Unit> Stream => Observable.Merge(
        transactionHandler.ResolvedTransactionsStream.Where(output => output.Succeed).Select(_ => Unit.Default),
        modifiersManager.ModifierAddStream.Select(_ => Unit.Default),
        modifiersManager.IncomeBoostWaitStream,
        // One was won, or given up.
        boostsOfChops.PopupActiveStream.Select(_ => Unit.Default),
        ckgManager.CkgObjectClaimStream.Select(_ => Unit.Default),
        customizationScreen.HideCustomizationStream.Where(result => result != CustomizationExitResult.Restore).Select(_ => Unit.Default),
        offlineIncome.PopupActiveStream.Where(isActive => !isActive).Select(_ => Unit.Default),
        tutorialProgress.IsTutorialCompleted ? Observable.Empty<Unit>() : tutorialProgress.TutorialCompletedStream);
}
