/*
 * Drives CofManager inside a TestRestaurant whose connection is the test class itself. Requests
 * land in Answer, which notes them and posts a reply on the restaurant's stage, so a test sets the
 * answer or goes offline and then calls Run to let the reply arrive. Tests that begin from a save
 * call LoadData before Open. The outcome is mostly read as one line from LookAtCell, along with
 * whether the game's popup is active and what SaveData still holds to claim.
 */
using System.Text;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Fortune;
using Sizzlecrest.Fortune.Menu;
using Sizzlecrest.Fortune.Protocol;
using Sizzlecrest.Fortune.Puzzles;
using Sizzlecrest.Fortune.Round;
using Sizzlecrest.Localization;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Tests.Fortune;

public sealed class CofManagerTests : IConnectionHandler, IDisposable
{
    private const string Pieces = """[{"type":"pet_puzzle","pet_id":1,"count":2}]""";
    private const string Date = "Wed, 21 Oct 2026 07:28:00 GMT";
    private readonly TestRestaurant restaurant;
    private readonly List<string> requests = [];
    private bool isOffline;
    /// <summary>
    /// Here next is 90 seconds after Date, which the cell shows as 1m.
    /// </summary>
    private CofServerResponse answer = new("""{"status":"pending","next":"2026-10-21T07:29:30","state":{"level":6,"rewards":[]},"unlockCountry":3}""", Date);

    public CofManagerTests() => restaurant = new(replace: bind => bind.Instance<IConnectionHandler>(this));

    private CofManager Manager => restaurant.Get<CofManager>();

    void IConnectionHandler.GetWWW(string url, Action<CofServerResponse> response, Action onConnectionError, Action onServerError) => Answer(url, response, onConnectionError);

    IObservable<WebReply> IConnectionHandler.Get(string path) => throw new NotSupportedException();

    IObservable<WebReply> IConnectionHandler.Post(string path, byte[] data) => throw new NotSupportedException();

    /// <summary>
    /// Puts the body after the URL and a space, so that one recorded string shows both.
    /// </summary>
    void IConnectionHandler.PostWWW(string url, byte[] data, Action<CofServerResponse> response, Action onConnectionError, Action onServerError) =>
        Answer($"{url} {Encoding.ASCII.GetString(data)}", response, onConnectionError);

    /// <summary>
    /// Whether the reply is a connection error is settled when the request comes in, but the answer
    /// field is read only when the stage runs the reply. A test may therefore change answer after a
    /// request and still affect it, while a change of isOffline touches later requests only.
    /// </summary>
    private void Answer(string request, Action<CofServerResponse> response, Action onConnectionError)
    {
        requests.Add(request.Split("/api/v1/")[1]);
        restaurant.Stage.Post(isOffline ? onConnectionError : () => response(answer));
    }

    public void Dispose() => restaurant.Dispose();

    /// <summary>
    /// Builds a fresh cell each time, so the text shows the manager's present state. Without a
    /// hanging card the line ends in a comma and a space.
    /// </summary>
    private string LookAtCell()
    {
        var cell = new CookiesOfFortuneCellViewModel(
            new SectionElementViewModel(4, restaurant.Get<FocusingCenter>(), restaurant.Audio), Manager, restaurant.Get<IScriptLocalization>());
        cell.UpdateCellStatus();
        return $"{Manager.Status}, {cell.HangingCardInfo}";
    }

    [Fact]
    public void The_game_opens_in_china_and_then_counts_down_to_the_next()
    {
        restaurant.Open();
        restaurant.Run(.1);
        Assert.Equal("locked, Opens in China", LookAtCell());

        restaurant.TravelAgency.LoadTravelAgencyData(new(Country.china, Country.italy, Country.italy, Country.italy, true));
        restaurant.TravelAgency.Initialize();
        restaurant.UnloadScene();
        // The popup is still hidden after these 2 seconds and must be up after 2 more, so the two
        // runs bracket its delay.
        restaurant.Run(2);
        Assert.False(restaurant.Get<CofUnlockedPopupViewModel>().IsActive);
        restaurant.Run(2);
        Assert.True(restaurant.Get<CofUnlockedPopupViewModel>().IsActive);
        Assert.Equal("pending, Back in 1m", LookAtCell());
        Assert.Single(new CookiesOfFortuneNotificationsProvider(Manager, restaurant.Get<IScriptLocalization>(), restaurant.InternalTimer)
            .GetRequestedNotifications());

        // 95 seconds away outlast the 90 between Date and next, so pending turns into possible.
        restaurant.Leave(95);
        Assert.Equal(CofStatus.possible, Manager.Status);
    }

