/*
 * Decode parses a stream into plain records, and Build turns such a record into an object of the
 * asked-for type. BuildValue is the hub: the methods for classes, lists, maps and arrays call it
 * for what they hold, and it calls them for nested records. The declared type steers each step,
 * and RecordTypes.Find picks the class to create by its name. The depth counter changes while
 * building, so one reader must not build on several threads at once.
 */
using System.Collections;
using System.Formats.Nrbf;
using System.Runtime.CompilerServices;
using System.Runtime.Serialization;
using Sizzlecrest.Core.Analytics;

namespace Sizzlecrest.Core.Persistence.Format;

/// <summary>
/// Builds records from decoded plain data. Only what the asked-for record can hold is ever created,
/// so a file can't bring in types of its own choice.
/// </summary>
/// <param name="newName">What a class is called now, by its name in the file.</param>
internal sealed class RecordReader(Func<string, string>? newName)
{
    // Records are flat and small; more than this is a damaged or malicious file.
    private const int DeepestNesting = 40;
    private const int LongestArray = 100_000;

    /// <summary>
    /// Counts the BuildValue calls under way for records and arrays. The root isn't counted, since
    /// Build goes straight to BuildClass.
    /// </summary>
    private int depth;

    /// <summary>Decodes the stream up to the end mark without creating any object of the game.</summary>
    public static SerializationRecord Decode(Stream stream)
    {
        try
        {
            // The stream stays open because SimpleBinaryFormatter reads on behind the end mark.
            return NrbfDecoder.Decode(stream, leaveOpen: true);
        }
        catch (Exception fault) when (fault is not OutOfMemoryException)
        {
            throw new SerializationException("The file holds no readable record.", fault);
        }
    }

    public T Build<T>(SerializationRecord root) => (T)Build(root, typeof(T));

    private object Build(SerializationRecord root, Type expected)
    {
        if (root is PrimitiveTypeRecord<string> text && expected == typeof(string))
            return text.Value;
        if (root is not ClassRecord record || TypeOf(record, expected) is not { } type)
            throw new InvalidCastException($"The file holds {root.TypeName.FullName}, not {expected.Name}.");
        // Misfits deeper down, such as a repeated key in a map, surface as different exceptions;
        // callers get these as SerializationException.
        try
        {
            return BuildClass(record, type);
        }
        catch (Exception fault) when (fault is InvalidOperationException or InvalidCastException or KeyNotFoundException or ArgumentException)
        {
            throw new SerializationException($"The {expected.Name} of the file doesn't fit.", fault);
        }
    }

    /// <summary>
    /// A class record that is referred to twice is built twice, so a shared object comes back as
    /// separate copies.
    /// </summary>
    private object? BuildValue(object? raw, Type type)
    {
        // Primitives in an object array arrive wrapped in a record of their own.
        if (raw is PrimitiveTypeRecord primitive)
            raw = primitive.Value;
        if (raw is null)
            return type.IsValueType ? throw Unfit(raw, type) : null;
        if (type.IsInstanceOfType(raw) && (raw is string || Primitives.CodeOf(raw.GetType()) is not null))
            return raw;
        // An object that refers back to itself would be built without end; the 41st level stops
        // it.
        if (++depth > DeepestNesting)
            throw new SerializationException("The records are nested too deeply.");
        try
        {
            // The asked-for type picks between enum, list and map. Only the class arm looks at the
            // name in the file, so it must come after them.
            return raw switch
            {
                ClassRecord record when type.IsEnum => Enum.ToObject(type, record.GetRawValue("value__") ?? throw Unfit(raw, type)),
                ClassRecord record when RecordMember.IsList(type) => BuildList(record, type),
                ClassRecord record when RecordMember.IsMap(type) => BuildMap(record, type),
                ClassRecord record when TypeOf(record, type) is { } found => BuildClass(record, found),
                ArrayRecord array when type.IsArray => BuildArray(array, type.GetElementType()!),
                _ => throw Unfit(raw, type),
            };
        }
        finally
        {
            // Siblings start from the same level again, so this measures nesting and not the
            // number of records.
            depth--;
        }
    }

