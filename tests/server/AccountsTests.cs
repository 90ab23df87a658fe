/*
 * Runs the account side of a GameServer over real HTTP and checks sign-up, log-in, save files,
 * limits on guessing and password letters by status codes and by the files the server leaves in
 * its data folder. xUnit makes a new instance for each test, so a test starts with its own folder,
 * server and stopped clock, and limits used up in one do not reach the next. Most requests go
 * through Sign, which yields an id and a token, and AskForFile, which spends them. Raw sockets
 * appear where a test must control the pace, the length or the sender of a request.
 */
using System.Net;
using System.Net.Http.Headers;
using System.Net.Http.Json;
using System.Net.Sockets;
using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;
using Microsoft.Extensions.Time.Testing;
using Sizzlecrest.Server;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Server;

public sealed partial class AccountsTests : IAsyncLifetime
{
    /// <summary>
    /// A constant, because the InlineData attributes below accept nothing else.
    /// </summary>
    private const string Anna = "anna@example.com";
    private readonly FakeDevice owner = new();
    /// <summary>
    /// Stands still until a test advances it, so the letter's hour passes only when asked for.
    /// </summary>
    private readonly FakeTimeProvider clock = new(new DateTimeOffset(2026, 3, 1, 12, 30, 0, TimeSpan.Zero));
    private readonly HttpClient client = new();
    /// <summary>
    /// Stays null until InitializeAsync has run, which xUnit awaits before the test itself.
    /// </summary>
    private GameServer server = null!;

    /// <summary>
    /// The link is the public address put into letters. Link() and Forget() rely on this very host,
    /// and the sender's address in the letter is built on it too, so all of them change together.
    /// </summary>
    public async ValueTask InitializeAsync() => server = await GameServer.StartAsync(owner.DataFolder, clock: clock, link: "https://play.example.com/");

    /// <summary>
    /// The server goes first, since it was started on the folder that belongs to owner.
    /// </summary>
    public ValueTask DisposeAsync()
    {
        server.Dispose();
        client.Dispose();
        owner.Dispose();
        return ValueTask.CompletedTask;
    }

    /// <summary>
    /// Posts to the account action named by how. Id and token are filled only for status 200; any
    /// other answer, such as the 202 of forgot_password, gives empty strings, so callers of such
    /// actions look at Status alone.
    /// </summary>
    private async Task<(HttpStatusCode Status, string Id, string Token)> Sign(string how, string email, string password)
    {
        using var reply = await client.PostAsJsonAsync($"{server.Address}/api/v1/account/{how}", new { email, password });
        if (reply.StatusCode != HttpStatusCode.OK)
            return (reply.StatusCode, "", "");
        var session = await reply.Content.ReadFromJsonAsync<JsonElement>();
        return (reply.StatusCode, session.GetProperty("id").GetString()!, session.GetProperty("token").GetString()!);
    }

    /// <summary>
    /// Null content means reading with GET, anything else writing with POST, even an empty array.
    /// It sends no x-install-id header: the server learns of an installation only from the package
    /// itself.
    /// </summary>
    private async Task<HttpResponseMessage> AskForFile(string user, string token, byte[]? content = null, string device = "first")
    {
        using var request = new HttpRequestMessage(content is null ? HttpMethod.Get : HttpMethod.Post, $"{server.Address}/api/v1/files/saves/{user}/saves_package");
        request.Headers.Authorization = new AuthenticationHeaderValue("Bearer", token);
        request.Headers.Add("x-device-uuid", device);
        request.Content = content is null ? null : new ByteArrayContent(content);
        return await client.SendAsync(request);
    }

