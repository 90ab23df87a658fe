/*
 * Each widget here swaps one property of a text or image according to a state the caller passes
 * in: a colour or picture for active and disabled, or one of three pictures. The state isn't kept,
 * so a colour or picture changed later shows only after the next call of the Set method.
 */
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;

namespace Sizzlecrest.Ui.Widgets.Unused;

/// <summary>A text that is active or not.</summary>
public class ColorSwitchableText : UIElement
{
    public Color ActiveTextColor { get; set; }

    public Color DisabledTextColor { get; set; }

    /// <summary>
    /// Looked up on the owner at the first read, then kept; a label set before that spares the
    /// lookup.
    /// </summary>
    public Label TextLabel { get => field ??= Owner.Require<Label>(); set; }

    public virtual void SetTextColor(bool isActive) => TextLabel.Color = isActive ? ActiveTextColor : DisabledTextColor;

    public virtual void SetText(string text) => TextLabel.Text = text;
}

/// <summary>An image that changes its colour when it is active.</summary>
public class ColorSwitchableImage : Component
{
    public Color ActiveColor { get; set; }

    public Color DisabledColor { get; set; }

    public Image Image { get => field ??= Owner.Require<Image>(); set; }

    public virtual void SetColor(bool isActive) => Image.Color = isActive ? ActiveColor : DisabledColor;
}

/// <summary>An image that changes its picture when it is active.</summary>
public class SpriteSwitchableImage : Component
{
    public Raster? ActiveSprite { get; set; }

    public Raster? DisabledSprite { get; set; }

    public Image Image { get => field ??= Owner.Require<Image>(); set; }

    public virtual void SetSprite(bool isActive) => Image.Picture = isActive ? ActiveSprite : DisabledSprite;
}

public enum SwitchableImageState
{
    First = 1,
    Second,
    Third,
}

/// <summary>An image with three pictures.</summary>
public class ThreeStateSwitchableImage : UIElement
{
    public Raster[] Sprites { get; set; } = new Raster[3];

    public Image Image { get => field ??= Owner.Require<Image>(); set; }

    /// <summary>
    /// States count from 1, the array from 0: Third is 3 and takes Sprites[2]. The enum's default,
    /// 0, would give -1 and throw.
    /// </summary>
    public virtual void SetSprite(SwitchableImageState state) => Image.Picture = Sprites[(int)state - 1];
}
