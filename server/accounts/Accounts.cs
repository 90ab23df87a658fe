using System.Security.Cryptography;
using System.Text;
using Microsoft.AspNetCore.Identity;
using Microsoft.Extensions.Options;

namespace Sizzlecrest.Server.Accounts;

/// <summary>
/// Who has an account. Addresses, passwords and keys are kept as hashes alone: who reads the file can neither sign in nor write to anybody.
/// </summary>
internal sealed class Accounts(string folder, TimeProvider clock)
{
    /// <summary>A link to a new password works for so long.</summary>
    public static readonly TimeSpan LinkLifetime = TimeSpan.FromHours(1);

    private const int ShortestPassword = 6;
    private const int LongestInput = 254;

    /// <summary>On so many devices somebody can be signed in. The next one ends the oldest session.</summary>
    private const int MostSessions = 20;

    private const int IdLength = 32;

    private static readonly PasswordHasher<string> Hasher = new(Options.Create(new PasswordHasherOptions { IterationCount = 210_000 }));

    /// <summary>Whoever asks for an account that isn't there waits as long as for one that is.</summary>
    private static readonly Lazy<string> HashOfNobody = new(() => Hasher.HashPassword("", Guid.NewGuid().ToString()));

    private readonly RecordFile<Account> accounts = new(Path.Combine(folder, "accounts.json"));

    private sealed record Account(string PasswordHash, IReadOnlyList<string> Sessions, Link? Link = null);

    private sealed record Link(string KeyHash, DateTimeOffset Until);

    /// <summary>One address and nothing else, since letters are sent to it: no list, group, comment or second line.</summary>
    public static bool IsEmail(string? email) =>
        email is { Length: > 2 and <= LongestInput } && email.Split('@') is [not "", not ""]
        && !email.Any(letter => char.IsControl(letter) || char.IsWhiteSpace(letter) || ",;:<>()[]\\\"".Contains(letter));

    public static bool IsPassword(string? password) => password is { Length: >= ShortestPassword and <= LongestInput };

    /// <summary>The same for capital and small letters, but only plain ones: the sign for Kelvin would become a k, and a stranger's address that of a player.</summary>
    public static string IdOf(string email) => Hash(string.Concat(email.Select(letter => char.IsAscii(letter) ? char.ToLowerInvariant(letter) : letter)))[..IdLength];

    /// <summary>What guesses are counted for. Another password makes it another lock.</summary>
    public string LockOf(string email) => IdOf(email) + accounts.Find(IdOf(email))?.PasswordHash;

    /// <summary>The key to a new account, or null when the address has one already.</summary>
    public string? SignUp(string email, string password)
    {
        var (id, key, hash) = (IdOf(email), NewKey(), Hasher.HashPassword(email, password));
        var isNew = false;
        accounts.Change(id, found =>
        {
            isNew = found is null;
            return found ?? new(hash, [Hash(key)]);
        });
        return isNew ? id + key : null;
    }

    /// <summary>One more key to the account, or null when address and password don't belong together.</summary>
    public string? LogIn(string email, string password)
    {
        var (id, key) = (IdOf(email), NewKey());
        var account = accounts.Find(id);
        if (Hasher.VerifyHashedPassword(email, account?.PasswordHash ?? HashOfNobody.Value, password) == PasswordVerificationResult.Failed || account is null)
            return null;
        // The password may have been changed meanwhile.
        var changed = accounts.Change(id, found => found!.PasswordHash == account.PasswordHash
            ? found with { Sessions = [.. found.Sessions.TakeLast(MostSessions - 1), Hash(key)] }
            : null);
        return changed is null ? null : id + key;
    }

    /// <summary>Anybody can make up a key: nothing is written for one that opens nothing.</summary>
    public void LogOut(string key)
    {
        if (UserOf(key) is { } user)
            accounts.Change(user, found => found! with { Sessions = [.. found.Sessions.Where(session => !Fits(session, key))] });
    }

    /// <summary>Whose key it is, or null.</summary>
    public string? UserOf(string key) => accounts.Find(IdIn(key))?.Sessions.Any(session => Fits(session, key)) == true ? IdIn(key) : null;

    /// <summary>The key of a link to a new password; the one before stops working. Null when there is no such account.</summary>
    public string? ForgetPassword(string email)
    {
        var (id, key) = (IdOf(email), NewKey());
        return accounts.Change(id, found => found is null ? null : found with { Link = new(Hash(key), clock.GetUtcNow() + LinkLifetime) }) is null ? null : id + key;
    }

    public bool IsLinkValid(string key) => Opens(accounts.Find(IdIn(key))?.Link, key);

    /// <summary>Works once, and ends all sessions: whoever knew the old password is out.</summary>
    public bool SetPassword(string key, string password)
    {
        if (!IsLinkValid(key))
            return false;
        var hash = Hasher.HashPassword("", password);
        return accounts.Change(IdIn(key), found => Opens(found?.Link, key) ? new(hash, []) : null) is not null;
    }

    /// <summary>The account that a key belongs to.</summary>
    public static string IdIn(string key) => key.Length > IdLength ? key[..IdLength] : "";

    /// <inheritdoc cref="RecordFile{T}.Confirm"/>
    public ValueTask<object?> Confirm(EndpointFilterInvocationContext request, EndpointFilterDelegate next) => accounts.Confirm(request, next);

    private static string NewKey() => Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(32));

    /// <summary>What is random can't be guessed, so that its hash needs neither salt nor time.</summary>
    private static string Hash(string text) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(text)));

    private static bool Fits(string hash, string key) =>
        CryptographicOperations.FixedTimeEquals(Encoding.ASCII.GetBytes(hash), Encoding.ASCII.GetBytes(Hash(key[IdLength..])));

    private bool Opens(Link? link, string key) => link is not null && clock.GetUtcNow() < link.Until && Fits(link.KeyHash, key);
}
