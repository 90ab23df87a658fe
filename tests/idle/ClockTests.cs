/*
 * Checks how the date, game time, absences and countdowns follow two separate inputs: the device's
 * uptime, which a test moves by hand, and the frames run on the stage. The test class itself plays
 * the server and the application's events, so the constructor hands `this` to both the internal
 * timer and the clock. The timer builds the current date from a fetched date plus uptime; the
 * clock uses that timer and the focus stream to work out time away. Running a frame leaves the
 * uptime where it is, so a test that needs both moves them together through RunSeconds.
 */
using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Idle;

public sealed class ClockTests : StageTest, IApplicationEventsManager, IServerDateSource
{
    private readonly Subject<bool> focus = new();
    private readonly InternalTimer internalTimer;
    private readonly TimeManager clock;
    /// <summary>
    /// Read anew at every RequestDate, so a test can change the answer between two fetches: text is
    /// passed on as the header, and the word unreachable becomes a failed request.
    /// </summary>
    private string? dateHeader = "Wed, 21 Oct 2026 07:28:00 GMT";

    public ClockTests()
    {
        device.Uptime = 1999.9;
        internalTimer = new InternalTimer(new TimeToolsTimeAdapter(() => device.Uptime), this);
        clock = stage.Scenes.Lasting.Add(TimeManager.Build()).Require<TimeManager>();
        clock.ConstructWithInjection(this, internalTimer);
    }

    public IObservable<bool> ApplicationFocusStream => focus;

    public IObservable<Unit> ApplicationQuitStream => Observable.Never<Unit>();

    public IObservable<string?> RequestDate() =>
        dateHeader == "unreachable" ? Observable.Throw<string?>(new HttpRequestException("refused")) : Observable.Return(dateHeader);

    [Theory]
    [InlineData("unreachable", "Internal timer could not fetch data from server: refused")]
    [InlineData("yesterday, more or less", "The server's date can't be read: 'yesterday, more or less'")]
    [InlineData(null, "The server's date can't be read: ''")]
    public void The_date_is_the_servers_carried_on_by_the_uptime(string? brokenAnswer, string error)
    {
        // Before the first fetch there is no server date to build on, so the current date lies in
        // year 1.
        Assert.Equal(1, internalTimer.CurrentDateTime.Year);
        var answers = 0;
        internalTimer.FetchDateTimeFromServer().Subscribe(_ => answers++);
        device.Uptime += 61;
        // 07:28:00 from the header plus 61 seconds of uptime, without asking the server again.
        Assert.Equal(new DateTime(2026, 10, 21, 7, 29, 1, DateTimeKind.Utc), internalTimer.CurrentDateTime);

        dateHeader = brokenAnswer;
        internalTimer.FetchDateTimeFromServer().Subscribe(_ => answers++);
        // A failed fetch keeps the date of the good one and emits no answer, so the count stays at
        // 1. DateTime equality ignores Kind, so none is given here.
        Assert.Equal(new DateTime(2026, 10, 21, 7, 28, 0), internalTimer.GameLoadDate);
        Assert.Equal(1, answers);
        ExpectErrors(error);
    }

    /// <summary>
    /// The server says 07:28. A save from 06:28 gives 3600 seconds; one from 08:28 lies in the
    /// future and gives 0 rather than -3600. A date in year 1 gives 0 instead of two thousand
    /// years, and so does a missing record.
    /// </summary>
    [Theory]
    [InlineData("2026-10-21T06:28:00", 3600)]
    [InlineData("2026-10-21T08:28:00", 0)]
    [InlineData("0001-01-01T00:30:00", 0)]
    [InlineData(null, 0)]
    public void Time_away_is_measured_against_the_saved_date(string? saved, double elapsed)
    {
        internalTimer.FetchDateTimeFromServer().Subscribe();
        if (saved is not null)
        {
            clock.LoadSharedTimeData(new(500, DateTime.Parse(saved)));
            clock.LoadCountryTimeData(new(200, DateTime.Parse(saved)));
        }
        clock.Initialize();
        Assert.Equal((elapsed, elapsed), (clock.TimeElapsedFromLastSession, clock.TimeElapsedFromLastSessionInCountry));
        Assert.Equal(saved is null ? (0, 0) : (500, 200), (clock.TimeSpentInGame, clock.TimeSpentInCountry));
    }

