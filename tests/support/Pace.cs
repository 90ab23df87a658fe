namespace Sizzlecrest.Tests.Support;

/// <summary>Holds simulated play to the curve that the balance was made for.</summary>
public static class Pace
{
    /// <summary>A third more or less is the player's own way.</summary>
    public static void AssertNear(double expected, double actual, string what) =>
        Assert.True(Math.Abs(actual - expected) <= expected / 3, $"{what}: {actual:0.#}, expected about {expected}");
}
