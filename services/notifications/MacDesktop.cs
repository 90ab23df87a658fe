using System.Diagnostics;

namespace Sizzlecrest.Services.Notifications;

/// <summary>On macOS, the system's own script runner shows a message for any program.</summary>
public sealed class MacDesktop : IDesktop
{
    private const string ScriptRunner = "/usr/bin/osascript";

    public bool IsThere => File.Exists(ScriptRunner);

    /// <summary>The texts are handed over beside the script: in it, a quotation mark would end them.</summary>
    public static ProcessStartInfo Command(string title, string message) => new(ScriptRunner,
    [
        "-e", "on run texts",
        "-e", "display notification (item 2 of texts) with title (item 1 of texts) sound name \"Glass\"",
        "-e", "end run",
        title, message,
    ]);

    public async Task Show(string title, string message)
    {
        using var runner = Process.Start(Command(title, message))!;
        await runner.WaitForExitAsync();
    }
}
