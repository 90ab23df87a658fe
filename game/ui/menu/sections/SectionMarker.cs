namespace Sizzlecrest.Ui.Menu.Sections;

/// <summary>Lets others point the player at the section on whose object it stands.</summary>
public sealed class SectionMarker : Component
{
    public FocusableMenuSection MenuSectionType { get; set; }
}
