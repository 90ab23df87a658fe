/*
 * Checks what touches on an object turn into: taps, holds, swipes, or nothing when the interface
 * lies above it. One pot carries the three detectors, and their events write words into a shared
 * log. A test sets fingers down, moves or lifts them, and then calls After, which runs frames and
 * returns the words logged since the last call. As the detectors listen together, an expected text
 * also proves that the others kept silent.
 */
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Input;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Input;
using Sizzlecrest.Ui.Restaurant;
using Sizzlecrest.Ui.Widgets.Unused;

namespace Sizzlecrest.Tests.Idle;

public sealed class InputDetectionTests : IDisposable
{
    private readonly TestRestaurant restaurant = new();
    private readonly SceneObject pot = new("pot");
    private readonly List<string> log = [];

    // The pot fills the middle of the screen, the interface the lowest fifth.
    public InputDetectionTests()
    {
        var stage = restaurant.Stage;
        stage.Screen.Resize(640, 1136);
        stage.Fingers.InterfaceTest = point => point.Y < 200;
        var camera = new SceneObject("camera") { Tag = Camera.MainTag };
        camera.Add<Camera>();
        stage.Scenes.Lasting.Add(camera);

        // 400 wide in the middle of 640, the pot reaches from x = 120 to 520, so a press at 20
        // misses it.
        pot.Add<BoxCollider>(box => box.Size = new(400, 1136));
        pot.Add<TapDetector>().OnTap += () => log.Add("tap");
        var hold = pot.Add<TapHoldDetector>();
        hold.Initialize(restaurant.Clock, 1);
        hold.OnHoldStart += () => log.Add("start");
        hold.OnHoldEnd += () => log.Add("end");
        hold.OnHoldEnough += () => log.Add("enough");
        hold.OnHoldOverGuiChanged += over => log.Add(over ? "over" : "off");
        var swipe = pot.Add<SwipeDetector>();
        swipe.OnSwipeLeft += () => log.Add("left");
        swipe.OnSwipeRight += () => log.Add("right");
        swipe.OnSwipeUp += () => log.Add("up");
        swipe.OnSwipeDown += () => log.Add("down");
        stage.Scenes.Lasting.Add(pot);
    }

    public void Dispose() => restaurant.Dispose();

    /// <summary>
    /// Empties the log after reading it, so each check sees only what is new. Calling it without
    /// using the result throws away words a test doesn't care about.
    /// </summary>
    private string After(double seconds)
    {
        restaurant.Run(seconds, frame: .05);
        var text = string.Join(" ", log);
        log.Clear();
        return text;
    }

    private void Press(float x, float y, int finger = 0) => restaurant.Stage.Fingers.Press(new(x, y), finger);

    private void Move(float x, float y, int finger = 0) => restaurant.Stage.Fingers.Move(new(x, y), finger);

    private void Release(int finger = 0) => restaurant.Stage.Fingers.Release(finger);

    [Fact]
    public void A_tap_counts_on_the_object_and_not_through_the_interface()
    {
        Press(320, 600);
        Release();
        Assert.Equal("tap", After(.1));
        Press(20, 600);
        Release();
        Press(320, 100);
        Release();
        Assert.Equal("", After(.1));
        pot.Require<TapDetector>().AllowsTapsOverGui = true;
        Press(320, 100);
        // The finger is still down, so a tap counts at the press and not at the release.
        Assert.Equal("tap", After(.1));
    }

    [Fact]
    public void A_press_on_something_that_vanishes_is_no_hold_on_what_was_behind()
    {
        Press(320, 100);
        After(.1);
        // The interface disappears under a resting finger. Where the press began decides, so the
        // pot gets neither a tap nor a hold.
        restaurant.Stage.Fingers.InterfaceTest = _ => false;
        Assert.Equal("", After(.5));
    }

    [Fact]
    public void A_hold_lasts_until_its_finger_is_lifted()
    {
        Press(320, 600);
        Assert.Equal("tap start", After(.5));
        // The second finger comes down on the interface and slides onto the pot. It neither
        // disturbs the hold nor ends it when lifted.
        Press(320, 100, finger: 1);
        Move(320, 700, finger: 1);
        Assert.Equal("enough", After(1));
        Release(1);
        Assert.Equal("", After(.1));
        Move(320, 100);
        Move(321, 600);
        // Onto the interface and back with no frame in between: only the position a frame finds
        // counts, so no change is logged.
        Assert.Equal("", After(.04));
        Move(320, 100);
        Assert.Equal("over", After(.1));
        Move(320, 600);
        Assert.Equal("off", After(.1));
        Release();
        Assert.Equal("end", After(.1));
    }

    [Fact]
    public void A_hold_that_ends_over_the_interface_leaves_the_next_one_free()
    {
        Press(320, 600);
        After(.5);
        Move(320, 100);
        Assert.Equal("over", After(.1));
        Release();
        // Lifting the finger over the interface logs no end, yet the hold must be closed inside,
        // or the last press of this test couldn't start another.
        Assert.Equal("", After(.1));

        // From the interface onto the object: no hold begins, and none ends.
        Press(320, 100);
        After(.5);
        Move(320, 600);
        Release();
        Assert.Equal("", After(.5));

        Press(320, 600);
        Assert.Equal("tap start", After(.5));
    }

    /// <summary>
    /// The longer direction decides: (-200, 50) is left and (100, 200) is up. An exact diagonal has
    /// no longer one and gives nothing, and 20 is too short to be a swipe.
    /// </summary>
    [Theory]
    [InlineData(200, 0, "right")]
    [InlineData(-200, 50, "left")]
    [InlineData(100, 200, "up")]
    [InlineData(0, -200, "down")]
    [InlineData(200, 200, "")]
    [InlineData(0, 20, "")]
    public void A_swipe_goes_where_the_finger_went(float x, float y, string expected)
    {
        Press(320, 600);
        // Takes the tap of the press out of the log, so that only the swipe is compared.
        After(.05);
        Move(320 + x, 600 + y);
        Release();
        Assert.Equal(expected, After(.1));
    }

    [Fact]
    public void While_a_popup_is_open_only_one_finger_counts()
    {
        using var blocker = new InputBlocker(restaurant.Get<Occupancy>());
        restaurant.Get<OfflinePopupViewModel>().OpenPopup();
        Assert.False(restaurant.Stage.Fingers.AllowsSeveral);
        restaurant.Get<OfflinePopupViewModel>().HidePopup();
        Assert.True(restaurant.Stage.Fingers.AllowsSeveral);

        blocker.AddBlocker(pot);
        blocker.AddBlocker(pot);
        blocker.RemoveBlocker(pot);
        // Blockers are kept once per object and not counted: added twice, the pot is gone after
        // one removal. The toggle then finds none and adds it again.
        Assert.True(blocker.ShouldHandleInput);
        blocker.ToggleBlocker(pot);
        Assert.False(blocker.ShouldHandleInput);
    }
}
