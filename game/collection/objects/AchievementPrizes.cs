using Sizzlecrest.Progress.Achievements;
using Sizzlecrest.Progress.Tracking;

namespace Sizzlecrest.Collection.Objects;

public sealed class AchievementPrizes(ICKGManager ckgManager) : IAchievementPrizes
{
    public CkgType? PrizeOf(int identifier) => ckgManager.PopupModels.SelectMany(model => model.CkgObjects).Concat(ckgManager.CookbookModel.Recipes)
        .OfType<CkgObjectUnlockable>()
        .FirstOrDefault(thing => !thing.IsUnlocked && !thing.IsAvailable && thing.UnlockRule.Source == CkgUnlockSource.achievement && thing.UnlockRule.Value == identifier)
        ?.Type;
}
