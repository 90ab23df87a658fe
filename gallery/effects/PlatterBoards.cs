using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Events.Stars;

namespace Sizzlecrest.Gallery.Effects;

internal static class PlatterBoards
{
    [Gallery("Events/StarsBanner")]
    private static SceneObject StarsBanner()
    {
        var banner = StarsUnclochedBannerView.Build().At(Align.Centre);
        return banner.Then(() => banner.Require<StarsUnclochedBannerView>().Show(3, 12));
    }
}
