using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Ui.Menu.Tabs;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Ui.Menu.Cards;

/// <summary>Builds the cards and their tabs.</summary>
public sealed class MenuView : UIElement
{
    private readonly ReplaySubject<int> cardBuildingFinishSubject = new(MenuViewModel.NumberOfCards);

    /// <summary>One for each card, in the order of their numbers.</summary>
    public IReadOnlyList<Template> CardsTemplates { get; set; } = [];

    /// <summary>One for each card, in the same order.</summary>
    public IReadOnlyList<Template> TabBarItemTemplates { get; set; } = [];

    public SceneObject CardsContainer { get; set; } = null!;

    public SceneObject TabBarContainer { get; set; } = null!;

    /// <summary>Slides away when the bar has to make room.</summary>
    public SceneObject TabBarAnimationContainer { get; set; } = null!;

    public MenuViewModel ViewModel { get; private set; } = null!;

    /// <summary>The cards whose layout is ready to be shown. Who comes late hears of all of them, too.</summary>
    public IObservable<int> CardBuildingFinishStream => cardBuildingFinishSubject.AsObservable();

    public void SetViewModel(MenuViewModel viewModel)
    {
        ViewModel = viewModel;
        CheckCount(CardsTemplates, "card");
        CheckCount(TabBarItemTemplates, "tab-bar item");
        for (var id = 0; id < Math.Min(CardsTemplates.Count, TabBarItemTemplates.Count); id++)
            BuildCard(id);
        TabBarAnimationContainer.Require<TabBarShowView>().Follow(viewModel.Restaurant);
    }

    private static void CheckCount(IReadOnlyList<Template> templates, string kind)
    {
        if (templates.Count != MenuViewModel.NumberOfCards)
            Log.Error($"The menu has {templates.Count} {kind} templates instead of {MenuViewModel.NumberOfCards}.");
    }

    private void BuildCard(int id)
    {
        var card = CardsTemplates[id].Make();
        card.SetActive(false);
        card.SetParent(CardsContainer);
        if (card.Get<MenuCardView>() is not { } view)
        {
            Log.Error($"Card {id} does not have MenuCardView component!");
            return;
        }
        var viewModel = ViewModel.CreateMenuCardViewModel(id);
        view.SetViewModel(viewModel);
        card.Require<UiRect>().Stretch();

        var tab = TabBarItemTemplates[id].Make(TabBarContainer);
        if (tab.Get<TabBarItemView>() is { } item)
            item.SetViewModel(viewModel.CreateTabBarItemViewModel());
        else
            Log.Error($"Tab-bar item {id} does not have TabBarItemView component!");
        OffscreenUiRebuilder.Settle(card).Subscribe(_ => { }, () => cardBuildingFinishSubject.OnNext(id));
    }
}
