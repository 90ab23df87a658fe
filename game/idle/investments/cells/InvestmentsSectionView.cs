using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Sections;

namespace Sizzlecrest.Idle.Investments.Cells;

public sealed class InvestmentsSectionView : OneTypeElementSectionView
{
    private IInvestmentsManager investmentsManager = null!;
    private FocusingCenter focusingCenter = null!;
    private IBank bank = null!;
    private IAudioManager audioManager = null!;
    private InvestmentsSectionViewModel viewModel = null!;

    public void ConstructWithInjection(IInvestmentsManager investmentsManager, FocusingCenter focusingCenter, IBank bank, IAudioManager audioManager)
    {
        this.investmentsManager = investmentsManager;
        this.focusingCenter = focusingCenter;
        this.bank = bank;
        this.audioManager = audioManager;
    }

    public override void SetViewModel(OneTypeElementSectionViewModel viewModel)
    {
        this.viewModel = new(viewModel, investmentsManager.InvestmentsDataSource, bank, focusingCenter, audioManager);
        base.SetViewModel(viewModel);
    }

    protected override void AddContent()
    {
        for (var id = 0; id < viewModel.InvestmentsCount; id++)
            InstantiateElement(id);
    }

    protected override void InstantiateElement(int elementId) =>
        MakeElement<InvestmentCellView>(elementId)?.SetViewModel(viewModel.CellViewModel(elementId));

    protected override string GetNamePrefix() => "InvestmentCell";
}
