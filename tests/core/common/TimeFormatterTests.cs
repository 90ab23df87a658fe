/*
 * Compares the time labels for the same seconds side by side, since each rounds, carries and drops
 * units in its own way. The abbreviations come from a small language set up for every test.
 */
using Sizzlecrest.Core.Common;
using Sizzlecrest.Localization;

namespace Sizzlecrest.Tests.Core.Common;

public sealed class TimeFormatterTests
{
    private readonly TimeFormatter formatter;

    public TimeFormatterTests()
    {
        // The language is put in place before the formatter is built, so the formatter finds it
        // whenever it reads the texts.
        Translations.Use(new Language("""
            [GENERAL]
            SECONDS_ABBREVIATION = S
            MINUTES_ABBREVIATION = M
            HOURS_ABBREVIATION = H
            DAYS_ABBREVIATION = D
            SECONDS_ABBREVIATION_3_LETTERS = SEC
            MINUTES_ABBREVIATION_3_LETTERS = MIN
            """));
        formatter = new TimeFormatter();
    }

    /// <summary>
    /// Colons cut fractions off, and totals round 2.5 up to 3, while the letters make it 2. At 59.5
    /// the letters carry over to 1min 0sec but the countdown says 60S. The three-letter form drops
    /// hours, so 3725 leaves 2min 5sec. Negative times count as zero.
    /// </summary>
    [Theory]
    [InlineData(75.5f, "1:15", "00:01:15.5000000", "76", "1min 16sec", "1M", "1m16s")]
    [InlineData(9.9f, "0:09", "00:00:09.9000000", "10", "10sec", "10S", "10s")]
    [InlineData(2.5f, "0:02", "00:00:02.5000000", "3", "2sec", "2S", "2s")]
    [InlineData(59.5f, "0:59", "00:00:59.5000000", "60", "1min 0sec", "60S", "1m0s")]
    [InlineData(3725f, "62:05", "01:02:05", "3725", "2min 5sec", "1H 2M", "1h2m5s")]
    [InlineData(90000f, "1500:00", "1.01:00:00", "90000", "0min 0sec", "25H 0M", "1d1h0m0s")]
    [InlineData(0f, "0:00", "00:00:00", "0", "0sec", "0S", "0s")]
    [InlineData(-5f, "0:00", "00:00:00", "0", "0sec", "0S", "0s")]
    public void Each_label_has_its_own_way_with_time(
        float seconds, string colon, string clock, string total, string letters, string countdown, string span)
    {
        Assert.Equal(colon, formatter.FormatWithColon(seconds));
        Assert.Equal(clock, formatter.FormatTimeWithColonHMS(seconds));
        Assert.Equal(total, formatter.FormatTimeWithTotalSeconds(seconds));
        Assert.Equal(letters, formatter.FormatWithSecondsAndMinutesUsing3Letters(seconds, 2));
        Assert.Equal(countdown, formatter.FormatWithHoursMinutesSeconds(seconds));
        Assert.Equal(span, formatter.FormatWithMaxRangeInDays(seconds, minimal: true, ""));
    }

    [Theory]
    [InlineData(1500, "25 MIN")]
    [InlineData(7200, "2H")]
    [InlineData(30000, "8H 20M")]
    public void Long_times_are_told_in_minutes(double seconds, string text) => Assert.Equal(text, formatter.FormatInMinutes(seconds));

    /// <summary>
    /// Without the minimal form leading zero units stay, and the separator follows the last unit
    /// too.
    /// </summary>
    [Fact]
    public void All_units_can_be_asked_for() =>
        Assert.Equal("0d 0h 1m 1s ", formatter.FormatWithMaxRangeInDays(61, minimal: false, " "));
}
