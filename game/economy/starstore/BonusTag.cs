using Sizzlecrest.Ui;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Economy.Starstore;

/// <summary>Says what comes with a pack of stars: its head, and a word.</summary>
public static class BonusTag
{
    private const float Height = 88, Head = 116;

    public static SceneObject Build(out Image head, float width) => Box(
            OneLine(out _, Theme.Heading with { Size = 44 }, ScriptLocalization.POPUP_COCKROACH.FREE_HAMSTER).Filling(Head - 14, 6, 16, 12),
            Picture("UI/disc_gold").Holding(Picture(out head, "UI/Icons/star").Filling(11, 11, 11, 11)).Sized(Head, Head).At(Align.Left, -22, 3))
        .Named("Bonus").On("UI/tag_gold").Sized(width, Height);
}
