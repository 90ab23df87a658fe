/*
 * Tests that progress survives power cuts, crashes, locked disks and damaged files. Each test has
 * a pretend device of its own, whose folder outlives the games played on it: Play or a running
 * game writes saves, something goes wrong, and CoinsAtNextStart or CoinsAfterCrash starts another
 * game to see which balance it finds. The saves lie in one folder with the set before them in
 * Previous below it, and refused ones go to RefusedSaves. Some tests hook into Disk.WatchChanges
 * to delay or refuse changes to files.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Formats.Nrbf;
using System.Reactive.Linq;
using Sizzlecrest.Composition;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Composition;

/// <summary>No crash and no damaged file costs the player more than the last moments.</summary>
public sealed class ProgressTests : IDisposable
{
    private readonly FakeDevice device = new();

    public void Dispose() => device.Dispose();

    /// <summary>Starts the game, and saves each time that the balance is one of these.</summary>
    private void Play(params double[] coins)
    {
        using var game = TestGame.New(device);
        foreach (var balance in coins)
        {
            // The arguments are balances to reach, not amounts to add: 100 and 200 add 100 twice,
            // and 100 and 100 still save twice, which puts the same balance into both sets.
            game.Get<ICreditBank>().AddCoins(balance - game.Get<IBank>().Coins);
            game.Get<IGameSaving>().Save();
        }
    }

    /// <summary>
    /// Starts a whole new game on the same device, so the balance comes from the disk; the errors
    /// are those reported during that start.
    /// </summary>
    private (double Coins, IReadOnlyList<string> Errors) CoinsAtNextStart()
    {
        using var game = TestGame.New(device);
        return (game.Get<IBank>().Coins, game.Reports.Errors);
    }

    private string Saves => Path.Combine(device.DataFolder, "Saves");

    [Fact]
    public void A_game_that_ends_anywhere_in_a_save_goes_on_with_the_old_or_the_new_coins()
    {
        Play(100);
        var (coins, change, wasCut) = (100d, 0, true);
        // Cuts the power at change 0, 5, 10 and so on, until a save gets through before its cut.
        for (; wasCut; change += 5)
        {
            Assert.True(change < 200, "Saving never comes to its end.");
            using (var game = TestGame.New(device))
            {
                game.Get<ICreditBank>().AddCoins(100);
                wasCut = PowerCut.At(change, () => game.Get<IGameSaving>().Save());
            }
            var saved = CoinsAtNextStart().Coins;
            // A save that was cut may leave the old balance or the new one, say 100 or 200; one
            // that got through has to leave 200.
            Assert.True(saved == coins + 100 || wasCut && saved == coins, $"{saved} coins after {coins} + 100, cut off at change {change}");
            coins = saved;
        }
        // The step is added once more after the last round, so over 20 means that at least the
        // cuts at 0, 5, 10 and 15 took effect.
        Assert.True(change > 20);
    }

    [Theory]
    [InlineData("coin wait coin wait", 2)]
    [InlineData("minimise restore coin wait", 1)]
    [InlineData("minimise restore coin minimise", 1)]
    [InlineData("coin leave", 1)]
    [InlineData("coin leave startover", 0)]
    public void The_game_saves_by_itself_before_it_ends_without_a_word(string steps, int coins)
    {
        // Quit is not called here, so the coins have to come from saves that the steps themselves
        // set off.
        using (var game = TestGame.New(device))
        {
            foreach (var step in steps.Split(' '))
                Do(game, step);
        }
        Assert.Equal(coins, CoinsAtNextStart().Coins);

        static void Do(TestGame game, string step)
        {
            switch (step)
            {
                case "coin":
                    game.Get<ICreditBank>().AddCoins(1);
                    break;
                case "minimise" or "restore":
                    game.Stage.SetMinimised(step == "minimise");
                    break;
                case "leave":
                    game.Leave(1);
                    break;
                case "startover":
                    game.Get<IProgressReset>().ResetProgress();
                    break;
                default:
                    game.Run(125, .1);
                    break;
            }
        }
    }

    [Theory]
    [InlineData(false, 10)]
    [InlineData(true, 3)]
    public void A_crash_costs_the_last_seconds_and_no_purchase(bool isPurchase, double seconds)
    {
        using var game = TestGame.New(device);
        game.Get<ICreditBank>().AddCoins(50);
        // The length also tells the cases apart. Without a purchase the coins are given about 10
        // seconds to be saved; with one, 11 seconds pass first, so that the 3 seconds after it are
        // all the purchase has.
        game.Run(seconds == 10 ? .1 : 11);
        if (isPurchase)
            game.Get<ITransactionHandler>().MakeTransaction(new TransactionItemData(new InGamePrice("knife", Currency.coins, 20), "", "", TransactionSource.Menu));
        game.Run(seconds);
        Assert.Equal(isPurchase ? 30 : 50, CoinsAfterCrash(game));
    }

    [Fact]
    public void A_reward_that_flew_while_the_game_saved_survives_a_crash()
    {
        using var game = TestGame.New(device);
        game.Get<IModifiersManager>().AddModifier(game.Get<IModifiersFactory>().CreateCoinsChangeModifier(1), InGameEvent.None, startModifierInManager: true);
        // That is saved two seconds later.
        game.Run(1.5);
        game.Get<Chef>().Owner.Require<IChopCoinsSpawner>().SpawnCoin(7, () => game.Get<ICreditBank>().AddCoins(7));
        // By now 2.2 seconds have gone by, so the save due after 2 was made while the 7 coins may
        // still have been in the air. The crash has to leave 1 + 7, and landing afterwards must
        // not pay them again.
        game.Run(.7);
        Assert.Equal(8, CoinsAfterCrash(game));
        game.Run(1);
        Assert.Equal(8, game.Get<IBank>().Coins);
    }

    private double CoinsAfterCrash(TestGame game)
    {
        // Whatever is being written ends up on the disk; nobody asks for more.
        Assert.True(game.Get<SaveWriter>().Finish());
        using var crashed = new FakeDevice();
        Directory.CreateDirectory(Path.Combine(crashed.DataFolder, "Saves"));
        // Takes the files right in Saves and not the Previous folder, so the next game has no
        // older set to fall back on. The running game is left alone and can go on.
        foreach (var file in Directory.GetFiles(Saves))
            File.Copy(file, file.Replace(device.DataFolder, crashed.DataFolder));
        using var next = TestGame.New(crashed);
        return next.Get<IBank>().Coins;
    }

    [Fact]
    public void Progress_that_never_reaches_the_disk_is_told_once()
    {
        using var game = TestGame.New(device);
        var saving = game.Get<IGameSaving>();
        Assert.True(saving.Save());
        Directory.Move(Saves, Saves + " away");
        // A file of this name keeps the folder from being made again, so saving fails until it is
        // deleted.
        File.WriteAllText(Saves, "in the way");
        // Save runs before IsTold in each pair. One failure passes silently, the second in a row
        // opens the popup, and once that is closed a third says nothing, though
        // SavingTrouble.IsThere stays true.
        Assert.Equal((false, false), (Save(), IsTold()));
        Assert.Equal((false, true), (Save(), IsTold()));
        Assert.Contains(Saves, game.TextOf("DiskErrorPopup/Description"));
        game.Tap("DiskErrorPopup/Button");
        Assert.Equal((false, false), (Save(), IsTold()));
        Assert.True(game.Get<SavingTrouble>().IsThere);

        File.Delete(Saves);
        Assert.True(Save());
        Assert.False(game.Get<SavingTrouble>().IsThere);

        bool Save()
        {
            var isSaved = saving.Save();
            game.Run(1);
            return isSaved;
        }

        bool IsTold() => game.Stage.Find("DiskErrorPopup") is not null;
    }

    [Fact]
    public void A_virus_scanner_that_looks_into_every_file_costs_no_progress()
    {
        using var game = TestGame.New(device);
        var opened = new ConcurrentDictionary<string, long>();
        Disk.WatchChanges(path =>
        {
            // Refuses a path for the first 20 milliseconds after it was first touched, with the
            // sharing violation of Windows, and then forgets it, so that the next change to the
            // same file meets the scanner anew.
            if (Stopwatch.GetElapsedTime(opened.GetOrAdd(path, _ => Stopwatch.GetTimestamp())).TotalMilliseconds < 20)
                throw new IOException("The file is used by another program.", unchecked((int)0x80070020));
            opened.TryRemove(path, out _);
        });
        for (var save = 0; save < 3; save++)
        {
            game.Get<ICreditBank>().AddCoins(1);
            game.Leave(0);
            Assert.True(game.Get<SaveWriter>().Finish());
        }
        // Lifted before CoinsAfterCrash, whose new game would otherwise be refused its files too.
        Disk.WatchChanges(null);
        Assert.Equal(3, CoinsAfterCrash(game));
        Assert.DoesNotContain(game.Reports.Errors, error => error.StartsWith("Sav"));
    }

    [Fact]
    public void What_Windows_refuses_for_good_holds_up_the_end_of_the_game_no_longer_than_one_save()
    {
        using var game = TestGame.New(device);
        Assert.True(game.Get<IGameSaving>().Save());
        var attempts = 0;
        Disk.WatchChanges(_ =>
        {
            attempts++;
            throw new UnauthorizedAccessException();
        });
        game.Stage.SetFocus(false);
        game.Stage.Quit();
        Disk.WatchChanges(null);
        // Two saves, and after each the attempt to repair.
        Assert.InRange(attempts, 100, 180);
    }

    [Fact]
    public void An_older_save_does_not_pass_for_the_newest()
    {
        using var game = TestGame.New(device);
        // Slows each change down, so that the save begun by Leave is probably still being written
        // when Fail is called.
        Disk.WatchChanges(_ => Thread.Sleep(5));
        game.Leave(0);
        game.Get<SaveWriter>().Fail(new InvalidOperationException("There is no progress to write."));
        // The failure belongs to the newest save, so an earlier one that reaches the disk must not
        // make Finish report success; the next Save starts afresh.
        Assert.False(game.Get<SaveWriter>().Finish());
        Assert.True(game.Get<IGameSaving>().Save());
    }

    [Fact]
    public void Saves_that_the_game_does_not_wait_for_are_written_in_order_and_before_anything_reads_them()
    {
        using var game = TestGame.New(device);
        var token = game.Get<InstallationInfo>().GetInstallationToken().Wait();
        for (var coins = 1; coins <= 20; coins++)
        {
            game.Get<ICreditBank>().AddCoins(1);
            game.Leave(0);
            Assert.Equal(token, game.Get<InstallationInfo>().GetInstallationToken().Wait());
        }
        game.Get<IScenesManagementCenter>().LoadSceneAsync(Scenes.MainSceneName);
        game.Run(2);
        Assert.Equal(20, game.Get<IBank>().Coins);
        Assert.DoesNotContain(game.Reports.Errors, error => error.StartsWith("Sav"));
    }

    [Fact]
    public void A_save_says_the_same_to_another_reader()
    {
        Play(1234.5);
        using var file = File.OpenRead(Path.Combine(Saves, SavePaths.FileOf(Country.italy)));
        // NrbfDecoder reads the format without the game's own classes, so the names below are part
        // of what is saved: renaming the class or one of these fields makes this test fail.
        var country = NrbfDecoder.DecodeClassRecord(file);
        Assert.Equal("CountrySaveV1", country.TypeName.FullName);
        Assert.Equal(1234.5, country.GetClassRecord("BankCountrySaveLoadData")!.GetDouble("coins"));
        Assert.Equal("""{"name":"Version1"}""", File.ReadAllText(Path.Combine(Saves, SavePaths.VersionFile)));
    }

    [Fact]
    public void Damage_to_any_file_is_found_before_the_game_builds_on_it()
    {
        Play(100);
        using var game = TestGame.New(device);
        var saves = game.Get<SaveSet>();
        Assert.True(saves.IsComplete(Saves));
        foreach (var path in Directory.GetFiles(Saves).Where(path => Path.GetFileName(path) != SavePaths.TokenFile))
        {
            var file = File.ReadAllBytes(path);
            File.WriteAllBytes(path, file[..(file.Length / 2)]);
            Assert.False(saves.IsComplete(Saves), $"{Path.GetFileName(path)} by half");
            // Flipping the lowest bit yields another byte for certain and keeps the length, so a
            // check of sizes would not notice.
            File.WriteAllBytes(path, [.. file[..^1], (byte)(file[^1] ^ 1)]);
            Assert.False(saves.IsComplete(Saves), $"{Path.GetFileName(path)} with another last byte");
            File.WriteAllBytes(path, file);
        }
        Assert.True(saves.IsComplete(Saves));
    }

    [Fact]
    public void Files_with_exchanged_names_are_no_whole_set()
    {
        Play(100);
        using var game = TestGame.New(device);
        var saves = game.Get<SaveSet>();
        // Adds a second country, so that two files of the same kind can trade places as well.
        saves.Replace((SavePaths.FileOf(Country.usa), BinarySerializer.Write(new CountrySaveV1 { Country = Country.usa })));
        string[] files = [SavePaths.SharedFile, SavePaths.FileOf(Country.italy), SavePaths.FileOf(Country.usa), SavePaths.TutorialFile, SavePaths.StagingFile, SavePaths.CountFile];
        // The comparison takes each pair once and no file with itself: six names make 15 pairs.
        foreach (var (one, other) in from one in files from other in files where one.CompareTo(other) < 0 select (one, other))
        {
            Exchange(one, other);
            Assert.False(saves.IsComplete(Saves), $"{one} and {other}");
            Exchange(one, other);
        }
        Assert.True(saves.IsComplete(Saves));

        void Exchange(string one, string other)
        {
            File.Move(Path.Combine(Saves, one), Path.Combine(Saves, "away"));
            File.Move(Path.Combine(Saves, other), Path.Combine(Saves, one));
            File.Move(Path.Combine(Saves, "away"), Path.Combine(Saves, other));
        }
    }

    [Fact]
    public void A_stranger_among_the_saves_and_a_lost_token_cost_nothing()
    {
        Play(100);
        var stranger = Path.Combine(Saves, "italySave (conflicted copy)");
        File.WriteAllText(stranger, "?");
        // As an earlier version of the game would have counted.
        BinarySerializer.Save(Path.Combine(Saves, SavePaths.CountFile), new SaveFilesData(Directory.GetFiles(Saves).Length));
        Assert.Equal(100, CoinsAtNextStart().Coins);
        File.Delete(Path.Combine(Saves, SavePaths.TokenFile));
        for (var start = 0; start < 2; start++)
        {
            var (coins, errors) = CoinsAtNextStart();
            Assert.Equal((100, 0), (coins, errors.Count));
        }
        Play(200);
        Assert.Equal([stranger], Directory.GetFiles(device.DataFolder, "*conflicted*", SearchOption.AllDirectories));
    }

    public static TheoryData<string> Damages => ["changed", "cut", "empty", "missing", "all gone"];

    [Theory]
    [MemberData(nameof(Damages))]
    public void Damaged_saves_are_set_aside_and_the_ones_before_take_their_place(string damage)
    {
        // Two saves, so that a whole set with 100 lies behind the one with 200 that gets damaged.
        Play(100, 200);
        var path = Path.Combine(Saves, SavePaths.SharedFile);
        var file = File.ReadAllBytes(path);
        switch (damage)
        {
            case "changed":
                file[file.Length / 2] ^= 1;
                File.WriteAllBytes(path, file);
                break;
            case "cut":
                File.WriteAllBytes(path, file[..100]);
                break;
            case "empty":
                File.WriteAllBytes(path, []);
                break;
            case "missing":
                File.Delete(path);
                break;
            // Covers "all gone". Files in the Previous folder are not listed, so the older set
            // stays.
            default:
                Directory.GetFiles(Saves).ToList().ForEach(File.Delete);
                break;
        }
        // Taken after the damage and before the start, which moves these files: whatever was
        // there, broken or whole, has to turn up in RefusedSaves byte for byte.
        var present = Directory.GetFiles(Saves).Select(File.ReadAllBytes).ToList();

        var (coins, errors) = CoinsAtNextStart();
        Assert.Equal(100, coins);
        Assert.StartsWith("Saves Validation Fail", Assert.Single(errors));
        var kept = Directory.GetFiles(Path.Combine(device.DataFolder, "RefusedSaves"), "*", SearchOption.AllDirectories).Select(File.ReadAllBytes);
        Assert.Equal(present.Count, kept.Count(file => present.Any(file.SequenceEqual)));
        (coins, errors) = CoinsAtNextStart();
        Assert.Equal((100, 0), (coins, errors.Count));
    }

    [Theory]
    [InlineData("you play on without them", 100, SavePaths.SharedFile)]
    [InlineData("this is a new game", 0, SavePaths.SharedFile, "italySave")]
    public void What_is_lost_with_both_sets_is_told_once(string expected, double coins, params string[] files)
    {
        Play(100, 100);
        foreach (var file in files)
        {
            // Both sets lose the same file, so there is no older one to fall back on. The coins
            // lie in the country's file: without the shared one 100 remain, without italySave too
            // it is 0.
            File.WriteAllText(Path.Combine(Saves, file), "?");
            File.WriteAllText(Path.Combine(Saves, "Previous", file), "?");
        }
        using (var game = TestGame.New(device))
        {
            var told = game.TextOf("DiskErrorPopup/Description");
            Assert.Contains(expected, told);
            Assert.Contains(Path.Combine(device.DataFolder, "RefusedSaves"), told);
            Assert.Equal(coins, game.Get<IBank>().Coins);
            game.Stage.Quit();
        }
        using var next = TestGame.New(device);
        Assert.Null(next.Stage.Find("DiskErrorPopup"));
        Assert.Empty(next.Reports.Errors);
    }
}
