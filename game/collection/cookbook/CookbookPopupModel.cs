using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Progress.Tracking;

namespace Sizzlecrest.Collection.Cookbook;

/// <summary>All recipes, and what they bring in the country where the player is.</summary>
public sealed class CookbookPopupModel(IReadOnlyList<Recipe> recipes, ITravelAgency travelAgency)
{
    private readonly BehaviorSubject<int> availableSubject = new(0);

    public IReadOnlyList<Recipe> Recipes => recipes;

    public Country CurrentCountry => travelAgency.CurrentCountry;

    /// <summary>How many wait to be claimed; starts with the current value.</summary>
    public IObservable<int> AvailableCkgObjectsStream => availableSubject.DistinctUntilChanged();

    public double OnlineInvestmentsBonus() => Sum(CkgType.RecipeOnline) + Sum(CkgType.RecipeOnlineTotal);

    public double OfflineInvestmentsBonus() => Sum(CkgType.RecipeOffline);

    public double ChopValueBonus() => Sum(CkgType.RecipeOnlineTotal);

    /// <summary>The country that the recipe is meant for.</summary>
    public Country CountryOf(Recipe recipe) => recipe.Type switch
    {
        CkgType.RecipeOnline => travelAgency.CountryLeastVisited,
        CkgType.RecipeOffline => travelAgency.CountryMostVisited,
        _ => recipe.Country,
    };

    internal void Recount() => availableSubject.OnNext(recipes.Count(recipe => recipe is { IsAvailable: true, IsUnlocked: false }));

    private double Sum(CkgType type) =>
        recipes.Where(recipe => recipe.IsUnlocked && recipe.Type == type && CountryOf(recipe) == CurrentCountry).Sum(recipe => recipe.Bonus);
}
