/*
 * Taps the piñata on screen the given number of times, letting a tenth of a second of game time
 * pass after each tap.
 */
using Sizzlecrest.Economy.Piniata;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Economy;

/// <summary>The piñata that holds what was paid for.</summary>
internal static class Burro
{
    public static void TapBurro(this TestGame game, int times)
    {
        for (; times > 0; times--)
        {
            // Looked up anew for each tap; Single throws unless exactly one piñata is there.
            var burro = game.Stage.AllRoots().SelectMany(root => root.GetAllInChildren<PiniataView>()).Single().Body.Owner;
            game.Stage.Fingers.Press(game.Stage.Screen.Cameras.Last(camera => camera.Shows(burro)).ToScreen(burro.Position));
            game.Stage.Fingers.Release();
            game.Run(.1);
        }
    }
}
