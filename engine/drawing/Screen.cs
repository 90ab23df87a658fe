using System.Numerics;

namespace Sizzlecrest.Engine.Drawing;

/// <summary>
/// The part of the window in which the game is played, its cameras and the order of the layers.
/// Points on the screen count in pixels from the play area's lower left corner.
/// </summary>
public sealed class Screen
{
    /// <summary>The play area keeps its width between these shares of its height.</summary>
    public const float NarrowestRatio = .46f;
    public const float WidestRatio = 640f / 1136;

    /// <summary>Everything of the interface is drawn on this layer, in the order of the tree.</summary>
    public const string InterfaceLayer = "Interface";

    private readonly List<string> layers = ["", InterfaceLayer];
    private readonly List<Camera> cameras = [];
    private Action<Photo>? photoWishes;

    internal Screen() => Resize(1280, 2272);

    /// <summary>The whole window in pixels.</summary>
    public Vector2 WindowSize { get; private set; }

    /// <summary>The play area within the window, in pixels from the window's lower left corner.</summary>
    public Rect PlayArea { get; private set; }

    /// <summary>The play area's size in pixels.</summary>
    public Vector2 Size => PlayArea.Size;

    /// <summary>Pixels of the play area that a notch or round corners cover at its lower and its upper end; a desktop has none.</summary>
    public (float Bottom, float Top) Cut { get; set; }

    /// <summary>What is left of the play area, in pixels from its lower left corner.</summary>
    public Rect SafeArea => new(0, Cut.Bottom, Size.X, Size.Y - Cut.Bottom - Cut.Top);

    /// <summary>Width divided by height of the play area.</summary>
    public float Ratio => Size.X / Size.Y;

    /// <summary>The running cameras, in the order in which they draw.</summary>
    public IReadOnlyList<Camera> Cameras => cameras;

    /// <summary>The first running camera tagged "MainCamera": the one that shows the world.</summary>
    public Camera? MainCamera => cameras.Find(camera => camera.Owner.Tag == Camera.MainTag);

    /// <summary>The names of the layers, the hindmost first.</summary>
    public IReadOnlyList<string> Layers => layers;

    /// <summary>The play area has a new size.</summary>
    public event Action? Resized;

    /// <summary>Takes a photo of the play area as soon as the next frame has been drawn, and hands it over between two frames.</summary>
    public void TakePhoto(Action<Photo> taken) => photoWishes += taken;

    /// <summary>Who waits for a photo; each gets one.</summary>
    internal Action<Photo>? TakePhotoWishes()
    {
        var wishes = photoWishes;
        photoWishes = null;
        return wishes;
    }

    /// <summary>Names the world's layers, the hindmost first. Objects without a layer lie behind them, the interface before them.</summary>
    public void SetLayers(params ReadOnlySpan<string> names)
    {
        layers.Clear();
        layers.Add("");
        layers.AddRange(names);
        layers.Add(InterfaceLayer);
    }

    /// <summary>Fits the play area into a window, centred.</summary>
    public void Resize(int windowWidth, int windowHeight)
    {
        WindowSize = new(Math.Max(1, windowWidth), Math.Max(1, windowHeight));
        var ratio = Math.Clamp(WindowSize.X / WindowSize.Y, NarrowestRatio, WidestRatio);
        var width = MathF.Round(Math.Min(WindowSize.X, WindowSize.Y * ratio));
        var height = MathF.Round(Math.Min(WindowSize.Y, WindowSize.X / ratio));
        if (new Vector2(width, height) == Size)
        {
            PlayArea = PlayArea with { X = MathF.Floor((WindowSize.X - width) / 2), Y = MathF.Floor((WindowSize.Y - height) / 2) };
            return;
        }
        var corner = (WindowSize - new Vector2(width, height)) / 2;
        PlayArea = new(MathF.Floor(corner.X), MathF.Floor(corner.Y), width, height);
        Resized?.Invoke();
    }

    /// <summary>Whether one object is drawn after another: by layer, by order, then as in the tree.</summary>
    public bool IsInFront(SceneObject one, SceneObject other)
    {
        var byLayer = IndexOf(one.Layer).CompareTo(IndexOf(other.Layer));
        if (byLayer != 0)
            return byLayer > 0;
        return one.Order != other.Order ? one.Order > other.Order : one.ComesAfter(other);
    }

    /// <summary>The place of a layer, from 0 for the hindmost; a name that was never given counts as none.</summary>
    internal int IndexOf(string layer) => Math.Max(0, layers.IndexOf(layer));

    internal void Add(Camera camera)
    {
        var at = cameras.FindIndex(other => other.Order > camera.Order);
        cameras.Insert(at < 0 ? cameras.Count : at, camera);
    }

    internal void Remove(Camera camera) => cameras.Remove(camera);
}
