/*
 * Sends requests from WebClient to a GameServer on this machine and checks what comes back. Ask
 * starts a request and then runs frames of the inherited stage until a reply or a fault is
 * delivered. The server is told through Faults to be slow, to refuse or to break off, and other
 * addresses lead to no server at all. A hand-made listener covers redirects.
 */
using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using System.Text;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Server;
using Sizzlecrest.Tests.Support;
using WebClient = Sizzlecrest.Core.Backend.WebClient;

namespace Sizzlecrest.Tests.Core.Backend;

/// <summary>The real client against the real server, over a real connection.</summary>
public sealed class WebClientTests : StageTest
{
    private readonly GameServer server;
    private readonly WebClient client;

    public WebClientTests()
    {
        // Nobody answers there, as on a computer whose proxy knows nothing of the game's own backend.
        client = new WebClient(stage, new WebProxy("http://127.0.0.1:9"));
        // A constructor cannot await, so it blocks until the server listens and its address is
        // known.
        server = GameServer.StartAsync(device.DataFolder).GetAwaiter().GetResult();
    }

    public override void Dispose()
    {
        server.Dispose();
        client.Dispose();
        base.Dispose();
    }

    /// <summary>
    /// Returns either a reply or a fault, with the other one null. Both callbacks also note their
    /// thread, to prove that answers are handed over within a frame and not on a network thread.
    /// </summary>
    private (WebReply? Reply, RequestException? Fault) Ask(string address, string path)
    {
        (WebReply?, RequestException?) answer = default;
        var thread = 0;
        client.Get($"{address}/{path}", new Dictionary<string, string> { ["x-device-uuid"] = "phone", ["x-install-id"] = "token" }).Subscribe(
            reply => (answer, thread) = ((reply, null), Environment.CurrentManagedThreadId),
            fault => (answer, thread) = ((null, (RequestException)fault), Environment.CurrentManagedThreadId));
        // Gives up after a minute. The thread is then still 0, which is no thread's number, so the
        // assertion after the loop fails instead of the test hanging.
        for (var start = Stopwatch.GetTimestamp(); answer == default && Stopwatch.GetElapsedTime(start).TotalMinutes < 1;)
        {
            Thread.Sleep(5);
            stage.RunFrame(.02);
        }
        Assert.Equal(Environment.CurrentManagedThreadId, thread);
        return answer;
    }

    [Fact]
    public void Answers_refusals_and_silence_arrive_on_the_games_thread()
    {
        const string path = "api/v1/rules/travel_agency";
        var (reply, _) = Ask(server.Address, path);
        Assert.Contains("start_country", reply!.Text);
        Assert.True(DateTimeOffset.TryParse(reply.Date, out _));

        // The delay is set first because the Slow fault on the next line is to use it.
        server.Faults.Delay = TimeSpan.FromMilliseconds(200);
        server.Faults.Set(path, ServerFault.Slow);
        Assert.NotNull(Ask(server.Address, path).Reply);

        server.Faults.Set(path, ServerFault.Error);
        var refused = Ask(server.Address, path).Fault!;
        Assert.Equal((HttpStatusCode.InternalServerError, "The kitchen is on fire."), (refused.StatusCode!.Value, refused.Reason));
        Assert.True(DateTimeOffset.TryParse(refused.Date, out _));

        // From here on no complete answer arrives, whether the connection breaks, nobody listens
        // or the address is no use. Each must come as a fault without a response, not as an
        // exception from Get.
        server.Faults.Set(path, ServerFault.Broken);
        Assert.False(Ask(server.Address, path).Fault!.HasResponse);
        Assert.False(Ask("http://127.0.0.1:1", path).Fault!.HasResponse);
        Assert.False(Ask("not an address", path).Fault!.HasResponse);
        Assert.False(Ask("localhost:8097", path).Fault!.HasResponse);
    }

    [Fact]
    public async Task A_redirect_is_a_refusal_and_takes_the_keys_nowhere()
    {
        // Port 0 lets the system choose a free port, which LocalEndpoint then tells.
        using var door = new TcpListener(IPAddress.Loopback, 0);
        door.Start();
        // Runs beside the test, because Ask keeps the test's own thread busy with frames.
        var redirecting = Task.Run(async () =>
        {
            using var asked = await door.AcceptTcpClientAsync();
            using var request = new StreamReader(asked.GetStream());
            // Reads the request up to the empty line that ends its headers, before answering.
            while (await request.ReadLineAsync() is { Length: > 0 })
            {
            }
            // The target is a real path of the real server, so a client that followed the redirect
            // would get a reply, and Fault would be null.
            await asked.GetStream().WriteAsync(Encoding.ASCII.GetBytes($"HTTP/1.1 302 Found\r\nLocation: {server.Address}/api/v1/rules/store\r\nContent-Length: 0\r\n\r\n"));
        });
        Assert.Equal(HttpStatusCode.Redirect, Ask($"http://{door.LocalEndpoint}", "api/v1/security_check").Fault!.StatusCode);
        await redirecting;
    }
}
