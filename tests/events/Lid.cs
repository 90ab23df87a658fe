using System.Numerics;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Events;

/// <summary>What lies on a pot until a finger lifts it.</summary>
internal static class Lid
{
    public static void StrokePot(this TestGame game, int pot, Vector2 way)
    {
        var from = game.Stage.PointOn(game.Find($"Pot{pot}/Surface")) - new Vector2(0, 60);
        game.Stage.Fingers.Press(from);
        for (var step = 1; step <= 5; step++)
        {
            game.Run(.02);
            game.Stage.Fingers.Move(from + way * step / 5);
        }
        game.Stage.Fingers.Release();
        game.Run(.02);
    }
}
