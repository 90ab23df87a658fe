using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Sections;

namespace Sizzlecrest.Idle.Investments.Cells;

/// <summary>The part of the menu that has a cell for each investment of the country.</summary>
public sealed class InvestmentsSectionViewModel(
    OneTypeElementSectionViewModel section,
    IInvestmentsDataSource investmentsDataSource,
    IBank bank,
    FocusingCenter focusingCenter,
    IAudioManager audioManager) : OneTypeElementSectionViewModel(section)
{
    public int InvestmentsCount => investmentsDataSource.InvestmentsCount;

    public InvestmentCellViewModel CellViewModel(int id) => Connect(new InvestmentCellViewModel(id, investmentsDataSource, bank, focusingCenter, audioManager));
}
