using System.Reactive;
using System.Reactive.Linq;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Cards;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Tests.Support;

/// <summary>The popups of a game without a window: each is gone as soon as it is hidden.</summary>
public sealed class TestPopups : IPopupsManager, IGuiController, IScreenBlocker
{
    private readonly PopupsStackManager stack = new();

    public TestPopups(IBank bank, SilentAudio audio)
    {
        stack.Initialize(this);
        InAppPurchaseFailedPopupViewModel = Register(new InAppPurchaseFailedPopupViewModel(audio));
        PurchaseInProgressPopupViewModel = Register(new PurchaseInProgressPopupViewModel(audio));
        YouNeedCoinsPopupViewModel = Register(new YouNeedCoinsPopupViewModel(this, FocusingCenter, bank, audio));
        NotEnoughStarsPopupViewModel = Register(new NotEnoughStarsPopupViewModel(this, this, FocusingCenter, audio));
        CoffeeTimePopupViewModel = Register(new CoffeeTimePopupViewModel(this, audio));
        OfflinePopupViewModel = Register(new OfflinePopupViewModel(audio));
        AdUnavailablePopupViewModel = Register(new AdUnavailablePopupViewModel(audio));
    }

    public FocusingCenter FocusingCenter { get; } = new();

    public InAppPurchaseFailedPopupViewModel InAppPurchaseFailedPopupViewModel { get; }

    public PurchaseInProgressPopupViewModel PurchaseInProgressPopupViewModel { get; }

    public YouNeedCoinsPopupViewModel YouNeedCoinsPopupViewModel { get; }

    public NotEnoughStarsPopupViewModel NotEnoughStarsPopupViewModel { get; }

    public CoffeeTimePopupViewModel CoffeeTimePopupViewModel { get; }

    public OfflinePopupViewModel OfflinePopupViewModel { get; }

    public AdUnavailablePopupViewModel AdUnavailablePopupViewModel { get; }

    public ICustomizationCanvasViewModel? CustomizationCanvasViewModel => null;

    public MenuView MenuView => throw new NotSupportedException("These popups hang over no menu.");

    public MenuViewModel? MenuViewModel => null;

    public float HudHeight => 0;

    public float TabBarHeight => 0;

    public bool IsPopupsStackPopulated => stack.IsPopupsStackPopulated;

    public IObservable<bool> ActivePopupsStackPopulatedStream => stack.ActivePopupsStackPopulatedStream;

    public IObservable<Unit> InputOnScreenBlockerStream => Observable.Never<Unit>();

    public IObservable<Unit> SetUiBlocking(bool uiBlocking) => Observable.Return(Unit.Default);

    public void RegisterPopup<T>(T popup) where T : BasePopupViewModel => Register(popup);

    public void DeregisterPopup<T>(T popup) where T : BasePopupViewModel => stack.DeregisterPopup(popup);

    public void OpenPreviouslyActivePopups(int numberOfPopupsToIgnore) => stack.OpenPreviouslyActivePopups(numberOfPopupsToIgnore);

    public void CloseAllActivePopups(Action? onPopupsClosedAction) => stack.CloseAllActivePopups(onPopupsClosedAction);

    private T Register<T>(T popup) where T : BasePopupViewModel
    {
        stack.RegisterPopup(popup);
        popup.PopupActiveStream.Where(isActive => !isActive).Subscribe(_ => popup.OnPopupHideAnimationEnd());
        return popup;
    }
}
