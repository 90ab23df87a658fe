/*
 * Registers the fortune game: its puzzles and modifiers, the handing out of rewards, its manager
 * and its popups. Install only describes them to Bindings; CofManager is later loaded, saved and
 * started by RecordOwners.
 */
using Sizzlecrest.Fortune;
using Sizzlecrest.Fortune.Menu;
using Sizzlecrest.Fortune.Puzzles;
using Sizzlecrest.Fortune.Rewards;
using Sizzlecrest.Fortune.Roach;
using Sizzlecrest.Fortune.Round;
using Sizzlecrest.Fortune.Views;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Composition;

internal static class FortuneServices
{
    public static void Install(Bindings bind)
    {
        bind.New<CofPuzzlesDataSource>();
        bind.New<PuzzleModifiers>();
        bind.OnDemand<CofRewardDataTranslator>();
        bind.OnDemand<CofRewardGiver>();
        bind.OnDemand<UnfinishedRound>();
        bind.New<CofManager>();
        bind.OnDemand<CookiesOfFortuneNotificationsProvider>();
        // Neither a player who thinks for a while nor another feature closes the theatre in the middle of a game.
        bind.Popup<CofPopupViewModel>(CofPopupView.Build, new(PopupLayer.Games) { IsOnStack = false });
        bind.Popup<CockroachOfferPopupViewModel>(CockroachOfferPopupView.Build, new() { IsOnStack = false });
        bind.Popup<MoveFailedPopupViewModel>(MoveFailedPopupView.Build, new() { IsOnStack = false });
        // Only the layer is given here, so IsOnStack keeps its default, unlike in the three popups
        // above; the puzzle popup below leaves all options at their defaults.
        bind.Popup<CofUnlockedPopupViewModel>(CofUnlockedPopupView.Build, new(PopupLayer.Unlocked));
        bind.Popup<PuzzlePopupViewModel>(PuzzlePopupView.Build);
    }
}
