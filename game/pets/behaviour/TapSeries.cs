namespace Sizzlecrest.Pets.Behaviour;

/// <summary>Taps that quickly follow each other count together.</summary>
internal sealed class TapSeries
{
    // Whoever never stops tapping wants to see something, too.
    private const float Longest = 2;
    private int taps;
    private float left;
    private float age;

    public bool IsOpen => taps > 0;

    /// <param name="seconds">How long it waits for a further tap.</param>
    /// <param name="waitsForLast">Counts until there was no tap for so long, instead of so long from the first one.</param>
    public void Tap(float seconds, bool waitsForLast)
    {
        if (taps == 0)
            age = 0;
        if (taps++ == 0 || waitsForLast)
            left = seconds;
    }

    /// <summary>The number of taps in the moment when the series ends, otherwise 0.</summary>
    public int Advance(float seconds)
    {
        (left, age) = (left - seconds, age + seconds);
        if (taps == 0 || (left > 0 && age < Longest))
            return 0;
        var counted = taps;
        taps = 0;
        return counted;
    }
}
