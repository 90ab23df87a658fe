using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Fortune.Menu;
using Sizzlecrest.Fortune.Protocol;
using Sizzlecrest.Fortune.Puzzles;
using Sizzlecrest.Fortune.Round;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Progress.Tracking;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Fortune;

/// <summary>How far a game came.</summary>
public readonly record struct CofEndGameState(int LevelReached, int RoachesKilled);

/// <summary>Cookies of Fortune: whether a game is possible, the way to the server, and what a game brings.</summary>
public sealed class CofManager(
    IConnectionHandler connectionHandler,
    IRealtimeTimeTracker countdown,
    CofPuzzlesDataSource puzzles,
    UnfinishedRound round,
    IInvestmentsDataSource investments,
    ITravelAgency travelAgency,
    IBank bank,
    IGameLoading gameLoading,
    MusicSwitcher musicSwitcher,
    Occupancy restaurant,
    OfflinePopupViewModel offlinePopup,
    CofUnlockedPopupViewModel unlockedPopup) : IDisposable
{
    private const int MostInvestmentsToWin = 2;

    /// <summary>A backend may mean "never", and the calendar ends.</summary>
    private static readonly TimeSpan LongestWait = TimeSpan.FromDays(365);
    private readonly BehaviorSubject<bool> initializedSubject = new(false);
    private readonly Subject<CofPuzzle> puzzleUnlockSubject = new();
    private readonly Subject<int> levelReachedSubject = new();
    private readonly Subject<int> roachesKilledSubject = new();
    private readonly DisposeBag disposeBag = new();
    private readonly CofGameStateSynchronizer synchronizer = new(connectionHandler);
    private CofPopupViewModel popup = null!;
    private CofSaveLoadDataV1? saveLoadData;
    private bool isStarting;
    private bool wasStarted;
    private bool hasHeard;

    /// <summary>The server was asked for a round and hasn't agreed: maybe there is none.</summary>
    private bool isBeginning;

    public bool CofUnlocked { get; private set; }

    /// <summary>Whoever arrives there finds the game.</summary>
    public Country UnlockCountry { get; } = CofGameInfo.BeforeAnyReply.UnlockCountry;

    /// <summary>Starts with the current value.</summary>
    public IObservable<bool> CofManagerInitializedStream => initializedSubject.AsObservable();

    /// <summary>A puzzle has its last piece. When the game starts, also each that has it already.</summary>
    public IObservable<CofPuzzle> PuzzleUnlockStream => puzzleUnlockSubject.AsObservable();

    /// <summary>How far the player came, at the end of each game.</summary>
    public IObservable<int> CofLevelReachedStream => levelReachedSubject.AsObservable();

    /// <summary>How many cockroaches were paid off, at the end of each game.</summary>
    public IObservable<int> RoachesKilledStream => roachesKilledSubject.AsObservable();

    /// <summary>Seconds until the next game; 0 or less when it may begin.</summary>
    public double TimeToCof => countdown.TimeLeft;

    /// <summary>Another country, where a round or its prizes wait for the player. Whether it has begun at all, or has ended, only the server knows.</summary>
    public Country? RoundWaitsIn => hasHeard && !isBeginning ? round.WaitsIn : null;

    public CofStatus Status =>
        !CofUnlocked ? CofStatus.locked : TimeToCof > 0 || RoundWaitsIn is not null ? CofStatus.pending : CofStatus.possible;

    public void ConstructWithInjection(CofPopupViewModel popup) => this.popup = popup;

    public void LoadData(CofSaveLoadDataV1? data) => saveLoadData = data;

    public CofSaveLoadDataV1 SaveData() =>
        new(puzzles.SavePuzzlesData(), CofUnlocked, round.SavedPrizes, round.Country, round.HasLastMoveFailed);

    public void Initialize()
    {
        // The answer comes later.
        synchronizer.GetCurrentState(Heard(info => WhenLoaded(() => ResumeInterrupted(info))), () => { }, () => { });
        puzzles.Load(saveLoadData?.PuzzleDataSourceSaveLoadData);
        CofUnlocked = saveLoadData?.CofUnlocked ?? false;
        round.Load(saveLoadData);
        foreach (var puzzle in puzzles.Puzzles)
            puzzle.Completed.Where(isCompleted => isCompleted).Subscribe(_ => puzzleUnlockSubject.OnNext(puzzle)).AddToDisposeBag(disposeBag);
        if (!CofUnlocked)
            travelAgency.ArriveInNewCountryStream.Where(country => country == UnlockCountry).Take(1).Subscribe(_ =>
            {
                UnlockCof();
                unlockedPopup.OpenAfterArrival();
            }).AddToDisposeBag(disposeBag);
        // Whoever began there has no journey ahead.
        WhenLoaded(() => CofUnlocked |= travelAgency.CurrentCountry == UnlockCountry && travelAgency.HasArrived);
        musicSwitcher.PlayDuring(popup.PopupActiveStream, "Audio/Music/theme_cof");
        initializedSubject.OnNext(true);
    }

    public void UnlockCof() => CofUnlocked = true;

    /// <summary>Offers a game, or goes on with the one that is under way. An open popup closes when there is neither.</summary>
    public void StartCofGame()
    {
        if (isStarting || RoundWaitsIn is not null)
            return;
        isStarting = wasStarted = true;
        synchronizer.GetCurrentState(Heard(info => WhenLoaded(() =>
        {
            isStarting = false;
            Settle(info);
            if (RoundWaitsIn is null && info.Status is CofStatus.possible or CofStatus.active)
                popup.OpenPopup(info);
            else
                popup.HidePopup();
        })), OnStartFailed, OnStartFailed);
        // The theatre is large, and the server takes a while.
        popup.Expect();
    }

    /// <summary>The round belongs to this country from now on.</summary>
    public void BeginGame(Action<CofGameInfo> onState, Action onConnectionError, Action onServerError)
    {
        round.Begin();
        isBeginning = true;
        synchronizer.InitializeGame(InitialValues(), Heard(info => info.Status == CofStatus.active, onServerError, info =>
        {
            TellOfBeginning();
            onState(info);
        }), onConnectionError, onServerError);
    }

    /// <summary>Called once for each game that was played to its end.</summary>
    public void GameEnded(CofEndGameState state)
    {
        levelReachedSubject.OnNext(state.LevelReached);
        roachesKilledSubject.OnNext(state.RoachesKilled);
    }

    public void PostSelectedCookie(int level, int cookie, Action<CofGameInfo> onState, Action onConnectionError, Action onServerError) =>
        synchronizer.PostSelectedCookie(level, cookie, Heard(info => info is { Status: CofStatus.active, State.rewards.Count: > 0 }, onServerError, info =>
        {
            if (info.State.level == level + 1)
                AnalyticsEventReportingSystem.ReportAnalyticsEvent(new CookiesOfFortuneLevelPassAnalyticsEvent(level));
            onState(info);
        }), onConnectionError, onServerError);

    public void PostRoachKill(int level, Action<CofGameInfo> onState, Action onConnectionError, Action onServerError) =>
        synchronizer.PostRoachKill(level, Heard(info => info is { Status: CofStatus.active, State.HasLiveRoach: false }, onServerError, info =>
        {
            onState(info);
            AnalyticsEventReportingSystem.ReportAnalyticsEvent(new CookiesOfFortuneCockroachKillAnalyticsEvent(info.State.level - 1));
        }), onConnectionError, onServerError);

    /// <summary>Ends the game and leaves everything to the cockroach, once the server agrees.</summary>
    public void PostRoachAccept(int level, IEnumerable<CofRewardData> rewards, Action<CofGameInfo> onState, Action onConnectionError, Action onServerError)
    {
        round.Claim(rewards.Where(reward => reward.Type == CofRewardType.cockroach));
        synchronizer.PostRoachAccept(level, Ended(level, onState, onServerError), onConnectionError, onServerError);
    }

    /// <summary>Ends the game and gives its rewards, once the server agrees.</summary>
    public void PostEndGame(int level, IEnumerable<CofRewardData> rewards, Action<CofGameInfo> onState, Action onConnectionError, Action onServerError)
    {
        round.Claim(rewards);
        synchronizer.PostEndGame(level, Ended(level, onState, onServerError), onConnectionError, onServerError);
    }

    /// <summary>The round waits at the server, and doesn't go on by itself any more.</summary>
    public void RememberFailure() => round.FailMove();

    public void Dispose() => disposeBag.ClearDisposables();

    /// <summary>What every answer tells: when the next game is possible.</summary>
    private Action<CofGameInfo, DateTime> Heard(Action<CofGameInfo> onState) => (info, serverTime) =>
    {
        countdown.StartCountdown(Math.Min((info.Next - serverTime).TotalSeconds, LongestWait.TotalSeconds));
        onState(info);
    };

    /// <summary>An answer that doesn't fit the move is as good as none.</summary>
    private Action<CofGameInfo, DateTime> Heard(Predicate<CofGameInfo> fits, Action onServerError, Action<CofGameInfo> onState) => Heard(info =>
    {
        if (!fits(info))
        {
            onServerError();
            return;
        }
        round.PassMove();
        onState(info);
    });

    private Action<CofGameInfo, DateTime> Ended(int level, Action<CofGameInfo> onState, Action onServerError) =>
        Heard(info => info.Status != CofStatus.active, onServerError, info =>
        {
            EndRound(level);
            onState(info);
        });

    /// <summary>The makers hear of a round once, also when the server's first answer was lost.</summary>
    private void TellOfBeginning()
    {
        if (isBeginning)
            AnalyticsEventReportingSystem.ReportAnalyticsEvent(new CookiesOfFortuneStartAnalyticsEvent((int)bank.Stars));
        isBeginning = false;
    }

    /// <summary>Gives what was asked for, and tells the makers how the round ended.</summary>
    private void EndRound(int level)
    {
        IAnalyticsEvent end = round.IsGivenUp ? new CookiesOfFortuneCockroachAcceptAnalyticsEvent(level) : new CookiesOfFortuneRewardsClaimAnalyticsEvent(level);
        // What the round counts for is saved together with its prizes.
        GameEnded(new(level, round.KilledRoaches));
        round.Pay();
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(end);
    }

    private void WhenLoaded(Action action) => gameLoading.DataLoadingFinishedStream.Take(1).Subscribe(_ => action()).AddToDisposeBag(disposeBag);

    private void ResumeInterrupted(CofGameInfo info)
    {
        // The player was quicker, and this is old news.
        if (wasStarted)
            return;
        Settle(info);
        if (info.Status == CofStatus.active && RoundWaitsIn is null && !round.HasLastMoveFailed)
            restaurant.WhenFree().Where(_ => !wasStarted).Subscribe(_ => popup.OpenPopup(info)).AddToDisposeBag(disposeBag);
    }

    private void OnStartFailed()
    {
        isStarting = false;
        popup.HidePopup();
        offlinePopup.OpenPopup(ScriptLocalization.GENERAL.OKAY, () => { });
    }

    /// <summary>Compares what the save knows of a round with what the server says.</summary>
    private void Settle(CofGameInfo info)
    {
        hasHeard = true;
        if (info.Status == CofStatus.active)
        {
            round.GoOn();
            TellOfBeginning();
        }
        else if (!round.HasPrizes)
        {
            round.End();
        }
        // Only prizes belong to a country.
        else if (RoundWaitsIn is null || round.IsGivenUp)
        {
            EndRound(info.State.level);
        }
    }

    /// <summary>The best investment isn't among those that can be won.</summary>
    private CofGameInitialValues InitialValues() => new()
    {
        themes = [.. puzzles.Puzzles.Where(puzzle => puzzle.PuzzleType == CofPuzzleType.Region && puzzle.Country == travelAgency.CurrentCountry)
            .Select(puzzle => new CofCityPuzzleInfo { theme_id = puzzle.Id, amount = puzzle.UnlockedPuzzleElementsCount })],
        pets = [.. puzzles.Puzzles.Where(puzzle => puzzle.PuzzleType == CofPuzzleType.Pet)
            .Select(puzzle => new CofPetPuzzleInfo { pet_id = puzzle.Id, amount = puzzle.UnlockedPuzzleElementsCount })],
        investments = [.. investments.GetBoughtInvestmentIds().SkipLast(1).ToList().GetRandomMaxElements(MostInvestmentsToWin)
            .Select(id => new CofInvestmentInfo { investment_id = id })],
    };
}
