using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Idle.Countries;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Events.Whatscooking.Screens;

/// <summary>The theatre of the minigame. It covers the restaurant and the menu, and leaves the balances, which pay, in sight.</summary>
public sealed class WhatsCookingView : Component
{
    private const int BehindCurtain = -1;

    /// <summary>What lies in front of the curtain by its place in the interface, but has to disappear behind it.</summary>
    public IReadOnlyList<SceneObject> Covered { get; set; } = [];

    /// <summary>An empty theatre: what belongs to it is made when the curtain falls for the first time.</summary>
    public static SceneObject Build() => Box().Named("WhatsCooking").Filling().With<TouchArea>().With<WhatsCookingView>().Hidden();

    public void ConstructWithInjection(WhatsCookingViewModel viewModel, ITravelAgency travelAgency) => viewModel.VisibleStream.Subscribe(isVisible =>
    {
        if (isVisible && Owner.Children.Count == 0)
        {
            Owner.Holding(
                WhatsCookingPotsView.Build(travelAgency.CurrentCountry).As(out var pots).Hidden(),
                WhatsCookingBonusView.Build(travelAgency.CurrentCountry).As(out var bonus).Hidden(),
                WhatsCookingSteamView.Build().As(out var steam),
                WhatsCookingAppearView.Build().As(out var curtain).Hidden());
            pots.Require<WhatsCookingPotsView>().SetViewModel(viewModel.Pots);
            bonus.Require<WhatsCookingBonusView>().SetViewModel(viewModel.Bonus);
            steam.Require<WhatsCookingSteamView>().SetViewModel(viewModel.Steam);
            curtain.Require<WhatsCookingAppearView>().SetViewModel(viewModel.Appear);
        }
        Owner.SetActive(isVisible);
    });

    protected override void OnEnable()
    {
        base.OnEnable();
        foreach (var covered in Covered)
            covered.Order = BehindCurtain;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        foreach (var covered in Covered)
            covered.InheritOrder();
    }
}
