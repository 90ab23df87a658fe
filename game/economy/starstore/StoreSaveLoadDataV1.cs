namespace Sizzlecrest.Economy.Starstore;

/// <summary>Whether the bonus of a first purchase was given. The names are part of the save format.</summary>
public sealed record StoreSaveLoadDataV1(bool BonusObtained);
