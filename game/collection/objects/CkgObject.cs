using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Progress.Achievements;
using Sizzlecrest.Progress.Tracking;

namespace Sizzlecrest.Collection.Objects;

/// <summary>Something to collect: the chef wears it, has it as a pet, or cooks by it. Once owned, it raises an income for good.</summary>
public abstract class CkgObject(CkgType type, CkgObjectData data, IScriptLocalization texts)
{
    private const string IndexTag = "CkgObjectIndexTag";
    private const string UnlockedTag = "CKGObjectUnlockedTag";
    private const string DisplayedTag = "CkgObjectDisplayedTag";
    private const string AvailableTag = "CkgObjectAvailableTag";

    private readonly Subject<bool> unlockSubject = new();
    private readonly Subject<bool> displayedSubject = new();
    private readonly Subject<Unit> availableSubject = new();
    private readonly Subject<Unit> wantsFocusSubject = new();

    public int Index => data.Id;

    public CkgType Type => type;

    public string Name { get; } = texts.Get(data.NameTag);

    public string NameTag => data.NameTag;

    public double Bonus => data.Bonus;

    public string BonusDescription { get; } = texts.Get(data.BonusDescriptionTag);

    public string IconPath => data.IconPath;

    public string AssetPath => data.AssetPath;

    /// <summary>What the figure of the chef calls it.</summary>
    public string Skin { get; } = Assets.NameOf(data.AssetPath).ToUpperInvariant();

    /// <summary>Owned.</summary>
    public bool IsUnlocked { get; private set; }

    /// <summary>Worn, or in the restaurant.</summary>
    public bool IsDisplayed { get; private set; }

    /// <summary>Waits to be claimed.</summary>
    public bool IsAvailable { get; private set; }

    public IObservable<bool> UnlockStream => unlockSubject.AsObservable();

    public IObservable<bool> DisplayedStream => displayedSubject.AsObservable();

    public IObservable<Unit> AvailableStream => availableSubject.AsObservable();

    /// <summary>Somebody wants the player to see its cell.</summary>
    public IObservable<Unit> WantsFocusStream => wantsFocusSubject.AsObservable();

    public void SetUnlocked()
    {
        IsAvailable = false;
        IsUnlocked = true;
        unlockSubject.OnNext(true);
    }

    public void SetDisplayed(bool displayed)
    {
        IsDisplayed = displayed;
        displayedSubject.OnNext(displayed);
    }

    public void SetAvailable(bool available)
    {
        IsAvailable = available;
        availableSubject.OnNext(Unit.Default);
    }

    public void Focus() => wantsFocusSubject.OnNext(Unit.Default);

    /// <summary>Where it comes from.</summary>
    public abstract string GetUnlockDescription();

    public Dictionary<string, int> Save() => new()
    {
        [IndexTag] = Index,
        [UnlockedTag] = IsUnlocked ? 1 : 0,
        [DisplayedTag] = IsDisplayed ? 1 : 0,
        [AvailableTag] = IsAvailable ? 1 : 0,
    };

    /// <summary>Tells nobody.</summary>
    public void Load(IReadOnlyDictionary<string, int> saved)
    {
        IsUnlocked = saved.GetValueOrDefault(UnlockedTag) != 0;
        IsDisplayed = saved.GetValueOrDefault(DisplayedTag) != 0;
        IsAvailable = saved.GetValueOrDefault(AvailableTag) != 0;
    }

    /// <summary>Whose state was saved.</summary>
    public static int IndexOf(IReadOnlyDictionary<string, int> saved) => saved.GetValueOrDefault(IndexTag, -1);
}

/// <summary>Something for stars.</summary>
public sealed class CkgObjectPurchasable(CkgType type, CkgPurchasableObjectData data, IScriptLocalization texts) : CkgObject(type, data, texts)
{
    public InGamePrice Price { get; } = data.PriceData.GetPrice() as InGamePrice ?? throw new ArgumentException("It has to be paid for in the game.");

    public override string GetUnlockDescription() => IsUnlocked
        ? $"{ScriptLocalization.GENERAL.ACHIEVED_BY}\n{ScriptLocalization.GENERAL.INVESTING_STARS}"
        : ScriptLocalization.GENERAL.BUY_NOW;
}

/// <summary>Something to earn.</summary>
public class CkgObjectUnlockable(CkgType type, CkgUnlockableObjectData data, IScriptLocalization texts, IAchievementsHintBuilder hints)
    : CkgObject(type, data, texts)
{
    private readonly IScriptLocalization texts = texts;

    public CkgUnlockRule UnlockRule { get; } = CkgUnlockRule.Of(data.UnlockRule, isPet: type == CkgType.Pet);

    public override string GetUnlockDescription() => UnlockRule.Source switch
    {
        CkgUnlockSource.achievement => $"{ScriptLocalization.GENERAL.ACHIEVED_BY}\n{hints.GetHintBasedOnAchievementID(UnlockRule.Value)}",
        CkgUnlockSource.decoration => ComesWith(ScriptLocalization.GENERAL_UNLOCK.RESTORATION.Replace("#1", CountryName)),
        CkgUnlockSource.chefery => ComesWith(ScriptLocalization.GENERAL_UNLOCK.CHEFERY.Replace("#1", $"{UnlockRule.Value}").Replace("#2", CountryName)),
        CkgUnlockSource.stars => ComesWith(ScriptLocalization.GENERAL_UNLOCK.BEST_DEAL),
        CkgUnlockSource.cookies => ComesWith(ScriptLocalization.GENERAL_UNLOCK.COOKIES_OF_FORTUNE),
        _ => "",
    };

    private string CountryName => texts.GetCountryInSentence(UnlockRule.Country);

    private static string ComesWith(string what) => $"{ScriptLocalization.GENERAL.ACHIEVED_AT}\n{what}";
}

/// <summary>A page of the cookbook.</summary>
public sealed class Recipe(RecipeData data, IScriptLocalization texts, IAchievementsHintBuilder hints)
    : CkgObjectUnlockable(PriceData.Named<CkgType>(data.Type), data, texts, hints)
{
    public string Description { get; } = texts.Get(data.DescriptionTag);

    public Country Country { get; } = PriceData.Named<Country>(data.Country);
}
