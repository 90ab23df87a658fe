namespace Sizzlecrest.Collection.Restoration;

public interface IRestorationManager
{
    /// <summary>How often the current country has been restored.</summary>
    int RestorationsTotalCount { get; }
}
