using Sizzlecrest.Progress.Tracking;

namespace Sizzlecrest.Composition;

internal static class ProgressServices
{
    public static void Install(Bindings bind)
    {
        bind.Component<EventManager>();
        bind.New<EventsConnector>();
    }
}