    private Type? TypeOf(ClassRecord record, Type expected)
    {
        var name = record.TypeName.FullName;
        return RecordTypes.Find(newName?.Invoke(name) ?? name, expected);
    }

    private object BuildClass(ClassRecord record, Type type)
    {
        // Neither constructors nor field initializers run, so a member missing from the file
        // leaves 0 or null, not the class's usual default. Members without a matching field are
        // ignored.
        var built = RuntimeHelpers.GetUninitializedObject(type);
        foreach (var (name, field) in RecordTypes.FieldsOf(type))
        {
            // Fields that came later than the file keep their empty value.
            if (record.HasMember(name))
                field.SetValue(built, BuildValue(record.GetRawValue(name), field.FieldType));
        }
        return built;
    }

    private IList BuildList(ClassRecord record, Type type)
    {
        var items = BuildArray(record.GetArrayRecord("_items"), type.GenericTypeArguments[0]);
        var list = (IList)Activator.CreateInstance(type)!;
        // The array may be longer than _size if spare capacity was saved, and shorter if the file
        // is damaged: _size 5 with 3 items reads 3.
        var count = Math.Min(record.GetInt32("_size"), items.Length);
        for (var i = 0; i < count; i++)
        {
            // Nobody saves nothing, and no owner of a list expects it.
            if (items.GetValue(i) is { } item)
                list.Add(item);
        }
        if (list.Count < count)
            ErrorReporting.ReportException("A saved list has empty entries", $"{count - list.Count} of {count} {type.GenericTypeArguments[0].Name}");
        return list;
    }

    private IDictionary BuildMap(ClassRecord record, Type type)
    {
        var map = (IDictionary)Activator.CreateInstance(type)!;
        // An empty map may come without pairs.
        if (!record.HasMember("KeyValuePairs"))
            return map;
        foreach (var item in ItemsOf(record.GetArrayRecord("KeyValuePairs")))
        {
            if (item is not ClassRecord pair)
                throw Unfit(item, type);
            // A null or repeated key makes Add throw an ArgumentException, which Build turns into
            // a SerializationException.
            map.Add(
                BuildValue(pair.GetRawValue("key"), type.GenericTypeArguments[0])!,
                BuildValue(pair.GetRawValue("value"), type.GenericTypeArguments[1]));
        }
        return map;
    }

    private Array BuildArray(ArrayRecord? record, Type element)
    {
        // Primitive elements need no building, so the decoder hands over the array as a whole.
        if (Primitives.CodeOf(element) is not null)
            return Checked(record).GetArray(element.MakeArrayType());
        var items = ItemsOf(record);
        var array = Array.CreateInstance(element, items.Length);
        var i = 0;
        foreach (var item in items)
            array.SetValue(BuildValue(item, element), i++);
        return array;
    }

    private static Array ItemsOf(ArrayRecord? record) => Checked(record) switch
    {
        SZArrayRecord<SerializationRecord> records => records.GetArray(),
        SZArrayRecord<string> texts => texts.GetArray(),
        var other => throw new SerializationException($"A list of the file holds {other.TypeName.FullName}."),
    };

    /// <summary>
    /// The length is checked before the array is created, since a few bytes can stand for a long
    /// run of nulls. A length of 100,000 still passes.
    /// </summary>
    private static ArrayRecord Checked(ArrayRecord? record) =>
        record is { Rank: 1 } && record.Lengths[0] <= LongestArray ? record : throw new SerializationException("A list of the file is damaged.");

    private static SerializationException Unfit(object? raw, Type type) =>
        new($"The file holds {raw?.GetType().Name ?? "nothing"} where {type.Name} belongs.");
}
