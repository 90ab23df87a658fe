using System.Globalization;
using Sizzlecrest.Economy.Adverts;

namespace Sizzlecrest.Economy.Prices;

/// <summary>What a transaction costs. The id names the thing bought, so no two things may share one.</summary>
public interface IPrice
{
    string Id { get; }

    Currency Currency { get; }
}

/// <summary>A price that can be shown to the player.</summary>
public abstract class BasePrice(string id, Currency currency) : IPrice
{
    public string Id { get; } = id;

    public Currency Currency { get; } = currency;

    /// <summary>Hands over the price as text, at once or when the shop has answered.</summary>
    public abstract void GetDescription(Action<string> onDescription);
}

/// <summary>Coins or stars. Nobody is paid for buying.</summary>
public sealed class InGamePrice(string id, Currency currency, double amount) : BasePrice(id, currency)
{
    public double Amount { get; } = Math.Max(0, amount);

    public override void GetDescription(Action<string> onDescription) => onDescription(Amount.ToString(CultureInfo.CurrentCulture));
}

/// <summary>An advert to watch.</summary>
public sealed class AdPrice(string id, Currency currency, IPlacement placement) : IPrice
{
    public string Id { get; } = id;

    public Currency Currency { get; } = currency;

    public IPlacement Placement { get; } = placement;
}

/// <summary>The bare identity of a price: for purchases that were paid earlier.</summary>
public sealed class SimplifiedPrice(string id, Currency currency) : IPrice
{
    public string Id { get; } = id;

    public Currency Currency { get; } = currency;
}
