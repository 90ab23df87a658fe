using System.Globalization;

namespace Sizzlecrest.Collection.Decorations;

/// <summary>
/// The file that lists what a country can be decorated with: what levels of the chefery bring, after a line "#" what
/// restorations bring, after a line "&amp;" what puzzles bring. Fields stand between semicolons.
/// </summary>
public sealed class CountryDecorations
{
    public CountryDecorations(string path, IResourcesLoader resourcesLoader, IScriptLocalization texts)
    {
        var text = resourcesLoader.LoadTextFromTextAsset(path).ReplaceLineEndings("\n");
        if (text.Split("\n#\n") is not [var decors, var rest] || rest.Split("\n&\n") is not [var items, var sceneries])
            throw new FormatException($"{path} needs one line '#' and, behind it, one line '&'.");
        RestaurantDecors = Read(decors, 6, (id, tag, placement, field) => new RestaurantDecorData(id, tag, placement, Number(field[3]), field[4], field[5], texts));
        RestorationItems = Read(items, 5, (id, tag, placement, field) => new RestorationItemData(id, tag, placement, field[3], field[4], texts, shouldDisplay: true));
        RestaurantDecors.Sort();
        ExtraSceneries = Read(sceneries, 6, (id, tag, placement, field) => new ExtraSceneryData(id, tag, placement, Number(field[3]), field[4], field[5], texts));

        List<T> Read<T>(string block, int fields, Func<int, string, DecorationPlacement, string[], T> make) =>
        [
            .. block.Trim().Split('\n').Select(line => line.Split(';') is { } field && field.Length >= fields && Enum.TryParse<DecorationPlacement>(field[2], out var placement)
                && int.TryParse(field[0], out var id) && (fields == 5 || int.TryParse(field[3], out _))
                ? make(id, field[1], placement, field)
                : throw new FormatException($"{path} has a line that is no decoration: '{line}'")),
        ];
    }

    public List<RestaurantDecorData> RestaurantDecors { get; }

    public List<RestorationItemData> RestorationItems { get; }

    public List<ExtraSceneryData> ExtraSceneries { get; }

    private static int Number(string field) => int.Parse(field, CultureInfo.InvariantCulture);
}
