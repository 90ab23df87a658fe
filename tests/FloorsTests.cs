using System.Text.RegularExpressions;

namespace Sizzlecrest.Tests;

/// <summary>What a file of the game may use: the folders stand on floors, each on those below, and assets have paths of their own.</summary>
public sealed partial class FloorsTests
{
    private static readonly string[][] Floors =
    [
        ["Core", "Localization"], ["Ui"],
        ["Economy"], ["Idle"], ["Events"], ["Progress"], ["Fortune"], ["Collection"], ["Pets"], ["Commentary"], ["Account"], ["Tutorial"],
        ["Composition"],
    ];

    [Fact]
    public void Nobody_looks_up()
    {
        var files = SourcesOf("game");
        Assert.True(files.Count > 300);
        var faults =
            from file in files
            let text = File.ReadAllText(file)
            let own = Namespace().Match(text).Groups[1].Value
            from used in Using().Matches(text)
            where FloorOf(used.Groups[1].Value) > FloorOf(own)
            select FloorOf(own) < 0 ? $"{own} has no floor yet: give it one in this test" : $"{file} uses {used.Groups[1].Value}";
        Assert.Empty(faults.Distinct());
    }

    /// <summary>On Windows, the system's paths have other slashes, and nobody who tries the game on Linux would notice.</summary>
    [Fact]
    public void Only_Assets_makes_a_path_of_the_system_from_one_of_an_asset()
    {
        string[] allowed = ["engine/resources/Assets.cs", "engine/drawing/PaintedPictures.cs", "game/core/persistence/", "game/ui/sharing/ScreenCapturer.cs"];
        var faults =
            from file in SourcesOf("game").Concat(SourcesOf("engine"))
            where !allowed.Any(file.Replace('\\', '/').Contains)
            from call in SystemPath().Matches(File.ReadAllText(file))
            select $"{file}: {call.Value} is for the system's files. Assets.NameOf and FolderOf take the path of an asset apart";
        Assert.True(!faults.Any(), string.Join('\n', faults));
    }

    private static List<string> SourcesOf(string folder)
    {
        var top = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(top, "Sizzlecrest.slnx")))
            top = Path.GetDirectoryName(top)!;
        return [.. Directory.GetFiles(Path.Combine(top, folder), "*.cs", SearchOption.AllDirectories)
            .Where(file => !file.Contains($"{Path.DirectorySeparatorChar}obj{Path.DirectorySeparatorChar}"))];
    }

    private static int FloorOf(string folder) => Array.FindIndex(Floors, floor => floor.Contains(folder));

    /// <summary>Whatever begins in a folder of the player or beside the program is meant for the system.</summary>
    [GeneratedRegex(@"(?<=System\.IO\.|[^\w.])(Path\.(?!Combine\((SavePaths|AppContext)\.)\w+|(File|Directory)Info\()")]
    private static partial Regex SystemPath();

    [GeneratedRegex(@"^namespace Sizzlecrest\.(\w+)", RegexOptions.Multiline)]
    private static partial Regex Namespace();

    [GeneratedRegex(@"^using (?:static |\w+ = )?Sizzlecrest\.(\w+)", RegexOptions.Multiline)]
    private static partial Regex Using();
}
