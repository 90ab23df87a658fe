namespace Sizzlecrest.Ui.Widgets.Unused;

/// <summary>A cell that a tap on its button makes active and inactive again, and that looks like it.</summary>
public class ActivableCell : UIElement
{
    public bool IsActive { get; set; }

    public UIButton CellActivationButton { get; set; } = null!;

    public override void Initialize()
    {
        base.Initialize();
        CellActivationButton.Clicks.Subscribe(_ => ChangeCellStatus());
    }

    public void ChangeCellStatus()
    {
        if (IsActive)
            DisableCell();
        else
            ActivateCell();
    }

    public void ActivateCell()
    {
        IsActive = true;
        SetLookWhenCellIsActive();
    }

    public void DisableCell()
    {
        IsActive = false;
        SetLookWhenCellIsInactive();
    }

    protected virtual void SetLookWhenCellIsActive() { }

    protected virtual void SetLookWhenCellIsInactive() => DisableHighlightingCanvas();
}
