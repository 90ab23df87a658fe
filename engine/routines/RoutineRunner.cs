using System.Collections;

namespace Sizzlecrest.Engine;

/// <summary>Keeps the routines of a stage and resumes them in the order in which they started.</summary>
public sealed class RoutineRunner
{
    private readonly Stage stage;
    private readonly List<Routine> routines = [];
    private int running;

    internal RoutineRunner(Stage stage) => this.stage = stage;

    /// <summary>Starts a routine that ends with its owner; without one it lasts as long as the stage.</summary>
    public Routine Start(Component? owner, IEnumerator steps)
    {
        var routine = new Routine(stage, owner, steps);
        if (owner is not null && (owner.IsDestroyed || !owner.Owner.IsActive))
        {
            routine.Stop();
            return routine;
        }
        routines.Add(routine);
        stage.Guard(routine, static started => started.Step());
        return routine;
    }

    internal void StopAllOf(Component owner)
    {
        for (var i = 0; i < routines.Count; i++)
        {
            if (routines[i].Owner == owner)
                stage.Guard(routines[i], static stopped => stopped.Stop());
        }
    }

    internal void Run(RoutinePhase phase)
    {
        running++;
        var count = routines.Count;
        for (var i = 0; i < count; i++)
        {
            if (routines[i].IsDueIn(phase))
                stage.Guard(routines[i], static due => due.Step());
        }
        if (--running == 0)
            routines.RemoveAll(static routine => routine.IsOver);
    }

    internal void StopAll()
    {
        foreach (var routine in routines.ToArray())
            stage.Guard(routine, static stopped => stopped.Stop());
    }
}
