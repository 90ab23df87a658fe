using System.Globalization;

namespace Sizzlecrest.Core.Common;

public static class FractionalValueFormatter
{
    /// <summary>A share from 0 to 1, written as a common fraction where there is one: 0.5 is "1/2".</summary>
    public static string Format(double value) => value switch
    {
        < 0 or > 1 => throw new ArgumentOutOfRangeException(nameof(value), "Formatting value should be between 0 and 1 inclusive"),
        .1 => "1/10",
        .2 => "1/5",
        .25 => "1/4",
        1 / 3d => "1/3",
        .5 => "1/2",
        2 / 3d => "2/3",
        _ => value.ToString(CultureInfo.CurrentCulture),
    };
}
