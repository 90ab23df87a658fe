/*
 * Builds and steers a cloud that is a child of the pet in the scene, yet keeps a place of its own.
 * Build must come first, since it makes the particles and attaches this component to the holder.
 * SpawnCloud then notes a place, and OnPose puts the holder back there until Carry lets it move
 * with its parent. AnimateCloudDestroy fixes the place once more, for the puffs.
 */
using System.Numerics;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Effects;
using Sizzlecrest.Pets.Behaviour;

namespace Sizzlecrest.Pets;

/// <summary>A cloud that rains sugar sprinkles. It stays where it has formed, whatever the unicorn does, until it has to carry it.</summary>
public sealed class UnicornCloudController : Component
{
    /// <summary>Where it forms, seen from the unicorn.</summary>
    public const float Ahead = 130;

    public const float Above = 90;

    private const string Folder = "Rigs/UnicornCloud/";
    private readonly SceneObject cloud = new("Cloud");
    private Particles rain = null!;
    private Particles puffs = null!;
    private Vector2 place;
    private bool carriesUnicorn;

    /// <summary>The cloud, still unseen, with its parts behind and in front of the unicorn.</summary>
    public SceneObject Build()
    {
        var holder = new SceneObject("CloudHolder");
        var assets = Stage.Current.Assets;
        rain = Child("Rain", order: -2).Attach(new Particles
        {
            Rate = 22,
            Loops = true,
            Look = new()
            {
                Pictures = [.. Enumerable.Range(1, 4).Select(n => assets.Picture($"{Folder}sprinkle-{n}"))],
                Scale = (.3f, .42f),
                Area = new(84, 6),
                Speed = 0,
                Gravity = new(0, -520),
                Spin = (-300, 300),
                LifeTime = (.6f, .64f),
                FadeIn = .1f,
                FadeOut = .12f,
            },
        });
        var figure = cloud.Add<RigDrawing>().Use(Folder + "unicorncloud");
        // Build is meant for one call: a second would subscribe OnClipEnd again.
        cloud.Add<RigPlayer>(player => player.Completed += OnClipEnd);
        cloud.Order = -1;
        cloud.SetParent(holder);
        var front = Child("Front", order: 1);
        front.Attach(new RigFront { Figure = figure });
        puffs = Child("Puffs", order: 2).Attach(new Particles
        {
            Burst = 14,
            Duration = 0,
            Look = new() { Pictures = [assets.Picture(Folder + "puff")], Scale = (.3f, .6f), Area = new(90, 24), Speed = (30, 110), Drag = .8f, LifeTime = (.4f, .7f), EndScale = .3f },
        });
        // Switches off the figure alone. Rain and puffs hang on the holder, so the puffs can still
        // play after AnimateCloudDestroy has hidden the cloud.
        cloud.SetActive(false);
        holder.Attach(this);
        return holder;

        SceneObject Child(string name, int order)
        {
            var child = new SceneObject(name) { Order = order };
            child.SetParent(holder);
            return child;
        }
    }

    /// <summary>Forms ahead of the unicorn.</summary>
    public void SpawnCloud()
    {
        carriesUnicorn = false;
        Owner.LocalPosition = new(Ahead, Above);
        // Read after LocalPosition is set, which turns the offset from the unicorn into a fixed
        // place.
        place = Owner.Position;
        cloud.SetActive(true);
        cloud.Require<RigPlayer>().Play("sleep_cloud_appear");
    }

    /// <summary>Goes where the unicorn goes, which lies in its middle.</summary>
    public void Carry(PetController unicorn)
    {
        // The unicorn moves first, because the holder moves with it. With the cloud at 230 and the
        // unicorn at 225, the other order would leave the cloud at 235.
        unicorn.X = place.X;
        Owner.Position = place;
        carriesUnicorn = true;
    }

    /// <summary>Goes up in puffs.</summary>
    public void AnimateCloudDestroy()
    {
        (carriesUnicorn, place) = (false, Owner.Position);
        rain.Stop();
        cloud.SetActive(false);
        puffs.Play();
    }

    protected override void OnPose()
    {
        base.OnPose();
        if (!carriesUnicorn)
            Owner.Position = place;
    }

    private void OnClipEnd(string clip)
    {
        // Without this test, the end of any other clip would start the sleeping clip and the rain
        // again.
        if (clip != "sleep_cloud_appear")
            return;
        cloud.Require<RigPlayer>().Play("sleep_cloud_sleeping");
        rain.Play();
    }
}
