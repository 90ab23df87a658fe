using System.Reactive.Linq;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Idle.Countries.Popups;

/// <summary>Announces that the plane is ready, as soon as no other popup is open, and leads to the countries.</summary>
public sealed class TravelUnlockedPopupViewModel : InfoPopupViewModel
{
    private readonly TravelPopupViewModel travelPopup;

    public TravelUnlockedPopupViewModel(
        ITravelAgency travelAgency, IPopupsManager popupsManager, TravelPopupViewModel travelPopup, IAudioManager audioManager)
        : base(audioManager)
    {
        this.travelPopup = travelPopup;
        travelAgency.TravelUnlockedStream.SelectMany(_ => popupsManager.WhenAlone()).Subscribe(_ => OpenPopup()).AddToDisposeBag(disposeBag);
    }

    protected override void OnButtonTap()
    {
        base.OnButtonTap();
        travelPopup.OpenPopup();
    }
}
