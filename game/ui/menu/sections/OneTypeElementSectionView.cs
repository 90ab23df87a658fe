using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Ui.Menu.Sections;

/// <summary>Makes any number of cells of one kind, as many as its feature has to show.</summary>
public abstract class OneTypeElementSectionView : UIElement
{
    private const int CellsInOneFrame = 2;

    private readonly Subject<SectionElementView> elementToShowFullyIfPartiallyHiddenSubject = new();
    private readonly Subject<SectionElementView> elementToFocusSubject = new();
    private Lifting lifting = null!;
    private int made;
    private int wanted;

    /// <summary>The template of a cell.</summary>
    public Template? ElementTemplate { get; set; }

    public IObservable<SectionElementView> ElementToShowFullyIfPartiallyHiddenStream => elementToShowFullyIfPartiallyHiddenSubject.AsObservable();

    public IObservable<SectionElementView> ElementToFocusStream => elementToFocusSubject.AsObservable();

    /// <param name="viewModel">The one that the section made, not the feature's own.</param>
    public virtual void SetViewModel(OneTypeElementSectionViewModel viewModel)
    {
        AddContent();
        lifting = new(Owner);
        viewModel.ElementActivationStream.Subscribe(elementId => lifting.SetLifted(elementId != MenuIds.None));
    }

    /// <summary>Makes the cells that are still missing, for whoever needs one of them now.</summary>
    public void FinishContent()
    {
        while (made < wanted)
            InstantiateElement(made++);
    }

    /// <summary>Makes the cells, each with <see cref="InstantiateElement"/>.</summary>
    protected abstract void AddContent();

    protected abstract void InstantiateElement(int elementId);

    /// <summary>Makes so many cells, a few in each frame: all at once would hold up the popup that comes up with them.</summary>
    protected void InstantiateOverFrames(int count)
    {
        wanted = count;
        InstantiateNext();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        InstantiateNext();
    }

    private void InstantiateNext()
    {
        for (var left = CellsInOneFrame; left > 0 && made < wanted; left--)
            InstantiateElement(made++);
    }

    /// <summary>Cells are called by this and their number.</summary>
    protected abstract string GetNamePrefix();

    /// <summary>Makes a cell of the template, or of one that it alone has; null, with an error in the log, when the template has no view of that kind.</summary>
    protected T? MakeElement<T>(int elementId, Template? template = null) where T : SectionElementView
    {
        var made = (template ?? ElementTemplate!).Make();
        made.Name = GetNamePrefix() + elementId;
        made.SetParent(Owner);
        if (made.Get<T>() is not { } view)
        {
            Log.Error(SectionView.MissingViewMessage(made));
            return null;
        }
        view.ElementToShowFullyIfPartiallyHiddenStream.Subscribe(elementToShowFullyIfPartiallyHiddenSubject);
        view.ElementToFocusStream.Subscribe(elementToFocusSubject);
        return view;
    }
}
