using System.Collections.Concurrent;
using Sizzlecrest.Engine.Resources;

namespace Sizzlecrest.Tests.Support;

/// <summary>What comes with the game, handed on from test to test, so that a file is read once and not for every game.</summary>
internal static class SharedAssets
{
    private static readonly ConcurrentBag<Assets> Free = [];

    /// <summary>Nobody else has it until it is given back.</summary>
    public static Assets Take() => Free.TryTake(out var assets) ? assets : new Assets(Assets.FindFolder());

    public static void GiveBack(Assets assets) => Free.Add(assets);
}
