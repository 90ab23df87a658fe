using System.Numerics;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Input;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Tests.Support;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Tests.Engine.Ui;

public sealed class TouchTests : StageTest
{
    private readonly List<string> log = [];

    public TouchTests() => stage.Scenes.Lasting.Add(Canvas.MakeCamera());

    /// <summary>On a screen of 1280 × 2272 pixels, so that points are canvas units from the lower left.</summary>
    private void Show(params SceneObject[] shapes)
    {
        stage.Scenes.Lasting.Add(Box(shapes).With<Canvas>());
        Frames(2);
    }

    private void Frames(int count)
    {
        for (var i = 0; i < count; i++)
            stage.RunFrame(.02);
    }

    private SceneObject Button(string name, float width, float height)
    {
        var made = Box().Named(name).Sized(width, height).With<Button>(out var button);
        button.Clicks.Subscribe(_ => log.Add(name));
        return made;
    }

    private void Tap(float x, float y)
    {
        stage.LookAt(new(x, y));
        stage.Fingers.Press(new(x, y));
        Frames(1);
        stage.Fingers.Release();
        Frames(1);
    }

    private void Drag(Vector2 from, Vector2 to, int frames, int restFrames = 0)
    {
        stage.LookAt(from);
        stage.Fingers.Press(from);
        for (var i = 1; i <= frames; i++)
        {
            stage.Fingers.Move(Vector2.Lerp(from, to, (float)i / frames));
            Frames(1);
        }
        Frames(restFrames);
        stage.Fingers.Release();
    }

    [Fact]
    public void A_tap_goes_to_the_frontmost_surface_that_may_be_touched()
    {
        var covered = Button("covered", 200, 200).At(Align.LowerLeft);
        var front = Button("front", 100, 200).At(Align.LowerLeft);
        var deaf = Box(Button("deaf", 100, 100).At(Align.Centre)).Sized(100, 100).With<UiGroup>(group => group.IsTouchable = false).At(Align.LowerLeft, 100);
        var cut = Box(Button("cut", 300, 100).At(Align.Left)).Sized(100, 100).Clipped().At(Align.LowerLeft, 0, 200);
        var off = Button("off", 100, 100).At(Align.LowerLeft, 0, 300);
        off.Require<Button>().IsInteractable = false;
        // What lies on a button belongs to it.
        var child = Box().Sized(40, 40).With<TouchArea>().At(Align.Centre);
        Show(covered, front.Holding(child), deaf, cut, off);

        foreach (var (x, y, expected) in new[] { (50, 100, "front"), (150, 50, "covered"), (50, 250, "cut"), (150, 250, ""), (50, 350, ""), (500, 500, "") })
        {
            Tap(x, y);
            Assert.Equal((x, y, expected), (x, y, string.Join(",", log)));
            log.Clear();
        }
        Assert.NotNull(stage.Touches.At(new(50, 350)));
        Assert.Null(stage.Touches.At(new(500, 500)));

        // Higher orders are in front, whatever the tree says.
        covered.Order = 5;
        Tap(50, 100);
        Assert.Equal(["covered"], log);
    }

    [Fact]
    public void What_has_just_come_to_light_takes_no_second_click()
    {
        var below = Button("below", 200, 200).At(Align.LowerLeft);
        var above = Button("above", 200, 200).At(Align.LowerLeft);
        Show(below, above);
        above.Require<Button>().Clicks.Subscribe(_ => above.SetActive(false));

        // A double click closes what lies above, and hits nothing else. Whoever clicks again means it.
        Tap(100, 100);
        Click(100, 100);
        Click(104, 100);
        Assert.Equal(["above"], log);
        Frames(70);
        Click(100, 100);
        Click(100, 100);
        Click(100, 100);
        Assert.Equal(["above", "below", "below", "below"], log);

        // It comes by itself, below a finger that had something else in mind, or does something else from now on.
        log.Clear();
        above.SetActive(true);
        Click(100, 100);
        Frames(45);
        below.Require<Button>().Rest();
        above.SetActive(false);
        Click(100, 100);
        Assert.Empty(log);

        // What taps bring to the finger, one after another, takes them all.
        above.SetActive(true);
        Frames(70);
        below.Require<Button>().ComesByTaps = true;
        Click(100, 100);
        Click(100, 100);
        Assert.Equal(["above", "below"], log);

        void Click(float x, float y)
        {
            stage.Fingers.Press(new(x, y));
            stage.Fingers.Release();
            Frames(10);
        }
    }

