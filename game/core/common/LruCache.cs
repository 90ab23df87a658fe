/*
 * Keeps a limited number of entries in a linked list, the last used in front, and drops the one at
 * the back on overflow. Contains remembers the node it finds, and GetValue reads only from that
 * node.
 */
namespace Sizzlecrest.Core.Common;

public interface ICache<Key, Value>
{
    /// <summary>Only right after <see cref="Contains"/> has found the same key.</summary>
    Value GetValue(Key key);

    bool Contains(Key key);

    void AddValue(Key key, Value value);
}

/// <summary>Keeps the entries that were used last.</summary>
public sealed class LruCache<Key, Value>(int cacheSize) : ICache<Key, Value>
{
    private readonly LinkedList<KeyValuePair<Key, Value>> cacheList = [];
    private LinkedListNode<KeyValuePair<Key, Value>>? recentlyCheckedItem;

    public int CacheSize { get; } = cacheSize;

    /// <summary>
    /// Looking alone leaves the order as it is; only reading or adding moves an entry to the front.
    /// </summary>
    public bool Contains(Key key)
    {
        for (var node = cacheList.First; node is not null; node = node.Next)
        {
            if (!AreEqual(node.Value.Key, key))
                continue;
            recentlyCheckedItem = node;
            return true;
        }
        return false;
    }

    public Value GetValue(Key key)
    {
        // A node taken off the list has no List, so an entry dropped since the check is refused.
        if (recentlyCheckedItem is not { List: not null } node || !AreEqual(node.Value.Key, key))
            throw new InvalidOperationException("Trying to get value without checking fot existence");
        cacheList.Remove(node);
        cacheList.AddFirst(node);
        return node.Value.Value;
    }

    public void AddValue(Key key, Value value)
    {
        if (Contains(key))
            cacheList.Remove(recentlyCheckedItem!);
        cacheList.AddFirst(new KeyValuePair<Key, Value>(key, value));
        // With size 2, adding A and B, reading A and adding C drops B.
        if (cacheList.Count > CacheSize)
            cacheList.RemoveLast();
    }

    private static bool AreEqual(Key one, Key other) => EqualityComparer<Key>.Default.Equals(one, other);
}
