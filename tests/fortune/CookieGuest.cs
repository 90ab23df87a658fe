using System.Globalization;
using System.Reactive.Linq;
using System.Text.Json;
using Microsoft.Extensions.Time.Testing;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Fortune;
using Sizzlecrest.Fortune.Puzzles;
using Sizzlecrest.Fortune.Roach;
using Sizzlecrest.Fortune.Round;
using Sizzlecrest.Server;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Fortune;

/// <summary>How a request goes wrong.</summary>
public enum Mishap
{
    /// <summary>
    /// The server makes no move, and the game is told of a connection error.
    /// </summary>
    NeverArrives,

    /// <summary>The server makes the move, and nobody hears of it.</summary>
    AnswerLost,
    /// <summary>
    /// The server makes no move, and the game is told of a server error.
    /// </summary>
    Refused,

    /// <summary>The server makes the move and then fails.</summary>
    RefusedTooLate,

    /// <summary>The page of some other server.</summary>
    Nonsense,
}

public enum Interruption
{
    /// <summary>
    /// Whatever came after the last Save is lost to the game, but the server still has it.
    /// </summary>
    Killed,

    /// <summary>The game had just saved by itself.</summary>
    KilledAfterSaving,

    /// <summary>The player had left.</summary>
    PopupsClose,
}

/// <summary>
/// Plays Cookies of Fortune against the real rules of the server. It stands in for the views, which report the ends of their
/// animations, and for a player who taps everything twice.
/// </summary>
internal sealed class CookieGuest : IConnectionHandler, IGameSaving, IDisposable
{
    private const string Player = "player";
    private readonly FakeDevice disk = new();
    /// <summary>
    /// Nothing here moves this clock on, so the cooldown of 3600 seconds doesn't run out, and a
    /// finished game stays pending on the server.
    /// </summary>
    private readonly FakeTimeProvider clock = new(new(2026, 10, 21, 7, 28, 0, TimeSpan.Zero));
    private readonly CookieGames server;
    /// <summary>
    /// Reactions wait here instead of running inside the stream that called for them. Each takes a
    /// step of Play, which leaves room for a kill in between.
    /// </summary>
    private readonly Queue<Action> toDo = [];
    /// <summary>
    /// Null until the first Save. Its Ends is the length that the list Ends had at that time.
    /// </summary>
    private (CofSaveLoadDataV1 Cookies, double Coins, double Stars, int Ends)? saved;
    private CofReceiptViewModel? receipt;
    private CofBigReceiptViewModel? decision;
    /// <summary>
    /// Goes on counting after a kill, so a number in Trouble means one request of the whole run.
    /// </summary>
    private int requests;

    /// <param name="cockroachFrom">From this level on, each cookie but the special ones holds a cockroach.</param>
    /// <param name="stars">What the player has.</param>
    public CookieGuest(int cockroachFrom = 3, double stars = 10)
    {
        // Both reward lists hold a single entry with a chance of 1, so no draw decides between
        // rewards.
        server = new(disk.DataFolder, clock, new(
            CooldownSeconds: 3600, LastLevel: 99, SpecialEvery: 5, PuzzlePieces: 45,
            new(cockroachFrom, 1, new("cof_cockroach", "stars", 1), 1),
            [new("boiling_coins") { Multiplier = 60, Chance = 1 }],
            [new("pet_puzzle") { Count = 2, Chance = 1 }]));
        Restaurant = Open(0, stars);
    }

    public TestRestaurant Restaurant { get; private set; }

    /// <summary>Everything that was shown and asked.</summary>
    public List<string> Seen { get; } = [];

    /// <summary>The levels at which games have ended, as achievements hear of them. What wasn't saved before a kill is gone.</summary>
    public List<int> Ends { get; } = [];

    /// <summary>What goes wrong with the request of this number, from 0.</summary>
    public (int Request, Mishap Mishap)? Trouble { get; set; }

    /// <summary>The player takes everything home at this level.</summary>
    public int EnoughAt { get; set; } = 6;

    public bool GivesUp { get; set; }

    /// <summary>After a move that failed, the player goes back to the restaurant and then plays on.</summary>
    public bool GoesBack { get; set; }

