/*
 * Sends a light round the stage lamps, one after another. FlashSpotlights fills a sequencer with
 * one step for each lamp and wave, OnFrame moves the sequencer on, and each of these steps calls
 * Flash, which fades its lamp in and out through a colour controller. StopFlashing drops the steps
 * that are left and dims the lamps.
 */
using System.Numerics;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Fortune.Views.TheatrePieces;

namespace Sizzlecrest.Fortune.Views;

/// <summary>The light of one lamp.</summary>
public sealed class CofSpotlight : Component
{
    /// <summary>
    /// Both are white and differ only in alpha, so a fade changes the opacity and not the tint.
    /// </summary>
    private static readonly Vector4 ImageOn = Vector4.One, ImageOff = new(1, 1, 1, 0);
    private UIImageColorChangeController colorChangeController = null!;

    /// <summary>Seconds in which it comes, and in which it goes.</summary>
    public float FlashDuration { get; set; } = .18f;

    private Image Image => field ??= Owner.Require<Image>();

    public static SceneObject Build(int number) => Piece("lamp_lit", place: $"lamp_lit_{number}")
        .With(out UIImageColorChangeController colors).With<CofSpotlight>(lamp => lamp.colorChangeController = colors);

    public void Dim() => Image.Color = Color.From(ImageOff.X, ImageOff.Y, ImageOff.Z, ImageOff.W);

    public void Flash()
    {
        colorChangeController.SetDuration(FlashDuration);
        // The way back starts in the callback of the way there, so a flash takes twice
        // FlashDuration, 0.36 seconds by default.
        colorChangeController.LerpTo(ImageOn, () => colorChangeController.LerpTo(ImageOff));
    }
}

/// <summary>The lamps around the stage, from the foot of the left pillar over the roof to that of the right one.</summary>
public sealed class CofSpotlightView : Component
{
    private const int Lamps = 10;
    private readonly Sequencer sequencer = new();
    private CofSpotlight[] spotlights = [];

    /// <summary>How often the light runs round.</summary>
    public int WaveCount { get; set; } = 2;

    public float FirstFlashDelay { get; set; } = .8f;

    public float NextFlashDelay { get; set; } = .15f;

    public static SceneObject Build()
    {
        var lamps = Enumerable.Range(1, Lamps).Select(CofSpotlight.Build).ToArray();
        return Box(lamps).Named("Spotlights").Filling().With<CofSpotlightView>(view => view.spotlights = [.. lamps.Select(lamp => lamp.Require<CofSpotlight>())]);
    }

    public void FlashSpotlights()
    {
        // Steps of an earlier call go first, or the waves would add up.
        sequencer.ClearSequence();
        // The empty step only carries the first delay. By default 0.8 + 2 * 10 * 0.15 gives 3.8
        // seconds for the whole run.
        sequencer.AddStep(() => { }, FirstFlashDelay);
        for (var wave = 0; wave < WaveCount; wave++)
        {
            foreach (var lamp in spotlights)
                sequencer.AddStep(lamp.Flash, NextFlashDelay);
        }
        sequencer.RunSequence(shouldRepeat: false);
    }

    public void StopFlashing()
    {
        sequencer.ClearSequence();
        DimAll();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        DimAll();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        sequencer.Update();
    }

    private void DimAll()
    {
        foreach (var lamp in spotlights)
            lamp.Dim();
    }
}
