using System.Globalization;
using System.Text.Json;

namespace Sizzlecrest.Engine.Animation;

/// <summary>Reads the clips of an animation file: {"clips": {name: {"time", "loop", "pace", "events", "keys"} or {"blend"}}}.</summary>
internal static class ClipReader
{
    /// <summary>Compiles all clips for a figure. Parts that the map doesn't know are added to it if it may grow.</summary>
    public static Dictionary<string, Clip> Read(JsonElement clips, PoseMap map, bool mayGrow)
    {
        var read = new Dictionary<string, Clip>();
        foreach (var clip in clips.EnumerateObject())
        {
            if (!clip.Value.TryGetProperty("blend", out _))
                read[clip.Name] = ReadClip(clip.Name, clip.Value, map, mayGrow);
        }
        foreach (var clip in clips.EnumerateObject())
        {
            if (clip.Value.TryGetProperty("blend", out var pair))
                read[clip.Name] = new Clip(clip.Name, read[pair[0].GetString()!], read[pair[1].GetString()!]);
        }
        return read;
    }

    private static Clip ReadClip(string name, JsonElement clip, PoseMap map, bool mayGrow)
    {
        var rows = new List<KeyRow>();
        foreach (var part in clip.GetProperty("keys").EnumerateObject())
        {
            var late = part.Value.TryGetProperty("late", out var seconds) ? seconds.GetDouble() : 0;
            foreach (var row in part.Value.EnumerateObject())
            {
                if (row.Name == "colour")
                {
                    for (var channel = 0; channel < 3; channel++)
                        Add(part.Name, PoseValue.Red + channel, late, row.Value, key => Channel(key.GetString()!, channel));
                }
                else if (row.Name == "picture")
                    Add(part.Name, PoseValue.Picture, late, row.Value, key => map.PictureNumber(key.GetString()));
                else if (row.Name != "late")
                    Add(part.Name, Enum.Parse<PoseValue>(row.Name, ignoreCase: true), late, row.Value, key => key.GetSingle());
            }
        }
        return new Clip(
            name,
            clip.GetProperty("time").GetDouble(),
            clip.TryGetProperty("loop", out var loop) && loop.GetBoolean(),
            clip.TryGetProperty("pace", out var pace) ? pace.GetDouble() : 0,
            clip.TryGetProperty("events", out var events)
                ? [.. events.EnumerateArray().Select(one => new ClipEvent(one[0].GetDouble(), one[1].GetString()!))]
                : [],
            [.. rows]);

        void Add(string part, PoseValue value, double late, JsonElement keys, Func<JsonElement, float> read)
        {
            var number = mayGrow ? map.Add(part, value, PoseMap.RestOf(value)) : map.Find(part, value);
            if (number < 0)
                throw new FormatException($"Clip '{name}' moves '{part}', which the figure lacks.");
            rows.Add(new KeyRow(number, map.IsSwitched(number), late,
                [.. keys.EnumerateArray().Select(key => new Key(key[0].GetDouble(), read(key[1]), ReadEase(key)))]));
        }
    }

    private static Ease ReadEase(JsonElement key)
    {
        if (key.GetArrayLength() < 3)
            return Ease.Smooth;
        var ease = key[2];
        return ease.ValueKind == JsonValueKind.String ? Ease.Named(ease.GetString()!) : new Ease(ease[0].GetSingle(), ease[1].GetSingle());
    }

    internal static float Channel(string colour, int channel) =>
        int.Parse(colour.AsSpan(1 + 2 * channel, 2), NumberStyles.HexNumber, CultureInfo.InvariantCulture);
}
