using System.Numerics;

namespace Sizzlecrest.Core.Common;

/// <summary>A smooth curve through all points but the first and the last, which only steer its ends.</summary>
public sealed class CatmullRomSpline(Vector2[] points, float duration)
{
    private readonly float timeForOnePoint = duration / (points.Length - 3);

    /// <param name="progress">Seconds from 0 to the whole duration.</param>
    public Vector2 GetPosition(float progress)
    {
        var segment = Math.Clamp((int)(progress / timeForOnePoint), 0, points.Length - 4);
        return GetPosition(segment + 1, (progress - segment * timeForOnePoint) / timeForOnePoint);
    }

    /// <summary>A place between a point and the next one; the time runs from 0 to 1.</summary>
    public Vector2 GetPosition(int currentPointIndex, float time) => GetPositionOnSpline(
        time, points[currentPointIndex - 1], points[currentPointIndex], points[currentPointIndex + 1], points[currentPointIndex + 2]);

    public static Vector2 GetPositionOnSpline(float t, Vector2 p0, Vector2 p1, Vector2 p2, Vector2 p3) => .5f * (
        2 * p1
        + (p2 - p0) * t
        + (2 * p0 - 5 * p1 + 4 * p2 - p3) * (t * t)
        + (-p0 + 3 * p1 - 3 * p2 + p3) * (t * t * t));
}
