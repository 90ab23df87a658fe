using System.Numerics;
using System.Text.Json;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Ui;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Fortune.Views;

/// <summary>The pictures of the theatre, each where it belongs in a window of 9:16.</summary>
internal static class TheatrePieces
{
    public const float Height = 2272;
    private const string Folder = "Cof/Theatre/";

    /// <summary>From the left and from the top, width and height.</summary>
    private static readonly Lazy<Dictionary<string, float[]>> Places =
        new(() => JsonSerializer.Deserialize<Dictionary<string, float[]>>(Stage.Current.Assets.Text(Folder + "places"))!);

    public static string Path(string name) => Folder + name;

    /// <param name="name">The picture, and its place unless another one is named.</param>
    /// <param name="pivot">The point around which it turns and grows.</param>
    /// <param name="place">Where it hangs, for pictures that are there several times.</param>
    public static SceneObject Piece(string name, Vector2? pivot = null, string? place = null)
    {
        var (size, held) = (Places.Value[place ?? name], pivot ?? Align.Centre);
        return Picture(Path(name)).Sized(size[2], size[3]).At(Align.Centre).With<UiRect>(rect =>
        {
            rect.Pivot = held;
            rect.AnchoredPosition = new(size[0] + size[2] * held.X - Canvas.Width / 2, Height / 2 - size[1] - size[3] * (1 - held.Y));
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
