using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Text;

namespace Sizzlecrest.Ui.Menu.Tabs;

/// <summary>A red spot on a tab: how many things in its card the player can have for the first time.</summary>
public abstract class TabNews : Component
{
    private const float SecondsBetweenLooks = .25f;
    private double nextLook;
    private int shown;

    public SceneObject Badge { get; set; } = null!;

    public Label CountLabel { get; set; } = null!;

    protected abstract int Count();

    protected override void OnFrame()
    {
        base.OnFrame();
        if (Stage.Time.Now < nextLook)
            return;
        nextLook = Stage.Time.Now + SecondsBetweenLooks;
        var count = Count();
        if (count == shown)
            return;
        CountLabel.Text = $"{count}";
        Badge.SetActive(count > 0);
        if (count > shown)
            Badge.Require<Animator>().Play("Show");
        shown = count;
    }
}
