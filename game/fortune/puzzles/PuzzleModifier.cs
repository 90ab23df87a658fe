using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Economy.Modifiers;

namespace Sizzlecrest.Fortune.Puzzles;

/// <summary>The saved form of won pieces. Their count is the value.</summary>
public sealed record PuzzleCountModifierSaveLoadData : ModifierSaveLoadData
{
    public PuzzleCountModifierSaveLoadData(int puzzleId, int count)
        : base("", "", "", "", count, 1, ModifierType.Puzzle, IsNegative: false) => PuzzleId = puzzleId;

    public int PuzzleId { get; }
}

/// <summary>Gives pieces of one puzzle.</summary>
public sealed class PuzzleModifier(PuzzleCountModifierSaveLoadData pieces, IResourcesLoader resourcesLoader, CofPuzzlesDataSource puzzles)
    : Modifier(pieces, resourcesLoader)
{
    public override void StartUsingModifier()
    {
        base.StartUsingModifier();
        if (puzzles.GetPuzzleWithPredicate(puzzle => puzzle.Id == pieces.PuzzleId) is not { } puzzle)
        {
            ErrorReporting.ReportException("Unknown puzzle", $"There is no puzzle {pieces.PuzzleId} to give pieces of");
            return;
        }
        for (var left = Value; left >= 1 && !puzzle.IsCompleted; left--)
            puzzle.UnlockPuzzle();
    }

    public override ModifierSaveLoadData Save() => new PuzzleCountModifierSaveLoadData(pieces.PuzzleId, (int)Value);
}

public sealed class PuzzleModifiers(IResourcesLoader resourcesLoader, CofPuzzlesDataSource puzzles) : IModifierMaker
{
    public Modifier? Make(ModifierSaveLoadData data) =>
        data is PuzzleCountModifierSaveLoadData pieces ? new PuzzleModifier(pieces, resourcesLoader, puzzles) : null;
}
