using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Idle.Hud;

/// <summary>Shows on the screen what boost is running and how long it lasts: of several, the one that came last.</summary>
public abstract class ModifierCapsule : UIElement
{
    private const float Hour = 3600;

    protected readonly DisposeBag disposeBag = new();
    private int modifiersInProgress;
    private int shownTime;

    public Label NameLabel { get; set; } = null!;

    public Label TimeLeftLabel { get; set; } = null!;

    /// <summary>The capsule's body.</summary>
    public Image FillImage { get; set; } = null!;

    public Raster? NormalSprite { get; set; }

    public ModifierCapsuleSlider ModifierCapsuleSlider { get; set; } = null!;

    protected bool IsBoosting => modifiersInProgress > 0;

    protected Modifier? CurrentModifier { get; private set; }

    protected TimeFormatter TimeFormatter { get; } = new();

    protected void Follow(IModifiersManager modifiersManager)
    {
        modifiersManager.ModifierAddStream.Where(ExpectedModifier).Subscribe(OnModifierAdd).AddToDisposeBag(disposeBag);
        modifiersManager.ModifierRemoveStream.Where(ExpectedModifier).Subscribe(OnModifierRemove).AddToDisposeBag(disposeBag);
    }

    /// <summary>Whether the capsule is there for this modifier.</summary>
    protected abstract bool ExpectedModifier(Modifier modifier);

    // Boosts that add up may last for hours, which the text with seconds leaves out.
    protected virtual void SetTimeLabelText() => TimeLeftLabel.Text = MathF.Round(CurrentModifier!.TimeLeft) < Hour
        ? TimeFormatter.FormatWithSecondsAndMinutesUsing3Letters(CurrentModifier.TimeLeft, 0)
        : TimeFormatter.FormatWithHoursMinutesSeconds(CurrentModifier.TimeLeft);

    protected virtual void SetStaticTextLabels() => NameLabel.Text = CurrentModifier!.Name;

    protected virtual void SetBackgroundSprite() => FillImage.Picture = NormalSprite;

    protected virtual void OnModifierAdd(Modifier modifier)
    {
        CurrentModifier = modifier;
        modifiersInProgress++;
        SetStaticTextLabels();
        SetBackgroundSprite();
        ModifierCapsuleSlider.SetDuration(modifier.Duration);
        shownTime = -1;
        ShowTime();
        Enable();
    }

    protected virtual void OnModifierRemove(Modifier modifier)
    {
        if (--modifiersInProgress <= 0)
            Disable();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (IsBoosting)
            ShowTime();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        disposeBag.ClearDisposables();
    }

    private void ShowTime()
    {
        // A new text for each frame would be much ado about a second.
        var time = (int)MathF.Ceiling(CurrentModifier!.TimeLeft * 2);
        if (time != shownTime)
            SetTimeLabelText();
        shownTime = time;
        ModifierCapsuleSlider.SetTimeLeft(CurrentModifier.TimeLeft);
    }
}

/// <summary>Time that runs out, as a bar and as a clock.</summary>
public sealed class ModifierCapsuleSlider : UIElement
{
    private float modifierDuration;

    /// <summary>Empties.</summary>
    public Image TimeLeftSlider { get; set; } = null!;

    /// <summary>Fills up.</summary>
    public Image TimeFillingRadial { get; set; } = null!;

    /// <summary>The share of the time that is left.</summary>
    public float FillValue { get; private set; }

    public void SetDuration(float duration) => modifierDuration = duration;

    public void SetTimeLeft(float timeLeft)
    {
        FillValue = modifierDuration > 0 ? Math.Clamp(timeLeft / modifierDuration, 0, 1) : 0;
        (TimeLeftSlider.FillAmount, TimeFillingRadial.FillAmount) = (FillValue, 1 - FillValue);
    }
}
