/*
 * Shows at most one pet as a scene object under its owner, made from the template at the pet's
 * asset path; the loader has to be injected before the first pet is turned on.
 */
using System.Numerics;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Collection.Decorations;

/// <summary>A place on the floor for one pet.</summary>
public sealed class PetPlace : Component, IPetPlace
{
    private IResourcesLoader resourcesLoader = null!;
    private SceneObject? pet;

    public static PetPlace Build(Vector2 place) => new SceneObject("Pet") { LocalPosition = place, Layer = WorldLayers.Pets }.Add<PetPlace>();

    public void ConstructWithInjection(IResourcesLoader resourcesLoader) => this.resourcesLoader = resourcesLoader;

    public void TurnOnPet(CkgObject pet)
    {
        this.pet?.Destroy();
        this.pet = resourcesLoader.LoadTemplate(pet.AssetPath)?.Make(Owner);
        if (this.pet is not null)
            Scaler.Settle(this.pet, .3f);
    }

    /// <summary>
    /// Removes whatever pet stands here without looking at the argument; with none it does nothing.
    /// </summary>
    public void TurnOffPet(CkgObject pet)
    {
        this.pet?.Destroy();
        this.pet = null;
    }
}
