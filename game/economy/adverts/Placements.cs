namespace Sizzlecrest.Economy.Adverts;

/// <summary>The mark of a watched advert.</summary>
public interface IReward
{
    string Id { get; }
}

/// <summary>A place in the game where an advert can be watched.</summary>
public interface IPlacement
{
    /// <summary>The name under which the ad network knows the place.</summary>
    string Id { get; }

    IReward Reward();
}

public static class Placements
{
    /// <summary>Doubles what the investments earned while the player was away.</summary>
    public readonly record struct OfflineIncome : IPlacement
    {
        public string Id => "doubleOfflineIncome";

        public IReward Reward() => new Reward("com.quillmoss.reward.doubleofflineincome");
    }
}

public readonly record struct Reward(string Id) : IReward;
