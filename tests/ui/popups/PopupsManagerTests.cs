using Sizzlecrest.Composition;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Input;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Tests.Ui.Popups;

/// <summary>Popups with their real views, turned by hand.</summary>
public sealed class PopupsManagerTests : IDisposable
{
    private readonly TestRestaurant restaurant = new();
    private readonly MainSceneUi ui;
    private readonly SceneObject blocker = ScreenBlocker.Make();
    private readonly PopupsManager popups = new();
    private readonly List<string> log = [];

    public PopupsManagerTests()
    {
        ui = restaurant.AddInterface();
        blocker.SetParent(ui.ScreenBlockerRoot);
        popups.ConstructWithInjection(
            ui, restaurant.Popups, new FocusingCenter(), restaurant.Bank, restaurant.Chefery, restaurant.Clock, new InteractionDetector(restaurant.Clock),
            restaurant, new Rules { inactivityCheckInPopupCooldown = 60 }, blocker.Require<ScreenBlocker>(), restaurant.Audio);
        popups.Initialize();
        restaurant.Open();
    }

    private bool IsBlocked => blocker.Require<TouchArea>().IsEnabled;

    public void Dispose()
    {
        popups.Dispose();
        restaurant.Dispose();
    }

    private SceneObject? View(string name) => ui.PopupsRoot.Child(name + "(Clone)");

    [Fact]
    public void A_view_is_made_with_the_first_opening_and_shown_once()
    {
        var popup = popups.AdUnavailablePopupViewModel;
        popup.PopupActiveStream.Subscribe(isActive => log.Add(isActive ? "open" : "hidden"));
        popup.PopupShowAnimationEndStream.Subscribe(_ => log.Add("shown"));
        popup.PopupHideAnimationEndStream.Subscribe(_ => log.Add($"gone, {View("AdUnavailablePopup")!.IsActive}"));
        Assert.Null(View("AdUnavailablePopup"));
        for (var time = 0; time < 2; time++)
        {
            popup.OpenPopup();
            restaurant.Run(1);
            Assert.True(View("AdUnavailablePopup")!.IsActive);
            popup.HidePopup();
        }
        Assert.Equal(["open", "shown", "hidden", "gone, False", "open", "shown", "hidden", "gone, False"], log);
        Assert.Equal(["popup_open", "popup_close", "popup_open", "popup_close"], restaurant.Audio.Effects.Select(path => path.Split('/')[^1]));
        Assert.Single(ui.PopupsRoot.Children, child => child.Name == "AdUnavailablePopup(Clone)");
    }

    [Fact]
    public void Popups_that_a_player_has_left_close_by_themselves()
    {
        popups.OfflinePopupViewModel.OpenPopup();
        popups.AdUnavailablePopupViewModel.OpenPopup();
        restaurant.Run(59, .1);
        restaurant.Stage.Fingers.Press(default);
        restaurant.Run(.1);
        restaurant.Stage.Fingers.Release();
        restaurant.Run(59, .1);
        Assert.True(popups.IsPopupsStackPopulated);
        restaurant.Run(2, .1);
        Assert.False(popups.IsPopupsStackPopulated || popups.OfflinePopupViewModel.IsActive || popups.AdUnavailablePopupViewModel.IsActive || IsBlocked);
    }

    [Fact]
    public void A_blocked_screen_tells_of_taps_until_every_block_is_taken_back()
    {
        var screen = blocker.Require<ScreenBlocker>();
        var taps = 0;
        screen.InputOnScreenBlockerStream.Subscribe(_ => taps++);
        var counts = new List<int>();
        foreach (var blocks in new[] { true, true, false, false })
        {
            screen.SetUiBlocking(blocks).Subscribe();
            restaurant.Run(.1);
            restaurant.Stage.Fingers.Press(new(300, 500));
            restaurant.Run(.1);
            restaurant.Stage.Fingers.Release();
            restaurant.Run(.1);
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
            popups.OfflinePopupViewModel, popups.PurchaseInProgressPopupViewModel, popups.CoffeeTimePopupViewModel,
            AddSlowPopup(), AddSlowPopup(), AddSlowPopup(),
        ];
        var (asked, answered, isPopulated) = (0, 0, false);
        popups.ActivePopupsStackPopulatedStream.Subscribe(populated => isPopulated = populated);
        for (var step = 0; step < 2000; step++)
        {
            var popup = all[random.Next(all.Length)];
            switch (random.Next(8))
            {
                case 0 or 1 or 2: popup.OpenPopup(); break;
                case 3: popup.HidePopup(); break;
                case 4: popups.OpenPreviouslyActivePopups(random.Next(3)); break;
                case 5:
                    asked++;
                    popups.CloseAllActivePopups(() =>
                    {
                        answered++;
                        if (random.Next(3) == 0)
                            popup.OpenPopup();
                    });
                    break;
                default: restaurant.Run(random.NextDouble() * .3); break;
            }
        }
        restaurant.Run(20, .1);
        Assert.False(IsBlocked);
        Assert.Equal((asked, all.Any(popup => popup.IsActive)), (answered, isPopulated));
        Assert.Equal(popups.IsPopupsStackPopulated, isPopulated);

        popups.CloseAllActivePopups(null);
        restaurant.Run(20, .1);
        Assert.DoesNotContain(all, popup => popup.IsActive);
        Assert.False(IsBlocked || isPopulated);
    }

    /// <summary>One that takes its time to go, as the menu does.</summary>
    private SlowPopup AddSlowPopup()
    {
        var popup = new SlowPopup(restaurant.Audio);
        popups.RegisterPopup(popup);
        var view = GameShapes.Popup().Hidden().With<SlowPopupView>();
        view.SetParent(ui.PopupsRoot);
        view.Require<SlowPopupView>().SetViewModel(popup);
        return popup;
    }

    private sealed class SlowPopup(IAudioManager audio) : BasePopupViewModel(audio);

    private sealed class SlowPopupView : BasePopupView<SlowPopup>
    {
        protected override void SetupAnimations() => Use(new ReverseClosePopupAnimationPlayer(Owner.Require<Animator>(), ShowState));
    }
}
