using System.Reactive;
using System.Reactive.Subjects;

namespace Sizzlecrest.Engine.Ui;

/// <summary>
/// A surface that clicks. Switched off (<see cref="Component.IsEnabled"/>) it lets fingers through and looks as before;
/// not interactable it still catches them, does not click, and tells whoever draws it.
/// </summary>
public class Button : TouchArea
{
    private readonly Subject<Unit> clicks = new();
    private bool isInteractable = true;

    /// <summary>Pressed and lifted on the button.</summary>
    public IObservable<Unit> Clicks => clicks;

    /// <summary>Whether it can be pressed.</summary>
    public bool IsInteractable
    {
        get => isInteractable;
        set
        {
            if (isInteractable == value)
                return;
            isInteractable = value;
            if (!value)
                SetPressed(false);
            LookChanged?.Invoke();
        }
    }

    /// <summary>Leads back from what it lies on: Escape presses it, too, as long as a finger could.</summary>
    public bool IsWayOut { get; set; }

    /// <summary>What Escape does in place of a click, where a click would give something up.</summary>
    public Action? Leave { get; set; }

    /// <summary>Whether a finger holds the button down.</summary>
    public bool IsPressed { get; private set; }

    /// <summary>The picture that shows the button.</summary>
    public Image? Image { get => field ??= Owner.Get<Image>(); set; }

    /// <summary>The button was pressed, let go, or became interactable or not.</summary>
    public event Action? LookChanged;

    protected internal override bool WantsPresses => true;

    protected internal override void OnDown(Touch touch)
    {
        base.OnDown(touch);
        if (isInteractable)
            SetPressed(true);
    }

    protected internal override void OnUp(Touch touch)
    {
        SetPressed(false);
        base.OnUp(touch);
    }

    protected internal override void OnClick(Touch touch)
    {
        if (!isInteractable)
            return;
        base.OnClick(touch);
        clicks.OnNext(Unit.Default);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        SetPressed(false);
    }

    private void SetPressed(bool pressed)
    {
        if (IsPressed == pressed)
            return;
        IsPressed = pressed;
        LookChanged?.Invoke();
    }
}
