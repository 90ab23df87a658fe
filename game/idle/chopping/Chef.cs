/*
 * Turns touches on the chef and on the tagged room into income: without a blender a tap is one
 * chop, with one a hold runs a blend. ConstructWithInjection must come before Initialize, which
 * sets up the helpers and forwards their results into the subjects behind IChef. Input, animation
 * and the measure of fast chopping share isBlending, and both ways of earning need an uncovered
 * restaurant. The frame update passes the chopping speed on to the animator.
 */
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Idle.Restaurant;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Input;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Idle.Chopping;

public interface IChef
{
    /// <summary>The worth of each coin from a chop, when it lands.</summary>
    IObservable<double> MoneyFromTapAddedStream { get; }

    IObservable<Unit> ChopStream { get; }

    /// <summary>The chops per second at each tap on the chef himself.</summary>
    IObservable<int> TapOnChefStream { get; }

    /// <summary>True when the player begins to chop fast, false when that ends.</summary>
    IObservable<bool> ChopFastStream { get; }
}

/// <summary>Turns taps on the restaurant into chops, and held fingers into what the blender does.</summary>
public sealed class Chef : SubscribingComponent, IChef
{
    /// <summary>Marks what of the restaurant feels taps.</summary>
    public const string RestaurantTag = "SceneTapDetector";

    private const int FastChopsPerSecond = 12;
    private static readonly List<string> ChopSounds = [.. Enumerable.Range(1, 6).Select(number => $"Audio/SFXSmall/chop{number}")];

    /// <summary>
    /// Fed by both real chops and those counted from a blend, so subscribers cannot tell them
    /// apart.
    /// </summary>
    private readonly Subject<Unit> chopSubject = new();
    private readonly Subject<int> chopOnChefSubject = new();
    private readonly Subject<bool> chopFastSubject = new();
    private readonly Subject<double> moneyFromTapAddedSubject = new();
    private Occupancy restaurant = null!;
    private ICheferyManager cheferyManager = null!;
    private IBank bank = null!;
    private ITimeManager timeManager = null!;
    private IUpdateBroadcaster updateBroadcaster = null!;
    private IAudioManager audioManager = null!;
    private IKitchenUpsManager kitchenUpsManager = null!;
    private ChefOutfit outfit = null!;
    private CharacterChopsHandler characterChopsHandler = null!;
    private CharacterBlendsHandler characterBlendsHandler = null!;
    private BlenderController blenderController = null!;
    private ChoppingStatsProcessor choppingStatsProcessor = null!;
    /// <summary>
    /// Null until Initialize, which lets OnFrame run before that without touching the other
    /// helpers.
    /// </summary>
    private CharacterAnimator? characterAnimator;
    private OnActionAmbientCreator blades = null!;
    /// <summary>
    /// True from an accepted hold start to the first reason to stop. OnHoldEnd relies on it to do
    /// its work once, however many reasons follow.
    /// </summary>
    private bool isBlending;

    public IObservable<double> MoneyFromTapAddedStream => moneyFromTapAddedSubject.AsObservable();

    public IObservable<Unit> ChopStream => chopSubject.AsObservable();

    public IObservable<int> TapOnChefStream => chopOnChefSubject.AsObservable();

    public IObservable<bool> ChopFastStream => chopFastSubject.AsObservable();

    /// <summary>Whoever has a blender holds: taps chop nothing then.</summary>
    private bool IsBlenderEnabled => kitchenUpsManager.Blender.TicksPerSecond > 0;

    private bool CanChop => !restaurant.Has(Occupant.Covers);

    public void ConstructWithInjection(
        Occupancy restaurant,
        ICheferyManager cheferyManager,
        IBank bank,
        ITimeManager timeManager,
        IUpdateBroadcaster updateBroadcaster,
        IAudioManager audioManager,
        IKitchenUpsManager kitchenUpsManager,
        ChefOutfit outfit)
    {
        this.outfit = outfit;
        this.kitchenUpsManager = kitchenUpsManager;
        this.restaurant = restaurant;
        this.cheferyManager = cheferyManager;
        this.bank = bank;
        this.timeManager = timeManager;
        this.updateBroadcaster = updateBroadcaster;
        this.audioManager = audioManager;
        blades = new(audioManager, "Audio/SFXMedium/blender_run");
    }

