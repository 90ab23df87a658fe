namespace Sizzlecrest.Engine.Animation;

/// <summary>Something that an animator can move: a figure, or a tree of scene objects.</summary>
public interface IPosable
{
    PoseMap Map { get; }

    AnimatorPlan Plan { get; }

    void Show(ReadOnlySpan<float> pose);
}
