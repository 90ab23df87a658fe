using System.Reactive.Disposables;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Fortune.Rewards;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Fortune.Round;

/// <summary>The lost rewards fall into the bin, one after another; a touch makes the next one fall at once.</summary>
public sealed class CofTrashingViewModel(int maxTrashesCount, IReadOnlyList<CofBonusItemModel> itemsToTrash)
{
    private static readonly TimeSpan TrashingFinishedDelay = TimeSpan.FromSeconds(1);
    private readonly Subject<Unit> trashIntentSubject = new();
    private readonly Subject<Unit> trashingFinishedSubject = new();
    private readonly BehaviorSubject<bool> activeSubject = new(itemsToTrash.Count > 0);
    private readonly SerialDisposable receiptSubscriptions = new();

    /// <summary>Starts with the current value; without rewards there is nothing to see.</summary>
    public IObservable<bool> ActiveStream => activeSubject.AsObservable();

    /// <summary>The next reward is to fall.</summary>
    public IObservable<Unit> TrashIntentStream => trashIntentSubject.AsObservable();

    /// <summary>Emits once, a moment after the last reward has landed.</summary>
    public IObservable<Unit> TrashingFinishedStream => trashingFinishedSubject.AsObservable();

    public void OnTrashIntent() => trashIntentSubject.OnNext(Unit.Default);

    public void SetActive(bool active) => activeSubject.OnNext(active);

    public CofTrashReceiptViewModel CreateTrashReceiptViewModel()
    {
        var receipt = new CofTrashReceiptViewModel(maxTrashesCount, itemsToTrash);
        receiptSubscriptions.Disposable = new CompositeDisposable(
            receipt.BinFilledStream.Delay(TrashingFinishedDelay, Stage.Current.Scheduler).Subscribe(trashingFinishedSubject.OnNext),
            TrashIntentStream.Subscribe(_ => receipt.TrashItem()));
        return receipt;
    }

    public DisablingLayerViewModel CreateViewModelForDisablingLayer()
    {
        var layer = new DisablingLayerViewModel();
        layer.TapOnDisalingLayerStream.Subscribe(_ => OnTrashIntent());
        return layer;
    }
}

/// <summary>The receipt that loses its rows, from the last to the first.</summary>
public sealed class CofTrashReceiptViewModel(int maxItemCount, IReadOnlyList<CofBonusItemModel> bonusItems)
{
    private readonly Subject<Unit> binFilledSubject = new();
    private readonly List<CofTrashItemViewModel> itemsToTrash = [];
    private readonly SerialDisposable itemInsideBinSubscription = new();
    private CofTrashItemViewModel? lastFallingItem;
    private bool isBinFilled;

    public string Title { get; } = ScriptLocalization.COF_TRASHING.TITLE;

    public string Subtitle { get; } = ScriptLocalization.COF_TRASHING.SUBTITLE;

    public int ItemsMaxCount { get; } = maxItemCount;

    public int ItemCount => Math.Min(bonusItems.Count, ItemsMaxCount);

    /// <summary>How many are not in the bin yet.</summary>
    public int ItemsToTrashCount => itemsToTrash.Count;

    /// <summary>Emits once, when the last reward has landed.</summary>
    public IObservable<Unit> BinFilledStream => binFilledSubject.AsObservable();

    public CofTrashItemViewModel CreateBonusItemViewModel(int index)
    {
        var item = new CofTrashItemViewModel(bonusItems[index]);
        itemsToTrash.Add(item);
        return item;
    }

    /// <summary>Lets the next reward fall. From then on each landing brings the next one.</summary>
    public void TrashItem()
    {
        if (itemsToTrash.Count == 0)
        {
            itemInsideBinSubscription.Disposable = null;
            if (!isBinFilled)
            {
                isBinFilled = true;
                binFilledSubject.OnNext(Unit.Default);
            }
            return;
        }
        var next = SetLastFallingItem();
        var item = itemsToTrash[next];
        itemInsideBinSubscription.Disposable = item.ItemInsideBinStream.Subscribe(_ =>
        {
            itemsToTrash.RemoveRange(next, itemsToTrash.Count - next);
            TrashItem();
        });
        item.Fall();
    }

    private int SetLastFallingItem()
    {
        var falling = lastFallingItem is null ? -1 : itemsToTrash.IndexOf(lastFallingItem);
        var next = falling < 0 ? itemsToTrash.Count - 1 : Math.Max(0, falling - 1);
        lastFallingItem = itemsToTrash[next];
        return next;
    }
}

/// <summary>One reward on its way into the bin.</summary>
public sealed class CofTrashItemViewModel(CofBonusItemModel model)
{
    private readonly Subject<Unit> fallSubject = new();
    private readonly Subject<Unit> itemInsideBinSubject = new();

    public Picture? Icon => model.Icon;

    public bool HasIcon => Icon is not null;

    public string ValueString => model.ValueString;

    public CofBonusItemType ItemType => model.ItemType;

    public IObservable<Unit> FallStream => fallSubject.Take(1);

    public IObservable<Unit> ItemInsideBinStream => itemInsideBinSubject.Take(1);

    public void Fall() => fallSubject.OnNext(Unit.Default);

    /// <summary>Called by the view.</summary>
    public void OnItemBinHit() => itemInsideBinSubject.OnNext(Unit.Default);
}
