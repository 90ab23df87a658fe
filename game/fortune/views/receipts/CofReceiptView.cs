using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Fortune.Round;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Fortune.Views;

/// <summary>The small receipt at the foot of the stage.</summary>
public sealed class CofReceiptView : SubscribingComponent
{
    private const string Clips = """
        {
          "clips": {
            "CofReceiptShow": { "time": 0.5, "keys": { "Paper": { "alpha": [[0, 1]], "y": [[0, 560], [0.32, -30, "out"], [0.5, 0]], "turn": [[0, 2], [0.32, -0.8], [0.5, 0]] } } },
            "CofReceiptHide": { "time": 0.3, "keys": { "Paper": { "alpha": [[0, 1], [0.29, 1], [0.3, 0]], "y": [[0, 0], [0.08, -16, "out"], [0.3, 560, "in"]] } } } }
        }
        """;

    private Animator animator = null!;
    private CofBonusItemView[] items = [];
    private ReactiveButtonView exitButtonView = null!;
    private Label exitLabel = null!;
    private Label exitButtonLabel = null!;
    private bool isInSight;

    public static SceneObject Build()
    {
        var slots = Enumerable.Range(0, CofPopupViewModel.ReceiptRewardMaxCount).Select(_ => CofBonusItemView.OnSlot(116)).ToArray();
        var paper = Picture("Cof/Receipts/small").Named("Paper").With<UiGroup>().With<TouchArea>().Holding(
            Grid(6, new(116), slots).With<GridLayout>(grid => grid.Spacing = new(10, 50)).At(Align.UpperLeft, 32, -60),
            Label(out var exitText, Theme.Body with { Size = 42 }).Wide(290).At(Align.Top, 400, -42),
            Button(out var exit, out var exitButtonText, Look.Buy).Sized(300, 164).At(Align.Top, 400, -176));
        return Box(paper.At(Align.Bottom, 0, -217)).Named("Receipt").Filling().Hidden()
            .With<ObjectFigure>(figure => figure.Use(Clips)).With(out Animator animator)
            .With<CofReceiptView>(view =>
            {
                (view.animator, view.items) = (animator, [.. slots.Select(slot => slot.Require<CofBonusItemView>())]);
                (view.exitButtonView, view.exitLabel, view.exitButtonLabel) = (exit, exitText, exitButtonText);
            });
    }

    public void SetViewModel(CofReceiptViewModel viewModel)
    {
        disposeBag.ClearDisposables();
        viewModel.ActiveStream.Subscribe(SetEnabled).AddToDisposeBag(disposeBag);
        exitButtonView.SetViewModel(viewModel.CreateExitButtonViewModel());
        (exitLabel.Text, exitButtonLabel.Text) = (viewModel.ExitDescription, viewModel.ExitButtonText);
        // What slides away keeps its prizes.
        if (isInSight)
            ShowItems(viewModel);
    }

    private void ShowItems(CofReceiptViewModel viewModel)
    {
        var newItems = items.Where((item, i) => item.SetViewModel(i < viewModel.ItemCount ? viewModel.CreateBonusItemViewModel(i) : null)).ToArray();
        if (newItems is [var won])
            won.ComeFrom(Owner.ToScene(CofCookieView.PrizePlace), CofCookieView.PrizeSize);
    }

    private void SetEnabled(bool enabled)
    {
        if (enabled == isInSight)
            return;
        if (enabled)
            Array.ForEach(items, item => item.SetViewModel(null));
        isInSight = enabled;
        Owner.SetActive(true);
        animator.Play(enabled ? "CofReceiptShow" : "CofReceiptHide");
    }
}
