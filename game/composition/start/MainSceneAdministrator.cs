using System.Collections;
using Sizzlecrest.Collection.Customization;
using Sizzlecrest.Collection.Customization.Screen;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Backend;

namespace Sizzlecrest.Composition;

/// <summary>Fills the new main scene with the player's progress.</summary>
public sealed class MainSceneAdministrator : Component, ILoadable
{
    private ProgressSaver progressSaver = null!;
    private ICustomizationManager customizationManager = null!;
    private CustomizationCanvasViewModel customization = null!;
    private DamagedSaves damagedSaves = null!;
    private RulesReader rules = null!;

    /// <summary>Reading the saves is too quick to have any.</summary>
    public IObservable<float> LoadingProgressStream => Observable.Never<float>();

    public void ConstructWithInjection(
        ProgressSaver progressSaver,
        ICustomizationManager customizationManager,
        CustomizationCanvasViewModel customization,
        DamagedSaves damagedSaves,
        RulesReader rules)
    {
        this.progressSaver = progressSaver;
        this.customizationManager = customizationManager;
        this.customization = customization;
        this.damagedSaves = damagedSaves;
        this.rules = rules;
    }

    public IEnumerator Load()
    {
        yield return progressSaver.Load();
        if (!progressSaver.IsLoaded)
            yield break;
        rules.Store();
        // The loading screen still covers it, so a new player sees the dressing room first.
        if (customizationManager.IsDefault)
            customization.ShowCustomization();
        damagedSaves.Tell();
    }
}
