using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Idle.Kitchenups.Cells;

/// <summary>Shows all levels of the blender, and switches it on and off.</summary>
public sealed class BlenderPopupViewModel(IKitchenUpsManager kitchenUpsManager, IAudioManager audioManager) : BasePopupWithDisablingLayerViewModel(audioManager)
{
    private readonly Subject<Unit> blenderUpgradeTriggerSubject = new();

    /// <summary>The player wants the level that is for sale.</summary>
    public IObservable<Unit> BlenderUpgradeTriggerStream => blenderUpgradeTriggerSubject.AsObservable();

    /// <summary>Starts at once.</summary>
    public IObservable<bool> SwitchStateChangeStream => kitchenUpsManager.Blender.BlenderActivationStream;

    /// <summary>How many levels are bought. Starts at once.</summary>
    public IObservable<int> BlenderUpgradeStream => Blender.BlenderUpgradeStream.StartWith(Blender.NextBlenderLevel);

    public int BlenderModelsCount => Blender.Levels.Count;

    private LevelableBlender Blender => kitchenUpsManager.LevelableBlender!;

    public void Switch() => Blender.Switch(!Blender.IsActive);

    public BlenderModelCellViewModel CreateBlenderCellViewModel(int blenderLevel) =>
        new(blenderLevel, Blender.Levels[blenderLevel], BlenderUpgradeStream, () => blenderUpgradeTriggerSubject.OnNext(Unit.Default));
}

public enum BlenderModelState
{
    /// <summary>The next one to buy.</summary>
    Purchasable = 0,

    Locked = 1,

    /// <summary>The one that runs.</summary>
    Active = 2,

    /// <summary>A better one has taken its place.</summary>
    Owned = 3,
}

/// <summary>One level in the blender's popup.</summary>
public sealed class BlenderModelCellViewModel(int blenderLevel, KitchenUpModel blenderLevelData, IObservable<int> blenderUpgrades, Action buy)
{
    private const string LockedIcon = "_locked";
    private readonly ResourcesLoader resourcesLoader = new();

    /// <summary>Starts at once.</summary>
    public IObservable<BlenderModelState> BlenderModelStateChangeStream => blenderUpgrades.Select(StateAt).Do(state => BlenderModelState = state);

    public BlenderModelState BlenderModelState { get; private set; }

    public string Info =>
        $"{blenderLevelData.Name}\n{ScriptLocalization.POPUP_BLENDER_POPUP.MODEL_INFO.Replace("#1", $"{blenderLevelData.ModifierRules.value}")}";

    /// <summary>Grey until the level is bought. All levels share the grey one.</summary>
    public Picture? Icon => resourcesLoader.LoadSprite(BlenderModelState is BlenderModelState.Active or BlenderModelState.Owned
        ? blenderLevelData.IconPath
        : blenderLevelData.IconPath[..^1] + LockedIcon);

    public void GetStateButtonInfo(Action<string> callback)
    {
        if (BlenderModelState == BlenderModelState.Purchasable)
            blenderLevelData.Price.GetDescription(callback);
        else
            callback(OwnText.ToUpperInvariant());
    }

    public void HandleEventOnButtonTap()
    {
        if (BlenderModelState == BlenderModelState.Purchasable)
            buy();
    }

    private string OwnText => BlenderModelState switch
    {
        BlenderModelState.Active => ScriptLocalization.GENERAL.ACTIVE,
        BlenderModelState.Owned => ScriptLocalization.GENERAL.OWNED,
        _ => ScriptLocalization.GENERAL.LOCKED,
    };

    private BlenderModelState StateAt(int nextBlenderLevel) => (nextBlenderLevel - blenderLevel) switch
    {
        1 => BlenderModelState.Active,
        0 => BlenderModelState.Purchasable,
        > 1 => BlenderModelState.Owned,
        _ => BlenderModelState.Locked,
    };
}
