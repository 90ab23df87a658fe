/*
 * Sends the steps of the game over HTTP and turns each reply into a validated game. Reading the
 * state is a GET and the rest are POSTs, but all of them hand their reply to the same handler,
 * built by Checked. It parses the date and the game, stores the game and passes both on; a reply
 * refused there leaves the previous game in place and calls onServerError instead.
 */
using System.Text;
using System.Text.Json;
using Sizzlecrest.Core.Backend;

namespace Sizzlecrest.Fortune.Protocol;

/// <summary>Asks the server, which decides everything: each answer is the whole game, with the server's date.</summary>
public sealed class CofGameStateSynchronizer(IConnectionHandler connectionHandler)
{
    private const string Address = "api/v1/cof";
    private readonly JsonConverter json = new();

    /// <summary>The last one that arrived.</summary>
    public CofGameInfo CurrentGameInfo { get; private set; } = CofGameInfo.BeforeAnyReply;

    public void GetCurrentState(Action<CofGameInfo, DateTime> onSuccess, Action onConnectionError, Action onServerError) =>
        connectionHandler.GetWWW(Url(Address), Checked(onSuccess, onServerError), onConnectionError, onServerError);

    public void InitializeGame(CofGameInitialValues values, Action<CofGameInfo, DateTime> onSuccess, Action onConnectionError, Action onServerError) =>
        Post(Address, json.ObjectToJson(values), onSuccess, onConnectionError, onServerError);

    /// <param name="level">The level that the player sees.</param>
    /// <param name="cookie">From 1.</param>
    /// <param name="onSuccess">Gets the game and the server's date.</param>
    /// <param name="onConnectionError">There was no answer.</param>
    /// <param name="onServerError">The answer was no game.</param>
    public void PostSelectedCookie(int level, int cookie, Action<CofGameInfo, DateTime> onSuccess, Action onConnectionError, Action onServerError) =>
        Post($"{Address}/{level}/open/{cookie}", "{}", onSuccess, onConnectionError, onServerError);

    public void PostRoachKill(int level, Action<CofGameInfo, DateTime> onSuccess, Action onConnectionError, Action onServerError) =>
        Post($"{Address}/{level}/cockroach/kill", "{}", onSuccess, onConnectionError, onServerError);

    public void PostRoachAccept(int level, Action<CofGameInfo, DateTime> onSuccess, Action onConnectionError, Action onServerError) =>
        Post($"{Address}/{level}/cockroach/accept", "{}", onSuccess, onConnectionError, onServerError);

    /// <summary>
    /// With level 3 this posts an empty object to api/v1/cof/3/claim.
    /// </summary>
    public void PostEndGame(int level, Action<CofGameInfo, DateTime> onSuccess, Action onConnectionError, Action onServerError) =>
        Post($"{Address}/{level}/claim", "{}", onSuccess, onConnectionError, onServerError);

    private static string Url(string path) => $"{ConfigData.BaseUrl}/{path}";

    /// <summary>
    /// ASCII loses nothing here, as a body is either {} or numbers under plain field names.
    /// </summary>
    private void Post(string path, string body, Action<CofGameInfo, DateTime> onSuccess, Action onConnectionError, Action onServerError) =>
        connectionHandler.PostWWW(Url(path), Encoding.ASCII.GetBytes(body), Checked(onSuccess, onServerError), onConnectionError, onServerError);

    /// <summary>The login page of a hotel is an answer, too.</summary>
    private Action<CofServerResponse> Checked(Action<CofGameInfo, DateTime> onSuccess, Action onServerError) => response =>
    {
        CofGameInfo info;
        DateTime date;
        try
        {
            date = ServerDate.Read(response.DateString);
            info = json.ObjectFromJson<CofGameInfo>(response.Text);
            Check(info);
        }
        catch (Exception fault) when (fault is JsonException or FormatException or ArgumentException)
        {
            Log.Error($"The answer of Cookies of Fortune can't be used: {fault.Message}");
            onServerError();
            return;
        }
        // Stored before the callback, so that onSuccess already finds the new game here. Both
        // stand outside the try, so a fault in onSuccess isn't reported as a bad answer.
        CurrentGameInfo = info;
        onSuccess(info, date);
    };

    /// <summary>Whoever reads it later has no way to survive a fault.</summary>
    private static void Check(CofGameInfo info)
    {
        // Only exact names pass: "2" is refused, although Enum.Parse would take it as a status.
        Want(Enum.IsDefined(typeof(CofStatus), info.status ?? ""), "status");
        // Read only for its exception, so that a bad date fails here and not in a later reader.
        _ = info.Next;
        Want(info.state is { rewards: not null, level: >= 0 }, "state");
        // Has to come before HasLiveRoach, which parses the type of the last reward and would
        // throw on an unknown one.
        foreach (var reward in info.State.rewards)
            Want(reward is { IsSound: true }, "rewards");
        // Only a live cockroach at the end of the list needs a price. It must be in stars; 0
        // passes, a missing price doesn't.
        if (info.State.HasLiveRoach)
            Want(info.State.rewards[^1].priceData is { Currency: nameof(Currency.stars), Amount: >= 0 and < int.MaxValue }, "priceData");
    }

    /// <summary>
    /// Throws a kind of exception that Checked catches, which is how a failed check becomes
    /// onServerError.
    /// </summary>
    private static void Want(bool isSound, string field)
    {
        if (!isSound)
            throw new FormatException($"'{field}' is wrong.");
    }
}
