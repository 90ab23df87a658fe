/*
 * Works out which of six states a collected thing is in, what its cell says and what a tap on its
 * button does. The state is computed from the model on each request and never stored, so the
 * streams only say that it is time to look again. A tap follows the state: it starts a purchase,
 * claims the thing, or toggles its display in the restaurant view.
 */
using System.Globalization;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Collection.Helpers;

/// <summary>What the cell of something collected says, and what its button does.</summary>
public enum CkgState
{
    /// <summary>A pet whose puzzle lacks pieces.</summary>
    LockedPuzzleInProgress = 0,

    /// <summary>Still to be earned.</summary>
    LockedAchievable = 1,

    /// <summary>
    /// The numbers matter: the cell view treats everything up to 1 as locked and everything from 3
    /// on as having its full bonus, and 2 is neither.
    /// </summary>
    ToPurchase = 2,
    ToClaim = 3,
    Owned = 4,

    /// <summary>Worn, or in the restaurant.</summary>
    Selected = 5,
}

/// <summary>
/// State is virtual, and ButtonText and the tap both read it, so a subclass that overrides it
/// changes all three together.
/// </summary>
public class CkgCellViewModel : SectionElementViewModel
{
    private const string ClaimSound = "Audio/SFXMedium/mission_completed";
    private readonly CkgObject model;
    private readonly ICKGManager ckgManager;
    private readonly IBank bank;
    private readonly ITransactionHandler transactionHandler;

    protected readonly RestaurantViewPopupViewModel restaurantView;

    public CkgCellViewModel(
        CkgObject model,
        int elementId,
        ICKGManager ckgManager,
        IBank bank,
        ITransactionHandler transactionHandler,
        RestaurantViewPopupViewModel restaurantView,
        FocusingCenter focusingCenter,
        IAudioManager audioManager)
        : base(elementId, focusingCenter, audioManager)
    {
        (this.model, this.ckgManager, this.bank) = (model, ckgManager, bank);
        (this.transactionHandler, this.restaurantView) = (transactionHandler, restaurantView);
        model.WantsFocusStream.Subscribe(_ => OnCellFocusFromOutside()).AddToDisposeBag(disposeBag);
        // The sound is chosen once, by the kind of thing, and played whenever it is unlocked.
        new OnActionSfxCreator(audioManager, IsPurchasable ? PurchaseSounds.Stars : ClaimSound).SetActivationStream(UnlockStream).AddToDisposeBag(disposeBag);
    }

    /// <summary>Something that the cell says has changed. Starts at once.</summary>
    public virtual IObservable<Unit> UpdateStream => ckgManager.CkgModelUpdateStream.Select(_ => Unit.Default).StartWith(Unit.Default);

    /// <summary>It was bought or claimed just now.</summary>
    public IObservable<Unit> UnlockStream => model.UnlockStream.Select(_ => Unit.Default);

    /// <summary>Whether there are stars enough; starts at once, then changes only.</summary>
    public IObservable<bool> CanPurchaseStream => bank.StarsAmountStream.Select(_ => Unit.Default).StartWith(Unit.Default)
        .Select(_ => model is not CkgObjectPurchasable thing || bank.CanSpendStars(thing.Price)).DistinctUntilChanged();

    /// <summary>
    /// The order of the cases decides. Ownership comes first, so something bought no longer shows a
    /// price. A thing for sale that isn't owned stops at ToPurchase and never gets as far as
    /// ToClaim, even if it is available.
    /// </summary>
    public virtual CkgState State => model switch
    {
        { IsUnlocked: true, IsDisplayed: true } => CkgState.Selected,
        { IsUnlocked: true } => CkgState.Owned,
        CkgObjectPurchasable => CkgState.ToPurchase,
        { IsAvailable: true } => CkgState.ToClaim,
        _ => CkgState.LockedAchievable,
    };

    public string Name => model.Name;

    public string IconPath => model.IconPath;

    public bool IsPurchasable => model is CkgObjectPurchasable;

    public bool HasBonus => model.Bonus != 0;

    /// <summary>
    /// The product may carry a tiny error: the double 0.07 times 100 is 7.000000000000001. Fifteen
    /// digits round that away, leaving "+7%".
    /// </summary>
    public string BonusString => Percent(model.Bonus);

    public string UnlockDescription => model.GetUnlockDescription();

    /// <summary>
    /// The cast holds because State gives ToPurchase only for a purchasable model. Both locked
    /// states fall through to the last case.
    /// </summary>
    public virtual string ButtonText => State switch
    {
        CkgState.ToPurchase => ((CkgObjectPurchasable)model).Price.Amount.ToString(CultureInfo.InvariantCulture),
        CkgState.ToClaim => ScriptLocalization.GENERAL.CLAIM,
        CkgState.Owned => ScriptLocalization.GENERAL.SHOW,
        CkgState.Selected => ScriptLocalization.GENERAL.HIDE,
        _ => ScriptLocalization.GENERAL.LOCKED,
    };

    /// <summary>What a bonus adds, as the player reads it: 0.05 is "+5%".</summary>
    public static string Percent(double bonus) => string.Create(CultureInfo.InvariantCulture, $"+{bonus * 100:G15}%");

    public virtual void DidTapPurchaseButton()
    {
        // The locked states have no case, so a tap on them does nothing here.
        switch (State)
        {
            case CkgState.ToPurchase:
                // Only asks for the transaction; this method itself doesn't mark the thing as
                // unlocked.
                transactionHandler.MakeTransaction(new TransactionItemData(((CkgObjectPurchasable)model).Price, model.Name, model.IconPath, TransactionSource.Menu));
                break;
            case CkgState.ToClaim:
                model.SetUnlocked();
                break;
            case CkgState.Owned or CkgState.Selected:
                // The display is read when the callback runs, not at the tap, so it flips whatever
                // holds at that moment.
                restaurantView.ShowRestaurantView(0, () => model.SetDisplayed(!model.IsDisplayed));
                break;
        }
    }

    /// <summary>Brings it before the player's eyes, and doesn't come back to the newest popup.</summary>
    protected void ShowAtOnce() => restaurantView.ShowRestaurantView(1, () => model.SetDisplayed(true));
}
