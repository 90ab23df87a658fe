using Sizzlecrest.Engine.Resources;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Ui.Menu.Sections;

/// <summary>What the menu's sections look like, whatever is in them.</summary>
public static class SectionTemplates
{
    private static readonly Template Header = new("SectionHeader", () =>
        Row(Label(out var title, Theme.Heading)).Aligned(Align.Left).Padded(new(28, 0, 28, 0)).High(84)
            .With<MenuCardSectionHeader>(header => header.TitleLabel = title));

    private static readonly Template Elements = new("Elements", () => Column().Spaced(Theme.Gap).Stretching());

    /// <summary>A section under a title.</summary>
    public static Template Section(string name, string title, params Template[] elements) =>
        new(name, () => Make(Header, elements).With<LocalizedText>(text => text.Term = title));

    /// <summary>The only section of its card needs no title.</summary>
    public static Template Untitled(string name, params Template[] elements) => new(name, () => Make(null, elements));

    /// <summary>Lets others lead the player to the section, by a name that they know.</summary>
    public static Template FoundAs(this Template section, FocusableMenuSection marker) =>
        new(section.Name, () => section.Make().With<SectionMarker>(mark => mark.MenuSectionType = marker));

    /// <summary>Says what will be here one day.</summary>
    public static Template Soon(string picture, string term) => new("Soon", () => Make(null, [SoonNote(picture, term)]));

    private static Template SoonNote(string picture, string term) => new("SoonNote", () =>
        Column(
                Picture("UI/Icons/" + picture).Sized(240, 226),
                Label(Translations.Get(term), Theme.Body).Wide(860))
            .Painted("UI/cell").Padded((80, 64)).Spaced(Theme.WideGap)
            .With<EmptySectionView>());

    private static SceneObject Make(Template? header, Template[] elements) =>
        Column().Spaced(Theme.Gap).Stretching().With<LayoutElement>()
            .With<SectionView>(section => (section.HeaderTemplate, section.ElementsContainerTemplate, section.ElementsTemplates) = (header, Elements, elements));
}
