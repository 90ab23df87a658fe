/*
 * Breaks a value into the named parts that RecordWriter files, in the order in which they are
 * written. Enums, lists and maps get fixed members here, while other types go by
 * RecordTypes.FieldsOf. RecordReader asks for value__, _items, _size and KeyValuePairs by name, so
 * those can't change on one side alone.
 */
using System.Collections;

namespace Sizzlecrest.Core.Persistence.Format;

/// <summary>One named value of a record. Lists and maps have the members that .NET itself gives them in this format.</summary>
internal readonly record struct RecordMember(string Name, Type DeclaredType, object? Value)
{
    // The format describes a member by what it holds, and an empty one by its declaration.
    public Type WrittenType => Value is null || DeclaredType.IsValueType ? DeclaredType : Value.GetType();

    public static List<RecordMember> Of(object value)
    {
        var type = value.GetType();
        if (type.IsEnum)
            return [new("value__", Enum.GetUnderlyingType(type), Convert.ChangeType(value, Enum.GetUnderlyingType(type)))];
        if (IsList(type))
            return OfList((IList)value, type.GenericTypeArguments[0]);
        if (IsMap(type))
            return OfMap((IDictionary)value, type);
        return [.. RecordTypes.FieldsOf(type).Select(field => new RecordMember(field.Name, field.Field.FieldType, field.Field.GetValue(value)))];
    }

    /// <summary>
    /// Only List itself matches; a class derived from it is filed by its fields.
    /// </summary>
    public static bool IsList(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>);

    public static bool IsMap(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(Dictionary<,>);

    private static List<RecordMember> OfList(IList list, Type element)
    {
        // The array is as long as the list, so spare capacity isn't saved: 3 items with room for 4
        // give an array of 3 and _size 3.
        var items = Array.CreateInstance(element, list.Count);
        list.CopyTo(items, 0);
        return [new("_items", items.GetType(), items), new("_size", typeof(int), list.Count), new("_version", typeof(int), 0)];
    }

    private static List<RecordMember> OfMap(IDictionary map, Type type)
    {
        // BuildMap later asks each of these pairs for its fields key and value. An empty map still
        // gets an array, of length 0.
        var pairs = Array.CreateInstance(typeof(KeyValuePair<,>).MakeGenericType(type.GenericTypeArguments), map.Count);
        ((ICollection)map).CopyTo(pairs, 0);
        return
        [
            new("Version", typeof(int), 0),
            new("Comparer", typeof(IEqualityComparer<>).MakeGenericType(type.GenericTypeArguments[0]), null),
            new("HashSize", typeof(int), map.Count),
            new("KeyValuePairs", pairs.GetType(), pairs),
        ];
    }
}
