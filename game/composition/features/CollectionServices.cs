using Sizzlecrest.Collection.Restoration;

namespace Sizzlecrest.Composition;

internal static class CollectionServices
{
    public static void Install(Bindings bind) => bind.New<RestorationManager>();
}
