namespace Sizzlecrest.Server;

internal static class Answers
{
    public static readonly IResult TooMany = Refuse(StatusCodes.Status429TooManyRequests, "Too many new players at once. Please wait an hour.");

    /// <summary>What every refused request gets: the reason is shown to the player.</summary>
    public static IResult Refuse(int status, string reason) => Results.Json(new { error = true, reason }, statusCode: status);
}
