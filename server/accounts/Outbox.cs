using System.Globalization;

namespace Sizzlecrest.Server.Accounts;

/// <summary>Letters to players, as files that a mail service takes from here.</summary>
internal sealed class Outbox(string folder, TimeProvider clock)
{
    public void Send(string email, string link)
    {
        Directory.CreateDirectory(folder);
        var now = clock.GetUtcNow();
        File.WriteAllText(Path.Combine(folder, $"{now.ToString("yyyy-MM-dd HH.mm.ss", CultureInfo.InvariantCulture)} {Guid.NewGuid():N}.eml"), $"""
            To: {email}
            Subject: Your new Sizzlecrest password
            Date: {now.ToString("R", CultureInfo.InvariantCulture)}
            Content-Type: text/plain; charset=utf-8

            Hello,

            somebody asked for a new password for your restaurant. If that was you, choose one here within the next hour:

            {link}

            If it wasn't you, there's nothing to do. Your old password still works.

            Sizzlecrest
            """.ReplaceLineEndings("\r\n"));
    }
}
