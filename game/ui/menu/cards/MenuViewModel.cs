using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Ui.Menu.Cards;

/// <summary>Sees to it that at most one card is open. Cards open and close themselves; this closes the one before.</summary>
public sealed class MenuViewModel(
    IPopupsManager popupsManager,
    Occupancy restaurant,
    IGuiController guiController,
    FocusingCenter focusingCenter,
    IAudioManager audioManager) : BasePopupViewModel(audioManager)
{
    public const int NumberOfCards = 5;
    private readonly Subject<int> enableCardSubject = new();
    private readonly Subject<int> disableCardSubject = new();

    public Occupancy Restaurant => restaurant;

    /// <summary>The open card, or <see cref="MenuIds.None"/>.</summary>
    public int EnabledCardTabBarItemPairId { get; private set; } = MenuIds.None;

    /// <summary>A card opens, or has to.</summary>
    public IObservable<int> EnableCardStream => enableCardSubject.AsObservable();

    /// <summary>A card closes, or has to.</summary>
    public IObservable<int> DisableCardStream => disableCardSubject.AsObservable();

    public MenuCardViewModel CreateMenuCardViewModel(int cardId)
    {
        var card = new MenuCardViewModel(cardId, restaurant, guiController, focusingCenter, audioManager);
        card.AddToDisposeBag(disposeBag);
        card.PopupActiveStream
            .Where(isActive => isActive || cardId == EnabledCardTabBarItemPairId)
            .Subscribe(_ => OnCardStateChange(cardId))
            .AddToDisposeBag(disposeBag);
        popupsManager.RegisterPopup(card);
        EnableCardStream.Where(id => id == cardId).Subscribe(_ => card.OpenPopup()).AddToDisposeBag(disposeBag);
        DisableCardStream.Where(id => id == cardId).Subscribe(_ => card.HidePopup()).AddToDisposeBag(disposeBag);
        return card;
    }

    public void EnableCardWithId(int id)
    {
        enableCardSubject.OnNext(id);
        EnabledCardTabBarItemPairId = id;
    }

    public void DisableActiveCard() => disableCardSubject.OnNext(EnabledCardTabBarItemPairId);

    private void OnCardStateChange(int id)
    {
        if (EnabledCardTabBarItemPairId != MenuIds.None)
        {
            DisableActiveCard();
            // A card that was still open has closed meanwhile, and came by here itself.
            if (id == EnabledCardTabBarItemPairId)
            {
                EnabledCardTabBarItemPairId = MenuIds.None;
                return;
            }
        }
        EnableCardWithId(id);
    }
}
