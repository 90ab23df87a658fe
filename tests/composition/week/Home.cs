using Sizzlecrest.Core.Backend;
using Sizzlecrest.Server;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Composition.Week;

/// <summary>Where somebody plays: one device, a backend that answers, and a clock that both share.</summary>
internal sealed class Home : IDisposable
{
    private readonly FakeDevice device = new();
    private readonly FakeDevice backend = new();
    private readonly GameServer server;

    public Home() => server = GameServer.StartAsync(backend.DataFolder, clock: new SharedClock(device)).GetAwaiter().GetResult();

    /// <summary>The game as it was left here.</summary>
    public TestGame Start(bool isGuided = false)
    {
        var game = TestGame.Unstarted(device);
        (game.IsGuided, game.HasFirstLook, game.HasPots) = (isGuided, isGuided, true);
        ConfigData.Use(GameSettings.Default.WithServer(server.Address));
        game.Open(webClient: new ServerLine(game.Stage));
        game.RunUntil(() => game.IsReady);
        return game;
    }

    public void Wait(TimeSpan time) => device.Uptime += time.TotalSeconds;

    public void Dispose()
    {
        server.Dispose();
        backend.Dispose();
        device.Dispose();
    }

    private sealed class SharedClock(FakeDevice device) : TimeProvider
    {
        private static readonly DateTimeOffset Start = new(2026, 3, 2, 7, 0, 0, TimeSpan.Zero);

        public override DateTimeOffset GetUtcNow() => Start.AddSeconds(device.Uptime);
    }
}
