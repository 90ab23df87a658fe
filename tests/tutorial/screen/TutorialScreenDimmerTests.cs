/*
 * Checks that TutorialScreenDimmer leaves only the named object touchable while the rest of the
 * menu is dark, and that it puts everything back afterwards. DimAround gives an extra whose Show
 * and Hide are run by Play, one after the other. The tests then tap, drag and close things as a
 * player would and compare selection, places and order with what was there before. The investments
 * card is opened in the constructor, so every test starts with its cells in view.
 */
using System.Numerics;
using System.Reactive;
using System.Reactive.Linq;
using Sizzlecrest.Composition;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Gallery;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Tests.Ui.Menu;
using Sizzlecrest.Tutorial.Screen;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Tests.Tutorial.Screen;

/// <summary>The investments are open, and the first of them stays bright.</summary>
public sealed class TutorialScreenDimmerTests : IDisposable
{
    private const int InvestmentsCard = 1;
    private readonly TestMenu menu = new TestMenu().Ready();
    private readonly TutorialScreenDimmer dimmer;

    public TutorialScreenDimmerTests()
    {
        var made = TutorialScreenDimmer.Build();
        // The dimmer is placed under the menu's tutorial root before it gets the finder and the
        // popups.
        made.SetParent(menu.Gui.Owner.Require<MainSceneUi>().TutorialRoot);
        dimmer = made.Require<TutorialScreenDimmer>();
        dimmer.ConstructWithInjection(new TutorialObjectFinder(Nobody.As<IScreenBlocker>()), menu.Restaurant.Popups);
        menu.TapTab(InvestmentsCard);
        menu.Restaurant.Run(1);
    }

    /// <summary>
    /// Reached through the second cell, because the first one is dimmed around, destroyed and
    /// replaced in these tests.
    /// </summary>
    private SceneObject List => Cell(1).Parent!;

    public void Dispose() => menu.Dispose();

    [Fact]
    public void Only_what_is_bright_can_be_touched_and_it_cannot_be_dragged_away()
    {
        Play(dimmer.DimAround("InvestmentCell0").Show);

        menu.Tap(Cell(1));
        // A tap on the tab of the open card would close it, so the card staying open proves that
        // the tab is out of reach.
        menu.TapTab(InvestmentsCard);
        menu.Drag(Cell(0), new(0, 500));
        menu.Drag(Cell(0), new(0, -500));
        menu.Restaurant.Run(.5);
        Assert.Equal(InvestmentsCard, menu.OpenCard);
        Assert.False(IsSelected(1));

        // Taken while the cell is bright, to show that selecting it does not move it either.
        var place = Cell(0).Position;
        Assert.False(IsSelected(0));
        menu.TapAt(Cell(0), new(-400, 0));
        Assert.True(IsSelected(0));
        Assert.Equal(place, Cell(0).Position);
    }

    /// <summary>The menu does with the bright cell what it always does.</summary>
    [Theory]
    [InlineData("nothing")]
    [InlineData("select")]
    [InlineData("select and deselect")]
    [InlineData("close the card")]
    public void The_list_is_as_it_was_when_the_light_comes_back(string meanwhile)
    {
        // Taken before dimming, with nothing selected; each case has to get back to this state
        // before the comparison below.
        var before = Places();
        var dim = dimmer.DimAround("InvestmentCell0");
        Play(dim.Show);
        if (meanwhile.StartsWith("select"))
            menu.TapAt(Cell(0), new(-400, 0));
        // Closes the card under the dimmer, so Hide has to cope with a cell that is no longer
        // shown.
        if (meanwhile == "close the card")
            menu.Gui.MenuViewModel!.DisableActiveCard();
        menu.Restaurant.Run(.5);
        Play(dim.Hide);

        if (meanwhile == "close the card")
            menu.TapTab(InvestmentsCard);
        if (meanwhile == "select and deselect")
            menu.TapAt(Cell(0), new(-400, 0));
        menu.Restaurant.Run(1);
        Assert.Equal(meanwhile == "select", IsSelected(0));
        // Selecting may change the places in the list, so it is undone before they are compared.
        if (meanwhile == "select")
            menu.TapAt(Cell(0), new(-400, 0));
        menu.Restaurant.Run(1);
        Assert.Equal(before, Places());
        // An order above 0 would mean that the cell is still raised over its neighbours.
        Assert.Equal(0, Cell(0).Order);
        menu.TapAt(Cell(1), new(-400, 0));
        Assert.True(IsSelected(1));
    }

    [Fact]
    public void A_cell_that_the_menu_replaces_is_bright_again_and_without_one_the_light_comes_back()
    {
        Play(dimmer.DimAround("InvestmentCell0").Show);
        Cell(0).DestroyNow();
        var anew = Shapes.Box().Named("InvestmentCell0");
        List.Holding(anew);
        // Time for the dimmer to notice the loss and to raise the new cell of the same name.
        menu.Restaurant.Run(.1);
        Assert.True(anew.Order > 0);

        anew.DestroyNow();
        // No replacement comes this time. After five seconds the dimmer must have given up, so the
        // tap on the tab gets through and closes the card.
        menu.Restaurant.Run(5);
        menu.TapTab(InvestmentsCard);
        Assert.NotEqual(InvestmentsCard, menu.OpenCard);
    }

    [Fact]
    public void The_light_goes_from_a_cell_to_its_button_and_nothing_stays_raised()
    {
        var (cell, button) = (dimmer.DimAround("InvestmentCell0"), dimmer.DimAround("InvestmentCell0", "ButtonOnline"));
        Play(cell.Show);
        Play(cell.Hide);
        Play(button.Show);
        // Only the button is bright now, so a tap elsewhere on its cell must not select it.
        menu.TapAt(Cell(0), new(-400, 0));
        Assert.False(IsSelected(0));
        Play(button.Hide);
        // The same extra is shown a second time, so hiding it must leave it usable.
        Play(cell.Show);
        menu.TapAt(Cell(0), new(-400, 0));
        Assert.True(IsSelected(0));
        Play(cell.Hide);
        menu.Restaurant.Run(1);
        Assert.Empty(menu.Gui.Owner.GetAllInChildren<Raised>(alsoInactive: true));
    }

    /// <summary>
    /// Looks the cell up by name each time, so after a replacement it gives the new one.
    /// </summary>
    private SceneObject Cell(int id) => menu.Restaurant.Stage.See("InvestmentCell" + id);

    private bool IsSelected(int id) => Cell(id).Require<SectionElementView>().ViewModel.IsActive;

    private List<(string, Vector2)> Places() => [.. List.Children.Where(child => child.ActiveSelf).Select(child => (child.Name, child.Position))];

    /// <summary>
    /// Expects a value within .4 seconds, not just an end, and fails the test otherwise.
    /// </summary>
    private void Play(IObservable<Unit> part)
    {
        var isOver = false;
        part.Subscribe(_ => isOver = true);
        menu.Restaurant.Run(.4);
        Assert.True(isOver);
    }
}
