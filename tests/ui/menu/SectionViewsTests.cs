/*
 * Builds a menu whose first card is made of small test sections and checks selecting, focusing,
 * scrolling and the reports on faulty templates. HelpersView makes its eight cells through
 * HelpersViewModel, which gives each a HelperViewModel that can be focused; "Bonus" is a single
 * cell in another section. The tests tap or call these cells and compare names, places and glow
 * before and after. Opening and closing a card takes time, so they run half a second before they
 * go on.
 */
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Cards;
using Sizzlecrest.Ui.Menu.Sections;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Tests.Ui.Menu;

/// <summary>A card with two sections: a row of eight cells "Helper0" to "Helper7", then a fixed cell "Bonus".</summary>
public sealed class SectionViewsTests : IDisposable
{
    private const int Count = 8;
    private readonly List<string> errors = [];
    private readonly TestMenu menu;

    public SectionViewsTests()
    {
        var cell = new Template("Helper", () => Cell().With<HelperView>());
        var run = new Template("Helpers", () => Column().Spaced(10).Stretching().With<HelpersView>(view => view.ElementTemplate = cell));
        var broken = new Template("Broken", () => Box().High(400));
        var bonus = new Template("Bonus", () => Cell().With<HelperView>());
        var card = CardTemplates.Card("Card", "MENU/TITLES/UPGRADES",
            SectionTemplates.Section("Helpers", "MENU/SECTIONS/HELPERS", run).FoundAs(FocusableMenuSection.Helpers),
            new Template("NoSection", () => Box()),
            SectionTemplates.Section("Bonuses", "MENU/SECTIONS/HELPERS", broken, bonus));
        var empty = CardTemplates.Card("Empty", "MENU/TITLES/CASINO");
        // Errors go into a list instead of failing the test, since building this card is bound to
        // report two. The empty cards fill the other four tabs.
        menu = new TestMenu([card, empty, empty, empty, empty], errors.Add).Ready();
    }

    public void Dispose() => menu.Dispose();

    [Fact]
    public void Selecting_moves_nothing_and_leaves_no_trace()
    {
        menu.TapTab(0);
        menu.Restaurant.Run(.5);
        var order = Names();
        var places = Places();

        menu.Tap(Find("Helper1"));
        Assert.Equal(places, Places());
        // The selected cell becomes the last child, which puts it in front of its neighbours,
        // while its place on the screen must not change.
        Assert.Equal("Helper1", Find("Helper1").Parent!.Children[^1].Name);
        Assert.True(menu.Restaurant.Stage.Screen.IsInFront(Find("Helper1"), Find("Helper2")));

        menu.Tap(Find("Helper2"));
        menu.Tap(Find("Helper0"));
        Assert.Equal(places, Places());
        Assert.Equal(["Helper0"], Glowing());
        // A second tap deselects, and the cell must also go back to its old position among its
        // siblings, not only look right.
        menu.Tap(Find("Helper0"));
        Assert.Equal(places, Places());
        Assert.Equal(order, Names());
        Assert.Empty(Glowing());

        menu.Tap(Find("Helper2"));
        // The selection goes over to a cell in another section, and the card is then closed with
        // that cell still selected; neither may leave the order changed.
        menu.Tap(Find("Bonus"));
        Assert.Equal(places, Places());
        menu.TapTab(0);
        menu.Restaurant.Run(.5);
        Assert.Equal(order, Names());
    }

    [Fact]
    public void What_is_selected_moves_up_with_the_others()
    {
        menu.TapTab(0);
        menu.Restaurant.Run(.5);
        menu.Tap(Find("Helper1"));
        Find("Helper0").SetActive(false);
        // The layout needs a frame to close the gap that Helper0 left.
        menu.Restaurant.Run(.02);
        var places = Places();

        menu.Tap(Find("Helper1"));
        Assert.Empty(Glowing());
        // Equal places before and after deselecting show that the selected cell had already moved
        // up with the row. Had it stayed where it was, it would jump now.
        Assert.Equal(Places(), places);
    }

