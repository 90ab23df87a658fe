using System.Diagnostics;
using Sizzlecrest.Engine;

namespace Sizzlecrest.Desktop;

/// <summary>
/// Says when the window needs another picture: 60 a second at most, half of them in a kitchen that nobody touches or that
/// goes on beside another window, and none as long as nothing changes.
/// </summary>
public sealed class PicturePace
{
    private const double SecondsUntilRest = 30;

    /// <summary>What a change has uncovered is painted first, and then once more as sharp as it gets.</summary>
    private const int PicturesAfterChange = 10;

    private readonly Stage stage;
    private double restsFrom;
    private int missing;
    private double due;

    public PicturePace(Stage stage)
    {
        this.stage = stage;
        stage.Fingers.Pressed += _ => StayAwake();
        stage.Fingers.Released += _ => StayAwake();
        stage.Fingers.Wheeled += (_, _) => StayAwake();
        StayAwake();
        NoteChange();
    }

    /// <summary>Says whether nothing is on the screen but what moves by itself all day.</summary>
    public Func<bool> IsQuiet { get; set; } = static () => false;

    /// <summary>How many pictures a second are worth showing now.</summary>
    public int PicturesPerSecond => stage.HasFocus && stage.Time.UnscaledNow < restsFrom ? 60 : 30;

    /// <summary>The window was uncovered or has another size.</summary>
    public void NoteChange() => missing = PicturesAfterChange;

    /// <summary>Asked once after each turn of the stage.</summary>
    public bool NeedsPicture()
    {
        if (stage.Fingers.Down.Count > 0 || stage.Keyboard.WasUsed || !IsQuiet())
            StayAwake();
        if (!stage.IsStill)
            NoteChange();
        if (missing == 0)
            return false;
        missing--;
        return true;
    }

    /// <summary>Waits for the next picture's turn.</summary>
    internal void Wait()
    {
        var now = Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;
        due += 1d / PicturesPerSecond;
        // Where the driver waits for the screen itself, a short sleep could miss its turn.
        if (due - now is >= .002 and < 1 and var spare)
            Thread.Sleep((int)(spare * 1000));
        else
            due = now;
    }

    private void StayAwake() => restsFrom = stage.Time.UnscaledNow + SecondsUntilRest;
}
