namespace Sizzlecrest.Idle.Investments;

/// <summary>What an investment earned offline since the last collection. The names of both records are part of the save format.</summary>
public sealed record InvestmentOfflineIncomeData(double AccumulatedOfflineIncome, double TimeSpentOnAccumulation);

/// <summary>All investments of one country; each list has one entry per investment.</summary>
public sealed class InvestmentsSaveLoadDataV1(
    int[] onlineInvestmentsCount,
    double[] baseOnlineInvestmentsPrices,
    double[] onlineInvestmentsPrices,
    int[] offlineInvestmentsCount,
    int offlineInvestmentMaxLevel,
    InvestmentOfflineIncomeData[] offlineIncomeData,
    bool constantOfflineInvestmentPurchased)
{
    private readonly int[] onlineInvestmentsCount = onlineInvestmentsCount;
    private readonly double[] baseOnlineInvestmentsPrices = baseOnlineInvestmentsPrices;
    private readonly double[] onlineInvestmentsPrices = onlineInvestmentsPrices;
    private readonly int[] offlineInvestmentsCount = offlineInvestmentsCount;
    private readonly int offlineInvestmentMaxLevel = offlineInvestmentMaxLevel;
    private readonly bool constantOfflineInvestmentPurchased = constantOfflineInvestmentPurchased;
    private readonly double timeToDoubleOfflineInvestmentsIncome = 0;
    private readonly InvestmentOfflineIncomeData[] offlineIncomeData = offlineIncomeData;

    public IReadOnlyList<int> OnlineInvestmentsCount => onlineInvestmentsCount ?? [];

    public IReadOnlyList<double> BaseOnlineInvestmentsPrices => baseOnlineInvestmentsPrices ?? [];

    public IReadOnlyList<double> OnlineInvestmentsPrices => onlineInvestmentsPrices ?? [];

    public IReadOnlyList<int> OfflineInvestmentsCount => offlineInvestmentsCount ?? [];

    public int OfflineInvestmentMaxLevel => offlineInvestmentMaxLevel;

    public bool ConstantOfflineInvestmentPurchased => constantOfflineInvestmentPurchased;

    /// <summary>Always 0: the field is only kept for the format.</summary>
    public double TimeToDoubleOfflineInvestmentsIncome => timeToDoubleOfflineInvestmentsIncome;

    public IReadOnlyList<InvestmentOfflineIncomeData> OfflineIncomeData => offlineIncomeData ?? [];
}
