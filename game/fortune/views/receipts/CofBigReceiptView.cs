using System.Collections;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Fortune.Round;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Effects;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Fortune.Views;

/// <summary>All prizes on one long slip, and cockroaches all over it.</summary>
public sealed class CofBigReceiptView : SubscribingComponent
{
    private const string ShowAnimationName = "CofBigReceiptShow";
    private const string HideAnimationName = "CofBigReceiptHide";
    private const string Clips = """
        {
          "clips": {
            "CofBigReceiptShow": { "time": 0.7, "keys": {
              "Veil": { "alpha": [[0, 0], [0.3, 1]] },
              "Paper": { "y": [[0, -2100], [0.42, 34, "out"], [0.58, 0]], "turn": [[0, -7], [0.42, 1.2], [0.58, 0]] },
              "Answers": { "late": 0.4, "alpha": [[0, 0], [0.08, 1]], "sx": [[0, 0.6], [0.18, 1.06, "out"], [0.3, 1]], "sy": [[0, 0.6], [0.18, 1.06, "out"], [0.3, 1]] } } },
            "CofBigReceiptHide": { "time": 0.4, "keys": {
              "Veil": { "alpha": [[0, 1], [0.15, 1], [0.4, 0]] },
              "Paper": { "y": [[0, 0], [0.1, 30, "out"], [0.4, -2100, "in"]], "turn": [[0, 0], [0.4, 6, "in"]] },
              "Answers": { "alpha": [[0, 1], [0.12, 0]], "sx": [[0, 1], [0.12, 0.8]], "sy": [[0, 1], [0.12, 0.8]] } } } }
        }
        """;

    private Routine? hiding;
    private CofBigReceiptViewModel viewModel = null!;
    private Animator animator = null!;
    private GridLayout content = null!;
    private CofBonusItemView[] items = [];
    private SceneObject firstLevelButtonContainer = null!;
    private SceneObject secondLevelButtonContainer = null!;
    private Label titleLabel = null!;
    private (ReactiveButtonView View, Label Label) giveUpButton;
    private (ReactiveButtonView View, Label Label) killCockroachButton;
    private (ReactiveButtonView View, Label Label) loseRewardsButton;
    private (ReactiveButtonView View, Label Label) keepPlayingButton;
    private Label killCockroachStarsButtonLabel = null!;
    private Label starsLabel = null!;
    private CofReceiptRoachesView roachesView = null!;
    private SpriteFountainView starFountainView = null!;

    public static SceneObject Build()
    {
        var slots = Enumerable.Range(0, CofPopupViewModel.ReceiptRewardMaxCount).Select(_ => CofBonusItemView.OnSlot(236)).ToArray();
        var paper = Picture("Cof/Receipts/big").Named("Paper").Holding(
            OneLine(out var title, new() { Font = Theme.Heading.Font, Size = 104, Color = Theme.Wrong }).Wide(960).At(Align.Top, 0, -80),
            Grid(3, new(236), slots).With<GridLayout>(grid => grid.Spacing = new(88, 64)).With(out GridLayout content).At(Align.Top, 0, -272),
            CofReceiptRoachesView.Build(out var roaches).Filling());
        var first = Buttons(Button(out var giveUp, out var giveUpText, Look.Quiet), Button(out var kill, out var killText, Look.Stars));
        kill.Owner.Holding(Row(OneLine(out var price, Look.Stars.Letters() with { Size = 62 })).Painted(Look.Stars.Picture()).Padded(new(20, 0, 20, 10))
            .Sized(230, 116).Turned(5).At(Align.UpperRight, 14, 74), Fountain(out var fountain, "UI/Icons/star").At(Align.Centre));
        var second = Buttons(Button(out var lose, out var loseText, Look.Danger), Button(out var keep, out var keepText, Look.Buy).AsWayOut());
        var firstStep = Box(first.Filling(), OneLine(out var stars, Theme.OnColor(52, "#4A2760")).Sized(900, 80).At(Align.Bottom, 0, -96));
        var answers = Box(firstStep.Filling(), second.Filling()).Named("Answers").With<UiGroup>().Sized(1064, Theme.LargeButtonHeight);
        return Box(
                Box().Named("Veil").With<Image>(veil => veil.Color = Color.Parse("#2B1230A0")).With<TouchArea>().Filling(-300, -300, -300, -300),
                paper.At(Align.Centre, 0, 168),
                answers.At(Align.Centre, 0, -758))
            .Named("BigReceipt").Filling().Hidden().With<ShrinksInLowWindow>(shape => shape.NeededHeight = 1970)
            .With<ObjectFigure>(figure => figure.Use(Clips)).With(out Animator animator)
            .With<CofBigReceiptView>(view =>
            {
                (view.animator, view.content, view.items) = (animator, content, [.. slots.Select(slot => slot.Require<CofBonusItemView>())]);
                (view.titleLabel, view.firstLevelButtonContainer, view.secondLevelButtonContainer) = (title, firstStep, second);
                (view.giveUpButton, view.killCockroachButton) = ((giveUp, giveUpText), (kill, killText));
                (view.loseRewardsButton, view.keepPlayingButton) = ((lose, loseText), (keep, keepText));
                (view.killCockroachStarsButtonLabel, view.starsLabel, view.roachesView, view.starFountainView) = (price, stars, roaches, fountain);
            });
    }

