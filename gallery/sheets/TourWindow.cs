using Microsoft.Xna.Framework;
using Sizzlecrest.Desktop;
using Sizzlecrest.Engine;

namespace Sizzlecrest.Gallery.Sheets;

/// <summary>Some seconds pass, and if it has a name, a photo is taken after them.</summary>
internal readonly record struct Stop(string? Name, double Seconds);

/// <summary>Takes a photo at every stop of a tour. Between them time runs as fast as it can be turned, and nothing is drawn.</summary>
internal sealed class TourWindow(Stage stage, (int Width, int Height) size, ContactSheets sheets) : StageWindow(stage, "Tour", size)
{
    private const double Frame = 1 / 60d;
    private const double UnseenFrame = 1 / 20d;
    private const int FramesAtOnce = 10;
    private const int UnseenFramesAtOnce = 3;
    private const int SettledPhotos = 3;
    private Stop stop;
    private double until;
    private int settled;

    /// <summary>Each stop is made when it is asked for.</summary>
    public IEnumerator<Stop> Tour { get; set; } = null!;

    public Stage Visited => Stage;

    protected override bool HasFocus => true;

    private bool IsUnderWay => Stage.Time.UnscaledNow < until;

    protected override void Update(GameTime gameTime)
    {
        if (!IsUnderWay && stop.Name is null)
            GoOn();
        var (frames, length) = stop.Name is null ? (UnseenFramesAtOnce, UnseenFrame) : (FramesAtOnce, Frame);
        for (var frame = 0; frame < frames && IsUnderWay; frame++)
            Stage.RunFrame(length);
        if (!IsUnderWay)
            Stage.RunFrame(0);
        ExitIfTold();
    }

    protected override bool BeginDraw()
    {
        // The chef has his own photo taken, which is over soon.
        if ((IsUnderWay || stop.Name is null) && !Stage.Screen.Cameras.Any(camera => camera.Target is not null))
            return false;
        Pace.NoteChange();
        return base.BeginDraw();
    }

    protected override void Draw(GameTime gameTime)
    {
        base.Draw(gameTime);
        if (IsUnderWay || stop.Name is null)
            return;
        settled = Renderer.IsSettled ? settled + 1 : 0;
        if (settled < SettledPhotos)
            return;
        sheets.Add(stop.Name!, Renderer.TakePhoto().Pixels);
        (stop, settled) = (default, 0);
    }

    private void GoOn()
    {
        if (!Tour.MoveNext())
        {
            Exit();
            return;
        }
        stop = Tour.Current;
        until = Stage.Time.UnscaledNow + stop.Seconds;
    }
}
