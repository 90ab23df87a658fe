namespace Sizzlecrest.Core.Common;

public static class DoubleExtension
{
    public static double Max(double firstValue, double secondValue) => secondValue < firstValue ? firstValue : secondValue;

    public static double Clamp01(double value) => Math.Clamp(value, 0, 1);

    /// <summary>Neither infinite nor the outcome of a senseless calculation.</summary>
    public static bool HasValue(this double value) => double.IsFinite(value);
}
