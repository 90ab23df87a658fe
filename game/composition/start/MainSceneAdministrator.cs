using System.Collections;
using System.Reactive.Linq;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Engine;

namespace Sizzlecrest.Composition;

/// <summary>Fills the new main scene with the player's progress.</summary>
public sealed class MainSceneAdministrator : Component, ILoadable
{
    private PersistentStore persistentStore = null!;

    /// <summary>Reading the saves is too quick to have any.</summary>
    public IObservable<float> LoadingProgressStream => Observable.Never<float>();

    public void ConstructWithInjection(PersistentStore persistentStore) => this.persistentStore = persistentStore;

    public IEnumerator Load() => persistentStore.Load();
}
