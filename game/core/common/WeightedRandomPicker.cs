namespace Sizzlecrest.Core.Common;

public sealed class WeightedRandomPicker
{
    /// <summary>The index of the chosen weight; the weights need not add up to 1. An empty list gives -1.</summary>
    public int PickRandomElement(List<float> chances)
    {
        var drawn = Stage.Current.Random.NextSingle() * chances.Sum();
        var reached = 0f;
        for (var i = 0; i < chances.Count; i++)
        {
            reached += chances[i];
            if (drawn <= reached)
                return i;
        }
        return chances.Count - 1;
    }
}
