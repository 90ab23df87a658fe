/*
 * Maps basic .NET types to the format's type codes and writes their bare values. CodeOf decides
 * for writer and reader alike what counts as primitive, and Write picks the layout by the type of
 * the boxed value. Both must cover the same types: one with a code but no case in Write would
 * throw while saving.
 */
using System.Globalization;

namespace Sizzlecrest.Core.Persistence.Format;

/// <summary>The values that the format writes without a record around them.</summary>
internal static class Primitives
{
    private const long TicksMask = 0x3FFF_FFFF_FFFF_FFFF;

    /// <summary>The format's number for a type; null for everything that isn't primitive.</summary>
    public static byte? CodeOf(Type type)
    {
        // GetTypeCode answers for an enum with the code of its underlying type, so an int-based
        // one would pass as 8 and lose its record.
        if (type.IsEnum)
            return null;
        // TimeSpan has no TypeCode of its own and would end as null below.
        if (type == typeof(TimeSpan))
            return 12;
        return Type.GetTypeCode(type) switch
        {
            TypeCode.Boolean => 1,
            TypeCode.Byte => 2,
            TypeCode.Char => 3,
            TypeCode.Decimal => 5,
            TypeCode.Double => 6,
            TypeCode.Int16 => 7,
            TypeCode.Int32 => 8,
            TypeCode.Int64 => 9,
            TypeCode.SByte => 10,
            TypeCode.Single => 11,
            TypeCode.DateTime => 13,
            TypeCode.UInt16 => 14,
            TypeCode.UInt32 => 15,
            TypeCode.UInt64 => 16,
            _ => null,
        };
    }

    public static void Write(BinaryWriter output, object value)
    {
        switch (value)
        {
            case bool it: output.Write(it); break;
            case byte it: output.Write(it); break;
            case char it: output.Write(it); break;
            case decimal it: output.Write(it.ToString(CultureInfo.InvariantCulture)); break;
            case double it: output.Write(it); break;
            case short it: output.Write(it); break;
            case int it: output.Write(it); break;
            case long it: output.Write(it); break;
            case sbyte it: output.Write(it); break;
            case float it: output.Write(it); break;
            case TimeSpan it: output.Write(it.Ticks); break;
            // The lower 62 bits hold the ticks, the upper two the kind: Utc is 1 and sets bit 62,
            // Local is 2 and sets bit 63, which makes the number negative.
            case DateTime it: output.Write((it.Ticks & TicksMask) | ((long)it.Kind << 62)); break;
            case ushort it: output.Write(it); break;
            case uint it: output.Write(it); break;
            case ulong it: output.Write(it); break;
            default: throw new NotSupportedException($"{value.GetType().Name} can't be saved.");
        }
    }
}
