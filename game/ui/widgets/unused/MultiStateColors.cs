using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Ui.Widgets.Unused;

/// <summary>An image with one colour for each state.</summary>
public class MultiStateColor : UIElement
{
    public IReadOnlyList<Color> ColorsForImage { get; set; } = [];

    public Image Image { get => field ??= Owner.Require<Image>(); set; }

    public virtual void SetState(int stateIndex) => ColorsForImage.Apply(stateIndex, color => Image.Color = color, this);
}

/// <summary>How an image's picture is painted.</summary>
public enum ImageMaterial
{
    Plain,
    Greyed,
}

/// <summary>An image that is painted in another way in each state.</summary>
public class MultiStateMaterial : UIElement
{
    public IReadOnlyList<ImageMaterial> MaterialsForImage { get; set; } = [];

    public Image Image { get => field ??= Owner.Require<Image>(); set; }

    public virtual void SetState(int stateIndex) =>
        MaterialsForImage.Apply(stateIndex, material => Image.IsGreyed = material == ImageMaterial.Greyed, this);
}
