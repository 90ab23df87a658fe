using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Progress.Achievements;
using Sizzlecrest.Progress.Tracking;

namespace Sizzlecrest.Gallery.Progress;

internal static class AchievementBoards
{
    [Gallery("Popups/AchievementUnlocked")]
    private static SceneObject Unlocked()
    {
        var cast = new Cast(bind => bind.Instance<ITutorialProgress>(new UnguidedPlay()));
        return Shapes.Box(AchievementUnlockedPopupController.Build()).Filling().Then(() => Tell(cast, InternalEventType.DidTravelToAnotherCountry, 1));
    }

    public static void Tell(Cast cast, InternalEventType type, double value) =>
        cast.Get<AchievementManager>().ReportEvent(new InternalEvent(type, value, Country.italy));
}
