using System.Text.Json;

namespace Sizzlecrest.Engine.Animation;

/// <summary>A state of a layer: which clip plays, and which parameters set its speed and its place between two clips.</summary>
public sealed record AnimatorState(string Name, Clip Clip, string? Speed = null, string? Blend = null, string? Then = null);

/// <summary>One layer of a state machine. Higher layers write over what they move; the rest shows through.</summary>
public sealed class AnimatorLayer
{
    /// <summary>By the names under which they are played.</summary>
    public Dictionary<string, AnimatorState> States { get; } = [];

    /// <summary>The state that plays when the animator is first enabled; null: none.</summary>
    public string? Start { get; init; }

    /// <summary>States to go to when a trigger is pulled.</summary>
    public Dictionary<string, string> Triggers { get; } = [];

    /// <summary>States to go to when a switch is turned on or off.</summary>
    public Dictionary<string, (string On, string Off)> Switches { get; } = [];
}

/// <summary>
/// The layers of a state machine, as written in an animation file:
/// "layers": [{"start": STATE, "states": {STATE: {"clip", "speed", "blend", "then"}}, "triggers": {NAME: STATE}, "switches": {NAME: [ON, OFF]}}].
/// </summary>
public sealed class AnimatorPlan
{
    private readonly List<AnimatorLayer> layers = [];

    /// <summary>The lowest first.</summary>
    public IReadOnlyList<AnimatorLayer> Layers => layers;

    /// <summary>A plan of one layer in which every clip is a state of its own name.</summary>
    public static AnimatorPlan OfClips(IReadOnlyDictionary<string, Clip> clips, string? start = null, string? speed = null)
    {
        var layer = new AnimatorLayer { Start = start };
        foreach (var (name, clip) in clips)
            layer.States[name] = new AnimatorState(name, clip, speed);
        var plan = new AnimatorPlan();
        plan.layers.Add(layer);
        return plan;
    }

    internal static AnimatorPlan Read(JsonElement file, IReadOnlyDictionary<string, Clip> clips)
    {
        if (!file.TryGetProperty("layers", out var layers))
            return OfClips(clips);
        var plan = new AnimatorPlan();
        foreach (var layer in layers.EnumerateArray())
            plan.layers.Add(ReadLayer(layer, clips));
        return plan;
    }

    private static AnimatorLayer ReadLayer(JsonElement layer, IReadOnlyDictionary<string, Clip> clips)
    {
        var read = new AnimatorLayer { Start = Text(layer, "start") };
        foreach (var state in layer.GetProperty("states").EnumerateObject())
        {
            var clip = Text(state.Value, "clip") ?? state.Name;
            read.States[state.Name] = new AnimatorState(
                state.Name,
                clips.GetValueOrDefault(clip) ?? throw new FormatException($"State '{state.Name}' plays '{clip}', which doesn't exist."),
                Text(state.Value, "speed"),
                Text(state.Value, "blend"),
                Text(state.Value, "then"));
        }
        if (layer.TryGetProperty("triggers", out var triggers))
        {
            foreach (var trigger in triggers.EnumerateObject())
                read.Triggers[trigger.Name] = trigger.Value.GetString()!;
        }
        if (layer.TryGetProperty("switches", out var switches))
        {
            foreach (var one in switches.EnumerateObject())
                read.Switches[one.Name] = (one.Value[0].GetString()!, one.Value[1].GetString()!);
        }
        return read;
    }

    private static string? Text(JsonElement element, string key) =>
        element.TryGetProperty(key, out var value) ? value.GetString() : null;
}
