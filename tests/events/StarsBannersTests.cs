/*
 * Tests that finds of stars which come close together get separate banners and that those banners
 * are used again. The class binds itself as the IDailyStarsLimitManagement, so a count pushed into
 * its subject reaches the interface as a find, and its limit gives the 10 behind the slash.
 */
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Events.Stars;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Events;

public sealed class StarsBannersTests : IDailyStarsLimitManagement
{
    private readonly Subject<int> received = new();

    [Fact]
    public void Each_find_has_a_banner_of_its_own_and_all_come_back_to_be_used_again()
    {
        using var restaurant = new TestRestaurant(replace: bind => bind.Instance<IDailyStarsLimitManagement>(this)).Open();
        restaurant.AddInterface();
        foreach (var count in new[] { 3, 5, 6 })
        {
            received.OnNext(count);
            restaurant.Run(.3);
        }
        Assert.Equal(["3/10", "5/10", "6/10"], Shown());
        restaurant.Run(3.5);
        Assert.Empty(Shown());

        // All three come with no frame between them, so they are sorted before they are compared.
        for (var count = 7; count < 10; count++)
            received.OnNext(count);
        Assert.Equal(["7/10", "8/10", "9/10"], Shown().Order());
        // Inactive banners count too: three views for six finds prove the reuse.
        Assert.Equal(3, restaurant.Stage.Find("StarsBanners")!.GetAllInChildren<StarsUnclochedBannerView>(alsoInactive: true).Count);

        // Splitting at the angle brackets leaves the text behind the first tag at index 2.
        IEnumerable<string> Shown() => restaurant.Stage.Find("StarsBanners")!.GetAllInChildren<StarsUnclochedBannerView>()
            .Select(banner => banner.Owner.GetInChildren<Label>()!.Text.Split('>', '<')[2]);
    }

    public int DailyStarsLimit => 10;

    public int DailyStarsReceived => 0;

    public bool DailyStarsLimitExceeded => false;

    public double TimeToDailyStarsLimitReset => 0;

    public IObservable<int> ReceivedStarsAmountChangeStream => received;

    public IObservable<bool> StarsFromClochesAvailabilityChangeStream => Observable.Never<bool>();

    void IDailyStarsLimitManagement.ResetReceivedStars() { }
}
