using System.Numerics;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Engine.Ui;

/// <summary>A finger that was put onto the interface, until it is lifted. Points are in pixels of the screen, y upwards.</summary>
public sealed class Touch
{
    private readonly Camera camera;

    internal Touch(Camera camera) => this.camera = camera;

    /// <summary>The number of the finger; the mouse is 0.</summary>
    public int Finger { get; internal init; }

    /// <summary>Where the finger is.</summary>
    public Vector2 Position { get; private set; }

    /// <summary>Where it came down.</summary>
    public Vector2 StartPosition { get; internal init; }

    /// <summary>How far the finger has moved since the last event.</summary>
    public Vector2 Delta { get; internal set; }

    /// <summary>The place below the finger, in the scene's units.</summary>
    public Vector2 ScenePosition { get; private set; }

    /// <summary>The frontmost surface below the finger when it came down.</summary>
    public required TouchArea Area { get; init; }

    /// <summary>What is pressed; null once the touch has become a drag of something else.</summary>
    public TouchArea? Pressed { get; internal set; }

    /// <summary>What is dragged.</summary>
    public TouchArea? Dragged { get; internal set; }

    internal bool HasMoved { get; set; }

    internal void Reach(Vector2 point) => (Position, ScenePosition) = (point, camera.ToScene(point));
}
