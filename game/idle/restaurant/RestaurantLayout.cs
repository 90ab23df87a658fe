using System.Text.Json;

namespace Sizzlecrest.Idle.Restaurant;

/// <summary>Where the pictures of a country's restaurant stand, as its layout.json tells. Places count in world units.</summary>
internal sealed record RestaurantLayout(
    RestaurantLayout.ChefPlace Chef, IReadOnlyDictionary<string, float[]> Places, IReadOnlyList<RestaurantLayout.Piece> Pictures)
{
    private static readonly JsonSerializerOptions Options = new() { PropertyNameCaseInsensitive = true };

    /// <summary>The chef's ground point, and the drawing orders of his body, of food and knife, and of his hands.</summary>
    internal sealed record ChefPlace(float X, float Y, int[] Order);

    /// <summary>One picture, by its centre. The pivot is a point of the picture, from its upper left corner, about which it moves.</summary>
    internal sealed record Piece(string Name, float X, float Y, int Order, string? Picture = null, float[]? Pivot = null, string? Slot = null);

    public static RestaurantLayout Read(string json) =>
        JsonSerializer.Deserialize<RestaurantLayout>(json, Options) ?? throw new FormatException("The restaurant's layout is empty.");
}
