/*
 * Ties the menu, HUD and tab bar to the game's services and stands for them as IGuiController.
 * ConstructWithInjection keeps the services and waits for the first end of data loading;
 * CreateMenu then makes the MenuViewModel and lets MenuView build cards and tabs from it. Those
 * get this object back as their IGuiController, so what they read of the interface comes from
 * here.
 */
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu.Cards;
using Sizzlecrest.Ui.Menu.Hud;
using Sizzlecrest.Ui.Menu.Tabs;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Ui.Menu;

/// <summary>The root of the main scene's interface: makes the menu once the game's data has loaded.</summary>
public sealed class GUIController : Component, IGuiController
{
    private Occupancy restaurant = null!;
    private IPopupsManager popupsManager = null!;
    private FocusingCenter focusingCenter = null!;
    private IAudioManager audioManager = null!;

    public MenuView MenuView { get; set; } = null!;

    public MenuViewModel? MenuViewModel { get; private set; }

    public HUD Hud { get; set; } = null!;

    public TabBar TabBar { get; set; } = null!;

    public ICustomizationCanvasViewModel? CustomizationCanvasViewModel { get; private set; }

    public float HudHeight => Hud.Height;

    public float TabBarHeight => TabBar.Height;

    public bool IsRestaurantAlone { get; private set; }

    public float Opacity { set => Owner.Require<Canvas>().Alpha = value; }

    public void ShowRestaurantOnly(bool isAlone)
    {
        // Set before the switches below, so that whatever answers to them already reads the new
        // value. Switching off the HUD also closes its bubble.
        IsRestaurantAlone = isAlone;
        Hud.Owner.SetActive(!isAlone);
        MenuView.Owner.SetActive(!isAlone);
    }

    public void ConstructWithInjection(
        Occupancy restaurant,
        IPopupsManager popupsManager,
        FocusingCenter focusingCenter,
        IGameLoading gameLoading,
        IAudioManager audioManager,
        ICustomizationCanvasViewModel customizationCanvasViewModel)
    {
        CustomizationCanvasViewModel = customizationCanvasViewModel;
        this.restaurant = restaurant;
        this.popupsManager = popupsManager;
        this.focusingCenter = focusingCenter;
        this.audioManager = audioManager;
        // Take(1) lets only the first signal through: a second CreateMenu would build another set
        // of cards and tabs into the same containers.
        gameLoading.DataLoadingFinishedStream.Take(1).Subscribe(_ => CreateMenu());
    }

    protected override void OnDestroy()
    {
        MenuViewModel?.Dispose();
        base.OnDestroy();
    }

    private void CreateMenu()
    {
        MenuViewModel = new(popupsManager, restaurant, this, focusingCenter, audioManager);
        MenuView.SetViewModel(MenuViewModel);
        // Has to follow SetViewModel, which makes the cards, and has to look at inactive objects
        // too, since MenuView leaves each new card switched off.
        foreach (var rect in Owner.GetAllInChildren<DynamicUiRect>(alsoInactive: true))
            rect.Initialize(SafeAreaHandler.IsScreenCut);
    }
}
