using System.Collections;
using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Engine;

namespace Sizzlecrest.Composition;

public interface IGameSaving
{
    /// <summary>Writes the player's progress, which is on the disk when this returns.</summary>
    void Save();
}

/// <summary>Where the game's progress meets the disk: it is read when the main scene is built, and saved by itself from then on.</summary>
public sealed class ProgressSaver : Component, IGameSaving, IGameLoading
{
    private const float SecondsBetweenSaves = 120;

    private readonly ReplaySubject<Unit> dataLoadingFinishedSubject = new(1);
    private readonly DisposeBag disposeBag = new();
    private LoadedRecords loaded = null!;
    private RecordOwners owners = null!;
    private SaveSet saveSet = null!;
    private IApplicationEventsManager applicationEventsManager = null!;
    private IProgressResetTrigger progressResetTrigger = null!;
    private ITimeManager timeManager = null!;
    private FailedScene failedScene = null!;
    private bool isLoaded;
    private Task writing = Task.CompletedTask;
    private bool isSaving;
    private bool isSaveWanted;

    public IObservable<Unit> DataLoadingFinishedStream => dataLoadingFinishedSubject.AsObservable();

    public void ConstructWithInjection(
        LoadedRecords loaded,
        RecordOwners owners,
        SaveSet saveSet,
        IApplicationEventsManager applicationEventsManager,
        IProgressResetTrigger progressResetTrigger,
        ITimeManager timeManager,
        FailedScene failedScene)
    {
        this.loaded = loaded;
        this.owners = owners;
        this.saveSet = saveSet;
        this.applicationEventsManager = applicationEventsManager;
        this.progressResetTrigger = progressResetTrigger;
        this.timeManager = timeManager;
        this.failedScene = failedScene;
    }

    public IEnumerator Load()
    {
        isLoaded = TryToLoad();
        if (!isLoaded)
            yield break;
        dataLoadingFinishedSubject.OnNext(Unit.Default);
        for (var frame = 0; frame < 5; frame++)
            yield return null;
        Initialize();
    }

    public void Save()
    {
        SaveBeside();
        writing.Wait();
    }

    /// <summary>Takes the progress as it is now. The disk can take longer than a frame, so it is written while the game goes on.</summary>
    private void SaveBeside()
    {
        // What has not been loaded must not be overwritten.
        if (!isLoaded)
            return;
        if (isSaving)
        {
            isSaveWanted = true;
            return;
        }
        isSaving = true;
        try
        {
            writing = Write(writing, ReadProgress());
        }
        catch (Exception fault)
        {
            Report(fault);
        }
        finally
        {
            isSaving = false;
        }
        if (!isSaveWanted)
            return;
        isSaveWanted = false;
        SaveBeside();
    }

    private async Task Write(Task before, List<(string Name, byte[] Content)> files)
    {
        await before.ConfigureAwait(false);
        try
        {
            await Stage.RunBeside(() => saveSet.Replace(files)).ConfigureAwait(false);
        }
        catch (Exception fault)
        {
            Report(fault);
        }
    }

    /// <summary>The set before is still there, and the next save tries again.</summary>
    private static void Report(Exception fault) => ErrorReporting.ReportException("Saving failed", fault.Message, fault.StackTrace ?? "");

    protected override void OnDestroy()
    {
        disposeBag.ClearDisposables();
        // The next scene reads what was saved.
        writing.Wait();
        base.OnDestroy();
    }

    private bool TryToLoad()
    {
        try
        {
            owners.Load(loaded);
            return true;
        }
        catch (Exception fault)
        {
            failedScene.Show(fault);
            return false;
        }
    }

    /// <summary>From now on, progress is saved whenever something important happens, and every two minutes.</summary>
    private void Initialize()
    {
        applicationEventsManager.ApplicationFocusStream.Subscribe(_ => SaveBeside()).AddToDisposeBag(disposeBag);
        applicationEventsManager.ApplicationQuitStream.Subscribe(_ => Save()).AddToDisposeBag(disposeBag);
        progressResetTrigger.ProgressResetTriggerStream.Subscribe(_ => SaveBeside()).AddToDisposeBag(disposeBag);

        var timer = Owner.Add<Timer>();
        timer.Initialize(timeManager, SecondsBetweenSaves, () =>
        {
            SaveBeside();
            timer.StartCountdown();
        });
        timer.StartCountdown();
    }

    private List<(string Name, byte[] Content)> ReadProgress() =>
    [
        (SavePaths.SharedFile, BinarySerializer.Write(owners.SaveShared())),
        (SavePaths.FileOf(owners.SavedCountry), BinarySerializer.Write(owners.SaveCountry())),
        (SavePaths.VersionFile, GameSaveVersion.Write()),
    ];
}
