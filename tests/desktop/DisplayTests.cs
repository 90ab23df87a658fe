using Sizzlecrest.Desktop;

namespace Sizzlecrest.Tests.Desktop;

public sealed class DisplayTests
{
    /// <summary>What is left free above a taskbar at the bottom.</summary>
    private static Display Screen(int width, int height, int taskbar, double density) => new(height, new(0, 0, width, height - taskbar), density);

    [Theory]
    [InlineData(2560, 1440, 48, 1, 640, 1136)]
    [InlineData(3840, 2400, 96, 2, 1216, 2160)]
    [InlineData(3840, 2160, 96, 2, 1095, 1944)]
    [InlineData(1920, 1080, 48, 1, 547, 972)]
    [InlineData(1920, 1080, 72, 1.5, 534, 948)]
    [InlineData(1366, 768, 72, 1.5, 358, 636)]
    public void The_window_looks_the_same_on_dense_screens_and_leaves_the_taskbar_free(int width, int height, int taskbar, double density, int windowWidth, int windowHeight)
    {
        var screen = Screen(width, height, taskbar, density);
        var size = screen.UsualSize;
        Assert.Equal((windowWidth, windowHeight), size);
        var (x, y) = screen.Place(size);
        Assert.InRange(y, 40 * density, height - taskbar - size.Height);
        Assert.InRange(x, (width - size.Width) / 2 - 1, (width - size.Width) / 2);
        Assert.InRange(screen.SmallestSize.Height, 0, Math.Min(640 * density, height - taskbar - 40 * density));
    }

    [Fact]
    public void A_window_that_is_moved_to_a_screen_of_another_density_is_seen_there_as_a_whole()
    {
        var (laptop, monitor) = (Screen(3840, 2160, 96, 2), Screen(1920, 1080, 48, 1) with { Free = new(3840, 0, 1920, 1032) });
        var size = monitor.Take((1000, 1800), laptop.Density);
        Assert.Equal((500, 900), size);
        Assert.Equal((5260, 132), monitor.Place(size, (5700, 900)));
        Assert.Equal((1000, 1800), laptop.Take(size, monitor.Density));
        // What is too high here keeps its shape.
        Assert.Equal((496, 992), monitor.Take((1000, 2000), laptop.Density));
    }
}
