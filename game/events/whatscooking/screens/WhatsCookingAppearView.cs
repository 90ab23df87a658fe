/*
 * Draws a curtain over the screen, lets the view model change what is behind it, and opens it
 * again. Build makes the cloths, the sign and the pelmet; SetViewModel then starts the routine
 * Animate for each value of AnimateStream. The first layer of Clips moves the cloths while the
 * second moves the pelmet and the sign, and both run side by side.
 */
using System.Collections;
using Sizzlecrest.Engine.Animation;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Events.Whatscooking.Screens;

/// <summary>The curtain. In front of the pots its upper part stays where it is; from the restaurant all of it goes.</summary>
public sealed class WhatsCookingAppearView : Component
{
    /// <summary>
    /// Close and Fall both last 0.95 seconds, Open and Rise both 0.8, so that one wait covers the
    /// two layers. Whoever lengthens one must lengthen its partner too, or the routine may go on
    /// before the slower one is done.
    /// </summary>
    private const string Clips = """
        {
          "clips": {
            "Close": { "time": 0.95, "keys": {
              "Left": { "x": [[0, -260], [0.55, 0, "smooth"]], "sx": [[0, 0.3], [0.55, 1.03, "in"], [0.72, 0.985], [0.9, 1]] },
              "Right": { "x": [[0, 260], [0.55, 0, "smooth"]], "sx": [[0, 0.3], [0.55, 1.03, "in"], [0.72, 0.985], [0.9, 1]] } } },
            "Open": { "time": 0.8, "keys": {
              "Left": { "x": [[0, 0], [0.15, 0], [0.75, -270, "in"]], "sx": [[0, 1], [0.15, 1.02], [0.75, 0.28, "smooth"]] },
              "Right": { "x": [[0, 0], [0.15, 0], [0.75, 270, "in"]], "sx": [[0, 1], [0.15, 1.02], [0.75, 0.28, "smooth"]] } } },
            "Fall": { "time": 0.95, "keys": {
              "Pelmet": { "y": [[0, -460], [0.4, 0, "over"]] },
              "Sign": { "y": [[0, -860], [0.2, -860], [0.62, 24, "in"], [0.74, -10], [0.88, 0]], "turn": [[0, 0], [0.62, 1.6], [0.78, -1.2], [0.95, 0]] } } },
            "Stay": { "time": 0.1, "keys": { "Pelmet": { "y": [[0, 0]] } } },
            "Rise": { "time": 0.8, "keys": {
              "Pelmet": { "y": [[0, 0], [0.35, 0], [0.8, -480, "in"]] },
              "Sign": { "y": [[0, 0], [0.12, 18], [0.6, -880, "in"]] } } }
          },
          "layers": [
            { "states": { "AppearStart": { "clip": "Close" }, "AppearEnd": { "clip": "Open" } } },
            { "states": { "Fall": {}, "Stay": {}, "Rise": {} } }
          ]
        }
        """;

    private Animator animator = null!;
    private WhatsCookingAppearViewModel viewModel = null!;

    public static SceneObject Build()
    {
        var left = WhatsCookingProps.Cloth("curtain", isRight: false, new(-40, -20), new(680, 20)).Named("Left");
        var right = WhatsCookingProps.Cloth("curtain", isRight: true, new(-40, -20), new(680, 20)).Named("Right");
        return Box(left, right, WhatsCookingProps.Sign(), WhatsCookingProps.Pelmet()).Named("Curtain").Filling()
            .With<ObjectFigure>(figure => figure.Use(Clips)).With<Animator>().With<WhatsCookingAppearView>(view => view.animator = view.Owner.Require<Animator>());
    }

    public void SetViewModel(WhatsCookingAppearViewModel viewModel)
    {
        this.viewModel = viewModel;
        viewModel.AnimateStream.Subscribe(isLeaving =>
        {
            // Animate switches the curtain off at its end, so each run has to switch it on first.
            Owner.SetActive(true);
            StartRoutine(Animate(isLeaving));
        });
    }

    private IEnumerator Animate(bool isLeaving)
    {
        animator.Play("AppearStart");
        animator.Play("Fall", 1);
        yield return Wait.Seconds(animator.Length());
        // Comes after the cloths have met and before they part, so that a change behind them isn't
        // seen.
        viewModel.CoveredWholeScreen();
        animator.Play("AppearEnd");
        animator.Play(isLeaving ? "Rise" : "Stay", 1);
        yield return Wait.Seconds(animator.Length());
        // Out of sight before the view model hears that the animation is over.
        Owner.SetActive(false);
        viewModel.NotifyAnimationOver();
    }
}
