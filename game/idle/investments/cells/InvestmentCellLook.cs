/*
 * Builds the scene objects of the investments menu section and its cards, and hands the parts to
 * the views that drive them. Section stretches a column whose view makes cards from Cell, and Cell
 * runs Build, which puts an online and an offline half on one card. Each shape gives its part back
 * through an out variable, and a With callback then stores these parts in the view's properties.
 * Nothing here reads game state: texts, colours and visibility come later, from the views'
 * SetViewModel and the streams they listen to.
 */
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Effects;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Idle.Investments.Cells;

/// <summary>What the card of an investment looks like.</summary>
public static class InvestmentCellLook
{
    /// <summary>
    /// The height that the online half is laid out from: its button sits at -110, its income row at
    /// -115 and its fountain at -170. Changing it moves these together, but not the count badge,
    /// which has its own offset from the card's corner.
    /// </summary>
    private const float OnlineTop = -110;
    private const float OfflineTop = -257;
    /// <summary>
    /// PlateOf wraps round this list, so order and length both decide the colours: investment 9
    /// gives 9 % 8 = 1 and so "UI/plate_green". A colour added here needs a picture of that name,
    /// and shifts the plates of ids from 8 on.
    /// </summary>
    private static readonly string[] Plates = ["red", "green", "blue", "gold", "violet", "teal", "orange", "pink"];

    /// <summary>As many cards as the country has investments.</summary>
    public static readonly Template Section = new("Investments", () =>
        Column().Spaced(Theme.Gap).Stretching().With<InvestmentsSectionView>(section => section.ElementTemplate = Cell));

    /// <summary>
    /// Static fields are set in the order they are written, so this one is still null while Section
    /// is being set. That works because Section's lambda reads Cell when it runs; reading it
    /// directly in Section's initialiser would pass on null.
    /// </summary>
    private static readonly Template Cell = new("InvestmentCell", Build);

    /// <summary>The colour of an investment's plate goes by its place in the menu.</summary>
    public static Raster PlateOf(int investmentId) => Asset("plate_" + Plates[investmentId % Plates.Length]);

    /// <summary>
    /// The arguments run before With does, so the out variables are filled by the time the callback
    /// copies them. The plate gets just its locked picture here; InvestmentCellView.SetViewModel
    /// adds the coloured one, as that depends on the investment.
    /// </summary>
    private static SceneObject Build()
    {
        return MenuCell(
                OnPlate(out var icon, "UI/Icons/coin", "locked").Looking(out var plate, "plate_locked").At(Align.Left, 24, -4),
                ProgressBar(out var progress, "blue", isSmall: true).Wide(196).At(Align.LowerLeft, 44, 14),
                OneLine(out var title, Theme.Heading).Aligned(Align.Left).Sized(590, 80).At(Align.UpperLeft, 364, -20),
                Online(out var online), Offline(out var offline))
            .With<InvestmentCellView>(cell =>
            {
                cell.TitleLabel = title;
                (cell.IconImage, cell.IconFrame, cell.ProgressBar) = (icon, plate, progress);
                (cell.OnlineInvestmentCellPart, cell.OfflineInvestmentCellPart) = (online, offline);
            });
    }

    // The fountains rise behind the buttons, which keep the next price in sight.
    private static SceneObject Online(out OnlineInvestmentCellPartView view) => Box(
            OnlineIncome(out var income).Named("OnlineInfo").BesideButton().Looking(out var row, "row_locked", "row_online").At(Align.UpperLeft, 354, OnlineTop - 5),
            Fountain(out var fountain, "UI/Icons/coin").At(Align.UpperRight, -190, OnlineTop - 60),
            PurchaseButtonView.Make(out var button, Look.Buy, "ButtonOnline").Holding(Box().Named("ButtonBottomOnline").At(Align.Bottom)).Sized(320, Theme.ButtonHeight).At(Align.UpperRight, -30, OnlineTop),
            CountBadge(out var count).At(Align.UpperRight, -28, -28))
        .Named("Online").Filling()
        .With<OnlineInvestmentCellPartView>(part => Fill(part, income, row, button, fountain, count)).With(out view);

