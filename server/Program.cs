/*
 * Starts the backend from the command line and stays until it is shut down. Options are read
 * first, then the rules files are checked, and only then is the data folder made, searched for
 * accounts left elsewhere and claimed for this process alone. The server runs inside that claim.
 * The exit code is 2 for arguments that make no sense, 1 when the start is refused, and 0 after a
 * shutdown.
 */
using System.Net;
using Sizzlecrest.Server;
using Sizzlecrest.Server.Accounts;

const string help = """
    The backend of Sizzlecrest
      --address URL      where it listens; http://127.0.0.1:8097 by default
      --link URL         where players find it, if not there: it stands in the letters of the outbox
      --sender MAIL      the e-mail address that those letters come from; no-reply@ that place by default
      --proxy IP         the proxy in front of it, which is believed whom a request comes from; can be given several times
      --data DIR         where it keeps installations, accounts, saves and the outbox; "server-data" by default
      --fault PATH=KIND  lets a path fail, to try the game with it: Broken, Error, NotJson, Empty or Slow
    """;

var (address, link, sender, named, faults) = ("http://127.0.0.1:8097", (string?)null, (string?)null, (string?)null, new List<(string Path, ServerFault Fault)>());
var proxies = new List<IPAddress>();
// Options come in pairs, so one unknown name or unfit value ends in the help. For --fault,
// "api/v1/install=Slow" splits into the two parts it needs; "a=b=Slow" gives three and is turned
// down.
for (var i = 0; i < args.Length; i += 2)
{
    // Null when the last option has no value: a lone --data shows the help.
    var value = args.ElementAtOrDefault(i + 1);
    if (args[i] == "--address" && value is not null)
        address = value;
    else if (args[i] == "--link" && Uri.TryCreate(value, UriKind.Absolute, out var place) && place.Scheme is "http" or "https")
        link = value;
    else if (args[i] == "--sender" && Accounts.IsEmail(value))
        sender = value;
    else if (args[i] == "--proxy" && IPAddress.TryParse(value, out var proxy))
        proxies.Add(proxy);
    else if (args[i] == "--data" && value is not null)
        named = value;
    else if (args[i] == "--fault" && value?.Split('=') is [var path, var kind] && Enum.TryParse<ServerFault>(kind, out var fault))
        faults.Add((path, fault));
    else
    {
        Console.Error.WriteLine(help);
        return 2;
    }
}
// Checked before the disk is touched: a mistake here leaves no folder behind.
if (RulesFiles.FindMistakes().ToList() is { Count: > 0 } mistakes)
{
    Console.Error.WriteLine($"The server can't start with these mistakes:\n{string.Join('\n', mistakes)}");
    return 1;
}
var data = named ?? EarlierFolder.Default;
try
{
    OwnFiles.CreateFolder(data);
    var earlier = EarlierFolder.Find(data, isNamed: named is not null, AppContext.BaseDirectory);
    // Accounts that may be another server's are only mentioned, and the start goes on.
    if (earlier is { MayBeAnothers: true })
    {
        Console.WriteLine($"There are accounts in {earlier.Value.Folder}: another server's, or this one's from before, which it doesn't use here.");
    }
    else if (earlier is not null)
    {
        Console.Error.WriteLine($"""
            The accounts of this server still lie in {earlier.Value.Folder}, where it doesn't look for them any more.
            Move all that is in there into {Path.GetFullPath(data)}, or name that folder with --data. Then start the server again.
            """);
        return 1;
    }
    // Two servers would know nothing of each other's accounts. Whoever may read the file could keep the server from starting.
    using var claim = OwnFiles.Open(OwnFiles.Close(Path.Combine(data, "in-use")), FileMode.OpenOrCreate, FileShare.None);
    // Declared after the claim, so it is disposed first: the folder stays claimed until the server
    // has ended.
    using var server = await GameServer.StartAsync(data, address, ownsProcess: true, link: link, sender: sender, proxies: proxies);
    // Requests are looked up without slashes at either end, so paths must be given that way. Of
    // two faults for one path, the later counts.
    foreach (var (path, fault) in faults)
        server.Faults.Set(path, fault);
    await server.WaitForShutdownAsync();
    return 0;
}
catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
{
    // A claim that another server holds ends up here, as an IOException.
    Console.Error.WriteLine($"The server can't start. Does another one have its folder or its address? {fault.Message}");
    return 1;
}
