/*
 * Runs a GameServer over real HTTP and checks how it ties installations to devices, limits
 * registrations, serves rules and explains refusals, and how it behaves when started inside a
 * game. Each test gets its own folder, server and stopped clock from InitializeAsync. Requests
 * mostly go through Ask, with Install to obtain a token and Check to see whether a device may use
 * it. Tests that restart the server dispose of the old one and put the new one into the same
 * field, so that Ask and DisposeAsync reach the one that is running.
 */
using System.Net;
using System.Net.Http.Json;
using System.Net.Sockets;
using System.Text.Json;
using Microsoft.Extensions.Time.Testing;
using Sizzlecrest.Server;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Server;

public sealed class GameServerTests : IAsyncLifetime
{
    private readonly FakeDevice owner = new();
    private readonly FakeTimeProvider clock = new(new DateTimeOffset(2026, 3, 1, 12, 30, 0, TimeSpan.Zero));
    private readonly HttpClient client = new();
    private GameServer server = null!;

    public async ValueTask InitializeAsync() => server = await GameServer.StartAsync(owner.DataFolder, clock: clock);

    /// <summary>
    /// Only the server now in the field is disposed here; a test that replaces it has to dispose of
    /// the earlier one itself.
    /// </summary>
    public ValueTask DisposeAsync()
    {
        server.Dispose();
        client.Dispose();
        owner.Dispose();
        return ValueTask.CompletedTask;
    }

    /// <summary>
    /// Null leaves the header out altogether, which the tests on wrong requests need.
    /// </summary>
    private async Task<HttpResponseMessage> Ask(string path, string? device = "phone", string? token = null, HttpMethod? method = null)
    {
        using var request = new HttpRequestMessage(method ?? HttpMethod.Get, $"{server.Address}/{path}");
        if (device is not null)
            request.Headers.Add("x-device-uuid", device);
        if (token is not null)
            request.Headers.Add("x-install-id", token);
        return await client.SendAsync(request);
    }

    /// <summary>
    /// Registers under Ask's default device, so the token belongs to "phone".
    /// </summary>
    private async Task<string> Install() =>
        (await (await Ask("api/v1/install")).Content.ReadFromJsonAsync<JsonElement>()).GetProperty("token").GetString()!;

    /// <summary>
    /// 204 means the device holds this installation, 401 that it does not.
    /// </summary>
    private async Task<HttpStatusCode> Check(string device, string token) => (await Ask("api/v1/security_check", device, token)).StatusCode;

    /// <summary>
    /// The installation passes from phone to tablet. The phone is shut out at once and may take it
    /// back only after MoveCooldown, while the tablet may repeat its own request at any time.
    /// </summary>
    [Fact]
    public async Task Progress_belongs_to_one_device_and_moves_once_in_ten_minutes()
    {
        var token = await Install();
        Assert.Equal(HttpStatusCode.NoContent, await Check("phone", token));
        Assert.Equal(HttpStatusCode.Unauthorized, await Check("tablet", token));

        Assert.True(await MayMove());
        Assert.Equal(HttpStatusCode.NoContent, (await Ask("api/v1/install/migrate", "tablet", token, HttpMethod.Post)).StatusCode);
        Assert.Equal(HttpStatusCode.NoContent, await Check("tablet", token));
        Assert.Equal(HttpStatusCode.Unauthorized, await Check("phone", token));
        // Whoever has it may ask again: the first answer may have been lost.
        Assert.Equal(HttpStatusCode.NoContent, (await Ask("api/v1/install/migrate", "tablet", token, HttpMethod.Post)).StatusCode);

        Assert.False(await MayMove());
        // The refusal must hold for the move itself, not only in the answer to the question before
        // it.
        Assert.Equal(HttpStatusCode.Forbidden, (await Ask("api/v1/install/migrate", "phone", token, HttpMethod.Post)).StatusCode);
        clock.Advance(Installations.MoveCooldown);
        Assert.True(await MayMove());

        server.Dispose();
        server = await GameServer.StartAsync(owner.DataFolder, clock: clock);
        // The cooldown is over, but the phone never asked to move, so the installation is still
        // the tablet's. The restart shows that this was read back from the folder.
        Assert.Equal(HttpStatusCode.Unauthorized, await Check("phone", token));

        // GET on this path only asks whether the phone may move; POST makes the move.
        async Task<bool> MayMove() =>
            (await (await Ask("api/v1/install/migrate", "phone", token)).Content.ReadFromJsonAsync<JsonElement>()).GetProperty("possible").GetBoolean();
    }

