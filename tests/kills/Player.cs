using Sizzlecrest.Composition;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine;
using Sizzlecrest.Server;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Kills;

/// <summary>The whole game without a window. It earns a coin each frame, saves all the time, and never ends by itself.</summary>
internal static class Player
{
    public static int Play(string folder)
    {
        Log.WriteTo(_ => { }, Console.Error.WriteLine);
        using var server = GameServer.StartAsync(Path.Combine(folder, "server")).GetAwaiter().GetResult();
        ConfigData.Use(GameSettings.Default.WithServer(server.Address));
        var stage = new Stage(new FakeDevice { DataFolder = folder });
        var game = GameComposition.Open(stage);
        while (stage.Scenes.Find(Scenes.MainSceneName) is null || stage.Scenes.Find(Scenes.LoadingScene) is not null)
        {
            stage.RunFrame(.02);
            Thread.Sleep(1);
        }
        var bank = game.Get<ICreditBank>();
        Say("started", bank.Coins);
        while (true)
        {
            bank.AddCoins(1);
            stage.RunFrame(.02);
            Say("saving", bank.Coins);
            game.Get<IGameSaving>().Save();
            Say("saved", bank.Coins);
        }
    }

    private static void Say(string what, double coins)
    {
        Console.WriteLine($"{what} {coins}");
        Console.Out.Flush();
    }
}
