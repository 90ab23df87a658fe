using System.Numerics;

namespace Sizzlecrest.Engine;

/// <summary>
/// A named node of a scene: it has a place relative to its parent, and components that make it do something.
/// A new object sleeps, so that a template can fill in its components' fields; it wakes when it joins a living scene.
/// </summary>
public sealed class SceneObject
{
    private readonly List<SceneObject> children = [];
    private readonly List<Component> components = [];
    private Vector2 localPosition;
    private float localTurn;
    private Vector2 localScale = Vector2.One;
    private Matrix3x2 pose = Matrix3x2.Identity;
    private Matrix3x2 matrix;
    private bool matrixIsStale = true;

    public SceneObject(string name, params SceneObject[] children)
    {
        Name = name;
        foreach (var child in children)
            child.SetParent(this);
    }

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

    public SceneObject? Parent { get; private set; }

    public IReadOnlyList<SceneObject> Children => children;

    public IReadOnlyList<Component> Components => components;

    /// <summary>The scene this object lives in; null while it sleeps.</summary>
    public Scene? Scene { get; private set; }

    public bool IsAlive => Scene is not null && !IsDestroyed;

    public bool IsDestroyed { get; private set; }

    /// <summary>The object's own switch.</summary>
    public bool ActiveSelf { get; private set; } = true;

    /// <summary>Whether the object and all its parents are switched on in a living scene.</summary>
    public bool IsActive { get; private set; }

    /// <summary>Counts up whenever the place in the scene changes, for whoever keeps something computed from it.</summary>
    public int PlaceVersion { get; private set; }

    // ---- Place

    /// <summary>The place relative to the parent, in units, y upwards.</summary>
    public Vector2 LocalPosition
    {
        get => localPosition;
        set
        {
            if (localPosition == value)
                return;
            localPosition = value;
            PlaceChanged();
        }
    }

    /// <summary>Degrees, anticlockwise, relative to the parent.</summary>
    public float LocalTurn
    {
        get => localTurn;
        set
        {
            if (localTurn == value)
                return;
            localTurn = value;
            PlaceChanged();
        }
    }

    public Vector2 LocalScale
    {
        get => localScale;
        set
        {
            if (localScale == value)
                return;
            localScale = value;
            PlaceChanged();
        }
    }

    /// <summary>
    /// What an animation adds to the place, in the object's own units. Game and layout set the place and never this,
    /// so neither disturbs the other.
    /// </summary>
    public Matrix3x2 Pose
    {
        get => pose;
        set
        {
            if (pose == value)
                return;
            pose = value;
            PlaceChanged();
        }
    }

    /// <summary>The place in the scene.</summary>
    public Vector2 Position
    {
        get => Matrix.Translation;
        set => LocalPosition = Parent is null ? value : Parent.ToLocal(value);
    }

    /// <summary>Leads from this object's own units to the scene's.</summary>
    public Matrix3x2 Matrix
    {
        get
        {
            if (!matrixIsStale)
                return matrix;
            matrix = LocalMatrix();
            if (Parent is not null)
                matrix *= Parent.Matrix;
            matrixIsStale = false;
            return matrix;
        }
    }

    public Vector2 ToScene(Vector2 localPoint) => Vector2.Transform(localPoint, Matrix);

    public Vector2 ToLocal(Vector2 scenePoint) =>
        Matrix3x2.Invert(Matrix, out var inverse) ? Vector2.Transform(scenePoint, inverse) : Vector2.Zero;

    private Matrix3x2 LocalMatrix()
    {
        var (sin, cos) = localTurn == 0 ? (0f, 1f) : MathF.SinCos(localTurn * (MathF.PI / 180));
        var place = new Matrix3x2(
            cos * localScale.X, sin * localScale.X,
            -sin * localScale.Y, cos * localScale.Y,
            localPosition.X, localPosition.Y);
        return pose.IsIdentity ? place : pose * place;
    }

    private void PlaceChanged()
    {
        PlaceVersion++;
        if (matrixIsStale)
            return;
        matrixIsStale = true;
        foreach (var child in children)
            child.PlaceChanged();
    }

    // ---- Tree

    /// <summary>Hangs the object under another (null: at the top of its scene), as the last child.</summary>
    /// <param name="parent">The new parent.</param>
    /// <param name="keepPlace">Keeps the place on the screen instead of the place relative to the parent.</param>
    public void SetParent(SceneObject? parent, bool keepPlace = false)
    {
        for (var above = parent; above is not null; above = above.Parent)
        {
            if (above == this)
                throw new InvalidOperationException($"'{Name}' can't hang below itself.");
        }
        if (Scene is not null && parent is { Scene: null })
            throw new InvalidOperationException($"'{Name}' lives and can't hang below '{parent.Name}', which still sleeps.");

        var place = Matrix;
        var scene = Scene;
        var oldParent = Parent;
        if (Parent is not null)
            Parent.children.Remove(this);
        else
            scene?.RemoveRoot(this);

        Parent = parent;
        if (parent is not null)
            parent.children.Add(this);
        else
            scene?.AddRoot(this);

        matrixIsStale = false;
        PlaceChanged();
        for (var i = 0; i < components.Count; i++)
            components[i].CallParentChange();
        if (keepPlace)
            TakePlace(place);

        if (parent?.Scene is not { } newScene)
        {
            if (Scene is not null)
                UpdateActive();
        }
        else if (Scene is null)
            newScene.Wake(this);
        else
        {
            JoinScene(newScene);
            UpdateActive();
        }
        Scene?.Stage.NoteTreeChange();
        oldParent?.ChildrenChanged();
        parent?.ChildrenChanged();
    }

