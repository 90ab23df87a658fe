using System.Collections;
using System.Numerics;
using System.Reactive.Disposables;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Menu.Sections;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Tutorial.Screen;

/// <summary>Lies over the whole game and catches every finger, but for those on the one thing that it leaves bright.</summary>
internal sealed class DarkLayer : Component
{
    private const float Darkness = .7f;
    private const float FadeSeconds = .3f;

    /// <summary>In front of the game, and behind the chef who explains it.</summary>
    private const int Front = 70, Behind = 50;

    /// <summary>From the dark to what is raised out of it.</summary>
    private const int Raise = 10;

    private readonly SerialDisposable search = new();
    private Group light = null!;
    private TouchArea surface = null!;
    private Spotlight spotlight = null!;
    private IObservable<SceneObject>? lookup;
    private Raised? bright;
    private Routine? fade;
    private DarkLayer? cover;
    private Vector2 seenIn;

    private bool IsDark => surface.IsEnabled;

    public static SceneObject Build()
    {
        var layer = new DarkLayer();
        var made = Box(
                Box().Named("Dark").With<Image>(dark => dark.Color = Theme.Backdrop.WithAlpha(Darkness)).Filling(),
                Box().Named("Spotlight").With<Spotlight>(out layer.spotlight))
            .Named("DarkLayer").Filling()
            .With<Group>(out layer.light).With<TouchArea>(out layer.surface);
        (layer.light.Alpha, layer.surface.IsEnabled) = (0, false);
        made.Attach(layer);
        return made;
    }

    /// <param name="target">Stays bright.</param>
    /// <param name="again">Finds it once more, if the menu replaces it meanwhile.</param>
    /// <param name="depth">1 is as dark as it gets.</param>
    public IObservable<Unit> Darken(SceneObject? target, IObservable<SceneObject>? again, float depth)
    {
        Lower();
        cover = null;
        Owner.Order = Front;
        lookup = again;
        if (target is not null)
            Brighten(target);
        surface.IsEnabled = true;
        return Fade(depth);
    }

    /// <summary>Fingers reach everything at once; the eye takes longer.</summary>
    /// <param name="delay">In seconds.</param>
    public void Lighten(float delay = 0)
    {
        surface.IsEnabled = false;
        search.Disposable = Disposable.Empty;
        Fade(0, delay);
    }

    /// <summary>Another layer falls over this one, which gives way as that one darkens.</summary>
    /// <param name="other">That layer.</param>
    /// <param name="next">What it leaves bright.</param>
    public void StandBehind(DarkLayer other, SceneObject? next)
    {
        cover = other;
        Owner.Order = Behind;
        bright?.Order = Behind + Raise;
        for (var at = bright?.Owner; at is not null; at = at.Parent)
        {
            if (at == next)
                Lower();
        }
    }

    /// <summary>Something opens over the menu: what is only bright until the light has come back must not lie on it.</summary>
    public void MakeWay()
    {
        if (!IsDark)
            Lower();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!IsDark || bright is not { IsDestroyed: true })
            return;
        Lower();
        search.Disposable = lookup!.Subscribe(Brighten, _ => Lighten());
    }

    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        // Both together are as dark as one.
        if (cover is not null)
            light.Alpha = Math.Min(light.Alpha, (1 - (1 - Darkness) / (1 - Darkness * cover.light.Alpha)) / Darkness);
        if (!IsDark || seenIn == Stage.Screen.Size)
            return;
        seenIn = Stage.Screen.Size;
        // A lower window shows less of the list, and nobody can scroll in the dark.
        bright?.Owner.GetInParents<SectionElementView>()?.ShowHiddenElement();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        search.Dispose();
    }

    private void Brighten(SceneObject target)
    {
        bright = target.Add<Raised>(raised => raised.Order = Owner.Order + Raise);
        spotlight.Target = target;
        seenIn = default;
    }

    private void Lower()
    {
        bright?.Remove();
        (bright, spotlight.Target) = (null, null);
    }

    private IObservable<Unit> Fade(float alpha, float delay = 0)
    {
        StopRoutine(fade);
        fade = StartRoutine(FadeTo(alpha, delay));
        return Observable.Timer(TimeSpan.FromSeconds(FadeSeconds), Stage.Scheduler).Select(_ => Unit.Default);
    }

    private IEnumerator FadeTo(float alpha, float delay)
    {
        if (delay > 0)
            yield return Wait.Seconds(delay);
        var from = light.Alpha;
        for (var passed = 0f; passed < FadeSeconds; passed += Stage.Time.Delta)
        {
            light.Alpha = float.Lerp(from, alpha, passed / FadeSeconds);
            yield return null;
        }
        light.Alpha = alpha;
        if (!IsDark)
            Lower();
    }
}