    [Fact]
    public void A_pause_stops_game_time_but_not_the_time_played()
    {
        var updates = 0;
        using var subscription = clock.UpdateStream.Subscribe(_ => updates++);
        clock.DeltaTimeFactor = 2;
        stage.RunFrame(.1);
        Assert.Equal(.2f, clock.DeltaTime);
        clock.SetTimePaused(true);
        // Pausing is a flag and not a count: after two pauses a single resume is enough.
        clock.SetTimePaused(true);
        stage.RunFrame(.1);
        Assert.Equal(0, clock.DeltaTime);
        clock.SetTimePaused(false);
        stage.RunFrame(.1);
        Assert.Equal(.2f, clock.DeltaTime);
        // Three frames of .1 make .3, so neither the factor of 2 nor the pause touches the session
        // time. The update stream ticks in the paused frame too.
        Assert.Equal(.3, clock.CurrentSessionTime, 6);
        Assert.Equal(3, updates);
    }

    [Fact]
    public void Time_in_the_background_is_told_once_when_the_focus_returns()
    {
        var seconds = new List<double>();
        clock.Initialize();
        using var subscription = clock.TimeSpentInBackgroundStream.Subscribe(seconds.Add);
        // No absence came before this first focus, so it yields 0.
        focus.OnNext(true);
        focus.OnNext(false);
        device.Uptime += 90;
        focus.OnNext(true);
        Assert.Equal([0, 90], seconds);

        // The machine sleeps while the window keeps the focus.
        device.Uptime += 30;
        stage.RunFrame(.02);
        device.Uptime += 3600;
        stage.RunFrame(.02);
        stage.RunFrame(.02);
        // The gap of 30 seconds adds no entry, the one of 3600 does, and the frame after it
        // doesn't tell it again.
        Assert.Equal([0, 90, 3600], seconds);
    }

    [Fact]
    public void A_nap_is_one_absence_whatever_happens_meanwhile()
    {
        var seconds = new List<double>();
        internalTimer.FetchDateTimeFromServer().Subscribe();
        clock.Initialize();
        using var subscription = clock.TimeSpentInBackgroundStream.Subscribe(seconds.Add);
        stage.RunFrame(.02);
        var asleepFrom = internalTimer.CurrentDateTime;
        clock.SetTimePaused(true);
        device.Uptime += 30;
        stage.RunFrame(.02);
        focus.OnNext(false);
        device.Uptime += 600;
        focus.OnNext(true);
        device.Uptime += 3600;
        stage.RunFrame(.02);
        // Only offline income counts from there: days and free spins go on.
        Assert.Equal((asleepFrom, asleepFrom.AddSeconds(4230)), (clock.SaveTimeCountryData().CountrySaveDate, clock.SaveTimeSharedData().GameSaveDate));
        Assert.Empty(seconds);

        clock.SetTimePaused(false);
        stage.RunFrame(.02);
        // 30 + 600 + 3600 = 4230: what passed during the pause is held back, even across the
        // change of focus, and then told as one sum.
        Assert.Equal([4230], seconds);
        Assert.Equal(internalTimer.CurrentDateTime, clock.SaveTimeCountryData().CountrySaveDate);
        // The window is closed while another one has the focus.
        focus.OnNext(false);
        device.Uptime += 90;
        // While an absence is still untold, the country's save date stays at its beginning, so the
        // 90 seconds can still be measured at the next start.
        Assert.Equal(asleepFrom.AddSeconds(4230), clock.SaveTimeCountryData().CountrySaveDate);
    }

