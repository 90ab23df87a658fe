using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Fortune.Rewards;

namespace Sizzlecrest.Fortune.Round;

public enum CofClaimViewState
{
    Visible = 0,
    Hidden = 1,
}

/// <summary>How the little chef celebrates.</summary>
public enum CofMiniChefClaimLevel
{
    Standard = 0,

    /// <summary>A cockroach was driven away.</summary>
    SemiHero = 1,

    /// <summary>The last level was passed.</summary>
    Hero = 2,
}

/// <summary>Presents one prize after another. There has to be at least one.</summary>
public sealed class CofClaimViewModel(CofClaimViewState state, IReadOnlyList<CofBonusItemModel> items)
{
    private readonly BehaviorSubject<CofClaimViewState> stateSubject = new(state);
    private readonly BehaviorSubject<Unit> nextItemSubject = new(Unit.Default);
    private readonly Subject<Unit> finishAnimationSubject = new();
    private readonly Subject<Unit> finishedSubject = new();
    private int currentItemIndex;
    private bool animationIsPlaying;

    /// <summary>Starts with the current value.</summary>
    public IObservable<CofClaimViewState> StateStream => stateSubject.AsObservable();

    /// <summary>There is a prize to present. Starts at once.</summary>
    public IObservable<Unit> NextItemStream => nextItemSubject.AsObservable();

    /// <summary>The player doesn't want to wait for the end of the animation.</summary>
    public IObservable<Unit> FinishAnimationStream => finishAnimationSubject.AsObservable();

    /// <summary>All prizes were presented.</summary>
    public IObservable<Unit> FinishedStream => finishedSubject.AsObservable();

    public string RewardTypeName => Current.RewardTypeName;

    public Picture? RewardIcon => Current.Icon;

    public bool RewardIsPuzzle => Current.ItemType == CofBonusItemType.Puzzle;

    public string RewardDescription => ScriptLocalization.COF_CLAIM.YOU_WON.Replace("#1", "").Replace("#2", Current.Description);

    public bool IsFirstItem => currentItemIndex == 0;

    public string AnimationName => IsFirstItem ? "First" : "Next";

    public string IdleAnimationName => "Idle";

    private CofBonusItemModel Current => items[currentItemIndex];

    public void AnimationStarted() => animationIsPlaying = true;

    public void AnimationEnded() => animationIsPlaying = false;

    /// <summary>A tap anywhere ends the animation; the next one goes on.</summary>
    public void OnClick()
    {
        if (animationIsPlaying)
        {
            finishAnimationSubject.OnNext(Unit.Default);
        }
        else if (currentItemIndex < items.Count - 1)
        {
            currentItemIndex++;
            nextItemSubject.OnNext(Unit.Default);
        }
        else
        {
            SetHiddenState();
            finishedSubject.OnNext(Unit.Default);
        }
    }

    public void SetHiddenState() => stateSubject.OnNext(CofClaimViewState.Hidden);
}
