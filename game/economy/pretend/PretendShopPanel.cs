/*
 * Draws the sheet of the pretend shop and turns its buttons into a ShopAnswer. Build makes one
 * panel with three rows of buttons, of which Show reveals the one needed. For a purchase,
 * PretendShop calls Offer, waits for the callback, and then calls ShowBusy and Hide itself, as an
 * answer doesn't close the sheet. PretendShop also takes an active panel as a sign to wait, so
 * each opening has to end in Hide.
 */
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Services.Shop;
using Sizzlecrest.Ui;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Economy.Pretend;

public enum ShopAnswer
{
    Buy,
    Cancel,

    // What else a shop can do, for whoever tests the game.
    Refuse,
    /// <summary>
    /// Paid and noted, but first reported as failed with "Pending" and delivered after a wait.
    /// </summary>
    DeliverLate,
    /// <summary>
    /// Delivered two times in a row, each time with its own transaction id.
    /// </summary>
    DeliverTwice,
}

/// <summary>
/// The sheet on which a purchase is confirmed. It looks like none of the game's, as with a real shop, and says that nothing is charged.
/// </summary>
public sealed class PretendShopPanel : Component
{
    private const float Width = 1120;
    /// <summary>
    /// "Backdrop" and "Sheet" have to match the names given in Build, and "Show" the state played
    /// below. The sheet moves from 420 to 0 within 0.25 seconds and is opaque after 0.08.
    /// </summary>
    private const string Clips = """
        {
          "clips": { "Show": { "time": 0.25, "keys": {
            "Backdrop": { "alpha": [[0, 0], [0.2, 1]] },
            "Sheet": { "alpha": [[0, 0], [0.08, 1]], "y": [[0, 420], [0.25, 0, "out"]] } } } },
          "layers": [{ "states": { "Show": {} } }]
        }
        """;

    private static readonly Color Slate = Color.Parse("#1E2733"), Grey = Color.Parse("#667387"), Blue = Color.Parse("#2563C9");
    private static readonly TextStyle Plain = Theme.Body with { Size = 44, Color = Grey };
    private static readonly TextStyle Large = Theme.Heading with { Size = 66, Color = Slate };

    /// <summary>The buttons with which testers have the shop fail.</summary>
    public SceneObject TestsRow { get; private set; } = null!;

    private Label titleLabel = null!;
    private Label priceLabel = null!;
    private Label noteLabel = null!;
    private SceneObject choice = null!;
    private SceneObject confirmation = null!;
    /// <summary>
    /// The buttons are wired once and read this field at each click, so setting it is enough to
    /// direct them to whoever opened the sheet last.
    /// </summary>
    private Action<ShopAnswer>? onAnswer;

    public static SceneObject Build()
    {
        // Needed before the layout, since Choice ties each button's click to this instance and the
        // labels go straight into its fields.
        var made = new PretendShopPanel();
        var sheet = Column(
                Row(Label(ScriptLocalization.PRETEND_SHOP.NAME, Plain with { Color = Slate }), Gap(), Label(ScriptLocalization.PRETEND_SHOP.FREE, Plain with { Color = Blue })).Growing(),
                Row(Label(out made.titleLabel, Large), Gap(), Label(out made.priceLabel, Large).Named("Price")).Spaced(24).Growing(),
                Label(out made.noteLabel, Plain).Named("Note").Growing(),
                Row(made.Choice("CANCEL", ShopAnswer.Cancel), made.Choice("BUY", ShopAnswer.Buy, isMain: true)).Spaced(24).Growing().As(out made.choice),
                Row(made.Choice("REFUSE", ShopAnswer.Refuse), made.Choice("LATE", ShopAnswer.DeliverLate), made.Choice("TWICE", ShopAnswer.DeliverTwice))
                    .Spaced(24).Growing().As(out var tests),
                Row(made.Choice("OK", ShopAnswer.Cancel, isMain: true)).Growing().As(out made.confirmation))
            .Painted("UI/Shop/sheet").Padded(new(64, 52, 64, 60)).Spaced(34).Wide(Width).At(Align.Bottom, 0, 60).Named("Sheet").With<Group>();
        var panel = Box(Box().Named("Backdrop").With<Image>(image => image.Color = Color.Parse("#10151DB0")).With<TouchArea>().Filling(), sheet)
            .Named("PretendShopPanel").Filling().Hidden().With<ObjectFigure>(figure => figure.Use(Clips)).With<Animator>();
        made.TestsRow = tests;
        panel.Attach(made);
        return panel;
    }

    public void Offer(ShopProduct product, Action<ShopAnswer> onAnswer)
    {
        this.onAnswer = onAnswer;
        Show(product, ScriptLocalization.PRETEND_SHOP.NOTE, choice);
        // Has to follow Show, which switches off all rows but the one it is given. Outside staging
        // the row stays hidden.
        TestsRow.SetActive(ConfigData.Environment == AppEnvironment.Staging);
    }

    /// <summary>The answer is on its way.</summary>
    public void ShowBusy()
    {
        noteLabel.Text = ScriptLocalization.PRETEND_SHOP.BUSY;
        // With both rows gone no second answer can be given during the payment, while the panel
        // itself stays active and keeps late deliveries waiting.
        choice.SetActive(false);
        TestsRow.SetActive(false);
    }

    public void TellOfCancelling(ShopProduct product)
    {
        // There is nothing to decide, so the answer that the OK button carries is ignored and the
        // sheet just closes. The callback of the previous offer is replaced and can't hear of it.
        onAnswer = _ => Hide();
        Show(product, ScriptLocalization.PRETEND_SHOP.CANCELLED, confirmation);
    }

    public void Hide() => Owner.SetActive(false);

    private void Show(ShopProduct product, string note, SceneObject buttons)
    {
        (titleLabel.Text, priceLabel.Text, noteLabel.Text) = (product.Title, product.LocalizedPriceString, note);
        // Leaves exactly one row visible, whatever the last use left behind: for the confirmation,
        // both the choice and the tests go.
        foreach (var row in (ReadOnlySpan<SceneObject>)[choice, TestsRow, confirmation])
            row.SetActive(row == buttons);
        Owner.SetActive(true);
        Owner.Require<Animator>().Play("Show");
    }

    /// <summary>
    /// The term picks the text and the answer gives the object its name: "LATE" reads
    /// PRETEND_SHOP/LATE and is named "DeliverLate". CANCEL and OK both carry Cancel, so two
    /// buttons are named "Cancel", in different rows.
    /// </summary>
    private SceneObject Choice(string term, ShopAnswer answer, bool isMain = false) =>
        Button(out _, isMain ? "UI/Shop/button" : "UI/Shop/button_quiet", Label(Translations.Get("PRETEND_SHOP/" + term), Plain with { Color = isMain ? Color.White : Slate }))
            .Named(answer.ToString()).Growing().High(132)
            .With<Button>(button =>
            {
                button.IsWayOut = answer == ShopAnswer.Cancel;
                // Looks the callback up at the click and does nothing if the sheet was never
                // opened.
                button.Clicks.Subscribe(_ => onAnswer?.Invoke(answer));
            });
}
