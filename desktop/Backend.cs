using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Server;

namespace Sizzlecrest.Desktop;

/// <summary>The backend that this game talks to: one elsewhere, or its own, which starts beside everything else.</summary>
public sealed class Backend : IDisposable
{
    private readonly Task<GameSettings> settings;
    private Task<GameServer?> own = Task.FromResult<GameServer?>(null);

    /// <param name="address">From the options; the settings' one counts without it.</param>
    /// <param name="dataFolder">The game's own backend keeps its files there.</param>
    public Backend(string? address, string dataFolder) => settings = Task.Run(() =>
    {
        var folder = Path.Combine(dataFolder, "server");
        var found = address is null ? GameSettings.Default : GameSettings.Default.WithServer(address);
        return found.Servers.GetValueOrDefault(found.Environment) is { Length: > 0 }
            ? found
            : found.WithServer(OpenOwn(folder)) with { Outbox = GameServer.OutboxIn(folder) };
    });

    /// <summary>Tells the game where it is. Requests can be sent from then on.</summary>
    public void Use() => ConfigData.Use(settings.GetAwaiter().GetResult());

    public void Dispose() => own.GetAwaiter().GetResult()?.Dispose();

    private string OpenOwn(string folder)
    {
        var door = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
        door.Bind(new IPEndPoint(IPAddress.Loopback, 0));
        door.Listen();
        // Other programs and web pages find the door, but not the word.
        var word = RandomNumberGenerator.GetHexString(32, lowercase: true);
        var address = $"http://{door.LocalEndPoint}/{word}";
        own = Task.Run(async () =>
        {
            try
            {
                return await GameServer.StartInsideGameAsync(folder, door, word);
            }
            catch (Exception fault)
            {
                // With the door closed, the player hears of it from the game, as of any backend that can't be reached.
                Log.Error(fault);
                door.Dispose();
                return null;
            }
        });
        return address;
    }
}
