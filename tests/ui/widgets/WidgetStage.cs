using System.Numerics;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Tests.Support;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Tests.Ui.Widgets;

/// <summary>A screen of 1280 × 2272 pixels with a canvas, turned by hand in frames of 0.1 s.</summary>
public abstract class WidgetStage : StageTest
{
    protected const double Frame = .1;

    protected WidgetStage()
    {
        stage.Scenes.Lasting.Add(Canvas.MakeCamera());
        stage.Scenes.Lasting.Add(Screen = Box().With<Canvas>());
    }

    protected SceneObject Screen { get; }

    protected List<string> Seen { get; } = [];

    protected SceneObject Show(SceneObject shape)
    {
        shape.SetParent(Screen);
        Frames(2);
        return shape;
    }

    protected void Frames(int count)
    {
        for (var i = 0; i < count; i++)
            stage.RunFrame(Frame);
    }

    protected void Touch(Vector2 from, Vector2 to, int frames)
    {
        stage.LookAt(from);
        stage.Fingers.Press(from);
        Frames(1);
        stage.Fingers.Move(to);
        Frames(frames - 1);
        stage.Fingers.Release();
        Frames(1);
    }
}
