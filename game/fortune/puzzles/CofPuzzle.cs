using Sizzlecrest.Progress.Tracking;

namespace Sizzlecrest.Fortune.Puzzles;

/// <summary>What a finished puzzle brings. Field by field as in the file.</summary>
public sealed class CofPuzzleRewardData
{
    /// <summary>The term of its name.</summary>
    public string nameTag = "";
    public string iconPath = "";
}

/// <summary>How many columns and rows there are. Field by field as in the file.</summary>
public sealed class CofPuzzleDimension
{
    public int x;
    public int y;
}

/// <summary>A row of the file of puzzles, field by field.</summary>
public sealed class CofPuzzleRow
{
    public int id;

    /// <summary>The name of a <see cref="CofPuzzleType"/>.</summary>
    public string puzzleType = "";

    /// <summary>The name of a <see cref="Country"/>, in any case.</summary>
    public string country = "";
    public CofPuzzleRewardData rewardData = new();
    public CofPuzzleDimension dimension = new();
    public string basePuzzleElementSpritePath = "";
}

/// <summary>The file of puzzles.</summary>
public sealed class CofPuzzleData
{
    public List<CofPuzzleRow> puzzles = [];
}

/// <summary>One piece. It goes from locked to unlocked, and never back.</summary>
public sealed class CofPuzzleElement(IReadOnlyList<int> position, bool isUnlocked, string basePath)
{
    /// <summary>Row and column, from 0.</summary>
    public IReadOnlyList<int> Position { get; } = position;

    public bool IsUnlocked { get; internal set; } = isUnlocked;

    public string SpritePath { get; } = $"{basePath}_{position[0]}_{position[1]}";
}

/// <summary>A picture in pieces, won one by one.</summary>
public sealed class CofPuzzle(CofPuzzleRow row)
{
    private readonly BehaviorSubject<int> unlockedCountSubject = new(0);

    /// <summary>All locked until the save is read: a puzzle without pieces would count as finished.</summary>
    private List<CofPuzzleElement> elements = LockedPieces(row);

    public int Id => row.id;

    public CofPuzzleType PuzzleType { get; } = Enum.Parse<CofPuzzleType>(row.puzzleType);

    public Country Country { get; } = Enum.Parse<Country>(row.country.ToLowerInvariant());

    public CofPuzzleRewardData RewardData => row.rewardData;

    public int PuzzleElementsCount => elements.Count;

    public int UnlockedPuzzleElementsCount => unlockedCountSubject.Value;

    public bool IsCompleted => elements.TrueForAll(element => element.IsUnlocked);

    /// <summary>Starts with the current value.</summary>
    public IObservable<int> UnlockedPuzzlesElementCountStream => unlockedCountSubject.AsObservable();

    /// <summary>Whether all pieces are there: now, then its change.</summary>
    public IObservable<bool> Completed => unlockedCountSubject.Select(count => count >= PuzzleElementsCount).DistinctUntilChanged();

    public void LoadDefault() => Take(LockedPieces(row));

    /// <summary>A puzzle keeps the number of pieces that it was saved with.</summary>
    public void LoadUsingData(CofPuzzleSaveLoadData data) => Take(
        data.PuzzleElements.Select(saved => new CofPuzzleElement(saved.Position, saved.IsUnlocked, row.basePuzzleElementSpritePath)));

    public CofPuzzleSaveLoadData Save() => new(Id, [.. elements.Select(element => new CofPuzzleElementSaveLoadData([.. element.Position], element.IsUnlocked))]);

    /// <summary>Unlocks a piece by chance, if one is left.</summary>
    public void UnlockPuzzle()
    {
        var locked = elements.FindAll(element => !element.IsUnlocked);
        if (locked.Count == 0)
            return;
        locked[Stage.Current.Random.Next(locked.Count)].IsUnlocked = true;
        unlockedCountSubject.OnNext(UnlockedPuzzleElementsCount + 1);
    }

    /// <summary>Row by row.</summary>
    public CofPuzzleElement GetPuzzleElementAtIndex(int index) => index >= 0 && index < elements.Count
        ? elements[index]
        : throw new ArgumentOutOfRangeException(nameof(index), index, $"Out of range exception in puzzles with id {Id}");

    private static List<CofPuzzleElement> LockedPieces(CofPuzzleRow row) =>
    [
        .. from line in Enumerable.Range(0, row.dimension.y)
           from column in Enumerable.Range(0, row.dimension.x)
           select new CofPuzzleElement([line, column], false, row.basePuzzleElementSpritePath),
    ];

    private void Take(IEnumerable<CofPuzzleElement> pieces)
    {
        elements = [.. pieces];
        unlockedCountSubject.OnNext(elements.Count(element => element.IsUnlocked));
    }
}
