using Sizzlecrest.Composition;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Input;
using Sizzlecrest.Ui.Menu;

namespace Sizzlecrest.Ui.Popups;

/// <summary>Makes every popup of the main scene.</summary>
public sealed class PopupsManager : IPopupsManager, IDisposable
{
    private readonly PopupsStackManager popupsStackManager = new();
    private readonly DisposeBag disposeBag = new();
    private readonly PopupsOnDemandCreator popupsCreator = new();
    private MainSceneUi ui = null!;
    private IGuiController guiController = null!;
    private FocusingCenter focusingCenter = null!;
    private IBank bank = null!;
    private ICheferyManager cheferyManager = null!;
    private IScreenBlocker screenBlocker = null!;
    private IAudioManager audioManager = null!;

    public InAppPurchaseFailedPopupViewModel InAppPurchaseFailedPopupViewModel { get; private set; } = null!;

    public RestaurantViewPopupViewModel RestaurantViewPopupViewModel { get; private set; } = null!;

    public YouNeedCoinsPopupViewModel YouNeedCoinsPopupViewModel { get; private set; } = null!;

    public NotEnoughStarsPopupViewModel NotEnoughStarsPopupViewModel { get; private set; } = null!;

    public CoffeeTimePopupViewModel CoffeeTimePopupViewModel { get; private set; } = null!;

    public CheferyMaxedPopupViewModel CheferyMaxedPopupViewModel { get; private set; } = null!;

    public OfflinePopupViewModel OfflinePopupViewModel { get; private set; } = null!;

    public PurchaseInProgressPopupViewModel PurchaseInProgressPopupViewModel { get; private set; } = null!;

    public AdUnavailablePopupViewModel AdUnavailablePopupViewModel { get; private set; } = null!;

    public PlayerInactivityController PlayerInactivityController { get; private set; } = null!;

    public bool IsPopupsStackPopulated => popupsStackManager.IsPopupsStackPopulated;

    public IObservable<bool> ActivePopupsStackPopulatedStream => popupsStackManager.ActivePopupsStackPopulatedStream;

    public void ConstructWithInjection(
        MainSceneUi ui,
        IGuiController guiController,
        FocusingCenter focusingCenter,
        IBank bank,
        ICheferyManager cheferyManager,
        ITimeManager timeManager,
        IInteractionDetector interactionDetector,
        IGameLoading gameLoading,
        Rules rules,
        IScreenBlocker screenBlocker,
        IAudioManager audioManager)
    {
        this.ui = ui;
        this.guiController = guiController;
        this.focusingCenter = focusingCenter;
        this.bank = bank;
        this.cheferyManager = cheferyManager;
        this.screenBlocker = screenBlocker;
        this.audioManager = audioManager;
        PlayerInactivityController = new(this, timeManager, interactionDetector, gameLoading, rules);
    }

    public void Initialize()
    {
        popupsStackManager.Initialize(screenBlocker);
        PlayerInactivityController.PlayerInactivityDurationElapsedStream.Subscribe(_ => CloseAllActivePopups(null)).AddToDisposeBag(disposeBag);
        PlayerInactivityController.Initialize();
        CreatePopups();
    }

    public void RegisterPopup<T>(T popup) where T : BasePopupViewModel => popupsStackManager.RegisterPopup(popup);

    public void DeregisterPopup<T>(T popup) where T : BasePopupViewModel => popupsStackManager.DeregisterPopup(popup);

    public void OpenPreviouslyActivePopups(int numberOfPopupsToIgnore) => popupsStackManager.OpenPreviouslyActivePopups(numberOfPopupsToIgnore);

    public void CloseAllActivePopups(Action? onPopupsClosedAction) => popupsStackManager.CloseAllActivePopups(onPopupsClosedAction);

    public void Dispose()
    {
        popupsCreator.Dispose();
        PlayerInactivityController.Dispose();
        disposeBag.ClearDisposables();
    }

    /// <summary>The order is that in which popups hear of what happens in the game.</summary>
    private void CreatePopups()
    {
        InAppPurchaseFailedPopupViewModel = Add(new InAppPurchaseFailedPopupViewModel(audioManager), InAppPurchaseFailedPopupView.Build);
        RestaurantViewPopupViewModel = Add(
            new RestaurantViewPopupViewModel(this, audioManager),
            () => RestaurantViewPopupView.Build(ui.GuiController.Hud.Owner, ui.GuiController.MenuView.Owner));
        YouNeedCoinsPopupViewModel = Add(new YouNeedCoinsPopupViewModel(this, focusingCenter, bank, audioManager), YouNeedCoinsPopupView.Build);
        NotEnoughStarsPopupViewModel = Add(new NotEnoughStarsPopupViewModel(guiController, this, focusingCenter, audioManager), NotEnoughStarsPopupView.Build);
        CoffeeTimePopupViewModel = Add(new CoffeeTimePopupViewModel(this, audioManager), CoffeeTimePopupView.Build);
        CheferyMaxedPopupViewModel = Add(new CheferyMaxedPopupViewModel(cheferyManager, audioManager), CheferyMaxedPopupView.Build);
        OfflinePopupViewModel = Add(new OfflinePopupViewModel(audioManager), OfflinePopupView.Build);
        PurchaseInProgressPopupViewModel = Add(new PurchaseInProgressPopupViewModel(audioManager), PurchaseInProgressPopupView.Build);
        AdUnavailablePopupViewModel = Add(new AdUnavailablePopupViewModel(audioManager), AdUnavailablePopupView.Build);
    }

    /// <summary>Puts a popup onto the stack; its view is made when it first opens.</summary>
    private T Add<T>(T popup, Func<SceneObject> template) where T : BasePopupViewModel
    {
        RegisterPopup(popup);
        popupsCreator.CreatePopupOnFirstAppear(popup, template, ui.PopupsRoot);
        disposeBag.AddDisposable(popup);
        return popup;
    }
}
