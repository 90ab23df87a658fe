using System.Diagnostics;
using Sizzlecrest.Collection.Customization.Screen;
using Sizzlecrest.Composition;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Server;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Kills;

/// <summary>The whole game without a window. It never ends by itself.</summary>
internal sealed class Player
{
    private readonly FakeDevice device;
    private readonly Stage stage;
    private readonly GameComposition game;

    private Player(string folder, GameServer server)
    {
        ConfigData.Use(GameSettings.Default.WithServer(server.Address));
        device = new FakeDevice { DataFolder = folder };
        stage = new Stage(device);
        game = GameComposition.Open(stage, newGame: new(IsGuided: false));
        while (stage.Scenes.Find(Scenes.MainSceneName) is null || stage.Scenes.Find(Scenes.LoadingScene) is not null)
        {
            stage.RunFrame(.02);
            Thread.Sleep(1);
        }
        // A new game waits for the chef's first look.
        game.Get<CustomizationCanvasViewModel>().Finish();
    }

    public static void Play(string folder, bool isHuman)
    {
        Log.WriteTo(_ => { }, Console.Error.WriteLine);
        using var server = GameServer.StartAsync(Path.Combine(folder, "server")).GetAwaiter().GetResult();
        var player = new Player(folder, server);
        if (isHuman)
            player.ChopAndBuy();
        else
            player.SaveAllTheTime();
    }

    /// <summary>Earns a coin each frame, and waits for each save.</summary>
    private void SaveAllTheTime()
    {
        var bank = game.Get<ICreditBank>();
        Say($"started {bank.Coins}");
        while (true)
        {
            bank.AddCoins(1);
            stage.RunFrame(.02);
            Say($"saving {bank.Coins}");
            game.Get<IGameSaving>().Save();
            Say($"saved {bank.Coins}");
        }
    }

    /// <summary>Chops five times a second, buys what it can, and leaves the saving to the game.</summary>
    private void ChopAndBuy()
    {
        var (investments, bank, chef) = (game.Get<IInvestmentsDataSource>(), game.Get<ICreditBank>(), game.Get<Chef>());
        for (var (last, frame) = (Stopwatch.GetTimestamp(), 0); ; frame++)
        {
            if (frame % 10 == 0)
            {
                Say($"{game.Get<TimeManager>().TimeSpentInGame} {investments.GetOnlineInvestmentsCount(0)}");
                chef.Owner.Require<IChopCoinsSpawner>().SpawnCoin(1, () => bank.AddCoins(5));
                if (bank.CanSpendCoins(investments.GetOnlineInvestmentPrice(0)))
                    investments.BuyOnlineInvestment(0);
            }
            Thread.Sleep(20);
            var passed = Stopwatch.GetElapsedTime(last).TotalSeconds;
            last = Stopwatch.GetTimestamp();
            device.Uptime += passed;
            stage.RunFrame(passed);
        }
    }

    private static void Say(FormattableString what)
    {
        Console.WriteLine(FormattableString.Invariant(what));
        Console.Out.Flush();
    }
}
