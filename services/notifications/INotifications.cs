namespace Sizzlecrest.Services.Notifications;

/// <summary>Where the machine shows messages of programs that the player isn't looking at.</summary>
public interface INotifications
{
    /// <summary>Whether anything would ever be shown.</summary>
    bool AreShown => true;

    /// <summary>Shows a message after a while, in real time.</summary>
    void Schedule(TimeSpan delay, string title, string message);

    /// <summary>Drops what hasn't been shown yet.</summary>
    void CancelAll();
}
