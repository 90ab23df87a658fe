using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Ui;

namespace Sizzlecrest.Ui.Popups;

/// <summary>An invisible layer that swallows every touch while somebody wants it to.</summary>
public interface IScreenBlocker
{
    /// <summary>Taps on the layer while it blocks.</summary>
    IObservable<Unit> InputOnScreenBlockerStream { get; }

    /// <summary>Blocks once more, or once less. It acts when the stream is subscribed, not before.</summary>
    IObservable<Unit> SetUiBlocking(bool uiBlocking);
}

/// <summary>Covers the whole interface; its own surface lets touches through while nobody blocks.</summary>
public sealed class ScreenBlocker : Component, IScreenBlocker
{
    private readonly Subject<Unit> inputOnScreenBlockerSubject = new();
    private int blockedCounter;

    public IObservable<Unit> InputOnScreenBlockerStream => inputOnScreenBlockerSubject.AsObservable();

    public static SceneObject Make() => Shapes.Box().Filling().Named("ScreenBlocker")
        .With<TouchArea>(surface => surface.IsEnabled = false)
        .With<ScreenBlocker>();

    public IObservable<Unit> SetUiBlocking(bool uiBlocking) => ObservableHelpers.FromObject(() =>
    {
        blockedCounter += uiBlocking ? 1 : -1;
        Owner.Require<TouchArea>().IsEnabled = blockedCounter > 0;
        return Unit.Default;
    });

    protected override void OnCreate()
    {
        base.OnCreate();
        Owner.Require<TouchArea>().Click += _ => inputOnScreenBlockerSubject.OnNext(Unit.Default);
    }
}
