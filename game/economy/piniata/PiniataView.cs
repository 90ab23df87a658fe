/*
 * Shows the course of a piñata round, driven by the streams of a PiniataViewModel. Taps go to the
 * view model, which answers with a hit or with the destruction; the view never counts for itself.
 * A hit pushes the body, plucks the rope and tears the figure, while the destruction only starts
 * an animation, whose "burst" event calls FallApart and whose end draws the rope up. SetViewModel
 * must come first, as the other methods read the view model.
 */
using System.Numerics;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Effects;
using Sizzlecrest.Engine.Physics;
using Sizzlecrest.Ui.Input;

namespace Sizzlecrest.Economy.Piniata;

/// <summary>A paper burro on a rope: comes down, swings under the hits, wears out and bursts.</summary>
public sealed class PiniataView : SubscribingComponent
{
    /// <summary>The burro is half a metre long.</summary>
    public const float UnitsPerMetre = 1000;

    private const string DestroyAnimation = "destroi";
    private const string HitAnimation = "tap";
    private const string IdleAnimation = "idle_01";
    private const string Burst = "burst";
    /// <summary>
    /// Divides as whole numbers, so a tear comes with each second hit: after five hits there are
    /// two.
    /// </summary>
    private const int HitsPerTear = 2;
    private const int HitThatTakesTheHat = 5;

    /// <summary>Units a second for each unit between the hit and the middle.</summary>
    private const float ForceModifier = 3.7f;
    private const float Lift = 420;

    /// <summary>From the lower edge of the window to the middle of the burro, at least.</summary>
    private const float HeightWithWords = 1040;
    private const float PiniataShowHideSpeed = 2300;
    /// <summary>
    /// Up, out of sight: the rope comes down from here and goes back by the same way.
    /// </summary>
    private static readonly Vector2 ShowHidePositionOffset = new(0, 1500);
    private static readonly Vector2 HitEffectMinimalScale = new(.5f);
    private static readonly Vector2 HitEffectMaximalScale = new(1.5f);

    private PiniataViewModel viewModel = null!;
    private Raster? prizeSprite;

    public required PiniataRope Rope { get; init; }

    public required Body Body { get; init; }

    public required RigDrawing Figure { get; init; }

    public required PiniataStick Stick { get; init; }

    public required PiniataDebris Debris { get; init; }

    public required SceneObject HitEffects { get; init; }

    public required Particles[] DestroyParticles { get; init; }

    public required PiniataPrize Prize { get; init; }

    public required PiniataStars Stars { get; init; }

    private RigPlayer Player => Figure.Owner.Require<RigPlayer>();

    private PreciseTapDetector Taps => Body.Owner.Require<PreciseTapDetector>();

    public void SetViewModel(PiniataViewModel viewModel, Camera? cameraForPiniata)
    {
        // Drops the subscriptions to the streams of an earlier view model, so that its events no
        // longer reach this view.
        disposeBag.ClearDisposables();
        this.viewModel = viewModel;
        viewModel.ShowPiniataStream.Subscribe(ShowPiniata).AddToDisposeBag(disposeBag);
        viewModel.OnPiniataHitStream.Subscribe(TakeHit).AddToDisposeBag(disposeBag);
        viewModel.OnPiniataDestroyedStream.Subscribe(_ => Break()).AddToDisposeBag(disposeBag);
        // The view model replays the last prize, so one that was set before this line still
        // arrives.
        viewModel.SetPiniataPrizeStream.Subscribe(sprite => prizeSprite = sprite).AddToDisposeBag(disposeBag);
        viewModel.HidePrizeStream.Subscribe(_ => HidePrize()).AddToDisposeBag(disposeBag);

        Taps.CameraForRaycast = cameraForPiniata;
        // The view model expects a place in the scene. Without a camera the point is passed on as
        // it is.
        Taps.OnPreciseTap += point => viewModel.HitPiniata(cameraForPiniata?.ToScene(point) ?? point);
        Player.Happened += happened =>
        {
            if (happened.Name == Burst)
                FallApart();
        };
        Player.Completed += clip =>
        {
            if (clip == DestroyAnimation)
                Rope.MoveTo(Rope.Handle + ShowHidePositionOffset, PiniataShowHideSpeed);
        };
    }

