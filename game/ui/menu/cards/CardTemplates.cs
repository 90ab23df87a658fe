/*
 * Puts together the scene objects of a card: a panel with ribbon, close button and swipe area
 * around a scrolling list. Card returns a Template whose function runs when MenuView makes the
 * card. The list is still empty then; the section templates are only handed to MenuCardView, which
 * fills Content once it gets its view model. Head and Foot count twice, as the list's insets and
 * as PanelFit's Around, so both uses have to agree.
 */
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Ui.Menu.Scrolling;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Ui.Menu.Cards;

/// <summary>What a card looks like, whatever sections it holds.</summary>
public static class CardTemplates
{
    /// <summary>Above the panel, for the upper half of its ribbon.</summary>
    public const float RibbonRise = 54;

    /// <summary>Free above and below the list.</summary>
    private const float Head = 92;
    private const float Foot = 50;

    /// <summary>Selected cells are a little larger than the others.</summary>
    private const float Rim = 14;

    /// <summary>The ends of the list melt into the panel.</summary>
    private const float FadeHeight = 24;
    /// <summary>
    /// Left free on either side of the panel. Its height is given as 0 there, because PanelFit sets
    /// it.
    /// </summary>
    private const float Side = 22;

    /// <summary>
    /// The key "Panel" is the name given to the panel in Card; the two have to match. The panel
    /// starts at 1500, overshoots to -26 at 0.21 and rests at 0 from 0.3.
    /// </summary>
    private const string ShowClips = """
        { "clips": { "Show": { "time": 0.3, "keys": {
            "Panel": { "y": [[0, 1500], [0.21, -26, "out"], [0.3, 0]], "alpha": [[0, 0], [0.05, 1]] } } } },
          "layers": [{ "states": { "Show": { "speed": "Visible" } } }] }
        """;

    public static Template Card(string name, string title, params Template[] sections) => new(name, () =>
    {
        var list = Scroll(out _, Column().Spaced(Theme.Gap).Padded((Rim, FadeHeight)).Stretching().Named("Content").As(out var content)).With<Scroll>(made => made.Margin = FadeHeight);
        // The list is inset by 36 - 14 = 22 at the sides and its content padded by 14, so cells
        // start 36 from the panel's edge and a selected one has 14 to grow into before it is cut
        // off.
        var panel = Box(
                Box(list.Filling(), Fade("#FFEED1").AlongTop(FadeHeight, Rim), Fade("#FFDFB5").AlongBottom(FadeHeight, Rim).Turned(180).With<UiRect>(rect => rect.Pivot = Align.Top))
                    .Named("List").Filling(36 - Rim, Head, 36 - Rim, Foot),
                Ribbon(Translations.Get(title)).At(Align.Top, 0, RibbonRise),
                Box().Named("Head").With<TouchArea>().With<UiRect>(HoldToTheTop),
                CloseButton(out var close).At(Align.UpperRight, -8, 40))
            .Named("Panel").With<SwipeDownArea>().With<SwipeDownView>(out var swipes).On("UI/menu_panel").With<Group>().AlongBottom(0, Side)
            .With<PanelFit>(fit => (fit.List, fit.Around) = (content.Require<UiRect>(), Head + Foot)).With<PanelFit>(out var fit).With<KitchenCover>();
        // This outer box is the panel's parent, which PanelFit takes for the room. A list 600 high
        // asks for 600 + 92 + 50 = 742; in a room of 700 the panel stays at 700 and the list
        // scrolls.
        return Box(panel)
            .With<ObjectFigure>(figure => figure.Use(ShowClips)).With<Animator>().With<UiGroup>()
            .With<MenuCardView>(card =>
            {
                (card.Content, card.SectionTemplates, card.CloseButton, card.Fit) = (content, sections, close, fit);
                (card.SwipeDetectorView, card.TimeoutSwipeThreshold, card.DragSwipeThreshold) = (swipes, .6f, 20);
            });
    });

    private static SceneObject Fade(string panelColour) => Picture("UI/list_fade").Tinted(Color.Parse(panelColour));

    private static void HoldToTheTop(UiRect rect)
    {
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (new(0, 1), new(1, 1), Align.Top);
        // From 92 below the panel's upper edge to 54 above it, 146 in all, and 120 short of the
        // right edge, where the close button is.
        rect.LowerLeftOffset = new(0, -Head);
        rect.UpperRightOffset = new(-120, RibbonRise);
    }
}
