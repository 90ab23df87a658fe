using System.Collections.Concurrent;
using System.Reflection;

namespace Sizzlecrest.Core.Persistence.Format;

/// <summary>What of a record is saved, and under which names. Class and field names are the format; folders and namespaces are not.</summary>
public static class RecordTypes
{
    /// <summary>The name under which the game's own classes are filed.</summary>
    public const string Library = "Sizzlecrest, Version=1.0.0.0, Culture=neutral, PublicKeyToken=null";

    private const string SystemLibrary = "mscorlib, Version=4.0.0.0, Culture=neutral, PublicKeyToken=b77a5c561934e089";
    private const string PropertyField = ">k__BackingField";
    private const BindingFlags OwnFields =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<Assembly, ILookup<string, Type>> Types = [];

    /// <summary>A save holds thousands of values of a few types, and no frame may wait for them.</summary>
    private static readonly ConcurrentDictionary<Type, string> Names = [];
    private static readonly ConcurrentDictionary<Type, (string Name, FieldInfo Field)[]> Fields = [];

    public static bool IsSystem(Type type) => type.Namespace is "System" or "System.Collections.Generic";

    public static string NameOf(Type type) => Names.GetOrAdd(type, MakeName);

    private static string MakeName(Type type)
    {
        if (type.IsArray)
            return NameOf(type.GetElementType()!) + "[]";
        if (!type.IsGenericType)
            return IsSystem(type) ? type.FullName! : type.Name;
        return $"{type.Namespace}.{type.Name}[{string.Join(',', type.GenericTypeArguments.Select(part => $"[{QualifiedNameOf(part)}]"))}]";
    }

    private static string QualifiedNameOf(Type type) => $"{NameOf(type)}, {(IsSystem(type) ? SystemLibrary : Library)}";

    /// <summary>The game's class of that name that can stand where <paramref name="expected"/> is asked for, or null.</summary>
    public static Type? Find(string name, Type expected)
    {
        if (NameOf(expected) == name && !expected.IsAbstract)
            return expected;
        var assembly = IsSystem(expected) ? typeof(RecordTypes).Assembly : expected.Assembly;
        return Types.GetOrAdd(assembly, searched => searched.GetTypes().ToLookup(type => type.Name))[name]
            .FirstOrDefault(type => type is { IsClass: true, IsAbstract: false } && expected.IsAssignableFrom(type));
    }

    /// <summary>The saved fields in the order of their declaration, the class's own before those of its base.</summary>
    public static (string Name, FieldInfo Field)[] FieldsOf(Type type) => Fields.GetOrAdd(type, static type => [.. FindFields(type)]);

    private static IEnumerable<(string Name, FieldInfo Field)> FindFields(Type type)
    {
        for (var declaring = type; declaring is not null && declaring != typeof(object); declaring = declaring.BaseType)
        {
            var isRecord = declaring.GetMethod("<Clone>$") is not null;
            foreach (var field in declaring.GetFields(OwnFields).OrderBy(field => field.MetadataToken))
            {
                if (field.Name.StartsWith('<') && !field.Name.EndsWith(PropertyField, StringComparison.Ordinal))
                    throw new InvalidOperationException($"{declaring.Name} keeps '{field.Name}' unasked; give the record a field for it.");
                var name = isRecord ? NameInRecord(field) : field.Name;
                yield return (declaring != type && field.IsPrivate ? $"{declaring.Name}+{name}" : name, field);
            }
        }
    }

    /// <summary>The value that a record declares as <c>TimeLeft</c> is filed as <c>timeLeft</c>.</summary>
    private static string NameInRecord(FieldInfo field) => field.Name.StartsWith('<')
        ? char.ToLowerInvariant(field.Name[1]) + field.Name[2..^PropertyField.Length]
        : field.Name;
}
