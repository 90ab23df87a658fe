using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui.Menu.Cards;

namespace Sizzlecrest.Ui.Menu.Hud;

/// <summary>Goes while a card as high as the room, or a bubble, covers nearly all of it: a corner would look out beside them.</summary>
public sealed class HiddenBehindCard : Component
{
    private const float Seconds = .12f;
    private Group group = null!;

    /// <summary>Holds the menu's cards.</summary>
    public SceneObject Cards { get; set; } = null!;

    public HUDPopup Bubble { get; set; } = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        group = Owner.Add<Group>();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        var step = Stage.Time.Delta / Seconds;
        group.Alpha = Math.Clamp(group.Alpha + (IsCovered() ? -step : step), 0, 1);
    }

    private bool IsCovered()
    {
        if (Bubble.Owner.IsActive)
            return true;
        for (var i = 0; i < Cards.Children.Count; i++)
        {
            if (Cards.Children[i] is { ActiveSelf: true } card && card.Get<MenuCardView>() is { Fit.IsFull: true })
                return true;
        }
        return false;
    }
}
