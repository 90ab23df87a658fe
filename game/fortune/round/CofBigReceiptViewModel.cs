using System.Globalization;
using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Fortune.Rewards;
using Sizzlecrest.Ui.Effects;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Fortune.Round;

/// <summary>The step of the choice.</summary>
public enum CofBigReceiptState
{
    /// <summary>Pay, or give up.</summary>
    First = 0,

    /// <summary>Really give up?</summary>
    Second = 1,
}

public enum CofBigReceiptViewState
{
    Show = 0,
    Hide = 1,

    /// <summary>The cockroaches flee first.</summary>
    HideKillRoach = 2,
}

/// <summary>The big receipt, which cockroaches run over: the player pays them off or loses everything.</summary>
public sealed class CofBigReceiptViewModel
{
    private readonly Subject<Unit> updateSubject = new();
    private readonly Subject<Unit> killRoachSubject = new();
    private readonly Subject<Unit> loseRewardsSubject = new();
    private readonly Subject<Unit> didStartHidingSubject = new();
    private readonly CofBigReceiptViewState state;
    private readonly int price;
    private readonly IReadOnlyList<CofBonusItemModel> bonusItems;

    public CofBigReceiptViewModel(CofBigReceiptViewState state, int priceForRoach, IReadOnlyList<CofBonusItemModel> bonusItems)
    {
        (this.state, price, this.bonusItems) = (state, priceForRoach, bonusItems);
        GiveUpButtonViewModel.ButtonTapStream.Subscribe(_ => GiveUpButtonPressed());
        KillRoachButtonViewModel.ButtonTapStream.Subscribe(_ => KillRoachButtonPressed());
        LoseRewardsButtonViewModel.ButtonTapStream.Subscribe(loseRewardsSubject);
        KeepPlayingButtonViewModel.ButtonTapStream.Subscribe(_ => KeepPlayingButtonPressed());
    }

    /// <summary>Emits once, at once.</summary>
    public IObservable<CofBigReceiptViewState> StateStream => Observable.Return(state);

    /// <summary>Title and buttons are others now.</summary>
    public IObservable<Unit> UpdateStream => updateSubject.AsObservable();

    public IObservable<Unit> KillRoachStream => killRoachSubject.AsObservable();

    public IObservable<Unit> LoseRewardsStream => loseRewardsSubject.AsObservable();

    public IObservable<Unit> DidStartHidingStream => didStartHidingSubject.AsObservable();

    public CofBigReceiptState ViewState { get; private set; }

    public ReactiveButtonViewModel GiveUpButtonViewModel { get; } = new();

    public ReactiveButtonViewModel KillRoachButtonViewModel { get; } = new();

    public ReactiveButtonViewModel LoseRewardsButtonViewModel { get; } = new();

    public ReactiveButtonViewModel KeepPlayingButtonViewModel { get; } = new();

    public SpriteFountainViewModel FountainViewModel { get; } = new();

    public string Title => ViewState == CofBigReceiptState.First ? ScriptLocalization.COF_ROACH.TITLE1 : ScriptLocalization.COF_ROACH.TITLE2;

    public string GiveUpButtonText => ScriptLocalization.COF_ROACH_BUTTON.GIVEUP.ToUpperInvariant();

    public string KillRoachButtonText => ScriptLocalization.COF_ROACH_BUTTON.KILL.ToUpperInvariant();

    public string LoseRewardsText => ScriptLocalization.COF_ROACH_BUTTON.LOSE_ALL.ToUpperInvariant();

    public string KeepPlayingText => ScriptLocalization.COF_ROACH_BUTTON.KEEP_PLAYING.ToUpperInvariant();

    public string KillRoachStarsText => InlineIcons.Star + price.ToString(CultureInfo.InvariantCulture);

    /// <summary>How many stars the player has, now and after each change.</summary>
    public IObservable<double> StarsStream { get; init; } = Observable.Empty<double>();

    public string StarsText(double stars) => ScriptLocalization.COF_ROACH.STARS.Replace("#1", $"{stars.ToString(CultureInfo.InvariantCulture)} {InlineIcons.Star}");

    public int ItemCount => bonusItems.Count;

    public CofBonusItemViewModel CreateBonusItemViewModel(int index) => new(bonusItems[index]);

    public void GiveUpButtonPressed() => GoTo(CofBigReceiptState.Second);

    public void KeepPlayingButtonPressed()
    {
        if (ViewState != CofBigReceiptState.First)
            GoTo(CofBigReceiptState.First);
    }

    /// <summary>The stars spray whether or not there are enough.</summary>
    public void KillRoachButtonPressed()
    {
        killRoachSubject.OnNext(Unit.Default);
        FountainViewModel.Burst();
    }

    /// <summary>Called by the view.</summary>
    public void DidStartHiding() => didStartHidingSubject.OnNext(Unit.Default);

    private void GoTo(CofBigReceiptState step)
    {
        ViewState = step;
        updateSubject.OnNext(Unit.Default);
    }
}
