using System.Numerics;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Effects;
using Sizzlecrest.Idle.Restaurant;

namespace Sizzlecrest.Idle.Chopping;

/// <summary>The food under the knife: each hit takes a slice off it, and after the last one a fresh one rolls in.</summary>
public sealed class ChoppedFood : Component
{
    public const int SlicesOfOne = 8;
    private const string Fresh = "Fresh";

    /// <summary>The share of its coming after which a fresh one lies under the knife.</summary>
    private const double Arrival = .6;

    /// <summary>Nothing stays half cut: it falls apart by itself.</summary>
    private const float SecondsHalfCut = 2.5f;
    private const int SlicesFallingApart = 3;
    private const float SecondsBetweenSlices = .06f;

    /// <summary>The food is squashed before a slice comes off.</summary>
    private const float SecondsSquashed = .045f;
    private const float JoltTime = .16f;
    private const float JoltDepth = 3;
    private const float SlicesHop = 4;
    private const float DropsPerSecond = 20;
    private const int MostDrops = 6;

    private Animator animator = null!;
    private float sinceHit = float.MaxValue;

    /// <summary>How many slices the food has lost.</summary>
    public int Cuts { get; private set; }

    public required BoardSlices Slices { get; init; }

    public required Particles Spray { get; init; }

    /// <summary>What the knife makes tremble.</summary>
    public required SceneObject Board { get; init; }

    /// <summary>Puts something else under the knife.</summary>
    /// <param name="pictures">Where its slices and drops are: the path up to the word that tells them apart.</param>
    /// <param name="skin">What the figure wears for it; none for what the country chops.</param>
    public void Serve(string pictures, string? skin)
    {
        (Slices.StandingPicture, Slices.LyingPicture) = (PictureOf("slice-standing"), PictureOf("slice-lying"));
        Spray.Look = Spray.Look with { Pictures = [PictureOf("spray")] };
        Owner.Require<VegetableSliceSpawner>().SlicePicture = PictureOf("slice");
        Owner.Require<DressedChef>().Food = skin;

        Picture PictureOf(string name) => Stage.Assets.Picture(pictures + name);
    }

    protected override void OnFirstEnable()
    {
        base.OnFirstEnable();
        animator = Owner.Require<Animator>();
        animator.Happened += happened =>
        {
            if (happened.Name == "chop")
                Hit();
        };
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (sinceHit > SecondsHalfCut)
            return;
        var before = sinceHit;
        sinceHit += Stage.Time.Delta;
        if (before < JoltTime)
            Jolt(Math.Min(1, sinceHit / JoltTime));
        if (sinceHit > SecondsHalfCut && Cuts > 0)
            FallApart();
    }

    private void Hit()
    {
        // Quick chops would make a fountain.
        Spray.Throw((int)Math.Clamp(sinceHit * DropsPerSecond, 1, MostDrops));
        sinceHit = 0;
        if (animator.State(CharacterAnimator.FoodLayer) == Fresh && animator.Progress(CharacterAnimator.FoodLayer) < Arrival)
            return;
        Cuts++;
        if (Cuts == SlicesOfOne)
        {
            FallApart();
            return;
        }
        Slices.Fall(SecondsSquashed);
        animator.SetFloat("FoodCut", (Cuts - 1f) / (SlicesOfOne - 2));
        animator.Play("Cut", CharacterAnimator.FoodLayer);
    }

    private void FallApart()
    {
        Cuts = 0;
        for (var i = 0; i < SlicesFallingApart; i++)
            Slices.Fall(i * SecondsBetweenSlices);
        animator.Play(Fresh, CharacterAnimator.FoodLayer);
    }

    private void Jolt(float share)
    {
        Board.Pose = Matrix3x2.CreateTranslation(0, -JoltDepth * (1 - share) * MathF.Cos(share * 7));
        Slices.Owner.Pose = Matrix3x2.CreateTranslation(0, SlicesHop * MathF.Sin(share * MathF.PI));
    }
}
