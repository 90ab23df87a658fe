using System.Numerics;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Audio;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Engine;

public sealed class AssetsTests
{
    [Fact]
    public void Things_are_found_by_their_exact_path_and_never_outside_the_folder()
    {
        using var device = new FakeDevice();
        Directory.CreateDirectory(Path.Combine(device.DataFolder, "assets", "UI"));
        File.WriteAllText(Path.Combine(device.DataFolder, "secret.txt"), "outside");
        File.WriteAllText(Path.Combine(device.DataFolder, "assets", "rules.json"), "{}");
        File.WriteAllText(Path.Combine(device.DataFolder, "assets", "UI", "panel.svg"),
            """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 300 200" data-slice="20 30 40 50"/>""");
        var assets = new Assets(Path.Combine(device.DataFolder, "assets"));
        var missing = new List<string>();
        assets.Missing += missing.Add;

        var panel = assets.Picture("UI/panel");
        Assert.Equal((new Vector2(300, 200), new Slice(20, 30, 40, 50)), (panel.Size, panel.Slice));
        Assert.Same(panel, assets.Picture("UI/panel"));
        Assert.Equal("{}", assets.Text("rules"));
        Assert.Equal(["UI/panel"], assets.List("UI", "svg"));
        Assert.Empty(missing);

        Assert.Equal("", assets.Text("../secret"));
        Assert.Equal("", assets.Text(Path.Combine(device.DataFolder, "secret")));
        Assert.NotEqual(Vector2.Zero, assets.Picture("ui/panel").Size);
        assets.Picture("ui/panel");
        Assert.Equal(["../secret", Path.Combine(device.DataFolder, "secret"), "ui/panel"], missing);
    }

    [Theory]
    [InlineData("hat.svg", "")]
    [InlineData("hat.svg", "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 9 9'><path d='M0 0'></svg>")]
    [InlineData("hat.svg", "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 100000 100000'/>")]
    [InlineData("hat.json", "{")]
    [InlineData("hat.ogg", "no sound")]
    public void What_cannot_be_read_is_named(string file, string content)
    {
        using var device = new FakeDevice();
        File.WriteAllText(Path.Combine(device.DataFolder, file), content);
        var assets = new Assets(device.DataFolder);

        var fault = Record.Exception(() =>
        {
            if (file == "hat.json")
                assets.Rig("hat");
            else if (file == "hat.ogg")
                assets.Sound("hat");
            else
                PaintedPictures.Write(assets, Path.Combine(device.DataFolder, "pictures"));
        });

        Assert.StartsWith(Path.GetFileNameWithoutExtension(file), Assert.IsType<UnreadableAssetException>((fault as AggregateException)?.InnerException ?? fault).Message);
    }

    [Fact]
    public void A_voice_runs_for_the_length_of_its_clip_without_speakers()
    {
        using var device = new FakeDevice();
        using var stage = new Stage(device);
        var voice = stage.Scenes.Lasting.Add(new SceneObject("voice")).Add<Voice>();
        voice.Clip = stage.Assets.Sound("Audio/SFXSmall/button_click");
        Assert.InRange(voice.Length, .01, 5);

        Assert.False(voice.IsPlaying);
        voice.Play();
        Assert.True(voice.IsPlaying);
        for (var passed = 0d; passed < voice.Length; passed += .02)
            stage.RunFrame(.02);
        Assert.False(voice.IsPlaying);

        voice.Loops = true;
        voice.Play();
        stage.RunFrame(.3);
        Assert.True(voice.IsPlaying);
        voice.Owner.SetActive(false);
        Assert.False(voice.IsPlaying);
    }
}
