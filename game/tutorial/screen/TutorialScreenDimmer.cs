using System.Reactive;
using System.Reactive.Linq;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Tutorial.Screen;

/// <summary>
/// Darkens the screen, but for one thing that stays bright and can be touched. That thing isn't moved: it is only drawn and
/// touched in front of the dark, so the menu can do with it what it likes meanwhile.
/// </summary>
public sealed class TutorialScreenDimmer : Component
{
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

    public TutorialExtra DimAround(string rootName, string? partName = null) => Dim(finder.GetReference(rootName, partName));

    private TutorialExtra Dim(IObservable<SceneObject>? target) => new(
        ExtraPriority.DimmerAndChef,
        target is null ? Observable.Defer(() => Darken(null, null)) : target.SelectMany(found => Darken(found, target)),
        ObservableHelpers.Do(() => current.Lighten()));

    private IObservable<Unit> Darken(SceneObject? bright, IObservable<SceneObject>? again)
    {
        (leaving, current) = (current, leaving);
        leaving.StandBehind(bright);
        return current.Darken(bright, again);
    }
}
