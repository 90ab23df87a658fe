/*
 * Writes down a player's possessions as one text, so that two moments can be compared by plain
 * string equality. Player.Sleep takes it before the game is left and again after the next start.
 * Coins and stars stay out of it because Books settles those.
 */
using Sizzlecrest.Collection.Decorations;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Events.Whatscooking;
using Sizzlecrest.Fortune.Puzzles;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Progress.Achievements;
using Sizzlecrest.Progress.Missions;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Composition.Week;

/// <summary>What somebody has besides coins and stars, a line for each thing.</summary>
internal static class Belongings
{
    /// <summary>
    /// Lines follow the order in which the game lists things, so a changed order counts as a
    /// difference just like a lost thing. Sorting the skins leaves their order out of the
    /// comparison. An empty slot still gives the line "nothing", which keeps the lines of the other
    /// slots in place.
    /// </summary>
    public static string Of(TestGame game) => string.Join('\n',
        [
            $"{game.Get<ITravelAgency>().CurrentCountry}, restored {game.Get<IRestorationsCount>().RestorationsTotalCount} times, level {game.Get<ICheferyManager>().CheferyLevel}",
            $"mission: {game.Get<IMissionsManager>().CurrentMission.GetDescription()}",
            .. Investments(game.Get<IInvestmentsDataSource>()),
            .. game.Get<AchievementManager>().AllAchievements.Where(achievement => achievement.CurrentLevel > 0)
                .Select(achievement => $"{achievement.NameForLevel(0)}: {achievement.CurrentLevel}"),
            .. game.Get<ICKGManager>().PopupModels.SelectMany(model => model.CkgObjects).Concat(game.Get<ICKGManager>().CookbookModel.Recipes)
                .Where(thing => thing.IsUnlocked).Select(thing => $"{thing.Name}{(thing.IsDisplayed ? ", in use" : "")}"),
            .. game.Get<IKitchenUpsManager>().KitchenUps.Where(kitchenUp => kitchenUp is EternalKitchenUp { Purchased: true }).Select(kitchenUp => kitchenUp.Name),
            $"ninja: {game.Get<WhatsCookingManager>().KitchenUpNinjaPurchased}",
            $"chef: {string.Join(", ", game.Get<Chef>().Owner.Require<RigDrawing>().Skins.Order())}",
            .. game.Get<DecorationManager>().Slots.Select(slot => slot.Current?.Name ?? "nothing"),
            .. game.Get<CofPuzzlesDataSource>().Puzzles.Select((puzzle, index) => $"puzzle {index}: {puzzle.UnlockedPuzzleElementsCount}"),
        ]);

    /// <summary>
    /// Ten online and four for the night give "name: 10, 4 for the night", so a restart that loses
    /// just one of the two counts is noticed.
    /// </summary>
    private static IEnumerable<string> Investments(IInvestmentsDataSource investments) => investments.GetBoughtInvestmentIds()
        .Select(id => $"{investments.GetInvestmentName(id)}: {investments.GetOnlineInvestmentsCount(id)}, {investments.GetOfflineInvestmentCountReal(id)} for the night");
}
