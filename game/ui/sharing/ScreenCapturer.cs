using System.Numerics;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Ui.Sharing;

/// <summary>A framed picture of the screen.</summary>
/// <param name="Picture">What it shows.</param>
/// <param name="File">Where it lies; null when it couldn't be written.</param>
public sealed record CapturedScreen(Photo Picture, string? File);

/// <summary>Takes a picture of the screen, puts it into a frame and writes it as a file, while the game goes on.</summary>
public sealed class ScreenCapturer(IResourcesLoader resourcesLoader)
{
    private readonly Subject<CapturedScreen> screenCaptured = new();
    private string fileName = "";
    private string framePath = "";
    private Rect opening;

    /// <summary>Once for each capture: when its file has been written, or nothing more can be tried.</summary>
    public IObservable<CapturedScreen> ScreenCapturedStream => screenCaptured.AsObservable();

    /// <param name="fileName">Among the player's pictures, or else beside the progress; takes the place of an earlier one.</param>
    /// <param name="framePath">The frame, drawn around a hole.</param>
    /// <param name="screenshotSize">How large the screen's picture becomes, in units of the frame.</param>
    /// <param name="screenShotAnchorPosition">Its lower left corner, from that of the frame.</param>
    public void Initialize(string fileName, string framePath, Vector2 screenshotSize, Vector2 screenShotAnchorPosition) =>
        (this.fileName, this.framePath, opening) = (fileName, framePath, new(screenShotAnchorPosition, screenshotSize));

    /// <summary>Pictures the next frame, with everything that is drawn in it.</summary>
    public void Capture()
    {
        var stage = Stage.Current;
        var (name, place, frame) = (fileName, opening, resourcesLoader.LoadSprite(framePath)!);
        stage.Screen.TakePhoto(photo => ObservableHelpers.FromBeside(() =>
        {
            var framed = photo.Framed(frame, place);
            return new CapturedScreen(framed, Write(framed.ToPng(), name, stage.Device));
        }).Subscribe(screenCaptured.OnNext));
    }

    private static string? Write(byte[] picture, string name, IDevice device)
    {
        foreach (var folder in new[] { device.PicturesFolder, device.DataFolder }.Distinct())
        {
            try
            {
                var file = Path.Combine(folder, name);
                Disk.WriteAll(file, picture);
                return file;
            }
            catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
            {
                Log.Error($"The picture can't be written: {fault.Message}");
            }
        }
        return null;
    }
}
