using Sizzlecrest.Server;

const string help = """
    The backend of Sizzlecrest
      --address URL      where it listens; http://127.0.0.1:8097 by default
      --link URL         where players find it, if not there: it stands in the letters of the outbox
      --data DIR         where it keeps installations, accounts, saves and the outbox; "server-data" by default
      --fault PATH=KIND  lets a path fail, to try the game with it: Broken, Error, NotJson, Empty or Slow
    """;

var (address, link, data, faults) = ("http://127.0.0.1:8097", (string?)null, "server-data", new List<(string Path, ServerFault Fault)>());
for (var i = 0; i < args.Length; i += 2)
{
    var value = args.ElementAtOrDefault(i + 1);
    if (args[i] == "--address" && value is not null)
        address = value;
    else if (args[i] == "--link" && value is not null)
        link = value;
    else if (args[i] == "--data" && value is not null)
        data = value;
    else if (args[i] == "--fault" && value?.Split('=') is [var path, var kind] && Enum.TryParse<ServerFault>(kind, out var fault))
        faults.Add((path, fault));
    else
    {
        Console.Error.WriteLine(help);
        return 2;
    }
}
using var server = await GameServer.StartAsync(data, address, ownsProcess: true, link: link);
foreach (var (path, fault) in faults)
    server.Faults.Set(path, fault);
await server.WaitForShutdownAsync();
return 0;
