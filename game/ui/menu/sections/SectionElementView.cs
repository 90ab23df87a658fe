using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Ui.Menu.Sections;

/// <summary>A cell of the menu. Selected, it is drawn above its neighbours and asks to be shown whole.</summary>
public class SectionElementView : UIElement
{
    private readonly Subject<SectionElementView> elementToShowFullyIfPartiallyHiddenSubject = new();
    private readonly Subject<SectionElementView> elementToFocusSubject = new();
    private Lifting lifting = null!;

    public SectionElementViewModel ViewModel { get; private set; } = null!;

    /// <summary>What has to be seen of the cell; a cell with two looks names the one that is shown.</summary>
    public UiRect VisiblePart { get; protected set; } = null!;

    public IObservable<SectionElementView> ElementToShowFullyIfPartiallyHiddenStream => elementToShowFullyIfPartiallyHiddenSubject.AsObservable();

    public IObservable<SectionElementView> ElementToFocusStream => elementToFocusSubject.AsObservable();

    public virtual void SetViewModel(SectionElementViewModel viewModel)
    {
        ViewModel = viewModel;
        viewModel.ElementStateChangeStream.Subscribe(SetActive);
        viewModel.WantsFocusStream.Subscribe(_ => elementToFocusSubject.OnNext(this));
        VisiblePart = Owner.Require<UiRect>();
        lifting = new(Owner);
    }

    public virtual void ShowHiddenElement() => elementToShowFullyIfPartiallyHiddenSubject.OnNext(this);

    protected virtual void Activate()
    {
        lifting.SetLifted(true);
        ShowHiddenElement();
    }

    protected virtual void Deactivate() => lifting.SetLifted(false);

    private void SetActive(bool isActive)
    {
        if (isActive)
            Activate();
        else
            Deactivate();
    }
}
