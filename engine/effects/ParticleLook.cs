using System.Numerics;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Engine.Effects;

/// <summary>A value between two, drawn anew for each particle.</summary>
public readonly record struct Between(float From, float To)
{
    /// <summary>Draws a value.</summary>
    public float Pick(Random random) => From + random.NextSingle() * (To - From);

    public static implicit operator Between(float value) => new(value, value);

    public static implicit operator Between((float From, float To) values) => new(values.From, values.To);
}

/// <summary>What the particles of one effect look like and how they fly. Units and angles are the object's own, 90° is up.</summary>
public sealed record ParticleLook
{
    /// <summary>One is picked for each particle.</summary>
    public required Raster[] Pictures { get; init; }

    /// <summary>Units for one unit of the picture.</summary>
    public Between Scale { get; init; } = PictureDrawing.WorldScale;

    /// <summary>Seconds.</summary>
    public Between LifeTime { get; init; } = 1;

    /// <summary>Units a second at the start.</summary>
    public Between Speed { get; init; } = 100;

    /// <summary>Where it sets out for.</summary>
    public Between Direction { get; init; } = (0, 360);

    /// <summary>Degrees a second.</summary>
    public Between Spin { get; init; } = 0;

    /// <summary>The size of the area in which particles appear.</summary>
    public Vector2 Area { get; init; }

    /// <summary>Units a second, each second.</summary>
    public Vector2 Gravity { get; init; }

    /// <summary>The share of its speed that a particle loses each second.</summary>
    public float Drag { get; init; }

    /// <summary>The tint at the start.</summary>
    public Color Color { get; init; } = Color.White;

    /// <summary>The tint at the end; between, one goes into the other.</summary>
    public Color EndColor { get; init; } = Color.White;

    /// <summary>The shares of its life in which a particle fades in and out.</summary>
    public float FadeIn { get; init; }

    public float FadeOut { get; init; } = .3f;

    /// <summary>The size at the end of its life, as a share of the size at the start.</summary>
    public float EndScale { get; init; } = 1;

    /// <summary>Adds its light to what lies below.</summary>
    public bool Glows { get; init; }
}
