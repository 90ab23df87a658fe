using Sizzlecrest.Account.Settings;
using Sizzlecrest.Events.Stars;
using Sizzlecrest.Idle.Countries.Popups;
using Sizzlecrest.Idle.Hud;
using Sizzlecrest.Progress.Missions;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Composition;

/// <summary>What features put at the top of the screen, with a line for each. Whatever hides there makes room for the next.</summary>
public static class HudContents
{
    /// <summary>Round buttons at the right edge, from top to bottom. The gear is the first one: it stands in the corner, and the guide leaves it open.</summary>
    public static SceneObject[] Buttons() =>
    [
        SignButton(out _, "gear").Named("SettingsButton").With<SettingsButton>(),
        SignButton(out _, "plane").Named("TravelButton").With<TravelButtonController>(),
    ];

    /// <summary>What is going on, below the balances from top to bottom.</summary>
    public static SceneObject[] Capsules() =>
    [
        MissionCapsule.Build().Hidden(),
        CutValueCapsule.Build().Hidden(),
        InvestmentsCapsule.Build().Hidden(),
        StarsUnclochedBannersPooler.Build(),
    ];
}
