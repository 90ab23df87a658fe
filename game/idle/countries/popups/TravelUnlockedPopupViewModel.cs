using System.Reactive.Linq;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Idle.Countries.Popups;

/// <summary>Announces that the plane is ready, as soon as no other popup is open, and leads to the countries.</summary>
public sealed class TravelUnlockedPopupViewModel : BasePopupViewModel
{
    private static readonly TimeSpan Breath = TimeSpan.FromSeconds(.1);

    public TravelUnlockedPopupViewModel(
        ITravelAgency travelAgency, IPopupsManager popupsManager, TravelPopupViewModel travelPopup, IAudioManager audioManager)
        : base(audioManager)
    {
        travelAgency.TravelUnlockedStream
            .SelectMany(_ => popupsManager.IsPopupsStackPopulated
                ? popupsManager.ActivePopupsStackPopulatedStream.Where(isPopulated => !isPopulated)
                    .Delay(Breath, Stage.Current.Scheduler).Where(_ => !popupsManager.IsPopupsStackPopulated).Take(1)
                : Observable.Return(false))
            .Subscribe(_ => OpenPopup()).AddToDisposeBag(disposeBag);
        CloseButtonViewModel.ButtonTapStream.Subscribe(_ =>
        {
            HidePopup();
            travelPopup.OpenPopup();
        }).AddToDisposeBag(disposeBag);
    }

    public ReactiveButtonViewModel CloseButtonViewModel { get; } = new();
}
