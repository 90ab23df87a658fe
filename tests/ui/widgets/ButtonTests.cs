using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Widgets;
using Sizzlecrest.Ui.Widgets.Unused;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Tests.Ui.Widgets;

public sealed class ButtonTests : WidgetStage
{
    private static string PictureOf(SceneObject button) => ((Picture)button.Require<Button>().Image!.Picture!).Path.Split('/')[^1];

    /// <summary>Where the face ends above and what lies on it, counted from the button's lower edge.</summary>
    private static (float Top, float Text) Heights(SceneObject button, Label label)
    {
        var face = button.Child("Face")!.Require<UiRect>().WorldCorners;
        var bottom = button.Require<UiRect>().WorldCorners.LowerLeft.Y;
        return ((face.UpperLeft.Y - bottom) / Canvas.Scale, (label.Owner.Position.Y - bottom) / Canvas.Scale);
    }

    [Fact]
    public void A_button_sinks_clicks_and_comes_back()
    {
        var button = Show(Button(out var view, out var label, Look.Buy, "Buy").At(Align.LowerLeft));
        var viewModel = new ReactiveButtonViewModel();
        viewModel.ButtonTapStream.Subscribe(_ => Seen.Add("tap"));
        view.SetViewModel(new ReactiveButtonViewModel());
        view.SetViewModel(viewModel);
        var up = Heights(button, label);
        Assert.Equal(("green", Theme.ButtonHeight), (PictureOf(button), up.Top));

        stage.LookAt(new(100, 60));
        stage.Fingers.Press(new(100, 60));
        Frames(2);
        Assert.Equal(("green_pushed", up.Top - 12, up.Text - 12), (PictureOf(button), Heights(button, label).Top, Heights(button, label).Text));
        stage.Fingers.Release();
        Frames(2);
        Assert.Equal(("green", up), (PictureOf(button), Heights(button, label)));
        Assert.Equal(["tap"], Seen);

        // Another picture finds its own twin, and one without a twin stays.
        foreach (var (path, pushed) in new[] { ("UI/Buttons/pink", "pink_pushed"), ("UI/pill", "pill") })
        {
            view.Owner.Require<Button>().Image!.Picture = stage.Assets.Picture(path);
            stage.Fingers.Press(new(100, 60));
            Frames(1);
            Assert.Equal(pushed, PictureOf(button));
            stage.Fingers.Release();
            Frames(1);
            Assert.Equal(path.Split('/')[^1], PictureOf(button));
        }
    }

    [Fact]
    public void A_button_that_cannot_be_pressed_is_grey_until_it_can()
    {
        var button = Show(Button(out var view, out var label, Look.Stars, "<sprite name=star> 5").At(Align.LowerLeft));
        view.Tap.Subscribe(_ => Seen.Add("tap"));
        view.SetButtonInteractable(false);
        Touch(new(100, 60), new(100, 60), 2);
        Assert.Equal(("grey", true), (PictureOf(button), label.Style.HasGreyPictures));
        view.SetButtonInteractable(true);
        Assert.Equal(("pink", Look.Stars.Letters()), (PictureOf(button), label.Style));

        // Switched off it looks as before and is deaf too.
        view.SetButtonEnabled(false);
        Touch(new(100, 60), new(100, 60), 2);
        Assert.Equal("pink", PictureOf(button));
        Assert.Empty(Seen);

        // A sign stays to be seen.
        var gear = Show(SignButton(out var sign, "gear"));
        sign.SetButtonInteractable(false);
        Assert.Equal(("gear", true), (PictureOf(gear), gear.Require<Button>().Image!.IsGreyed));
    }

    [Fact]
    public void A_button_shows_its_state()
    {
        var looks = new[] { "green", "pink", "gold" }.Select(name => stage.Assets.Picture($"UI/Buttons/{name}")).ToArray();
        var button = Show(Button(out MultiStateButtonView view, out _, Look.Danger).At(Align.LowerLeft));
        view.SpritesForButton = looks;
        var viewModel = new MultiStateButtonViewModel(2);
        viewModel.StateChangeStream.Subscribe(state => Seen.Add($"{state}"));
        view.SetViewModel(viewModel);
        Assert.Equal("gold", PictureOf(button));
        foreach (var (state, expected) in new[] { (1, "pink"), (1, "pink"), (7, "pink"), (-1, "pink"), (0, "green") })
        {
            viewModel.SetState(state);
            Assert.Equal(expected, PictureOf(button));
        }
        Assert.Equal(["1", "1", "7", "-1", "0"], Seen);
        ExpectErrors([.. Enumerable.Repeat("MultiStateButtonView: state index out of bounds", 2)]);
    }
}
