using System.Diagnostics;
using System.Numerics;
using Sizzlecrest.Desktop;
using Sizzlecrest.Engine.Input;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Desktop;

public sealed class PicturePaceTests : StageTest
{
    private readonly PicturePace pace;
    private bool isQuiet = true;

    public PicturePaceTests() => pace = new(stage) { IsQuiet = () => isQuiet };

    private int Pictures(double seconds)
    {
        var shown = 0;
        for (var left = seconds; left > .01; left -= .1)
        {
            stage.RunFrame(.1);
            shown += pace.NeedsPicture() ? 1 : 0;
        }
        return shown;
    }

    [Fact]
    public void Half_the_pictures_do_in_a_kitchen_that_nobody_touches()
    {
        var wakes = new Action[]
        {
            () => { },
            () =>
            {
                stage.Fingers.Press(Vector2.One);
                stage.Fingers.Release();
            },
            () => stage.Fingers.Wheel(Vector2.One, 1),
            () => stage.Keyboard.Press(Key.Other),
            () => isQuiet = false,
        };
        foreach (var wake in wakes)
        {
            wake();
            Pictures(.1);
            isQuiet = true;
            Assert.Equal(60, pace.PicturesPerSecond);
            Pictures(29);
            Assert.Equal(60, pace.PicturesPerSecond);
            Pictures(1.5);
            Assert.Equal(30, pace.PicturesPerSecond);
        }
        stage.Fingers.Press(Vector2.One);
        Pictures(60);
        Assert.Equal(60, pace.PicturesPerSecond);
    }

    /// <summary>Systems leave out what comes after the point: 59 can mean 59.94.</summary>
    [Theory]
    [InlineData(60, 1, 2)]
    [InlineData(59, 1, 2)]
    [InlineData(50, 1, 2)]
    [InlineData(30, 1, 1)]
    [InlineData(75, 1, 2)]
    [InlineData(100, 1, 2)]
    [InlineData(119, 2, 4)]
    [InlineData(144, 2, 4)]
    [InlineData(164, 2, 4)]
    [InlineData(239, 4, 8)]
    [InlineData(360, 6, 12)]
    [InlineData(0, 1, 2)]
    public void Each_picture_lasts_as_many_turns_of_the_screen_as_leave_sixty_a_second(int screenRate, int turns, int turnsAtRest)
    {
        pace.ScreenRate = screenRate;
        Assert.Equal(turns, pace.Turns);
        Pictures(31);
        Assert.Equal(turnsAtRest, pace.Turns);
    }

    [Theory]
    [InlineData(60, 60)]
    [InlineData(120, 60)]
    [InlineData(0, 60)]
    public void Where_nothing_waits_for_the_screen_no_picture_comes_too_many(int toldRate, double picturesPerSecond) =>
        Assert.Equal(picturesPerSecond, new PicturePace(stage) { HasDriverThatWaits = false, ScreenRate = toldRate }.PicturesPerSecond);

    /// <summary>Here the driver shows a picture at the screen's next turn but one, or later, and lets nobody go on before.</summary>
    [Theory]
    [InlineData(60, 60, .004)]
    [InlineData(60, 60, .018)]
    [InlineData(60, 60, .028)]
    [InlineData(59, 59.94, .004)]
    [InlineData(99, 99.98, .004)]
    [InlineData(174, 174.96, .004)]
    public void At_rest_all_pictures_last_equally_long(int toldRate, double rate, double work)
    {
        pace.ScreenRate = toldRate;
        Pictures(31);
        var (now, shown, uneven) = (0d, 0d, 0);
        for (var picture = 0; picture < 1000; picture++)
        {
            now += Math.Max(0, pace.SpareAt(now)) + work;
            var turn = Math.Max(shown + pace.Turns, Math.Ceiling(now * rate));
            uneven += turn > shown + pace.Turns ? 1 : 0;
            (now, shown) = (turn / rate, turn);
        }
        // How much time drawing needs has to be found out first.
        Assert.InRange(uneven, 0, 5);
    }

    [Fact]
    public void Whoever_draws_slowly_does_not_wait_as_well()
    {
        Pictures(31);
        var waited = TimeSpan.Zero;
        for (var picture = 0; picture < 6; picture++)
        {
            Thread.Sleep(50);
            var start = Stopwatch.GetTimestamp();
            pace.Wait();
            waited += Stopwatch.GetElapsedTime(start);
        }
        Assert.InRange(waited.TotalMilliseconds, 0, 50);
    }

    [Fact]
    public void Without_focus_there_are_pictures_only_of_what_changes()
    {
        Assert.Equal(20, Pictures(2));
        stage.SetFocus(false);
        Pictures(2);
        Assert.Equal(0, Pictures(60));
        foreach (var change in new[] { pace.NoteChange, () => stage.Post(() => { }) })
        {
            change();
            Assert.InRange(Pictures(2), 1, 12);
            Assert.Equal(0, Pictures(60));
        }
        stage.RunsUnattended = () => true;
        Assert.Equal((20, 30), (Pictures(2), pace.PicturesPerSecond));
        stage.SetFocus(true);
        Assert.Equal(20, Pictures(2));
    }
}
