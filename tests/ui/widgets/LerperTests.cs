using System.Numerics;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Ui.Widgets;
using Sizzlecrest.Ui.Widgets.Unused;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Tests.Ui.Widgets;

public sealed class LerperTests : WidgetStage
{
    [Fact]
    public void A_run_starts_where_the_property_is_and_calls_back_a_frame_after_the_target()
    {
        var lerper = Show(Box().Sized(10, 10).With<UIMovementController>(out var made)).Require<UIMovementController>();
        var rect = made.Owner.Require<UiRect>();
        rect.AnchoredPosition = new(100, 0);
        lerper.LerpTo(new(500, 0), () => Seen.Add("never"));
        ExpectErrors("Please set lerp duration");
        Assert.Equal(100, rect.AnchoredPosition.X);

        lerper.SetDuration(.4f);
        lerper.LerpTo(new(500, 0), () => Seen.Add("end"));
        var places = new List<float> { rect.AnchoredPosition.X };
        for (var i = 0; i < 5; i++)
        {
            Frames(1);
            places.Add(MathF.Round(rect.AnchoredPosition.X));
            if (i == 3)
                Assert.Empty(Seen);
        }
        Assert.Equal([100, 200, 300, 400, 500, 500], places);
        Assert.Equal(["end"], Seen);

        // A second run takes over from where the first one is, and only its callback comes.
        lerper.LerpTo(new(100, 0), () => Seen.Add("replaced"));
        Frames(2);
        lerper.LerpTo(new(300, 0), () => Seen.Add("last"));
        Assert.Equal(300, rect.AnchoredPosition.X, 1f);
        Frames(6);
        Assert.Equal(["end", "last"], Seen);
    }

    [Fact]
    public void What_is_hidden_while_it_grows_has_its_last_size()
    {
        var shape = Show(Box().With<Scaler>(out var scaler));
        scaler.Scale(0, 1, .4f);
        Frames(2);
        Assert.Equal(.5f, shape.LocalScale.X, .01f);
        shape.SetActive(false);
        Assert.Equal(1, shape.LocalScale.X);
        scaler.Scale(1, 2, .4f);
        Assert.Equal(2, shape.LocalScale.X);
    }

    [Fact]
    public void Colours_anchors_and_turns_arrive()
    {
        var shape = Show(Box().With<Image>().With<UIImageColorChangeController>(out var color).With<UIRectLerper>(out var anchors).With<UIRotationController>(out var turn));
        foreach (var set in new Action<float>[] { color.SetDuration, anchors.SetDuration, turn.SetDuration })
            set(.2f);
        shape.LocalTurn = 350;
        color.LerpTo(new Vector4(1, 1, 1, 0));
        anchors.LerpTo(Vector2.Zero, Vector2.One);
        turn.LerpTo(10);
        Frames(1);
        Assert.Equal(new Color(255, 255, 255, 128), shape.Require<Image>().Color);
        Assert.Equal(360, shape.LocalTurn, .01f);
        Frames(1);
        var rect = shape.Require<UiRect>();
        Assert.Equal((Vector2.Zero, Vector2.One, Vector2.Zero), (rect.AnchorMin, rect.AnchorMax, rect.AnchoredPosition));
        Assert.Equal((0, 10f), (shape.Require<Image>().Color.A, shape.LocalTurn));
    }
}
