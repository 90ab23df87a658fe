/*
 * Shows the microwave popup idle, spinning and with a reward chosen, and the popup of its odds,
 * each through PopupBoards.Open. Where a board needs more than the plain popup, it makes the Cast
 * itself, so that its own calls and Open work on the same one.
 */
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Events.Microwave;
using Sizzlecrest.Events.Rewards;

namespace Sizzlecrest.Gallery.Popups;

/// <summary>The microwave before, during and after a spin.</summary>
internal static class MicrowaveBoards
{
    [Gallery("Popups/Microwave")]
    private static SceneObject Idle() => PopupBoards.Open<MicrowavePopupViewModel>(MicrowavePopupView.Build);

    [Gallery("Popups/Microwave", "spinning")]
    private static SceneObject Spinning()
    {
        var cast = new Cast();
        // The spin is asked for in a second Then, added after the one with which Open opens the
        // popup.
        return PopupBoards.Open<MicrowavePopupViewModel>(MicrowavePopupView.Build, cast: cast)
            .Then(() => cast.Get<MicrowavePopupViewModel>().Spin(MicrowaveSpinType.Free));
    }

    [Gallery("Popups/Microwave", "won")]
    private static SceneObject Won()
    {
        var cast = new Cast();
        // Has to come before Open, which fetches the view model, so that the reward is already set
        // by then.
        cast.Get<IMicrowaveManager>().SetChosenReward(cast.Get<IModifiersFactory>().CreateModifier(RewardRows.BoilingCoins(600)));
        return PopupBoards.Open<MicrowavePopupViewModel>(MicrowavePopupView.Build, cast: cast);
    }

    [Gallery("Popups/MicrowaveOdds")]
    private static SceneObject Odds() => PopupBoards.Open<MicrowaveOddsViewModel>(MicrowaveOddsView.Build);
}
