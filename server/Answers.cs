/*
 * Builds the JSON answers that endpoints share, with refusals going through Refuse.
 */
namespace Sizzlecrest.Server;

internal static class Answers
{
    public static readonly IResult TooMany = Refuse(StatusCodes.Status429TooManyRequests, "Too many new players at once. Please wait an hour.");

    public static readonly IResult Stranger = Refuse(StatusCodes.Status401Unauthorized, "This progress has moved to another device.");

    /// <summary>
    /// Null stands for a move that isn't allowed, such as a claim while a cockroach lives, and
    /// becomes a 409; a repeated move still gets its state.
    /// </summary>
    public static IResult Game(CookieAnswer? answer) =>
        answer is null ? Refuse(StatusCodes.Status409Conflict, "This isn't possible now.") : Results.Json(answer, CookieRules.Format);

    /// <summary>What every refused request gets: the reason is shown to the player.</summary>
    public static IResult Refuse(int status, string reason) => Results.Json(new { error = true, reason }, statusCode: status);
}
