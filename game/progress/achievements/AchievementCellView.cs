using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Effects;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Progress.Achievements;

/// <summary>An achievement in the menu. Its medal hangs at the left or at the right, in turns.</summary>
public sealed class AchievementCellView : SectionElementView
{
    private const float Height = 232;
    private const float MedalPlace = 136;

    private static readonly Color GoldInk = Color.Parse("#B4661A");

    private bool isMedalRight;
    private Image frame = null!;
    private Image medal = null!;
    private Image icon = null!;
    private Label titleLabel = null!;
    private Label descriptionLabel = null!;
    private Label progressLabel = null!;
    private Label claimLabel = null!;
    private SceneObject texts = null!;
    private SceneObject levels = null!;
    private SceneObject glow = null!;
    private SceneObject progressContainer = null!;
    private SceneObject lockedBadge = null!;
    private SceneObject maxedBadge = null!;
    private SceneObject exclamationPoint = null!;
    private SceneObject claimButtonPlace = null!;
    private ReactiveButtonView claimButton = null!;
    private SpriteFountainView fountain = null!;
    private AchievementCellViewModel cell = null!;
    private (AchievementState, int, double) shown;

    public static Template Left { get; } = new("AchievementCellLeft", () => Build(isMedalRight: false));

    public static Template Right { get; } = new("AchievementCellRight", () => Build(isMedalRight: true));

    public void SetViewModel(AchievementCellViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        cell = viewModel;
        var burst = new SpriteFountainViewModel();
        fountain.SetViewModel(burst);
        claimButton.Tap.Subscribe(_ =>
        {
            viewModel.Claim();
            Scaler.Settle(medal.Owner, 1.35f);
            burst.Burst();
        }).AddToDisposeBag(disposeBag);
        viewModel.UpdateStream.Subscribe(_ => UpdateCell()).AddToDisposeBag(disposeBag);
        UpdateCell();
    }

    private static SceneObject Build(bool isMedalRight)
    {
        var view = new AchievementCellView { isMedalRight = isMedalRight };
        var side = isMedalRight ? Align.Right : Align.Left;
        var sign = isMedalRight ? -1 : 1;
        var medal = Picture(out view.medal, "UI/medal_locked").Sized(212, 218).Holding(
            Picture(out view.icon, "UI/Icons/tab_achievements").Sized(124, 124).At(Align.Centre, 0, 6),
            Picture("UI/Icons/lock").Sized(58, 66).At(Align.Centre, sign * 84, 72).As(out view.lockedBadge),
            NotificationBadge(out _, "!").At(Align.Centre, sign * 84, 74).As(out view.exclamationPoint),
            CountBadge(out view.progressLabel).High(50).At(Align.Bottom, 0, 3).As(out view.progressContainer),
            Row(OneLine(out _, Theme.Number with { Size = 38, Color = GoldInk }, ScriptLocalization.GENERAL.MAX.ToUpperInvariant()))
                .Painted("UI/badge_max").Sized(136, 50).At(Align.Bottom, 0, 3).As(out view.maxedBadge));
        view.icon.KeepsAspect = true;
        var made = MenuCell(
                Picture("UI/cell_glow").Filling(-18, -18, -18, -18).As(out view.glow),
                Picture(out view.frame, "UI/cell").Named("Frame").Filling(),
                Fountain(out view.fountain, "UI/sparkle", "UI/Icons/tab_achievements").At(side, sign * MedalPlace, 0),
                medal.At(side, sign * (MedalPlace - 106), -2),
                Column(OneLine(out view.titleLabel, Theme.Heading with { Size = 54 }).Aligned(Align.Left).High(68), Label(out view.descriptionLabel, Theme.Body with { Size = 41 }).Aligned(Align.Left),
                        Row().Named("Levels").Aligned(Align.Left).Spaced(6).As(out view.levels))
                    .Spaced(2).Stretching().As(out view.texts),
                Button(out view.claimButton, out view.claimLabel, Look.Buy).Named("ClaimButton").Sized(272, 134)
                    .At(isMedalRight ? Align.Left : Align.Right, sign * -32, 0).As(out view.claimButtonPlace))
            .High(Height);
        made.Attach(view);
        return made;
    }

    /// <summary>Balances change all the time: a cell is written anew only when it says something else.</summary>
    private void UpdateCell()
    {
        var now = (cell.State, cell.CurrentLevel, cell.IsProgressShown ? cell.Progress : 0);
        if (shown == now)
            return;
        shown = now;
        var state = cell.State;
        var isLocked = state is AchievementState.Virgin or AchievementState.VirginSecret;
        var isDone = state == AchievementState.Done;
        frame.Picture = PictureOf(isLocked ? "cell_locked" : isDone ? "cell_gold" : "cell");
        medal.Picture = PictureOf(isLocked ? "medal_locked" : isDone ? "medal_gold" : state == AchievementState.VirginAchieved ? "medal_reached" : "medal_bronze");
        icon.Picture = cell.Icon;
        (titleLabel.Text, descriptionLabel.Text, progressLabel.Text) = (cell.Title, cell.Description, cell.ProgressString);
        claimLabel.Text = cell.ClaimText.ToUpperInvariant();
        titleLabel.Color = isLocked ? Theme.PaleInk : isDone ? GoldInk : Theme.Ink;
        descriptionLabel.Color = isLocked ? Theme.PaleInk : Theme.SoftInk;
        glow.SetActive(cell.CanBeClaimed);
        exclamationPoint.SetActive(cell.CanBeClaimed);
        claimButtonPlace.SetActive(cell.CanBeClaimed);
        progressContainer.SetActive(cell.IsProgressShown);
        ShowLevels();
        lockedBadge.SetActive(state == AchievementState.InProgress);
        maxedBadge.SetActive(isDone);
        var (beside, other) = (272f, cell.CanBeClaimed ? 330f : 44f);
        texts.Require<UiRect>().Stretch(isMedalRight ? other : beside, 0, isMedalRight ? beside : other, 8);
    }

    /// <summary>A coin for each level, golden once it has been claimed.</summary>
    private void ShowLevels()
    {
        levels.SetActive(cell.IsProgressShown);
        while (cell.IsProgressShown && levels.Children.Count < cell.MaxLevel)
            levels.Holding(Picture("UI/disc_gold").Sized(30, 30));
        for (var level = 0; level < levels.Children.Count; level++)
        {
            var image = levels.Children[level].Require<Image>();
            (image.IsGreyed, image.Color) = (level >= cell.CurrentLevel, Color.White.WithAlpha(level < cell.CurrentLevel ? 1 : .4f));
        }
    }

    private Raster PictureOf(string name) => Stage.Assets.Picture("UI/" + name);
}
