/*
 * Passes the start and end of a touch, each with the stage's time, to a gesture view-model that
 * decides what it was. OnCreate finds or adds the touch area and hands it to Listen; without a
 * view-model the touches are dropped.
 */
namespace Sizzlecrest.Ui.Widgets;

/// <summary>Tells a gesture's view-model about the fingers on the surface of its object.</summary>
public class ReactiveActionView : UIElement
{
    public ReactiveActionViewModel? ViewModel { get; private set; }

    public virtual void SetViewModel(ReactiveActionViewModel viewModel) => ViewModel = viewModel;

    protected virtual void OnPointerDown(Touch pointerEvent) => ViewModel?.OnPointerDown(pointerEvent, (float)Stage.Time.Now);

    protected virtual void OnPointerUp(Touch pointerEvent) => ViewModel?.OnPointerUp(pointerEvent, (float)Stage.Time.Now);

    protected override void OnCreate()
    {
        base.OnCreate();
        Listen(Owner.Get<TouchArea>() ?? Owner.Add<TouchArea>());
    }

    /// <summary>
    /// Overrides choose which events count as start and end, as SwipeDownView does with drags.
    /// </summary>
    protected virtual void Listen(TouchArea surface)
    {
        surface.Down += OnPointerDown;
        surface.Up += OnPointerUp;
    }
}
