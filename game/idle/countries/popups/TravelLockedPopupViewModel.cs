using Sizzlecrest.Core.Common;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Idle.Countries.Popups;

/// <summary>Says how the other countries come within reach.</summary>
public sealed class TravelLockedPopupViewModel : BasePopupWithDisablingLayerViewModel
{
    public TravelLockedPopupViewModel(IAudioManager audioManager) : base(audioManager) =>
        CloseButtonViewModel.ButtonTapStream.Subscribe(_ => HidePopup()).AddToDisposeBag(disposeBag);

    public ReactiveButtonViewModel CloseButtonViewModel { get; } = new();
}
