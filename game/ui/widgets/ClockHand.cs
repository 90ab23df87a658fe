namespace Sizzlecrest.Ui.Widgets;

/// <summary>Turns a clock's hand to the end of its filled part.</summary>
public sealed class ClockHand : Component
{
    public SceneObject Hand { get; set; } = null!;

    public Image Time { get; set; } = null!;

    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        Hand.LocalTurn = -360 * Time.FillAmount;
    }
}
