using Sizzlecrest.Core.Backend;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Economy.Purchases;

/// <summary>The rules of what is sold for real money beside stars and kitchen-ups, field by field as the server sends them.</summary>
public sealed class PurchasableCollectionData
{
    public List<PurchasableData> PurchasablesData = [];
}

public sealed class PurchasableData
{
    public string NameTag = "";
    public string DescriptionTag = "";
    public string IconPath = "";

    /// <summary>The name of a <see cref="PurchasableType"/>, in capitals or not.</summary>
    public string Type = "";

    public ModifierRules Rules = new();
    public PriceData PriceData = new();
}

/// <summary>The names stand in the rules.</summary>
public enum PurchasableType
{
    /// <summary>Doubles rewards and skips penalties in the minigame with the pots.</summary>
    kitchen_ninja = 0,
}

/// <summary>Whoever gives the goods listens for the id of their price.</summary>
public sealed record PurchasableModel(
    string Name, string Description, Picture? Icon, string IconPath, PurchasableType PurchasableType, ModifierRules ModifierRules, InAppPrice Price);

public sealed class PurchasableManager(
    PurchasableCollectionData data,
    IInAppPurchaser inAppPurchaser,
    IScriptLocalization scriptLocalization,
    IResourcesLoader resourcesLoader,
    IPriceFetcher priceFetcher,
    IPlatformSourcing platformSourcing)
{
    public IReadOnlyList<PurchasableModel> PurchasableModels { get; private set; } = [];

    public void Initialize()
    {
        PurchasableModels = data.PurchasablesData.MakeEach("Purchasable left out", Build, item => item.NameTag, model => model.Price.Id);
        foreach (var model in PurchasableModels)
            inAppPurchaser.RegisterProduct(model.Price.Id, model.Price.Product.ProductType);
    }

    private PurchasableModel Build(PurchasableData item) => new(
        scriptLocalization.Get(item.NameTag),
        scriptLocalization.Get(item.DescriptionTag),
        resourcesLoader.LoadSprite(item.IconPath),
        item.IconPath,
        PriceData.Named<PurchasableType>(item.Type.ToLowerInvariant()),
        item.Rules,
        (InAppPrice)item.PriceData.GetPrice(priceFetcher, platformSourcing));
}
