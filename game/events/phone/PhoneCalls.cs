/*
 * Keeps one PhoneEvent for each type of call and picks one at random whenever the phone is
 * answered. The events are made at the first Pick and used again for later calls; disposing this
 * object ends them all through the shared bag.
 */
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Events.Rewards;
using Sizzlecrest.Idle.Countries;

namespace Sizzlecrest.Events.Phone;

/// <summary>Everybody who may be on the line in this country.</summary>
public sealed class PhoneCalls(
    ITravelAgency travelAgency,
    IModifiersBuilder modifiersBuilder,
    ITransactionHandler transactionHandler,
    PhoneCallPopupViewModel callPopup,
    AdUnavailablePopupViewModel advertNotice) : IDisposable
{
    private readonly DisposeBag disposeBag = new();

    /// <summary>
    /// Made on first use, with the country of that moment, which the events then keep. PhoneBook
    /// refuses Country.none, so a country has to be set by then.
    /// </summary>
    private PhoneEvent[] Kinds => field ??= [Make(PhoneEventType.AdBanner), Make(PhoneEventType.Video)];

    public PhoneEvent Pick() => RandomExtension.RandomItemFromCollection(Kinds);

    public void Dispose() => disposeBag.ClearDisposables();

    private PhoneEvent Make(PhoneEventType type)
    {
        var made = new PhoneEvent(type, new(travelAgency.CurrentCountry), modifiersBuilder, transactionHandler, callPopup, advertNotice);
        made.AddToDisposeBag(disposeBag);
        return made;
    }
}
