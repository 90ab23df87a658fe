using Sizzlecrest.Economy.Wallet;

namespace Sizzlecrest.Economy.Modifiers;

/// <summary>Makes modifiers from their saved form, in which rewards are drawn as well.</summary>
public interface IModifiersFactory
{
    /// <summary>Null for a kind that isn't made from records.</summary>
    Modifier? CreateModifier(ModifierSaveLoadData data);

    CoinsChangeModifier CreateCoinsChangeModifier(double value);
}

/// <summary>Knows how to make the modifiers of one feature.</summary>
public interface IModifierMaker
{
    /// <summary>Null for a kind of another feature.</summary>
    Modifier? Make(ModifierSaveLoadData data);
}

public sealed class ModifiersFactory(IResourcesLoader resourcesLoader, IBank bank, IEnumerable<IModifierMaker> makers) : IModifiersFactory
{
    public Modifier? CreateModifier(ModifierSaveLoadData data) =>
        makers.Select(maker => maker.Make(data)).FirstOrDefault(modifier => modifier is not null);

    public CoinsChangeModifier CreateCoinsChangeModifier(double value) => new(value, resourcesLoader, bank);
}

/// <summary>Coins and stars.</summary>
public sealed class WalletModifiers(IResourcesLoader resourcesLoader, IBank bank, IOnlineIncome onlineIncome) : IModifierMaker
{
    public Modifier? Make(ModifierSaveLoadData data) => data.ModifierType switch
    {
        ModifierType.BankStatement => new BankStatementModifier(data, resourcesLoader, bank),
        ModifierType.BoilingCoins => new BoilingCoinsModifier(data, resourcesLoader, bank, onlineIncome),
        ModifierType.StarsReward => new StarsModifier(data, resourcesLoader, bank),
        _ => null,
    };
}
