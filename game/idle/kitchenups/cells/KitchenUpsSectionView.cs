using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Sections;

namespace Sizzlecrest.Idle.Kitchenups.Cells;

/// <summary>The part of the menu that sells the kitchen-ups.</summary>
public sealed class KitchenUpsSectionView : OneTypeElementSectionView
{
    private IKitchenUpsManager kitchenUpsManager = null!;
    private FocusingCenter focusingCenter = null!;
    private ITransactionHandler transactionHandler = null!;
    private IBank bank = null!;
    private IAudioManager audioManager = null!;
    private BlenderPopupViewModel blenderPopup = null!;
    private KitchenUpsSectionViewModel viewModel = null!;

    /// <summary>The blender's card has a switch.</summary>
    public Template BlenderTemplate { get; set; } = null!;

    public void ConstructWithInjection(
        IKitchenUpsManager kitchenUpsManager,
        FocusingCenter focusingCenter,
        ITransactionHandler transactionHandler,
        IBank bank,
        IAudioManager audioManager,
        BlenderPopupViewModel blenderPopup)
    {
        this.kitchenUpsManager = kitchenUpsManager;
        this.focusingCenter = focusingCenter;
        this.transactionHandler = transactionHandler;
        this.bank = bank;
        this.audioManager = audioManager;
        this.blenderPopup = blenderPopup;
    }

    public override void SetViewModel(OneTypeElementSectionViewModel viewModel)
    {
        this.viewModel = new(viewModel, kitchenUpsManager, focusingCenter, transactionHandler, bank, audioManager, blenderPopup);
        base.SetViewModel(viewModel);
    }

    protected override void AddContent()
    {
        for (var id = 0; id < viewModel.KitchenUpsCount; id++)
            InstantiateElement(id);
    }

    protected override void InstantiateElement(int elementId)
    {
        var cell = viewModel.CellViewModel(elementId);
        var view = cell is BlenderKitchenUpCellViewModel
            ? MakeElement<BlenderKitchenUpCellView>(elementId, BlenderTemplate)
            : MakeElement<KitchenUpCellView>(elementId);
        view?.SetViewModel(cell);
    }

    protected override string GetNamePrefix() => "KitchenUpCell";
}

public sealed class KitchenUpsSectionViewModel(
    OneTypeElementSectionViewModel section,
    IKitchenUpsManager kitchenUpsManager,
    FocusingCenter focusingCenter,
    ITransactionHandler transactionHandler,
    IBank bank,
    IAudioManager audioManager,
    BlenderPopupViewModel blenderPopup) : OneTypeElementSectionViewModel(section)
{
    private readonly List<KitchenUp> kitchenUps = [.. kitchenUpsManager.KitchenUps.Where(kitchenUp => kitchenUp.Available)];

    public int KitchenUpsCount => kitchenUps.Count;

    public KitchenUpCellViewModel CellViewModel(int id) => Connect(kitchenUps[id] is LevelableBlender blender
        ? new BlenderKitchenUpCellViewModel(blender, id, focusingCenter, transactionHandler, bank, audioManager, kitchenUpsManager, blenderPopup)
        : new KitchenUpCellViewModel(kitchenUps[id], id, focusingCenter, transactionHandler, bank, audioManager));
}
