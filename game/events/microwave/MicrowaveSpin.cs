using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Events.Microwave;

/// <summary>One of the spins for sale.</summary>
public sealed record MicrowaveSpin(
    string Name, Picture? Icon, string IconPath, MicrowaveSpinType SpinType, BasePrice Price, IReadOnlyList<MicrowaveRewardData> RewardsData);

public static class MicrowaveSpinDataExtension
{
    public static MicrowaveSpin GetMicrowaveSpin(
        this MicrowaveSpinData data,
        IScriptLocalization localization,
        IResourcesLoader resourcesLoader,
        IPriceFetcher priceFetcher,
        IPlatformSourcing platformSourcing)
    {
        var type = StringToEnumParser.GetEnumFromString<MicrowaveSpinType>(data.SpinType);
        var price = data.PriceData.GetPrice(priceFetcher, platformSourcing);
        if (type == MicrowaveSpinType.Free != (price.Currency == Currency.time))
            throw new ArgumentException($"A {type} spin can't cost {price.Currency}.");
        if (data.RewardsData.Count == 0)
            throw new ArgumentException($"A {type} spin has no rewards.");
        // What can't be named can't be offered.
        foreach (var reward in data.RewardsData)
            ModifierInlineTags.GetInlineTagForModifier(reward.Type);
        var icon = data.IconPath ?? "";
        return new(localization.Get(data.NameTag), resourcesLoader.LoadSprite(icon), icon, type, price, data.RewardsData);
    }
}
