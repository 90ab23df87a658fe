using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Ui.Menu.Sections;

/// <summary>
/// A cell of the menu. A tap on it selects it: it is drawn above its neighbours, asks to be shown whole, and shows the parts
/// with an <see cref="ActiveCellPartController"/>.
/// </summary>
public class SectionElementView : UIElement
{
    private readonly Subject<SectionElementView> elementToShowFullyIfPartiallyHiddenSubject = new();
    private readonly Subject<SectionElementView> elementToFocusSubject = new();
    private Lifting lifting = null!;

    protected readonly DisposeBag disposeBag = new();

    public SectionElementViewModel ViewModel { get; private set; } = null!;

    /// <summary>What has to be seen of the cell; a cell with two looks names the one that is shown.</summary>
    public UiRect VisiblePart { get; protected set; } = null!;

    public IObservable<SectionElementView> ElementToShowFullyIfPartiallyHiddenStream => elementToShowFullyIfPartiallyHiddenSubject.AsObservable();

    public IObservable<SectionElementView> ElementToFocusStream => elementToFocusSubject.AsObservable();

    /// <summary>Follows a view-model from now on, and no earlier one.</summary>
    public virtual void SetViewModel(SectionElementViewModel viewModel)
    {
        disposeBag.ClearDisposables();
        ViewModel = viewModel;
        VisiblePart = Owner.Require<UiRect>();
        lifting = new(Owner);
        ShowActiveParts(false);
        viewModel.ElementStateChangeStream.Subscribe(SetActive).AddToDisposeBag(disposeBag);
        viewModel.WantsFocusStream.Subscribe(_ => elementToFocusSubject.OnNext(this)).AddToDisposeBag(disposeBag);
        Owner.Get<Button>()?.Clicks.Subscribe(_ => OnTap()).AddToDisposeBag(disposeBag);
    }

    public virtual void ShowHiddenElement() => elementToShowFullyIfPartiallyHiddenSubject.OnNext(this);

    /// <summary>Selects or deselects the cell; one that leads elsewhere goes there instead.</summary>
    protected virtual void OnTap() => ViewModel.ElementSelected();

    protected virtual void Activate()
    {
        lifting.SetLifted(true);
        ShowHiddenElement();
        ShowActiveParts(true);
    }

    protected virtual void Deactivate()
    {
        lifting.SetLifted(false);
        ShowActiveParts(false);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        disposeBag.ClearDisposables();
    }

    private void SetActive(bool isActive)
    {
        if (isActive)
            Activate();
        else
            Deactivate();
    }

    private void ShowActiveParts(bool isActive)
    {
        foreach (var part in Owner.GetAllInChildren<ActiveCellPartController>(alsoInactive: true))
            part.ChangeState(isActive);
    }
}
