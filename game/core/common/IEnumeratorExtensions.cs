using System.Collections;

namespace Sizzlecrest.Core.Common;

public static class IEnumeratorExtensions
{
    /// <summary>Starts something unless the condition holds already, then waits until it does.</summary>
    public static IEnumerator WaitAsyncForCondition(Func<bool> condition, Action action)
    {
        if (condition())
            yield break;
        action();
        while (!condition())
            yield return null;
    }
}
