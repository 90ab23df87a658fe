using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Engine.Text;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Progress.Achievements;

/// <summary>Says on the tab how many achievements wait to be claimed.</summary>
public sealed class ClaimableAchievementsBadge : SubscribingComponent
{
    private SceneObject badge = null!;
    private Label count = null!;
    private IAchievementsDataSource achievements = null!;
    private bool isOutdated;

    public static SceneObject Build() => Box(NotificationBadge(out var count).Hidden().At(Align.Centre).As(out var badge))
        .With<ClaimableAchievementsBadge>(made => (made.badge, made.count) = (badge, count));

    public void ConstructWithInjection(IAchievementsDataSource achievements, IGameLoading gameLoading)
    {
        this.achievements = achievements;
        Observable.Merge(
                gameLoading.DataLoadingFinishedStream,
                achievements.AchievementUnlockedStream.Select(_ => Unit.Default),
                achievements.AchievementClaimedStream.Select(_ => Unit.Default))
            .Subscribe(_ => isOutdated = true).AddToDisposeBag(disposeBag);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!isOutdated)
            return;
        isOutdated = false;
        var claimable = achievements.Claimable.Count();
        badge.SetActive(claimable > 0);
        count.Text = $"{claimable}";
    }
}