    /// <summary>
    /// An account's token opens that account's file alone, and both token and file outlive a
    /// restart of the server.
    /// </summary>
    [Fact]
    public async Task Everybody_reads_and_writes_their_own_file_alone_also_after_a_new_start()
    {
        var (_, anna, annasToken) = await Sign("sign_up", Anna, "so secret");
        var (_, ben, bensToken) = await Sign("sign_up", "ben@example.com", "so secret");
        Assert.Equal(HttpStatusCode.NotFound, (await AskForFile(anna, annasToken)).StatusCode);
        Assert.Equal(HttpStatusCode.NoContent, (await AskForFile(anna, annasToken, [1, 2, 3])).StatusCode);
        // Each pair must fail for reading and writing: tokens swapped between the two accounts, no
        // token, a user that is no id, and a made-up token that begins with the right id.
        foreach (var (user, token) in new[] { (anna, bensToken), (ben, annasToken), (anna, ""), ("..", annasToken), (anna, anna + new string('0', 64)) })
        {
            Assert.False((await AskForFile(user, token)).IsSuccessStatusCode);
            Assert.False((await AskForFile(user, token, [9])).IsSuccessStatusCode);
        }

        server.Dispose();
        // Same folder, this time given as a relative path, so the server must find its files
        // either way. Reading 1, 2, 3 afterwards also proves that none of the refused writes of 9
        // got through.
        server = await GameServer.StartAsync(Path.GetRelativePath(".", owner.DataFolder), clock: clock);
        Assert.Equal([1, 2, 3], await (await AskForFile(anna, annasToken)).Content.ReadAsByteArrayAsync());
        // Logging out ends Anna's token only; Ben's, issued before the restart, must still write.
        using var logOut = new HttpRequestMessage(HttpMethod.Post, server.Address + "/api/v1/account/log_out") { Headers = { Authorization = new("Bearer", annasToken) } };
        await client.SendAsync(logOut);
        Assert.Equal(HttpStatusCode.Unauthorized, (await AskForFile(anna, annasToken)).StatusCode);
        Assert.Equal(HttpStatusCode.NoContent, (await AskForFile(ben, bensToken, [4])).StatusCode);
    }

    /// <summary>
    /// The account's token stays valid throughout. What changes is the device that holds the
    /// installation named in the package, and the server answers 409 to the one that lost it.
    /// </summary>
    [Fact]
    public async Task What_arrives_late_from_a_device_that_was_replaced_replaces_nothing()
    {
        var (_, anna, token) = await Sign("sign_up", Anna, "so secret");
        var installation = (await (await Ask(HttpMethod.Get, "install", "first", "")).Content.ReadFromJsonAsync<JsonElement>()).GetProperty("token").GetString()!;
        // The installation's token goes into the package as ASCII behind four leading bytes.
        // Without it the request would not say which installation is being saved.
        byte[] package = [32, 0, 0, 0, .. Encoding.ASCII.GetBytes(installation), 1];
        Assert.Equal(HttpStatusCode.NoContent, (await AskForFile(anna, token, package, "first")).StatusCode);
        // From here on the installation belongs to the second device, so the first one's next
        // package is late.
        await Ask(HttpMethod.Post, "install/migrate", "second", installation);
        Assert.Equal(HttpStatusCode.Conflict, (await AskForFile(anna, token, [.. package, 2], "first")).StatusCode);
        // Still the package without the trailing 2: a refused write must leave the stored bytes as
        // they were.
        Assert.Equal(package, await (await AskForFile(anna, token)).Content.ReadAsByteArrayAsync());
        Assert.Equal(HttpStatusCode.NoContent, (await AskForFile(anna, token, [.. package, 3], "second")).StatusCode);

        async Task<HttpResponseMessage> Ask(HttpMethod method, string path, string device, string installation)
        {
            using var request = new HttpRequestMessage(method, $"{server.Address}/api/v1/{path}") { Headers = { { "x-device-uuid", device }, { "x-install-id", installation } } };
            return await client.SendAsync(request);
        }
    }

    /// <summary>
    /// The request has no Authorization header, so the server can refuse it before the body has
    /// arrived. If it then closed the connection with bytes unread, the client could meet a reset
    /// instead of the answer.
    /// </summary>
    [Fact]
    public async Task On_a_slow_line_too_one_hears_why_a_restaurant_was_refused()
    {
        using var line = new TcpClient("127.0.0.1", new Uri(server.Address).Port);
        await line.GetStream().WriteAsync("POST /api/v1/files/saves/anna/saves_package HTTP/1.1\r\nHost: x\r\nContent-Length: 160000\r\n\r\n"u8.ToArray());
        // Eight parts of 20,000 bytes make up the 160,000 announced in Content-Length. The pauses
        // spread them over at least 160 milliseconds, so the refusal falls due while the client is
        // still sending.
        for (var part = 0; part < 8; part++)
        {
            await line.GetStream().WriteAsync(new byte[20_000]);
            await Task.Delay(20);
        }
        Assert.Contains("401", await new StreamReader(line.GetStream()).ReadLineAsync());
    }

