namespace Sizzlecrest.Tutorial.Screen;

/// <summary>Hands that show what to do with a finger.</summary>
public sealed class TutorialHands
{
    public TutorialExtra TapThreeTimes() => throw new NotImplementedException();

    public TutorialExtra SwipeOverPots() => throw new NotImplementedException();
}
