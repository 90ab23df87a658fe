using System.Numerics;
using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui.Effects;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Economy.Effects;

/// <summary>A coin or star on its way to the HUD, with what it is worth.</summary>
public sealed class Collectable : Component
{
    private readonly PriceFormatter formatter = new();
    private FlyingPayments payments = null!;

    /// <summary>Set by the template; a coin without one is only a picture.</summary>
    public FadingLabel? ValueLabel { get; set; }

    public void ConstructWithInjection(FlyingPayments payments) => this.payments = payments;

    /// <summary>It goes back to its pool when it arrives. What was paid earlier isn't paid then.</summary>
    public void InitializeCollectableMovement(Vector2[] movementPathPoints, float movementDuration, Action? pay, Action? onMovementEnd)
    {
        var payment = pay is null ? null : payments.Add(pay);
        Owner.Require<OnSplineMovement>().Move(movementPathPoints, movementDuration, () =>
        {
            Owner.SetActive(false);
            payment?.Invoke();
            onMovementEnd?.Invoke();
        });
    }

    /// <summary>An amount of 0 is not written.</summary>
    public void InitializeCollectableLook(Raster? collectableSprite, double amount, float fadeDuration, float fadeDelay)
    {
        Owner.Require<PictureDrawing>().Picture = collectableSprite;
        if (ValueLabel is null)
            return;
        ValueLabel.Owner.SetActive(amount != 0);
        if (amount != 0)
            ValueLabel.SetFadingLabel("+" + formatter.FormatOther(amount), fadeDuration, fadeDelay);
    }

    /// <summary>Lets it grow to its own size on the way.</summary>
    public void InitializeCollectableScaleUp(float startScale, float movementDuration)
    {
        Owner.With<Scaler>(out var scaler);
        scaler.Scale(startScale, 1, movementDuration);
    }
}
