/*
 * Fills the menu section with one card for each investment. ConstructWithInjection has to come
 * before SetViewModel, which builds the section's view model from the injected services.
 * AddContent then walks the ids, and InstantiateElement pairs each new card with a cell view
 * model.
 */
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Idle.Kitchenups;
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
    private ConstantOfflineInvestmentPopupViewModel constantInvestmentPopup = null!;
    private InvestmentsSectionViewModel viewModel = null!;

    public void ConstructWithInjection(
        IInvestmentsManager investmentsManager,
        FocusingCenter focusingCenter,
        IBank bank,
        IAudioManager audioManager,
        ConstantOfflineInvestmentPopupViewModel constantInvestmentPopup)
    {
        this.constantInvestmentPopup = constantInvestmentPopup;
        this.investmentsManager = investmentsManager;
        this.focusingCenter = focusingCenter;
        this.bank = bank;
        this.audioManager = audioManager;
    }

    public override void SetViewModel(OneTypeElementSectionViewModel viewModel)
    {
        // Set before the base call, since AddContent and InstantiateElement read this field. The
        // base still gets the view model that was passed in, not this one.
        this.viewModel = new(viewModel, investmentsManager.InvestmentsDataSource, bank, focusingCenter, audioManager);
        base.SetViewModel(viewModel);
    }

    protected override void AddContent()
    {
        // The loop's number is the investment's id everywhere: for the data source, for the focus
        // and for the plate's colour.
        for (var id = 0; id < viewModel.InvestmentsCount; id++)
            InstantiateElement(id);
    }

    protected override void InstantiateElement(int elementId)
    {
        var cell = viewModel.CellViewModel(elementId);
        // A tap on the button with all levels bought buys nothing and comes out of this stream
        // instead, so it opens the popup that tells how to keep them.
        cell.OfflinePart.MaxedTapStream.Subscribe(_ => constantInvestmentPopup.OpenPopup());
        MakeElement<InvestmentCellView>(elementId)?.SetViewModel(cell);
    }

    protected override string GetNamePrefix() => "InvestmentCell";
}
