using Sizzlecrest.Collection.Customization.Screen;
using Sizzlecrest.Events.Whatscooking.Screens;
using Sizzlecrest.Idle.Hud;
using Sizzlecrest.Progress.Achievements;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Cards;
using Sizzlecrest.Ui.Menu.Hud;
using Sizzlecrest.Ui.Menu.Tabs;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Composition;

/// <summary>The interface of the main scene from back to front. Whoever adds something to the screen finds its layer here.</summary>
public sealed class MainSceneUi : Component
{
    /// <summary>What the tutorial leaves bright is drawn before all the rest, up to this order.</summary>
    private const int BeforeRaised = 100;

    public GUIController GuiController { get; private set; } = null!;

    /// <summary>For the chef, who counts the taps.</summary>
    public ChopsPerSecondLabel TappingSpeed { get; private set; } = null!;

    /// <summary>What the chef says, behind every card and popup.</summary>
    public SceneObject SpeechRoot { get; private set; } = null!;

    public PopupLayers Popups { get; private set; } = null!;

    /// <summary>Before all that it speaks of.</summary>
    public SceneObject TutorialRoot { get; private set; } = null!;

    /// <summary>Before everything else: what keeps fingers away.</summary>
    public SceneObject ScreenBlockerRoot { get; private set; } = null!;

    public static SceneObject Build()
    {
        var ui = new MainSceneUi();
        var canvas = Box(
            WhatsCookingView.Build().With<WhatsCookingView>(out var pots),
            HudTemplate.Build(out var hud, out var tappingSpeed, out var bubble),
            Layer("Speech").As(out var speech),
            Menu(out var menu, out var tabBar),
            Layer("Explanations", bubble),
            CustomizationCanvasView.Build(),
            PopupLayers.Build().With<PopupLayers>(out var popups),
            AchievementUnlockedPopupController.Build(),
            Layer("Tutorial").As(out var tutorial),
            Layer("ScreenBlockerRoot").As(out var blocker));
        pots.Covered = [speech, menu.Owner, .. HudTemplate.BelowBalances.Select(part => hud.Owner.Child(part)!)];
        hud.Owner.Child("Capsules")!.Add<HiddenBehindCard>(capsules => (capsules.Cards, capsules.Bubble) = (menu.CardsContainer, hud.Popup));
        (tutorial.Order, blocker.Order) = (BeforeRaised, BeforeRaised + 1);
        (ui.TappingSpeed, ui.SpeechRoot, ui.Popups, ui.TutorialRoot, ui.ScreenBlockerRoot) = (tappingSpeed, speech, popups, tutorial, blocker);
        canvas.Attach(ui);
        ui.GuiController = canvas.Add<GUIController>(gui => (gui.Hud, gui.MenuView, gui.TabBar) = (hud, menu, tabBar));
        return canvas.Named("MainSceneUi").With<Canvas>();
    }

    private static SceneObject Menu(out MenuView menu, out TabBar tabBar) =>
        Box(
                Layer("Cards").As(out var cards)
                    .With<HudDependantRect>(rect => rect.AdditionalOffsetY = CardTemplates.RibbonRise)
                    .With<TabBarDependantRect>(rect => rect.AdditionalOffsetY = TabBarTemplates.Rise - 8),
                Box(TabBarTemplates.Bar(out tabBar, out var tabs).As(out var bar)).Named("TabBarWithPapeteria").Filling())
            .Named("Menu").Filling()
            .With<MenuView>(view =>
            {
                (view.CardsTemplates, view.TabBarItemTemplates) = (MenuContents.Cards, MenuContents.Tabs);
                (view.CardsContainer, view.TabBarContainer, view.TabBarAnimationContainer) = (cards, tabs, bar);
            }).With(out menu);

    /// <summary>As large as the screen; fingers go through where nothing lies on it.</summary>
    private static SceneObject Layer(string name, params ReadOnlySpan<SceneObject> children) => Box(children).Named(name).Filling();
}
