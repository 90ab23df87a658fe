namespace Sizzlecrest.Economy.Wallet;

/// <summary>What all countries share of the wallet. The names are part of the save format.</summary>
public sealed record BankSharedSaveLoadDataV1(double Stars);

/// <summary>The coins of one country. The names are part of the save format.</summary>
public sealed record BankCountrySaveLoadDataV1(double Coins);
