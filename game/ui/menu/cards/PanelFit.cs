namespace Sizzlecrest.Ui.Menu.Cards;

/// <summary>Makes a panel as high as its list needs, within the room there is. A longer list scrolls.</summary>
public sealed class PanelFit : Component
{
    private UiRect panel = null!;
    private UiRect room = null!;

    public UiRect List { get; set; } = null!;

    /// <summary>What the panel needs besides the list.</summary>
    public float Around { get; set; }

    /// <summary>The panel takes all the room.</summary>
    public bool IsFull => panel.Height >= room.Height;

    protected override void OnCreate()
    {
        base.OnCreate();
        panel = Owner.Require<UiRect>();
        room = Owner.Parent!.Require<UiRect>();
        List.Resized += Fit;
        room.Resized += Fit;
        Fit();
    }

    private void Fit() => panel.Height = Math.Min(room.Height, List.Height + Around);
}
