using System.Globalization;
using Sizzlecrest.Idle.Chefery;

namespace Sizzlecrest.Idle.Investments;

public interface IInvestmentsCsvReader
{
    /// <summary>The investments of a country's table; in their saved state if there is one.</summary>
    List<Investment> ReadCsv(string stringFromCsv, InvestmentsSaveLoadDataV1? investmentsSaveLoadData);
}

public sealed class InvestmentsCsvReader(IResourcesLoader resourcesLoader, ICheferyManager cheferyManager, IScriptLocalization scriptLocalization)
    : IInvestmentsCsvReader
{
    public List<Investment> ReadCsv(string stringFromCsv, InvestmentsSaveLoadDataV1? investmentsSaveLoadData)
    {
        var investments = stringFromCsv
            .Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)
            .Select((row, id) => new Investment(ReadRow(row, id), resourcesLoader, cheferyManager, scriptLocalization))
            .ToList();
        if (investmentsSaveLoadData is not null)
            investments.ForEach(investment => investment.Load(investmentsSaveLoadData));
        return investments;
    }

    private static InvestmentTerms ReadRow(string row, int id) =>
        row.Split('#') is [var nameTag, var iconPath, var income, var price, var offlinePercentage, var offlineDuration, var offlinePrice]
            ? new(id, nameTag, iconPath, Number(income), Number(price), Number(offlinePercentage), Number(offlineDuration), Number(offlinePrice))
            : throw new FormatException($"Seven fields expected in row {id} of the investments: '{row}'");

    private static double Number(string field) => double.Parse(field, NumberStyles.Float, CultureInfo.InvariantCulture);
}
