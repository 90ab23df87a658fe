namespace Sizzlecrest.Engine;

/// <summary>Knows which running components want which hook, so that a frame visits no others.</summary>
internal sealed class Hooks
{
    private readonly List<Component> starts = [];
    private readonly HookList fixedSteps = new(nameof(Component.OnFixedStep), component => component.OnFixedStep());
    private readonly HookList frames = new(nameof(Component.OnFrame), component => component.OnFrame());
    private readonly HookList poses = new(nameof(Component.OnPose), component => component.OnPose());
    private readonly HookList lateFrames = new(nameof(Component.OnLateFrame), component => component.OnLateFrame());
    private readonly HookList application = new(nameof(Component.OnApplication), _ => { });

    public void Add(Component component)
    {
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

    public void RunStarts()
    {
        for (var i = 0; i < starts.Count; i++)
        {
            var component = starts[i];
            component.WaitsForStart = false;
            if (!component.IsRunning)
                continue;
            component.WasStarted = true;
            component.Stage.Guard(component, static started => started.OnStart());
        }
        starts.Clear();
    }

    public void RunFixedStep(Stage stage) => fixedSteps.Run(stage);

    public void RunFrame(Stage stage) => frames.Run(stage);

    public void RunPoses(Stage stage) => poses.Run(stage);

    public void RunLateFrame(Stage stage) => lateFrames.Run(stage);

    public void Tell(Stage stage, ApplicationEvent happened)
    {
        foreach (var component in application.Snapshot())
        {
            if (component.IsRunning)
                stage.Guard(component, told => told.OnApplication(happened));
        }
    }
}
