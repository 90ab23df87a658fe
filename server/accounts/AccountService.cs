using System.Text;
using System.Text.Json;
using System.Threading.RateLimiting;
using Microsoft.AspNetCore.Http.Features;
using Sizzlecrest.Core.Persistence;

namespace Sizzlecrest.Server.Accounts;

/// <summary>What players send to sign in.</summary>
internal sealed record Credentials(string? Email, string? Password)
{
    /// <summary>Without both for a request that makes no sense.</summary>
    public static async ValueTask<Credentials> BindAsync(HttpContext context)
    {
        try
        {
            return await JsonSerializer.DeserializeAsync<Credentials>(context.Request.Body, JsonSerializerOptions.Web, context.RequestAborted) ?? new(null, null);
        }
        catch (JsonException)
        {
            return new(null, null);
        }
    }
}

/// <summary>Signing up, in and out, forgotten passwords, and the one file that each account has.</summary>
internal sealed class AccountService(string folder, TimeProvider clock, Installations installations, Outbox outbox) : IDisposable
{
    /// <summary>Nobody finds a password with so many tries, and whoever mistypes theirs has enough.</summary>
    private const int AttemptsAtOnce = 10;

    /// <summary>From one address: a whole school, but nobody who tries one password on everybody.</summary>
    private const int AttemptsFromOneAddress = 200;

    /// <summary>Enough that no single stranger can lock out a player by guessing.</summary>
    private const int AttemptsFromEverywhere = 100;

    /// <summary>Each letter ends the link of the one before.</summary>
    private const int LettersAtOnce = 3;

    /// <summary>Room for those whose connection broke, which take a while to end.</summary>
    private const int UploadsAtOnce = 3;

    /// <summary>More than any save ever has.</summary>
    private const int LongestPackage = 4_000_000;

    private static readonly TimeSpan AttemptsWindow = TimeSpan.FromMinutes(15);
    private static readonly IResult Refused = Answers.Refuse(StatusCodes.Status401Unauthorized, "The e-mail address or the password is wrong.");
    private static readonly IResult SignedOut = Answers.Refuse(StatusCodes.Status401Unauthorized, "Please log in again.");
    private static readonly IResult Senseless = Answers.Refuse(StatusCodes.Status400BadRequest, "An e-mail address and a password of six characters are needed.");
    private static readonly IResult Wait = Answers.Refuse(StatusCodes.Status429TooManyRequests, "Too many attempts. Please wait a quarter of an hour.");
    private static readonly IResult Busy = Answers.Refuse(StatusCodes.Status429TooManyRequests, "This restaurant is being saved already.");

    private readonly Accounts accounts = new(folder, clock);
    private readonly string saves = Tidy(OwnFiles.Close(Path.Combine(folder, "saves")));
    private readonly PartitionedRateLimiter<(string What, int Limit)> attempts = PartitionedRateLimiter.Create<(string What, int Limit), string>(attempt =>
        RateLimitPartition.GetFixedWindowLimiter(attempt.What, _ => new() { PermitLimit = attempt.Limit, Window = AttemptsWindow }));

    private readonly PartitionedRateLimiter<(string What, int Limit)> work = PartitionedRateLimiter.Create<(string What, int Limit), string>(job =>
        RateLimitPartition.GetConcurrencyLimiter(job.What, _ => new() { PermitLimit = job.Limit, QueueLimit = AttemptsFromOneAddress }));

    public void Answer(RouteGroupBuilder api)
    {
        var account = api.MapGroup("account");
        account.MapPost("sign_up", async (Credentials sent, HttpRequest request) =>
        {
            if (!Accounts.IsEmail(sent.Email) || !Accounts.IsPassword(sent.Password))
                return Senseless;
            var line = Caller.LineOf(request);
            if (!MayTry("new from " + line, AttemptsFromOneAddress))
                return Wait;
            using var turn = await TakeTurn(line, request);
            return !turn.IsAcquired ? Wait
                : accounts.SignUp(sent.Email!, sent.Password!) is { } key ? Welcome(sent.Email!, key)
                : Answers.Refuse(StatusCodes.Status409Conflict, "This e-mail address has an account already.");
        });
        account.MapPost("log_in", async (Credentials sent, HttpRequest request) =>
        {
            if (sent.Email is null || !Accounts.IsPassword(sent.Password))
                return Refused;
            var line = Caller.LineOf(request);
            if (!MayLogIn(sent.Email, line))
                return Wait;
            using var turn = await TakeTurn(line, request);
            return !turn.IsAcquired ? Wait
                : accounts.LogIn(sent.Email, sent.Password!) is { } key ? Welcome(sent.Email, key)
                : Refused;
        });
        account.MapPost("log_out", (HttpRequest request) =>
        {
            accounts.LogOut(KeyOf(request));
            return Results.NoContent();
        });
        account.MapPost("forgot_password", (Credentials sent, HttpRequest request) =>
        {
            if (!MayTry("letters from " + Caller.LineOf(request), AttemptsFromOneAddress))
                return Wait;
            if (Accounts.IsEmail(sent.Email) && MayTry("letter " + Accounts.IdOf(sent.Email!), LettersAtOnce) && accounts.ForgetPassword(sent.Email!) is { } key)
                outbox.Send(sent.Email!, key);
            // The same for everybody: who has an account is nobody else's business.
            return Results.Accepted();
        });
        api.MapGet("files/saves/{user}/saves_package", (string user, HttpRequest request) =>
            accounts.UserOf(KeyOf(request)) != user ? SignedOut
            : File.Exists(FileOf(user)) ? Results.File(FileOf(user), "application/octet-stream")
            : Answers.Refuse(StatusCodes.Status404NotFound, "There is no saved restaurant in this account."));
        api.MapPost("files/saves/{user}/saves_package", async (string user, HttpRequest request) =>
        {
            // Also for whoever is refused: they hear why only once all is sent.
            request.HttpContext.Features.Get<IHttpMaxRequestBodySizeFeature>()!.MaxRequestBodySize = LongestPackage;
            if (accounts.UserOf(KeyOf(request)) != user)
                return SignedOut;
            using var upload = work.AttemptAcquire(("upload " + user, UploadsAtOnce));
            if (!upload.IsAcquired)
                return Busy;
            return await Keep(user, request) ? Results.NoContent() : Answers.Refuse(StatusCodes.Status409Conflict, "This progress has moved to another device.");
        });
    }

