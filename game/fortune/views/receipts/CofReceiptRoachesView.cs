using System.Collections;
using System.Numerics;
using Sizzlecrest.Engine.Effects;
using Sizzlecrest.Ui.Audio;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Fortune.Views;

/// <summary>A swarm that crawls over its rectangle. For each cockroach that is squashed another one comes in from the side.</summary>
public sealed class CofReceiptRoachesView : Component
{
    private const int RoachCount = 10;
    private const float ScareRotationTime = .1f;
    private const float ScareMovementTime = .8f;
    private const float ExplodeMaxDelay = .6f;
    private static readonly Between RotationTime = (.7f, 1);
    private static readonly Between MovementTime = (1, 1.5f);

    private readonly DisposeBag subscriptions = new();
    private readonly List<CofReceiptRoach> roaches = [];
    private IAudioManager? audioManager;
    private Action? onScareRoachesComplete;
    private bool exitAnimationIsPlaying;
    private int roachesExploded;

    private Vector2 HalfSize => Owner.Require<UiRect>().Size / 2;

    private Random Random => Stage.Random;

    public static SceneObject Build(out CofReceiptRoachesView view) => Box().Named("Roaches").With(out view);

    public void ConstructWithInjection(IAudioManager audioManager) => this.audioManager = audioManager;

    /// <summary>All run off and burst on the way.</summary>
    public void ScareRoachesAway(Action onComplete)
    {
        subscriptions.ClearDisposables();
        (onScareRoachesComplete, exitAnimationIsPlaying) = (onComplete, true);
        foreach (var roach in roaches)
        {
            roach.MoveToPoint(GetRandomPointToTheSideOfView(), ScareRotationTime, ScareMovementTime);
            roach.ExplodeStream.Subscribe(_ => RoachExplodeCompleted()).AddToDisposeBag(subscriptions);
        }
        foreach (var roach in roaches)
            StartRoutine(ExplodeSoon(roach));
    }

    public Vector2 GetRandomPointInView() => new Vector2(Random.NextSingle() * 2 - 1, Random.NextSingle() * 2 - 1) * HalfSize;

    /// <summary>Just outside, on the left or on the right.</summary>
    public Vector2 GetRandomPointToTheSideOfView()
    {
        var outside = HalfSize.X + CofReceiptRoach.Width * (.5f + Random.NextSingle() / 2);
        return GetRandomPointInView() with { X = Random.Next(2) == 0 ? -outside : outside };
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        subscriptions.ClearDisposables();
        roaches.Clear();
        (exitAnimationIsPlaying, roachesExploded) = (false, 0);
        for (var i = 0; i < RoachCount; i++)
            AddRoach();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        subscriptions.ClearDisposables();
        foreach (var child in Owner.Children)
            child.Destroy();
    }

    private void AddRoach()
    {
        var roach = CofReceiptRoach.Build(audioManager);
        roach.Owner.SetParent(Owner);
        roach.Owner.Require<UiRect>().AnchoredPosition = GetRandomPointToTheSideOfView();
        roach.ExplodeStream.Subscribe(_ =>
        {
            roaches.Remove(roach);
            roach.Owner.Destroy();
            AddRoach();
        }).AddToDisposeBag(subscriptions);
        roaches.Add(roach);
        SetRandomTargetForRoach(roach);
    }

    private void SetRandomTargetForRoach(CofReceiptRoach roach)
    {
        if (!exitAnimationIsPlaying)
            roach.MoveToPoint(GetRandomPointInView(), RotationTime.Pick(Random), MovementTime.Pick(Random), () => SetRandomTargetForRoach(roach));
    }

    private IEnumerator ExplodeSoon(CofReceiptRoach roach)
    {
        yield return Wait.Seconds(Random.NextSingle() * ExplodeMaxDelay);
        roach.ExplodeRoach();
    }

    private void RoachExplodeCompleted()
    {
        if (++roachesExploded < RoachCount)
            return;
        roachesExploded = 0;
        onScareRoachesComplete?.Invoke();
        subscriptions.ClearDisposables();
    }
}
