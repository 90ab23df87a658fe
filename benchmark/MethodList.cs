/*
 * Collects methods as metadata tokens and writes them as a small library inside a zip archive. Add
 * turns a reflected method into a reference and files it under the set of libraries its types come
 * from. Write then emits one method body for each such set and an index that pairs the set's names
 * with that method. Both work on the same MetadataBuilder, with caches for types and assemblies,
 * so all calls of Add have to come before Write, and Write can run only once, since the builder
 * takes a single module row.
 */
using System.IO.Compression;
using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;

namespace Sizzlecrest.Benchmark;

/// <summary>
/// A list of methods as the compiler ahead reads it: a library whose code names them. One method for each set of libraries that
/// are needed to know them, and "AssemblyDictionary", which names those.
/// </summary>
internal sealed class MethodList
{
    private readonly MetadataBuilder metadata = new();
    private readonly MethodBodyStreamEncoder bodies = new(new BlobBuilder());
    private readonly Dictionary<Assembly, EntityHandle> assemblies = [];
    private readonly Dictionary<Type, EntityHandle> types = [];
    /// <summary>
    /// Sorted, so the numbers of the written methods follow from the names of the libraries and not
    /// from the order in which methods were added.
    /// </summary>
    private readonly SortedDictionary<string, List<EntityHandle>> groups = new(StringComparer.Ordinal);

    public void Add(MethodBase method)
    {
        var owner = method.DeclaringType!;
        // Its signature is written with the names of the types that are left open.
        var open = method.Module.ResolveMethod(method.MetadataToken)!;
        // For List<int>.Add the signature says that it takes the type's first parameter, not int.
        // The int stands only in the reference to the owner; a signature with int in it would
        // match no method of List<T>.
        var signature = new BlobBuilder();
        new BlobEncoder(signature).MethodSignature(default, open.IsGenericMethod ? open.GetGenericArguments().Length : 0, !open.IsStatic)
            .Parameters(open.GetParameters().Length, out var returns, out var parameters);
        // Constructors are no MethodInfo and so are written as returning nothing, like void
        // methods.
        if (open is MethodInfo { ReturnParameter: var result } && result.ParameterType != typeof(void))
            Write(result, returns.CustomModifiers(), returns.Type);
        else
            returns.Void();
        foreach (var parameter in open.GetParameters())
        {
            var next = parameters.AddParameter();
            Write(parameter, next.CustomModifiers(), next.Type);
        }
        EntityHandle handle = metadata.AddMemberReference(Refer(owner), metadata.GetOrAddString(method.Name), metadata.GetOrAddBlob(signature));
        Type[] arguments = method.IsGenericMethod ? method.GetGenericArguments() : [];
        // A method with type arguments of its own needs a specification around its reference. One
        // that is generic only through its owner, such as List<int>.Add, is already complete.
        if (arguments.Length > 0)
        {
            var blob = new BlobBuilder();
            var encoder = new BlobEncoder(blob).MethodSpecificationSignature(arguments.Length);
            foreach (var argument in arguments)
                Write(argument, encoder.AddArgument());
            handle = metadata.AddMethodSpecification(handle, metadata.GetOrAddBlob(blob));
        }
        var home = NameOf(owner);
        // The owner's library comes first, the others follow sorted and without repeats. An owner
        // from B with arguments from C, A and B gives "B;A;C;", so methods with the same needs
        // share one key.
        var group = string.Concat(arguments.Prepend(owner).SelectMany(Libraries).Where(name => name != home).Distinct().Order(StringComparer.Ordinal).Prepend(home).Select(name => name + ";"));
        if (!groups.TryGetValue(group, out var handles))
            groups[group] = handles = [];
        handles.Add(handle);
    }

    public void Write(string path)
    {
        var name = Path.GetFileName(path);
        // The id is constant, so it doesn't make two lists of the same methods differ.
        metadata.AddModule(0, metadata.GetOrAddString(name), metadata.GetOrAddGuid(new Guid(1, 0, 0, new byte[8])), default, default);
        metadata.AddAssembly(metadata.GetOrAddString(name), new Version(1, 0), default, default, default, default);
        // The first type of a module has to be <Module>. Its methods begin at row 1, and as no
        // other type follows, it owns all that AddMethod adds.
        metadata.AddTypeDefinition(default, default, metadata.GetOrAddString("<Module>"), default, MetadataTokens.FieldDefinitionHandle(1), MetadataTokens.MethodDefinitionHandle(1));
        var index = new InstructionEncoder(new BlobBuilder());
        foreach (var (number, (group, methods)) in groups.Index())
        {
            var code = new InstructionEncoder(new BlobBuilder());
            foreach (var method in methods)
                Name(code, method);
            // Each entry of the index is the string with the libraries, followed by the token of
            // the method that lists what belongs to them.
            index.LoadString(metadata.GetOrAddUserString(group));
            Name(index, AddMethod($"Assemblies_{number}", code));
        }
        // Comes last, as its body needs the handles of all group methods.
        AddMethod("AssemblyDictionary", index);
        var library = new BlobBuilder();
        new ManagedPEBuilder(PEHeaderBuilder.CreateLibraryHeader(), new MetadataRootBuilder(metadata), bodies.Builder).Serialize(library);
        // ZipArchiveMode.Create refuses a file that exists. Deleting one that doesn't exist is no
        // error, but its folder has to be there.
        File.Delete(path);
        using var archive = ZipFile.Open(path, ZipArchiveMode.Create);
        // The entry closes before the archive, which writes its directory only when it is
        // disposed.
        using var file = archive.CreateEntry(name + ".dll", CompressionLevel.Optimal).Open();
        library.WriteContentTo(file);
    }