    /// <summary>In Italy.</summary>
    [Theory]
    [InlineData("active", Country.italy, false, "", "on stage, possible, ")]
    [InlineData("active", Country.none, false, "", "on stage, possible, ")]
    [InlineData("active", Country.italy, true, "", "possible, ")]
    [InlineData("active", Country.usa, false, "", "pending, Waits in the USA")]
    [InlineData("active", Country.italy, false, Pieces, "on stage, possible, ")]
    [InlineData("possible", Country.italy, true, Pieces, "2 pieces, possible, ")]
    [InlineData("possible", Country.usa, true, Pieces, "2 to claim, pending, Waits in the USA")]
    [InlineData("possible", Country.usa, true, "", "possible, ")]
    public void What_was_left_goes_on_where_it_began(string status, Country began, bool hasFailed, string prizes, string expected)
    {
        Manager.LoadData(new(new([]), true, prizes, began, hasFailed));
        // Here next lies 28 minutes before Date, so no countdown is left, and a pending in the
        // expected text comes from the country: a round begun in the USA waits there. An unpaid
        // claim waits in the same way, but a failed round without one does not, as the last row
        // shows.
        answer = new($$"""{"status":"{{status}}","next":"2026-10-21T07:00:00Z","state":{"level":3,"rewards":[]},"unlockCountry":3}""", Date);
        restaurant.Open();
        restaurant.Run(1);
        var pieces = restaurant.Get<CofPuzzlesDataSource>().Puzzles.Sum(puzzle => puzzle.UnlockedPuzzleElementsCount);
        // Parts that don't apply are left out. The same claim gives 2 pieces in Italy and stays to
        // be claimed when it belongs to the USA. Beside an active round it is dropped: the fifth
        // row expects neither pieces nor a claim.
        Assert.Equal(expected, string.Concat(
            restaurant.Get<CofPopupViewModel>().IsActive ? "on stage, " : "",
            pieces > 0 ? $"{pieces} pieces, " : "",
            Manager.SaveData().RewardsToClaim.Length > 0 ? "2 to claim, " : "",
            LookAtCell()));
    }

    /// <summary>In Italy. What the save knows of may never have begun.</summary>
    [Theory]
    [InlineData("possible", "", true, "possible, ")]
    [InlineData("active", "", false, "pending, Waits in the USA")]
    [InlineData("possible", Pieces, false, "pending, Waits in the USA")]
    public void Whoever_arrives_offline_is_not_sent_away_before_the_server_was_asked(string status, string prizes, bool canPlay, string expected)
    {
        Manager.LoadData(new(new([]), true, prizes, Country.usa, false));
        isOffline = true;
        restaurant.Open();
        restaurant.Run(.1);
        // Without an answer, the country in the save is not yet held against the player.
        Assert.Equal("possible, ", LookAtCell());

        isOffline = false;
        answer = new($$"""{"status":"{{status}}","next":"2026-10-21T07:00:00Z","state":{"level":1,"rewards":[]},"unlockCountry":3}""", Date);
        // Starting asks the server, and its status settles the matter: possible without a claim
        // opens the game, while an active round or an unpaid claim sends the player to the USA.
        Manager.StartCofGame();
        restaurant.Run(.1);
        Assert.Equal((canPlay, expected), (restaurant.Get<CofPopupViewModel>().IsActive, LookAtCell()));
        Assert.Equal(prizes.Length > 0, Manager.SaveData().RewardsToClaim.Length > 0);
    }

    [Fact]
    public void A_round_that_never_began_waits_nowhere()
    {
        Manager.LoadData(new(new([]), true, "", Country.none, false));
        answer = new("""{"status":"possible","next":"2026-10-21T07:00:00Z","state":{"level":0,"rewards":[]},"unlockCountry":3}""", Date);
        restaurant.Open();
        restaurant.Run(.1);
        isOffline = true;
        // The start fails offline, so the round must not be tied to a country. If it were, the
        // cell would read pending after the journey.
        Manager.BeginGame(_ => { }, () => { }, () => { });
        restaurant.Run(.1);
        isOffline = false;
        restaurant.TravelAgency.TravelToCountry(Country.usa);
        Assert.Equal("possible, ", LookAtCell());
        Manager.StartCofGame();
        restaurant.Run(.1);
        Assert.True(restaurant.Get<CofPopupViewModel>().IsActive);
    }

    [Fact]
    public void A_round_that_goes_on_by_itself_waits_for_the_end_of_the_pots()
    {
        answer = new("""{"status":"active","next":"2026-10-21T07:00:00Z","state":{"level":3,"rewards":[]},"unlockCountry":3}""", Date);
        // The pots are busy before the restaurant opens. Five seconds pass without the popup, and
        // it has to be there within one second of their end, so the active round is put off and
        // not dropped.
        restaurant.Get<Occupancy>().Set(Occupant.Pots, true);
        restaurant.Open();
        restaurant.Run(5);
        Assert.False(restaurant.Get<CofPopupViewModel>().IsActive);
        restaurant.Get<Occupancy>().Set(Occupant.Pots, false);
        restaurant.Run(1);
        Assert.True(restaurant.Get<CofPopupViewModel>().IsActive);
    }

    [Fact]
    public void A_game_that_is_never_possible_again_is_waited_for_without_a_fault()
    {
        // The last whole second a DateTime can hold. Adding a second or more to it throws, so the
        // notification must be worked out without such a sum.
        answer = new("""{"status":"pending","next":"9999-12-31T23:59:59Z","state":{"level":6,"rewards":[]},"unlockCountry":3}""", "Wed, 21 Oct 2026 07:27:00 GMT");
        restaurant.Open();
        restaurant.Run(.1);
        Assert.Single(new CookiesOfFortuneNotificationsProvider(Manager, restaurant.Get<IScriptLocalization>(), restaurant.InternalTimer)
            .GetRequestedNotifications());
    }

