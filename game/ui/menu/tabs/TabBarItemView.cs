using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Ui.Menu.Tabs;

/// <summary>The tab of one card: it rises while its card is open.</summary>
public sealed class TabBarItemView : UIElement
{
    private const string ShowState = "TabBarItemShow";
    private const string Direction = "Forward";
    private readonly Subject<bool> activeSubject = new();

    public Animator Animator { get; set; } = null!;

    public ReactiveButtonView TabBarButton { get; set; } = null!;

    public TabBarItemViewModel ViewModel { get; private set; } = null!;

    public IObservable<bool> ActiveStream => activeSubject.AsObservable();

    public void SetViewModel(TabBarItemViewModel viewModel)
    {
        ViewModel = viewModel;
        TabBarButton.SetViewModel(viewModel.CreateViewModelForTabBarButton());
        viewModel.SetActiveStream.Subscribe(SetEnabled);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        ViewModel?.Dispose();
    }

    private void SetEnabled(bool active)
    {
        Animator.Play(ShowState, from: active ? 0 : 1);
        Animator.SetFloat(Direction, active ? 1 : -1);
        activeSubject.OnNext(active);
    }
}
