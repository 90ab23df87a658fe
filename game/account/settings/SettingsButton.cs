namespace Sizzlecrest.Account.Settings;

/// <summary>The gear at the top of the screen.</summary>
public sealed class SettingsButton : Component
{
    public void ConstructWithInjection(SettingsPopupViewModel popup) => Owner.Require<Button>().Clicks.Subscribe(_ => popup.OpenPopup());
}
