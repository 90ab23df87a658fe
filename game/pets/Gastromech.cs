/*
 * Describes a robot that walks, dances and races in a circle, and breaks off for a trick or a
 * flight when tapped. Tricks lead back to "walk", flights do so through "land". Equip makes the
 * dust and the exhaust that the clips' events throw, and OnStart sets the first direction before
 * the base starts.
 */
using Sizzlecrest.Engine.Effects;
using Sizzlecrest.Pets.Behaviour;
using static Sizzlecrest.Pets.Behaviour.Next;

namespace Sizzlecrest.Pets;

/// <summary>A kitchen robot with a trick for every tap, and a flight for two. Nobody needs to ask: left alone it dances, and races about.</summary>
public sealed class Gastromech : PetController
{
    /// <summary>
    /// Wanted before "zap", "show off" and "bake". The way to the wall and the flights do without
    /// it.
    /// </summary>
    private const float RoomForTricks = 150;

    private Particles dust = null!;
    private Particles exhaust = null!;

    public Gastromech() : base("Gastromech", start: "walk")
    {
        // One tap draws one of four tricks, a second tap one of two flights.
        Next[] tricks = [OneOf("go to wall", To("zap").After(LookInside), To("show off").After(LookInside), To("bake").After(LookInside)), OneOf("leave", "take off")];
        // The callbacks read dust and exhaust only when an event of the clip comes, so the fields
        // may still be empty while the table is built. Tricks and flights have no answers to taps
        // and run their course.
        States = new()
        {
            ["walk"] = new GastromechWalkState().For(10, 20).TapsBeforeEnd(tricks).On("step", () => dust.Throw(3)).Then("dance"),
            ["crouch"] = Play("idle_start").TapsBeforeEnd(tricks).Then("doze"),
            ["doze"] = Play("idle").TapsBeforeEnd(tricks).Then("stand up"),
            ["stand up"] = Play("standup").TapsBeforeEnd(tricks).Then("walk"),
            ["dance"] = Play("dance").TapsBeforeEnd(tricks).Then("race"),
            ["race"] = new GastromechRaceState().For(10, 20).TapsBeforeEnd(tricks).On("puff", () => exhaust.Throw(1)).On("skid", () => dust.Throw(2)).Then("walk"),

            ["zap"] = Play("laser").Then("walk"),
            ["show off"] = Play("hologram").Then("walk"),
            ["bake"] = Play("generate_food").On("serve", () => GastromechTemplates.Cake(this)).Then("walk"),
            ["go to wall"] = new GastromechWayToWallState().Then("hack"),
            ["hack"] = Play("hacking").On("project", () => GastromechTemplates.Hologram(this)).Then("walk"),

            ["leave"] = Play("fly_start").Then("fly out"),
            ["fly out"] = RunOutOfScreen("fly", boundOffset: 80).Then("fly in"),
            ["fly in"] = Walk("fly", boundOffset: 80).For(.4f, 8).Then("land"),
            ["take off"] = Play("fly_start").Then("rise"),
            ["rise"] = new GastromechRiseState().Then("land"),
            ["land"] = Play("fly_landing").Then("walk"),
        };
    }

    protected override void Equip(SceneObject pet)
    {
        base.Equip(pet);
        (dust, exhaust) = (GastromechTemplates.Dust(pet), GastromechTemplates.Exhaust(pet));
    }

    /// <summary>Takes the longer way across the room: whoever has just chosen it shall see it for a while.</summary>
    protected override void OnStart()
    {
        // No room is as wide as this, so the wall ahead counts as too near wherever the robot
        // stands.
        Movement.TurnFromWall(float.MaxValue);
        base.OnStart();
    }

    private void LookInside() => Movement.TurnFromWall(RoomForTricks);
}
