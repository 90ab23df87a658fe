using Sizzlecrest.Core.Backend;
using Sizzlecrest.Server;

namespace Sizzlecrest.Desktop;

/// <summary>The backend that this game talks to: one elsewhere, or its own, which starts while the window is being made.</summary>
public sealed class Backend : IDisposable
{
    private readonly GameSettings settings;
    private readonly Task<GameServer>? own;

    private Backend(GameSettings settings, Task<GameServer>? own)
    {
        this.settings = settings;
        this.own = own;
    }

    /// <param name="address">From the options; the settings' one counts without it.</param>
    /// <param name="dataFolder">The game's own backend keeps its files there.</param>
    public static Backend Find(string? address, string dataFolder)
    {
        var settings = GameSettings.Default;
        if (address is not null)
            settings = settings.WithServer(address);
        var isElsewhere = settings.Servers.GetValueOrDefault(settings.Environment) is { Length: > 0 };
        return new(settings, isElsewhere ? null : Task.Run(() => GameServer.StartAsync(Path.Combine(dataFolder, "server"))));
    }

    /// <summary>Tells the game where it is.</summary>
    public void Use() => ConfigData.Use(own is null ? settings : settings.WithServer(own.GetAwaiter().GetResult().Address));

    public void Dispose()
    {
        if (own?.IsCompletedSuccessfully == true)
            own.Result.Dispose();
    }
}
