using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Engine.Ui;

/// <summary>
/// The top of an interface: as wide as the screen and always 1280 units wide, however large the window is.
/// Two of its units are one unit of the world.
/// </summary>
public sealed class Canvas : UiGroup
{
    /// <summary>Units, in any window.</summary>
    public const float Width = 1280;

    /// <summary>Units of the scene for one unit of the canvas.</summary>
    public const float Scale = PictureDrawing.WorldScale;

    /// <summary>The canvas above an object, or null.</summary>
    public static Canvas? Of(SceneObject at) => at.GetInParents<Canvas>();

    /// <summary>The camera that shows this canvas, or null.</summary>
    public Camera? Camera => Stage.Screen.Cameras.LastOrDefault(camera => camera.Target is null && camera.Shows(Owner));

    /// <summary>Makes the camera that shows all canvases, over the world.</summary>
    public static SceneObject MakeCamera(string name = "InterfaceCamera")
    {
        var made = new SceneObject(name);
        made.Add<Camera>(camera => (camera.FixedWidth, camera.Layers, camera.Order) = (Width * Scale, [Screen.InterfaceLayer], 100));
        return made;
    }

    protected override void OnCreate()
    {
        Owner.Layer = Screen.InterfaceLayer;
        Owner.LocalScale = new(Scale);
        Stage.Screen.Resized += Fit;
        Fit();
    }

    protected override void OnDestroy() => Stage.Screen.Resized -= Fit;

    private void Fit() => Owner.Require<UiRect>().Size = new(Width, Width / Stage.Screen.Ratio);
}
