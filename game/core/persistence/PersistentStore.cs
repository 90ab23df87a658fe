/*
 * Loads the game's progress once, then writes it back on application events, progress resets and a
 * timer. Load runs as a coroutine: it reads the progress, tells subscribers, waits some frames and
 * only then sets up the automatic saves. All of these end in Save, which has SaveSet replace the
 * files with what WriteSaves puts into a folder. ConstructWithInjection has to come before Load,
 * as the fields are null until then.
 */
using System.Collections;
using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Startup;
using Sizzlecrest.Engine;
using Sizzlecrest.Idle.Clock;

namespace Sizzlecrest.Core.Persistence;

public interface IGameSaving
{
    /// <summary>Writes the player's progress. Asked for while a save runs, it runs once more afterwards.</summary>
    void Save();
}

/// <summary>Where the game's progress meets the disk: it is read when the main scene is built, and saved by itself from then on.</summary>
public sealed class PersistentStore : Component, IGameSaving, IGameLoading
{
    private readonly ReplaySubject<Unit> dataLoadingFinishedSubject = new(1);
    private readonly DisposeBag disposeBag = new();
    private SavedGame savedGame = null!;
    private GameProgress progress = null!;
    private SaveSet saveSet = null!;
    private IApplicationEventsManager applicationEventsManager = null!;
    private IProgressResetTrigger progressResetTrigger = null!;
    private ITimeManager timeManager = null!;
    private FailedScene failedScene = null!;
    /// <summary>
    /// Stays false after a failed load, which turns every Save into a no-op and so keeps the unread
    /// files.
    /// </summary>
    private bool isLoaded;
    private bool isSaving;
    private bool isSaveWanted;

    public IObservable<Unit> DataLoadingFinishedStream => dataLoadingFinishedSubject.AsObservable();

    public void ConstructWithInjection(
        SavedGame savedGame,
        GameProgress progress,
        SaveSet saveSet,
        IApplicationEventsManager applicationEventsManager,
        IProgressResetTrigger progressResetTrigger,
        ITimeManager timeManager,
        FailedScene failedScene)
    {
        this.savedGame = savedGame;
        this.progress = progress;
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
        // Comes after isLoaded is set, so a subscriber that saves at once gets through. After a
        // failed load nothing is emitted.
        dataLoadingFinishedSubject.OnNext(Unit.Default);
        // Yields five times, so the automatic saves begin when the coroutine is resumed after the
        // fifth. A direct call to Save works before that.
        for (var frame = 0; frame < 5; frame++)
            yield return null;
        Initialize();
    }

    public void Save()
    {
        // What has not been loaded must not be overwritten.
        if (!isLoaded)
            return;
        if (isSaving)
        {
            // Only a flag, not a count: three calls during one save lead to a single further save,
            // which writes the progress as it is by then.
            isSaveWanted = true;
            return;
        }
        isSaving = true;
        try
        {
            saveSet.Replace(WriteSaves);
        }
        catch (Exception fault)
        {
            // The set before is still there, and the next save tries again.
            ErrorReporting.ReportException("Saving failed", fault.Message, fault.StackTrace ?? "");
        }
        finally
        {
            // Reset after a failure too, or every later call would only set isSaveWanted and
            // return.
            isSaving = false;
        }
        if (!isSaveWanted)
            return;
        // Cleared before the call below, which would otherwise find it set each time and never
        // stop calling itself.
        isSaveWanted = false;
        Save();
    }

    protected override void OnDestroy()
    {
        disposeBag.ClearDisposables();
        base.OnDestroy();
    }

    private bool TryToLoad()
    {
        try
        {
            progress.Load(savedGame);
            progress.Initialize();
            return true;
        }
        catch (Exception fault)
        {
            // The fault ends here: Load sees false and stops before the automatic saves are set
            // up.
            failedScene.Show(fault);
            return false;
        }
    }

    /// <summary>From now on, progress is saved whenever something important happens, and every two minutes.</summary>
    private void Initialize()
    {
        SaveOn(applicationEventsManager.ApplicationFocusStream);
        SaveOn(applicationEventsManager.ApplicationQuitStream);
        SaveOn(progressResetTrigger.ProgressResetTriggerStream);

        var timer = Owner.Add<Timer>();
        // The callback starts the next countdown itself, once Save has returned. A failed
        // replacement is caught in Save, so it doesn't break this chain.
        timer.Initialize(timeManager, Constants.PersistentStoreTimeToSave, () =>
        {
            Save();
            timer.StartCountdown();
        });
        timer.StartCountdown();
    }

    /// <summary>
    /// The emitted value is ignored: each emission saves, whatever it says. The bag ends the
    /// subscription in OnDestroy.
    /// </summary>
    private void SaveOn<T>(IObservable<T> trigger) => trigger.Subscribe(_ => Save()).AddToDisposeBag(disposeBag);

    private void WriteSaves(string folder)
    {
        SaveLoadExtensions.SaveToBinary(progress.SaveShared(), folder, Constants.SharedGameSaveFileName);
        // Only the country that SavedCountry names is written here, beside the shared record.
        SaveLoadExtensions.SaveToBinary(progress.SaveCountry(), folder, SavedGame.FileOf(progress.SavedCountry));
        SaveLoadExtensions.SaveToJson(new GameSaveVersion(ConfigData.RequiredSaveVersionName), folder, Constants.FileWithSaveVersionName);
    }
}