    [Fact]
    public void Each_tap_on_a_cell_is_heard_once_and_nothing_else_is()
    {
        menu.TapTab(0);
        menu.Restaurant.Run(.5);
        // Covers selecting, changing over, deselecting and selecting anew: four taps, four sounds.
        // The taps on the tab must not add to them.
        foreach (var cell in (string[])["Helper0", "Helper1", "Helper1", "Helper0"])
        {
            menu.Tap(Find(cell));
            menu.Restaurant.Run(.5);
        }
        menu.TapTab(0);

        Assert.Equal(4, menu.Restaurant.Audio.Effects.Count(sound => sound == "Audio/SFXSmall/menu_cell_tap"));
    }

    [Fact]
    public void A_card_on_its_way_down_takes_no_taps()
    {
        menu.TapTab(0);
        menu.Restaurant.Run(.5);
        menu.TapTab(0);
        // No time has passed since the tab was tapped, so the card is still visible and on its way
        // down.
        menu.Tap(Find("Helper0"));
        Assert.Empty(Glowing());

        menu.Restaurant.Run(.5);
        menu.TapTab(0);
        menu.Restaurant.Run(.5);
        menu.Tap(Find("Helper0"));
        Assert.Equal(["Helper0"], Glowing());
    }

    /// <summary>
    /// place is the height at which target and window must meet, from 0 at the bottom to 1 at the
    /// top, and below a distance under it. A cell is brought to the middle (.5), a section to 24
    /// units under the upper edge (1 and 24).
    /// </summary>
    [Theory]
    [InlineData(FocusableElementType.Cell, FocusableMenuSection.Helpers, 4, "Helper4", .5f, 0)]
    [InlineData(FocusableElementType.Section, FocusableMenuSection.Helpers, 2, "Helpers", 1, 24)]
    public void Focusing_opens_the_card_and_scrolls(FocusableElementType type, FocusableMenuSection section, int id, string target, float place, float below)
    {
        // Another card is open first, so focusing has to change cards as well as scroll.
        menu.TapTab(3);
        menu.Restaurant.Get<FocusingCenter>().FocusMenuItem(type, section, id);
        menu.Restaurant.Run(.02);

        Assert.Equal(0, menu.OpenCard);
        var view = Find("Scroll").Require<UiRect>();
        var shown = Find(target).Require<UiRect>().WorldCorners;
        var (low, high) = (view.Owner.ToLocal(shown.LowerLeft).Y, view.Owner.ToLocal(shown.UpperLeft).Y);
        // For place .5 this compares the two middles; for place 1 the upper edges, with the target
        // 24 units lower. Both sides are in the scroll view's own coordinates.
        Assert.Equal(view.Area.Y + view.Height * place - below, low + (high - low) * place, 1f);
    }

    [Fact]
    public void A_cell_that_is_cut_off_is_shown_whole()
    {
        menu.TapTab(0);
        menu.Restaurant.Run(.5);
        var view = Find("Scroll").Require<UiRect>();
        // The first cell from the top whose lower edge lies under the window's; First throws if
        // all cells fit.
        var cut = Enumerable.Range(0, Count).Select(id => Find("Helper" + id)).First(cell => Bottom(cell) < view.Area.Y);

        // Selected through its view model, because a tap might miss a cell that is partly out of
        // the window.
        cut.Require<HelperView>().ViewModel.ElementSelected();
        menu.Restaurant.Run(.02);

        // The list scrolls just far enough for the two lower edges to meet.
        Assert.Equal(view.Area.Y, Bottom(cut), 1f);
        float Bottom(SceneObject cell) => view.Owner.ToLocal(cell.Require<UiRect>().WorldCorners.LowerLeft).Y;
    }

    [Fact]
    public void Dragging_the_list_deselects()
    {
        menu.TapTab(0);
        menu.Restaurant.Run(.5);
        menu.Tap(Find("Helper0"));
        Assert.True(Find("Helper0").Require<HelperView>().ViewModel.IsActive);

        // The drag starts on another cell than the selected one, so it is the scrolling that
        // deselects and not a tap on Helper0.
        menu.Drag(Find("Helper1"), new(0, 200));
        Assert.False(Find("Helper0").Require<HelperView>().ViewModel.IsActive);
    }

