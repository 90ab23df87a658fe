namespace Sizzlecrest.Ui.Widgets;

/// <summary>The part of a cell that shows while it can be used.</summary>
public class ActiveCellPartController : UIElement
{
    public virtual void ChangeState(bool isActive) => Owner.SetActive(isActive);
}

/// <summary>The part of a cell that shows while it is locked.</summary>
public class InactiveCellPartController : UIElement
{
    public virtual void ChangeState(bool isActive) => Owner.SetActive(isActive);
}

/// <summary>A cell that a tap picks out.</summary>
public class ActivableCell : UIElement
{
    public bool IsActive { get; set; }

    public UIButton CellActivationButton { get; set; } = null!;

    protected virtual void SetLookWhenCellIsActive() { }

    protected virtual void SetLookWhenCellIsInactive() => DisableHighlightingCanvas();

    public void ChangeCellStatus() => Set(!IsActive);

    public void ActivateCell() => Set(true);

    public void DisableCell() => Set(false);

    private void Set(bool isActive)
    {
        IsActive = isActive;
        if (isActive)
            SetLookWhenCellIsActive();
        else
            SetLookWhenCellIsInactive();
    }
}