    private void ChildrenChanged()
    {
        for (var i = 0; i < components.Count; i++)
            components[i].CallChildrenChange();
    }

    private void TakePlace(Matrix3x2 place)
    {
        var local = Parent is not null && Matrix3x2.Invert(Parent.Matrix, out var inverse) ? place * inverse : place;
        LocalPosition = local.Translation;
        LocalTurn = MathF.Atan2(local.M12, local.M11) * (180 / MathF.PI);
        var width = MathF.Sqrt(local.M11 * local.M11 + local.M12 * local.M12);
        LocalScale = new Vector2(width, width == 0 ? 0 : local.GetDeterminant() / width);
    }

    /// <summary>The place among the parent's children (or the scene's top objects); later ones are drawn above.</summary>
    public int SiblingIndex
    {
        get => Parent is not null ? Parent.children.IndexOf(this) : Scene?.IndexOfRoot(this) ?? 0;
        set
        {
            if (Parent is null)
            {
                Scene?.MoveRoot(this, value);
                return;
            }
            Parent.children.Remove(this);
            Parent.children.Insert(Math.Clamp(value, 0, Parent.children.Count), this);
            Scene?.Stage.NoteTreeChange();
            Parent.ChildrenChanged();
        }
    }

    /// <summary>Whether this object stands later in the tree than another: after its parents, before its children.</summary>
    public bool ComesAfter(SceneObject other)
    {
        var (own, others) = (Ancestry(), other.Ancestry());
        for (var depth = 0; depth < own.Count; depth++)
        {
            if (depth == others.Count)
                return true;
            if (own[depth] == others[depth])
                continue;
            return own[depth].Scene == others[depth].Scene
                ? own[depth].SiblingIndex > others[depth].SiblingIndex
                : own[depth].Scene?.IsAfter(others[depth].Scene) ?? false;
        }
        return false;
    }

    private List<SceneObject> Ancestry()
    {
        var line = new List<SceneObject>();
        for (var at = this; at is not null; at = at.Parent)
            line.Add(at);
        line.Reverse();
        return line;
    }

    /// <summary>The first child of that name, or null; "A/B" looks for B below A.</summary>
    public SceneObject? Child(string path)
    {
        var found = this;
        foreach (var name in path.Split('/'))
        {
            found = found.children.Find(child => child.Name == name);
            if (found is null)
                return null;
        }
        return found;
    }

    // ---- Components

    /// <summary>Adds a component. On a living object it is injected and created at once, after <paramref name="fill"/>.</summary>
    public T Add<T>(Action<T>? fill = null) where T : Component, new()
    {
        var component = new T { Owner = this };
        fill?.Invoke(component);
        return Attach(component);
    }

    /// <summary>Adds a component that was made before.</summary>
    public T Attach<T>(T component) where T : Component
    {
        component.Owner = this;
        components.Add(component);
        if (Scene is not null)
        {
            component.Create(Scene);
            component.UpdateRunning();
        }
        return component;
    }

    /// <summary>The first component of that type on this object, or null.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
        {
            if (component is T found && !component.IsDestroyed)
                return found;
        }
        return null;
    }

    /// <summary>The first component of that type on this object; its absence is a mistake of the template.</summary>
    public T Require<T>() where T : class =>
        Get<T>() ?? throw new InvalidOperationException($"'{Name}' has no {typeof(T).Name}.");

    /// <summary>The nearest component of that type on this object or above.</summary>
    public T? GetInParents<T>() where T : class
    {
        for (var at = this; at is not null; at = at.Parent)
        {
            if (at.Get<T>() is { } found)
                return found;
        }
        return null;
    }

    /// <summary>The first component of that type on this object or below, in the order of the tree.</summary>
    public T? GetInChildren<T>(bool alsoInactive = false) where T : class
    {
        if (!alsoInactive && !ActiveSelf)
            return null;
        if (Get<T>() is { } own)
            return own;
        foreach (var child in children)
        {
            if (child.GetInChildren<T>(alsoInactive) is { } found)
                return found;
        }
        return null;
    }

    /// <summary>All components of that type on this object and below, in the order of the tree.</summary>
    public List<T> GetAllInChildren<T>(bool alsoInactive = false) where T : class
    {
        var found = new List<T>();
        Collect(found, alsoInactive);
        return found;
    }

    private void Collect<T>(List<T> found, bool alsoInactive) where T : class
    {
        if (!alsoInactive && !ActiveSelf)
            return;
        foreach (var component in components)
        {
            if (component is T fitting && !component.IsDestroyed)
                found.Add(fitting);
        }
        foreach (var child in children)
            child.Collect(found, alsoInactive);
    }

    internal void Forget(Component component) => components.Remove(component);

    // ---- Life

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

    public override string ToString() => Parent is null ? Name : $"{Parent}/{Name}";
}
