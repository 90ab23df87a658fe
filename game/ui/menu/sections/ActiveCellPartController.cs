using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Ui.Menu.Sections;

/// <summary>Marks what only a selected cell shows, wherever it lies in the cell.</summary>
public sealed class ActiveCellPartController : UIElement
{
    public void ChangeState(bool isActive)
    {
        Owner.SetActive(isActive);
        if (isActive)
            Scaler.Settle(Owner, Theme.SelectedScale);
    }
}