    private static void Name(InstructionEncoder code, EntityHandle method)
    {
        // Loading a token is enough to name a method without calling it; the pop takes it off the
        // stack again.
        code.OpCode(ILOpCode.Ldtoken);
        code.Token(method);
        code.OpCode(ILOpCode.Pop);
    }

    private MethodDefinitionHandle AddMethod(string name, InstructionEncoder code)
    {
        code.OpCode(ILOpCode.Ret);
        var signature = new BlobBuilder();
        new BlobEncoder(signature).MethodSignature().Parameters(0, static result => result.Void(), static _ => { });
        // The methods have no parameters, so their parameter list points to row 1 of a table that
        // stays empty.
        return metadata.AddMethodDefinition(MethodAttributes.Public | MethodAttributes.Static, MethodImplAttributes.IL, metadata.GetOrAddString(name),
            metadata.GetOrAddBlob(signature), bodies.AddMethodBody(code), MetadataTokens.ParameterHandle(1));
    }

    private static string NameOf(Type type) => type.Assembly.GetName().Name!;

    /// <summary>
    /// Looks inside arrays, pointers and type arguments: Dictionary&lt;string, Color[]&gt; gives
    /// the library of Dictionary, that of string and that of Color. Repeats are left for Add to
    /// remove.
    /// </summary>
    private static IEnumerable<string> Libraries(Type type) => type.HasElementType
        ? Libraries(type.GetElementType()!)
        : type.GetGenericArguments().SelectMany(Libraries).Prepend(NameOf(type));

    private EntityHandle Refer(Type type)
    {
        if (types.TryGetValue(type, out var known))
            return known;
        // Plain types and open generic ones are referred to by name, within their outer type or
        // their library. Only the outermost one carries the namespace; for nested types it has to
        // be empty.
        if (!type.IsConstructedGenericType && !type.HasElementType)
            return types[type] = metadata.AddTypeReference(type.DeclaringType is { } outer ? Refer(outer) : Refer(type.Assembly),
                type.IsNested ? default : metadata.GetOrAddString(type.Namespace ?? ""), metadata.GetOrAddString(type.Name));
        // Constructed types, arrays and pointers have no name of their own to refer to and are
        // spelled out as a signature. Write comes back to Refer with the generic definition, which
        // takes the branch above, so this ends.
        var blob = new BlobBuilder();
        Write(type, new BlobEncoder(blob).TypeSpecificationSignature());
        return types[type] = metadata.AddTypeSpecification(metadata.GetOrAddBlob(blob));
    }

    private EntityHandle Refer(Assembly assembly)
    {
        if (assemblies.TryGetValue(assembly, out var known))
            return known;
        var name = assembly.GetName();
        // A reference holds the short token instead of the whole key, and nothing for a library
        // without one.
        var key = name.GetPublicKeyToken() is { Length: > 0 } token ? metadata.GetOrAddBlob(token) : default;
        return assemblies[assembly] = metadata.AddAssemblyReference(metadata.GetOrAddString(name.Name!), name.Version!, default, key, default, default);
    }

    private void Write(ParameterInfo parameter, CustomModifiersEncoder modifiers, Func<bool, SignatureTypeEncoder> encoder)
    {
        // Required modifiers, such as the one on the return value of an init setter, are part of
        // the signature; without them the reference wouldn't match the method.
        foreach (var modifier in parameter.GetRequiredCustomModifiers())
            modifiers = modifiers.AddModifier(Refer(modifier), isOptional: false);
        var type = parameter.ParameterType;
        // By-reference is told to the encoder as a flag, so only the type behind it is written.
        Write(type.IsByRef ? type.GetElementType()! : type, encoder(type.IsByRef));
    }

    private void Write(Type type, SignatureTypeEncoder encoder)
    {
        // The order matters. A method's type parameter also counts as a generic parameter, so it
        // is asked for first, and void* goes before other pointers, as void can't be written as a
        // type by itself. Primitives are recognised by name, such as Int32, but only in the System
        // namespace; whatever is left is referred to.
        if (type.IsGenericMethodParameter)
            encoder.GenericMethodTypeParameter(type.GenericParameterPosition);
        else if (type.IsGenericParameter)
            encoder.GenericTypeParameter(type.GenericParameterPosition);
        else if (type.IsSZArray)
            Write(type.GetElementType()!, encoder.SZArray());
        else if (type == typeof(void*))
            encoder.VoidPointer();
        else if (type.IsPointer)
            Write(type.GetElementType()!, encoder.Pointer());
        else if (type.IsGenericType)
        {
            var arguments = type.GetGenericArguments();
            var list = encoder.GenericInstantiation(Refer(type.GetGenericTypeDefinition()), arguments.Length, type.IsValueType);
            foreach (var argument in arguments)
                Write(argument, list.AddArgument());
        }
        else if (type == typeof(nint))
            encoder.IntPtr();
        else if (type == typeof(nuint))
            encoder.UIntPtr();
        else if (type == typeof(object))
            encoder.Object();
        else if (!type.IsEnum && Enum.TryParse<PrimitiveTypeCode>(type.Name, out var primitive) && type.Namespace == nameof(System))
            encoder.PrimitiveType(primitive);
        else
            encoder.Type(Refer(type), type.IsValueType);
    }
}
