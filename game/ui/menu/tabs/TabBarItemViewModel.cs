using System.Reactive.Disposables;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Ui.Menu.Tabs;

/// <summary>The tab of one card. It is deaf until the card's layout is built.</summary>
public sealed class TabBarItemViewModel(int itemId, IGuiController guiController) : IDisposable
{
    private readonly Subject<bool> setActiveSubject = new();
    private readonly Subject<int> buttonTapSubject = new();
    private IDisposable buttonTapDisposable = Disposable.Empty;

    /// <summary>The number of the card.</summary>
    public int TabBarItemId { get; } = itemId;

    /// <summary>The card has opened, or closed.</summary>
    public IObservable<bool> SetActiveStream => setActiveSubject.AsObservable();

    public IObservable<int> ButtonTapStream => buttonTapSubject.AsObservable();

    public ReactiveButtonViewModel CreateViewModelForTabBarButton()
    {
        var button = new ReactiveButtonViewModel();
        buttonTapDisposable = guiController.MenuView.CardBuildingFinishStream
            .Where(cardId => cardId == TabBarItemId)
            .Take(1)
            .SelectMany(_ => button.ButtonTapStream)
            .Subscribe(_ => buttonTapSubject.OnNext(TabBarItemId));
        return button;
    }

    public void EnableTabBarItem() => setActiveSubject.OnNext(true);

    public void DisableTabBarItem() => setActiveSubject.OnNext(false);

    public void Dispose() => buttonTapDisposable.Dispose();
}