    /// <summary>
    /// Needs the injected fields, and on the owner an Animator, a ChoppingStatsProcessor, a
    /// BlenderController and both spawners.
    /// </summary>
    public void Initialize()
    {
        characterAnimator = new(Owner.Require<Animator>());
        // Starting over is no level to celebrate.
        cheferyManager.CheferyLevelChangedStream.Where(level => level > 1).Subscribe(_ => characterAnimator.Cheer()).AddToDisposeBag(disposeBag);

        outfit.NewLookStream.Subscribe(_ => characterAnimator.Cheer()).AddToDisposeBag(disposeBag);

        choppingStatsProcessor = Owner.Require<ChoppingStatsProcessor>();
        var fastChop = new ChopFastHandler(FastChopsPerSecond, () => chopFastSubject.OnNext(true), () => chopFastSubject.OnNext(false));
        // Speeds reported during a blend are held back, so the blender's mocked chops neither
        // begin nor end fast chopping.
        choppingStatsProcessor.ChopsPerSecondStream.Where(_ => !isBlending).Subscribe(fastChop.SetChopSpeed).AddToDisposeBag(disposeBag);

        blenderController = Owner.Require<BlenderController>();
        blenderController.Initialize(kitchenUpsManager);
        // Subscribed after the controller's Initialize, so the first value is the real state and
        // sets the chef's pose at once.
        blenderController.BlenderVisibilityChangeStream.Subscribe(characterAnimator.SetBlenderActive).AddToDisposeBag(disposeBag);
        // A blender that runs out ends the blend even though the finger is still down.
        kitchenUpsManager.Blender.BlenderRateChangedStream.Where(rate => rate == 0).Subscribe(_ => OnHoldEnd()).AddToDisposeBag(disposeBag);
        // Something covering the restaurant ends it likewise; CanChop is checked only when a hold
        // starts.
        restaurant.Watch(Occupant.Covers).Where(isCovered => isCovered).Subscribe(_ => OnHoldEnd()).AddToDisposeBag(disposeBag);

        // One income object serves taps and blends, so the coins of both land in the same stream.
        var income = new CharacterChopIncome(cheferyManager, bank);
        income.MoneyFromTapAddedStream.Subscribe(moneyFromTapAddedSubject).AddToDisposeBag(disposeBag);
        characterChopsHandler = new(Owner.Require<IChopCoinsSpawner>(), income, Owner.Require<IVegetableSliceSpawner>());
        characterChopsHandler.ChopStream.Subscribe(chopSubject).AddToDisposeBag(disposeBag);
        characterBlendsHandler = new(kitchenUpsManager.Blender, Owner.Require<IChopCoinsSpawner>(), income, timeManager);
        // Turns a number into that many single chops: 3 gives three events, 0 none. At 10 ticks
        // per second a regular coin stands for 10 * 1 / 20 = 0.5 chops, so about every second coin
        // brings one event.
        characterBlendsHandler.TapsMockedOnBlendStream.SelectMany(chops => Enumerable.Repeat(Unit.Default, chops)).Subscribe(chopSubject).AddToDisposeBag(disposeBag);
        // Listens to the tap handler and not to chopSubject, or blended chops would sound like the
        // knife on top of the running blades.
        new OnActionRandomSfxCreator(audioManager, ChopSounds).SetActivationStream(characterChopsHandler.ChopStream).AddToDisposeBag(disposeBag);

        HandleInputOf(Owner).TapStream.Subscribe(_ => OnTapOnChef()).AddToDisposeBag(disposeBag);
        // Without a tagged object the chef himself remains the one place to touch.
        if (Stage.FindByTag(RestaurantTag) is { } room)
            HandleInputOf(room).TapStream.Subscribe(_ => OnTapOnScene()).AddToDisposeBag(disposeBag);

        // Its stream sends changes only, so the mouth is left as it is until the first idle spell.
        var idleDetector = new ChefIdleDetector(timeManager, updateBroadcaster, restaurant);
        idleDetector.AddToDisposeBag(disposeBag);
        idleDetector.IdleStream.Subscribe(characterAnimator.SetChefIdle).AddToDisposeBag(disposeBag);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        // Runs every frame, not just on taps, because the animator's value glides towards the
        // wanted speed by a share of the frame time.
        characterAnimator?.SetAnimatorTapSpeedValue(choppingStatsProcessor.ChopsPerSecond, Stage.Time.Delta);
        // Asked for again each frame; the animator restarts the arm only when its state has run
        // out, which keeps the shaking going.
        if (isBlending)
            characterAnimator!.PlayBlendingAnimation();
    }

