namespace Sizzlecrest.Core.Clock;

/// <summary>The time played in all countries, and when that was saved. The names are part of the save format.</summary>
public sealed class TimeSharedSaveLoadDataV1(float timeSpentInGame, DateTime gameSaveDate)
{
    private readonly float timeSpentInGame = timeSpentInGame;
    private readonly DateTime gameSaveDate = gameSaveDate;

    public float TimeSpentInGame => timeSpentInGame;

    public DateTime GameSaveDate => gameSaveDate;
}

/// <summary>The time played in one country, and when that was saved. The names are part of the save format.</summary>
public sealed class TimeCountrySaveLoadDataV1(float timeSpentInCountry, DateTime countrySaveDate)
{
    private readonly float timeSpentInCountry = timeSpentInCountry;
    private readonly DateTime countrySaveDate = countrySaveDate;

    public float TimeSpentInCountry => timeSpentInCountry;

    public DateTime CountrySaveDate => countrySaveDate;
}
