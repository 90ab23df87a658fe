using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Fortune.Rewards;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Fortune.Round;

/// <summary>The cookie that was taken, and what is in it.</summary>
public sealed class CofCookieViewModel
{
    private readonly BehaviorSubject<bool> activeSubject;
    private readonly Subject<Unit> rewardDidShowSubject = new();
    private readonly CofCookieModel model;
    private readonly OnActionSfxCreator onCookieOpenCreator;
    private readonly NewestButton dismissButton;

    public CofCookieViewModel(bool visible, CofCookieModel model, IAudioManager audioManager)
    {
        activeSubject = new(visible);
        this.model = model;
        onCookieOpenCreator = new(audioManager, "Audio/SFXSmall/cookie_open");
        dismissButton = new(() => activeSubject.OnNext(false));
    }

    /// <summary>Starts with the current value; false once the player has seen enough.</summary>
    public IObservable<bool> ActiveStream => activeSubject.AsObservable();

    /// <summary>What is in it can be seen.</summary>
    public IObservable<Unit> RewardDidShowStream => rewardDidShowSubject.AsObservable();

    public Picture? BonusIcon => model.Icon;

    public bool IsPuzzle => model.IsPuzzle;

    public bool HasValue => ValueString.Length > 0;

    public string ValueString => model.Value;

    public string BonusDescription => model.Description;

    public ReactiveButtonViewModel CreateAndSetupDismissButtonViewModel() => dismissButton.Create();

    public void PlayCookieOpenSound() => onCookieOpenCreator.CreateSoundWithoutStream(Unit.Default);

    /// <summary>Called by the view.</summary>
    public void RewardDidShow() => rewardDidShowSubject.OnNext(Unit.Default);
}
