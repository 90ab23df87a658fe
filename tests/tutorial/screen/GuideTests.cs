/*
 * Shows the chef, the hands and the popup on one stage and checks where they end up in windows of
 * many shapes. A test asks them for an extra, and Ends plays its Show or Hide stream frame by
 * frame until it completes. Places are measured after each resize, since they depend on the window
 * and on the scale of the canvas. The popup is given the chef and the hands, and its panel must
 * keep clear of the room they take.
 */
using System.Numerics;
using System.Reactive;
using System.Reactive.Linq;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Tests.Ui.Widgets;
using Sizzlecrest.Tutorial;
using Sizzlecrest.Tutorial.Screen;

namespace Sizzlecrest.Tests.Tutorial.Screen;

public sealed class GuideTests : WidgetStage
{
    private readonly SilentAudio audio = new();
    /// <summary>
    /// The theory takes half this size, 125 and 30, off its coordinates so that they name the
    /// centre: x = 128 puts the left edge 3 from the border.
    /// </summary>
    private readonly SceneObject thing = Shapes.Box().Named("Thing").Sized(250, 60);
    private readonly TutorialChef chef;
    private readonly TutorialHands hands;
    private readonly TutorialPopup popup;

    public GuideTests()
    {
        (chef, hands, popup) = (TutorialChef.Build().Require<TutorialChef>(), TutorialHands.Build().Require<TutorialHands>(), TutorialPopup.Build().Require<TutorialPopup>());
        // All of them join the screen before they get what they depend on.
        Screen.Holding(thing, chef.Owner, hands.Owner, popup.Owner);
        chef.ConstructWithInjection(new Finder(thing));
        popup.ConstructWithInjection(audio, chef, hands);
    }

    /// <summary>
    /// Worked out anew at each call, so it follows the window, and in the popup's own space, in
    /// which it is compared with the taken places.
    /// </summary>
    private Rect Panel
    {
        get
        {
            var corners = popup.Owner.Child("Panel")!.Require<UiRect>().WorldCorners;
            return Rect.Between(popup.Owner.ToLocal(corners.LowerLeft), popup.Owner.ToLocal(corners.UpperRight));
        }
    }

    /// <summary>In every window the finger ends where it should, and he stands where the screen has room for him.</summary>
    [Theory]
    [InlineData(TutorialChefAppearFrom.Bottom, 128, 106, 1)]
    [InlineData(TutorialChefAppearFrom.Bottom, 1150, 106, -1)]
    [InlineData(TutorialChefAppearFrom.Side, 1000, 1200, 1)]
    [InlineData(TutorialChefAppearFrom.Side, 640, 1200, 1)]
    [InlineData(TutorialChefAppearFrom.Side, 280, 1200, -1)]
    public void The_finger_touches_the_thing(TutorialChefAppearFrom from, float x, float y, int side)
    {
        foreach (var (width, height) in new[] { (640, 1136), (900, 1200), (1600, 900), (460, 1000) })
        {
            stage.Screen.Resize(width, height);
            thing.At(Vector2.Zero, x - 125, y - 30);
            // Read after the resize and the move, as both change the corners. From the bottom the
            // finger aims at the centre, from the side at a point 19 units below the lower edge.
            var corners = thing.Require<UiRect>().WorldCorners;
            // From the side he hides nothing of it.
            var point = from == TutorialChefAppearFrom.Bottom ? corners.Centre : (corners.Centre with { Y = corners.LowerLeft.Y }) + new Vector2(0, -19 * Canvas.Scale);
            var guide = chef.PointAt(from, "Thing");
            Assert.True(Ends(guide.Show));
            // Near the edge he needs room for his face, and touches another place of that edge.
            var aside = from == TutorialChefAppearFrom.Side ? 120 * Canvas.Scale : 0;
            // The finger keeps moving, so its closest approach within 100 frames of .02 seconds
            // counts, not where it is in the last one.
            var nearest = float.MaxValue;
            for (var frame = 0; frame < 100; frame++)
            {
                stage.RunFrame(.02);
                var tip = chef.Owner.ToScene(chef.Owner.Require<RigDrawing>().BonePlace("tip"));
                // From the side, the target slides along the edge with the tip, by 120 units at
                // most. At scale 1, with the point at x = 280, a tip at 350 is measured by height
                // alone, while one at 420 is measured from 400 and is 20 off. From the bottom,
                // aside is 0 and the target stays the point itself.
                nearest = Math.Min(nearest, Vector2.Distance(point with { X = Math.Clamp(tip.X, point.X - aside, point.X + aside) }, tip));
            }
            Assert.InRange(nearest, 0, 8 * Canvas.Scale);
            // A side of 1 means he stands to the right of the point, -1 to the left.
            Assert.Equal(side, Math.Sign(chef.Owner.Position.X - point.X));

            Assert.True(Ends(guide.Hide));
            Assert.False(chef.Owner.IsActive);
        }
    }

