using System.Collections;

namespace Sizzlecrest.Engine;

/// <summary>A running sequence of steps, one a frame. Yield it from another routine to wait for its end.</summary>
public sealed class Routine
{
    private readonly Stage stage;
    private readonly Stack<IEnumerator> steps = [];
    private Wait? wait;
    private Routine? awaited;
    private long steppedInFrame;
    private bool isStepping;

    internal Routine(Stage stage, Component? owner, IEnumerator first)
    {
        this.stage = stage;
        Owner = owner;
        steps.Push(first);
    }

    internal Component? Owner { get; }

    /// <summary>True once the last step has run or the routine was stopped.</summary>
    public bool IsOver { get; private set; }

    /// <summary>Ends it here. Called from its own step, that step still finishes.</summary>
    public void Stop()
    {
        if (IsOver)
            return;
        IsOver = true;
        wait?.Abandon();
        if (!isStepping)
            DisposeSteps();
    }

    internal bool IsDueIn(RoutinePhase phase)
    {
        if (IsOver || isStepping)
            return false;
        if (wait == Wait.EndOfFrame)
            return phase == RoutinePhase.EndOfFrame;
        if (wait == Wait.FixedStep)
            return phase == RoutinePhase.FixedStep;
        if (phase != RoutinePhase.Frame || steppedInFrame == stage.Time.Frame)
            return false;
        return awaited?.IsOver ?? wait?.IsOver(stage) ?? true;
    }

    /// <summary>Runs on to the next wait. Steps that were just pushed begin within the same frame, as does what follows them.</summary>
    internal void Step()
    {
        isStepping = true;
        wait = null;
        awaited = null;
        steppedInFrame = stage.Time.Frame;
        try
        {
            while (!IsOver && !Advance())
            {
            }
        }
        catch
        {
            IsOver = true;
            throw;
        }
        finally
        {
            isStepping = false;
            if (IsOver)
                DisposeSteps();
        }
    }

    private bool Advance()
    {
        var current = steps.Peek();
        if (!current.MoveNext())
        {
            (steps.Pop() as IDisposable)?.Dispose();
            IsOver = IsOver || steps.Count == 0;
            return IsOver;
        }
        switch (current.Current)
        {
            case null:
                return true;
            case IEnumerator nested:
                steps.Push(nested);
                return false;
            case Routine other:
                awaited = other;
                return !other.IsOver;
            case Wait next:
                wait = next;
                if (!IsOver)
                    next.Begin(stage);
                return true;
            default:
                throw new InvalidOperationException($"A routine can't wait for {current.Current.GetType().Name}.");
        }
    }

    private void DisposeSteps()
    {
        while (steps.TryPop(out var left))
            (left as IDisposable)?.Dispose();
    }
}

internal enum RoutinePhase
{
    FixedStep,
    Frame,
    EndOfFrame,
}