    /// <summary>
    /// Anna has signed up before each row runs. Addresses are compared without regard to case,
    /// passwords with it. Line breaks, commas, brackets and quotes are refused in an address, since
    /// in a letter's header they could add recipients or change their meaning. An unknown address
    /// gets the same 401 as a wrong password, so the status does not tell who has an account.
    /// </summary>
    [Theory]
    [InlineData("sign_up", "Anna@Example.com", "another one", HttpStatusCode.Conflict)]
    [InlineData("sign_up", "ben@example.com", "short", HttpStatusCode.BadRequest)]
    [InlineData("sign_up", "ben\r\nBcc: everybody@example.com", "so secret", HttpStatusCode.BadRequest)]
    [InlineData("sign_up", "ben@example.com,everybody@example.com", "so secret", HttpStatusCode.BadRequest)]
    [InlineData("sign_up", "anna(again)@example.com", "so secret", HttpStatusCode.BadRequest)]
    [InlineData("sign_up", "\"anna\"@example.com", "so secret", HttpStatusCode.BadRequest)]
    [InlineData("log_in", "Anna@Example.com", "so secret", HttpStatusCode.OK)]
    [InlineData("log_in", Anna, "So secret", HttpStatusCode.Unauthorized)]
    [InlineData("log_in", Anna, "", HttpStatusCode.Unauthorized)]
    [InlineData("log_in", "ben@example.com", "so secret", HttpStatusCode.Unauthorized)]
    public async Task Only_address_and_password_together_open_an_account(string how, string email, string password, HttpStatusCode expected)
    {
        await Sign("sign_up", Anna, "so secret");
        Assert.Equal(expected, (await Sign(how, email, password)).Status);
    }

    /// <summary>
    /// Ten wrong guesses are each answered with 401; the eleventh attempt gets 429 although its
    /// password is right, so a guesser cannot tell that he has hit it.
    /// </summary>
    [Fact]
    public async Task Guessing_comes_to_an_end_and_nothing_secret_is_written_down()
    {
        var (_, _, token) = await Sign("sign_up", Anna, "so secret");
        for (var guess = 0; guess < 10; guess++)
            Assert.Equal(HttpStatusCode.Unauthorized, (await Sign("log_in", Anna, $"guess {guess}")).Status);
        Assert.Equal(HttpStatusCode.TooManyRequests, (await Sign("log_in", Anna, "so secret")).Status);
        // Reads every file under the data folder as text. The token is searched from its 33rd
        // character on, so its first 32 may appear in a file; "anna" stands for the address, which
        // must not be readable either.
        var written = string.Concat(Directory.GetFiles(owner.DataFolder, "*", SearchOption.AllDirectories).Select(File.ReadAllText));
        foreach (var secret in new[] { "so secret", "anna", token[32..] })
            Assert.DoesNotContain(secret, written);
    }

    /// <summary>
    /// Thirty sign-ups run at the same time from one address, as behind a school's shared
    /// connection. A limit per address low enough to refuse one of them, or a clash between
    /// simultaneous writes, fails here.
    /// </summary>
    [Fact]
    public async Task A_class_signs_up_at_once()
    {
        var signed = await Task.WhenAll(Enumerable.Range(0, 30).Select(pupil => Sign("sign_up", $"{pupil}@example.com", "so secret")));
        Assert.All(signed, reply => Assert.Equal(HttpStatusCode.OK, reply.Status));
    }

