/*
 * Checks that TutorialObjectFinder finds objects of the menu by the name of a root and, if given,
 * of a part below it. A search starts on subscription and goes on while the game runs, so Look
 * subscribes, runs a moment and returns what has come. Meanwhile the blocker keeps touches off the
 * screen, and it must let go both when the object is found and when the search fails.
 */
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Tests.Ui.Menu;
using Sizzlecrest.Tutorial.Screen;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Tests.Tutorial.Screen;

public sealed class TutorialObjectFinderTests : IDisposable
{
    private readonly TestMenu menu = new();
    private readonly SceneObject blocker = ScreenBlocker.Make();
    private readonly TutorialObjectFinder finder;

    public TutorialObjectFinderTests()
    {
        // The blocker joins the menu's objects before the finder gets it.
        menu.Gui.Owner.Holding(blocker);
        finder = new(blocker.Require<ScreenBlocker>());
    }

    public void Dispose() => menu.Dispose();

    /// <summary>
    /// The blocker catches touches just as long as its touch area is enabled.
    /// </summary>
    private bool IsBlocked => blocker.Require<TouchArea>().IsEnabled;

    [Fact]
    public void The_script_finds_what_it_speaks_of()
    {
        (string Root, string[] Parts)[] names =
        [
            ("CheferyCell", ["CheferyCellUpgradeButton", "BuyButton", "Earnings"]),
            ("InvestmentCell0", ["ButtonOnline", "ButtonOnlineLabel", "ButtonBottomOnline", "OnlineInfo"]),
            ("InvestmentCell0", ["ButtonOffline", "ButtonOfflineLabel", "ButtonBottomOffline", "OfflineInfo"]),
            ("InvestmentsTabBarItem", ["Button"]),
            ("UpgradesTabBarItem", ["Button"]),
            ("DecorationTabBarItem", ["Button"]),
            ("RestaurantDecorCell3", ["RestaurantDecorButton"]),
            ("TabBarWithPapeteria", ["TabBarContainer"]),
        ];
        foreach (var (root, parts) in names)
        {
            Assert.Equal(root, Look(root)?.Name);
            foreach (var part in parts)
                Assert.Equal(part, Look(root, part)?.Name);
        }
        // Several tabs have a part called Button, so the name alone is not enough: what is found
        // must also carry the button's view.
        Assert.NotNull(Look("UpgradesTabBarItem", "Button")!.Get<ReactiveButtonView>());
    }

    [Fact]
    public void Nobody_touches_the_screen_before_the_object_is_there()
    {
        SceneObject? found = null;
        finder.GetReference("CheferyCell").Subscribe(cell => found = cell);

        // Subscribing blocks at once, before any frame has run; a single short run then both
        // delivers the cell and unblocks.
        Assert.True(IsBlocked);
        Assert.Null(found);
        menu.Restaurant.Run(.02);
        Assert.NotNull(found);
        Assert.False(IsBlocked);
    }

    [Fact]
    public void What_comes_late_or_anew_is_found_and_what_never_comes_is_named()
    {
        SceneObject? found = null;
        finder.GetReference("Late", "Part").Subscribe(part => found = part);
        // Half a second without a result must not end the search.
        menu.Restaurant.Run(.5);
        var first = AddLate();
        menu.Restaurant.Run(.04);
        Assert.Equal(first.Children[0], found);

        // The new object bears the same names, so the finder must not answer with the part it
        // found before.
        first.DestroyNow();
        var second = AddLate();
        Assert.Equal(second.Children[0], Look("Late", "Part"));

        Exception? fault = null;
        finder.GetReference("Late", "Nothing").Subscribe(_ => { }, failed => fault = failed);
        // Five seconds are enough for the finder to give up; the root exists here, so the message
        // names the missing part.
        menu.Restaurant.Run(5);
        Assert.Equal("Couldn't find reference to specified element: Nothing", fault?.Message);
        Assert.False(IsBlocked);
    }

    /// <summary>
    /// Builds a root called Late whose first child is Part, the pair of names the test searches
    /// for.
    /// </summary>
    private SceneObject AddLate()
    {
        var made = Shapes.Box(Shapes.Box().Named("Part")).Named("Late");
        menu.Gui.Owner.Holding(made);
        return made;
    }

    /// <summary>
    /// Gives null if nothing has come within .02 seconds.
    /// </summary>
    private SceneObject? Look(string root, string? part = null)
    {
        SceneObject? found = null;
        finder.GetReference(root, part).Subscribe(it => found = it);
        menu.Restaurant.Run(.02);
        return found;
    }
}
