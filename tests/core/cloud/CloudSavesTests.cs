/*
 * Cuts signing up, logging in and logging out at one step after another, by a lost request, a lost
 * answer or a loss of power, and checks that progress survives. For each step a Player acts on a
 * new device and is disposed, then a second Player on the same device plays the restarted game.
 * Cut says whether the interruption happened and whether the player heard of a failure, and Check
 * compares that with the device and the account. The loop ends with the first run that finishes
 * before its cut is reached. The server keeps its accounts and saves in the owner's folder across
 * restarts.
 */
using Microsoft.Extensions.Time.Testing;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Cloud;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Engine;
using Sizzlecrest.Gallery;
using Sizzlecrest.Server;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Core.Cloud;

/// <summary>Wherever progress on its way is cut off, the device has it or the account, and who starts the game again hears which.</summary>
public sealed class CloudSavesTests : IAsyncLifetime
{
    private const string Password = "so secret";
    /// <summary>
    /// Own and Others differ so that a test can tell from the text alone whose progress has
    /// survived.
    /// </summary>
    private const string Own = "what this device has earned";
    private const string Others = "what the account has saved";
    /// <summary>
    /// The device whose folder the server uses. It outlives the players' devices, so accounts
    /// remain when the server is replaced.
    /// </summary>
    private readonly FakeDevice owner = new();
    private readonly FakeTimeProvider clock = new(new DateTimeOffset(2026, 3, 1, 12, 30, 0, TimeSpan.Zero));
    private GameServer server = null!;

    public async ValueTask InitializeAsync()
    {
        server = await GameServer.StartAsync(owner.DataFolder, clock: clock);
    }

    public ValueTask DisposeAsync()
    {
        server.Dispose();
        owner.Dispose();
        return ValueTask.CompletedTask;
    }

    /// <summary>The part of a game that keeps saves and accounts, on one device until it is switched off.</summary>
    private sealed class Player : IDisposable
    {
        private readonly Stage stage;
        private readonly CloudServicesImpl services;
        private readonly SaveSet saveSet = new();

        /// <summary>
        /// Goes through a game's start in order. The server's address is set before the services
        /// are made, half-finished saves are repaired before they are judged usable, and Settle
        /// deals with what an earlier run left open. Only then does it wait for the installation
        /// token. A second Player on the same device thus acts as a restart.
        /// </summary>
        public Player(FakeDevice device, GameServer server)
        {
            Log.WriteTo(_ => { }, _ => { });
            ConfigData.Use(GameSettings.Default.WithServer(server.Address));
            stage = new Stage(device);
            Line = new(stage);
            services = new(Line, new JsonConverter());
            services.Initialize().Subscribe();
            var installationInfo = new InstallationInfo(Line, new JsonConverter(), saveSet);
            Cloud = new(
                services, new AccountTie(), installationInfo, new UserSecurity(installationInfo, Line), new MigrationValidation(Line, new JsonConverter()), Line,
                saveSet, new SaveWriter(saveSet), Nobody.As<IScenesManagementCenter>());
            SaveSet.Repair();
            Assert.True(saveSet.IsUsable());
            Cloud.Settle();
            Wait(installationInfo.GetInstallationToken());
        }

        public ServerLine Line { get; }

        public CloudSaveSynchronization Cloud { get; }

        public AccountAuthenticationImpl Account => services.Authentication;

        /// <summary>Null for a new game.</summary>
        public string? Progress
        {
            get => BinarySerializer.Load<string>(SavePaths.InSaves(SavePaths.SharedFile));
            // Progress and version are replaced in one call, so that neither is ever saved without
            // the other.
            set => saveSet.Replace((SavePaths.SharedFile, BinarySerializer.Write(value!)), (SavePaths.VersionFile, GameSaveVersion.Write()));
        }

        /// <returns>The fault with which it ended, if any.</returns>
        public Exception? Wait<T>(IObservable<T> work)
        {
            // Work moves on only while frames run, so this runs them until the work completes or
            // fails. The fault is returned and not thrown, as a cut is an expected outcome here.
            Exception? fault = null;
            var isDone = false;
            work.Subscribe(_ => { }, thrown => (fault, isDone) = (thrown, true), () => isDone = true);
            for (var frame = 0; !isDone; frame++)
            {
                // Turns work that never ends into a failed test.
                Assert.True(frame < 10_000, "It never ends.");
                stage.RunFrame(.02);
                // Files are read and written beside the frames.
                Thread.Sleep(frame < 10 ? 0 : 1);
            }
            return fault;
        }

        /// <summary>What a player does, with what the game does after a failure.</summary>
        /// <returns>Whether the player has heard of a failure.</returns>
        public bool Do(string what, string email)
        {
            switch (what)
            {
                case "sign up":
                    return Wait(Account.CreateNewUser(email, Password)) is not null || Wait(Cloud.SyncSavesInCloud()) is not null;
                case "log in":
                    if (Wait(Account.LogInUser(email, Password)) is not null)
                        return true;
                    if (Wait(Cloud.SyncSavesOnDevice(forceSceneReload: true)) is null)
                        return false;
                    // The account was entered but its progress did not arrive, so the player is
                    // logged out again and the device keeps its own.
                    Account.LogOut();
                    return true;
                default:
                    // Logging out saves to the account first. If that fails, HandleLogOut is not
                    // reached and the player stays logged in with progress on the device.
                    if (Wait(Cloud.SyncSavesInCloud()) is not null)
                        return true;
                    Cloud.HandleLogOut();
                    return false;
            }
        }

