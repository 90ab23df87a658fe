/*
 * Counts the seconds without a finger on the screen and, after three of them, fades in a hopping
 * picture at the place where its object was created. The first coin in the bank switches the
 * object off.
 */
using System.Numerics;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Idle.Chopping;

/// <summary>Points at the chopping board while a player who has never earned a coin hesitates.</summary>
public sealed class FirstTapHint : Component
{
    private const float Patience = 3;
    private const float AppearSeconds = .3f;
    private const float HopsPerSecond = 1.4f;
    private const float HopHeight = 14;
    private IBank? bank;
    private Vector2 place;
    private float waited;

    public void ConstructWithInjection(IBank bank) => this.bank = bank;

    protected override void OnCreate()
    {
        base.OnCreate();
        place = Owner.LocalPosition;
        Owner.Require<PictureDrawing>().Alpha = 0;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        // Until the bank is injected nothing is counted, and the picture keeps the zero alpha from
        // OnCreate.
        if (bank is null)
            return;
        if (bank.Coins > 0)
        {
            Owner.SetActive(false);
            return;
        }
        waited = Stage.Fingers.Down.Count > 0 ? 0 : waited + Stage.Time.Delta;
        // After 3.15 seconds this is .15 / .3, so half visible; before 3 it is clamped to 0, which
        // hides the hops already computed below.
        var shown = Math.Clamp((waited - Patience) / AppearSeconds, 0, 1);
        var hop = MathF.Abs(MathF.Sin((waited - Patience) * HopsPerSecond * MathF.PI));
        Owner.Require<PictureDrawing>().Alpha = shown;
        Owner.LocalPosition = place + new Vector2(0, hop * HopHeight);
        // Landing squashes it a little.
        Owner.LocalScale = new(1 + .08f * (1 - hop), 1 - .1f * (1 - hop));
    }
}
