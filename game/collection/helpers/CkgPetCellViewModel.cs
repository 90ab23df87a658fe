/*
 * Adapts the cell to a pet that is earned by completing a puzzle. Where the base class would say
 * locked, it shows the count of pieces, and a tap opens the puzzle. Claiming still goes through
 * the base class, followed by the puzzle popup and then the pet itself.
 */
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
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
    public override CkgState State => base.State == CkgState.LockedAchievable ? CkgState.LockedPuzzleInProgress : base.State;

    /// <summary>
    /// New pieces don't pass through the collection's own updates, so the puzzle's count is merged
    /// in to keep the button text right.
    /// </summary>
    public override IObservable<Unit> UpdateStream => base.UpdateStream.Merge(puzzle.UnlockedPuzzlesElementCountStream.Select(_ => Unit.Default));

    public override string ButtonText => State == CkgState.LockedPuzzleInProgress
        ? $"{puzzle.UnlockedPuzzleElementsCount}/{puzzle.PuzzleElementsCount}"
        : base.ButtonText;

    public override void DidTapPurchaseButton()
    {
        // Taps are ignored until the popup has come, so a second one can't claim or open anything
        // meanwhile.
        if (puzzlePopup.IsOnItsWay)
            return;
        // Kept from before the tap is handled, because claiming changes State and the last check
        // would no longer see ToClaim.
        var state = State;
        if (state == CkgState.LockedPuzzleInProgress)
            puzzlePopup.OpenPuzzlePopup(puzzle, null);
        else
            base.DidTapPurchaseButton();
        if (state == CkgState.ToClaim)
            puzzlePopup.OpenAfterApplause(puzzle, ShowAtOnce);
    }
}
