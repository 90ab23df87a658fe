namespace Sizzlecrest.Core.Common;

/// <summary>
/// What a static class keeps for one run of the game: games that run side by side, as in tests, don't see each other's.
/// It belongs to whoever asks first and to all code called from there.
/// </summary>
public sealed class PerRun<T> where T : class, new()
{
    private readonly AsyncLocal<T?> value = new();

    public T Value => value.Value ??= new T();
}
