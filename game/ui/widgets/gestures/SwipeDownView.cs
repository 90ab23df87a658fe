namespace Sizzlecrest.Ui.Widgets;

/// <summary>Feels swipes down on everything that lies on its object, as long as nothing there wants them for itself.</summary>
public sealed class SwipeDownView : ReactiveActionView
{
    protected override void Listen(TouchArea surface)
    {
        surface.DragStart += OnPointerDown;
        surface.DragEnd += OnPointerUp;
    }
}
