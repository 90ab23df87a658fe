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

    /// <summary>Calls on the restaurant's phone that are about adverts.</summary>
    public readonly record struct Phone(Phone.Context Call) : IPlacement
    {
        public enum Context
        {
            Ad = 0,
            Video = 1,
        }

        public string Id => Call switch
        {
            Context.Ad => "phonePlayAd",
            Context.Video => "phonePlayVideo",
            _ => throw new InvalidOperationException("Unknown context"),
        };

        public IReward Reward() => new Reward("com.quillmoss.reward.phone." + Id);
    }

    /// <summary>The choice after the minigame with the pots.</summary>
    public readonly record struct WhatsCooking(WhatsCooking.Context Choice) : IPlacement
    {
        public enum Context
        {
            Skip = 0,
            Multiply = 1,
        }

        public string Id => Choice switch
        {
            Context.Skip => "whatsCookingSkip",
            Context.Multiply => "whatsCookingMultiply",
            _ => throw new InvalidOperationException("Unknown kind"),
        };

        public IReward Reward() => new Reward("com.quillmoss.reward.whatscooking." + Id);
    }
}

public readonly record struct Reward(string Id) : IReward;
