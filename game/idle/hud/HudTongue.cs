using Sizzlecrest.Engine.Animation;

namespace Sizzlecrest.Idle.Hud;

/// <summary>Hangs below a balance while it has something to tell, and slips behind it when there's been nothing for a while.</summary>
public sealed class HudTongue : Component
{
    private const float OutSeconds = .28f;
    private const float InSeconds = .2f;
    private const float Patience = 1.5f;
    private float hangingHeight;
    private float share;
    private float silence = Patience;
    private float number;

    /// <summary>What its text counts; it hides at 0.</summary>
    public float Number
    {
        set
        {
            number = value;
            if (value > 0)
                silence = 0;
        }
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        hangingHeight = Owner.Require<UiRect>().AnchoredPosition.Y;
        Place();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (number <= 0)
            silence += Stage.Time.Delta;
        var before = share;
        share = Math.Clamp(share + (silence < Patience ? Stage.Time.Delta / OutSeconds : -Stage.Time.Delta / InSeconds), 0, 1);
        if (share != before)
            Place();
    }

    private void Place()
    {
        var rect = Owner.Require<UiRect>();
        var hidden = (1 - (silence < Patience ? Ease.Over : Ease.Smooth).At(share)) * rect.Height;
        rect.AnchoredPosition = rect.AnchoredPosition with { Y = hangingHeight + hidden };
    }
}
