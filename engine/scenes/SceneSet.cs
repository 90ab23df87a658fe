using System.Collections;

namespace Sizzlecrest.Engine;

/// <summary>Builds a scene in steps, one a frame; each step yields the share that is done, from 0 to 1.</summary>
public delegate IEnumerator<float> SceneBuilder(Scene scene);

/// <summary>How far loading or unloading a scene has come. Progress reaches exactly 1 in the frame in which it is done.</summary>
public sealed class SceneOperation
{
    /// <summary>From 0 to exactly 1.</summary>
    public float Progress { get; internal set; }

    /// <summary>Whether the scene is there, or gone.</summary>
    public bool IsDone { get; internal set; }
}

/// <summary>The loaded scenes, in the order in which they were loaded.</summary>
public sealed class SceneSet
{
    private readonly Stage stage;
    private readonly Dictionary<string, SceneBuilder> builders = [];
    private readonly List<Scene> scenes = [];

    internal SceneSet(Stage stage)
    {
        this.stage = stage;
        Lasting = new Scene(stage, "");
        Lasting.Open();
    }

    /// <summary>Without the lasting one.</summary>
    public IReadOnlyList<Scene> Loaded => scenes;

    /// <summary>Holds the objects that outlive all scenes.</summary>
    public Scene Lasting { get; }

    /// <summary>New objects without a parent join this scene.</summary>
    public Scene Active { get => field ?? Lasting; set; }

    /// <summary>Says how the scene of that name is built.</summary>
    public void Register(string name, SceneBuilder builder) => builders[name] = builder;

    /// <summary>The loaded scene of that name, or null.</summary>
    public Scene? Find(string name) => scenes.Find(scene => scene.Name == name);

    /// <summary>Loads a scene beside the others, over several frames.</summary>
    public SceneOperation Load(string name)
    {
        if (!builders.TryGetValue(name, out var builder))
            throw new InvalidOperationException($"No scene is called '{name}'.");
        var operation = new SceneOperation();
        stage.Routines.Start(null, LoadSteps(new Scene(stage, name), builder, operation));
        return operation;
    }

    /// <summary>Takes a scene down at the end of the frame.</summary>
    public SceneOperation Unload(string name)
    {
        var operation = new SceneOperation();
        stage.Routines.Start(null, UnloadSteps(Find(name), operation));
        return operation;
    }

    private IEnumerator LoadSteps(Scene scene, SceneBuilder builder, SceneOperation operation)
    {
        yield return null;
        using var steps = builder(scene);
        while (steps.MoveNext())
        {
            operation.Progress = Math.Clamp(steps.Current, operation.Progress, .99f);
            yield return null;
        }
        scenes.Add(scene);
        scene.Open();
        operation.Progress = 1;
        operation.IsDone = true;
    }

    private IEnumerator UnloadSteps(Scene? scene, SceneOperation operation)
    {
        yield return Wait.EndOfFrame;
        if (scene is not null && scenes.Remove(scene))
        {
            if (Active == scene)
                Active = scenes.Count > 0 ? scenes[^1] : Lasting;
            scene.Close();
        }
        operation.Progress = 1;
        operation.IsDone = true;
    }

    /// <summary>The lasting scene comes before all others.</summary>
    internal int IndexOf(Scene scene) => scenes.IndexOf(scene);

    internal void CloseAll()
    {
        for (var i = scenes.Count - 1; i >= 0; i--)
            scenes[i].Close();
        scenes.Clear();
        Lasting.Close();
    }
}
