using Sizzlecrest.Core.Backend;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Account.Settings;

public sealed class SettingsPopupView : BasePopupWithDisablingLayerView<SettingsPopupViewModel>
{
    private readonly List<(SceneObject Tab, SceneObject Content, string Name)> cards = [];
    private ReactiveButtonView closeButton = null!;
    private Label headerLabel = null!;

    private static string Version => ScriptLocalization.POPUP_SETTINGS.VERSION.ToUpperInvariant()
        .Replace("#1", $"{typeof(SettingsPopupView).Assembly.GetName().Version?.ToString(3)} ({SystemInformation.BuildNumber})");

    public static SceneObject Build()
    {
        var view = new SettingsPopupView();
        view.Add("UI/Icons/gear", ScriptLocalization.POPUP_SETTINGS.SETTINGS, SettingsSettingsCardView.Build());
        view.Add("UI/Settings/statistics", ScriptLocalization.POPUP_SETTINGS.STATISTICS, Box());
        view.Add("UI/Settings/credits", ScriptLocalization.POPUP_SETTINGS.CREDITS, Box());
        var popup = Popup(
            CloseButton(out view.closeButton),
            Ribbon(out view.headerLabel),
            Row([.. view.cards.Select(card => card.Tab)]).Named("Tabs").Spaced(Theme.Gap),
            Column([.. view.cards.Select(card => card.Content)]).Named("Cards"),
            Label(Version, Theme.Small).Named("Version"));
        popup.Attach(view);
        return popup;
    }

    public override void SetViewModel(SettingsPopupViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        var close = new ReactiveButtonViewModel();
        close.ButtonTapStream.Subscribe(_ => viewModel.HidePopup()).AddToDisposeBag(disposeBag);
        closeButton.SetViewModel(close);
        for (var index = 0; index < cards.Count; index++)
        {
            var (tap, tapped) = (new ReactiveButtonViewModel(), index);
            tap.ButtonTapStream.Subscribe(_ => viewModel.OnTabTap(tapped)).AddToDisposeBag(disposeBag);
            cards[index].Tab.Require<ReactiveButtonView>().SetViewModel(tap);
        }
        viewModel.CardActivationStream.Subscribe(Show).AddToDisposeBag(disposeBag);
    }

    private void Add(string sign, string name, SceneObject content)
    {
        var canBeChosen = SettingsPopupViewModel.CanChoose(cards.Count);
        var tab = Button(out ReactiveButtonView button, canBeChosen ? Look.Buy : Look.Quiet, Picture(sign).Sized(76, 70)).Growing().High(120);
        button.SetButtonInteractable(canBeChosen);
        cards.Add((tab, content, name));
    }

    private void Show(int cardIndex)
    {
        for (var index = 0; index < cards.Count; index++)
            cards[index].Content.SetActive(index == cardIndex);
        headerLabel.Text = cards[cardIndex].Name;
    }
}
