using System.Globalization;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Events.Microwave;

/// <summary>One line of the table: how likely, and what there is for it.</summary>
public readonly record struct MicrowaveOddsRow(string Odds, string Free, string Gilded);

/// <summary>Says what may come out of the microwave, and how often.</summary>
public sealed class MicrowaveOddsViewModel(IMicrowaveManager microwaveManager, IAudioManager audioManager) : BasePopupWithDisablingLayerViewModel(audioManager)
{
    private const double SecondsInHour = 3600;

    /// <summary>From one free spin to the next.</summary>
    public double? HoursToFreeSpin => Find(MicrowaveSpinType.Free)?.Price is InGamePrice price ? price.Amount / SecondsInHour : null;

    public IEnumerable<MicrowaveOddsRow> Rows
    {
        get
        {
            var (free, gilded) = (Find(MicrowaveSpinType.Free), Find(MicrowaveSpinType.Gilded));
            return microwaveManager.Odds.Select((odds, row) => new MicrowaveOddsRow(
                odds > 0 ? $"1:{MathF.Round(1 / odds, MidpointRounding.ToEven)}" : "-", Reward(free, row), Reward(gilded, row)));
        }
    }

    private static string Reward(MicrowaveSpin? spin, int row) => spin?.RewardsData.ElementAtOrDefault(row) is { } reward
        ? $"{(reward.Type == ModifierType.StarsReward ? reward.Value.ToString(CultureInfo.CurrentCulture) : RewardAmount.Of(reward.Type, reward.Value))} {ModifierInlineTags.GetInlineTagForModifier(reward.Type)}"
        : "";

    private MicrowaveSpin? Find(MicrowaveSpinType type) => microwaveManager.Spins.FirstOrDefault(spin => spin.SpinType == type);
}
