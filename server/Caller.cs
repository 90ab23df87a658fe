using System.Net.Sockets;

namespace Sizzlecrest.Server;

/// <summary>Who asks, by the headers of the request.</summary>
internal readonly record struct Caller(string Device, string Installation)
{
    public static readonly IResult Unknown = Answers.Refuse(StatusCodes.Status400BadRequest, "The request doesn't say who sends it.");

    private const int LongestDevice = 64;

    /// <summary>Whether it says on which device the game runs.</summary>
    public bool HasDevice => Device.Length is > 0 and <= LongestDevice;

    public static Caller Read(HttpRequest request) => new(request.Headers["x-device-uuid"].ToString(), request.Headers["x-install-id"].ToString());

    /// <summary>Whose requests are counted together: whoever has one address of the long kind has all that begin with the same half.</summary>
    public static string LineOf(HttpRequest request) => request.HttpContext.Connection.RemoteIpAddress switch
    {
        null => "",
        { AddressFamily: AddressFamily.InterNetworkV6, IsIPv4MappedToIPv6: false } address => Convert.ToHexString(address.GetAddressBytes(), 0, 8),
        var address => address.MapToIPv4().ToString(),
    };
}
