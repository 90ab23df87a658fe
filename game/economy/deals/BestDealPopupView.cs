using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Economy.Deals;

/// <summary>The better one of two packs stands out.</summary>
public sealed class BestDealPopupView : StarsOfferPopupView<BestDealPopupViewModel>
{
    private Label percentLabel = null!;
    private StarPackPanel worse = null!;
    private StarPackPanel best = null!;

    public static SceneObject Build()
    {
        var badge = ScriptLocalization.POPUP_DESCRIPTION_BEST_DEAL.BEST_DEAL;
        var left = StarPackPanel.Build(out var worse);
        var right = StarPackPanel.Build(out var best).Holding(
            Ribbon(out _, badge, "short_pink").Sized(580, 182).At(Align.Top, 0, 84).As(out var ribbon),
            Picture("UI/disc_green").Sized(224, 224).Holding(Label(out var percent, Theme.OnColor(47, "#2F7D21")).Wide(200).At(Align.Centre)).Turned(8).At(Align.UpperRight, 34, -164));
        ribbon.LocalScale = new(.8f);
        return Offer<BestDealPopupView>(Row(left, right).Spaced(Theme.Gap).Padded(new(0, 60, 0, 40)))
            .With<BestDealPopupView>(view => (view.percentLabel, view.worse, view.best) = (percent, worse, best));
    }

    public override void SetViewModel(BestDealPopupViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        worse.Button.Tap.Subscribe(_ => viewModel.BuyWorseDeal()).AddToDisposeBag(disposeBag);
        best.Button.Tap.Subscribe(_ => viewModel.BuyBestDeal()).AddToDisposeBag(disposeBag);
        worse.Show(viewModel.WorseDeal, viewModel.BonusObtainedStream, disposeBag);
        best.Show(viewModel.BestDeal, viewModel.BonusObtainedStream, disposeBag);
        viewModel.HowManyPercentMoreStream.Subscribe(percent => percentLabel.Text = More(percent)).AddToDisposeBag(disposeBag);
    }
}
