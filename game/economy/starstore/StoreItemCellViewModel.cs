using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Sections;

namespace Sizzlecrest.Economy.Starstore;

public sealed class StoreItemCellViewModel(
    int elementId,
    StoreProductModel pack,
    IStore store,
    ITransactionHandler transactionHandler,
    FocusingCenter focusingCenter,
    IAudioManager audioManager) : SectionElementViewModel(elementId, focusingCenter, audioManager)
{
    public string ItemName => pack.Name;

    public double StarsAmount => pack.StarsAmount;

    public Picture? Icon => pack.IconWithGlow;

    public string BonusIconPath => pack.BonusIconPath;

    public bool HasBonus => pack.HasAdditionalBonus;

    /// <summary>Whether the bonus was given, with this pack or another: now, then its change.</summary>
    public IObservable<bool> BonusObtainedStream => store.BonusObtainedStream;

    /// <summary>Calls back now, and again whenever the shop has another answer.</summary>
    public void GetPriceDescription(Action<string> onCompletion) => pack.Price.GetDescription(onCompletion);

    public void Buy() => transactionHandler.MakeTransaction(new TransactionItemData(pack.Price, ItemName, pack.IconPath, TransactionSource.Menu));
}
