namespace Sizzlecrest.Core.Clock;

/// <summary>The time played in all countries, and when that was saved. The names are part of the save format.</summary>
public sealed record TimeSharedSaveLoadDataV1(float TimeSpentInGame, DateTime GameSaveDate);

/// <summary>The time played in one country, and when that was saved. The names are part of the save format.</summary>
public sealed record TimeCountrySaveLoadDataV1(float TimeSpentInCountry, DateTime CountrySaveDate);
