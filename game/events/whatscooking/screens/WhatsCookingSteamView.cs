using System.Numerics;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Events.Whatscooking.Screens;

/// <summary>Balls of steam that swell from the open pot until they cover the screen, and thin out again over what is there by then.</summary>
public sealed class WhatsCookingSteamView : Component
{
    /// <summary>Rows of two balls and of three take turns, so that few of them leave no gap.</summary>
    private const int Rows = 5;

    /// <summary>One white on the other would be a blank sheet.</summary>
    private static readonly Color[] Whites = [Color.White, Color.Parse("#F3EAF6"), Color.Parse("#FBF6FC")];

    /// <summary>Seconds: when the lid is off, how long a ball swells, how much later the farthest ones begin, how long it stays, how long it takes to go.</summary>
    private const float Start = .28f, Swelling = .5f, Spreading = .36f, Staying = .05f, Thinning = .5f;

    /// <summary>The share of the screen's height that is farthest from a pot.</summary>
    private const float FarthestShare = .65f;

    private const float CoverTime = Start + Spreading + .75f * Swelling;
    private readonly List<Puff> puffs = [];
    private WhatsCookingSteamViewModel viewModel = null!;
    private Vector2 mouth;
    private float passed = float.PositiveInfinity;
    private bool isCovering;

    public static SceneObject Build()
    {
        var made = Box().Named("Steam").Filling();
        made.Add<WhatsCookingSteamView>(view =>
        {
            for (var row = Rows - 1; row >= 0; row--)
            {
                foreach (var x in row % 2 == 0 ? (float[])[.18f, .82f] : [-.1f, .5f, 1.1f])
                {
                    var puff = Picture("Pots/puff").Tinted(Whites[view.puffs.Count % Whites.Length]).At(Align.Centre).Hidden();
                    made.Holding(puff);
                    view.puffs.Add(new(puff, new(x, row / (Rows - 1f))));
                }
            }
        });
        return made;
    }

    public void SetViewModel(WhatsCookingSteamViewModel viewModel)
    {
        this.viewModel = viewModel;
        viewModel.AnimateStream.Subscribe(pot =>
        {
            (passed, isCovering) = (0, false);
            mouth = WhatsCookingPotsView.MouthOf(pot, Owner.Require<UiRect>().Size);
        });
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (float.IsInfinity(passed))
            return;
        passed += Stage.Time.Delta;
        var screen = Owner.Require<UiRect>().Size;
        foreach (var puff in puffs)
            Place(puff, screen);
        if (!isCovering && passed >= CoverTime)
        {
            isCovering = true;
            viewModel.DidCoverWholeScreen();
        }
        if (passed > CoverTime + Staying + Spreading + Thinning)
            passed = float.PositiveInfinity;
    }

    private void Place(Puff puff, Vector2 screen)
    {
        var goal = (puff.Place - new Vector2(.5f)) * screen;
        var farness = Math.Min(1, (goal - mouth).Length() / (FarthestShare * screen.Y));
        var swollen = Math.Clamp((passed - Start - farness * Spreading) / Swelling, 0, 1);
        var thinned = Math.Clamp((passed - CoverTime - Staying - (1 - farness) * Spreading) / Thinning, 0, 1);
        var isSeen = swollen > 0 && thinned < 1;
        puff.Shape.SetActive(isSeen);
        if (!isSeen)
            return;
        puff.Shape.LocalPosition = Vector2.Lerp(mouth, goal, Ease.Out.At(swollen)) + new Vector2(0, 260 * Ease.In.At(thinned));
        puff.Shape.LocalScale = new((.12f + .88f * Ease.Out.At(swollen)) * (1 - thinned * thinned));
        puff.Shape.LocalTurn = 40 * (swollen + thinned) * (puff.Place.X - .5f);
    }

    /// <param name="Shape">The picture.</param>
    /// <param name="Place">Where it ends, as shares of the screen.</param>
    private sealed record Puff(SceneObject Shape, Vector2 Place);
}
