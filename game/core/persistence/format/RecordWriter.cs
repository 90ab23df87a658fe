/*
 * The constructor does the whole job: it writes the header and the root, then works through the
 * queue of waiting objects and sets the end mark. WriteClass and WriteArray write the body of an
 * object, while WriteMember decides whether a value stands in place or only as a reference.
 * WriteReference numbers an object and queues it, and WriteObject relies on that number being
 * there. The order of the output calls is the format itself, so moving one makes files unreadable.
 */
using System.Collections;
using System.Text;

namespace Sizzlecrest.Core.Persistence.Format;

/// <summary>
/// Writes a record and everything below it as a .NET object graph (the published MS-NRBF format).
/// Objects that hang below others are referred to by number and follow in the order in which they were met.
/// </summary>
internal sealed class RecordWriter
{
    private readonly BinaryWriter output;
    /// <summary>
    /// Compared by reference: two records with equal values are still two objects and get a number
    /// each.
    /// </summary>
    private readonly Dictionary<object, int> numbers = new(ReferenceEqualityComparer.Instance);
    /// <summary>
    /// Leads from a class name to the number of the object that carried the description of its
    /// members.
    /// </summary>
    private readonly Dictionary<string, int> describedClasses = [];
    private readonly Queue<object> waiting = [];
    private readonly int library;
    private int lastNumber;

    private RecordWriter(Stream stream, object root)
    {
        output = new BinaryWriter(stream, new UTF8Encoding(false), leaveOpen: true);
        Mark(RecordMark.Header);
        // The header names object 1 as the root, so the root must get that number in both branches
        // below.
        output.Write(lastNumber = 1);
        output.Write(-1);
        output.Write(1);
        output.Write(0);
        if (root is string text)
        {
            // WriteText counts up before it writes, so starting from 0 gives the text the number
            // 1.
            lastNumber = 0;
            WriteText(text);
        }
        else
        {
            // The root takes 1, the library 2, and the next object met gets 3.
            numbers.Add(root, 1);
            Mark(RecordMark.Library);
            output.Write(library = ++lastNumber);
            output.Write(RecordTypes.Library);
            WriteObject(root);
        }
        // Writing one object may queue others. Each enters the queue only when it gets its number,
        // so objects that refer to each other don't keep this going.
        while (waiting.TryDequeue(out var next))
            WriteObject(next);
        Mark(RecordMark.End);
        output.Flush();
    }

    public static void Write(Stream stream, object root) => _ = new RecordWriter(stream, root);

    private void Mark(RecordMark mark) => output.Write((byte)mark);

    private void WriteObject(object value)
    {
        if (value is Array array)
            WriteArray(array);
        else
            WriteClass(numbers[value], value);
    }

    private void WriteClass(int number, object value)
    {
        var type = value.GetType();
        var name = RecordTypes.NameOf(type);
        var members = RecordMember.Of(value);
        if (describedClasses.TryGetValue(name, out var described))
        {
            // A later object of the same class gives its own number and that of the first, whose
            // names and kinds of members then hold for it, too.
            Mark(RecordMark.ClassLikeAnother);
            output.Write(number);
            output.Write(described);
        }
        else
        {
            describedClasses.Add(name, number);
            Mark(RecordTypes.IsSystem(type) ? RecordMark.SystemClass : RecordMark.Class);
            output.Write(number);
            output.Write(name);
            output.Write(members.Count);
            // The format wants all names, then all kinds, then all details, so these loops can't
            // be merged.
            foreach (var member in members)
                output.Write(member.Name);
            foreach (var member in members)
                output.Write((byte)KindOf(member.WrittenType));
            foreach (var member in members)
                WriteKindDetails(member.WrittenType);
            if (!RecordTypes.IsSystem(type))
                output.Write(library);
        }
        foreach (var member in members)
            WriteMember(member.DeclaredType, member.Value);
    }

    /// <summary>
    /// Primitives go by the declared type and carry no mark. A struct or an enum is written in
    /// place under a fresh negative number, since no reference will point to it: after 4 comes -5.
    /// </summary>
    private void WriteMember(Type declaredType, object? value)
    {
        if (Primitives.CodeOf(declaredType) is not null)
            Primitives.Write(output, value!);
        else if (value is null)
            Mark(RecordMark.Null);
        else if (value is ValueType)
            WriteClass(-++lastNumber, value);
        else if (value is string text)
            WriteText(text);
        else
            WriteReference(value);
    }

    private void WriteReference(object value)
    {
        if (!numbers.TryGetValue(value, out var number))
        {
            // The number is given before the object is written, so that one which refers to itself
            // finds it.
            numbers.Add(value, number = ++lastNumber);
            waiting.Enqueue(value);
        }
        Mark(RecordMark.Reference);
        output.Write(number);
    }

    private void WriteText(string text)
    {
        // A text stands where it is first met, and only its later uses are references. Equal texts
        // in separate string objects are written separately.
        if (numbers.TryGetValue(text, out var number))
        {
            Mark(RecordMark.Reference);
            output.Write(number);
            return;
        }
        numbers.Add(text, ++lastNumber);
        Mark(RecordMark.Text);
        output.Write(lastNumber);
        output.Write(text);
    }