    [Fact]
    public async Task A_stranger_who_guesses_locks_nobody_else_out()
    {
        Assert.SkipWhen(OperatingSystem.IsMacOS(), "It has one address of its own only.");
        await Sign("sign_up", Anna, "so secret");
        using var stranger = new HttpClient(new SocketsHttpHandler
        {
            ConnectCallback = async (context, end) =>
            {
                var socket = new Socket(SocketType.Stream, ProtocolType.Tcp);
                // Port 0 lets the system choose a free port; only the sender's address matters
                // here.
                socket.Bind(new IPEndPoint(IPAddress.Parse("127.0.0.2"), 0));
                await socket.ConnectAsync(context.DnsEndPoint, end);
                // The stream owns the socket, so it is closed together with the connection.
                return new NetworkStream(socket, ownsSocket: true);
            },
        });
        for (var guess = 0; guess < 11; guess++)
            await stranger.PostAsJsonAsync(server.Address + "/api/v1/account/log_in", new { email = Anna, password = $"guess {guess}" });
        Assert.Equal(HttpStatusCode.OK, (await Sign("log_in", Anna, "so secret")).Status);
    }

    /// <summary>
    /// Requests that lead nowhere must not make the accounts file grow, reach the server's log as
    /// its own errors, or occupy it for long. The order matters: the loop of 200 letters uses up
    /// this address's allowance, so it comes after the other account requests.
    /// </summary>
    [Fact]
    public async Task Strangers_fill_nothing()
    {
        var (_, anna, token) = await Sign("sign_up", Anna, "so secret");
        var file = new FileInfo(Path.Combine(owner.DataFolder, "accounts.json"));
        var size = file.Length;
        using var logOut = new HttpRequestMessage(HttpMethod.Post, server.Address + "/api/v1/account/log_out") { Headers = { Authorization = new("Bearer", anna + "x") } };
        await client.SendAsync(logOut);
        // FileInfo keeps the length it read first; without Refresh the comparison would hold
        // whatever the server had written.
        file.Refresh();
        Assert.Equal(size, file.Length);

        Assert.Equal(HttpStatusCode.RequestEntityTooLarge, (await Sign("forgot_password", new string('x', 10_000), "")).Status);
        // Whatever counts as the server's own fault goes into its log.
        foreach (var (type, sent, expected) in new[]
        {
            (null, "", HttpStatusCode.Gone),
            ("multipart/form-data; boundary=a", "half", HttpStatusCode.Gone),
            ("application/x-www-form-urlencoded", string.Concat(Enumerable.Repeat("a&", 2000)), HttpStatusCode.BadRequest),
        })
        {
            // StringContent sets a text/plain type by itself, so null has to be assigned to send a
            // form without any type.
            using var form = new StringContent(sent) { Headers = { ContentType = type is null ? null : MediaTypeHeaderValue.Parse(type) } };
            Assert.Equal(expected, (await client.PostAsync(server.Address + "/account/new_password", form)).StatusCode);
        }
        // None of these addresses has an account, yet each gets 202, which gives nothing away. The
        // 201st request is refused even though Anna does have one.
        for (var letter = 0; letter < 200; letter++)
            Assert.Equal(HttpStatusCode.Accepted, (await Sign("forgot_password", $"{letter}@example.com", "")).Status);
        Assert.Equal(HttpStatusCode.TooManyRequests, (await Sign("forgot_password", Anna, "")).Status);

        // Of four restaurants that never arrive whole, one is sent back at once.
        var halves = Enumerable.Range(0, 4).Select(_ => new TcpClient("127.0.0.1", new Uri(server.Address).Port)).ToList();
        // Nine bytes are announced and one is sent, so an accepted upload keeps its place while
        // the server waits for the rest.
        foreach (var half in halves)
            await half.GetStream().WriteAsync(Encoding.ASCII.GetBytes($"POST /api/v1/files/saves/{anna}/saves_package HTTP/1.1\r\nHost: x\r\nAuthorization: Bearer {token}\r\nContent-Length: 9\r\n\r\n1"));
        // WhenAny yields the first finished task and the second await its line. Only the refused
        // connection answers early; waiting for all four would mean waiting for uploads that never
        // end.
        var answer = await await Task.WhenAny(halves.Select(half => new StreamReader(half.GetStream()).ReadLineAsync()));
        Assert.Contains("429", answer);
        halves.ForEach(half => half.Dispose());
    }

