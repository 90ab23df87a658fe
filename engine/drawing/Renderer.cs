using System.Numerics;

namespace Sizzlecrest.Engine.Drawing;

/// <summary>Draws what the cameras of a stage see.</summary>
public sealed class Renderer(Stage stage, IGraphics graphics)
{
    private readonly DrawList list = new(new Atlas(graphics));
    private readonly DrawingOrder drawingOrder = new(stage);

    /// <summary>Draws one frame, camera by camera.</summary>
    public void Draw()
    {
        foreach (var camera in stage.Screen.Cameras)
            Draw(camera);
    }

    private void Draw(Camera camera)
    {
        list.Clear();
        var view = camera.ViewMatrix;
        drawingOrder.Update();
        if (camera.Background is { } background)
        {
            list.Matrix = Matrix3x2.Identity;
            list.AddRect(new(Vector2.Zero, camera.PixelSize), background);
        }
        foreach (ref readonly var entry in drawingOrder.Entries)
        {
            if (!entry.IsSeenBy(camera))
                continue;
            var drawable = entry.Drawable;
            var group = drawingOrder.StateOf(entry, view);
            var color = drawable.Tint * group.Color;
            var alpha = drawable.Alpha * group.Alpha;
            if (alpha < 1)
                color = color.WithAlpha(color.Alpha * alpha);
            if (color.A == 0 || group.Clip is { IsEmpty: true })
                continue;
            list.SetClip(group.Clip);
            list.Matrix = drawable.Owner.Matrix * view;
            list.Color = color;
            list.Glows = false;
            drawable.Draw(list);
        }
        list.CloseCall();
        graphics.Draw(new DrawPass(0, stage.Screen.PlayArea), list.Vertices, list.VertexCount, list.Calls);
    }
}
