using System.Reactive.Linq;
using Sizzlecrest.Composition;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Gallery.Events;
using Sizzlecrest.Idle.Restaurant;
using Sizzlecrest.Localization;
using Sizzlecrest.Tutorial;
using Sizzlecrest.Tutorial.Screen;
using Sizzlecrest.Ui.Menu;

namespace Sizzlecrest.Gallery.Tutorial;

/// <summary>The little chef in front of a real menu, without a script that sends him.</summary>
internal static class GuideBoards
{
    [Gallery("Tutorial/Welcome")]
    private static SceneObject Welcome(Stage stage) => Show(stage, null, guide =>
    [
        guide.Dimmer.DimWhole(), guide.Chef.Welcome(),
        guide.Popup.Tell(TutorialPopupPlacement.Middle, ScriptLocalization.TUTORIAL_SECTION_WELCOME.WELCOME_CHEF_CONTENT, ScriptLocalization.GENERAL.YAY.ToUpperInvariant(),
            ScriptLocalization.TUTORIAL_SECTION_WELCOME.WELCOME_CHEF_TITLE),
    ]);

    [Gallery("Tutorial/Tapping")]
    private static SceneObject Tapping(Stage stage) => Show(stage, null, guide =>
    [
        guide.Dimmer.DimWhole(), guide.Chef.Chop(), guide.Hands.TapThreeTimes(),
        guide.Popup.Tell(TutorialPopupPlacement.Middle, ScriptLocalization.TUTORIAL_SECTION_TAPPING.CHEF_SAD_COMMENT_TAP_TO_EARN, ScriptLocalization.GENERAL.OKAY.ToUpperInvariant()),
    ]);

    [Gallery("Tutorial/Tab")]
    private static SceneObject Investments(Stage stage) => PointAtTab(stage, "InvestmentsTabBarItem", ScriptLocalization.TUTORIAL_SECTION_INVESTMENT_ONLINE.OPEN_INVESTMENTS_MENU_CONTENT);

    [Gallery("Tutorial/Tab", "first")]
    private static SceneObject Upgrades(Stage stage) => PointAtTab(stage, "UpgradesTabBarItem", ScriptLocalization.TUTORIAL_SECTION_RAISE_CHEFERY.OPEN_UPGRADES_MENU_CONTENT);

    [Gallery("Tutorial/Tab", "last")]
    private static SceneObject Games(Stage stage) => PointAtTab(stage, "CasinoTabBarItem", ScriptLocalization.TUTORIAL_SECTION_RAISE_CHEFERY.OPEN_UPGRADES_MENU_CONTENT);

    private static SceneObject PointAtTab(Stage stage, string tab, string text) => Show(stage, null, guide =>
        [guide.Dimmer.DimAround(tab), guide.Chef.PointAt(TutorialChefAppearFrom.Bottom, tab), guide.Popup.Tell(TutorialPopupPlacement.Middle, text)]);

    [Gallery("Tutorial/Button")]
    private static SceneObject Button(Stage stage) => Show(stage, 1, guide =>
    [
        guide.Dimmer.DimAround("InvestmentCell0", "ButtonOnline"), guide.Chef.PointAt(TutorialChefAppearFrom.Side, "InvestmentCell0", "ButtonBottomOnline"),
        guide.Popup.Tell(TutorialPopupPlacement.Bottom, ScriptLocalization.TUTORIAL_SECTION_INVESTMENT_ONLINE.BUY_INVESTMENT_ONLINE_CONTENT),
    ]);

    [Gallery("Tutorial/Cell")]
    private static SceneObject Cell(Stage stage) => Show(stage, 0, guide =>
    [
        guide.Dimmer.DimAround("CheferyCell"), guide.Chef.PointAt(TutorialChefAppearFrom.Side, "CheferyCell"),
        guide.Popup.Tell(TutorialPopupPlacement.Bottom, ScriptLocalization.TUTORIAL_SECTION_RAISE_CHEFERY.OPEN_CHEFERY_CELL_CONTENT),
    ]);

    [Gallery("Tutorial/Pots")]
    private static SceneObject Pots()
    {
        var screen = Shapes.Box().Named("Tutorial").Filling();
        screen.Order = 100;
        var cast = Invite(screen, out var guide);
        return Shapes.Box(PotBoards.Pots(Country.italy, isRevealed: false, cast), screen).Filling().Then(() => Play(
            guide.Dimmer.DimAround("Pots"), guide.Chef.Welcome(), guide.Hands.SwipeOverPots(), guide.Popup.Tell(TutorialPopupPlacement.Top, ScriptLocalization.TUTORIAL_SECTION_FIRST_COOKING.SHOW_HOW_TO_COOK_CONTENT)));
    }

    /// <summary>A kitchen with its menu, darkened, and the guide before it.</summary>
    private static SceneObject Show(Stage stage, int? card, Func<Guide, TutorialExtra[]> extras)
    {
        var ui = MainSceneUi.Build();
        Invite(ui.Require<MainSceneUi>().TutorialRoot, out var guide);
        ui.Require<MainSceneUi>().TappingSpeed.SetCurrentTapPerSecond(0);
        // Until then the cards are built.
        ui.Then(() =>
        {
            if (card is { } id)
                ui.Require<GUIController>().MenuViewModel!.EnableCardWithId(id);
        }, frames: 20);
        ui.Then(() => Play(extras(guide)), frames: 24);
        return new SceneObject("GuideBoard", RestaurantScene.Build(stage, Country.italy), ui);
    }

    private static Cast Invite(SceneObject screen, out Guide guide)
    {
        Guide invited = null!;
        var cast = new Cast(bind =>
        {
            bind.New<TutorialObjectFinder>();
            invited = new(
                bind.ComponentOf<TutorialScreenDimmer>(TutorialScreenDimmer.Build(), screen),
                bind.ComponentOf<TutorialChef>(TutorialChef.Build(), screen),
                bind.ComponentOf<TutorialHands>(TutorialHands.Build(), screen),
                bind.ComponentOf<TutorialPopup>(TutorialPopup.Build(), screen));
        }, 12_345, 5);
        guide = invited;
        return cast;
    }

    private static void Play(params TutorialExtra[] extras) => extras.Select(extra => extra.Show).Concat().Subscribe();

    private sealed record Guide(TutorialScreenDimmer Dimmer, TutorialChef Chef, TutorialHands Hands, TutorialPopup Popup);
}
