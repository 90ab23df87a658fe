/*
 * Checks which star packs a player who lacks stars is offered, comparing only star amounts and
 * their order.
 */
using Sizzlecrest.Economy.Starstore;
using Sizzlecrest.Fortune.Roach;

namespace Sizzlecrest.Tests.Fortune;

public sealed class CockroachOfferTests
{
    /// <summary>
    /// With 250 missing, 300 comes twice, so an offer may repeat a pack; a store of one pack offers
    /// one, and an empty store none.
    /// </summary>
    [Theory]
    [InlineData(new[] { 10, 50, 120, 300 }, 40, new[] { 50, 300, 120 })]
    [InlineData(new[] { 10, 50, 120, 300 }, 500, new[] { 10, 300, 50 })]
    [InlineData(new[] { 10, 50, 120, 300 }, 250, new[] { 120, 300, 300 })]
    [InlineData(new[] { 10 }, 40, new[] { 10 })]
    [InlineData(new int[0], 40, new int[0])]
    public void Three_packs_fit_what_is_missing(int[] packs, int missing, int[] offered)
    {
        StoreProductModel[] store = [.. packs.Select(stars => new StoreProductModel(0, "", stars, null!, "", null, null, ""))];
        Assert.Equal(offered, CockroachOfferPopupViewModel.GetProperStoreProducts(store, missing).Select(pack => (int)pack.StarsAmount));
    }
}
