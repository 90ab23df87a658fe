using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;
using Sizzlecrest.Services.Notifications;

namespace Sizzlecrest.Desktop;

/// <summary>
/// A message on Linux, which another process shows while the game waits. It would stay on the screen when the game is told to end,
/// and a desktop may lack what the window library shows messages with.
/// </summary>
internal sealed class LinuxMessage : IDisposable
{
    private readonly string thread = Path.Combine("/proc", new FileInfo("/proc/thread-self").LinkTarget ?? "");
    private readonly string[] others;
    private readonly PosixSignalRegistration[] signals;
    private volatile bool isOver;

    private LinuxMessage()
    {
        others = FindProcesses();
        signals = [.. new[] { PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP }.Select(signal => PosixSignalRegistration.Create(signal, _ => Close()))];
    }

    /// <summary>Returns once the player has read it, or the game is told to end.</summary>
    /// <param name="show">The window library's way. It says whether it had one.</param>
    public static void Show(string title, string text, Func<bool> show)
    {
        using var message = new LinuxMessage();
        if (show() || message.Ask("kdialog", "--title", title, "--error", text) || message.Ask("xmessage", "-center", "-title", title, text))
            return;
        // It stays when the game has ended.
        using var notifications = new DesktopNotifications("");
        notifications.Show(title, text).Wait(TimeSpan.FromSeconds(1));
    }

    public void Dispose() => Array.ForEach(signals, signal => signal.Dispose());

    /// <summary>Has a program of the desktop show it. False if there is none of that name.</summary>
    private bool Ask(string program, params string[] arguments)
    {
        if (isOver)
            return true;
        try
        {
            using var shown = Process.Start(program, arguments);
            shown.WaitForExit();
            return true;
        }
        catch (Win32Exception)
        {
            return false;
        }
    }

    private void Close()
    {
        isOver = true;
        foreach (var process in FindProcesses().Except(others))
        {
            try
            {
                // It holds back all milder signals, as the game does.
                Process.GetProcessById(int.Parse(process)).Kill();
            }
            catch (Exception fault) when (fault is ArgumentException or InvalidOperationException or Win32Exception)
            {
                // Somebody has just clicked it away.
            }
        }
    }

    /// <summary>Those that the waiting thread has started.</summary>
    private string[] FindProcesses()
    {
        var list = Path.Combine(thread, "children");
        return File.Exists(list) ? File.ReadAllText(list).Split(' ', StringSplitOptions.RemoveEmptyEntries) : [];
    }
}
