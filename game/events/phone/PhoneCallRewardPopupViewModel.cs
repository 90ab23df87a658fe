/*
 * Holds the won reward while the thanks are on screen. It only shows the reward; PhoneManager
 * waits for the popup to close and grants it then.
 */
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Events.Phone;

/// <summary>Says thanks for watching. The reward is granted when the popup closes, whoever closes it.</summary>
public sealed class PhoneCallRewardPopupViewModel(IAudioManager audioManager, ITravelAgency travelAgency) : InfoPopupViewModel(audioManager)
{
    public Country CurrentCountry => travelAgency.CurrentCountry;

    public Modifier Reward { get; private set; } = null!;

    /// <summary>
    /// Worked out from Reward at each reading, so OpenPopup has to come first.
    /// </summary>
    public string ButtonText =>
        $"{ScriptLocalization.GENERAL.COLLECT.ToUpperInvariant()} {InlineButtonRewardDescription.GetInlineTagForModifier(Reward.ModifierType, Reward.ValueWithBonus)}";

    public void OpenPopup(Modifier reward)
    {
        Reward = reward;
        // Appraised before the popup opens, so that the view reads the reward's name and value as
        // they stand afterwards.
        reward.Appraise();
        OpenPopup();
    }
}
