using System.Reactive.Disposables;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Ui.Popups;

/// <summary>An invisible layer that swallows every touch while somebody wants it to.</summary>
public interface IScreenBlocker
{
    /// <summary>Taps on the layer while it blocks.</summary>
    IObservable<Unit> InputOnScreenBlockerStream { get; }

    /// <summary>Blocks once more, or once less. It acts when the stream is subscribed, not before.</summary>
    IObservable<Unit> SetUiBlocking(bool uiBlocking);
}

public static class ScreenBlocking
{
    /// <summary>Blocks until it is disposed.</summary>
    public static IDisposable Block(this IScreenBlocker screenBlocker)
    {
        screenBlocker.SetUiBlocking(true).Subscribe();
        return Disposable.Create(() => screenBlocker.SetUiBlocking(false).Subscribe());
    }
}

/// <summary>Covers the whole interface; its own surface lets touches through while nobody blocks.</summary>
public sealed class ScreenBlocker : Component, IScreenBlocker
{
    /// <summary>Seconds after which a touch is no tap any more.</summary>
    private const float TimeThreshold = .6f;

    /// <summary>A tap stays within twice as many pixels.</summary>
    private const float DragThreshold = 20;

    private readonly ReactiveTapViewModel taps = new(TimeThreshold, DragThreshold);
    private int blockedCounter;

    public IObservable<Unit> InputOnScreenBlockerStream => taps.ElelementTapStream;

    public static SceneObject Make() => Shapes.Box().Filling().Named("ScreenBlocker")
        .With<TouchArea>(surface => surface.IsEnabled = false).With<ReactiveActionView>()
        .With<ScreenBlocker>();

    public IObservable<Unit> SetUiBlocking(bool uiBlocking) => ObservableHelpers.Do(() =>
    {
        blockedCounter += uiBlocking ? 1 : -1;
        // Whoever blocks until their scene is gone is too late to change anything.
        if (!Owner.IsDestroyed)
            Owner.Require<TouchArea>().IsEnabled = blockedCounter > 0;
    });

    protected override void OnCreate()
    {
        base.OnCreate();
        Owner.Require<ReactiveActionView>().SetViewModel(taps);
    }
}
