using System.Reactive.Disposables;
using Sizzlecrest.Events.Shows;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Ui.Input;

namespace Sizzlecrest.Events.Orders;

/// <summary>The ticket of an order: once it's tapped, it counts the chef's chops.</summary>
public sealed class SpecialOrder : Component
{
    private readonly Subject<Unit> tappedSubject = new();
    private readonly Subject<bool> succeededSubject = new();
    private readonly Subject<float> durationSubject = new();
    private SpecialOrderBanner specialOrderBanner = null!;
    private SideEntrance entrance = null!;
    private IChef chef = null!;
    private IObservable<string> reminders = null!;
    private IDisposable? chefChopDisposable;
    private int chopsToDo;
    private int chopsLeft;
    private double startTime;

    /// <summary>The player takes the order.</summary>
    public IObservable<Unit> SpecialOrderTappedStream => tappedSubject.AsObservable();

    /// <summary>The seconds that the order took, right before its success.</summary>
    public IObservable<float> SpecialOrderDurationStream => durationSubject.AsObservable();

    public IObservable<bool> SpecialOrderSucceededStream => succeededSubject.AsObservable();

    /// <summary>It hangs in the restaurant, or is on its way there.</summary>
    public bool IsShown => entrance.IsInside;

    /// <summary>The player has taken it, and chops for it.</summary>
    public bool IsCounting => chefChopDisposable is not null;

    /// <param name="chef">Whose chops count.</param>
    /// <param name="reminders">What the player has to do for them.</param>
    public void Initialize(IChef chef, IObservable<string> reminders)
    {
        (this.chef, this.reminders) = (chef, reminders);
        specialOrderBanner = Owner.Require<SpecialOrderBanner>();
        entrance = Owner.Require<SideEntrance>();
        Owner.Require<TapDetector>().OnTap += OnTap;
    }

    public void InitializeOrderWithData(SpecialOrderData data, int tapsRequired, bool isNewRecipe)
    {
        Forfeit();
        chopsLeft = chopsToDo = tapsRequired;
        specialOrderBanner.InitializeWithData(data, isNewRecipe);
    }

    /// <summary>Makes room, or comes.</summary>
    public void SetAside(bool isAside)
    {
        if (isAside)
            entrance.Leave();
        else if (!IsShown)
            entrance.Enter();
    }

    /// <summary>Stops counting.</summary>
    public void Forfeit()
    {
        chefChopDisposable?.Dispose();
        chefChopDisposable = null;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Forfeit();
    }

    private void OnTap()
    {
        // On its way out it's no longer for sale; an order that runs is only tapped in haste.
        if (!IsShown || chopsLeft == 0 || IsCounting)
            return;
        startTime = Stage.Time.Now;
        specialOrderBanner.SetInProgressAnim();
        chefChopDisposable = new CompositeDisposable(reminders.Subscribe(specialOrderBanner.ShowReminder), chef.ChopStream.Subscribe(_ => OnChop()));
        tappedSubject.OnNext(Unit.Default);
    }

    private void OnChop()
    {
        // One stroke of the blender may bring more chops than are left.
        if (chopsLeft == 0)
            return;
        chopsLeft--;
        specialOrderBanner.ShowProgress(1 - (float)chopsLeft / chopsToDo);
        if (chopsLeft > 0)
            return;
        Forfeit();
        durationSubject.OnNext((float)(Stage.Time.Now - startTime));
        succeededSubject.OnNext(true);
    }
}
