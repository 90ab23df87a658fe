using Sizzlecrest.Engine.Text;
using Sizzlecrest.Fortune.Puzzles;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Fortune.Views;

/// <summary>A puzzle in a pavilion of its own, and the way to its prize once it's finished.</summary>
public sealed class PuzzlePopupView : BasePopupView<PuzzlePopupViewModel>
{
    private PuzzleImageCreator puzzleImageCreator = null!;
    private SceneObject unlockEffect = null!;
    private SceneObject prize = null!;
    private Image prizeIcon = null!;
    private Label prizeLabel = null!;
    private Label informationLabel = null!;
    private ReactiveButtonView goButton = null!;
    private ReactiveButtonView backButton = null!;

    public static SceneObject Build()
    {
        var light = Picture("UI/rays").Sized(2300, 2300).At(Align.Centre, 0, 160);
        var picture = Box().Named("Pieces").With(out PuzzleImageCreator pieces).Sized(1024, 1276).Clipped().At(Align.UpperLeft, 125, -305);
        var reward = Row(
                Picture(out var icon, "UI/Icons/star").With<Image>(icon => icon.KeepsAspect = true).Sized(150, 150),
                OneLine(out var name, Theme.TitleOn("gold") with { Arch = 0, Size = 62 }).Growing())
            .Named("Prize").Painted("UI/Buttons/gold").Spaced(20).Padded(new(40, 4, 50, 14)).Sized(960, 180).At(Align.Bottom, 0, -36);
        var words = Column(
                Label(out var information, Theme.Story),
                Buttons(Button(out var back, Look.Quiet, ScriptLocalization.GENERAL.BACK).AsWayOut(), Button(out var go, Look.Buy, ScriptLocalization.GENERAL.SHOW)))
            .On("UI/popup_panel").With<Image>(panel => panel.BorderScale = 1.35f).Padded(new(56, 48, 56, 56)).Spaced(30).Wide(1060).At(Align.Bottom, 0, 0);
        var pavilion = Box(light, Picture("Cof/Puzzles/pavilion").Holding(picture, reward).At(Align.Top, 0, 0), words).Sized(1274, 2120).At(Align.Centre);
        return PopupOf(Box(Box(pavilion).Filling().With<ShrinksInLowWindow>(shape => shape.NeededHeight = 2160)).Filling())
            .With<PuzzlePopupView>(view =>
            {
                (view.puzzleImageCreator, view.unlockEffect, view.prize, view.prizeIcon, view.prizeLabel) = (pieces, light, reward, icon, name);
                (view.informationLabel, view.goButton, view.backButton) = (information, go, back);
            });
    }

    public override void SetViewModel(PuzzlePopupViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        goButton.SetViewModel(viewModel.CreateViewModelForGoButton());
        backButton.SetViewModel(viewModel.CreateViewModelForBackButton());
    }

    protected override void ShowContents()
    {
        puzzleImageCreator.LoadPuzzles(ViewModel.Puzzle);
        unlockEffect.SetActive(ViewModel.Completed);
        prize.SetActive(ViewModel.Completed);
        goButton.Owner.SetActive(ViewModel.Completed);
        informationLabel.Text = ViewModel.Completed
            ? ScriptLocalization.POPUP_DESCRIPTION_PUZZLE_POPUP.UNLOCKED
            : ScriptLocalization.POPUP_DESCRIPTION_PUZZLE_POPUP.LOCKED;
        prizeIcon.Picture = ViewModel.RewardIcon;
        prizeLabel.Text = $"{ScriptLocalization.GENERAL.UNLOCKED} {ViewModel.RewardName}".ToUpperInvariant();
    }
}
