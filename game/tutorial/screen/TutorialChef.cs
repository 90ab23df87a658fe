namespace Sizzlecrest.Tutorial.Screen;

public enum TutorialChefAppearFrom
{
    Bottom,
    Side,
}

/// <summary>The little chef who shows the player around.</summary>
public sealed class TutorialChef
{
    public TutorialExtra PointAt(TutorialChefAppearFrom from, string rootName, string? partName = null) => throw new NotImplementedException();

    public TutorialExtra Welcome() => throw new NotImplementedException();

    public TutorialExtra Chop() => throw new NotImplementedException();
}