    [Fact]
    public void Words_leave_room_for_the_chef_his_finger_and_the_hands()
    {
        foreach (var (width, height) in new[] { (640, 1136), (900, 1200), (460, 1000) })
        {
            stage.Screen.Resize(width, height);
            thing.At(Align.LowerLeft, 3, 6);
            Check(chef.PointAt(TutorialChefAppearFrom.Bottom, "Thing"), TutorialPopupPlacement.Middle);
            thing.At(Align.Right, -100, 200);
            Check(chef.PointAt(TutorialChefAppearFrom.Side, "Thing"), TutorialPopupPlacement.Bottom);
            Check(chef.Chop(), TutorialPopupPlacement.Middle, hands.TapThreeTimes());
        }

        // Shows the guide, then the hand if there is one, then the words, and keeps them up while
        // the window changes. Only with a hand does the popup get a button, which makes the
        // panel's content larger.
        void Check(TutorialExtra guide, TutorialPopupPlacement placement, TutorialExtra? hand = null)
        {
            var words = popup.Tell(placement, "Open {1{Upgrades}1}. I'd like to get better at this, and you have the coins.", hand is null ? null : "OKAY");
            TutorialExtra[] extras = hand is null ? [guide, words] : [guide, hand, words];
            Assert.All(extras, extra => Assert.True(Ends(extra.Show)));
            // The size found on entry comes first, then a narrow and a wide one.
            foreach (var (width, height) in new[] { ((int)stage.Screen.WindowSize.X, (int)stage.Screen.WindowSize.Y), (400, 1100), (1270, 1000) })
            {
                // Whoever changes the window meanwhile finds room, too.
                stage.Screen.Resize(width, height);
                Run(.5);
                Assert.All(chef.Taken.Concat(hands.Taken), taken => Assert.False(taken.Overlaps(Panel)));
            }
            Assert.All(extras, extra => Assert.True(Ends(extra.Hide)));
            // Once hidden, the hands must give back their room, or later words would still avoid
            // them.
            Assert.Empty(hands.Taken);
        }
    }

    [Fact]
    public void The_panel_pops_up_with_its_words_and_away_again()
    {
        var taps = 0;
        popup.ButtonTap.Subscribe(_ => taps++);
        var words = popup.Tell(TutorialPopupPlacement.Middle, "{1{Tap}1} and I chop.", "OKAY", "Look");
        Assert.True(Ends(words.Show));
        // The labels come from top to bottom, though Tell takes the title last; the marks around
        // Tap turn into a colour.
        Assert.Equal(["Look", "<color=#E8551E>Tap</color> and I chop.", "OKAY"], popup.Owner.GetAllInChildren<Label>().Select(label => label.Text));
        Run(.5);
        // Touch wants a place on the screen, so the button's centre goes through the camera of its
        // canvas.
        var button = Canvas.Of(popup.Owner)!.Camera!.ToScreen(popup.Owner.GetInChildren<Button>()!.Owner.Require<UiRect>().WorldCorners.Centre);
        Touch(button, button, 2);
        Assert.Equal(1, taps);
        Assert.True(Ends(words.Hide));
        Assert.False(popup.Owner.IsActive);

        Assert.True(Ends(popup.Tell(TutorialPopupPlacement.Middle, "Nothing to press").Show));
        // Without a button and a title only the words are left, so nothing of the previous call
        // may remain.
        Assert.Single(popup.Owner.GetAllInChildren<Label>());
        Assert.Equal(["Audio/SFXSmall/popup_open", "Audio/SFXSmall/popup_close", "Audio/SFXSmall/popup_open"], audio.Effects);
    }

    /// <summary>
    /// Subscribing starts the stream. It has 150 frames of .02 seconds, thus 3 seconds, to
    /// complete; values alone do not count.
    /// </summary>
    private bool Ends(IObservable<Unit> stream)
    {
        var isOver = false;
        stream.Subscribe(_ => { }, () => isOver = true);
        for (var frame = 0; frame < 150 && !isOver; frame++)
            stage.RunFrame(.02);
        return isOver;
    }

    private sealed class Finder(SceneObject thing) : ITutorialObjectFinder
    {
        /// <summary>
        /// Gives the same thing for whatever name, at once.
        /// </summary>
        public IObservable<SceneObject> GetReference(string rootName, string? partName = null) => Observable.Return(thing);
    }
}
