using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Sections;

namespace Sizzlecrest.Economy.Starstore;

/// <summary>The part of the menu that has a cell for each pack of stars.</summary>
public sealed class StoreItemsSectionView : OneTypeElementSectionView
{
    public static readonly Template Section = new("StoreItems", () => Shapes.Column().Spaced(Theme.Gap).Stretching()
        .With<StoreItemsSectionView>(section => section.ElementTemplate = StoreItemCellView.Cell));

    private IStore store = null!;
    private ITransactionHandler transactionHandler = null!;
    private FocusingCenter focusingCenter = null!;
    private IAudioManager audioManager = null!;
    private StoreItemsSectionViewModel viewModel = null!;

    public void ConstructWithInjection(IStore store, ITransactionHandler transactionHandler, FocusingCenter focusingCenter, IAudioManager audioManager)
    {
        this.store = store;
        this.transactionHandler = transactionHandler;
        this.focusingCenter = focusingCenter;
        this.audioManager = audioManager;
    }

    public override void SetViewModel(OneTypeElementSectionViewModel viewModel)
    {
        this.viewModel = new(viewModel, store, transactionHandler, focusingCenter, audioManager);
        base.SetViewModel(viewModel);
    }

    protected override void AddContent()
    {
        for (var index = 0; index < viewModel.NumberOfElements; index++)
            InstantiateElement(index);
    }

    protected override void InstantiateElement(int elementId) =>
        MakeElement<StoreItemCellView>(elementId)?.SetViewModel(viewModel.CreateStoreItemCellViewModel(elementId));

    protected override string GetNamePrefix() => "StoreItemCell";
}