    [Fact]
    public void A_press_that_ends_elsewhere_or_loses_the_focus_clicks_nothing()
    {
        Show(Button("button", 200, 200).At(Align.LowerLeft).With<Button>(out var button));
        stage.LookAt(new(100, 100));
        stage.Fingers.Press(new(100, 100));
        Frames(1);
        Assert.True(button.IsPressed);
        stage.Fingers.Move(new(600, 600));
        stage.Fingers.Release();
        Frames(1);
        stage.Fingers.Press(new(100, 100));
        Frames(1);
        stage.SetFocus(false);
        Assert.Empty(log);
        Assert.False(button.IsPressed);
    }

    [Fact]
    public void A_scroll_view_follows_the_finger_and_springs_back()
    {
        var cells = Enumerable.Range(0, 10).Select(i => Button($"cell{i}", 400, 200)).ToArray();
        Show(Scroll(out var scroll, Column(cells)).Sized(400, 600).At(Align.LowerLeft));
        Assert.Equal(new Vector2(0, 1), scroll.NormalisedPosition);

        // A drag that starts on a button scrolls and does not click; with rest before the end there is no glide.
        Drag(new(200, 100), new(200, 500), frames: 10, restFrames: 20);
        Frames(50);
        Assert.Empty(log);
        Assert.Equal(1 - 382f / 1400, scroll.NormalisedPosition.Y, .002);
        Tap(200, 500);
        Assert.Equal(["cell2"], log);

        // Let go in motion, it glides on and comes to rest.
        Drag(new(200, 100), new(200, 300), frames: 5);
        Frames(5);
        var gliding = scroll.NormalisedPosition.Y;
        Assert.InRange(gliding, .05f, 1 - 610f / 1400);
        Frames(200);
        var rest = scroll.NormalisedPosition.Y;
        Assert.InRange(rest, 0, gliding - .02f);
        Frames(10);
        Assert.Equal(rest, scroll.NormalisedPosition.Y);

        // Beyond the end it follows less, however quickly the finger moves, and returns.
        var lowest = 0f;
        scroll.Moved += position => lowest = Math.Min(lowest, position.Y);
        foreach (var frames in (int[])[10, 1])
        {
            (scroll.NormalisedPosition, lowest) = (new(0, 0), 0);
            Drag(new(200, 100), new(200, 500), frames, restFrames: 10);
            Frames(100);
            Assert.InRange(lowest, -.14f, -.1f);
            Assert.Equal(0, scroll.NormalisedPosition.Y, 4);
        }

        stage.Fingers.Wheel(new(200, 300), 2);
        Frames(100);
        Assert.InRange(scroll.NormalisedPosition.Y, .1f, .4f);
    }

    [Fact]
    public void A_scroll_view_that_went_away_under_the_finger_scrolls_again()
    {
        Show(Scroll(out var scroll, Box().Sized(400, 2000)).Sized(400, 600).At(Align.LowerLeft));
        scroll.DragEnd += _ => log.Add("end");
        stage.Fingers.Press(new(200, 100));
        stage.Fingers.Move(new(200, 200));
        Frames(1);
        scroll.Owner.SetActive(false);
        Frames(1);
        Assert.Equal(["end"], log);
        scroll.Owner.SetActive(true);
        scroll.NormalisedPosition = new(0, 1);
        stage.Fingers.Move(new(200, 400));
        Frames(1);
        stage.Fingers.Release();
        Frames(1);
        Assert.Equal(1, scroll.NormalisedPosition.Y);

        Drag(new(200, 100), new(200, 500), frames: 10);
        Assert.InRange(scroll.NormalisedPosition.Y, 0, .9f);
    }

