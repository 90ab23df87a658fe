using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;

namespace Sizzlecrest.Ui.Widgets;

/// <summary>What most widgets are: it can be shown, hidden and kept hidden, and go undrawn while it stays in its layout.</summary>
public class UIElement : Component
{
    private bool isEnabled;
    private bool isBlocked;
    private bool isInitialized;

    /// <summary>Whether <see cref="Block"/> does anything.</summary>
    public bool IsBlockable { get; set; }

    public UiRect UiRect { get => field ??= Owner.Require<UiRect>(); private set; }

    public bool IsRendered { get; private set; }

    public virtual void Initialize() => IsRendered = isInitialized = true;

    protected override void OnCreate()
    {
        base.OnCreate();
        if (!isInitialized)
            Initialize();
    }

    public virtual void Enable()
    {
        if (isBlocked)
            return;
        isEnabled = true;
        UpdateVisibility();
    }

    /// <summary>Nothing can show the element until it is unblocked.</summary>
    public virtual void Block() => isBlocked |= IsBlockable;

    public virtual void Unblock() => isBlocked = false;

    public virtual void Disable()
    {
        isEnabled = false;
        UpdateVisibility();
    }

    public bool CanEnableElement() => !isBlocked;

    public void ToggleVisibility()
    {
        isEnabled = !isEnabled && !isBlocked;
        UpdateVisibility();
    }

    public void UpdateVisibility() => Owner.SetActive(isEnabled);

    /// <summary>Stops drawing the element's pictures and texts, or goes on with it. Layout and logic keep running.</summary>
    public void SetRendering(bool isRendered)
    {
        if (isRendered == IsRendered)
            return;
        IsRendered = isRendered;
        SetGraphics(isRendered);
    }

    /// <summary>Back to the place in the drawing order that the parent has.</summary>
    public void DisableHighlightingCanvas() => Owner.Order = Owner.Parent?.Order ?? 0;

    private void SetGraphics(bool isRendered)
    {
        foreach (var drawable in Owner.GetAllInChildren<Drawable>())
        {
            if (drawable is Image or Label)
                drawable.IsEnabled = isRendered;
        }
    }
}
