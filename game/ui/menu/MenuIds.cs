namespace Sizzlecrest.Ui.Menu;

/// <summary>Cards, sections and cells are numbered from 0.</summary>
public static class MenuIds
{
    public const int None = -1;
}
