using System.Diagnostics;
using Sizzlecrest.Engine;

namespace Sizzlecrest.Desktop;

/// <summary>
/// Says when the window needs another picture: 60 a second or a few more, half of them in a kitchen that nobody touches or that
/// goes on beside another window, and none as long as nothing changes. All last equally many turns of the screen, so that what
/// moves doesn't stutter.
/// </summary>
public sealed class PicturePace
{
    private const double SecondsUntilRest = 30;

    /// <summary>So many pictures a second look smooth.</summary>
    private const int Enough = 60;

    /// <summary>What a change has uncovered is painted first, and then once more as sharp as it gets.</summary>
    private const int PicturesAfterChange = 10;

    private readonly Stage stage;
    private double restsFrom;
    private int missing;
    private double due;
    private int turnsPerSecond = Enough;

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

    /// <summary>How often the screen turns in a second, as the system tells it: rounded down, and 0 if it doesn't know.</summary>
    public int ScreenRate
    {
        // 59 can mean 59.94, and a pace below the screen's would stutter. The usual rates are multiples of three.
        set => turnsPerSecond = value > 0 ? (value + 2) / 3 * 3 : Enough;
    }

    /// <summary>How many turns of the screen the next picture lasts.</summary>
    public int Turns => Math.Max(1, turnsPerSecond / Enough) * (IsSlow ? 2 : 1);

    /// <summary>How many pictures a second are worth showing now.</summary>
    public double PicturesPerSecond => (double)turnsPerSecond / Turns;

    /// <summary>A screen of 30 turns has none to leave out.</summary>
    private bool IsSlow => turnsPerSecond > Enough / 2 && !(stage.HasFocus && stage.Time.UnscaledNow < restsFrom);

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
        var length = 1 / PicturesPerSecond;
        due += length;
        var spare = due - now;
        // Where the driver waits for the screen itself, a short sleep could miss its turn. There is time for one between slow pictures,
        // unless they take longer than they should.
        if (spare is < .002 or >= 1)
        {
            due = now;
            spare = IsSlow && spare > -.002 ? length / 2 : 0;
        }
        if (spare > 0)
            Thread.Sleep((int)(spare * 1000));
    }

    private void StayAwake() => restsFrom = stage.Time.UnscaledNow + SecondsUntilRest;
}
