namespace Sizzlecrest.Composition;

/// <summary>How a game begins that has no progress yet.</summary>
/// <param name="Country">Where, if not where the rules say.</param>
/// <param name="IsGuided">Somebody shows the player around.</param>
public sealed record NewGame(Country? Country = null, bool IsGuided = true);
