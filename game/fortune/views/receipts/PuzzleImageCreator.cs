using System.Numerics;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Fortune.Puzzles;
using Sizzlecrest.Ui;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Fortune.Views;

/// <summary>Puts the picture of a puzzle together on its rectangle. Missing pieces are pale.</summary>
public sealed class PuzzleImageCreator : Component
{
    private const int Columns = 5;
    private const int Rows = 9;

    /// <summary>By how much a piece reaches into the next one.</summary>
    private const float PuzzleBlankRadius = 48;

    /// <summary>By how much rims are larger than their piece, on each side.</summary>
    private const float RimWidth = 8;

    /// <summary>The size that all pieces have together.</summary>
    private static readonly Vector2 Target = new(1248, 1556);
    private static readonly Color Shadow = Theme.Ink.WithAlpha(.2f);
    private static readonly Color Wash = Color.Parse("#CDB08C8C");
    private readonly Cell[,] cells = new Cell[Columns, Rows];

    public void LoadPuzzles(CofPuzzle puzzle)
    {
        if (cells[0, 0] is null)
            GeneratePuzzleContainers();
        var filled = FillPuzzleContainers(puzzle);
        // Won pieces lie on the missing ones.
        foreach (var (cell, piece) in filled)
        {
            if (piece.IsUnlocked)
                cell.Whole.SiblingIndex = int.MaxValue;
        }
    }

    /// <summary>The size at which the pieces fill the rectangle in at least one direction.</summary>
    private float CalculateSizeRatio()
    {
        var ratio = Owner.Require<UiRect>().Size / Target;
        return ratio.Y > 1 ? ratio.X : ratio.Y;
    }

    private void GeneratePuzzleContainers()
    {
        for (var row = 0; row < Rows; row++)
        {
            for (var column = 0; column < Columns; column++)
                cells[column, row] = Cell.Build(Owner, row, column);
        }
    }

    private List<(Cell, CofPuzzleElement)> FillPuzzleContainers(CofPuzzle puzzle)
    {
        var filled = new List<(Cell, CofPuzzleElement)>();
        var scale = CalculateSizeRatio();
        for (var row = 0; row < Rows; row++)
        {
            for (var column = 0; column < Columns; column++)
            {
                var index = column + Columns * row;
                var piece = index < puzzle.PuzzleElementsCount ? puzzle.GetPuzzleElementAtIndex(index) : null;
                if (piece is null || !Stage.Assets.Has(piece.SpritePath, "svg"))
                {
                    Log.Error($"Puzzle {puzzle.RewardData.nameTag} does not have sprite for puzzle {piece?.SpritePath ?? $"{row}_{column}"}");
                    return filled;
                }
                var picture = Stage.Assets.Picture(piece.SpritePath);
                var size = picture.Size * scale;
                var overlap = PuzzleBlankRadius * scale;
                var corner = new Vector2(
                    size.X + (column == 0 ? 0 : cells[column - 1, row].Corner.X - overlap),
                    -size.Y + (row == 0 ? 0 : cells[column, row - 1].Corner.Y + overlap));
                cells[column, row].Show(picture, new(MathF.Round(corner.X), MathF.Round(corner.Y)), size, piece.IsUnlocked, puzzle.IsCompleted, RimWidth * scale);
                filled.Add((cells[column, row], piece));
            }
        }
        return filled;
    }

    /// <summary>A piece with its shadow, and its rim while others are missing.</summary>
    private sealed record Cell(SceneObject Whole, Image Shade, Image Piece, Image Veil, Image Rim, Image Seam)
    {
        /// <summary>Its lower right corner, from the upper left one of the picture.</summary>
        public Vector2 Corner { get; private set; }

        public static Cell Build(SceneObject container, int row, int column)
        {
            var shape = $"{(row == 0 ? 0 : row < Rows - 1 ? 1 : 2)}_{(column == 0 ? 0 : column < Columns - 1 ? 1 : 2)}";
            var whole = Box(
                    Picture(out var shade, $"Cof/Puzzles/shade_{shape}").Tinted(Shadow),
                    Box().With(out Image piece),
                    Picture(out var veil, $"Cof/Puzzles/shade_{shape}").Tinted(Wash),
                    Picture(out var seam, $"Cof/Puzzles/seam_{shape}"),
                    Picture(out var rim, $"Cof/Puzzles/rim_{shape}"))
                .Named($"Puzzle[{row},{column}]").At(Align.UpperLeft);
            whole.Require<UiRect>().Pivot = Align.LowerRight;
            whole.SetParent(container);
            return new(whole, shade, piece, veil, rim, seam);
        }

        public void Show(Picture picture, Vector2 corner, Vector2 size, bool isUnlocked, bool isCompleted, float rimWidth)
        {
            Corner = corner;
            Whole.SiblingIndex = int.MaxValue;
            Whole.Sized(size.X, size.Y);
            Whole.Require<UiRect>().AnchoredPosition = corner;
            (Piece.Picture, Piece.IsGreyed) = (picture, !isUnlocked);
            Piece.Owner.Filling();
            foreach (var edge in (ReadOnlySpan<Image>)[Veil, Rim, Seam])
                edge.Owner.Filling(-rimWidth, -rimWidth, -rimWidth, -rimWidth);
            Shade.Owner.Filling(-rimWidth + 5, -rimWidth + 9, -rimWidth - 5, -rimWidth - 9);
            Shade.Owner.SetActive(isUnlocked && !isCompleted);
            Rim.Owner.SetActive(isUnlocked && !isCompleted);
            Veil.Owner.SetActive(!isUnlocked);
            Seam.Owner.SetActive(!isUnlocked);
        }
    }
}