    public int Pieces => Restaurant.Get<CofPuzzlesDataSource>().Puzzles.Sum(puzzle => puzzle.UnlockedPuzzleElementsCount);

    public CofManager Manager => Restaurant.Get<CofManager>();

    /// <summary>
    /// Asks the server directly, past Answer, so it neither counts as a request nor suffers a
    /// mishap.
    /// </summary>
    public CookieAnswer Game => server.Show(Player);

    private CofPopupViewModel Popup => Restaurant.Get<CofPopupViewModel>();

    /// <summary>Whoever went back may not know yet that the server has ended the game.</summary>
    private bool CanPlay => !Popup.IsActive && (Game.Status != "pending" || GoesBack && Manager.TimeToCof <= 0);

    private bool IsOver => !CanPlay && !Popup.IsActive && toDo.Count == 0;

    /// <summary>Plays a whole game.</summary>
    /// <param name="breakAt">The step at which it is interrupted.</param>
    /// <param name="interruption">By what.</param>
    /// <returns>How many steps there were.</returns>
    public int Play(int breakAt = int.MaxValue, Interruption interruption = default)
    {
        var step = 0;
        // Five idle steps in a row end the run, which leaves half a second for something late to
        // appear; any activity starts the count anew. The number returned includes these steps.
        for (var idle = 0; idle < 5; step++)
        {
            Assert.True(step < 2000, "The game hangs:\n" + string.Join('\n', Seen.TakeLast(10)));
            if (step == breakAt)
                Interrupt(interruption);
            if (CanPlay)
                Manager.StartCofGame();
            if (toDo.TryDequeue(out var action))
                action();
            else
                Restaurant.Run(.1, .1);
            idle = IsOver ? idle + 1 : 0;
        }
        return step;
    }

    private void Interrupt(Interruption interruption)
    {
        if (interruption == Interruption.PopupsClose)
        {
            // The restaurant and the queue stay, so reactions already waiting still run, now
            // against a closed popup.
            Popup.HidePopup();
            return;
        }
        if (interruption == Interruption.KilledAfterSaving)
            Save();
        // The queued reactions belong to the restaurant that is about to go. Left in place, they
        // would act on it during the new one's game.
        toDo.Clear();
        Restaurant.Dispose();
        Seen.Add("killed");
        // With 3 ends heard and 2 saved, the last one is dropped; without a save, all are.
        Ends.RemoveRange(saved?.Ends ?? 0, Ends.Count - (saved?.Ends ?? 0));
        Restaurant = Open(saved?.Coins ?? 0, saved?.Stars ?? 10);
    }

    public bool Save()
    {
        saved = (Manager.SaveData(), Restaurant.Bank.Coins, Restaurant.Bank.Stars, Ends.Count);
        return true;
    }

    public void Save(Action onKept) => throw new NotSupportedException();

    public IObservable<WebReply> Get(string path) => throw new NotSupportedException();

    public IObservable<WebReply> Post(string path, byte[] data) => throw new NotSupportedException();

    public void GetWWW(string url, Action<CofServerResponse> response, Action onConnectionError, Action onServerError) =>
        Answer(url, () => server.Show(Player), response, onConnectionError, onServerError);

    public void PostWWW(string url, byte[] data, Action<CofServerResponse> response, Action onConnectionError, Action onServerError)
    {
        // A URL ending in /cof/3/cockroach/kill becomes 3, cockroach, kill. One that ends in /cof
        // leaves a single empty piece and falls through to the start of a game.
        var path = url.Split("/cof")[1].Trim('/').Split('/');
        Answer(url, () => path switch
        {
            [var level, "open", _] => server.Open(Player, int.Parse(level, CultureInfo.InvariantCulture)),
            [var level, "cockroach", "kill"] => server.Kill(Player, int.Parse(level, CultureInfo.InvariantCulture)),
            [var level, "cockroach", "accept"] => server.Accept(Player, int.Parse(level, CultureInfo.InvariantCulture)),
            [var level, "claim"] => server.Claim(Player, int.Parse(level, CultureInfo.InvariantCulture)),
            // One puzzle leaves nothing to chance.
            _ => JsonSerializer.Deserialize<CookieStakes>(data, CookieRules.Format)! is var stakes
                ? server.Start(Player, stakes with { Pets = [stakes.Pets![1]] }) : null,
        }, response, onConnectionError, onServerError);
    }

