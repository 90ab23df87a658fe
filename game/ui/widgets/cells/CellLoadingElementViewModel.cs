namespace Sizzlecrest.Ui.Widgets;

/// <summary>How far something is on its way to a target. The bar never looks quite empty.</summary>
public class CellLoadingElementViewModel(float targetValue, float minimumValue)
{
    private readonly BehaviorSubject<float> progressChangeSubject = new(0);
    private float targetValue = targetValue;
    private float currentValue;

    /// <summary>The part that is filled.</summary>
    public IObservable<float> ProgressChangeStream => progressChangeSubject.AsObservable();

    public void SetTarget(float targetValue)
    {
        this.targetValue = targetValue;
        UpdateProgress();
    }

    public void SetProgress(float currentValue)
    {
        this.currentValue = currentValue;
        UpdateProgress();
    }

    public void UpdateProgress() => progressChangeSubject.OnNext(Math.Max(minimumValue, currentValue / targetValue));
}
