namespace Sizzlecrest.Ui.Popups;

/// <summary>A popup that settles what it was showing when all popups are closed at once.</summary>
public interface IAutomaticallyClosing
{
    void DismissAutomatically();
}
