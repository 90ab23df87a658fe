using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;

namespace Sizzlecrest.Tests.Support;

/// <summary>Tests with an empty stage on a machine of its own, turned by hand. An error in the log that a test doesn't expect is a fault.</summary>
public abstract class StageTest : IDisposable
{
    protected readonly FakeDevice device = new();
    protected readonly Stage stage;
    private readonly List<string> errors = [];

    protected StageTest()
    {
        Log.WriteTo(_ => { }, errors.Add);
        stage = new Stage(device);
    }

    public virtual void Dispose()
    {
        stage.Dispose();
        device.Dispose();
        GC.SuppressFinalize(this);
        Assert.Empty(errors);
    }

    protected void Run(double seconds, double frame = .02)
    {
        for (var left = seconds; left > frame / 2; left -= frame)
            stage.RunFrame(frame);
    }

    /// <summary>The log has these errors, and no others so far.</summary>
    protected void ExpectErrors(params string[] expected)
    {
        Assert.Equal(expected, errors);
        errors.Clear();
    }
}
