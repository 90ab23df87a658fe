using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Effects;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Idle.Kitchenups.Cells;

/// <summary>The card of a kitchen-up: what it does, and its price, the time that it has left, or that it's owned.</summary>
public class KitchenUpCellView : SectionElementView
{
    private const float IconSwell = 1.2f;

    public Label TitleLabel { get; set; } = null!;

    public Label DescriptionLabel { get; set; } = null!;

    public Image Icon { get; set; } = null!;

    /// <summary>A plate for each state.</summary>
    public MultiStateImage CellFrame { get; set; } = null!;

    public PurchaseButtonView BuyButton { get; set; } = null!;

    /// <summary>Stands in the place of the button while there's nothing to buy: what is left of something that runs out.</summary>
    public Slider PurchasedBar { get; set; } = null!;

    public Label PurchasedLabel { get; set; } = null!;

    /// <summary>The same for what stays.</summary>
    public SceneObject Owned { get; set; } = null!;

    public Label OwnedLabel { get; set; } = null!;

    public SpriteFountainView Fountain { get; set; } = null!;

    public override void SetViewModel(SectionElementViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        var kitchenUp = (KitchenUpCellViewModel)viewModel;
        var fountain = new SpriteFountainViewModel();
        Fountain.SetViewModel(fountain);
        kitchenUp.ChangeStream.Subscribe(_ => ShowData(kitchenUp)).AddToDisposeBag(disposeBag);
        kitchenUp.CanPurchaseStream.Subscribe(BuyButton.SetAffordable).AddToDisposeBag(disposeBag);
        kitchenUp.TimeLeftStream.Subscribe(left => (PurchasedLabel.Text, PurchasedBar.Value) = left).AddToDisposeBag(disposeBag);
        BuyButton.Purchase.Subscribe(_ => kitchenUp.TryToActivateKitchenUp()).AddToDisposeBag(disposeBag);
        kitchenUp.PurchaseStream.Subscribe(currency =>
        {
            Scaler.Settle(Icon.Owner, IconSwell);
            if (currency == Currency.stars)
                fountain.Burst();
        }).AddToDisposeBag(disposeBag);
    }

    private void ShowData(KitchenUpCellViewModel kitchenUp)
    {
        (TitleLabel.Text, DescriptionLabel.Text, Icon.Picture) = (kitchenUp.Name, kitchenUp.Description, kitchenUp.Icon);
        var state = kitchenUp.CurrentState;
        CellFrame.SetState((int)state);
        BuyButton.Look = state == KitchenUpState.PurchasableWithRealCurrency ? Look.Money : Look.Stars;
        BuyButton.Owner.SetActive(state != KitchenUpState.Purchased);
        PurchasedBar.Owner.SetActive(state == KitchenUpState.Purchased && kitchenUp.RunsOut);
        Owned.SetActive(state == KitchenUpState.Purchased && !kitchenUp.RunsOut);
        if (state == KitchenUpState.Purchased)
            ((kitchenUp.RunsOut ? PurchasedLabel : OwnedLabel).Text, PurchasedBar.Value) = (kitchenUp.PurchasedText.ToUpperInvariant(), kitchenUp.PurchasedShare);
        else
            kitchenUp.GetCost(cost => BuyButton.SetTexts(state == KitchenUpState.PurchasableWithStars ? $"{InlineIcons.Star} {cost}" : cost, ""));
    }
}
