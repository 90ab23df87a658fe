using System.Collections;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Cloud;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Purchases;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Idle.Chefery;

namespace Sizzlecrest.Composition;

/// <summary>Where the game's progress meets the disk: it is read when the main scene is built, and saved by itself from then on.</summary>
public sealed class ProgressSaver : SubscribingComponent, IGameSaving, IGameLoading
{
    /// <summary>With what the disk may take, no change stays unsaved for longer than ten seconds, and none that matters for three.</summary>
    private const double SecondsBetweenSaves = 9;
    private const double SecondsToGather = 2;

    private readonly ReplaySubject<Unit> dataLoadingFinishedSubject = new(1);

    /// <summary>Who waits until the disk has what there was when they came.</summary>
    private readonly List<Action> waiting = [];

    /// <summary>For how many of them that is in the newest save.</summary>
    private int waitingForNewest;
    private LoadedRecords loaded = null!;
    private RecordOwners owners = null!;
    private FlyingPayments flyingPayments = null!;
    private SaveWriter saveWriter = null!;
    private ImportantProgress importantProgress = null!;
    private IApplicationEventsManager applicationEventsManager = null!;
    private IProgressResetTrigger progressResetTrigger = null!;
    private IRestorationsCount restorations = null!;
    private TransactionStaging transactionStaging = null!;
    private IInAppPurchaser inAppPurchaser = null!;
    private IScenesManagementCenter scenesManagementCenter = null!;
    private FailedScene failedScene = null!;
    private SavingTrouble savingTrouble = null!;
    private ICloudSaveSynchronization cloudSaveSynchronization = null!;
    private double nextSave = double.PositiveInfinity;

    /// <summary>Whether the game goes on from what was saved; otherwise the player is told why not.</summary>
    public bool IsLoaded { get; private set; }

    public IObservable<Unit> DataLoadingFinishedStream => dataLoadingFinishedSubject.AsObservable();

    public void ConstructWithInjection(
        LoadedRecords loaded,
        RecordOwners owners,
        FlyingPayments flyingPayments,
        SaveWriter saveWriter,
        ImportantProgress importantProgress,
        IApplicationEventsManager applicationEventsManager,
        IProgressResetTrigger progressResetTrigger,
        IRestorationsCount restorations,
        TransactionStaging transactionStaging,
        IInAppPurchaser inAppPurchaser,
        IScenesManagementCenter scenesManagementCenter,
        FailedScene failedScene,
        SavingTrouble savingTrouble,
        ICloudSaveSynchronization cloudSaveSynchronization)
    {
        this.loaded = loaded;
        this.owners = owners;
        this.flyingPayments = flyingPayments;
        this.saveWriter = saveWriter;
        this.importantProgress = importantProgress;
        this.applicationEventsManager = applicationEventsManager;
        this.progressResetTrigger = progressResetTrigger;
        this.restorations = restorations;
        this.transactionStaging = transactionStaging;
        this.inAppPurchaser = inAppPurchaser;
        this.scenesManagementCenter = scenesManagementCenter;
        this.failedScene = failedScene;
        this.savingTrouble = savingTrouble;
        this.cloudSaveSynchronization = cloudSaveSynchronization;
    }

    public IEnumerator Load()
    {
        TryToLoad();
        if (!IsLoaded)
            yield break;
        for (var frame = 0; frame < 5; frame++)
            yield return null;
        Initialize();
        // The first time takes long, and nobody plays yet.
        _ = ReadProgress();
    }

    public bool Save()
    {
        var isSaved = SaveBeside() && saveWriter.Finish();
        TellWhoWaits();
        return isSaved;
    }

    public void Save(Action onKept)
    {
        waiting.Add(onKept);
        Save();
    }

    /// <summary>Takes the progress as it is now. The disk can take longer than a frame, so it is written while the game goes on.</summary>
    /// <returns>Whether it may be written at all.</returns>
    private bool SaveBeside()
    {
        // What has not been loaded must not be overwritten.
        if (!IsLoaded)
            return false;
        if (cloudSaveSynchronization.SynchronizationInProgress)
        {
            // This is made up for once the saves are free, unless they belong to somebody else by then.
            nextSave = Stage.Time.UnscaledNow;
            return false;
        }
        // What the player was given is saved as given: a crash may come before it lands.
        flyingPayments.PayAll();
        nextSave = Stage.Time.UnscaledNow + SecondsBetweenSaves;
        try
        {
            saveWriter.Write(ReadProgress());
            waitingForNewest = waiting.Count;
        }
        catch (Exception fault)
        {
            saveWriter.Fail(fault);
        }
        return true;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (Stage.Time.UnscaledNow >= nextSave)
            SaveBeside();
        TellWhoWaits();
        savingTrouble.Tell();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // The next scene reads what was saved.
        saveWriter.Finish();
        TellWhoWaits();
    }

    private void TellWhoWaits()
    {
        if (waitingForNewest == 0 || !saveWriter.IsDone)
            return;
        var kept = waiting.GetRange(0, waitingForNewest);
        waiting.RemoveRange(0, waitingForNewest);
        waitingForNewest = 0;
        kept.ForEach(tell => tell());
    }

    private void TryToLoad()
    {
        try
        {
            // Any listener may be the one that can't use what was loaded.
            GuardedSubscriptions.TakeWhole(() =>
            {
                owners.Load(loaded);
                // By now everybody listens who hands out what was paid for.
                inAppPurchaser.InitializeStore();
                transactionStaging.LoadTransactionStaging(loaded.Staging);
                IsLoaded = true;
                dataLoadingFinishedSubject.OnNext(Unit.Default);
            });
        }
        catch (Exception fault)
        {
            IsLoaded = false;
            failedScene.ShowForProgress(fault);
        }
    }

    /// <summary>From now on, progress is saved whenever something important happens, and every few seconds.</summary>
    private void Initialize()
    {
        // The player may not come back.
        applicationEventsManager.ApplicationFocusStream.Subscribe(_ => SaveBeside()).AddToDisposeBag(disposeBag);
        applicationEventsManager.ApplicationQuitStream.Subscribe(_ =>
        {
            saveWriter.HurryUp();
            Save();
        }).AddToDisposeBag(disposeBag);
        progressResetTrigger.ProgressResetTriggerStream.Subscribe(_ => SaveBeside()).AddToDisposeBag(disposeBag);
        // By the next frame it is complete.
        restorations.RestorationStream.Subscribe(_ => nextSave = 0).AddToDisposeBag(disposeBag);
        // The restaurant earns until the sky has covered it.
        scenesManagementCenter.LoadingStateStream.Where(state => state == SceneLoadingState.Unloaded && owners.IsTravelling)
            .Subscribe(_ => SaveBeside()).AddToDisposeBag(disposeBag);
        importantProgress.Stream.Subscribe(_ => nextSave = Math.Min(nextSave, Stage.Time.UnscaledNow + SecondsToGather)).AddToDisposeBag(disposeBag);
        nextSave = Stage.Time.UnscaledNow + SecondsBetweenSaves;
    }

    private List<(string Name, byte[] Content)> ReadProgress() =>
    [
        (SavePaths.SharedFile, BinarySerializer.Write(owners.SaveShared())),
        (SavePaths.FileOf(owners.SavedCountry), BinarySerializer.Write(owners.SaveCountry())),
        (SavePaths.TutorialFile, BinarySerializer.Write(loaded.Tutorial)),
        (SavePaths.StagingFile, BinarySerializer.Write(transactionStaging.CreateSaveTransactionStaging())),
        (SavePaths.VersionFile, GameSaveVersion.Write()),
    ];
}
