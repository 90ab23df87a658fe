using Sizzlecrest.Collection.Decorations;
using Sizzlecrest.Progress.Missions;
using Sizzlecrest.Tutorial.Elements;
using Sizzlecrest.Tutorial.Screen;

namespace Sizzlecrest.Tutorial.Sections;

/// <summary>Everybody and everything that the script speaks of.</summary>
public sealed record TutorialCast(
    TutorialChef Chef,
    TutorialPopup Words,
    TutorialHands Hands,
    TutorialScreenDimmer Dimmer,
    BlockingCovers Covers,
    FreeInvestmentButton FreeButton,
    MenuElements Menu,
    PopupElements Popups,
    GameElements Game,
    DecorationElements Decorations,
    PotElements Pots,
    MissionPopupViewModel Mission,
    MissionCompletedPopupViewModel MissionCompleted,
    RestaurantDecorUnlockedPopupViewModel DecorationUnlocked);
