namespace Sizzlecrest.Engine.Animation;

internal readonly record struct Key(double Time, float Value, Ease Ease);

/// <summary>The keys of one value of one part.</summary>
internal sealed class KeyRow(int number, bool isSwitched, double late, Key[] keys)
{
    public void Write(double time, double loop, float[] pose) => pose[number] = At(time, loop);

    public void Rest(PoseMap map, float[] pose) => pose[number] = map.Rest[number];

    /// <summary>Adds this row's share of the way from rest to a pose that begins at rest. What can't be mixed is the leader's.</summary>
    public void Mix(double time, double loop, float share, bool leads, PoseMap map, float[] pose)
    {
        if (!isSwitched)
            pose[number] += (At(time, loop) - map.Rest[number]) * share;
        else if (leads)
            pose[number] = At(time, loop);
    }

    private float At(double time, double loop)
    {
        time -= late;
        if (loop > 0)
            time -= Math.Floor(time / loop) * loop;
        if (time < keys[0].Time)
            return keys[0].Value;
        for (var i = 1; i < keys.Length; i++)
        {
            ref readonly var next = ref keys[i];
            if (time >= next.Time)
                continue;
            ref readonly var last = ref keys[i - 1];
            if (isSwitched)
                return last.Value;
            var share = (float)((time - last.Time) / (next.Time - last.Time));
            return last.Value + (next.Value - last.Value) * next.Ease.At(share);
        }
        return keys[^1].Value;
    }
}