        public void Dispose()
        {
            Line.Dispose();
            stage.Dispose();
        }
    }

    /// <summary>What the account holds that was used last.</summary>
    private string? InAccount()
    {
        // The newest file is taken as the account's package, since each step of a sign up leaves
        // another one.
        var package = new DirectoryInfo(Path.Combine(owner.DataFolder, "saves")).GetFiles().MaxBy(file => file.LastWriteTimeUtc)!;
        new ChefCompressionImpl().Decompress(package.FullName, owner.DataFolder);
        return BinarySerializer.Load<string>(Path.Combine(owner.DataFolder, SavePaths.SharedFile));
    }

    /// <summary>
    /// Three actions by three kinds of cut make nine cases, each of which goes through its steps by
    /// itself.
    /// </summary>
    public static TheoryData<string, string> Cuts => new(
        from what in new[] { "sign up", "log in", "log out" }
        from cut in new[] { "request", "answer", "power" }
        select (what, cut));

    [Theory]
    [MemberData(nameof(Cuts))]
    public async Task Progress_that_is_cut_off_on_its_way_is_whole_on_one_side(string what, string cut)
    {
        // Logging in needs an account that already holds other progress, so a friend signs up from
        // a device of its own.
        if (what == "log in")
        {
            using var first = new FakeDevice { Id = "first" };
            using var friend = new Player(first, server);
            friend.Progress = Others;
            Assert.False(friend.Do("sign up", "friend@example.com"));
        }
        var steps = 0;
        // Step 0 cuts at the first chance, step 1 at the second, and so on until a run is no
        // longer cut. That last run is checked too, as the undisturbed case.
        for (var wasCut = true; wasCut; steps++)
        {
            Assert.True(steps < 100, "It never comes to its end.");
            // A server that was just started has counted no attempts.
            server.Dispose();
            server = await GameServer.StartAsync(owner.DataFolder, clock: clock);
            var email = what == "log in" ? "friend@example.com" : $"{steps}@example.com";
            using var device = new FakeDevice();
            bool wasTold;
            using (var player = new Player(device, server))
            {
                // Unsaved progress of its own is what a log in would replace and what the other
                // two actions must bring to the account.
                player.Progress = Own;
                if (what == "log out")
                    Assert.False(player.Do("sign up", email));
                else
                    // Many log in because some of their progress has got lost.
                    player.Cloud.Part();
                (wasCut, wasTold) = Cut(player, what, email, cut, steps);
            }
            // The first player is disposed by now, so this one knows only what is on the disk and
            // on the server.
            using var next = new Player(device, server);
            Check(what, $"{what}, cut off at {cut} {steps}", next, wasCut, wasTold);
            Assert.False(what == "log in" && next.Account.UserAuthenticated && device.Has("PartedFromAccount"), $"{what}, cut off at {cut} {steps}: no copy follows.");
        }
        // Had not even step 0 been cut, steps would be 1 and the test would have proved nothing.
        Assert.True(steps > 1);
    }

    /// <summary>
    /// Counts step down at each request and loses the one that finds 0. With step 2 the third
    /// request is lost and step ends at -1, so WasCut is true. If only two requests are made, it
    /// ends at 0 and the run counts as whole. For a power cut PowerCut.At does the counting.
    /// </summary>
    private static (bool WasCut, bool WasTold) Cut(Player player, string what, string email, string cut, int step)
    {
        if (cut == "power")
            // Before there was any trace of it on the disk, nothing had begun of which to tell.
            return (PowerCut.At(step, () => player.Do(what, email)), step < 2);
        (player.Line.Loses, player.Line.LosesAnswer) = (_ => step-- == 0, cut == "answer");
        var wasTold = player.Do(what, email);
        // After a failure the game goes on, and has to save again.
        Assert.Equal(!wasTold && what != "sign up", player.Cloud.SynchronizationInProgress);
        return (step < 0, wasTold);
    }

    /// <summary>
    /// Decides by the progress found after the restart which side should hold what. The guarded
    /// cases are those where the device still has its own progress, which is allowed only if the
    /// run was cut.
    /// </summary>
    private void Check(string what, string when, Player next, bool wasCut, bool wasTold)
    {
        switch (what)
        {
            case "sign up":
                // Signing up must never cost the device its progress, cut or not.
                Assert.True(next.Progress == Own, when);
                break;
            case "log in" when next.Progress == Own:
                Assert.True(wasCut && !next.Account.UserAuthenticated, when);
                // If the first run could not tell the player, the restarted game has to know that
                // a log in was cut off.
                Assert.True(wasTold || next.Cloud.CutOff == CutOff.LogIn, $"{when}: nobody says that it failed.");
                Assert.True(InAccount() == Others, when);
                break;
            case "log in":
                Assert.True(next.Progress == Others && next.Account.UserAuthenticated && !wasTold, when);
                break;
            case "log out" when next.Progress == Own:
                // Still being logged in lets the player simply try again.
                Assert.True(wasCut && next.Account.UserAuthenticated, when);
                break;
            default:
                // An emptied device is right only together with a finished log out, and the next
                // line makes sure that the account has got the progress.
                Assert.True(next.Progress is null && !next.Account.UserAuthenticated && !wasTold, when);
                Assert.True(InAccount() == Own, when);
                break;
        }
    }
}
