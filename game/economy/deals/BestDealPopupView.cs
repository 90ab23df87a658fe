using System.Globalization;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Economy.Starstore;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Localization;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Economy.Deals;

/// <summary>Two packs side by side; the better one stands out.</summary>
public sealed class BestDealPopupView : BasePopupView<BestDealPopupViewModel>
{
    private const float PanelHeight = 800;
    private Label titleLabel = null!;
    private Label invitationLabel = null!;
    private Label percentLabel = null!;
    private Panel worse = null!;
    private Panel best = null!;
    private ReactiveButtonView cancelButton = null!;

    /// <summary>A pack, which is one large button.</summary>
    private sealed record Panel(ReactiveButtonView Button, Label Title, Label Stars, Label Cost, Image Icon, Image BonusIcon, SceneObject Bonus);

    public static SceneObject Build()
    {
        var badge = Translations.Get("POPUP/DESCRIPTION/BEST_DEAL/BEST_DEAL").ToUpperInvariant();
        var left = PanelOf(out var worse);
        var right = PanelOf(out var best).Holding(
            Ribbon(out _, badge, "short_pink").Sized(580, 182).At(Align.Top, 0, 84).As(out var ribbon),
            Picture("UI/disc_green").Sized(168, 168).Holding(Label(out var percent, Theme.OnColor(38, "#2F7D21")).Wide(150).At(Align.Centre)).Turned(8).At(Align.UpperRight, 46, -226));
        ribbon.LocalScale = new(.8f);
        return Popup(
                Ribbon(out var title, kind: "pink"),
                Label(out var invitation, Theme.Heading).Named("Invitation"),
                Row(left, right).Spaced(Theme.Gap).Padded(new(0, 60, 0, 0)),
                Buttons(Button(out var cancel, Look.Quiet, ScriptLocalization.GENERAL.BACK.ToUpperInvariant())))
            .With<BestDealPopupView>(view =>
                (view.titleLabel, view.invitationLabel, view.percentLabel, view.worse, view.best, view.cancelButton) = (title, invitation, percent, worse, best, cancel));
    }

    public override void SetViewModel(BestDealPopupViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        cancelButton.SetViewModel(viewModel.CreateViewModelForCancelButton());
        worse.Button.Tap.Subscribe(_ => viewModel.BuyWorseDeal()).AddToDisposeBag(disposeBag);
        best.Button.Tap.Subscribe(_ => viewModel.BuyBestDeal()).AddToDisposeBag(disposeBag);
        Show(worse, viewModel.WorseDeal);
        Show(best, viewModel.BestDeal);
        viewModel.HowManyPercentMoreStream
            .Subscribe(percent => percentLabel.Text = percent is null ? "N/A" : $"{percent}% {ScriptLocalization.GENERAL.MORE}".ToUpperInvariant())
            .AddToDisposeBag(disposeBag);
    }

    protected override void OpenPopup()
    {
        BringToFront();
        base.OpenPopup();
    }

    protected override void ShowContents()
    {
        var lines = Translations.Get("POPUP/TITLE/BEST_DEAL/TITLE")
            .Replace("#1", ViewModel.AmountOfMissingStars.ToString(CultureInfo.InvariantCulture)).ToUpperInvariant()
            .Replace("#2", InlineIcons.Star).Split("#3", 2);
        (titleLabel.Text, invitationLabel.Text) = (lines[0], lines[^1]);
    }

    private void Show(Panel panel, StoreProductModel? pack)
    {
        if (pack is null)
            return;
        panel.Title.Text = pack.Name;
        panel.Stars.Text = $"{InlineIcons.Star} {pack.StarsAmount.ToString(CultureInfo.CurrentCulture)}";
        panel.Icon.Picture = pack.RegularIcon;
        pack.Price.GetDescription(price => panel.Cost.Text = price);
        if (pack.HasAdditionalBonus)
            panel.BonusIcon.Picture = Stage.Assets.Picture(pack.BonusIconPath);
        ViewModel.BonusObtainedStream.Subscribe(isObtained => panel.Bonus.SetActive(pack.HasAdditionalBonus && !isObtained)).AddToDisposeBag(disposeBag);
    }

    private static SceneObject PanelOf(out Panel panel)
    {
        var price = Row(OneLine(out var cost, Look.Money.Letters() with { Size = 60 })).Painted(Look.Money.Picture()).Padded(new(20, 6, 20, 14)).Sized(340, 130);
        var made = Button(out ReactiveButtonView button, Look.Quiet,
                Column(
                        OnPlate(out var icon, "UI/Icons/star", "pink").Sized(300, 308),
                        OneLine(out var title, Theme.Heading with { Size = 56 }).Wide(430),
                        Row(OneLine(out var stars, Theme.Number with { Color = Theme.Stars })).Painted("UI/row_stars").Sized(340, 110),
                        price)
                    .Spaced(Theme.Gap).Padded(new(0, 44, 0, 0)))
            .Sized(482, PanelHeight);
        made.Holding(Picture("UI/disc_gold").Holding(Picture(out var bonusIcon, "UI/Icons/star").Filling(14, 14, 14, 14)).Sized(132, 132).At(Align.UpperLeft, -14, -244).As(out var bonus));
        panel = new(button, title, stars, cost, icon, bonusIcon, bonus);
        return made;
    }
}
