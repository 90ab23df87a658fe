using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Ui.Menu.Tabs;

namespace Sizzlecrest.Idle.Investments;

/// <summary>Investments that the player could buy and never had.</summary>
public sealed class InvestmentsNews : TabNews
{
    private IInvestmentsDataSource investments = null!;
    private IBank bank = null!;

    public void ConstructWithInjection(IInvestmentsManager investmentsManager, IBank bank) =>
        (investments, this.bank) = (investmentsManager.InvestmentsDataSource, bank);

    protected override int Count()
    {
        var count = 0;
        for (var id = 0; id < investments.InvestmentsCount; id++)
        {
            if (investments.GetOnlineInvestmentsCount(id) == 0 && bank.Coins >= investments.GetOnlineInvestmentPrice(id).Amount)
                count++;
        }
        return count;
    }
}
