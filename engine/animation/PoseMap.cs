namespace Sizzlecrest.Engine.Animation;

/// <summary>What of a part can be moved. The last ones belong to what is drawn, the others to its place.</summary>
public enum PoseValue
{
    X,
    Y,
    Turn,
    Lean,
    Sx,
    Sy,
    Stretch,
    Picture,
    Z,
    Alpha,
    Red,
    Green,
    Blue,
}

/// <summary>
/// Gives each movable value of a figure its number, so that a pose is a plain array. Places are changes to the set-up
/// (added, or multiplied for sizes); looks replace it. The array of rests is the pose that changes nothing.
/// </summary>
public sealed class PoseMap
{
    private readonly Dictionary<(string Part, PoseValue Value), int> numbers = [];
    private readonly Dictionary<string, int> pictureNumbers = [];
    private readonly List<string?> pictures = [null];
    private readonly List<float> rests = [];
    private readonly List<bool> switched = [];
    private float[]? rest;

    /// <summary>How many values a pose has.</summary>
    public int Count => rests.Count;

    /// <summary>The pose that changes nothing.</summary>
    public ReadOnlySpan<float> Rest => rest ??= [.. rests];

    /// <summary>Adds a value; the number of one that exists already stays.</summary>
    public int Add(string part, PoseValue value, float atRest)
    {
        if (numbers.TryGetValue((part, value), out var known))
            return known;
        numbers[(part, value)] = rests.Count;
        rests.Add(atRest);
        switched.Add(value is PoseValue.Picture or PoseValue.Z);
        rest = null;
        return rests.Count - 1;
    }

    /// <summary>The number of a value, or -1.</summary>
    public int Find(string part, PoseValue value) => numbers.GetValueOrDefault((part, value), -1);

    /// <summary>The number by which a pose names a picture; 0 for none.</summary>
    public int PictureNumber(string? name)
    {
        if (name is null)
            return 0;
        if (!pictureNumbers.TryGetValue(name, out var number))
        {
            pictureNumbers[name] = number = pictures.Count;
            pictures.Add(name);
        }
        return number;
    }

    /// <summary>The picture's name; null for none.</summary>
    public string? PictureName(float number) => pictures[(int)number];

    internal static float RestOf(PoseValue value) => value switch
    {
        PoseValue.Sx or PoseValue.Sy or PoseValue.Stretch or PoseValue.Alpha => 1,
        PoseValue.Red or PoseValue.Green or PoseValue.Blue => 255,
        _ => 0,
    };

    /// <summary>Pictures and heights change at once, half-way; everything else glides.</summary>
    internal bool IsSwitched(int number) => switched[number];

    /// <summary>Moves a pose back towards an earlier one: at share 0 it is the earlier one, at 1 it stays.</summary>
    internal void Mix(ReadOnlySpan<float> before, float[] pose, float share)
    {
        for (var i = 0; i < pose.Length; i++)
        {
            if (!switched[i])
                pose[i] = before[i] + (pose[i] - before[i]) * share;
            else if (share < .5f)
                pose[i] = before[i];
        }
    }
}
