using Sizzlecrest.Economy.Adverts;
using Sizzlecrest.Services.Adverts;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Economy;

public sealed class AdsManagerTests : IAdNetwork, IDisposable
{
    private readonly TestRestaurant restaurant = new TestRestaurant().Open();
    private double startedAfter;
    private double readyAfter;
    private AdResult result;

    public void Dispose() => restaurant.Dispose();

    [Theory]
    [InlineData(0, 0, AdResult.Finished, "com.quillmoss.reward.phone.phonePlayVideo")]
    // The time that an advert may take begins anew once the network is there.
    [InlineData(1, 2, AdResult.Finished, "com.quillmoss.reward.phone.phonePlayVideo")]
    [InlineData(2, 0, AdResult.Finished, "No advert came in time.")]
    [InlineData(0, 2, AdResult.Finished, "No advert came in time.")]
    [InlineData(0, 0, AdResult.Skipped, "Skipped")]
    [InlineData(0, 0, AdResult.Failed, "Failed")]
    [InlineData(0, 0, (AdResult)7, "7")]
    public void An_advert_ends_with_its_reward_or_a_reason(double startedAfter, double readyAfter, AdResult result, string expected)
    {
        (this.startedAfter, this.readyAfter, this.result) = (Now + startedAfter, Now + readyAfter, result);
        var ends = new List<string>();
        var advert = new AdsManager(this).Watch(new Placements.Phone(Placements.Phone.Context.Video));
        restaurant.Run(.1);
        advert.Subscribe(reward => ends.Add(reward.Id), fault => ends.Add(fault.Message));
        restaurant.Run(4);
        Assert.Equal([expected], ends);
    }

    private double Now => restaurant.Stage.Time.UnscaledNow;

    public bool IsInitialized => Now >= startedAfter;

    void IAdNetwork.Initialize(string gameId, bool testMode) { }

    public bool IsReady(string placementId) => placementId == "phonePlayVideo" && Now >= readyAfter;

    void IAdNetwork.Show(string placementId, Action<AdResult> onEnd) => onEnd(result);
}
