using System.Collections;

namespace Sizzlecrest.Core.Common;

/// <summary>Runs routines for objects that are not scene components. They end with the scene that was active at the start.</summary>
public sealed class CoroutineRunner : Component
{
    private const string HostName = "_Coroutiner";

    /// <summary>The host of the active scene, made on first use.</summary>
    public static CoroutineRunner Instance
    {
        get
        {
            var scene = Stage.Current.Scenes.Active;
            var host = scene.Roots.FirstOrDefault(root => root.Name == HostName) ?? scene.Add(new SceneObject(HostName));
            return host.Get<CoroutineRunner>() ?? host.Add<CoroutineRunner>();
        }
    }

    public static Routine Start(IEnumerator routine) => Instance.StartRoutine(routine);

    public static void Stop(Routine? handle) => handle?.Stop();

    protected override void OnDestroy()
    {
        base.OnDestroy();
        StopAllRoutines();
    }
}
