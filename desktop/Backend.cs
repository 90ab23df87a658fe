using System.Net.Sockets;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Common;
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
        return new(settings, isElsewhere ? null : Task.Run(() => GameServer.StartAsync(Path.Combine(dataFolder, "server"), hasOnePlayer: true)));
    }

    /// <summary>Tells the game where it is.</summary>
    public void Use()
    {
        try
        {
            ConfigData.Use(own is null ? settings : settings.WithServer(own.GetAwaiter().GetResult().Address));
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or SocketException)
        {
            // The player hears of it from the game, as of any backend that can't be reached.
            Log.Error(fault.Message);
            ConfigData.Use(settings.WithServer("http://127.0.0.1:9"));
        }
    }

    public void Dispose()
    {
        if (own?.IsCompletedSuccessfully == true)
            own.Result.Dispose();
    }
}
