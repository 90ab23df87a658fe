/*
 * Carries one call from PhoneEvent to the popup's view, and the player's answer back. The country
 * is read from the travel agency whenever it's asked for, while title, caller, reward and button
 * text stay as the last OpenPopup set them.
 */
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Events.Phone;

/// <summary>Who calls, what for, and what there is to win. Whoever closes all popups has declined.</summary>
public sealed class PhoneCallPopupViewModel(IAudioManager audioManager, ITravelAgency travelAgency)
    : TwoOptionsPopupViewModel(audioManager), IAutomaticallyClosing
{
    public Country CurrentCountry => travelAgency.CurrentCountry;

    public string EventTitle { get; private set; } = "";

    /// <summary>
    /// Null until the first OpenPopup, so the view may show its contents only after that.
    /// </summary>
    public PhoneCallInfo Call { get; private set; } = null!;

    public Modifier Reward { get; private set; } = null!;

    public string ConfirmButtonText { get; private set; } = "";

    public void OpenPopup(string eventTitle, PhoneCallInfo call, Modifier reward, string confirmButtonText)
    {
        (EventTitle, Call, Reward, ConfirmButtonText) = (eventTitle, call, reward, confirmButtonText);
        // Opens last, so that the view finds the values of this call and not those of the one
        // before.
        OpenPopup();
    }

    public void DismissAutomatically() => PushResponse(accepted: false);
}
