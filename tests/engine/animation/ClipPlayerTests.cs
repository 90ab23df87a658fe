/*
 * Poses clips of one rig and compares the pictures that would be drawn with rows of expected
 * numbers, and checks which events a step reports. The theory copies the rest pose, lets a clip
 * write over it and hands it to AssertLooks, which places the bones, draws the slots and compares
 * them in drawing order. The other test steps a single ClipPlayer from one Play to the next, so
 * its blocks depend on each other and have to stay in their order.
 */
using System.Globalization;
using System.Numerics;
using Sizzlecrest.Engine.Animation;

namespace Sizzlecrest.Tests.Engine.Animation;

/// <summary>The expected poses and events come from the reference player in tools/art/animate.py.</summary>
public sealed class ClipPlayerTests
{
    private readonly Rig rig = Rig.Parse(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "engine/animation/wobbler.json")));

    /// <summary>
    /// Pictures are separated by "; " in drawing order. Each has its name, the six numbers of its
    /// matrix from M11 to M32, its opacity and its colour.
    /// </summary>
    [Theory]
    [InlineData("slow", 0, 0, "", "body 1.00 0.09 -0.09 1.00 -77.04 -150.29 1.00 #FFFFFF; arm.open 1.05 -0.34 0.11 1.01 -66.78 -122.07 1.00 #8E5539")]
    [InlineData("slow", 0.37, 0, "chef-hat", "body 1.14 0.33 -0.23 0.81 -75.11 -153.19 1.00 #FFFFFF; hat.chef 1.14 0.33 -0.23 0.81 -51.50 -132.31 0.50 #FFFFFF; arm 1.19 0.51 -0.52 0.70 -52.13 -153.74 1.00 #F6F2EF")]
    [InlineData("slow", 0.9, 0, "", "body 0.99 0.10 -0.10 1.00 -75.20 -151.79 1.00 #FFFFFF; arm.open 1.03 -0.38 0.16 1.01 -65.03 -121.47 1.00 #9D6B53")]
    [InlineData("fast", 0.3, 0, "", "arm 1.00 0.46 -0.47 0.88 -34.00 -162.12 1.00 #FFFFFF; body 1.00 0.09 -0.09 1.00 -57.60 -150.29 1.00 #FFFFFF")]
    [InlineData("both", 0.4, 0.3, "", "body 1.12 0.25 -0.19 0.85 -69.87 -150.09 1.00 #FFFFFF; arm 1.18 0.43 -0.46 0.77 -47.99 -152.33 1.00 #F7F2F0")]
    [InlineData("both", 0.4, 0.5, "", "arm 1.12 0.43 -0.47 0.80 -41.23 -154.71 1.00 #F9F6F4; body 1.08 0.20 -0.16 0.89 -63.72 -149.86 1.00 #FFFFFF")]
    [InlineData("both", 0.8, 0.75, "chef-hat", "arm 1.06 0.28 -0.34 0.95 -48.91 -157.59 1.00 #EBE1DC; body 0.99 0.10 -0.10 1.00 -67.66 -151.46 1.00 #FFFFFF; hat.chef 0.99 0.10 -0.10 1.00 -45.44 -133.16 0.50 #FFFFFF")]
    [InlineData("once", 1, 0, "", "body 1.00 0.09 -0.09 1.00 -77.04 -210.29 1.00 #FFFFFF; arm 1.00 0.46 -0.47 0.88 -53.44 -222.12 1.00 #FFFFFF")]
    public void A_pose_is_the_one_that_its_author_saw(string clip, double share, float blend, string skins, string expected)
    {
        // Pose writes into the array it is given, so it gets a copy of the rest pose.
        var pose = rig.Map.Rest.ToArray();
        rig.Clip(clip).Pose(share, blend, rig.Map, pose);
        AssertLooks(expected, pose, skins);
    }

    [Fact]
    public void Events_come_in_order_however_long_a_step_is()
    {
        var player = new ClipPlayer(rig.Map);
        player.Play(rig.Clip("slow"), over: 0);
        Assert.Equal("start", Step(.1));
        Assert.Equal("click", Step(.3));
        Assert.Equal("completed start", Step(.9));
        Assert.Equal("click completed start click completed start", Step(2.5));
        // At is a share of the clip, not seconds: the four steps make 3.8 seconds, and with a
        // length of 1.2 that is 3.1667 rounds, of which .1667 is left after three completions.
        Assert.Equal(.1667, player.At, 4);

        player.Play(rig.Clip("once"), speed: -1);
        Assert.Equal("end", Step(.2));
        Assert.Equal("completed", Step(.5));

        player.Play(rig.Clip("once"), over: .2);
        Assert.Equal("", Step(.1));
        AssertLooks("body 1.00 0.09 -0.09 1.00 -77.04 -161.09 1.00 #FFFFFF", player.Pose(), "");

        // Backwards, the clip begins at its end: 1.2 - 1.3 seconds passes the start by .1, which
        // wraps to 1.1 / 1.2 = .9167.
        player.Play(rig.Clip("slow"), speed: -1);
        Assert.Equal("click start completed", Step(1.3));
        Assert.Equal(.9167, player.At, 4);

        string Step(double seconds)
        {
            // A new list for each step, so that the answer holds just what this step reported, and
            // "" if that was nothing.
            var happened = new List<PlayedEvent>();
            player.Step(seconds, happened);
            return string.Join(" ", happened.Select(one => one.Name));
        }
    }

    private void AssertLooks(string expected, ReadOnlySpan<float> pose, string skins)
    {
        var places = new Matrix3x2[rig.BoneCount];
        var drawn = new DrawnSlot[rig.SlotCount];
        rig.Place(pose, places);
        // Without RemoveEmptyEntries, an empty text would ask for one skin with an empty name
        // instead of for none.
        var count = rig.Draw(pose, places, skins.Split(' ', StringSplitOptions.RemoveEmptyEntries), drawn);
        var pictures = expected.Split("; ");
        for (var i = 0; i < pictures.Length; i++)
        {
            var row = pictures[i].Split(' ');
            var (place, colour) = (drawn[i].Place, drawn[i].Colour);
            Assert.Equal(row[0], drawn[i].Picture);
            float[] seen = [place.M11, place.M12, place.M21, place.M22, place.M31, place.M32, drawn[i].Alpha];
            // The expected numbers are rounded to two decimals, which alone can make a difference
            // of .005.
            for (var j = 0; j < seen.Length; j++)
                Assert.Equal(float.Parse(row[1 + j], CultureInfo.InvariantCulture), seen[j], .011f);
            // Two hexadecimal digits for each part after the #: in #8E5539, red is 8E, or 142, on
            // the scale of 0 to 255 that Colour uses.
            for (var j = 0; j < 3; j++)
                Assert.Equal(int.Parse(row[8].AsSpan(1 + 2 * j, 2), NumberStyles.HexNumber), colour[j], 1f);
        }
        // More pictures may be drawn than are expected, so a case can name just the first ones.
        Assert.True(count >= pictures.Length);
    }
}
