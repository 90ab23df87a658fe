namespace Sizzlecrest.Desktop;

/// <summary>
/// Clears new objects away after a frame that had little to do. Left alone, .NET does it as soon as its limit is reached, and that is
/// mostly where much is made: while something opens, in the very frame that already takes the longest.
/// </summary>
internal sealed class EarlyCollection
{
    /// <summary>In bytes. .NET waits for twice as much, as <c>Ahead.props</c> sets it.</summary>
    private const long Due = 3 << 20;

    /// <summary>Milliseconds of work that a frame may have had, for the next one to have time to spare.</summary>
    private const double LittleWork = 8;

    private long cleared;
    private int collections;

    /// <summary>Called once between two frames.</summary>
    public void Follow(FrameCost frame)
    {
        var allocated = GC.GetTotalAllocatedBytes();
        if (collections != GC.CollectionCount(0))
            Note(allocated);
        if (allocated - cleared < Due || frame.Own > LittleWork)
            return;
        // Older objects may be due as well. Without blocking, .NET leaves them to a collection beside the game.
        GC.Collect(0, GCCollectionMode.Forced, blocking: false);
        Note(allocated);
    }

    private void Note(long allocated)
    {
        cleared = allocated;
        collections = GC.CollectionCount(0);
    }
}
