using Sizzlecrest.Core.Clock;

namespace Sizzlecrest.Tutorial.Elements;

internal static class StateOfTheGame
{
    /// <summary>
    /// Met at once if this holds already, otherwise after the first frame in which it does. Steps wait for how things are and
    /// not for news of them: whoever was quicker than the tutorial, or comes back to it, never waits for what is over.
    /// </summary>
    public static IObservable<Unit> Until(this IUpdateBroadcaster frames, Func<bool> holds) =>
        frames.UpdateStream.StartWith(Unit.Default).Where(_ => holds()).Take(1);
}
