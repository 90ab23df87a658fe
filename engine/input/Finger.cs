using System.Numerics;

namespace Sizzlecrest.Engine.Input;

/// <summary>A finger on the screen; the mouse is one while its main button is down. Points are pixels of the play area, y upwards.</summary>
public sealed class Finger
{
    internal Finger(int id, Vector2 point) => (Id, Position, StartPosition) = (id, point, point);

    /// <summary>Stays the same until it is lifted; the mouse is 0.</summary>
    public int Id { get; }

    /// <summary>Where it is.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>Where it came down.</summary>
    public Vector2 StartPosition { get; }

    /// <summary>The way from the start to here.</summary>
    public Vector2 Way => Position - StartPosition;

    /// <summary>Whether something of the interface lies under it now.</summary>
    public bool IsOverInterface { get; internal set; }

    /// <summary>Whether something of the interface lay under it when it came down.</summary>
    public bool StartedOverInterface { get; internal set; }

    /// <summary>Seconds since it came down.</summary>
    public float Age { get; internal set; }

    /// <summary>Down for longer than a tap takes.</summary>
    public bool IsHeld { get; internal set; }

    /// <summary>False once it has left the screen.</summary>
    public bool IsDown { get; internal set; } = true;
}