    public void SetViewModel(CofBigReceiptViewModel viewModel)
    {
        disposeBag.ClearDisposables();
        this.viewModel = viewModel;
        viewModel.StateStream.Subscribe(SetState).AddToDisposeBag(disposeBag);
        viewModel.UpdateStream.Subscribe(_ => UpdateView()).AddToDisposeBag(disposeBag);
        viewModel.StarsStream.Subscribe(stars => starsLabel.Text = viewModel.StarsText(stars)).AddToDisposeBag(disposeBag);
        Show(giveUpButton, viewModel.GiveUpButtonViewModel, viewModel.GiveUpButtonText);
        Show(killCockroachButton, viewModel.KillRoachButtonViewModel, viewModel.KillRoachButtonText);
        Show(loseRewardsButton, viewModel.LoseRewardsButtonViewModel, viewModel.LoseRewardsText);
        Show(keepPlayingButton, viewModel.KeepPlayingButtonViewModel, viewModel.KeepPlayingText);
        starFountainView.SetViewModel(viewModel.FountainViewModel);
    }

    private static void Show((ReactiveButtonView View, Label Label) button, ReactiveButtonViewModel viewModel, string text)
    {
        button.View.SetViewModel(viewModel);
        button.Label.Text = text;
    }

    /// <summary>Only of a receipt that comes: one that leaves keeps what it says.</summary>
    private void ShowContents()
    {
        killCockroachStarsButtonLabel.Text = viewModel.KillRoachStarsText;
        UpdateView();
        ShowItems();
    }

    private void UpdateView()
    {
        titleLabel.Text = viewModel.Title;
        firstLevelButtonContainer.SetActive(viewModel.ViewState == CofBigReceiptState.First);
        secondLevelButtonContainer.SetActive(viewModel.ViewState == CofBigReceiptState.Second);
    }

    private void ShowItems()
    {
        for (var i = 0; i < items.Length; i++)
            items[i].SetViewModel(i < viewModel.ItemCount ? viewModel.CreateBonusItemViewModel(i) : null);
        // Nine have room in their full size.
        var isCrowded = viewModel.ItemCount > 9;
        for (var i = 9; i < items.Length; i++)
            items[i].Owner.SetActive(isCrowded);
        content.ConstraintCount = isCrowded ? 4 : 3;
        content.Owner.LocalScale = new(isCrowded ? .78f : 1);
    }

    private void SetState(CofBigReceiptViewState state)
    {
        if (!Owner.ActiveSelf && state != CofBigReceiptViewState.Show)
            return;
        switch (state)
        {
            case CofBigReceiptViewState.Show:
                hiding?.Stop();
                Owner.SetActive(true);
                ShowContents();
                animator.Play(ShowAnimationName);
                break;
            case CofBigReceiptViewState.Hide:
                StartHiding();
                break;
            case CofBigReceiptViewState.HideKillRoach:
                roachesView.ScareRoachesAway(StartHiding);
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(state), state, null);
        }
    }

    private void StartHiding()
    {
        viewModel.DidStartHiding();
        animator.Play(HideAnimationName);
        hiding?.Stop();
        hiding = StartRoutine(SwitchOff());
    }

    private IEnumerator SwitchOff()
    {
        yield return Wait.Seconds(animator.Length());
        Owner.SetActive(false);
    }
}
