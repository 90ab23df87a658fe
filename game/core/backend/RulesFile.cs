namespace Sizzlecrest.Core.Backend;

/// <summary>One of the files in which the backend says what things cost and bring.</summary>
/// <param name="Path">Below the backend's address.</param>
/// <param name="Copy">The file in the player's folder that keeps the last answer.</param>
/// <param name="RequiredKeys">What every such file holds at its top.</param>
public sealed record RulesFile(string Path, string Copy, params string[] RequiredKeys)
{
    public static readonly RulesFile Travel = new("api/v1/rules/travel_agency", "travel.dat", "start_country", "unlock_at");
    public static readonly RulesFile KitchenUps = new("api/v1/rules/kitchenups", "kitchen_ups.dat", "KitchenUpsData");
    public static readonly RulesFile Game = new("api/v1/rules/game_rules", "rules.dat", "dailyStarsLimit", "clocheRewards");

    public static readonly RulesFile Store = new("api/v1/rules/store", "store.dat", "products");
    public static readonly RulesFile Microwave = new("api/v1/rules/microwave", "micro.dat", "SpinsData");
    public static readonly RulesFile WhatsCooking = new("api/v1/rules/whatscooking", "whats_cooking.dat", "modifiersData");
    public static readonly RulesFile Purchasables = new("api/v1/rules/purchasables", "purchasables.dat", "PurchasablesData");

    public static readonly RulesFile Ckg = new("api/v1/rules/ckg", "ckg.dat", "Hats", "Knives", "Gloves", "Pets");

    /// <summary>In the order in which they are fetched.</summary>
    public static readonly IReadOnlyList<RulesFile> All =
    [
        Store,
        Ckg,
        Microwave,
        KitchenUps,
        WhatsCooking,
        Travel,
        Game,
        Purchasables,
    ];
}
