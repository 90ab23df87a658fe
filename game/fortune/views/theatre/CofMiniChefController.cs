/*
 * Runs the chef figure through two pairs of states, each an entrance followed by an idle state
 * that enters itself again. StartCofMiniChefSetup must come first, for it makes the states and
 * players that the other calls use. CofShowMiniChef enters the first pair at once;
 * ClaimCofMiniChefStart only readies the second with the clips of a mood, and
 * CofMiniChefReactOnNewItem enters it. A state runs one SequenceAnimationPlayer on the shared rig
 * and moves on when that player reports its end.
 */
using System.Numerics;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Fortune.Round;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Fortune.Views;

/// <summary>The kitchen's youngest, who hosts the theatre: greets before the game, and rejoices over each prize after it.</summary>
public sealed class CofMiniChefController : Component
{
    /// <summary>The height for which the figure is drawn.</summary>
    private const float ChefHeight = 900;
    private const int MostBeats = 3;

    /// <summary>Where the feet stand, and how high the figure is: behind the rules, and below the prizes.</summary>
    private static readonly (Vector2 Feet, float Height) Host = (new(0, -234), 900), Guest = (new(0, -854), 774);

    private StateManager stateManager = null!;
    private RigPlayer skeletonGraphic = null!;
    private MiniChefState startEnterState = null!;
    private MiniChefState startIdleState = null!;
    private MiniChefState claimEnterState = null!;
    private MiniChefState claimIdleState = null!;
    private CofClaimMiniChefAnimationsController cofClaimMiniChefAnimationsController = null!;

    private UiRect RectTransform => field ??= Owner.Require<UiRect>();

    public static SceneObject Build() => Box().Named("MiniChef").Sized(600, ChefHeight).At(Align.Centre).With<UiRect>(rect => rect.Pivot = Align.Bottom).Hidden()
        .With<RigDrawing>(drawing => drawing.Use("Rigs/MiniChef/mini-chef").Scale = 1).With<RigPlayer>().With<CofMiniChefController>();

    public void StartCofMiniChefSetup()
    {
        stateManager = new();
        skeletonGraphic = Owner.Require<RigPlayer>();
        var startEnterStateAnimationPlayer = Once(MiniChefConstants.StandardCofTutorialStartAnimationName);
        // One idle round is the loop clip a few times and then the action clip once. The 1 added
        // to the roll keeps at least one loop, even when the roll is 0.
        var startIdleStateAnimationPlayer = new SequenceAnimationPlayer(skeletonGraphic)
            .AddAnimation(MiniChefConstants.StandardCofTutorialLoopAnimationName, () => 1 + RandomExtension.NextRandom(MostBeats))
            .AddAnimation(MiniChefConstants.StandardCofTutorialActionAnimationName, () => 1);
        // The lambdas read the state fields only when the clips end, so this state may name
        // startIdleState before the next line sets it.
        startEnterState = new(this, startEnterStateAnimationPlayer, () => GoToState(startIdleState));
        startIdleState = new(this, startIdleStateAnimationPlayer, () => GoToState(startIdleState));
        // These two players hold no clips yet; ClaimCofMiniChefStart has to swap in real ones
        // before the states are entered.
        claimEnterState = new(this, new(skeletonGraphic), () => GoToState(claimIdleState));
        claimIdleState = new(this, new(skeletonGraphic), () => GoToState(claimIdleState));
        cofClaimMiniChefAnimationsController = new(skeletonGraphic);
    }

    public void CofShowMiniChef()
    {
        Stand(Host);
        Owner.SetActive(true);
        GoToState(startEnterState);
    }

    /// <summary>
    /// Only switches the figure off; the current state stays set until the next GoToState.
    /// </summary>
    public void CofHideMiniChef() => Owner.SetActive(false);

    public void ClaimCofMiniChefStart(CofMiniChefClaimLevel level)
    {
        Stand(Guest);
        Owner.SetActive(true);
        // Changes no state by itself: the new players start with the next
        // CofMiniChefReactOnNewItem. A level missing from the dictionaries throws
        // KeyNotFoundException.
        claimEnterState.SwapAnimationPlayer(cofClaimMiniChefAnimationsController.GetClaimAnimationPlayer(level));
        claimIdleState.SwapAnimationPlayer(cofClaimMiniChefAnimationsController.GetIdleAnimationPlayer(level));
    }

