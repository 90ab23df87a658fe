using System.Numerics;
using Sizzlecrest.Collection.Restoration;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Progress.Achievements;
using Sizzlecrest.Tests.Engine.Ui;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Restaurant;
using Sizzlecrest.Ui.Sharing;
using SkiaSharp;

namespace Sizzlecrest.Tests.Ui.Sharing;

public sealed class SharingTests
{
    /// <summary>Where the frame's hole is.</summary>
    private static readonly (Vector2 Size, Vector2 Corner) Hole = (new(652, 1000), new(74, 126));

    [Fact]
    public void Each_picture_has_a_clean_frame_and_whoever_waits_hears_when_it_cannot_be_written()
    {
        using var device = new FakeDevice();
        using var stage = new Stage(device);
        using var paper = new PaperGraphics(90, 160);
        stage.Screen.Resize(90, 160);
        using var renderer = new Renderer(stage, paper);
        var eye = stage.Scenes.Lasting.Add(new SceneObject("Eye")).Add<Camera>();
        var capturer = new ScreenCapturer(new ResourcesLoader());
        CapturedScreen? captured = null;
        capturer.ScreenCapturedStream.Subscribe(made => captured = made);

        Assert.Equal((800, 1250, SKColors.Red), Look(Capture("picture.png", "#FF0000")));
        Assert.Equal((800, 1250, SKColors.Blue), Look(Capture("picture.png", "#0000FF")));
        Assert.Null(Capture("no such folder/picture.png", "#0000FF"));

        string? Capture(string file, string color)
        {
            (eye.Background, captured) = (Color.Parse(color), null);
            capturer.Initialize(file, "UI/photo_frame", Hole.Size, Hole.Corner);
            capturer.Capture();
            renderer.Draw();
            Assert.True(SpinWait.SpinUntil(() =>
            {
                stage.RunFrame(.02);
                return captured is not null;
            }, TimeSpan.FromSeconds(30)));
            return captured!.File;
        }

        static (int Width, int Height, SKColor Middle) Look(string? file)
        {
            using var picture = SKBitmap.Decode(file);
            // The whole hole is of one colour, up to the corners that the frame leaves free.
            Assert.Equal(picture.GetPixel(400, 600), picture.GetPixel(100, 900));
            return (picture.Width, picture.Height, picture.GetPixel(400, 600));
        }
    }

    [Fact]
    public void A_restored_restaurant_is_pictured_alone_and_the_game_goes_on_as_after_yay()
    {
        using var game = TestGame.New(startCountry: Country.italy);
        using var paper = new PaperGraphics(90, 160);
        game.Stage.Screen.Resize(90, 160);
        using var renderer = new Renderer(game.Stage, paper);
        game.Get<ICreditBank>().EnsureStars(200);
        game.Get<RestoreWithStarsPopupViewModel>().OpenPopup();
        game.Run(1);
        game.Tap("RestoreWithStarsPopup/RestoreButton");
        game.Run(1);
        game.Tap("YouHaveRestoredPopup/ShareButton");
        game.Run(.8);
        var canvas = game.Find("MainSceneUi").Require<Canvas>();
        Assert.Equal((0, true), (canvas.Alpha, game.Get<Occupancy>().Has(Occupant.Popup)));
        game.FramePassed = renderer.Draw;
        Assert.True(SpinWait.SpinUntil(() =>
        {
            game.Run(.02);
            return canvas.Alpha == 1;
        }, TimeSpan.FromSeconds(60)));
        game.FramePassed = null;

        game.Run(1);
        var file = Assert.Single(Directory.GetFiles(game.Device.PicturesFolder, "*.png"));
        Assert.Contains(file, game.Texts);
        Assert.Null(game.Stage.Find("YouHaveRestoredPopup"));
        game.Tap("SharedPicturePopup/Button");
        Assert.True(game.Get<AchievementManager>().Find(48)!.CanBeClaimed);
        Assert.Empty(game.Reports.Errors);
    }
}
