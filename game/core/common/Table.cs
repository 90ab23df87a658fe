using System.Globalization;

namespace Sizzlecrest.Core.Common;

/// <summary>A text with a record in each line. Whatever is wrong is told with its line.</summary>
public static class Table
{
    /// <param name="text">The whole table.</param>
    /// <param name="separator">Stands between the fields.</param>
    /// <param name="fields">How many each line has.</param>
    /// <param name="read">Makes a record of the fields and its number, which counts from 0.</param>
    public static List<T> Read<T>(string text, char separator, int fields, Func<string[], int, T> read)
    {
        var records = new List<T>();
        foreach (var (index, line) in text.Split('\n', StringSplitOptions.TrimEntries).Index().Where(line => line.Item.Length > 0))
        {
            try
            {
                var field = line.Split(separator);
                records.Add(field.Length == fields ? read(field, records.Count) : throw new FormatException($"There have to be {fields} fields."));
            }
            catch (Exception fault) when (fault is FormatException or OverflowException)
            {
                throw new FormatException($"Line {index + 1}, '{line}': {fault.Message}");
            }
        }
        return records;
    }

    /// <summary>An amount, with a point before its fraction. A comma would make it a hundred times as large.</summary>
    public static double Number(string field) =>
        double.Parse(field, NumberStyles.Float, CultureInfo.InvariantCulture) is >= 0 and < double.PositiveInfinity and var number
            ? number
            : throw new FormatException($"{field} is no amount.");
}
