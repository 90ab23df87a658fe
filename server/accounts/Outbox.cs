using System.Globalization;
using System.Text;

namespace Sizzlecrest.Server.Accounts;

/// <summary>Letters to players, as files that a mail program takes from here.</summary>
internal sealed class Outbox
{
    private readonly string folder;
    private readonly TimeProvider clock;
    private readonly Func<string> address;
    private readonly string? sender;
    private readonly bool isFetched;

    /// <param name="address">Where players reach the server.</param>
    /// <param name="sender">From whom the letters are; by default from nobody at that address.</param>
    /// <param name="isFetched">Otherwise the player reads them here, and those of no more use are deleted.</param>
    public Outbox(string folder, TimeProvider clock, Func<string> address, string? sender, bool isFetched)
    {
        (this.folder, this.clock, this.address, this.sender, this.isFetched) = (OwnFiles.Close(folder), clock, address, sender, isFetched);
        Tidy(letter => File.GetLastWriteTimeUtc(letter) < clock.GetUtcNow() - Accounts.LinkLifetime);
    }

    /// <param name="email">One that <see cref="Accounts.IsEmail"/> lets through: it stands in the letter's head as it is.</param>
    /// <param name="key">To the page for a new password.</param>
    public void Send(string email, string key)
    {
        var now = clock.GetUtcNow();
        var id = Guid.NewGuid().ToString("N");
        var from = sender ?? "no-reply@" + new Uri(address()).IdnHost;
        var letter = $"""
            To: {email}
            From: Sizzlecrest <{from}>
            Subject: Your new Sizzlecrest password
            Date: {now.ToString("R", CultureInfo.InvariantCulture)}
            Message-ID: <{id}@{from.Split('@')[^1]}>
            Auto-Submitted: auto-generated
            MIME-Version: 1.0
            Content-Type: text/plain; charset=utf-8
            Content-Transfer-Encoding: 8bit

            Hello,

            somebody asked for a new password for your restaurant. If that was you, choose one here within the next hour:

            {address()}{PasswordPage.Path}?key={key}

            If it wasn't you, there's nothing to do. Your old password still works.

            Sizzlecrest

            """.ReplaceLineEndings("\r\n");
        OwnFiles.Replace(
            Path.Combine(folder, $"{now.ToString("yyyy-MM-dd HH.mm.ss", CultureInfo.InvariantCulture)} {id}.eml"),
            file => file.Write(Encoding.UTF8.GetBytes(letter)));
    }

    /// <summary>An account has its new password: all letters about the old one have done their work.</summary>
    public void Forget(string account) => Tidy(letter => File.ReadAllText(letter).Contains($"{PasswordPage.Path}?key={account}", StringComparison.Ordinal));

    private void Tidy(Predicate<string> isDone)
    {
        if (isFetched || !Directory.Exists(folder))
            return;
        foreach (var letter in Directory.GetFiles(folder))
        {
            OwnFiles.Try(() =>
            {
                if (isDone(letter))
                    File.Delete(letter);
            });
        }
    }
}
