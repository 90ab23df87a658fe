namespace Sizzlecrest.Economy.Starstore;

/// <summary>Whether the bonus of a first purchase was given. The names are part of the save format.</summary>
public sealed class StoreSaveLoadDataV1(bool bonusObtained)
{
    private readonly bool bonusObtained = bonusObtained;

    public bool BonusObtained => bonusObtained;
}
