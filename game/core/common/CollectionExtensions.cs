namespace Sizzlecrest.Core.Common;

public static class ListExtensions
{
    public static T RandomElement<T>(this IList<T> list) => RandomExtension.RandomItemFromCollection(list);

    /// <summary>At most <paramref name="count"/> elements in random order, none of them twice.</summary>
    public static IList<T> GetRandomMaxElements<T>(this IList<T> list, int count)
    {
        List<T> drawn = [.. list];
        drawn.Shuffle();
        return drawn.GetRange(0, Math.Min(count, drawn.Count));
    }

    public static void Shuffle<T>(this IList<T> list) => Stage.Current.Random.Shuffle(list);

    /// <summary>A new list of copies of the elements.</summary>
    public static IList<T> Clone<T>(this IList<T> listToClone) where T : ICloneable =>
        listToClone.Select(item => (T)item.Clone()).ToList();
}

public static class EnumerableExtensions
{
    public static IEnumerable<T> WithoutLast<T>(this IEnumerable<T> source) => source.SkipLast(1);
}

/// <summary>For maps that hold values of any kind by name.</summary>
public static class DictionaryExtensions
{
    public static void Set(this IDictionary<string, object?> dictionary, string key, object? value) => dictionary[key] = value;

    /// <summary>Fails when the key is missing or holds something else.</summary>
    public static T? Get<T>(this IDictionary<string, object?> dictionary, string key) => (T?)dictionary[key];

    public static bool TryGet<T>(this IDictionary<string, object?> dictionary, string key, out T? value)
    {
        var found = dictionary.TryGetValue(key, out var held) && held is T;
        value = found ? (T?)held : default;
        return found;
    }
}

public static class ArrayExtensions
{
    public static T? Find<T>(this T[] array, Predicate<T> predicate) => Array.Find(array, predicate);

    /// <summary>The last element; unlike the library's own, nothing for an empty array.</summary>
    public static T? Last<T>(this T[] array) => array.Length > 0 ? array[^1] : default;
}

public static class StringToEnumParser
{
    /// <summary>The member with exactly that name; anything else fails, numbers included.</summary>
    public static T GetEnumFromString<T>(string name) where T : struct, Enum =>
        Enum.IsDefined(typeof(T), name) ? Enum.Parse<T>(name) : throw new ArgumentException($"{typeof(T).Name} has no '{name}'.", nameof(name));
}

/// <summary>Sets are equal when they hold the same elements.</summary>
public sealed class HashSetComparer<T> : IEqualityComparer<HashSet<T>>
{
    public bool Equals(HashSet<T>? x, HashSet<T>? y) => ReferenceEquals(x, y) || (x is not null && y is not null && x.SetEquals(y));

    public int GetHashCode(HashSet<T> obj)
    {
        var sum = 0;
        foreach (var item in obj)
            sum = unchecked(sum + (item?.GetHashCode() ?? 0));
        return sum;
    }
}
