using System.Collections;
using System.Globalization;
using Sizzlecrest.Core.Persistence.Format;

namespace Sizzlecrest.Tests.Support;

/// <summary>One value of a saved record.</summary>
/// <param name="Field">The names on the way to it. All items of a list are called like the list itself.</param>
/// <param name="Content">A number, a text or nothing.</param>
public readonly record struct SavedValue(string Field, object? Content)
{
    public bool IsEmpty => Content is null or "" or false || Number == 0;

    private double? Number => Content is Enum or DateTime or not IConvertible ? null : double.TryParse($"{Content}", out var number) ? number : null;

    /// <summary>All that a record holds.</summary>
    public static IEnumerable<SavedValue> In(string field, object? record) => record switch
    {
        null or string or ValueType => [new(field, record)],
        IEnumerable list => (list is IDictionary dictionary ? dictionary.Values : list).Cast<object?>().SelectMany(item => In(field, item)),
        _ => RecordTypes.FieldsOf(record.GetType()).SelectMany(inner => In($"{field}/{inner.Name.Split('+')[^1]}", inner.Field.GetValue(record))),
    };

    /// <summary>A few seconds of play have passed.</summary>
    public bool IsNear(SavedValue other) => Field == other.Field &&
        (Number is { } number ? Math.Abs(number - other.Number!.Value) <= .03 * Math.Abs(number) : Content is DateTime || Equals(Content, other.Content));

    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{Field} = {Content}");
}
