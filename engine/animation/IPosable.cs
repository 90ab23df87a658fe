namespace Sizzlecrest.Engine.Animation;

/// <summary>Something that an animator can move: a figure, or a tree of scene objects.</summary>
public interface IPosable
{
    /// <summary>Numbers the values of its poses.</summary>
    PoseMap Map { get; }

    /// <summary>The states that it knows.</summary>
    AnimatorPlan Plan { get; }

    /// <summary>Puts it into a pose.</summary>
    void Show(ReadOnlySpan<float> pose);
}
