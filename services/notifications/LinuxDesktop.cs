using Tmds.DBus.Protocol;

namespace Sizzlecrest.Services.Notifications;

/// <summary>Linux desktops have a notification service on the message bus of the player's session; some have none.</summary>
internal sealed class LinuxDesktop : IDesktop
{
    private const string Service = "org.freedesktop.Notifications";

    private readonly string iconPath;
    private readonly string? busAddress;
    private readonly Task<bool> search;

    public LinuxDesktop(string iconPath, string? busAddress)
    {
        (this.iconPath, this.busAddress) = (iconPath, busAddress ?? DBusAddress.Session);
        search = Task.Run(Find);
    }

    /// <summary>Until the bus has answered, there is none.</summary>
    public bool IsThere => search.IsCompletedSuccessfully && search.Result;

    public async Task Show(string title, string message)
    {
        if (busAddress is null)
            return;
        using var connection = new DBusConnection(busAddress);
        await connection.ConnectAsync();
        await connection.CallMethodAsync(Notify(connection, title, message));
    }

    /// <summary>It runs, or would be started by the first message.</summary>
    private async Task<bool> Find()
    {
        if (busAddress is null)
            return false;
        using var connection = new DBusConnection(busAddress);
        await connection.ConnectAsync();
        return (await connection.ListServicesAsync()).Contains(Service) || (await connection.ListActivatableServicesAsync()).Contains(Service);
    }

    private MessageBuffer Notify(DBusConnection connection, string title, string message)
    {
        using var call = connection.GetMessageWriter();
        call.WriteMethodCallHeader(Service, "/org/freedesktop/Notifications", Service, "Notify", "susssasa{sv}i", MessageFlags.None);
        call.WriteString("Sizzlecrest");
        call.WriteUInt32(0);
        // The game's folder may have been moved since the start.
        call.WriteString(iconPath.Length > 0 ? Path.GetFullPath(iconPath) : iconPath);
        call.WriteString(title);
        // Some services read it as markup, and others would show an apostrophe's code.
        call.WriteString(message.Replace("&", "&amp;").Replace("<", "&lt;"));
        call.WriteArray(Array.Empty<string>());
        call.WriteDictionary([KeyValuePair.Create("sound-name", VariantValue.String("message-new-instant"))]);
        call.WriteInt32(-1);
        return call.CreateMessage();
    }
}
