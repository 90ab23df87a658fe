using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Progress.Tracking;

namespace Sizzlecrest.Collection.Cookbook;

/// <summary>All recipes, and what those that the player owns bring, wherever he cooks.</summary>
public sealed class CookbookPopupModel(IReadOnlyList<Recipe> recipes)
{
    private readonly BehaviorSubject<int> availableSubject = new(0);

    public IReadOnlyList<Recipe> Recipes => recipes;

    /// <summary>How many wait to be claimed; starts with the current value.</summary>
    public IObservable<int> AvailableCkgObjectsStream => availableSubject.DistinctUntilChanged();

    public double OnlineInvestmentsBonus() => Sum(CkgType.RecipeOnline) + Sum(CkgType.RecipeOnlineTotal);

    public double OfflineInvestmentsBonus() => Sum(CkgType.RecipeOffline);

    public double ChopValueBonus() => Sum(CkgType.RecipeOnlineTotal);

    internal void Recount() => availableSubject.OnNext(recipes.Count(recipe => recipe is { IsAvailable: true, IsUnlocked: false }));

    private double Sum(CkgType type) => recipes.Where(recipe => recipe.IsUnlocked && recipe.Type == type).Sum(recipe => recipe.Bonus);
}