    [Fact]
    public void A_countdown_ends_a_frame_after_it_reached_zero_and_can_start_again_from_its_end()
    {
        var left = new List<double>();
        var ends = 0;
        var timer = clock.TimersHolder.CharacterIdleTimer;
        stage.RunFrame(.25);
        timer.Initialize(clock, 1, () =>
        {
            if (++ends < 2)
                timer.StartCountdown();
        });
        timer.StartCountdown();
        for (var i = 0; i < 4; i++)
        {
            // Read before the frame runs. The start has already taken .25 off the full second, so
            // the fourth reading shows zero and the fourth frame brings the end, whose callback
            // starts the next countdown.
            left.Add(timer.TimeLeft);
            stage.RunFrame(.25);
        }
        Assert.Equal([.75, .5, .25, 0], left);
        Assert.Equal((1, .75, true), (ends, timer.TimeLeft, timer.IsRunning));

        stage.RunFrame(.25);
        // Starting a running countdown begins it anew: the frame above left .5 and the next would
        // leave .25, yet .75 is read.
        timer.StartCountdown();
        stage.RunFrame(.25);
        Assert.Equal((1, .75), (ends, timer.TimeLeft));
        timer.DisableCountdown();
        stage.RunFrame(.25);
        Assert.Equal((1, .75, false), (ends, timer.TimeLeft, timer.IsRunning));
    }

    [Fact]
    public void A_real_time_countdown_goes_on_in_the_background()
    {
        device.Uptime = 2000;
        using var tracker = new RealtimeTimeTracker(internalTimer);
        var ends = 0;
        tracker.StartCountdown(3).Subscribe(_ => { }, () => ends += 100);
        // The second start replaces the first, whose completion would show as 100 in the count.
        tracker.StartCountdown(3).Subscribe(_ => { }, () => ends++);
        RunSeconds(3.5);
        // At zero the countdown isn't over yet; completion comes once the time left has dropped to
        // -1.
        Assert.Equal((0, 0), (ends, tracker.TimeLeft));
        RunSeconds(1);
        Assert.Equal((1, -1), (ends, tracker.TimeLeft));

        tracker.StartCountdown(60).Subscribe(_ => { }, () => ends++);
        focus.OnNext(false);
        device.Uptime += 100;
        // Whoever ends the game now doesn't come back to it first.
        Assert.Equal((1, -40), (ends, tracker.TimeLeft));
        focus.OnNext(true);
        // The time left follows the uptime at once, 60 - 100 = -40, but completion waits for
        // frames: the returning focus alone doesn't bring it.
        Assert.Equal((1, -40), (ends, tracker.TimeLeft));
        RunSeconds(1.5);
        Assert.Equal(2, ends);

        // Beside another window the frames go on: no second counts twice, however often the player looks back.
        tracker.StartCountdown(60).Subscribe(_ => { }, () => ends++);
        for (var i = 0; i < 20; i++)
        {
            focus.OnNext(i % 2 > 0);
            RunSeconds(1);
        }
        Assert.Equal((2, 40), (ends, tracker.TimeLeft));

        // Replaces the countdown that still had 40 seconds left. Otherwise the jump of 4000 would
        // end both and the count would be 4.
        tracker.StartCountdown(3600).Subscribe(_ => { }, () => ends++);
        device.Uptime += 4000;
        RunSeconds(2.5);
        Assert.Equal(3, ends);
    }

    /// <summary>
    /// Moves uptime and frames together in steps of .25, the uptime first so that the frame already
    /// sees it. Other lengths are rounded up: 1.1 takes five steps. The tolerance keeps a tiny
    /// rounding remainder from adding one more.
    /// </summary>
    private void RunSeconds(double seconds)
    {
        for (var left = seconds; left > 1e-6; left -= .25)
        {
            device.Uptime += .25;
            stage.RunFrame(.25);
        }
    }
}