    [Fact]
    public void A_slider_follows_the_finger_within_its_limits()
    {
        Show(ProgressBar(out var slider, "UI/progress_back", "UI/progress_green").Sized(400, 60).At(Align.LowerLeft, 100, 0));
        slider.Changed += value => log.Add($"{value:0}");
        (slider.MaxValue, slider.Value) = (20, 5);
        Assert.Equal(100, slider.Bar!.Width);
        // A plain progress bar lets fingers through.
        Tap(300, 30);
        slider.IsInteractable = true;
        Tap(300, 30);
        Drag(new(200, 30), new(900, 500), frames: 1);
        Frames(1);
        Assert.Equal(["5", "10", "5", "20"], log);
        Assert.Equal(400, slider.Bar.Width);
    }

    [Fact]
    public void A_text_field_takes_what_is_typed()
    {
        Show(Field(out var field, "UI/inset", new TextStyle(), "e-mail", new TextStyle()).Sized(400, 100).At(Align.LowerLeft));
        field.Limit = 6;
        field.Changed += text => log.Add(text);
        field.Ended += text => log.Add($"end {text}");
        stage.Keyboard.Type("lost");
        Frames(1);
        Tap(200, 50);
        stage.Keyboard.Type("ab\tc👩‍🍳");
        stage.Keyboard.Press(Key.Backspace);
        stage.Keyboard.Press(Key.Home);
        stage.Keyboard.Type("e" + new string('\u0301', 10_000_000));
        stage.Keyboard.Type("<b>");
        stage.Keyboard.Type("z");
        stage.Keyboard.Press(Key.Enter);
        stage.Keyboard.Type("late");
        Frames(1);
        field.Text = "by code";
        field.IsMasked = true;
        Assert.Equal(["abc👩‍🍳", "abc", "<b>abc", "end <b>abc", "by cod"], log);
        Assert.Equal("••••••", field.Label!.Text);

        // What code writes meanwhile counts as written, and an empty name can be replaced at the end.
        log.Clear();
        Tap(200, 50);
        field.Text = "code";
        stage.Keyboard.Type("r");
        Frames(1);
        field.Text = "";
        field.Ended += text => field.Text = text.Length == 0 ? "Player" : text;
        Tap(900, 900);
        Assert.Equal(["code", "coder", "", "end ", "Player"], log);
        Assert.False(field.IsFocused);
    }

    [Theory]
    [InlineData("b", "b")]
    [InlineData("\u0001", "old")]
    [InlineData("much too long", "old")]
    [InlineData(Key.Backspace, "")]
    [InlineData(Key.Delete, "")]
    [InlineData(Key.Left, "!old")]
    [InlineData(Key.Right, "old!")]
    public void All_of_a_text_field_is_replaced_at_once(object press, string expected)
    {
        Show(Field(out var field, "UI/inset", new TextStyle(), "", new TextStyle()).Sized(400, 100).At(Align.LowerLeft));
        (field.Limit, field.Text) = (6, "old");
        Tap(200, 50);
        stage.Keyboard.Press(Key.SelectAll);
        Frames(1);
        Assert.InRange(field.Selection!.Rect.Width, 20, 200);
        if (press is Key key)
        {
            stage.Keyboard.Press(key);
            if (expected.Length > 0)
                stage.Keyboard.Type("!");
        }
        else
        {
            stage.Keyboard.Press(Key.Other);
            stage.Keyboard.Type((string)press);
        }
        Frames(1);
        Assert.Equal(expected, field.Text);
    }
}
