using Sizzlecrest.Core.Backend;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Tests.Composition.Week;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Tests.Composition.Errands;

/// <summary>A restaurant that has done well for a while, with a full purse. Whoever needs it takes a copy.</summary>
public sealed class RichHome : IDisposable
{
    public RichHome()
    {
        using var game = Home.Start();
        var (bank, chefery, investments) = (game.Get<ICreditBank>(), game.Get<ICheferyManager>(), game.Get<IInvestmentsDataSource>());
        while (chefery.CheferyLevel < 20)
            chefery.UpgradeCheferyLevel();
        for (var id = 0; id < 5; id++)
            investments.ChangeInvestmentOnlineCount(id, 10);
        bank.AddCoins(1e9);
        bank.AddStars(1000);
        // Otherwise a restoration would bring it at the next start.
        game.Get<TravelAgency>().UnlockTraveling();
        for (game.Run(1); game.Get<IPopupsManager>().IsPopupsStackPopulated; game.Run(1))
            game.Get<IPopupsManager>().CloseAllActivePopups(null);
        game.Stage.Quit();
    }

    internal Home Home { get; } = new() { Environment = AppEnvironment.Staging };

    public void Dispose() => Home.Dispose();
}
