using System.Numerics;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Tests.Support;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Tests.Ui.Widgets;

/// <summary>A screen of 1280 × 2272 pixels with a canvas, turned by hand in frames of 0.1 s.</summary>
public abstract class WidgetStage : IDisposable
{
    protected const double Frame = .1;
    private readonly FakeDevice device = new();

    protected WidgetStage()
    {
        Stage = new Stage(device);
        Stage.Scenes.Lasting.Add(Canvas.MakeCamera());
        Stage.Scenes.Lasting.Add(Screen = Box().With<Canvas>());
    }

    protected Stage Stage { get; }

    protected SceneObject Screen { get; }

    protected List<string> Seen { get; } = [];

    public void Dispose()
    {
        Stage.Dispose();
        device.Dispose();
        GC.SuppressFinalize(this);
    }

    protected SceneObject Show(SceneObject shape)
    {
        shape.SetParent(Screen);
        Frames(2);
        return shape;
    }

    protected void Frames(int count)
    {
        for (var i = 0; i < count; i++)
            Stage.RunFrame(Frame);
    }

    protected void Touch(Vector2 from, Vector2 to, int frames)
    {
        Stage.Fingers.Press(from);
        Frames(1);
        Stage.Fingers.Move(to);
        Frames(frames - 1);
        Stage.Fingers.Release();
        Frames(1);
    }
}
