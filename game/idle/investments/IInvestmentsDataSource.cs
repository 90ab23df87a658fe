using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Idle.Investments;

/// <summary>The investments of the current country. An investment's id is its place in the menu, from 0.</summary>
public interface IInvestmentsDataSource : IOnlineIncome
{
    /// <summary>An investment of which units were bought or given.</summary>
    IObservable<int> OnlinePurchaseStream { get; }

    /// <summary>An investment of which an offline level was bought.</summary>
    IObservable<int> OfflinePurchaseStream { get; }

    /// <summary>An investment that lost units, by a penalty or because the country starts over.</summary>
    IObservable<int> OnlineRemovalStream { get; }

    /// <summary>An investment that lost units by a penalty.</summary>
    IObservable<int> OnlineLossStream { get; }

    IObservable<Unit> RecalculateOnlineValueStream { get; }

    /// <summary>All that was earned offline and not collected, each time some more was earned.</summary>
    IObservable<double> OfflineIncomeStream { get; }

    /// <summary>The offline levels that count have changed.</summary>
    IObservable<Unit> InvestmentOfflineDataChangeStream { get; }

    int InvestmentsCount { get; }

    /// <summary>How many investments have a unit.</summary>
    int BoughtInvestmentsCount { get; }

    List<int> GetBoughtInvestmentIds();

    /// <summary>Empty when none is owned.</summary>
    string BestInvestmentName();

    Picture? BestInvestmentIcon();

    /// <summary>The last investment with a unit, -1 without any.</summary>
    int BestInvestmentID { get; }

    int BestNotOwnedInvestmentID { get; }

    string GetInvestmentName(int id);

    /// <summary>As sentences have it, with its article.</summary>
    string GetNameOfOneInvestment(int id);

    string GetInvestmentTag(int id);

    Picture? GetInvestmentIcon(int id);

    string GetInvestmentIconPath(int id);

    int GetOnlineInvestmentsCount(int id);

    double GetRawOnlineIncomePerOneInvestment(int id);

    /// <summary>Of one unit, with what stays for good.</summary>
    double GetOnlineIncomePerOneInvestment(int id);

    /// <summary>What one offline level adds.</summary>
    double GetBaseOfflineInvestmentIncomePercentageBonus(int id);

    InGamePrice GetBaseOnlineInvestmentPrice(int id);

    InGamePrice GetOnlineInvestmentPrice(int id);

    /// <summary>The offline levels survive when the country starts over.</summary>
    bool ConstantOfflineInvestmentsPurchased { get; }

    double OnlineInvestmentsIncomeWithConstantMultipliers { get; }

    void CalculateOnlineIncomeWithModifiers();

    void EnableConstantOfflineInvestments();

    double GetTotalOnlineIncomeFromSingleInvestment(int id);

    double GetNextTotalOnlineIncomeFromSingleInvestment(int id);

    void BuyOnlineInvestment(int id);

    void BuyOfflineInvestment(int id);

    /// <summary>Gives or takes units without payment.</summary>
    void ChangeInvestmentOnlineCount(int id, int count);

    /// <summary>What was earned offline up to now is offered to the player.</summary>
    void MarkOfflineIncomeAsOffered();

    /// <summary>The player takes what was offered: from now on all investments can earn for their full time again.</summary>
    void ClaimOfflineIncome();

    /// <summary>What was offered has been collected. What was earned since is told on the stream.</summary>
    void ResetOfflineInvestmentIncomeData();

    /// <summary>The levels owned, also those that don't count at present.</summary>
    int GetOfflineInvestmentCountReal(int id);

    int GetOfflineInvestmentsCountLevelDependent(int id);

    double GetOfflineInvestmentIncomePercentageBonus(int id);

    InGamePrice GetOfflineInvestmentPrice(int id);

    bool OfflineInvestmentMaxed(int id);

    double GetOfflineNextLevelIncomePercentage(int id);

    /// <summary>The seconds for which it earns offline.</summary>
    double GetOfflineDuration(int id);

    double GetOfflineNextLevelDuration(int id);

    double GetOfflineInvestmentsMaxAccumulatedIncome();

    /// <summary>Seconds until the last investment stops earning offline; 0 when none does.</summary>
    double GetOfflineInvestmentsAccumulatedDurationLeft();
}
