using System.Numerics;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Input;
using Sizzlecrest.Ui.Input;

namespace Sizzlecrest.Pets.Behaviour;

/// <summary>Lives in the restaurant: always in one of its states, led from one to the next by time, chance and taps.</summary>
/// <param name="name">Of its figure, and for the analytics.</param>
/// <param name="start">The state in which it arrives.</param>
public abstract class PetController(string name, string start) : Component
{
    private readonly Subject<Unit> petTapSubject = new();
    private readonly StateManager stateManager = new();
    private readonly TapSeries taps = new();
    private ITimeManager timeManager = null!;
    private int unanswered;
    private float timeUntilWhim;
    private bool wasOnScreen;

    /// <summary>One value for each tap on the pet, whatever it does.</summary>
    public IObservable<Unit> PetTapStream => petTapSubject.AsObservable();

    /// <summary>Everything that the pet does, by name.</summary>
    public Dictionary<string, PetState> States { get; protected init; } = [];

    public PetState? State => (PetState?)stateManager.CurrentState;

    /// <summary>A state begins, perhaps the same one again.</summary>
    public event Action<PetState>? StateEntered;

    public MovementController Movement => field ??= new(this);

    public FlightController Flight => field ??= new(this);

    /// <summary>Seconds since the last tap.</summary>
    public float TimeWithoutTaps { get; set; }

    /// <summary>Its place in the restaurant.</summary>
    public float X
    {
        get => Owner.Position.X;
        set => Owner.LocalPosition += new Vector2(value - X, 0);
    }

    /// <summary>Above the floor, on which its shadow stays.</summary>
    public float Height
    {
        get => Owner.LocalPosition.Y;
        set
        {
            Owner.LocalPosition = Owner.LocalPosition with { Y = value };
            var figure = Owner.Require<RigDrawing>();
            figure.Lower("shadow", value / figure.Scale);
        }
    }

    public float Width => Owner.Require<BoxCollider>().Size.X;

    public bool PetIsFullyOnScreen => X > RestaurantBoundaries.LeftWall + Width / 2 && X < RestaurantBoundaries.RightWall - Width / 2;

    public bool PetIsFullyOutOfScreen => X > RestaurantBoundaries.RightWall + Width / 2 || X < RestaurantBoundaries.LeftWall - Width / 2;

    /// <summary>Whether a further tap may still come.</summary>
    internal bool IsBeingTapped => taps.IsOpen;

    /// <summary>Whether it owes somebody an answer.</summary>
    internal bool IsTapped => IsBeingTapped || unanswered > 0;

    /// <summary>What comes over it when it is left alone.</summary>
    protected Whim? Whim { get; init; }

    /// <summary>The pet with its figure, ready for the restaurant.</summary>
    public SceneObject Build()
    {
        var made = new SceneObject(name);
        var figure = made.Add<RigDrawing>().Use($"Rigs/{name}/{name.ToLowerInvariant()}");
        made.Attach(Outline.Of(figure));
        made.Add<ShownBody>();
        made.Add<TapDetector>();
        Equip(made);
        made.Attach(this);
        return made;
    }

    public void ConstructWithInjection(ITimeManager timeManager) => this.timeManager = timeManager;

    /// <summary>Goes to another state, or begins this one again. False if the choice was to stay.</summary>
    public bool GoTo(Next next)
    {
        if (next.Choose() is not { } chosen)
            return false;
        var state = States[chosen];
        // Whoever has stood starts from rest.
        if (State is not MovingState)
            Movement.Speed = 0;
        stateManager.CurrentState = state;
        StateEntered?.Invoke(state);
        return true;
    }

    /// <summary>Shows a clip from its start; a loop that comes round just now goes on. Gives the seconds until its end.</summary>
    public virtual float Show(string clip)
    {
        var player = Owner.Require<RigPlayer>();
        var length = player.Length(clip) / player.Speed;
        var left = length * (1 - player.Progress);
        var nearly = 2 * Stage.Time.Delta;
        if (player.Clip == clip && player.Figure.Rig.Clip(clip).Loops && (left <= nearly || left >= length - nearly))
            return (float)(left <= nearly ? left + length : left);
        player.Play(clip);
        return (float)length;
    }

