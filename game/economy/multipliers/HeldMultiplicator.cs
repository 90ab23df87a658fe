namespace Sizzlecrest.Economy.Multipliers;

/// <summary>The factor of one running boost: it counts while it is held, and only once.</summary>
public sealed class HeldMultiplicator(IMultiplicationManager multiplicationManager, MultiplicationSource source, MultiplicationTarget target)
{
    private Multiplicator? held;

    public MultiplicationSource Source => source;

    public void Hold(double value)
    {
        Release();
        held = new(value, source, target, MultiplicatorType.Periodical);
        multiplicationManager.AddMultiplier(held);
    }

    public void Release()
    {
        if (held is not { } released)
            return;
        held = null;
        multiplicationManager.RemoveMultiplier(released);
    }
}
