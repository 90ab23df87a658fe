using System.Numerics;

namespace Sizzlecrest.Engine;

// What it hangs on, and what hangs on it.
public sealed partial class SceneObject
{
    private readonly List<SceneObject> children = [];

    /// <summary>What the object hangs on; null at the top of its scene.</summary>
    public SceneObject? Parent { get; private set; }

    /// <summary>The object above all others that this one hangs on: itself at the top of its scene.</summary>
    public SceneObject Top => Parent?.Top ?? this;

    /// <summary>What hangs directly below it, in the order in which it is drawn.</summary>
    public IReadOnlyList<SceneObject> Children => children;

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
}
