namespace Sizzlecrest.Core.Persistence;

public interface IGameLoading
{
    /// <summary>Emits once every manager has its saved state; repeated to later subscribers.</summary>
    IObservable<Unit> DataLoadingFinishedStream { get; }
}
