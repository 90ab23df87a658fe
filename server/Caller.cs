namespace Sizzlecrest.Server;

/// <summary>Who asks, by the headers of the request.</summary>
internal readonly record struct Caller(string Device, string Installation)
{
    public static readonly IResult Unknown = Answers.Refuse(StatusCodes.Status400BadRequest, "The request doesn't say who sends it.");

    private const int LongestDevice = 64;

    /// <summary>Whether it says on which device the game runs.</summary>
    public bool HasDevice => Device.Length is > 0 and <= LongestDevice;

    public static Caller Read(HttpRequest request) => new(request.Headers["x-device-uuid"].ToString(), request.Headers["x-install-id"].ToString());
}
