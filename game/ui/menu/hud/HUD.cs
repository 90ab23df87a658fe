/*
 * Sets the bar's height on creation and passes each change in HUDBlocker on to the buttons below
 * it. The blocker has to be injected before OnCreate, which subscribes to it. That lasts until
 * OnDestroy, not OnDisable, so the buttons keep up while the bar is switched off.
 */
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Ui.Menu.Hud;

/// <summary>The bar at the top of the screen, higher where the screen's upper edge is cut.</summary>
public sealed class HUD : Component
{
    private HUDBlocker hudBlocker = null!;

    public float BaseHeight { get; set; }

    /// <summary>Explains the parts of the bar.</summary>
    public HUDPopup Popup { get; set; } = null!;

    /// <summary>The gear.</summary>
    public SceneObject Settings { get; set; } = null!;

    public float Height => Owner.Require<UiRect>().Height;

    public void ConstructWithInjection(HUDBlocker hudBlocker) => this.hudBlocker = hudBlocker;

    protected override void OnCreate()
    {
        base.OnCreate();
        Owner.Require<UiRect>().Height = BaseHeight + SafeAreaHandler.TopPadding;
        hudBlocker.Changed += SetButtonsInteractable;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Popup.CloseHudPopup();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        hudBlocker.Changed -= SetButtonsInteractable;
    }

    private void SetButtonsInteractable(bool isInteractable)
    {
        // The gear goes by its own count: after a lone SetBlocked(true, alsoSettings: false),
        // isInteractable is false for the other buttons, yet the gear still answers.
        foreach (var button in Owner.GetAllInChildren<Button>(alsoInactive: true))
            button.IsInteractable = button.Owner == Settings ? hudBlocker.AreSettingsOpen : isInteractable;
    }
}
