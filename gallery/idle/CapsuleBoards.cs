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

    public static void StartBoost(Cast cast)
    {
        var boost = new PeriodicalModifierSaveLoadData("", "", "", "", 50, 1, ModifierType.CutValue, false, 20, 14, MultiplicationSource.WhatsCooking);
        cast.Get<IModifiersManager>().AddModifier(cast.Get<IModifiersFactory>().CreateModifier(boost)!, InGameEvent.None, startModifierInManager: true);
        cast.Get<CoffeeTimePopupViewModel>().CreateViewModelForAcceptButton().OnTap();
    }
}
