using Sizzlecrest.Economy.Prices;

namespace Sizzlecrest.Economy.Starstore;

/// <summary>The rules of the star store, field by field as the server sends them.</summary>
public sealed class StoreData
{
    public List<StoreProductModelData> products = [];
    public Deal deal = new();
}

public sealed class StoreProductModelData
{
    public int Id;
    public string NameTag = "";
    public PriceData PriceData = new();
    public string IconName = "";
    public StoreProductReward Reward = new();
}

public sealed class StoreProductReward
{
    /// <summary>In stars.</summary>
    public double amount;

    /// <summary>What the first such purchase brings besides. Only the first entry counts.</summary>
    public List<StoreProductBonus> bonuses = [];
}

public sealed class StoreProductBonus
{
    public string bonusTag = "";
    public string bonusIconPath = "";
}

/// <summary>Two packs, by their numbers: the one that is recommended, and the one that it's compared with.</summary>
public sealed class Deal
{
    public int dealProductId;
    public int baseProductId;
}
