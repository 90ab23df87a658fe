/*
 * Registers the builders of two managers that live as components on scene objects. Register passes
 * on the methods themselves, and each of them returns a new object that carries its manager.
 */
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Idle.Investments;

namespace Sizzlecrest.Idle;

/// <summary>The managers that need the scene's frames or fixed steps.</summary>
public static class IdleTemplates
{
    public static void Register(Templates templates)
    {
        // The path is the key under which the template is registered, so code that asks for the
        // manager has to use the same one.
        templates.Register("Singletons/TimeManager", TimeManager);
        templates.Register("Singletons/InvestmentsManager", InvestmentsManager);
    }

    private static SceneObject InvestmentsManager()
    {
        var made = new SceneObject("InvestmentsManager");
        made.Add<InvestmentsManager>();
        return made;
    }

    private static SceneObject TimeManager()
    {
        var made = new SceneObject("TimeManager");
        // The manager, the holder and the timers all sit on one scene object and so share its
        // lifetime. Each property of the holder gets a component of its own; a timer added to the
        // holder needs a line here too, or this builder leaves it unset.
        made.Add<TimeManager>(manager => manager.TimersHolder = made.Add<TimersHolder>(holder =>
        {
            holder.CharacterAnimatorTimer = made.Add<Timer>();
            holder.CharacterBlendsHandlerTimer = made.Add<Timer>();
            holder.CharacterCommentaryIdleTimer = made.Add<Timer>();
            holder.CharacterIdleTimer = made.Add<Timer>();
            holder.DisplayCommentaryTimer = made.Add<Timer>();
            holder.WhatsCookingTimer = made.Add<PauseCountingTimer>();
            holder.ServingPlatterTimer = made.Add<PauseCountingTimer>();
            holder.PhoneTimer = made.Add<PauseCountingTimer>();
            holder.SleepModeTimer = made.Add<Timer>();
            holder.InactivityTimer = made.Add<Timer>();
            holder.SpecialOrderTimer = made.Add<PauseCountingTimer>();
            holder.SpecialOrderInactivityTimer = made.Add<Timer>();
        }));
        return made;
    }
}
