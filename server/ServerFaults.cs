using System.Collections.Concurrent;

namespace Sizzlecrest.Server;

/// <summary>The ways in which a server can let the game down.</summary>
public enum ServerFault
{
    /// <summary>The connection breaks before there is an answer.</summary>
    Broken,

    /// <summary>Status 500 with a reason for the player.</summary>
    Error,

    /// <summary>A page of some other server, as public networks send before one has logged in.</summary>
    NotJson,

    /// <summary>A JSON object with nothing in it.</summary>
    Empty,

    /// <summary>The right answer, after a while.</summary>
    Slow,
}

/// <summary>Makes chosen paths fail, so that the game can be tried with a server that is not at its best.</summary>
public sealed class ServerFaults
{
    private readonly ConcurrentDictionary<string, ServerFault> faults = [];

    public TimeSpan Delay { get; set; } = TimeSpan.FromSeconds(2);

    /// <param name="path">For example "api/v1/install"; an empty one is the base address.</param>
    /// <param name="fault">Null makes it work again.</param>
    public void Set(string path, ServerFault? fault)
    {
        if (fault is { } some)
            faults[path] = some;
        else
            faults.TryRemove(path, out _);
    }

    internal async Task Invoke(HttpContext context, RequestDelegate next)
    {
        switch (faults.TryGetValue(context.Request.Path.Value!.Trim('/'), out var fault) ? fault : (ServerFault?)null)
        {
            case ServerFault.Broken:
                context.Abort();
                break;
            case ServerFault.Error:
                await Answers.Refuse(StatusCodes.Status500InternalServerError, "The kitchen is on fire.").ExecuteAsync(context);
                break;
            case ServerFault.NotJson:
                await context.Response.WriteAsync("<html>Please log in to the hotel's network.</html>");
                break;
            case ServerFault.Empty:
                await context.Response.WriteAsync("{}");
                break;
            case ServerFault.Slow:
                await Task.Delay(Delay, context.RequestAborted);
                await next(context);
                break;
            default:
                await next(context);
                break;
        }
    }
}
