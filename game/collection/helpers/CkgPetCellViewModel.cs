using System.Reactive;
using System.Reactive.Linq;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine;
using Sizzlecrest.Fortune.Puzzles;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Collection.Helpers;

/// <summary>A pet that comes piece by piece with the cookies of fortune.</summary>
public sealed class CkgPetCellViewModel(
    CkgObject model,
    CofPuzzle puzzle,
    PuzzlePopupViewModel puzzlePopup,
    int elementId,
    ICKGManager ckgManager,
    IBank bank,
    ITransactionHandler transactionHandler,
    RestaurantViewPopupViewModel restaurantView,
    FocusingCenter focusingCenter,
    IAudioManager audioManager)
    : CkgCellViewModel(model, elementId, ckgManager, bank, transactionHandler, restaurantView, focusingCenter, audioManager)
{
    /// <summary>The player sees the claim before the finished puzzle.</summary>
    private static readonly TimeSpan Applause = TimeSpan.FromSeconds(.9);

    public override CkgState State => base.State == CkgState.LockedAchievable ? CkgState.LockedPuzzleInProgress : base.State;

    public override IObservable<Unit> UpdateStream => base.UpdateStream.Merge(puzzle.UnlockedPuzzlesElementCountStream.Select(_ => Unit.Default));

    public override string ButtonText => State == CkgState.LockedPuzzleInProgress
        ? $"{puzzle.UnlockedPuzzleElementsCount}/{puzzle.PuzzleElementsCount}"
        : base.ButtonText;

    public override void DidTapPurchaseButton()
    {
        var state = State;
        if (state == CkgState.LockedPuzzleInProgress)
            puzzlePopup.OpenPuzzlePopup(puzzle, null);
        else
            base.DidTapPurchaseButton();
        if (state == CkgState.ToClaim)
        {
            Observable.Timer(Applause, Stage.Current.Scheduler)
                .Subscribe(_ => puzzlePopup.OpenPuzzlePopup(puzzle, () => ShowInRestaurant(popupsToClose: 1))).AddToDisposeBag(disposeBag);
        }
    }
}
