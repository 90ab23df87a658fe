using System.Collections.Concurrent;

namespace Sizzlecrest.Engine;

/// <summary>The running components that override one hook, in their frame order. Who joins during a pass waits for the next.</summary>
internal sealed class HookList(string hook, Action<Component> call)
{
    private static readonly ConcurrentDictionary<(Type, string), bool> Overriders = [];
    private readonly List<Component?> components = [];
    private readonly List<Component> joining = [];
    private bool hasGaps;

    public void Add(Component component)
    {
        if (Overrides(component.GetType()))
            joining.Add(component);
    }

    public void Remove(Component component)
    {
        if (!Overrides(component.GetType()) || joining.Remove(component))
            return;
        var at = components.IndexOf(component);
        if (at < 0)
            return;
        components[at] = null;
        hasGaps = true;
    }

    public void Run(Stage stage)
    {
        Settle();
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is { } component)
                stage.Guard(component, call);
        }
    }

    public Component[] Snapshot()
    {
        Settle();
        return [.. components.OfType<Component>()];
    }

    private void Settle()
    {
        if (hasGaps)
        {
            components.RemoveAll(component => component is null);
            hasGaps = false;
        }
        foreach (var component in joining)
        {
            var at = components.Count;
            while (at > 0 && components[at - 1]!.Rank > component.Rank)
                at--;
            components.Insert(at, component);
        }
        joining.Clear();
    }

    private bool Overrides(Type type) => Overriders.GetOrAdd((type, hook), static key =>
    {
        const System.Reflection.BindingFlags any = System.Reflection.BindingFlags.Instance
            | System.Reflection.BindingFlags.NonPublic | System.Reflection.BindingFlags.Public;
        return key.Item1.GetMethods(any).Any(method => method.Name == key.Item2 && method.DeclaringType != typeof(Component)
            && method.GetBaseDefinition().DeclaringType == typeof(Component));
    });
}
