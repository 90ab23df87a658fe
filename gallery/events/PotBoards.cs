/*
 * Shows the screens of the pots game: the whole theatre, the pots on the stove and the bonus after
 * a choice. Each board takes its view models and modifier factory from one Cast. Once the view is
 * built, it is given its view model, a round is made from reward rows, and Show starts that round.
 * Round makes the modifiers, either from rows a board passes in or from the usual three.
 */
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Events.Rewards;
using Sizzlecrest.Events.Whatscooking;
using Sizzlecrest.Events.Whatscooking.Screens;
using Sizzlecrest.Idle.Countries;

namespace Sizzlecrest.Gallery.Events;

internal static class PotBoards
{
    /// <summary>The curtain falls, and a pot opens by itself.</summary>
    [Gallery("Pots/Theatre")]
    private static SceneObject Theatre()
    {
        var cast = new Cast();
        var game = cast.Get<WhatsCookingViewModel>();
        // Subscribed before the game is shown, so that the end of the curtain's animation is not
        // missed; it then selects pot 1, the second one.
        game.OpenCloseAnimationFinishStream.Subscribe(_ => game.Pots.SelectPot(1));
        var theatre = WhatsCookingView.Build().With<WhatsCookingView>(out var view);
        view.ConstructWithInjection(game, cast.Get<ITravelAgency>());
        // Show waits for Then, by which time the view has been given the game and hangs in its
        // box.
        return Shapes.Box(theatre).Filling().Then(() => game.Show(Round(cast)));
    }

    [Gallery("Pots/Stove")]
    private static SceneObject Stove() => Pots(Country.italy, isRevealed: false);

    [Gallery("Pots/Stove", "revealed")]
    private static SceneObject Revealed() => Pots(Country.usa, isRevealed: true);

    /// <summary>
    /// The null leaves the Cast to Pots; without it the first reward row would be taken for the
    /// guided argument.
    /// </summary>
    [Gallery("Pots/Stove", "three rewards")]
    private static SceneObject Rewards() => Pots(
        Country.italy, isRevealed: true, null, RewardRows.BoilingCoins(120), RewardRows.InvestmentsIncome(120, MultiplicationSource.WhatsCooking), RewardRows.CutValue(10, MultiplicationSource.WhatsCooking));

    [Gallery("Pots/Bonus")]
    private static SceneObject Bonus() => Bonus(Country.china, 0);

    /// <summary>
    /// Index 1 of the usual round is the stars row.
    /// </summary>
    [Gallery("Pots/Bonus", "stars")]
    private static SceneObject StarsBonus() => Bonus(Country.italy, 1);

    /// <summary>
    /// The round holds a single row, so 0 is the only pot that can be selected.
    /// </summary>
    [Gallery("Pots/Bonus", "nothing to double")]
    private static SceneObject Unused() => Bonus(Country.usa, 0, RewardRows.InvestmentsIncome(60, MultiplicationSource.WhatsCooking));

    /// <summary>
    /// Index 2 of the usual round is the strike, its one negative row.
    /// </summary>
    [Gallery("Pots/Bonus", "penalty")]
    private static SceneObject Penalty() => Bonus(Country.usa, 2);

    /// <summary>
    /// A caller may bring its own Cast to go on working with the same game; otherwise a new one is
    /// made. Without rows in held, the usual round is shown.
    /// </summary>
    internal static SceneObject Pots(Country country, bool isRevealed, Cast? guided = null, params ModifierSaveLoadData[] held)
    {
        var cast = guided ?? new Cast();
        return WhatsCookingPotsView.Build(country).As(out var pots).Then(() =>
        {
            pots.Require<WhatsCookingPotsView>().SetViewModel(cast.Get<WhatsCookingPotsViewModel>());
            // Passing an empty held on would choose the overload with rows and give a round
            // without rewards, hence the check of the length.
            var round = held.Length > 0 ? Round(cast, held) : Round(cast);
            // Set before Show, so that the view model gets the round with its final state.
            round.RevealPurchased = isRevealed;
            cast.Get<WhatsCookingPotsViewModel>().Show(round);
        });
    }

    /// <summary>
    /// Works as Pots does, but selects a pot before showing the round. The index counts from 0 and
    /// must lie within the rows of the round.
    /// </summary>
    private static SceneObject Bonus(Country country, int pot, params ModifierSaveLoadData[] held)
    {
        var cast = new Cast();
        return WhatsCookingBonusView.Build(country).As(out var bonus).Then(() =>
        {
            bonus.Require<WhatsCookingBonusView>().SetViewModel(cast.Get<WhatsCookingBonusViewModel>());
            var round = held.Length > 0 ? Round(cast, held) : Round(cast);
            round.SelectedPotIndex = pot;
            cast.Get<WhatsCookingBonusViewModel>().Show(round);
        });
    }

    /// <summary>
    /// The order matters, as boards select by index: 0 is boiling coins, 1 stars and 2 the strike.
    /// </summary>
    internal static WhatsCookingRound Round(Cast cast) => Round(
        cast,
        RewardRows.BoilingCoins(90), RewardRows.Stars(3),
        new PeriodicalModifierSaveLoadData("Strike", "Strike", "All investments stop for 60 seconds", "ModifiersIcons/icon_lose_investment_income", 0, 1,
            ModifierType.InvestmentsIncome, IsNegative: true, 60, 60, MultiplicationSource.WhatsCooking));

    /// <summary>
    /// Turns each row into a modifier through the factory of the given Cast and keeps their order.
    /// A null from the factory is not expected here and would end up in the round.
    /// </summary>
    private static WhatsCookingRound Round(Cast cast, params ModifierSaveLoadData[] held) =>
        new([.. held.Select(data => cast.Get<IModifiersFactory>().CreateModifier(data)!)]);
}
