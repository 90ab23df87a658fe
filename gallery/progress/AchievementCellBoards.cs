using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Progress.Achievements;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Gallery.Progress;

/// <summary>Achievements in each state that their cells know, with all that comes with one.</summary>
internal static class AchievementCellBoards
{
    [Gallery("Cells/Achievements")]
    private static SceneObject Cells()
    {
        var cast = new Cast();
        (int Identifier, bool IsReached, bool IsClaimed)[] rows =
        [
            (12, false, false), (35, false, false), (48, true, false), (1, true, false), (6, true, false), (225, true, false), (244, true, false), (122, true, false),
            (41, false, false), (7, false, false), (9, true, true),
        ];
        var cells = rows.Select((row, i) =>
        {
            var achievement = cast.Get<AchievementManager>().Find(row.Identifier)!;
            var level = row.Identifier - achievement.Identifiers.First();
            achievement.Load(new Dictionary<string, double>
            {
                ["AchievementCurrentLevelTag"] = row.IsClaimed ? level + 1 : level,
                ["AchievementCurrentLevelProgressTag"] = achievement.Targets[level] * (row.IsReached ? 1 : .4),
                ["AchievementDidShowBannerTag"] = row.IsReached ? level : level - 1,
            });
            var cell = (i % 2 == 0 ? AchievementCellView.Left : AchievementCellView.Right).Make();
            return cell.Then(() => cell.Require<AchievementCellView>().SetViewModel(
                new(i, achievement, cast.Get<IAchievementPrizes>(), cast.Get<IResourcesLoader>(), new FocusingCenter(), Nobody.As<IAudioManager>())));
        }).ToArray();
        return Panel([Ribbon("Achievements"), CloseButton(out _), .. cells]).At(Align.Top, 0, -60);
    }
}
