/*
 * Offers the star packs of the store as cells, counted and built from the store's current product
 * list in reverse order.
 */
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Sections;

namespace Sizzlecrest.Economy.Starstore;

/// <summary>The packs of stars, the last one of the rules first.</summary>
public sealed class StoreItemsSectionViewModel(
    OneTypeElementSectionViewModel section,
    IStore store,
    ITransactionHandler transactionHandler,
    FocusingCenter focusingCenter,
    IAudioManager audioManager) : OneTypeElementSectionViewModel(section)
{
    public int NumberOfElements => store.StoreProductsModels.Count;

    /// <summary>
    /// Index 0 becomes ^1, the last pack; of five packs, index 4 becomes ^5, the first. The index
    /// must stay below NumberOfElements.
    /// </summary>
    public StoreItemCellViewModel CreateStoreItemCellViewModel(int index) => Connect(
        new StoreItemCellViewModel(index, store.StoreProductsModels[^(index + 1)], store, transactionHandler, focusingCenter, audioManager));
}
