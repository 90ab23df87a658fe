using Sizzlecrest.Tests.Kills;

// Kills the game again and again while it plays and saves, and looks each time whether every coin is still there.
if (args is ["--play", var folder])
    return Player.Play(folder);
return Killer.Run(args is [var count] ? int.Parse(count) : 100);
