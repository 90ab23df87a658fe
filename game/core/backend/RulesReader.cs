using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;

namespace Sizzlecrest.Core.Backend;

/// <summary>Reads the rules that the loading screen has fetched.</summary>
public sealed class RulesReader(IBinarySerializer binarySerializer, IJsonConverter jsonConverter)
{
    public T Read<T>(string fileName) => jsonConverter.ObjectFromJson<T>(
        binarySerializer.LoadFile<string>(fileName) ?? throw new FileNotFoundException("The rules were never fetched.", fileName));
}
