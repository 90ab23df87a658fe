using System.Collections;
using System.Reactive.Linq;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Engine;

namespace Sizzlecrest.Composition;

/// <summary>Fills the new main scene with the player's progress.</summary>
public sealed class MainSceneAdministrator : Component, ILoadable
{
    private ProgressSaver progressSaver = null!;

    /// <summary>Reading the saves is too quick to have any.</summary>
    public IObservable<float> LoadingProgressStream => Observable.Never<float>();

    public void ConstructWithInjection(ProgressSaver progressSaver) => this.progressSaver = progressSaver;

    public IEnumerator Load() => progressSaver.Load();
}
