/*
 * Plays the game through whole days on one Home, which outlives the single games started on it.
 * IsShownAround has to come first, because it leads to SitDown, which makes the regular and the
 * shopper that visits need. A day is a row of visits with breaks, then Sleep, which ends the game,
 * lets the night pass and starts a new one. Books is checked after visits, flights and shopping,
 * and before anything that ends a game or empties a purse.
 */
using System.Reactive.Linq;
using Sizzlecrest.Collection.Decorations;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Fortune;
using Sizzlecrest.Fortune.Protocol;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Progress.Achievements;
using Sizzlecrest.Progress.Missions;
using Sizzlecrest.Tests.Fortune;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Tests.Tutorial;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Tests.Composition.Week;

/// <summary>Comes five times a day for six minutes, and trusts no shop and no bank.</summary>
internal sealed class Player : IDisposable
{
    /// <summary>
    /// Five visits of 6 minutes, four breaks of 3 hours and a night of 11 hours make about 23.5
    /// hours.
    /// </summary>
    private const int VisitsPerDay = 5;
    private const double VisitSeconds = 6 * 60;
    private const double SecondsBetweenVisits = 3 * 60 * 60;
    private static readonly TimeSpan Night = TimeSpan.FromHours(11);

    private readonly Home home = new();
    private readonly Books books = new();
    private TestGame game;
    /// <summary>
    /// Both belong to one running game and are null until SitDown has made them.
    /// </summary>
    private Regular regular = null!;
    private Shopper shopper = null!;

    public Player() => game = home.Start(isGuided: true);

    public Country Country => game.Get<ITravelAgency>().CurrentCountry;

    public int Investments => game.Get<IInvestmentsDataSource>().BoughtInvestmentsCount;

    public int CheferyLevel => game.Get<ICheferyManager>().CheferyLevel;

    public int Restorations => game.Get<IRestorationsCount>().RestorationsTotalCount;

    /// <summary>
    /// Grows only when the books are checked, so it lags behind the purse during a visit.
    /// </summary>
    public double StarsEarned => books.StarsEarned;

    public bool CanRestore => game.Get<ICheferyManager>().CheferyLevelMaxed;

    public void IsShownAround()
    {
        var newcomer = new Newcomer(game);
        newcomer.PlayUntil(() => newcomer.IsDone);
        SitDown();
    }

    public void SpendDay()
    {
        for (var visit = 1; visit <= VisitsPerDay; visit++)
        {
            Visit();
            // No break after the fifth visit, since the night follows it.
            if (visit < VisitsPerDay)
                game.Leave(SecondsBetweenVisits);
        }
        Sleep();
    }

    public void FlyTo(string country)
    {
        KeepCurtainOpen();
        game.Tap("TravelButton");
        game.Run(1);
        // The restaurant earns until the sky has covered it.
        var left = Country;
        // Subscribed before the country is tapped, so the moment is not missed. The old country is
        // remembered in a variable because the current one changes on the way, and its purse has
        // to be settled under its own name.
        game.Get<IScenesManagementCenter>().LoadingStateStream.FirstAsync(state => state == SceneLoadingState.Unloaded).Subscribe(_ => books.Check(game, left));
        game.TapText(country);
        // Without this first wait the next one could end at once, as the old restaurant is still
        // ready.
        game.RunUntil(() => !game.IsReady);
        game.RunUntil(() => game.IsReady && game.Stage.Scenes.Find(Scenes.TravelSceneName) is null);
        SitDown();
        books.Check(game);
    }

    public void GoShopping()
    {
        var shops = new ShoppingTour(game);
        ReadWhatIsNew();
        shops.HireNinja();
        KeepCurtainOpen();
        shops.Go();
        var collector = new Collector(game);
        collector.PlayWithPet();
        collector.ClaimAchievements();
        collector.ClaimRecipes();
        collector.ChangeDecoration();
        collector.ChangeLook();
        books.Check(game);
    }

    public void Restore()
    {
        KeepCurtainOpen();
        game.Get<FocusingCenter>().FocusMenuItem(FocusableElementType.Section, FocusableMenuSection.Business, (int)FocusableMenuSection.Business);
        game.Run(1);
        game.Tap("RestorationCell/RestoreButton");
        game.Run(1);
        // The old purse is settled at the moment of restoration, and only then set to 0. The other
        // way round, Check would expect an empty purse and write the old coins back into the
        // books.
        game.Get<IRestorationsCount>().RestorationStream.FirstAsync().Subscribe(_ =>
        {
            books.Check(game);
            books.Empty(Country);
        });
        game.Tap("RestoreWithCheferyLevelPopup/RestoreButton");
        game.Run(2);
        game.Tap("YouHaveRestoredPopup/YayButton");
        game.Run(1);
        game.Tap("DeliveryPopup/Button");
        game.Run(1);
        new Collector(game).UnpackDelivery();
        books.Check(game);
    }

