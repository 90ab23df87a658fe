using System.Numerics;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Tutorial.Screen;

public enum TutorialChefAppearFrom
{
    Bottom,
    Side,
}

/// <summary>The little chef who shows the player around: the kitchen's youngest, with a glove on a stick for what is too high.</summary>
public sealed class TutorialChef : Component
{
    private const float Scale = .88f;
    private const double MixTime = .15;

    /// <summary>How much room he takes, without what he holds.</summary>
    private static readonly Vector2 Size = Scale * new Vector2(390, 890);

    /// <summary>From where the finger touches to his feet, while he stands to the right of it.</summary>
    private static readonly Vector2 BottomPosition = Scale * new Vector2(592, 128), SidePosition = Scale * new Vector2(230, -896);

    /// <summary>Shares of the screen, and from there to his feet. Greeting, he stays below what cooks on the stove.</summary>
    private static readonly (Vector2 Anchor, Vector2 Feet) WelcomePlace = (new(.7f, .214f), new(0, -596)), ChopPlace = (new(.79f, 0), new(0, 24));

    /// <summary>
    /// Half of his face, which stays on the screen when he comes from the side. For that his finger touches a button up to so far
    /// beside its middle.
    /// </summary>
    private const float Face = 150, MostAside = 120;

    /// <summary>Around what he points at.</summary>
    private const float Finger = 90;

    private readonly Subject<Unit> hopEnds = new();
    private ITutorialObjectFinder finder = null!;
    private SequenceAnimationPlayer? playing;
    private Action stand = () => { };
    private SceneObject? pointedAt;
    private bool isAtTheSide;

    /// <summary>What nothing may cover: himself, and what he points at. In units of the layer he stands on.</summary>
    public IEnumerable<Rect> Taken
    {
        get
        {
            if (!Owner.ActiveSelf)
                yield break;
            yield return new(Owner.LocalPosition - new Vector2(Size.X / 2, 0), Size);
            if (pointedAt is { IsDestroyed: false })
                yield return AreaOf(pointedAt).Grow(Finger);
        }
    }

    private RigPlayer Figure => field ??= Owner.Require<RigPlayer>();

    private Rect Room => Owner.Parent!.Require<UiRect>().Area;

    public static SceneObject Build() => Box().Named("TutorialChef").Sized(Size.X, Size.Y).With<UiRect>(rect => rect.Pivot = Align.Bottom).Hidden()
        .With<RigDrawing>(drawing => drawing.Use("Rigs/MiniChef/mini-chef").Scale = Scale).With<RigPlayer>().With<TutorialChef>();

    public void ConstructWithInjection(ITutorialObjectFinder finder) => this.finder = finder;

    public TutorialExtra PointAt(TutorialChefAppearFrom from, string rootName, string? partName = null) =>
        Extra(finder.GetReference(rootName, partName).SelectMany(thing => from == TutorialChefAppearFrom.Side
            ? Enter(() => StandBeside(SidePosition, comesFromTheNearerSide: true), 1, thing,
                ("TUT_point_from_side_HOP_IN", 1), ("TUT_point_from_side_POINT", 1), ("TUT_point_from_side_IDLE", 3))
            : Enter(() => StandBeside(BottomPosition, comesFromTheNearerSide: false), 2, thing,
                ("TUT_point_at_TAB_HOP_IN", 1), ("TUT_point_at_TAB_START", 1), ("TUT_point_at_TAB_POKE", 1), ("TUT_point_at_TAB_IDLE", 3))));

    public TutorialExtra Welcome() =>
        Extra(Observable.Defer(() => Enter(() => StandAt(WelcomePlace, isMirrored: true), 1, null, ("TUT_point_at_TAB_HOP_IN", 1), ("TUT_normal_IDLE", 1))));

    /// <summary>Shows what taps are good for.</summary>
    public TutorialExtra Chop() =>
        Extra(Observable.Defer(() => Enter(() => StandAt(ChopPlace, isMirrored: false), 1, null, ("TUT_point_at_TAB_HOP_IN", 1), ("TUT_chop_screen02", 1))));

    // What he points at may move: the window changes its shape, a menu settles.
    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        stand();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        playing?.StopAnimationCoroutine();
    }

    private TutorialExtra Extra(IObservable<Unit> show) => new(ExtraPriority.DimmerAndChef, show, Observable.Defer(Leave));

    /// <summary>He hops in and goes on with the clips, from <paramref name="repeatFrom"/> on without end.</summary>
    private IObservable<Unit> Enter(Action stand, int repeatFrom, SceneObject? pointedAt, params ReadOnlySpan<(string Clip, int Times)> clips)
    {
        (this.stand, this.pointedAt) = (stand, pointedAt);
        isAtTheSide = clips[0].Clip.Contains("side", StringComparison.Ordinal);
        var player = new SequenceAnimationPlayer(Figure).SetRepeating(true).RepeatFrom(repeatFrom);
        foreach (var (clip, times) in clips)
            player.AddAnimation(new AnimationContainer(clip, times, clip == clips[0].Clip ? EndHop : () => { }));
        stand();
        Owner.SetActive(true);
        // Wherever he was seen last, he comes from outside.
        Figure.MixTime = 0;
        return Play(player);
    }

    private IObservable<Unit> Leave() => Play(new(Figure, new AnimationContainer(isAtTheSide ? "TUT_point_from_side_HOP_OUT" : "TUT_point_at_TAB_HOP_OUT", 1, () =>
    {
        Owner.SetActive(false);
        EndHop();
    })));

    /// <summary>Ends when he has hopped in or out.</summary>
    private IObservable<Unit> Play(SequenceAnimationPlayer player)
    {
        playing?.StopAnimationCoroutine();
        playing = player;
        player.RunPlayer();
        return hopEnds.Take(1).IgnoreElements();
    }

    private void EndHop()
    {
        Figure.MixTime = MixTime;
        hopEnds.OnNext(Unit.Default);
    }

    private void StandBeside(Vector2 feet, bool comesFromTheNearerSide)
    {
        if (pointedAt is not { IsDestroyed: false })
            return;
        var area = AreaOf(pointedAt);
        // From the side he only touches a thing's lower edge: small buttons stay readable.
        var point = isAtTheSide ? new(area.Centre.X, area.Y) : area.Centre;
        var isMirrored = point.X < Room.Centre.X == comesFromTheNearerSide;
        var place = point + (isMirrored ? feet with { X = -feet.X } : feet);
        if (isAtTheSide)
        {
            var fromTheMiddle = place.X - Room.Centre.X;
            place.X -= Math.Sign(fromTheMiddle) * Math.Clamp(Math.Abs(fromTheMiddle) + Face - Room.Width / 2, 0, MostAside);
        }
        Stand(place, isMirrored);
    }

    private void StandAt((Vector2 Anchor, Vector2 Feet) place, bool isMirrored) => Stand(Room.Corner + place.Anchor * Room.Size + place.Feet, isMirrored);

    private void Stand(Vector2 feet, bool isMirrored)
    {
        Owner.LocalPosition = feet;
        Figure.Figure.IsMirrored = isMirrored;
    }

    private Rect AreaOf(SceneObject thing)
    {
        var corners = thing.Require<UiRect>().WorldCorners;
        return Rect.Between(Owner.Parent!.ToLocal(corners.LowerLeft), Owner.Parent!.ToLocal(corners.UpperRight));
    }
}
