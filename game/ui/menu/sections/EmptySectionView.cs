namespace Sizzlecrest.Ui.Menu.Sections;

/// <summary>Fills a place in a section that has nothing to choose from yet.</summary>
public sealed class EmptySectionView : OneTypeElementSectionView
{
    protected override void AddContent() { }

    protected override void InstantiateElement(int elementId) { }

    protected override string GetNamePrefix() => "";
}
