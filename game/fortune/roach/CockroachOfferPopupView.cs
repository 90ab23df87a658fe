using Sizzlecrest.Economy.Deals;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Fortune.Roach;

/// <summary>Three packs, each with what it brings more than the first.</summary>
public sealed class CockroachOfferPopupView : StarsOfferPopupView<CockroachOfferPopupViewModel>
{
    private const int MostDeals = 3;
    private const float PanelWidth = 318;
    private readonly DisposeBag deals = new();
    private Panel[] panels = [];

    private sealed record Panel(SceneObject Whole, StarPackPanel Pack, SceneObject Badge, Label Percent);

    public static SceneObject Build()
    {
        var panels = Enumerable.Range(0, MostDeals).Select(_ => BuildPanel()).ToArray();
        return Offer<CockroachOfferPopupView>(Row([.. panels.Select(panel => panel.Whole)]).Spaced(17).Padded(new(0, 40, 0, 52)))
            .With<CockroachOfferPopupView>(view => view.panels = panels);
    }

    public override void SetViewModel(CockroachOfferPopupViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        viewModel.DealsUpdateStream.Subscribe(Show).AddToDisposeBag(disposeBag);
    }

    protected override void OnDestroy()
    {
        deals.ClearDisposables();
        base.OnDestroy();
    }

    private static Panel BuildPanel()
    {
        var whole = StarPackPanel.Build(out var pack, PanelWidth);
        whole.Holding(Picture("UI/disc_green").Sized(194, 194).Holding(Label(out var percent, Theme.OnColor(41, "#2F7D21")).Wide(176).At(Align.Centre))
            .Turned(8).At(Align.UpperRight, 22, 92).As(out var badge));
        return new(whole, pack, badge, percent);
    }

    private void Show(IReadOnlyList<CockroachOfferDealPanelViewModel> offered)
    {
        deals.ClearDisposables();
        for (var i = 0; i < panels.Length; i++)
        {
            var panel = panels[i];
            panel.Whole.SetActive(i < offered.Count);
            if (i >= offered.Count)
                continue;
            var deal = offered[i];
            panel.Pack.Show(deal.Pack, ViewModel.BonusObtainedStream, deals);
            panel.Pack.Button.Tap.Subscribe(_ => ViewModel.Buy(deal)).AddToDisposeBag(deals);
            deal.HowManyPercentStarsMoreStream.Subscribe(percent =>
            {
                panel.Badge.SetActive(percent is null or > 0);
                panel.Percent.Text = More(percent);
            }).AddToDisposeBag(deals);
        }
    }
}
