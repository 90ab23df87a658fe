using System.Globalization;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Progress.Tracking;
using static Sizzlecrest.Progress.Tracking.InternalEventType;

namespace Sizzlecrest.Progress.Achievements;

/// <summary>Units of one investment, whose picture it wears.</summary>
public sealed class InvestmentAchievement(AchievementTerms terms, List<Investment> investments, int investmentId) : Achievement(terms, InvestmentPurchase)
{
    public int InvestmentId => investmentId;

    public override string IconName => investments[investmentId].IconPath;

    public override string UnlockDescription => base.UnlockDescription
        .Replace("#2", CurrentTarget == 1 ? investments[investmentId].NameOfOne : investments[investmentId].Name);

    public override void HandleProgress(InternalEvent happened)
    {
        if (happened.InvestmentIndex == investmentId)
            base.HandleProgress(happened);
    }

    public override void Reset() => SetValue(0);
}

/// <summary>Counts something of every investment, and saves it under their numbers. Its targets count that of all.</summary>
public abstract class InvestmentsAchievement(AchievementTerms terms, int investmentsCount, InternalEventType counted)
    : Achievement(terms with { Targets = [.. terms.Targets.Select(each => each * investmentsCount)] }, counted)
{
    protected int InvestmentsCount => Investments.Length;

    protected int[] Investments { get; } = new int[investmentsCount];

    public override void HandleProgress(InternalEvent happened)
    {
        Investments[happened.InvestmentIndex!.Value] = (int)happened.Value;
        SetValue(Total());
    }

    public override Dictionary<string, double> Save()
    {
        var data = base.Save();
        for (var id = 0; id < InvestmentsCount; id++)
            data[Key(id)] = Investments[id];
        return data;
    }

    public override void Load(IReadOnlyDictionary<string, double> data)
    {
        for (var id = 0; id < InvestmentsCount; id++)
            Investments[id] = (int)data.GetValueOrDefault(Key(id));
        base.Load(data);
    }

    protected abstract double Total();

    private static string Key(int id) => id.ToString(CultureInfo.InvariantCulture);
}

/// <summary>So many units of every investment.</summary>
public sealed class InvestmentEveryAchievement(AchievementTerms terms, int investmentsCount)
    : InvestmentsAchievement(terms, investmentsCount, InvestmentPurchase)
{
    public override int ValueOfOne => InvestmentsCount;

    public override void Reset()
    {
        Array.Clear(Investments);
        SetValue(0);
    }

    protected override string TargetText => (CurrentTarget / ValueOfOne).ToString(CultureInfo.CurrentCulture);

    protected override double Total() => Investments.Min() * InvestmentsCount;
}

/// <summary>An offline level of every investment. Higher ones don't make up for lower ones.</summary>
public sealed class InvestmentOfflineAchievement(AchievementTerms terms, int investmentsCount)
    : InvestmentsAchievement(terms, investmentsCount, InvestmentOfflineLevelUpgrade)
{
    protected override double Total() => Investments.Sum(level => Math.Min(level, (int)CurrentTarget / InvestmentsCount));
}

/// <summary>An offline level of every investment in every country.</summary>
public sealed class InvestmentOfflineEveryCountryAchievement(AchievementTerms terms, IReadOnlyDictionary<Country, List<Investment>> investments)
    : Achievement(terms, InvestmentOfflineLevelUpgrade)
{
    private static readonly Country[] Countries = [.. Playable.Countries];
    private readonly int[][] levels = [.. Countries.Select(country => new int[investments[country].Count])];

    public override void HandleProgress(InternalEvent happened)
    {
        levels[Array.IndexOf(Countries, happened.Country)][happened.InvestmentIndex!.Value] = (int)happened.Value;
        SetValue(levels.All(country => country.All(level => level >= CurrentTarget)) ? CurrentTarget : 0);
    }

    public override Dictionary<string, double> Save()
    {
        var data = base.Save();
        Each((key, country, id) => data[key] = levels[country][id]);
        return data;
    }

    public override void Load(IReadOnlyDictionary<string, double> data)
    {
        Each((key, country, id) => levels[country][id] = (int)data.GetValueOrDefault(key));
        base.Load(data);
    }

    private void Each(Action<string, int, int> visit)
    {
        for (var country = 0; country < levels.Length; country++)
            for (var id = 0; id < levels[country].Length; id++)
                visit(string.Create(CultureInfo.InvariantCulture, $"{country}{id}"), country, id);
    }
}

/// <summary>Comes by itself, in one frame of a million.</summary>
public sealed class OneInAMillionAchievement(AchievementTerms terms) : Achievement(terms, Update)
{
    private const int Chance = 1_000_000;

    public override void HandleProgress(InternalEvent happened)
    {
        if (CurrentValue == 0 && Stage.Current.Random.Next(Chance) == Chance / 2)
            SetValue(1);
    }
}

/// <summary>Something can spoil it, until the country starts over.</summary>
public abstract class ChallengeAchievement(AchievementTerms terms, params IReadOnlyList<InternalEventType> supportedEvents) : Achievement(terms, supportedEvents)
{
    private const string CanAchieveKey = "canAchieve";

    protected bool CanAchieve { get; set; } = true;

    public override void Reset() => CanAchieve = true;

    public override Dictionary<string, double> Save() => new(base.Save()) { [CanAchieveKey] = CanAchieve ? 1 : 0 };

    public override void Load(IReadOnlyDictionary<string, double> data)
    {
        CanAchieve = data.GetValueOrDefault(CanAchieveKey, 1) != 0;
        base.Load(data);
    }
}

/// <summary>A restaurant in a certain city before anything is invested.</summary>
public sealed class OpenRestaurantInRegionNoInvestmentsAchievement(AchievementTerms terms, int regionId)
    : ChallengeAchievement(terms, RegionChange, InvestmentPurchase)
{
    public int RegionId => regionId;

    public override void HandleProgress(InternalEvent happened)
    {
        if (happened.Type == InvestmentPurchase)
            CanAchieve = false;
        else if (CanAchieve && happened.RegionId == regionId)
            SetValue(1);
    }
}

/// <summary>A chefery level for those who never leave their first restaurant.</summary>
public sealed class CheferyCouchPotatoAchievement(AchievementTerms terms)
    : ChallengeAchievement(terms, CheferyLevelUpgrade, RegionChange, WillTravelToAnotherCountry)
{
    public override void HandleProgress(InternalEvent happened)
    {
        if (happened.Type == CheferyLevelUpgrade)
            SetValue(CanAchieve ? happened.Value : 0);
        else
            CanAchieve = false;
    }
}

/// <summary>A chefery level for those who hardly chop.</summary>
public sealed class CheferyWithoutChopsAchievement(AchievementTerms terms, int tapsMax) : Achievement(terms, CheferyLevelUpgrade, Tap)
{
    private const string TappedKey = "tapped";
    private int tapCount;

    public override void HandleProgress(InternalEvent happened)
    {
        if (happened.Type == Tap)
            tapCount++;
        else
            SetValue(tapCount < tapsMax ? happened.Value : 0);
    }

    public override void Reset() => tapCount = 0;

    public override Dictionary<string, double> Save() => new(base.Save()) { [TappedKey] = tapCount };

    public override void Load(IReadOnlyDictionary<string, double> data)
    {
        tapCount = (int)data.GetValueOrDefault(TappedKey);
        base.Load(data);
    }
}
