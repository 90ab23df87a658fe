namespace Sizzlecrest.Ui.Restaurant;

/// <summary>What can have the restaurant, so that others wait or make room.</summary>
[Flags]
public enum Occupant
{
    Nobody = 0,

    /// <summary>Any popup over restaurant and menu, also the theatre of the cookies and the microwave, and several that close or come back together.</summary>
    Popup = 1 << 0,

    /// <summary>A card of the menu, or a popup that closes with them.</summary>
    Card = 1 << 1,

    /// <summary>The dressing room.</summary>
    Mirror = 1 << 2,

    /// <summary>From the curtain's first movement until it has opened on the restaurant again.</summary>
    Pots = 1 << 3,

    /// <summary>A journey from the choice of the country on, and the loading screen.</summary>
    Sky = 1 << 4,

    /// <summary>The chef chops faster for a while.</summary>
    Chops = 1 << 5,

    /// <summary>A VIP breakfast, until its last cloche is open.</summary>
    Breakfast = 1 << 6,

    /// <summary>An order waits to be taken.</summary>
    Ticket = 1 << 7,

    /// <summary>An order is being cooked: until nobody has chopped for 20 seconds, and again from the next chop on.</summary>
    Order = 1 << 8,

    /// <summary>A boost or a penalty of the investments.</summary>
    Income = 1 << 9,

    /// <summary>The player is shown around, or the first pots are explained.</summary>
    Guide = 1 << 10,

    /// <summary>The shop or an advert is at work, with a sheet of its own over a popup.</summary>
    Shop = 1 << 11,

    /// <summary>The player works in another window, beside which the kitchen goes on.</summary>
    Elsewhere = 1 << 12,

    /// <summary>Any boost or penalty that runs out. Nobody waits for it, but it doesn't run out unseen.</summary>
    Boost = 1 << 13,

    /// <summary>What was won flies to its balance. A popup that comes by itself would cover it, and so would the pots.</summary>
    Prize = 1 << 14,

    /// <summary>Nobody sees what happens in the restaurant.</summary>
    Covers = Popup | Card | Mirror | Pots | Sky,

    /// <summary>Nobody has eyes or fingers for what comes by itself.</summary>
    Undisturbed = Covers | Chops | Guide | Elsewhere,

    /// <summary>The same for what is seen above a card of the menu.</summary>
    AboveCards = Undisturbed & ~Card,
}
