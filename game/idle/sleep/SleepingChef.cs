/*
 * Builds the night scene and plays what the chef does in it. Build stacks the pictures, the rig
 * and the snoring letters, and gives the component its player and its letters. FallAsleep shows
 * the letters and starts the sleeping clip. Stir and WakeUp are coroutines: both hide the letters
 * and wait for the length of their clip, and Stir then returns to FallAsleep. Build itself starts
 * no clip of the rig, so the caller has to choose the first one.
 */
using System.Collections;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Idle.Restaurant;
using Sizzlecrest.Ui;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Idle.Sleep;

/// <summary>The kitchen at night, and the chef with his elbows on the counter.</summary>
public sealed class SleepingChef : Component
{
    private const float ChefSize = .8f;
    /// <summary>
    /// Places the chef alone. The counter picture stands at the bottom edge by itself, so a counter
    /// of another height needs another number here.
    /// </summary>
    private const float CounterTop = 132;

    /// <summary>Each letter of his snoring rises, sways and is gone; the flame of the candle flickers.</summary>
    private const string Clips = """
        {
          "clips": {
            "snore": { "time": 3.2, "loop": true, "keys": {
              "Z1": { "x": [[0, 0], [3.2, 50, "line"]], "y": [[0, 0], [3.2, -210, "line"]], "turn": [[0, -12], [0.8, 10], [1.6, -10], [2.4, 10], [3.2, -8]], "sx": [[0, 0.4], [3.2, 1.25]], "sy": [[0, 0.4], [3.2, 1.25]], "alpha": [[0, 0], [0.3, 1], [2.3, 1], [3.2, 0]], "late": 1.5 },
              "Z2": { "x": [[0, 0], [3.2, 50, "line"]], "y": [[0, 0], [3.2, -210, "line"]], "turn": [[0, 12], [0.8, -10], [1.6, 10], [2.4, -10], [3.2, 8]], "sx": [[0, 0.4], [3.2, 1.25]], "sy": [[0, 0.4], [3.2, 1.25]], "alpha": [[0, 0], [0.3, 1], [2.3, 1], [3.2, 0]], "late": 2.4 },
              "Z3": { "x": [[0, 0], [3.2, 50, "line"]], "y": [[0, 0], [3.2, -210, "line"]], "turn": [[0, -6], [0.8, 12], [1.6, -8], [2.4, 12], [3.2, -6]], "sx": [[0, 0.4], [3.2, 1.25]], "sy": [[0, 0.4], [3.2, 1.25]], "alpha": [[0, 0], [0.3, 1], [2.3, 1], [3.2, 0]], "late": 0.3 } } } },
          "layers": [{ "start": "snore", "states": { "snore": {} } }]
        }
        """;

    /// <summary>
    /// Filled by Build, like the letters below; a component made in another way would hold null in
    /// both.
    /// </summary>
    private RigPlayer player = null!;
    private SceneObject snoring = null!;

    public static SceneObject Build()
    {
        var figure = Box().Named("Chef").With<RigDrawing>(chef => chef.Use("Rigs/Chef/chef").Scale = ChefSize).With<RigPlayer>(out var player).With<DressedChef>()
            .At(Align.Bottom, 20, CounterTop);
        // Shares the RigDrawing of the figure. It is listed after the counter, so what it shows of
        // the chef can lie over the counter, while the figure, listed before, is covered by it.
        var hands = Box().Named("Hands").At(Align.Bottom);
        hands.Attach(new RigFront { Heights = (2, float.MaxValue), Figure = figure.Require<RigDrawing>() });
        // The children are made before the last With runs, so player and snoring are both set when
        // the component receives them.
        return Box(
                Picture("Popups/nap_kitchen").At(Align.Top),
                figure,
                Picture("Popups/nap_counter").At(Align.Bottom),
                Picture("Popups/nap_candle").At(Align.LowerLeft, 70, 104),
                hands,
                Box(Letter("Z1"), Letter("Z2"), Letter("Z3")).Named("Snoring").At(Align.Bottom, 262, 452).With<ObjectFigure>(letters => letters.Use(Clips)).With<Animator>().As(out var snoring))
            .Named("SleepingChef").Sized(980, 700)
            .With<SleepingChef>(made => (made.player, made.snoring) = (player, snoring));
    }

    public void FallAsleep()
    {
        snoring.SetActive(true);
        player.Play("asleep");
    }

    /// <summary>His hand slips; he looks, and sleeps on.</summary>
    public IEnumerator Stir()
    {
        // If the caller drops the coroutine during the wait, FallAsleep is not reached and the
        // letters stay hidden.
        snoring.SetActive(false);
        player.Play("stiffy");
        yield return Wait.Seconds(player.Length("stiffy"));
        FallAsleep();
    }

    public IEnumerator WakeUp()
    {
        // Unlike Stir, this ends with the letters hidden and no further clip started, so what
        // follows is up to the caller.
        snoring.SetActive(false);
        player.Play("wake-up");
        yield return Wait.Seconds(player.Length("wake-up"));
    }

    private static SceneObject Letter(string name) => Label("Z", Theme.OnColor(92, "#3D2A75")).Named(name).At(Align.Centre);
}
