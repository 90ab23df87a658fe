/*
 * Lists what the menu is made of, as templates rather than finished objects. MainSceneUi hands
 * both lists to the MenuView, the cards as CardsTemplates and the tabs as TabBarItemTemplates. The
 * two lists run in the same order, and a card and its tab share a term and an icon name, so a
 * change to one usually needs the same change in the other.
 */
using Sizzlecrest.Collection.Cookbook;
using Sizzlecrest.Collection.Customization.Screen;
using Sizzlecrest.Collection.Decorations;
using Sizzlecrest.Collection.Helpers;
using Sizzlecrest.Collection.Restoration;
using Sizzlecrest.Economy.Starstore;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Events.Microwave;
using Sizzlecrest.Fortune.Views;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Investments.Cells;
using Sizzlecrest.Idle.Kitchenups.Cells;
using Sizzlecrest.Progress.Achievements;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Cards;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Menu.Tabs;

namespace Sizzlecrest.Composition;

/// <summary>
/// What the menu holds: five cards, in the order of their numbers, and a line for each section. A card without sections
/// says what will be there.
/// </summary>
public static class MenuContents
{
    /// <summary>
    /// Each read builds a new list with new templates, so keep the result where the same ones are
    /// needed again. FoundAs ties a section to a value of FocusableMenuSection; sections without
    /// it, such as the general achievements, have no such value here. The icon name only matters
    /// for a card without sections, and all five have some at present.
    /// </summary>
    public static IReadOnlyList<Template> Cards =>
    [
        Card("UpgradesCard", "UPGRADES", "tab_upgrades",
            SectionTemplates.Section("BusinessSection", "MENU/SECTIONS/BUSINESS", CheferyCellView.Cell, RestorationCellView.Cell).FoundAs(FocusableMenuSection.Business),
            SectionTemplates.Section("KitchenUpsSection", "MENU/SECTIONS/KITCHEN_UPS", KitchenUpCellLook.Section).FoundAs(FocusableMenuSection.KitchenUps),
            SectionTemplates.Section("HelpersSection", "MENU/SECTIONS/HELPERS", HelpersView.Section, CookbookSectionCellView.Cell).FoundAs(FocusableMenuSection.Helpers),
            SectionTemplates.Section("StoreSection", "MENU/SECTIONS/STORE", StoreItemsSectionView.Section).FoundAs(FocusableMenuSection.Store)),
        Card("InvestmentsCard", "INVESTMENTS", "tab_investments",
            SectionTemplates.Untitled("InvestmentsSection", InvestmentCellLook.Section).FoundAs(FocusableMenuSection.Investments)),
        Card("AchievementsCard", "ACHIEVEMENTS", "tab_achievements",
            SectionTemplates.Section("GeneralAchievementsSection", "MENU/SECTIONS/GENERAL_ACHIEVEMENTS", GeneralAchievementSectionView.Section),
            CountryAchievementsSectionView.Titled),
        Card("DecorationsCard", "DECORATIONS", "tab_decorations",
            SectionTemplates.Untitled("DeliverySection", UnlockRestorationItemCellView.Delivery),
            SectionTemplates.Section("RestaurantDecorsSection", "MENU/SECTIONS/RESTAURANT_DECORS", CustomizationCell.Cell, RestaurantDecorSectionView.Section, BackToStartingDecorCell.Cell).FoundAs(FocusableMenuSection.RestaurantDecors),
            SectionTemplates.Section("RestorationItemsSection", "MENU/SECTIONS/RESTORATION_ITEMS", UnlockRestorationItemCellView.Cell, RestorationItemSectionView.Section),
            SectionTemplates.Section("ExtraSceneriesSection", "MENU/SECTIONS/EXTRA_SCENERIES", ExtraSceneriesSectionView.Section)),
        Card("CasinoCard", "CASINO", "tab_games",
            SectionTemplates.Untitled("GamesSection", CookiesOfFortuneCellView.Cell, MicrowaveCellView.Cell).FoundAs(FocusableMenuSection.Bonuses)),
    ];

    /// <summary>
    /// Keep the order of Cards: the third tab, for example, belongs to the achievements, as the
    /// third card does. Badges are passed as methods and not called here, so no badge object is
    /// made by reading this list.
    /// </summary>
    public static IReadOnlyList<Template> Tabs =>
    [
        Tab("UpgradesTabBarItem", "UPGRADES", "tab_upgrades"),
        Tab("InvestmentsTabBarItem", "INVESTMENTS", "tab_investments"),
        Tab("AchievementsTabBarItem", "ACHIEVEMENTS", "tab_achievements", ClaimableAchievementsBadge.Build),
        Tab("DecorationTabBarItem", "DECORATIONS", "tab_decorations", DeliveryBadge.Build),
        Tab("CasinoTabBarItem", "CASINO", "tab_games"),
    ];

    /// <summary>
    /// Without sections the params array is empty, and a single placeholder takes their place.
    /// "CASINO" gives the title "MENU/TITLES/CASINO"; with no sections it would also need a text
    /// under "MENU/SOON/CASINO".
    /// </summary>
    private static Template Card(string name, string term, string icon, params Template[] sections) => CardTemplates.Card(
        name, "MENU/TITLES/" + term, sections.Length > 0 ? sections : [SectionTemplates.Soon(icon, "MENU/SOON/" + term)]);

    /// <summary>
    /// Takes its title from the same key as the card, so "UPGRADES" reads "MENU/TITLES/UPGRADES" in
    /// both places. A tab without a badge passes null on.
    /// </summary>
    private static Template Tab(string name, string term, string icon, Func<SceneObject>? badge = null) =>
        TabBarTemplates.Tab(name, icon, "MENU/TITLES/" + term, badge);
}
