namespace Sizzlecrest.Services.Shop;

public enum ProductType
{
    /// <summary>Can be bought again and again.</summary>
    Consumable = 0,

    /// <summary>Is bought once, and belongs to the player from then on.</summary>
    NonConsumable = 1,

    Subscription = 2,
}