    private void ShowPiniata(Vector2 handlePosition)
    {
        var handle = Owner.ToLocal(handlePosition);
        Rope.Handle = handle + ShowHidePositionOffset;
        // The burro hangs a little above the middle, and in a low window clear of the words below it.
        Rope.Length = handle.Y - Rope.Knot.Y - Math.Max(60, HeightWithWords - handle.Y);
        // Hangs the knot one rope's length below the handle, so the rope starts just taut. With
        // the handle to end at 800, the length is 800 - 141.52 - 240 = 418.48 and the middle comes
        // to 240, before the rope gives; from 980 upwards it comes to 60.
        Body.Owner.LocalPosition = Rope.Handle - new Vector2(0, Rope.Length) - Rope.Knot;
        // Falls as fast as the handle, so the rope neither jerks nor slackens on the way; the push
        // sideways makes it swing.
        Body.Velocity = new(260, -PiniataShowHideSpeed);
        Rope.MoveTo(handle, PiniataShowHideSpeed);
        Figure.Wear();
        Player.Play(IdleAnimation);
    }

    private void TakeHit(Vector2 position)
    {
        var point = Owner.ToLocal(position);
        // The view model has already counted this hit, so it runs from 1 to 9 here; the tenth goes
        // to Break.
        var hits = PiniataViewModel.MaxDurability - viewModel.CurrentDurability;
        Strike(point, 1);
        PlayHitEffect(point, hits / HitsPerTear);
        Player.Play(HitAnimation);
        // Equality, so that the hat flies once, and before Wear puts on "hatless", while the
        // figure still has it to throw.
        if (hits == HitThatTakesTheHat)
            Debris.Throw(Figure, Body.Velocity / 2, name => name == "hat");
        // The whole set is named anew each time: five hits give torn-1, torn-2 and hatless, one
        // hit gives none.
        Figure.Wear([.. Enumerable.Range(1, hits / HitsPerTear).Select(tear => $"torn-{tear}"), .. hits >= HitThatTakesTheHat ? ["hatless"] : Array.Empty<string>()]);
    }

    private void Strike(Vector2 point, float strength)
    {
        var away = Body.Owner.LocalPosition - point;
        // A hit in the middle pushes as well: on to where the stick goes.
        if (away.Length() < 150)
            away = new Vector2(Stick.Strike(point, away.X), 0) * 150;
        else
            Stick.Strike(point, away.X);
        // The further from the middle, the harder, up to 330 units: 400 to the side gives 330 *
        // 3.7 = 1221 sideways and 420 up.
        var push = Vector2.Normalize(away) * Math.Min(away.Length(), 330) * ForceModifier + new Vector2(0, Lift);
        // Quick hits must not add up until it turns over.
        Body.Velocity *= .5f;
        Body.Spin *= .4f;
        // A force for a single step: mass over step time makes it change the speed by just the
        // push, whatever the mass. It acts at .6 of the distance from the middle, which turns the
        // burro less.
        Body.Push(push * (strength * Body.Mass / StageTime.FixedDelta / UnitsPerMetre), Body.Owner.ToLocal(Owner.ToScene(point)) * .6f);
        // A positive bow lies to the left of a hanging rope, so the rope bends against the push.
        Rope.Pluck(away.X > 0 ? 900 : -900);
    }

    private void PlayHitEffect(Vector2 point, int sweets)
    {
        // With no effect to be had from the pool, the hit goes on without one.
        if (HitEffects.Require<ObjectPooler>().GetPooledObject(0) is not { } effect)
            return;
        effect.SetParent(HitEffects);
        effect.LocalPosition = point;
        effect.LocalScale = Vector2.One;
        effect.Require<PiniataHitEffect>().PlayEffect(new(Pick(HitEffectMinimalScale.X, HitEffectMaximalScale.X), Pick(HitEffectMinimalScale.Y, HitEffectMaximalScale.Y)), sweets);
    }

    private float Pick(float from, float to) => from + (to - from) * Stage.Random.NextSingle();

    private void Break()
    {
        Taps.IsEnabled = false;
        Player.Play(DestroyAnimation);
    }

    private void HidePrize()
    {
        // Before Hide, as the stars need a prize that is still showing and start from its place.
        if (viewModel.HoldsStars && Prize.Owner.IsActive)
            Stars.Fly(Prize.Owner.LocalPosition);
        Prize.Hide();
    }

    /// <summary>A moment after the last hit: first it swells.</summary>
    private void FallApart()
    {
        var middle = Body.Owner.LocalPosition;
        // The burst skins go on before the throw, which takes its pieces from the figure; only
        // then is the figure made invisible.
        Figure.Wear(Burst, "hatless");
        Debris.Throw(Figure, Body.Velocity / 2, _ => true);
        Figure.Alpha = 0;
        // Without its load, the rope snaps up.
        Body.Velocity = new(Body.Velocity.X / 2, 1500);
        Rope.Pluck(2500);
        foreach (var particles in DestroyParticles)
        {
            particles.Owner.LocalPosition = middle;
            particles.Play();
        }
        Prize.Show(prizeSprite, middle, Vector2.Zero);
    }
}