    /// <summary>The game ends, and the next day begins with exactly what this one has left.</summary>
    public void Sleep()
    {
        // Quitting comes first, so that the books and the belongings are taken from a game that
        // has already been told to end.
        game.Stage.Quit();
        books.Check(game);
        var evening = Belongings.Of(game);
        Leave();
        // The backend's clock reads the same uptime, so the night passes there too.
        home.Wait(Night);
        game = home.Start();
        // Coins are not compared here. The books keep the evening's sum, and the next check
        // expects any income of the night to have been reported.
        Assert.Equal(evening, Belongings.Of(game));
        SitDown();
    }

    public void Dispose()
    {
        // The game runs on the home's device, so it goes first.
        game.Dispose();
        home.Dispose();
    }

    private void Leave()
    {
        // Looked at whenever a game ends in Sleep, before the reports go with it.
        Assert.Empty(game.Reports.Errors);
        Assert.Empty(game.LoggedFaults);
        game.Dispose();
    }

    private void SitDown()
    {
        game.Frame = .1;
        regular = new(game) { PatienceForAdverts = 2 };
        // Made anew after a start or a flight, so that nothing is asked of the services of a game
        // that is gone.
        shopper = new(game.Get<IInvestmentsDataSource>(), game.Get<ICheferyManager>(), game.Get<IBank>(), game.Get<ITransactionHandler>());
    }

    private void Visit()
    {
        // The time is looked at between rounds only, so the last round may run past the 360
        // seconds. Reading the news counts as part of them.
        var end = game.Stage.Time.Now + VisitSeconds;
        ReadWhatIsNew();
        while (game.Stage.Time.Now < end)
        {
            regular.PlayOn();
            shopper.SpendCoins();
            shopper.SpendStars();
            game.Get<IMissionsManager>().CollectReward();
        }
        TakeWhatIsEarned();
        if (game.Get<CofManager>().Status == CofStatus.possible)
        {
            var curtain = KeepCurtainOpen();
            TwoCookies.Open(game);
            // The pots were paused for the cookies; without this they would stay so for the next
            // visit.
            curtain.TriggerPause(false);
        }
        books.Check(game);
    }

    /// <summary>Whoever has something else in mind finishes what is on the stove, and begins nothing new.</summary>
    private EventCountdown KeepCurtainOpen()
    {
        // The countdown is handed back still paused, and letting it go on is up to the caller.
        // Rounds are played in between so that a cooking already begun can end, and the news is
        // read again for what it brought.
        var pots = game.Get<Occupancy>()["WC"];
        pots.TriggerPause(true);
        ReadWhatIsNew();
        for (var second = 0; second < 10; second++)
            regular.PlayOn();
        ReadWhatIsNew();
        return pots;
    }

    private void ReadWhatIsNew()
    {
        game.Run(2);
        // The sack is answered before the news is read, because ReadNews would just close it like
        // any other popup.
        if (game.Get<OfflineInvestmentCollectPopupViewModel>() is { IsActive: true } sack)
            regular.Answer(sack);
        game.ReadNews();
    }

    /// <summary>Achievements, what they bring, and what the restaurant is decorated with.</summary>
    private void TakeWhatIsEarned()
    {
        // Claiming changes what is claimable, hence the copy, here and for the decorations below.
        // All this goes straight to the models, while Collector takes the way through the cells.
        foreach (var achievement in game.Get<IAchievementsDataSource>().Claimable.ToList())
            achievement.Claim();
        foreach (var thing in game.Get<ICKGManager>().PopupModels.SelectMany(model => model.CkgObjects).Where(thing => thing.IsAvailable))
        {
            thing.SetUnlocked();
            thing.SetDisplayed(true);
        }
        var decorations = game.Get<IDecorationManager>();
        foreach (var id in decorations.RestaurantDecors.ClaimableIds.ToList())
        {
            decorations.RestaurantDecors.ClaimDecoration(id);
            decorations.ChangeDecorationElement(decorations.FindDecorationById(id)!);
        }
    }
}
