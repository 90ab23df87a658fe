namespace Sizzlecrest.Server;

internal static class Answers
{
    /// <summary>What every refused request gets: the reason is shown to the player.</summary>
    public static IResult Refuse(int status, string reason) => Results.Json(new { error = true, reason }, statusCode: status);
}
