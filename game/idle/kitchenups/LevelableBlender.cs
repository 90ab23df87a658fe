using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Idle.Kitchenups;

/// <summary>The player's own blender. It is bought level by level and can be switched off.</summary>
public sealed class LevelableBlender(
    IReadOnlyList<KitchenUpModel> levels, int nextBlenderLevel, IResourcesLoader resourcesLoader, Blender blender, ITutorialProgress tutorialProgress)
    : KitchenUp(Whole(levels), KitchenUpBehaviourType.Upgradable, resourcesLoader)
{
    private readonly Subject<int> blenderUpgradeSubject = new();

    /// <summary>From the slowest to the fastest.</summary>
    public IReadOnlyList<KitchenUpModel> Levels { get; } = levels;

    /// <summary>How many levels are bought, and so the place of the next one. Rules that lack some for a while take none away.</summary>
    public int NextBlenderLevel { get; private set; } = Math.Max(0, nextBlenderLevel);

    public int CurrentBlenderLevel => Math.Clamp(NextBlenderLevel - 1, 0, Levels.Count - 1);

    public bool IsAnyLevelPurchased => NextBlenderLevel > 0;

    public bool IsActive => blender.IsLevelableBlenderActive;

    public override bool Purchased => NextBlenderLevel >= Levels.Count;

    public override BasePrice Price => Offered.Price;

    public override string IconPath => Offered.IconPath;

    public int TapsCurrentLevel => Levels[CurrentBlenderLevel].ModifierRules.value;

    /// <summary>How many levels are bought, whenever that has changed.</summary>
    public IObservable<int> BlenderUpgradeStream => blenderUpgradeSubject.AsObservable();

    public override IObservable<Unit> ChangeStream => BlenderUpgradeStream.Select(_ => Unit.Default);

    /// <summary>The level for sale, in the end the last one.</summary>
    private KitchenUpModel Offered => Levels[Math.Min(Levels.Count - 1, NextBlenderLevel)];

    public override Picture? IconSprite() => ResourcesLoader.LoadSprite(IconPath);

    /// <summary>The next level. Whoever has just bought it wants to see it run, unless the tutorial still leads them.</summary>
    public override void ActivateKitchenUp()
    {
        if (Purchased)
            return;
        NextBlenderLevel++;
        blenderUpgradeSubject.OnNext(NextBlenderLevel);
        if (tutorialProgress.AreMissionsOver)
            Switch(true);
    }

    /// <summary>Without a level there is nothing to switch.</summary>
    public void Switch(bool isOn)
    {
        if (IsAnyLevelPurchased)
            blender.SetBlendRate(isOn ? TapsCurrentLevel : 0);
    }

    protected override string GetName() => Offered.Name;

    /// <summary>Beside the switch of the player's own, nobody should take the next one for it.</summary>
    protected override string GetDescription() => IsAnyLevelPurchased && !Purchased
        ? Fill(ScriptLocalization.KITCHEN_UPS_DESCRIPTIONS.BETTER_BLENDER, Offered.ModifierRules.value, TapsCurrentLevel)
        : Fill(Offered.Description, Offered.ModifierRules.value);

    private static KitchenUpModel Whole(IReadOnlyList<KitchenUpModel> levels) => levels[0] with { ModifierRules = new ModifierRules(), Available = true };
}
