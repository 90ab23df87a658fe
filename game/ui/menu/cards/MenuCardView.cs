using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Ui.Menu.Cards;

/// <summary>A panel with a list of sections, which comes up from behind the tab bar.</summary>
public sealed class MenuCardView : BasePopupView<MenuCardViewModel>
{
    public ReactiveButtonView CloseButton { get; set; } = null!;

    public PanelFit Fit { get; set; } = null!;

    /// <summary>Where a swipe down closes the card.</summary>
    public ReactiveActionView SwipeDetectorView { get; set; } = null!;

    /// <summary>Seconds within which a swipe has to end.</summary>
    public float TimeoutSwipeThreshold { get; set; }

    /// <summary>A swipe goes more than twice as far, in pixels.</summary>
    public float DragSwipeThreshold { get; set; }

    /// <summary>Takes the sections.</summary>
    public SceneObject Content { get; set; } = null!;

    public IReadOnlyList<Template> SectionTemplates { get; set; } = [];

    public override void SetViewModel(MenuCardViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        SwipeDetectorView.SetViewModel(viewModel.CreateSwipeDetectorViewModel(TimeoutSwipeThreshold, DragSwipeThreshold));
        CloseButton.SetViewModel(viewModel.CreateViewModelForCloseButton());
        Build();
    }

    protected override void SetupAnimations() => Use(new ReverseClosePopupAnimationPlayer(animator, ShowState));

    protected override void OpenPopup()
    {
        Owner.Require<UiGroup>().IsTouchable = true;
        base.OpenPopup();
    }

    /// <summary>On its way down, the card takes no taps.</summary>
    protected override void HidePopup()
    {
        Owner.Require<UiGroup>().IsTouchable = false;
        base.HidePopup();
    }

    private void Build()
    {
        for (var id = 0; id < SectionTemplates.Count; id++)
        {
            var made = SectionTemplates[id].Make(Content);
            if (made.Get<SectionView>() is not { } section)
            {
                Log.Error($"Section {made.Name} does not have SectionView component!");
                continue;
            }
            section.SetViewModel(ViewModel.CreateSectionViewModel(id));
            section.WantsFocusStream.Subscribe(_ => ViewModel.OpenPopup()).AddToDisposeBag(disposeBag);
        }
    }
}