    /// <summary>The page behind the link of a letter.</summary>
    public void ShowPages(IEndpointRouteBuilder pages)
    {
        pages.MapGet(PasswordPage.Path, (string? key) => PasswordPage.Ask(accounts.IsLinkValid(key ?? "") ? key : null));
        pages.MapPost(PasswordPage.Path, async (HttpRequest request) =>
        {
            // The page sends no other kind, and half a form of one with several parts would count as the server's fault.
            var form = request.ContentType == "application/x-www-form-urlencoded" ? await request.ReadFormAsync() : FormCollection.Empty;
            var (key, password) = (form["key"].ToString(), form["password"].ToString());
            return !accounts.IsLinkValid(key) ? PasswordPage.Ask(null)
                : !Accounts.IsPassword(password) ? PasswordPage.Ask(key, "Use at least 6 characters.")
                : password != form["again"].ToString() ? PasswordPage.Ask(key, "The two passwords are different.")
                : accounts.SetPassword(key, password) ? Done(key)
                : PasswordPage.Ask(null);
        });

        IResult Done(string key)
        {
            outbox.Forget(Accounts.IdIn(key));
            return PasswordPage.Done();
        }
    }

    /// <inheritdoc cref="RecordFile{T}.Confirm"/>
    public ValueTask<object?> Confirm(EndpointFilterInvocationContext request, EndpointFilterDelegate next) => accounts.Confirm(request, next);

    public void Dispose()
    {
        attempts.Dispose();
        work.Dispose();
    }

    private static IResult Welcome(string email, string key) => Results.Ok(new { id = Accounts.IdOf(email), email, token = key });

    private static string KeyOf(HttpRequest request) => request.Headers.Authorization.ToString() is var sent && sent.StartsWith("Bearer ", StringComparison.Ordinal) ? sent[7..] : "";

    /// <summary>A password takes a while: whoever sends many waits for their own, and nobody else does.</summary>
    private ValueTask<RateLimitLease> TakeTurn(string line, HttpRequest request) =>
        work.AcquireAsync(("passwords from " + line, 1), cancellationToken: request.HttpContext.RequestAborted);

    private bool MayLogIn(string email, string line) =>
        MayTry("log in from " + line, AttemptsFromOneAddress)
        && accounts.LockOf(email) is var door
        && MayTry($"log in {door} from {line}")
        && MayTry("log in " + door, AttemptsFromEverywhere);

    private bool MayTry(string what, int limit = AttemptsAtOnce)
    {
        using var lease = attempts.AttemptAcquire((what, limit));
        return lease.IsAcquired;
    }

    /// <summary>Only that of a user who was found: nothing that was sent leads to a file.</summary>
    private string FileOf(string user) => Path.Combine(saves, user);

    /// <summary>Packages that were arriving when the last server was killed are named after their user, a dot, and something more.</summary>
    private static string Tidy(string saves)
    {
        foreach (var file in Directory.Exists(saves) ? Directory.GetFiles(saves) : [])
        {
            if (Path.GetFileName(file).Contains('.'))
                OwnFiles.Try(() => File.Delete(file));
        }
        return saves;
    }

    /// <summary>A package that arrives by half replaces nothing, nor does one from a device that was replaced by another meanwhile.</summary>
    private async Task<bool> Keep(string user, HttpRequest request)
    {
        var arriving = $"{FileOf(user)}.{Guid.NewGuid():N}";
        try
        {
            await using (var file = OwnFiles.Open(arriving, FileMode.CreateNew))
            {
                await request.Body.CopyToAsync(file, request.HttpContext.RequestAborted);
                file.Flush(flushToDisk: true);
            }
            if (installations.IsElsewhere(InstallationIn(arriving), Caller.Read(request).Device))
                return false;
            Patience.Try(() => File.Move(arriving, FileOf(user), overwrite: true));
            return true;
        }
        finally
        {
            Patience.Try(() => File.Delete(arriving));
        }
    }

    /// <summary>Whose progress a package holds: it begins with the length of the installation's token, and the token.</summary>
    private static string InstallationIn(string package)
    {
        using var reader = new BinaryReader(File.OpenRead(package));
        var start = reader.ReadBytes(sizeof(int) + Installations.TokenLength);
        return Encoding.ASCII.GetString(start[Math.Min(sizeof(int), start.Length)..]);
    }
}
