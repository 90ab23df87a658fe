using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Fortune.Round;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Fortune.Views;

/// <summary>All prizes on a sheet of paper, and the question whether to go.</summary>
public sealed class CofSummaryView : SubscribingComponent
{
    private const int Columns = 4;
    private CofSummaryViewModel viewModel = null!;
    private Animator animator = null!;
    private SceneObject content = null!;
    private Label titleLabel = null!;
    private Label subtitleLabel = null!;
    private SceneObject summaryButtonsContainer = null!;
    private SceneObject monsterButtonContainer = null!;
    private (ReactiveButtonView View, Label Label) exitButton;
    private (ReactiveButtonView View, Label Label) stayButton;
    private (ReactiveButtonView View, Label Label) yayButton;

    public static SceneObject Build()
    {
        var choice = Buttons(Button(out var stay, out var stayText, Look.Quiet).AsWayOut(), Button(out var exit, out var exitText, Look.Buy));
        var cheer = Box(Buttons(Button(out var yay, out var yayText, Look.Buy)).Filling()).Sized(580, Theme.LargeButtonHeight);
        var window = Window(
                Picture("Cof/Receipts/cookie").Turned(8).At(Align.Top, 0, 296),
                Ribbon(out var title),
                Label(out var subtitle, Theme.Story),
                Column().Named("Prizes").Spaced(60).Padded(new(0, 0, 0, 30)).As(out var prizes),
                choice,
                cheer)
            .At(Align.Centre, 0, -100);
        // With all the prizes there's no room for the cookie above them in a low window.
        var made = PopupOf(Box(Box(window).Filling().With<ShrinksInLowWindow>(shape => shape.NeededHeight = 1900)).Filling()).Named("Summary").Hidden();
        made.Children[0].With<UiGroup>().Holding(Picture("UI/rays").Tinted(Color.White.WithAlpha(.35f)).Sized(2400, 2400).At(Align.Centre));
        return made.With(out Animator animator)
            .With<CofSummaryView>(view =>
            {
                (view.animator, view.titleLabel, view.subtitleLabel, view.content) = (animator, title, subtitle, prizes);
                (view.summaryButtonsContainer, view.monsterButtonContainer) = (choice, cheer);
                (view.exitButton, view.stayButton, view.yayButton) = ((exit, exitText), (stay, stayText), (yay, yayText));
            });
    }

    public void SetViewModel(CofSummaryViewModel viewModel)
    {
        disposeBag.ClearDisposables();
        this.viewModel = viewModel;
        viewModel.StateStream.Subscribe(UpdateView).AddToDisposeBag(disposeBag);
    }

    private void UpdateView(CofSummaryViewState state)
    {
        Owner.SetActive(state != CofSummaryViewState.Hidden);
        if (state == CofSummaryViewState.Hidden)
            return;
        animator.SetFloat("Visible", 1);
        animator.Play("Show");
        (titleLabel.Text, subtitleLabel.Text) = (viewModel.Title, viewModel.Subtitle);
        var isMonster = state switch
        {
            CofSummaryViewState.VisibleMonster => true,
            CofSummaryViewState.VisibleNormal => false,
            _ => throw new ArgumentOutOfRangeException(nameof(state), state, null),
        };
        summaryButtonsContainer.SetActive(!isMonster);
        monsterButtonContainer.SetActive(isMonster);
        if (!isMonster)
            Show(stayButton, viewModel.CreateStayButtonViewModel(), viewModel.StayButtonText);
        Show(isMonster ? yayButton : exitButton, viewModel.CreateExitButtonViewModel(), isMonster ? viewModel.YayButtonText : viewModel.ExitButtonText);
        ShowItems();
    }

    private static void Show((ReactiveButtonView View, Label Label) button, ReactiveButtonViewModel viewModel, string text)
    {
        button.View.SetViewModel(viewModel);
        button.Label.Text = text;
    }

    /// <summary>Rows of the same length, as far as that goes.</summary>
    private void ShowItems()
    {
        foreach (var old in content.Children.ToArray())
            old.DestroyNow();
        var count = Math.Min(viewModel.ItemCount, CofPopupViewModel.ReceiptRewardMaxCount);
        var rows = (count + Columns - 1) / Columns;
        for (int i = 0, row = 0; row < rows; row++)
        {
            var line = Row().Spaced(20);
            for (var until = (count * (row + 1) + rows - 1) / rows; i < until; i++)
            {
                var item = CofBonusItemView.OnPlate(226);
                item.SetParent(line);
                item.Require<CofBonusItemView>().SetViewModel(viewModel.CreateBonusItemViewModel(i));
            }
            line.SetParent(content);
        }
    }
}
