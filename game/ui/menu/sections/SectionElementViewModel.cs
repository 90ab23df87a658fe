using Sizzlecrest.Ui.Audio;

namespace Sizzlecrest.Ui.Menu.Sections;

/// <summary>A cell of the menu as its feature sees it: selected or not. At most one cell of a card is selected.</summary>
public class SectionElementViewModel
{
    private readonly Subject<int> elementActivated = new();
    private readonly Subject<bool> elementStateChange = new();
    private readonly Subject<Unit> wantsFocusSubject = new();

    protected readonly DisposeBag disposeBag = new();
    protected readonly FocusingCenter focusingCenter;
    protected readonly IAudioManager audioManager;

    public SectionElementViewModel(int elementId, FocusingCenter focusingCenter, IAudioManager audioManager)
    {
        ElementId = elementId;
        this.focusingCenter = focusingCenter;
        this.audioManager = audioManager;
    }

    /// <summary>Takes the place of the cell that the section made: both are selected and deselected together.</summary>
    public SectionElementViewModel(SectionElementViewModel viewModel)
        : this(viewModel.ElementId, viewModel.focusingCenter, viewModel.audioManager)
    {
        ElementActivatedStream.Subscribe(_ => viewModel.ElementSelected()).AddToDisposeBag(disposeBag);
        viewModel.ElementStateChangeStream.Where(isActive => !isActive).Subscribe(_ => Deselect()).AddToDisposeBag(disposeBag);
    }

    /// <summary>Unique within the section, or within the one-kind section.</summary>
    public int ElementId { get; }

    public bool IsActive { get; private set; }

    /// <summary>The cell's own number when it was selected, <see cref="MenuIds.None"/> when the player deselected it.</summary>
    public IObservable<int> ElementActivatedStream => elementActivated.AsObservable();

    /// <summary>Every change of <see cref="IsActive"/>, whoever made it.</summary>
    public IObservable<bool> ElementStateChangeStream => elementStateChange.AsObservable();

    /// <summary>The cell asks to be scrolled into the middle.</summary>
    public IObservable<Unit> WantsFocusStream => wantsFocusSubject.AsObservable();

    /// <summary>The cell was tapped: selects it, or deselects it if it was selected.</summary>
    public void ElementSelected()
    {
        SetActive(!IsActive);
        elementActivated.OnNext(IsActive ? ElementId : MenuIds.None);
    }

    /// <summary>Deselects the cell, unless it is the one that was selected.</summary>
    public void DisableElement(int elementId)
    {
        if (elementId != ElementId)
            Deselect();
    }

    /// <summary>Somebody points the player at this cell. Who is led here twice still finds it selected.</summary>
    public virtual void OnCellFocusFromOutside()
    {
        if (!IsActive)
            ElementSelected();
        AskForFocus();
    }

    protected void AskForFocus() => wantsFocusSubject.OnNext(Unit.Default);

    /// <summary>Lets others point the player at this cell, under a number that they know.</summary>
    protected void RegisterAsFocusable(FocusableMenuSection section, int elementId)
    {
        var focusable = new FocusableElementComponent(FocusableElementType.Cell, section, elementId);
        focusable.FocusTriggeredStream.Subscribe(_ => OnCellFocusFromOutside()).AddToDisposeBag(disposeBag);
        focusingCenter.RegisterMenuItem(focusable);
    }

    private void Deselect()
    {
        if (IsActive)
            SetActive(false);
    }

    private void SetActive(bool isActive)
    {
        IsActive = isActive;
        elementStateChange.OnNext(isActive);
    }
}
