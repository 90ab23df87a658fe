using System.Globalization;
using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Progress.Tracking;

namespace Sizzlecrest.Progress.Achievements;

public enum AchievementState
{
    Virgin = 1,
    VirginSecret = 2,
    VirginAchieved = 3,
    InProgress = 4,
    InProgressAchieved = 5,
    Done = 6,
}

/// <summary>What a table says of an achievement.</summary>
/// <param name="Country">None when all countries count.</param>
/// <param name="Identifier">The first level's; those of the others follow. Rules and saves know them: they stay.</param>
/// <param name="Names">The terms of the levels' names.</param>
/// <param name="Unlocks">The term of what is to be done; #1 is the target.</param>
/// <param name="Icon">The path of its picture.</param>
/// <param name="Targets">What each level asks for, from the least to the most.</param>
public sealed record AchievementTerms(
    Country Country, int Identifier, IReadOnlyList<string> Names, string Unlocks, string Icon, IReadOnlyList<double> Targets)
{
    /// <summary>The term of a hint, which stands in the place of what is to be done.</summary>
    public string? Secret { get; init; }
}

/// <summary>A level has been reached. It can be claimed from now on.</summary>
public sealed record AchievementUnlockData(Achievement Achievement, int Level, int Identifier);

/// <summary>A goal with one or more levels. They are reached by playing and claimed one by one.</summary>
public class Achievement(AchievementTerms terms, params IReadOnlyList<InternalEventType> supportedEvents)
{
    private const string IndexKey = "AchievementIdentifierTag";
    private const string LevelKey = "AchievementCurrentLevelTag";
    private const string ValueKey = "AchievementCurrentLevelProgressTag";
    private const string BannerKey = "AchievementDidShowBannerTag";

    /// <summary>For <see cref="Concerns"/>.</summary>
    public static readonly Func<InternalEvent, bool> Nothing = _ => false;

    private static readonly PriceFormatter PriceFormatter = new();

    private readonly Subject<Unit> onProgressSubject = new();
    private readonly Subject<AchievementUnlockData> unlockSubject = new();
    private readonly Subject<int> claimSubject = new();
    private readonly Subject<Unit> maxedSubject = new();
    private readonly Subject<Unit> wantsFocusSubject = new();

    /// <summary>The last level that was announced.</summary>
    private int bannerShownUntilLevel = -1;

    /// <summary>After every change of its value or level.</summary>
    public IObservable<Unit> OnProgressStream => onProgressSubject.AsObservable();

    /// <summary>Each level that is reached, once.</summary>
    public IObservable<AchievementUnlockData> UnlockStream => unlockSubject.AsObservable();

    /// <summary>The identifier of each level that is claimed.</summary>
    public IObservable<int> ClaimStream => claimSubject.AsObservable();

    /// <summary>The last level was claimed.</summary>
    public IObservable<Unit> MaxedStream => maxedSubject.AsObservable();

    public IObservable<Unit> WantsFocusStream => wantsFocusSubject.AsObservable();

    /// <summary>Under which number it is saved.</summary>
    public int Index { get; init; } = terms.Identifier;

    public Country Country => terms.Country;

    public bool IsSecret => terms.Secret is not null;

    public int MaxLevel => terms.Targets.Count;

    public IEnumerable<int> Identifiers => Enumerable.Range(terms.Identifier, MaxLevel);

    public IReadOnlyList<double> Targets => terms.Targets;

    public virtual string IconName => terms.Icon;

    public IReadOnlyList<InternalEventType> SupportedEvents { get; } = supportedEvents;

    /// <summary>Which of these events count; all unless given, and <see cref="Nothing"/> for what can't be reached yet.</summary>
    public Func<InternalEvent, bool>? Concerns { get; init; }

    /// <summary>Nothing in the game brings it about. It keeps its numbers and its place in saves, but nobody is asked for it.</summary>
    public bool IsOutOfReach => Concerns == Nothing;

    /// <summary>How many levels have been claimed.</summary>
    public int CurrentLevel { get; private set; }

    public double CurrentValue { get; protected set; }

    /// <summary>Of the level that is claimed next.</summary>
    public double CurrentTarget => Targets[Math.Min(CurrentLevel, MaxLevel - 1)];

