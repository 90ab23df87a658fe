using System.Globalization;
using System.Net;
using System.Net.Sockets;
using System.Text.Json;
using System.Threading.RateLimiting;
using Microsoft.AspNetCore.Connections;
using Microsoft.AspNetCore.Diagnostics;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Microsoft.AspNetCore.HttpOverrides;
using Sizzlecrest.Server.Accounts;

namespace Sizzlecrest.Server;

/// <summary>The backend of the game: installations, accounts, progress that moves between devices, and the rules of the economy.</summary>
public sealed class GameServer : IDisposable
{
    /// <summary>So many new installations are taken from one address in an hour: a whole school, but nobody who wants to fill the disk.</summary>
    public const int RegistrationsPerHour = 1000;

    /// <summary>A form with the longest password twice, in any script. Only a restaurant that is saved may have more.</summary>
    private const int LongestRequest = 8000;

    /// <summary>What can be won is kept and read again at each move. Usually it has 200 bytes.</summary>
    private const int LongestStakes = 4000;

    private readonly WebApplication application;
    private AccountService? accounts;

    private readonly PartitionedRateLimiter<HttpRequest> registrations = PartitionedRateLimiter.Create<HttpRequest, string>(request =>
        RateLimitPartition.GetFixedWindowLimiter(
            Caller.LineOf(request),
            _ => new() { PermitLimit = RegistrationsPerHour, Window = TimeSpan.FromHours(1) }));

    private GameServer(WebApplication application, ServerFaults faults)
    {
        this.application = application;
        Faults = faults;
    }

    /// <summary>Where a server that keeps its files in that folder leaves letters to players.</summary>
    public static string OutboxIn(string dataFolder) => Path.Combine(dataFolder, "outbox");

    /// <summary>Where the game finds it, without a slash at the end.</summary>
    public string Address => application.Services.GetRequiredService<IServer>().Features.Get<IServerAddressesFeature>()!.Addresses.First();

    public ServerFaults Faults { get; }

    /// <summary>A server for everybody who knows its address.</summary>
    /// <param name="dataFolder">Where the installations are kept.</param>
    /// <param name="address">By default a free port that only this machine can reach.</param>
    /// <param name="clock">The server's date, by which the game counts.</param>
    /// <param name="ownsProcess">Then it tells the console what it does, and ends when the system says so.</param>
    /// <param name="link">Where players find it, for the letters that it writes, if that isn't the address.</param>
    /// <param name="random">Draws what is in the cookies.</param>
    /// <param name="sender">The e-mail address that the letters come from.</param>
    /// <param name="proxies">Those in front of it. They alone are believed for whom they ask.</param>
    public static Task<GameServer> StartAsync(
        string dataFolder, string address = "http://127.0.0.1:0", TimeProvider? clock = null, bool ownsProcess = false, string? link = null, Random? random = null,
        string? sender = null, IReadOnlyCollection<IPAddress>? proxies = null)
    {
        var builder = NewBuilder(address, ownsProcess);
        if (ownsProcess)
            // To Kestrel each player's broken connection is an error. Faults of the server's own are told by its exception handler.
            builder.Logging.AddSimpleConsole().AddFilter("Microsoft.AspNetCore", LogLevel.Warning).AddFilter("Microsoft.AspNetCore.Server.Kestrel", LogLevel.Critical);
        return StartAsync(builder, dataFolder, clock ?? TimeProvider.System, word: null, link, random, sender, proxies);
    }

    /// <summary>The server inside a game: nobody but its player can have taken the progress, so no device is refused.</summary>
    /// <param name="dataFolder">Where the installations are kept.</param>
    /// <param name="door">Listens already: what is asked before the server is ready waits there.</param>
    /// <param name="word">All requests of the game begin with it, and nobody else knows it.</param>
    public static Task<GameServer> StartInsideGameAsync(string dataFolder, Socket door, string word)
    {
        var builder = NewBuilder($"http://{door.LocalEndPoint}", ownsProcess: false);
        builder.WebHost.UseSockets(sockets => sockets.CreateBoundListenSocket = _ => door);
        return StartAsync(builder, dataFolder, TimeProvider.System, word);
    }

    public Task WaitForShutdownAsync() => application.WaitForShutdownAsync();

