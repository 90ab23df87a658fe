using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;

namespace Sizzlecrest.Ui.Popups;

/// <summary>The dimmed background behind a popup.</summary>
public sealed class DisablingLayerViewModel
{
    private readonly Subject<Unit> tapOnDisalingLayerSubject = new();

    public IObservable<Unit> TapOnDisalingLayerStream => tapOnDisalingLayerSubject.AsObservable();

    public void OnDisablingLayerTap() => tapOnDisalingLayerSubject.OnNext(Unit.Default);
}