    /// <summary>
    /// Two empty investments pass. Two hundred thousand make a list of 599,999 characters with its
    /// commas and are refused, as is a null in place of an investment; both must give 400 rather
    /// than a server error.
    /// </summary>
    [Theory]
    [InlineData("{}", 2, HttpStatusCode.OK)]
    [InlineData("{}", 200_000, HttpStatusCode.BadRequest)]
    [InlineData("null", 1, HttpStatusCode.BadRequest)]
    public async Task A_game_of_cookies_keeps_only_what_can_be_won(string investment, int investments, HttpStatusCode expected)
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, $"{server.Address}/api/v1/cof");
        request.Headers.Add("x-device-uuid", "phone");
        request.Headers.Add("x-install-id", await Install());
        request.Content = new StringContent(
            $$"""{"themes":[],"pets":[],"investments":[{{string.Join(',', Enumerable.Repeat(investment, investments))}}]}""");
        Assert.Equal(expected, (await client.SendAsync(request)).StatusCode);
    }

    /// <summary>
    /// Inside a game the first part of the path is a secret word. With it any device may use any
    /// token, without it the same request finds nothing.
    /// </summary>
    [Fact]
    public async Task The_server_inside_a_game_refuses_no_device_but_everybody_else()
    {
        // The usual server has to let go of the folder before another starts on it.
        server.Dispose();
        var door = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
        // Port 0 takes a free port, and the socket listens before it is handed over, so no other
        // program can take the port in between.
        door.Bind(new IPEndPoint(IPAddress.Loopback, 0));
        door.Listen();
        server = await GameServer.StartInsideGameAsync(owner.DataFolder, door, "word");
        // Never registered, and still accepted from two devices, which the ordinary server would
        // refuse to the second.
        var token = Guid.NewGuid().ToString("N");
        foreach (var device in new[] { "phone", "tablet" })
            Assert.Equal(HttpStatusCode.NoContent, (await Ask("word/api/v1/security_check", device, token)).StatusCode);

        Assert.Equal(HttpStatusCode.NotFound, await Check("phone", token));
        // Host and Origin tell a web page's request from the game's own. A foreign Host is refused
        // on both paths; an Origin of "null" passes only on the password page, which then answers
        // 410 because no key was given.
        foreach (var (path, header, value, expected) in new[]
        {
            ("word", "Host", "localhost:80", HttpStatusCode.OK),
            ("word", "Host", "evil.example", HttpStatusCode.Forbidden),
            ("word", "Origin", "http://evil.example", HttpStatusCode.Forbidden),
            ("word", "Origin", "null", HttpStatusCode.Forbidden),
            // What a browser says of a page that tells nobody where it is.
            ("account/new_password", "Origin", "null", HttpStatusCode.Gone),
            ("account/new_password", "Host", "evil.example", HttpStatusCode.Forbidden),
        })
        {
            // Setting Host changes only the header; the connection still goes to the test server.
            using var request = new HttpRequestMessage(HttpMethod.Get, $"{server.Address}/{path}") { Headers = { { header, value } } };
            Assert.Equal(expected, (await client.SendAsync(request)).StatusCode);
        }
    }

    [Fact]
    public async Task Nobody_else_on_the_machine_reads_its_files()
    {
        var folder = Path.Combine(owner.DataFolder, "server");
        using var another = await GameServer.StartAsync(folder);
        // Windows has no such mode and the call would throw there, so the system is checked first.
        // Elsewhere the mode must be exactly read, write and enter for the owner, with nothing for
        // group or others.
        Assert.True(OperatingSystem.IsWindows() || File.GetUnixFileMode(folder) == (UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute));
    }

    /// <summary>
    /// With the list unreadable the server starts empty and takes an unknown token as a new
    /// installation, provided it has the right form; "made up" has not.
    /// </summary>
    [Fact]
    public async Task A_server_that_lost_its_file_locks_nobody_out()
    {
        var token = await Install();
        // Stopped before the file is spoilt, so that the running server cannot write over it.
        server.Dispose();
        File.WriteAllText(Path.Combine(owner.DataFolder, "installations.json"), "half a fi");
        server = await GameServer.StartAsync(owner.DataFolder, clock: clock);
        Assert.Equal(HttpStatusCode.NoContent, await Check("phone", token));
        Assert.Equal(HttpStatusCode.Unauthorized, await Check("phone", "made up"));
    }

    /// <summary>
    /// Checking an unknown token registers it, so Check draws on the same hourly allowance as
    /// Install. A device name of 65 characters is refused outright.
    /// </summary>
    [Fact]
    public async Task Nobody_fills_the_list_of_installations()
    {
        Assert.Equal(HttpStatusCode.BadRequest, (await Ask("api/v1/install", new string('x', 65))).StatusCode);
        var token = await Install();
        // Starts at 1 because Install has used the first place. With an allowance of N, the loop
        // fills the other N - 1 and the next newcomer gets 429.
        for (var i = 1; i < GameServer.RegistrationsPerHour; i++)
            Assert.Equal(HttpStatusCode.NoContent, await Check("phone", Guid.NewGuid().ToString("N")));
        Assert.Equal(HttpStatusCode.TooManyRequests, await Check("phone", Guid.NewGuid().ToString("N")));
        Assert.Equal(HttpStatusCode.TooManyRequests, (await Ask("api/v1/install")).StatusCode);
        // A known installation needs no new place, so it passes even when the allowance is spent.
        Assert.Equal(HttpStatusCode.NoContent, await Check("phone", token));
    }

    /// <summary>
    /// The token need not be registered, but it has to be there: without one, rules are refused
    /// with 400.
    /// </summary>
    [Fact]
    public async Task All_rules_are_served_with_the_servers_date()
    {
        foreach (var rules in new[] { "store", "ckg", "microwave", "kitchenups", "whatscooking", "travel_agency", "game_rules", "purchasables" })
        {
            var reply = await Ask("api/v1/rules/" + rules, token: "any");
            // An HTTP date has whole seconds only; the comparison holds because the clock stands
            // at exactly 12:30:00.
            Assert.Equal(clock.GetUtcNow(), reply.Headers.Date);
            Assert.Equal(JsonValueKind.Object, (await reply.Content.ReadFromJsonAsync<JsonElement>()).ValueKind);
        }
    }

    /// <summary>
    /// The rows lack a device, lack a token, and name rules that do not exist. Each refusal must
    /// carry JSON with error set to true and a reason that is not empty, not just a status.
    /// </summary>
    [Theory]
    [InlineData("api/v1/install", null, null, HttpStatusCode.BadRequest)]
    [InlineData("api/v1/rules/store", "phone", null, HttpStatusCode.BadRequest)]
    [InlineData("api/v1/rules/secrets", "phone", "token", HttpStatusCode.NotFound)]
    public async Task A_wrong_request_is_told_why(string path, string? device, string? token, HttpStatusCode status)
    {
        var reply = await Ask(path, device, token);
        Assert.Equal(status, reply.StatusCode);
        var body = await reply.Content.ReadFromJsonAsync<JsonElement>();
        Assert.True(body.GetProperty("error").GetBoolean());
        Assert.NotEmpty(body.GetProperty("reason").GetString()!);
    }
}
