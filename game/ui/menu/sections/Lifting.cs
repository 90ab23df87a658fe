using System.Numerics;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Ui;

namespace Sizzlecrest.Ui.Menu.Sections;

/// <summary>
/// Draws something selected above its neighbours. A placeholder keeps its place in the layout and among the siblings,
/// so nothing else moves, however many of them are lifted.
/// </summary>
internal sealed class Lifting(SceneObject lifted)
{
    private readonly UiRect rect = lifted.Require<UiRect>();
    private SceneObject? placeholder;
    private int indexInHierarchy;
    private bool isLifted;

    public void SetLifted(bool lift)
    {
        if (lift)
            Lift();
        else if (isLifted)
            Restore();
    }

    private void Lift()
    {
        var parent = lifted.Parent!;
        if (!isLifted)
        {
            indexInHierarchy = lifted.SiblingIndex;
            HoldToTheTop();
            lifted.With<LayoutElement>(element => element.IgnoresLayout = true);
            placeholder ??= MakePlaceholder();
            placeholder.Require<UiRect>().Size = rect.Size;
            placeholder.SetParent(parent);
            placeholder.SiblingIndex = indexInHierarchy;
            placeholder.SetActive(true);
        }
        isLifted = true;
        lifted.SiblingIndex = parent.Children.Count;
    }

    private void Restore()
    {
        isLifted = false;
        placeholder!.SetActive(false);
        placeholder.SetParent(lifted);
        lifted.Require<LayoutElement>().IgnoresLayout = false;
        lifted.SiblingIndex = indexInHierarchy;
    }

    private SceneObject MakePlaceholder()
    {
        var made = Shapes.Make("Placeholder" + lifted.Name, []).Hidden();
        made.SetParent(lifted);
        return made;
    }

    /// <summary>Lists grow downwards: what no layout holds would move with their middle.</summary>
    private void HoldToTheTop()
    {
        // A cell may be selected in the frame that made it.
        rect.LayOutNow();
        var area = rect.Area;
        var place = area with { X = area.X + lifted.LocalPosition.X, Y = area.Y + lifted.LocalPosition.Y };
        rect.AnchorMin = rect.AnchorMax = new Vector2(0, 1);
        rect.Place(place);
    }
}
