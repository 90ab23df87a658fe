using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Events.Microwave;

/// <summary>The card of a spin, in the colour of what it costs.</summary>
public sealed class MicrowaveSpinCellView : SubscribingComponent
{
    private Image background = null!;
    private Label titleLabel = null!;
    private Image iconImage = null!;
    private ReactiveButtonView button = null!;
    private Label buttonLabel = null!;

    public static SceneObject Build(Currency currency) =>
        Box(
                OneLine(out var title, Theme.Heading with { Size = 54 }).Named("Title").Sized(312, 80).At(Align.Top, 0, -18),
                Picture(out var icon, "UI/Icons/star").Named("Icon").Sized(216, 216).At(Align.Top, 0, -122),
                Button(out var button, out var text, LookOf(currency).Button).Sized(316, 160).At(Align.Bottom, 0, 18))
            .Named($"Spin{currency}").Painted($"Microwave/card_{LookOf(currency).Card}").Sized(346, 560)
            .With<MicrowaveSpinCellView>(cell =>
            {
                (cell.background, cell.titleLabel, cell.iconImage, cell.button, cell.buttonLabel) = (icon.Owner.Parent!.Require<Image>(), title, icon, button, text);
                text.FontSizeMax = 64;
            });

    public void SetViewModel(MicrowaveSpinCellViewModel viewModel)
    {
        viewModel.AddToDisposeBag(disposeBag);
        (titleLabel.Text, iconImage.Picture) = (viewModel.SpinName, viewModel.SpinIcon);
        iconImage.Owner.SetActive(viewModel.SpinIcon is not null);
        button.Tap.Subscribe(_ => viewModel.OnTap()).AddToDisposeBag(disposeBag);
        viewModel.ButtonLabelText.ObservableValue.Subscribe(text => buttonLabel.Text = text).AddToDisposeBag(disposeBag);
        viewModel.AvailableStream.Subscribe(isAvailable => SetActive(isAvailable, LookOf(viewModel.SpinCurrency))).AddToDisposeBag(disposeBag);
    }

    private static (string Card, Look Button, Color Ink) LookOf(Currency currency) => currency switch
    {
        Currency.time => ("blue", Look.Info, Theme.Online),
        Currency.stars => ("pink", Look.Stars, Theme.Stars),
        Currency.coins => ("gold", Look.Buy, Theme.Good),
        Currency.real => ("gold", Look.Money, Color.Parse("#B4661A")),
        _ => throw new ArgumentException($"{currency} is not supported."),
    };

    private void SetActive(bool isActive, (string Card, Look Button, Color Ink) look)
    {
        background.Picture = Stage.Assets.Picture($"Microwave/card_{(isActive ? look.Card : "locked")}");
        titleLabel.Color = isActive ? look.Ink : Theme.PaleInk;
        iconImage.IsGreyed = !isActive;
        button.SetButtonInteractable(isActive);
    }
}
