using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Idle;

/// <summary>A price, and below it what one more brings.</summary>
public sealed class PurchaseButtonView : ReactiveButtonView
{
    private const float PopScale = 1.12f;

    // Two lines have to fit: the pictures in them are smaller than on other buttons.
    private const float BuyPictures = 1.15f;
    private const float NextLevelPictures = .95f;

    // Whoever buys as fast as they can has one more tap on its way when the money is gone.
    private const double SecondsOfHaste = .5;
    private string cost = "";
    private string? offer;
    private bool isAffordable;
    private double lastHaste = double.NegativeInfinity;

    public Look Look { get; set; }

    public Label BuyLabel { get; set; } = null!;

    public Label NextLevelLabel { get; set; } = null!;

    /// <summary>Stands in the place of the price. Meanwhile whoever set it answers the taps, and the button asks for no money.</summary>
    public string? Offer
    {
        get => offer;
        set
        {
            offer = value;
            BuyLabel.Text = offer ?? cost;
            ShowLook();
        }
    }

    /// <summary>
    /// The taps that mean it: also without the money, but not those that come too late to notice. Coins buy with every tap;
    /// stars are dear, and a double click is to cost them once.
    /// </summary>
    public IObservable<Unit> Purchase => Tap.Where(_ => offer is null && (isAffordable || !IsLate())).Do(_ =>
    {
        if (Look == Look.Stars)
            Rest();
    });

    public void SetTexts(string cost, string nextLevel)
    {
        this.cost = cost;
        (BuyLabel.Text, NextLevelLabel.Text) = (offer ?? cost, nextLevel);
    }

    public void SetAffordable(bool isAffordable)
    {
        if (this.isAffordable && !isAffordable)
            lastHaste = Stage.Time.UnscaledNow;
        this.isAffordable = isAffordable;
        ShowLook();
    }

    private void ShowLook()
    {
        foreach (var label in (ReadOnlySpan<Label>)[BuyLabel, NextLevelLabel])
            this.Wear(label, Look, isAffordable || offer is not null);
    }

    private bool IsLate()
    {
        var isLate = Stage.Time.UnscaledNow < lastHaste + SecondsOfHaste;
        if (isLate)
            lastHaste = Stage.Time.UnscaledNow;
        return isLate;
    }

    /// <summary>Lets the numbers that have just grown jump up.</summary>
    public static void Pop(params ReadOnlySpan<Label> numbers)
    {
        foreach (var number in numbers)
            Scaler.Settle(number.Owner, PopScale);
    }

    /// <summary>Stands in the place of a button when there's nothing more to buy.</summary>
    public static SceneObject FullBar(string text)
    {
        var made = ProgressBar(out var slider, "gold").Holding(OneLine(out _, Look.Money.Letters() with { Size = 46 }, text.ToUpperInvariant()).Filling(20, 4, 20, 8));
        slider.Value = 1;
        return made;
    }

    /// <param name="view">The button.</param>
    /// <param name="look">What it costs.</param>
    /// <param name="name">Others find the button and its parts by names that begin with this.</param>
    public static SceneObject Make(out PurchaseButtonView view, Look look, string name)
    {
        var texts = Column(
            OneLine(out var buy, look.Letters() with { PictureSize = BuyPictures }).Named(name + "Label"),
            OneLine(out var next, look.Letters() with { PictureSize = NextLevelPictures, Size = 38 }).Named("NextLevel")).Spaced(-5).Padded((11, 0));
        return Button(out view, look, texts.Growing()).Named(name)
            .With<PurchaseButtonView>(button => (button.Look, button.BuyLabel, button.NextLevelLabel) = (look, buy, next));
    }
}
