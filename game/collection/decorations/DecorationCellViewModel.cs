using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Collection.Restoration;
using Sizzlecrest.Fortune.Puzzles;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Collection.Decorations;

public enum DecorationCellState
{
    Locked = 0,

    /// <summary>Earned piece by piece.</summary>
    UnlockInProgress = 1,

    /// <summary>Earned, and not yet claimed.</summary>
    Claimable = 2,

    /// <summary>Owned and shown in the restaurant.</summary>
    Active = 3,

    /// <summary>Owned and not shown.</summary>
    Disabled = 4,
}

/// <summary>What all cells need. Asked for once by each section.</summary>
public sealed record DecorationCellServices(
    IDecorationManager DecorationManager, RestaurantViewPopupViewModel RestaurantView, FocusingCenter FocusingCenter, IAudioManager AudioManager);

/// <summary>A decoration in the menu: earned, claimed, then shown and hidden.</summary>
public abstract class DecorationCellViewModel : SectionElementViewModel
{
    private const string ClaimSound = "Audio/SFXMedium/mission_completed";
    private readonly Subject<Unit> claimSubject = new();
    private readonly RestaurantViewPopupViewModel restaurantView;

    protected readonly IDecorationManager decorationManager;

    protected DecorationCellViewModel(DecorationData model, int elementId, DecorationCellServices services)
        : base(elementId, services.FocusingCenter, services.AudioManager)
    {
        (Model, decorationManager, restaurantView) = (model, services.DecorationManager, services.RestaurantView);
        model.WantsFocusStream.Subscribe(_ => OnCellFocusFromOutside()).AddToDisposeBag(disposeBag);
        new OnActionSfxCreator(audioManager, ClaimSound).SetActivationStream(claimSubject).AddToDisposeBag(disposeBag);
    }

    public DecorationData Model { get; }

    /// <summary>Something that the cell says may have changed. Starts at once.</summary>
    public IObservable<Unit> UpdateStream => decorationManager.UpdateStream.StartWith(Unit.Default);

    /// <summary>The player has just claimed it.</summary>
    public IObservable<Unit> DecorationClaimStream => claimSubject.AsObservable();

    public DecorationCellState CurrentState =>
        !IsUnlocked ? LockedState : IsWaitingForClaim ? DecorationCellState.Claimable : decorationManager.IsDecorationActive(Model.Id) ? DecorationCellState.Active : DecorationCellState.Disabled;

    /// <summary>There is always a city and a table.</summary>
    public bool CanHide => Model.Placement is not (DecorationPlacement.City or DecorationPlacement.Table);

    /// <summary>How to earn it, or where it goes.</summary>
    public string Description => CurrentState <= DecorationCellState.UnlockInProgress ? UnlockDescription : Translations.Get($"DECORATIONS/PLACEMENT/ENUM_{(int)Model.Placement}");

    public virtual string ButtonText => CurrentState switch
    {
        DecorationCellState.Claimable => ScriptLocalization.GENERAL.CLAIM,
        DecorationCellState.Active when CanHide => ScriptLocalization.GENERAL.HIDE,
        DecorationCellState.Active => ScriptLocalization.GENERAL.ACTIVE,
        DecorationCellState.Disabled => ScriptLocalization.GENERAL.SHOW,
        _ => "",
    };

    protected abstract bool IsUnlocked { get; }

    protected abstract bool IsWaitingForClaim { get; }

    protected virtual DecorationCellState LockedState => DecorationCellState.Locked;

    protected abstract string UnlockDescription { get; }

    public virtual void HandleEventOnButtonTap()
    {
        switch (CurrentState)
        {
            case DecorationCellState.Claimable:
                Claim();
                claimSubject.OnNext(Unit.Default);
                break;
            case DecorationCellState.Disabled:
                restaurantView.ShowRestaurantView(0, Show);
                break;
            case DecorationCellState.Active when CanHide:
                restaurantView.ShowRestaurantView(0, Hide);
                break;
        }
    }

    protected abstract void Claim();

    protected virtual void Show() => decorationManager.ChangeDecorationElement(Model);

    protected virtual void Hide() => decorationManager.HideDecorationElement(Model);

