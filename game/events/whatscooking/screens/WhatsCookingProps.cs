using System.Numerics;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Events.Whatscooking.Screens;

/// <summary>What stands on more than one stage of the minigame.</summary>
internal static class WhatsCookingProps
{
    private const float TallestHeight = Canvas.Width / Screen.NarrowestRatio;

    private const string LampClips = """
        {
          "clips": { "Blink": { "time": 1.1, "loop": true, "keys": {
            "lamps_1": { "alpha": [[0, 0], [0.06, 1], [0.5, 1], [0.62, 0], [1.1, 0]] }, "lamps_2": { "alpha": [[0, 1], [0.07, 0], [0.55, 0], [0.61, 1], [1.1, 1]] } } } },
          "layers": [{ "start": "Blink", "states": { "Blink": {} } }]
        }
        """;

    public static SceneObject Pelmet() => Picture("Pots/pelmet").Named("Pelmet").At(Align.Top, 0, 25);

    /// <summary>The board with the game's name, on its ropes.</summary>
    public static SceneObject Sign()
    {
        var letters = Theme.OnColor(100, "#5A1428") with { Color = Color.Parse("#FFE08A"), Arch = 10 };
        return Picture("Pots/sign").Named("Sign").Holding(OneLine(out _, letters, ScriptLocalization.WHATS_COOKING.SIGN).Sized(720, 150).At(Align.Bottom, 0, 54),
                Picture("Pots/lamps_1").At(Align.Centre, 0, -93), Picture("Pots/lamps_2").At(Align.Centre, 0, -93))
            .With<ObjectFigure>(figure => figure.Use(LampClips)).With<Animator>()
            .AtHeight(.86f, -109);
    }

    /// <summary>Hangs at an edge of the screen, and becomes longer with it.</summary>
    /// <param name="picture">As it hangs at the left edge.</param>
    /// <param name="isRight">Hangs at the other edge, turned round.</param>
    /// <param name="foot">The lower outer corner, inwards from the edge and up.</param>
    /// <param name="top">The upper inner corner.</param>
    /// <param name="from">The share of the screen's height from which the foot counts.</param>
    public static SceneObject Cloth(string picture, bool isRight, Vector2 foot, Vector2 top, float from = 0)
    {
        var cloth = Picture(out var image, $"Pots/{picture}").Free();
        image.IsMirrored = isRight;
        return cloth.With<UiRect>(rect =>
        {
            var edge = isRight ? 1 : 0;
            (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (new(edge, from), new(edge, 1), new(edge, .5f));
            rect.LowerLeftOffset = isRight ? new(-top.X, foot.Y) : foot;
            rect.UpperRightOffset = isRight ? new(-foot.X, top.Y) : top;
        });
    }

    /// <summary>Puts the middle of a shape on a share of the screen's height, and some units above it.</summary>
    public static SceneObject AtHeight(this SceneObject shape, float share, float y) =>
        shape.At(new(.5f, share), 0, y).With<UiRect>(rect => rect.Pivot = Align.Centre);

    /// <summary>A wall of the country's tiles, down to any lower edge.</summary>
    public static SceneObject Wall(Country country, string kind)
    {
        var wall = Box().Named("Wall").Filling();
        var y = 0f;
        while (y < TallestHeight)
        {
            var rows = Picture(out var image, $"Pots/{country.Folder()}/{kind}_tiles").At(Align.Top, 0, -y);
            // Neighbours share a line of pixels, so that no gap flickers between them.
            y += image.Picture!.Size.Y - .5f;
            wall.Holding(rows);
        }
        return wall;
    }
}
