using System.Numerics;

namespace Sizzlecrest.Engine.Drawing;

/// <summary>Shows a part of the scenes, seen straight on. Its object's place is the middle of what it shows.</summary>
public sealed class Camera : Component
{
    /// <summary>The tag of the camera that shows the world.</summary>
    public const string MainTag = "MainCamera";
    private float halfHeight = 568;
    private int order;

    /// <summary>Half the height of what is shown, in units.</summary>
    public float HalfHeight
    {
        get => FixedWidth is { } width ? width * PixelSize.Y / PixelSize.X / 2 : halfHeight;
        set => halfHeight = value;
    }

    /// <summary>When set, this many units fit in the width, and the height follows from the screen.</summary>
    public float? FixedWidth { get; set; }

    /// <summary>Cameras draw from the lowest to the highest, each over the ones before.</summary>
    public int Order
    {
        get => order;
        set
        {
            order = value;
            if (!IsRunning)
                return;
            Stage.Screen.Remove(this);
            Stage.Screen.Add(this);
        }
    }

    /// <summary>The layers that the camera shows; null for all of the world, without the interface.</summary>
    public IReadOnlyCollection<string>? Layers { get; set; }

    /// <summary>Whether the camera leaves out the objects of other scenes.</summary>
    public bool ShowsOnlyItsScene { get; set; }

    /// <summary>Something covers the whole screen before it, so it needn't draw.</summary>
    public bool IsCovered { get; set; }

    /// <summary>The same for a part of the screen, in pixels: asked at the last moment before drawing.</summary>
    public Func<Rect>? CoveredArea { get; set; }

    /// <summary>Fills the picture before anything is drawn; null keeps what earlier cameras drew.</summary>
    public Color? Background { get; set; }

    /// <summary>The picture that the camera draws into; null for the screen.</summary>
    public CameraPicture? Target { get; set; }

    /// <summary>The size of what the camera draws, in pixels.</summary>
    public Vector2 PixelSize => Target is { } target
        ? Vector2.Max(Vector2.One, Vector2.Round(target.Size * Stage.Screen.Size.X / 1280))
        : Stage.Screen.Size;

    /// <summary>The area that the camera shows, in the scene's units.</summary>
    public Rect View => Rect.Around(Owner.Position, new Vector2(PixelSize.X / PixelSize.Y, 1) * (2 * HalfHeight));

    /// <summary>Leads from the scene's units to pixels from the lower left corner.</summary>
    public Matrix3x2 ViewMatrix
    {
        get
        {
            var scale = PixelSize.Y / (2 * HalfHeight);
            return Matrix3x2.CreateScale(scale) with { Translation = PixelSize / 2 - Owner.Position * scale };
        }
    }

    /// <summary>Whether the camera shows what an object draws, if it stands in its view.</summary>
    public bool Shows(SceneObject target) => (!ShowsOnlyItsScene || Owner.Scene == target.Scene)
        && (Layers?.Contains(target.Layer) ?? target.Layer != Screen.InterfaceLayer);

    /// <summary>The place in the scene below a point of the screen.</summary>
    public Vector2 ToScene(Vector2 screenPoint) => (screenPoint - PixelSize / 2) * (2 * HalfHeight / PixelSize.Y) + Owner.Position;

    /// <summary>The point of the screen where a place in the scene is seen.</summary>
    public Vector2 ToScreen(Vector2 scenePoint) => Vector2.Transform(scenePoint, ViewMatrix);

    protected override void OnEnable() => Stage.Screen.Add(this);

    protected override void OnDisable() => Stage.Screen.Remove(this);
}
