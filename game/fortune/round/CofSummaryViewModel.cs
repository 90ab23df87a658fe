using Sizzlecrest.Fortune.Rewards;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Fortune.Round;

public enum CofSummaryViewState
{
    Hidden = 0,
    VisibleNormal = 1,

    /// <summary>The last level is behind the player, who can only cash in.</summary>
    VisibleMonster = 2,
}

/// <summary>All prizes of the game at a glance, and whether to take them.</summary>
public sealed class CofSummaryViewModel
{
    private readonly BehaviorSubject<CofSummaryViewState> stateSubject;
    private readonly Subject<Unit> exitSubject = new();
    private readonly CofSummaryViewState state;
    private readonly IReadOnlyList<CofBonusItemModel> bonusItems;
    private readonly NewestButton exitButton;
    private readonly NewestButton stayButton;

    public CofSummaryViewModel(CofSummaryViewState state, IReadOnlyList<CofBonusItemModel> bonusItems)
    {
        stateSubject = new(state);
        (this.state, this.bonusItems) = (state, bonusItems);
        exitButton = new(() => exitSubject.OnNext(Unit.Default));
        stayButton = new(StayButtonPressed);
    }

    /// <summary>Starts with the current value.</summary>
    public IObservable<CofSummaryViewState> StateStream => stateSubject.AsObservable();

    public IObservable<Unit> ExitStream => exitSubject.AsObservable();

    public string Title => state == CofSummaryViewState.VisibleMonster ? ScriptLocalization.COF_SUMMARY.TITLE_MONSTER : ScriptLocalization.COF_SUMMARY.TITLE;

    public string Subtitle =>
        state == CofSummaryViewState.VisibleMonster ? ScriptLocalization.COF_SUMMARY.SUBTITLE_MONSTER : ScriptLocalization.COF_SUMMARY.SUBTITLE;

    public string StayButtonText => ScriptLocalization.COF_SUMMARY_BUTTON.STAY.ToUpperInvariant();

    public string ExitButtonText => ScriptLocalization.COF_SUMMARY_BUTTON.EXIT.ToUpperInvariant();

    public string YayButtonText => ScriptLocalization.GENERAL.YAY.ToUpperInvariant();

    public int ItemCount => bonusItems.Count;

    public CofBonusItemViewModel CreateBonusItemViewModel(int index) => new(bonusItems[index]);

    public ReactiveButtonViewModel CreateExitButtonViewModel() => exitButton.Create();

    public ReactiveButtonViewModel CreateStayButtonViewModel() => stayButton.Create();

    public void StayButtonPressed() => SetHiddenState();

    public void SetHiddenState() => stateSubject.OnNext(CofSummaryViewState.Hidden);
}
