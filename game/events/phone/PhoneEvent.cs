/*
 * Leads one call from the invitation to its end: the popup asks, an accepted call pays with an
 * advert, and a failed advert is explained by a notice. Each step waits for one signal and then
 * either starts the next step or reports to onEnd, with true only for a transaction that
 * succeeded. The object is used for many calls, so Begin draws a fresh reward and caller each
 * time.
 */
using System.Reactive.Disposables;
using Sizzlecrest.Economy.Adverts;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Events.Rewards;

namespace Sizzlecrest.Events.Phone;

/// <summary>The names stand in analytics.</summary>
public enum PhoneEventType
{
    Video = 0,
    AdBanner = 1,
}

/// <summary>One kind of call: somebody has a story, and an advert to be watched. It ends once, whatever becomes of it.</summary>
public sealed class PhoneEvent(
    PhoneEventType phoneEventType,
    PhoneBook phoneBook,
    IModifiersBuilder modifiersBuilder,
    ITransactionHandler transactionHandler,
    PhoneCallPopupViewModel callPopup,
    AdUnavailablePopupViewModel advertNotice) : IDisposable
{
    /// <summary>
    /// Holds the subscription of the step now awaited: the answer, the transaction or the closing
    /// of the notice. Setting a new one disposes of the one before, and disposing this slot stops
    /// the chain without a call to onEnd.
    /// </summary>
    private readonly SerialDisposable nextStep = new();

    public PhoneEventType PhoneEventType => phoneEventType;

    /// <summary>What this call offers.</summary>
    public Modifier Reward { get; private set; } = null!;

    private string Title => phoneEventType == PhoneEventType.Video ? ScriptLocalization.PHONE_VIDEO.TITLE : ScriptLocalization.PHONE_AD.TITLE;

    private string Invitation => phoneEventType == PhoneEventType.Video ? ScriptLocalization.GENERAL.WATCH : ScriptLocalization.GENERAL.VIEW;

    private Placements.Phone Placement => new(phoneEventType == PhoneEventType.Video ? Placements.Phone.Context.Video : Placements.Phone.Context.Ad);

    /// <param name="onEnd">Whether the advert was watched.</param>
    public void Begin(Action<bool> onEnd)
    {
        // Drawn before the popup opens, because the popup shows it; PhoneManager later grants this
        // same object.
        Reward = modifiersBuilder.GetRandomModifierForEvent(new(InGameEvent.Phone));
        // Both types of call share one popup, so only the event that has begun may listen, and
        // only for a single answer.
        nextStep.Disposable = callPopup.AcceptStream.Take(1).Subscribe(isAccepted =>
        {
            if (isAccepted)
                ShowAdvert(onEnd);
            else
                onEnd(false);
        });
        callPopup.OpenPopup(Title, phoneBook.PickCall(), Reward, Invitation);
    }

    public void Dispose() => nextStep.Dispose();

    private void ShowAdvert(Action<bool> onEnd)
    {
        var price = new AdPrice(Placement.Id, Currency.advertisment, Placement);
        // Listens before the transaction is made, so that an outcome arriving at once isn't
        // missed. The price's id picks out this transaction among others.
        nextStep.Disposable = TransactionOutputListener.TransactionFinalized(transactionHandler, price.Id).Take(1).Subscribe(output =>
        {
            if (output.Succeed)
                onEnd(true);
            else
                ExplainFailure(onEnd);
        });
        transactionHandler.MakeTransaction(new TransactionItemData(price, "", "", TransactionSource.Menu));
    }

    private void ExplainFailure(Action<bool> onEnd)
    {
        advertNotice.SetButtonTextToOK();
        advertNotice.OpenPopup();
        // Waits only after the notice has been opened, so that its being closed beforehand isn't
        // taken for the player's closing it. The call ends as not watched once it's gone.
        nextStep.Disposable = advertNotice.PopupActiveStream.Where(isActive => !isActive).Take(1).Subscribe(_ => onEnd(false));
    }
}
