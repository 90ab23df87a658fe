namespace Sizzlecrest.Economy.Prices;

/// <summary>Brings prices from the shop to whoever shows them.</summary>
public interface IPriceFetcher
{
    /// <summary>Calls back at once with what is known, and again with every change.</summary>
    void FetchPrice(string storeId, Action<string> fetchCompletion);
}
