using System.Numerics;
using System.Text.Json;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Fortune.Views;

/// <summary>The pictures of the theatre, each where it belongs in a window of 9:16.</summary>
internal static class TheatrePieces
{
    public const float Height = 2272;
    public const float LittleSize = 470;
    private const string Folder = "Cof/Theatre/";

    /// <summary>From the left and from the top, width and height.</summary>
    private static readonly Lazy<Dictionary<string, float[]>> Places =
        new(() => Stage.Current.Assets.Read(Folder + "places", static text => JsonSerializer.Deserialize<Dictionary<string, float[]>>(text)!));

    public static string Path(string name) => Folder + name;

    /// <param name="name">The picture, and its place unless another one is named.</param>
    /// <param name="pivot">The point around which it turns and grows.</param>
    /// <param name="place">Where it hangs, for pictures that are there several times.</param>
    public static SceneObject Piece(string name, Vector2? pivot = null, string? place = null) =>
        Piece(name, place ?? name, new(Canvas.Width, Height), pivot ?? Align.Centre);

    /// <summary>A part of the little theatre in the menu, which is drawn on a canvas of its own.</summary>
    public static SceneObject LittlePiece(string name, Vector2? pivot = null) => Piece(name, name, new(LittleSize), pivot ?? Align.Centre);

    private static SceneObject Piece(string name, string place, Vector2 canvas, Vector2 pivot)
    {
        var size = Places.Value[place];
        return Picture(Path(name)).Sized(size[2], size[3]).At(Align.Centre).With<UiRect>(rect =>
        {
            rect.Pivot = pivot;
            rect.AnchoredPosition = new(size[0] + size[2] * pivot.X - canvas.X / 2, canvas.Y / 2 - size[1] - size[3] * (1 - pivot.Y));
        });
    }
}

/// <summary>As large as the window, in units that let the whole stage be seen: a low window shows it smaller, and more beside it.</summary>
internal sealed class TheatreRoom : Component
{
    private UiRect window = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        window = Owner.Parent!.Require<UiRect>();
        window.Resized += Fit;
        Fit();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        window.Resized -= Fit;
    }

    private void Fit()
    {
        var scale = Math.Min(1, window.Height / TheatrePieces.Height);
        Owner.LocalScale = new(scale);
        Owner.Require<UiRect>().Size = window.Size / scale;
    }
}