    // ---- Arrays

    private void WriteArray(Array array)
    {
        var element = array.GetType().GetElementType()!;
        var isPrimitive = Primitives.CodeOf(element) is not null;
        // These arrays have marks of their own that imply a single dimension. The others must
        // spell out their shape and element type.
        var isShort = isPrimitive || element == typeof(string) || element == typeof(object);
        Mark(isPrimitive ? RecordMark.PrimitiveArray
            : element == typeof(string) ? RecordMark.TextArray
            : element == typeof(object) ? RecordMark.ObjectArray
            : RecordMark.Array);
        output.Write(numbers[array]);
        if (!isShort)
        {
            output.Write((byte)0); // one dimension, counted from 0
            output.Write(1);
        }
        output.Write(array.Length);
        if (isPrimitive)
            output.Write(Primitives.CodeOf(element)!.Value);
        else if (!isShort)
        {
            output.Write((byte)KindOf(element));
            WriteKindDetails(element);
        }
        WriteElements(array, element);
    }

    private void WriteElements(IEnumerable array, Type element)
    {
        // Nulls are gathered until the next item and written as one run: null, null, A becomes
        // FewNulls, 2 and then A.
        var nulls = 0;
        foreach (var item in array)
        {
            if (item is null)
            {
                nulls++;
                continue;
            }
            WriteNulls(ref nulls);
            // An object array doesn't tell what its elements are, so each primitive brings its
            // code: the int 5 becomes mark 8, code 8 and the value.
            if (element == typeof(object) && Primitives.CodeOf(item.GetType()) is { } code)
            {
                Mark(RecordMark.TypedPrimitive);
                output.Write(code);
                Primitives.Write(output, item);
            }
            else
                WriteMember(element, item);
        }
        // Nulls at the end have no item behind them that would write them out.
        WriteNulls(ref nulls);
    }

    private void WriteNulls(ref int count)
    {
        // None writes nothing. A run of 255 still fits into the single byte, and 256 needs the
        // four bytes of an int. The count then starts anew for the caller.
        if (count == 1)
            Mark(RecordMark.Null);
        else if (count is > 1 and < 256)
        {
            Mark(RecordMark.FewNulls);
            output.Write((byte)count);
        }
        else if (count >= 256)
        {
            Mark(RecordMark.ManyNulls);
            output.Write(count);
        }
        count = 0;
    }

    // ---- Descriptions of types

    private static MemberKind KindOf(Type type)
    {
        if (Primitives.CodeOf(type) is not null)
            return MemberKind.Primitive;
        // Text and object lie in the System namespace, too, so they and their arrays must be
        // caught before IsSystem is asked.
        if (type == typeof(string))
            return MemberKind.Text;
        if (type == typeof(object))
            return MemberKind.Object;
        if (type == typeof(object[]))
            return MemberKind.ObjectArray;
        if (type == typeof(string[]))
            return MemberKind.TextArray;
        if (type.IsArray && Primitives.CodeOf(type.GetElementType()!) is not null)
            return MemberKind.PrimitiveArray;
        // An array goes by its element. A List counts as a system class even if it holds the
        // game's own records, as its own namespace decides.
        return RecordTypes.IsSystem(type.IsArray ? type.GetElementType()! : type) ? MemberKind.SystemClass : MemberKind.Class;
    }

    private void WriteKindDetails(Type type)
    {
        // Text, Object and the arrays of both say enough by their kind and add nothing here.
        // Classes of the game also need the library's number.
        switch (KindOf(type))
        {
            case MemberKind.Primitive:
                output.Write(Primitives.CodeOf(type)!.Value);
                break;
            case MemberKind.PrimitiveArray:
                output.Write(Primitives.CodeOf(type.GetElementType()!)!.Value);
                break;
            case MemberKind.SystemClass:
                output.Write(RecordTypes.NameOf(type));
                break;
            case MemberKind.Class:
                output.Write(RecordTypes.NameOf(type));
                output.Write(library);
                break;
        }
    }

    /// <summary>
    /// The values are the format's own record numbers and go into the file as single bytes, so they
    /// must not be renumbered.
    /// </summary>
    private enum RecordMark : byte
    {
        Header = 0,
        ClassLikeAnother = 1,
        SystemClass = 4,
        Class = 5,
        Text = 6,
        Array = 7,
        TypedPrimitive = 8,
        Reference = 9,
        Null = 10,
        End = 11,
        Library = 12,
        FewNulls = 13,
        ManyNulls = 14,
        PrimitiveArray = 15,
        ObjectArray = 16,
        TextArray = 17,
    }

    /// <summary>
    /// One such byte describes each member, or the elements of an array without a short form. These
    /// numbers, too, are fixed by the format.
    /// </summary>
    private enum MemberKind : byte
    {
        Primitive = 0,
        Text = 1,
        Object = 2,
        SystemClass = 3,
        Class = 4,
        ObjectArray = 5,
        TextArray = 6,
        PrimitiveArray = 7,
    }
}