    [Fact]
    public void A_template_without_its_view_is_named_and_the_others_are_built()
    {
        Assert.Equal(
            [
                "Section NoSection does not have SectionView component!",
                "Section element Broken does not have Section Element View or One Type Element Section View component. Add it!",
            ],
            errors);
        // Bonus comes after the broken template in the same section, so one failure must not stop
        // the rest.
        Assert.NotNull(Find("Bonus").Require<HelperView>().ViewModel);
    }

    private static SceneObject Cell() => MenuCell().High(400);

    /// <summary>
    /// Searches "Card" alone, as the other cards are all called "Empty". Both Single and First
    /// throw when nothing fits, so a wrong name fails the test at once.
    /// </summary>
    private SceneObject Find(string name) => Below(menu.Gui.MenuView.CardsContainer.Children.Single(card => card.Name == "Card")).First(found => found.Name == name);

    /// <summary>
    /// Lists an object before its children, depth first, so a search by name meets the outermost
    /// match first and Names follows the order of siblings.
    /// </summary>
    private static IEnumerable<SceneObject> Below(SceneObject at) => at.Children.SelectMany(Below).Prepend(at);

    /// <summary>
    /// Placeholders are left out, so the comparison is about the order of the real objects.
    /// </summary>
    private List<string> Names() => [.. Below(Find("Content")).Select(found => found.Name).Where(name => !name.StartsWith("Placeholder", StringComparison.Ordinal))];

    /// <summary>
    /// A cell glows while its child "Selected" is switched on; the name returned is that of the
    /// cell.
    /// </summary>
    private List<string> Glowing() => [.. Below(Find("Content")).Where(found => found is { Name: "Selected", ActiveSelf: true }).Select(glow => glow.Parent!.Name)];

    /// <summary>
    /// Goes by id and not by sibling order, so a cell that was moved to the end of its row still
    /// compares with itself. Whole units keep tiny rounding differences from counting as movement.
    /// </summary>
    private List<string> Places() =>
    [
        .. Enumerable.Range(0, Count).Select(id => Find("Helper" + id)).Append(Find("Bonus"))
            .Select(cell => FormattableString.Invariant($"{cell.Require<UiRect>().WorldCorners.UpperLeft:0} {cell.Require<UiRect>().Size:0}")),
    ];

    private sealed class HelperView : SectionElementView;

    private sealed class HelpersView : OneTypeElementSectionView
    {
        private HelpersViewModel section = null!;
        private FocusingCenter focusingCenter = null!;
        private IAudioManager audioManager = null!;

        public void ConstructWithInjection(FocusingCenter focusingCenter, IAudioManager audioManager) =>
            (this.focusingCenter, this.audioManager) = (focusingCenter, audioManager);

        public override void SetViewModel(OneTypeElementSectionViewModel viewModel)
        {
            // section has to exist before the base takes the view model, because
            // InstantiateElement needs it for the first cell.
            section = new(viewModel, focusingCenter, audioManager);
            base.SetViewModel(viewModel);
        }

        protected override void AddContent()
        {
            for (var id = 0; id < Count; id++)
                InstantiateElement(id);
        }

        /// <summary>
        /// When MakeElement gives null, the call after ?. is skipped with its argument, so no view
        /// model is made or registered for a missing cell.
        /// </summary>
        protected override void InstantiateElement(int elementId) => MakeElement<HelperView>(elementId)?.SetViewModel(section.CellViewModel(elementId));

        /// <summary>
        /// Prefix and id make the name of a cell, such as "Helper4", which Find relies on.
        /// </summary>
        protected override string GetNamePrefix() => "Helper";
    }

    private sealed class HelpersViewModel(OneTypeElementSectionViewModel viewModel, FocusingCenter focusingCenter, IAudioManager audioManager)
        : OneTypeElementSectionViewModel(viewModel)
    {
        public SectionElementViewModel CellViewModel(int id) => Connect(new HelperViewModel(id, focusingCenter, audioManager));
    }

    private sealed class HelperViewModel : SectionElementViewModel
    {
        /// <summary>
        /// Registers the cell under its section and id; this is how the focusing test reaches
        /// Helper4 with the id 4.
        /// </summary>
        public HelperViewModel(int id, FocusingCenter focusingCenter, IAudioManager audioManager) : base(id, focusingCenter, audioManager) =>
            RegisterAsFocusable(FocusableMenuSection.Helpers, id);
    }
}
