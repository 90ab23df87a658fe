using System.Net;
using Sizzlecrest.Core.Backend;

namespace Sizzlecrest.Core.Cloud;

/// <summary>How the progress on this device and the account's stand to each other.</summary>
public enum TieState
{
    /// <summary>The account has what is here, but for the last minutes; or nobody has an account.</summary>
    Even,

    /// <summary>The account lacks what is here, and may have got another's meanwhile: whoever copies looks first.</summary>
    Lacking,

    /// <summary>What is here has the name of the account's, but not its latest contents.</summary>
    Parted,

    /// <summary>The last copy is on its way. Then the progress is deleted here, and no other copy may follow.</summary>
    Leaving,

    /// <summary>The backend refuses what is here: another device plays on with the account's.</summary>
    Moved,

    /// <summary>The player is signed out, and hasn't asked for it.</summary>
    Ended,
}

/// <summary>The one place that knows, also after a new start, what this device and the account have of each other. Whatever happens to one of the two is told here.</summary>
public sealed class AccountTie
{
    /// <summary>The names under which the device keeps it.</summary>
    private const string LackingMark = "AccountLacksProgress";
    private const string PartedMark = "PartedFromAccount";
    private const string UntoldMark = "AccountCopiesEnded";

    private TieState beforeLeaving;

    public TieState State { get; private set; } =
        Preferences.Has(PartedMark) ? TieState.Parted
        : Preferences.Has(LackingMark) ? TieState.Lacking
        : TieState.Even;

    /// <summary>The player hasn't heard yet that there are no copies any more.</summary>
    public bool IsUntold => Preferences.Has(UntoldMark);

    private static IPreferences Preferences => Stage.Current.Device.Preferences;

    /// <summary>Whoever has just signed in may have another account, which lacks nothing.</summary>
    public void SignIn()
    {
        Mark(UntoldMark, false);
        if (State is TieState.Lacking or TieState.Ended)
            Enter(TieState.Even);
    }

    /// <summary>The account is to have what is here. It has nothing else by this device's name.</summary>
    public void Owe()
    {
        if (State is TieState.Even or TieState.Parted)
            Enter(TieState.Lacking);
    }

    public void Leave() => (beforeLeaving, State) = (State, TieState.Leaving);

    /// <summary>Nothing has come of it.</summary>
    public void Stay()
    {
        if (State == TieState.Leaving)
            State = beforeLeaving;
    }

    /// <summary>A copy has arrived in the account.</summary>
    public void Arrive()
    {
        if (State != TieState.Leaving)
            Enter(TieState.Even);
    }

    /// <summary>A copy hasn't arrived, in whichever direction.</summary>
    public void Fail(Exception fault)
    {
        switch ((fault as RequestException)?.Refusal)
        {
            case HttpStatusCode.Conflict:
                Enter(TieState.Moved);
                break;
            case HttpStatusCode.Unauthorized:
                End();
                break;
        }
    }

    public void End()
    {
        if (State != TieState.Parted)
            Enter(TieState.Ended);
    }

    /// <summary>The backend takes this device for the one that owns its progress.</summary>
    public void Claim(bool isSignedIn)
    {
        if (!isSignedIn)
            Enter(TieState.Parted);
        else if (State == TieState.Moved)
            Enter(TieState.Even);
    }

    /// <summary>Some of what is here has got lost.</summary>
    public void Part() => Enter(TieState.Parted);

    /// <summary>What was here has given way to the account's progress, or to a new game.</summary>
    public void Exchange()
    {
        Mark(UntoldMark, false);
        Enter(TieState.Even);
    }

    /// <summary>The player has to hear that the copies have come to an end, if they have.</summary>
    public void NoticeTheEnd()
    {
        if (State is TieState.Moved or TieState.Ended)
            Mark(UntoldMark, true);
    }

    /// <summary>The player has heard it.</summary>
    public void Tell()
    {
        Mark(UntoldMark, false);
        if (State == TieState.Ended)
            Enter(TieState.Even);
    }

    private void Enter(TieState state)
    {
        State = state;
        Mark(LackingMark, state == TieState.Lacking);
        Mark(PartedMark, state == TieState.Parted);
    }

    private static void Mark(string name, bool isSet)
    {
        if (isSet)
            Preferences.SetInt(name, 1);
        else
            Preferences.Remove(name);
    }
}
