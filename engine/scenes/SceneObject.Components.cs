namespace Sizzlecrest.Engine;

// What makes it do something.
public sealed partial class SceneObject
{
    private readonly List<Component> components = [];

    /// <summary>All of them, in the order in which they were added.</summary>
    public IReadOnlyList<Component> Components => components;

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
}
