using Sizzlecrest.Server;

namespace Sizzlecrest.Tests.Server;

public sealed class RulesFilesTests
{
    private const string Cookies = """
        {
          "cooldown_seconds": 60, "last_level": 99, "special_every": 5, "puzzle_pieces": 45,
          "cockroach": {"first_level": 3, "chance": 0.5, "price_step": 1, "priceData": {"Id": "roach", "Currency": "stars", "Amount": 1}},
          "special_rewards": [{"type": "boiling_coins", "multiplier": 60, "chance": 1}],
          "rewards": [
            {"type": "boiling_coins", "multiplier": 60, "chance": 40},
            {"type": "investment_income", "multiplier": 3, "duration": 120, "chance": 16},
            {"type": "investment", "count": 1, "chance": 0},
            {"type": "pet_puzzle", "count": 1, "chance": 7},
            {"type": "city_puzzle", "chance": 7}
          ]
        }
        """;

    [Theory]
    [InlineData("kitchenups", "[\n1,,\n]", 2, "','")]
    [InlineData("travel_agency", "{\n\"unlock_at\": 30 ", 2, "end of the JSON")]
    public void A_file_that_cannot_be_read_is_told_with_its_line(string file, string text, int line, string reason) => AssertTold(file, text, line, reason);

    [Theory]
    [InlineData("40", "\"often\"", 6, "$.rewards[0].chance")]
    [InlineData(", \"chance\": 40", "", 6, "'chance'")]
    [InlineData("\"boiling_coins\", \"multiplier\": 60, \"chance\": 40", "\"boiling_coin\", \"chance\": 1", 6, "'boiling_coin' is no kind of prize")]
    [InlineData("\"multiplier\": 60, \"chance\": 40", "\"chance\": 40", 6, "'multiplier'")]
    [InlineData("\"multiplier\": 3, ", "", 7, "'multiplier'")]
    [InlineData("\"duration\": 120, ", "", 7, "'duration'")]
    [InlineData("120", "1200000", 7, "'duration'")]
    [InlineData("\"count\": 1, \"chance\": 0", "\"chance\": 0", 8, "'count'")]
    [InlineData("\"count\": 1, \"chance\": 7", "\"count\": 0, \"chance\": 7", 9, "'count'")]
    [InlineData("\"stars\"", "\"star\"", 3, "costs stars")]
    [InlineData("\"special_every\": 5", "\"special_every\": 0", 2, "from 1 on")]
    [InlineData("\"rewards\"", "\"reward\"", 5, "'reward'")]
    public void A_mistake_in_the_cookies_is_found_before_players_find_it_and_told_with_its_line(string right, string wrong, int line, string reason)
    {
        Assert.Contains(right, Cookies);
        AssertTold("cookies_of_fortune", Cookies.Replace(right, wrong), line, reason);
    }

    private static void AssertTold(string file, string text, int line, string reason)
    {
        Assert.Empty(RulesFiles.FindMistakes(Read));
        var mistake = Assert.Single(RulesFiles.FindMistakes(name => name == file ? text : Read(name)));
        Assert.StartsWith($"rules/{file}.json, line {line}: ", mistake);
        Assert.Contains(reason, mistake);

        static string Read(string name) => name == "cookies_of_fortune" ? Cookies : "{}";
    }
}
