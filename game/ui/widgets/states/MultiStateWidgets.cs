using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;

namespace Sizzlecrest.Ui.Widgets;

internal static class States
{
    /// <summary>Shows the look of a state. One that doesn't exist is reported and changes nothing.</summary>
    public static void Apply<T>(this IReadOnlyList<T> looks, int stateIndex, Action<T> show, Component widget)
    {
        if (stateIndex < 0 || stateIndex >= looks.Count)
        {
            Log.Error($"{widget.GetType().Name}: state index out of bounds");
            return;
        }
        show(looks[stateIndex]);
    }
}

/// <summary>An image with one picture for each state.</summary>
public class MultiStateImage : UIElement
{
    public IReadOnlyList<Raster> SpritesForImage { get; set; } = [];

    public Image Image { get => field ??= Owner.Require<Image>(); set; }

    public virtual void SetState(int stateIndex) => SpritesForImage.Apply(stateIndex, sprite => Image.Picture = sprite, this);
}

/// <summary>A text with one colour for each state.</summary>
public class MultiStateRichText : UIElement
{
    protected int currentState;

    public IReadOnlyList<Color> ColorsForText { get; set; } = [];

    public Label TextLabel { get => field ??= Owner.Require<Label>(); set; }

    public virtual void SetState(int stateIndex) => ColorsForText.Apply(stateIndex, _ => SetTextColor(currentState = stateIndex), this);

    public virtual void SetTextColor(int colorIndex) => TextLabel.Color = ColorsForText[colorIndex];

    public virtual void SetText(string text) => TextLabel.Text = text;
}
