/*
 * Shows the restaurant's card and turns its taps into requests to buy. Build creates the parts and
 * stores them in the view, and ConstructWithInjection brings the managers; both have to happen
 * before SetViewModel. That method wraps the menu's element in a CheferyCellViewModel and
 * subscribes to it: updates redraw the card through ShowData, progress moves the bar and the look
 * of the button, and a bought level sets off the fountain.
 */
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Effects;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Idle.Chefery;

/// <summary>The card of the restaurant itself: what a tap earns, and the button for the next level.</summary>
public sealed class CheferyCellView : SectionElementView
{
    /// <summary>What a tap earns stands beside the button, and takes its place when there is none.</summary>
    private const float EarningsWidth = 424, FullWidth = 780;

    public static readonly Template Cell = new("CheferyCell", Build);

    /// <summary>
    /// These stay null until ConstructWithInjection has run, and SetViewModel passes them on.
    /// </summary>
    private ICheferyManager cheferyManager = null!;
    private ITransactionHandler transactionHandler = null!;
    private IMultiplicationManager multiplicationManager = null!;
    private IBank bank = null!;
    private IKitchenUpsManager kitchenUpsManager = null!;

    public Label LevelLabel { get; set; } = null!;

    public Label EarningsLabel { get; set; } = null!;

    public CellLoadingElementView CellLoadingProgressView { get; set; } = null!;

    public PurchaseButtonView UpgradeButton { get; set; } = null!;

    public SpriteFountainView SpriteFountain { get; set; } = null!;

    /// <summary>Leads to the blender after the last level.</summary>
    public ReactiveButtonView BlenderButton { get; set; } = null!;

    /// <summary>Stands there when the blender has no more levels either.</summary>
    public SceneObject MaxedPart { get; set; } = null!;

    public void ConstructWithInjection(
        ICheferyManager cheferyManager,
        ITransactionHandler transactionHandler,
        IMultiplicationManager multiplicationManager,
        IBank bank,
        IKitchenUpsManager kitchenUpsManager)
    {
        this.kitchenUpsManager = kitchenUpsManager;
        this.cheferyManager = cheferyManager;
        this.transactionHandler = transactionHandler;
        this.multiplicationManager = multiplicationManager;
        this.bank = bank;
    }

    public override void SetViewModel(SectionElementViewModel viewModel)
    {
        // The menu only knows the general element, so the view model with the numbers of the
        // restaurant is made here and given to the base in its place.
        var chefery = new CheferyCellViewModel(viewModel, cheferyManager, transactionHandler, multiplicationManager, bank, kitchenUpsManager);
        base.SetViewModel(chefery);
        var fountain = new SpriteFountainViewModel();
        SpriteFountain.SetViewModel(fountain);

        // Purchase can also let taps through when the coins don't suffice, so a tap here is only a
        // request. The level rises once the transaction has succeeded.
        UpgradeButton.Purchase.Subscribe(_ => chefery.TryToUpgrade()).AddToDisposeBag(disposeBag);
        BlenderButton.Tap.Subscribe(_ => chefery.ShowBlender()).AddToDisposeBag(disposeBag);
        // Fires for bought levels only, so a reset changes the texts without a celebration. The
        // manager sends it just before the level change that leads to ShowData, so the pop starts
        // on the old numbers and the new ones follow at once.
        chefery.UpgradeStream.Subscribe(_ =>
        {
            fountain.Burst();
            PurchaseButtonView.Pop(EarningsLabel, LevelLabel);
        }).AddToDisposeBag(disposeBag);
        // The stream repeats its latest value to a new subscriber, which fills the card right
        // away.
        chefery.CheferyUpdateStream.Subscribe(_ => ShowData(chefery)).AddToDisposeBag(disposeBag);
        chefery.ProgressStream.Subscribe(progress =>
        {
            CellLoadingProgressView.SetLoadingElement(progress);
            // Progress is exactly 1 only if the bank can pay. With 399.99999999 of 400 coins the
            // quotient would round to 1 as a float, but PurchaseProgress holds it just below, and
            // the button stays unaffordable.
            UpgradeButton.SetAffordable(progress >= 1);
        }).AddToDisposeBag(disposeBag);
    }

