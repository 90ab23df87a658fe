using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Fortune.Round;

/// <summary>Tells the rules before the first cookie.</summary>
public sealed class CofWelcomeViewModel
{
    private readonly BehaviorSubject<bool> activeSubject = new(true);
    private readonly Subject<Unit> dismissSubject = new();
    private readonly NewestButton button;
    private readonly string worthOfSecond;

    /// <param name="worthOfSecond">In coins, which most prizes depend on.</param>
    public CofWelcomeViewModel(string worthOfSecond) => (this.worthOfSecond, button) = (worthOfSecond, new(ButtonPressed));

    /// <summary>Starts with the current value.</summary>
    public IObservable<bool> ActiveStream => activeSubject.AsObservable();

    public IObservable<Unit> DismissStream => dismissSubject.AsObservable();

    public string Title => ScriptLocalization.COF_WELCOME.TITLE;

    public string ButtonText => ScriptLocalization.COF_WELCOME.BUTTON;

    /// <param name="index">The line, from 1.</param>
    public string Description(int index) => Translations.Get($"COF/WELCOME/DESCRIPTION{index}").Replace("#1", worthOfSecond);

    public void SetEnabled(bool enabled) => activeSubject.OnNext(enabled);

    public ReactiveButtonViewModel CreateButtonViewModel() => button.Create();

    public void ButtonPressed()
    {
        SetEnabled(false);
        dismissSubject.OnNext(Unit.Default);
    }
}
