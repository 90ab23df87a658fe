/*
 * Plays sound in a whole TestGame instead of a lone manager: Start opens a country with a
 * recording device, and the tests read the device and the bank.
 */
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Ui.Audio;

public sealed class SoundInTheGameTests
{
    private readonly RecordingSoundDevice speaker = new();

    /// <summary>
    /// The device has to be set between Unstarted and Open, so that the music of the opening is
    /// recorded. The two seconds after IsReady let the theme fade in to 100.
    /// </summary>
    private TestGame Start(Country country)
    {
        var game = TestGame.Unstarted();
        game.Stage.SoundDevice = speaker;
        game.Open(country);
        game.RunUntil(() => game.IsReady);
        game.Run(2);
        return game;
    }

    [Theory]
    [InlineData(Country.italy, "theme_italy:100")]
    [InlineData(Country.usa, "theme_usa:100")]
    [InlineData(Country.china, "theme_china:100")]
    public void Each_country_has_its_music(Country country, string music)
    {
        using var game = Start(country);
        Assert.Equal(music, speaker.Heard);
    }

    [Fact]
    public void Without_the_focus_nothing_is_heard_and_no_tap_counts()
    {
        using var game = Start(Country.italy);
        game.Stage.SetFocus(false);
        Assert.Equal("", speaker.Heard);
        Tap();
        game.Stage.SetFocus(true);
        game.Run(2);
        // The game runs two seconds before the coins are read, as long as after the tap that
        // counts, so a late payment for the ignored tap would show.
        Assert.Equal(("theme_italy:100", 0), (speaker.Heard, game.Get<IBank>().Coins));

        Tap();
        game.Run(2);
        Assert.Equal(1, game.Get<IBank>().Coins);

        void Tap()
        {
            game.Stage.Fingers.Press(game.Stage.Screen.Size / 2);
            game.Stage.Fingers.Release();
            game.Run(.02);
        }
    }
}
