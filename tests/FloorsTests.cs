using System.Text.RegularExpressions;

namespace Sizzlecrest.Tests;

/// <summary>The folders of the game stand on floors: a file uses its own and those below.</summary>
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
        var game = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(game, "Sizzlecrest.slnx")))
            game = Path.GetDirectoryName(game)!;
        var files = Directory.GetFiles(Path.Combine(game, "game"), "*.cs", SearchOption.AllDirectories)
            .Where(file => !file.Contains($"{Path.DirectorySeparatorChar}obj{Path.DirectorySeparatorChar}")).ToList();
        Assert.True(files.Count > 300);
        var faults =
            from file in files
            let text = File.ReadAllText(file)
            let own = Namespace().Match(text).Groups[1].Value
            from used in Using().Matches(text)
            where FloorOf(used.Groups[1].Value) > FloorOf(own)
            select FloorOf(own) < 0 ? $"{own} has no floor yet: give it one in this test" : $"{Path.GetRelativePath(game, file)} uses {used.Groups[1].Value}";
        Assert.Empty(faults.Distinct());
    }

    private static int FloorOf(string folder) => Array.FindIndex(Floors, floor => floor.Contains(folder));

    [GeneratedRegex(@"^namespace Sizzlecrest\.(\w+)", RegexOptions.Multiline)]
    private static partial Regex Namespace();

    [GeneratedRegex(@"^using (?:static |\w+ = )?Sizzlecrest\.(\w+)", RegexOptions.Multiline)]
    private static partial Regex Using();
}
