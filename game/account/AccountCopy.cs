using System.Reactive;
using System.Reactive.Linq;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Cloud;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Engine;
using Sizzlecrest.Localization;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Account;

/// <summary>Keeps the account's copy of the restaurant fresh while the player plays on. If that comes to an end, the player is told.</summary>
public sealed class AccountCopy : IDisposable
{
    /// <summary>Set while the account lacks this device's progress, and may have got another's meanwhile.</summary>
    private const string Missing = "AccountLacksProgress";

    /// <summary>Set until the player has heard that there are no copies any more.</summary>
    private const string Untold = "AccountCopiesEnded";

    /// <summary>The most that is lost with a broken computer.</summary>
    private static readonly TimeSpan Interval = TimeSpan.FromMinutes(2);

    private readonly DisposeBag disposeBag = new();
    private readonly IAccountAuthenticationImpl account;
    private readonly ICloudSaveSynchronization cloudSaveSynchronization;
    private readonly IGameSaving gameSaving;
    private readonly Occupancy restaurant;
    private readonly AccountConnectionInfoPopupViewModel info;

    public AccountCopy(
        IAccountAuthenticationImpl account,
        ICloudSaveSynchronization cloudSaveSynchronization,
        IGameSaving gameSaving,
        IGameLoading gameLoading,
        IReachability reachability,
        Occupancy restaurant,
        AccountConnectionInfoPopupViewModel info)
    {
        this.account = account;
        this.cloudSaveSynchronization = cloudSaveSynchronization;
        this.gameSaving = gameSaving;
        this.restaurant = restaurant;
        this.info = info;
        var loaded = gameLoading.DataLoadingFinishedStream.Take(1);
        loaded.Subscribe(_ => TellOfTheEnd()).AddToDisposeBag(disposeBag);
        // Whoever goes to another computer doesn't always log out first.
        loaded.SelectMany(_ => Observable.Interval(Interval, Stage.Current.Scheduler)).Subscribe(_ => Renew()).AddToDisposeBag(disposeBag);
        loaded.SelectMany(_ => reachability.StatusStream).Where(isReachable => isReachable && IsMissing).Subscribe(_ => Renew()).AddToDisposeBag(disposeBag);
    }

    private static bool IsMissing => Preferences.Has(Missing);

    private static IPreferences Preferences => Stage.Current.Device.Preferences;

    /// <summary>Puts the progress as it is now into the account. If that fails, it is made up for.</summary>
    /// <param name="isLast">Afterwards this device starts over.</param>
    public IObservable<Unit> Make(bool isLast = false) => Observable.Defer(() =>
    {
        Preferences.SetInt(Missing, 1);
        return gameSaving.Save() ? Upload(isLast) : Observable.Throw<Unit>(new IOException("The progress isn't on the disk."));
    });

    /// <summary>Whoever has just signed in may have another account, which lacks nothing.</summary>
    public void BeginAnew()
    {
        Preferences.Remove(Missing);
        Preferences.Remove(Untold);
    }

    public void Dispose() => disposeBag.ClearDisposables();

    private IObservable<Unit> Upload(bool isLast = false) => cloudSaveSynchronization.SyncSavesInCloud(isLast).Do(_ => { }, _ =>
    {
        // What the account has is newer then, and counts until the player decides.
        if (cloudSaveSynchronization.HasMoved)
            Preferences.Remove(Missing);
    }, () => Preferences.Remove(Missing));

    private void Renew()
    {
        if (cloudSaveSynchronization.SynchronizationInProgress || cloudSaveSynchronization.HasMoved || !(IsMissing ? account.UserAuthenticated : account.IsKept))
            return;
        (IsMissing ? MakeUp() : Upload()).Subscribe(_ => { }, fault =>
        {
            Log.Info($"The account's copy is a little older: {fault.Message}");
            NoticeTheEnd();
        }, NoticeTheEnd);
    }

    private IObservable<Unit> MakeUp() => cloudSaveSynchronization.CheckCloudAccountState().SelectMany(state =>
    {
        if (state == CloudAccountState.NewAccount)
            return Upload();
        if (state != CloudAccountState.ConnectionProblem)
        {
            // Another device was quicker. This one keeps what it has, and must not replace what is there.
            Preferences.Remove(Missing);
            account.LogOut();
        }
        return Observable.Empty<Unit>();
    });

    private void NoticeTheEnd()
    {
        if (account.UserAuthenticated && !cloudSaveSynchronization.HasMoved)
            return;
        Preferences.SetInt(Untold, 1);
        TellOfTheEnd();
    }

    /// <summary>Once, as soon as the player has eyes for it; after the next start, if need be.</summary>
    private void TellOfTheEnd() => restaurant.WhenFree().Where(_ => Preferences.Has(Untold)).Subscribe(_ =>
    {
        Preferences.Remove(Untold);
        // It may have been settled meanwhile.
        if (!account.UserAuthenticated)
            Tell(ScriptLocalization.POPUP_AUTHENTICATION_INFO.SESSION_ENDED);
        else if (cloudSaveSynchronization.HasMoved)
            Tell(ScriptLocalization.POPUP_AUTHENTICATION_INFO.ACCOUNT_TRANSFERED);
    }).AddToDisposeBag(disposeBag);

    private void Tell(string news) => info.OpenPopup(new(ScriptLocalization.POPUP_AUTHENTICATION.ACCOUNT_OPTIONS, news, ScriptLocalization.GENERAL.OKAY));
}
