/*
 * Guards the change of main scenes: services of a scene that was left must be free for the garbage
 * collector, and the stream of an open card must complete. Both tests load the main scene again
 * over the running one and let the game run on before they look. Weak references tell what is
 * still alive without keeping it so.
 */
using System.Runtime.CompilerServices;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Cards;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Tests.Composition;

public sealed class MainSceneTests
{
    [Fact]
    public void A_main_scene_that_is_gone_leaves_nothing_alive()
    {
        using var game = TestGame.New();
        var gone = Watch(game);
        // The next one may still hold the last one, but none before it.
        for (var i = 0; i < 2; i++)
        {
            game.Get<IScenesManagementCenter>().LoadSceneAsync(Scenes.MainSceneName);
            game.Run(2);
        }
        // The second collection takes what the finalizers of the first were still holding on to.
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        Assert.Empty(gone.Where(one => one.Reference.IsAlive).Select(one => one.Name));
    }

    [Fact]
    public void An_open_card_ends_with_its_scene()
    {
        using var game = TestGame.New();
        game.Tap("InvestmentsTabBarItem/Button");
        game.Run(1);
        // Set by the completion of the stream alone; a mere value from it does not count.
        var hasEnded = false;
        var card = game.Stage.AllRoots().SelectMany(root => root.GetAllInChildren<MenuCardView>()).Single().ViewModel;
        card.PopupActiveStream.Subscribe(_ => { }, () => hasEnded = true);
        game.Get<IScenesManagementCenter>().LoadSceneAsync(Scenes.MainSceneName);
        game.Run(1);
        Assert.True(hasEnded);
        Assert.Empty(game.Reports.Errors);
    }

    /// <summary>In a method of its own, so that nothing of the test holds what it has looked at.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static List<(string Name, WeakReference Reference)> Watch(TestGame game) =>
    [
        .. new object[] { game.Get<IBank>(), game.Get<IInvestmentsDataSource>(), game.Get<IPopupsManager>(), game.Get<IGuiController>(), game.Get<Chef>() }
            .Select(service => (service.GetType().Name, new WeakReference(service))),
    ];
}
