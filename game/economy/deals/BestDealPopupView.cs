using System.Globalization;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Numbers;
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
    private Label titleLabel = null!;
    private Label invitationLabel = null!;
    private Label percentLabel = null!;
    private StarPackPanel worse = null!;
    private StarPackPanel best = null!;
    private ReactiveButtonView cancelButton = null!;

    public static SceneObject Build()
    {
        var badge = Translations.Get("POPUP/DESCRIPTION/BEST_DEAL/BEST_DEAL").ToUpperInvariant();
        var left = StarPackPanel.Build(out var worse);
        var right = StarPackPanel.Build(out var best).Holding(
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
        worse.Show(viewModel.WorseDeal, viewModel.BonusObtainedStream, disposeBag);
        best.Show(viewModel.BestDeal, viewModel.BonusObtainedStream, disposeBag);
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
            .Replace("#1", ViewModel.AmountOfMissingStars.ToString("N0", CultureInfo.InvariantCulture))
            .Replace("#2", InlineIcons.Star).Split("#3", 2);
        (titleLabel.Text, invitationLabel.Text) = (lines[0], lines[^1]);
    }
}
