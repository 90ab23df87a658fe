using System.Runtime.CompilerServices;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Tests.Ui.Popups;

/// <summary>Popups with their real views, turned by hand.</summary>
public sealed class PopupsManagerTests : IDisposable
{
    private readonly TestGame game = TestGame.New();
    private readonly List<string> log = [];

    private IPopupsManager Popups => game.Get<IPopupsManager>();

    private bool IsBlocked => game.Get<ScreenBlocker>().Owner.Require<TouchArea>().IsEnabled;

    public void Dispose() => game.Dispose();

    private SceneObject? View(string name) => game.Get<PopupLayers>()[PopupLayer.Front].Child(name);

    [Fact]
    public void A_view_is_made_with_the_first_opening_and_shown_once()
    {
        var popup = game.Get<AdUnavailablePopupViewModel>();
        popup.PopupActiveStream.Subscribe(isActive => log.Add(isActive ? "open" : "hidden"));
        popup.PopupShowAnimationEndStream.Subscribe(_ => log.Add("shown"));
        popup.PopupHideAnimationEndStream.Subscribe(_ => log.Add($"gone, {View("AdUnavailablePopup")!.IsActive}"));
        Assert.Null(View("AdUnavailablePopup"));
        for (var time = 0; time < 2; time++)
        {
            popup.OpenPopup();
            game.Run(1);
            Assert.True(View("AdUnavailablePopup")!.IsActive);
            popup.HidePopup();
        }
        Assert.Equal(["open", "shown", "hidden", "gone, False", "open", "shown", "hidden", "gone, False"], log);
        Assert.Single(game.Get<PopupLayers>()[PopupLayer.Front].Children, child => child.Name == "AdUnavailablePopup");
    }

    [Fact]
    public void Whoever_opens_a_message_hears_of_its_end_though_somebody_else_has_changed_it()
    {
        var message = game.Get<DoubledRewardPopupViewModel>();
        message.OpenPopup(null, "coins", false, () => log.Add("coins"));
        message.OpenPopup(null, "stars", false, () => log.Add("stars"));
        message.HidePopup();
        message.HidePopup();
        Assert.Equal(["coins", "stars"], log);
    }

    [Fact]
    public void A_popup_that_cannot_be_shown_closes_and_is_tried_again()
    {
        game.Stage.FaultHandler = new FaultReporting().Report;
        var popup = new RestaurantViewPopupViewModel(Popups, new UnguidedPlay(), game.Get<IAudioManager>());
        var tries = 0;
        Popups.AddPopup(popup, () => throw new InvalidOperationException($"no picture {++tries}"));
        for (var time = 1; time <= 2; time++)
        {
            popup.OpenPopup();
            game.Run(.1);
            Assert.Equal((time, false, false), (tries, popup.IsActive, Popups.IsPopupsStackPopulated));
        }
    }

    [Fact]
    public void A_popup_that_goes_while_it_is_open_leaves_no_clock_running()
    {
        var tracker = OpenAndDrop();
        GC.Collect();
        Assert.False(tracker.IsAlive);

        [MethodImpl(MethodImplOptions.NoInlining)]
        WeakReference OpenAndDrop()
        {
            var popup = new RestaurantViewPopupViewModel(Popups, new UnguidedPlay(), game.Get<IAudioManager>());
            var made = new WeakReference(new TimeInPopupTracker("restaurant", popup));
            popup.OpenPopup();
            game.Run(1.5);
            popup.Dispose();
            // The tick that was on its way when the popup went still comes.
            game.Run(1.5);
            return made;
        }
    }

    [Fact]
    public void Popups_that_a_player_has_left_close_by_themselves()
    {
        game.Get<OfflinePopupViewModel>().OpenPopup();
        game.Get<AdUnavailablePopupViewModel>().OpenPopup();
        game.Run(59, .1);
        game.Stage.Fingers.Press(default);
        game.Run(.1);
        game.Stage.Fingers.Release();
        game.Run(59, .1);
        game.Stage.Fingers.Wheel(default, 1);
        game.Run(59, .1);
        Assert.True(Popups.IsPopupsStackPopulated);
        game.Run(2, .1);
        Assert.False(Popups.IsPopupsStackPopulated || game.Get<OfflinePopupViewModel>().IsActive || game.Get<AdUnavailablePopupViewModel>().IsActive || IsBlocked);
    }

    [Fact]
    public void A_blocked_screen_tells_of_taps_until_every_block_is_taken_back()
    {
        var screen = game.Get<ScreenBlocker>();
        var taps = 0;
        screen.InputOnScreenBlockerStream.Subscribe(_ => taps++);
        var counts = new List<int>();
        foreach (var blocks in new[] { true, true, false, false })
        {
            screen.SetUiBlocking(blocks).Subscribe();
            game.Run(.1);
            game.Stage.LookAt(new(300, 500));
            game.Stage.Fingers.Press(new(300, 500));
            game.Run(.1);
            game.Stage.Fingers.Release();
            game.Run(.1);
            counts.Add(taps);
        }
        Assert.Equal([1, 2, 3, 3], counts);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void Whatever_opens_closes_or_moves_meanwhile_the_screen_becomes_free_again(int seed)
    {
        var random = new Random(seed);
        BasePopupViewModel[] all =
        [
            game.Get<OfflinePopupViewModel>(), game.Get<PurchaseInProgressPopupViewModel>(), game.Get<CoffeeTimePopupViewModel>(),
            AddSlowPopup(), AddSlowPopup(), AddSlowPopup(),
        ];
        var (asked, answered, isPopulated) = (0, 0, false);
        Popups.ActivePopupsStackPopulatedStream.Subscribe(populated => isPopulated = populated);
        for (var step = 0; step < 2000; step++)
        {
            var popup = all[random.Next(all.Length)];
            switch (random.Next(8))
            {
                case 0 or 1 or 2: popup.OpenPopup(); break;
                case 3: popup.HidePopup(); break;
                case 4: Popups.OpenPreviouslyActivePopups(random.Next(3)); break;
                case 5:
                    asked++;
                    Popups.CloseAllActivePopups(() =>
                    {
                        answered++;
                        if (random.Next(3) == 0)
                            popup.OpenPopup();
                    });
                    break;
                default: game.Run(random.NextDouble() * .3); break;
            }
        }
        game.Run(20, .1);
        Assert.False(IsBlocked);
        Assert.Equal((asked, all.Any(popup => popup.IsActive)), (answered, isPopulated));
        Assert.Equal(Popups.IsPopupsStackPopulated, isPopulated);

        Popups.CloseAllActivePopups(null);
        game.Run(20, .1);
        Assert.DoesNotContain(all, popup => popup.IsActive);
        Assert.False(IsBlocked || isPopulated);
    }

    /// <summary>One that takes its time to go, as the menu does.</summary>
    private SlowPopup AddSlowPopup()
    {
        var popup = new SlowPopup(game.Get<IAudioManager>());
        Popups.AddPopup(popup, () => GameShapes.Popup().With<SlowPopupView>(), new PopupPlace { Name = "SlowPopup" });
        return popup;
    }

    private sealed class SlowPopup(IAudioManager audio) : BasePopupViewModel(audio);

    private sealed class SlowPopupView : BasePopupView<SlowPopup>
    {
        protected override void SetupAnimations() => Use(new ReverseClosePopupAnimationPlayer(Owner.Require<Animator>(), ShowState));
    }
}
