using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Investments;

namespace Sizzlecrest.Tests.Support;

/// <summary>Somebody who buys whatever pays itself back first.</summary>
public sealed class Shopper(IInvestmentsDataSource investments, ICheferyManager chefery, IBank bank, ITransactionHandler transactions)
{
    /// <summary>What the next level of the restaurant pays for.</summary>
    public const int TapsPerSecond = 5;

    public void SpendCoins()
    {
        while (BuyBest()) { }
    }

    /// <summary>What earns most shall earn at night as well.</summary>
    public void SpendStars()
    {
        for (var id = investments.BestInvestmentID; id >= 0; id--)
        {
            if (!investments.OfflineInvestmentMaxed(id) && bank.CanSpendStars(investments.GetOfflineInvestmentPrice(id)))
                investments.BuyOfflineInvestment(id);
        }
    }

    /// <summary>Buys what is paid and earned back soonest; if that is still too dear, the player saves up for it.</summary>
    private bool BuyBest()
    {
        var income = investments.RealOnlineInvestmentsIncome + TapsPerSecond * chefery.CoinsPerTapWithAllMultipliers;
        var best = Offers().MinBy(offer => Math.Max(0, offer.Price - bank.Coins) / income + offer.Price / offer.Gain)!;
        if (best.Price > bank.Coins)
            return false;
        var coins = bank.Coins;
        best.Buy();
        return bank.Coins < coins;
    }

    private IEnumerable<Offer> Offers()
    {
        for (var id = 0; id < investments.InvestmentsCount; id++)
        {
            var offered = id;
            yield return new(investments.GetOnlineInvestmentPrice(id).Amount, investments.GetOnlineIncomePerOneInvestment(id), () => investments.BuyOnlineInvestment(offered));
        }
        if (!chefery.CheferyLevelMaxed)
            yield return new(chefery.CheferyUpgradePrice, TapsPerSecond * (chefery.CoinsPerTapOnNextLevel - chefery.CoinsPerTapWithOnlyConstantMultipliers), BuyLevel);
    }

    private void BuyLevel() => transactions.MakeTransaction(new TransactionItemData(
        new InGamePrice(CheferyManager.UpgradePriceId, Currency.coins, chefery.CheferyUpgradePrice), "", "", TransactionSource.Menu));

    /// <summary>What it costs in coins, and how many coins a second it brings.</summary>
    private sealed record Offer(double Price, double Gain, Action Buy);
}
