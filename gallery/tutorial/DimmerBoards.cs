using System.Reactive.Linq;
using Sizzlecrest.Composition;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Events.Whatscooking.Screens;
using Sizzlecrest.Gallery.Events;
using Sizzlecrest.Idle.Restaurant;
using Sizzlecrest.Tutorial;
using Sizzlecrest.Tutorial.Screen;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Menu;

namespace Sizzlecrest.Gallery.Tutorial;

/// <summary>The dark screen of the tutorial, with what stays bright in it.</summary>
internal static class DimmerBoards
{
    [Gallery("Tutorial/Dimmer")]
    private static SceneObject Whole(Stage stage) => Show(stage, (_, dimmer) => dimmer.DimWhole());

    [Gallery("Tutorial/Dimmer", "tab")]
    private static SceneObject Tab(Stage stage) => Show(stage, (_, dimmer) => dimmer.DimAround("InvestmentsTabBarItem"));

    [Gallery("Tutorial/Dimmer", "cell")]
    private static SceneObject Cell(Stage stage) => Show(stage, (_, dimmer) => dimmer.DimAround("InvestmentCell0"), card: 1);

    [Gallery("Tutorial/Dimmer", "button")]
    private static SceneObject Button(Stage stage) => Show(stage, (cast, dimmer) =>
    {
        cast.Get<FreeInvestmentButton>().OfferOnline().Subscribe();
        return dimmer.DimAround("InvestmentCell0", "ButtonOnline");
    }, card: 1);

    [Gallery("Tutorial/Dimmer", "income")]
    private static SceneObject Income(Stage stage) => Show(stage, (_, dimmer) => dimmer.DimAround("InvestmentCell0", "OnlineInfo"), card: 1);

    /// <summary>As soon as the curtain has risen.</summary>
    [Gallery("Tutorial/Dimmer", "pots")]
    private static SceneObject Stove(Stage stage) => Show(stage, (cast, dimmer) =>
    {
        var game = cast.Get<WhatsCookingViewModel>();
        game.OpenCloseAnimationFinishStream.Take(1).Subscribe(_ => dimmer.DimAround("WhatsCooking", "Pots").Show.Subscribe());
        game.Show(PotBoards.Round(cast));
        return null;
    });

    [Gallery("Tutorial/Cover")]
    private static SceneObject Cover(Stage stage) => Show(stage, (cast, _) =>
    {
        cast.Get<BlockingCovers>().Cover("CheferyCell", "CheferyCellUpgradeButton", Look.Buy, "NOT YET").Subscribe();
        return null;
    }, card: 0);

    private static SceneObject Show(Stage stage, Func<Cast, TutorialScreenDimmer, TutorialExtra?> show, int? card = null)
    {
        var cast = new Cast(bind =>
        {
            bind.New<TutorialObjectFinder>();
            bind.New<FreeInvestmentButton>();
            bind.New<BlockingCovers>();
        }, coins: 120, stars: 1);
        var ui = MainSceneUi.Build();
        ui.Require<MainSceneUi>().TappingSpeed.SetCurrentTapPerSecond(0);
        var dimmer = TutorialScreenDimmer.Build();
        dimmer.SetParent(ui.Require<MainSceneUi>().TutorialRoot);
        // Until then the cards are built.
        ui.Then(() =>
        {
            if (card is { } id)
                ui.Require<GUIController>().MenuViewModel!.EnableCardWithId(id);
            show(cast, dimmer.Require<TutorialScreenDimmer>())?.Show.Subscribe();
        }, frames: 20);
        return new SceneObject("DimmerBoard", RestaurantScene.Build(stage, Country.italy), ui);
    }
}