    public void Dispose()
    {
        using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(1));
        application.StopAsync(patience.Token).GetAwaiter().GetResult();
        ((IDisposable)application).Dispose();
        registrations.Dispose();
        accounts?.Dispose();
    }

    private static WebApplicationBuilder NewBuilder(string address, bool ownsProcess)
    {
        // Without the settings files and watchers of a usual server, which would cost every start of the game.
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions { ContentRootPath = AppContext.BaseDirectory });
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel => kestrel.Limits.MaxRequestBodySize = LongestRequest).UseUrls(address);
        builder.Services.AddRoutingCore();
        if (!ownsProcess)
            builder.Services.AddSingleton<IHostLifetime, LifetimeOfOthers>();
        return builder;
    }

    private static async Task<GameServer> StartAsync(
        WebApplicationBuilder builder, string dataFolder, TimeProvider clock, string? word, string? link = null, Random? random = null,
        string? sender = null, IReadOnlyCollection<IPAddress>? proxies = null)
    {
        // Copies are sent by their whole path.
        dataFolder = Path.GetFullPath(dataFolder);
        // One that is there already may be meant for others as well: only what the server puts into it is its own.
        OwnFiles.CreateFolder(dataFolder);
        var server = new GameServer(builder.Build(), new ServerFaults());
        var installations = new Installations(dataFolder, clock);
        var outbox = new Outbox(OutboxIn(dataFolder), clock, () => link?.TrimEnd('/') ?? server.Address, sender, isFetched: word is null);
        server.accounts = new(dataFolder, clock, installations, outbox);
        if (proxies is { Count: > 0 })
            server.Believe(proxies);
        server.Answer(installations, new CookieGames(dataFolder, clock, random: random), clock, word);
        await server.application.StartAsync();
        return server;
    }

    private void Believe(IReadOnlyCollection<IPAddress> proxies)
    {
        // A request may come through several of them, but what stands before the first stranger can be made up.
        var options = new ForwardedHeadersOptions { ForwardedHeaders = ForwardedHeaders.XForwardedFor, ForwardLimit = null };
        options.KnownIPNetworks.Clear();
        options.KnownProxies.Clear();
        foreach (var proxy in proxies)
            options.KnownProxies.Add(proxy.IsIPv4MappedToIPv6 ? proxy.MapToIPv4() : proxy);
        application.UseForwardedHeaders(options);
    }

    private void Answer(Installations installations, CookieGames cookieGames, TimeProvider clock, string? word)
    {
        application.Use(next => context =>
        {
            context.Response.Headers.Date = clock.GetUtcNow().ToString("R", CultureInfo.InvariantCulture);
            return next(context);
        });
        application.UseExceptionHandler(new ExceptionHandlerOptions
        {
            ExceptionHandler = context => Answers.Refuse(context.Response.StatusCode, Reason(context)).ExecuteAsync(context),
            StatusCodeSelector = StatusOf,
            // Whatever strangers do wrong would fill the log.
            SuppressDiagnosticsCallback = fault => StatusOf(fault.Exception) != StatusCodes.Status500InternalServerError,
        });
        application.UseStatusCodePages(pages =>
            Answers.Refuse(pages.HttpContext.Response.StatusCode, "The server doesn't know this request.").ExecuteAsync(pages.HttpContext));
        application.Use(next => context => Faults.Invoke(context, next));

        if (word is not null)
            application.Use(next => context => IsFromHere(context.Request) ? next(context)
                : Answers.Refuse(StatusCodes.Status403Forbidden, "This server answers its own game alone.").ExecuteAsync(context));
        var start = word is null ? "" : "/" + word;
        application.MapGet(start + "/", () => "Sizzlecrest");
        var lasting = application.MapGroup("").AddEndpointFilter(accounts!.Confirm).AddEndpointFilter(installations.Confirm);
        accounts.ShowPages(lasting);
        var api = lasting.MapGroup(start + "/api/v1");
        accounts.Answer(api);
        api.MapGet("install", (HttpRequest request) =>
            Caller.Read(request) is not { HasDevice: true } caller ? Caller.Unknown
            : !registrations.AttemptAcquire(request).IsAcquired ? Answers.TooMany
            : Results.Ok(new { token = installations.Add(caller.Device) }));

        var known = api.MapGroup("").AddEndpointFilter(async (context, next) =>
            Caller.Read(context.HttpContext.Request) is { HasDevice: true, Installation: not "" } ? await next(context) : Caller.Unknown);
        AnswerWhoseProgress(known, installations, clock, hasOnePlayer: word is not null);
        foreach (var rules in RulesFiles.OfTheGame)
        {
            // As they were checked: whoever builds the game may put others there meanwhile.
            var text = File.ReadAllBytes(RulesFiles.PathOf(rules));
            known.MapGet("rules/" + rules, () => Results.Bytes(text, "application/json"));
        }
        AnswerCookies(known.MapGroup("cof").AddEndpointFilter(async (context, next) => Caller.Read(context.HttpContext.Request) is var caller
            && !installations.IsNew(caller.Installation) && installations.Check(caller.Installation, caller.Device) ? await next(context) : Answers.Stranger), cookieGames);
    }

    /// <summary>
    /// Any web page can send requests to this machine, by its own name, too. Then it names itself as their origin, which the game never does.
    /// Browsers name one for the page for passwords as well, and hide which; but there nothing is done without the key from a letter.
    /// </summary>
    private static bool IsFromHere(HttpRequest request) =>
        request.Host.Host is "127.0.0.1" or "localhost" or "[::1]"
        && (request.Headers.Origin.Count == 0 || request.Path == PasswordPage.Path);

    /// <summary>Progress belongs to one device at a time, and may move to another.</summary>
    private void AnswerWhoseProgress(IEndpointRouteBuilder known, Installations installations, TimeProvider clock, bool hasOnePlayer)
    {
        known.MapGet("security_check", (HttpRequest request) =>
        {
            var caller = Caller.Read(request);
            if (installations.IsNew(caller.Installation) && !registrations.AttemptAcquire(request).IsAcquired)
                return Answers.TooMany;
            if (hasOnePlayer)
                installations.Adopt(caller.Installation, caller.Device);
            return installations.Check(caller.Installation, caller.Device)
                ? Results.NoContent()
                : Answers.Stranger;
        });
        known.MapGet("install/migrate", (HttpRequest request) =>
        {
            var caller = Caller.Read(request);
            var timestamp = installations.MovableFrom(caller.Installation, caller.Device);
            return Results.Ok(new { possible = timestamp <= clock.GetUtcNow(), timestamp });
        });
        known.MapPost("install/migrate", (HttpRequest request) => Caller.Read(request) is var caller
            && (!installations.IsNew(caller.Installation) || registrations.AttemptAcquire(request).IsAcquired)
            && installations.Move(caller.Installation, caller.Device)
            ? Results.NoContent()
            : Answers.Refuse(StatusCodes.Status403Forbidden, "This progress moved a short while ago. Please wait ten minutes."));
    }

    private static void AnswerCookies(IEndpointRouteBuilder cookies, CookieGames games)
    {
        cookies.MapGet("", (HttpRequest request) => Answers.Game(games.Show(Player(request))));
        cookies.MapPost("", async (HttpRequest request) => await ReadStakesAsync(request) is { } stakes
            ? Answers.Game(games.Start(Player(request), stakes))
            : Answers.Refuse(StatusCodes.Status400BadRequest, "The request doesn't say what can be won."));
        // Whichever cookie it is: what it holds is decided now.
        cookies.MapPost("{level:int}/open/{cookie:int}", (HttpRequest request, int level) => Answers.Game(games.Open(Player(request), level)));
        cookies.MapPost("{level:int}/cockroach/kill", (HttpRequest request, int level) => Answers.Game(games.Kill(Player(request), level)));
        cookies.MapPost("{level:int}/cockroach/accept", (HttpRequest request, int level) => Answers.Game(games.Accept(Player(request), level)));
        cookies.MapPost("{level:int}/claim", (HttpRequest request, int level) => Answers.Game(games.Claim(Player(request), level)));
    }

    private static string Player(HttpRequest request) => Caller.Read(request).Installation;

    private static async Task<CookieStakes?> ReadStakesAsync(HttpRequest request)
    {
        if (request.ContentLength is not <= LongestStakes)
            return null;
        try
        {
            return await JsonSerializer.DeserializeAsync<CookieStakes>(request.Body, CookieRules.Format);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    private static int StatusOf(Exception fault) => fault switch
    {
        BadHttpRequestException bad => bad.StatusCode,
        InvalidDataException or ConnectionResetException => StatusCodes.Status400BadRequest,
        _ => StatusCodes.Status500InternalServerError,
    };

    private static string Reason(HttpContext context) =>
        context.Features.Get<IExceptionHandlerFeature>()?.Error switch
        {
            BadHttpRequestException or InvalidDataException => "The request is too long, or damaged.",
            IOException => "The server can't reach its files.",
            _ => "Something went wrong on the server.",
        };

    /// <summary>Leaves the signals of the system to the program around the server.</summary>
    private sealed class LifetimeOfOthers : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;

        public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
    }
}
