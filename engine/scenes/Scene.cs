namespace Sizzlecrest.Engine;

/// <summary>A set of objects that come and go together. Several scenes can be loaded beside each other.</summary>
public sealed class Scene
{
    private readonly List<SceneObject> roots = [];
    private readonly List<IDisposable> owned = [];

    internal Scene(Stage stage, string name)
    {
        Stage = stage;
        Name = name;
    }

    /// <summary>The name under which the scene was registered.</summary>
    public string Name { get; }

    /// <summary>The stage that runs the scene.</summary>
    public Stage Stage { get; }

    /// <summary>The objects at the top, in the order of the tree.</summary>
    public IReadOnlyList<SceneObject> Roots => roots;

    /// <summary>False while the scene is being built: its objects wait, so that its services can be set up first.</summary>
    public bool IsOpen { get; private set; }

    /// <summary>Gives components their services before they are created; the stage's own one serves scenes without.</summary>
    public Action<object>? Injector { get; set; }

    /// <summary>Adds an object at the top of the scene. In an open scene it wakes at once.</summary>
    public SceneObject Add(SceneObject root)
    {
        if (root.Scene is not null)
            throw new InvalidOperationException($"'{root.Name}' is already in a scene.");
        if (root.Parent is not null)
            throw new InvalidOperationException($"'{root.Name}' hangs below '{root.Parent.Name}'.");
        roots.Add(root);
        if (IsOpen)
            Wake(root);
        return root;
    }

    /// <summary>Hands over something that is disposed when the scene is unloaded.</summary>
    public void Own(IDisposable disposable) => owned.Add(disposable);

    /// <summary>Wakes everything added so far: all components are created, then the objects are switched on in order.</summary>
    internal void Open()
    {
        IsOpen = true;
        foreach (var root in roots.ToArray())
            root.JoinScene(this);
        foreach (var root in roots.ToArray())
            root.CreateComponents();
        foreach (var root in roots.ToArray())
            root.UpdateActive();
        Stage.NoteTreeChange();
    }

    internal void Close()
    {
        // From here on nothing wakes in the scene any more.
        IsOpen = false;
        foreach (var root in roots.ToArray())
            root.DestroyNow();
        for (var i = owned.Count - 1; i >= 0; i--)
            owned[i].Dispose();
        owned.Clear();
    }

    internal void Wake(SceneObject woken)
    {
        woken.JoinScene(this);
        woken.CreateComponents();
        woken.UpdateActive();
        Stage.NoteTreeChange();
    }

    internal void Inject(object component) => (Injector ?? Stage.Injector)?.Invoke(component);

    internal void AddRoot(SceneObject root) => roots.Add(root);

    internal void RemoveRoot(SceneObject root) => roots.Remove(root);

    internal bool IsAfter(Scene? other) => other is null || Stage.Scenes.IndexOf(this) > Stage.Scenes.IndexOf(other);

    internal int IndexOfRoot(SceneObject root) => roots.IndexOf(root);

    internal void MoveRoot(SceneObject root, int index)
    {
        roots.Remove(root);
        roots.Insert(Math.Clamp(index, 0, roots.Count), root);
        Stage.NoteTreeChange();
    }
}
