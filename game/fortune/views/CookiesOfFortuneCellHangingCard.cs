using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Fortune.Views;

/// <summary>Hangs below the little theatre and tells when it opens.</summary>
public sealed class CookiesOfFortuneCellHangingCard : Component
{
    private Label label = null!;
    private SceneObject decorations = null!;

    public float LockedLabelWidth { get; set; } = 330;

    public float UnlockedLabelWidth { get; set; } = 300;

    public static SceneObject Build()
    {
        var text = OneLine(out var label, Theme.Body with { Size = 44 });
        return Box(
                Picture(TheatrePieces.Path("cord")).At(Align.Centre, -108, 62),
                Picture(TheatrePieces.Path("cord")).At(Align.Centre, 108, 62),
                Row(text).Painted(TheatrePieces.Path("card_hanging")).Padded(new(28, 0, 28, 8)).High(100).At(Align.Centre),
                Box(Lantern(-226), Lantern(226)).Named("Lanterns").At(Align.Centre).As(out var decorations))
            .Named("HangingCard").With<CookiesOfFortuneCellHangingCard>(card => (card.label, card.decorations) = (label, decorations));
    }

    public void SetLook(bool isUnlocked)
    {
        label.Owner.Wide(isUnlocked ? UnlockedLabelWidth : LockedLabelWidth);
        decorations.SetActive(!isUnlocked);
    }

    public void SetLabelText(string text) => label.Text = text;

    private static SceneObject Lantern(float x)
    {
        var lantern = Picture(TheatrePieces.Path("lantern")).At(Align.Centre, x, 18);
        lantern.LocalScale = new(.8f);
        return lantern;
    }
}
