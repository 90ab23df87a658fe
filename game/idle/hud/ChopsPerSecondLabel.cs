using Sizzlecrest.Engine.Text;

namespace Sizzlecrest.Idle.Hud;

/// <summary>Shows how fast the player chops, as a number and as a bar.</summary>
public sealed class ChopsPerSecondLabel : Component
{
    private const int FullBar = 20;
    private const float BarSeconds = .2f;
    private float barSpeed;
    private float barTarget;

    public Label TapPerSecondLabel { get; set; } = null!;

    public Slider FillSlider { get; set; } = null!;

    public HudTongue? Tongue { get; set; }

    public void SetCurrentTapPerSecond(int taps)
    {
        TapPerSecondLabel.Text = $"{Shown(taps)} {(taps == 1 ? ScriptLocalization.GENERAL.TAP : ScriptLocalization.GENERAL.TAPS)} / {ScriptLocalization.GENERAL.SECONDS_ABBREVIATION_3_LETTERS}";
        if (Tongue is { } tongue)
            tongue.Number = taps;
        barTarget = Math.Min(1, taps / (float)FullBar);
        barSpeed = Math.Abs(barTarget - FillSlider.Value) / BarSeconds;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        var way = barTarget - FillSlider.Value;
        if (way != 0)
            FillSlider.Value += Math.Clamp(way, -barSpeed * Stage.Time.Delta, barSpeed * Stage.Time.Delta);
    }

    // Many taps are rounded down to fives, so that the number can be read.
    private static int Shown(int taps) => taps < FullBar ? taps : taps - taps % 10 + (taps % 10 > 5 ? 5 : 0);
}
