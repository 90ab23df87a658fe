using System.Collections;
using System.Numerics;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Ui.Menu.Tabs;

/// <summary>Slides the tab bar out of the screen while anybody wants the room, and back when nobody does.</summary>
public sealed class TabBarShowView : Component
{
    private const float AnimationDuration = .3f;
    private UiRect? uiRect;
    private Routine? slide;
    private float shownY;
    private bool isHiddenByBoost;
    private bool isHiddenByOthers;

    /// <summary>Hidden, or on the way there.</summary>
    public bool IsHidden => isHiddenByBoost || isHiddenByOthers;

    /// <summary>The tab of an open card rises above the bar, and has to go too.</summary>
    private float Target => IsHidden ? shownY - uiRect!.Height - TabBarTemplates.Rise : shownY;

    public void Follow(Occupancy restaurant)
    {
        uiRect = Owner.Require<UiRect>();
        shownY = uiRect.AnchoredPosition.Y;
        restaurant.Watch(Occupant.Chops).Subscribe(isBoosted => Change(ref isHiddenByBoost, isBoosted));
    }

    /// <summary>For whoever hides the bar for other reasons than a boost, and shows it again.</summary>
    public void HideTabBar(bool shouldHide) => Change(ref isHiddenByOthers, shouldHide);

    /// <summary>Nothing slides while the menu is switched off.</summary>
    protected override void OnEnable()
    {
        base.OnEnable();
        if (uiRect is not null)
            MoveTo(Target);
    }

    private void Change(ref bool reason, bool isGiven)
    {
        var wasHidden = IsHidden;
        reason = isGiven;
        if (IsHidden == wasHidden)
            return;
        slide?.Stop();
        slide = StartRoutine(SlideTo(Target));
    }

    private IEnumerator SlideTo(float target)
    {
        var start = uiRect!.AnchoredPosition.Y;
        for (var time = 0f; time < AnimationDuration; time += Stage.Time.Delta)
        {
            MoveTo(float.Lerp(start, target, Ease.Smooth.At(time / AnimationDuration)));
            yield return null;
        }
        MoveTo(target);
    }

    private void MoveTo(float y) => uiRect!.AnchoredPosition = new Vector2(uiRect.AnchoredPosition.X, y);
}
