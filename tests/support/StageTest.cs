using Sizzlecrest.Engine;

namespace Sizzlecrest.Tests.Support;

/// <summary>Tests with an empty stage on a machine of its own, turned by hand.</summary>
public abstract class StageTest : IDisposable
{
    protected readonly FakeDevice device = new();
    protected readonly Stage stage;

    protected StageTest() => stage = new Stage(device);

    public virtual void Dispose()
    {
        stage.Dispose();
        device.Dispose();
        GC.SuppressFinalize(this);
    }

    protected void Run(double seconds, double frame = .02)
    {
        for (var left = seconds; left > frame / 2; left -= frame)
            stage.RunFrame(frame);
    }
}
