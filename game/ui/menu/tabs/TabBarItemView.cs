using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Ui.Menu.Cards;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Ui.Menu.Tabs;

/// <summary>The tab of one card: it rises while its card is open.</summary>
public sealed class TabBarItemView : UIElement
{
    private const string ShowState = "TabBarItemShow";
    private const string Direction = "Forward";
    private const float PressedScale = .88f;
    private readonly Subject<bool> activeSubject = new();

    public Animator Animator { get; set; } = null!;

    public ReactiveButtonView TabBarButton { get; set; } = null!;

    /// <summary>Gives way under the finger.</summary>
    public SceneObject Icon { get; set; } = null!;

    /// <summary>Stands between this tab and the next one.</summary>
    public SceneObject Separator { get; set; } = null!;

    public TabBarItemViewModel ViewModel { get; private set; } = null!;

    public IObservable<bool> ActiveStream => activeSubject.AsObservable();

    public void SetViewModel(TabBarItemViewModel viewModel)
    {
        ViewModel = viewModel;
        Separator.SetActive(viewModel.TabBarItemId < MenuViewModel.NumberOfCards - 1);
        TabBarButton.SetViewModel(viewModel.CreateViewModelForTabBarButton());
        viewModel.SetActiveStream.Subscribe(SetEnabled);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        var button = TabBarButton.Owner.Require<Button>();
        button.LookChanged += () => Icon.LocalScale = new(button.IsPressed ? PressedScale : 1);
        // What a tap has opened, the next one closes.
        button.Clicks.Subscribe(_ => button.Rest());
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        ViewModel?.Dispose();
    }

    private void SetEnabled(bool active)
    {
        // From wherever it stands, if the player is quicker than the tab.
        var from = Animator.State() == ShowState ? Math.Clamp(Animator.Progress(), 0, 1) : active ? 0 : 1;
        Animator.Play(ShowState, from: from);
        Animator.SetFloat(Direction, active ? 1 : -1);
        activeSubject.OnNext(active);
    }
}