    /// <summary>
    /// Two hundred log-ins from one address use up its allowance for every account: Ben's first
    /// attempt gets 429, where an unknown address would otherwise get 401.
    /// </summary>
    [Fact]
    public async Task One_address_can_not_try_its_luck_with_everybody()
    {
        for (var guess = 0; guess < 200; guess++)
            await Sign("log_in", Anna, "password");
        Assert.Equal(HttpStatusCode.TooManyRequests, (await Sign("log_in", "ben@example.com", "password")).Status);
    }

    /// <summary>
    /// Follows a link through its life: too old after 61 minutes, still good after being opened or
    /// filled in wrongly, and spent once a password is saved.
    /// </summary>
    [Fact]
    public async Task A_letter_leads_to_a_new_password_once_and_for_an_hour()
    {
        var (_, anna, oldToken) = await Sign("sign_up", Anna, "so secret");
        var outbox = Path.Combine(owner.DataFolder, "outbox");
        await Sign("forgot_password", "nobody@example.com", "");
        // Not mike's address, though the sign for Kelvin has a k for a small letter.
        await Sign("sign_up", "mike@example.com", "so secret");
        await Sign("forgot_password", "mi\u212Ae@example.com", "");
        // The folder appears with the first letter, so its absence shows that neither the unknown
        // address nor the lookalike of mike's was written to.
        Assert.False(Directory.Exists(outbox));

        var late = await Forget();
        clock.Advance(TimeSpan.FromMinutes(61));
        Assert.Equal(HttpStatusCode.Gone, (await client.GetAsync(late)).StatusCode);

        // These guesses block Anna's log-in. The 401 and 200 after the change, instead of 429,
        // show that a new password lifts the block.
        for (var guess = 0; guess < 10; guess++)
            await Sign("log_in", Anna, $"guess {guess}");
        var link = await Forget();
        Assert.Equal(HttpStatusCode.OK, (await client.GetAsync(link)).StatusCode);
        Assert.Contains("different", await Set(link, "something new", "something else"));
        Assert.Contains("6 characters", await Set(link, "short", "short"));
        Assert.Contains("saved", await Set(link, "something new", "something new"));
        Assert.Contains("has been used", await Set(link, "something newer", "something newer"));

        Assert.Equal(HttpStatusCode.Unauthorized, (await Sign("log_in", Anna, "so secret")).Status);
        Assert.Equal(HttpStatusCode.OK, (await Sign("log_in", Anna, "something new")).Status);
        // A token from before the change no longer opens the file, so a new password also ends
        // older sessions.
        Assert.Equal(HttpStatusCode.Unauthorized, (await AskForFile(anna, oldToken)).StatusCode);

        async Task<string> Forget()
        {
            await Sign("forgot_password", Anna, "");
            // Max picks the last path in text order, which is the newest letter only as long as
            // later letters get names that sort later.
            var letter = await File.ReadAllTextAsync(Directory.GetFiles(outbox).Max()!);
            Assert.StartsWith($"To: {Anna}\r\nFrom: Sizzlecrest <no-reply@play.example.com>\r\n", letter);
            // The letter names the public host, which does not lead to the test server, so its
            // address is put in instead.
            return Link().Match(letter).Value.Replace("https://play.example.com", server.Address);
        }

        async Task<string> Set(string page, string password, string again)
        {
            // The key is whatever follows "key=" in the link, so it has to be the link's last
            // parameter.
            using var form = new FormUrlEncodedContent(new Dictionary<string, string> { ["key"] = page.Split("key=")[1], ["password"] = password, ["again"] = again });
            return await (await client.PostAsync(page, form)).Content.ReadAsStringAsync();
        }
    }

    /// <summary>
    /// Matches up to the next white space, so nothing may follow the link directly in the letter.
    /// </summary>
    [GeneratedRegex(@"https://play\.example\.com/\S+")]
    private static partial Regex Link();
}
