namespace Sizzlecrest.Core.Common;

/// <summary>Owns the subscriptions of one subscriber and ends them together.</summary>
public sealed class DisposeBag : IDisposable
{
    private List<IDisposable> disposables = [];

    public bool Empty => disposables.Count == 0;

    public void AddDisposable(IDisposable disposable) => disposables.Add(disposable);

    /// <summary>Ends everything in the order in which it was added. The bag stays usable, also for what is added meanwhile.</summary>
    public void ClearDisposables()
    {
        var ending = disposables;
        disposables = [];
        for (var i = 0; i < ending.Count; i++)
        {
            try
            {
                ending[i].Dispose();
            }
            catch
            {
                // What is left can be cleared again.
                disposables.InsertRange(0, ending.Skip(i + 1));
                throw;
            }
        }
    }

    public void Dispose() => ClearDisposables();
}

public static class IDisposableExtensionForDisposeBag
{
    /// <summary>Hands a subscription to its owner's bag, at the end of the expression that made it.</summary>
    public static void AddToDisposeBag(this IDisposable disposable, DisposeBag disposeBag) => disposeBag.AddDisposable(disposable);
}
