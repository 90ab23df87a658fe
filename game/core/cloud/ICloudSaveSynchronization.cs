using Sizzlecrest.Core.Backend;

namespace Sizzlecrest.Core.Cloud;

/// <summary>Moves the player's progress between this device and the account.</summary>
public interface ICloudSaveSynchronization
{
    /// <summary>The saves are being exchanged, or are about to be: whoever wants to write them waits.</summary>
    bool SynchronizationInProgress { get; }

    /// <summary>What the account holds, seen from this device. Its own progress counts as nothing new.</summary>
    IObservable<CloudAccountState> CheckCloudAccountState();

    /// <summary>Puts this device's saves into the account, as they lie on the disk.</summary>
    /// <param name="isLast">They will be deleted here: nothing may be added to them any more.</param>
    IObservable<Unit> SyncSavesInCloud(bool isLast = false);

    /// <summary>Puts the account's saves in the place of this device's. Whatever fails leaves the device's as they are.</summary>
    /// <param name="forceSceneReload">Whether a restaurant is open that has to open again with them.</param>
    IObservable<Unit> SyncSavesOnDevice(bool forceSceneReload);

    /// <summary>Has the backend take this device for the one that owns its progress.</summary>
    IObservable<Unit> ClaimOwnProgress();

    /// <summary>Deletes the saves of this device, signs out, and lets the game start over.</summary>
    void HandleLogOut();
}
