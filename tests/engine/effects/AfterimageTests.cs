/*
 * Switches off an object that has an Afterimage and checks that it is inactive at once while its
 * picture fades. Opacities runs a frame of .1 seconds before it draws and reads the quads, so each
 * call also moves the fading on, and the expected values count on that.
 */
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Effects;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Engine.Effects;

public sealed class AfterimageTests : StageTest
{
    private sealed class Square : Drawable
    {
        protected override void Draw(DrawList list) => list.AddRect(new(-5, -5, 10, 10), Color.White);
    }

    [Fact]
    public void What_is_switched_off_is_gone_at_once_but_fades_from_sight()
    {
        var graphics = new RecordedGraphics();
        using var renderer = new Renderer(stage, graphics);
        stage.Scenes.Lasting.Add(new SceneObject("camera")).Add<Camera>();
        // Its square must show up neither before the popup is switched off nor in the fading
        // picture.
        var hidden = new SceneObject("hidden").Hidden();
        hidden.Add<Square>();
        var popup = new SceneObject("popup", hidden);
        popup.Add<Square>();
        popup.Add<Afterimage>(image => image.Seconds = .2f);
        var root = stage.Scenes.Lasting.Add(new SceneObject("root", popup));

        Assert.Equal([255], Opacities());
        popup.SetActive(false);
        Assert.False(popup.IsActive);
        // After .1 of .2 seconds, about half of 255 is left.
        Assert.InRange(Assert.Single(Opacities()), 100, 150);
        stage.RunFrame(.15);
        // By now .1 + .15 + .1 = .35 seconds have passed.
        Assert.Empty(Opacities());
        Assert.Single(root.Children);

        List<int> Opacities()
        {
            stage.RunFrame(.1);
            graphics.Passes.Clear();
            renderer.Draw();
            // The opacity is in the highest eight bits of the colour.
            return [.. graphics.Passes[^1].Quads.Select(quad => (int)(quad.Color >> 24))];
        }
    }
}
