/*
 * Lays out the engine's widgets in one column: buttons, labels, bars, a text field, a scrolling
 * list and tagged text. Pushable and Cell make the repeated parts, and the text styles are shared
 * by them. Once the board is shown, Filler moves the progress bar and the clock on every frame,
 * while the buttons change their own picture when pressed.
 */
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Engine.Ui;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Gallery.Engine;

/// <summary>Every widget of the engine once, to be looked at and tried with the mouse.</summary>
internal static class WidgetBoards
{
    /// <summary>
    /// The base style; Soft copies it and changes only size and colour, so any other setting made
    /// here reaches both.
    /// </summary>
    private static readonly TextStyle Dark = new() { Size = 56, Color = Color.Parse("#4B2417") };
    private static readonly TextStyle Soft = Dark with { Size = 40, Color = Color.Parse("#8A5A3C") };

    /// <summary>
    /// The lip colour serves both the outline and the drop, so the letters look raised from the
    /// button they lie on. The letter colour is left at its default unless a caller changes it
    /// using with.
    /// </summary>
    private static TextStyle Raised(string lip, float size) => new()
    {
        Font = "Fonts/Fredoka-Bold",
        Size = size,
        Outline = .13f,
        OutlineColor = Color.Parse(lip),
        Drop = .07f,
        DropColor = Color.Parse(lip),
    };

    [Gallery("Engine/Widgets")]
    private static SceneObject Widgets()
    {
        var buttons = Column(
            Pushable("green", "BUY", "#3F9A2B"),
            Pushable("pink", "<sprite name=star>15", "#D93A7C"),
            Pushable("gold", "$1.99", "#E2891B"),
            Pushable("red", "RESET", "#B93224"));
        var clock = Picture(out var hand, "UI/clock_fill").Named("Clock");
        (hand.Fill, hand.FillAmount) = (ImageFill.Clockwise, .7f);
        // Only the image is kept from this call; its Owner is what goes into the row further down.
        Picture(out var grey, "UI/Icons/tab_games");
        grey.IsGreyed = true;
        // The clock's hand lies inside its back and fills it. Filler gets the bar and the hand
        // while the row is built, as it needs both by its first frame. The scrolled column holds
        // 12 cells in a box 700 high, so that there is something to scroll.
        return Column(
            Row(
                Column(
                    Label("Your restaurants earned", Soft),
                    Label("<sprite name=coin> 1.25M", Raised("#4B2417", 110) with { Color = Color.Parse("#FFC93C") }),
                    Row(Pushable("green", "COLLECT", "#3F9A2B"), Pushable("purple", "DOUBLE", "#6B4DB8")).Spaced(20))
                    .On("UI/popup_panel").Padded((50, 70)).Spaced(30),
                buttons.Spaced(10)).Spaced(50),
            Row(
                ProgressBar(out var progress, "UI/progress_back", "UI/progress_blue", inset: 8).Sized(400, 68),
                Picture("UI/clock_back").Sized(120, 120).Holding(clock.Filling()),
                grey.Owner.Sized(120, 120)).Spaced(40).With<Filler>(filler => (filler.Progress, filler.Clock) = (progress, hand)),
            Field(out _, "UI/inset", Dark, "Your e-mail", Soft).Sized(900, 130),
            Box(Scroll(out _, Column([.. Enumerable.Range(1, 12).Select(Cell)]).Padded(20).Spaced(20).Stretching()).Filling(6, 6, 6, 6))
                .On("UI/inset").Sized(1100, 700),
            Label("Tag <size=80>sizes</size>, <color=#E13B7E>colours</color>, <uppercase>upper case</uppercase>, "
                + "<voffset=16>lifted</voffset>, and lines that are broken where they end <sprite name=cut_value>", Dark).Wide(1100))
            .Spaced(40).At(Align.Top, 0, -40);
    }

    /// <summary>
    /// A colour needs two pictures, for green UI/Buttons/green and UI/Buttons/green_pushed; a new
    /// colour without the second would fail on the first press.
    /// </summary>
    private static SceneObject Pushable(string color, string text, string lip)
    {
        var made = Button(out var button, "UI/Buttons/" + color, Label(text, Raised(lip, 50))).Padded(new(20, 0, 20, 12)).Sized(270, 130);
        // The picture is chosen anew at each change of look, so letting go brings the first one
        // back.
        button.LookChanged += () => button.Image!.Picture = Stage.Current.Assets.Picture("UI/Buttons/" + color + (button.IsPressed ? "_pushed" : ""));
        return made;
    }

    /// <summary>
    /// The label grows into the free width and so keeps the button at the right edge.
    /// </summary>
    private static SceneObject Cell(int number) => Row(
        Label($"Espresso Machine {number}", Dark).Aligned(Align.Left).Growing(),
        Pushable("green", "BUY", "#3F9A2B")).On("UI/cell").Padded(30);

    /// <summary>
    /// Keeps the bar and the clock in step. Both properties start as null and are read on each
    /// frame, so they must be set when the component is added.
    /// </summary>
    private sealed class Filler : Component
    {
        public Slider Progress { get; set; } = null!;

        public Image Clock { get; set; } = null!;

        /// <summary>
        /// Runs from 0 to just under 1 in 4 seconds and starts again: at 5 seconds, 5 / 4 is 1.25
        /// and the remainder .25.
        /// </summary>
        protected override void OnFrame() =>
            Progress.Value = Clock.FillAmount = (float)(Stage.Time.Now / 4 % 1);
    }
}
