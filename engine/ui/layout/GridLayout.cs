using System.Numerics;

namespace Sizzlecrest.Engine.Ui;

/// <summary>What a grid's constraint count counts.</summary>
public enum GridConstraint
{
    /// <summary>As many columns as fit.</summary>
    Flexible,
    FixedColumns,
    FixedRows,
}

/// <summary>Places its children in cells of one size, row by row from the upper left.</summary>
public class GridLayout : LayoutGroup
{
    private Vector2 cellSize = new(100);
    private Vector2 spacing;
    private GridConstraint constraint;
    private int constraintCount = 1;
    private bool centresLastRow;

    /// <summary>Of every child, whatever it wants.</summary>
    public Vector2 CellSize { get => cellSize; set => Change(ref cellSize, value); }

    /// <summary>Between columns and between rows.</summary>
    public Vector2 Spacing { get => spacing; set => Change(ref spacing, value); }

    /// <summary>What decides how many cells stand in a row.</summary>
    public GridConstraint Constraint { get => constraint; set => Change(ref constraint, value); }

    /// <summary>How many columns or rows there are, where they are fixed.</summary>
    public int ConstraintCount { get => constraintCount; set => Change(ref constraintCount, Math.Max(1, value)); }

    /// <summary>Puts what is left over for the last row in its middle, so that no place seems to be forgotten.</summary>
    public bool CentresLastRow { get => centresLastRow; set => Change(ref centresLastRow, value); }

    /// <inheritdoc/>
    public override Wish? WishFor(Axis axis)
    {
        var columns = Columns;
        var count = axis == Axis.Horizontal ? columns : RowsFor(columns);
        var length = count == 0 ? 0 : count * (cellSize + spacing).Along(axis) - spacing.Along(axis);
        length += Padding.Along(axis);
        return constraint == GridConstraint.Flexible && axis == Axis.Horizontal
            ? new(cellSize.X + Padding.Along(axis), length)
            : Wish.Exactly(length);
    }

    private int Columns => constraint switch
    {
        GridConstraint.FixedColumns => Math.Min(constraintCount, Members.Count),
        GridConstraint.FixedRows => RowsFor(constraintCount),
        _ => Math.Clamp((int)((Rect.Width - Padding.Along(Axis.Horizontal) + spacing.X + .01f) / Math.Max(1, cellSize.X + spacing.X)), 1, Math.Max(1, Members.Count)),
    };

    private int RowsFor(int columns) => columns == 0 ? 0 : (Members.Count + columns - 1) / columns;

    internal override void Arrange(Axis axis)
    {
        var columns = Columns;
        if (columns == 0)
            return;
        var count = axis == Axis.Horizontal ? columns : RowsFor(columns);
        var (cell, gap) = (cellSize.Along(axis), spacing.Along(axis));
        var left = Rect.Size.Along(axis) - Padding.Along(axis) - count * (cell + gap) + gap;
        var area = Rect.Area;
        var lastRow = (Members.Count - 1) / columns * columns;
        var lastShift = centresLastRow ? (lastRow + columns - Members.Count) * (cell + gap) / 2 : 0;
        for (var i = 0; i < Members.Count; i++)
        {
            var from = axis == Axis.Horizontal
                ? area.X + Padding.Left + left * Alignment.X + i % columns * (cell + gap) + (i >= lastRow ? lastShift : 0)
                : area.Top - Padding.Top - left * (1 - Alignment.Y) - i / columns * (cell + gap) - cell;
            Members[i].PlaceAlong(axis, from, cell);
        }
    }
}
