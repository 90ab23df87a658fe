using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;

namespace Sizzlecrest.Core.Backend;

/// <summary>Reads the rules that the loading screen has fetched.</summary>
public sealed class RulesReader(IJsonConverter jsonConverter)
{
    public T Read<T>(RulesFile file) => jsonConverter.ObjectFromJson<T>(
        BinarySerializer.Load<string>(Path.Combine(SavePaths.Data, file.Copy)) ?? throw new FileNotFoundException("The rules were never fetched.", file.Copy));
}
