using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Prices;

namespace Sizzlecrest.Events.Microwave;

/// <summary>How a spin is paid; the rules call them by these names.</summary>
public enum MicrowaveSpinType
{
    Free = 0,
    Chef = 1,
    Gilded = 2,
}

/// <summary>The rules of the microwave, field by field as the backend sends them.</summary>
public sealed class MicrowaveData
{
    public List<MicrowaveSpinData> SpinsData = [];

    /// <summary>How likely each row of a spin's rewards is, the first one first.</summary>
    public List<float> Odds = [];
}

public sealed class MicrowaveSpinData
{
    public string NameTag = "";
    public string? IconPath;

    /// <summary>The name of a <see cref="MicrowaveSpinType"/>.</summary>
    public string SpinType = "";

    public PriceData PriceData = new();
    public List<MicrowaveRewardData> RewardsData = [];
}

public sealed class MicrowaveRewardData
{
    /// <summary>The name of a kind of modifier.</summary>
    public string RewardType = "";

    public float Value;

    /// <summary>A picture among those of the modifiers.</summary>
    public string IconName = "";

    public string IconPath => $"ModifiersIcons/{IconName}";

    public ModifierType Type => StringToEnumParser.GetEnumFromString<ModifierType>(RewardType);
}
