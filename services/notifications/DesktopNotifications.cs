namespace Sizzlecrest.Services.Notifications;

/// <summary>
/// The notifications of this computer's desktop. All desktops show everything at once, so messages wait here until they are due,
/// and are gone with the program. Where nothing can be shown, nobody is bothered with that.
/// </summary>
public sealed class DesktopNotifications : INotifications, IDisposable
{
    private readonly Lock access = new();
    private readonly TimeProvider clock;
    private readonly IDesktop desktop;
    private readonly List<ITimer> waiting = [];

    /// <param name="iconPath">Shown beside the messages on Linux. Windows takes the program's own.</param>
    /// <param name="busAddress">Another message bus than that of the player's session, on Linux.</param>
    public DesktopNotifications(string iconPath, string? busAddress = null, TimeProvider? clock = null)
    {
        this.clock = clock ?? TimeProvider.System;
        desktop = OperatingSystem.IsWindows() ? new WindowsDesktop() : OperatingSystem.IsMacOS() ? new MacDesktop() : new LinuxDesktop(iconPath, busAddress);
    }

    public bool AreShown => desktop.IsThere;

    public void Schedule(TimeSpan delay, string title, string message)
    {
        lock (access)
            waiting.Add(clock.CreateTimer(_ => _ = Show(title, message), null, delay, Timeout.InfiniteTimeSpan));
    }

    public void CancelAll()
    {
        lock (access)
        {
            waiting.ForEach(timer => timer.Dispose());
            waiting.Clear();
            desktop.ClearUp();
        }
    }

    public void Dispose() => CancelAll();

    public async Task Show(string title, string message)
    {
        try
        {
            await desktop.Show(title, message);
        }
        catch (Exception)
        {
            // A reminder is no reason to disturb anybody.
        }
    }
}
