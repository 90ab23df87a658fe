/*
 * Fills the decoration sections of the menu with cells, one section class for each kind. The base
 * class counts the decorations, makes a cell view for each position in the list, and connects it
 * to the view model that the derived class builds. Services come by injection and must be set
 * before content is added, since the count and the cells are read through them. The section of
 * restoration items also sorts its cells, at the start and after each unlock.
 */
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Fortune.Puzzles;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Collection.Decorations;

/// <summary>The cells of one kind of decoration.</summary>
public abstract class DecorationSectionView : OneTypeElementSectionView
{
    private OneTypeElementSectionViewModel viewModel = null!;

    /// <summary>
    /// Each derived section sets this in ConstructWithInjection; until then DecorationManager and
    /// DecorationsCount cannot be read.
    /// </summary>
    protected DecorationCellServices Services { get; set; } = null!;

    protected IDecorationManager DecorationManager => Services.DecorationManager;

    protected abstract int DecorationsCount { get; }

    public override void SetViewModel(OneTypeElementSectionViewModel viewModel)
    {
        // Stored before the base call, so that InstantiateElement finds it if cells are made
        // during that call.
        this.viewModel = viewModel;
        base.SetViewModel(viewModel);
    }

    /// <summary>
    /// Gives all sections the same grid and cell template, and adds the section T to it. T is made
    /// without arguments, which is why its services are injected afterwards.
    /// </summary>
    protected static Template Of<T>(string name) where T : DecorationSectionView, new() => new(name, () =>
        Grid(2, new(DecorationCellView.Width, DecorationCellView.Height)).Spaced(Theme.Gap).With<GridLayout>(grid => grid.CentresLastRow = true).With<T>(section => section.ElementTemplate = DecorationCellView.Cell));

    /// <summary>
    /// The element id is a position in the section's list, from 0 to DecorationsCount - 1, and not
    /// the Id of the decoration.
    /// </summary>
    protected abstract DecorationCellViewModel MakeCell(int elementId);

    protected override void AddContent()
    {
        for (var id = 0; id < DecorationsCount; id++)
            InstantiateElement(id);
    }

    /// <summary>
    /// If MakeElement returns null, the rest is skipped, and no cell view model is made either.
    /// </summary>
    protected override void InstantiateElement(int elementId) => MakeElement<DecorationCellView>(elementId)?.SetViewModel(viewModel.Connect(MakeCell(elementId)));
}

public sealed class RestaurantDecorSectionView : DecorationSectionView
{
    public static Template Section { get; } = Of<RestaurantDecorSectionView>("RestaurantDecors");

    protected override int DecorationsCount => DecorationManager.RestaurantDecors.Decorations.Count;

    public void ConstructWithInjection(IDecorationManager decorationManager, RestaurantViewPopupViewModel restaurantView, FocusingCenter focusingCenter, IAudioManager audioManager) =>
        Services = new(decorationManager, restaurantView, focusingCenter, audioManager);

    protected override string GetNamePrefix() => "RestaurantDecorCell";

    protected override DecorationCellViewModel MakeCell(int elementId) =>
        new RestaurantDecorCellViewModel(DecorationManager.RestaurantDecors.Decorations[elementId], elementId, Services);
}

public sealed class ExtraSceneriesSectionView : DecorationSectionView
{
    private PuzzlePopupViewModel puzzlePopup = null!;

    public static Template Section { get; } = Of<ExtraSceneriesSectionView>("ExtraSceneries");

    protected override int DecorationsCount => DecorationManager.ExtraSceneries.Decorations.Count;

    /// <summary>
    /// Takes the puzzle popup as well, which is handed on to each cell.
    /// </summary>
    public void ConstructWithInjection(
        PuzzlePopupViewModel puzzlePopup,
        IDecorationManager decorationManager,
        RestaurantViewPopupViewModel restaurantView,
        FocusingCenter focusingCenter,
        IAudioManager audioManager) =>
        (this.puzzlePopup, Services) = (puzzlePopup, new(decorationManager, restaurantView, focusingCenter, audioManager));

    protected override string GetNamePrefix() => "ExtraSceneriesCell";

    protected override DecorationCellViewModel MakeCell(int elementId) =>
        new ExtraSceneryCellViewModel(DecorationManager.ExtraSceneries.Decorations[elementId], elementId, puzzlePopup, Services);
}

public sealed class RestorationItemSectionView : DecorationSectionView
{
    private ICKGManager ckgManager = null!;

    public static Template Section { get; } = Of<RestorationItemSectionView>("RestorationItems");

    /// <summary>
    /// Counts only the drawable items. MakeCell and SortCells use the same list, so a position
    /// means the same item in all three.
    /// </summary>
    protected override int DecorationsCount => DecorationManager.RestorationItems.Drawable.Count;

    public void ConstructWithInjection(
        ICKGManager ckgManager,
        IDecorationManager decorationManager,
        RestaurantViewPopupViewModel restaurantView,
        FocusingCenter focusingCenter,
        IAudioManager audioManager) =>
        (this.ckgManager, Services) = (ckgManager, new(decorationManager, restaurantView, focusingCenter, audioManager));

    /// <summary>
    /// SortCells finds the cells by this prefix and their position, so both must match the names
    /// the cells were given.
    /// </summary>
    protected override string GetNamePrefix() => "RestorationCell";

    protected override void AddContent()
    {
        // The cells must exist before they are sorted, as SortCells looks them up by name.
        base.AddContent();
        SortCells();
        DecorationManager.RestorationItems.RestorationItemUnlockStream.Subscribe(_ => SortCells());
    }

    protected override DecorationCellViewModel MakeCell(int elementId) =>
        new RestorationItemCellViewModel(DecorationManager.RestorationItems.Drawable[elementId], elementId, ckgManager, Services);

    /// <summary>What was drawn comes first, in the order of the draws.</summary>
    private void SortCells()
    {
        var items = DecorationManager.RestorationItems;
        var ids = items.Drawable.Select(item => item.Id).ToList();
        // Unlocked ids without a cell here are left out before counting, so the order has no gaps
        // and IndexOf finds each id. With drawable ids 30, 31, 32 and draws 32, 30, the cell at
        // position 2 gets index 0 and the cell at position 0 gets index 1.
        foreach (var (order, id) in items.UnlockedIds.Where(ids.Contains).Index())
            Owner.Child(GetNamePrefix() + ids.IndexOf(id))!.SiblingIndex = order;
    }
}
