using System.Globalization;
using System.Text.RegularExpressions;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Pretend;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Events.Whatscooking.Screens;
using Sizzlecrest.Fortune;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Progress.Achievements;
using Sizzlecrest.Progress.Missions;
using Sizzlecrest.Tests.Composition.Week;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Tests.Composition.Errands;

/// <summary>Goes on one errand, while the game saves all the time, and says what there is before and after it.</summary>
internal sealed partial class ErrandRunner : IDisposable
{
    private const int FramesBetweenSaves = 5;
    private readonly TestGame game;

    public ErrandRunner(Home home)
    {
        game = home.Start();
        game.HasPots = false;
        game.Stage.Random = new Fair();
        game.Run(.1);
    }

    /// <summary>The shop has taken it, and nobody gets it back.</summary>
    public bool HasPaidMoney => game.Reports.Events.OfType<BusinessAnalyticsEvent>().Any();

    public void Prepare(Errand errand)
    {
        game.Get<IInvestmentsManager>().StopInvestmentsIncome();
        errand.Before(game, new(game));
        game.Reports.Events.Clear();
    }

    /// <param name="errand">It was prepared before.</param>
    /// <param name="onSaved">Hears of each save what is in it.</param>
    public void Do(Errand errand, Action<IEnumerable<SavedValue>> onSaved)
    {
        var frame = 0;
        game.FramePassed = () =>
        {
            // In the sky there is nobody to save.
            if (frame++ % FramesBetweenSaves == 0)
                onSaved(game.IsReady ? Count() : Saved());
        };
        errand.Do(game, new(game));
        game.Run(.5);
        game.FramePassed = null;
    }

    /// <summary>Whoever comes back to the restaurant finds what was left there, and takes it.</summary>
    public void TakeWhatWaits()
    {
        var popups = game.Get<IPopupsManager>();
        for (game.Run(.6); popups.IsPopupsStackPopulated || game.Stage.Find("WhatsCooking") is not null; game.Run(1.5))
        {
            game.Get<WhatsCookingViewModel>().Pots.SelectPot(0);
            game.Get<WhatsCookingViewModel>().Bonus.Choose(WhatsCookingChoice.Stars);
            if (game.Stage.Find("Claim") is not null)
                game.Tap("Claim");
            game.ClosePopups();
        }
    }

    /// <summary>Saves, and tells all that the player has, and all that waits.</summary>
    public List<SavedValue> Count()
    {
        game.Get<IGameSaving>().Save();
        // The restaurant earns by itself, too.
        var earned = game.Reports.Resources.Where(told => told.ItemId == AnalyticsTags.InvestmentOnline).Sum(told => told.Amount);
        var purse = $"{SavePaths.FileOf(game.Get<ITravelAgency>().CurrentCountry)}/BankCountrySaveLoadData/coins";
        return
        [
            .. Saved().Select(value => value.Field == purse ? value with { Content = (double)value.Content! - earned } : value),
            .. SavedValue.In("owed by the shop", new ShopLedger().Owed),
            .. SavedValue.In("sold by the shop", new ShopLedger().Owned),
            new("cookies", game.Get<CofManager>().Status),
            new("a mission is done", game.Get<IMissionsManager>().IsMissionCompleted),
            .. game.Get<AchievementManager>().AllAchievements.Select(achievement => new SavedValue($"achievement {achievement.Index}", achievement.CurrentLevel)),
        ];
    }

    /// <summary>What the disk holds at the moment, without what changes by itself.</summary>
    private static IEnumerable<SavedValue> Saved() =>
        from file in SavePaths.SetFiles.Except([SavePaths.VersionFile, SavePaths.TokenFile, SavePaths.CountFile])
        from value in SavedValue.In(file, BinarySerializer.Load<object>(SavePaths.InSaves(file)))
        where !Restless().IsMatch(value.Field)
        select Passing().IsMatch(value.Field) ? value with { Content = IsMoreThanAMoment(value.Content) } : value;

    /// <param name="before">What there was before an errand.</param>
    /// <param name="after">What there was after it.</param>
    /// <param name="found">What there is after a kill.</param>
    /// <param name="hasPaidMoney">Then only the latter will do.</param>
    /// <returns>Null when all is well.</returns>
    public static string? FindFault(List<SavedValue> before, List<SavedValue> after, List<SavedValue> found, bool hasPaidMoney)
    {
        var (sinceBefore, sinceAfter) = (Compare(before, found), Compare(after, found));
        return sinceAfter == "" || sinceBefore == "" && !hasPaidMoney ? null
            : $"{(hasPaidMoney ? "Money was paid. " : "")}This is neither as before the errand:\n{sinceBefore}\nnor as after it:\n{sinceAfter}";
    }

    public void Dispose() => game.Dispose();

    /// <summary>The differences; empty when there are none.</summary>
    private static string Compare(List<SavedValue> expected, List<SavedValue> found) => string.Join('\n', expected.Count == found.Count
        ? expected.Zip(found).Where(pair => !AreSame(pair.First, pair.Second)).Select(pair => $"  {pair.First}, found {pair.Second.Content}")
        : [.. expected.Except(found).Select(value => $"  missing: {value}"), .. found.Except(expected).Select(value => $"  too much: {value}")]);

    /// <summary>Sums of coins keep 15 digits.</summary>
    private static bool AreSame(SavedValue one, SavedValue other) =>
        one == other || one.Field == other.Field && one.Content is double a && other.Content is double b && Math.Abs(a - b) < .1;

    private static bool IsMoreThanAMoment(object? time) =>
        time is int or float or double && Convert.ToDouble(time, CultureInfo.InvariantCulture) > 10;

    /// <summary>These count tries and progress, or are drawn anew. What they lead to is looked at by itself.</summary>
    [GeneratedRegex("timeSpentIn|accumulatedOfflineIncome|AchievementsData|MissionsSaveLoadData|roundCountry")]
    private static partial Regex Restless();

    /// <summary>Of these it only matters whether there is something left.</summary>
    [GeneratedRegex("time|date|duration", RegexOptions.IgnoreCase)]
    private static partial Regex Passing();

    /// <summary>Draws the same reward before and after a restart.</summary>
    private sealed class Fair() : Random(1)
    {
        public override float NextSingle() => .5f;
    }
}
