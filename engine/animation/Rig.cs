using System.Numerics;
using System.Text.Json;

namespace Sizzlecrest.Engine.Animation;

/// <summary>
/// A figure cut into parts: bones that hang on each other, slots that show a picture on a bone, skins that exchange
/// pictures, and clips that move it all. Its units point downwards, as those of its pictures do.
/// </summary>
public sealed class Rig
{
    private readonly Bone[] bones;
    private readonly Slot[] slots;
    private readonly Dictionary<string, Vector2> joints = [];
    private readonly Dictionary<string, Dictionary<string, string?>> skins = [];
    private readonly Dictionary<string, Clip> clips;

    private Rig(JsonElement file)
    {
        var names = new List<string>();
        bones = [.. file.GetProperty("bones").EnumerateArray().Select(bone => ReadBone(bone, names))];
        slots = [.. file.GetProperty("slots").EnumerateArray().Select(slot => ReadSlot(slot, names))];
        foreach (var picture in file.GetProperty("pictures").EnumerateObject())
        {
            if (picture.Value.ValueKind == JsonValueKind.Array)
                joints[picture.Name] = new Vector2(picture.Value[0].GetSingle(), picture.Value[1].GetSingle());
        }
        if (file.TryGetProperty("skins", out var allSkins))
        {
            foreach (var skin in allSkins.EnumerateObject())
                skins[skin.Name] = skin.Value.EnumerateObject().ToDictionary(swap => swap.Name, swap => swap.Value.GetString());
        }
        clips = ClipReader.Read(file.GetProperty("clips"), Map, mayGrow: false);
        Plan = AnimatorPlan.Read(file, clips);
    }

    /// <summary>Numbers the values of a pose of this figure.</summary>
    public PoseMap Map { get; } = new();

    /// <summary>The movements, by their names.</summary>
    public IReadOnlyDictionary<string, Clip> Clips => clips;

    /// <summary>The figure's state machine; without one in the file, every clip is a state.</summary>
    public AnimatorPlan Plan { get; }

    /// <summary>What the figure can wear.</summary>
    public IEnumerable<string> Skins => skins.Keys;

    /// <summary>The names of all pictures that some slot can show.</summary>
    public IEnumerable<string> Pictures => joints.Keys;

    /// <summary>How many places a pose gives.</summary>
    public int BoneCount => bones.Length;

    /// <summary>The most pictures that show at once.</summary>
    public int SlotCount => slots.Length;

    /// <summary>Reads a figure's file.</summary>
    public static Rig Parse(string json)
    {
        using var document = JsonDocument.Parse(json);
        return new Rig(document.RootElement);
    }

    /// <summary>The movement of that name; its absence is a mistake of the file.</summary>
    public Clip Clip(string name) => clips.GetValueOrDefault(name) ?? throw new KeyNotFoundException($"The figure has no clip '{name}'.");

    /// <summary>The place of a bone among all, or -1.</summary>
    public int BoneIndex(string name) => Array.FindIndex(bones, bone => bone.Name == name);

    /// <summary>Computes where each bone is in a pose.</summary>
    public void Place(ReadOnlySpan<float> pose, Span<Matrix3x2> places)
    {
        for (var i = 0; i < bones.Length; i++)
        {
            var bone = bones[i];
            var said = pose.Slice(bone.First, 7);
            var own = PartPlace.Matrix(bone.X + said[0], bone.Y + said[1], bone.Turn + said[2], bone.Lean + said[3],
                bone.Sx * said[4], bone.Sy * said[5], bone.Stretch * said[6]);
            places[i] = bone.Parent < 0 ? own : own * places[bone.Parent];
        }
    }

    /// <summary>The slots that show something in a pose, the hindmost first; returns how many there are.</summary>
    public int Draw(ReadOnlySpan<float> pose, ReadOnlySpan<Matrix3x2> places, IReadOnlyList<string> worn, Span<DrawnSlot> drawn)
    {
        var count = 0;
        for (var i = 0; i < slots.Length; i++)
        {
            var slot = slots[i];
            var said = pose.Slice(slot.First, 6);
            var picture = Map.PictureName(said[0]);
            for (var j = 0; j < worn.Count && picture is not null; j++)
            {
                if (skins.TryGetValue(worn[j], out var swaps) && swaps.TryGetValue(picture, out var other))
                    picture = other;
            }
            if (picture is null || said[2] <= 0 || !joints.TryGetValue(picture, out var joint))
                continue;

            var row = new DrawnSlot(i, picture, Matrix3x2.CreateTranslation(-joint) * places[slot.Bone], said[1], said[2], new Vector3(said[3], said[4], said[5]));
            var at = count++;
            for (; at > 0 && drawn[at - 1].Z > row.Z; at--)
                drawn[at] = drawn[at - 1];
            drawn[at] = row;
        }
        return count;
    }

    private Bone ReadBone(JsonElement bone, List<string> names)
    {
        var name = bone.GetProperty("name").GetString()!;
        var parent = bone.TryGetProperty("on", out var on) && on.GetString() is { } above ? names.IndexOf(above) : -1;
        names.Add(name);
        var first = Map.Count;
        for (var value = PoseValue.X; value <= PoseValue.Stretch; value++)
            Map.Add(name, value, PoseMap.RestOf(value));
        return new Bone(name, parent, first, Of("x", 0), Of("y", 0), Of("turn", 0), Of("lean", 0), Of("sx", 1), Of("sy", 1), Of("stretch", 1));

        float Of(string key, float rest) => bone.TryGetProperty(key, out var value) ? value.GetSingle() : rest;
    }

    private Slot ReadSlot(JsonElement slot, List<string> names)
    {
        var name = slot.GetProperty("name").GetString()!;
        var first = Map.Add(name, PoseValue.Picture, Map.PictureNumber(slot.TryGetProperty("picture", out var picture) ? picture.GetString() : null));
        Map.Add(name, PoseValue.Z, slot.TryGetProperty("z", out var z) ? z.GetSingle() : 0);
        Map.Add(name, PoseValue.Alpha, slot.TryGetProperty("alpha", out var alpha) ? alpha.GetSingle() : 1);
        for (var channel = 0; channel < 3; channel++)
            Map.Add(name, PoseValue.Red + channel, slot.TryGetProperty("colour", out var colour) ? ClipReader.Channel(colour.GetString()!, channel) : 255);
        return new Slot(name, names.IndexOf(slot.GetProperty("bone").GetString()!), first);
    }

    private sealed record Bone(string Name, int Parent, int First, float X, float Y, float Turn, float Lean, float Sx, float Sy, float Stretch);

    private sealed record Slot(string Name, int Bone, int First);
}

/// <summary>A picture of a figure, ready to draw: the place leads from the picture's own units to the figure's.</summary>
public readonly record struct DrawnSlot(int Slot, string Picture, Matrix3x2 Place, float Z, float Alpha, Vector3 Colour);
