using System.Numerics;
using System.Reactive.Disposables;
using Sizzlecrest.Economy.Deals;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Idle.Kitchenups;

/// <summary>Serves the cloches that rewards lie under.</summary>
public interface IServingPlatterManager
{
    /// <summary>Where the reward of the current platter comes from.</summary>
    Vector2 CurrentPlatterPosition { get; }

    bool VipBreakfastInProgress { get; }

    /// <summary>Emits for each cloche that was opened.</summary>
    IObservable<Unit> ClocheOpenedStream { get; }

    /// <summary>The stars of each cloche that had some.</summary>
    IObservable<double> StarsFromClocheStream { get; }

    /// <summary>Serves so many that open by themselves. It may come before the restaurant has opened.</summary>
    void CommenceVipBreakfast(int numberOfCloches);
}

/// <summary>A number of cloches in a row.</summary>
public sealed class VipBreakfast(
    KitchenUpModel model,
    IResourcesLoader resourcesLoader,
    IPopupsManager popupsManager,
    IServingPlatterManager servingPlatterManager,
    IStarsLimit starsLimit) : KitchenUp(model, KitchenUpBehaviourType.Periodical, resourcesLoader)
{
    private readonly Subject<Unit> clochesChangeSubject = new();
    private readonly SerialDisposable clocheOpenedStreamSubscription = new();

    public int RemainingCloches { get; private set; }

    public override bool Purchased => RemainingCloches > 0;

    public override IObservable<Unit> ChangeStream => clochesChangeSubject.Merge(starsLimit.StarsFromClochesAvailabilityChangeStream.Select(_ => Unit.Default));

    /// <summary>Paid cloches count from this moment, and are served once nothing hides them.</summary>
    public override void ActivateKitchenUp()
    {
        SetRemaining((int)Value);
        popupsManager.CloseAllActivePopups(() => Serve(RemainingCloches));
    }

    /// <summary>Goes on with the cloches that were left.</summary>
    public void Serve(int cloches)
    {
        SetRemaining(cloches);
        clocheOpenedStreamSubscription.Disposable = servingPlatterManager.ClocheOpenedStream.Take(cloches).Subscribe(_ => SetRemaining(RemainingCloches - 1));
        servingPlatterManager.CommenceVipBreakfast(cloches);
    }

    /// <summary>Nobody pays for stars that aren't there.</summary>
    protected override string GetDescription() =>
        Fill(starsLimit.DailyStarsLimitExceeded ? ScriptLocalization.KITCHEN_UPS_DESCRIPTIONS.VIP_BREAKFAST_WITHOUT_STARS : Label.Description, Value);

    private void SetRemaining(int cloches)
    {
        RemainingCloches = cloches;
        clochesChangeSubject.OnNext(Unit.Default);
    }
}
