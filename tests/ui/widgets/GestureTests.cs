using System.Numerics;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Ui.Widgets;
using Sizzlecrest.Ui.Widgets.Unused;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Tests.Ui.Widgets;

public sealed class GestureTests : WidgetStage
{
    [Fact]
    public void A_press_is_a_tap_a_long_tap_a_swipe_or_nothing()
    {
        // Thresholds of 0.35 s and 10 pixels: farther than 20 pixels is a movement.
        var cases = new (int Frames, float X, float Y, string Expected)[]
        {
            (3, 0, 0, "tap"), (3, 0, 20, "tap"), (6, 12, 16, "long"), (6, 300, 0, ""),
            (3, 0, 21, "Up"), (3, 0, -90, "Down"), (3, 90, -52, "Right"), (3, -90, -52, "Left"), (3, 90, 90, "Up"), (3, -90, -90, "Down"),
        };
        var (tap, hold, swipe) = (new ReactiveTapViewModel(.35f, 10), new ReactiveLongTapViewModel(.35f, 10), new ReactiveSwipeViewModel(.35f, 10));
        tap.ElelementTapStream.Subscribe(_ => Seen.Add("tap"));
        hold.ElementLongTapStream.Subscribe(_ => Seen.Add("long"));
        swipe.ElementSwipeStream.Subscribe(way => Seen.Add($"{way}"));
        foreach (var viewModel in new ReactiveActionViewModel[] { tap, hold, swipe })
        {
            var surface = Show(Box().Filling().With<ReactiveActionView>(out var view));
            view.SetViewModel(viewModel);
            foreach (var (frames, x, y, expected) in cases)
            {
                Seen.Clear();
                var from = new Vector2(600, 1100);
                Touch(from, from + new Vector2(x, y), frames);
                var isMine = expected switch { "" => false, "tap" => viewModel == tap, "long" => viewModel == hold, _ => viewModel == swipe };
                Assert.Equal((x, y, isMine ? expected : ""), (x, y, string.Join(",", Seen)));
            }
            surface.DestroyNow();
        }
    }

    [Fact]
    public void A_blocked_element_can_be_hidden_but_not_shown()
    {
        UIElement element = null!;
        foreach (var (isBlockable, isShown, act, expected) in new (bool, bool, Action<UIElement>, bool)[]
        {
            (true, false, e => e.Enable(), false), (true, true, e => e.Disable(), false),
            (true, false, e => e.ToggleVisibility(), false), (true, true, e => e.ToggleVisibility(), false),
            (false, false, e => e.Enable(), true), (false, false, e => e.ToggleVisibility(), true),
        })
        {
            Show(Box().With<UIElement>(out element));
            (isShown ? element.Enable : (Action)element.Disable)();
            element.IsBlockable = isBlockable;
            element.Block();
            act(element);
            Assert.Equal(expected, element.Owner.ActiveSelf);
        }
        element.Disable();
        element.Unblock();
        element.Enable();
        Assert.True(element.Owner.ActiveSelf);
    }
}
