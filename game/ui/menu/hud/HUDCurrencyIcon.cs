using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Effects;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Ui.Menu.Hud;

public interface IHUDCurrencyIcon
{
    /// <summary>Something has landed on the icon.</summary>
    void Resize();
}

/// <summary>The coin or the star of the HUD: it swells and shines when a reward lands on it.</summary>
public sealed class HUDCurrencyIcon : Component, IHUDCurrencyIcon
{
    private ForwardAndReverseAnimationPlayer animationPlayer = null!;
    private bool isResizing;

    public string AnimationName { get; set; } = "ResizeAndShake";

    public Particles? ParticleSystemPlayer { get; set; }

    /// <summary>Does nothing while the icon still swells from the one before.</summary>
    public void Resize()
    {
        if (isResizing)
            return;
        isResizing = true;
        Glow();
        animationPlayer.RunPlayer();
    }

    public void Glow() => ParticleSystemPlayer?.Play();

    protected override void OnFirstEnable()
    {
        base.OnFirstEnable();
        animationPlayer = new(Owner.Require<Animator>(), AnimationName);
        animationPlayer.AnimationFinishedStream.Subscribe(_ => isResizing = false);
    }
}
