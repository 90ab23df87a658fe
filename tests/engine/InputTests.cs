using System.Numerics;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Input;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Engine;

public sealed class InputTests : StageTest
{
    private readonly List<string> log = [];

    public InputTests()
    {
        var fingers = stage.Fingers;
        fingers.Pressed += finger => log.Add($"press{finger.Id}" + (finger.StartedOverInterface ? " interface" : ""));
        fingers.Released += finger => log.Add($"release{finger.Id}");
        fingers.HoldStarted += _ => log.Add("hold");
        fingers.Held += _ => log.Add("held");
        fingers.HoldEnded += _ => log.Add("hold ends");
        fingers.Swiped += finger => log.Add($"swipe {MathF.Sign(finger.Way.X)},{MathF.Sign(finger.Way.Y)}");
    }

    private string Frames(int count)
    {
        for (var i = 0; i < count; i++)
            stage.RunFrame(.1);
        var text = string.Join(", ", log);
        log.Clear();
        return text;
    }

    [Fact]
    public void Taps_holds_and_swipes_are_told_apart()
    {
        var fingers = stage.Fingers;
        fingers.InterfaceTest = point => point.Y < 100;
        fingers.Press(new(10, 10));
        fingers.Release();
        Assert.Equal("press0 interface, release0", Frames(1));

        fingers.Press(new(500, 500));
        Assert.Equal("press0, hold, held, held, held", Frames(5));
        Assert.False(fingers.Down[0].IsOverInterface);
        fingers.Move(new(500, 50));
        Assert.Equal("held", Frames(1));
        Assert.True(fingers.Down[0] is { IsOverInterface: true, StartedOverInterface: false });
        fingers.Release();
        Assert.Equal("hold ends, release0", Frames(1));

        fingers.Press(new(500, 500));
        Frames(1);
        fingers.Move(new(300, 520));
        fingers.Release();
        Assert.Equal("swipe -1,1, release0", Frames(1));
    }

    [Fact]
    public void Further_fingers_count_only_where_allowed_and_all_lift_with_the_focus()
    {
        stage.Fingers.Press(new(1, 1), 1);
        stage.Fingers.Press(new(2, 2), 2);
        Assert.Equal("press1, press2", Frames(1));
        stage.SetFocus(false);
        Assert.Equal("release2, release1", Frames(1));

        stage.SetFocus(true);
        stage.Fingers.AllowsSeveral = false;
        stage.Fingers.Press(new(1, 1), 1);
        stage.Fingers.Press(new(2, 2), 2);
        Assert.Equal("press1", Frames(1));
    }

    [Fact]
    public void Only_the_frontmost_collider_is_found()
    {
        stage.Screen.SetLayers("Back", "Front");
        var near = Add<BoxCollider>("near", box => box.Size = new(40, 40));
        near.Owner.Layer = "Front";
        var wide = Add<BoxCollider>("wide", box => box.Size = new(200, 40));
        var wedge = Add<PolygonCollider>("wedge", polygon => polygon.Corners = [new(0, 0), new(100, 0), new(0, 100)]);
        wedge.Owner.LocalTurn = 90;
        var above = Add<BoxCollider>("above", box => box.Size = new(10, 10));
        above.Owner.LocalPosition = new(90, 0);

        foreach (var (x, y, expected) in new[] { (0, 0, "near"), (50, 0, "wide"), (90, 0, "above"), (-30, 40, "wedge"), (-60, 60, ""), (0, 200, "") })
            Assert.Equal((x, y, expected), (x, y, stage.Colliders.At(new Vector2(x, y))?.Name ?? ""));

        wide.Owner.Order = 1;
        Assert.Same(wide, stage.Colliders.At(new Vector2(90, 0)));
        wide.Owner.SetActive(false);
        Assert.Same(above, stage.Colliders.At(new Vector2(90, 0)));
    }

    private T Add<T>(string name, Action<T> fill) where T : Component, new() =>
        stage.Scenes.Lasting.Add(new SceneObject(name)).Add(fill);

    [Fact]
    public void Cameras_lead_from_the_screen_to_the_world_and_back()
    {
        stage.Screen.Resize(2000, 1136);
        Assert.Equal(new Rect(680, 0, 640, 1136), stage.Screen.PlayArea);
        stage.Screen.Resize(640, 1136);
        var world = Add<Camera>("world", _ => { });
        world.Owner.LocalPosition = new(100, 0);
        var canvas = Add<Camera>("canvas", camera => camera.FixedWidth = 1280);

        Assert.Equal(new Vector2(420, 568), world.ToScreen(new(200, 0)));
        Assert.Equal(new Vector2(200, 0), world.ToScene(new(420, 568)));
        Assert.Equal(1136, canvas.HalfHeight, 3);
        Assert.Equal(new Vector2(200, 0), canvas.ToScene(world.ToScreen(new(200, 0))));
    }
}
