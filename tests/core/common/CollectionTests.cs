/*
 * Checks the small helpers that draw, cache, compare and parse values. The tests share no data of
 * their own. The weighted draw is made predictable by a fixed number put into the stage, while the
 * other draws are checked by properties that hold whatever comes out.
 */
using Sizzlecrest.Core.Common;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Core.Common;

public sealed class CollectionTests : StageTest
{
    private sealed class Drawn(float value) : Random
    {
        public override float NextSingle() => value;
    }

    /// <summary>
    /// The drawn number is scaled by the total: .5 of 2 is 1, which the running sum reaches at
    /// index 0, while .51 gives 1.02 and needs index 1. Zero is reached even by a weight of 0, and
    /// no weights give -1.
    /// </summary>
    [Theory]
    [InlineData(0f, 0, 0f, 0f, 5f)]
    [InlineData(.001f, 2, 0f, 0f, 5f)]
    [InlineData(.5f, 0, 1f, 1f)]
    [InlineData(.51f, 1, 1f, 1f)]
    [InlineData(.9f, -1)]
    public void The_first_weight_that_reaches_the_drawn_number_wins(float drawn, int winner, params float[] weights)
    {
        stage.Random = new Drawn(drawn);
        Assert.Equal(winner, new WeightedRandomPicker().PickRandomElement([.. weights]));
    }

    [Fact]
    public void The_same_element_is_never_picked_twice_in_a_row_unless_it_is_the_only_one()
    {
        var picker = new NonRepeatableRandomElementPicker<string>(["a", "b", "c"]);
        // The list fixes the picks; a lazy query would draw anew for each check below.
        var picks = Enumerable.Range(0, 300).Select(_ => picker.PickRandomElement()).ToList();
        Assert.DoesNotContain(picks.Zip(picks.Skip(1)), pair => pair.First == pair.Second);
        Assert.Equal(3, picks.Distinct().Count());

        var single = new NonRepeatableRandomElementPicker<string>(["a"]);
        Assert.Equal(["a", "a"], [single.PickRandomElement(), single.PickRandomElement()]);
    }

    [Fact]
    public void A_cache_forgets_what_was_used_longest_ago()
    {
        var cache = new LruCache<string, int>(2);
        cache.AddValue("a", 1);
        cache.AddValue("b", 2);
        Assert.True(cache.Contains("a"));
        Assert.Equal(1, cache.GetValue("a"));
        // The cache holds two, and "a" was just read, so "b" has to go although "a" is older.
        cache.AddValue("c", 3);

        Assert.False(cache.Contains("b"));
        Assert.True(cache.Contains("a"));
        // "c" was just added, but its read throws without a Contains("c") before it.
        Assert.Throws<InvalidOperationException>(() => cache.GetValue("c"));
    }

    [Fact]
    public void Some_elements_are_drawn_without_repeating_or_touching_the_list()
    {
        List<int> numbers = [1, 2, 3, 4];
        Assert.Equal(numbers, numbers.GetRandomMaxElements(9).Order());
        Assert.Equal(2, numbers.GetRandomMaxElements(2).Distinct().Count());
        Assert.Equal([1, 2, 3, 4], numbers);
    }

    [Fact]
    public void Sets_with_the_same_elements_are_the_same_key()
    {
        var hints = new Dictionary<HashSet<int>, string>(new HashSetComparer<int>()) { [[1, 2]] = "found" };
        Assert.Equal("found", hints[[2, 1]]);
        Assert.False(hints.ContainsKey([1]));
    }

    [Fact]
    public void Enumerations_are_read_by_exact_name_only()
    {
        Assert.Equal(DayOfWeek.Friday, StringToEnumParser.GetEnumFromString<DayOfWeek>("Friday"));
        Assert.Throws<ArgumentException>(() => StringToEnumParser.GetEnumFromString<DayOfWeek>("friday"));
        // 5 is the number of Friday, which Enum.Parse would accept.
        Assert.Throws<ArgumentException>(() => StringToEnumParser.GetEnumFromString<DayOfWeek>("5"));
    }
}
