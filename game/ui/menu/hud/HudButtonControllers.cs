using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Ui.Menu.Hud;

/// <summary>The button beside a balance: it leads to the place of the menu where there is more.</summary>
public abstract class HudButtonController(FocusableElementType elementType, FocusableMenuSection section, int elementId) : UIElement
{
    private FocusingCenter focusingCenter = null!;

    public void ConstructWithInjection(FocusingCenter focusingCenter) => this.focusingCenter = focusingCenter;

    protected override void OnCreate()
    {
        base.OnCreate();
        Owner.Require<Button>().Clicks.Subscribe(_ =>
        {
            // As long as there is no such place, the balance at least says what it is for.
            if (!focusingCenter.FocusMenuItem(elementType, section, elementId))
                Owner.GetInParents<HUDInfo>()?.Explain();
        });
    }
}

/// <summary>Leads to the coffee boost, the fastest way to coins.</summary>
public sealed class AddCoinsButtonController() : HudButtonController(FocusableElementType.Cell, FocusableMenuSection.KitchenUps, CoffeeBoost)
{
    private const int CoffeeBoost = 6;
}

/// <summary>Leads to the star store.</summary>
public sealed class AddStarsButtonController()
    : HudButtonController(FocusableElementType.Section, FocusableMenuSection.Store, (int)FocusableMenuSection.Store);
