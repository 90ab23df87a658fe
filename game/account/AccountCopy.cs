using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Cloud;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Account;

/// <summary>Keeps the account's copy of the restaurant fresh while the player plays on. If that comes to an end, the player is told.</summary>
public sealed class AccountCopy : IDisposable
{
    /// <summary>The most that is lost with a broken computer.</summary>
    private static readonly TimeSpan Interval = TimeSpan.FromMinutes(2);

    private readonly DisposeBag disposeBag = new();
    private readonly IAccountAuthenticationImpl account;
    private readonly AccountTie tie;
    private readonly ICloudSaveSynchronization cloudSaveSynchronization;
    private readonly IGameSaving gameSaving;
    private readonly Occupancy restaurant;
    private readonly AccountConnectionInfoPopupViewModel info;

    public AccountCopy(
        IAccountAuthenticationImpl account,
        AccountTie tie,
        ICloudSaveSynchronization cloudSaveSynchronization,
        IGameSaving gameSaving,
        IGameLoading gameLoading,
        IReachability reachability,
        Occupancy restaurant,
        AccountConnectionInfoPopupViewModel info)
    {
        this.account = account;
        this.tie = tie;
        this.cloudSaveSynchronization = cloudSaveSynchronization;
        this.gameSaving = gameSaving;
        this.restaurant = restaurant;
        this.info = info;
        var loaded = gameLoading.DataLoadingFinishedStream.Take(1);
        loaded.Subscribe(_ => TellOfTheEnd()).AddToDisposeBag(disposeBag);
        // Whoever goes to another computer doesn't always log out first.
        loaded.SelectMany(_ => Observable.Interval(Interval, Stage.Current.Scheduler)).Subscribe(_ => Renew()).AddToDisposeBag(disposeBag);
        loaded.SelectMany(_ => reachability.StatusStream).Where(isReachable => isReachable && tie.State != TieState.Even).Subscribe(_ => Renew()).AddToDisposeBag(disposeBag);
    }

    /// <summary>Puts the progress as it is now into the account. If that fails, it is made up for.</summary>
    /// <param name="isLast">Afterwards this device starts over.</param>
    public IObservable<Unit> Make(bool isLast = false) => Observable.Defer(() =>
    {
        tie.Owe();
        return gameSaving.Save() ? cloudSaveSynchronization.SyncSavesInCloud(isLast) : Observable.Throw<Unit>(new IOException("The progress isn't on the disk."));
    });

    public void Dispose() => disposeBag.ClearDisposables();

    private void Renew()
    {
        if (cloudSaveSynchronization.SynchronizationInProgress || tie.State == TieState.Moved || !(tie.State == TieState.Lacking ? account.UserAuthenticated : account.IsKept))
            return;
        (tie.State == TieState.Even ? cloudSaveSynchronization.SyncSavesInCloud() : MakeUp()).Subscribe(_ => { }, fault =>
        {
            Log.Info($"The account's copy is a little older: {fault.Message}");
            NoticeTheEnd();
        }, NoticeTheEnd);
    }

    private IObservable<Unit> MakeUp() => cloudSaveSynchronization.CheckCloudAccountState().SelectMany(state =>
    {
        if (state == CloudAccountState.NewAccount)
            return cloudSaveSynchronization.SyncSavesInCloud();
        if (state != CloudAccountState.ConnectionProblem)
        {
            // Another device was quicker. This one keeps what it has, and must not replace what is there.
            tie.End();
            account.LogOut();
        }
        return Observable.Empty<Unit>();
    });

    private void NoticeTheEnd()
    {
        tie.NoticeTheEnd();
        if (tie.IsUntold)
            TellOfTheEnd();
    }

    /// <summary>Once, as soon as the player has eyes for it; after the next start, if need be.</summary>
    private void TellOfTheEnd() => restaurant.WhenFree().Where(_ => tie.IsUntold).Subscribe(_ =>
    {
        tie.Tell();
        // It may have been settled meanwhile.
        if (!account.UserAuthenticated)
            Tell(ScriptLocalization.POPUP_AUTHENTICATION_INFO.SESSION_ENDED);
        else if (tie.State == TieState.Moved)
            Tell(ScriptLocalization.POPUP_AUTHENTICATION_INFO.ACCOUNT_TRANSFERED);
    }).AddToDisposeBag(disposeBag);

    private void Tell(string news) => info.OpenPopup(new(ScriptLocalization.POPUP_AUTHENTICATION.ACCOUNT_OPTIONS, news, ScriptLocalization.GENERAL.OKAY));
}
