/*
 * Counts one piece of news while the chefery is below its maximum and the bank holds at least the
 * upgrade price, so exactly enough coins count too.
 */
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Ui.Menu.Tabs;

namespace Sizzlecrest.Idle.Chefery;

/// <summary>The next level of the chefery can be paid.</summary>
public sealed class CheferyNews : TabNews
{
    private ICheferyManager cheferyManager = null!;
    private IBank bank = null!;

    public void ConstructWithInjection(ICheferyManager cheferyManager, IBank bank) => (this.cheferyManager, this.bank) = (cheferyManager, bank);

    protected override int Count() => !cheferyManager.CheferyLevelMaxed && bank.Coins >= cheferyManager.CheferyUpgradePrice ? 1 : 0;
}
