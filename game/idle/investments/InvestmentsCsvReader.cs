/*
 * Turns the text of a country's table into Investment objects and, when there is a save, lets each
 * one load its own entries from it. Without a save they keep the state of a new game.
 */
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
        var investments = Table.Read(stringFromCsv, '#', 7, ReadRow).ConvertAll(terms => new Investment(terms, resourcesLoader, cheferyManager, scriptLocalization));
        if (investmentsSaveLoadData is not null)
            investments.ForEach(investment => investment.Load(investmentsSaveLoadData));
        return investments;
    }

    /// <summary>
    /// The column order is fixed here, and the 7 in ReadCsv matches fields 0 to 6. The id later
    /// serves as index into the saved lists.
    /// </summary>
    private static InvestmentTerms ReadRow(string[] field, int id) => new(
        id, field[0], field[1], Table.Number(field[2]), Table.Number(field[3]), Table.Number(field[4]), Table.Number(field[5]), Table.Number(field[6]));
}
