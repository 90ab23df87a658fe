namespace Sizzlecrest.Engine.Animation;

/// <summary>How a value moves between two keys: a cubic curve through 0, A, B and 1.</summary>
public readonly record struct Ease(float A, float B)
{
    /// <summary>Evenly.</summary>
    public static readonly Ease Line = new(1 / 3f, 2 / 3f);

    /// <summary>Sets out and arrives gently.</summary>
    public static readonly Ease Smooth = new(0, 1);

    /// <summary>Sets out gently and arrives at full speed.</summary>
    public static readonly Ease In = new(0, 1 / 3f);

    /// <summary>Sets out at full speed and arrives gently.</summary>
    public static readonly Ease Out = new(2 / 3f, 1);

    /// <summary>Goes too far and comes back.</summary>
    public static readonly Ease Over = new(1.6f, 1);

    /// <summary>Draws back before it sets out.</summary>
    public static readonly Ease Back = new(0, -.6f);

    /// <summary>Stays at the last key until the next one.</summary>
    public static readonly Ease Hold = new(float.NaN, float.NaN);

    /// <summary>The share of the way that is done when the share t of the time has passed.</summary>
    public float At(float t)
    {
        if (float.IsNaN(A))
            return 0;
        var left = 1 - t;
        return 3 * left * left * t * A + 3 * left * t * t * B + t * t * t;
    }

    internal static Ease Named(string name) => name switch
    {
        "line" => Line,
        "smooth" => Smooth,
        "in" => In,
        "out" => Out,
        "over" => Over,
        "back" => Back,
        "hold" => Hold,
        _ => throw new FormatException($"No ease is called '{name}'."),
    };
}
