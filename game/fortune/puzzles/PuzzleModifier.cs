using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Modifiers;

namespace Sizzlecrest.Fortune.Puzzles;

/// <summary>The saved form of won pieces.</summary>
public sealed class PuzzleCountModifierSaveLoadData(int puzzleId, int count)
    : ModifierSaveLoadData("", "", "", "", count, 1, ModifierType.Puzzle, isNegative: false)
{
    private readonly int puzzleId = puzzleId;

    public int PuzzleId => puzzleId;
}

/// <summary>Gives pieces of one puzzle.</summary>
public sealed class PuzzleModifier : Modifier
{
    private readonly CofPuzzlesDataSource puzzles;
    private readonly int puzzleId;

    public PuzzleModifier(int puzzleId, int count, IResourcesLoader resourcesLoader, CofPuzzlesDataSource puzzles)
        : base("", "", "", count, "", resourcesLoader, isNegative: false)
    {
        (this.puzzleId, this.puzzles) = (puzzleId, puzzles);
        ModifierType = ModifierType.Puzzle;
    }

    public override void StartUsingModifier()
    {
        base.StartUsingModifier();
        if (puzzles.GetPuzzleWithPredicate(puzzle => puzzle.Id == puzzleId) is not { } puzzle)
        {
            ErrorReporting.ReportException("Unknown puzzle", $"There is no puzzle {puzzleId} to give pieces of");
            return;
        }
        for (var left = Value; left >= 1 && !puzzle.IsCompleted; left--)
            puzzle.UnlockPuzzle();
    }

    public override ModifierSaveLoadData Save() => new PuzzleCountModifierSaveLoadData(puzzleId, (int)Value);
}

public sealed class PuzzleModifiers(IResourcesLoader resourcesLoader, CofPuzzlesDataSource puzzles) : IModifierMaker
{
    public Modifier? Make(ModifierSaveLoadData data) =>
        data is PuzzleCountModifierSaveLoadData pieces ? new PuzzleModifier(pieces.PuzzleId, (int)data.Value, resourcesLoader, puzzles) : null;
}
