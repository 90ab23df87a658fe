namespace Sizzlecrest.Tutorial.Screen;

/// <summary>Darkens the screen, but for one thing that stays bright and can be touched.</summary>
public sealed class TutorialScreenDimmer
{
    public TutorialExtra DimWhole() => throw new NotImplementedException();

    public TutorialExtra DimAround(string rootName, string? partName = null) => throw new NotImplementedException();

    public TutorialExtra DimAroundCell(string cellName) => throw new NotImplementedException();
}
