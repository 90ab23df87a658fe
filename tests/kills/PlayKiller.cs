using System.Diagnostics;
using System.Globalization;

namespace Sizzlecrest.Tests.Kills;

/// <summary>Kills games that are played as people do, and looks what is gone at the next start.</summary>
internal static class PlayKiller
{
    private const int Lanes = 10;
    private const double MostSecondsLost = 15;
    private const double OldestLostPurchase = 5;

    /// <summary>What a player had after so many seconds of play.</summary>
    private readonly record struct Moment(double Seconds, int Purchases);

    private readonly record struct Loss(double Seconds, double PurchaseAge);

    /// <param name="kills">How many games there are.</param>
    /// <param name="longest">Each is killed within so many seconds.</param>
    /// <returns>How many lost too much.</returns>
    public static int Run(int kills, double longest)
    {
        var losses = Enumerable.Range(0, kills).AsParallel().WithDegreeOfParallelism(Lanes).WithMergeOptions(ParallelMergeOptions.NotBuffered)
            .Select(_ => Kill(Random.Shared.NextDouble() * longest)).ToList();
        Console.WriteLine(FormattableString.Invariant(
            $"Killed {kills} games at play: {losses.Average(loss => loss.Seconds):0.0} s were lost on average, {losses.Max(loss => loss.Seconds):0.0} s at most; the oldest lost purchase was {losses.Max(loss => loss.PurchaseAge):0.0} s old."));
        return losses.Count(loss => loss.Seconds > MostSecondsLost || loss.PurchaseAge > OldestLostPurchase);
    }

    private static Loss Kill(double after)
    {
        var folder = Directory.CreateTempSubdirectory("sizzlecrest-kills-").FullName;
        var played = Play(folder, after);
        var (last, found) = (played[^1], Play(folder, 0)[0]);
        Directory.Delete(folder, recursive: true);
        var lostPurchase = played.Find(moment => moment.Purchases > found.Purchases);
        return new(last.Seconds - found.Seconds, lostPurchase == default ? 0 : last.Seconds - lostPurchase.Seconds);
    }

    private static List<Moment> Play(string folder, double seconds)
    {
        using var game = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, ["--play-along", folder]) { RedirectStandardOutput = true })!;
        var moments = new List<Moment>();
        while (game.StandardOutput.ReadLine() is { } line)
        {
            var words = line.Split(' ');
            moments.Add(new(double.Parse(words[0], CultureInfo.InvariantCulture), int.Parse(words[1], CultureInfo.InvariantCulture)));
            if (moments.Count == 1)
                _ = Task.Delay(TimeSpan.FromSeconds(seconds)).ContinueWith(_ => game.Kill(), TaskScheduler.Default);
        }
        game.WaitForExit();
        return moments;
    }
}
