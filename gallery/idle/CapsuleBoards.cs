/*
 * Shows the capsules of the boosts that run for a while. Each board makes a Cast, builds the
 * capsule and, once it is in place, adds a modifier to the Cast's manager, so the capsule sees the
 * boost begin as it would in play. Change does this for investments, StartBoost for the cut value.
 */
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Idle.Hud;

namespace Sizzlecrest.Gallery.Idle;

internal static class CapsuleBoards
{
    [Gallery("Capsules/CutValue")]
    private static SceneObject CutValue()
    {
        var cast = new Cast();
        return CutValueCapsule.Build().At(Align.Centre).Then(() => StartBoost(cast));
    }

    [Gallery("Capsules/Investments")]
    private static SceneObject Investments()
    {
        var cast = new Cast();
        return InvestmentsCapsule.Build().At(Align.Centre).Then(() => Change(cast, 3, isNegative: false));
    }

    /// <summary>
    /// A factor of 0 with the negative flag stands for the strike; the flag alone picks the title
    /// and the icon, so both must be given to match.
    /// </summary>
    [Gallery("Capsules/Investments", "stopped")]
    private static SceneObject StoppedInvestments()
    {
        var cast = new Cast();
        return InvestmentsCapsule.Build().At(Align.Centre).Then(() => Change(cast, 0, isNegative: true));
    }

    /// <summary>
    /// Makes the modifier from saved data, as if it had been loaded, and has the manager start it
    /// right away.
    /// </summary>
    private static void Change(Cast cast, double factor, bool isNegative) => cast.Get<IModifiersManager>().AddModifier(
        cast.Get<IModifiersFactory>().CreateModifier(new PeriodicalModifierSaveLoadData(
            "", isNegative ? "Investments on strike" : "Investments earn x#1", "", isNegative ? "ModifiersIcons/icon_lose_investment_income" : "ModifiersIcons/icon_investment_income", factor, 1, ModifierType.InvestmentsIncome, isNegative, 600, 417, MultiplicationSource.KitchenUp))!,
        InGameEvent.None, startModifierInManager: true);

    /// <summary>
    /// Adds the boost and then accepts it by tapping the popup's button. The tap comes second, so
    /// that the modifier is already with the manager when it is handled.
    /// </summary>
    public static void StartBoost(Cast cast)
    {
        var boost = new PeriodicalModifierSaveLoadData("", "", "", "", 50, 1, ModifierType.CutValue, false, 20, 14, MultiplicationSource.WhatsCooking);
        cast.Get<IModifiersManager>().AddModifier(cast.Get<IModifiersFactory>().CreateModifier(boost)!, InGameEvent.None, startModifierInManager: true);
        cast.Get<CoffeeTimePopupViewModel>().CreateViewModelForAcceptButton().OnTap();
    }
}