    /// <summary>Shows it, and doesn't come back to the newest popup.</summary>
    protected void ShowAtOnce() => restaurantView.ShowRestaurantView(1, Show);
}

/// <summary>Earned by a level of the chefery.</summary>
public sealed class RestaurantDecorCellViewModel : DecorationCellViewModel
{
    private readonly RestaurantDecorData decor;

    public RestaurantDecorCellViewModel(RestaurantDecorData decor, int elementId, DecorationCellServices services)
        : base(decor, elementId, services)
    {
        this.decor = decor;
        RegisterAsFocusable(FocusableMenuSection.RestaurantDecors, elementId);
    }

    protected override bool IsUnlocked => decorationManager.RestaurantDecors.IsEarned(decor);

    protected override bool IsWaitingForClaim => decorationManager.RestaurantDecors.ClaimableIds.Contains(decor.Id);

    protected override string UnlockDescription => $"{ScriptLocalization.GENERAL.UNLOCKS_AT}\n{ScriptLocalization.GENERAL.CHEFERY_LEVEL} {decor.UnlockLevel}";

    protected override void Claim() => decorationManager.RestaurantDecors.ClaimDecoration(decor.Id);
}

/// <summary>Earned by a finished puzzle.</summary>
public sealed class ExtraSceneryCellViewModel(ExtraSceneryData scenery, int elementId, PuzzlePopupViewModel puzzlePopup, DecorationCellServices services)
    : DecorationCellViewModel(scenery, elementId, services)
{
    private readonly CofPuzzle? puzzle = services.DecorationManager.ExtraSceneries.PuzzleOf(scenery);

    public override string ButtonText =>
        CurrentState == DecorationCellState.UnlockInProgress ? $"{puzzle!.UnlockedPuzzleElementsCount}/{puzzle.PuzzleElementsCount}" : base.ButtonText;

    protected override bool IsUnlocked => puzzle is { IsCompleted: true };

    protected override bool IsWaitingForClaim => decorationManager.ExtraSceneries.ClaimableIds.Contains(scenery.Id);

    protected override DecorationCellState LockedState => puzzle is null ? DecorationCellState.Locked : DecorationCellState.UnlockInProgress;

    protected override string UnlockDescription => $"{ScriptLocalization.GENERAL.UNLOCKS_AT}\n{ScriptLocalization.GENERAL_UNLOCK.COOKIES_OF_FORTUNE}";

    public override void HandleEventOnButtonTap()
    {
        if (puzzlePopup.IsOnItsWay)
            return;
        if (CurrentState == DecorationCellState.UnlockInProgress)
            puzzlePopup.OpenPuzzlePopup(puzzle!, null);
        else
            base.HandleEventOnButtonTap();
    }

    protected override void Claim()
    {
        decorationManager.ExtraSceneries.ClaimDecoration(scenery.Id);
        puzzlePopup.OpenAfterApplause(puzzle!, ShowAtOnce);
    }
}

/// <summary>Drawn after a restoration.</summary>
public sealed class RestorationItemCellViewModel(RestorationItemData item, int elementId, ICKGManager ckgManager, DecorationCellServices services)
    : DecorationCellViewModel(item, elementId, services)
{
    private IRestorationItemsDataSource Items => decorationManager.RestorationItems;

    protected override bool IsUnlocked => Items.UnlockedIds.Contains(item.Id);

    protected override bool IsWaitingForClaim => Items.ClaimableIds.Contains(item.Id);

    protected override string UnlockDescription => $"{ScriptLocalization.GENERAL.UNLOCKS_AT}\n{ScriptLocalization.GENERAL.RESTORATION}";

    protected override void Claim() => Items.RemoveClaimedItem(item.Id);

    protected override void Show() => SetShown(true);

    protected override void Hide() => SetShown(false);

    /// <summary>The collection knows which pet is out.</summary>
    private void SetShown(bool isShown)
    {
        if (ckgManager.FindCkgById(item.Id) is { Type: Progress.Tracking.CkgType.Pet } pet)
            pet.SetDisplayed(isShown);
        else if (isShown)
            base.Show();
        else
            base.Hide();
    }
}