    /// <summary>
    /// Makes two alternatives that lie on the same spot, locked and open.
    /// OfflineInvestmentCellPartView.SetLock shows one and hides the other, so whatever should
    /// vanish with the lock has to be inside open.
    /// </summary>
    private static SceneObject Offline(out OfflineInvestmentCellPartView view)
    {
        var locked = Row(Picture("UI/Icons/moon").Sized(76, 76), Label(ScriptLocalization.MENU_CELLS.OFFLINE_LOCKED, Theme.Body with { Color = Theme.PaleInk }))
            .Painted("UI/row_locked").Spaced(Theme.Gap).Sized(780, 126).At(Align.UpperLeft, 354, OfflineTop - 5).Named("OfflineLocked");
        // Lies over the place of the purchase button. The view shows it in the state
        // MaxedHasConstant, in which it hides the button, so the two don't cover each other.
        var maxed = PurchaseButtonView.FullBar(ScriptLocalization.GENERAL.MAXED).Wide(312).At(Align.UpperRight, -34, OfflineTop - 34).Named("OfflineMaxed");
        // The view hides the disc by way of the count's parent, so the count has to stay directly
        // inside it. The gold badge below is switched through its text in the same way.
        var level = Picture("UI/disc_violet").Sized(56, 56).Holding(OneLine(out var count, Theme.OnColor(34, "#5E42A6")).Filling(4, 4, 4, 4));
        var max = GoldBadge(out var maxText);
        var kept = Picture("Menu/Upgrades/KitchenUps/constant_investment").Sized(54, 56).Named("Kept");
        // A share and a time are long, and have to keep clear of the level and of the button.
        var share = OfflineIncome(out var income).BesideButton().Padded(new(14, 0, 52, 0)).Spaced(26);
        // Changes the size for this label alone: the with expression makes a new style and leaves
        // the one it came from as it was.
        income.Style = income.Style with { Size = 50 };
        var info = Box(
                share.Looking(out var row, "row_locked", "row_offline").At(Align.UpperLeft),
                level.At(Align.UpperLeft, 58, -71),
                max.At(Align.UpperLeft, 14, -75),
                kept.At(Align.UpperLeft, -4, 11))
            .Named("OfflineInfo").Sized(480, 126);
        // The info row starts at 354, -262, just where the locked row does, so unlocking swaps the
        // rows without a jump.
        var open = Box(
            info.At(Align.UpperLeft, 354, OfflineTop - 5),
            Fountain(out var fountain, "UI/Icons/star").At(Align.UpperRight, -190, OfflineTop - 60),
            PurchaseButtonView.Make(out var button, Look.Stars, "ButtonOffline").Holding(Box().Named("ButtonBottomOffline").At(Align.Bottom)).Sized(320, Theme.ButtonHeight).At(Align.UpperRight, -30, OfflineTop),
            maxed).Named("OfflineOpen").Filling();
        return Box(locked, open)
            .Named("Offline").Filling()
            .With<OfflineInvestmentCellPartView>(part =>
            {
                // Fill sets what both halves have in common; the line after it sets what the
                // offline half alone has. All these properties start as null, and Bind and the
                // lock and data handlers use them unchecked, so both steps are needed before a
                // view model arrives.
                Fill(part, income, row, button, fountain, count);
                (part.LockedPart, part.OpenPart, part.MaxedPart, part.MaxLabel, part.KeptMark) = (locked, open, maxed, maxText, kept);
            }).With(out view);
    }

    private static void Fill(InvestmentCellPartView part, Label income, MultiStateImage row, PurchaseButtonView button, SpriteFountainView fountain, Label count)
    {
        (part.IncomeLabel, part.IncomeBackground, part.PurchaseButton, part.Fountain, part.CountLabel) = (income, row, button, fountain, count);
        // The controller goes on the object of the next level's text. In the online half,
        // InvestmentCellView.ShowPromise switches that same object, so a change to either has to
        // reckon with the other.
        button.NextLevelLabel.Owner.With<ActiveCellPartController>();
    }

    /// <summary>Ends below the button's edge: shown alone, the row doesn't hide the button.</summary>
    private static SceneObject BesideButton(this SceneObject row) => row.Padded(new(14, 0, 34, 0)).Wide(480);

    /// <summary>Gives a shape one picture for each state.</summary>
    private static SceneObject Looking(this SceneObject shape, out MultiStateImage image, params string[] pictures) =>
        shape.With<MultiStateImage>(made => made.SpritesForImage = [.. pictures.Select(Asset)]).With(out image);

    /// <summary>
    /// Adds the "UI/" folder itself, so callers pass bare names such as "row_locked", unlike
    /// Picture, which is given the whole path. It goes through Stage.Current, so a stage has to
    /// exist when a card is built.
    /// </summary>
    private static Raster Asset(string picture) => Stage.Current.Assets.Picture("UI/" + picture);
}
