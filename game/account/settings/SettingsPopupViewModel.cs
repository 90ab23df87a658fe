using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Account.Settings;

/// <summary>The settings: a tab for each card, of which only the first can be chosen so far.</summary>
public sealed class SettingsPopupViewModel(IAudioManager audioManager) : BasePopupWithDisablingLayerViewModel(audioManager)
{
    private readonly BehaviorSubject<int> activeCardIndex = new(0);

    /// <summary>The card to show, and later changes.</summary>
    public IObservable<int> CardActivationStream => activeCardIndex.DistinctUntilChanged();

    public static bool CanChoose(int cardIndex) => cardIndex == 0;

    public override void OpenPopup()
    {
        activeCardIndex.OnNext(0);
        base.OpenPopup();
    }

    public void OnTabTap(int cardIndex)
    {
        if (CanChoose(cardIndex))
            activeCardIndex.OnNext(cardIndex);
    }
}