    public void Dispose()
    {
        Restaurant.Dispose();
        disk.Dispose();
    }

    private void Answer(string url, Func<CookieAnswer?> move, Action<CofServerResponse> response, Action onConnectionError, Action onServerError)
    {
        var mishap = Trouble?.Request == requests++ ? Trouble?.Mishap : null;
        Seen.Add("? " + url.Split("/api/v1/")[1]);
        var stage = Restaurant.Stage;
        stage.Post(() =>
        {
            // With the other mishaps the server does move, so it may be a step ahead of what the
            // game knows.
            var answer = mishap is Mishap.NeverArrives or Mishap.Refused ? null : move();
            // The program may be killed in between.
            toDo.Enqueue(() => { });
            // Two steps lie between move and answer: the empty one and this. A kill there clears
            // the queue, so the server has moved and the game never hears of it.
            toDo.Enqueue(() => stage.Post(() =>
            {
                // A null answer counts as a refusal, whether it comes from the mishap or from the
                // server's own rules.
                if (mishap is Mishap.NeverArrives or Mishap.AnswerLost)
                    onConnectionError();
                else if (mishap is Mishap.RefusedTooLate || answer is null)
                    onServerError();
                else
                    response(new(mishap == Mishap.Nonsense ? "<html>" : JsonSerializer.Serialize(answer, CookieRules.Format), clock.GetUtcNow().ToString("R")));
            }));
        });
    }

    private TestRestaurant Open(double coins, double stars)
    {
        var restaurant = new TestRestaurant(replace: bind =>
        {
            bind.Instance<IConnectionHandler>(this);
            bind.Instance<IGameSaving>(this);
        });
        // Manager and Popup are looked up through this property, so it has to be set before the
        // lines below use them.
        Restaurant = restaurant;
        Manager.LoadData(saved?.Cookies);
        restaurant.Open(coins, stars);
        Watch(Popup);
        Manager.CofLevelReachedStream.Subscribe(Ends.Add);
        restaurant.Get<OfflinePopupViewModel>().PopupActiveStream.Where(isActive => isActive)
            .Subscribe(_ => Do("offline", restaurant.Get<OfflinePopupViewModel>().HidePopup));
        var failure = restaurant.Get<MoveFailedPopupViewModel>();
        var (again, back) = (failure.CreateViewModelForAcceptButton(), failure.CreateViewModelForDeclineButton());
        // The button is chosen only when the reaction runs, so it follows the value GoesBack has
        // by then.
        failure.PopupActiveStream.Where(isActive => isActive).Subscribe(_ => Do(failure.Title, () => Twice((GoesBack ? back : again).OnTap)));
        // Whoever lacks the stars buys none: the offer is closed and the rewards are given up on
        // the big receipt shown last, which must exist by then.
        restaurant.Get<CockroachOfferPopupViewModel>().PopupActiveStream.Where(isActive => isActive)
            .Subscribe(_ => Do($"{restaurant.Get<CockroachOfferPopupViewModel>().AmountOfMissingStars} stars missing", () =>
            {
                restaurant.Get<CockroachOfferPopupViewModel>().HidePopup();
                Twice(decision!.LoseRewardsButtonViewModel.OnTap);
            }));
        return restaurant;
    }

    private void Do(string seen, Action reaction)
    {
        Seen.Add(seen);
        toDo.Enqueue(reaction);
    }

