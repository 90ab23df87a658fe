using System.Diagnostics;
using Microsoft.Extensions.Time.Testing;
using Sizzlecrest.Services.Notifications;
using Tmds.DBus.Protocol;

namespace Sizzlecrest.Tests.Ui.Notifications;

/// <summary>On a message bus of its own, with a notification service that writes down what it is asked to show.</summary>
public sealed class DesktopNotificationsTests : IPathMethodHandler
{
    private readonly TaskCompletionSource<string> shown = new();

    public string Path => "/org/freedesktop/Notifications";

    public bool HandlesChildPaths => false;

    [Fact]
    public async Task A_message_is_shown_when_it_is_due_unless_it_was_cancelled()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "The service is one of Linux desktops.");
        using var bus = Process.Start(new ProcessStartInfo("dbus-daemon", "--session --nofork --print-address") { RedirectStandardOutput = true })!;
        try
        {
            var address = (await bus.StandardOutput.ReadLineAsync(TestContext.Current.CancellationToken))!;
            using var desktop = new DBusConnection(address);
            await desktop.ConnectAsync();
            desktop.AddMethodHandler(this);
            await desktop.RequestNameAsync("org.freedesktop.Notifications", RequestNameOptions.None);

            var clock = new FakeTimeProvider();
            using var notifications = new DesktopNotifications("/icon.svg", address, clock);
            notifications.Schedule(TimeSpan.FromHours(1), "Cancelled", "");
            notifications.CancelAll();
            notifications.Schedule(TimeSpan.FromHours(2), "The till is full", "Fish & chips' till: 5");
            clock.Advance(TimeSpan.FromHours(2));

            Assert.Equal("Sizzlecrest, /icon.svg, The till is full, Fish &amp; chips' till: 5, message-new-instant", await shown.Task.WaitAsync(TimeSpan.FromMinutes(1), TestContext.Current.CancellationToken));
        }
        finally
        {
            bus.Kill();
        }
    }

    public ValueTask HandleMethodAsync(MethodContext context)
    {
        var call = context.Request.GetBodyReader();
        var program = call.ReadString();
        call.ReadUInt32();
        var (icon, title, message) = (call.ReadString(), call.ReadString(), call.ReadString());
        call.ReadArrayOfString();
        var hints = call.ReadDictionaryOfStringToVariantValue();
        shown.SetResult(string.Join(", ", program, icon, title, message, hints["sound-name"].GetString()));
        using var reply = context.CreateReplyWriter("u");
        reply.WriteUInt32(1);
        context.Reply(reply.CreateMessage());
        return default;
    }
}
