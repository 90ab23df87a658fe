using System.Net;
using Sizzlecrest.Account.Popups;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Cloud;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Account;

public interface IAccountConnection
{
    /// <summary>Somebody has just signed in.</summary>
    /// <param name="welcome">Stands above the good news.</param>
    void Connect(string welcome);

    /// <summary>Signs out. This device starts over, once the account has its progress.</summary>
    void Disconnect();
}

/// <summary>
/// Ties this device's restaurant to the account that has signed in, or brings the account's here, and parts them again. Whatever
/// comes in between, one of the two has the progress, and the player is told.
/// </summary>
public sealed class AccountConnection(
    IAccountAuthenticationImpl account,
    AccountTie tie,
    ICloudSaveSynchronization cloudSaveSynchronization,
    ITravelAgency travelAgency,
    ICheferyManager cheferyManager,
    AccountCopy copy,
    AccountAtWorkPopupViewModel atWork,
    OfflinePopupViewModel offline,
    AccountConnectionInfoPopupViewModel info,
    AccountConnectionTwoOptionsPopupViewModel question) : IAccountConnection, IDisposable
{
    private readonly DisposeBag disposeBag = new();

    public void Connect(string welcome)
    {
        tie.SignIn();
        TellHowItEnds(cloudSaveSynchronization.CheckCloudAccountState().SelectMany(state => state switch
        {
            CloudAccountState.NewAccount => copy.Make().AndThen(() => Then(() => TellNews(welcome, AccountTexts.SignedUp)))
                .Catch((Exception _) => Then(() => TellNews(welcome, ScriptLocalization.POPUP_AUTHENTICATION_INFO.UPLOAD_FAILED))),
            CloudAccountState.MigrationPossible => Then(AskToReplace),
            CloudAccountState.MigrationCooldown => Then(() =>
            {
                account.LogOut();
                TellCooldown(ScriptLocalization.POPUP_AUTHENTICATION.LOG_IN);
            }),
            _ => Then(TellMissingConnection),
        }));
    }

    public void Disconnect() => TellHowItEnds(Leave().Catch((Exception fault) =>
        // What is here must not replace what the other device has saved, unless the player wants it.
        tie.State == TieState.Moved ? Then(AskWhichToKeep) : Observable.Throw<Action>(fault)));

    public void Dispose() => disposeBag.ClearDisposables();

    private static IObservable<Action> Then(Action action) => Observable.Return(action);

    /// <summary>Covers the screen meanwhile: what the player did now would be in no save.</summary>
    private void TellHowItEnds(IObservable<Action> work)
    {
        atWork.Begin();
        work.Do(tell =>
        {
            atWork.End();
            tell();
        }).Subscribe(_ => { }, fault =>
        {
            Log.Error(fault);
            atWork.End();
            TellWhyNot(fault);
        }).AddToDisposeBag(disposeBag);
    }

    private IObservable<Action> Leave() => copy.Make(isLast: true).AndThen(() => Then(cloudSaveSynchronization.HandleLogOut));

    private void AskWhichToKeep() => question.OpenPopup(
        new(
            ScriptLocalization.POPUP_AUTHENTICATION.ACCOUNT_OPTIONS,
            $"{ScriptLocalization.POPUP_AUTHENTICATION_INFO.WHICH_TO_KEEP}\n{AccountTexts.ThisRestaurant(travelAgency.CurrentCountry, cheferyManager.CheferyLevel)}",
            ScriptLocalization.POPUP_AUTHENTICATION.KEEP_ACCOUNT,
            ScriptLocalization.POPUP_AUTHENTICATION.KEEP_DEVICE,
            IsActionDestructive: true)
        { NeedsAnswer = true },
        cloudSaveSynchronization.HandleLogOut,
        () => TellHowItEnds(cloudSaveSynchronization.ClaimOwnProgress().AndThen(Leave).Catch((RequestException fault) =>
            // It has moved just now, and stays there for a while.
            fault.StatusCode == HttpStatusCode.Forbidden ? Then(() => TellCooldown(ScriptLocalization.POPUP_AUTHENTICATION.ACCOUNT_OPTIONS)) : Observable.Throw<Action>(fault))));

    private void AskToReplace() => question.OpenPopup(
        new(
            ScriptLocalization.POPUP_AUTHENTICATION.LOG_IN,
            ScriptLocalization.POPUP_AUTHENTICATION_INFO.LOGIN_REMINDER,
            ScriptLocalization.POPUP_AUTHENTICATION.LOG_IN_AND_ERASE,
            ScriptLocalization.GENERAL.BACK,
            IsActionDestructive: true),
        Replace,
        account.LogOut);

    private void Replace()
    {
        atWork.Begin();
        cloudSaveSynchronization.SyncSavesOnDevice(forceSceneReload: true).Finally(atWork.End).Subscribe(_ => { }, fault =>
        {
            Log.Error(fault);
            // Signed in, this device's progress would some day replace the account's.
            account.LogOut();
            Tell(ScriptLocalization.POPUP_AUTHENTICATION.LOG_IN, ScriptLocalization.POPUP_AUTHENTICATION_INFO.LOGIN_FAILED, ScriptLocalization.GENERAL.OKAY);
        });
    }

    // ---- What the player is told

    private void TellNews(string welcome, string news) => Tell(welcome, news, ScriptLocalization.GENERAL.OKAY);

    private void TellCooldown(string title) => Tell(title, ScriptLocalization.POPUP_AUTHENTICATION_INFO.MIGRATION_COOLDOWN, ScriptLocalization.GENERAL.BACK);

    private void TellMissingConnection()
    {
        account.LogOut();
        offline.OpenPopup(ScriptLocalization.GENERAL.OKAY, () => { });
    }

    /// <summary>Everything has stayed as it was, unless the backend has ended the session.</summary>
    private void TellWhyNot(Exception fault)
    {
        if (!account.UserAuthenticated)
            tie.Tell();
        var (title, description) = fault switch
        {
            IOException or UnauthorizedAccessException => (
                ScriptLocalization.POPUP_SAVING_FAILED.TITLE, ScriptLocalization.POPUP_SAVING_FAILED.DESCRIPTION.Replace("#1", $"\n{SavePaths.Saves}\n")),
            _ when account.UserAuthenticated => (
                ScriptLocalization.GENERAL.SERVER_CONNECTION_ERROR_TITLE, ScriptLocalization.POPUP_AUTHENTICATION_INFO.CANNOT_DISCONNECT),
            _ => (ScriptLocalization.POPUP_AUTHENTICATION.ACCOUNT_OPTIONS, ScriptLocalization.POPUP_AUTHENTICATION_INFO.SESSION_ENDED),
        };
        Tell(title, description, ScriptLocalization.GENERAL.OKAY);
    }

    private void Tell(string title, string description, string button, Action? onConfirmAction = null) =>
        info.OpenPopup(new(title, description, button), onConfirmAction);
}
