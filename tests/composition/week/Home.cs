using Sizzlecrest.Core.Backend;
using Sizzlecrest.Server;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Composition.Week;

/// <summary>Where somebody plays: one device, a backend that answers, and a clock that both share.</summary>
internal sealed class Home : IDisposable
{
    private readonly FakeDevice device;
    private GameServer? server;

    /// <param name="folder">Where all of it is kept. It goes with this home; a new one unless given.</param>
    public Home(string? folder = null) => device = folder is null ? new() : new() { DataFolder = folder };

    public string Folder => device.DataFolder;

    /// <summary>In <see cref="AppEnvironment.Staging"/>, testers can have the shop fail.</summary>
    public AppEnvironment Environment { get; init; } = AppEnvironment.Production;

    /// <summary>What the backend has written down of the player's games with cookies.</summary>
    public string CookieGames => string.Concat(new DirectoryInfo(Backend).GetFiles("*", SearchOption.AllDirectories)
        .Where(file => file.Directory!.Name == "cookies").Select(file => File.ReadAllText(file.FullName)));

    private string Backend => Path.Combine(Folder, "server");

    /// <summary>The game as it was left here.</summary>
    public TestGame Start(bool isGuided = false)
    {
        server ??= GameServer.StartAsync(Backend, clock: new SharedClock(device), random: new(1)).GetAwaiter().GetResult();
        var game = TestGame.Unstarted(device);
        (game.IsGuided, game.HasFirstLook, game.HasPots) = (isGuided, isGuided, true);
        ConfigData.Use((GameSettings.Default with { Environment = Environment }).WithServer(server.Address));
        game.Open(webClient: new ServerLine(game.Stage));
        game.RunUntil(() => game.IsReady);
        return game;
    }

    public void Wait(TimeSpan time) => device.Uptime += time.TotalSeconds;

    /// <summary>Another one with all that is on the disks at this moment: what a game leaves that is killed now.</summary>
    public Home Copy()
    {
        var copy = new Home { Environment = Environment };
        copy.device.Uptime = device.Uptime;
        foreach (var folder in Directory.GetDirectories(Folder, "*", SearchOption.AllDirectories))
            Directory.CreateDirectory(PlaceOf(folder));
        foreach (var file in Directory.GetFiles(Folder, "*", SearchOption.AllDirectories))
            File.Copy(file, PlaceOf(file));
        return copy;

        string PlaceOf(string path) => Path.Combine(copy.Folder, Path.GetRelativePath(Folder, path));
    }

    public void Dispose()
    {
        server?.Dispose();
        device.Dispose();
    }

    private sealed class SharedClock(FakeDevice device) : TimeProvider
    {
        private static readonly DateTimeOffset Start = new(2026, 3, 2, 7, 0, 0, TimeSpan.Zero);

        public override DateTimeOffset GetUtcNow() => Start.AddSeconds(device.Uptime);
    }
}
