using Sizzlecrest.Collection.Objects;

namespace Sizzlecrest.Collection.Decorations;

/// <summary>Where the chef's pet lives.</summary>
public interface IPetPlace
{
    void TurnOnPet(CkgObject pet);

    void TurnOffPet(CkgObject pet);
}

/// <summary>What restorations bring.</summary>
public interface IRestorationItemsDataSource
{
    /// <summary>The id of what was drawn.</summary>
    IObservable<int> RestorationItemUnlockStream { get; }
}
