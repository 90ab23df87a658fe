namespace Sizzlecrest.Ui.Widgets;

/// <summary>A callback and the seconds until the next one.</summary>
public readonly record struct SequenceStep(Action Action, float Duration);

/// <summary>Calls its steps in rhythm: a late frame makes the next wait shorter. Its owner updates it once a frame.</summary>
public sealed class Sequencer
{
    private readonly List<SequenceStep> sequence = [];
    private float waitTime;
    private int currentIndex;
    private bool isRunning;
    private bool shouldRepeat;

    public void AddStep(Action action, float duration) => sequence.Add(new(action, duration));

    /// <summary>Performs the first step at once.</summary>
    public void RunSequence(bool shouldRepeat)
    {
        (currentIndex, isRunning, this.shouldRepeat) = (0, true, shouldRepeat);
        PerformStep();
    }

    public void Update()
    {
        if (!isRunning)
            return;
        waitTime -= Stage.Current.Time.Delta;
        if (waitTime <= 0)
            PerformStep();
    }

    public void ClearSequence()
    {
        sequence.Clear();
        ResetValues();
    }

    public void ResetValues() => (isRunning, waitTime, currentIndex) = (false, 0, 0);

    private void PerformStep()
    {
        // First the state, then the action: it may clear the sequence or start it anew.
        var step = sequence[currentIndex++];
        waitTime += step.Duration;
        if (currentIndex == sequence.Count)
            (currentIndex, isRunning) = (0, shouldRepeat);
        step.Action();
    }
}
