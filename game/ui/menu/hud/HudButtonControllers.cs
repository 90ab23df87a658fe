using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Ui.Menu.Hud;

/// <summary>Makes the button on its object do one thing.</summary>
public abstract class HudButtonController : UIElement
{
    protected override void OnCreate()
    {
        base.OnCreate();
        Owner.Require<Button>().Clicks.Subscribe(_ => OnTap());
    }

    protected abstract void OnTap();
}

/// <summary>Leads to the coffee boost, the fastest way to coins.</summary>
public sealed class AddCoinsButtonController : HudButtonController
{
    private const int CoffeeBoost = 6;
    private FocusingCenter focusingCenter = null!;

    public void ConstructWithInjection(FocusingCenter focusingCenter) => this.focusingCenter = focusingCenter;

    protected override void OnTap() => focusingCenter.FocusMenuItem(FocusableElementType.Cell, FocusableMenuSection.KitchenUps, CoffeeBoost);
}

/// <summary>Leads to the star store.</summary>
public sealed class AddStarsButtonController : HudButtonController
{
    private FocusingCenter focusingCenter = null!;

    public void ConstructWithInjection(FocusingCenter focusingCenter) => this.focusingCenter = focusingCenter;

    protected override void OnTap() =>
        focusingCenter.FocusMenuItem(FocusableElementType.Section, FocusableMenuSection.Store, (int)FocusableMenuSection.Store);
}
