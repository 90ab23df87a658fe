using System.Numerics;

namespace Sizzlecrest.Ui.Widgets.Unused;

/// <summary>A grid whose cells fill its rectangle.</summary>
public class GridLayoutScaling : GridLayout
{
    private int rows = -1;
    private int cols = -1;

    /// <summary>Looks for the number of columns or rows at which the cells are large enough, and keeps the cells between their limits.</summary>
    public bool ShouldRecountConstraint { get; set; }

    public int MinConstraint { get; set; } = 1;

    public Vector2 MinCellSize { get; set; }

    public Vector2 MaxCellSize { get; set; }

    protected override void OnFirstEnable()
    {
        base.OnFirstEnable();
        UpdateLayout();
    }

    public void UpdateLayout()
    {
        var children = Members.Count;
        if (children == 0)
            return;
        switch (Constraint)
        {
            case GridConstraint.FixedColumns:
                cols = Math.Max(1, ShouldRecountConstraint ? MinConstraint : ConstraintCount);
                while (ShouldRecountConstraint && cols < children && SizeAt(cols, Count(children, cols)).Y < MinCellSize.Y)
                    cols++;
                rows = Count(children, cols);
                ConstraintCount = cols;
                break;
            case GridConstraint.FixedRows:
                rows = Math.Max(1, ShouldRecountConstraint ? MinConstraint : ConstraintCount);
                // More rows would only make the cells wider, so there is nothing to look for.
                cols = Count(children, rows);
                ConstraintCount = rows;
                break;
            default:
                Log.Error("Unsupported constraint type: Flexible");
                return;
        }
        var size = SizeAt(cols, rows);
        CellSize = ShouldRecountConstraint ? Vector2.Clamp(size, MinCellSize, MaxCellSize) : size;
    }

    private Vector2 SizeAt(int columns, int lines) => new(
        (Rect.Width - Padding.Left - Padding.Right - Spacing.X * (columns - 1)) / columns,
        (Rect.Height - Padding.Top - Padding.Bottom - Spacing.Y * (lines - 1)) / lines);

    private static int Count(int children, int among) => (children + among - 1) / among;
}
