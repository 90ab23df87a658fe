using System.Numerics;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Idle.Chopping;

public interface IVegetableSliceSpawner
{
    void SpawnVegetableSlice(Action? onDestinationReached);
}

/// <summary>Slices of the country's vegetable jump off the board and drop beside it.</summary>
public sealed class VegetableSliceSpawner : Component, IVegetableSliceSpawner
{
    private const float MovementDuration = .45f;
    private const float LowestJump = 10;

    public SceneObject SpawnPositionObject { get; set; } = null!;

    public Raster SlicePicture { get; set; } = null!;

    /// <summary>The pool of this object's <see cref="ObjectPooler"/> that holds the slices.</summary>
    public int SlicePool { get; set; } = 1;

    /// <summary>How far the top of the jump lies to the side (in all), and its greatest height.</summary>
    public Vector2 MiddlePointDispersion { get; set; } = new(50, 120);

    /// <summary>How far to the side and down a slice lands at least.</summary>
    public Vector2 EndPointMin { get; set; } = new(130, 30);

    /// <summary>How much further it may land.</summary>
    public Vector2 EndPointDispersion { get; set; } = new(120, 60);

    public void SpawnVegetableSlice(Action? onDestinationReached)
    {
        if (Owner.Require<ObjectPooler>().GetPooledObject(SlicePool) is not { } slice)
        {
            Log.Error("Pooler is out of vegetable slice.");
            return;
        }
        slice.Require<PictureDrawing>().Picture = SlicePicture;
        slice.Require<VegetableSlice>().Fly(Way(SpawnPositionObject.Position), MovementDuration, () =>
        {
            slice.SetActive(false);
            onDestinationReached?.Invoke();
        });
    }

    private Vector2[] Way(Vector2 start)
    {
        var side = RandomExtension.RandomSign();
        var end = start + new Vector2(side, -1) * (EndPointMin + EndPointDispersion * new Vector2(Stage.Random.NextSingle(), Stage.Random.NextSingle()));
        var top = new Vector2(
            (start.X + end.X) / 2 + (Stage.Random.NextSingle() - .5f) * MiddlePointDispersion.X,
            start.Y + float.Lerp(LowestJump, MiddlePointDispersion.Y, Stage.Random.NextSingle()));
        return [start, start, top, end, end];
    }
}
