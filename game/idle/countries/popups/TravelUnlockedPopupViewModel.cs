using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Idle.Countries.Popups;

/// <summary>Announces that the plane is ready, as soon as nobody else has the restaurant, and leads to the countries.</summary>
public sealed class TravelUnlockedPopupViewModel : InfoPopupViewModel
{
    private readonly TravelPopupViewModel travelPopup;

    public TravelUnlockedPopupViewModel(
        ITravelAgency travelAgency, Occupancy restaurant, TravelPopupViewModel travelPopup, IAudioManager audioManager)
        : base(audioManager)
    {
        this.travelPopup = travelPopup;
        travelAgency.TravelUnlockedStream.SelectMany(_ => restaurant.WhenFree()).Subscribe(_ => OpenPopup()).AddToDisposeBag(disposeBag);
    }

    protected override void OnButtonTap()
    {
        base.OnButtonTap();
        travelPopup.OpenPopup();
    }
}
