using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Idle.Countries.Popups;

/// <summary>Says how the other countries come within reach.</summary>
public sealed class TravelLockedPopupViewModel(IAudioManager audioManager, TravelData travelData) : BasePopupWithDisablingLayerViewModel(audioManager)
{
    /// <summary>The chefery level at which they are.</summary>
    public int Level => travelData.TravelUnlockLevel;

    public ReactiveButtonViewModel CreateViewModelForCloseButton() => ButtonThat(HidePopup);
}