    [Fact]
    public void Whoever_begins_in_china_needs_no_journey()
    {
        restaurant.TravelAgency.LoadTravelAgencyData(new(Country.china, Country.china, Country.china, Country.china, false));
        restaurant.Open();
        // No Run comes first, so the game must be unlocked by the time Open returns.
        Assert.True(Manager.CofUnlocked);
    }

    [Fact]
    public void The_server_hears_what_can_still_be_won()
    {
        restaurant.Open();
        for (var id = 0; id < 2; id++)
            restaurant.Investments.ChangeInvestmentOnlineCount(id, 1);
        restaurant.Get<CofPuzzlesDataSource>().Puzzles[1].UnlockPuzzle();
        Manager.BeginGame(_ => { }, () => { }, () => { });
        // Puzzles[1] belongs to pet 2, hence its amount of 1. Investments 0 and 1 were each raised
        // by one, yet only 0 is listed. BeginGame sends the request before it returns, so no Run
        // is needed, and the last entry is taken because others may have gone before.
        Assert.Equal(
            """cof {"themes":[{"theme_id":4,"amount":0},{"theme_id":5,"amount":0}],"pets":[{"pet_id":1,"amount":0},{"pet_id":2,"amount":1},{"pet_id":3,"amount":0}],"investments":[{"investment_id":0}]}""",
            requests[^1]);
    }

    [Fact]
    public void Of_a_damaged_claim_the_rest_is_given_once()
    {
        // Only the last of the four entries can be paid: the others are null, of an unknown type
        // or of none. They must not hold it back, and starting a game later must not pay it again,
        // which would make 4 pieces.
        Manager.LoadData(new(new([]), true, """[null,{"type":"tax"},{"type":null},{"type":"pet_puzzle","pet_id":1,"count":2}]""", Country.none, false));
        restaurant.Open();
        restaurant.Run(.1);
        Manager.StartCofGame();
        restaurant.Run(.1);
        Assert.Equal(2, restaurant.Get<CofPuzzlesDataSource>().Puzzles.Sum(puzzle => puzzle.UnlockedPuzzleElementsCount));
        Assert.Empty(Manager.SaveData().RewardsToClaim);
    }

    /// <summary>
    /// The rows run from text that isn't JSON, over unknown names and an unreadable date, to values
    /// out of range, such as 1e999, which is beyond a double. The status "9" has its own row
    /// because Enum.TryParse accepts numbers as text, even those without a name.
    /// </summary>
    [Theory]
    [InlineData("<html>", Date)]
    [InlineData("{}", Date)]
    [InlineData("""{"status":"9","next":"2026-10-21T07:00:00Z","state":{"level":1,"rewards":[]}}""", Date)]
    [InlineData("""{"status":"active","next":"soon","state":{"level":1,"rewards":[]}}""", Date)]
    [InlineData("""{"status":"active","next":"2026-10-21T07:00:00Z","state":{"level":1,"rewards":null}}""", Date)]
    [InlineData("""{"status":"active","next":"2026-10-21T07:00:00Z","state":{"level":1,"rewards":[{"type":"tax"}]}}""", Date)]
    [InlineData("""{"status":"active","next":"2026-10-21T07:00:00Z","state":{"level":1,"rewards":[{"type":"investment","count":2147483647}]}}""", Date)]
    [InlineData("""{"status":"active","next":"2026-10-21T07:00:00Z","state":{"level":1,"rewards":[{"type":"boiling_coins","multiplier":-60}]}}""", Date)]
    [InlineData("""{"status":"active","next":"2026-10-21T07:00:00Z","state":{"level":1,"rewards":[{"type":"investment_income","multiplier":3,"duration":1e999}]}}""", Date)]
    [InlineData("""{"status":"active","next":"2026-10-21T07:00:00Z","state":{"level":1,"rewards":[{"type":"cockroach","alive":1}]}}""", Date)]
    [InlineData("""{"status":"active","next":"2026-10-21T07:00:00Z","state":{"level":1,"rewards":[{"type":"cockroach","alive":1,"priceData":{"Id":"r","Currency":"stars","Amount":-5}}]}}""", Date)]
    [InlineData("""{"status":"active","next":"2026-10-21T07:00:00Z","state":{"level":1,"rewards":[]}}""", null)]
    public void An_answer_that_is_no_game_changes_nothing(string text, string? date)
    {
        restaurant.Open();
        var synchronizer = new CofGameStateSynchronizer(this);
        var errors = 0;
        answer = new(text, date);
        // A refused answer must reach the last callback exactly once and leave the status locked.
        // The other two callbacks fail the test.
        synchronizer.GetCurrentState((_, _) => Assert.Fail("It was taken for a game."), () => Assert.Fail("There was an answer."), () => errors++);
        restaurant.Run(.1);
        Assert.Equal((1, CofStatus.locked), (errors, synchronizer.CurrentGameInfo.Status));
    }
}
