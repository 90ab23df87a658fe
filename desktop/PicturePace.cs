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

    private const double LongestNap = .5;

    private readonly Stage stage;
    private double restsFrom;
    private int missing;
    private double due;
    private int turnsPerSecond = Enough;

    /// <summary>The share of a slow picture's time in which nothing is done.</summary>
    private double nap = LongestNap;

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

    /// <summary>Whether the driver waits for the screen before it shows the next picture.</summary>
    public bool HasDriverThatWaits { get; init; } = true;

    /// <summary>How often the screen turns in a second, as the system tells it: a whole number, and 0 if it doesn't know.</summary>
    public int ScreenRate
    {
        // 59 can mean 59.94, and a pace below the screen's would stutter. One above it only waits for the driver, if that does.
        set => turnsPerSecond = value <= 0 ? Enough : HasDriverThatWaits ? value + 1 : value;
    }

    /// <summary>How many turns of the screen the next picture lasts.</summary>
    public int Turns => Math.Max(1, turnsPerSecond / Enough) * (IsSlow ? 2 : 1);

    /// <summary>How many pictures a second are worth showing now.</summary>
    public double PicturesPerSecond => (double)turnsPerSecond / Turns;

    /// <summary>A screen of 30 turns has none to leave out.</summary>
    private bool IsSlow => turnsPerSecond > Enough / 2 + 1 && !(stage.HasFocus && stage.Time.UnscaledNow < restsFrom);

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
        var spare = SpareAt(Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency);
        if (spare > 0)
            Thread.Sleep((int)(spare * 1000));
    }

    /// <param name="now">When the last picture was shown, in seconds.</param>
    /// <returns>How many seconds are left until the next one has to be begun.</returns>
    internal double SpareAt(double now)
    {
        var length = 1 / PicturesPerSecond;
        due += length;
        var spare = due - now;
        if (spare is >= .002 and < 1)
            return spare;
        // The driver waits for the screen itself, and a sleep could miss its turn. Between slow pictures there is time for one: how much
        // of it drawing needs, only a picture that comes too late tells.
        due = now;
        var isLate = spare <= -.002;
        nap = !IsSlow ? LongestNap : isLate ? nap / 2 : Math.Min(LongestNap, nap + .0001);
        return IsSlow && !isLate ? nap * length : 0;
    }

    private void StayAwake() => restsFrom = stage.Time.UnscaledNow + SecondsUntilRest;
}