    private void Watch(CofPopupViewModel popup)
    {
        popup.ShowCurtainsViewStream.Subscribe(curtains =>
        {
            // FirstAsync ends at the first value, so it suits a stream that stays open but gives
            // its state on subscription. A plain Wait, as for the background and the receipt,
            // returns the last value and would block for good on a stream that never completes.
            var opens = curtains.OpenCurtainsStream.FirstAsync().Wait();
            Do(opens ? "curtains open" : "curtains close", () => curtains.OnAnimationFinish(opens));
        });
        popup.ShowWelcomeViewStream.Subscribe(welcome => Do("welcome", () => Twice(welcome.ButtonPressed)));
        popup.ShowBackgroundViewStream.Subscribe(background =>
        {
            if (background.StartRoachAnimationStream.Wait())
                Do("little roach", background.DidFinishCockroachAnimation);
            if (background.ShowPremiumLevelInfoStream.Wait())
                Seen.Add("sign");
        });
        popup.UpdateReceiptStream.Subscribe(shown => receipt = shown.ActiveStream.Wait() ? shown : null);
        popup.ShowCookiesStream.Where(cookies => cookies.StateStream.Wait() == CofCookiesViewState.Show).Subscribe(cookies => Do("cookies", () =>
        {
            // The receipt must have been shown by now. All three cookies are tapped even after the
            // exit, so the game has to cope with choices that come after the first.
            if (Game.State.Level >= EnoughAt)
                Twice(receipt!.ExitButtonTapped);
            for (var i = 0; i < 3; i++)
                Twice(cookies.CreateCookieSmallViewModel(i, CofCookieSmallViewState.Active).OnCookieTap);
        }));
        popup.UpdateCookieStream.Where(cookie => cookie.ActiveStream.FirstAsync().Wait()).Subscribe(cookie => Do($"in it: {cookie.BonusDescription}", () =>
        {
            // Whoever is quick enough tries to leave before the cockroach is seen.
            receipt?.ExitButtonTapped();
            cookie.RewardDidShow();
            Twice(cookie.CreateAndSetupDismissButtonViewModel().OnTap);
        }));
        popup.ShowBigReceiptStream.Subscribe(shown =>
        {
            decision = shown;
            // Only the last character of the price text is noted, so one ending in 12 would read
            // as 2.
            if (shown.StateStream.Wait() == CofBigReceiptViewState.HideKillRoach)
                Do("roaches flee", shown.DidStartHiding);
            else if (shown.StateStream.Wait() == CofBigReceiptViewState.Show)
                Do($"roaches for {shown.KillRoachStarsText[^1]}", () => Twice((GivesUp ? shown.LoseRewardsButtonViewModel : shown.KillRoachButtonViewModel).OnTap));
        });
        popup.ShowSummaryStream.Where(summary => summary.StateStream.FirstAsync().Wait() != CofSummaryViewState.Hidden)
            .Subscribe(summary => Do("summary", () => Twice(summary.CreateExitButtonViewModel().OnTap)));
        popup.ClaimChefStream.Subscribe(mood => Seen.Add($"{mood} chef"));
        popup.ShowClaimViewStream.Subscribe(claim => Do("prizes", () =>
        {
            // The loop clicks through the prizes until the view reports that it is no longer
            // visible. The click after it comes too late on purpose and must do no harm.
            var isVisible = true;
            claim.StateStream.Subscribe(state => isVisible = state == CofClaimViewState.Visible);
            while (isVisible)
            {
                Seen.Add(claim.RewardDescription);
                claim.OnClick();
            }
            claim.OnClick();
        }));
        popup.ShowTrashingViewStream.Where(trashing => trashing.ActiveStream.FirstAsync().Wait()).Subscribe(trashing => Do("bin", () =>
        {
            var falling = trashing.CreateTrashReceiptViewModel();
            // The items are subscribed to before the bin is tapped, so no fall is missed. Each
            // landing is a step of its own, which lets a kill come halfway.
            for (var i = 0; i < falling.ItemCount; i++)
            {
                var item = falling.CreateBonusItemViewModel(i);
                item.FallStream.Subscribe(_ => Do($"falls: {item.ValueString}", item.OnItemBinHit));
            }
            Twice(trashing.OnTrashIntent);
        }));
        popup.PopupActiveStream.Where(isActive => !isActive).Subscribe(_ => Seen.Add("closed"));
    }

    private static void Twice(Action tap)
    {
        // The second tap follows within the same step, before an answer from the server can
        // arrive, so a button without a guard would act twice.
        tap();
        tap();
    }
}
