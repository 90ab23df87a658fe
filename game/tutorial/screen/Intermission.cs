using System.Reactive.Disposables;
using Sizzlecrest.Account.Settings;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Tutorial.Screen;

/// <summary>
/// Whoever has a restaurant already wants to log in, and not to be shown around first: the way to the settings stays open. While
/// the player is there the guide waits out of sight, and then goes on as he was.
/// </summary>
public sealed class Intermission : SubscribingComponent
{
    private const float FadeSeconds = .15f;

    /// <summary>The gear lies before the guide and whatever keeps fingers away; popups before all that he has left bright.</summary>
    private const int GearOrder = 110, PopupsOrder = 90;

    private readonly BehaviorSubject<bool> isOn = new(false);
    private Occupancy restaurant = null!;
    private IScreenBlocker screenBlocker = null!;
    private Raised gear = null!;
    private Raised popups = null!;
    private UiGroup guide = null!;

    public bool IsOn => isOn.Value;

    /// <summary>At once, or when the player has come back.</summary>
    public IObservable<Unit> IsOver => isOn.Where(on => !on).Take(1).Select(_ => Unit.Default);

    public static SceneObject Build() => Box().Named("Intermission").With<Intermission>();

    public void ConstructWithInjection(SettingsPopupViewModel settings, Occupancy restaurant, GUIController gui, PopupLayers layers, IScreenBlocker screenBlocker)
    {
        (this.restaurant, this.screenBlocker) = (restaurant, screenBlocker);
        (gear, popups) = (Raise(gui.Hud.Settings, GearOrder), Raise(layers.Owner, PopupsOrder));
        guide = Owner.Parent!.Add<UiGroup>();
        // Whatever opens from the settings belongs to them, but not what the guide opens afterwards.
        var isBack = restaurant.Watch(Occupant.Popup).Where(isThere => !isThere).Take(1);
        var open = settings.PopupActiveStream.Where(isActive => isActive);
        open.Select(_ => isBack.Select(_ => false).StartWith(true)).Switch().Subscribe(on =>
        {
            guide.IsTouchable = !on;
            isOn.OnNext(on);
        }).AddToDisposeBag(disposeBag);
        // What the guide has covered stays out of reach until the settings cover it.
        var hasCome = settings.PopupShowAnimationEndStream.Merge(isBack.Select(_ => Unit.Default)).Take(1);
        open.Select(_ => Observable.Using(screenBlocker.Block, _ => hasCome)).Switch().Subscribe().AddToDisposeBag(disposeBag);
    }

    /// <summary>Keeps fingers from the game until it is disposed, but not from the settings.</summary>
    public IDisposable Block()
    {
        var block = new SerialDisposable();
        return new CompositeDisposable(isOn.Subscribe(on => block.Disposable = on ? null : screenBlocker.Block()), block);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        gear.IsEnabled = restaurant.Has(Occupant.Guide) && !restaurant.Has(Occupant.Popup | Occupant.Mirror | Occupant.Pots | Occupant.Sky);
        popups.IsEnabled = IsOn || guide.Alpha < 1;
        guide.Alpha = Math.Clamp(guide.Alpha + (IsOn ? -1 : 1) * Stage.Time.Delta / FadeSeconds, 0, 1);
    }

    private static Raised Raise(SceneObject thing, int order) => thing.Add<Raised>(raised => (raised.Order, raised.IsEnabled) = (order, false));
}
