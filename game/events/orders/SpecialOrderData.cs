using System.Text.Json;

namespace Sizzlecrest.Events.Orders;

/// <summary>A dish that guests order, as the data file has it.</summary>
public sealed record SpecialOrderData
{
    /// <summary>Under this name its progress is saved.</summary>
    public required string Identifier { get; init; }

    public required string FoodImage { get; init; }

    public required string NameKey { get; init; }

    /// <summary>The chefery level from which it is ordered.</summary>
    public required int LevelToUnlock { get; init; }

    /// <summary>Chops for the first one.</summary>
    public int MaxTapToComplete { get; init; } = 160;

    /// <summary>It never takes fewer chops.</summary>
    public int MinTapToComplete { get; init; } = 40;

    /// <summary>So many fewer each time it has been cooked.</summary>
    public int TapDecreaseStep { get; init; } = 40;

    /// <summary>What a chop for it is worth, against any other.</summary>
    public double TipFactor { get; init; } = 1.1;

    /// <summary>Pays for the chops of the first one, however practised the chef is.</summary>
    public bool UseMaxTapValue { get; init; }

    /// <summary>Its place among its country's dishes, counted from 1.</summary>
    public int Index { get; init; }

    public int ChopsAfter(int finishedOrders) => Math.Max(MaxTapToComplete - finishedOrders * TapDecreaseStep, MinTapToComplete);
}

/// <summary>The dishes of each country, in the order in which they are unlocked.</summary>
public sealed class SpecialOrders(IResourcesLoader resourcesLoader)
{
    private const string DataFile = "DataFiles/Shared/special_orders";
    private static readonly JsonSerializerOptions Options = new() { PropertyNameCaseInsensitive = true };

    public IReadOnlyList<SpecialOrderData> In(Country country)
    {
        var dishes = resourcesLoader.Read(DataFile, static text => JsonSerializer.Deserialize<Dictionary<string, List<SpecialOrderData>>>(text, Options)!);
        return [.. dishes.GetValueOrDefault(country.ToString(), []).OrderBy(dish => dish.LevelToUnlock).Select((dish, index) => dish with { Index = index + 1 })];
    }
}
