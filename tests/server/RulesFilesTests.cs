using Sizzlecrest.Server;

namespace Sizzlecrest.Tests.Server;

public sealed class RulesFilesTests
{
    [Theory]
    [InlineData("kitchenups", "\"available\": true", "\"available\": true,,", 16, "','")]
    [InlineData("travel_agency", "30}", "30", 2, "end of the JSON")]
    [InlineData("cookies_of_fortune", "boiling_coins", "boiling_coin", 13, "'boiling_coin' is no kind of prize")]
    [InlineData("cookies_of_fortune", "\"duration\": 120", "\"duration\": 1200000", 15, "'duration'")]
    [InlineData("cookies_of_fortune", "\"chance\": 40", "\"chance\": \"often\"", 13, "$.rewards[0].chance")]
    [InlineData("cookies_of_fortune", "\"Currency\": \"stars\"", "\"Currency\": \"star\"", 11, "costs stars")]
    [InlineData("cookies_of_fortune", "\"special_every\": 5", "\"special_every\": 0", 4, "from 1 on")]
    [InlineData("cookies_of_fortune", "\"rewards\"", "\"reward\"", 12, "'reward'")]
    public void A_mistake_is_found_before_players_find_it_and_told_with_its_place(string file, string right, string wrong, int line, string reason)
    {
        Assert.Empty(RulesFiles.FindMistakes());
        var mistake = Assert.Single(RulesFiles.FindMistakes(name =>
        {
            var text = File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "rules", name + ".json"));
            var place = name == file ? text.IndexOf(right, StringComparison.Ordinal) : -1;
            Assert.Equal(name == file, place >= 0);
            return place < 0 ? text : text[..place] + wrong + text[(place + right.Length)..];
        }));
        Assert.StartsWith($"rules/{file}.json, line {line}: ", mistake);
        Assert.Contains(reason, mistake);
    }
}
