namespace Sizzlecrest.Services.Notifications;

/// <summary>How one system shows a message.</summary>
internal interface IDesktop
{
    /// <summary>Whether it has a place for messages.</summary>
    bool IsThere { get; }

    Task Show(string title, string message);

    /// <summary>The player is back.</summary>
    void ClearUp()
    {
    }
}
