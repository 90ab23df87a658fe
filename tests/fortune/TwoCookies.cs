using Sizzlecrest.Engine.Input;
using Sizzlecrest.Fortune;
using Sizzlecrest.Fortune.Round;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Fortune;

/// <summary>Somebody who opens two cookies, hesitates, and goes home with what was in them.</summary>
internal static class TwoCookies
{
    public static void Open(TestGame game)
    {
        game.Get<CofManager>().StartCofGame();
        game.RunUntil(() => game.Texts.Contains("LET'S PLAY"));
        game.Run(1);
        game.TapText("Let's play");
        for (var level = 1; level <= 2; level++)
        {
            game.Run(4);
            game.Tap($"Cookies/Cookie{level}");
            game.Run(3);
            game.Tap("OpenedCookie/DoneButton");
        }
        game.Run(2);
        game.TapText("Take all");
        game.Run(1);
        game.Stage.Keyboard.Press(Key.Escape);
        game.Run(1);
        Assert.DoesNotContain("GO HOME", game.Texts);
        game.TapText("Take all");
        game.Run(1);
        game.TapText("Go home");
        game.Run(3);
        while (game.Stage.Find("Claim") is not null)
        {
            Assert.DoesNotContain("Achievement unlocked", game.Texts);
            game.Tap("Claim");
            game.Run(1);
        }
        game.RunUntil(() => !game.Get<CofPopupViewModel>().IsActive, atMost: 10);
    }
}