    /// <summary>Adds what the pet has besides its figure; whatever plays its clips, to begin with.</summary>
    protected virtual void Equip(SceneObject pet) => pet.Add<RigPlayer>();

    protected static PetState Play(string clip) => new(clip);

    /// <summary>Walks about for as long as it is told to; only what the player sees of it counts.</summary>
    /// <param name="clip">Its movement.</param>
    /// <param name="boundOffset">How far behind the edges of the screen the pet turns.</param>
    /// <param name="speed">Units a second; the clip's own pace unless said.</param>
    protected static PetState Walk(string clip, float boundOffset, float? speed = null) => new WalkState(clip, boundOffset, speed);

    /// <summary>Leaves the screen the way it looks, and turns there.</summary>
    protected static PetState RunOutOfScreen(string clip, float boundOffset, float? speed = null) => new RunOutOfScreenState(clip, boundOffset, speed);

    /// <summary>Depends on whether anybody has tapped the pet within some seconds, drawn anew after each time that nobody did.</summary>
    protected Next IfIgnored(float min, float max, Next then, Next otherwise)
    {
        float? patience = null;
        return new(() =>
        {
            patience ??= float.Lerp(min, max, Stage.Random.NextSingle());
            if (TimeWithoutTaps < patience)
                return otherwise.Choose();
            patience = null;
            return then.Choose();
        }, [.. then.Possible, .. otherwise.Possible]);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var (state, does) in States)
            does.Join(this, state);
        Owner.Require<TapDetector>().OnTap += PetTap;
        if (Owner.Get<RigPlayer>() is { } player)
            player.Happened += told => State?.OnEvent(told.Name);
        DrawWhim();
    }

    protected override void OnStart()
    {
        base.OnStart();
        GoTo(start);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (wasOnScreen && !PetIsFullyOnScreen)
            FollowWalls();
        if (taps.Advance(timeManager.DeltaTime) is var count and > 0)
            unanswered = count;
        AnswerTaps();
        stateManager.UpdateStateManager();
        wasOnScreen = PetIsFullyOnScreen;
        if (Whim is not { CountedIn.Length: > 0 } || Whim.CountedIn.Contains(State!.Name))
            TimeWithoutTaps += Stage.Time.Delta;
        if (Whim is not null && TimeWithoutTaps >= timeUntilWhim && wasOnScreen && Whim.From.Contains(State!.Name) && GoTo(Whim.Then))
        {
            TimeWithoutTaps = 0;
            DrawWhim();
        }
    }

    /// <summary>
    /// The last taps wait for a state that can answer them, and until the pet can be seen as a whole. True if it does something else now.
    /// </summary>
    internal bool AnswerTaps()
    {
        if (unanswered == 0 || !PetIsFullyOnScreen || !State!.CanAnswer)
            return false;
        var count = unanswered;
        unanswered = 0;
        return State.Reply(count);
    }

    internal void Report(int counted) => AnalyticsEventReportingSystem.ReportAnalyticsEvent(new GameLoopPetInteractionAnalyticsEvent(name, counted));

    protected override void OnDestroy()
    {
        stateManager.CurrentState = null;
        base.OnDestroy();
    }

    private void PetTap()
    {
        TimeWithoutTaps = 0;
        if (State is { } state && !state.TryReact())
            taps.Tap(state.SecondsBetweenTaps, state.WaitsForLastTap);
        petTapSubject.OnNext(Unit.Default);
    }

    private void DrawWhim() => timeUntilWhim = Whim is null ? 0 : float.Lerp(Whim.Min, Whim.Max, Stage.Random.NextSingle());

    /// <summary>The player has made the window narrower.</summary>
    private void FollowWalls() =>
        X = Math.Clamp(X, RestaurantBoundaries.LeftWall + Width / 2 + 1, RestaurantBoundaries.RightWall - Width / 2 - 1);
}
