using System.Collections;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Ui;

namespace Sizzlecrest.Ui.Popups;

/// <summary>Lies before a popup until it has come up: the taps that still arrive then were meant for what it covers.</summary>
public sealed class HastyTaps : Component
{
    public double Seconds { get; set; } = .4;

    protected override void OnEnable()
    {
        base.OnEnable();
        StartRoutine(Catch());
    }

    private IEnumerator Catch()
    {
        var surface = Owner.Require<TouchArea>();
        surface.IsEnabled = true;
        for (var end = Stage.Time.UnscaledNow + Seconds; Stage.Time.UnscaledNow < end;)
            yield return null;
        surface.IsEnabled = false;
    }
}
