/*
 * Turns a number of seconds into short texts, each method with its own rounding and its own choice
 * of units. Negative input is raised to 0 before anything is split. FormatWithColon cuts fractions
 * off, FormatTimeWithTotalSeconds rounds up, and the methods that call Rounded go to the nearest
 * second, so one value can read differently from method to method.
 */
namespace Sizzlecrest.Core.Common;

/// <summary>Seconds as short texts. What lies in the past counts as 0.</summary>
public sealed class TimeFormatter
{
    /// <summary>
    /// How many of a unit make one of the next: seconds, minutes, hours. Days have no entry, as
    /// nothing follows them.
    /// </summary>
    private static readonly int[] SizesOfNextUnit = [60, 60, 24];

    /// <summary>
    /// In the order of SizesOfNextUnit, with days last, since one index serves both. Filled when
    /// the formatter is made, whereas methods that name a text directly read it on each call.
    /// </summary>
    private readonly string[] timeAbbrevations =
    [
        ScriptLocalization.GENERAL.SECONDS_ABBREVIATION, ScriptLocalization.GENERAL.MINUTES_ABBREVIATION,
        ScriptLocalization.GENERAL.HOURS_ABBREVIATION, ScriptLocalization.GENERAL.DAYS_ABBREVIATION,
    ];

    private readonly string[] timeAbbreviations3letters =
        [ScriptLocalization.GENERAL.SECONDS_ABBREVIATION_3_LETTERS, ScriptLocalization.GENERAL.MINUTES_ABBREVIATION_3_LETTERS];

    /// <summary>1:15</summary>
    public string FormatWithColon(float value)
    {
        // The cast drops the fraction: 75.9 becomes 75 and gives 1:15. Minutes don't roll over
        // into hours, so 3600 gives 60:00.
        var seconds = (int)Math.Max(0, value);
        return $"{seconds / 60}:{seconds % 60:00}";
    }

    /// <summary>01:01:01, with days in front and fractions behind when there are any.</summary>
    public string FormatTimeWithColonHMS(float value) =>
        TimeSpan.FromMilliseconds(Math.Round(Math.Max(0, (double)value) * 1000)).ToString("c");

    /// <summary>The whole seconds, rounded up.</summary>
    public string FormatTimeWithTotalSeconds(float value) => $"{Math.Ceiling(Math.Max(0, value))}";

    /// <summary>2min 5sec; hours are left out.</summary>
    public string FormatWithSecondsAndMinutesUsing3Letters(float timeInSeconds, int importantDigits)
    {
        var time = Rounded(timeInSeconds);
        var text = $"{time % 60}{timeAbbreviations3letters[0].ToLowerInvariant()}";
        // The second remainder drops whole hours: 3725 seconds are 62 minutes, which leaves 2min
        // 5sec.
        return time < 60 ? text : $"{time / 60 % 60}{timeAbbreviations3letters[1].ToLowerInvariant()} {text}";
    }

    /// <summary>1H 2M, 2M or 45S</summary>
    public string FormatWithHoursMinutesSeconds(float timeInSeconds)
    {
        timeInSeconds = Math.Max(0, timeInSeconds);
        var hours = (int)(timeInSeconds / 3600);
        // Only what the whole hours leave over is counted: 3725 - 3600 = 125 gives 2 minutes.
        // Seconds show up only when hours and minutes are both 0.
        var minutes = (int)((timeInSeconds - 3600 * hours) / 60);
        var text = hours > 0 ? $"{hours}{ScriptLocalization.GENERAL.HOURS_ABBREVIATION} " : "";
        return hours > 0 || minutes > 0
            ? $"{text}{minutes}{ScriptLocalization.GENERAL.MINUTES_ABBREVIATION}"
            : $"{Rounded(timeInSeconds)}{ScriptLocalization.GENERAL.SECONDS_ABBREVIATION}";
    }

    /// <summary>25 min, 2h or 1h 15m</summary>
    public string FormatInMinutes(double timeInSeconds)
    {
        // Seconds are cut off after rounding, then minutes split into hours: 4500 gives 75
        // minutes, so 1 and 15.
        var (hours, minutes) = Math.DivRem(Rounded((float)timeInSeconds) / 60, 60);
        if (hours == 0)
            return $"{minutes} {ScriptLocalization.GENERAL.MINUTES_ABBREVIATION_3_LETTERS}";
        var text = $"{hours}{ScriptLocalization.GENERAL.HOURS_ABBREVIATION}";
        return minutes == 0 ? text : $"{text} {minutes}{ScriptLocalization.GENERAL.MINUTES_ABBREVIATION}";
    }

    /// <summary>1d1h1m1s, each unit followed by the spacing; unless minimal, with all four units.</summary>
    public string FormatWithMaxRangeInDays(float timeInSeconds, bool minimal, string spacing)
    {
        var left = Rounded(timeInSeconds);
        var text = "";
        for (var unit = 0; unit < timeAbbrevations.Length; unit++)
        {
            // The last unit takes all that is left, so days are not limited.
            var size = unit < SizesOfNextUnit.Length ? SizesOfNextUnit[unit] : long.MaxValue;
            // Goes from the smallest unit up and puts each in front: 90061 gives 1s, then 1m1s,
            // 1h1m1s and 1d1h1m1s.
            text = $"{left % size}{timeAbbrevations[unit].ToLowerInvariant()}{spacing}{text}";
            left /= size;
            // Checked after the unit is written, so 0 still gives 0s. Stops only when nothing
            // larger is left, so zeros in between stay: 3600 gives 1h0m0s.
            if (left == 0 && minimal)
                break;
        }
        return text;
    }

    /// <summary>
    /// Halves go to the even neighbour: 2.5 gives 2 and 3.5 gives 4.
    /// </summary>
    private static long Rounded(float seconds) => (long)Math.Round(Math.Max(0, seconds), MidpointRounding.ToEven);
}
