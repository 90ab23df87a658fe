using System.Collections;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Account.Settings;

/// <summary>The plug at the end of a wire: it takes a run at its socket, and is pulled out with a jerk.</summary>
public sealed class PlugWire : Component
{
    private const double StepSeconds = .04;
    private static readonly string[] Way = ["off", "back", "halfway", "near", "on"];

    private Picture[] steps = [];
    private Routine? moving;
    private bool? isIn;

    public void SetIn(bool value)
    {
        if (isIn == value)
            return;
        moving?.Stop();
        if (isIn is null)
            steps = [.. Way.Select(step => Stage.Assets.Picture($"UI/Settings/plug_{step}"))];
        if (isIn is null || !IsRunning)
            Show(value ? steps.Length - 1 : 0);
        else
            moving = StartRoutine(Move(value));
        isIn = value;
    }

    private void Show(int step) => Owner.Require<Image>().Picture = steps[step];

    private IEnumerator Move(bool plugsIn)
    {
        // Out of the socket it swings too far, too.
        int[] way = plugsIn ? [1, 2, 3, 4] : [3, 2, 1, 0];
        foreach (var step in way)
        {
            Show(step);
            yield return Wait.Seconds(StepSeconds);
        }
    }
}
