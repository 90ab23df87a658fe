/*
 * Subscribes to the button on its own object as soon as the dependencies are injected, and drops
 * the subscription when the object is destroyed.
 */
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Idle.Countries.Popups;

/// <summary>Leads to the other countries, or says that it's too early.</summary>
public sealed class TravelButtonController : UIElement
{
    private readonly DisposeBag disposeBag = new();

    public void ConstructWithInjection(ITravelAgency travelAgency, TravelPopupViewModel travelPopup, TravelLockedPopupViewModel lockedPopup) =>
        Owner.Require<ReactiveButtonView>().Tap.Subscribe(_ =>
        {
            // Asked at each tap, so an unlocking during play counts without a new subscription.
            if (travelAgency.TravelingUnlocked)
                travelPopup.OpenPopup();
            else
                lockedPopup.OpenPopup();
        }).AddToDisposeBag(disposeBag);

    protected override void OnDestroy()
    {
        disposeBag.ClearDisposables();
        base.OnDestroy();
    }
}
