using Sizzlecrest.Core.Backend;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Services.Notifications;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Settings;

namespace Sizzlecrest.Tests.Account;

public sealed class SettingsPopupTests
{
    [Fact]
    public void A_plug_switches_the_music_off_for_good()
    {
        using var device = new FakeDevice();
        using (var game = TestGame.New(device))
        {
            game.Tap("SettingsButton");
            game.Run(1);
            game.Tap("SettingsOption");
            Assert.Contains("Settings", game.Texts);
            Assert.Contains("RESET THIS COUNTRY", game.Texts);
            Assert.Empty(game.Reports.Errors);
        }
        using var next = TestGame.New(device);
        Assert.False(next.Get<ISizzlecrestSettings>().GetOptionValue(SettingsOption.Music));
        Assert.True(next.Get<ISizzlecrestSettings>().GetOptionValue(SettingsOption.Sound));
    }

    [Fact]
    public void Reminders_have_a_plug_only_where_the_desktop_shows_them()
    {
        using var game = TestGame.New();
        game.Tap("SettingsButton");
        game.Run(1);
        Assert.Equal(game.Get<INotifications>().AreShown ? 3 : 2, game.Find("SettingsCard/Options").Children.Count);
    }

    [Fact]
    public void Only_networks_with_an_address_have_a_button_and_it_leads_there()
    {
        using var game = TestGame.Unstarted();
        const string Networks = """
            { "saveKey": "", "packageKey": "", "socialServices": [
                { "name": "Nowhere", "picture": "UI/Icons/star" },
                { "name": "Blank", "picture": "UI/Icons/star", "address": "" },
                { "name": "Ladle", "picture": "UI/Icons/star", "address": "https://ladle.example/sizzlecrest" }
            ] }
            """;
        ConfigData.Use(FakeBackend.Settings with { SocialServices = GameSettings.Read(Networks).SocialServices });
        game.Open();
        game.RunUntil(() => game.IsReady);
        game.Tap("SettingsButton");
        game.Run(1);
        Assert.Single(game.Find("SocialServices").Children);
        game.Tap("Ladle");
        Assert.Equal("https://ladle.example/sizzlecrest", game.Device.Page?.AbsoluteUri);
    }

    [Fact]
    public void A_country_starts_over_only_after_a_question()
    {
        using var game = TestGame.New();
        game.Get<IBank>().AddReportedCoins(500, "test");
        game.Get<IBank>().AddReportedStars(5, "test");
        game.Tap("SettingsButton");
        game.Run(1);

        game.Tap("ResetCountryButton");
        game.Run(1);
        game.TapText("Keep it");
        Assert.Equal(500, game.Get<IBank>().Coins);

        game.Run(1);
        game.Tap("ResetCountryButton");
        game.Run(1);
        game.TapText("Reset");
        game.Run(1);
        Assert.Equal((0, 5), (game.Get<IBank>().Coins, game.Get<IBank>().Stars));
        Assert.Empty(game.Reports.Errors);
    }
}
