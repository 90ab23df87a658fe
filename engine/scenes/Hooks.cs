/*
 * Queues components for their start and lists them by hook. Add fills both, while Remove clears
 * only the hook lists. Each step, frame, pose or late frame first works off the start queue, then
 * runs its own list; Tell starts nobody.
 */
namespace Sizzlecrest.Engine;

/// <summary>Knows which running components want which hook, so that a frame visits no others.</summary>
internal sealed class Hooks
{
    private readonly List<Component> starts = [];
    private readonly HookList fixedSteps = new("OnFixedStep", static component => component.CallFixedStep());
    private readonly HookList frames = new("OnFrame", static component => component.CallFrame());
    private readonly HookList poses = new("OnPose", static component => component.CallPose());
    private readonly HookList lateFrames = new("OnLateFrame", static component => component.CallLateFrame());
    /// <summary>
    /// Does nothing because Tell makes the call itself, to pass the event along.
    /// </summary>
    private readonly HookList application = new("OnApplication", static _ => { });

    public void Add(Component component)
    {
        // Added, removed and added again before its start, a component is still queued only once.
        if (!component.WasStarted && !component.WaitsForStart)
        {
            component.WaitsForStart = true;
            starts.Add(component);
        }
        fixedSteps.Add(component);
        frames.Add(component);
        poses.Add(component);
        lateFrames.Add(component);
        application.Add(component);
    }

    public void Remove(Component component)
    {
        fixedSteps.Remove(component);
        frames.Remove(component);
        poses.Remove(component);
        lateFrames.Remove(component);
        application.Remove(component);
    }

    public void RunFixedStep(Stage stage) => Run(fixedSteps, stage);

    public void RunFrame(Stage stage) => Run(frames, stage);

    public void RunPoses(Stage stage) => Run(poses, stage);

    public void RunLateFrame(Stage stage) => Run(lateFrames, stage);

    /// <summary>Nobody gets a step or a frame before being started, whenever in the frame it was switched on.</summary>
    private void Run(HookList hook, Stage stage)
    {
        // By index, since a start may add components: they join the end and start in this same
        // pass.
        for (var i = 0; i < starts.Count; i++)
        {
            var component = starts[i];
            // Cleared even if the component is skipped, so that a later Add can queue it again.
            component.WaitsForStart = false;
            if (!component.IsRunning)
                continue;
            // Set before the call, so that being re-added during its own start doesn't queue it
            // again.
            component.WasStarted = true;
            stage.Guard(component, static started => started.CallStart());
        }
        starts.Clear();
        hook.Run(stage);
    }

    public void Tell(Stage stage, ApplicationEvent happened)
    {
        foreach (var component in application.Snapshot())
        {
            // An earlier listener may have stopped this one.
            if (component.IsRunning)
                stage.Guard(component, told => told.CallApplication(happened));
        }
    }
}
