namespace Sizzlecrest.Engine.Ui;

/// <summary>
/// While switched on, its object and all below it are drawn and touched in front of lower orders: to highlight one thing.
/// It is as if it lay there alone: whoever drags it doesn't scroll the list that it belongs to.
/// </summary>
public sealed class Raised : Component
{
    private int order = 100;

    /// <summary>The order in front of which it stands.</summary>
    public int Order
    {
        get => order;
        set
        {
            order = value;
            if (IsRunning)
                Owner.Order = value;
        }
    }

    protected override void OnEnable() => Owner.Order = order;

    protected override void OnDisable() => Owner.InheritOrder();
}
