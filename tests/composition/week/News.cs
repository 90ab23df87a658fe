using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Tests.Composition.Week;

internal static class News
{
    /// <summary>Closes whatever is open, and what comes up behind it.</summary>
    public static void ReadNews(this TestGame game)
    {
        game.Run(2);
        for (var news = 0; game.Get<IPopupsManager>().IsPopupsStackPopulated; news++)
        {
            Assert.True(news < 20, $"This doesn't go away:\n{game.Texts}");
            game.ClosePopups();
            game.Run(2);
        }
    }
}
