namespace Sizzlecrest.Ui.Widgets;

/// <summary>Draws what is as large as the screen smaller where that is lower than it needs.</summary>
public sealed class ShrinksInLowWindow : Component
{
    private UiRect rect = null!;

    public float NeededHeight { get; set; }

    protected override void OnCreate()
    {
        base.OnCreate();
        rect = Owner.Require<UiRect>();
        rect.Resized += Fit;
        Fit();
    }

    private void Fit() => Owner.LocalScale = new(Math.Min(1, rect.Height / NeededHeight));
}
