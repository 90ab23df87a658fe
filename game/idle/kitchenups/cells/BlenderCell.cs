/*
 * Connects the blender's card in the menu with its popup. Taps on the card and on its switch both
 * open the popup, and an upgrade chosen there comes back through a stream to the card's view
 * model, which makes the purchase. The switch on the card only shows the state of the shared
 * Blender.
 */
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Idle.Kitchenups.Cells;

/// <summary>The blender's card sells its next level and leads to the popup with all of them.</summary>
public sealed class BlenderKitchenUpCellViewModel : KitchenUpCellViewModel
{
    private const string UpgradeSound = "Audio/SFXMedium/blender_upgrade";
    private readonly BlenderPopupViewModel popup;
    private readonly IKitchenUpsManager kitchenUpsManager;

    public BlenderKitchenUpCellViewModel(
        LevelableBlender model,
        int elementId,
        FocusingCenter focusingCenter,
        ITransactionHandler transactionHandler,
        IBank bank,
        IAudioManager audioManager,
        IKitchenUpsManager kitchenUpsManager,
        BlenderPopupViewModel popup)
        : base(model, elementId, focusingCenter, transactionHandler, bank, audioManager, UpgradeSound)
    {
        this.popup = popup;
        this.kitchenUpsManager = kitchenUpsManager;
        // The popup asks and the card buys, so both use the purchase path of the base class. The
        // subscription lasts as long as disposeBag.
        popup.BlenderUpgradeTriggerStream.Subscribe(_ => TryToActivateKitchenUp()).AddToDisposeBag(disposeBag);
    }

    /// <summary>Whether the blender is switched on. Starts at once.</summary>
    public IObservable<bool> SwitchStateChangeStream => kitchenUpsManager.Blender.BlenderActivationStream;

    public void OpenBlenderPopup() => popup.OpenPopup();
}

public sealed class BlenderKitchenUpCellView : KitchenUpCellView
{
    public ReactiveButtonView SwitchButton { get; set; } = null!;

    public ToggleSwitch Switch { get; set; } = null!;

    public override void SetViewModel(SectionElementViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        // The cast demands the blender's own view model; any other throws.
        var blender = (BlenderKitchenUpCellViewModel)viewModel;
        SwitchButton.Tap.Subscribe(_ => blender.OpenBlenderPopup()).AddToDisposeBag(disposeBag);
        // The toggle follows the blender and not the tap, so it moves only when the state has
        // really changed.
        blender.SwitchStateChangeStream.Subscribe(Switch.SetOn).AddToDisposeBag(disposeBag);
    }

    /// <summary>
    /// Opens the popup instead of buying, since the purchase begins with the popup's upgrade
    /// stream.
    /// </summary>
    protected override void OnTap() => ((BlenderKitchenUpCellViewModel)ViewModel).OpenBlenderPopup();
}
