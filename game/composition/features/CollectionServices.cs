using Sizzlecrest.Collection.Restoration;

namespace Sizzlecrest.Composition;

internal static class CollectionServices
{
    public static void Install(Bindings bind)
    {
        bind.New<RestorationManager>();
        bind.Popup<YouHaveRestoredPopupViewModel>(YouHaveRestoredPopupView.Build);
        bind.Popup<RestoreWithCheferyLevelPopupViewModel>(RestoreWithCheferyLevelPopupView.Build);
        bind.Popup<RestoreWithStarsPopupViewModel>(RestoreWithStarsPopupView.Build);
    }
}
