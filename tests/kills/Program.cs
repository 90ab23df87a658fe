using System.Globalization;
using Sizzlecrest.Tests.Kills;

// Kills the game again and again while it saves, and looks each time whether every coin is still there.
// "errands 2" kills two games in the middle of each kind of purchase and reward.
// "playing 10 30" kills ten games that are being played, each within 30 seconds, and looks how much of the play is lost.
switch (args)
{
    case ["--play" or "--play-along", var folder]:
        Player.Play(folder, isHuman: args[0] == "--play-along");
        return 0;
    case ["--errand", var folder, var name]:
        ErrandKiller.Play(folder, name);
        return 0;
    case ["errands", var kills]:
        return ErrandKiller.Run(int.Parse(kills, CultureInfo.InvariantCulture));
    case ["playing", var kills, var longest]:
        return PlayKiller.Run(int.Parse(kills, CultureInfo.InvariantCulture), double.Parse(longest, CultureInfo.InvariantCulture));
    default:
        return Killer.Run(args is [var count] ? int.Parse(count, CultureInfo.InvariantCulture) : 100);
}
