/*
 * Passes a section's title on to the label that its template supplies.
 */
using Sizzlecrest.Engine.Text;

namespace Sizzlecrest.Ui.Menu.Sections;

public sealed class MenuCardSectionHeader : Component
{
    public Label TitleLabel { get; set; } = null!;

    public void SetTitle(string sectionTitle) => TitleLabel.Text = sectionTitle;
}
