using Sizzlecrest.Core.Common;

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
public sealed class CofPuzzleDataSourceSaveLoadData(List<CofPuzzleSaveLoadData> puzzles)
{
    private readonly List<CofPuzzleSaveLoadData> puzzles = puzzles;

    public IReadOnlyList<CofPuzzleSaveLoadData> Puzzles => puzzles;
}

/// <summary>One puzzle. The names are part of the save format.</summary>
public sealed class CofPuzzleSaveLoadData(int id, List<CofPuzzleElementSaveLoadData> puzzleElements)
{
    private readonly int id = id;
    private readonly List<CofPuzzleElementSaveLoadData> puzzleElements = puzzleElements;

    public int Id => id;

    public IReadOnlyList<CofPuzzleElementSaveLoadData> PuzzleElements => puzzleElements;
}

/// <summary>One piece of a puzzle. The names are part of the save format.</summary>
public sealed class CofPuzzleElementSaveLoadData(int[] position, bool isUnlocked)
{
    private readonly int[] position = position;
    private readonly bool isUnlocked = isUnlocked;

    /// <summary>Row and column.</summary>
    public IReadOnlyList<int> Position => position;

    public bool IsUnlocked => isUnlocked;
}