    /// <summary>
    /// Gives the touched object its own handler and wires up holding, which works alike for chef
    /// and room. The caller adds the taps, where the two differ.
    /// </summary>
    private InputHandler HandleInputOf(SceneObject touched)
    {
        var handler = touched.Add<InputHandler>();
        handler.Initialize(timeManager);
        handler.HoldStartStream.Subscribe(_ => OnHoldStart()).AddToDisposeBag(disposeBag);
        handler.HoldEndStream.Subscribe(_ => OnHoldEnd()).AddToDisposeBag(disposeBag);
        // A held finger that slides over the GUI pauses the blend, and sliding back resumes it
        // through the same checks as a new hold.
        handler.HoldOverGuiChangeStream.Subscribe(isOverGui =>
        {
            if (isOverGui)
                OnHoldEnd();
            else
                OnHoldStart();
        }).AddToDisposeBag(disposeBag);
        return handler;
    }

    /// <summary>
    /// May be reached again during a blend, by a second handler for instance. The sound then keeps
    /// running, while the animation, the mocked chops and the coin count of the current second
    /// start afresh.
    /// </summary>
    private void OnHoldStart()
    {
        // Checked at the start of a hold: a blender that arrives under a resting finger does not
        // begin by itself.
        if (!IsBlenderEnabled || !CanChop)
            return;
        if (!isBlending)
            blades.CreateSoundWithoutStream(Unit.Default);
        isBlending = true;
        blenderController.PlayBlendingAnimation();
        choppingStatsProcessor.StartMockingChopsOnBlending(kitchenUpsManager.Blender);
        characterBlendsHandler.StartBlending();
    }

    /// <summary>
    /// Reached from a lifted finger, the GUI, an empty blender or a covered restaurant. After the
    /// first of these the rest do nothing, as do holds that never became a blend.
    /// </summary>
    private void OnHoldEnd()
    {
        if (!isBlending)
            return;
        isBlending = false;
        blades.DesactivateSoundWithoutStream(Unit.Default);
        blenderController.StopBlendingAnimation();
        choppingStatsProcessor.StopMockingChopsOnBlending();
        characterBlendsHandler.StopBlending();
    }

    private void OnTapOnChef()
    {
        // The chop comes first, so the speed sent below is read after this tap has been handed to
        // the processor.
        OnTapOnScene();
        // With a blender the tap chopped nothing, so there is no chopping speed to report.
        if (IsBlenderEnabled)
            return;
        chopOnChefSubject.OnNext(choppingStatsProcessor.ChopsPerSecond);
    }

    private void OnTapOnScene()
    {
        if (!CanChop)
            return;
        if (IsBlenderEnabled)
        {
            // Both animations play on the same figure, so a tap by another finger must not replace
            // the running blend.
            if (!isBlending)
                blenderController.PlayTappedAnimation();
            return;
        }
        // The stroke is only for show: a tap during an unfinished one still brings its coin, its
        // slice and its count.
        characterAnimator!.PlayChopAnimation();
        characterChopsHandler.OnChop();
        choppingStatsProcessor.HandleTap();
    }
}
