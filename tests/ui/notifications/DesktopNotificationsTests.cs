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
            Assert.False(await Finds(address));
            desktop.AddMethodHandler(this);
            await desktop.RequestNameAsync("org.freedesktop.Notifications", RequestNameOptions.None);

            Assert.True(await Finds(address));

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

    /// <summary>Whether the settings would have a plug.</summary>
    private static async Task<bool> Finds(string address)
    {
        using var notifications = new DesktopNotifications("/icon.svg", address);
        for (var look = 0; look < 100 && !notifications.AreShown; look++)
            await Task.Delay(10, TestContext.Current.CancellationToken);
        return notifications.AreShown;
    }

    [Fact]
    public void What_a_message_says_never_becomes_part_of_a_script()
    {
        const string Title = "The \"good\" pan", Message = "\" & (do shell script \"x\") & \"";
        var arguments = MacDesktop.Command(Title, Message).ArgumentList;
        Assert.Equal([Title, Message], arguments.TakeLast(2));
        Assert.DoesNotContain(arguments.SkipLast(2), argument => argument.Contains("pan") || argument.Contains("do shell"));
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
