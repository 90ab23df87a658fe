using System.Diagnostics;
using System.Globalization;

namespace Sizzlecrest.Tests.Kills;

/// <summary>Starts a player, kills it at a random moment, and compares what it saved with what the next one finds.</summary>
internal sealed class Killer
{
    private const int Lanes = 4;
    private readonly string folder = Directory.CreateTempSubdirectory("sizzlecrest-kills-").FullName;
    private double saving;
    private double saved;
    private int saves;

    public static int Run(int kills)
    {
        var killers = Enumerable.Range(0, Lanes).Select(_ => new Killer()).ToArray();
        var faults = killers.AsParallel().WithDegreeOfParallelism(Lanes)
            .Select((killer, lane) => killer.Kill(kills / Lanes + (lane < kills % Lanes ? 1 : 0)))
            .OfType<string>().ToList();
        faults.ForEach(Console.WriteLine);
        if (faults.Count == 0)
            Console.WriteLine($"Killed {kills} times during {killers.Sum(killer => killer.saves)} saves, and no coin was lost.");
        return faults.Count;
    }

    /// <returns>What went wrong, or null.</returns>
    private string? Kill(int times)
    {
        for (var kill = 0; kill < times; kill++)
        {
            if (KillOnce() is { } fault)
                return $"After {kill} kills: {fault} The files are in {folder}";
        }
        Directory.Delete(folder, recursive: true);
        return null;
    }

    private string? KillOnce()
    {
        using var game = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, ["--play", folder]) { RedirectStandardOutput = true })!;
        var wasKilled = false;
        // Mostly while it plays, now and then while it still starts.
        if (Random.Shared.Next(5) == 0)
            KillAfter(1500);
        while (game.StandardOutput.ReadLine() is { } line)
        {
            var coins = double.Parse(line[line.IndexOf(' ')..], CultureInfo.InvariantCulture);
            if (line.StartsWith("saving"))
                saving = coins;
            else if (line.StartsWith("saved"))
                (saved, saves) = (coins, saves + 1);
            else if (coins != saving && coins != saved)
                return $"{saved} coins were saved and {saving} on their way, but {coins} are there.";
            else
            {
                saving = saved = coins;
                KillAfter(250);
            }
        }
        game.WaitForExit();
        return wasKilled ? null : "The game ended by itself.";

        void KillAfter(int milliseconds) => _ = Task.Delay(Random.Shared.Next(milliseconds)).ContinueWith(_ =>
        {
            wasKilled = true;
            game.Kill();
        }, TaskScheduler.Default);
    }
}
