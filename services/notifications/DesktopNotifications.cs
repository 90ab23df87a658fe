using Tmds.DBus.Protocol;

namespace Sizzlecrest.Services.Notifications;

/// <summary>
/// The notification service of Linux desktops. It shows everything at once, so messages wait here until they are due, and
/// are gone with the program. Without such a service nothing is shown, and nobody is bothered with that.
/// </summary>
public sealed class DesktopNotifications(string iconPath, string? busAddress = null, TimeProvider? clock = null) : INotifications, IDisposable
{
    private const string Service = "org.freedesktop.Notifications";
    private readonly Lock access = new();
    private readonly TimeProvider clock = clock ?? TimeProvider.System;
    private readonly List<ITimer> waiting = [];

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
        }
    }

    public void Dispose() => CancelAll();

    private async Task Show(string title, string message)
    {
        if ((busAddress ?? DBusAddress.Session) is not { } address)
            return;
        try
        {
            using var connection = new DBusConnection(address);
            await connection.ConnectAsync();
            await connection.CallMethodAsync(Notify(connection, title, message));
        }
        catch (Exception)
        {
            // A reminder is no reason to disturb anybody.
        }
    }

    private MessageBuffer Notify(DBusConnection connection, string title, string message)
    {
        using var call = connection.GetMessageWriter();
        call.WriteMethodCallHeader(Service, "/org/freedesktop/Notifications", Service, "Notify", "susssasa{sv}i", MessageFlags.None);
        call.WriteString("Sizzlecrest");
        call.WriteUInt32(0);
        call.WriteString(iconPath);
        call.WriteString(title);
        // Some services read it as markup, and others would show an apostrophe's code.
        call.WriteString(message.Replace("&", "&amp;").Replace("<", "&lt;"));
        call.WriteArray(Array.Empty<string>());
        call.WriteDictionary([KeyValuePair.Create("sound-name", VariantValue.String("message-new-instant"))]);
        call.WriteInt32(-1);
        return call.CreateMessage();
    }
}
