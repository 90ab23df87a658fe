/*
 * Tests how RulesReader turns JSON into rules when the text is older, newer or partly wrong. Text
 * reaches the reader either through its copy on disk or through Keep, and Store preserves what was
 * read for a later reader. Problems are expected in the collected error reports, not as
 * exceptions.
 */
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Core.Backend;

public sealed class RulesTests : StageTest
{
    [Fact]
    public void Rules_are_read_whatever_the_case_of_their_names_and_one_that_nobody_reads_is_reported_once()
    {
        using var reports = new Reports();
        var reader = new RulesReader(new JsonConverter());

        Assert.Equal((5, "StarsReward"), Read("""{"DailyStarsLimit": 5, "ClocheRewards": [{"RewardType": "StarsReward"}]}"""));
        Assert.Empty(reports.Errors);

        const string newer = """{"dailyStarsLimit": 7, "clocheRewards": [{"rewardType": "CutValue", "colour": "red"}], "moon": "full"}""";
        // Reads the same text twice, so that the single report below shows that repetition adds
        // none.
        Assert.Equal(((7, "CutValue"), (7, "CutValue")), (Read(newer), Read(newer)));
        Assert.Contains("'colour'", Assert.Single(reports.Errors));

        (int, string) Read(string json)
        {
            // Writes straight to the copy on disk, where the reader looks when nothing was handed
            // to it by Keep.
            BinarySerializer.Save(Path.Combine(SavePaths.Data, RulesFile.Game.Copy), json);
            var rules = reader.Read<Rules>(RulesFile.Game);
            return (rules.dailyStarsLimit, rules.clocheRewards[0].rewardType);
        }
    }

    [Fact]
    public void Without_earlier_rules_those_records_are_left_out_that_cannot_be_read()
    {
        using var reports = new Reports();
        var reader = new RulesReader(new JsonConverter());
        reader.Keep(RulesFile.Game, """{"dailyStarsLimit": 5, "clocheRewards": [{"value": "one"}, null, 3, {"value": 2}]}""");
        var rules = reader.Read<Rules>(RulesFile.Game);
        Assert.Equal((5, 2), (rules.dailyStarsLimit, Assert.Single(rules.clocheRewards).value));
        // The text "one", the null and the bare 3 are left out, and the record with value 2 stays.
        Assert.Equal(3, reports.Errors.Count(error => error.StartsWith("Record left out")));
    }

    [Fact]
    public void Rules_that_cannot_be_read_leave_the_last_ones_in_force()
    {
        using var reports = new Reports();
        Assert.Equal(5, LimitOf("""{"dailyStarsLimit": 5}"""));
        Assert.Equal(5, LimitOf("""{"dailyStarsLimit": "many"}"""));
        Assert.Equal(5, LimitOf("""{"dailyStarsLimit": "even more"}"""));
        Assert.Equal(2, reports.Errors.Count);

        static double LimitOf(string json)
        {
            // A new reader for each call stands for a new start of the game, so the 5 can only
            // come from what was stored.
            var reader = new RulesReader(new JsonConverter());
            reader.Keep(RulesFile.Game, json);
            var limit = reader.Read<Rules>(RulesFile.Game).dailyStarsLimit;
            // Storing after a failed read must not replace the good rules: the third call still
            // gets 5, after two bad texts in a row.
            reader.Store();
            return limit;
        }
    }
}
