/*
 * Checks how GameSettings.Read treats a server's address: blanks around it, a closing slash and a
 * query are cut off, and an empty one stays empty.
 */
using System.Text.Json;
using Sizzlecrest.Core.Backend;

namespace Sizzlecrest.Tests.Core.Backend;

public sealed class GameSettingsTests
{
    [Theory]
    [InlineData("", "")]
    [InlineData("http://restaurant.example:8097", "http://restaurant.example:8097")]
    [InlineData(" https://restaurant.example/ ", "https://restaurant.example")]
    [InlineData("https://example.com/restaurant/?from=browser", "https://example.com/restaurant")]
    [InlineData("restaurant.example:8097", null)]
    [InlineData("/restaurant", null)]
    public void A_servers_address_is_taken_as_it_was_copied_or_named_as_wrong(string written, string? read)
    {
        // With two dollar signs only the doubled braces are filled in, so the single ones remain
        // JSON.
        var json = $$"""{"servers":{"Production":"{{written}}"},"saveKey":"","packageKey":""}""";
        // A null marks an address without http or https, whose error must quote it for whoever has
        // to correct it.
        if (read is null)
            Assert.Contains(written, Assert.Throws<JsonException>(() => GameSettings.Read(json)).Message);
        else
            Assert.Equal(read, GameSettings.Read(json).Servers[AppEnvironment.Production]);
    }
}
