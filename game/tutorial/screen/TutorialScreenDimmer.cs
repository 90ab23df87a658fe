using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Tutorial.Screen;

/// <summary>
/// Darkens the screen, but for one thing that stays bright and can be touched. That thing isn't moved: it is only drawn and
/// touched in front of the dark, so the menu can do with it what it likes meanwhile.
/// </summary>
public sealed class TutorialScreenDimmer : Component
{
    /// <summary>Meanwhile the little chef hops out, and the next step finds what it needs, also on slow machines.</summary>
    private const float UntilNextStep = 1.5f;

    // Two, so that one thing can sink into the dark while the light goes on to the next.
    private DarkLayer leaving = null!;
    private DarkLayer current = null!;
    private ITutorialObjectFinder finder = null!;

    public static SceneObject Build() =>
        Box(DarkLayer.Build().With<DarkLayer>(out var one), DarkLayer.Build().With<DarkLayer>(out var other))
            .Named("ScreenDimmer").Filling()
            .With<TutorialScreenDimmer>(dimmer => (dimmer.leaving, dimmer.current) = (one, other));

    public void ConstructWithInjection(ITutorialObjectFinder finder, IPopupsManager popupsManager)
    {
        this.finder = finder;
        popupsManager.WindowOpenStream.Where(isOpen => isOpen).Subscribe(_ =>
        {
            leaving.MakeWay();
            current.MakeWay();
        });
    }

    public TutorialExtra DimWhole() => Dim(null);

    /// <param name="rootName">What stays bright.</param>
    /// <param name="partName">Only this part of it.</param>
    /// <param name="depth">1 is as dark as it gets.</param>
    /// <param name="goesOn">Whether the next step is dark, too, asked when this one ends: the light doesn't flash up between them.</param>
    public TutorialExtra DimAround(string rootName, string? partName = null, float depth = 1, Func<bool>? goesOn = null) =>
        Dim(finder.GetReference(rootName, partName), depth, goesOn);

    /// <summary>Lets the light back in before the step ends, for what happens at once.</summary>
    public IObservable<Unit> Lighten() => ObservableHelpers.Do(() => current.Lighten());

    private TutorialExtra Dim(IObservable<SceneObject>? target, float depth = 1, Func<bool>? goesOn = null) => new(
        ExtraPriority.DimmerAndChef,
        target is null ? Observable.Defer(() => Darken(null, null, depth)) : target.SelectMany(found => Darken(found, target, depth)),
        ObservableHelpers.Do(() => current.Lighten(goesOn?.Invoke() == true ? UntilNextStep : 0)));

    private IObservable<Unit> Darken(SceneObject? bright, IObservable<SceneObject>? again, float depth)
    {
        (leaving, current) = (current, leaving);
        leaving.StandBehind(current, bright);
        return current.Darken(bright, again, depth);
    }
}
