using System.Collections;
using System.Reactive.Linq;
using Sizzlecrest.Engine;

namespace Sizzlecrest.Gallery;

/// <summary>What a board does by itself.</summary>
internal static class Cue
{
    /// <summary>Does something as soon as the object has its services, or some frames later.</summary>
    public static SceneObject Then(this SceneObject shape, Action act, int frames = 0)
    {
        shape.Add<Waiting>(waiting => (waiting.Act, waiting.Frames) = (act, frames));
        return shape;
    }

    /// <summary>Does something after some seconds, also to what isn't shown yet.</summary>
    public static void Later(this SceneObject shape, double seconds, Action act) =>
        Observable.Timer(TimeSpan.FromSeconds(seconds), Stage.Current.Scheduler).Where(_ => !shape.IsDestroyed).Subscribe(_ => act());

    private sealed class Waiting : Component
    {
        public Action Act { get; set; } = null!;

        public int Frames { get; set; }

        protected override void OnStart()
        {
            base.OnStart();
            StartRoutine(Wait());
        }

        private IEnumerator Wait()
        {
            for (var frame = 0; frame < Frames; frame++)
                yield return null;
            Act();
        }
    }
}
