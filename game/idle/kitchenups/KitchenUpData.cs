using Sizzlecrest.Core.Backend;
using Sizzlecrest.Economy.Prices;

namespace Sizzlecrest.Idle.Kitchenups;

/// <summary>The rules call them by these names; others point at their cells by the values.</summary>
public enum KitchenUpType
{
    paycheck = 0,
    stars = 1,
    constant_investment = 2,
    slice_and_dice = 3,
    horn_of_plenty = 4,
    power_blender = 5,
    coffee_boost = 6,
    vip_breakfast = 7,
    blender = 8,
    debug_coins = 998,
    debug_stars = 999,
}

/// <summary>How a kitchen-up sells.</summary>
public enum KitchenUpBehaviourType
{
    /// <summary>Pays at once, as often as the player likes.</summary>
    InstantUnlimited = 0,

    /// <summary>Runs for a while, and isn't sold meanwhile.</summary>
    Periodical = 1,

    /// <summary>Runs for a while, and longer with every purchase.</summary>
    PeriodicalExtendable = 2,

    /// <summary>Bought once, for good.</summary>
    Eternal = 3,

    /// <summary>Bought level by level.</summary>
    Upgradable = 4,
}

/// <summary>The rules of the kitchen-ups, field by field as the backend sends them.</summary>
public sealed class KitchenUpDataCollection
{
    public List<KitchenUpData> KitchenUpsData = [];
}

/// <summary>One kitchen-up, or one level of the blender.</summary>
public sealed class KitchenUpData
{
    public string type = "";
    public string nameTag = "";
    public string descriptionTag = "";
    public string iconPath = "";
    public PriceDataCollection prices = new();

    /// <summary>Another name for the prices.</summary>
    public PriceDataCollection PriceDataCollection
    {
        get => prices;
        set => prices = value;
    }

    public ModifierRules modifierRules = new();

    /// <summary>Whether the menu shows it.</summary>
    public bool available;
}

/// <summary>An entry of the rules as the current country sells it, in the player's language.</summary>
public sealed record KitchenUpModel(
    KitchenUpType Type, string Name, string Description, string IconPath, BasePrice Price, ModifierRules ModifierRules, bool Available)
{
    /// <summary>In seconds.</summary>
    public float Duration { get; } = ModifierRules.duration.Seconds;
}
