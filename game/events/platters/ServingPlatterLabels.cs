using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;

namespace Sizzlecrest.Events.Platters;

public enum PlatterLabel
{
    Tap = 0,
    Press = 1,
    Hold = 2,
}

/// <summary>Tells above a cloche what to do with it, or how many more come.</summary>
public sealed class ServingPlatterLabels : Component
{
    private const string Clips = """
        {
          "clips": {
            "Pop": { "time": 0.32, "keys": { ".": { "sx": [[0, 0.3], [0.16, 1.18, "out"], [0.32, 1]], "sy": [[0, 0.3], [0.16, 1.18, "out"], [0.32, 1]], "alpha": [[0, 0], [0.08, 1]] } } },
            "Beat": { "time": 1.3, "loop": true, "keys": { ".": { "sx": [[0, 1], [0.2, 1.09], [0.5, 1], [1.3, 1]], "sy": [[0, 1], [0.2, 1.09], [0.5, 1], [1.3, 1]] } } }
          },
          "layers": [{ "states": { "Pop": { "then": "Beat" }, "Beat": {} } }]
        }
        """;

    private static readonly TextStyle Style = Theme.OnColor(84, "#4B2417") with { Arch = 60, Drop = .07f };
    private Label label = null!;
    private Animator animator = null!;
    private bool isCounting;

    public static SceneObject Build(out ServingPlatterLabels labels)
    {
        var words = new SceneObject("Words");
        var text = words.Add<Label>(label => (label.Style, label.Wraps, label.Alignment) = (Style, false, Align.Centre));
        words.Add<ObjectFigure>(figure => figure.Use(Clips));
        var moved = words.Add<Animator>();
        var made = new SceneObject("Labels", words) { LocalScale = new(PictureDrawing.WorldScale) };
        labels = made.Add<ServingPlatterLabels>(one => (one.label, one.animator) = (text, moved));
        return made;
    }

    /// <summary>A count stays until the cloche is open.</summary>
    public void Show(PlatterLabel what)
    {
        if (isCounting)
            return;
        var (text, height) = what switch
        {
            PlatterLabel.Tap => (ScriptLocalization.PLATTER.TAP, 156),
            PlatterLabel.Press => (ScriptLocalization.PLATTER.PRESS, 46),
            _ => (ScriptLocalization.PLATTER.HOLD, 132),
        };
        Show(text, Color.White, height);
    }

    public void ShowCount(int remaining)
    {
        isCounting = true;
        Show(remaining > 0 ? $"{remaining} {ScriptLocalization.GENERAL.MORE}" : ScriptLocalization.GENERAL.LAST_ONE, Theme.Gold, 140);
    }

    public void Hide() => animator.Owner.SetActive(false);

    private void Show(string text, Color color, float height)
    {
        (label.Text, label.Color) = (text.ToUpperInvariant(), color);
        Owner.LocalPosition = new(0, height);
        animator.Owner.SetActive(true);
        animator.Play("Pop");
    }
}
