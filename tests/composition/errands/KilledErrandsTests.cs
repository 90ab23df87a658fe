using Sizzlecrest.Tests.Composition.Week;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Composition.Errands;

/// <summary>
/// A killed game leaves what is on the disk, and nothing else. So each errand is done to its end, and whoever goes on from what
/// was saved on the way finds either all as before or all as after it: no price without its goods, and nothing twice.
/// </summary>
public sealed class KilledErrandsTests(RichHome rich) : IClassFixture<RichHome>
{
    public static TheoryData<string> Names => [.. Errand.All.Select(errand => errand.Name)];

    [Theory(Explicit = true)]
    [MemberData(nameof(Names))]
    public void Price_and_goods_stay_together_whenever_the_game_is_killed(string name)
    {
        var errand = Errand.All.Single(errand => errand.Name == name);
        var left = new Dictionary<(string Saved, bool HasPaidMoney), Home>();
        List<SavedValue> before, after;
        using (var home = rich.Home.Copy())
        using (var runner = new ErrandRunner(home))
        {
            runner.Prepare(errand);
            before = runner.Count();
            runner.Do(errand, saved =>
            {
                var moment = (string.Join('\n', saved) + home.CookieGames, runner.HasPaidMoney);
                if (!left.ContainsKey(moment))
                    left.Add(moment, home.Copy());
            });
            runner.TakeWhatWaits();
            after = runner.Count();
        }
        Assert.True(left.Count > 1, "Nothing has happened.");
        foreach (var (moment, home) in left)
        {
            using var _ = home;
            using var next = new ErrandRunner(home);
            next.TakeWhatWaits();
            var fault = ErrandRunner.FindFault(before, after, next.Count(), moment.HasPaidMoney);
            Assert.True(fault is null, fault);
        }
    }
}
