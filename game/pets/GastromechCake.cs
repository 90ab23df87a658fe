using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Pets;

/// <summary>A cake that nobody picks up: after a while it fades.</summary>
internal sealed class GastromechCake : Component
{
    private const float Fading = .5f;
    private float lifeTime = 3;

    protected override void OnFrame()
    {
        base.OnFrame();
        lifeTime -= Stage.Time.Delta;
        Owner.Require<Group>().Alpha = Math.Clamp(lifeTime / Fading, 0, 1);
        if (lifeTime < 0)
            Owner.Destroy();
    }
}
