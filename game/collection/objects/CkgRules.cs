using Sizzlecrest.Economy.Prices;

namespace Sizzlecrest.Collection.Objects;

/// <summary>The rules of all that is collected, field by field as the server sends them. Cells stand in their order.</summary>
public sealed class CkgCollectionData
{
    public CkgObjectCollectionData Hats = new();
    public CkgObjectCollectionData Knives = new();
    public CkgObjectCollectionData Gloves = new();
    public CkgObjectCollectionData Pets = new();
    public CookbookData Cookbook = new();
}

public sealed class CkgObjectCollectionData
{
    public List<CkgPurchasableObjectData> Purchasables = [];
    public List<CkgUnlockableObjectData> Unlockables = [];
}

public sealed class CookbookData
{
    public List<RecipeData> RecipesData = [];
}

public class CkgObjectData
{
    /// <summary>Nothing else that is collected has it: saves know the thing by it.</summary>
    public int Id;

    /// <summary>The term of its name; behind COMMENTARY, what the chef says about it.</summary>
    public string NameTag = "";

    /// <summary>0.05 is 5 % more.</summary>
    public double Bonus;
    public string BonusDescriptionTag = "";
    public string IconPath = "";

    /// <summary>What the chef wears, or the pet. Its last name is the figure's skin.</summary>
    public string AssetPath = "";
}

public sealed class CkgPurchasableObjectData : CkgObjectData
{
    public PriceData PriceData = new();
}

public class CkgUnlockableObjectData : CkgObjectData
{
    public CkgUnlockRuleData UnlockRule = new();
}

public sealed class RecipeData : CkgUnlockableObjectData
{
    public string DescriptionTag = "";

    /// <summary>The name of a <see cref="Progress.Tracking.CkgType"/>.</summary>
    public string Type = "";

    /// <summary>The name of a <see cref="Core.Common.Country"/>.</summary>
    public string Country = "";
}

/// <summary>What unlocks a thing, and what the rule's value means.</summary>
public enum CkgUnlockSource
{
    /// <summary>The identifier of the level that has to be claimed.</summary>
    achievement = 0,

    /// <summary>Nothing yet.</summary>
    hint = 1,

    /// <summary>The id of what has to be drawn after a restoration.</summary>
    decoration = 2,

    /// <summary>The level that has to be reached, counted from 1.</summary>
    chefery = 3,

    /// <summary>The best deal of the star store unlocks all of these.</summary>
    stars = 4,

    /// <summary>The id of the puzzle that has to be finished.</summary>
    cookies = 5,
}

public sealed class CkgUnlockRuleData
{
    /// <summary>The name of a <see cref="CkgUnlockSource"/>, in any case.</summary>
    public string source = "";
    public float value;

    /// <summary>The name of a <see cref="Core.Common.Country"/>, in any case; empty where it doesn't matter.</summary>
    public string country = "";
}

/// <summary>How something is earned.</summary>
/// <param name="Source">What has to happen.</param>
/// <param name="Value">To which level, puzzle or thing.</param>
/// <param name="Country">Where, if that matters.</param>
public sealed record CkgUnlockRule(CkgUnlockSource Source, int Value, Country Country)
{
    public static CkgUnlockRule Of(CkgUnlockRuleData data, bool isPet)
    {
        var source = PriceData.Named<CkgUnlockSource>(data.source.ToLowerInvariant());
        var needsCountry = isPet || source is CkgUnlockSource.chefery or CkgUnlockSource.decoration;
        return new(source, (int)data.value, needsCountry ? PriceData.Named<Country>(data.country.ToLowerInvariant()) : Country.none);
    }
}
