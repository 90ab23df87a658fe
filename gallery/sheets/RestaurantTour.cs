using Sizzlecrest.Collection.Customization.Screen;
using Sizzlecrest.Collection.Decorations;
using Sizzlecrest.Collection.Helpers;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Composition;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Desktop;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Events.Phone;
using Sizzlecrest.Events.Rewards;
using Sizzlecrest.Fortune.Puzzles;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Countries.Popups;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Localization;
using Sizzlecrest.Progress.Missions;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Cards;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Gallery.Sheets;

/// <summary>The real game in one country: on its first day, and when much has been reached.</summary>
internal sealed class RestaurantTour(Stage stage, GameComposition game)
{
    private static readonly string[] Cards = ["upgrades", "investments", "achievements", "decorations", "games"];
    private const string New = "new: ";
    private const int LongestWait = 300;

    /// <returns>The program's exit code.</returns>
    public static int Photograph(Country country, (int Width, int Height) size, string folder)
    {
        var data = Directory.CreateTempSubdirectory("sizzlecrest-tour");
        try
        {
            using var sheets = new ContactSheets(folder, $"{country}-{size.Width}x{size.Height}");
            return GameRun.Play(new Device(data.FullName), null, new(country, IsGuided: false), stage => new TourWindow(stage, size, sheets), (window, game) =>
                window.Tour = new RestaurantTour(window.Visited, game).Stops().GetEnumerator());
        }
        finally
        {
            data.Delete(recursive: true);
        }
    }

    private MenuViewModel Menu => ((GUIController)game.Get<IGuiController>()).MenuViewModel!;

    public IEnumerable<Stop> Stops() => new[] { Start(), OpenCards(New), GetRich(), Events(), OpenPopups(), OpenCards(""), Pots() }.SelectMany(stops => stops);

    private IEnumerable<Stop> Start()
    {
        while (stage.Scenes.Find(Scenes.MainSceneName) is null || stage.Scenes.Find(Scenes.LoadingScene) is not null)
        {
            // The backend answers in its own time.
            Thread.Sleep(1);
            yield return new(null, 1 / 60d);
        }
        foreach (var countdown in game.Get<Occupancy>().Countdowns)
            countdown.TriggerPause(true);
        yield return new("new: first look", 2);
        game.Get<CustomizationCanvasViewModel>().Finish();
        yield return new("new: restaurant", 3);
    }

    private IEnumerable<Stop> GetRich()
    {
        var (bank, chefery, investments) = (game.Get<ICreditBank>(), game.Get<ICheferyManager>(), game.Get<IInvestmentsDataSource>());
        while (chefery.CheferyLevel < 40)
            chefery.UpgradeCheferyLevel();
        for (var id = 0; id < 20; id++)
        {
            bank.EnsureCoins(investments.GetOnlineInvestmentPrice(id).Amount);
            investments.BuyOnlineInvestment(id);
        }
        bank.AddCoins(1e9);
        bank.AddStars(500);
        foreach (var thing in game.Get<ICKGManager>().PopupModels.SelectMany(kind => kind.CkgObjects.Take(4)))
            thing.SetUnlocked();
        foreach (var stop in ClosePopups())
            yield return stop;
        yield return new("restaurant", 2);
        foreach (var decoration in game.Get<IDecorationManager>().RestaurantDecors.Decorations.Where(game.Get<IDecorationManager>().RestaurantDecors.IsEarned))
            game.Get<IDecorationManager>().ChangeDecorationElement(decoration);
        yield return new("decorated", 2);
    }

    private IEnumerable<Stop> OpenCards(string when)
    {
        for (var card = 0; card < Cards.Length; card++)
        {
            Menu.EnableCardWithId(card);
            yield return new(when + Cards[card], 1.5);
            foreach (var stop in when == New ? [] : ScrollDown(Cards[card]))
                yield return stop;
            Menu.DisableActiveCard();
            yield return new(null, 1);
        }
    }

    private IEnumerable<Stop> ScrollDown(string name)
    {
        if (stage.AllRoots().SelectMany(root => root.GetAllInChildren<ScrollView>()).LastOrDefault(view => view.ScrollsUp) is not { Content: { } content } card)
            yield break;
        var views = (int)MathF.Ceiling(content.Size.Y / card.Owner.Require<UiRect>().Size.Y);
        for (var view = 1; view < views; view++)
        {
            card.NormalisedPosition = new(0, 1 - (float)view / (views - 1));
            yield return new($"{name} {view + 1}", .5);
        }
    }

    private IEnumerable<Stop> Events() => new[]
    {
        Await("phone", "PC"), Await("cloche", "SP"), Await("order", "SO"),
    }.SelectMany(stops => stops);

    /// <summary>They stay until one is opened.</summary>
    private IEnumerable<Stop> Pots() => Await("pots", "WC");

    private IEnumerable<Stop> Await(string name, string label)
    {
        var timer = game.Get<Occupancy>()[label];
        timer.TriggerPause(false);
        for (var waited = 0; timer.IsRunning && waited < LongestWait; waited++)
            yield return new(null, 1);
        yield return new(name, 3);
        timer.TriggerPause(true);
        // Whatever has come goes again.
        yield return new(null, 20);
    }

    /// <summary>Those that the country or the collection changes. The gallery has all of them, in their states.</summary>
    private IEnumerable<Stop> OpenPopups()
    {
        var call = PhoneBook.CallOf(game.Get<ITravelAgency>().CurrentCountry, 1);
        var reward = game.Get<IModifiersFactory>().CreateModifier(RewardRows.Stars(1))!;
        foreach (var (name, open) in new (string, Action)[]
        {
            ("call", () => game.Get<PhoneCallPopupViewModel>().OpenPopup(ScriptLocalization.PHONE_AD.TITLE, call, reward, ScriptLocalization.GENERAL.VIEW)),
            ("thanks", () => game.Get<PhoneCallRewardPopupViewModel>().OpenPopup(reward)),
            ("mission", game.Get<MissionPopupViewModel>().OpenPopup),
            ("travel", game.Get<TravelPopupViewModel>().OpenPopup),
            ("hats", game.Get<HatsPopupViewModel>().OpenPopup),
            ("knives", game.Get<KnivesPopupViewModel>().OpenPopup),
            ("gloves", game.Get<GlovesPopupViewModel>().OpenPopup),
            ("pets", game.Get<PetsPopupViewModel>().OpenPopup),
            ("cookbook", game.Get<CookbookPopupViewModel>().OpenPopup),
            ("puzzle", () => game.Get<PuzzlePopupViewModel>().OpenPuzzlePopup(game.Get<CofPuzzlesDataSource>().Puzzles[0], null)),
        })
        {
            open();
            yield return new(name, 1.5);
            foreach (var stop in ClosePopups())
                yield return stop;
        }
    }

    /// <summary>News wait for each other.</summary>
    private IEnumerable<Stop> ClosePopups()
    {
        var popups = game.Get<IEnumerable<BasePopupViewModel>>().ToList();
        do
        {
            popups.ForEach(popup => popup.HidePopup());
            yield return new(null, 1.5);
        }
        while (popups.Exists(popup => popup.IsActive));
    }
}
