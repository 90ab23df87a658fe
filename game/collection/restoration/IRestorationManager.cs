using Sizzlecrest.Idle.Chefery;

namespace Sizzlecrest.Collection.Restoration;

/// <summary>A restaurant that has come as far as it can begins anew, and earns more from then on.</summary>
public interface IRestorationManager : IRestorationsCount
{
    /// <summary>What all restorations of the country add to its income: 0.2 for each.</summary>
    double CurrentRestorationBonus { get; }

    /// <summary>Whether there are enough stars for a restoration without starting over.</summary>
    IObservable<bool> CanRestoreWithStarsStream { get; }

    /// <param name="startOver">Whether the country begins anew, or keeps everything.</param>
    void Restore(bool startOver);

    /// <summary>Restores without starting over once the stars are paid.</summary>
    void TryToRestoreWithStars();
}
