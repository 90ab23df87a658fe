using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Fortune.Rewards;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Fortune.Round;

/// <summary>A row of a receipt, or a prize of the summary.</summary>
public sealed class CofBonusItemViewModel(CofBonusItemModel model)
{
    public Picture? Icon => model.Icon;

    public string MultiplierString => model.ValueString;

    public CofBonusItemType ItemType => model.ItemType;
}

/// <summary>The small receipt beside the cookies: what was won so far, and the way out.</summary>
public sealed class CofReceiptViewModel
{
    private readonly Subject<Unit> exitSubject = new();
    private readonly bool visible;
    private readonly IReadOnlyList<CofBonusItemModel> bonusItems;
    private readonly NewestButton exitButton;

    public CofReceiptViewModel(bool visible, int maxItemCount, IReadOnlyList<CofBonusItemModel> bonusItems)
    {
        (this.visible, ItemMaxCount, this.bonusItems) = (visible, maxItemCount, bonusItems);
        exitButton = new(ExitButtonTapped);
    }

    /// <summary>Emits once, at once.</summary>
    public IObservable<bool> ActiveStream => Observable.Return(visible);

    public IObservable<Unit> ExitStream => exitSubject.AsObservable();

    public string ExitDescription => ScriptLocalization.COF_RECEIPT_EXIT.DESCRIPTION;

    /// <summary>In capital letters.</summary>
    public string ExitButtonText => ScriptLocalization.COF_RECEIPT_EXIT.BUTTON.ToUpperInvariant();

    /// <summary>How many rows there is room for.</summary>
    public int ItemMaxCount { get; }

    public int ItemCount => Math.Min(bonusItems.Count, ItemMaxCount);

    public CofBonusItemViewModel CreateBonusItemViewModel(int index) => new(bonusItems[index]);

    public ReactiveButtonViewModel CreateExitButtonViewModel() => exitButton.Create();

    public void ExitButtonTapped() => exitSubject.OnNext(Unit.Default);
}
