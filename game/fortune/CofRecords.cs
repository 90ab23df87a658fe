namespace Sizzlecrest.Fortune;

/// <summary>Cookies of Fortune. The names are part of the save format.</summary>
public sealed class CofSaveLoadDataV1(
    CofPuzzleDataSourceSaveLoadData puzzleDataSourceSaveLoadData, bool cofUnlocked, string rewardsToClaim, Country roundCountry, bool hasLastMoveFailed)
{
    private readonly CofPuzzleDataSourceSaveLoadData puzzleDataSourceSaveLoadData = puzzleDataSourceSaveLoadData;
    private readonly bool cofUnlocked = cofUnlocked;
    private readonly string? rewardsToClaim = rewardsToClaim;
    private readonly Country roundCountry = roundCountry;
    private readonly bool hasLastMoveFailed = hasLastMoveFailed;

    public CofPuzzleDataSourceSaveLoadData PuzzleDataSourceSaveLoadData => puzzleDataSourceSaveLoadData;

    public bool CofUnlocked => cofUnlocked;

    /// <summary>What the server was asked for and has not confirmed, as it was sent; mostly nothing.</summary>
    public string RewardsToClaim => rewardsToClaim ?? "";

    /// <summary>Where the unfinished round began; mostly none.</summary>
    public Country RoundCountry => roundCountry;

    public bool HasLastMoveFailed => hasLastMoveFailed;
}

/// <summary>All puzzles in the order of their file. The names are part of the save format.</summary>
public sealed record CofPuzzleDataSourceSaveLoadData(List<CofPuzzleSaveLoadData> Puzzles);

/// <summary>One puzzle. The names are part of the save format.</summary>
public sealed record CofPuzzleSaveLoadData(int Id, List<CofPuzzleElementSaveLoadData> PuzzleElements);

/// <summary>One piece of a puzzle. The names are part of the save format.</summary>
/// <param name="Position">Row and column.</param>
public sealed record CofPuzzleElementSaveLoadData(int[] Position, bool IsUnlocked);