    public void CofMiniChefReactOnNewItem() => GoToState(claimEnterState);

    public void GoToState(MiniChefState state) => stateManager.CurrentState = state;

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // The setup may never have run, in which case there is no manager to clear.
        stateManager?.CurrentState = null;
    }

    private void Stand((Vector2 Feet, float Height) place)
    {
        (RectTransform.AnchoredPosition, RectTransform.Height) = place;
        // The whole figure is scaled from its drawn height: Host gives 900 / 900 = 1, Guest 774 /
        // 900 = 0.86. The pivot at the bottom keeps the feet on the given spot.
        Owner.LocalScale = new(RectTransform.Height / ChefHeight);
    }

    private SequenceAnimationPlayer Once(string clip) => new(skeletonGraphic, new AnimationContainer(clip, () => 1));
}

/// <summary>Plays a sequence of clips and says when it has ended.</summary>
public sealed class MiniChefState(CofMiniChefController parent, SequenceAnimationPlayer animationPlayer, Action endOfDurationAction)
    : BaseState<CofMiniChefController>(parent)
{
    private readonly DisposeBag disposeBag = new();
    private SequenceAnimationPlayer animationPlayer = animationPlayer;

    public override void OnEnter()
    {
        base.OnEnter();
        // Subscribed before the player runs, so that an end reported at once is not missed.
        animationPlayer.AnimationFinishedStream.Subscribe(_ => endOfDurationAction()).AddToDisposeBag(disposeBag);
        animationPlayer.RunPlayer();
    }

    public override void OnExit()
    {
        base.OnExit();
        animationPlayer.StopAnimationCoroutine();
        // Without this each new entry would add a further subscription, and one end would call
        // endOfDurationAction several times.
        disposeBag.ClearDisposables();
    }

    /// <summary>Counts from the next time on that the state is entered.</summary>
    public void SwapAnimationPlayer(SequenceAnimationPlayer player) => animationPlayer = player;
}

/// <summary>How the little chef rejoices in each mood, and how he waits for the next prize.</summary>
public sealed class CofClaimMiniChefAnimationsController(RigPlayer skeletonGraphic)
{
    private readonly Dictionary<CofMiniChefClaimLevel, SequenceAnimationPlayer> claimDictionary = new()
    {
        [CofMiniChefClaimLevel.Standard] = Once(skeletonGraphic, MiniChefConstants.StandardCofClaimAnimationName),
        [CofMiniChefClaimLevel.SemiHero] = Once(skeletonGraphic, MiniChefConstants.SemiHeroCofClaimAnimationName),
        [CofMiniChefClaimLevel.Hero] = Once(skeletonGraphic, MiniChefConstants.HeroCofClaimAnimationName),
    };

    /// <summary>
    /// Each player plays its clip once; the waiting goes on because claimIdleState enters itself
    /// again.
    /// </summary>
    private readonly Dictionary<CofMiniChefClaimLevel, SequenceAnimationPlayer> idleDictionary = new()
    {
        [CofMiniChefClaimLevel.Standard] = Once(skeletonGraphic, MiniChefConstants.StandardCofClaimIdleAnimationName),
        [CofMiniChefClaimLevel.SemiHero] = Once(skeletonGraphic, MiniChefConstants.SemiHeroCofClaimIdleAnimationName),
        [CofMiniChefClaimLevel.Hero] = Once(skeletonGraphic, MiniChefConstants.HeroCofClaimIdleAnimationName),
    };

    public SequenceAnimationPlayer GetClaimAnimationPlayer(CofMiniChefClaimLevel level) => claimDictionary[level];

    public SequenceAnimationPlayer GetIdleAnimationPlayer(CofMiniChefClaimLevel level) => idleDictionary[level];

    /// <summary>
    /// Static, with the figure as a parameter, because field initialisers cannot call instance
    /// methods.
    /// </summary>
    private static SequenceAnimationPlayer Once(RigPlayer figure, string clip) => new(figure, new AnimationContainer(clip, () => 1));
}
