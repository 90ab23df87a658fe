namespace Sizzlecrest.Collection.Customization.Screen;

/// <summary>One place of a ring. What it shows changes as it comes round.</summary>
public abstract class BasePaletteItemView<TData> : Component
{
    /// <summary>What grows towards the middle of the ring.</summary>
    public SceneObject Face { get; set; } = null!;

    /// <summary>The place of what it shows in the list.</summary>
    public int Index { get; private set; } = -1;

    public void Show(int index, TData data)
    {
        Index = index;
        Draw(data);
    }

    /// <summary>Tells how close the place is to the middle: 1 in it, 0 from the next place on.</summary>
    public virtual void Approach(float share)
    {
    }

    protected abstract void Draw(TData data);
}

public sealed class TypeItemView : BasePaletteItemView<TypeImagePreviewData>
{
    public Image IconImage { get; set; } = null!;

    public Image GoldenPlate { get; set; } = null!;

    public override void Approach(float share) => GoldenPlate.Alpha = share;

    protected override void Draw(TypeImagePreviewData data) => IconImage.Picture = Stage.Assets.Picture(data.SpritePath);
}

public sealed class PaletteItemView : BasePaletteItemView<PaletteColorData>
{
    public Image ColorImage { get; set; } = null!;

    protected override void Draw(PaletteColorData data) => ColorImage.Color = data.GetColor();
}
