/*
 * Looks for pictures that are broken or missing in the asset folder. One test paints each svg, one
 * searches the data and rules for paths that lead to no file, and one builds the playable
 * restaurants and loads the parts of the figures while listening for what the assets report as
 * missing. Faults are gathered first and handed to AssertNone together, so one run shows the whole
 * list.
 */
using System.Collections.Concurrent;
using System.Text.RegularExpressions;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Idle.Restaurant;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Composition;

public sealed partial class PicturesTests : IDisposable
{
    private readonly FakeDevice device = new();
    private readonly Assets assets = new(Assets.FindFolder());

    public void Dispose() => device.Dispose();

    [Fact]
    public void Every_picture_can_be_painted()
    {
        var faults = new ConcurrentBag<string>();
        // ToList loads the pictures on this thread, so that just the painting runs in parallel;
        // hence the concurrent bag.
        assets.List("", "svg").Select(assets.Picture).ToList().AsParallel().ForAll(picture =>
        {
            try
            {
                using var painted = picture.ToBitmap(8);
            }
            catch (UnreadableAssetException fault)
            {
                faults.Add(fault.Message);
            }
        });
        AssertNone(faults);
    }

    [Fact]
    public void Every_path_in_the_data_leads_somewhere()
    {
        var files = new[] { "svg", "json", "csv", "txt" }.SelectMany(kind => assets.List("", kind)).ToHashSet();
        var folders = files.Select(file => file.Split('/')[0]).ToHashSet();
        // Puzzles are named without the numbers of their pieces.
        files.UnionWith(assets.List("Cof/Puzzles", "svg").Select(piece => PieceNumber().Replace(piece, "")).ToList());

        var texts = new[] { "json", "csv", "txt" }.SelectMany(kind => assets.List("DataFiles", kind)).Select(path => (path, assets.Text(path)))
            .Concat(Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "rules")).Select(file => (file, File.ReadAllText(file))));
        // Text with a slash counts as a path when it begins with a folder that holds assets, so
        // something like "and/or" is passed over.
        var lost = texts.SelectMany(text => AnyPath().Matches(text.Item2).Select(path => path.Value).Distinct()
            // What the chef looks like is put together from his parts.
            .Where(path => folders.Contains(path.Split('/')[0]) && !path.StartsWith("Rigs/Chef/", StringComparison.Ordinal) && !files.Contains(path))
            .Select(path => $"{text.Item1}: {path}"));
        AssertNone(lost);
    }

    [Fact]
    public void Every_restaurant_and_figure_has_all_its_pictures()
    {
        using var stage = new Stage(device) { Assets = assets };
        var missing = new List<string>();
        // Listening has to begin before the scenes are built, or their gaps would go unnoticed.
        assets.Missing += missing.Add;
        foreach (var country in Playable.Countries)
            RestaurantScene.Build(stage, country);
        foreach (var figure in assets.List("Rigs", "json").Where(path => assets.Text(path).Contains("\"bones\"", StringComparison.Ordinal)))
        {
            // Parts are named relative to the folder of their figure.
            foreach (var part in assets.Rig(figure).Pictures)
                assets.Picture(Assets.FolderOf(figure) + part);
        }
        AssertNone(missing);
    }

    /// <summary>Tells all of them, and each as a whole.</summary>
    private static void AssertNone(IEnumerable<string> faults) => Assert.True(!faults.Any(), string.Join('\n', faults));

    [GeneratedRegex(@"[\w-]+(/[\w-]+)+")]
    private static partial Regex AnyPath();

    /// <summary>
    /// Cuts Cof/Puzzles/boat_2_3 down to Cof/Puzzles/boat, the way the data names it.
    /// </summary>
    [GeneratedRegex(@"_\d+_\d+$")]
    private static partial Regex PieceNumber();
}
