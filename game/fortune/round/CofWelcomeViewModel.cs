using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Fortune.Round;

/// <summary>Tells the rules before the first cookie, and what there is to win in this restaurant.</summary>
public sealed class CofWelcomeViewModel
{
    private readonly BehaviorSubject<bool> activeSubject = new(true);
    private readonly Subject<Unit> dismissSubject = new();
    private readonly Subject<Unit> laterSubject = new();
    private readonly NewestButton button;
    private readonly NewestButton laterButton;
    private readonly string worthOfSecond;

    /// <param name="worthOfSecond">In coins, which most prizes depend on.</param>
    /// <param name="canWait">The round hasn't begun, so there is a way back.</param>
    public CofWelcomeViewModel(string worthOfSecond, bool canWait)
    {
        (this.worthOfSecond, CanWait) = (worthOfSecond, canWait);
        (button, laterButton) = (new(ButtonPressed), new(() => laterSubject.OnNext(Unit.Default)));
    }

    public bool CanWait { get; }

    /// <summary>Starts with the current value.</summary>
    public IObservable<bool> ActiveStream => activeSubject.AsObservable();

    public IObservable<Unit> DismissStream => dismissSubject.AsObservable();

    /// <summary>The player would rather play another time, or elsewhere.</summary>
    public IObservable<Unit> LaterStream => laterSubject.AsObservable();

    public string Title => ScriptLocalization.COF_WELCOME.TITLE;

    public string ButtonText => ScriptLocalization.COF_WELCOME.BUTTON;

    public string LaterButtonText => ScriptLocalization.COF_WELCOME.LATER;

    /// <param name="index">The line, from 1.</param>
    public string Description(int index) => Translations.Get($"COF/WELCOME/DESCRIPTION{index}").Replace("#1", worthOfSecond);

    public void SetEnabled(bool enabled) => activeSubject.OnNext(enabled);

    public ReactiveButtonViewModel CreateButtonViewModel() => button.Create();

    public ReactiveButtonViewModel CreateLaterButtonViewModel() => laterButton.Create();

    public void ButtonPressed()
    {
        SetEnabled(false);
        dismissSubject.OnNext(Unit.Default);
    }
}
