using System.Net;
using System.Net.Http.Json;
using System.Net.Sockets;
using System.Runtime.Versioning;
using System.Text.Json;
using System.Text.RegularExpressions;
using Sizzlecrest.Server;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Server;

/// <summary>What servers leave in their folder, and what the next one makes of it.</summary>
public sealed partial class KeptFilesTests : IDisposable
{
    private const string Anna = "anna@example.com";
    private const string Ben = "ben@example.com";
    private readonly FakeDevice owner = new();
    private readonly HttpClient client = new();

    public void Dispose()
    {
        client.Dispose();
        owner.Dispose();
    }

    private string Kept(params string[] path) => Path.Combine([owner.DataFolder, .. path]);

    private async Task<HttpStatusCode> Sign(GameServer server, string how, string email, string start = "") =>
        (await client.PostAsJsonAsync($"{server.Address}{start}/api/v1/account/{how}", new { email, password = "so secret" })).StatusCode;

    [Fact]
    [UnsupportedOSPlatform("windows")]
    public async Task Others_on_the_machine_are_shut_out_also_of_a_folder_that_was_there_before()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "Folders have other rights there.");
        const UnixFileMode everybody = (UnixFileMode)0b111_101_101;
        const UnixFileMode others = (UnixFileMode)0b000_111_111;
        using (var first = await GameServer.StartAsync(owner.DataFolder))
        {
            await Sign(first, "sign_up", Anna);
            await Sign(first, "forgot_password", Anna);
        }
        File.SetUnixFileMode(owner.DataFolder, everybody);
        foreach (var entry in Directory.GetFileSystemEntries(owner.DataFolder))
            File.SetUnixFileMode(entry, everybody);

        using var server = await GameServer.StartAsync(owner.DataFolder);
        Assert.Equal(everybody, File.GetUnixFileMode(owner.DataFolder));
        Assert.Equal(HttpStatusCode.OK, await Sign(server, "log_in", Anna));
        await client.SendAsync(new(HttpMethod.Get, server.Address + "/api/v1/install") { Headers = { { "x-device-uuid", "phone" } } });
        var entries = Directory.GetFileSystemEntries(owner.DataFolder, "*", SearchOption.AllDirectories);
        Assert.Equal(4, entries.Length);
        Assert.All(entries, entry => Assert.Equal(UnixFileMode.None, File.GetUnixFileMode(entry) & others));
    }

    [Theory]
    [InlineData("source/accounts", "accounts")]
    [InlineData("source/server/accounts", "accounts")]
    [InlineData("source/server-data", "accounts", true, true)]
    [InlineData("source/server-data", "accounts", true, false, false)]
    [InlineData("source/server/server-data", "accounts")]
    [InlineData("new/server-data", "new")]
    [InlineData("new", "new", false)]
    [InlineData("source/others", "accounts", false)]
    public void Accounts_are_looked_for_where_they_lay_before(string place, string data, bool isFound = true, bool mayBeAnothers = false, bool isNamed = true)
    {
        Directory.CreateDirectory(Kept("source", "server", "bin"));
        Directory.CreateDirectory(Kept(place));
        File.WriteAllText(Kept("source", "server", "Sizzlecrest.Server.csproj"), "");
        File.WriteAllText(Kept(place, "accounts.json"), "");
        var found = EarlierFolder.Find(data == "new" ? Kept(data) : data, isNamed, Kept("source", "server", "bin"));
        Assert.Equal(isFound ? (Path.GetFullPath(Kept(place)), mayBeAnothers) : null, found);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task Letters_that_nobody_fetches_go_when_they_are_of_no_more_use(bool isInsideGame)
    {
        var start = isInsideGame ? "/word" : "";
        using (var server = await Start())
        {
            foreach (var email in new[] { Anna, Ben })
            {
                await Sign(server, "sign_up", email, start);
                await Sign(server, "forgot_password", email, start);
            }
            var key = Key().Match(Letters().Single(letter => letter.Contains(Anna))).Groups[1].Value;
            using var form = new FormUrlEncodedContent(new Dictionary<string, string> { ["key"] = key, ["password"] = "something new", ["again"] = "something new" });
            Assert.Equal(HttpStatusCode.OK, (await client.PostAsync(server.Address + "/account/new_password", form)).StatusCode);
            Assert.Equal(isInsideGame ? 1 : 2, Letters().Count());
            Assert.Contains(Letters(), letter => letter.Contains(Ben));
        }
        using (await Start())
            Assert.Contains(Letters(), letter => letter.Contains(Ben));
        foreach (var letter in Directory.GetFiles(Kept("outbox")))
            File.SetLastWriteTimeUtc(letter, DateTime.UtcNow.AddMinutes(-61));
        using (await Start())
            Assert.Equal(isInsideGame ? 0 : 2, Letters().Count());

        IEnumerable<string> Letters() => Directory.GetFiles(Kept("outbox")).Select(File.ReadAllText);

        async Task<GameServer> Start()
        {
            if (!isInsideGame)
                return await GameServer.StartAsync(owner.DataFolder);
            var door = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
            door.Bind(new IPEndPoint(IPAddress.Loopback, 0));
            door.Listen();
            return await GameServer.StartInsideGameAsync(owner.DataFolder, door, "word");
        }
    }

    [Fact]
    public async Task Copies_that_never_arrived_whole_are_deleted_and_no_others()
    {
        Directory.CreateDirectory(Kept("saves"));
        File.WriteAllText(Kept("saves", "anna"), "whole");
        File.WriteAllText(Kept("saves", "anna.0123"), "ha");
        using var server = await GameServer.StartAsync(owner.DataFolder);
        Assert.Equal([Kept("saves", "anna")], Directory.GetFiles(Kept("saves")));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task A_list_of_mostly_old_lines_is_written_anew_or_stays_as_it_is(bool isDiskInTheWay)
    {
        var accounts = Kept("accounts.json");
        using (var first = await GameServer.StartAsync(owner.DataFolder))
        {
            await Sign(first, "sign_up", Anna);
            await Sign(first, "sign_up", Ben);
        }
        var lines = File.ReadAllLines(accounts).Where(line => line != "").ToArray();
        var old = JsonSerializer.Serialize(JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(lines[0])!
            .ToDictionary(account => account.Key, _ => new { PasswordHash = "", Sessions = Array.Empty<string>() }));
        File.WriteAllLines(accounts, [lines[1], .. Enumerable.Repeat(old, 2000), lines[0], "{\"half"]);
        if (isDiskInTheWay)
            Directory.CreateDirectory(accounts + ".new");

        for (var start = 0; start < 2; start++)
        {
            using var server = await GameServer.StartAsync(owner.DataFolder);
            Assert.Equal(isDiskInTheWay, new FileInfo(accounts).Length > 100_000);
            foreach (var email in new[] { Anna, Ben })
                Assert.Equal(HttpStatusCode.OK, await Sign(server, "log_in", email));
        }
    }

    [GeneratedRegex(@"key=(\w+)")]
    private static partial Regex Key();
}
