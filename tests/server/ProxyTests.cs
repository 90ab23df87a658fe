using System.Net;
using System.Net.Http.Json;
using Sizzlecrest.Server;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Server;

public sealed class ProxyTests : IDisposable
{
    private readonly FakeDevice owner = new();
    private readonly HttpClient client = new();

    public void Dispose()
    {
        client.Dispose();
        owner.Dispose();
    }

    /// <param name="proxies">Those that the server was told of.</param>
    /// <param name="stranger">Whom ten requests with a wrong password seem to come from; the first address changes each time.</param>
    /// <param name="player">Whom the right password seems to come from.</param>
    [Theory]
    [InlineData("127.0.0.1", "203.0.113.1", "203.0.113.2", HttpStatusCode.OK)]
    [InlineData("127.0.0.1", "198.51.100.{0}, 203.0.113.1", "203.0.113.1", HttpStatusCode.TooManyRequests)]
    [InlineData("::ffff:127.0.0.1 10.0.0.7", "198.51.100.{0}, 203.0.113.1, 10.0.0.7", "203.0.113.1, 10.0.0.7", HttpStatusCode.TooManyRequests)]
    [InlineData("::ffff:127.0.0.1 10.0.0.7", "203.0.113.1, 10.0.0.7", "203.0.113.2, 10.0.0.7", HttpStatusCode.OK)]
    [InlineData("127.0.0.1", "2001:db8::{0}", "::ffff:203.0.113.2", HttpStatusCode.OK)]
    [InlineData("127.0.0.1", "2001:db8::{0}", "2001:db8::99", HttpStatusCode.TooManyRequests)]
    [InlineData("", "198.51.100.{0}", "203.0.113.2", HttpStatusCode.TooManyRequests)]
    [InlineData("203.0.113.9", "198.51.100.{0}", "203.0.113.2", HttpStatusCode.TooManyRequests)]
    public async Task Only_the_named_proxies_are_believed_who_asks(string proxies, string stranger, string player, HttpStatusCode expected)
    {
        using var server = await GameServer.StartAsync(owner.DataFolder, proxies: [.. proxies.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(IPAddress.Parse)]);
        await Send("sign_up", "so secret", player);
        for (var guess = 0; guess < 10; guess++)
            Assert.Equal(HttpStatusCode.Unauthorized, await Send("log_in", $"guess {guess}", string.Format(null, stranger, guess)));
        Assert.Equal(expected, await Send("log_in", "so secret", player));

        async Task<HttpStatusCode> Send(string how, string password, string origin)
        {
            using var request = new HttpRequestMessage(HttpMethod.Post, $"{server.Address}/api/v1/account/{how}")
            {
                Headers = { { "X-Forwarded-For", origin } },
                Content = JsonContent.Create(new { email = "anna@example.com", password }),
            };
            using var reply = await client.SendAsync(request);
            return reply.StatusCode;
        }
    }
}
