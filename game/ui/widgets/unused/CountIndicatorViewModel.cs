/*
 * Keeps a badge's text, its flag for the maximum and its visibility in three subjects that
 * remember their latest value. The owner pushes through the observers and the view listens to the
 * streams. A late subscriber first gets the current value.
 */
namespace Sizzlecrest.Ui.Widgets.Unused;

/// <summary>How many there are. The owning cell pushes what has changed.</summary>
public class CountIndicatorViewModel(string text, bool isMaxed, ResponsiveUiRules rules, bool isActive)
{
    private readonly BehaviorSubject<string> textChangeSubject = new(text);
    private readonly BehaviorSubject<bool> iconChangeSubject = new(isMaxed);
    private readonly BehaviorSubject<bool> activationSubject = new(isActive);

    /// <summary>
    /// Passes equal texts on as well, so pushing the same text again makes the view size the badge
    /// again.
    /// </summary>
    public IObservable<string> TextChangeStream => textChangeSubject.AsObservable();

    public IObserver<string> TextChangeObserver => textChangeSubject;

    /// <summary>Whether there can't be more.</summary>
    public IObservable<bool> IconChangeStream => iconChangeSubject.DistinctUntilChanged();

    public IObserver<bool> IconChangeObserver => iconChangeSubject;

    public IObservable<bool> ActivationStream => activationSubject.AsObservable();

    public IObserver<bool> ActivationObserver => activationSubject;

    public ResponsiveUiRules Rules { get; set; } = rules;
}
