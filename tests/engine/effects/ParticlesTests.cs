/*
 * Plays one short effect for twelve frames of .1 seconds and checks how many particles live after
 * each and that Ended is raised a single time.
 */
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Effects;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Engine.Effects;

public sealed class ParticlesTests : StageTest
{
    [Fact]
    public void An_effect_ends_once_when_its_last_particle_is_gone()
    {
        var ended = 0;
        var particles = new Particles { Look = new() { Pictures = [stage.Assets.Picture("TextSprites/coin")], LifeTime = .5f }, Burst = 3, Rate = 10, Duration = .4f };
        particles.Ended += () => ended++;
        stage.Scenes.Lasting.Add(new SceneObject("effect")).Attach(particles);
        particles.Play();

        var counts = new List<int>();
        for (var i = 0; i < 12; i++)
        {
            stage.RunFrame(.1);
            counts.Add(particles.Count);
        }
        // The burst of 3 and one more in each frame, as 10 a second make 1 in .1 seconds.
        Assert.Equal([4, 5, 6, 7], counts[..4]);
        // Particles stop coming after .4 seconds and live for .5, so 1.2 seconds outlast them.
        Assert.Equal((0, 1, false), (counts[^1], ended, particles.IsPlaying));
    }
}
