namespace Sizzlecrest.Ui.Menu.Hud;

/// <summary>Something of the HUD that explains itself when it is tapped.</summary>
public sealed class HUDInfo : Component
{
    private HUDBlocker hudBlocker = null!;

    /// <summary>The term of the explanation.</summary>
    public string InfoTag { get; set; } = "";

    public void ConstructWithInjection(HUDBlocker hudBlocker) => this.hudBlocker = hudBlocker;

    protected override void OnCreate()
    {
        base.OnCreate();
        Owner.Require<TouchArea>().Click += _ => Explain();
    }

    public void Explain()
    {
        if (hudBlocker.ShouldHandleInput)
            Owner.GetInParents<HUD>()!.Popup.OpenHudPopup(Translations.Get(InfoTag), this);
    }
}
