/*
 * Makes a section's header, elements and footer from templates and wires them to the section's
 * view-model. SetViewModel runs it all: it looks for the scroll, builds the children, header first
 * and footer last, then subscribes to focus, dragging and selection. Each element gets a
 * view-model made by the section's own, while its wishes to be seen go to the scroll and, for
 * focus, to the card as well.
 */
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Ui.Menu.Scrolling;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Ui.Menu.Sections;

/// <summary>Builds one section of a card out of its templates: a header, the elements, a footer.</summary>
public sealed class SectionView : UIElement
{
    private readonly Subject<Unit> wantsFocusSubject = new();

    public Template? HeaderTemplate { get; set; }

    public Template? FooterTemplate { get; set; }

    /// <summary>Lays the elements out.</summary>
    public Template ElementsContainerTemplate { get; set; } = null!;

    /// <summary>One for each element, in the order in which they are shown.</summary>
    public IReadOnlyList<Template> ElementsTemplates { get; set; } = [];

    public SectionViewModel ViewModel { get; private set; } = null!;

    /// <summary>The card has to open.</summary>
    public IObservable<Unit> WantsFocusStream => wantsFocusSubject.AsObservable();

    /// <summary>
    /// Needs the templates set beforehand, and is meant for one call: another would add the
    /// children and subscriptions a second time.
    /// </summary>
    public void SetViewModel(SectionViewModel viewModel)
    {
        ViewModel = viewModel;
        var scroll = FindScroll();
        if (HeaderTemplate is not null)
            AddHeader(HeaderTemplate);
        AddContent(ElementsContainerTemplate.Make(Owner), scroll);
        FooterTemplate?.Make(Owner);

        if (Owner.Get<SectionMarker>() is { } marker)
            viewModel.RegisterAsFocusable(marker.MenuSectionType);
        viewModel.WantsFocusStream.Subscribe(_ =>
        {
            // The card hears of it first, so one that opens at once is open before the scroll
            // measures the section.
            wantsFocusSubject.OnNext(Unit.Default);
            scroll?.SnapScrollViewTo(UiRect, ScrollViewPosition.Top);
        });
        scroll?.ScrollMoveStream.Subscribe(_ => viewModel.ActivateElement(MenuIds.None));
        // A lifted cell rises only among its siblings; the section must rise too, to be drawn
        // above the next one.
        var lifting = new Lifting(Owner);
        viewModel.ElementActivationStream.Subscribe(elementId => lifting.SetLifted(elementId != MenuIds.None));
    }

    internal static string MissingViewMessage(SceneObject element) =>
        $"Section element {element.Name} does not have Section Element View or One Type Element Section View component. Add it!";

    /// <summary>
    /// Searches from the parent upwards. Without a scroll the result is null and the section is
    /// still built, but it moves no list.
    /// </summary>
    private Scroll? FindScroll()
    {
        var scroll = Owner.Parent?.GetInParents<Scroll>();
        if (scroll is null)
            Log.Error("Did not find scroll rect in hierarchy");
        scroll?.Initialize();
        return scroll;
    }

    private void AddHeader(Template template)
    {
        var header = template.Make(Owner);
        if (Owner.Get<LocalizedText>() is { } title)
            header.Require<MenuCardSectionHeader>().SetTitle(title.Text);
        else
            Log.Info($"Section {Owner.Name} has no title.");
    }

    private void AddContent(SceneObject sectionContainer, Scroll? scroll)
    {
        // The id is the template's index: if the second of three has no view, that is logged and
        // the third still gets 2.
        for (var id = 0; id < ElementsTemplates.Count; id++)
        {
            var made = ElementsTemplates[id].Make(sectionContainer);
            if (made.Get<OneTypeElementSectionView>() is { } section)
            {
                section.SetViewModel(ViewModel.CreateOneTypeElementSectionViewModel(id));
                Follow(section.ElementToShowFullyIfPartiallyHiddenStream, section.ElementToFocusStream, scroll);
            }
            else if (made.Get<SectionElementView>() is { } cell)
            {
                cell.SetViewModel(ViewModel.CreateElementViewModel(id));
                Follow(cell.ElementToShowFullyIfPartiallyHiddenStream, cell.ElementToFocusStream, scroll);
            }
            else
                Log.Error(MissingViewMessage(made));
        }
    }

    /// <summary>
    /// Showing moves the list only as far as needed; focus centres the cell.
    /// </summary>
    private void Follow(IObservable<SectionElementView> toShow, IObservable<SectionElementView> toFocus, Scroll? scroll)
    {
        toShow.Subscribe(cell => scroll?.ShowSectionElementFullyInViewport(cell));
        toFocus.Subscribe(cell =>
        {
            wantsFocusSubject.OnNext(Unit.Default);
            scroll?.SnapScrollViewTo(cell.VisiblePart, ScrollViewPosition.Middle);
        });
    }
}
