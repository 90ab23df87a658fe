using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Tutorial;

/// <summary>Somebody who plays for the first time, and what happened to him.</summary>
internal sealed class Newcomer(TestGame game)
{
    private readonly GuidedPlayer player = new(game.Stage, game.Composition);

    /// <summary>Seconds for each thing to read.</summary>
    public double ReadingTime { get => player.ReadingTime; set => player.ReadingTime = value; }

    /// <summary>The most seconds in which there was nothing to do, and where.</summary>
    public (double Seconds, string? Step) LongestWait { get; private set; }

    /// <summary>The steps in which something was to be done or awaited.</summary>
    public List<string> Seen { get; } = [];

    public string? Step => player.Step;

    public bool IsDone => player.IsDone;

    private double Now => game.Stage.Time.UnscaledNow;

    /// <summary>Plays on until this holds.</summary>
    public void PlayUntil(Func<bool> holds, double atMost = 900)
    {
        var (start, busy) = (Now, Now);
        while (!holds())
        {
            if (Now > start + atMost)
                Assert.Fail($"Stuck at {Step}.\n{game.Texts}\n{string.Join('\n', game.Reports.Errors)}\n{string.Join('\n', game.LogLines)}");
            if (Step is { } step && Seen.LastOrDefault() != step)
                Seen.Add(step);
            var hasToWait = player.IsBlocked;
            foreach (var wait in player.Act())
                game.Run(wait);
            if (hasToWait && Now - busy > LongestWait.Seconds)
                LongestWait = (Now - busy, Step);
            if (!hasToWait)
                busy = Now;
        }
    }
}
