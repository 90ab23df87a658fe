using Sizzlecrest.Engine.Animation;

namespace Sizzlecrest.Ui.Effects;

/// <summary>Keeps a figure in the background idling; now and then, at the end of a round, it does something else.</summary>
public sealed class BackgroundAnimationsController : Component
{
    private readonly WeightedRandomPicker weightedRandomPicker = new();
    private RigPlayer figure = null!;
    private List<string> others = [];
    private List<float> probabilities = [];
    private double next;

    public string IdleAnimationName { get; set; } = "idle";

    /// <summary>The shortest time, in seconds, from the end of one such moment to the next.</summary>
    public float ThresholdTimeMin { get; set; } = 5;

    public float ThresholdTimeMax { get; set; } = 12;

    /// <summary>Weights of the other animations, in the figure's own order; none makes all equally likely.</summary>
    public List<float> DifferentAnimationProbabilities { get; set; } = [];

    protected override void OnFirstEnable()
    {
        base.OnFirstEnable();
        figure = Owner.Require<RigPlayer>();
        others = [.. figure.Figure.Rig.Clips.Keys.Where(name => name != IdleAnimationName)];
        probabilities = ProbabilitiesFor(others.Count);
        figure.Completed += GoOn;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Idle();
    }

    private void GoOn(string clip)
    {
        if (clip != IdleAnimationName)
            Idle();
        else if (others.Count > 0 && Stage.Time.Now >= next)
            figure.Play(others[weightedRandomPicker.PickRandomElement(probabilities)], loops: false);
    }

    private void Idle()
    {
        figure.Play(IdleAnimationName, loops: true);
        next = Stage.Time.Now + float.Lerp(ThresholdTimeMin, ThresholdTimeMax, Stage.Random.NextSingle());
    }

    private List<float> ProbabilitiesFor(int count)
    {
        if (DifferentAnimationProbabilities.Count == count)
            return DifferentAnimationProbabilities;
        if (DifferentAnimationProbabilities.Count > 0)
            Log.Error($"number of probabilities does not match number of animations in {Name}");
        return [.. Enumerable.Repeat(1f, count)];
    }
}
