namespace Sizzlecrest.Engine.Resources;

/// <summary>Builds copies of one tree of scene objects.</summary>
public sealed class Template(string name, Func<SceneObject> build)
{
    /// <summary>The last part of its path.</summary>
    public string Name { get; } = name;

    /// <summary>A sleeping copy, called like the template; fill in its fields, then add it to a scene or parent.</summary>
    public SceneObject Make()
    {
        var made = build();
        made.Name = Name;
        return made;
    }

    /// <summary>A copy below a parent; it wakes at once if the parent lives.</summary>
    public SceneObject Make(SceneObject parent)
    {
        var made = Make();
        made.SetParent(parent);
        return made;
    }
}

/// <summary>The templates by their resource path.</summary>
public sealed class Templates
{
    private readonly Dictionary<string, Template> templates = new(StringComparer.Ordinal);

    /// <summary>The paths of all templates.</summary>
    public IReadOnlyCollection<string> Paths => templates.Keys;

    /// <summary>Registers a function that builds the tree. The template is called like the last part of its path.</summary>
    public Template Register(string path, Func<SceneObject> build) =>
        templates[path] = new(Assets.NameOf(path), build);

    /// <summary>Whether something is registered under a path.</summary>
    public bool Has(string path) => templates.ContainsKey(path);

    /// <summary>The template of a path; its absence is a programmer's mistake.</summary>
    public Template this[string path] =>
        templates.TryGetValue(path, out var found) ? found : throw new KeyNotFoundException($"No template is registered as '{path}'.");
}
