using System.Collections;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Ui.Effects;

/// <summary>Keeps a figure in the background idling; now and then it does something else.</summary>
public sealed class BackgroundAnimationsController : Component
{
    private readonly WeightedRandomPicker weightedRandomPicker = new();

    public string IdleAnimationName { get; set; } = "idle";

    /// <summary>The shortest time, in seconds, from the end of one such moment to the next.</summary>
    public float ThresholdTimeMin { get; set; } = 5;

    public float ThresholdTimeMax { get; set; } = 12;

    /// <summary>Weights of the other animations, in the figure's own order; none makes all equally likely.</summary>
    public List<float> DifferentAnimationProbabilities { get; set; } = [];

    protected override void OnEnable()
    {
        base.OnEnable();
        var figure = Owner.Require<RigPlayer>();
        var others = figure.Figure.Rig.Clips.Keys.Where(name => name != IdleAnimationName).ToList();
        if (others.Count == 0)
            figure.Play(IdleAnimationName, loops: true);
        else
            StartRoutine(Live(new(figure), others, ProbabilitiesFor(others.Count)));
    }

    private IEnumerator Live(SkeletalAnimationPlayer player, List<string> others, List<float> probabilities)
    {
        var next = Stage.Time.Now + ThresholdTime();
        while (true)
        {
            yield return player.PlayAnimation(IdleAnimationName, false);
            if (Stage.Time.Now < next)
                continue;
            yield return player.PlayAnimation(others[weightedRandomPicker.PickRandomElement(probabilities)], false);
            next = Stage.Time.Now + ThresholdTime();
        }
    }

    private float ThresholdTime() => float.Lerp(ThresholdTimeMin, ThresholdTimeMax, Stage.Random.NextSingle());

    private List<float> ProbabilitiesFor(int count)
    {
        if (DifferentAnimationProbabilities.Count == count)
            return DifferentAnimationProbabilities;
        if (DifferentAnimationProbabilities.Count > 0)
            Log.Error($"number of probabilities does not match number of animations in {Name}");
        return [.. Enumerable.Repeat(1f, count)];
    }
}
