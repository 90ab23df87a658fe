namespace Sizzlecrest.Fortune.Puzzles;

/// <summary>All puzzles, in the order of their file.</summary>
public sealed class CofPuzzlesDataSource(IResourcesLoader resourcesLoader)
{
    private readonly List<CofPuzzle> puzzles = resourcesLoader.Read(
        "DataFiles/Shared/puzzles_json", static text => new JsonConverter().ObjectFromJson<CofPuzzleData>(text).puzzles.ConvertAll(row => new CofPuzzle(row)));

    public IReadOnlyList<CofPuzzle> Puzzles => puzzles;

    public List<CofPuzzle> GetPuzzlesWithPredicate(Predicate<CofPuzzle> predicate) => puzzles.FindAll(predicate);

    public CofPuzzle? GetPuzzleWithPredicate(Predicate<CofPuzzle> predicate) => puzzles.Find(predicate);

    /// <summary>Puzzles that the save doesn't know are new.</summary>
    public void Load(CofPuzzleDataSourceSaveLoadData? data)
    {
        foreach (var puzzle in puzzles)
        {
            if (data?.Puzzles?.FirstOrDefault(saved => saved.Id == puzzle.Id) is { PuzzleElements.Count: > 0 } known)
                puzzle.LoadUsingData(known);
            else
                puzzle.LoadDefault();
        }
    }

    public CofPuzzleDataSourceSaveLoadData SavePuzzlesData() => new([.. puzzles.Select(puzzle => puzzle.Save())]);
}