    /// <summary>How much of the value makes one of what the goal names.</summary>
    public virtual int ValueOfOne => 1;

    public bool CanBeClaimed => CurrentLevel < MaxLevel && bannerShownUntilLevel >= CurrentLevel;

    /// <summary>The level that was claimed last.</summary>
    public string Name => NameForLevel(Math.Max(0, CurrentLevel - 1));

    /// <summary>What is to be done for the next level.</summary>
    public virtual string UnlockDescription => Translations.Get("ACHIEVEMENTS/" + terms.Unlocks).Count(CurrentTarget, TargetText);

    public string SecretDescription => terms.Secret is { } secret ? Translations.Get("ACHIEVEMENTS/" + secret) : "";

    public AchievementState State => (CurrentLevel, CanBeClaimed) switch
    {
        (0, true) => AchievementState.VirginAchieved,
        (0, false) => IsSecret ? AchievementState.VirginSecret : AchievementState.Virgin,
        _ when CurrentLevel >= MaxLevel => AchievementState.Done,
        (_, true) => AchievementState.InProgressAchieved,
        _ => AchievementState.InProgress,
    };

    protected virtual string TargetText => SupportedEvents[0] is InternalEventType.MoneyStatement or InternalEventType.MoneyLoss or InternalEventType.ChopCoins
        ? PriceFormatter.FormatHudIncome(CurrentTarget)
        : CurrentTarget.ToString("N0", CultureInfo.CurrentCulture);

    public string NameForLevel(int level) => Translations.Get($"ACHIEVEMENTS/{terms.Names[level]}");

    /// <summary>Something has happened that it listens to.</summary>
    public virtual void HandleProgress(InternalEvent happened)
    {
        if (Concerns?.Invoke(happened) == false)
            return;
        // These tell how much there is now; all others how much there is more.
        var isTotal = happened.Type is InternalEventType.MoneyStatement or InternalEventType.CheferyLevelUpgrade
            or InternalEventType.InvestmentPurchase or InternalEventType.CookiesOfFortuneLevel;
        SetValue(isTotal ? happened.Value : CurrentValue + happened.Value);
    }

    /// <summary>Takes the next level that was reached. Whoever listens gives what belongs to it.</summary>
    public void Claim()
    {
        if (!CanBeClaimed)
            return;
        claimSubject.OnNext(terms.Identifier + CurrentLevel);
        CurrentLevel++;
        SetValue(CurrentValue);
        if (CurrentLevel == MaxLevel)
            maxedSubject.OnNext(Unit.Default);
    }

    /// <summary>Somebody points the player at it.</summary>
    public void Focus() => wantsFocusSubject.OnNext(Unit.Default);

    /// <summary>The country starts over: what was forfeited can be tried again, and what is gone counts no more.</summary>
    public virtual void Reset() { }

    public virtual Dictionary<string, double> Save() => new()
    {
        [IndexKey] = Index,
        [LevelKey] = CurrentLevel,
        [ValueKey] = CurrentValue,
        [BannerKey] = bannerShownUntilLevel,
    };

    public virtual void Load(IReadOnlyDictionary<string, double> data)
    {
        CurrentLevel = Math.Clamp((int)data.GetValueOrDefault(LevelKey), 0, MaxLevel);
        bannerShownUntilLevel = Math.Clamp((int)data.GetValueOrDefault(BannerKey, -1), -1, MaxLevel - 1);
        SetValue(data.GetValueOrDefault(ValueKey));
    }

    /// <summary>The <see cref="Index"/> under which something was saved.</summary>
    public static int IndexOf(IReadOnlyDictionary<string, double> data) => (int)data.GetValueOrDefault(IndexKey, -1);

    /// <summary>What was reached stays reached, also when the value falls again.</summary>
    protected void SetValue(double value)
    {
        CurrentValue = value;
        for (var level = bannerShownUntilLevel + 1; level < MaxLevel && Amounts.Suffice(value, Targets[level]); level++)
        {
            bannerShownUntilLevel = level;
            unlockSubject.OnNext(new(this, level, terms.Identifier + level));
        }
        onProgressSubject.OnNext(Unit.Default);
    }
}
