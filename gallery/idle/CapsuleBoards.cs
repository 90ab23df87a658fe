using System.Reactive;
using System.Reactive.Linq;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Hud;

namespace Sizzlecrest.Gallery.Idle;

internal static class CapsuleBoards
{
    [Gallery("Capsules/CutValue")]
    private static SceneObject CutValue(Stage stage)
    {
        var boost = new OneBoost();
        stage.Injector = component => (component as ModifierCapsule)?.ConstructWithInjection(boost);
        return CutValueCapsule.Build().At(Align.Centre);
    }

    /// <summary>A boost of the chops that is running when the capsule comes.</summary>
    private sealed class OneBoost : IModifiersManager
    {
        private readonly CutValueModifier boost = new(
            "", "", "", 50, 20, 14, MultiplicationSource.WhatsCooking, "", new ResourcesLoader(), new MultiplicationManager());

        public bool IsCutValueModifierActive => true;

        public IObservable<bool> CutValueModifierActiveStream => Observable.Never<bool>();

        public bool IsPeriodicalModifierActive => true;

        public IObservable<Modifier> ModifierAddStream => Observable.Return<Modifier>(boost, Stage.Current.Scheduler);

        public IObservable<Modifier> ModifierRemoveStream => Observable.Never<Modifier>();

        public IObservable<Unit> InvestmentsIncomeBonusModifierTimeLeftExtendedSubject => Observable.Never<Unit>();

        public bool IsModifierActive(Type type) => type == typeof(CutValueModifier);

        public void AddModifier(Modifier modifier, InGameEvent inGameEvent, bool startModifierInManager) { }
    }
}
