namespace Sizzlecrest.Engine;

/// <summary>
/// A named node of a scene: it has a place relative to its parent, and components that make it do something.
/// A new object sleeps, so that a template can fill in its components' fields; it wakes when it joins a living scene.
/// </summary>
public sealed partial class SceneObject
{
    /// <summary>Makes a sleeping object with what hangs below it.</summary>
    public SceneObject(string name, params SceneObject[] children)
    {
        Name = name;
        foreach (var child in children)
            child.SetParent(this);
    }

    /// <summary>How the object is found; several may be called the same.</summary>
    public string Name { get; set; }

    /// <summary>A mark by which features look objects up; empty for most.</summary>
    public string Tag { get; set; } = "";

    /// <summary>The drawing layer; taken from the parent unless set here.</summary>
    public string Layer
    {
        get => OwnLayer ?? Parent?.Layer ?? "";
        set
        {
            if (OwnLayer == value)
                return;
            OwnLayer = value;
            Scene?.Stage.NoteTreeChange();
        }
    }

    /// <summary>The place within the layer, higher is nearer; taken from the parent unless set here.</summary>
    public int Order
    {
        get => OwnOrder ?? Parent?.Order ?? 0;
        set
        {
            if (OwnOrder == value)
                return;
            OwnOrder = value;
            Scene?.Stage.NoteTreeChange();
        }
    }

    /// <summary>Takes the order from the parent again.</summary>
    public void InheritOrder()
    {
        if (OwnOrder is null)
            return;
        OwnOrder = null;
        Scene?.Stage.NoteTreeChange();
    }

    internal string? OwnLayer { get; private set; }

    internal int? OwnOrder { get; private set; }

    /// <summary>The scene this object lives in; null while it sleeps.</summary>
    public Scene? Scene { get; private set; }

    /// <summary>Gone for good, with everything that hung below it.</summary>
    public bool IsDestroyed { get; private set; }

    /// <summary>The object's own switch.</summary>
    public bool ActiveSelf { get; private set; } = true;

    /// <summary>Whether the object and all its parents are switched on in a living scene.</summary>
    public bool IsActive { get; private set; }

    /// <summary>Switches the object on or off. The hooks of all components below run inside this call.</summary>
    public void SetActive(bool active)
    {
        if (ActiveSelf == active)
            return;
        ActiveSelf = active;
        if (Scene is not null)
            UpdateActive();
        Parent?.ChildrenChanged();
    }

    /// <summary>Removes the object with all below it at the end of the frame.</summary>
    public void Destroy()
    {
        if (Scene is null)
            DestroyNow();
        else
            Scene.Stage.DestroyLater(this);
    }

    /// <summary>Removes the object with all below it at once.</summary>
    public void DestroyNow()
    {
        if (IsDestroyed)
            return;
        var stage = Scene?.Stage;
        SetActive(false);
        if (Parent is not null)
            Parent.children.Remove(this);
        else
            Scene?.RemoveRoot(this);
        EndLife();
        Parent = null;
        stage?.NoteTreeChange();
    }

    private void EndLife()
    {
        if (IsDestroyed)
            return;
        IsDestroyed = true;
        for (var i = 0; i < components.Count; i++)
            components[i].EndLife();
        foreach (var child in children.ToArray())
            child.EndLife();
        Scene = null;
    }

    internal void JoinScene(Scene scene)
    {
        if (Scene == scene)
            return;
        Scene = scene;
        foreach (var child in children)
            child.JoinScene(scene);
    }

    /// <summary>Injects and creates every component from here down, switched on or not.</summary>
    internal void CreateComponents()
    {
        for (var i = 0; i < components.Count; i++)
            components[i].Create(Scene!);
        for (var i = 0; i < children.Count; i++)
            children[i].CreateComponents();
    }

    internal void UpdateActive()
    {
        var active = ActiveSelf && !IsDestroyed && Scene is { IsOpen: true } && (Parent?.IsActive ?? true);
        if (IsActive == active)
            return;
        IsActive = active;
        Scene?.Stage.NoteTreeChange();
        for (var i = 0; i < components.Count && IsActive == active; i++)
            components[i].UpdateRunning();
        for (var i = 0; i < children.Count && IsActive == active; i++)
            children[i].UpdateActive();
    }

    /// <summary>The path from the top of the scene.</summary>
    public override string ToString() => Parent is null ? Name : $"{Parent}/{Name}";
}
