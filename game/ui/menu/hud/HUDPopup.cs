using System.Numerics;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui.Restaurant;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Ui.Menu.Hud;

/// <summary>The bubble that explains what was tapped. Any press elsewhere closes it.</summary>
public sealed class HUDPopup : UIElement
{
    /// <summary>Kept free at the sides, as a share of the screen's width.</summary>
    private const float PaddingByScreenWidth = .02f;

    /// <summary>Room for the arrow.</summary>
    private const float Gap = 44;

    /// <summary>The arrow keeps this far from the rounded corners.</summary>
    private const float Corner = 100;

    private Occupancy restaurant = null!;
    private HUDInfo? currentTrigger;

    public Label TextHolder { get; set; } = null!;

    /// <summary>Points at what is explained.</summary>
    public UiRect ArrowIndicator { get; set; } = null!;

    public void ConstructWithInjection(Occupancy restaurant) => this.restaurant = restaurant;

    /// <summary>A second tap on the same element closes the bubble again.</summary>
    public void OpenHudPopup(string info, HUDInfo newTrigger)
    {
        if (currentTrigger == newTrigger && Owner.IsActive)
        {
            CloseHudPopup();
            return;
        }
        currentTrigger = newTrigger;
        TextHolder.Text = info;
        Owner.SetActive(true);
        UiRect.LayOutNow();
        PlaceBelow(newTrigger.Owner.Require<UiRect>());
        Owner.Require<Animator>().Play("Show");
    }

    public void CloseHudPopup() => Owner.SetActive(false);

    protected override void OnEnable()
    {
        base.OnEnable();
        Stage.Touches.Pressed += CloseUnlessInfo;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Stage.Touches.Pressed -= CloseUnlessInfo;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        // The balances themselves stay in sight before the curtain.
        if (restaurant.Has(Occupant.Mirror | Occupant.Pots | Occupant.Sky))
            CloseHudPopup();
    }

    /// <summary>The bubble stays on the screen, whatever it explains; its arrow stays where it points.</summary>
    private void PlaceBelow(UiRect trigger)
    {
        var corners = trigger.WorldCorners;
        var target = Owner.Parent!.ToLocal((corners.LowerLeft + corners.LowerRight) / 2);
        // What hangs below a balance stays in sight.
        var lowest = Owner.Parent!.ToLocal(trigger.Owner.GetInParents<HUD>()!.Owner.Require<UiRect>().WorldCorners.LowerLeft).Y;
        var reach = Canvas.Width * (.5f - PaddingByScreenWidth) - UiRect.Width / 2;
        Owner.LocalPosition = new Vector2(Math.Clamp(target.X, -reach, reach), Math.Min(target.Y, lowest) - Gap);
        var arrow = Math.Clamp(target.X - Owner.LocalPosition.X, Corner - UiRect.Width / 2, UiRect.Width / 2 - Corner);
        ArrowIndicator.AnchoredPosition = new Vector2(arrow, ArrowIndicator.AnchoredPosition.Y);
    }

    private void CloseUnlessInfo(TouchArea? pressed)
    {
        // Another element answers itself, when the finger is lifted; a button on it leads elsewhere.
        if (pressed?.Owner.Get<HUDInfo>() is null)
            CloseHudPopup();
    }
}
