/*
 * Puts the renderer's abilities side by side: a camera that draws into a picture, and tints, glow,
 * mirroring, group opacity and clipping. Both boards place their pictures through Show, which
 * returns the scene object; special flags are then set on the PictureDrawing it carries.
 */
using System.Numerics;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Resources;

namespace Sizzlecrest.Gallery.Engine;

/// <summary>What the drawing itself can do, to be looked at after a change.</summary>
internal static class DrawingBoards
{
    /// <summary>A second camera looks at the chef's face, and its picture is shown twice.</summary>
    [Gallery("Engine/CameraPicture")]
    private static SceneObject CameraPicture()
    {
        var picture = new CameraPicture(new(400, 500));
        // Camera and chef stand at x 5000, far from the two pictures near 0, so that the chef is
        // seen through the picture and not beside it.
        var eye = new SceneObject("eye") { LocalPosition = new(5000, 280) };
        // A half height of 170 about y 280 takes in y 110 to 450 of the chef, who stands at 0.
        // With a target of 400 by 500 that is 272 wide.
        eye.Add<Camera>(camera => (camera.Target, camera.HalfHeight, camera.Background) = (picture, 170, Color.Parse("#8FD3E8")));
        var chef = new SceneObject("chef") { LocalPosition = new(5000, 0) };
        chef.Add<RigDrawing>().Use("Rigs/Chef/chef");
        chef.Add<Animator>();
        return new("views", eye, chef, Show(picture, -160, 200), Show(picture, 0, -200, turn: 20));
    }

    /// <summary>Tints, light that adds up, greyed and mirrored pictures, and opacity and clips of groups.</summary>
    [Gallery("Engine/Drawing")]
    private static SceneObject Drawing(Stage stage)
    {
        var coin = stage.Assets.Picture("UI/Icons/coin");
        var pan = stage.Assets.Picture("Restaurants/Italy/pan-big");
        // The centres are only 80 apart, so where the coins overlap it shows whether the group
        // fades as a whole or coin by coin.
        var faded = new SceneObject("faded", Show(coin, -40, -150, scale: 1), Show(coin, 40, -150, scale: 1));
        faded.Add<Group>(group => (group.Alpha, group.Color) = (.4f, Color.Parse("#FF8080")));
        // The pan is turned but the clip belongs to the group around it, so the cut edges should
        // stay upright.
        var clipped = new SceneObject("clipped", Show(pan, 0, 0, scale: 1, turn: 30)) { LocalPosition = new(0, -380) };
        clipped.Add<Window>();
        var glow = Show(coin, 200, 300, scale: 1);
        glow.Require<PictureDrawing>().Glows = true;
        var mirrored = Show(pan, 200, 80);
        mirrored.Require<PictureDrawing>().IsMirrored = true;
        return new("drawing", Show(coin, -200, 300, scale: 1), Show(coin.Greyed, 0, 300, scale: 1), glow, Show(pan, -200, 80), mirrored, faded, clipped);
    }

    /// <summary>
    /// A group that differs from its base only in having a fixed clip area.
    /// </summary>
    private sealed class Window : Group
    {
        /// <summary>
        /// A square of 120 whose middle is 0, 0, the point at which the clipped pan hangs.
        /// </summary>
        protected override Rect? ClipArea => new(-60, -60, 120, 120);
    }

    /// <summary>
    /// Without a scale the picture gets the world's scale; the boards pass 1 where they want it
    /// otherwise.
    /// </summary>
    private static SceneObject Show(Raster picture, float x, float y, float scale = PictureDrawing.WorldScale, float turn = 0)
    {
        var made = new SceneObject("picture") { LocalPosition = new Vector2(x, y), LocalTurn = turn };
        made.Add<PictureDrawing>(drawing => (drawing.Picture, drawing.Scale) = (picture, scale));
        return made;
    }
}
