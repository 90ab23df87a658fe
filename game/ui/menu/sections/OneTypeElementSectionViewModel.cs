namespace Sizzlecrest.Ui.Menu.Sections;

/// <summary>A run of cells of one kind inside a section; to the section it is one element.</summary>
public class OneTypeElementSectionViewModel
{
    private readonly Subject<int> elementActivation = new();
    private readonly Subject<int> sectionActivation = new();

    /// <summary>The feature hands its cells' wishes for focus in here.</summary>
    protected readonly Subject<Unit> wantsFocusSubject = new();

    public OneTypeElementSectionViewModel(int sectionId) => SectionId = sectionId;

    /// <summary>Takes the place of the one that the section made, and passes selections on in both directions.</summary>
    public OneTypeElementSectionViewModel(OneTypeElementSectionViewModel viewModel)
    {
        SectionId = viewModel.SectionId;
        SectionActivationStream.Subscribe(viewModel.ElementActivated);
        viewModel.ElementActivationStream.Subscribe(DisableSectionElements);
    }

    /// <summary>The number of this element in its section.</summary>
    public int SectionId { get; }

    /// <summary>The cell that was just selected, or <see cref="MenuIds.None"/>.</summary>
    public IObservable<int> ElementActivationStream => elementActivation.AsObservable();

    /// <summary><see cref="SectionId"/> when one of the cells was selected, <see cref="MenuIds.None"/> when it was deselected.</summary>
    public IObservable<int> SectionActivationStream => sectionActivation.AsObservable();

    public IObservable<Unit> WantsFocusStream => wantsFocusSubject.AsObservable();

    public void ElementActivated(int elementId)
    {
        sectionActivation.OnNext(elementId == MenuIds.None ? MenuIds.None : SectionId);
        elementActivation.OnNext(elementId);
    }

    public void DisableSectionElements(int sectionId)
    {
        if (sectionId != SectionId)
            elementActivation.OnNext(MenuIds.None);
    }

    /// <summary>Connects a cell that the feature made: selecting it deselects the others, here and in the whole card.</summary>
    public T Connect<T>(T cell) where T : SectionElementViewModel
    {
        cell.ElementActivatedStream.Subscribe(ElementActivated);
        ElementActivationStream.Subscribe(cell.DisableElement);
        cell.WantsFocusStream.Subscribe(wantsFocusSubject);
        return cell;
    }
}
