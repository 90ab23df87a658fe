using Sizzlecrest.Core.Application;
using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Purchases;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Events.Microwave;

/// <summary>A spin for sale.</summary>
public abstract class MicrowaveSpinCellViewModel(MicrowaveSpin spin, MicrowavePopupViewModel popup) : IDisposable
{
    protected readonly DisposeBag disposeBag = new();

    public string SpinName => spin.Name;

    public Picture? SpinIcon => spin.Icon;

    public Currency SpinCurrency => spin.Price.Currency;

    /// <summary>It could be had now, if nothing lay in the microwave.</summary>
    public ObservableVariable<bool> Active { get; } = new(false);

    public ObservableVariable<string> ButtonLabelText { get; } = new("");

    /// <summary>Whether a tap does something.</summary>
    public IObservable<bool> AvailableStream => Active.ObservableValue.CombineLatest(popup.LockedStream, (isActive, isLocked) => isActive && !isLocked).DistinctUntilChanged();

    protected MicrowaveSpin Sold => spin;

    public void OnTap()
    {
        if (Active.Value && !popup.IsLocked)
            OnCellButtonTap();
    }

    public void Dispose()
    {
        disposeBag.ClearDisposables();
        GC.SuppressFinalize(this);
    }

    protected abstract void OnCellButtonTap();
}

/// <summary>Comes back by itself after some hours.</summary>
public sealed class MicrowaveSpinCellFreeViewModel : MicrowaveSpinCellViewModel
{
    private static readonly TimeSpan CellUpdateInterval = TimeSpan.FromSeconds(1);
    private const int NextInTextSize = 35;
    private const int TimeTextSize = 50;
    private readonly TimeFormatter timeFormatter = new();
    private readonly MicrowavePopupViewModel popup;
    private readonly IMicrowaveManager microwaveManager;

    public MicrowaveSpinCellFreeViewModel(MicrowaveSpin spin, MicrowavePopupViewModel popup, IMicrowaveManager microwaveManager, ITutorialProgress tutorialProgress)
        : base(spin, popup)
    {
        this.popup = popup;
        this.microwaveManager = microwaveManager;
        ButtonLabelText.Value = ScriptLocalization.TUTORIAL_NO_SECTION.COMPLETE_TUTORIAL.ToUpperInvariant();
        tutorialProgress.TutorialFreeModeStream.Take(1).SelectMany(_ => Observable.Interval(CellUpdateInterval, Stage.Current.Scheduler).StartWith(0))
            .Subscribe(_ => UpdateCooldown()).AddToDisposeBag(disposeBag);
    }

    protected override void OnCellButtonTap()
    {
        popup.Spin(MicrowaveSpinType.Free);
        microwaveManager.InitializeFreeSpinTimer(((InGamePrice)Sold.Price).Amount);
        UpdateCooldown();
    }

    private void UpdateCooldown()
    {
        var left = microwaveManager.TimeLeftToFreeSpin;
        Active.Value = left <= 0;
        ButtonLabelText.Value = left <= 0
            ? ScriptLocalization.MICROWAVE_POPUP.SPIN.ToUpperInvariant()
            : $"<size={NextInTextSize}>{ScriptLocalization.MICROWAVE_POPUP.NEXT_IN}\n<size={TimeTextSize}>{timeFormatter.FormatWithHoursMinutesSeconds((float)left)}";
    }
}

/// <summary>Paid through a transaction. The popup spins as soon as that has succeeded.</summary>
public abstract class MicrowaveSpinCellSoldViewModel(MicrowaveSpin spin, MicrowavePopupViewModel popup, ITransactionHandler transactionHandler)
    : MicrowaveSpinCellViewModel(spin, popup)
{
    protected override void OnCellButtonTap() =>
        transactionHandler.MakeTransaction(new TransactionItemData(Sold.Price, Sold.Name, Sold.IconPath, TransactionSource.Menu));
}

/// <summary>Costs coins or stars.</summary>
public sealed class MicrowaveSpinCellChefViewModel : MicrowaveSpinCellSoldViewModel
{
    public MicrowaveSpinCellChefViewModel(MicrowaveSpin spin, MicrowavePopupViewModel popup, ITransactionHandler transactionHandler)
        : base(spin, popup, transactionHandler)
    {
        Active.Value = true;
        spin.Price.GetDescription(price => ButtonLabelText.Value = price + CurrencyInlineTags.GetInlineTagForCurrency(spin.Price.Currency));
    }
}

/// <summary>Costs real money, once the shop has said how much.</summary>
public sealed class MicrowaveSpinCellGildedViewModel : MicrowaveSpinCellSoldViewModel
{
    public MicrowaveSpinCellGildedViewModel(MicrowaveSpin spin, MicrowavePopupViewModel popup, ITransactionHandler transactionHandler)
        : base(spin, popup, transactionHandler) => spin.Price.GetDescription(price =>
        {
            Active.Value = price != StorePriceData.Empty.PriceString && price != StorePriceData.Unknown.PriceString;
            ButtonLabelText.Value = Active.Value ? price : StorePriceData.Unknown.PriceString;
        });
}
