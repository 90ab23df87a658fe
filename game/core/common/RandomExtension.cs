namespace Sizzlecrest.Core.Common;

/// <summary>Chances drawn from the stage's own generator, so that a test can repeat them.</summary>
public static class RandomExtension
{
    private static Random Random => Stage.Current.Random;

    /// <summary>-1 or +1.</summary>
    public static int RandomSign() => Random.Next(0, 2) * 2 - 1;

    /// <summary>0 to <paramref name="maxValue"/> - 1.</summary>
    public static int NextRandom(int maxValue) => Random.Next(maxValue);

    public static void Shuffle<T>(this Random rng, IList<T> list)
    {
        for (var left = list.Count; left > 1;)
        {
            var picked = rng.Next(left--);
            (list[left], list[picked]) = (list[picked], list[left]);
        }
    }

    public static int RandomIndexFromCollection<T>(IList<T> collection) => Random.Next(0, collection.Count);

    public static T RandomItemFromCollection<T>(IList<T> collection) => collection[RandomIndexFromCollection(collection)];
}
