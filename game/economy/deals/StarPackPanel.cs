using System.Globalization;
using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Economy.Starstore;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Economy.Deals;

/// <summary>A pack of stars in an offer: one large button.</summary>
public sealed record StarPackPanel(ReactiveButtonView Button, Label Title, Label Stars, Label Cost, Image Icon, Image BonusIcon, SceneObject Bonus)
{
    /// <summary>A price is as large as the button that declines.</summary>
    public const float PriceHeight = 150;

    private const float WidthOfTwo = 482;

    /// <param name="panel">Its parts.</param>
    /// <param name="width">Everything in it but the price shrinks along.</param>
    public static SceneObject Build(out StarPackPanel panel, float width = WidthOfTwo)
    {
        var scale = width / WidthOfTwo;
        var price = Row(OneLine(out var cost, Look.Money.Letters() with { Size = 62 })).Painted(Look.Money.Picture())
            .Padded(new(20, 6, 20, 14)).Sized(width - 60, PriceHeight);
        var made = GameShapes.Button(out ReactiveButtonView button, Look.Quiet,
                Column(
                        OnPlate(out var icon, "UI/Icons/star", "pink").Sized(300 * scale, 308 * scale),
                        OneLine(out var title, Theme.Heading with { Size = 56 * scale }).Wide(430 * scale),
                        Row(OneLine(out var stars, Theme.Number with { Color = Theme.Stars, Size = Theme.Number.Size * scale })).Painted("UI/row_stars")
                            .Sized(340 * scale, 110 * scale),
                        price)
                    .Spaced(Theme.Gap * scale).Padded(new(0, 44 * scale, 0, 0)))
            .Sized(width, 680 * scale + PriceHeight);
        made.Holding(BonusTag.Build(out var bonusIcon, Math.Min(370, width + 10)).At(Align.Bottom, 8, -62).As(out var bonus));
        panel = new(button, title, stars, cost, icon, bonusIcon, bonus);
        return made;
    }

    public void Show(StoreProductModel? pack, IObservable<bool> bonusObtainedStream, DisposeBag disposeBag)
    {
        if (pack is null)
            return;
        Title.Text = pack.Name;
        Stars.Text = $"{InlineIcons.Star} {pack.StarsAmount.ToString(CultureInfo.CurrentCulture)}";
        Icon.Picture = pack.RegularIcon;
        pack.Price.GetDescription(price => Cost.Text = price);
        if (pack.HasAdditionalBonus)
            BonusIcon.Picture = Stage.Current.Assets.Picture(pack.BonusIconPath);
        bonusObtainedStream.Subscribe(isObtained => Bonus.SetActive(pack.HasAdditionalBonus && !isObtained)).AddToDisposeBag(disposeBag);
    }
}
