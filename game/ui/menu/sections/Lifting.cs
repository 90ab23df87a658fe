namespace Sizzlecrest.Ui.Menu.Sections;

/// <summary>
/// Draws something selected above its neighbours. A placeholder keeps its place among the siblings, at which it is still
/// laid out: nothing moves, however many of them are lifted, and they move with the others.
/// </summary>
internal sealed class Lifting(SceneObject lifted)
{
    private SceneObject? placeholder;

    public void SetLifted(bool lift)
    {
        if (lift)
            Lift();
        else if (placeholder is not null)
            Restore(placeholder);
    }

    private void Lift()
    {
        if (placeholder is null)
        {
            placeholder = new("Placeholder" + lifted.Name);
            placeholder.SetParent(lifted.Parent);
            placeholder.SiblingIndex = lifted.SiblingIndex;
            lifted.With<LayoutElement>(element => element.Placeholder = placeholder);
        }
        lifted.SiblingIndex = int.MaxValue;
    }

    private void Restore(SceneObject place)
    {
        lifted.Require<LayoutElement>().Placeholder = placeholder = null;
        lifted.SiblingIndex = place.SiblingIndex;
        place.DestroyNow();
    }
}
