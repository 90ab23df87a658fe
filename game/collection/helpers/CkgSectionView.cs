using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Fortune.Puzzles;
using Sizzlecrest.Progress.Tracking;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Collection.Helpers;

/// <summary>The cells of one kind: of what is for sale, of what has to be earned, or of both.</summary>
public sealed class CkgSectionView : OneTypeElementSectionView
{
    private string namePrefix = "";
    private CkgType type;
    private Type sort = typeof(CkgObject);
    private IReadOnlyList<CkgObject> model = [];
    private OneTypeElementSectionViewModel viewModel = null!;
    private ICKGManager ckgManager = null!;
    private IBank bank = null!;
    private ITransactionHandler transactionHandler = null!;
    private RestaurantViewPopupViewModel restaurantView = null!;
    private FocusingCenter focusingCenter = null!;
    private IAudioManager audioManager = null!;
    private CofPuzzlesDataSource puzzles = null!;
    private PuzzlePopupViewModel puzzlePopup = null!;

    /// <param name="type">Hats, knives, gloves or pets.</param>
    /// <param name="namePrefix">What the cells are called.</param>
    public static Template Of<T>(CkgType type, string namePrefix) where T : CkgObject => new(namePrefix + "s", () =>
        Grid(2, new(CkgCellView.Width, CkgCellView.Height)).Spaced(Theme.Gap).With<GridLayout>(grid => grid.CentresLastRow = true)
            .With<CkgSectionView>(section => (section.type, section.sort, section.namePrefix, section.ElementTemplate) = (type, typeof(T), namePrefix, CkgCellView.Cell)));

    public void ConstructWithInjection(
        ICKGManager ckgManager,
        IBank bank,
        ITransactionHandler transactionHandler,
        RestaurantViewPopupViewModel restaurantView,
        FocusingCenter focusingCenter,
        IAudioManager audioManager,
        CofPuzzlesDataSource puzzles,
        PuzzlePopupViewModel puzzlePopup)
    {
        (this.ckgManager, this.bank, this.transactionHandler, this.restaurantView) = (ckgManager, bank, transactionHandler, restaurantView);
        (this.focusingCenter, this.audioManager, this.puzzles, this.puzzlePopup) = (focusingCenter, audioManager, puzzles, puzzlePopup);
    }

    public override void SetViewModel(OneTypeElementSectionViewModel viewModel)
    {
        this.viewModel = viewModel;
        model = [.. ckgManager.PopupModels.First(category => category.Type == type).CkgObjects.Where(sort.IsInstanceOfType)];
        base.SetViewModel(viewModel);
    }

    protected override void AddContent() => InstantiateOverFrames(model.Count);

    protected override void InstantiateElement(int elementId) => MakeElement<CkgCellView>(elementId)?.SetViewModel(viewModel.Connect(CellViewModel(elementId)));

    protected override string GetNamePrefix() => namePrefix;

    private CkgCellViewModel CellViewModel(int id)
    {
        var thing = model[id];
        return thing is CkgObjectUnlockable { UnlockRule.Source: CkgUnlockSource.cookies } pet
            && puzzles.GetPuzzleWithPredicate(puzzle => puzzle.Id == pet.UnlockRule.Value) is { } puzzle
                ? new CkgPetCellViewModel(pet, puzzle, puzzlePopup, id, ckgManager, bank, transactionHandler, restaurantView, focusingCenter, audioManager)
                : new CkgCellViewModel(thing, id, ckgManager, bank, transactionHandler, restaurantView, focusingCenter, audioManager);
    }
}