    /// <summary>
    /// There are three cases. Before the last level the upgrade button and the bar are shown; after
    /// it the blender button, as long as the blender has levels left; and then the full bar.
    /// </summary>
    private void ShowData(CheferyCellViewModel chefery)
    {
        (LevelLabel.Text, EarningsLabel.Text) = (chefery.LevelText.ToUpperInvariant(), chefery.EarningsText);
        // The picture belongs to the parent of the label, so the label has to stay a direct child
        // of its badge.
        LevelLabel.Owner.Parent!.Require<Image>().Picture = Stage.Assets.Picture(chefery.IsMaxed ? "UI/badge_max" : "UI/badge_count");
        // Also runs at the last level, where the button is hidden. The growth is then read at
        // index 75, the last of the table's 76 entries.
        UpgradeButton.SetTexts(chefery.CostText, chefery.NextLevelText);
        UpgradeButton.Owner.SetActive(!chefery.IsMaxed);
        CellLoadingProgressView.Owner.SetActive(!chefery.IsMaxed);
        BlenderButton.Owner.SetActive(chefery.LeadsToBlender);
        MaxedPart.SetActive(chefery.IsMaxed && !chefery.LeadsToBlender);
        // With the upgrade button gone, the row widens from 424 to 780.
        EarningsLabel.Owner.Parent!.Require<UiRect>().Width = chefery.IsMaxed ? FullWidth : EarningsWidth;
    }

    private static SceneObject Build()
    {
        // Made ahead because it is needed twice, as a child of the cell and as MaxedPart. It lies
        // exactly where the progress bar lies, and the blender button overlaps both, so ShowData
        // must show just one of the three.
        var maxed = PurchaseButtonView.FullBar(ScriptLocalization.GENERAL.MAXED).Named("Maxed").Wide(FullWidth).At(Align.UpperRight, -28, -310);
        return MenuCell(
                OnPlate(out _, "Popups/chefery", "gold").At(Align.Left, 24, -4),
                OneLine(out _, Theme.Heading, ScriptLocalization.GENERAL.CHEFERY_LEVEL).Aligned(Align.Left).Sized(560, 80).At(Align.UpperLeft, 364, -20),
                CountBadge(out var level).At(Align.UpperRight, -28, -28),
                Row(Picture("UI/Icons/chop").Sized(84, 84), OneLine(out var earnings, Theme.Number with { Color = Theme.Online }))
                    .Named("Earnings").Painted("UI/row_online").Aligned(Align.Left).Padded(new(14, 0, 20, 0)).Spaced(8).Sized(EarningsWidth, 126).At(Align.UpperLeft, 354, -116),
                // Behind the button, which keeps the next price in sight.
                Fountain(out var fountain, "UI/Icons/coin").At(Align.UpperRight, -200, -180),
                Box(PurchaseButtonView.Make(out var upgrade, Look.Buy, "BuyButton").Filling())
                    .Named("CheferyCellUpgradeButton").Sized(350, 170).At(Align.UpperRight, -28, -106),
                LoadingBar(out CellLoadingElementView progress).Named("Progress").Wide(FullWidth).At(Align.UpperRight, -28, -310),
                maxed,
                Button(out var blender, Look.Info, ScriptLocalization.GENERAL.CHEFERY_BLENDER)
                    .Named("BlenderButton").Sized(FullWidth, 130).At(Align.UpperRight, -28, -290))
            .With<CheferyCellView>(cell =>
            {
                (cell.LevelLabel, cell.EarningsLabel, cell.UpgradeButton) = (level, earnings, upgrade);
                (cell.CellLoadingProgressView, cell.SpriteFountain, cell.MaxedPart) = (progress, fountain, maxed);
                // SetViewModel subscribes to the taps of this button even while it is hidden, so
                // it has to be set for every cell.
                cell.BlenderButton = blender;
            });
    }
}
